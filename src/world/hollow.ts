import { EVENTS } from "../content/events";
import { game, hasGame } from "../core/game";
import { earnWindow, eventYear, getActiveEvent, isEventEarnActive } from "./calendar";

const EVENT = EVENTS.halloween;

/** Whether the zone of Halloween can be entered: its portal was bought, and its event is on. */
export function hauntedOpen(): boolean {
  const event = getActiveEvent();
  return hasGame() && game.hauntedPortal === true && event === EVENT && isEventEarnActive(event);
}

/** How long the zone stayed open after a server time in the past; null while it is open. */
export function _hollowOpenAfter(time: number): number | null {
  if (hauntedOpen()) return null;
  for (const { start, end } of [earnWindow(EVENT), earnWindow(EVENT, eventYear() - 1)])
    if (time >= start && time < end) return end - time;
  return 0;
}
