import { events } from "../core/events";
import { openAdventureLog } from "./adventure-log.screen";
import { warmUpIndex } from "./item-index";
import { explainItem } from "./item-index.screen";

/** Lets the tools follow the game. */
export function connect(): void {
  events.logWanted.on(openAdventureLog);
  events.itemAsked.on(explainItem);
  events.tabOpened.on(warmUpIndex);
}
