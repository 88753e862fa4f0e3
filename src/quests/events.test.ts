/*
 * Checks how time turns into event currency, and what happens to a player of the haunted zone once
 * it closes. The tests set the server clock to a chosen moment, prepare the shared `game` state,
 * call the function under test and read that state again. The currency tests depend on the
 * leftover carry being emptied beforehand. The Hollow tests begin inside the zone and step the
 * clock across its closing at 2026-11-02T00:00Z.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { _hauntedGuard, _hauntedGuardLive, hollowGuard } from "../combat/hollow";
import { _anchorServerClock } from "../core/clock";
import { face, newPlayer } from "../core/fake-player";
import { type FightRecord, fight } from "../core/fight";
import { game } from "../core/game";
import type { Counts } from "../core/types";
import type { FakeDevice } from "../platform/fake";
import { _hollowOpenAfter } from "../world/hollow";
import { _eventCurrencyCounts, _eventCurrencyGained, _eventEggCarry, addEventEggs } from "./event-currency";

const HOUR = 3_600_000;
const CANDY = "Halloween Candy";
let device: FakeDevice;

/**
 * Sets the server clock and hands back the same moment in milliseconds, so a test can go on
 * reckoning from it.
 */
const at = (time: string): number => {
  _anchorServerClock(Date.parse(time));
  return Date.parse(time);
};

beforeEach(() => {
  device = newPlayer(Date.parse("2026-10-10"));
  // The carry object is shared with the module, so its keys are deleted in place. A remainder from
  // one test would otherwise shift the counts of the next.
  for (const key in _eventEggCarry) delete _eventEggCarry[key];
});

// The time given is the span that ends at the clock. Four hours up to 02:00 on 2 November begin at
// 22:00, and just the two before midnight pay: 2 * 1000.
test.each([
  ["one hour", "2026-10-10T12:00Z", HOUR, null, { [CANDY]: 1000 }],
  ["a pet that finds more", "2026-10-10T12:00Z", HOUR, "Pokoli", { [CANDY]: 1250 }],
  ["that pet at Easter", "2026-04-10T12:00Z", HOUR, "Pokoli", { "Easter Egg": 1000 }],
  ["time over the end", "2026-11-02T02:00Z", 4 * HOUR, null, { [CANDY]: 2000 }],
  ["time between events", "2026-12-10T12:00Z", 30 * HOUR, null, {}],
  ["no time", "2026-10-10T12:00Z", Number.NaN, null, {}],
] as [string, string, number, string | null, Counts][])("%s earns its currency", (_, time, ms, pet, gained) => {
  at(time);
  game.equip.pet = pet;
  // The gain is measured as a difference, so the counts must be taken before the currency is
  // added.
  const before = _eventCurrencyCounts();
  const report = {};
  addEventEggs(ms, report);
  expect(_eventCurrencyGained(before)).toEqual(gained);
  if (gained[CANDY] === 1250) expect(report).toMatchObject({ petBonusItems: { [CANDY]: 250 }, petVerb: "Found" });
});

// At 1000 an hour one unit takes 3600 ms. Four calls of 1000 ms give 4000: one unit, with 400 ms
// left in the carry.
test("seconds add up to units, and count in the open session", () => {
  at("2026-10-10T12:00Z");
  game.skillSession = { ...game.skillSession, skill: "mining", startTime: 1 };
  for (let i = 0; i < 4; i++) addEventEggs(1000);
  expect([game.inv[CANDY], game.skillSession.items[CANDY], _eventEggCarry.halloween]).toEqual([1, 1, 400]);
});

// ---- the Haunted Hollow

const enter = (): void => {
  // Forest stands just before haunted in this list, and it is where the guard is expected to lead
  // the player back to.
  Object.assign(game, { hauntedPortal: true, zone: "haunted", unlocked: ["meadow", "forest", "haunted"] });
  game.lastActivity = { kind: "combat", fightTarget: "h_chicken", zone: "haunted" };
};

test("the Hollow leads its guests out when it closes, and they stay while nobody looks", () => {
  enter();
  at("2026-11-01T23:59Z");
  _hauntedGuardLive();
  expect(game.zone).toBe("haunted");
  at("2026-11-02T00:00Z");
  // With the page hidden the guard leaves the player where they are, even after the closing; the
  // next call with the page shown moves them.
  device.shown = false;
  _hauntedGuardLive();
  expect(game.zone).toBe("haunted");
  device.shown = true;
  game.fightTarget = "h_chicken";
  _hauntedGuardLive();
  expect([game.zone, game.lastActivity, game.fightTarget]).toEqual(["forest", null, null]);
});

test("a fight of the Hollow ends with it, also for who has travelled on meanwhile", () => {
  enter();
  at("2026-11-02T00:00Z");
  // The player already stands in the meadow, so the zone must stay as it is while the fight target
  // and the last activity are cleared.
  Object.assign(game, { zone: "meadow", fightTarget: "h_chicken" });
  game.lastActivity = { kind: "combat", fightTarget: "h_chicken", zone: "meadow" };
  _hauntedGuardLive();
  expect([game.zone, game.lastActivity, game.fightTarget]).toEqual(["meadow", null, null]);
});

test("who saw the page freeze over the closing is first paid for the time until then", () => {
  enter();
  at("2026-11-02T00:00Z");
  const grantTime = vi.fn();
  // The hooks sit on a shared object. They are copied here and put back before the second guard
  // call, which must find no time owed to move the player.
  const before = { ...hollowGuard };
  Object.assign(hollowGuard, { timeIsOwed: () => true, grantTime });
  _hauntedGuardLive();
  Object.assign(hollowGuard, before);
  expect([grantTime.mock.calls.length, game.zone]).toEqual([1, "haunted"]);
  _hauntedGuardLive();
  expect(game.zone).toBe("forest");
});

test("an attempt at a boss goes on, but leads back to no fight in the Hollow", () => {
  enter();
  at("2026-11-02T00:00Z");
  // With no other zone unlocked, the way out falls back to the meadow.
  game.unlocked = ["haunted"];
  game.fightTarget = "h_chicken";
  face({ _worldBoss: true } as FightRecord);
  _hauntedGuard();
  expect([game.zone, fight.currentFight?._worldBoss]).toEqual(["meadow", true]);
});

test("time away knows how long the Hollow stayed open", () => {
  const now = at("2026-11-02T10:00Z");
  // From 22:00 on 31 October to the closing are 2 + 24 = 26 hours. A start after the closing gives
  // 0, and while the Hollow is open the answer is null.
  expect(_hollowOpenAfter(Date.parse("2026-10-31T22:00Z"))).toBe(26 * HOUR);
  expect(_hollowOpenAfter(now - HOUR)).toBe(0);
  game.hauntedPortal = true;
  at("2026-10-31T22:00Z");
  expect(_hollowOpenAfter(0)).toBeNull();
});
