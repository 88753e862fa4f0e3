/** Items that are known by their names alone: what is gathered, dropped, refined and used up. */
export type MaterialName = Log | Ore | Bar | Gem | Glyph | Bone | Textile | Essence | RawFood | Find;

/**
 * The last two names do not end in "Logs", so a test on the ending would miss "Abyssal Driftwood"
 * and "Aeonwood". These groups exist only for the compiler: they merge into one flat union, and at
 * run time nothing is left that tells a log from an ore.
 */
type Log =
  | "Logs"
  | "Birch Logs"
  | "Aspen Logs"
  | "Redwood Logs"
  | "Ebony Logs"
  | "Elder Logs"
  | "Frozen Logs"
  | "Abyssal Driftwood"
  | "Aeonwood";

/**
 * Nine of the twelve end in "Ore"; "Glyphstone", "Coal" and "Gold Nugget" do not, so membership
 * cannot be told from the name.
 */
type Ore =
  | "Copper Ore"
  | "Glyphstone"
  | "Iron Ore"
  | "Coal"
  | "Gold Nugget"
  | "Cobalt Ore"
  | "Titanium Ore"
  | "Mythril Ore"
  | "Glacial Ore"
  | "Abyssalite Ore"
  | "Aeonite Ore"
  | "Shadowsteel Ore";

/**
 * Swapping "Bar" for "Ore" gives an existing ore for nine of these. "Steel Bar" is the exception,
 * as there is no "Steel Ore", and "Gold Nugget" has no bar in return.
 */
type Bar =
  | "Copper Bar"
  | "Iron Bar"
  | "Steel Bar"
  | "Cobalt Bar"
  | "Titanium Bar"
  | "Mythril Bar"
  | "Shadowsteel Bar"
  | "Glacial Bar"
  | "Abyssalite Bar"
  | "Aeonite Bar";

/**
 * All seven have a worth in SELL_SET. That table is keyed by plain strings, so the compiler will
 * not ask for an entry there when a gem is added here.
 */
type Gem = "Amethyst" | "Topaz" | "Pearl" | "Ruby" | "Sapphire" | "Emerald" | "Diamond";

/**
 * The plain "Imbued Glyph" is the ending of the other eight names, so compare whole names: a
 * search for that text inside a name matches all nine.
 */
type Glyph =
  | "Minor Imbued Glyph"
  | "Lesser Imbued Glyph"
  | "Imbued Glyph"
  | "Greater Imbued Glyph"
  | "Major Imbued Glyph"
  | "Superior Imbued Glyph"
  | "Abyssal Imbued Glyph"
  | "Tidal Imbued Glyph"
  | "Aeon Imbued Glyph";

/**
 * Singular and plural are part of the name: "Giant Bone" but "Big Bones", and the compiler rejects
 * "Giant Bones". "Dragon Bones" is an item of its own and also the ending of three others, so
 * match the whole name here too.
 */
type Bone =
  | "Bones"
  | "Big Bones"
  | "Mossy Bones"
  | "Young Dragon Bones"
  | "Giant Bone"
  | "Small Dragon Bones"
  | "Ancient Bone"
  | "Hellfire Bone"
  | "Dragon Bones"
  | "Frost Bone"
  | "Giant Frost Bone"
  | "Frost Dragon Bones"
  | "Abyssal Bone"
  | "Colossus Bone"
  | "Ruin Bone"
  | "Wraith Bone";

/**
 * The order within a union means nothing. "Aeon Scale" stands before "Abyssal Scale" here, while
 * SELL_TIER_SETS, where order does count, puts it after as the one worth more. Do not build a
 * ranking from this list.
 */
type Textile =
  | "Arrow Shafts"
  | "Bowstring"
  | "Aeon Scale"
  | "Abyssal Scale"
  | "Leather"
  | "Cloth"
  | "Wolf Pelt"
  | "Reinforced Leather"
  | "Green Dragonhide"
  | "Blue Dragonhide"
  | "Red Dragonhide"
  | "Black Dragonhide"
  | "Frost Dragonhide"
  | "Troll Hide"
  | "Frozen Pelt"
  | "Hide"
  | "Feathers"
  | "Empty Vial"
  | "Rat Tail";

/**
 * The four crystals and two shards are also ranked in SELL_TIER_SETS, in another order than here,
 * and "Empty Bird Nest" has its worth in SELL_SET. Both refer to them by plain strings, so a name
 * changed here has to be changed there by hand.
 */
type Essence =
  | "Deep Crystal"
  | "Aeon Crystal"
  | "Void Crystal"
  | "Glacial Crystal"
  | "Deep Shard"
  | "Relic Shard"
  | "Wraith Essence"
  | "Shadow Essence"
  | "Eternal Ember"
  | "Molten Core"
  | "Phoenix Feather"
  | "Frozen Essence"
  | "Ancient Seed"
  | "Vital Essence"
  | "Ectoplasm"
  | "Demon Ash"
  | "Glacial Core"
  | "Rotten Flesh"
  | "Ember Core"
  | "Venom"
  | "Frozen Core"
  | "Empty Bird Nest";

/**
 * The prefix belongs to the name and keeps a food apart from its source: "Raw Abyssal Angler" is
 * an item, "Abyssal Angler" a monster. Cooked dishes are not in this union; the cooking recipes
 * build their names as "Cooked " and the name of the dish.
 */
type RawFood =
  | "Raw Minnow"
  | "Raw Perch"
  | "Raw Salmon"
  | "Raw Carp"
  | "Raw Pike"
  | "Raw Eel"
  | "Raw Barracuda"
  | "Raw Sea Snake"
  | "Raw Anglerfish"
  | "Raw Octopus"
  | "Raw Frozen Tuna"
  | "Raw Deepfin Meat"
  | "Raw Razorjaw Meat"
  | "Raw Abyssal Angler"
  | "Raw Relicfin"
  | "Raw Gravemaw"
  | "Raw Chicken"
  | "Raw Scorpion Meat"
  | "Raw Young Dragon Meat"
  | "Raw Small Dragon Meat"
  | "Raw Dragon Meat"
  | "Raw Frost Dragon Meat";

/**
 * The length of time is part of the name, so the whistles for 1 day and for 7 days are separate
 * items, and nothing here holds the time as a number.
 */
type Find =
  | "Tome of Abyssal Knowledge"
  | "Pet Whistle (1 day)"
  | "Pet Whistle (7 days)"
  | "Tome of the Ancients"
  | "Knight's Tome"
  | "Skilling Pet Whistle (1 day)"
  | "Skilling Pet Whistle (7 days)"
  | "Halloween Candy";
