/*
 * Holds the fixed tables from which a quest takes its name, its goal and its amount. A reader goes
 * from a pool key to its pool, from a rank to the list for that rank, and from a place in that
 * list to one entry with its range. Most pools state the kind of goal once, and their entries name
 * only an item or a thieving target; combat and boss_hunt carry a complete objective in each entry
 * instead. No code runs here beyond building these constants, so the rules that the types cannot
 * express must be kept by hand when an entry is edited.
 */
import type { ItemName } from "./items";
import type { QuestRank, Task } from "./quests";
import type { ThievingTargetName } from "./thieving";

/** The least and the most that a quest asks for. */
type Range = readonly [min: number, max: number];

/** What the quests of one kind can ask for. */
export type QuestPool = {
  /**
   * Titles belong to the whole pool and are tied to neither a rank nor an entry, so each one has
   * to fit whatever the pool can ask for, from its lowest rank up to SS. The lists differ in
   * length: combat has eight, boss_hunt six and the others five, so code that picks a title must
   * use the length of the list at hand. The type would also accept an empty list, where no place
   * holds a title, so keep at least one.
   */
  names: readonly string[];
  /** Factor on the amounts of weekly quests; `WEEKLY_MULT` when missing. */
  weeklyMult?: number;
} & (
  | {
      /**
       * One kind covers every entry of the pool, as the entries hold only an item and a range;
       * whoever builds the goal has to take the kind from here. It also tells the two shapes
       * apart. The other shape declares `type?: never`, so `type` can be read on any pool, and a
       * check for undefined narrows it: with a kind, entries have `item`; without one, as in
       * combat, they have `objective`. A pool therefore cannot mix both sorts of entry.
       */
      type: "gather" | "craft" | "bury" | "thieve";
      /**
       * Ranks may be missing, so a lookup can give undefined: smelting has no E and boss_hunt
       * starts at C. The type lets any item or thieving target stand under any kind, so "Peasant"
       * in a "gather" pool would compile; matching them is up to the editor. Nor does the type
       * check that the minimum is below the maximum. An item does not identify an entry, since
       * Coal stands under mining D with 1180 to 1965 and under mining C with 1570 to 2620; rank
       * and place are needed as well.
       */
      ranks: Readonly<Partial<Record<QuestRank, readonly { item: ItemName | ThievingTargetName; qty: Range }[]>>>;
    }
  | { type?: never; ranks: Readonly<Partial<Record<QuestRank, readonly { objective: Task; qty: Range }[]>>> }
);

/**
 * Applies only to pools that leave out `weeklyMult`: mining, woodcutting, fishing, cooking,
 * divinity and arcane_arts. Coal at mining C, with a range of 1570 to 2620, thus becomes 7850 to
 * 13,100 for a week. The other seven pools write their own 5, which equals this value now but does
 * not follow it. Raising this to 6 would lift mining and leave smelting at 5, so a change meant
 * for all weekly quests has to touch those pools too.
 */
export const WEEKLY_MULT = 5;

/**
 * The order of this union has no effect, unlike that of the lists in the tables. A new key makes
 * the compiler demand a pool in `QUEST_SKILL_POOLS`, but nothing more: `DAILY_RANK_SKILLS` and
 * `DAILY_MATERIAL_POOLS` still compile without it. When adding the key to a daily list, do so only
 * for ranks that its pool has, as the compiler does not compare the two. The present tables agree:
 * boss_hunt has no E or D entries and is listed from C on, while smelting is listed from D on.
 */
export type PoolKey =
  | "mining"
  | "woodcutting"
  | "fishing"
  | "cooking"
  | "smelting"
  | "smithing"
  | "fletching"
  | "divinity"
  | "arcane_arts"
  | "alchemy"
  | "thieving"
  | "combat"
  | "boss_hunt";

/**
 * Quests are drawn by position, the same for all players of a day: every entry, its place and the length of each list
 * decide what everybody gets. That one entry stands twice is no slip.
 */
