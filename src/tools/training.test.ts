import { beforeEach, expect, test } from "vitest";
import { level, newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import type { SkillId } from "../core/types";
import { getCalMethods, getEffective, optimalWay, paceOf, trainWith, wayOf, xpBetween, xpHr } from "./training";

const CLOUDY_WINTER_DAY = 1_769_040_000_000;
beforeEach(() => void newPlayer(CLOUDY_WINTER_DAY));

const fastest = (skill: SkillId, from: number, to: number) =>
  optimalWay(paceOf(skill), getCalMethods(skill), wayOf(skill, from, to));
const methodOf = (skill: SkillId, name: string) => {
  const method = getCalMethods(skill).find((row) => row.name === name);
  if (!method) throw new Error(name);
  return method;
};

test("the whole way of a woodcutter goes from tree to tree", () => {
  const way = fastest("woodcutting", 1, 130);
  expect(way.map(({ method, from }) => [method.name, from])).toEqual([
    ["Tree", 1],
    ["Birch Tree", 15],
    ["Aspen Tree", 30],
    ["Redwood Tree", 40],
    ["Ebony Tree", 50],
    ["Elder Tree", 70],
    ["Frozen Tree", 80],
    ["Abyssal Grove", 100],
    ["Sunken Grove", 122],
  ]);
  expect([way[0]?.actions, way[1]?.actions, way[8]?.actions]).toEqual([350, 1130, 638_217]);
  expect(way[0] && xpHr(way[0].action.xp, way[0].action.time)).toBe(19_950);
  expect(way.reduce((sum, { actions }) => sum + actions, 0)).toBe(1_479_694);
  expect((way.reduce((sum, { time }) => sum + time, 0) / 3_600_000).toFixed(1)).toBe("12097.6");
});

test("tools speed the way up, and XP that is there already shortens it", () => {
  game.tools.woodcutting = "Cobalt Axe";
  game.toolRarities.woodcutting = 3;
  expect(fastest("woodcutting", 1, 10)).toMatchObject([{ actions: 104, time: 104 * 812 }]);
  game.tools.woodcutting = "Copper Axe";
  game.toolRarities.woodcutting = 1;
  game.skills.woodcutting = 50;
  expect(fastest("woodcutting", 1, 2)).toMatchObject([{ actions: 4, time: 9600 }]);
});

test("below the player's level, the first stretch alone is shorter", () => {
  level({ woodcutting: 20 });
  const way = wayOf("woodcutting", 10, 40);
  const [birch] = fastest("woodcutting", 10, 40).slice(1);
  expect(xpBetween(way)).toBe(xpBetween(way, 20, 40));
  expect(birch?.xp).toBe(xpBetween(way, 15, 30));
});

test("a theft is more certain at every level, so each takes fewer tries than the first would say", () => {
  const pace = paceOf("thieving");
  const target = methodOf("thieving", "Peasant");
  const chances = [1, 5, 130].map((at) => getEffective(pace, target, at).xp / (target.xp * pace.xp));
  expect(chances.map((chance) => chance.toFixed(3))).toEqual(["0.500", "0.680", "0.950"]);
  const way = wayOf("thieving", 1, 20);
  expect(trainWith(pace, target, way).actions).toBeLessThan(xpBetween(way) / getEffective(pace, target, 1).xp);
});

test.each([
  ["Chuck", "woodcutting", "Tree", 1.25],
  ["Otto", "fishing", "Minnow", 1 + (0.2 * 2.55) / 2.1],
  ["Cole", "mining", "Aeonite Vein", 1 + 18.3 / 550],
  ["Sushi", "cooking", "Minnow", 1.12],
  ["Sushi", "smithing", "Copper Bar", 1],
] as const)("with %s, %s at %s yields %s times the XP", (pet, skill, name, factor) => {
  const before = getEffective(paceOf(skill), methodOf(skill, name), 130).xp;
  wear({ pet });
  expect(getEffective(paceOf(skill), methodOf(skill, name), 130).xp / before).toBeCloseTo(factor);
});

test("bones need no level, and the best of them takes the player all the way", () => {
  const way = fastest("divinity", 1, 130);
  expect(way).toHaveLength(1);
  expect(way[0]?.method.input).toEqual({ [way[0]?.method.name ?? ""]: 1 });
});
