import { beforeEach, expect, test, vi } from "vitest";
import { events } from "./events";
import { _freshDefaults, game, replaceGame } from "./game";
import {
  addItemWithRarity,
  addManyWithRarity,
  getBestRarityTier,
  getItemRarityBreakdown,
  itemHasRarity,
  takeItem,
  takeTiered,
  totalOf,
} from "./holdings";
import { withRandom } from "./random";

beforeEach(() => replaceGame({ ..._freshDefaults(), inv: {}, itemRarities: {} }));

test("gear, tools, bows and arrows have tiers; spells, plain runes and materials don't", () => {
  const names = (text: string) => text.split(", ").filter(itemHasRarity);
  expect(names("Spark Rune, Spark, Bowstring, Arrow Shafts, Production Candy, Oak Logs")).toEqual([]);
  const tiered = "Wraith Rune, Berserker's Sigil, Iron Arrows, Basic Rod, Sapling Helm, Short Bow, Copper Axe";
  expect(names(tiered).join(", ")).toBe(tiered);
});

test("every unit takes a draw of its own, whether the item has tiers or not", () => {
  const draws = [0.1, 0.6, 0.8, 0.1, 0.6, 0.8];
  const next = () => draws.shift() ?? 1;
  const tiers = (name: string) => withRandom(next, () => addItemWithRarity(name, 3).map((row) => row.tier));
  expect(tiers("Oak Logs")).toEqual([1, 2, 3]);
  expect(tiers("Short Bow")).toEqual([1, 2, 3]);
  expect(draws).toEqual([]);
  expect(game.inv).toEqual({ "Oak Logs": 3 });
  expect(game.itemRarities).toEqual({ "Short Bow": { 1: 1, 2: 1, 3: 1 } });
  expect(addItemWithRarity("Short Bow", 0)).toEqual([]);
});

test("the best tier ever held outlasts its units", () => {
  addItemWithRarity("Short Bow", 2, 25);
  addItemWithRarity("Short Bow", 1, 4);
  expect(getItemRarityBreakdown("Short Bow")).toEqual([
    { tier: 4, qty: 1 },
    { tier: 1, qty: 2 },
  ]);
  takeTiered("Short Bow", 4);
  expect([getBestRarityTier("Short Bow"), game.bestRarities["Short Bow"], totalOf("Short Bow")]).toEqual([1, 4, 2]);
  takeTiered("Short Bow", 1, 2);
  addItemWithRarity("Bones");
  takeItem("Bones");
  expect([game.itemRarities, game.inv]).toEqual([{}, {}]);
  expect(getItemRarityBreakdown("Short Bow")).toEqual([{ tier: 1, qty: 0 }]);
});

test("a new tier is told before its first unit is there", () => {
  const heard = vi.fn((name: string, tier: number) => expect(game.itemRarities[name]?.[tier]).toBeUndefined());
  events.newTierHeld.on(heard);
  addItemWithRarity("Iron Arrows", 3, 2);
  addItemWithRarity("Iron Arrows", 1, 3);
  expect(heard.mock.calls).toEqual([
    ["Iron Arrows", 2],
    ["Iron Arrows", 3],
  ]);
});

test("hundreds of millions of units arrive at once", () => {
  const counts = addManyWithRarity("Iron Arrows", 150_000_000);
  expect(game.itemRarities["Iron Arrows"]).toEqual(counts);
  expect(totalOf("Iron Arrows")).toBe(150_000_000);
  expect(game.bestRarities["Iron Arrows"]).toBeGreaterThan(15);
  addManyWithRarity("Bones", 200_000);
  expect(game.inv).toEqual({ Bones: 200_000 });
});
