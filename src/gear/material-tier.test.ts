/*
 * Checks that a name's tier comes from whole leading words.
 */
import { expect, test } from "vitest";
import { getItemMaterialTier } from "./material-tier";

test.each([
  ["Mythril Greatsword", 6],
  ["Frost Dragon Gloves", 7],
  ["Frostweave Cape", 7],
  ["Abyssalite Axe", 8],
  ["Aeon Axe", 10],
  ["Ashlyn's Silk Boots", 9],
  ["Copper", 1],
  ["Sapling Helm", null],
  ["Coppersmith", null],
])("%s is of tier %s", (name, tier) => {
  // Asked twice because answers are remembered: the stored one, null included, must equal the
  // first.
  expect(getItemMaterialTier(name)).toBe(tier);
  expect(getItemMaterialTier(name)).toBe(tier);
});
