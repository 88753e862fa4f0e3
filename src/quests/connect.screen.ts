import { events } from "../core/events";
import { updateEventCurrency } from "./events.screen";
import { showQuest } from "./guild.screen";

export function connect(): void {
  events.questAsked.on(showQuest);
  events.holdingsChanged.on(updateEventCurrency);
}
