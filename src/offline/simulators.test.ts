import { beforeEach, expect, test, vi } from "vitest";
import { bossTime } from "../bosses/record";
import { setAccount } from "../cloud/session";
import { endActivity } from "../core/activity";
import { events } from "../core/events";
import { level, wear, work } from "../core/fake-player";
import { fight } from "../core/fight";
import { _freshDefaults, game, type LastAction, replaceGame } from "../core/game";
import { getLevel, getMaxHpFor, getXPFor, resetAnnouncedLevels } from "../core/levels";
import { run } from "../core/run";
import { newSkillSession } from "../core/session-loot";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { startLastAction } from "../skilling/resume";
import { noWeather } from "../world/fake-weather";
import { applyOfflineProgress } from "./apply";
import { processBackgroundTime } from "./background";
import { calculateOfflineProgress } from "./cold";
import { watchGains } from "./differences";
import type { OfflineResults } from "./results";

const notices = vi.hoisted((): string[] => []);
vi.mock("../core/toasts", async (load) => ({
  ...(await load<typeof import("../core/toasts")>()),
  mark: String,
  goldMark: String,
  notify: (text: string) => void notices.push(text),
}));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** What everybody's XP is multiplied by. */
const BASE = 1.75;

let device: FakeDevice;
const steps: unknown[] = [];
/** What a quest pays for every step. */
let reward = 0;
events.questStep.on((...step) => {
  steps.push(step);
  game.gold += reward;
});

beforeEach(() => {
  // In the middle of a month without any event.
  device = fakeDevice(Date.UTC(2026, 5, 10));
  usePlatform(device);
  endActivity();
  replaceGame({ ..._freshDefaults(), hp: 105, maxHp: 105 });
  resetAnnouncedLevels(game.skills);
  setAccount({ uid: "robin", email: null, createdAt: null });
  noWeather();
  vi.spyOn(console, "log").mockImplementation(() => {});
  notices.length = 0;
  steps.length = 0;
  reward = 0;
});

function comeBack(span: number): OfflineResults {
  const results = calculateOfflineProgress(span);
  if (!results) throw new Error("nothing was granted");
  applyOfflineProgress(results);
  return results;
}

function goneWorking(action: LastAction): void {
  game.lastAction = action;
}

/** The same work, in a game that only went into the background. */
function worksOn(action: LastAction): void {
  game.lastActivity = { kind: "skill", action };
}

// ---- fights

test("ten minutes among chickens", () => {
  game.fightTarget = "chicken";
  const results = comeBack(10 * MINUTE);
  expect(results).toMatchObject({ kills: 164, gold: 164, combatMs: 600_000, died: false });
  expect(results.items).toEqual({ Feathers: 984, Bones: 164, "Raw Chicken": 164 });
  for (const [skill, xp] of Object.entries({ attack: 2009, strength: 2009, defense: 1406.3 })) {
    expect(results.xp[skill as "attack"]).toBeCloseTo(xp, 6);
    expect(game.skills[skill as "attack"]).toBeCloseTo(xp, 6);
  }
  expect(game).toMatchObject({ gold: 175 + 164, kills: 164, killLog: { Chicken: 164 }, fightTarget: "chicken" });
  expect(game.inv).toMatchObject({ Feathers: 12 + 984, Bones: 5 + 164 });
  expect(game.resourceLog).toMatchObject({ Feathers: 984 });
  expect(game.sessionLoot).toMatchObject({ kills: 164, gold: 164, xp: 2009, items: { Feathers: 984 } });
  expect(game.timeSpent).toEqual({ combat: 600_000 });
  expect(steps).toEqual([
    ["kill", "Chicken", 164],
    ["kill_any", "any", 164],
    ["kill_zone", "meadow", 164],
    ["kill_melee_zone", "meadow", 164],
  ]);
});

test("levels gained on the way make the player faster", () => {
  game.fightTarget = "chicken";
  const results = comeBack(HOUR);
  expect(results.kills).toBe(1154);
  expect(results.xp.attack).toBeCloseTo(14_136.5, 6);
});

