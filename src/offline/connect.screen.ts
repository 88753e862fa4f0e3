import { reportWindow } from "./deliver";
import { awayEvents } from "./events";
import { showCalculating } from "./overlay.screen";
import { reportIsOpen, reportIsRead, showOfflineModal } from "./report.screen";

export function connect(): void {
  awayEvents.calculating.on(showCalculating);
  awayEvents.granted.on(showOfflineModal);
  Object.assign(reportWindow, { isOpen: reportIsOpen, isRead: reportIsRead } satisfies typeof reportWindow);
}
