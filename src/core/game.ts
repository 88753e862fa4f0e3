import type { ExtraReward, QuestDef } from "../content/quests";
import { platform } from "../platform/platform";
import type { SkillBossRecord, WorldBossRecord } from "./boss-record";
import { newSessionLoot, newSkillSession, type SessionLoot, type SkillSession } from "./session-loot";
import type { CombatStyle, Counts, GatheringSkill, KeptCounts, SkillId, SlotId, ThievingType, Tier } from "./types";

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
  inv: KeptCounts;
  /** Items held per tier; an item that has tiers is never in `inv`. */
  itemRarities: Readonly<Record<string, KeptCounts>>;
  /** The best tier ever held. */
  bestRarities: KeptCounts;
  /** Containers opened so far: the number of the next seeded roll. */
  openSeq: Counts;
  /** Everything ever obtained. */
  resourceLog: KeptCounts;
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
  /** How often the account's game was begun anew. A record of an earlier game gives way, however far it had come. */
  resets?: number;
  /** The `lastSave` of the new game that was last sent to take this one's place. */
  resetSent?: number;
  leftAtServerEst?: number | null;
  /** What the player did last before that leave. */
  leftDoing?: LastActivity | null;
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
  /** Of older records: arrows shot that still lie in the bag, of so many. */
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
