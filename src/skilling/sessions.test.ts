/*
 * Checks sessions, goals and level-ups against a fake device whose clock moves only when a test
 * passes time on it. Before each test the platform, the game, the announced levels and the screen
 * are set anew, as they are shared by the whole module. A test then puts an action in progress
 * with `work`, or sets XP directly, and compares the results with figures worked out by hand.
 */
import { beforeEach, expect, test } from "vitest";
import { endActivity } from "../core/activity";
import { work } from "../core/fake-player";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { getXPFor, resetAnnouncedLevels } from "../core/levels";
import type { RunningAction } from "../core/run";
import { screen } from "../core/screen";
import { deservesSummary, openSkillSession } from "../core/tally";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { noWeather } from "../world/fake-weather";
import { _confirmSkillGoal, clearSkillGoal, goalReached, timeToGoal } from "./goals";
import { checkLevelUp } from "./level-ups";
import {
  closeSkillSession,
  getSkillSessionRates,
  materialsLastMs,
  resetSkillSession,
  timeToNextLevel,
} from "./sessions";

let device: FakeDevice;

beforeEach(noWeather);
// The fake device goes in first, so that the steps after it run on this one and not on the device
// of the test before.
beforeEach(() => {
  device = fakeDevice();
  usePlatform(device);
  endActivity();
  replaceGame(_freshDefaults());
  resetAnnouncedLevels(game.skills);
  Object.assign(screen, { currentTab: "skills", currentSkill: null });
});

/**
 * `adjTime` takes precedence over `time`, and a batch holds two units: 1600 / 2 = 800 ms each, or
 * 4500 units an hour.
 */
const TREE: RunningAction = {
  skill: "woodcutting",
  name: "Tree",
  level: 1,
  xp: 7.6,
  time: 2400,
  adjTime: 1600,
  _batchMult: 2,
};
/**
 * The gold is a range, of which the rates use the middle: (6 + 19) / 2 = 12.5.
 */
const MERCHANT: RunningAction = {
  skill: "thieving",
  name: "Merchant",
  type: "pickpocket",
  level: 10,
  xp: 17,
  time: 2800,
  gold: [6, 19],
};
const SUMMON: RunningAction = { skill: "arcane_arts", name: "Spark Rune", displayName: "Summoning", time: 30_000 };

// All XP here is multiplied by 1.75. For the tree the pet adds a quarter: 7.6 × 1.25 × 1.75 × 4500
// = 74,812.5, rounded down. The theft takes 3600 ms, so there are 1000 tries an hour; half
// succeed, and 12.5 × 0.5 × 1000 gives 6250 gold.
test.each([
  [
    "a batch counts by its units, and the pet's logs count too",
    TREE,
    "Chuck",
    { xpHr: 74_812, actHr: 4500, goldHr: 0 },
  ],
  [
    "Otto's fish are those of the next node",
    { skill: "fishing", name: "Minnow", level: 1, xp: 2.1, time: 1800 },
    "Otto",
    { xpHr: Math.floor((2.1 + 0.2 * 2.55) * 1.75 * 2000), actHr: 2000, goldHr: 0 },
  ],
  [
    "a theft pays as often as it succeeds",
    { ...MERCHANT, time: 3600, level: 1 },
    null,
    { xpHr: Math.floor(17 * 1.75 * 0.5 * 1000), actHr: 1000, goldHr: 6250 },
  ],
  ["a summon earns nothing", SUMMON, null, { xpHr: 0, actHr: 0, goldHr: 0 }],
] satisfies [string, RunningAction, string | null, object][])("%s", (_, action, pet, rates) => {
  // Without an open session the rates would be 0 whatever the action, since they need its skill
  // and its start.
  openSkillSession(action.skill);
  game.equip.pet = pet;
  work(action);
  expect(getSkillSessionRates()).toEqual(rates);
});

test("materials last as long as their units take", () => {
  Object.assign(game.inv, { "Raw Minnow": 10 });
  // A batch of 4 takes 4000 ms, so one unit takes 1000 ms and 10 raw fish last 10,000 ms.
  work({ skill: "cooking", name: "Minnow", time: 1000, adjTime: 4000, _batchMult: 4 });
  expect(materialsLastMs()).toBe(10_000);
  work(SUMMON);
  expect(materialsLastMs()).toBe(0);
});

test("a wait for the next level of 100 hours is not told", () => {
  // Level 2 is 99 XP away, which is one hour at this rate. At 0.99 an hour it is exactly 100
  // hours, and the limit itself already counts as too long.
  expect(timeToNextLevel("mining", 99)).toBe(3_600_000);
  expect(timeToNextLevel("mining", 0.99)).toBeNull();
  // Level 130 has no next level, so even an enormous rate gives no time.
  game.skills.mining = getXPFor(130);
  expect(timeToNextLevel("mining", 1e9)).toBeNull();
});

