/*
 * Tests the extras that come beside ordinary work: hourly finds, pet perks, gems, free products
 * and treasures. Randomness is fixed through `device.draw`, so each chance can be checked from
 * either side of its border. Most extras are granted first and then looked up in the holdings, the
 * session or the pet bonus that awaits the popup.
 */
import { beforeEach, expect, test } from "vitest";
import { GATHERING } from "../content/gathering";
import { newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import type { Loot } from "../core/tally";
import type { FakeDevice } from "../platform/fake";
import {
  _foldPetActionBonus,
  _gemBagPick,
  _petPerkChance,
  _treasureChance,
  grantGatheringExtra,
  grantProcessingExtra,
  rollTreasureFind,
} from "./extras";
import { _offlineTreasureFinds, type SpanResults } from "./extras-away";

const HOUR = 3_600_000;
let device: FakeDevice;

beforeEach(() => {
  device = newPlayer();
  // Emptied so that the expected numbers do not depend on gear in these slots.
  for (const slot of ["weapon", "helm", "shield"] as const) game.equip[slot] = null;
  // The pending pet bonus is a module variable that outlives a test; folding it into a throwaway
  // loot clears it.
  _foldPetActionBonus({});
});

/**
 * Throws on an unknown name, so a renamed node fails here by name and not later as undefined.
 */
const node = (skill: keyof typeof GATHERING, name: string) => {
  const found = GATHERING[skill].find((row) => row.name === name);
  if (!found) throw new Error(name);
  return found;
};

test("finds by the hour grow with the node's level", () => {
  // The lowest node is at 1/128 of its skill's height: 12 × (0.35 + 0.65 / 128) = 4.2609375. The
  // top node gets the full 12.
  expect(_petPerkChance("fishing", node("fishing", "Minnow"), 12, HOUR)).toBeCloseTo(4.2609375, 9);
  expect(_petPerkChance("fishing", node("fishing", "Gravemaw"), 12, HOUR)).toBeCloseTo(12, 9);
  expect(_treasureChance("woodcutting", node("woodcutting", "Tree"), 2400)).toBeCloseTo(0.00946, 5);
  wear({ pet: "Elder Treant Pet" });
  const grove = node("woodcutting", "Sunken Grove");
  expect(_treasureChance("woodcutting", grove, 34_000)).toBeCloseTo(1.3222, 4);
  // An expectation of 1.3222 exceeds even the highest draws, so a treasure is certain, yet a live
  // roll gives just one. A span a hundred times as long expects 132.22, and this draw leaves the
  // fraction out: 132.
  device.draw = 0.999;
  expect(rollTreasureFind("woodcutting", grove, 34_000)).toBe(true);
  const results: SpanResults = { items: {}, xp: {} };
  _offlineTreasureFinds(results, "woodcutting", grove, 3_400_000);
  expect(results.items).toEqual({ "Bird Nest": 132 });
});

test("an extra log is held, tallied, booked under its pet and shown once", () => {
  wear({ pet: "Chuck" });
  game.skillSession = { skill: "woodcutting", xp: 0, items: {}, count: 0, startTime: 1 };
  const tree = node("woodcutting", "Tree");
  // 0.26 and 0.24 lie on either side of the pet's chance, so only the second grant finds a log.
  // Its XP is 7.6 for the unit times the multiplier of 2, which makes 15.2.
  device.draw = 0.26;
  grantGatheringExtra("woodcutting", tree, 2, 2400);
  expect(game.skillSession.items).toEqual({});
  device.draw = 0.24;
  grantGatheringExtra("woodcutting", tree, 2, 2400);
  expect(countOf("Logs")).toBe(1);
  expect(game.skills.woodcutting).toBeCloseTo(15.2, 9);
  expect(game.skillSession).toMatchObject({
    items: { Logs: 1 },
    petBonusItems: { Logs: 1 },
    petBonusBy: { Chuck: { verb: "Gathered", items: { Logs: 1 } } },
  });
  const loot: Loot = { Logs: 2 };
  expect(_foldPetActionBonus(loot)).toBeCloseTo(15.2, 9);
  expect(loot).toEqual({ Logs: 3 });
  // The first fold emptied the pending bonus, so a second one adds nothing.
  expect(_foldPetActionBonus(loot)).toBe(0);
});

test.each([
  ["fishing", "Otto", "Salmon", "Raw Carp"],
  ["fishing", "Otto", "Gravemaw", "Raw Gravemaw"],
  ["mining", "Cole", "Coal Vein", "Coal"],
  ["mining", "Stone Golem Pet", "Aeonite Vein", "Ruby"],
] as const)("%s with %s at %s finds %s", (skill, pet, at, item) => {
  wear({ pet });
  // The lowest draw turns a fractional expectation into a find and picks the first gem. Salmon
  // yields the next node's fish, while Gravemaw, the last node, falls back to its own.
  device.draw = 0;
  grantGatheringExtra(skill, node(skill, at), 1, 30_000);
  expect(countOf(item)).toBe(1);
});

test("gems fall by their weights", () => {
  // 0.339 and 0.341 pin the border between Ruby and Sapphire; the later draws each fall into
  // another gem's share.
  const picks = [0, 0.339, 0.341, 0.7, 0.9, 0.96, 0.99].map((draw) => {
    device.draw = draw;
    return _gemBagPick();
  });
  expect(picks).toEqual(["Ruby", "Ruby", "Sapphire", "Emerald", "Diamond", "Topaz", "Amethyst"]);
});

test("a free sword has a tier of its own and counts in the session", () => {
  wear({ pet: "Sparky" });
  game.skillSession = { skill: "smithing", xp: 0, items: {}, count: 0, startTime: 1 };
  device.draw = 0.1;
  grantProcessingExtra("smithing", "Iron Sword", undefined, 1, 50);
  expect(game.itemRarities["Iron Sword"]).toEqual({ 1: 1 });
  const row = { name: "Iron Sword", tier: 1, qty: 1 };
  expect(game.skillSession).toMatchObject({
    xp: 50,
    items: { "Iron Sword": 1 },
    itemRarities: { "Iron Sword::1": row },
    petBonusRarities: { "Iron Sword::1": row },
    petBonusBy: { Sparky: { verb: "Produced", rarities: { "Iron Sword::1": row } } },
  });
  // The fold returns the craft XP alone, because a free product goes into the popup's loot
  // directly when one is passed.
  expect(_foldPetActionBonus({})).toBe(50);
});