test("a player who falls keeps what is left and does not fight again", () => {
  game.fightTarget = "meadow_boss";
  game.lastActivity = { kind: "combat", fightTarget: "meadow_boss", zone: "meadow" };
  const results = comeBack(HOUR);
  expect(results).toMatchObject({ died: true, diedAfter: 3600, foodEaten: 3, kills: 0, combatMs: 3600 });
  expect(game).toMatchObject({ hp: 10, fightTarget: null, lastActivity: null, inv: { "Cooked Chicken": 3 } });
});

test("the background counts whole ticks: the one that kills is not survived", () => {
  game.lastActivity = { kind: "combat", fightTarget: "meadow_boss", zone: "meadow" };
  expect(processBackgroundTime(HOUR)).toMatchObject({ died: true, diedAfter: 3000 });
  expect(game).toMatchObject({ hp: 10, fightTarget: null, lastActivity: null });
  expect(fight.currentFight).toBeNull();
  expect(notices[0]).toMatch(/^You died after vanquishing 0 monsters while away! \(3s survived\)/);
});

test("in the background everything is in the record at once", () => {
  game.lastActivity = { kind: "combat", fightTarget: "chicken", zone: "meadow" };
  processBackgroundTime(10 * MINUTE);
  const { kills, items } = game.sessionLoot;
  expect(kills).toBeGreaterThan(150);
  expect(items).toEqual({ Feathers: kills * 6, Bones: kills, "Raw Chicken": kills });
  expect(game.inv.Feathers).toBe(12 + kills * 6);
  expect(game.killLog).toEqual({ Chicken: kills });
  expect(game.skills.attack).toBeCloseTo(kills * 7 * BASE, 6);
  expect(game.maxHp).toBe(getMaxHpFor(getLevel(game.skills.defense)));
  expect(game.maxHp).toBeGreaterThan(105);
  expect([fight.now, game.fightTarget, bossTime.lastGoesOn]).toEqual([null, null, true]);
  expect(steps[0]).toEqual(["kill", "Chicken", kills]);
});

test("one kill is all without autofight", () => {
  Object.assign(game, { fightTarget: "chicken", autoFight: false });
  expect(comeBack(HOUR)).toMatchObject({ kills: 1, autoFightOff: true });
  expect(game.fightTarget).toBeNull();
  expect(game.inv.Feathers).toBe(12 + 6);
  game.lastActivity = { kind: "combat", fightTarget: "chicken", zone: "meadow" };
  processBackgroundTime(HOUR);
  expect(game.kills).toBe(1);
});

test("every shot is paid for, the last arrow of a tier passes the bow on to the next, and then the fight is over", () => {
  level({ ranged: 40, defense: 40 });
  game.equip.shield = null;
  wear({ weapon: "Short Bow", ammo: ["Copper Arrows", 3] });
  game.itemRarities = { "Copper Arrows": { "1": 100, "3": 50 } };
  game.keptAmmoTiers = { "Copper Arrows": [1] };
  game.fightTarget = "chicken";
  const results = comeBack(HOUR);
  expect(results.ranOutOfAmmo).toBe(true);
  expect(game.itemRarities).toEqual({ "Copper Arrows": { "1": 100 } });
  expect([game.equip.ammo, game.fightTarget]).toEqual([null, null]);
  // Every shot kills, and the one that finds nothing hits too.
  expect(results.kills).toBe(50);
});

test("a potion ends on the way and its bonus with it", () => {
  game.activeEffects = [{ name: "Minor Fortune Potion", stat: "gold_boost", value: 1, msLeft: 5 * MINUTE }];
  game.fightTarget = "cow";
  level({ attack: 60, strength: 60, defense: 60 });
  game.skills.attack += 1;
  const results = comeBack(10 * MINUTE);
  const each = 10.5 * BASE;
  expect(results.gold).toBeGreaterThan(results.kills * Math.floor(each) * 1.4);
  expect(results.gold).toBeLessThan(results.kills * Math.floor(each) * 1.6);
  expect(game.activeEffects).toEqual([]);
});

// ---- work

