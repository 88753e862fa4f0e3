/*
 * Checks how potions, candies and whistles run out. Potions are driven by passing time on a fake
 * device and calling the activity tick, which charges the time since the previous tick to the kind
 * of potion that the running activity uses. Candies and whistles are driven by moving the server
 * clock past their expiry. The last tests check how a candy's strength changes with the calendar
 * and averages out over a span.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock, serverClock, serverNow } from "../core/clock";
import { events } from "../core/events";
import { face, newPlayer, potion, work } from "../core/fake-player";
import type { FightRecord } from "../core/fight";
import { game } from "../core/game";
import type { RunningAction } from "../core/run";
import type { FakeDevice } from "../platform/fake";
import { _candyWorth, candyBonusesOver, candyStrengthOver, getCandyBonuses } from "./candy";
import {
  _potionActivityTick,
  _potionUse,
  effectShown,
  effectState,
  getPotion,
  potionPaused,
  tickPotionEffects,
} from "./effects";

const DAY = 86_400_000;
let device: FakeDevice;
let productionChanges = 0;
// Subscribed once for all tests, so the counter is reset before each of them instead.
events.productionBonusChanged.on(() => void productionChanges++);

const left = (): (number | undefined)[] => game.activeEffects.map((effect) => effect.msLeft);
const action = (skill: RunningAction["skill"], displayName = ""): RunningAction => ({
  skill,
  name: "x",
  time: 1,
  displayName,
});

beforeEach(() => {
  device = newPlayer(Date.UTC(2026, 9, 1));
  // These objects outlive a test. An unconfirmed clock ends no candy, and a `_potionTickAt` of 0
  // makes the first tick only note the time.
  serverClock.confirmed = false;
  serverClock.ready = false;
  Object.assign(effectState, { _potionTickAt: 0, _fxEnded: false });
  productionChanges = 0;
});

test("a potion is used up by its own activity only, and a late timer costs five seconds at most", () => {
  game.activeEffects = [potion("Attack Potion", 10_000), potion("Gathering Potion", 10_000)];
  work(action("woodcutting"));
  // The first tick must not store the time 0, because 0 stands for no earlier step and the next
  // tick would then charge nothing.
  device.pass(100);
  _potionActivityTick();
  device.pass(1000);
  _potionActivityTick();
  expect(left()).toEqual([10_000, 9000]);
  device.pass(12_000);
  _potionActivityTick();
  // Of the 12 seconds only 5 are charged: 9000 − 5000 = 4000.
  expect(left()).toEqual([10_000, 4000]);
  expect(game.activeEffects.map(potionPaused)).toEqual([true, false]);

  // Back from a hidden page, the first step only takes the time.
  device.shown = false;
  _potionActivityTick();
  device.shown = true;
  device.pass(3000);
  _potionActivityTick();
  expect(left()).toEqual([10_000, 4000]);
});

test.each([
  [action("thieving"), false, [5, 5, 5]],
  [action("arcane_arts", "Summoning"), false, [5, 5, 5]],
  [action("alchemy"), false, [5, 5, 4]],
  [action("mining"), true, [4, 5, 5]],
])("what runs decides which potions are used: case %#", (running, fighting, expected) => {
  game.activeEffects = [
    potion("Lifesteal Elixir", 5000),
    potion("Gathering XP Potion", 5000),
    potion("Production Potion", 5000),
  ];
  work(running);
  // A fight is looked at before the running action, so the mining that also runs leaves the
  // gathering potion alone.
  if (fighting) face({ id: "rat" } as FightRecord);
  device.pass(1);
  _potionActivityTick();
  device.pass(1000);
  _potionActivityTick();
  expect(left()).toEqual(expected.map((seconds) => seconds * 1000));
});

test("an ended production potion is gone and changes the pace, but not while away", () => {
  game.activeEffects = [potion("Production Potion", 300)];
  expect(_potionUse("production", 1000)).toBe(true);
  expect(game.activeEffects).toEqual([]);
  expect(productionChanges).toBe(1);
  game.activeEffects = [potion("Production Potion", 300)];
  // The potion still ends, but a silent use emits no event, so the count stays at 1.
  _potionUse("production", 1000, true);
  expect(productionChanges).toBe(1);
});

test("a potion that still counts attacks works and goes on in milliseconds", () => {
  const { msLeft: _, ...old } = potion("Attack Potion", 0);
  game.activeEffects = [{ ...old, attacksLeft: 125 }];
  expect(getPotion("atk_pct")?.value).toBe(0.01);
  _potionUse("combat", 600);
  // 125 attacks are worth 150,000 ms, 1200 each, and 600 of them are used here.
  expect(game.activeEffects[0]).toMatchObject({ msLeft: 149_400 });
  // A count left behind would keep the potion working after its milliseconds had run out.
  expect(game.activeEffects[0]).not.toHaveProperty("attacksLeft");
});

test("candies and whistles end once on confirmed server time; candies stay on record for time away", () => {
  const end = serverNow() + 1000;
  game.activeEffects = [
    { name: "Small Processing Candy", candy: "process", value: 0.1, expiresAt: end },
    { name: "Pet Whistle", stat: "boss_pet_luck", value: 0.15, expiresAt: end },
    potion("Attack Potion", 5000),
    { name: "Forgotten Brew" },
  ];
  // The device clock is far past the end, but no server has confirmed the time, so nothing may end
  // yet.
  device.setDeviceClock(end + 30 * DAY);
  expect(tickPotionEffects()).toBe(false);
  expect(game.activeEffects).toHaveLength(4);

  // An effect is over at the very millisecond of its expiry, not one later.
  _anchorServerClock(end);
  expect(game.activeEffects.map(effectShown)).toEqual([false, false, true, false]);
  expect(tickPotionEffects()).toBe(true);
  expect(tickPotionEffects()).toBe(false);
  // The whistle goes at once and the entry without an expiry is dropped unannounced. The candy
  // stays, marked as ended, which is why the second tick reports nothing.
  expect(game.activeEffects.map((effect) => effect.name)).toEqual(["Small Processing Candy", "Attack Potion"]);
  expect(productionChanges).toBe(1);
  expect(getCandyBonuses().process).toBe(0);

  // By now the time that a candy is kept for time away has passed too. Dropping it isn't an
  // ending, so the tick returns false.
  _anchorServerClock(end + 28 * DAY);
  expect(tickPotionEffects()).toBe(false);
  expect(game.activeEffects.map((effect) => effect.name)).toEqual(["Attack Potion"]);
});

// In 2026 the full weeks cover 43 days, so the year averages (43 + 322 × 0.5) / 365. They end as 9
// November begins: of the ten days from 1 November, eight count in full and two by half, which
// gives 0.9. The last row crosses a year's end, where the windows of both years are looked up.
test.each([
  ["2026-10-01", "2026-10-11", 1],
  ["2026-01-01", "2027-01-01", 0.5589041095890411],
  ["2026-11-01", "2026-11-11", 0.9],
  ["2026-12-31", "2027-01-02", 0.5],
])("candy is of full strength in its weeks only: %s to %s", (from, to, strength) => {
  expect(candyStrengthOver(Date.parse(from), Date.parse(to), "halloween")).toBeCloseTo(strength, 12);
});

test("the candy bonus is the best of a kind, weighed by time over a span", () => {
  // One hour before the full weeks end.
  const start = Date.parse("2026-11-08T23:00Z");
  const small = { name: "Small Gathering Candy", candy: "gather", value: 0.1, expiresAt: start + 600_000 };
  // The weaker candy of the same kind adds nothing, and an unknown kind is skipped.
  game.activeEffects = [small, { ...small, value: 0.001 }, { ...small, candy: "none" }];
  _anchorServerClock(start);
  expect(getCandyBonuses()).toEqual({ gather: 0.1, process: 0, dmg: 0, xp: 0 });
  // An hour later the strength is halved. `_candyWorth` looks only at the calendar, not at whether
  // the candy has expired.
  expect(_candyWorth(small, start + 3_600_000)).toBe(0.05);
  // The candy works for 10 of the 120 minutes, all of them at full strength, hence a twelfth of
  // 0.1.
  expect(candyBonusesOver(start, start + 7_200_000).gather).toBeCloseTo(0.1 / 12, 12);
});
