/*
 * Ties events about leaving, returning, new activities and opened containers to the handlers that
 * keep attempts and spoils.
 */
import { events } from "../core/events";
import { _wbKickAfterReturn, endRunningAttempt, forgetInterrupted } from "./return";
import { countSpoils } from "./spoils";

export function connect(): void {
  events.activityTaken.on(forgetInterrupted);
  events.containersOpened.on(countSpoils);
  events.leaving.on(() => endRunningAttempt("background"));
  events.cameBack.on(_wbKickAfterReturn);
}
