/** Fractions, but for `rngBonus` in points and `hp_regen` in hit points a fight tick. */
export type PrayerEffect =
  | "atk"
  | "str"
  | "def"
  | "rng"
  | "mag"
  | "rngBonus"
  | "lifesteal"
  | "hp_regen"
  | "dmg_reduction"
  | "dmg_increase"
  | "boss_dmg"
  | "xp_boost"
  | "luck"
  | "craft_speed"
  | "tool_speed"
  | "thieving_success";

/**
 * One row of the two tables below, `PRAYERS` and `TOME_UNLOCKED_PRAYERS`. The same bonus is
 * written twice in a row, as numbers in `effect` and as text in `desc`, and nothing here derives
 * one from the other, so a balance change has to touch both. For example, `tenacity` holds `rng:
 * 0.25, rngBonus: 150, def: 0.12` and reads "+25% RNG, +150 RNG Bonus, +12% DEF". `PRAYERS` is
 * kept in ascending `level`, where ties are allowed (two rows at 110, 121 and 122) and gaps too
 * (none at 105). The tome rows all sit at level 1.
 */
export interface Prayer {
  /**
   * Unique across both tables, so a lookup over the two joined together finds one row at most. The
   * type is a plain string, so the compiler catches neither a duplicate nor a misspelt id, and a
   * new row has to be checked by hand. It can't be worked out from `name`: `blood_of_winter` is
   * shown as "Heart of Winter" and `absolute_zero` as "Frozen Supremacy". Code that needs to point
   * at a row should therefore hold the id, and rewording a name leaves the id as it is.
   */
  id: string;
  /**
   * Wording for the player, free to differ from `id` and to hold spaces and apostrophes, as in
   * "Warden's Bulwark" for `wardens_bulwark`. Unlike `desc`, no row puts tags in it, so keep it
   * plain text.
   */
  name: string;
  /** Divinity level. */
  level: number;
  /**
   * Holds just the keys a prayer changes. A missing key reads as `undefined`, not 0, so a sum over
   * several prayers needs a default such as `?? 0`, or it turns into NaN. Units depend on the key:
   * `def: 0.05` is 5%, while `hp_regen: 6` is a flat 6, and a `5` typed for 5% would compile and
   * mean 500%. A penalty is a positive number under its own key: `berserk_fury` has `dmg_increase:
   * 0.05`, which its text shows as -5% DR, not a negative `dmg_reduction`. A misspelt key in a
   * table row is a compile error, and `Readonly` guards against writes at compile time only.
   */
  effect: Readonly<Partial<Record<PrayerEffect, number>>>;
  /** Markup. */
  desc: string;
}

