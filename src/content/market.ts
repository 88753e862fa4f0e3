/* What the town pays for supplies follows from how hard they are to come by. Nothing here is a price yet. */

/** Gold that a second of work at a level is worth. */
// biome-ignore format: a table
export const SELL_LADDER = [
  [1, 62.5], [15, 60], [30, 92], [40, 141], [50, 250], [70, 357], [80, 375], [100, 643], [130, 1300],
] as const;

/** Worth of what is found beside other work. */
export const SELL_SET: Readonly<Record<string, number>> = {
  Ruby: 2000,
  Sapphire: 2400,
  Emerald: 3000,
  Diamond: 4500,
  Topaz: 10_000,
  Amethyst: 15_000,
  Pearl: 6000,
  "Rubber Ducky": 2500,
  "Old Boot": 100,
  "Empty Bird Nest": 300,
};

/** Materials of which each is worth more than the one before it. */
export const SELL_TIER_SETS: readonly (readonly string[])[] = [
  [
    "Green Dragonhide",
    "Blue Dragonhide",
    "Red Dragonhide",
    "Black Dragonhide",
    "Frost Dragonhide",
    "Abyssal Scale",
    "Aeon Scale",
  ],
  ["Void Crystal", "Glacial Crystal", "Deep Crystal", "Aeon Crystal"],
  ["Deep Shard", "Relic Shard"],
];

/** The supplies that the town buys, in the order of its list. */
export const SELL_GROUPS = [
  "Ores",
  "Bars",
  "Logs",
  "Raw Food",
  "Cooked Food",
  "Bones",
  "Materials",
  "Treasures",
  "Potions",
] as const;
export type SellGroup = (typeof SELL_GROUPS)[number];
