import type { ExtraReward, QuestDef } from "../content/quests";
import { platform } from "../platform/platform";
import type { CombatStyle, Counts, GatheringSkill, SkillId, SlotId, ThievingType, Tier, TierCounts } from "./types";

/** What to start again to go on with a skill action after a restart. */
export type LastAction =
  | { type: "gathering"; skill: GatheringSkill; name: string }
  | { type: "cooking"; id: string }
  | { type: "smithing" | "crafting" | "arcane_arts"; name: string }
  | { type: "thieving"; thievingType: ThievingType; name: string }
  | { type: "divinity"; boneType: string }
  | { type: "summon_rune"; name: string; time: number }
  | { type: "summon_relic"; name: string; quest: string; time: number };

/** What time away is granted against. */
export type LastActivity =
  { kind: "skill"; action: LastAction } | { kind: "combat"; fightTarget: string; zone: string };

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
  gold: number;
  items: Counts;
  itemRarities: Record<string, TieredLoot>;
  kills: number;
  /** XP of the main skill of every kill. */
  xp: number;
  activeTicks: number;
  foodEaten: number;
  /** Device time; null while no session runs. */
  startTime: number | null;
}

/** Totals of the running skill session. */
export interface SkillSession extends PetShares, OpenedContainers {
  skill: SkillId | null;
  xp: number;
  items: Counts;
  itemRarities?: Record<string, TieredLoot>;
  count: number;
  startTime: number | null;
  /** Thieving only. */
  caught?: number;
  gold?: number;
}

/** A running potion (`msLeft` of activity), candy (`candy`) or whistle (both end at a server time). */
export interface TimedEffect {
  name: string;
  /** What it adds to; candies have none. */
  stat?: string;
  /** A fraction. */
  value?: number;
  /** The least that a potion adds, in points of its stat. */
  flat?: number;
  msLeft?: number;
  candy?: string;
  expiresAt?: number;
  startedAt?: number;
  /** A candy whose end the player has been told of. */
  ended?: boolean;
  [field: string]: unknown;
}

/** The player's quests. The sets of the day and of the week are kept whole, with what they ask for and pay. */
export interface QuestRecord {
  daily: string[];
  weekly: string[];
  /** What has been counted for a quest, by the place of the objective. */
  progress: Record<string, Counts>;
  /** Quests whose reward was taken. */
  completed: string[];
  /** The UTC day of the daily set, counted from 1970, and the week of the weekly one; 0 for none. */
  lastDailyDay: number;
  lastWeeklyWeek: number;
  dailyRewards: Record<string, ExtraReward>;
  weeklyRewards: Record<string, ExtraReward>;
  dailyDefs: Record<string, QuestDef>;
  weeklyDefs: Record<string, QuestDef>;
  stats?: { dailyDone: number; weeklyDone: number; questlineDone: number };
}

/** The points that all players have given to the realm, with the server day up to which the daily drain is taken off. */
export interface CommunityPool {
  points: number;
  day: number;
}

/** The community's pool as this device last saw it, and the player's own part in it. */
export interface CommunityCenter {
  pool?: CommunityPool;
  /** Points given that have not reached the pool. */
  pending?: number;
  /** Gifts of gold on one server day. */
  goldDay?: number;
  goldUsed?: number;
  /** Points by day; only in records that have no pool yet. */
  days?: Counts;
}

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

export interface AutoEquipWeights {
  offense: number;
  defense: number;
  lifesteal: number;
}

/** Everything that is saved of one player. Times are device or server milliseconds. */
export interface Game {
  // progress and holdings
  skills: Record<SkillId, number>;
  gold: number;
  /** Items without rarity. */
  inv: Counts;
  /** Items held per tier; an item that has tiers is never in `inv`. */
  itemRarities: Record<string, TierCounts>;
  /** The best tier ever held. */
  bestRarities: Record<string, Tier>;
  /** Containers opened so far: the number of the next seeded roll. */
  openSeq: Counts;
  /** Everything ever obtained. */
  resourceLog: Counts;
  /** Kills by monster name. */
  killLog: Counts;
  kills: number;
  /** Milliseconds by skill, or "combat". */
  timeSpent: Counts;
  unlockedTomes: string[];
  unlockedRunes: string[];

