/*
 * Wires the skill screens to game events: `connect` subscribes one handler each to four of them.
 */
import { events } from "../core/events";
import { showSkillSummary, updateSkillSessionDisplay } from "./sessions.screen";
import { _ssTop, keepListInPlace } from "./skills.screen";

export function connect(): void {
  events.activityBegan.on(_ssTop);
  events.plansChanged.on(keepListInPlace);
  events.gained.on(updateSkillSessionDisplay);
  events.skillSessionEnded.on(showSkillSummary);
}
