/*
 * Holds the potions as plain data, keyed by display name: the one stat each raises, by how much
 * and for how long. A single table is checked against the potion shape and then offered in two
 * ways, as the exact set of names for checks at compile time and as a lookup by any string. A
 * second, small table leads from a skill to the stats that matter for it, so a potion concerns a
 * skill when its `stat` is in that skill's list. Nothing here drinks a potion, runs down its time
 * or adds up effects.
 */
import type { SkillId } from "../core/types";

/**
 * Nine of these stats are in no skill list: the five for combat that end in `_pct`, `lifesteal`,
 * `damage_reduction`, `gold_boost` and `combat_xp_boost`. The other three reach skills through
 * `SKILL_POT_STATS`. Some names match those of `PetBonus`, such as `lifesteal` and
 * `production_speed`, but not all: faster gathering is `gathering_speed` here and `tool_speed` on
 * a pet, so code that adds both sources has to pair these two itself. A new stat must be entered
 * here before a row can use it; whether it also belongs in a skill list the compiler does not
 * tell.
 */
export type PotionStat =
  | "atk_pct"
  | "str_pct"
  | "def_pct"
  | "rng_pct"
  | "mag_pct"
  | "lifesteal"
  | "damage_reduction"
  | "gold_boost"
  | "combat_xp_boost"
  | "gathering_speed"
  | "gathering_xp_boost"
  | "production_speed";

/**
 * A potion raises a single stat, so a mixed effect would need a change of this shape. `flat` is
 * set just on the stats that end in `_pct`, where it helps players with low stats. "Attack Potion"
 * gives 1% but at least 25: with 1000 ATK, 1% is only 10, so 25 counts; at 2500 both are equal,
 * and at 4000 the percentage gives 40. `level` matters between equal values: "Supreme Attack
 * Potion" and "Easter Attack Potion" both hold 0.02, but rank 70 against 1. It does not part every
 * pair, as "Phantom Attack Potion" also has 0.02 and 1.
 */
export interface Potion {
  /**
   * Decides how `value` is to be weighed: strengths compare within one stat, not across two.
   * "Supreme Fortune Potion" has 0.5 on gold, while the strongest `atk_pct` row has 0.045. It is
   * also the key that joins a potion to `SKILL_POT_STATS`: a row with `gathering_speed` concerns
   * woodcutting, mining and fishing, and one with `gold_boost` concerns no skill there. Several
   * rows share each stat, so it does not identify a potion; only the name does.
   */
  stat: PotionStat;
  /** A fraction. */
  value: number;
  /** The least it gives, in points of the stat. */
  flat?: number;
  /** Charges of one potion in older saves. */
  attacks: number;
  /** Its rank among potions of the same value. */
  level: number;
  /** Milliseconds of activity. */
  duration: number;
  /**
   * Written by hand, not built from the fields, so a change of `value`, `flat` or `duration` has
   * to be repeated here. For "Greater Attack Potion", 0.015 becomes +1.5%, `flat: 50` becomes min
   * +50, and 360_000 ms divided by 60_000 gives 6m. Rows without `flat` leave out the part in
   * brackets, as "Lifesteal Elixir" does. `attacks` and `level` do not show in the text, so
   * changing them needs no new wording. The compiler checks that a string is present, not that its
   * numbers agree with the row.
   */
  desc: string;
}