  // gear, tools and combat
  equip: Record<SlotId, string | null>;
  equippedRarity: Partial<Record<SlotId, Tier>>;
  tools: Record<GatheringSkill, string | null>;
  toolRarities: Partial<Record<GatheringSkill, Tier>>;
  combatStyle: CombatStyle;
  zone: string;
  unlocked: string[];
  bossesKilled: string[];
  hp: number;
  maxHp: number;
  fightTarget: string | null;
  autoFight: boolean;
  autoEat: boolean;
  /** Percent of the maximum hit points. */
  autoEatThreshold: number;
  keptFoods: string[];
  keptAmmo: string[];
  keptAmmoTiers: Record<string, Tier[]>;
  ammoWorstFirst: boolean;
  foodWorstFirst: boolean;
  alwaysBestRune: boolean;
  autoEquipWeights: AutoEquipWeights;
  /** Read only from saves that have no weights yet. */
  favorDefense: boolean;

  // activity, effects and time
  lastSave: number;
  /** The highest confirmed server time seen. */
  lastServerMs: number;
  lastAction: LastAction | null;
  lastActivity: LastActivity | null;
  sessionLoot: SessionLoot;
  skillSession: SkillSession;
  skillGoals: Partial<Record<SkillId, number>>;
  activePrayer: string | null;
  activeEffects: TimedEffect[];
  skillWhistleExpiresAt: number;
  petWhistleExpiresAt: number;

  // town, events, quests and the shared world
  shopStock: Counts;
  shopLastRefill: Counts;
  petStock: Counts;
  museumStyle: CombatStyle;
  eventBought: Record<string, true>;
  communityCenter: CommunityCenter | null;
  quests: QuestRecord;

  // first run and prompts shown once
  lang: string;
  langPicked: boolean;
  termsAgreed: string;
  termsAgreedAt: number;
  termsLang: string;
  hasSeenWelcome: boolean;
  hasRequestedReview: boolean;
  batteryPromptSeen: boolean;

  // what the screens remember
  favoritePrayers: string[];
  favoritePets: string[];
  favoriteEffects: string[];
  favoriteStalls: string[];
  thievingCollapsed: { pickpocket: boolean; stalls: boolean; heists: boolean };
  hidePickpocketMax: boolean;
  hideWeakerGear: boolean;
  hideWeakerBlessings: boolean;
  hideWeakerForge: boolean;
  hideWeakerBones: boolean;
  expandedItems: Record<string, true>;
  autoEquipAdvancedOpen: boolean;
  combatCtlFold: boolean;
  fxText: boolean;

  // fields that appear when their owner first writes them
  worldBoss?: WorldBossRecord;
  skillBoss?: SkillBossRecord;
  skillBossPass?: boolean;
  ownerUid?: string;
  accountCreated?: number;
  leftAtServerEst?: number | null;
  /** Milliseconds of play while time away is still owed, and the `lastGrantedEnd` after which they were counted. */
  playedSinceGrant?: { grant: number; ms: number };
  lastGrantedEnd?: number;
  lastProcessedBgTime?: number;
  liveSavedAt?: number;
  _offlineLeftoverProgress?: number;
  tutorialActive?: boolean;
  tutorialDone?: boolean;
  tutorialStep?: number;
  killEffect?: string | null;
  killEffectsOwned?: Record<string, true>;
  charLook?: Record<string, string>;
  colorblindMode?: "none" | "protan" | "deutan" | "tritan";
  keepScreenOn?: boolean;
  musicEnabled?: boolean;
  musicVolume?: number;
  sfxVolume?: number;
  forgeStyles?: Partial<Record<CombatStyle | "skilling", boolean>>;
  hauntedPortal?: boolean;
  hideHeistMax?: boolean;
  starterPetsCollapsed?: boolean;
  skillGoalsNotified?: Partial<Record<SkillId, true>>;
  matFilter?: string;
  fxSort?: "type" | "time";
  openInvSections?: Record<string, boolean>;
  equippedAmmoConsumed?: number;
  equippedAmmoTotal?: number;

