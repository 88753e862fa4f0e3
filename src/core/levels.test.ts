/*
 * Pins the XP curve, its inverse, the hit points and the combat level to fixed numbers.
 */
import { expect, test } from "vitest";
import { getCombatLvl, getLevel, getLvlProg, getMaxHpFor, getXPFor, XP_CAP } from "./levels";

test.each([
  [1, 0],
  [2, 99],
  [3, 209],
  [9, 1160],
  [10, 1382],
  [20, 10000],
  [30, 40229],
  [40, 128986],
  [50, 385424],
  [70, 2930601],
  [99, 52117814],
  [100, 57544733],
  [120, 417072758],
  [129, 1016858899],
  [130, 1122704926],
])("level %i takes %i XP", (level, xp) => {
  expect(getXPFor(level)).toBe(xp);
  expect(getLevel(xp)).toBe(level);
  // Just short of a threshold the level below still holds; level 1 has none below it.
  if (level > 1) expect(getLevel(xp - 0.1)).toBe(level - 1);
});

test("values beside the curve stay on it", () => {
  expect([undefined, Number.NaN, -5, 2e12].map(getLevel)).toEqual([1, 1, 1, 130]);
  expect([getXPFor(0), getXPFor(-3), getXPFor(131)]).toEqual([0, 0, XP_CAP]);
  // 154 is 55 of the 110 XP between level 2 at 99 and level 3 at 209.
  expect([0, 99, 154, XP_CAP].map(getLvlProg)).toEqual([0, 0, 50, 100]);
});

// Level 51 is the first to add 6 instead of 5, and level 59 the first to add 7.
test.each([
  [0, 100],
  [1, 105],
  [50, 350],
  [51, 356],
  [58, 398],
  [59, 405],
  [75, 527],
  [99, 770],
  [130, 1190],
])("defence level %i gives %i hit points", (level, hp) => expect(getMaxHpFor(level)).toBe(hp));

test("the combat level weighs defence and the best styles", () => {
  const top = XP_CAP;
  expect(getCombatLvl({})).toBe(1);
  // Melee gives 97.5, and the three skills left at level 1 add 0.25, 0.3 and 0.15: 98.2, rounded
  // down.
  expect(getCombatLvl({ attack: top, strength: top })).toBe(98);
  expect(getCombatLvl({ defense: top, attack: top, strength: top, ranged: top, magic: top })).toBe(188);
});
