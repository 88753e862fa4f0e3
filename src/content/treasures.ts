const treasures = [
  "Bird Nest",
  "Empty Bird Nest",
  "Gem Bag",
  "Underwater Chest",
  "Ruby",
  "Sapphire",
  "Emerald",
  "Diamond",
  "Topaz",
  "Amethyst",
  "Pearl",
  "Rubber Ducky",
  "Old Boot",
] as const;
export type TreasureName = (typeof treasures)[number];

/** What gatherers find beside their work, in the order of the bag. */
export const TREASURES: readonly string[] = treasures;

export const TREASURE_ITEMS: ReadonlySet<string> = new Set(TREASURES);
export const TREASURE_COLOR = "#fb923c";
