/*
 * Subscribes the long lists and the weather line to the events that refresh them.
 */
import { events } from "../core/events";
import { showNewWeather } from "./info-line";
import { listenForLongLists, restartLongList } from "./long-list";

export function connect(): void {
  events.tabOpened.on(restartLongList);
  events.weatherChanged.on(showNewWeather);
  listenForLongLists(document);
}
