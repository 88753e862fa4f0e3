import type { Drop } from "./drops";
import type { Equipment } from "./equipment";
import type { ItemName } from "./items";
import type { TreasureName } from "./treasures";

/* What can be in the things that the player opens. The order of the rows is the order of the rolls, so it must stay. */

type Content = ItemName | TreasureName;
type Row = Drop<Content>;
type Range = readonly [min: number, max: number];

// biome-ignore format: one row a line
export const CHEST_TABLE: readonly Row[] = [
  { item: "Coal", c: 0.4, q: [8, 25] },
  { item: "Feathers", c: 0.3, q: [5, 18] },
  { item: "Empty Vial", c: 0.28, q: [2, 5] },
  { item: "Rotten Flesh", c: 0.26, q: [4, 12] },
  { item: "Big Bones", c: 0.22, q: [2, 5] },
  { item: "Gold Nugget", c: 0.2, q: [2, 6] },
  { item: "Vital Essence", c: 0.18, q: [2, 4] },
  { item: "Raw Anglerfish", c: 0.16, q: [1, 3] },
  { item: "Glyphstone", c: 0.15, q: [40, 100] },
  { item: "Void Crystal", c: 0.13, q: [1, 3] },
  { item: "Ember Core", c: 0.11, q: [1, 3] },
  { item: "Pearl", c: 0.1, q: [1, 2] },
  { item: "Molten Core", c: 0.08, q: [1, 2] },
  { item: "Frozen Essence", c: 0.07, q: [1, 3] },
  { item: "Rubber Ducky", c: 0.06, q: [1, 1] },
  { item: "Old Boot", c: 0.06, q: [1, 1] },
  { item: "Eternal Ember", c: 0.05, q: [1, 1] },
  { item: "Glacial Crystal", c: 0.04, q: [1, 2] },
  { item: "Deep Crystal", c: 0.02, q: [1, 1] },
];

// biome-ignore format: one row a line
export const BIRD_NEST_TABLE: readonly Row[] = [
  { item: "Bones", c: 0.55, q: [2, 6] },
  { item: "Feathers", c: 0.4, q: [3, 10] },
  { item: "Big Bones", c: 0.35, q: [1, 4] },
  { item: "Logs", c: 0.3, q: [2, 5] },
  { item: "Mossy Bones", c: 0.18, q: [1, 3] },
  { item: "Gold Nugget", c: 0.15, q: [1, 2] },
  { item: "Giant Bone", c: 0.08, q: [1, 2] },
  { item: "Ruby", c: 0.03, q: [1, 1] },
  { item: "Sapphire", c: 0.02, q: [1, 1] },
  { item: "Emerald", c: 0.015, q: [1, 1] },
];

// ---- the chests of the world boss

/** From the smallest to the largest. They differ in the lowest tier of their gear alone. `upTo` is damage of an attempt. */
export const ASHLYN_CHEST_SIZES = [
  { name: "Ashlyn's Minor Chest", upTo: 650_000, minRarity: 10 },
  { name: "Ashlyn's Lesser Chest", upTo: 1_200_000, minRarity: 12 },
  { name: "Ashlyn's Chest", upTo: 3_000_000, minRarity: 14 },
] as const;

export const ASHLYN_CHEST = {
  gold: [250_000, 750_000],
  /** Of each piece of the boss's gear; a chest holds one at most. */
  gearDropChance: 0.004,
  petDropChance: 0.005,
  keyDropChance: 0.05,
} as const;

// biome-ignore format: one row a line
export const ASHLYN_CACHE_TABLE: readonly Row[] = [
  { item: "Aeon Lifesteal Elixir", c: 0.3, q: [2, 4] },
  { item: "Relic Shard", c: 0.22, q: [2, 6] },
  { item: "Aeonite Bar", c: 0.18, q: [2, 5] },
  { item: "Deep Crystal", c: 0.15, q: [1, 3] },
  { item: "Wraith Essence", c: 0.06, q: [1, 1] },
];

// ---- the chests of the skill bosses

