import { events } from "../core/events";
import { openAdventureLog } from "./adventure-log.screen";
import { warmUpIndex } from "./item-index";
import { showItemSources } from "./item-index.screen";

/** Lets the tools follow the game. */
export function connect(): void {
  events.logWanted.on(openAdventureLog);
  events.itemAsked.on(showItemSources);
  events.tabOpened.on(warmUpIndex);
}
