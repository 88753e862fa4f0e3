/*
 * Checks trade with the town in both directions: what gear and supplies are worth, which copies
 * may be sold, and how limited stock runs out and returns. Each test starts with no gold, no
 * supplies and an empty gear bag, so the expected totals are exact. Time moves only when a test
 * moves the fake device's clock, which is how double taps and refills are played through. Refills
 * also need `_anchorServerClock`, and tests that expect stock to return call it first.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock } from "../core/clock";
import { newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import { shopGuard } from "../core/shop-guard";
import { toasts } from "../core/toasts";
import type { FakeDevice } from "../platform/fake";
import { _gearSellList, _gearSellPrice, gearCopies, gearSalesBelow } from "./gear-market";
import { getPawnInfo } from "./pawn";
import { ALL, sellGearQty, sellShownGear, sellSupplyQty } from "./sell";
import { _sellGroup } from "./sell-groups";
import { _sellFloor, _sellValues, getSellPrice } from "./sell-values";
import { buyLimitedStockQty, buySupply, getNextRefillTime, updateLimitedStock } from "./stock";

/**
 * Made anew with each player; tests use it to let time pass or to set the device's clock wrong.
 */
let device: FakeDevice;

beforeEach(() => {
  device = newPlayer();
  // A worn piece can free the last copy of the same name for sale, so these slots have to be empty
  // for the counts below.
  for (const slot of ["weapon", "helm", "shield"] as const) game.equip[slot] = null;
  game.inv = {};
  game.itemRarities = {};
  game.gold = 0;
  shopGuard.lastShopPurchase = Number.NEGATIVE_INFINITY;
  toasts.activeNotifications = {};
});

test.each([
  ["Copper Sword", 50, 1],
  ["Frost Sword", 30_000, 7],
  ["Frost Dragon Tunic", 36_000, 7],
  ["Frostweave Wand", 40_000, 7],
  ["Frost Ring", 30_000, 7],
  ["Abyssal Ring", 80_000, 8],
  ["Elderwood Gloves", 20_000, 6],
  ["Frozen Heart Pendant", 45_000, 7],
])("%s is pawned by its longest material word or by its own name", (name, base, rank) => {
  expect(getPawnInfo(name)).toEqual({ base, rank });
});

// A material word in the name isn't enough, as Copper Arrows and Copper Axe show. Without pawn
// info the price is 0, not the least price of 1 that real gear has.
test.each(["Copper Arrows", "Spark", "Wraith Rune", "Copper Axe", "Ashlyn's Staff", "Heartwood Chestplate", "Coal"])(
  "%s is no gear for the town",
  (name) => {
    expect([getPawnInfo(name), _gearSellPrice(name, 5)]).toEqual([null, 0]);
  },
);

// Copper Sword starts at 50 × 0.03 = 1.5, and its step is (50,000,000 / 1.5)^(1/20), about 2.378.
// Tier 5 is four steps up, about 47.9, which is cut to 47. Twenty steps end on the top price.
test.each([
  ["Copper Sword", [1, 47, 116_402, 50_000_000]],
  ["Frost Dragon Tunic", [1890, 22_704, 6_100_202, 472_870_804]],
  ["Aeonsteel Cape", [13_200, 124_870, 19_597_509, 1_000_000_000]],
])("the price of %s grows with its tier", (name, prices) => {
  expect([1, 5, 14, 21].map((tier) => _gearSellPrice(name, tier))).toEqual(prices);
});

test.each([
  ["Coal", 276.7516],
  ["Cobalt Ore", 1128],
  ["Aeonite Ore", 9075],
  ["Steel Bar", 576.7516],
  ["Aeonite Bar", 11_842.516],
  ["Attack Potion", 1092.562],
  ["Bones", 80.7029],
  ["Logs", 150],
  ["Arrow Shafts", 10],
])("%s is worth what it takes to come by it", (name, worth) => {
  // Worths keep their fractions, so they are compared to three decimals.
  expect(_sellValues().get(name)).toBeCloseTo(worth, 3);
});

