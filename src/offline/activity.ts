import { _bossPauseSnapshot } from "../bosses/paused";
import { bossTime } from "../bosses/record";
import { activityNow, away, noteSwapped, type OwedActivity } from "../cloud/away";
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

// ---- the player may do something else by now

function takeUp({ currentAction, currentFight, ...recorded }: OwedActivity): void {
  Object.assign(game, recorded);
  run.currentAction = currentAction;
  fight.currentFight = currentFight;
}

/** What is kept when a start fails names no running activity: the simulation then takes it up from `lastActivity`. */
function resumable(owed: OwedActivity): OwedActivity {
  const { fightTarget, lastAction, zone } = owed;
  if (owed.currentAction || owed.currentFight || !(fightTarget || lastAction)) return { ...owed };
  return {
    ...owed,
    lastActivity: fightTarget
      ? { kind: "combat", fightTarget, zone }
      : lastAction && { kind: "skill", action: lastAction },
    fightTarget: null,
    lastAction: null,
  };
}

const sameActivity = (a: OwedActivity, b: OwedActivity): boolean =>
  a.fightTarget === b.fightTarget &&
  JSON.stringify([a.lastAction, a.lastActivity]) === JSON.stringify([b.lastAction, b.lastActivity]);

/** Lets the work see the activity of the leave with its sessions, and puts the present one back. */
export function withOwedActivity<T>(work: () => T): T {
  const owed = away._owedActSnap;
  const live = activityNow();
  if (!owed || sameActivity(owed, live)) return work();
  const then = resumable(owed);
  // A session that the present activity goes on with is the same one. Of any other the next try needs it as it is now.
  if (then.skillSession !== live.skillSession) then.skillSession = structuredClone(then.skillSession);
  if (then.sessionLoot !== live.sessionLoot) then.sessionLoot = structuredClone(then.sessionLoot);
  console.log(
    "[BG] granting against the pre-switch activity:",
    then.fightTarget ?? then.lastAction ?? then.lastActivity,
  );
  takeUp(then);
  noteSwapped(true);
  try {
    return work();
  } finally {
    noteSwapped(false);
    takeUp(live);
  }
}