// biome-ignore format: one row a line
const rows = {
  "Minor Attack Potion": { stat: "atk_pct", value: 0.005, flat: 10, attacks: 250, level: 1, duration: 240_000, desc: "+0.5% ATK (min +10) for 4m" },
  "Attack Potion": { stat: "atk_pct", value: 0.01, flat: 25, attacks: 250, level: 20, duration: 300_000, desc: "+1% ATK (min +25) for 5m" },
  "Greater Attack Potion": { stat: "atk_pct", value: 0.015, flat: 50, attacks: 250, level: 45, duration: 360_000, desc: "+1.5% ATK (min +50) for 6m" },
  "Supreme Attack Potion": { stat: "atk_pct", value: 0.02, flat: 85, attacks: 250, level: 70, duration: 420_000, desc: "+2% ATK (min +85) for 7m" },
  "Frost Attack Potion": { stat: "atk_pct", value: 0.025, flat: 100, attacks: 250, level: 85, duration: 420_000, desc: "+2.5% ATK (min +100) for 7m" },

  "Minor Defense Potion": { stat: "def_pct", value: 0.005, flat: 15, attacks: 250, level: 5, duration: 240_000, desc: "+0.5% DEF (min +15) for 4m" },
  "Defense Potion": { stat: "def_pct", value: 0.01, flat: 35, attacks: 250, level: 25, duration: 300_000, desc: "+1% DEF (min +35) for 5m" },
  "Greater Defense Potion": { stat: "def_pct", value: 0.015, flat: 75, attacks: 250, level: 52, duration: 360_000, desc: "+1.5% DEF (min +75) for 6m" },
  "Supreme Defense Potion": { stat: "def_pct", value: 0.02, flat: 125, attacks: 250, level: 76, duration: 420_000, desc: "+2% DEF (min +125) for 7m" },
  "Frost Defense Potion": { stat: "def_pct", value: 0.025, flat: 150, attacks: 250, level: 88, duration: 420_000, desc: "+2.5% DEF (min +150) for 7m" },

  "Minor Strength Potion": { stat: "str_pct", value: 0.005, flat: 10, attacks: 250, level: 3, duration: 240_000, desc: "+0.5% STR (min +10) for 4m" },
  "Strength Potion": { stat: "str_pct", value: 0.01, flat: 25, attacks: 250, level: 22, duration: 300_000, desc: "+1% STR (min +25) for 5m" },
  "Greater Strength Potion": { stat: "str_pct", value: 0.015, flat: 50, attacks: 250, level: 48, duration: 360_000, desc: "+1.5% STR (min +50) for 6m" },
  "Supreme Strength Potion": { stat: "str_pct", value: 0.02, flat: 85, attacks: 250, level: 73, duration: 420_000, desc: "+2% STR (min +85) for 7m" },
  "Frost Strength Potion": { stat: "str_pct", value: 0.025, flat: 100, attacks: 250, level: 86, duration: 420_000, desc: "+2.5% STR (min +100) for 7m" },

  "Minor Ranging Potion": { stat: "rng_pct", value: 0.005, flat: 10, attacks: 250, level: 8, duration: 240_000, desc: "+0.5% RNG (min +10) for 4m" },
  "Ranging Potion": { stat: "rng_pct", value: 0.01, flat: 25, attacks: 250, level: 28, duration: 300_000, desc: "+1% RNG (min +25) for 5m" },
  "Greater Ranging Potion": { stat: "rng_pct", value: 0.015, flat: 50, attacks: 250, level: 56, duration: 360_000, desc: "+1.5% RNG (min +50) for 6m" },
  "Supreme Ranging Potion": { stat: "rng_pct", value: 0.02, flat: 85, attacks: 250, level: 79, duration: 420_000, desc: "+2% RNG (min +85) for 7m" },
  "Frost Ranging Potion": { stat: "rng_pct", value: 0.025, flat: 100, attacks: 250, level: 90, duration: 420_000, desc: "+2.5% RNG (min +100) for 7m" },

  "Minor Magic Potion": { stat: "mag_pct", value: 0.005, flat: 10, attacks: 250, level: 12, duration: 240_000, desc: "+0.5% MAG (min +10) for 4m" },
  "Magic Potion": { stat: "mag_pct", value: 0.01, flat: 25, attacks: 250, level: 32, duration: 300_000, desc: "+1% MAG (min +25) for 5m" },
  "Greater Magic Potion": { stat: "mag_pct", value: 0.015, flat: 50, attacks: 250, level: 60, duration: 360_000, desc: "+1.5% MAG (min +50) for 6m" },
  "Supreme Magic Potion": { stat: "mag_pct", value: 0.02, flat: 85, attacks: 250, level: 82, duration: 420_000, desc: "+2% MAG (min +85) for 7m" },
  "Frost Magic Potion": { stat: "mag_pct", value: 0.025, flat: 100, attacks: 250, level: 92, duration: 420_000, desc: "+2.5% MAG (min +100) for 7m" },

  "Lifesteal Elixir": { stat: "lifesteal", value: 0.005, attacks: 250, level: 35, duration: 300_000, desc: "+0.5% LS for 5m" },
  "Greater Lifesteal Elixir": { stat: "lifesteal", value: 0.01, attacks: 250, level: 62, duration: 360_000, desc: "+1% LS for 6m" },
  "Supreme Lifesteal Elixir": { stat: "lifesteal", value: 0.015, attacks: 250, level: 84, duration: 420_000, desc: "+1.5% LS for 7m" },

  "Minor Gathering Potion": { stat: "gathering_speed", value: 0.05, attacks: 100, level: 6, duration: 240_000, desc: "+5% Gathering Speed for 4m" },
  "Gathering Potion": { stat: "gathering_speed", value: 0.1, attacks: 140, level: 18, duration: 300_000, desc: "+10% Gathering Speed for 5m" },
  "Greater Gathering Potion": { stat: "gathering_speed", value: 0.15, attacks: 180, level: 42, duration: 360_000, desc: "+15% Gathering Speed for 6m" },
  "Supreme Gathering Potion": { stat: "gathering_speed", value: 0.25, attacks: 220, level: 68, duration: 420_000, desc: "+25% Gathering Speed for 7m" },

  "Minor Production Potion": { stat: "production_speed", value: 0.05, attacks: 100, level: 6, duration: 240_000, desc: "+5% Production Speed for 4m" },
  "Production Potion": { stat: "production_speed", value: 0.1, attacks: 140, level: 18, duration: 300_000, desc: "+10% Production Speed for 5m" },
  "Greater Production Potion": { stat: "production_speed", value: 0.15, attacks: 180, level: 42, duration: 360_000, desc: "+15% Production Speed for 6m" },
  "Supreme Production Potion": { stat: "production_speed", value: 0.25, attacks: 220, level: 68, duration: 420_000, desc: "+25% Production Speed for 7m" },
  "Abyssal Production Potion": { stat: "production_speed", value: 0.4, attacks: 400, level: 106, duration: 480_000, desc: "+40% Production Speed for 8m" },
  "Aeon Production Potion": { stat: "production_speed", value: 0.5, attacks: 500, level: 121, duration: 600_000, desc: "+50% Production Speed for 10m" },

  "Minor Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.05, attacks: 100, level: 10, duration: 240_000, desc: "+5% Gathering XP for 4m" },
  "Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.1, attacks: 140, level: 24, duration: 300_000, desc: "+10% Gathering XP for 5m" },
  "Greater Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.15, attacks: 180, level: 50, duration: 360_000, desc: "+15% Gathering XP for 6m" },
  "Supreme Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.25, attacks: 220, level: 75, duration: 420_000, desc: "+25% Gathering XP for 7m" },

  "Minor Combat XP Potion": { stat: "combat_xp_boost", value: 0.05, attacks: 250, level: 12, duration: 240_000, desc: "+5% Combat XP for 4m" },
  "Combat XP Potion": { stat: "combat_xp_boost", value: 0.1, attacks: 250, level: 26, duration: 300_000, desc: "+10% Combat XP for 5m" },
  "Greater Combat XP Potion": { stat: "combat_xp_boost", value: 0.15, attacks: 250, level: 52, duration: 360_000, desc: "+15% Combat XP for 6m" },
  "Supreme Combat XP Potion": { stat: "combat_xp_boost", value: 0.25, attacks: 250, level: 77, duration: 420_000, desc: "+25% Combat XP for 7m" },

  "Minor Protection Potion": { stat: "damage_reduction", value: 0.05, attacks: 250, level: 14, duration: 240_000, desc: "+5% DR for 4m" },
  "Protection Potion": { stat: "damage_reduction", value: 0.1, attacks: 250, level: 30, duration: 300_000, desc: "+10% DR for 5m" },
  "Greater Protection Potion": { stat: "damage_reduction", value: 0.15, attacks: 250, level: 54, duration: 360_000, desc: "+15% DR for 6m" },
  "Supreme Protection Potion": { stat: "damage_reduction", value: 0.25, attacks: 250, level: 78, duration: 420_000, desc: "+25% DR for 7m" },

  "Minor Fortune Potion": { stat: "gold_boost", value: 0.1, attacks: 250, level: 16, duration: 240_000, desc: "+10% Gold Drops for 4m" },
  "Fortune Potion": { stat: "gold_boost", value: 0.2, attacks: 250, level: 38, duration: 300_000, desc: "+20% Gold Drops for 5m" },
  "Greater Fortune Potion": { stat: "gold_boost", value: 0.35, attacks: 250, level: 65, duration: 360_000, desc: "+35% Gold Drops for 6m" },
  "Supreme Fortune Potion": { stat: "gold_boost", value: 0.5, attacks: 250, level: 90, duration: 420_000, desc: "+50% Gold Drops for 7m" },

  "Abyssal Lifesteal Elixir": { stat: "lifesteal", value: 0.025, attacks: 400, level: 108, duration: 480_000, desc: "+2.5% LS for 8m" },
  "Abyssal Gathering Potion": { stat: "gathering_speed", value: 0.4, attacks: 400, level: 106, duration: 480_000, desc: "+40% Gathering Speed for 8m" },
  "Abyssal Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.4, attacks: 400, level: 106, duration: 480_000, desc: "+40% Gathering XP for 8m" },
  "Abyssal Combat XP Potion": { stat: "combat_xp_boost", value: 0.4, attacks: 400, level: 107, duration: 480_000, desc: "+40% Combat XP for 8m" },
  "Abyssal Fortune Potion": { stat: "gold_boost", value: 0.75, attacks: 400, level: 109, duration: 480_000, desc: "+75% Gold Drops for 8m" },
  "Abyssal Attack Potion": { stat: "atk_pct", value: 0.035, flat: 150, attacks: 400, level: 110, duration: 480_000, desc: "+3.5% ATK (min +150) for 8m" },
  "Abyssal Strength Potion": { stat: "str_pct", value: 0.035, flat: 150, attacks: 400, level: 112, duration: 480_000, desc: "+3.5% STR (min +150) for 8m" },
  "Abyssal Defense Potion": { stat: "def_pct", value: 0.035, flat: 200, attacks: 400, level: 114, duration: 480_000, desc: "+3.5% DEF (min +200) for 8m" },
  "Abyssal Ranging Potion": { stat: "rng_pct", value: 0.035, flat: 150, attacks: 400, level: 116, duration: 480_000, desc: "+3.5% RNG (min +150) for 8m" },
  "Abyssal Magic Potion": { stat: "mag_pct", value: 0.035, flat: 150, attacks: 400, level: 118, duration: 480_000, desc: "+3.5% MAG (min +150) for 8m" },
  "Abyssal Protection Potion": { stat: "damage_reduction", value: 0.35, attacks: 400, level: 120, duration: 480_000, desc: "+35% DR for 8m" },

  "Aeon Attack Potion": { stat: "atk_pct", value: 0.045, flat: 200, attacks: 500, level: 121, duration: 600_000, desc: "+4.5% ATK (min +200) for 10m" },
  "Aeon Strength Potion": { stat: "str_pct", value: 0.045, flat: 200, attacks: 500, level: 123, duration: 600_000, desc: "+4.5% STR (min +200) for 10m" },
  "Aeon Defense Potion": { stat: "def_pct", value: 0.045, flat: 260, attacks: 500, level: 125, duration: 600_000, desc: "+4.5% DEF (min +260) for 10m" },
  "Aeon Ranging Potion": { stat: "rng_pct", value: 0.045, flat: 200, attacks: 500, level: 127, duration: 600_000, desc: "+4.5% RNG (min +200) for 10m" },
  "Aeon Magic Potion": { stat: "mag_pct", value: 0.045, flat: 200, attacks: 500, level: 129, duration: 600_000, desc: "+4.5% MAG (min +200) for 10m" },
  "Aeon Lifesteal Elixir": { stat: "lifesteal", value: 0.03, attacks: 500, level: 122, duration: 600_000, desc: "+3% LS for 10m" },
  "Aeon Protection Potion": { stat: "damage_reduction", value: 0.4, attacks: 500, level: 130, duration: 600_000, desc: "+40% DR for 10m" },
  "Aeon Gathering Potion": { stat: "gathering_speed", value: 0.5, attacks: 500, level: 121, duration: 600_000, desc: "+50% Gathering Speed for 10m" },
  "Aeon Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.5, attacks: 500, level: 121, duration: 600_000, desc: "+50% Gathering XP for 10m" },
  "Aeon Combat XP Potion": { stat: "combat_xp_boost", value: 0.5, attacks: 500, level: 122, duration: 600_000, desc: "+50% Combat XP for 10m" },
  "Aeon Fortune Potion": { stat: "gold_boost", value: 0.9, attacks: 500, level: 124, duration: 600_000, desc: "+90% Gold Drops for 10m" },

  "Easter Attack Potion": { stat: "atk_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% ATK (min +85) for 7m" },
  "Easter Strength Potion": { stat: "str_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% STR (min +85) for 7m" },
  "Easter Defense Potion": { stat: "def_pct", value: 0.02, flat: 125, attacks: 250, level: 1, duration: 420_000, desc: "+2% DEF (min +125) for 7m" },
  "Easter Ranging Potion": { stat: "rng_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% RNG (min +85) for 7m" },
  "Easter Magic Potion": { stat: "mag_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% MAG (min +85) for 7m" },
  "Easter Gathering Potion": { stat: "gathering_speed", value: 0.25, attacks: 220, level: 1, duration: 420_000, desc: "+25% Gathering Speed for 7m" },
  "Easter Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.25, attacks: 220, level: 1, duration: 420_000, desc: "+25% Gathering XP for 7m" },

  "Firework Attack Potion": { stat: "atk_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% ATK (min +25) for 5m" },
  "Firework Strength Potion": { stat: "str_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% STR (min +25) for 5m" },
  "Firework Ranging Potion": { stat: "rng_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% RNG (min +25) for 5m" },
  "Firework Magic Potion": { stat: "mag_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% MAG (min +25) for 5m" },
  "Firework Gathering Potion": { stat: "gathering_speed", value: 0.1, attacks: 140, level: 1, duration: 300_000, desc: "+10% Gathering Speed for 5m" },
  "Firework Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.1, attacks: 140, level: 1, duration: 300_000, desc: "+10% Gathering XP for 5m" },
  "Firework Fortune Potion": { stat: "gold_boost", value: 0.2, attacks: 250, level: 1, duration: 300_000, desc: "+20% Gold Drops for 5m" },

  "Rose Attack Potion": { stat: "atk_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% ATK (min +25) for 5m" },
  "Rose Strength Potion": { stat: "str_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% STR (min +25) for 5m" },
  "Rose Ranging Potion": { stat: "rng_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% RNG (min +25) for 5m" },
  "Rose Magic Potion": { stat: "mag_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% MAG (min +25) for 5m" },
  "Rose Gathering Potion": { stat: "gathering_speed", value: 0.1, attacks: 140, level: 1, duration: 300_000, desc: "+10% Gathering Speed for 5m" },
  "Rose Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.1, attacks: 140, level: 1, duration: 300_000, desc: "+10% Gathering XP for 5m" },
  "Rose Fortune Potion": { stat: "gold_boost", value: 0.2, attacks: 250, level: 1, duration: 300_000, desc: "+20% Gold Drops for 5m" },

  "Haunted Attack Potion": { stat: "atk_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% ATK (min +25) for 5m" },
  "Haunted Strength Potion": { stat: "str_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% STR (min +25) for 5m" },
  "Haunted Ranging Potion": { stat: "rng_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% RNG (min +25) for 5m" },
  "Haunted Magic Potion": { stat: "mag_pct", value: 0.01, flat: 25, attacks: 250, level: 1, duration: 300_000, desc: "+1% MAG (min +25) for 5m" },
  "Haunted Gathering Potion": { stat: "gathering_speed", value: 0.1, attacks: 140, level: 1, duration: 300_000, desc: "+10% Gathering Speed for 5m" },
  "Haunted Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.1, attacks: 140, level: 1, duration: 300_000, desc: "+10% Gathering XP for 5m" },
  "Haunted Fortune Potion": { stat: "gold_boost", value: 0.2, attacks: 250, level: 1, duration: 300_000, desc: "+20% Gold Drops for 5m" },

  "Cursed Attack Potion": { stat: "atk_pct", value: 0.015, flat: 50, attacks: 250, level: 1, duration: 360_000, desc: "+1.5% ATK (min +50) for 6m" },
  "Cursed Strength Potion": { stat: "str_pct", value: 0.015, flat: 50, attacks: 250, level: 1, duration: 360_000, desc: "+1.5% STR (min +50) for 6m" },
  "Cursed Defense Potion": { stat: "def_pct", value: 0.015, flat: 75, attacks: 250, level: 1, duration: 360_000, desc: "+1.5% DEF (min +75) for 6m" },
  "Cursed Ranging Potion": { stat: "rng_pct", value: 0.015, flat: 50, attacks: 250, level: 1, duration: 360_000, desc: "+1.5% RNG (min +50) for 6m" },
  "Cursed Magic Potion": { stat: "mag_pct", value: 0.015, flat: 50, attacks: 250, level: 1, duration: 360_000, desc: "+1.5% MAG (min +50) for 6m" },
  "Cursed Gathering Potion": { stat: "gathering_speed", value: 0.15, attacks: 180, level: 1, duration: 360_000, desc: "+15% Gathering Speed for 6m" },
  "Cursed Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.15, attacks: 180, level: 1, duration: 360_000, desc: "+15% Gathering XP for 6m" },
  "Cursed Fortune Potion": { stat: "gold_boost", value: 0.35, attacks: 250, level: 1, duration: 360_000, desc: "+35% Gold Drops for 6m" },

  "Phantom Attack Potion": { stat: "atk_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% ATK (min +85) for 7m" },
  "Phantom Strength Potion": { stat: "str_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% STR (min +85) for 7m" },
  "Phantom Defense Potion": { stat: "def_pct", value: 0.02, flat: 125, attacks: 250, level: 1, duration: 420_000, desc: "+2% DEF (min +125) for 7m" },
  "Phantom Ranging Potion": { stat: "rng_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% RNG (min +85) for 7m" },
  "Phantom Magic Potion": { stat: "mag_pct", value: 0.02, flat: 85, attacks: 250, level: 1, duration: 420_000, desc: "+2% MAG (min +85) for 7m" },
  "Phantom Gathering Potion": { stat: "gathering_speed", value: 0.25, attacks: 220, level: 1, duration: 420_000, desc: "+25% Gathering Speed for 7m" },
  "Phantom Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.25, attacks: 220, level: 1, duration: 420_000, desc: "+25% Gathering XP for 7m" },
  "Phantom Fortune Potion": { stat: "gold_boost", value: 0.5, attacks: 250, level: 1, duration: 420_000, desc: "+50% Gold Drops for 7m" },

  "Wraith Attack Potion": { stat: "atk_pct", value: 0.035, flat: 150, attacks: 400, level: 1, duration: 480_000, desc: "+3.5% ATK (min +150) for 8m" },
  "Wraith Strength Potion": { stat: "str_pct", value: 0.035, flat: 150, attacks: 400, level: 1, duration: 480_000, desc: "+3.5% STR (min +150) for 8m" },
  "Wraith Defense Potion": { stat: "def_pct", value: 0.035, flat: 200, attacks: 400, level: 1, duration: 480_000, desc: "+3.5% DEF (min +200) for 8m" },
  "Wraith Ranging Potion": { stat: "rng_pct", value: 0.035, flat: 150, attacks: 400, level: 1, duration: 480_000, desc: "+3.5% RNG (min +150) for 8m" },
  "Wraith Magic Potion": { stat: "mag_pct", value: 0.035, flat: 150, attacks: 400, level: 1, duration: 480_000, desc: "+3.5% MAG (min +150) for 8m" },
  "Wraith Gathering Potion": { stat: "gathering_speed", value: 0.4, attacks: 400, level: 1, duration: 480_000, desc: "+40% Gathering Speed for 8m" },
  "Wraith Gathering XP Potion": { stat: "gathering_xp_boost", value: 0.4, attacks: 400, level: 1, duration: 480_000, desc: "+40% Gathering XP for 8m" },
  "Wraith Fortune Potion": { stat: "gold_boost", value: 0.75, attacks: 400, level: 1, duration: 480_000, desc: "+75% Gold Drops for 8m" },
} satisfies Record<string, Potion>;

