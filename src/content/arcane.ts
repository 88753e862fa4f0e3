/*
 * Holds the recipe tables of the arcane skill as plain data: glyphs made mainly from Glyphstone,
 * spells that use up glyphs, equipment made from glyphs and other materials, and runes unlocked
 * with spells or by a quest. The lists form a chain, since the output of one is the input or the
 * price of the next, and they are joined by name alone. The literal is checked against
 * `ArcaneRows`, which asks for known names, while importers see it as `ArcaneArts`, where names
 * are plain strings. Nothing is computed here, so a renamed glyph or spell must be changed in
 * every row that mentions it.
 */
import type { EquipmentName } from "./equipment";
import type { Recipe, RecipeRow } from "./recipe";

/**
 * A craft whose product is a spell, with the damage factor beside the recipe. It multiplies, so 1
 * would change nothing: taken alone, Spark at 1.02 makes 102 of 100 damage, and Drowned Cataclysm
 * at 1.72 makes 172. The type asks only for some number and can't see the equipment row that holds
 * the same factor, so a change to one has to be made in the other by hand.
 */
interface SpellRecipe extends Recipe {
  /** The spell's factor on magic damage, as its equipment row has it. */
  mult: number;
}

/** A spell for good: unlocked once by spending many of one spell, and never used up. */
export interface Rune {
  /**
   * Tells the runes apart, so it has to be unique in the list; `spell` can't do that job, because
   * two runes share Frost Nova. It is a plain string for readers, but `ArcaneRows` accepts only an
   * `EquipmentName`, so a new rune needs its equipment entry before its row here compiles.
   */
  name: string;
  /**
   * Much higher than the level of the spell that pays for it: Spark is made from level 1, its rune
   * stands at 80. The levels rise down the list from 80 to 124, except for the quest rune, which
   * has level 1 and sits between 120 and 124. Code that wants them in order of level must
   * therefore sort them and not rely on the order of the rows.
   */
  level: number;
  /**
   * The output name of a row in `spells`, and what `require` counts. It isn't a unique key: Frost
   * Rune and Frost Covenant Rune both name Frost Nova, so a map from spell to rune would keep only
   * one of them. The quest rune names a spell too although it costs none, so a filled field
   * doesn't mean that spells are spent.
   */
  spell: string;
  /** How many of the spell the unlock spends. */
  require: number;
  /**
   * A factor like the `mult` of a spell, where 1.05 means 5% more. In the rows paid for with
   * spells it equals the factor of that spell: Dragonfire Rune has 1.33, as Dragon Fire does. The
   * quest rune breaks the pattern with 1.2, while its Frost Nova has 1.07, so the value can't be
   * looked up through `spell` and has to stand in the row. If a spell is rebalanced, its rune
   * doesn't follow by itself.
   */
  magicMult: number;
  /** Unlocked by a quest and not by spells. */
  questOnly?: true;
}

/**
 * The shape that importers work with. Annotating the constant with it widens the names to
 * `string`, so code can compare them with names that come from elsewhere without a cast.
 * `readonly` keeps the lists from being replaced or grown through this type, but it is a
 * compile-time rule and doesn't freeze the object. There is one shared copy, so code that wants a
 * changed or sorted list has to make its own. A new list must be declared both here and in
 * `ArcaneRows`.
 */
