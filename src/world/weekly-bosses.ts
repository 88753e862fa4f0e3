import { SKILL_BOSSES, type SkillBoss } from "../content/weekly-bosses";
import { DAY_MS, serverNow } from "../core/clock";

export const BOSS_WEEK_MS = 7 * DAY_MS;

/** Weeks begin on Thursday, 00:00 UTC. */
export const worldBossWeek = (): number => Math.floor(serverNow() / BOSS_WEEK_MS);

export const worldBossWeekEndsMs = (): number => (worldBossWeek() + 1) * BOSS_WEEK_MS - serverNow();

/** Which skill boss a week has; the current week when none is given. */
export const skillBossIndex = (week = worldBossWeek()): number =>
  ((week % SKILL_BOSSES.length) + SKILL_BOSSES.length) % SKILL_BOSSES.length;

export const skillBossFor = (week?: number): SkillBoss => SKILL_BOSSES[skillBossIndex(week)] ?? SKILL_BOSSES[0];

/** The running attempt at a weekly boss, if any. What must last longer stands in the boss's record. */
export const attempt = {
  _wbTicksLeft: 0,
  _wbAttemptDmg: 0,
  _wbAttemptWeek: 0,
  /** Which of the week's attempts it is, from 1. */
  _wbAttemptNum: 0,
  /** Id of the skill boss that is being fought. */
  _swbActive: null as string | null,
  _swbTicksLeft: 0,
  _swbAttemptDmg: 0,
  _swbAttemptWeek: 0,
  _swbAttemptNum: 0,
};
