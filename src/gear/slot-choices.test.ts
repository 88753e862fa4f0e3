/*
 * Checks which rows `listForSlot` offers and in what order. `choices` sets the style and the bag,
 * builds the list and turns the picker's rows into short strings, with null for a slot that has
 * nothing to offer. Worn gear is set on `game` directly and stays from one call to the next within
 * a test.
 */
import { beforeEach, expect, test } from "vitest";
import { _freshDefaults, game, replaceGame } from "../core/game";
import type { CombatStyle, SlotId, TierCounts } from "../core/types";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { picker } from "./equip";
import { listForSlot } from "./slot-choices";

beforeEach(() => {
  usePlatform(fakeDevice());
  replaceGame({ ..._freshDefaults(), inv: {}, itemRarities: {} });
});

function choices(slot: SlotId, style: CombatStyle, held: Record<string, TierCounts>): string[] | null {
  game.combatStyle = style;
  game.itemRarities = held;
  // When nothing fits, the picker still holds the rows of an earlier call, so they must not be
  // read here.
  if (!listForSlot(slot)) return null;
  return (picker._equipPicker?.items ?? []).map(
    ({ name, tier, better }) => `${name} ${tier}${better ? " better" : ""}`,
  );
}

test("what is worn comes first, then a better copy of it", () => {
  game.equip.weapon = "Copper Sword";
  game.equippedRarity.weapon = 4;
  const others = { "Iron Sword": { 1: 1 }, "Short Bow": { 1: 1 }, "Apprentice Wand": { 1: 1 } };
  // Tiers 2 and 6 make a single row at the best tier, 6, which beats the worn 4.
  expect(choices("weapon", "melee", { ...others, "Copper Sword": { 2: 1, 6: 1 } })).toEqual([
    "Copper Sword 4",
    "Copper Sword 6 better",
    "Iron Sword 1",
  ]);
  // A spare of the same tier as the worn one is no gain, so its row is dropped.
  expect(choices("weapon", "melee", { ...others, "Copper Sword": { 4: 1 } })).toEqual([
    "Copper Sword 4",
    "Iron Sword 1",
  ]);
  expect(choices("weapon", "ranged", others)).toEqual(["Copper Sword 4", "Short Bow 1"]);
  // The worn sword alone makes no list: something in the bag has to fit.
  expect(choices("weapon", "melee", {})).toBeNull();
});

test.each<[CombatStyle, string[]]>([
  ["melee", ["Iron Shield 1", "Mage Tome 1"]],
  ["ranged", ["Wraith Quiver 1", "Iron Shield 1", "Mage Tome 1"]],
  ["magic", ["Mage Tome 1", "Iron Shield 1"]],
])("the off hand of %s lists its own kind first", (style, rows) => {
  // An empty slot keeps a worn piece from leading the rows, so only the grouping decides.
  game.equip.shield = null;
  expect(
    choices("shield", style, { "Iron Shield": { 1: 1 }, "Mage Tome": { 1: 1 }, "Wraith Quiver": { 1: 1 } }),
  ).toEqual(rows);
});

test("a kept tier of arrows is not offered, and any ring fits the second slot", () => {
  game.keptAmmoTiers = { "Iron Arrows": [5] };
  expect(choices("ammo", "ranged", { "Iron Arrows": { 2: 9, 5: 9 } })).toEqual(["Iron Arrows 2"]);
  expect(choices("ammo", "melee", { "Iron Arrows": { 2: 9, 5: 9 } })).toBeNull();
  expect(choices("ring2", "melee", { "Pearl Ring": { 1: 1 } })).toEqual(["Pearl Ring 1"]);
});
