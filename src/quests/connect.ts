/*
 * Ties the quest refresh to the clock and progress to quest steps.
 */
import { events } from "../core/events";
import { addQuestProgress } from "./progress";
import { checkQuestRefresh } from "./refresh";

export function connect(): void {
  events.clockReady.on(checkQuestRefresh);
  events.questStep.on(addQuestProgress);
}
