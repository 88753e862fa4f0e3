/*
 * Gives items a rank for sorting the adventure log. Several ladders, each numbered from 1, are
 * spread into one flat record, so ranks compare only within a ladder: Logs and Copper Ore are both
 * 1. A name that stood in two ladders would keep the later rank. Fractions slot an item in without
 * renumbering: Frozen Logs at 6.5 fall between Elder Logs at 6 and Abyssal Driftwood at 7. The
 * fish ladders are built from the fishing table when the module loads, and names outside the
 * record fall to the word list.
 */
import { GATHERING } from "./gathering";

/** How far up its kind an item is, for the adventure log, which begins with the highest. */
type Ladder = Readonly<Record<string, number>>;

/** Numbers names from 1. */
const ladder = (...names: string[]): Ladder => Object.fromEntries(names.map((name, i) => [name, i + 1]));

// biome-ignore format: a ladder a line
export const MAT_ORDER: Ladder = {
  ...ladder("Logs", "Birch Logs", "Aspen Logs", "Redwood Logs", "Ebony Logs", "Elder Logs", "Abyssal Driftwood", "Aeonwood"), "Frozen Logs": 6.5,
  ...ladder("Copper Ore", "Iron Ore", "Gold Nugget", "Cobalt Ore", "Titanium Ore", "Mythril Ore", "Shadowsteel Ore", "Glacial Ore", "Abyssalite Ore", "Aeonite Ore"), Coal: 2.5,
  ...ladder("Copper Bar", "Iron Bar", "Steel Bar", "Cobalt Bar", "Titanium Bar", "Mythril Bar", "Shadowsteel Bar", "Glacial Bar", "Abyssalite Bar", "Aeonite Bar"),
  ...ladder("Bones", "Big Bones", "Mossy Bones", "Young Dragon Bones", "Giant Bone", "Small Dragon Bones", "Ancient Bone", "Hellfire Bone", "Dragon Bones", "Frost Dragon Bones", "Abyssal Bone", "Colossus Bone", "Ruin Bone", "Wraith Bone"), "Frost Bone": 9.5, "Giant Frost Bone": 9.8,
  ...ladder("Hide", "Leather", "Reinforced Leather", "Wolf Pelt", "Troll Hide", "Frozen Pelt", "Green Dragonhide", "Blue Dragonhide", "Red Dragonhide", "Black Dragonhide", "Frost Dragonhide", "Tidalscale Dragonhide"),
  ...ladder("Cloth", "Silk Cloth", "Arcane Cloth", "Abyssal Cloth", "Tidal Cloth"),
  ...ladder(...GATHERING.fishing.map(({ item }) => item)),
  ...ladder(...GATHERING.fishing.map(({ name }) => `Cooked ${name}`)),
  ...ladder("Raw Chicken", "Cooked Chicken", "Chocolate Chunks", "Heart Slime Jelly", "Raw Scorpion Meat", "Cooked Scorpion Meat", "Chocolate Bar", "Raw Young Dragon Meat", "Cooked Young Dragon Meat", "Raw Small Dragon Meat", "Cooked Small Dragon Meat", "Raw Dragon Meat", "Cooked Dragon Meat", "Raw Frost Dragon Meat", "Cooked Frost Dragon Meat"),
  ...ladder("Glyphstone", "Minor Imbued Glyph", "Lesser Imbued Glyph", "Imbued Glyph", "Greater Imbued Glyph", "Major Imbued Glyph", "Superior Imbued Glyph", "Abyssal Imbued Glyph", "Tidal Imbued Glyph", "Aeon Imbued Glyph"),
  ...ladder("Ruby", "Sapphire", "Emerald", "Diamond", "Topaz", "Amethyst", "Pearl"),
  ...ladder("Old Boot", "Rubber Ducky", "Bird Nest", "Gem Bag", "Underwater Chest", "Ashlyn's Chest"), "Empty Bird Nest": 0.5, "Ashlyn's Minor Chest": 5.8, "Ashlyn's Lesser Chest": 5.9,
};

/** For what no ladder holds: the first word that a name contains says how far up it is. */
export const WORD_ORDER: readonly (readonly [words: RegExp, order: number])[] = [
  [/Aeon|Relic|Ruin|Wraith|Primordial|Drowned/, 60],
  [/Abyssal|Deep/, 50],
  [/Glacial|Frozen|Frost/, 45],
  [/Molten|Volcanic|Infernal|Ember|Lava/, 40],
  [/Shadow|Void|Ecto/, 35],
  [/Dragon/, 30],
  [/Vital Essence/, 20],
];
/**
 * The order for a name that none of the words match, set below the lowest of them, 20. The words
 * are tried from the top and respect case, so a name with both Frost and Dragon gets 45, not 30.
 * Moving the Dragon row up would change that.
 */
export const ANY_WORD = 15;