interface ArcaneArts {
  /**
   * The start of the chain, in rising order of level. The price in Glyphstone goes from 2 to 30,
   * and the last three also take a rarer material, such as 1 Deep Crystal for the Abyssal one.
   * Each glyph can be made at or below the level of the first recipe that uses it: the Tidal one
   * comes at 115, just when Depth Collapse and Abyssweave Cape ask for it. Raising a glyph's level
   * can break that and leave a recipe whose input the player can't yet make.
   */
  readonly glyphs: readonly Recipe[];
  /**
   * Sorted by level, and time, experience and factor rise along with it, so a later row is the
   * stronger spell. A craft takes exactly one glyph, whatever the spell; the cost grows through
   * the kind of glyph and not the number. Flame Wave at level 16 is the first to take a Lesser
   * Imbued Glyph, which is made from level 15. A new spell belongs at the place of its level, with
   * a factor between those of its neighbours, or the order no longer tells which is better.
   */
  readonly spells: readonly SpellRecipe[];
  /**
   * Grouped by set from Apprentice to Aeonweave, and within a set by piece, not by level:
   * Apprentice Robe needs 10 and the Pants after it need 8. Don't search it as if it were sorted.
   * Glyphs are part of the price in every row. An Aeonweave Robe takes 16 Aeon glyphs, which at
   * one glyph a craft comes to 16 × 30 = 480 Glyphstone and 16 × 2 = 32 Relic Shards before its
   * own scales. Wraith Rune is here and not in `runes`, because it is crafted from materials and
   * has no spell to spend.
   */
  readonly equipment: readonly Recipe[];
  /**
   * These aren't recipes: they have no `input`, `output`, `time` or `xp`, so code that walks over
   * the other three lists can't treat them alike. The price is a count of finished spells. Spark
   * Rune asks for 100,000 Sparks, which at one spell a craft means 100,000 Minor Imbued Glyphs and
   * 200,000 Glyphstone. The price rises from row to row, apart from the quest rune with its 0.
   */
  readonly runes: readonly Rune[];
}

/**
 * The stricter shape that the literal has to satisfy. It is used only by the compiler and leaves
 * nothing at run time. Because `satisfies` is applied to the literal itself, it reports a missing
 * list, a missing field or a misspelt extra one at the row where it stands. Without it, the
 * annotation with `ArcaneArts` would still check the fields, but a mistyped rune name would pass
 * as just another string.
 */
interface ArcaneRows {
  /**
   * Rows of the plain recipe shape with nothing added. Name and output are the same text in each
   * glyph row, so a rename has to change both, and then the inputs of the spells and equipment
   * that use the glyph.
   */
  glyphs: readonly RecipeRow[];
  /**
   * The intersection makes `mult` compulsory, so a spell row without its factor doesn't compile.
   * It matches what `SpellRecipe` adds on the reading side; a further field for spells has to go
   * into both, or it is either rejected here or hidden from importers.
   */
  spells: readonly (RecipeRow & { mult: number })[];
  /**
   * Has the same row type as the glyphs, so a glyph row pasted into this list would compile. Which
   * list a row belongs to is decided by its place alone.
   */
  equipment: readonly RecipeRow[];
  /**
   * Narrows the two names of a rune from `string` to `EquipmentName`, and the other fields stay as
   * `Rune` has them. The check proves that the spell is a known piece of equipment, not that it
   * has a row in `spells`, nor that the two factors agree. Whoever adds a rune has to look up both
   * in the spell's row.
   */
  runes: readonly (Rune & { name: EquipmentName; spell: EquipmentName })[];
}

