/*
 * Ties the update of event currency to changes in holdings.
 */
import { events } from "../core/events";
import { updateEventCurrency } from "./events.screen";

export function connect(): void {
  events.holdingsChanged.on(updateEventCurrency);
}
