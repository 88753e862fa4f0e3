import { _bossPauseSnapshot } from "../bosses/paused";
import { bossTime } from "../bosses/record";
import { findMonster } from "../combat/kill";
import { fight } from "../core/fight";
import { game, type LastAction, type LastActivity } from "../core/game";
import { getLevel } from "../core/levels";
import { run } from "../core/run";
import { openSkillSession } from "../core/tally";
import { runningAction, taskOf } from "../skilling/tasks";

/* Time away is granted against one activity: what runs, or else what the player did last. */

/** What an attempt at a weekly boss has interrupted, or else the last activity. */
function interrupted(): LastActivity | null {
  const paused = _bossPauseSnapshot();
  if (paused?.pausedAction) return { kind: "skill", action: paused.pausedAction };
  if (paused?.pausedFight) return { kind: "combat", ...paused.pausedFight };
  return game.lastActivity;
}

/** Notes in the record what the player was doing, so that it goes on after the grant. */
export function resumeInRecord(): void {
  if (game.fightTarget || game.lastAction) return;
  const activity = interrupted();
  if (activity?.kind === "combat" && activity.fightTarget) {
    game.fightTarget = activity.fightTarget;
    if (activity.zone) game.zone = activity.zone;
  } else if (activity?.kind === "skill") game.lastAction = activity.action;
}

/** Sets up what the player was doing as if it ran; `bossTime._wbRebuilt` has it started in earnest later. */
export function rebuildRunning(): void {
  if (fight.currentFight || game.fightTarget || run.currentAction || game.lastAction) return;
  const activity = interrupted();
  if (activity?.kind === "combat" && activity.fightTarget) {
    if (game.autoFight) rebuildFight(activity.fightTarget, activity.zone);
  } else if (activity?.kind === "skill") rebuildAction(activity.action);
}

function rebuildFight(target: string, zone: string): void {
  if (zone) game.zone = zone;
  const monster = findMonster(target);
  if (!monster) return;
  fight.currentFight = { ...monster, currentHp: monster.hp };
  game.fightTarget = target;
  bossTime._wbRebuilt = true;
}

function rebuildAction(action: LastAction): void {
  game.lastAction = action;
  const task = taskOf(action);
  if (!task) return;
  run.currentAction = runningAction(task);
  openSkillSession(task.skill);
  bossTime._wbRebuilt = true;
}

/** Whether the player's level still allows an action; what the tables no longer have is refused later. */
export function _offlineActionAllowed(la: LastAction | null): boolean {
  const task = la && taskOf(la);
  if (!task || task.kind === "bury" || task.skill === "cooking") return true;
  return getLevel(game.skills[task.skill]) >= (task.row.level ?? 1);
}
