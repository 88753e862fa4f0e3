/*
 * Holds the potion recipes by section and answers whether a recipe name belongs to alchemy. Within
 * a section the recipes climb by level, and each uses one Empty Vial beside its other ingredients.
 * A recipe's name is its identity and its output is the item made; they differ where two recipes
 * make the same thing: "Attack Potion (Venom)" and "Attack Potion" both give an Attack Potion. The
 * set of names is derived from the table, so a new row is recognised without a second list to
 * maintain.
 */
import type { Recipe, RecipeRow } from "./recipe";

/** The keys title the sections of the alchemy screen, with blanks for the underscores. */
// biome-ignore format: one row a line
export const ALCHEMY: Readonly<Record<string, readonly Recipe[]>> = {
  Attack_Potions: [
    { name: "Minor Attack Potion", level: 1, xp: 25, time: 1500, input: { "Rotten Flesh": 2, "Vital Essence": 1, "Empty Vial": 1 }, output: "Minor Attack Potion" },
    { name: "Attack Potion", level: 20, xp: 85, time: 3000, input: { "Rotten Flesh": 4, "Ember Core": 1, "Empty Vial": 1 }, output: "Attack Potion" },
    { name: "Attack Potion (Venom)", level: 20, xp: 85, time: 3000, input: { Venom: 4, "Ember Core": 1, "Empty Vial": 1 }, output: "Attack Potion" },
    { name: "Greater Attack Potion", level: 45, xp: 210, time: 6000, input: { "Vital Essence": 3, "Molten Core": 1, "Eternal Ember": 1, "Empty Vial": 1 }, output: "Greater Attack Potion" },
    { name: "Supreme Attack Potion", level: 70, xp: 520, time: 11_000, input: { "Frozen Essence": 4, "Glacial Crystal": 2, "Giant Frost Bone": 3, "Empty Vial": 1 }, output: "Supreme Attack Potion" },
    { name: "Frost Attack Potion", level: 85, xp: 960, time: 16_000, input: { "Glacial Core": 2, "Frozen Essence": 7, "Glacial Crystal": 5, "Empty Vial": 1 }, output: "Frost Attack Potion" },
    { name: "Abyssal Attack Potion", level: 110, xp: 1560, time: 22_500, input: { "Deep Shard": 4, "Deep Crystal": 3, "Abyssal Bone": 5, "Empty Vial": 1 }, output: "Abyssal Attack Potion" },
    { name: "Aeon Attack Potion", level: 121, xp: 2260, time: 26_000, input: { "Relic Shard": 4, "Aeon Crystal": 3, "Ruin Bone": 5, "Empty Vial": 1 }, output: "Aeon Attack Potion" },
  ],
  Strength_Potions: [
    { name: "Minor Strength Potion", level: 3, xp: 30, time: 1750, input: { "Vital Essence": 2, Bones: 5, "Empty Vial": 1 }, output: "Minor Strength Potion" },
    { name: "Strength Potion", level: 22, xp: 95, time: 3500, input: { "Vital Essence": 4, "Dragon Bones": 2, "Empty Vial": 1 }, output: "Strength Potion" },
    { name: "Greater Strength Potion", level: 48, xp: 235, time: 7000, input: { "Vital Essence": 5, "Hellfire Bone": 3, "Molten Core": 1, "Empty Vial": 1 }, output: "Greater Strength Potion" },
    { name: "Supreme Strength Potion", level: 73, xp: 580, time: 12_000, input: { "Frozen Essence": 4, "Glacial Core": 1, "Giant Frost Bone": 4, "Empty Vial": 1 }, output: "Supreme Strength Potion" },
    { name: "Frost Strength Potion", level: 86, xp: 995, time: 16_500, input: { "Glacial Core": 2, "Frozen Essence": 6, "Giant Frost Bone": 6, "Empty Vial": 1 }, output: "Frost Strength Potion" },
    { name: "Abyssal Strength Potion", level: 112, xp: 1690, time: 24_000, input: { "Deep Shard": 4, "Deep Crystal": 3, "Abyssal Scale": 4, "Empty Vial": 1 }, output: "Abyssal Strength Potion" },
    { name: "Aeon Strength Potion", level: 123, xp: 2450, time: 28_000, input: { "Relic Shard": 4, "Aeon Crystal": 3, "Aeon Scale": 4, "Empty Vial": 1 }, output: "Aeon Strength Potion" },
  ],
  Defense_Potions: [
    { name: "Minor Defense Potion", level: 5, xp: 35, time: 2000, input: { Ectoplasm: 2, "Troll Hide": 1, "Empty Vial": 1 }, output: "Minor Defense Potion" },
    { name: "Defense Potion", level: 25, xp: 105, time: 4000, input: { Ectoplasm: 4, "Void Crystal": 1, "Empty Vial": 1 }, output: "Defense Potion" },
    { name: "Greater Defense Potion", level: 52, xp: 260, time: 7500, input: { Ectoplasm: 5, "Shadow Essence": 2, "Void Crystal": 2, "Empty Vial": 1 }, output: "Greater Defense Potion" },
    { name: "Supreme Defense Potion", level: 76, xp: 625, time: 13_000, input: { "Glacial Crystal": 3, "Frozen Essence": 5, "Glacial Core": 1, "Empty Vial": 1 }, output: "Supreme Defense Potion" },
    { name: "Frost Defense Potion", level: 88, xp: 1050, time: 17_500, input: { "Frozen Core": 3, "Glacial Crystal": 4, "Frozen Pelt": 5, "Empty Vial": 1 }, output: "Frost Defense Potion" },
    { name: "Abyssal Defense Potion", level: 114, xp: 1810, time: 25_500, input: { "Deep Shard": 5, "Deep Crystal": 4, "Abyssal Bone": 6, "Empty Vial": 1 }, output: "Abyssal Defense Potion" },
    { name: "Aeon Defense Potion", level: 125, xp: 2620, time: 29_500, input: { "Relic Shard": 5, "Aeon Crystal": 4, "Ruin Bone": 6, "Empty Vial": 1 }, output: "Aeon Defense Potion" },
  ],
  Ranging_Potions: [
    { name: "Minor Ranging Potion", level: 8, xp: 42, time: 2250, input: { "Troll Hide": 3, "Ember Core": 1, "Empty Vial": 1 }, output: "Minor Ranging Potion" },
    { name: "Ranging Potion", level: 28, xp: 120, time: 4500, input: { "Troll Hide": 5, "Void Crystal": 2, "Empty Vial": 1 }, output: "Ranging Potion" },
    { name: "Greater Ranging Potion", level: 56, xp: 290, time: 8000, input: { "Shadow Essence": 3, "Void Crystal": 3, "Molten Core": 1, "Empty Vial": 1 }, output: "Greater Ranging Potion" },
    { name: "Supreme Ranging Potion", level: 79, xp: 680, time: 14_000, input: { "Frozen Essence": 5, "Glacial Crystal": 3, "Frozen Pelt": 4, "Empty Vial": 1 }, output: "Supreme Ranging Potion" },
    { name: "Frost Ranging Potion", level: 90, xp: 1130, time: 18_500, input: { "Frozen Core": 2, "Frozen Essence": 7, "Frozen Pelt": 6, "Empty Vial": 1 }, output: "Frost Ranging Potion" },
    { name: "Abyssal Ranging Potion", level: 116, xp: 1940, time: 27_000, input: { "Deep Shard": 5, "Deep Crystal": 4, "Abyssal Scale": 5, "Empty Vial": 1 }, output: "Abyssal Ranging Potion" },
    { name: "Aeon Ranging Potion", level: 127, xp: 2810, time: 31_500, input: { "Relic Shard": 5, "Aeon Crystal": 4, "Aeon Scale": 5, "Empty Vial": 1 }, output: "Aeon Ranging Potion" },
  ],
  Magic_Potions: [
    { name: "Minor Magic Potion", level: 12, xp: 55, time: 2500, input: { Ectoplasm: 3, "Void Crystal": 1, "Empty Vial": 1 }, output: "Minor Magic Potion" },
    { name: "Magic Potion", level: 32, xp: 140, time: 5000, input: { "Void Crystal": 3, "Shadow Essence": 2, "Empty Vial": 1 }, output: "Magic Potion" },
    { name: "Greater Magic Potion", level: 60, xp: 325, time: 9000, input: { "Shadow Essence": 4, "Eternal Ember": 2, "Void Crystal": 3, "Empty Vial": 1 }, output: "Greater Magic Potion" },
    { name: "Supreme Magic Potion", level: 82, xp: 720, time: 15_000, input: { "Glacial Crystal": 4, "Frozen Essence": 5, "Glacial Core": 1, "Empty Vial": 1 }, output: "Supreme Magic Potion" },
    { name: "Frost Magic Potion", level: 92, xp: 1200, time: 19_500, input: { "Glacial Core": 3, "Glacial Crystal": 6, "Frozen Essence": 7, "Empty Vial": 1 }, output: "Frost Magic Potion" },
    { name: "Abyssal Magic Potion", level: 118, xp: 2060, time: 28_500, input: { "Deep Shard": 6, "Deep Crystal": 5, "Abyssalite Bar": 2, "Empty Vial": 1 }, output: "Abyssal Magic Potion" },
    { name: "Aeon Magic Potion", level: 129, xp: 2990, time: 33_000, input: { "Relic Shard": 6, "Aeon Crystal": 5, "Aeonite Bar": 2, "Empty Vial": 1 }, output: "Aeon Magic Potion" },
  ],
  Lifesteal_Potions: [
    { name: "Lifesteal Elixir", level: 35, xp: 155, time: 5500, input: { "Vital Essence": 5, "Ember Core": 2, "Rotten Flesh": 3, "Empty Vial": 1 }, output: "Lifesteal Elixir" },
    { name: "Greater Lifesteal Elixir", level: 62, xp: 380, time: 10_000, input: { "Vital Essence": 8, "Eternal Ember": 2, "Shadow Essence": 2, "Empty Vial": 1 }, output: "Greater Lifesteal Elixir" },
    { name: "Supreme Lifesteal Elixir", level: 84, xp: 760, time: 15_500, input: { "Frozen Essence": 6, "Glacial Crystal": 3, "Glacial Core": 2, "Empty Vial": 1 }, output: "Supreme Lifesteal Elixir" },
    { name: "Abyssal Lifesteal Elixir", level: 108, xp: 1850, time: 26_000, input: { "Vital Essence": 12, "Deep Crystal": 4, "Abyssal Bone": 6, "Empty Vial": 1 }, output: "Abyssal Lifesteal Elixir" },
    { name: "Aeon Lifesteal Elixir", level: 122, xp: 2680, time: 30_000, input: { "Vital Essence": 14, "Aeon Crystal": 4, "Ruin Bone": 6, "Empty Vial": 1 }, output: "Aeon Lifesteal Elixir" },
  ],
  Protection_Potions: [
    { name: "Minor Protection Potion", level: 14, xp: 60, time: 2500, input: { "Troll Hide": 5, "Big Bones": 8, "Empty Vial": 1 }, output: "Minor Protection Potion" },
    { name: "Protection Potion", level: 30, xp: 130, time: 4250, input: { "Wolf Pelt": 8, "Giant Bone": 6, Ectoplasm: 3, "Empty Vial": 1 }, output: "Protection Potion" },
    { name: "Greater Protection Potion", level: 54, xp: 275, time: 8250, input: { "Green Dragonhide": 4, "Ancient Bone": 5, "Shadow Essence": 3, "Empty Vial": 1 }, output: "Greater Protection Potion" },
    { name: "Supreme Protection Potion", level: 78, xp: 650, time: 13_750, input: { "Frost Dragonhide": 3, "Giant Frost Bone": 8, "Glacial Crystal": 4, "Empty Vial": 1 }, output: "Supreme Protection Potion" },
    { name: "Abyssal Protection Potion", level: 120, xp: 2250, time: 31_000, input: { "Deep Shard": 8, "Deep Crystal": 6, "Abyssal Scale": 6, "Empty Vial": 1 }, output: "Abyssal Protection Potion" },
    { name: "Aeon Protection Potion", level: 130, xp: 3260, time: 36_000, input: { "Relic Shard": 8, "Aeon Crystal": 6, "Aeon Scale": 6, "Empty Vial": 1 }, output: "Aeon Protection Potion" },
  ],
  Gathering_Speed_Potions: [
    { name: "Minor Gathering Potion", level: 6, xp: 38, time: 1750, input: { Logs: 5, "Copper Ore": 3, "Empty Vial": 1 }, output: "Minor Gathering Potion" },
    { name: "Gathering Potion", level: 18, xp: 75, time: 3000, input: { "Birch Logs": 8, "Iron Ore": 5, Bones: 3, "Empty Vial": 1 }, output: "Gathering Potion" },
    { name: "Greater Gathering Potion", level: 42, xp: 195, time: 6500, input: { "Elder Logs": 10, "Titanium Ore": 6, "Void Crystal": 2, "Empty Vial": 1 }, output: "Greater Gathering Potion" },
    { name: "Supreme Gathering Potion", level: 68, xp: 485, time: 11_500, input: { "Frozen Logs": 12, "Glacial Ore": 8, "Glacial Crystal": 3, "Empty Vial": 1 }, output: "Supreme Gathering Potion" },
    { name: "Abyssal Gathering Potion", level: 106, xp: 1750, time: 25_000, input: { "Abyssal Scale": 8, "Deep Shard": 6, "Deep Crystal": 3, "Empty Vial": 1 }, output: "Abyssal Gathering Potion" },
    { name: "Aeon Gathering Potion", level: 121, xp: 2540, time: 29_000, input: { "Aeon Scale": 8, "Relic Shard": 6, "Aeon Crystal": 3, "Empty Vial": 1 }, output: "Aeon Gathering Potion" },
  ],
  Production_Potions: [
    { name: "Minor Production Potion", level: 6, xp: 38, time: 1750, input: { Logs: 5, "Empty Bird Nest": 1, "Empty Vial": 1 }, output: "Minor Production Potion" },
    { name: "Production Potion", level: 18, xp: 75, time: 3000, input: { "Birch Logs": 8, "Empty Bird Nest": 1, Bones: 3, "Empty Vial": 1 }, output: "Production Potion" },
    { name: "Greater Production Potion", level: 42, xp: 195, time: 6500, input: { "Elder Logs": 10, "Empty Bird Nest": 1, "Void Crystal": 2, "Empty Vial": 1 }, output: "Greater Production Potion" },
    { name: "Supreme Production Potion", level: 68, xp: 485, time: 11_500, input: { "Frozen Logs": 12, "Empty Bird Nest": 1, "Glacial Crystal": 3, "Empty Vial": 1 }, output: "Supreme Production Potion" },
    { name: "Abyssal Production Potion", level: 106, xp: 1750, time: 25_000, input: { "Abyssal Driftwood": 8, "Empty Bird Nest": 1, "Deep Crystal": 3, "Empty Vial": 1 }, output: "Abyssal Production Potion" },
    { name: "Aeon Production Potion", level: 121, xp: 2540, time: 29_000, input: { Aeonwood: 8, "Empty Bird Nest": 1, "Aeon Crystal": 3, "Empty Vial": 1 }, output: "Aeon Production Potion" },
  ],
  Gathering_XP_Potions: [
    { name: "Minor Gathering XP Potion", level: 10, xp: 48, time: 2250, input: { Bones: 10, Ectoplasm: 2, "Empty Vial": 1 }, output: "Minor Gathering XP Potion" },
    { name: "Gathering XP Potion", level: 24, xp: 100, time: 3750, input: { "Dragon Bones": 5, "Shadow Essence": 3, "Vital Essence": 4, "Empty Vial": 1 }, output: "Gathering XP Potion" },
    { name: "Greater Gathering XP Potion", level: 50, xp: 245, time: 7250, input: { "Ancient Bone": 8, "Void Crystal": 4, "Eternal Ember": 2, "Empty Vial": 1 }, output: "Greater Gathering XP Potion" },
    { name: "Supreme Gathering XP Potion", level: 75, xp: 605, time: 12_750, input: { "Frost Dragon Bones": 6, "Glacial Crystal": 5, "Frozen Essence": 8, "Empty Vial": 1 }, output: "Supreme Gathering XP Potion" },
    { name: "Abyssal Gathering XP Potion", level: 106, xp: 1750, time: 25_000, input: { "Colossus Bone": 6, "Deep Crystal": 4, "Deep Shard": 5, "Empty Vial": 1 }, output: "Abyssal Gathering XP Potion" },
    { name: "Aeon Gathering XP Potion", level: 121, xp: 2540, time: 29_000, input: { "Wraith Bone": 6, "Aeon Crystal": 4, "Relic Shard": 5, "Empty Vial": 1 }, output: "Aeon Gathering XP Potion" },
  ],
  Combat_XP_Potions: [
    { name: "Minor Combat XP Potion", level: 12, xp: 50, time: 2400, input: { Bones: 12, "Vital Essence": 3, "Empty Vial": 1 }, output: "Minor Combat XP Potion" },
    { name: "Combat XP Potion", level: 26, xp: 105, time: 4000, input: { "Dragon Bones": 6, "Ember Core": 2, Ectoplasm: 4, "Empty Vial": 1 }, output: "Combat XP Potion" },
    { name: "Greater Combat XP Potion", level: 52, xp: 255, time: 7500, input: { "Ancient Bone": 9, "Void Crystal": 5, "Molten Core": 2, "Empty Vial": 1 }, output: "Greater Combat XP Potion" },
    { name: "Supreme Combat XP Potion", level: 77, xp: 620, time: 13_000, input: { "Frost Dragon Bones": 7, "Glacial Crystal": 6, "Frozen Essence": 9, "Empty Vial": 1 }, output: "Supreme Combat XP Potion" },
    { name: "Abyssal Combat XP Potion", level: 107, xp: 1800, time: 25_500, input: { "Colossus Bone": 8, "Deep Crystal": 4, "Abyssal Bone": 5, "Empty Vial": 1 }, output: "Abyssal Combat XP Potion" },
    { name: "Aeon Combat XP Potion", level: 122, xp: 2610, time: 29_500, input: { "Wraith Bone": 8, "Aeon Crystal": 4, "Ruin Bone": 5, "Empty Vial": 1 }, output: "Aeon Combat XP Potion" },
  ],
  Fortune_Potions: [
    { name: "Minor Fortune Potion", level: 16, xp: 65, time: 2600, input: { "Gold Nugget": 10, "Ember Core": 2, "Empty Vial": 1 }, output: "Minor Fortune Potion" },
    { name: "Fortune Potion", level: 38, xp: 170, time: 4750, input: { "Gold Nugget": 20, "Void Crystal": 3, "Shadow Essence": 2, "Empty Vial": 1 }, output: "Fortune Potion" },
    { name: "Greater Fortune Potion", level: 65, xp: 420, time: 9500, input: { "Gold Nugget": 35, "Eternal Ember": 3, "Molten Core": 2, "Empty Vial": 1 }, output: "Greater Fortune Potion" },
    { name: "Supreme Fortune Potion", level: 90, xp: 1000, time: 16_500, input: { "Gold Nugget": 50, "Glacial Crystal": 5, "Frozen Essence": 6, "Empty Vial": 1 }, output: "Supreme Fortune Potion" },
    { name: "Abyssal Fortune Potion", level: 109, xp: 1900, time: 26_500, input: { "Gold Nugget": 80, "Deep Crystal": 6, "Deep Shard": 8, "Empty Vial": 1 }, output: "Abyssal Fortune Potion" },
    { name: "Aeon Fortune Potion", level: 124, xp: 2760, time: 30_500, input: { "Gold Nugget": 100, "Aeon Crystal": 6, "Relic Shard": 8, "Empty Vial": 1 }, output: "Aeon Fortune Potion" },
  ],
} satisfies Record<string, readonly RecipeRow[]>;

/**
 * Built once when the module loads, after the table that it reads, so each later question is a
 * single lookup and not a search through the sections. It holds recipe names, not outputs or
 * section keys: "Attack Potion (Venom)" is found although no item of that name is made, while
 * "Attack_Potions" is not. Names have to match exactly, including capitals. A name used twice
 * would collapse into one entry here without an error, so recipes that share an output need names
 * of their own.
 */
const names: ReadonlySet<string> = new Set(
  Object.values(ALCHEMY)
    .flat()
    .map((recipe) => recipe.name),
);

/** Potions are started as crafts are; what the recipe is tells the skill. */
export const isAlchemyRecipe = (name: string): boolean => names.has(name);
