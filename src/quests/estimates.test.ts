/*
 * Checks which quests a running activity serves and how long they still take. Each test sets
 * progress or completed quests on a new player, starts a real activity and reads the estimates, so
 * the outcome depends on the quest and item tables of the game.
 */
import { beforeEach, expect, test } from "vitest";
import { startFight } from "../combat/fight-loop";
import { stopActivity } from "../core/activity";
import { deviceNow } from "../core/clock";
import { level, newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import { startGathering } from "../skilling/gathering";
import { startArcaneArts } from "../skilling/production";
import { estimateCombatKillRate, getActiveQuestETA, getActiveQuestETAs } from "./estimates";

beforeEach(() => {
  stopActivity();
  newPlayer();
});

/**
 * Leaves the times out, so that order and counts can be compared exactly.
 */
const rows = () => getActiveQuestETAs().map(({ questId, current, qty }) => `${questId} ${current}/${qty}`);

test("nothing that runs, nothing to wait for", () => {
  expect(getActiveQuestETA()).toBeNull();
});

test("gathering shows when the logs of a quest are cut", () => {
  game.quests.progress.sq_woodsman = { 0: 400 };
  startGathering("woodcutting", "Tree");
  // One log in 2400 ms makes 1500 an hour, so the missing 100 take 240,000 ms. The check allows 5
  // seconds either way.
  const perHour = Math.floor(3_600_000 / 2400);
  const [eta] = getActiveQuestETAs();
  expect(eta).toMatchObject({ questId: "sq_woodsman", current: 400, qty: 500 });
  expect(eta?.msRemaining).toBeCloseTo((100 / perHour) * 3_600_000, -4);
});

test("the objective that is worked on counts, not the first one", () => {
  game.quests.completed = ["mp_1"];
  level({ arcane_arts: 130 });
  Object.assign(game.inv, { "Minor Imbued Glyph": 1e6, "Lesser Imbued Glyph": 1e6 });
  game.quests.progress.mp_2 = { 0: 7, 1: 9 };
  startArcaneArts("Fire Bolt");
  // The row has the 9 of objective 1, not the 7 of objective 0.
  expect(rows()).toEqual(["mp_2 9/5000"]);
});

test("a fight serves the quests of its monster, its zone and its weapon", () => {
  game.quests.completed = ["kv_1", "mp_1", "mp_2"];
  startFight("goblin");
  expect(rows()).toEqual(["sq_meadow 0/100", "kv_2 0/5000"]);
  const guess = estimateCombatKillRate();
  expect(guess).toBeGreaterThan(0);
  expect(getActiveQuestETA()?.msRemaining).toBeCloseTo((100 / guess) * 3_600_000);
  // Now there are real kills to go by: 50 in an hour leave two hours for 100, in place of the
  // guess.
  Object.assign(game.sessionLoot, { startTime: deviceNow() - 3_600_000, kills: 50 });
  expect(getActiveQuestETA()?.msRemaining).toBeCloseTo(2 * 3_600_000, -3);
});

test("kills by melee count for the berserker only while no bow is worn", () => {
  game.quests.completed = ["bp_1", "bp_2", "rp_1", "rp_2"];
  level({ strength: 130, ranged: 130 });
  game.maxHp = 1e6;
  startFight("wraith");
  expect(rows().filter((row) => /^[br]p/.test(row))).toEqual(["bp_3 0/10000"]);
  // The weapon changes in the middle of the fight, and the next estimate must follow it.
  wear({ weapon: "Short Bow" });
  expect(rows().filter((row) => /^[br]p/.test(row))).toEqual(["rp_3 0/10000"]);
});
