import { _bossPauseSnapshot } from "../bosses/paused";
import { bossTime } from "../bosses/record";
import { dropFight } from "../combat/fight-loop";
import { findMonster } from "../combat/kill";
import { type Activity, activity, asIfRunning } from "../core/activity";
import { game, type LastAction, type LastActivity } from "../core/game";
import { getLevel } from "../core/levels";
import { openSkillSession } from "../core/tally";
import { dropAction } from "../skilling/action";
import { runningAction, taskOf } from "../skilling/tasks";
import { activityNow, type OwedActivity, owed } from "./owed";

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
  const last = interrupted();
  if (last?.kind === "combat" && last.fightTarget) {
    game.fightTarget = last.fightTarget;
    if (last.zone) game.zone = last.zone;
  } else if (last?.kind === "skill") game.lastAction = last.action;
}

/** Lets the work see what the player did last as if it went on, if nothing runs. It does once the player is back. */
export function withLastActivity<T>(work: () => T): T {
  const last = activity.current || game.fightTarget || game.lastAction ? null : interrupted();
  const running = last && setUp(last);
  if (!running) return work();
  bossTime.lastGoesOn = true;
  try {
    return asIfRunning(running, work);
  } finally {
    game.fightTarget = null;
    game.lastAction = null;
  }
}

/** Notes an activity in the record, and gives it as it would run. */
function setUp(last: LastActivity): Activity | null {
  if (last.kind === "combat") {
    const monster = game.autoFight && findMonster(last.fightTarget);
    if (!monster) return null;
    if (last.zone) game.zone = last.zone;
    game.fightTarget = last.fightTarget;
    return { kind: "fight", foe: { ...monster, currentHp: monster.hp }, isWalking: false, stop: dropFight };
  }
  const task = taskOf(last.action);
  if (!task) return null;
  game.lastAction = last.action;
  openSkillSession(task.skill);
  return { kind: "action", action: runningAction(task), progress: 0, stop: dropAction };
}

/** Whether the player's level still allows an action; what the tables no longer have is refused later. */
export function _offlineActionAllowed(la: LastAction | null): boolean {
  const task = la && taskOf(la);
  if (!task || task.kind === "bury" || task.skill === "cooking") return true;
  return getLevel(game.skills[task.skill]) >= (task.row.level ?? 1);
}

// ---- the player may do something else by now

/** What is kept when a start fails names no running activity: the simulation then takes it up from `lastActivity`. */
function resumable(kept: OwedActivity): OwedActivity {
  const { fightTarget, lastAction, zone } = kept;
  if (kept.running || !(fightTarget || lastAction)) return { ...kept };
  return {
    ...kept,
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
  const { _owedActSnap: kept } = owed;
  const live = activityNow();
  if (!kept || sameActivity(kept, live)) return work();
  const then = resumable(kept);
  // A session that the present activity goes on with is the same one. Of any other the next try needs it as it is now.
  if (then.skillSession !== live.skillSession) then.skillSession = structuredClone(then.skillSession);
  if (then.sessionLoot !== live.sessionLoot) then.sessionLoot = structuredClone(then.sessionLoot);
  console.log(
    "[BG] granting against the pre-switch activity:",
    then.fightTarget ?? then.lastAction ?? then.lastActivity,
  );
  const { running, ...before } = then;
  const { running: _, ...now } = live;
  Object.assign(game, before);
  try {
    return asIfRunning(running, work);
  } finally {
    Object.assign(game, now);
    // Nothing of it goes on: the player has chosen something else.
    delete game._offlineLeftoverProgress;
    bossTime.lastGoesOn = false;
  }
}