// biome-ignore format: one row a line
export const ARCANE_ARTS: ArcaneArts = {
  glyphs: [
    { name: "Minor Imbued Glyph", level: 1, xp: 2.5, time: 200, input: { Glyphstone: 2 }, output: "Minor Imbued Glyph" },
    { name: "Lesser Imbued Glyph", level: 15, xp: 5.5, time: 300, input: { Glyphstone: 4 }, output: "Lesser Imbued Glyph" },
    { name: "Imbued Glyph", level: 30, xp: 9.5, time: 400, input: { Glyphstone: 6 }, output: "Imbued Glyph" },
    { name: "Greater Imbued Glyph", level: 45, xp: 14.5, time: 500, input: { Glyphstone: 8 }, output: "Greater Imbued Glyph" },
    { name: "Major Imbued Glyph", level: 65, xp: 21, time: 650, input: { Glyphstone: 12 }, output: "Major Imbued Glyph" },
    { name: "Superior Imbued Glyph", level: 80, xp: 32, time: 800, input: { Glyphstone: 16 }, output: "Superior Imbued Glyph" },
    { name: "Abyssal Imbued Glyph", level: 100, xp: 52, time: 1100, input: { Glyphstone: 22, "Deep Crystal": 1 }, output: "Abyssal Imbued Glyph" },
    { name: "Tidal Imbued Glyph", level: 115, xp: 78, time: 1500, input: { Glyphstone: 30, "Deep Shard": 2 }, output: "Tidal Imbued Glyph" },
    { name: "Aeon Imbued Glyph", level: 121, xp: 113, time: 1800, input: { Glyphstone: 30, "Relic Shard": 2 }, output: "Aeon Imbued Glyph" },
  ],
  spells: [
    { name: "Spark", level: 1, xp: 1, time: 117, input: { "Minor Imbued Glyph": 1 }, output: "Spark", mult: 1.02 },
    { name: "Fire Bolt", level: 5, xp: 2, time: 156, input: { "Minor Imbued Glyph": 1 }, output: "Fire Bolt", mult: 1.03 },
    { name: "Ice Shard", level: 8, xp: 3, time: 172, input: { "Minor Imbued Glyph": 1 }, output: "Ice Shard", mult: 1.04 },
    { name: "Lightning Strike", level: 12, xp: 4, time: 195, input: { "Minor Imbued Glyph": 1 }, output: "Lightning Strike", mult: 1.05 },
    { name: "Flame Wave", level: 16, xp: 5, time: 234, input: { "Lesser Imbued Glyph": 1 }, output: "Flame Wave", mult: 1.06 },
    { name: "Frost Nova", level: 20, xp: 7, time: 273, input: { "Lesser Imbued Glyph": 1 }, output: "Frost Nova", mult: 1.07 },
    { name: "Chain Lightning", level: 24, xp: 10, time: 313, input: { "Lesser Imbued Glyph": 1 }, output: "Chain Lightning", mult: 1.08 },
    { name: "Inferno", level: 28, xp: 12, time: 352, input: { "Lesser Imbued Glyph": 1 }, output: "Inferno", mult: 1.09 },
    { name: "Blizzard", level: 32, xp: 16, time: 391, input: { "Imbued Glyph": 1 }, output: "Blizzard", mult: 1.1 },
    { name: "Thunder Storm", level: 36, xp: 19, time: 430, input: { "Imbued Glyph": 1 }, output: "Thunder Storm", mult: 1.14 },
    { name: "Meteor", level: 40, xp: 23, time: 469, input: { "Imbued Glyph": 1 }, output: "Meteor", mult: 1.15 },
    { name: "Glacial Spike", level: 44, xp: 28, time: 508, input: { "Imbued Glyph": 1 }, output: "Glacial Spike", mult: 1.16 },
    { name: "Arc Surge", level: 48, xp: 33, time: 547, input: { "Greater Imbued Glyph": 1 }, output: "Arc Surge", mult: 1.18 },
    { name: "Pyroclasm", level: 52, xp: 39, time: 586, input: { "Greater Imbued Glyph": 1 }, output: "Pyroclasm", mult: 1.2 },
    { name: "Frozen Orb", level: 56, xp: 46, time: 625, input: { "Greater Imbued Glyph": 1 }, output: "Frozen Orb", mult: 1.22 },
    { name: "Plasma Bolt", level: 60, xp: 53, time: 664, input: { "Greater Imbued Glyph": 1 }, output: "Plasma Bolt", mult: 1.24 },
    { name: "Flame Tempest", level: 64, xp: 60, time: 703, input: { "Greater Imbued Glyph": 1 }, output: "Flame Tempest", mult: 1.26 },
    { name: "Absolute Zero", level: 68, xp: 69, time: 742, input: { "Major Imbued Glyph": 1 }, output: "Absolute Zero", mult: 1.28 },
    { name: "Voltaic Barrage", level: 72, xp: 78, time: 781, input: { "Major Imbued Glyph": 1 }, output: "Voltaic Barrage", mult: 1.3 },
    { name: "Dragon Fire", level: 76, xp: 89, time: 820, input: { "Major Imbued Glyph": 1 }, output: "Dragon Fire", mult: 1.33 },
    { name: "Glacial Fury", level: 80, xp: 100, time: 859, input: { "Major Imbued Glyph": 1 }, output: "Glacial Fury", mult: 1.37 },
    { name: "Void Bolt", level: 84, xp: 111, time: 898, input: { "Superior Imbued Glyph": 1 }, output: "Void Bolt", mult: 1.4 },
    { name: "Cataclysm", level: 88, xp: 124, time: 938, input: { "Superior Imbued Glyph": 1 }, output: "Cataclysm", mult: 1.43 },
    { name: "Celestial Storm", level: 92, xp: 137, time: 977, input: { "Superior Imbued Glyph": 1 }, output: "Celestial Storm", mult: 1.46 },
    { name: "Armageddon", level: 96, xp: 152, time: 1016, input: { "Superior Imbued Glyph": 1 }, output: "Armageddon", mult: 1.48 },
    { name: "Oblivion", level: 99, xp: 171, time: 1094, input: { "Superior Imbued Glyph": 1 }, output: "Oblivion", mult: 1.5 },
    { name: "Tidal Surge", level: 102, xp: 195, time: 1172, input: { "Abyssal Imbued Glyph": 1 }, output: "Tidal Surge", mult: 1.52 },
    { name: "Abyssal Wave", level: 106, xp: 225, time: 1250, input: { "Abyssal Imbued Glyph": 1 }, output: "Abyssal Wave", mult: 1.54 },
    { name: "Soul Rend", level: 110, xp: 260, time: 1328, input: { "Abyssal Imbued Glyph": 1 }, output: "Soul Rend", mult: 1.56 },
    { name: "Depth Collapse", level: 115, xp: 305, time: 1406, input: { "Tidal Imbued Glyph": 1 }, output: "Depth Collapse", mult: 1.59 },
    { name: "Abyssal Annihilation", level: 120, xp: 360, time: 1500, input: { "Tidal Imbued Glyph": 1 }, output: "Abyssal Annihilation", mult: 1.61 },
    { name: "Wraith Torrent", level: 125, xp: 470, time: 1600, input: { "Aeon Imbued Glyph": 1 }, output: "Wraith Torrent", mult: 1.66 },
    { name: "Drowned Cataclysm", level: 130, xp: 520, time: 1700, input: { "Aeon Imbued Glyph": 1 }, output: "Drowned Cataclysm", mult: 1.72 },
  ],
  equipment: [
    { name: "Apprentice Staff", level: 5, xp: 50, time: 6000, input: { "Minor Imbued Glyph": 3, Logs: 2 }, output: "Apprentice Staff" },
    { name: "Apprentice Wand", level: 6, xp: 42, time: 5000, input: { "Minor Imbued Glyph": 2, Logs: 1 }, output: "Apprentice Wand" },
    { name: "Apprentice Tome", level: 7, xp: 54, time: 6500, input: { "Minor Imbued Glyph": 2, Leather: 2 }, output: "Apprentice Tome" },
    { name: "Apprentice Hood", level: 6, xp: 46, time: 5500, input: { "Minor Imbued Glyph": 2, Leather: 2 }, output: "Apprentice Hood" },
    { name: "Apprentice Robe", level: 10, xp: 63, time: 7500, input: { "Minor Imbued Glyph": 4, Leather: 3 }, output: "Apprentice Robe" },
    { name: "Apprentice Pants", level: 8, xp: 50, time: 6000, input: { "Minor Imbued Glyph": 3, Leather: 2 }, output: "Apprentice Pants" },
    { name: "Apprentice Boots", level: 6, xp: 42, time: 5000, input: { "Minor Imbued Glyph": 1, Leather: 1 }, output: "Apprentice Boots" },
    { name: "Apprentice Gloves", level: 6, xp: 42, time: 5000, input: { "Minor Imbued Glyph": 1, Leather: 1 }, output: "Apprentice Gloves" },
    { name: "Apprentice Cape", level: 12, xp: 58, time: 7000, input: { "Minor Imbued Glyph": 3, Leather: 5 }, output: "Apprentice Cape" },
    { name: "Adept Staff", level: 20, xp: 138, time: 9000, input: { "Lesser Imbued Glyph": 4, "Birch Logs": 2 }, output: "Adept Staff" },
    { name: "Adept Wand", level: 21, xp: 122, time: 8000, input: { "Lesser Imbued Glyph": 2, "Birch Logs": 1 }, output: "Adept Wand" },
    { name: "Adept Tome", level: 22, xp: 145, time: 9500, input: { "Lesser Imbued Glyph": 3, "Reinforced Leather": 2 }, output: "Adept Tome" },
    { name: "Adept Hood", level: 21, xp: 130, time: 8500, input: { "Lesser Imbued Glyph": 2, "Reinforced Leather": 2 }, output: "Adept Hood" },
    { name: "Adept Robe", level: 25, xp: 168, time: 11_000, input: { "Lesser Imbued Glyph": 5, "Reinforced Leather": 3 }, output: "Adept Robe" },
    { name: "Adept Pants", level: 23, xp: 138, time: 9000, input: { "Lesser Imbued Glyph": 3, "Reinforced Leather": 2 }, output: "Adept Pants" },
    { name: "Adept Boots", level: 21, xp: 115, time: 7500, input: { "Lesser Imbued Glyph": 1, "Reinforced Leather": 1 }, output: "Adept Boots" },
    { name: "Adept Gloves", level: 21, xp: 115, time: 7500, input: { "Lesser Imbued Glyph": 1, "Reinforced Leather": 1 }, output: "Adept Gloves" },
    { name: "Adept Cape", level: 27, xp: 153, time: 10_000, input: { "Lesser Imbued Glyph": 4, "Reinforced Leather": 5 }, output: "Adept Cape" },
    { name: "Mage Staff", level: 35, xp: 289, time: 13_000, input: { "Imbued Glyph": 5, "Aspen Logs": 2 }, output: "Mage Staff" },
    { name: "Mage Wand", level: 36, xp: 244, time: 11_000, input: { "Imbued Glyph": 3, "Aspen Logs": 1 }, output: "Mage Wand" },
    { name: "Mage Tome", level: 37, xp: 311, time: 14_000, input: { "Imbued Glyph": 4, "Reinforced Leather": 2 }, output: "Mage Tome" },
    { name: "Mage Hood", level: 36, xp: 267, time: 12_000, input: { "Imbued Glyph": 2, Hide: 3 }, output: "Mage Hood" },
    { name: "Mage Robe", level: 40, xp: 356, time: 16_000, input: { "Imbued Glyph": 6, Hide: 5 }, output: "Mage Robe" },
    { name: "Mage Pants", level: 38, xp: 300, time: 13_500, input: { "Imbued Glyph": 4, Hide: 3 }, output: "Mage Pants" },
    { name: "Mage Boots", level: 36, xp: 244, time: 11_000, input: { "Imbued Glyph": 2, Hide: 2 }, output: "Mage Boots" },
    { name: "Mage Gloves", level: 36, xp: 244, time: 11_000, input: { "Imbued Glyph": 2, Hide: 2 }, output: "Mage Gloves" },
    { name: "Mage Cape", level: 42, xp: 333, time: 15_000, input: { "Imbued Glyph": 5, Hide: 7 }, output: "Mage Cape" },
    { name: "Sorcerer Staff", level: 50, xp: 550, time: 18_000, input: { "Greater Imbued Glyph": 6, "Redwood Logs": 2 }, output: "Sorcerer Staff" },
    { name: "Sorcerer Wand", level: 51, xp: 489, time: 16_000, input: { "Greater Imbued Glyph": 3, "Redwood Logs": 1 }, output: "Sorcerer Wand" },
    { name: "Sorcerer Tome", level: 52, xp: 581, time: 19_000, input: { "Greater Imbued Glyph": 5, "Wolf Pelt": 3 }, output: "Sorcerer Tome" },
    { name: "Sorcerer Hood", level: 51, xp: 489, time: 16_000, input: { "Greater Imbued Glyph": 3, "Wolf Pelt": 3 }, output: "Sorcerer Hood" },
    { name: "Sorcerer Robe", level: 55, xp: 642, time: 21_000, input: { "Greater Imbued Glyph": 7, "Wolf Pelt": 4 }, output: "Sorcerer Robe" },
    { name: "Sorcerer Pants", level: 53, xp: 550, time: 18_000, input: { "Greater Imbued Glyph": 5, "Wolf Pelt": 3 }, output: "Sorcerer Pants" },
    { name: "Sorcerer Boots", level: 51, xp: 458, time: 15_000, input: { "Greater Imbued Glyph": 2, "Wolf Pelt": 2 }, output: "Sorcerer Boots" },
    { name: "Sorcerer Gloves", level: 51, xp: 458, time: 15_000, input: { "Greater Imbued Glyph": 2, "Wolf Pelt": 2 }, output: "Sorcerer Gloves" },
    { name: "Sorcerer Cape", level: 57, xp: 611, time: 20_000, input: { "Greater Imbued Glyph": 6, "Wolf Pelt": 6 }, output: "Sorcerer Cape" },
    { name: "Warlock Staff", level: 70, xp: 1000, time: 24_000, input: { "Major Imbued Glyph": 7, "Ebony Logs": 2 }, output: "Warlock Staff" },
    { name: "Warlock Wand", level: 71, xp: 875, time: 21_000, input: { "Major Imbued Glyph": 4, "Ebony Logs": 1 }, output: "Warlock Wand" },
    { name: "Warlock Tome", level: 72, xp: 1083, time: 26_000, input: { "Major Imbued Glyph": 6, "Troll Hide": 3 }, output: "Warlock Tome" },
    { name: "Warlock Hood", level: 71, xp: 917, time: 22_000, input: { "Major Imbued Glyph": 4, "Troll Hide": 3 }, output: "Warlock Hood" },
    { name: "Warlock Robe", level: 75, xp: 1208, time: 29_000, input: { "Major Imbued Glyph": 8, "Troll Hide": 4 }, output: "Warlock Robe" },
    { name: "Warlock Pants", level: 73, xp: 1042, time: 25_000, input: { "Major Imbued Glyph": 6, "Troll Hide": 3 }, output: "Warlock Pants" },
    { name: "Warlock Boots", level: 71, xp: 875, time: 21_000, input: { "Major Imbued Glyph": 3, "Troll Hide": 2 }, output: "Warlock Boots" },
    { name: "Warlock Gloves", level: 71, xp: 875, time: 21_000, input: { "Major Imbued Glyph": 3, "Troll Hide": 2 }, output: "Warlock Gloves" },
    { name: "Warlock Cape", level: 77, xp: 1167, time: 28_000, input: { "Major Imbued Glyph": 7, "Troll Hide": 8 }, output: "Warlock Cape" },
    { name: "Archmage Staff", level: 85, xp: 1778, time: 32_000, input: { "Superior Imbued Glyph": 8, "Elder Logs": 2 }, output: "Archmage Staff" },
    { name: "Archmage Wand", level: 86, xp: 1556, time: 28_000, input: { "Superior Imbued Glyph": 4, "Elder Logs": 1 }, output: "Archmage Wand" },
    { name: "Archmage Tome", level: 87, xp: 1889, time: 34_000, input: { "Superior Imbued Glyph": 7, "Ancient Bone": 4 }, output: "Archmage Tome" },
    { name: "Archmage Hood", level: 86, xp: 1667, time: 30_000, input: { "Superior Imbued Glyph": 5, "Ancient Bone": 3 }, output: "Archmage Hood" },
    { name: "Archmage Robe", level: 90, xp: 2056, time: 37_000, input: { "Superior Imbued Glyph": 10, "Ancient Bone": 5 }, output: "Archmage Robe" },
    { name: "Archmage Pants", level: 88, xp: 1833, time: 33_000, input: { "Superior Imbued Glyph": 8, "Ancient Bone": 4 }, output: "Archmage Pants" },
    { name: "Archmage Boots", level: 86, xp: 1611, time: 29_000, input: { "Superior Imbued Glyph": 4, "Ancient Bone": 3 }, output: "Archmage Boots" },
    { name: "Archmage Gloves", level: 86, xp: 1611, time: 29_000, input: { "Superior Imbued Glyph": 4, "Ancient Bone": 3 }, output: "Archmage Gloves" },
    { name: "Archmage Cape", level: 92, xp: 2000, time: 36_000, input: { "Superior Imbued Glyph": 9, "Ancient Bone": 15 }, output: "Archmage Cape" },
    { name: "Frostweave Staff", level: 95, xp: 3563, time: 45_000, input: { "Superior Imbued Glyph": 10, "Frozen Logs": 3, "Glacial Bar": 2 }, output: "Frostweave Staff" },
    { name: "Frostweave Wand", level: 96, xp: 3167, time: 40_000, input: { "Superior Imbued Glyph": 6, "Frozen Logs": 2, "Glacial Bar": 1 }, output: "Frostweave Wand" },
    { name: "Frostweave Tome", level: 97, xp: 3800, time: 48_000, input: { "Superior Imbued Glyph": 9, "Giant Frost Bone": 5 }, output: "Frostweave Tome" },
    { name: "Frostweave Hood", level: 96, xp: 3325, time: 42_000, input: { "Superior Imbued Glyph": 6, "Frozen Pelt": 4 }, output: "Frostweave Hood" },
    { name: "Frostweave Robe", level: 100, xp: 4117, time: 52_000, input: { "Superior Imbued Glyph": 12, "Frozen Pelt": 6 }, output: "Frostweave Robe" },
    { name: "Frostweave Pants", level: 98, xp: 3642, time: 46_000, input: { "Superior Imbued Glyph": 10, "Frozen Pelt": 5 }, output: "Frostweave Pants" },
    { name: "Frostweave Boots", level: 96, xp: 3246, time: 41_000, input: { "Superior Imbued Glyph": 5, "Frozen Pelt": 3 }, output: "Frostweave Boots" },
    { name: "Frostweave Gloves", level: 96, xp: 3246, time: 41_000, input: { "Superior Imbued Glyph": 5, "Frozen Pelt": 3 }, output: "Frostweave Gloves" },
    { name: "Frostweave Cape", level: 102, xp: 3958, time: 50_000, input: { "Superior Imbued Glyph": 11, "Frozen Pelt": 20 }, output: "Frostweave Cape" },
    { name: "Abyssweave Staff", level: 108, xp: 6000, time: 60_000, input: { "Abyssal Imbued Glyph": 14, "Abyssal Driftwood": 3, "Abyssalite Bar": 2 }, output: "Abyssweave Staff" },
    { name: "Abyssweave Wand", level: 109, xp: 5400, time: 54_000, input: { "Abyssal Imbued Glyph": 8, "Abyssal Driftwood": 2, "Abyssalite Bar": 1 }, output: "Abyssweave Wand" },
    { name: "Abyssweave Tome", level: 110, xp: 6500, time: 65_000, input: { "Abyssal Imbued Glyph": 12, "Abyssal Bone": 5 }, output: "Abyssweave Tome" },
    { name: "Abyssweave Hood", level: 109, xp: 5700, time: 57_000, input: { "Abyssal Imbued Glyph": 8, "Abyssal Scale": 4 }, output: "Abyssweave Hood" },
    { name: "Abyssweave Robe", level: 113, xp: 7000, time: 70_000, input: { "Abyssal Imbued Glyph": 16, "Abyssal Scale": 6 }, output: "Abyssweave Robe" },
    { name: "Abyssweave Pants", level: 111, xp: 6200, time: 62_000, input: { "Abyssal Imbued Glyph": 13, "Abyssal Scale": 5 }, output: "Abyssweave Pants" },
    { name: "Abyssweave Boots", level: 109, xp: 5500, time: 55_000, input: { "Abyssal Imbued Glyph": 7, "Abyssal Scale": 3 }, output: "Abyssweave Boots" },
    { name: "Abyssweave Gloves", level: 109, xp: 5500, time: 55_000, input: { "Abyssal Imbued Glyph": 7, "Abyssal Scale": 3 }, output: "Abyssweave Gloves" },
    { name: "Abyssweave Ring", level: 110, xp: 4200, time: 42_000, input: { "Abyssal Imbued Glyph": 6, "Deep Crystal": 2, "Abyssal Bone": 3 }, output: "Abyssweave Ring" },
    { name: "Abyssweave Amulet", level: 112, xp: 4600, time: 46_000, input: { "Abyssal Imbued Glyph": 8, "Deep Crystal": 3, "Abyssal Bone": 4 }, output: "Abyssweave Amulet" },
    { name: "Abyssweave Cape", level: 115, xp: 5200, time: 52_000, input: { "Tidal Imbued Glyph": 8, "Deep Crystal": 4, "Deep Shard": 3 }, output: "Abyssweave Cape" },
    { name: "Aeonweave Staff", level: 127, xp: 8700, time: 69_000, input: { "Aeon Imbued Glyph": 14, Aeonwood: 3, "Aeonite Bar": 2 }, output: "Aeonweave Staff" },
    { name: "Aeonweave Wand", level: 123, xp: 7830, time: 62_000, input: { "Aeon Imbued Glyph": 8, Aeonwood: 2, "Aeonite Bar": 1 }, output: "Aeonweave Wand" },
    { name: "Aeonweave Tome", level: 125, xp: 9430, time: 75_000, input: { "Aeon Imbued Glyph": 12, "Ruin Bone": 5 }, output: "Aeonweave Tome" },
    { name: "Aeonweave Hood", level: 123, xp: 8270, time: 65_500, input: { "Aeon Imbued Glyph": 8, "Aeon Scale": 4 }, output: "Aeonweave Hood" },
    { name: "Aeonweave Robe", level: 128, xp: 10_150, time: 80_500, input: { "Aeon Imbued Glyph": 16, "Aeon Scale": 6 }, output: "Aeonweave Robe" },
    { name: "Aeonweave Pants", level: 126, xp: 8990, time: 71_500, input: { "Aeon Imbued Glyph": 13, "Aeon Scale": 5 }, output: "Aeonweave Pants" },
    { name: "Aeonweave Boots", level: 122, xp: 7980, time: 63_000, input: { "Aeon Imbued Glyph": 7, "Aeon Scale": 3 }, output: "Aeonweave Boots" },
    { name: "Aeonweave Gloves", level: 122, xp: 7980, time: 63_000, input: { "Aeon Imbued Glyph": 7, "Aeon Scale": 3 }, output: "Aeonweave Gloves" },
    { name: "Aeonweave Ring", level: 124, xp: 6090, time: 48_000, input: { "Aeon Imbued Glyph": 6, "Aeon Crystal": 2, "Ruin Bone": 3 }, output: "Aeonweave Ring" },
    { name: "Aeonweave Amulet", level: 126, xp: 6670, time: 53_000, input: { "Aeon Imbued Glyph": 8, "Aeon Crystal": 3, "Ruin Bone": 4 }, output: "Aeonweave Amulet" },
    { name: "Aeonweave Cape", level: 129, xp: 7540, time: 60_000, input: { "Aeon Imbued Glyph": 8, "Aeon Crystal": 4, "Relic Shard": 3 }, output: "Aeonweave Cape" },
    { name: "Wraith Rune", level: 130, xp: 15_100, time: 120_000, input: { "Wraith Essence": 1, "Aeon Imbued Glyph": 8, "Relic Shard": 10 }, output: "Wraith Rune" },
  ],
  runes: [
    { name: "Spark Rune", level: 80, spell: "Spark", require: 100_000, magicMult: 1.02 },
    { name: "Fire Rune", level: 84, spell: "Fire Bolt", require: 150_000, magicMult: 1.03 },
    { name: "Ice Rune", level: 88, spell: "Ice Shard", require: 200_000, magicMult: 1.04 },
    { name: "Storm Rune", level: 92, spell: "Lightning Strike", require: 275_000, magicMult: 1.05 },
    { name: "Flame Rune", level: 96, spell: "Flame Wave", require: 375_000, magicMult: 1.06 },
    { name: "Frost Rune", level: 100, spell: "Frost Nova", require: 500_000, magicMult: 1.07 },
    { name: "Chain Rune", level: 104, spell: "Chain Lightning", require: 650_000, magicMult: 1.08 },
    { name: "Inferno Rune", level: 108, spell: "Inferno", require: 850_000, magicMult: 1.09 },
    { name: "Blizzard Rune", level: 114, spell: "Blizzard", require: 1_100_000, magicMult: 1.1 },
    { name: "Thunder Rune", level: 120, spell: "Thunder Storm", require: 1_500_000, magicMult: 1.14 },
    { name: "Frost Covenant Rune", level: 1, spell: "Frost Nova", require: 0, magicMult: 1.2, questOnly: true },
    { name: "Dragonfire Rune", level: 124, spell: "Dragon Fire", require: 2_000_000, magicMult: 1.33 },
  ],
} satisfies ArcaneRows;
