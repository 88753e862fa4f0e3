/*
 * Checks how the museum turns the tiers a player has had into bonuses for each style. Every test
 * starts with the dungeon boss beaten and empty tier records, then writes tiers straight into the
 * shared game state and reads the results back.
 */
import { beforeEach, expect, test } from "vitest";
import { newPlayer, wear } from "../core/fake-player";
import { _freshDefaults, game } from "../core/game";
import { getMuseumBonus, getMuseumItemBonus, getMuseumRarity, museumPieces } from "./museum";

beforeEach(() => {
  newPlayer();
  game.bossesKilled = ["dungeon_boss"];
  game.bestRarities = {};
  game.itemRarities = {};
  game.equip = { ..._freshDefaults().equip, weapon: null, helm: null, shield: null };
});

test("a piece counts at the best tier that the player ever had, also when it is gone", () => {
  Object.assign(game.itemRarities, { "Iron Sword": { 3: 1 } });
  expect(getMuseumRarity("Iron Sword")).toBe(3);
  wear({ weapon: ["Iron Sword", 5] });
  expect(getMuseumRarity("Iron Sword")).toBe(5);
  // The record of best tiers has no entry yet, so emptying hand and bag leaves tier 0.
  game.equip.weapon = null;
  game.itemRarities = {};
  expect(getMuseumRarity("Iron Sword")).toBe(0);
  Object.assign(game.bestRarities, { "Iron Sword": 6 });
  expect(getMuseumRarity("Iron Sword")).toBe(6);
});

test("a weapon of the highest tiers adds to its own style", () => {
  Object.assign(game.bestRarities, { Tidegrave: 21 });
  const melee = getMuseumBonus("melee");
  // Weight times rarity factor comes to about 379.35 here: 0.00022 * 379.35 gives this strength,
  // 0.00026 * 379.35 the defence.
  expect(melee.str).toBeCloseTo(0.083458, 6);
  expect(melee.def).toBeCloseTo(0.098632, 6);
  expect(melee.dr).toBeCloseTo(0.049316, 6);
  expect(getMuseumBonus("magic").mag).toBe(0);
  Object.assign(game.bestRarities, { Wraithpiercer: 21 });
  expect(getMuseumBonus("ranged").rngBonus).toBeCloseTo(379.35, 2);
  // The lock stops only the sum over the collection; the bonus of a single piece is worked out
  // regardless.
  game.bossesKilled = [];
  expect(getMuseumBonus("melee").str).toBe(0);
  expect(getMuseumItemBonus("Tidegrave", 21, "melee")?.str).toBeCloseTo(0.083458, 6);
  expect(getMuseumItemBonus("Tidegrave", 21, "ranged")).toBeNull();
});

test("a complete collection stops at the caps of its style", () => {
  for (const style of ["melee", "ranged", "magic"] as const)
    for (const { name } of museumPieces(style)) Object.assign(game.bestRarities, { [name]: 21 });
  expect(getMuseumBonus("melee")).toMatchObject({ atk: 0.45, str: 0.45, def: 0.4, dr: 0.2, rng: 0 });
  expect(getMuseumBonus("ranged")).toMatchObject({ rng: 0.45, def: 0.26, lifesteal: 0.0075, dr: 0 });
  expect(getMuseumBonus("magic")).toMatchObject({ mag: 0.45, def: 0.32, dr: 0.12 });
  // The flat bonus has no entry among the caps, so it goes on growing.
  expect(getMuseumBonus("ranged").rngBonus).toBeGreaterThan(1000);
});
