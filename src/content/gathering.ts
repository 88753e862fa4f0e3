/*
 * Lists what each gathering skill can yield, one row a node, with the level, xp, time and item of
 * a single action. The satisfies clause checks the items of the rows against ItemName, while the
 * declared type of the table gives readers plain strings. Both of them demand a list for every
 * GatheringSkill. The fishing rows also feed the adventure log's order: a fish's position becomes
 * its rank, so moving or inserting one shifts the ranks after it.
 */
import type { GatheringSkill } from "../core/types";
import type { ItemName } from "./items";

/**
 * Item defaults to string for code that reads the table; the table's own check narrows it to
 * ItemName, so a misspelt item fails to compile.
 */
export interface GatheringNode<Item extends string = string> {
  /**
   * For fish this also builds the cooked item's key in the log order, as in "Cooked Minnow". The
   * raw key comes from the item instead, since the two can differ: Deepfin yields "Raw Deepfin
   * Meat".
   */
  name: string;
  /**
   * Every skill begins with a node at level 1, and no two nodes of a skill share a level.
   * Appending a higher node raises the skill's top, now 122, 122 and 128.
   */
  level: number;
  /**
   * For one action, and often a fraction. Judge balance by xp over time: a Tree gives 7.6 in 2.4
   * seconds, about 3.2 a second, and a Birch Tree 18 in 5, so 3.6. That rate rises with each node,
   * though xp alone doesn't: Glyphstone gives 1.3 after Copper's 5.6, but in 500 milliseconds.
   */
  xp: number;
  /** Milliseconds of one action with the first tool. */
  time: number;
  /** One of it for each action. */
  item: Item;
}

/** What can be gathered, in rising level; the last node's level is the skill's top. */
// biome-ignore format: one row a line
export const GATHERING: Readonly<Record<GatheringSkill, readonly GatheringNode[]>> = {
  woodcutting: [
    { name: "Tree", level: 1, xp: 7.6, time: 2400, item: "Logs" },
    { name: "Birch Tree", level: 15, xp: 18, time: 5000, item: "Birch Logs" },
    { name: "Aspen Tree", level: 30, xp: 26.2, time: 6500, item: "Aspen Logs" },
    { name: "Redwood Tree", level: 40, xp: 47.8, time: 8500, item: "Redwood Logs" },
    { name: "Ebony Tree", level: 50, xp: 73, time: 12_000, item: "Ebony Logs" },
    { name: "Elder Tree", level: 70, xp: 108.5, time: 14_000, item: "Elder Logs" },
    { name: "Frozen Tree", level: 80, xp: 256, time: 20_000, item: "Frozen Logs" },
    { name: "Abyssal Grove", level: 100, xp: 380, time: 28_000, item: "Abyssal Driftwood" },
    { name: "Sunken Grove", level: 122, xp: 550, time: 34_000, item: "Aeonwood" },
  ],
  mining: [
    { name: "Copper Vein", level: 1, xp: 5.6, time: 2400, item: "Copper Ore" },
    { name: "Glyphstone Vein", level: 5, xp: 1.3, time: 500, item: "Glyphstone" },
    { name: "Iron Vein", level: 15, xp: 15, time: 5000, item: "Iron Ore" },
    { name: "Coal Vein", level: 20, xp: 18.3, time: 5500, item: "Coal" },
    { name: "Gold Vein", level: 30, xp: 25.2, time: 6500, item: "Gold Nugget" },
    { name: "Cobalt Vein", level: 40, xp: 47.8, time: 8000, item: "Cobalt Ore" },
    { name: "Titanium Vein", level: 50, xp: 73, time: 10_000, item: "Titanium Ore" },
    { name: "Mythril Vein", level: 70, xp: 108.5, time: 14_000, item: "Mythril Ore" },
    { name: "Glacial Vein", level: 80, xp: 256, time: 20_000, item: "Glacial Ore" },
    { name: "Abyssalite Vein", level: 100, xp: 380, time: 28_000, item: "Abyssalite Ore" },
    { name: "Aeonite Vein", level: 122, xp: 550, time: 34_000, item: "Aeonite Ore" },
  ],
  fishing: [
    { name: "Minnow", level: 1, xp: 2.1, time: 1675, item: "Raw Minnow" },
    { name: "Perch", level: 5, xp: 2.55, time: 1833, item: "Raw Perch" },
    { name: "Salmon", level: 10, xp: 3.15, time: 2101, item: "Raw Salmon" },
    { name: "Carp", level: 20, xp: 4.88, time: 2379, item: "Raw Carp" },
    { name: "Pike", level: 30, xp: 6.98, time: 3110, item: "Raw Pike" },
    { name: "Eel", level: 45, xp: 11.33, time: 4028, item: "Raw Eel" },
    { name: "Barracuda", level: 60, xp: 15.9, time: 4944, item: "Raw Barracuda" },
    { name: "Sea Snake", level: 75, xp: 23.55, time: 6040, item: "Raw Sea Snake" },
    { name: "Anglerfish", level: 85, xp: 38.55, time: 7325, item: "Raw Anglerfish" },
    { name: "Octopus", level: 90, xp: 60.75, time: 9154, item: "Raw Octopus" },
    { name: "Frozen Tuna", level: 100, xp: 146.25, time: 12_084, item: "Raw Frozen Tuna" },
    { name: "Deepfin", level: 110, xp: 210, time: 15_000, item: "Raw Deepfin Meat" },
    { name: "Razorjaw", level: 114, xp: 340, time: 17_000, item: "Raw Razorjaw Meat" },
    { name: "Abyssal Angler", level: 118, xp: 500, time: 20_000, item: "Raw Abyssal Angler" },
    { name: "Relicfin", level: 124, xp: 700, time: 23_000, item: "Raw Relicfin" },
    { name: "Gravemaw", level: 128, xp: 830, time: 26_500, item: "Raw Gravemaw" },
  ],
} satisfies Record<GatheringSkill, readonly GatheringNode<ItemName>[]>;
