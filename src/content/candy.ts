/**
 * Defines the seasonal candies, twelve timed boosts made of four kinds in three sizes. A row is
 * found by its name, and its `kind` leads to the label and colour in `CANDY_KINDS`, while its
 * `tier` is one of those ordered in `CANDY_TIERS`. A new kind won't compile until `CANDY_KINDS`
 * has an entry for it, but a new size has to be added to `CANDY_TIERS` by hand.
 */
export type CandyKind = "gather" | "process" | "dmg" | "xp";
export type CandySize = "Small" | "Large" | "Grand";

/**
 * Strength isn't the same across kinds: a Small candy gives 0.1, but only 0.05 for damage. Read
 * `value` from the row and don't derive it from the size.
 */
export interface Candy {
  name: string;
  /** The seasonal event in whose weeks it works in full. */
  event: string;
  /**
   * Goes with the duration in the rows: 30 minutes, 1 hour or 2 hours.
   */
  tier: CandySize;
  kind: CandyKind;
  /** A fraction. */
  value: number;
  /** Milliseconds of server time. */
  duration: number;
  icon: string;
  /**
   * Written by hand and not built from the numbers, so it must change with them: 0.05 and
   * 1,800,000 ms read as "+5% Damage for 30 min".
   */
  desc: string;
}

/** The kinds in the order of the screens: name, boosted quantity and colour. */
export const CANDY_KINDS: Readonly<Record<CandyKind, { label: string; what: string; color: string }>> = {
  gather: { label: "Gathering", what: "Gathering Speed", color: "#4ade80" },
  process: { label: "Processing", what: "Production Speed", color: "#fbbf24" },
  dmg: { label: "Combat", what: "Damage", color: "#f87171" },
  xp: { label: "XP", what: "All XP", color: "#a78bfa" },
};

/** The sizes in rising order. */
export const CANDY_TIERS: readonly CandySize[] = ["Small", "Large", "Grand"];

// biome-ignore format: one row a line
const rows = {
  "Small Gathering Candy": { name: "Small Gathering Candy", event: "halloween", tier: "Small", kind: "gather", value: 0.1, duration: 1_800_000, icon: "candy_gather", desc: "+10% Gathering Speed for 30 min" },
  "Small Processing Candy": { name: "Small Processing Candy", event: "halloween", tier: "Small", kind: "process", value: 0.1, duration: 1_800_000, icon: "candy_process", desc: "+10% Production Speed for 30 min" },
  "Small Combat Candy": { name: "Small Combat Candy", event: "halloween", tier: "Small", kind: "dmg", value: 0.05, duration: 1_800_000, icon: "candy_dmg", desc: "+5% Damage for 30 min" },
  "Small XP Candy": { name: "Small XP Candy", event: "halloween", tier: "Small", kind: "xp", value: 0.1, duration: 1_800_000, icon: "candy_xp", desc: "+10% All XP for 30 min" },
  "Large Gathering Candy": { name: "Large Gathering Candy", event: "halloween", tier: "Large", kind: "gather", value: 0.15, duration: 3_600_000, icon: "candy_gather", desc: "+15% Gathering Speed for 1 h" },
  "Large Processing Candy": { name: "Large Processing Candy", event: "halloween", tier: "Large", kind: "process", value: 0.15, duration: 3_600_000, icon: "candy_process", desc: "+15% Production Speed for 1 h" },
  "Large Combat Candy": { name: "Large Combat Candy", event: "halloween", tier: "Large", kind: "dmg", value: 0.08, duration: 3_600_000, icon: "candy_dmg", desc: "+8% Damage for 1 h" },
  "Large XP Candy": { name: "Large XP Candy", event: "halloween", tier: "Large", kind: "xp", value: 0.15, duration: 3_600_000, icon: "candy_xp", desc: "+15% All XP for 1 h" },
  "Grand Gathering Candy": { name: "Grand Gathering Candy", event: "halloween", tier: "Grand", kind: "gather", value: 0.2, duration: 7_200_000, icon: "candy_gather", desc: "+20% Gathering Speed for 2 h" },
  "Grand Processing Candy": { name: "Grand Processing Candy", event: "halloween", tier: "Grand", kind: "process", value: 0.2, duration: 7_200_000, icon: "candy_process", desc: "+20% Production Speed for 2 h" },
  "Grand Combat Candy": { name: "Grand Combat Candy", event: "halloween", tier: "Grand", kind: "dmg", value: 0.12, duration: 7_200_000, icon: "candy_dmg", desc: "+12% Damage for 2 h" },
  "Grand XP Candy": { name: "Grand XP Candy", event: "halloween", tier: "Grand", kind: "xp", value: 0.2, duration: 7_200_000, icon: "candy_xp", desc: "+20% All XP for 2 h" },
} satisfies Record<string, Candy>;

/**
 * The exact names, which survive because `rows` uses `satisfies`; an annotation as a record would
 * have widened them to `string`.
 */
export type CandyName = keyof typeof rows;

/**
 * The same object under a wider type, for names known only at run time. A name without a row gives
 * undefined, so check the result first.
 */
export const CANDY_DEFS: Readonly<Record<string, Candy>> = rows;
