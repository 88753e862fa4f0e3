import { expect, test } from "vitest";
import { level, newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import { _seededRandom } from "../core/random";
import { startFight } from "./fight-loop";
import { shotsMs, timeLeft } from "./fight-time";

const MEALS = 60;

test.each([
  ["goblin", 10, null],
  ["scorpion", 20, "White Bear"],
  ["spider", 60, "Orange Turtle"],
])("against a %s at level %i the food lasts about as long as the fight says", (foe, skill, pet) => {
  const leftAfter = (share: number): number => {
    const device = newPlayer();
    device.draw = _seededRandom(7);
    level({ attack: skill, strength: skill, defense: skill });
    wear({ weapon: "Iron Sword", shield: "Copper Shield" });
    Object.assign(game, { inv: { "Cooked Salmon": MEALS }, zone: "forest", hp: 200, maxHp: 200 });
    game.equip.pet = pet;
    startFight(foe);
    device.pass((timeLeft(MEALS).food ?? 0) * share);
    return game.inv["Cooked Salmon"] ?? 0;
  };
  expect(leftAfter(0.6)).toBeGreaterThan(5);
  expect(leftAfter(1.5)).toBeLessThan(5);
});

test("food that isn't needed has no end, and arrows last as long as there are monsters to shoot them at", () => {
  newPlayer();
  level({ defense: 60, ranged: 1 });
  wear({ weapon: "Short Bow", ammo: "Copper Arrows" });
  startFight("chicken");
  expect(timeLeft(MEALS)).toEqual({ food: null, fall: null });
  expect(shotsMs(200)).toBe(2 * shotsMs(100));
  expect(shotsMs(100)).toBeGreaterThan(100 * 600);
});