/**
 * The union of the exact names in the table. It stays that narrow because `rows` is checked with
 * `satisfies`, which tests the rows against `Potion` without replacing the inferred type. Were
 * `rows` declared as `Record<string, Potion>` instead, this would widen to plain `string` and
 * accept a misspelled name. The union follows the table by itself: a new row adds its name, and
 * renaming a row turns uses of the old literal under this type into compile errors. Strings that
 * arrive at run time get no such check.
 */
export type PotionName = keyof typeof rows;

/**
 * The same object as `rows`, not a copy, under a wider type: any string may serve as a key, so a
 * name known only at run time needs no cast to `PotionName`. In return, a name outside the table
 * yields undefined while the declared type still says `Potion`, unless the compiler is set to flag
 * unchecked index access; test the result when the name may be unknown. `Readonly` bars replacing
 * a row at compile time, but it neither freezes the object nor covers the fields inside a row.
 * There is no index by stat, so finding the potions of one stat means going through the entries.
 */
export const POTIONS: Readonly<Record<string, Potion>> = rows;

/**
 * Woodcutting, mining and fishing all point to this one array, so an edit here reaches the three
 * at once; a stat meant for just one of them needs a list of its own. Speed and XP are separate
 * stats, and both must be listed for both kinds of potion to count. For `mining`, "Supreme
 * Gathering XP Potion" has the stat `gathering_xp_boost`, which is in the list, so it belongs;
 * "Supreme Production Potion" has `production_speed`, which is not, so it does not.
 */
const GATHERING_STATS: readonly PotionStat[] = ["gathering_speed", "gathering_xp_boost"];
/**
 * Holds one stat, as `PotionStat` has no XP boost for production. It is an array all the same, so
 * that callers can search the list of either group in the same way. Cooking, smithing, crafting,
 * alchemy and arcane arts share it. Skills outside the two groups, such as `divinity` and
 * `thieving`, have no key in `SKILL_POT_STATS`: a lookup gives undefined, not an empty list, and
 * `Partial` in its type makes that visible under strict null checks. Under `cooking`, "Production
 * Potion" is a match and "Combat XP Potion" is not.
 */
const PRODUCTION_STATS: readonly PotionStat[] = ["production_speed"];

/** The potions that act on a skill. */
export const SKILL_POT_STATS: Readonly<Partial<Record<SkillId, readonly PotionStat[]>>> = {
  woodcutting: GATHERING_STATS,
  mining: GATHERING_STATS,
  fishing: GATHERING_STATS,
  cooking: PRODUCTION_STATS,
  smithing: PRODUCTION_STATS,
  crafting: PRODUCTION_STATS,
  alchemy: PRODUCTION_STATS,
  arcane_arts: PRODUCTION_STATS,
};