test("a session of five minutes ends with its summary, unless the player goes on", () => {
  openSkillSession("mining");
  const session = game.skillSession;
  device.pass(299_999);
  expect(deservesSummary(session)).toBe(false);
  device.pass(1);
  expect(deservesSummary(session)).toBe(true);
  work({ skill: "mining", name: "Copper Vein", time: 2400 });
  // The same session is still on record, but mining has been taken up again, so the call must
  // leave it alone.
  closeSkillSession(session);
  expect(game.skillSession).toBe(session);
  endActivity();
  closeSkillSession(session);
  expect(game.skillSession.startTime).toBeNull();
});

test("a reset leaves nothing of the session but its skill", () => {
  openSkillSession("thieving");
  Object.assign(game.skillSession, { xp: 5, gold: 7, caught: 2, petBonusGold: 3 });
  resetSkillSession();
  // `gold`, `caught` and `petBonusGold` must be gone, not merely 0. The start is the present
  // moment, as the clock has not moved.
  expect(game.skillSession).toEqual({
    skill: "thieving",
    xp: 0,
    items: {},
    count: 0,
    startTime: device.clock.deviceNow(),
  });
});

test("a goal must be ahead, is announced once, and again after it was changed", () => {
  game.skills.mining = getXPFor(40);
  // In turn: below the range, above it, no number, empty, and the level already reached.
  for (const text of ["0", "131", "abc", "", "40"]) expect(_confirmSkillGoal("mining", 40, text)).toBe(false);
  // Text after the digits is ignored, so this sets 45.
  expect(_confirmSkillGoal("mining", 40, "45x")).toBe(true);
  expect(game.skillGoals).toEqual({ mining: 45 });
  // The rate equals the XP still missing, hence one hour.
  expect(timeToGoal("mining", getXPFor(45) - getXPFor(40))).toBe(3_600_000);
  expect(timeToGoal("mining", 0)).toBeNull();
  expect(goalReached("mining")).toBe(false);
  game.skills.mining = getXPFor(45);
  // With notices off the goal still counts as reached, but it is not marked as announced, so it
  // can be announced later.
  game.goalNotif = false;
  expect(goalReached("mining")).toBe(true);
  expect(game.skillGoalsNotified?.mining).toBeUndefined();
  game.goalNotif = true;
  goalReached("mining");
  expect(game.skillGoalsNotified).toEqual({ mining: true });
  clearSkillGoal("mining");
  expect([game.skillGoals, game.skillGoalsNotified]).toEqual([{}, {}]);
});

test("a defence level adds its hit points to those left", () => {
  game.hp = 30;
  const { maxHp } = game;
  checkLevelUp("defense", 0, getXPFor(3));
  expect(game.hp - 30).toBe(game.maxHp - maxHp);
  const { hp } = game;
  // The same levels a second time must add nothing, or hit points could be gained by repeating the
  // call.
  checkLevelUp("defense", 0, getXPFor(3));
  expect(game.hp).toBe(hp);
});

test("the store is asked for a rating until it answers, once the player has come some way", async () => {
  let asked = 0;
  const requestReview = async () => {
    // The first request fails and later ones succeed.
    if (++asked === 1) throw new Error("busy");
  };
  usePlatform({ phone: { ...device.phone, native: true, requestReview } });
  const levelUp = async (level: number) => {
    game.skills.mining = getXPFor(level);
    checkLevelUp("mining", 0, game.skills.mining);
    // Nothing here awaits `checkLevelUp`, so these two turns let the request settle before the
    // flag is read.
    await Promise.resolve();
    await Promise.resolve();
  };
  game.skills.thieving = getXPFor(100);
  await levelUp(37);
  expect(asked).toBe(0);
  await levelUp(38);
  // The failed request leaves the flag unset, so level 39 asks again; after that success, level 40
  // does not.
  expect([asked, game.hasRequestedReview]).toEqual([1, false]);
  await levelUp(39);
  await levelUp(40);
  expect([asked, game.hasRequestedReview]).toEqual([2, true]);
});

test("a tool above the player's level goes back to the bag in its tier, seen from the overview only", () => {
  game.tools.woodcutting = "Titanium Axe";
  game.toolRarities.woodcutting = 5;
  Object.assign(game.inv, { "Raw Kraken": 2 });
  // While a skill's page is open the axe stays in hand, although its level is too high.
  screen.currentSkill = "mining";
  checkLevelUp("mining", 0, 1);
  expect(game.tools.woodcutting).toBe("Titanium Axe");
  screen.currentSkill = null;
  checkLevelUp("mining", 0, 1);
  expect(game.tools.woodcutting).toBeNull();
  expect(game.itemRarities["Titanium Axe"]).toEqual({ "5": 1 });
  expect(game.inv["Raw Octopus"]).toBe(2);
});