// biome-ignore format: one row a line
export const PRAYERS: readonly Prayer[] = [
  { id: "iron_hide", name: "Iron Hide", level: 1, effect: { def: 0.05 }, desc: "+5% DEF" },
  { id: "swift_strike", name: "Swift Strike", level: 8, effect: { atk: 0.05 }, desc: "+5% ATK" },
  { id: "mighty_resolve", name: "Mighty Resolve", level: 15, effect: { str: 0.05 }, desc: "+5% STR" },
  { id: "piercing_gaze", name: "Piercing Gaze", level: 22, effect: { rng: 0.08 }, desc: "+8% RNG" },
  { id: "mystic_focus", name: "Mystic Focus", level: 24, effect: { mag: 0.08 }, desc: "+8% MAG" },
  { id: "light_fingers", name: "Light Fingers", level: 26, effect: { thieving_success: 0.05 }, desc: "+5% Thieving Success" },
  { id: "hardened_shell", name: "Hardened Shell", level: 28, effect: { def: 0.1 }, desc: "+10% DEF" },
  { id: "endurance", name: "Endurance", level: 35, effect: { tool_speed: 0.1 }, desc: "+10% Gathering Speed" },
  { id: "falcon_vision", name: "Falcon Vision", level: 40, effect: { atk: 0.1, rng: 0.1 }, desc: "+10% ATK/RNG" },
  { id: "arcane_sight", name: "Arcane Sight", level: 42, effect: { atk: 0.1, mag: 0.1 }, desc: "+10% ATK/MAG" },
  { id: "favorable_winds", name: "Favorable Winds", level: 45, effect: { luck: 0.08 }, desc: "+8% Drop Rates" },
  { id: "shadow_step", name: "Shadow Step", level: 50, effect: { thieving_success: 0.1 }, desc: "+10% Thieving Success" },
  { id: "steely_determination", name: "Steely Determination", level: 52, effect: { str: 0.12, def: 0.15 }, desc: "+12% STR, +15% DEF" },
  { id: "vital_regen", name: "Vital Regen", level: 55, effect: { hp_regen: 6 }, desc: "+6 HP/tick" },
  { id: "soul_drain", name: "Soul Drain", level: 58, effect: { lifesteal: 0.01 }, desc: "+1% LS" },
  { id: "steady_hands", name: "Steady Hands", level: 60, effect: { craft_speed: 0.05 }, desc: "+5% Production Speed" },
  { id: "attunement", name: "Attunement", level: 65, effect: { xp_boost: 0.1 }, desc: "+10% All XP" },
  { id: "divine_shield", name: "Divine Shield", level: 70, effect: { dmg_reduction: 0.15 }, desc: "+15% DR" },
  { id: "titan_might", name: "Titan Might", level: 75, effect: { str: 0.2 }, desc: "+20% STR" },
  { id: "master_thief", name: "Master Thief", level: 76, effect: { thieving_success: 0.15 }, desc: "+15% Thieving Success" },
  { id: "artisan_focus", name: "Artisan Focus", level: 77, effect: { craft_speed: 0.08 }, desc: "+8% Production Speed" },
  { id: "predator_gaze", name: "Predator Gaze", level: 78, effect: { rng: 0.22 }, desc: "+22% RNG" },
  { id: "mana_surge", name: "Mana Surge", level: 80, effect: { mag: 0.22 }, desc: "+22% MAG" },
  { id: "holy_vengeance", name: "Holy Vengeance", level: 82, effect: { boss_dmg: 0.25 }, desc: "+25% Boss DMG" },
  { id: "sanctity", name: "Sanctity", level: 85, effect: { atk: 0.25, def: 0.25, str: 0.18 }, desc: "+25% ATK/DEF, +18% STR" },
  { id: "tenacity", name: "Tenacity", level: 88, effect: { rng: 0.25, rngBonus: 150, def: 0.12 }, desc: "+25% RNG, +150 RNG Bonus, +12% DEF" },
  { id: "cosmic_power", name: "Cosmic Power", level: 90, effect: { mag: 0.25, def: 0.12 }, desc: "+25% MAG, +12% DEF" },
  { id: "forge_rhythm", name: "Forge Rhythm", level: 91, effect: { craft_speed: 0.12 }, desc: "+12% Production Speed" },
  { id: "divination", name: "Divination", level: 92, effect: { xp_boost: 0.15, luck: 0.12 }, desc: "+15% All XP, +12% Drop Rates" },
  { id: "berserk_fury", name: "Berserk Fury", level: 93, effect: { atk: 0.35, str: 0.35, dmg_increase: 0.05 }, desc: '+35% ATK/STR, <span style="color:#f87171">-5%</span> DR' },
  { id: "arcane_mastery", name: "Arcane Mastery", level: 94, effect: { mag: 0.3 }, desc: "+30% MAG" },
  { id: "unyielding_spirit", name: "Unyielding Spirit", level: 95, effect: { def: 0.25, dmg_reduction: 0.2 }, desc: "+25% DEF, +20% DR" },
  { id: "ultimate_fortune", name: "Ultimate Fortune", level: 96, effect: { luck: 0.25 }, desc: "+25% Drop Rates" },
  { id: "transcendence", name: "Transcendence", level: 97, effect: { xp_boost: 0.3 }, desc: "+30% All XP" },
  { id: "vampiric_aura", name: "Vampiric Aura", level: 98, effect: { lifesteal: 0.02 }, desc: "+2% LS" },
  { id: "divine_apex", name: "Divine Apex", level: 99, effect: { atk: 0.25, str: 0.25, rng: 0.25, mag: 0.25, def: 0.25 }, desc: "+25% ATK/STR/RNG/MAG/DEF" },
  { id: "glacial_fortitude", name: "Glacial Fortitude", level: 100, effect: { def: 0.35, hp_regen: 18 }, desc: "+35% DEF, +18 HP/tick" },
  { id: "silent_predator", name: "Silent Predator", level: 101, effect: { thieving_success: 0.2 }, desc: "+20% Thieving Success" },
  { id: "frozen_wrath", name: "Frozen Wrath", level: 102, effect: { atk: 0.25, str: 0.25, boss_dmg: 0.3 }, desc: "+25% ATK/STR, +30% Boss DMG" },
  { id: "master_artisan", name: "Master Artisan", level: 103, effect: { craft_speed: 0.18 }, desc: "+18% Production Speed" },
  { id: "arctic_precision", name: "Arctic Precision", level: 104, effect: { rng: 0.32, rngBonus: 250 }, desc: "+32% RNG, +250 RNG Bonus" },
  { id: "frostweave_mastery", name: "Frostweave Mastery", level: 106, effect: { mag: 0.35, dmg_reduction: 0.15 }, desc: "+35% MAG, +15% DR" },
  { id: "eternal_harvest", name: "Eternal Harvest", level: 107, effect: { tool_speed: 0.25, luck: 0.2 }, desc: "+25% Gathering Speed, +20% Drop Rates" },
  { id: "blood_of_winter", name: "Heart of Winter", level: 108, effect: { lifesteal: 0.03, hp_regen: 12 }, desc: "+3% LS, +12 HP/tick" },
  { id: "frozen_perfection", name: "Frozen Perfection", level: 109, effect: { xp_boost: 0.4 }, desc: "+40% All XP" },
  { id: "absolute_zero", name: "Frozen Supremacy", level: 110, effect: { atk: 0.35, str: 0.35, rng: 0.35, mag: 0.35, def: 0.25, boss_dmg: 0.35 }, desc: "+35% ATK/STR/RNG/MAG, +25% DEF, +35% Boss DMG" },
  { id: "frozen_forge", name: "Frozen Forge", level: 110, effect: { craft_speed: 0.24 }, desc: "+24% Production Speed" },
  { id: "abyssal_sight", name: "Abyssal Sight", level: 111, effect: { luck: 0.4 }, desc: "+40% Drop Rates" },
  { id: "crushing_depths", name: "Crushing Depths", level: 112, effect: { atk: 0.4, str: 0.4, def: 0.3 }, desc: "+40% ATK/STR, +30% DEF" },
  { id: "voidborn_resilience", name: "Voidborn Resilience", level: 113, effect: { def: 0.4, dmg_reduction: 0.25 }, desc: "+40% DEF, +25% DR" },
  { id: "deep_current", name: "Deep Current", level: 114, effect: { rng: 0.42, rngBonus: 350 }, desc: "+42% RNG, +350 RNG Bonus" },
  { id: "void_channeling", name: "Void Channeling", level: 115, effect: { mag: 0.45, dmg_reduction: 0.2 }, desc: "+45% MAG, +20% DR" },
  { id: "abyssal_feast", name: "Abyssal Feast", level: 116, effect: { lifesteal: 0.04, hp_regen: 18 }, desc: "+4% LS, +18 HP/tick" },
  { id: "tidal_harvest", name: "Tidal Harvest", level: 117, effect: { tool_speed: 0.4 }, desc: "+40% Gathering Speed" },
  { id: "eternal_abyss", name: "Eternal Abyss", level: 118, effect: { xp_boost: 0.5 }, desc: "+50% All XP" },
  { id: "colossus_will", name: "Colossus Will", level: 119, effect: { boss_dmg: 0.5, dmg_reduction: 0.3 }, desc: "+50% Boss DMG, +30% DR" },
  { id: "abyssal_supremacy", name: "Abyssal Supremacy", level: 120, effect: { atk: 0.45, str: 0.45, rng: 0.45, mag: 0.45, def: 0.35, boss_dmg: 0.5 }, desc: "+45% ATK/STR/RNG/MAG, +35% DEF, +50% Boss DMG" },
  { id: "drowned_fortune", name: "Drowned Fortune", level: 121, effect: { luck: 0.5 }, desc: "+50% Drop Rates" },
  { id: "aeon_harvest", name: "Aeon Harvest", level: 121, effect: { tool_speed: 0.5 }, desc: "+50% Gathering Speed" },
  { id: "relic_breaker", name: "Relic Breaker", level: 122, effect: { atk: 0.52, str: 0.52, def: 0.38 }, desc: "+52% ATK/STR, +38% DEF" },
  { id: "phantom_hands", name: "Phantom Hands", level: 122, effect: { thieving_success: 0.25 }, desc: "+25% Thieving Success" },
  { id: "drowned_ward", name: "Drowned Ward", level: 123, effect: { boss_dmg: 0.6, dmg_reduction: 0.35 }, desc: "+60% Boss DMG, +35% DR" },
  { id: "wardens_bulwark", name: "Warden's Bulwark", level: 124, effect: { def: 0.5, dmg_reduction: 0.3 }, desc: "+50% DEF, +30% DR" },
  { id: "wraith_precision", name: "Wraith Precision", level: 125, effect: { rng: 0.52, rngBonus: 450 }, desc: "+52% RNG, +450 RNG Bonus" },
  { id: "wraith_sight", name: "Wraith Sight", level: 126, effect: { xp_boost: 0.6 }, desc: "+60% All XP" },
  { id: "ruin_channeling", name: "Ruin Channeling", level: 127, effect: { mag: 0.55, dmg_reduction: 0.25 }, desc: "+55% MAG, +25% DR" },
  { id: "wraith_feast", name: "Wraith Feast", level: 128, effect: { lifesteal: 0.05, hp_regen: 25 }, desc: "+5% LS, +25 HP/tick" },
  { id: "aeon_artificer", name: "Aeon Artificer", level: 129, effect: { craft_speed: 0.3 }, desc: "+30% Production Speed" },
  { id: "primordial_dominion", name: "Primordial Dominion", level: 130, effect: { atk: 0.55, str: 0.55, rng: 0.55, mag: 0.55, def: 0.45, boss_dmg: 0.6 }, desc: "+55% ATK/STR/RNG/MAG, +45% DEF, +60% Boss DMG" },
];

/** Listed once their tome has been read. */
// biome-ignore format: one row a line
export const TOME_UNLOCKED_PRAYERS: readonly Prayer[] = [
  { id: "abyssal_pact", name: "Abyssal Pact", level: 1, effect: { atk: 0.3, str: 0.3, rng: 0.3, mag: 0.3, lifesteal: 0.05, dmg_increase: 0.25 }, desc: '+30% ATK/STR/RNG/MAG, +5% LS, <span style="color:#f87171">-25%</span> DR' },
  { id: "knights_vow", name: "Knight's Vow", level: 1, effect: { def: 0.35, dmg_reduction: 0.35 }, desc: "+35% DEF, +35% DR" },
  { id: "wraith_pact", name: "Wraith Pact", level: 1, effect: { lifesteal: 0.08, hp_regen: 30 }, desc: "+8% LS, +30 HP/tick" },
];
