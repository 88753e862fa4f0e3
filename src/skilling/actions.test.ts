import { beforeEach, expect, test } from "vitest";
import { beginActivity, endActivity } from "../core/activity";
import { events, type Gains } from "../core/events";
import { face } from "../core/fake-player";
import type { FightRecord } from "../core/fight";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { getXPFor, resetAnnouncedLevels } from "../core/levels";
import { _seededRandom } from "../core/random";
import { run } from "../core/run";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { noWeather } from "../world/fake-weather";
import { stopAction } from "./action";
import { startCooking } from "./cooking";
import { trainDivinity } from "./divinity";
import { startGathering } from "./gathering";
import { startArcaneArts, startCrafting, startSmithing } from "./production";
import { startLastAction } from "./resume";
import { _wraithSacrificeState, sacrificeDragonfireRune, summonQuestRelic, summonRune, unlockRune } from "./summon";
import { chancePercent, startThieving, thievingChance } from "./thieving";

/** What everybody's XP is multiplied by. */
const BASE = 1.75;

let device: FakeDevice;
let shown: Gains[] = [];
let summaries = 0;
const steps: unknown[] = [];
events.gained.on((gains) => void shown.push(gains));
events.skillSessionEnded.on(() => void summaries++);
events.questStep.on((...step) => void steps.push(step));

beforeEach(noWeather);
beforeEach(() => {
  device = fakeDevice();
  // No luck: neither pets nor treasures turn up.
  device.draw = 0.999_999;
  usePlatform(device);
  endActivity();
  replaceGame({ ..._freshDefaults(), inv: {}, itemRarities: {} });
  resetAnnouncedLevels(game.skills);
  shown = [];
  steps.length = 0;
  summaries = 0;
});

test("gathering pays at the exact pace of its node, two at a time when one is too quick", () => {
  startGathering("woodcutting", "Tree");
  device.pass(2300);
  expect(game.inv.Logs).toBeUndefined();
  device.pass(100);
  expect(game.inv.Logs).toBe(1);
  expect(game.skills.woodcutting).toBeCloseTo(7.6 * BASE);

  game.skills.woodcutting = getXPFor(35);
  game.tools.woodcutting = "Cobalt Axe"; // 2400 / 2.8 = 857 ms
  device.pass(1800);
  expect(run.currentAction).toMatchObject({ adjTime: 1714, _batchMult: 2 });
  expect(game.inv.Logs).toBe(3);
  device.pass(1714 * 10);
  expect(game.inv.Logs).toBe(23);
  expect(game.resourceLog.Logs).toBe(23);
  expect(game.skillSession).toMatchObject({ skill: "woodcutting", count: 23, items: { Logs: 23 } });
});

test.each([
  [
    "cooks the last fish in a smaller batch",
    () => startCooking("minnow"),
    { "Raw Minnow": 5 },
    1200,
    3,
    { "Cooked Minnow": 5 },
  ],
  [
    "makes as many spells as it has glyphs for",
    () => startArcaneArts("Spark"),
    { "Minor Imbued Glyph": 4 },
    1053,
    4,
    { Spark: 4 },
  ],
  [
    "cooks meat under its own name",
    () => startCooking("deepfin"),
    { "Raw Deepfin Meat": 1 },
    1050,
    1,
    { "Cooked Deepfin": 1 },
  ],
  [
    "brews",
    () => startCrafting("Minor Attack Potion"),
    { "Rotten Flesh": 3, "Vital Essence": 9, "Empty Vial": 9 },
    1500,
    1,
    { "Rotten Flesh": 1, "Vital Essence": 8, "Empty Vial": 8, "Minor Attack Potion": 1 },
  ],
  ["buries", () => trainDivinity("bones"), { Bones: 1 }, 2500, 0, {}],
])("%s, then stops", (_, start, held, ms, made, left) => {
  Object.assign(game.inv, held);
  start();
  device.pass(Math.ceil(ms / 100) * 100);
  expect(Object.values(shown[0]?.items ?? {})[0] ?? 0).toBe(made);
  device.pass(ms * 3);
  expect(game.inv).toEqual(left);
  expect(run.currentAction).toBeNull();
  expect(game.lastAction).toBeNull();
  expect(summaries).toBe(1);
});

test("a potion trains alchemy although it is started and resumed as a craft", () => {
  Object.assign(game.inv, { "Rotten Flesh": 2, "Vital Essence": 1, "Empty Vial": 1 });
  startCrafting("Minor Attack Potion");
  expect(game.lastAction).toEqual({ type: "crafting", name: "Minor Attack Potion" });
  expect(game.skillSession.skill).toBe("alchemy");
  device.pass(1500);
  expect(game.skills).toMatchObject({ alchemy: 25 * BASE, crafting: 0 });
  expect(shown[0]).toMatchObject({ skill: "alchemy" });
});

test("every arrow of a craft has a tier of its own", () => {
  Object.assign(game.inv, { "Arrow Shafts": 15, Feathers: 15, "Copper Bar": 1 });
  device.draw = _seededRandom(1);
  startCrafting("Copper Arrows");
  device.pass(1500);
  const tiers = Object.values(game.itemRarities["Copper Arrows"] ?? {});
  expect(tiers.length).toBeGreaterThan(3);
  expect(tiers.reduce((sum, qty) => sum + qty, 0)).toBe(150);
  expect(game.skillSession.items["Copper Arrows"]).toBe(150);
  expect(steps).toEqual([["craft", "Copper Arrows", 150]]);
  expect(game.inv).toEqual({});
});

