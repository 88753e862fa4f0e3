/*
 * Checks what _ssAct picks for a skill: the running action if it belongs to that skill, or else a
 * choice made from the level or the bones held.
 */
import { beforeEach, expect, test } from "vitest";
import { newPlayer, work } from "../core/fake-player";
import { game } from "../core/game";
import { getXPFor } from "../core/levels";
import { run } from "../core/run";
import { _ssAct } from "./subject";

// Vitest treats a function returned from beforeEach as a teardown; void discards whatever
// newPlayer returns.
beforeEach(() => void newPlayer());

test("who rests sees the best tree that the level allows, who works sees the one at hand", () => {
  // One XP short of level 15, so the birch is still out of reach.
  game.skills.woodcutting = getXPFor(15) - 1;
  expect(_ssAct("woodcutting")).toMatchObject({ rec: { name: "Tree" }, item: "Logs" });
  game.skills.woodcutting = getXPFor(15);
  expect(_ssAct("woodcutting")).toMatchObject({ rec: { name: "Birch Tree" }, item: "Birch Logs" });
  work({ skill: "woodcutting", name: "Tree", time: 2400, item: "Logs" });
  expect(_ssAct("woodcutting")).toMatchObject({ rec: { name: "Tree" }, item: "Logs" });
});

test("the altar holds the best bones that the player has, whatever their number", () => {
  expect(_ssAct("divinity").item).toBe("Bones");
  // The last held entry of BONE_TYPES wins, so 1 beats 500.
  game.inv = { Bones: 500, "Mossy Bones": 1 };
  expect(_ssAct("divinity").item).toBe("Mossy Bones");
});

test("a summoning shows what is summoned, a theft no item", () => {
  work({ skill: "arcane_arts", name: "Storm Rune", time: 1000 });
  expect(_ssAct("arcane_arts").item).toBe("Storm Rune");
  work({ skill: "thieving", name: "Guard", time: 1000, item: "Coal" });
  expect(_ssAct("thieving")).toEqual({ rec: run.currentAction });
});
