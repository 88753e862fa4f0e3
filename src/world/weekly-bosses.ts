import { SKILL_BOSSES, type SkillBoss } from "../content/weekly-bosses";
import { activity } from "../core/activity";
import { serverNow, WEEK_MS, weekOf } from "../core/clock";

export const worldBossWeek = (): number => weekOf(serverNow());

export const worldBossWeekEndsMs = (): number => (worldBossWeek() + 1) * WEEK_MS - serverNow();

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
  get _swbActive(): string | null {
    const { current } = activity;
    return current && "boss" in current ? current.boss : null;
  },
  _swbTicksLeft: 0,
  _swbAttemptDmg: 0,
  _swbAttemptWeek: 0,
  _swbAttemptNum: 0,
};
