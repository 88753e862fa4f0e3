import { beforeEach, expect, test, vi } from "vitest";
import { startFight } from "../combat/fight-loop";
import { newSkillBossRecord, newWorldBossRecord } from "../core/boss-record";
import { WEEK_MS } from "../core/clock";
import { events, type HuntResult } from "../core/events";
import { level } from "../core/fake-player";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { run } from "../core/run";
import { breathe } from "../platform/fake";
import { dropAction } from "../skilling/action";
import { startGathering } from "../skilling/gathering";
import { noWeather } from "../world/fake-weather";
import { attempt, skillBossFor } from "../world/weekly-bosses";
import { swbChestFor, swbRollChest, wbCacheChance, wbChestFor, wbRollChest } from "./chest-rolls";
import { _swbCheckClaim, _wbCheckClaim } from "./claim";
import { connect } from "./connect";
import { enterWeek, fillCloud, type Hunter, startAnew, WEEK } from "./fake-week";
import { _bossPauseSnapshot } from "./paused";
import { _wbKickAfterReturn, endRunningAttempt, resumeStoredAttempt, wbAttemptOverlapMs } from "./return";
import { startSkillBossAttempt } from "./skill-attempt";
import { swbState, swbTickDamage } from "./skill-boss";
import { startWorldBossAttempt } from "./world-attempt";
import { wbState } from "./world-boss";

const notices = vi.hoisted((): string[] => []);
vi.mock("../core/toasts", async (load) => ({
  ...(await load<typeof import("../core/toasts")>()),
  notify: (text: string) => void notices.push(text),
}));

let hunter: Hunter;
let asked: ((() => void) | null)[] = [];
let claimed: (readonly HuntResult[])[] = [];
connect();
events.endingAttempt.on((instead) => void asked.push(instead));
events.huntsClaimed.on((results) => void claimed.push(results));

beforeEach(async () => {
  asked = [];
  claimed = [];
  notices.length = 0;
  hunter = await enterWeek();
});

/** A draw at which no monster hits. */
const EVERY_BLOW_MISSES = 0.99;

async function begin(start: () => void): Promise<void> {
  start();
  await breathe();
}

// ---- chests

test.each([
  [0, 0, "Ashlyn's Minor Chest"],
  [325_000, 0.475, "Ashlyn's Minor Chest"],
  [649_999, 0.9, "Ashlyn's Minor Chest"],
  [650_000, 0.05, "Ashlyn's Lesser Chest"],
  [1_000_000, 0.590909, "Ashlyn's Lesser Chest"],
  [3_000_000, 0.9, "Ashlyn's Chest"],
])("%i damage rolls %f for %s", (dmg, chance, chest) => {
  expect(wbCacheChance(dmg)).toBeCloseTo(chance, 5);
  expect(wbChestFor(dmg).name).toBe(chest);
});

test("a missed roll falls back on smaller chests", () => {
  const kraken = skillBossFor(WEEK);
  hunter.device.draw = 0.89;
  expect(wbRollChest(650_000)?.name).toBe("Ashlyn's Minor Chest");
  expect(swbRollChest(kraken, 1_500_000)?.name).toBe("Kraken's Chest");
  expect(wbRollChest(100_000)).toBeNull();
  hunter.device.draw = 0.9;
  expect(swbRollChest(kraken, 5_000_000)).toBeNull();
});

// ---- live

test("two minutes against Ashlyn", async () => {
  hunter.device.draw = EVERY_BLOW_MISSES;
  startFight("chicken");
  await begin(startWorldBossAttempt);
  hunter.device.pass(50);
  const foe = fight.currentFight;
  expect(foe).toMatchObject({ _worldBoss: true, level: 4444, str: 2600 });
  if (foe) foe.currentHp = 5;
  hunter.device.pass(600 * 20);
  const { _wbAttemptDmg: dmg, _wbTicksLeft: left } = attempt;
  expect([left, foe?.currentHp, wbState().dmg]).toEqual([180, 1, dmg]);

  startGathering("woodcutting", "Tree");
  expect([asked.length, run.currentAction]).toEqual([1, null]);
  hunter.device.pass(600 * 180);
  expect(wbState()).toMatchObject({ att: 1, fullDone: 1, bestDmg: wbState().dmg });
  expect(fight.currentFight?.id).toBe("chicken");
});

