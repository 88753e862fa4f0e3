/*
 * Checks how loot is sorted into kinds and how tiers and the pet's share change the lists. Each
 * test starts with a new player and runs on the game's own content tables, so a change to an item
 * there can move it to another group here.
 */
import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { groupLoot, splitLoot } from "./loot";

beforeEach(() => {
  newPlayer();
});

test("loot is grouped, tiers come first, and what the pet found is left out", () => {
  const { event, tomes, cons, gear, food, mats, ammo } = groupLoot({
    items: {
      "Halloween Candy": 5,
      "Knight's Tome": 1,
      "Pet Whistle (1 day)": 1,
      "Cooked Minnow": 2,
      Bones: 3,
      "Iron Sword": 3,
      "Iron Arrows": 4,
    },
    itemRarities: {
      a: { name: "Iron Sword", tier: 1, qty: 2 },
      b: { name: "Iron Sword", tier: 11, qty: 1 },
      c: { name: "Iron Arrows", tier: 2, qty: 4 },
    },
    petBonusItems: { "Halloween Candy": 2 },
  });
  // 5 candies in all, less the 2 of the pet, leave 3.
  expect(event).toEqual([{ name: "Halloween Candy", qty: 3 }]);
  expect(tomes).toEqual([{ name: "Knight's Tome", qty: 1 }]);
  expect(cons).toEqual([{ name: "Pet Whistle (1 day)", qty: 1 }]);
  expect(food).toEqual([{ name: "Cooked Minnow", qty: 2 }]);
  expect(mats).toEqual([{ name: "Bones", qty: 3 }]);
  // The swords come from the tier records alone; their plain count of 3 is skipped, or a third
  // entry without a tier would follow.
  expect(gear.map(({ tier }) => tier)).toEqual([11, 1]);
  expect(ammo).toEqual([{ name: "Iron Arrows", qty: 4, tier: 2 }]);
});

test("some kinds are told apart from all others", () => {
  const items = { "Lich King Pet": 1, Bones: 3, "Iron Arrows": 9, "Large Combat Candy": 2, "Wraith Rune": 1 };
  expect(splitLoot(items, "event", "pets", "ammo")).toEqual({
    event: [{ name: "Large Combat Candy", qty: 2 }],
    pets: [{ name: "Lich King Pet", qty: 1 }],
    ammo: [
      { name: "Iron Arrows", qty: 9 },
      { name: "Wraith Rune", qty: 1 },
    ],
    others: [{ name: "Bones", qty: 3 }],
  });
});
