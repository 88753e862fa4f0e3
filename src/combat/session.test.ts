import { beforeEach, expect, test } from "vitest";
import { _freshDefaults, newSessionLoot, replaceGame, type SessionLoot } from "../core/game";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { fightRates, groupLoot } from "./session";

let device: FakeDevice;

beforeEach(() => {
  device = fakeDevice();
  usePlatform(device);
  replaceGame(_freshDefaults());
});

const after = (minutes: number, got: Partial<SessionLoot>): SessionLoot => ({
  ...newSessionLoot(device.clock.deviceNow() - minutes * 60_000),
  ...got,
});

test("the hourly figures follow from the whole kills of an hour", () => {
  expect(fightRates(after(10, { kills: 7, gold: 1234, xp: 70.9, foodEaten: 2 }))).toEqual({
    kills: 42,
    gold: 7404,
    xp: 420,
    food: 12,
  });
  expect(fightRates(after(0, { kills: 3, gold: 9, xp: 9 }))).toEqual({ kills: 0, gold: 0, xp: 0, food: 0 });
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
  expect(event).toEqual([{ name: "Halloween Candy", qty: 3 }]);
  expect(tomes).toEqual([{ name: "Knight's Tome", qty: 1 }]);
  expect(cons).toEqual([{ name: "Pet Whistle (1 day)", qty: 1 }]);
  expect(food).toEqual([{ name: "Cooked Minnow", qty: 2 }]);
  expect(mats).toEqual([{ name: "Bones", qty: 3 }]);
  expect(gear.map(({ tier }) => tier)).toEqual([11, 1]);
  expect(ammo).toEqual([{ name: "Iron Arrows", qty: 4, tier: 2 }]);
});
