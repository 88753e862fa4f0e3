import { events } from "../core/events";
import { game } from "../core/game";
import { getLevel, MAX_LEVEL, msToLevel } from "../core/levels";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { isOn } from "../core/switches";
import { tGoalNotif, tN, tSkill } from "../core/text";
import { after } from "../core/timers";
import { notify } from "../core/toasts";
import type { SkillId } from "../core/types";

/** Milliseconds to a skill's goal at a rate, or null without either. */
export function timeToGoal(skill: SkillId, xpHr: number): number | null {
  const goal = game.skillGoals[skill];
  return goal ? msToLevel(game.skills[skill], goal, xpHr) : null;
}

/** Whether a skill has reached its goal. The first time that it is seen the player is told, after the drawing is done. */
export function goalReached(skill: SkillId): boolean {
  const goal = game.skillGoals[skill];
  if (!goal || getLevel(game.skills[skill]) < goal) return false;
  game.skillGoalsNotified ??= {};
  if (!game.skillGoalsNotified[skill] && isOn("goalNotif")) {
    game.skillGoalsNotified[skill] = true;
    after(0, () => {
      notify(tGoalNotif(tSkill(skill), goal), "level");
      events.plansChanged.emit();
    });
  }
  return true;
}

function changeGoal(skill: SkillId, level?: number): void {
  if (level) game.skillGoals[skill] = level;
  else delete game.skillGoals[skill];
  delete game.skillGoalsNotified?.[skill];
  saveGame();
  events.plansChanged.emit();
  render();
}

/** Takes the goal as the player wrote it; false when it is none. `currentLvl` is the level that the player was shown. */
export function _confirmSkillGoal(skill: SkillId, currentLvl: number, text: string): boolean {
  const level = Number.parseInt(text, 10);
  if (!(level >= 1 && level <= MAX_LEVEL)) {
    notify(tN("Goal must be 1-130"), "error");
    return false;
  }
  if (level <= currentLvl) {
    notify(tN("Goal must be above current level ({0})", currentLvl), "error");
    return false;
  }
  changeGoal(skill, level);
  return true;
}

export const clearSkillGoal = (skill: SkillId): void => changeGoal(skill);
