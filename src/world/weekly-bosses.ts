import { serverNow } from "../core/clock";

export const BOSS_WEEK_MS = 604_800_000;

/** Weeks begin on Thursday, 00:00 UTC. */
export const worldBossWeek = (): number => Math.floor(serverNow() / BOSS_WEEK_MS);

export const WORLD_BOSS = {
  id: "world_boss_ashlyn",
  name: "Vampire Lord Ashlyn",
  img: "Assets/WB/vampirelord.png",
  color: "#dc2626",
  weekDmgCap: 100_000_000,
  attemptsPerWeek: 5,
  attemptTicks: 200,
} as const;

export const SKILL_BOSS = { weekDmgCap: 80_000_000, attemptsPerWeek: 5, attemptTicks: 200 } as const;

/** The skill bosses take turns, one a week. */
export const SKILL_BOSSES = [
  { id: "skill_boss_treant", name: "Elder Treant", img: "Assets/SWB/treantboss.png", color: "#6ee7b7" },
  { id: "skill_boss_kraken", name: "Kraken", img: "Assets/SWB/krakenboss.png", color: "#6ee7b7" },
  { id: "skill_boss_golem", name: "Stone Golem", img: "Assets/SWB/golemboss.png", color: "#6ee7b7" },
] as const;

/** The skill boss of a week; of the current one when none is given. */
export const skillBossFor = (week = worldBossWeek()): (typeof SKILL_BOSSES)[number] =>
  SKILL_BOSSES[((week % SKILL_BOSSES.length) + SKILL_BOSSES.length) % SKILL_BOSSES.length] ?? SKILL_BOSSES[0];

/** The running attempt at a weekly boss, if any; never saved here. */
export const attempt = {
  /** Id of the skill boss that is being fought. */
  _swbActive: null as string | null,
  _swbTicksLeft: 0,
  _swbAttemptWeek: 0,
  _wbTicksLeft: 0,
};