// biome-ignore format: one rank a line
export const QUEST_SKILL_POOLS: Readonly<Record<PoolKey, QuestPool>> = {
  mining: {
    names: ["Ore Rush", "Deep Vein", "Rock Hound", "Vein Seeker", "Cave Miner"],
    type: "gather",
    ranks: {
      E: [{ item: "Copper Ore", qty: [900, 1500] }],
      D: [{ item: "Iron Ore", qty: [970, 1620] }, { item: "Coal", qty: [1180, 1965] }],
      C: [{ item: "Coal", qty: [1570, 2620] }, { item: "Cobalt Ore", qty: [1510, 2520] }],
      B: [{ item: "Cobalt Ore", qty: [1890, 3150] }, { item: "Titanium Ore", qty: [2160, 3600] }],
      A: [{ item: "Titanium Ore", qty: [3020, 5040] }, { item: "Mythril Ore", qty: [3240, 5400] }],
      S: [{ item: "Mythril Ore", qty: [3700, 6170] }, { item: "Glacial Ore", qty: [3450, 5760] }],
      SS: [{ item: "Glacial Ore", qty: [4320, 7200] }, { item: "Abyssalite Ore", qty: [5400, 9000] }],
    },
  },
  woodcutting: {
    names: ["Lumber Run", "Tree Feller", "Log Haul", "Forest Work", "Woodsman"],
    type: "gather",
    ranks: {
      E: [{ item: "Logs", qty: [900, 1500] }],
      D: [{ item: "Birch Logs", qty: [970, 1620] }, { item: "Logs", qty: [1350, 2250] }],
      C: [{ item: "Aspen Logs", qty: [1330, 2215] }, { item: "Redwood Logs", qty: [1420, 2370] }],
      B: [{ item: "Redwood Logs", qty: [1780, 2965] }, { item: "Ebony Logs", qty: [1800, 3000] }],
      A: [{ item: "Ebony Logs", qty: [2520, 4200] }, { item: "Elder Logs", qty: [3240, 5400] }],
      S: [{ item: "Elder Logs", qty: [3700, 6170] }, { item: "Frozen Logs", qty: [3450, 5760] }],
      SS: [{ item: "Frozen Logs", qty: [4320, 7200] }, { item: "Abyssal Driftwood", qty: [5400, 9000] }],
    },
  },
  fishing: {
    names: ["Fisherman's Haul", "Deep Water Pull", "The Big Catch", "River Run", "Net Full"],
    type: "gather",
    ranks: {
      E: [{ item: "Raw Minnow", qty: [1290, 2150] }, { item: "Raw Perch", qty: [1180, 1965] }],
      D: [{ item: "Raw Perch", qty: [1770, 2945] }, { item: "Raw Carp", qty: [2720, 4540] }],
      C: [{ item: "Raw Salmon", qty: [3080, 5140] }, { item: "Raw Carp", qty: [3630, 6050] }, { item: "Raw Pike", qty: [2780, 4630] }],
      B: [{ item: "Raw Eel", qty: [3750, 6255] }, { item: "Raw Barracuda", qty: [4370, 7280] }],
      A: [{ item: "Raw Sea Snake", qty: [10_010, 16_700] }, { item: "Raw Anglerfish", qty: [11_350, 18_920] }],
      S: [{ item: "Raw Frozen Tuna", qty: [10_010, 16_685] }, { item: "Raw Octopus", qty: [10_385, 17_310] }],
      SS: [{ item: "Raw Deepfin Meat", qty: [10_080, 16_805] }, { item: "Raw Razorjaw Meat", qty: [8895, 14_830] }, { item: "Raw Abyssal Angler", qty: [7560, 12_600] }],
    },
  },
  cooking: {
    names: ["Camp Cook", "Iron Stomach", "Grill Master", "The Feast", "Hearth Fire"],
    type: "craft",
    ranks: {
      E: [{ item: "Cooked Minnow", qty: [5400, 9000] }, { item: "Cooked Perch", qty: [4600, 7660] }, { item: "Cooked Carp", qty: [4320, 7200] }, { item: "Cooked Chicken", qty: [4800, 8000] }],
      D: [{ item: "Cooked Perch", qty: [6900, 11_490] }, { item: "Cooked Salmon", qty: [6750, 11_250] }, { item: "Cooked Carp", qty: [6480, 10_800] }],
      C: [{ item: "Cooked Salmon", qty: [9000, 15_000] }, { item: "Cooked Carp", qty: [8640, 14_400] }, { item: "Cooked Pike", qty: [7855, 13_090] }, { item: "Cooked Scorpion Meat", qty: [8150, 13_585] }],
      B: [{ item: "Cooked Eel", qty: [7940, 13_235] }, { item: "Cooked Barracuda", qty: [8060, 13_435] }, { item: "Cooked Young Dragon Meat", qty: [8570, 14_285] }, { item: "Cooked Small Dragon Meat", qty: [7500, 12_500] }],
      A: [{ item: "Cooked Sea Snake", qty: [13_745, 22_910] }, { item: "Cooked Anglerfish", qty: [13_745, 22_910] }, { item: "Cooked Dragon Meat", qty: [13_035, 21_725] }],
      S: [{ item: "Cooked Frozen Tuna", qty: [9600, 16_000] }, { item: "Cooked Octopus", qty: [13_090, 21_820] }, { item: "Cooked Anglerfish", qty: [15_710, 26_180] }, { item: "Cooked Frost Dragon Meat", qty: [10_165, 16_940] }],
      SS: [{ item: "Cooked Deepfin", qty: [10_285, 17_145] }, { item: "Cooked Razorjaw", qty: [9390, 15_655] }, { item: "Cooked Abyssal Angler", qty: [8310, 13_845] }],
    },
  },
  smelting: {
    names: ["The Foundry", "Bar Run", "Forge Heat", "Smelter", "Furnace Work"],
    type: "craft",
    weeklyMult: 5,
    ranks: {
      D: [{ item: "Iron Bar", qty: [1210, 2015] }, { item: "Iron Bar", qty: [1000, 1660] }],
      C: [{ item: "Steel Bar", qty: [1170, 1955] }, { item: "Iron Bar", qty: [1610, 2685] }],
      B: [{ item: "Cobalt Bar", qty: [1010, 1680] }, { item: "Steel Bar", qty: [1465, 2440] }],
      A: [{ item: "Titanium Bar", qty: [1025, 1710] }, { item: "Mythril Bar", qty: [625, 1045] }],
      S: [{ item: "Mythril Bar", qty: [715, 1195] }, { item: "Glacial Bar", qty: [460, 770] }],
      SS: [{ item: "Glacial Bar", qty: [575, 960] }, { item: "Abyssalite Bar", qty: [430, 720] }],
    },
  },
  smithing: {
    names: ["Forge Work", "Iron Will", "Hammerfall", "The Smith", "Steel Drive"],
    type: "craft",
    weeklyMult: 5,
    ranks: {
      E: [{ item: "Copper Sword", qty: [430, 720] }, { item: "Copper Helm", qty: [480, 800] }, { item: "Copper Shield", qty: [360, 600] }, { item: "Copper Blade", qty: [360, 600] }, { item: "Copper Legs", qty: [330, 555] }],
      D: [{ item: "Iron Sword", qty: [460, 770] }, { item: "Iron Helm", qty: [540, 900] }, { item: "Iron Shield", qty: [405, 675] }, { item: "Iron Blade", qty: [380, 635] }, { item: "Iron Greatsword", qty: [295, 490] }],
      C: [{ item: "Iron Sword", qty: [615, 1030] }, { item: "Steel Sword", qty: [430, 720] }, { item: "Steel Blade", qty: [360, 600] }, { item: "Steel Helm", qty: [510, 845] }, { item: "Steel Plate", qty: [270, 450] }],
      B: [{ item: "Cobalt Sword", qty: [415, 690] }, { item: "Cobalt Helm", qty: [490, 820] }, { item: "Cobalt Plate", qty: [270, 450] }, { item: "Cobalt Blade", qty: [360, 600] }, { item: "Cobalt Greatsword", qty: [270, 450] }, { item: "Cobalt Legs", qty: [360, 600] }],
      A: [{ item: "Titanium Sword", qty: [470, 790] }, { item: "Titanium Plate", qty: [300, 505] }, { item: "Titanium Greatsword", qty: [300, 505] }, { item: "Titanium Blade", qty: [400, 665] }, { item: "Titanium Helm", qty: [540, 900] }, { item: "Titanium Legs", qty: [400, 665] }, { item: "Titanium Shield", qty: [420, 700] }],
      S: [{ item: "Mythril Sword", qty: [390, 655] }, { item: "Mythril Plate", qty: [245, 410] }, { item: "Mythril Greatsword", qty: [245, 410] }, { item: "Frost Sword", qty: [270, 450] }, { item: "Frost Helm", qty: [310, 515] }, { item: "Mythril Blade", qty: [330, 555] }, { item: "Frost Blade", qty: [225, 380] }, { item: "Frost Legs", qty: [225, 380] }],
      SS: [{ item: "Frost Greatsword", qty: [215, 360] }, { item: "Frost Plate", qty: [215, 360] }, { item: "Abyssal Sword", qty: [245, 410] }, { item: "Abyssal Greatsword", qty: [160, 265] }, { item: "Abyssal Plate", qty: [160, 265] }, { item: "Abyssal Blade", qty: [210, 345] }, { item: "Abyssal Helm", qty: [285, 475] }, { item: "Abyssal Shield", qty: [230, 385] }, { item: "Abyssal Legs", qty: [210, 345] }],
    },
  },
  fletching: {
    names: ["The Fletcher", "Bowyer", "Arrow Run", "Quiver Full", "Shaft Work"],
    type: "craft",
    weeklyMult: 5,
    ranks: {
      D: [{ item: "Short Bow", qty: [405, 675] }, { item: "Birch Bow", qty: [295, 490] }],
      C: [{ item: "Birch Bow", qty: [395, 655] }, { item: "Aspen Bow", qty: [360, 600] }],
      B: [{ item: "Aspen Bow", qty: [450, 750] }, { item: "Redwood Bow", qty: [360, 600] }],
      A: [{ item: "Elder Bow", qty: [260, 435] }, { item: "Ebony Bow", qty: [400, 665] }],
      S: [{ item: "Frozen Bow", qty: [195, 330] }, { item: "Tidalscale Crossbow", qty: [125, 210] }, { item: "Tidalscale Hat", qty: [150, 255] }, { item: "Tidalscale Boots", qty: [170, 290] }, { item: "Tidalscale Gloves", qty: [240, 400] }],
      SS: [{ item: "Tidalscale Crossbow", qty: [160, 265] }, { item: "Tidalscale Tunic", qty: [110, 180] }, { item: "Tidalscale Pants", qty: [140, 230] }, { item: "Tidalscale Cape", qty: [210, 345] }, { item: "Tidalscale Amulet", qty: [235, 390] }, { item: "Tidalscale Gloves", qty: [300, 500] }, { item: "Tidalscale Ring", qty: [255, 430] }],
    },
  },
  divinity: {
    names: ["Bone Keeper", "Piety", "Altar Work", "Sacred Rite", "Offering"],
    type: "bury",
    ranks: {
      E: [{ item: "Bones", qty: [865, 1440] }, { item: "Big Bones", qty: [720, 1200] }],
      D: [{ item: "Big Bones", qty: [1080, 1800] }, { item: "Mossy Bones", qty: [1015, 1690] }],
      C: [{ item: "Ancient Bone", qty: [1080, 1800] }, { item: "Mossy Bones", qty: [1350, 2250] }],
      B: [{ item: "Dragon Bones", qty: [1200, 2000] }, { item: "Hellfire Bone", qty: [1290, 2145] }],
      A: [{ item: "Frost Bone", qty: [1575, 2625] }, { item: "Frost Dragon Bones", qty: [1375, 2290] }],
      S: [{ item: "Abyssal Bone", qty: [1440, 2400] }, { item: "Colossus Bone", qty: [1330, 2215] }],
      SS: [{ item: "Colossus Bone", qty: [1660, 2770] }, { item: "Abyssal Bone", qty: [1800, 3000] }],
    },
  },
  arcane_arts: {
    names: ["Arcane Practice", "Spell Weave", "Glyph Work", "Magic Surge", "Power Channel"],
    type: "craft",
    ranks: {
      D: [{ item: "Spark", qty: [13_845, 23_080] }, { item: "Fire Bolt", qty: [10_385, 17_310] }, { item: "Ice Shard", qty: [9445, 15_745] }, { item: "Lightning Strike", qty: [8310, 13_845] }],
      C: [{ item: "Flame Wave", qty: [9230, 15_385] }, { item: "Frost Nova", qty: [7910, 13_190] }, { item: "Chain Lightning", qty: [6910, 11_520] }, { item: "Inferno", qty: [6145, 10_240] }, { item: "Blizzard", qty: [5530, 9220] }],
      B: [{ item: "Thunder Storm", qty: [6285, 10_480] }, { item: "Pyroclasm", qty: [4610, 7685] }, { item: "Meteor", qty: [5765, 9605] }, { item: "Glacial Spike", qty: [5320, 8865] }, { item: "Arc Surge", qty: [4940, 8235] }],
      A: [{ item: "Lesser Imbued Glyph", qty: [25_200, 42_000] }, { item: "Greater Imbued Glyph", qty: [15_120, 25_200] }, { item: "Frozen Orb", qty: [6050, 10_080] }, { item: "Plasma Bolt", qty: [5695, 9490] }, { item: "Flame Tempest", qty: [5380, 8965] }],
      S: [{ item: "Major Imbued Glyph", qty: [13_290, 22_155] }, { item: "Superior Imbued Glyph", qty: [10_800, 18_000] }, { item: "Frostweave Hood", qty: [205, 345] }, { item: "Frostweave Boots", qty: [210, 350] }, { item: "Frostweave Robe", qty: [165, 275] }, { item: "Frostweave Staff", qty: [190, 320] }, { item: "Glacial Fury", qty: [5030, 8385] }],
      SS: [{ item: "Abyssal Imbued Glyph", qty: [9820, 16_365] }, { item: "Tidal Imbued Glyph", qty: [7200, 12_000] }, { item: "Abyssweave Robe", qty: [155, 260] }, { item: "Abyssweave Staff", qty: [180, 300] }, { item: "Abyssweave Cape", qty: [210, 345] }, { item: "Abyssweave Hood", qty: [190, 315] }, { item: "Abyssweave Pants", qty: [175, 290] }, { item: "Soul Rend", qty: [4070, 6780] }],
    },
  },
  alchemy: {
    names: ["The Alchemist", "Potion Brew", "Elixir Craft", "Flask Run", "Brew Master"],
    type: "craft",
    weeklyMult: 5,
    ranks: {
      D: [{ item: "Minor Attack Potion", qty: [2160, 3600] }, { item: "Minor Strength Potion", qty: [1850, 3085] }, { item: "Minor Defense Potion", qty: [1620, 2700] }, { item: "Minor Ranging Potion", qty: [1440, 2400] }, { item: "Minor Magic Potion", qty: [1295, 2160] }],
      C: [{ item: "Attack Potion", qty: [1440, 2400] }, { item: "Defense Potion", qty: [1080, 1800] }, { item: "Minor Ranging Potion", qty: [1920, 3200] }, { item: "Strength Potion", qty: [1235, 2055] }, { item: "Ranging Potion", qty: [960, 1600] }],
      B: [{ item: "Greater Attack Potion", qty: [900, 1500] }, { item: "Greater Strength Potion", qty: [770, 1285] }, { item: "Greater Defense Potion", qty: [720, 1200] }, { item: "Greater Ranging Potion", qty: [675, 1125] }, { item: "Greater Magic Potion", qty: [600, 1000] }, { item: "Greater Lifesteal Elixir", qty: [540, 900] }],
      A: [{ item: "Supreme Attack Potion", qty: [685, 1145] }, { item: "Supreme Ranging Potion", qty: [540, 900] }, { item: "Supreme Magic Potion", qty: [505, 840] }, { item: "Supreme Strength Potion", qty: [630, 1050] }, { item: "Supreme Defense Potion", qty: [580, 970] }, { item: "Supreme Lifesteal Elixir", qty: [490, 815] }, { item: "Supreme Protection Potion", qty: [550, 915] }],
      S: [{ item: "Frost Attack Potion", qty: [540, 900] }, { item: "Frost Defense Potion", qty: [495, 825] }, { item: "Abyssal Attack Potion", qty: [385, 640] }, { item: "Supreme Fortune Potion", qty: [525, 875] }, { item: "Abyssal Strength Potion", qty: [360, 600] }],
      SS: [{ item: "Abyssal Attack Potion", qty: [480, 800] }, { item: "Abyssal Defense Potion", qty: [425, 705] }, { item: "Abyssal Strength Potion", qty: [450, 750] }, { item: "Abyssal Ranging Potion", qty: [400, 665] }, { item: "Abyssal Magic Potion", qty: [380, 630] }, { item: "Abyssal Lifesteal Elixir", qty: [415, 690] }, { item: "Abyssal Protection Potion", qty: [350, 580] }, { item: "Abyssal Fortune Potion", qty: [410, 680] }],
    },
  },
  thieving: {
    names: ["Five-Finger Discount", "Light Fingers", "Shadow Work", "The Lift", "Quick Hands"],
    type: "thieve",
    weeklyMult: 5,
    ranks: {
      D: [{ item: "Peasant", qty: [920, 1530] }, { item: "Farmer", qty: [950, 1585] }],
      C: [{ item: "Merchant", qty: [1310, 2185] }, { item: "Guard", qty: [1360, 2270] }, { item: "Blacksmith", qty: [1410, 2355] }],
      B: [{ item: "Nobleman", qty: [1835, 3060] }, { item: "Merchant Lord", qty: [1995, 3325] }, { item: "Knight", qty: [1630, 2720] }, { item: "Royal Guard", qty: [1780, 2965] }],
      A: [{ item: "Crime Lord", qty: [3380, 5640] }, { item: "Dark Merchant", qty: [3570, 5950] }, { item: "Shadow Broker", qty: [3780, 6300] }, { item: "Corrupt Official", qty: [2610, 4350] }, { item: "Sorcerer", qty: [2740, 4565] }, { item: "Arcane Scholar", qty: [3425, 5710] }],
      S: [{ item: "Frost Merchant", qty: [6120, 10_200] }, { item: "Glacial Tyrant", qty: [6680, 11_130] }, { item: "Ancient Lich", qty: [7000, 11_660] }, { item: "Shadow Warlord", qty: [4175, 6960] }, { item: "Void Baron", qty: [4475, 7455] }, { item: "Lava Lord", qty: [4820, 8030] }],
      SS: [{ item: "Void Phantom", qty: [10_525, 17_545] }, { item: "Eternal Emperor", qty: [11_400, 19_010] }, { item: "Abyssal Sovereign", qty: [10_055, 16_760] }, { item: "Abyssal Warlord", qty: [8640, 14_400] }, { item: "Drowned Overlord", qty: [7130, 11_890] }],
    },
  },
  combat: {
    names: ["Skirmish", "The Hunt", "Beast Patrol", "The Sweep", "War Path", "Bounty Hunt", "Field Orders", "Crusade"],
    weeklyMult: 5,
    ranks: {
      E: [{ objective: { type: "kill_zone", zone: "meadow" }, qty: [360, 600] }, { objective: { type: "kill_any" }, qty: [360, 600] }],
      D: [{ objective: { type: "kill_zone", zone: "forest" }, qty: [490, 810] }, { objective: { type: "kill_zone", zone: "meadow" }, qty: [490, 810] }],
      C: [{ objective: { type: "kill_zone", zone: "dungeon" }, qty: [580, 960] }, { objective: { type: "kill_zone", zone: "forest" }, qty: [580, 960] }],
      B: [{ objective: { type: "kill_zone", zone: "shadowlands" }, qty: [630, 1050] }, { objective: { type: "kill_zone", zone: "dungeon" }, qty: [630, 1050] }],
      A: [{ objective: { type: "kill_zone", zone: "volcano" }, qty: [760, 1260] }, { objective: { type: "kill_zone", zone: "shadowlands" }, qty: [760, 1260] }],
      S: [{ objective: { type: "kill_zone", zone: "frostlands" }, qty: [720, 1200] }, { objective: { type: "kill_zone", zone: "abyssal" }, qty: [720, 1200] }],
      SS: [{ objective: { type: "kill_zone", zone: "abyssal" }, qty: [750, 1250] }],
    },
  },
  boss_hunt: {
    names: ["Boss Hunter", "Champion's Trial", "Titan Fall", "Beast Breaker", "Warden's Call", "Apex Hunt"],
    weeklyMult: 5,
    ranks: {
      C: [{ objective: { type: "boss_kill", target: "meadow_boss" }, qty: [580, 960] }, { objective: { type: "boss_kill", target: "forest_boss" }, qty: [580, 960] }],
      B: [{ objective: { type: "boss_kill", target: "dungeon_boss" }, qty: [630, 1050] }, { objective: { type: "boss_kill", target: "shadow_boss" }, qty: [630, 1050] }],
      A: [{ objective: { type: "boss_kill", target: "volcano_boss" }, qty: [760, 1260] }, { objective: { type: "boss_kill", target: "frost_boss" }, qty: [760, 1260] }],
      S: [{ objective: { type: "boss_kill", target: "frost_boss" }, qty: [720, 1200] }, { objective: { type: "boss_kill", target: "abyssal_boss" }, qty: [720, 1200] }],
      SS: [{ objective: { type: "boss_kill", target: "abyssal_boss" }, qty: [750, 1250] }],
    },
  },
};
