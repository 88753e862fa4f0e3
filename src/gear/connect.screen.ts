import { events } from "../core/events";
import { showToolPickModal } from "./tools.screen";

export function connect(): void {
  events.toolWanted.on(showToolPickModal);
}
