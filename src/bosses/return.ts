import { SKILL_BOSSES } from "../content/weekly-bosses";
import { activity } from "../core/activity";
import { serverClock } from "../core/clock";
import type { ActivityKind } from "../core/events";
import { game } from "../core/game";
import { after } from "../core/timers";
import { platform } from "../platform/platform";
import { type EndReason, hasStored } from "./attempt";
import { _wbAwayNotice, grants } from "./away-notice";
import { _bossPauseSnapshot, _wbResumeLastAction } from "./paused";
import { bossTime, letGoOn, storedMs } from "./record";
import { endSkillBossAttempt, forgetSkillAttempt, startSkillBossAttempt } from "./skill-attempt";
import { swbState } from "./skill-boss";
import { endWorldBossAttempt, forgetWorldAttempt, startWorldBossAttempt } from "./world-attempt";
import { wbState } from "./world-boss";

/* Attempts go on while the player is away, and are taken up again afterwards. */

/** Ends whichever attempt runs. */
export function endRunningAttempt(reason: EndReason): void {
  endWorldBossAttempt(reason);
  endSkillBossAttempt(reason);
}

/** The record is about to be replaced: what runs belongs to the old one. */
export function forgetAttempts(): void {
  forgetWorldAttempt();
  forgetSkillAttempt();
}

/** What attempts have done since the player left. A report tells of it once, so the records forget it. */
export function takeAwaySpoils(): Record<"_wbAwayDmg" | "_wbAwayCache" | "_swbAwayDmg" | "_swbAwayCache", number> & {
  _swbAwayBoss: string;
} {
  const [world, skill] = [wbState(), swbState()];
  const spoils = {
    _wbAwayDmg: world.awayDmg,
    _wbAwayCache: world.awayCache,
    _swbAwayDmg: skill.awayDmg,
    _swbAwayCache: skill.awayCache,
    _swbAwayBoss: SKILL_BOSSES[skill.awayBoss]?.name ?? "",
  };
  for (const record of [world, skill]) Object.assign(record, { awayDmg: 0, awayCache: 0, leftAt: 0 });
  return spoils;
}

/** The part of a span of time away that belonged to attempts. Both records must be up to date. */
export function wbAttemptOverlapMs(spanMs: number): number {
  const settled = bossTime._wbSettledThisReturn;
  bossTime._wbSettledThisReturn = 0;
  return Math.max(0, Math.min(spanMs, storedMs(game.worldBoss) + storedMs(game.skillBoss) + settled));
}

/** Goes on with a stored attempt, the world boss's first. Tells whether there was one. */
export function resumeStoredAttempt(): boolean {
  const [world, skill] = [wbState(), swbState()];
  if (!serverClock.confirmed) return false;
  const start = hasStored(world) ? startWorldBossAttempt : hasStored(skill) ? startSkillBossAttempt : null;
  start?.(true);
  return start !== null;
}

/** Answers `events.activityTaken`: who does something else has done with what an attempt interrupted, or did before. */
export function forgetInterrupted(kind: ActivityKind): void {
  bossTime.lastGoesOn = false;
  if (kind !== "attempt") for (const record of [wbState(), swbState()]) letGoOn(record);
}

/** Goes on with what an attempt has interrupted that ended while the player was away, or with what they did last. */
function resumePaused(): void {
  const record = _bossPauseSnapshot();
  if (bossTime.lastGoesOn || (record && !record.aTicks)) _wbResumeLastAction(record ?? wbState());
  bossTime.lastGoesOn = false;
}

/** What is due may have to wait for the clock, or for the time away to be worked out. */
const CHECKS_MS = [1500, 4000, 8000, 15_000, 25_000];

function checkReturn(): void {
  try {
    wbState();
    swbState();
    const back = platform.visible() && !grants.returning();
    // Who has begun something else by now keeps at it, and the attempt goes on alone.
    if (back && !activity.current) resumeStoredAttempt();
    _wbAwayNotice();
    if (back && !activity.current && !game.fightTarget) resumePaused();
  } catch (error) {
    console.warn("[return]", error);
  }
}

/** Called when the player is back. */
export function _wbKickAfterReturn(): void {
  for (const ms of CHECKS_MS) after(ms, checkReturn);
}