test("an hour at a tree", () => {
  goneWorking({ type: "gathering", skill: "woodcutting", name: "Tree" });
  const results = comeBack(HOUR);
  expect(results).toMatchObject({ skillActions: 1500, leftoverTime: 0, activeMs: HOUR });
  expect(results.xp.woodcutting).toBeCloseTo(19_950, 6);
  expect(game.inv.Logs).toBe(1500);
  expect(game.resourceLog.Logs).toBe(1500);
  expect(game.timeSpent).toEqual({ woodcutting: HOUR });
  expect(steps).toContainEqual(["gather", "Logs", 1500]);
});

test("the background pays the same, once", () => {
  worksOn({ type: "gathering", skill: "woodcutting", name: "Tree" });
  processBackgroundTime(HOUR);
  expect(game.inv.Logs).toBe(1500);
  expect(game.skills.woodcutting).toBeCloseTo(19_950, 6);
  expect(game.skillSession).toMatchObject({ skill: "woodcutting", count: 1500 });
  expect(notices[0]).toMatch(/^\+1,500 Logs \(1h/);
});

test("potions of gatherers last for their part of the span", () => {
  game.activeEffects = [
    { name: "Minor Gathering Potion", stat: "gathering_speed", value: 1, msLeft: 12_000 },
    { name: "Minor Gathering XP Potion", stat: "gathering_xp_boost", value: 0.5, msLeft: 2 * HOUR },
  ];
  goneWorking({ type: "gathering", skill: "woodcutting", name: "Tree" });
  const results = comeBack(MINUTE);
  // 10 trees at 1,200 ms, and 20 at 2,400 ms.
  expect(results.skillActions).toBe(30);
  expect(results.xp.woodcutting).toBeCloseTo(30 * 7.6 * BASE * 1.5, 6);
  expect(game.activeEffects).toMatchObject([{ stat: "gathering_xp_boost", msLeft: 2 * HOUR - MINUTE }]);
});

test.each([
  ["cold", (span: number) => void comeBack(span)],
  ["background", (span: number) => void processBackgroundTime(span)],
])("%s: a smith stops when the coal is gone", (_, pass) => {
  game.inv = { "Iron Bar": 85, Coal: 42 };
  level({ smithing: 20 });
  const action = { type: "smithing", name: "Steel Bar" } as const;
  worksOn(action);
  pass(DAY);
  expect(game.inv).toEqual({ "Iron Bar": 43, "Steel Bar": 42 });
  expect(steps).toEqual([["craft", "Steel Bar", 42]]);
  expect(game.timeSpent.smithing).toBeLessThan(HOUR);
});

test("arrows of a craft are held once, in their tiers", () => {
  device.draw = () => Math.random();
  level({ crafting: 50 });
  game.inv = { "Arrow Shafts": 150, Feathers: 150, "Copper Bar": 10 };
  goneWorking({ type: "crafting", name: "Copper Arrows" });
  const results = comeBack(HOUR);
  const held = Object.values(game.itemRarities["Copper Arrows"] ?? {}).reduce((sum, qty) => sum + qty, 0);
  expect([held, results.items["Copper Arrows"], game.resourceLog["Copper Arrows"]]).toEqual([1500, 1500, 1500]);
  expect(results.skillActions).toBe(10);
  expect(game.inv["Copper Arrows"]).toBeUndefined();
});

test("bones are buried as far as time and bones allow", () => {
  game.inv = { Bones: 10 };
  goneWorking({ type: "divinity", boneType: "bones" });
  expect(comeBack(50 * 2500)).toMatchObject({ skillActions: 10, activeMs: 25_000 });
  expect(game.inv).toEqual({});
  expect(game.skills.divinity).toBeCloseTo(50 * BASE, 6);
});

test("a theft under way goes on where it was", () => {
  const action = { type: "thieving", thievingType: "pickpocket", name: "Peasant" } as const;
  goneWorking(action);
  const results = comeBack(61_500);
  expect(results.thievingSuccess + results.thievingCaught).toBe(20);
  expect(game._offlineLeftoverProgress).toBe(50);
  expect(game.gold).toBe(175 + results.gold);

  startLastAction(action);
  run.actionProgress = 40;
  processBackgroundTime(2.3 * 3000);
  expect(run.actionProgress).toBeCloseTo(70, 6);
});

test("a summon comes to its end, or goes on live", () => {
  game.unlockedRunes = ["Spark Rune"];
  const summon = { type: "summon_rune", name: "Spark Rune", time: 30_000 } as const;
  Object.assign(game, { lastAction: summon });
  work({ skill: "arcane_arts", name: "Spark Rune", displayName: "Summoning", time: 30_000 });
  processBackgroundTime(20_000);
  expect(game.inv["Spark Rune"]).toBeUndefined();
  processBackgroundTime(45_000);
  expect(game.inv["Spark Rune"]).toBe(1);
  expect(run.actionProgress).toBe(100);
});

test("what quests pay stands in the report only after the background, as a part of what the purse has gained", () => {
  const action = { type: "gathering", skill: "woodcutting", name: "Tree" } as const;
  reward = 500;
  worksOn(action);
  expect(comeBack(HOUR).gold).toBe(0);
  expect(game.gold).toBeGreaterThan(175);
  replaceGame(_freshDefaults());
  worksOn(action);
  const gains = watchGains();
  expect(gains(HOUR, processBackgroundTime(HOUR)).gold).toBe(game.gold - 175);
});

test("a session that is begun for the span is not measured by the one before it", () => {
  worksOn({ type: "smithing", name: "Copper Bar" });
  game.inv = { "Copper Ore": 50 };
  game.skillSession = { ...newSkillSession("thieving", 1), items: { "Copper Bar": 40 } };
  const gains = watchGains();
  expect(gains(HOUR, processBackgroundTime(HOUR)).items).toEqual({ "Copper Bar": 50 });
});

// ---- how long, and against what

test("time away counts from a minute up to four weeks, and only for an account", () => {
  goneWorking({ type: "gathering", skill: "mining", name: "Copper Vein" });
  game.hp = 1;
  expect(calculateOfflineProgress(59_999)).toBeNull();
  expect(game.hp).toBe(105);
  expect(calculateOfflineProgress(40 * DAY)).toMatchObject({ time: 28 * DAY, activeMs: 28 * DAY });
  setAccount(null);
  expect(calculateOfflineProgress(HOUR)).toBeNull();
});

test("who stopped by hand is granted the last activity, and finds it running", () => {
  worksOn({ type: "gathering", skill: "mining", name: "Copper Vein" });
  comeBack(HOUR);
  expect(game.inv["Copper Ore"]).toBeGreaterThan(1000);
  expect(game.lastAction).toMatchObject({ name: "Copper Vein" });
});

test("what the player's level does not allow yields nothing", () => {
  goneWorking({ type: "gathering", skill: "mining", name: "Aeonite Vein" });
  expect(comeBack(HOUR)).toMatchObject({ items: {}, xp: {}, activeMs: 0 });
  game.skills.mining = getXPFor(130);
  expect(comeBack(HOUR).skillActions).toBeGreaterThan(0);
});

test.each(["haunted", "meadow"])(
  "the Haunted Hollow, left from %s, gives only what was fought until it closed",
  (zone) => {
    // An hour before the end of the event's earnings the player went to sleep there.
    const gone = Date.UTC(2026, 10, 1) - HOUR;
    device.setDeviceClock(gone + 10 * HOUR);
    Object.assign(game, { hauntedPortal: true, zone, unlocked: ["meadow", "haunted"] });
    level({ attack: 130, strength: 130, defense: 130 });
    game.lastActivity = { kind: "combat", fightTarget: "h_chicken", zone };
    game.fightTarget = "h_chicken";
    const results = comeBack(10 * HOUR);
    expect(results.time).toBe(10 * HOUR);
    expect([game.zone, game.fightTarget, game.lastActivity]).toEqual(["meadow", null, null]);
    expect(results.combatMs).toBeLessThanOrEqual(HOUR);
  },
);
