/*
 * Checks that objectives lead to a skill or to combat, and that locked zones are not entered. Most
 * cases wrap one objective in a throwaway quest. The pool test runs through the drawn and lasting
 * quests, so a gathered item that no skill yields, or a named monster without a zone, shows up
 * here.
 */
import { beforeEach, expect, test } from "vitest";
import { QUEST_SKILL_POOLS } from "../content/quest-pools";
import type { Objective, QuestDef } from "../content/quests";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { enterTab, screen } from "../core/screen";
import { getQuestDef, LASTING_QUESTS } from "../world/quest-lookup";
import { getQuestNavTarget, goToCombatForQuest } from "./navigate";

beforeEach(() => {
  newPlayer();
  enterTab("vael");
});

/**
 * Nothing records progress under this id, so its objectives count as open.
 */
const quest = (...objectives: Objective[]): QuestDef => ({ id: "q", rank: "E", name: "", objectives, reward: {} });

test.each([
  ["Cooked Minnow", "cooking"],
  ["Spark", "arcane_arts"],
  ["Attack Potion", "alchemy"],
  ["Iron Bar", "smithing"],
  ["Short Bow", "crafting"],
  ["Steel Arrows", "crafting"],
])("%s is made by %s", (item, skill) => {
  expect(getQuestNavTarget(quest({ type: "craft", item, qty: 1 }))).toEqual({ type: "skill", skill });
});

test("everything that a quest can ask for has a place where it is done", () => {
  // Pools with a type list bare items; the others hold whole objectives, which get a quantity of
  // 1.
  const drawn = Object.values(QUEST_SKILL_POOLS).flatMap((pool) =>
    pool.type
      ? Object.values(pool.ranks).flatMap((row) => row.map(({ item }) => ({ type: pool.type, item, qty: 1 }) as const))
      : Object.values(pool.ranks).flatMap((row) => row.map(({ objective }) => ({ ...objective, qty: 1 }))),
  );
  const lasting = [...LASTING_QUESTS.values()].flatMap(({ objectives }) => objectives);
  for (const objective of [...drawn, ...lasting]) {
    const target = getQuestNavTarget(quest(objective));
    // Combat without a zone is fine for "kill_any", but not when a monster is named.
    const lost = !target || ("target" in objective && target.type === "combat" && !target.zone);
    // The objective is compared too, so that a failure prints which one is lost.
    expect([objective, lost]).toEqual([objective, false]);
  }
});

test("the way leads to what is still open", () => {
  // With objective 0 full, the search moves on to a later one.
  game.quests.progress.bp_3 = { 0: 10_000 };
  const step = getQuestDef("bp_3");
  expect(step && getQuestNavTarget(step)).toEqual({ type: "skill", skill: "attack" });
  expect(getQuestNavTarget(quest({ type: "turn_in", item: "Logs", qty: 1 }))).toBeNull();
});

test("a zone that is closed stays closed", () => {
  // The locked zone returns early, before the zone or tab changes.
  goToCombatForQuest("frostlands", "frost_boss");
  expect([screen.currentTab, game.zone]).toEqual(["vael", "meadow"]);
  goToCombatForQuest("meadow", "goblin");
  expect([screen.currentTab, screen.selectedMonster]).toEqual(["combat", "goblin"]);
  // A null monster clears the goblin selected above.
  goToCombatForQuest(null, null);
  expect(screen.selectedMonster).toBeNull();
});