export interface ChestBand {
  /** Stands in the names of the chests before "Chest". */
  suffix: "Minor" | "" | "Grand";
  /** The damage of an attempt that earns the next size. */
  upTo: number;
  /** Factor on gold and on quantities that are not of a stack. */
  mult: number;
  /** The levels whose resources it holds. */
  lvl: Range;
  /** How many of them. */
  lines: number;
  /** The stack of a resource that takes the time of `SKILL_BOSS_CHEST.stackRefMs`. */
  qty: Range;
  /** Of one extra, and of a second one. */
  extraChance: number;
  extraChance2: number;
  /** How far down the list of extras it reaches. */
  extraDepth: number;
  /** The lowest tier of tools and armour. */
  toolMin: number;
  toolChance: number;
  armorChance: number;
  petChance: number;
}

/** From the smallest to the largest. */
// biome-ignore format: one row a line
export const CHEST_BANDS: readonly [ChestBand, ChestBand, ChestBand] = [
  { suffix: "Minor", upTo: 250_000, mult: 0.5, lvl: [1, 50], lines: 3, qty: [400, 800], extraChance: 0.5, extraChance2: 0, extraDepth: 3, toolMin: 8, toolChance: 0.15, armorChance: 0.1, petChance: 0.002 },
  { suffix: "", upTo: 1_500_000, mult: 1, lvl: [40, 100], lines: 4, qty: [1500, 3000], extraChance: 0.6, extraChance2: 0, extraDepth: 5, toolMin: 11, toolChance: 0.08, armorChance: 0.05, petChance: 0.004 },
  { suffix: "Grand", upTo: 2_500_000, mult: 2.5, lvl: [70, 130], lines: 5, qty: [7000, 14000], extraChance: 0.75, extraChance2: 0.25, extraDepth: 6, toolMin: 14, toolChance: 0.006, armorChance: 0.015, petChance: 0.008 },
];

export const SKILL_BOSS_CHEST = {
  gold: [50_000, 150_000],
  /** Every chest holds some of these levels too. */
  lowLvl: [1, 40],
  lowLines: 1,
  /** What is gathered faster than this comes in larger stacks, up to a factor. */
  stackRefMs: 8000,
  stackMaxScale: 3,
} as const;

/** A row whose quantity is that of a stack. */
type StackRow = Pick<Row, "item" | "c"> & { stack: true };
export type Extra = Pick<Row, "item" | "q">;

export interface SkillBossSpoils {
  table: readonly (Row | StackRow)[];
  /** The resource that is in every chest. */
  staple: Content;
  extras: readonly Extra[];
}

// biome-ignore format: one row a line
export const SKILL_BOSS_SPOILS: Readonly<Record<NonNullable<Equipment["bossSet"]>, SkillBossSpoils>> = {
  skill_boss_treant: {
    table: [
      { item: "Bird Nest", c: 1, q: [20, 40] },
      { item: "Empty Bird Nest", c: 0.4, q: [20, 40] },
    ],
    staple: "Logs",
    extras: [
      { item: "Bones", q: [40, 80] },
      { item: "Big Bones", q: [25, 50] },
      { item: "Mossy Bones", q: [15, 30] },
      { item: "Giant Bone", q: [10, 20] },
      { item: "Topaz", q: [5, 10] },
      { item: "Amethyst", q: [5, 10] },
    ],
  },
  skill_boss_kraken: {
    table: [
      { item: "Underwater Chest", c: 1, q: [20, 40] },
      { item: "Pearl", c: 0.6, q: [10, 20] },
      { item: "Cooked Anglerfish", c: 0.75, q: [40, 80] },
    ],
    staple: "Raw Salmon",
    extras: [
      { item: "Gold Nugget", q: [20, 60] },
      { item: "Vital Essence", q: [20, 40] },
      { item: "Void Crystal", q: [10, 30] },
      { item: "Frozen Essence", q: [10, 30] },
      { item: "Molten Core", q: [10, 20] },
      { item: "Rubber Ducky", q: [1, 1] },
    ],
  },
  skill_boss_golem: {
    table: [
      { item: "Gem Bag", c: 1, q: [20, 40] },
      { item: "Glyphstone", c: 1, stack: true },
    ],
    staple: "Coal",
    extras: [
      { item: "Ruby", q: [8, 15] },
      { item: "Sapphire", q: [8, 15] },
      { item: "Emerald", q: [8, 15] },
      { item: "Topaz", q: [5, 10] },
      { item: "Amethyst", q: [5, 10] },
      { item: "Diamond", q: [3, 6] },
    ],
  },
};
