/*
 * Checks the forecast of when food runs out against the background simulation itself. Each case
 * builds a fresh player in front of a foe, asks for the forecast, and then either fights for a
 * share of that time or changes one condition that should void it. The clock and the draws are
 * fixed before every test, so the results repeat.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { setAccount } from "../cloud/session";
import { findMonster } from "../combat/kill";
import { beginActivity, endActivity } from "../core/activity";
import { face, level, potion, wear } from "../core/fake-player";
import { fight } from "../core/fight";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { getMaxHpFor } from "../core/levels";
import { _seededRandom } from "../core/random";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { processBackgroundTime } from "./background";
import { _foodOutMs, _foodOutPlan } from "./food-plan";

const FOOD = "Cooked Chicken";

/**
 * Replaces the whole record, so anything a test wants different must be set after this call. The
 * foe is faced as a copy, which keeps changes to it out of the monster table.
 */
function fightAt(skill: number, foe: string): void {
  replaceGame(_freshDefaults());
  const monster = findMonster(foe);
  if (!monster) throw new Error(foe);
  level({ attack: skill, strength: skill, defense: skill, ranged: skill });
  game.maxHp = getMaxHpFor(skill);
  Object.assign(game, { hp: game.maxHp, inv: { [FOOD]: 200 }, fightTarget: foe });
  game.lastActivity = { kind: "combat", fightTarget: foe, zone: "meadow" };
  face({ ...monster, currentHp: monster.hp });
}

beforeEach(() => {
  const device = fakeDevice(Date.UTC(2026, 5, 10));
  device.draw = _seededRandom(7);
  usePlatform(device);
  setAccount({ uid: "robin", email: null, createdAt: null });
  vi.spyOn(console, "log").mockImplementation(() => {});
});

const brew = { ...potion("Minor Defense Potion"), stat: "def", value: 400, msLeft: 30 * 60_000 };

test.each([
  ["cow", 20, []],
  ["goblin", 40, []],
  ["scorpion", 60, []],
  ["scorpion", 60, [brew]],
])("against a %s at level %i the food lasts as long as was foretold", (foe, skill, activeEffects) => {
  const leftAfter = (share: number): number => {
    fightAt(skill, foe);
    // The cases share one brew, so the simulation gets a copy whose time it can run down.
    game.activeEffects = structuredClone(activeEffects);
    // The forecast is taken before the simulation starts. A missing one counts as 0 ms, which
    // leaves all 200 pieces and fails the second check below.
    processBackgroundTime((_foodOutMs() ?? 0) * share);
    return game.inv[FOOD] ?? 0;
  };
  // The forecast may be off by 15 percent either way: if it says 100 minutes, food must be left
  // after 85 and gone after 115.
  expect(leftAfter(0.85)).toBeGreaterThan(5);
  expect(leftAfter(1.15)).toBe(0);
});

test("a potion that ends on the way makes the food last longer", () => {
  fightAt(60, "scorpion");
  const plain = _foodOutMs() ?? 0;
  game.activeEffects = [brew];
  expect(_foodOutMs()).toBeGreaterThan(plain + 20 * 60_000);
  // The forecast swaps the active effects while it reads ahead, so they have to be back in place
  // afterwards.
  expect(game.activeEffects).toEqual([brew]);
});

test("there is no plan where something else ends the fight, or nothing does", () => {
  // Asserts a forecast first, so that the null afterwards can only come from the change.
  const without = (change: () => void): void => {
    fightAt(60, "scorpion");
    expect(_foodOutMs()).not.toBeNull();
    change();
    expect(_foodOutMs()).toBeNull();
  };
  without(() => Object.assign(fight.currentFight ?? {}, { _worldBoss: true }));
  without(() => Object.assign(game, { autoEat: false }));
  without(() => Object.assign(game, { autoFight: false }));
  without(() => game.keptFoods.push(FOOD));
  // 20 arrows are fewer than the ticks the food would last, so the shots end the fight first.
  without(() => {
    game.equip.shield = null;
    wear({ weapon: "Short Bow", ammo: "Copper Arrows" });
    game.itemRarities = { "Copper Arrows": { "1": 20 } };
  });
  without(() => {
    beginActivity({ kind: "attempt", boss: "skill_boss_treant", stop: endActivity });
  });
  fightAt(60, "chicken");
  expect(_foodOutPlan()).toBeNull();
});

test("who is likely to die first is not warned of the food", () => {
  fightAt(40, "meadow_boss");
  // The plan exists, but a risk of 1 is above the limit of 0.5, so the time is withheld.
  expect(_foodOutPlan()?.deathRisk).toBe(1);
  expect(_foodOutMs()).toBeNull();
});
