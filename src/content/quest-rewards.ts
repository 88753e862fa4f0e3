/*
 * Holds the reward side of quests as constant tables, with no logic of its own. The period and the
 * rank lead to the base gold and to a range of gear tiers, while the rank alone leads to the pools
 * a day can use. The pool of the quest together with its rank then leads to the rewards that can
 * replace gear, and a tier with a style leads to the gear itself. Many of these tables are
 * partial, so a lookup can give undefined: weekly values start at C, and combat and boss_hunt have
 * no replacement rewards.
 */
import type { Tier } from "../core/types";
import type { ItemName } from "./items";
import type { PoolKey } from "./quest-pools";
import { type ExtraReward, GOLD_BONUS, type QuestRank } from "./quests";

/* What daily and weekly quests pay. It is drawn by position, as the quests are: the order of every list is data. */

type ByRank<T> = Readonly<Partial<Record<QuestRank, T>>>;

/** Gold before it varies. */
export const QUEST_RANK_GOLD: Readonly<Record<"daily" | "weekly", ByRank<number>>> = {
  daily: { E: 5000, D: 15_000, C: 45_000, B: 150_000, A: 500_000, S: 1_500_000, SS: 5_000_000 },
  weekly: { C: 80_000, B: 300_000, A: 1_100_000, S: 4_250_000, SS: 25_000_000 },
};

/** The tiers of gear, from the lowest to the highest. */
export const RANK_RARITY_RANGES: Readonly<Record<"daily" | "weekly", ByRank<readonly [min: Tier, max: Tier]>>> = {
  daily: { E: [1, 3], D: [3, 5], C: [4, 6], B: [5, 7], A: [7, 8], S: [9, 11], SS: [11, 13] },
  weekly: { C: [5, 7], B: [6, 8], A: [8, 10], S: [10, 13], SS: [13, 16] },
};

/** The pools that the quests of a day are drawn from, by rank. The ranks above A use the list of A, and so do weeks. */
// biome-ignore format: one rank a line
export const DAILY_RANK_SKILLS: Readonly<Record<"E" | "D" | "C" | "B" | "A", readonly PoolKey[]>> = {
  E: ["mining", "woodcutting", "fishing", "cooking", "smithing", "divinity", "combat"],
  D: ["mining", "woodcutting", "fishing", "cooking", "smelting", "smithing", "fletching", "divinity", "arcane_arts", "thieving", "alchemy", "combat"],
  C: ["mining", "woodcutting", "fishing", "cooking", "smelting", "smithing", "fletching", "divinity", "arcane_arts", "thieving", "alchemy", "combat", "boss_hunt"],
  B: ["mining", "woodcutting", "fishing", "cooking", "smelting", "smithing", "fletching", "divinity", "arcane_arts", "thieving", "alchemy", "combat", "boss_hunt"],
  A: ["mining", "woodcutting", "fishing", "cooking", "smelting", "smithing", "fletching", "divinity", "arcane_arts", "thieving", "alchemy", "combat", "boss_hunt"],
};

