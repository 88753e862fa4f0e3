import type { GatheringSkill } from "../core/types";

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
/** A treasure is seen and heard this long after what it was found in. */
export const TREASURE_MS = 100;

/** The treasure of each gathering skill, and how many come in an hour of work, before the node's level counts. */
export const TREASURE_FINDS: Readonly<Record<GatheringSkill, { readonly item: string; readonly perHour: number }>> = {
  woodcutting: { item: "Bird Nest", perHour: 40 },
  mining: { item: "Gem Bag", perHour: 30 },
  fishing: { item: "Underwater Chest", perHour: 24 },
};
