import { SKILL_BOSS, WORLD_BOSS } from "../content/weekly-bosses";
import type { WeeklyBossRecord } from "../core/boss-record";
import { countIn, isMap } from "../core/counts";

/** The largest piece of damage that one write adds to the total. */
const FLUSH_DELTA_CAP = 40_000_000;

/** Where the damage to one of the bosses is added up, and within which bounds. */
export interface BossFamily {
  /** `<pool>/<week>` holds what all players see. */
  pool: string;
  /** `<ledger>/<account>/<week>` holds what one player has done. */
  ledger: string;
  hp: number;
  milestones: readonly number[];
  /** What one player may do in a week: attempts, and damage. */
  attempts: number;
  cap: number;
  deltaCap: number;
  /** How the last damage landed: by the player's ledger or, where the server knows none, straight on the total. */
  mode: "ledger" | "legacy" | null;
}

type Rules = typeof WORLD_BOSS | typeof SKILL_BOSS;

const family = (pool: string, { hp, attemptsPerWeek, milestones, weekDmgCap }: Rules): BossFamily => ({
  pool,
  ledger: `${pool}_dmg`,
  hp,
  attempts: attemptsPerWeek,
  milestones,
  cap: weekDmgCap,
  deltaCap: FLUSH_DELTA_CAP,
  mode: null,
});

const WORLD = family("worldboss", WORLD_BOSS);
const SKILL = family("skillboss", SKILL_BOSS);

export const _bossFamily = (key: "wb" | "swb"): BossFamily => (key === "wb" ? WORLD : SKILL);

/** What all players have done to a boss in a week. */
export interface Community {
  week: number;
  total: number;
  hunters: number;
  /** Device time of the reading. */
  at: number;
}

/** An attempt asked for. It may be granted long after the player has given up waiting. */
export interface Reservation {
  uid: string;
  week: number;
  /** The number of the attempt, or null when there are none left. */
  answer: Promise<number | null>;
  awaited: boolean;
}

/** One of the two weekly bosses, as far as both follow the same rules. */
export interface Hunt {
  family: BossFamily;
  tab: "worldboss" | "skillboss";
  /** Its name in the log. */
  label: string;
  /** Whether the player may fight it and the week is certain. */
  ready(): boolean;
  /** The player's record, brought up to date. */
  record(): WeeklyBossRecord;
  /** The same as it is, for whoever only shows it. */
  read(): Readonly<WeeklyBossRecord>;
  /** What this run knows and does; never saved. */
  now: ReturnType<typeof nothingYet>;
}

export const nothingYet = () => ({
  community: null as Community | null,
  reading: false,
  joining: false,
  /** Device time at which the flush under way began. */
  flushingSince: null as number | null,
  /** Whose attempts of which week were read. */
  synced: null as string | null,
  reservation: null as Reservation | null,
  /** A start waits for its reservation. */
  starting: false,
  claiming: false,
});

export const newHunt = (hunt: Omit<Hunt, "now">): Hunt => ({ ...hunt, now: nothingYet() });

/** A count in a shared record. */
export const countAt = (record: unknown, field: string): number => countIn(isMap(record) ? record[field] : 0);