  // settings that count as on unless they are stored as false
  showLootPopups?: boolean;
  combatEffects?: boolean;
  skillEffects?: boolean;
  sfxEnabled?: boolean;
  matsOutNotif?: boolean;
  goalNotif?: boolean;
  questDoneNotif?: boolean;
  foodOutNotif?: boolean;
  autoForgeOn?: boolean;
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

/** No quests yet. */
export const newQuests = (): QuestRecord => ({
  daily: [],
  weekly: [],
  progress: {},
  completed: [],
  lastDailyDay: 0,
  lastWeeklyWeek: 0,
  dailyRewards: {},
  weeklyRewards: {},
  dailyDefs: {},
  weeklyDefs: {},
});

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

const DEFAULT_STATE: Game = {
  skills: {
    woodcutting: 0,
    mining: 0,
    fishing: 0,
    cooking: 0,
    smithing: 0,
    crafting: 0,
    alchemy: 0,
    magic: 0,
    attack: 0,
    strength: 0,
    defense: 0,
    ranged: 0,
    divinity: 0,
    arcane_arts: 0,
    thieving: 0,
  },
  gold: 175,
  inv: { Bones: 5, Feathers: 12, "Cooked Chicken": 6, "Copper Ore": 8 },
  itemRarities: {
    "Copper Sword": { "1": 1 },
    "Copper Helm": { "1": 1 },
    "Copper Shield": { "1": 1 },
    "Short Bow": { "1": 1 },
    "Apprentice Wand": { "1": 1 },
  },
  bestRarities: {},
  openSeq: {},
  resourceLog: {},
  killLog: {},
  kills: 0,
  timeSpent: {},
  unlockedTomes: [],
  unlockedRunes: [],

  equip: {
    weapon: "Copper Sword",
    shield: "Copper Shield",
    helm: "Copper Helm",
    body: null,
    legs: null,
    boots: null,
    gloves: null,
    ring1: null,
    ring2: null,
    cape: null,
    ammo: null,
    amulet: null,
    pet: null,
  },
  equippedRarity: { weapon: 1, shield: 1, helm: 1 },
  tools: { woodcutting: "Copper Axe", mining: "Copper Pick", fishing: "Basic Rod" },
  toolRarities: { woodcutting: 1, mining: 1, fishing: 1 },
  combatStyle: "melee",
  zone: "meadow",
  unlocked: ["meadow"],
  bossesKilled: [],
  hp: 100,
  maxHp: 100,
  fightTarget: null,
  autoFight: true,
  autoEat: true,
  autoEatThreshold: 50,
  keptFoods: [],
  keptAmmo: [],
  keptAmmoTiers: {},
  ammoWorstFirst: false,
  foodWorstFirst: false,
  alwaysBestRune: false,
  autoEquipWeights: { offense: 2, defense: 1, lifesteal: 0 },
  favorDefense: false,

  lastSave: platform.clock.deviceNow(),
  lastServerMs: 0,
  lastAction: null,
  lastActivity: null,
  sessionLoot: newSessionLoot(),
  skillSession: newSkillSession(),
  skillGoals: {},
  activePrayer: null,
  activeEffects: [],
  skillWhistleExpiresAt: 0,
  petWhistleExpiresAt: 0,

  shopStock: {},
  shopLastRefill: {},
  petStock: {},
  museumStyle: "melee",
  eventBought: {},
  communityCenter: null,
  quests: newQuests(),

  lang: "en",
  langPicked: false,
  termsAgreed: "",
  termsAgreedAt: 0,
  termsLang: "",
  hasSeenWelcome: false,
  hasRequestedReview: false,
  batteryPromptSeen: false,

  favoritePrayers: [],
  favoritePets: [],
  favoriteEffects: [],
  favoriteStalls: [],
  thievingCollapsed: { pickpocket: false, stalls: false, heists: false },
  hidePickpocketMax: true,
  hideWeakerGear: true,
  hideWeakerBlessings: true,
  hideWeakerForge: true,
  hideWeakerBones: true,
  expandedItems: {},
  autoEquipAdvancedOpen: false,
  combatCtlFold: false,
  fxText: false,
};

/** A new record that shares nothing with the defaults or with another one. */
export const _freshDefaults = (): Game => JSON.parse(JSON.stringify(DEFAULT_STATE));

/**
 * The player's record. It is null until the local save has been read (see `hasGame`); everything that runs later can
 * rely on it, which is why the type does not say so.
 */
export let game: Game = null as unknown as Game;

/** Whether the record exists yet. */
export const hasGame = (): boolean => (game as Game | null) !== null;

/** Puts another record in place of the current one: a load, a cloud copy, a fresh start. */
export function replaceGame(record: Game): void {
  game = record;
}
