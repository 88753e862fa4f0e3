import type { LastAction } from "./game";
import type { OpenedSkillBossChests } from "./session-loot";
import type { Counts } from "./types";

/** What a week's chests of a boss have brought. */
export interface BossLoot extends OpenedSkillBossChests {
  /** How many chests were opened. */
  caches: number;
  /** Chests won by attempts, by name; those of the world boss's milestones too. */
  got: Counts;
  /** Chests for the milestones of all players; only of skill bosses. */
  reward?: Counts;
}

/** A weekly boss as the player has fought it. Weeks are numbered; 0 stands for none. */
export interface WeeklyBossRecord {
  /** The week that this record counts. */
  week: number;
  dmg: number;
  /** Attempts used. */
  att: number;
  attDone: number;
  chestGot: number;
  /** 1 once the player is among the week's hunters. */
  joined: number;
  /** The part of `dmg` that the total of all players holds. */
  flushed: number;
  /** Of one attempt. */
  bestDmg: number;
  loot?: BossLoot | null;
  lootWeek?: number;

  /** The past week that waits for its reward. */
  pendingWeek: number;
  pendingDmg: number;
  pendingAtt: number;
  pendingFlushed: number;
  pendingBest: number;
  /** The last week whose reward was given, or given up. */
  claimedWeek: number;

  /** An attempt that goes on while the player is away: its ticks left and the server time up to which they are paid. */
  aTicks: number;
  aAt: number;
  aWeek: number;
  aNum: number;
  aDmg: number;
  /** What such attempts have brought since the player left, until a report has told of it. */
  awayDmg: number;
  awayCache: number;
  /** The size of the last chest: from 1 for the world boss, from 0 for skill bosses. */
  awayChest: number;
  leftAt: number;

  /** What the attempt has interrupted. */
  pausedAction?: LastAction | null;
  pausedFight?: { fightTarget: string; zone: string } | null;
  /** An attempt that the server has counted and that the player hasn't had yet. */
  prepaidAtt?: number;
  prepaidWeek?: number;
  /** The last attempt that the server was asked for. The game may have ended before the answer. */
  askedAtt?: number;
  askedWeek?: number;
}

export interface WorldBossRecord extends WeeklyBossRecord {
  /** Attempts that ran to their end. */
  fullDone: number;
  /** The week that this record began by itself, so that its best attempt is known. */
  strictWeek: number;
  pendingFull: number;
  pendingStrict: number;
  pendingBestWeek: number;
}

export interface SkillBossRecord extends WeeklyBossRecord {
  /** Damage of a tick while the player is away. */
  aRate: number;
  /** The boss that the last such attempt fought, by its place in the table. */
  awayBoss: number;
}

const newBossRecord = (): WeeklyBossRecord => ({
  week: 0,
  dmg: 0,
  att: 0,
  attDone: 0,
  chestGot: 0,
  joined: 0,
  flushed: 0,
  bestDmg: 0,
  pendingWeek: 0,
  pendingDmg: 0,
  pendingAtt: 0,
  pendingFlushed: 0,
  pendingBest: 0,
  claimedWeek: 0,
  aTicks: 0,
  aAt: 0,
  aWeek: 0,
  aNum: 0,
  aDmg: 0,
  awayDmg: 0,
  awayCache: 0,
  awayChest: 0,
  leftAt: 0,
});

/** A boss that the player has never fought. */
export const newWorldBossRecord = (): WorldBossRecord => ({
  ...newBossRecord(),
  fullDone: 0,
  strictWeek: 0,
  pendingFull: 0,
  pendingStrict: 0,
  pendingBestWeek: 0,
});
export const newSkillBossRecord = (): SkillBossRecord => ({ ...newBossRecord(), aRate: 0, awayBoss: 0 });