test("a ladder lifts what stands too low and skips what has no value", () => {
  const values = new Map([
    ["a", 100],
    ["c", 90],
    ["d", 200],
  ]);
  // "c" is lifted from 90 to 110, a tenth above "a", and "d" is high enough already. "b" gets no
  // entry, or there would be four values.
  _sellFloor(values, [["a", "b", "c", "d"]]);
  expect([...values.values()].map(Math.round)).toEqual([100, 110, 200]);
});

// A shared word doesn't decide the group: an empty nest is sold but a full one isn't, and of the
// two attack potions only one is. Null stands for what has no group.
test.each([
  ["Glyphstone", "Ores"],
  ["Empty Bird Nest", "Treasures"],
  ["Bird Nest", null],
  ["Raw Minnow", "Raw Food"],
  ["Troll Hide", "Materials"],
  ["Greater Attack Potion", "Potions"],
  ["Rose Attack Potion", null],
  ["Chocolate Bar", null],
  ["Small XP Candy", null],
  ["Copper Axe", null],
])("%s is sold under %s", (name, group) => {
  expect(_sellGroup(name)).toBe(group);
});

test("food that is kept for eating is not for sale", () => {
  // Shows that the food has a price at first, so that the 0 below comes from keeping it.
  expect(getSellPrice("Cooked Minnow")).toBeGreaterThan(0);
  game.keptFoods = ["Cooked Minnow"];
  expect(getSellPrice("Cooked Minnow")).toBe(0);
});

test("a supply whose level is a point of the ladder sells for its whole price", () => {
  game.inv = { "Titanium Ore": 10 };
  sellSupplyQty("Titanium Ore", 10);
  expect(game.gold).toBe(5000);
});

// Ten Coal bring 553, which isn't a multiple of ten, so the sum is rounded and not the single
// price. One feather would bring less than 1 gold and is refused. That refusal doesn't hold up the
// next tap, which sells all 25 for 2.
test("supplies sell once for each tap, and never for nothing", () => {
  game.inv = { Coal: 12, Feathers: 25 };
  sellSupplyQty("Coal", 10);
  sellSupplyQty("Coal", 1);
  expect([game.gold, game.inv.Coal]).toEqual([553, 2]);
  device.pass(200);
  sellSupplyQty("Feathers", 1);
  expect(game.inv.Feathers).toBe(25);
  sellSupplyQty("Feathers", ALL);
  expect([game.gold, game.inv.Feathers]).toEqual([555, undefined]);
});

/**
 * `gearCopies` counts on its own without building the list, so each use of this helper also checks
 * that the two agree.
 */
function forSale(): string[] {
  const sales = _gearSellList();
  expect(gearCopies()).toBe(sales.reduce((sum, { qty }) => sum + qty, 0));
  return sales.map(({ tier, qty, kept }) => `${qty} of ${tier}${kept ? ", one kept" : ""}`);
}

// The only copy of tier 4 is held back and its row vanishes, so nothing is marked as kept. A worn
// tier 3 is lower and changes nothing; a worn tier 4 frees the copy. With two of tier 4 one is
// sold and the row says that one stays.
test("the best copy of a piece stays unless an equal one is worn", () => {
  Object.assign(game.itemRarities, { "Copper Sword": { 3: 2, 4: 1 } });
  expect(forSale()).toEqual(["2 of 3"]);
  wear({ weapon: ["Copper Sword", 3] });
  expect(forSale()).toEqual(["2 of 3"]);
  wear({ weapon: ["Copper Sword", 4] });
  expect(forSale()).toEqual(["2 of 3", "1 of 4"]);
  game.equip.weapon = null;
  Object.assign(game.itemRarities, { "Copper Sword": { 4: 2 } });
  expect(forSale()).toEqual(["1 of 4, one kept"]);
});