/** What daily quests give in place of gear. */
// biome-ignore format: one rank a line
export const DAILY_MATERIAL_POOLS: Readonly<Partial<Record<PoolKey, ByRank<readonly ExtraReward<ItemName>[]>>>> = {
  mining: {
    E: [{ name: "Coal", qty: 450 }],
    D: [{ name: "Coal", qty: 600 }],
    C: [{ name: "Coal", qty: 800 }],
    B: [{ name: "Coal", qty: 1100 }],
    A: [{ name: "Coal", qty: 1900 }],
    S: [{ name: "Coal", qty: 3250 }],
    SS: [{ name: "Coal", qty: 4900 }],
  },
  woodcutting: {
    E: [{ name: "Logs", qty: 480 }, { name: "Birch Logs", qty: 330 }],
    D: [{ name: "Birch Logs", qty: 500 }, { name: "Aspen Logs", qty: 380 }],
    C: [{ name: "Aspen Logs", qty: 760 }, { name: "Redwood Logs", qty: 610 }],
    B: [{ name: "Redwood Logs", qty: 1120 }, { name: "Ebony Logs", qty: 840 }],
    A: [{ name: "Ebony Logs", qty: 2200 }, { name: "Elder Logs", qty: 1585 }, { name: "Frozen Logs", qty: 1055 }],
    S: [{ name: "Frozen Logs", qty: 3185 }, { name: "Abyssal Driftwood", qty: 1365 }],
    SS: [{ name: "Abyssal Driftwood", qty: 2750 }, { name: "Frozen Logs", qty: 5500 }],
  },
  fishing: {
    E: [{ name: "Raw Minnow", qty: 700 }, { name: "Raw Perch", qty: 600 }],
    D: [{ name: "Raw Salmon", qty: 1150 }, { name: "Raw Carp", qty: 1150 }, { name: "Raw Pike", qty: 920 }],
    C: [{ name: "Raw Barracuda", qty: 1720 }, { name: "Raw Eel", qty: 1290 }, { name: "Raw Sea Snake", qty: 1075 }],
    B: [{ name: "Raw Anglerfish", qty: 2065 }, { name: "Raw Frozen Tuna", qty: 1475 }, { name: "Raw Octopus", qty: 1180 }],
    A: [{ name: "Raw Octopus", qty: 5500 }, { name: "Raw Anglerfish", qty: 5500 }, { name: "Raw Frozen Tuna", qty: 4500 }],
    S: [{ name: "Raw Frozen Tuna", qty: 8730 }, { name: "Raw Octopus", qty: 7760 }],
    SS: [{ name: "Raw Octopus", qty: 24_150 }, { name: "Raw Frozen Tuna", qty: 24_150 }],
  },
  cooking: {
    E: [{ name: "Raw Minnow", qty: 3040 }, { name: "Raw Perch", qty: 2280 }],
    D: [{ name: "Raw Salmon", qty: 3680 }, { name: "Raw Carp", qty: 3680 }],
    C: [{ name: "Raw Barracuda", qty: 4410 }, { name: "Raw Eel", qty: 3675 }, { name: "Raw Sea Snake", qty: 2940 }],
    B: [{ name: "Raw Anglerfish", qty: 5220 }, { name: "Raw Frozen Tuna", qty: 3770 }, { name: "Raw Octopus", qty: 3190 }],
    A: [{ name: "Raw Octopus", qty: 8600 }, { name: "Raw Anglerfish", qty: 8600 }],
    S: [{ name: "Raw Frozen Tuna", qty: 15_080 }, { name: "Raw Octopus", qty: 13_920 }],
    SS: [{ name: "Raw Octopus", qty: 34_000 }, { name: "Raw Frozen Tuna", qty: 34_000 }],
  },
  smithing: {
    E: [{ name: "Iron Bar", qty: 305 }, { name: "Coal", qty: 410 }],
    D: [{ name: "Steel Bar", qty: 335 }, { name: "Coal", qty: 520 }],
    C: [{ name: "Cobalt Bar", qty: 415 }, { name: "Coal", qty: 740 }],
    B: [{ name: "Titanium Bar", qty: 510 }, { name: "Coal", qty: 1270 }],
    A: [{ name: "Mythril Bar", qty: 870 }, { name: "Shadowsteel Bar", qty: 545 }, { name: "Coal", qty: 2615 }],
    S: [{ name: "Shadowsteel Bar", qty: 940 }, { name: "Glacial Bar", qty: 590 }, { name: "Coal", qty: 2820 }],
    SS: [{ name: "Glacial Bar", qty: 2280 }, { name: "Abyssalite Bar", qty: 1140 }, { name: "Coal", qty: 8550 }],
  },
  smelting: {
    D: [{ name: "Iron Bar", qty: 1130 }, { name: "Coal", qty: 1130 }],
    C: [{ name: "Steel Bar", qty: 1695 }, { name: "Coal", qty: 1695 }],
    B: [{ name: "Cobalt Bar", qty: 1690 }, { name: "Coal", qty: 2115 }],
    A: [{ name: "Titanium Bar", qty: 1765 }, { name: "Shadowsteel Bar", qty: 1175 }, { name: "Coal", qty: 2350 }],
    S: [{ name: "Shadowsteel Bar", qty: 1670 }, { name: "Glacial Bar", qty: 1340 }, { name: "Coal", qty: 2675 }],
    SS: [{ name: "Glacial Bar", qty: 2780 }, { name: "Abyssalite Bar", qty: 1945 }, { name: "Coal", qty: 4170 }],
  },
  fletching: {
    D: [{ name: "Birch Logs", qty: 1080 }, { name: "Aspen Logs", qty: 750 }],
    C: [{ name: "Aspen Logs", qty: 1210 }, { name: "Redwood Logs", qty: 990 }],
    B: [{ name: "Redwood Logs", qty: 1240 }, { name: "Ebony Logs", qty: 965 }],
    A: [{ name: "Ebony Logs", qty: 1455 }, { name: "Elder Logs", qty: 1165 }],
    S: [{ name: "Frozen Logs", qty: 2095 }, { name: "Elder Logs", qty: 2620 }],
    SS: [{ name: "Abyssal Driftwood", qty: 3720 }, { name: "Frozen Logs", qty: 5580 }],
  },
  alchemy: {
    D: [{ name: "Vital Essence", qty: 1765 }, { name: "Ectoplasm", qty: 1470 }],
    C: [{ name: "Ectoplasm", qty: 1980 }, { name: "Void Crystal", qty: 1385 }, { name: "Vital Essence", qty: 1585 }],
    B: [{ name: "Vital Essence", qty: 1945 }, { name: "Molten Core", qty: 1700 }, { name: "Eternal Ember", qty: 1215 }],
    A: [{ name: "Glacial Core", qty: 1525 }, { name: "Frozen Essence", qty: 3050 }, { name: "Glacial Crystal", qty: 2285 }],
    S: [{ name: "Glacial Core", qty: 2160 }, { name: "Glacial Crystal", qty: 3025 }, { name: "Frozen Essence", qty: 4320 }],
    SS: [{ name: "Deep Shard", qty: 2020 }, { name: "Deep Crystal", qty: 1770 }, { name: "Abyssal Bone", qty: 2525 }],
  },
  arcane_arts: {
    D: [{ name: "Minor Imbued Glyph", qty: 5380 }, { name: "Lesser Imbued Glyph", qty: 3225 }],
    C: [{ name: "Lesser Imbued Glyph", qty: 3295 }, { name: "Imbued Glyph", qty: 2195 }],
    B: [{ name: "Imbued Glyph", qty: 3190 }, { name: "Greater Imbued Glyph", qty: 1995 }],
    A: [{ name: "Greater Imbued Glyph", qty: 4325 }, { name: "Major Imbued Glyph", qty: 2750 }],
    S: [{ name: "Major Imbued Glyph", qty: 2820 }, { name: "Superior Imbued Glyph", qty: 1795 }],
    SS: [{ name: "Superior Imbued Glyph", qty: 3185 }, { name: "Abyssal Imbued Glyph", qty: 2125 }],
  },
  divinity: {
    E: [{ skill: "divinity", xp: 5000 }],
    D: [{ skill: "divinity", xp: 15_000 }],
    C: [{ skill: "divinity", xp: 32_000 }],
    B: [{ skill: "divinity", xp: 55_000 }],
    A: [{ skill: "divinity", xp: 118_000 }],
    S: [{ skill: "divinity", xp: 230_000 }],
    SS: [{ skill: "divinity", xp: 280_000 }],
  },
  thieving: {
    D: [{ name: GOLD_BONUS, qty: 24_000 }],
    C: [{ name: GOLD_BONUS, qty: 75_000 }],
    B: [{ name: GOLD_BONUS, qty: 295_000 }],
    A: [{ name: GOLD_BONUS, qty: 1_245_000 }],
    S: [{ name: GOLD_BONUS, qty: 4_850_000 }],
    SS: [{ name: GOLD_BONUS, qty: 21_000_000 }],
  },
};

