import type { MaterialName } from "./materials";

/** The gems of a Gem Bag and how the bag's draws fall among them. */
export const GEM_BAG_WEIGHTS: readonly (readonly [gem: MaterialName, weight: number])[] = [
  ["Ruby", 0.34],
  ["Sapphire", 0.29],
  ["Emerald", 0.21],
  ["Diamond", 0.11],
  ["Topaz", 0.03],
  ["Amethyst", 0.02],
];
