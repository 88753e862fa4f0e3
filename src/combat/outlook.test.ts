import { expect, test } from "vitest";
import { MONSTERS } from "../content/monsters";
import { newPlayer, wear } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import type { Counts } from "../core/types";
import { lackAgainst } from "./outlook";
import { danger } from "./warnings.screen";

/** The monsters of the first zone that a player is warned of, the boss last. */
function warnedOf(inv: Counts, pet: string | null = null): string[] {
  newPlayer();
  game.inv = inv;
  wear({ weapon: "Copper Sword", shield: "Copper Shield", helm: "Copper Helm" });
  game.equip.pet = pet;
  return MONSTERS.meadow.filter((foe) => lackAgainst(foe)).map(({ name }) => name);
}

test("who begins is warned of what they would fall to, and no longer once something helps", () => {
  const meals = { "Cooked Chicken": 6 };
  expect(warnedOf(meals)).toEqual(["Goblin", "Bandit", "Scorpion", "Guard", "Goblin Chieftain"]);
  expect(warnedOf(meals, "Orange Turtle")).toEqual(["Bandit", "Scorpion", "Guard", "Goblin Chieftain"]);
  expect(warnedOf({ "Cooked Gravemaw": 1e4 })).toEqual([]);
  expect(warnedOf({})).toEqual(["Goblin", "Bandit", "Scorpion", "Guard", "Goblin Chieftain"]);
});

test("who has food but doesn't eat is told so", () => {
  newPlayer();
  Object.assign(game, { inv: { "Cooked Gravemaw": 1e4 }, autoEat: false, hp: 12 });
  const [cow] = MONSTERS.meadow.filter(({ id }) => id === "cow");
  expect(cow && readable(danger(cow) || "")).toMatch(/Autoeat: OFF/);
});