test("a start that fails leaves alone what runs, and one that succeeds ends it", () => {
  startGathering("fishing", "Minnow");
  for (const fails of [() => startSmithing("Copper Bar"), () => startCooking("shark"), () => trainDivinity("bones")])
    fails();
  expect([run.currentAction?.name, game.lastAction?.type]).toEqual(["Minnow", "gathering"]);

  let fled = 0;
  const foe = { id: "chicken" } as FightRecord;
  beginActivity({ kind: "fight", foe, isWalking: false, stop: () => void fled++ });
  game.fightTarget = "chicken";
  startGathering("mining", "Copper Vein");
  expect([fled, game.fightTarget, summaries]).toEqual([1, null, 0]);
  face(foe);
  expect(run.currentAction).toBeNull();
  device.pass(10_000);
  expect(game.inv).toEqual({});
});

test("a session lasts while its skill is trained", () => {
  startGathering("mining", "Copper Vein");
  device.pass(2400);
  startGathering("mining", "Glyphstone Vein");
  expect(game.skillSession).toMatchObject({ skill: "mining", count: 1 });
  startGathering("fishing", "Minnow");
  expect(game.skillSession).toMatchObject({ skill: "fishing", count: 0 });
  expect(summaries).toBe(0);
  stopAction();
  expect(summaries).toBe(1);
});

test.each([
  [24, 30, 0.28],
  [1, 30, 0.05],
  [30, 30, 0.55],
  [50, 30, 1],
])("level %i with a blessing robs a target of level %i", (level, target, chance) => {
  game.skills.thieving = getXPFor(level);
  game.skills.divinity = getXPFor(26);
  game.activePrayer = "light_fingers";
  expect(thievingChance(target)).toBeCloseTo(chance);
  expect(chancePercent(thievingChance(target))).toBe(Math.round(chance * 100));
});

test("without a bonus a theft is never certain", () => {
  game.skills.thieving = getXPFor(100);
  expect(thievingChance(1)).toBe(0.95);
});

test("what only the pet made possible is the pet's find", () => {
  game.skills.thieving = getXPFor(30);
  game.skills.divinity = getXPFor(26);
  game.activePrayer = "light_fingers";
  game.equip.pet = "Robin";
  const goldBefore = game.gold;
  device.draw = 0.8; // above the 77.5 % without Robin, below the 92 % with it
  startThieving("pickpocket", "Nobleman");
  device.pass(2500);
  const stolen = game.gold - goldBefore;
  expect(stolen).toBe(36);
  expect(game.skillSession).toMatchObject({ count: 1, caught: 0, gold: stolen, petBonusGold: stolen });

  device.draw = 0.95;
  device.pass(2500);
  expect(game.skillSession).toMatchObject({ count: 1, caught: 1, gold: stolen });
  expect(run.currentAction).not.toBeNull();
});

test("a lost rune comes back after 301 ticks, without training anything", () => {
  Object.assign(game.inv, { Spark: 100_000 });
  unlockRune("Spark Rune");
  expect(game.unlockedRunes).toEqual([]);
  game.skills.arcane_arts = getXPFor(80);
  unlockRune("Spark Rune");
  expect(game.inv).toEqual({ "Spark Rune": 1 });

  startGathering("mining", "Copper Vein");
  summonRune("Spark Rune");
  expect(run.currentAction?.skill).toBe("mining");
  game.inv = {};
  const xp = { ...game.skills };
  summonRune("Spark Rune");
  device.pass(30_000);
  expect(game.inv).toEqual({});
  device.pass(100);
  expect(game.inv).toEqual({ "Spark Rune": 1 });
  expect([run.currentAction, game.lastAction]).toEqual([null, null]);
  expect(game.skills).toEqual(xp);
  expect(game.skillSession.skill).toBe("mining");
});

test("the relic of a claimed quest comes back in its tier, and only when it is gone", () => {
  const quest = "rp_6";
  summonQuestRelic(quest);
  expect(run.currentAction).toBeNull();
  game.quests.completed.push(quest);
  startLastAction({ type: "summon_relic", name: "Runic Quiver", quest, time: 30_000 });
  run.actionProgress = 100;
  device.pass(100);
  expect(game.itemRarities).toEqual({ "Runic Quiver": { "12": 1 } });
  summonQuestRelic(quest);
  expect(run.currentAction).toBeNull();
});

test.each([
  ["the worn copy on a tie", 9, { "9": 1 }, 14, { "9": 1 }],
  ["the better one in the bag", 9, { "11": 2 }, 9, { "11": 1, "14": 1 }],
  ["one below the prize, not the best", 15, { "3": 1, "16": 1 }, 15, { "14": 1, "16": 1 }],
])("the sacrifice lifts %s", (_, worn, held, wornAfter, heldAfter) => {
  game.unlockedRunes = ["Dragonfire Rune", "Spark Rune"];
  game.inv = { "Dragonfire Rune": 1 };
  game.equip.ammo = "Wraith Rune";
  game.equippedRarity.ammo = worn;
  game.itemRarities = { "Wraith Rune": { ...held } as Record<string, number> };
  sacrificeDragonfireRune();
  expect(game.equippedRarity.ammo).toBe(wornAfter);
  expect(game.itemRarities).toEqual({ "Wraith Rune": heldAfter });
  expect([game.inv, game.unlockedRunes]).toEqual([{}, ["Spark Rune"]]);
});

test("a sacrifice that would gain nothing is refused", () => {
  game.unlockedRunes = ["Dragonfire Rune"];
  game.inv = { "Dragonfire Rune": 1 };
  expect(_wraithSacrificeState()).toMatchObject({ can: false });
  game.itemRarities = { "Wraith Rune": { "14": 1 } };
  expect(_wraithSacrificeState().why).toContain("or better");
  sacrificeDragonfireRune();
  expect(game.inv).toEqual({ "Dragonfire Rune": 1 });
});