test("the player falls, and what was dealt counts", async () => {
  Object.assign(game, { hp: 1, maxHp: 1300, autoEat: false });
  await begin(startWorldBossAttempt);
  hunter.device.draw = 0.2;
  hunter.device.pass(50 + 600 * 5);
  expect([fight.currentFight, game.hp]).toEqual([null, 1300]);
  expect(wbState()).toMatchObject({ att: 1, fullDone: 0, aTicks: 0 });
  expect(wbState().dmg).toBeGreaterThan(0);
});

test("gatherers strike with the speed of their skill", async () => {
  game.tools.fishing = "Iron Rod";
  game.toolRarities.fishing = 3;
  expect(swbTickDamage("fishing")).toBe(207);
  expect(Math.round(swbChestFor(skillBossFor(WEEK), 41_400).chance * 100)).toBe(19);
  await begin(startSkillBossAttempt);
  hunter.device.pass(600 * 200);
  expect(attempt._swbActive).toBeNull();
  expect(swbState()).toMatchObject({ dmg: 41_400, bestDmg: 41_400, att: 1 });
  await breathe();
  expect(await hunter.device.cloud.read(`skillboss/${WEEK}`)).toEqual({ total: 41_400, hunters: 1 });
});

test("the week ends in the middle of an attempt", async () => {
  hunter.device.pass(WEEK_MS - 86_400_000 - 30_000);
  await begin(startSkillBossAttempt);
  hunter.device.pass(60_000);
  expect(attempt._swbActive).toBeNull();
  const { pendingDmg, pendingBest, week, dmg } = swbState();
  expect([week, dmg, pendingBest]).toEqual([WEEK + 1, 0, pendingDmg]);
  expect(pendingDmg).toBeGreaterThan(0);
});

// ---- while the player is away

test.each([
  ["world boss", startWorldBossAttempt, wbState],
  ["skill boss", startSkillBossAttempt, swbState],
])("an attempt at the %s goes on alone, and its time is paid once", async (_, start, state) => {
  noWeather();
  hunter.device.draw = EVERY_BLOW_MISSES;
  startGathering("woodcutting", "Tree");
  await begin(start);
  hunter.device.pass(600 * 50 + 50);
  const before = state().dmg;
  endRunningAttempt("background");
  expect(state()).toMatchObject({ aTicks: 150, aDmg: before });

  hunter.device.pass(30_000);
  expect(state().aTicks).toBe(100);
  expect(state().awayDmg).toBe(state().dmg - before);
  expect(wbAttemptOverlapMs(30_000)).toBe(30_000);
  resumeStoredAttempt();
  expect(attempt._wbTicksLeft + attempt._swbTicksLeft).toBe(100);
  expect(attempt._wbAttemptDmg + attempt._swbAttemptDmg).toBe(state().dmg);

  endRunningAttempt("background");
  startAnew();
  hunter.device.draw = 0;
  hunter.device.pass(3_600_000);
  expect(state()).toMatchObject({ aTicks: 0, awayCache: 1, chestGot: 1, bestDmg: state().dmg });
  expect(wbAttemptOverlapMs(3_600_000)).toBe(60_000);
  expect(_bossPauseSnapshot()?.pausedAction).toMatchObject({ type: "gathering", name: "Tree" });
});

test("back again, the player goes on with the attempt, but not in the middle of something new", async () => {
  startGathering("woodcutting", "Tree");
  await begin(startSkillBossAttempt);
  endRunningAttempt("background");
  hunter.device.pass(6000);
  startGathering("fishing", "Minnow");
  game.lastActivity = game.lastAction && { kind: "skill", action: game.lastAction };
  _wbKickAfterReturn();
  hunter.device.pass(2000);
  expect([attempt._swbActive, run.currentAction?.name]).toEqual([null, "Minnow"]);

  dropAction();
  hunter.device.pass(3000);
  expect(attempt._swbActive).toBe("skill_boss_kraken");
  endRunningAttempt("background");
  hunter.device.shown = false;
  hunter.device.pass(200 * 600);
  hunter.device.shown = true;
  _wbKickAfterReturn();
  hunter.device.pass(2000);
  expect([attempt._swbActive, run.currentAction?.name]).toEqual([null, "Minnow"]);
});