/**
 * Styles are the inner keys of `GEAR_POOLS`, and a tier may lack one: tiers 1 and 2 have no
 * "accessory" list, so that lookup gives undefined. The outer key is a plain number, so 8 compiles
 * as well although the table ends at 7. Those seven tiers are a different scale from
 * `RANK_RARITY_RANGES`, which runs up to 16; a value from there must not be used as a key here. An
 * item does not tell its tier either, as "Iron Sword" stands in 1 and 2 and "Frozen Bow" in 5 and
 * 6.
 */
type GearStyle = "melee" | "ranged" | "magic" | "accessory";

/** Gear by the tier of what the quest asks for. */
// biome-ignore format: one style a line
export const GEAR_POOLS: Readonly<Record<number, Readonly<Partial<Record<GearStyle, readonly ItemName[]>>>>> = {
  1: {
    melee: ["Copper Sword", "Copper Blade", "Copper Helm", "Copper Plate", "Copper Legs", "Copper Shield", "Iron Sword", "Iron Blade", "Iron Helm", "Copper Greatsword", "Copper Boots", "Copper Gloves"],
    ranged: ["Short Bow", "Leather Hat", "Leather Tunic", "Leather Pants", "Leather Boots", "Leather Gloves"],
    magic: ["Apprentice Wand", "Apprentice Staff", "Apprentice Hood", "Apprentice Robe", "Apprentice Pants", "Apprentice Boots", "Apprentice Gloves", "Apprentice Tome"],
  },
  2: {
    melee: ["Iron Sword", "Iron Blade", "Iron Greatsword", "Iron Helm", "Iron Plate", "Iron Legs", "Iron Shield", "Iron Boots", "Iron Gloves", "Steel Sword", "Steel Blade", "Steel Helm", "Steel Greatsword", "Steel Plate", "Steel Legs", "Steel Shield", "Steel Boots", "Steel Gloves"],
    ranged: ["Birch Bow", "Aspen Bow", "Reinforced Hat", "Reinforced Tunic", "Reinforced Pants", "Reinforced Boots", "Reinforced Gloves"],
    magic: ["Adept Wand", "Adept Staff", "Adept Hood", "Adept Robe", "Adept Pants", "Adept Boots", "Adept Gloves", "Adept Tome"],
  },
  3: {
    melee: ["Cobalt Sword", "Cobalt Blade", "Cobalt Greatsword", "Cobalt Helm", "Cobalt Plate", "Cobalt Legs", "Cobalt Shield", "Cobalt Boots", "Cobalt Gloves"],
    ranged: ["Redwood Bow", "Ebony Bow", "Green Dragon Hat", "Green Dragon Tunic", "Green Dragon Pants", "Blue Dragon Hat", "Blue Dragon Tunic", "Green Dragon Boots", "Green Dragon Gloves", "Blue Dragon Pants", "Blue Dragon Boots", "Blue Dragon Gloves"],
    magic: ["Mage Wand", "Mage Staff", "Mage Hood", "Mage Robe", "Sorcerer Wand", "Mage Pants", "Mage Boots", "Mage Gloves", "Mage Tome", "Sorcerer Hood", "Sorcerer Robe", "Sorcerer Pants", "Sorcerer Boots", "Sorcerer Gloves", "Sorcerer Tome"],
    accessory: ["Sapphire Ring", "Emerald Ring", "Sapphire Amulet", "Emerald Amulet", "Silk Cape"],
  },
  4: {
    melee: ["Titanium Sword", "Titanium Blade", "Titanium Greatsword", "Titanium Helm", "Titanium Plate", "Titanium Legs", "Titanium Shield", "Titanium Boots", "Titanium Gloves"],
    ranged: ["Elder Bow", "Red Dragon Hat", "Red Dragon Tunic", "Red Dragon Pants", "Black Dragon Hat", "Black Dragon Tunic", "Red Dragon Boots", "Red Dragon Gloves"],
    magic: ["Sorcerer Staff", "Warlock Wand", "Warlock Staff", "Warlock Hood", "Warlock Robe", "Warlock Pants", "Warlock Boots", "Warlock Gloves", "Warlock Tome"],
    accessory: ["Diamond Ring", "Diamond Amulet", "Shadow Cape", "Void Ring", "Void Heart"],
  },
  5: {
    melee: ["Mythril Sword", "Mythril Blade", "Mythril Greatsword", "Mythril Helm", "Mythril Plate", "Mythril Legs", "Mythril Shield", "Mythril Boots", "Mythril Gloves"],
    ranged: ["Frozen Bow", "Black Dragon Hat", "Black Dragon Tunic", "Black Dragon Pants", "Black Dragon Gloves", "Black Dragon Boots"],
    magic: ["Archmage Wand", "Archmage Staff", "Archmage Hood", "Archmage Robe", "Archmage Pants", "Archmage Boots", "Archmage Gloves", "Archmage Tome"],
    accessory: ["Infernal Ring", "Infernal Pendant", "Infernal Cape", "Frost Ring", "Frost Cape"],
  },
  6: {
    melee: ["Frost Sword", "Frost Blade", "Frost Greatsword", "Frost Helm", "Frost Plate", "Frost Legs", "Frost Shield", "Frost Boots", "Frost Gloves"],
    ranged: ["Frozen Bow", "Frost Dragon Hat", "Frost Dragon Tunic", "Frost Dragon Pants", "Frost Dragon Gloves", "Frost Dragon Boots"],
    magic: ["Frostweave Wand", "Frostweave Staff", "Frostweave Hood", "Frostweave Robe", "Frostweave Pants", "Frostweave Boots", "Frostweave Gloves", "Frostweave Tome"],
    accessory: ["Frost Ring", "Glacial Amulet", "Frost Cape"],
  },
  7: {
    melee: ["Abyssal Sword", "Abyssal Blade", "Abyssal Greatsword", "Abyssal Helm", "Abyssal Plate", "Abyssal Legs", "Abyssal Shield", "Abyssal Boots", "Abyssal Gloves"],
    ranged: ["Tidalscale Crossbow", "Tidalscale Hat", "Tidalscale Tunic", "Tidalscale Pants", "Tidalscale Boots", "Tidalscale Gloves"],
    magic: ["Abyssweave Wand", "Abyssweave Staff", "Abyssweave Tome", "Abyssweave Hood", "Abyssweave Robe", "Abyssweave Pants", "Abyssweave Boots", "Abyssweave Gloves"],
    accessory: ["Abyssal Ring", "Abyssal Amulet", "Abyssal Cape", "Tidalscale Ring", "Tidalscale Amulet", "Tidalscale Cape", "Abyssweave Ring", "Abyssweave Amulet", "Abyssweave Cape"],
  },
};