test("gear sells what is there when the player has agreed", () => {
  game.itemRarities = { "Copper Sword": { 1: 3, 5: 2 }, "Iron Sword": { 1: 2 }, "Copper Arrows": { 1: 100 } };
  // Of the two copies of tier 5 one is the best and stays, so one is sold for 47. The three of
  // tier 1 then bring 1 each, which makes 50. The Iron Sword is above the rank asked for, and
  // arrows aren't gear to the town.
  sellGearQty("Copper Sword", 5, ALL);
  sellGearQty("Copper Sword", 5, ALL);
  expect([game.gold, game.itemRarities["Copper Sword"]]).toEqual([47, { 1: 3, 5: 1 }]);
  sellShownGear(gearSalesBelow(21, 1), 21, 1);
  sellShownGear(gearSalesBelow(21, 1), 21, 1);
  expect(game.gold).toBe(50);
  expect(game.itemRarities).toEqual({ "Copper Sword": { 5: 1 }, "Iron Sword": { 1: 2 }, "Copper Arrows": { 1: 100 } });
});

test("what comes in while the player is asked is not sold", () => {
  game.itemRarities = { "Copper Sword": { 1: 3 } };
  // The list offers two of the three copies, as the best one stays. By the time of the sale tier
  // 12 is the best, so both copies of tier 1 can go. Tier 5 could be sold now too, but it wasn't
  // on the list.
  const shown = gearSalesBelow(21, 1);
  game.itemRarities = { "Copper Sword": { 1: 2, 5: 1, 12: 1 }, "Copper Helm": { 1: 9 } };
  sellShownGear(shown, 21, 1);
  expect(game.itemRarities).toEqual({ "Copper Sword": { 5: 1, 12: 1 }, "Copper Helm": { 1: 9 } });
});

// A thousand feathers cost 500. The second call comes too soon; the third works although the
// device's clock is an hour back, so the wait isn't measured by that clock. The last finds 100
// gold and buys nothing, not even a smaller number.
test("a double tap buys supplies once, also after the device's clock was set back, and only with enough gold", () => {
  game.gold = 1100;
  buySupply("Feathers", 1000);
  buySupply("Feathers", 1000);
  device.setDeviceClock(device.clock.deviceNow() - 3_600_000);
  device.pass(200);
  buySupply("Feathers", 1000);
  device.pass(200);
  buySupply("Feathers", 1000);
  expect([game.gold, game.inv.Feathers]).toEqual([100, 2000]);
});

// One bone comes back every 20 seconds. After 105 seconds the next is 15 seconds away, and buying
// doesn't restart that wait. Another 100 seconds bring five. A day would bring 4320, but the stock
// stops at 500 and no time is shown.
test("limited stock comes back at its own beat", () => {
  _anchorServerClock(Date.parse("2026-10-10"));
  updateLimitedStock();
  game.gold = 50_000;
  device.pass(100_000 + 5000);
  buyLimitedStockQty("Bones", ALL);
  expect([game.gold, game.inv.Bones, game.shopStock.Bones, getNextRefillTime("Bones")]).toEqual([0, 500, 0, "15s"]);
  device.pass(100_000);
  updateLimitedStock();
  expect([game.shopStock.Bones, getNextRefillTime("Bones")]).toEqual([5, "15s"]);
  device.pass(86_400_000);
  updateLimitedStock();
  expect([game.shopStock.Bones, getNextRefillTime("Bones")]).toEqual([500, ""]);
});

test("no stock comes back before a server has told the time, and a stamp from the future doesn't stall it", () => {
  game.shopStock.Bones = 1;
  game.shopLastRefill.Bones = Date.parse("2020-01-01");
  updateLimitedStock();
  expect(game.shopStock.Bones).toBe(1);
  const now = Date.parse("2026-10-10");
  _anchorServerClock(now);
  // A stamp ten minutes ahead is brought back to now, so the wait is one full beat of 20 seconds
  // and not ten minutes more.
  game.shopLastRefill.Bones = now + 600_000;
  updateLimitedStock();
  expect([game.shopStock.Bones, getNextRefillTime("Bones")]).toEqual([1, "20s"]);
});

// Each ore costs 1200, so 3700 gold pays for three of the ten and leaves 100. Unlike `buySupply`,
// this buys fewer when the gold falls short.
test("a purchase takes what the gold allows", () => {
  game.gold = 3700;
  buyLimitedStockQty("Cobalt Ore", 10);
  expect([game.gold, game.inv["Cobalt Ore"], game.shopStock["Cobalt Ore"]]).toEqual([100, 3, 147]);
});
