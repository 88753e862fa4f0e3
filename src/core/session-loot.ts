import type { Counts, SkillId, Tier, TierCounts } from "./types";

/* What a session of a skill or of fights has brought, as it stands in the record. */

/** A number of copies of one item in one tier, under a key "name::tier". */
export interface TieredLoot {
  name: string;
  tier: Tier;
  qty: number;
}

/** What one pet found. */
export interface PetShare {
  icon: string;
  verb: string;
  items: Counts;
  rarities: Record<string, TieredLoot>;
  gold: number;
}

/** What worn pets added to a session; parts of its totals, never on top of them. */
export interface PetShares {
  /** Items without tiers. */
  petBonusItems?: Counts;
  petBonusRarities?: Record<string, TieredLoot>;
  petBonusGold?: number;
  /** The pet that found something last. */
  petName?: string;
  petIcon?: string;
  petVerb?: string;
  /** The same finds by the pet's name; missing in older records. */
  petBonusBy?: Record<string, PetShare>;
}

/** What came out of the treasures opened during a session. */
export interface OpenedTreasures {
  gold: number;
  /** How many of each container. */
  opened: Counts;
  items: Counts;
}

/** The same for the chests of weekly bosses, whose gear has tiers. */
export interface OpenedSkillBossChests extends OpenedTreasures {
  tiers: Record<string, TierCounts>;
}
export interface OpenedWorldBossChests extends Omit<OpenedSkillBossChests, "opened"> {
  opened: number;
  /** How many of each size; older records lack some. */
  chests: Counts;
}

export interface OpenedContainers {
  treasures?: OpenedTreasures;
  wbOpened?: OpenedWorldBossChests;
  swbOpened?: OpenedSkillBossChests;
}

/** Totals of the running combat session. */
export interface SessionLoot extends PetShares, OpenedContainers {
  /** Device time; null while there is no session. */
  startTime: number | null;
  /** Device time since which no fight runs. The break between two fights is taken off by moving the start. */
  restingSince?: number;
  gold: number;
  items: Counts;
  itemRarities: Record<string, TieredLoot>;
  kills: number;
  /** XP of the main skill of every kill. */
  xp: number;
  activeTicks: number;
  foodEaten: number;
}

/** Totals of the running skill session. */
export interface SkillSession extends PetShares, OpenedContainers {
  /** As that of the combat session. */
  startTime: number | null;
  skill: SkillId | null;
  xp: number;
  items: Counts;
  itemRarities?: Record<string, TieredLoot>;
  count: number;
  /** Thieving only. */
  caught?: number;
  gold?: number;
}

/** A combat session that has not begun, or one that begins at a device time. */
export const newSessionLoot = (startTime: number | null = null): SessionLoot => ({
  gold: 0,
  items: {},
  itemRarities: {},
  kills: 0,
  xp: 0,
  activeTicks: 0,
  foodEaten: 0,
  startTime,
});

/** As `newSessionLoot`, for the session of a skill. */
export const newSkillSession = (skill: SkillId | null = null, startTime: number | null = null): SkillSession => ({
  skill,
  xp: 0,
  items: {},
  count: 0,
  startTime,
});
