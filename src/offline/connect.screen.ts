/*
 * Attaches the page's drawing to the time away: signals reach the functions that cover the page,
 * ask or show reports, and `reportWindow` gets its real answers.
 */
import { reportWindow } from "./deliver";
import { awayEvents } from "./events";
import { askWhereToPlay, showCalculating } from "./overlay.screen";
import { reportIsOpen, reportIsRead, showOfflineModal } from "./report.screen";

export function connect(): void {
  awayEvents.calculating.on(showCalculating);
  awayEvents.playedBeside.on(askWhereToPlay);
  awayEvents.granted.on(showOfflineModal);
  Object.assign(reportWindow, { isOpen: reportIsOpen, isRead: reportIsRead } satisfies typeof reportWindow);
}