test("an attempt that goes on beside something new leaves it its time, and what the attempt had interrupted is over", async () => {
  const told: number[] = [];
  events.attemptsEndedAway.on((ms) => void told.push(ms));
  startGathering("woodcutting", "Tree");
  await begin(startSkillBossAttempt);
  endRunningAttempt("background");
  hunter.device.pass(3000);
  _wbKickAfterReturn();
  hunter.device.pass(1000);
  // The monster falls at the first blow, and no tick runs until the next one stands.
  level({ attack: 60 });
  startFight("chicken");
  hunter.device.pass(1000);
  expect([attempt._swbActive, fight.currentFight?.id, _bossPauseSnapshot()]).toEqual([null, "chicken", null]);
  wbAttemptOverlapMs(3000);

  hunter.device.pass(20 * 60_000);
  expect(swbState()).toMatchObject({ aTicks: 0 });
  expect(wbAttemptOverlapMs(8 * 3_600_000)).toBe(0);
  _wbKickAfterReturn();
  hunter.device.pass(2000);
  expect(told).toEqual([0]);
});

test.each([
  ["Short Bow", null, 0, "No arrows equipped!"],
  ["Short Bow", "Copper Arrows", 0, "Out of arrows!"],
  ["Short Bow", "Copper Arrows", 1, null],
])("with %s, %s and %i of them, an attempt begins or says why not: %s", async (weapon, ammo, held, trouble) => {
  game.equip = { ...game.equip, weapon, ammo };
  game.itemRarities = { "Copper Arrows": { 1: held } };
  await begin(startWorldBossAttempt);
  expect([wbState().att, fight.currentFight?._worldBoss]).toEqual(trouble ? [0, undefined] : [1, true]);
  expect(notices).toEqual(trouble ? [trouble] : []);
});

// ---- claims

test("the past week of both bosses is rewarded in one window", async () => {
  const past = { pendingWeek: WEEK - 1, pendingDmg: 900_000, pendingAtt: 2, pendingFlushed: 0, week: WEEK };
  const best = { pendingBest: 700_000, pendingBestWeek: WEEK - 1, pendingStrict: 1 };
  game.worldBoss = { ...newWorldBossRecord(), ...past, ...best };
  game.skillBoss = { ...newSkillBossRecord(), ...past, pendingBest: 1_600_000 };
  fillCloud(hunter.device, {
    [`worldboss/${WEEK - 1}/total`]: 3_199_100_000,
    [`skillboss/${WEEK - 1}/total`]: 20_000_000_000 - 900_000,
  });
  _wbCheckClaim();
  _swbCheckClaim();
  _wbCheckClaim();
  await breathe();
  expect(game.inv).toMatchObject({ "Ashlyn's Lesser Chest": 3, "Treant's Grand Chest": 4 });
  expect(claimed.flat()).toMatchObject([
    { boss: "Vampire Lord Ashlyn", total: 3_200_000_000, miles: 3 },
    { boss: "Elder Treant", total: 20_000_000_000, miles: 4 },
  ]);
  expect(claimed).toHaveLength(1);
  expect(wbState()).toMatchObject({ claimedWeek: WEEK - 1, pendingWeek: 0, chestGot: 3 });
  _wbCheckClaim();
  await breathe();
  expect(game.inv["Ashlyn's Lesser Chest"]).toBe(3);
});

test("a claim that fails is made again", async () => {
  const warned = vi.spyOn(console, "warn").mockImplementation(() => {});
  game.worldBoss = { ...newWorldBossRecord(), week: WEEK - 1, dmg: 500, att: 1 };
  fillCloud(hunter.device, { [`worldboss/${WEEK - 1}/total`]: 500_000_000 });
  const { read } = hunter.device.cloud;
  hunter.device.cloud.read = async () => Promise.reject(new Error("no answer"));
  _wbCheckClaim();
  await breathe();
  expect([wbState().pendingWeek, warned.mock.calls.length]).toEqual([WEEK - 1, 1]);
  hunter.device.cloud.read = read;
  _wbCheckClaim();
  await breathe();
  // A record that didn't begin its week by itself doesn't know its best attempt.
  expect(game.inv["Ashlyn's Chest"]).toBe(1);
  warned.mockRestore();
});
