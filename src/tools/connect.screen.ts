import { events } from "../core/events";
import { openAdventureLog } from "./adventure-log.screen";
import { warmUpIndex } from "./item-index";

/** Lets the tools follow the game. */
export function connect(): void {
  events.logWanted.on(openAdventureLog);
  events.tabOpened.on(warmUpIndex);
}
