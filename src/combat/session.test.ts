import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { newSessionLoot, type SessionLoot } from "../core/session-loot";
import { sessionMs } from "../core/tally";
import { beat } from "../offline/heartbeat";
import type { FakeDevice } from "../platform/fake";
import { endFight, startFight } from "./fight-loop";
import { countAway, fightRates } from "./session";

let device: FakeDevice;

beforeEach(() => {
  device = newPlayer();
});

const after = (minutes: number, got: Partial<SessionLoot>): SessionLoot => ({
  ...newSessionLoot(device.clock.deviceNow() - minutes * 60_000),
  ...got,
});

test("a session goes on as long as it was when the device's clock is set right", () => {
  const turn = (hours: number): void => {
    beat();
    device.setDeviceClock(device.clock.deviceNow() + hours * 3_600_000);
    beat();
  };
  const earlier = after(10, {});
  turn(3);
  game.sessionLoot = after(10, {});
  turn(-3);
  expect(sessionMs(game.sessionLoot)).toBe(600_000);
  game.sessionLoot = earlier;
  turn(3);
  turn(-3);
  expect(sessionMs(game.sessionLoot)).toBe(600_000);
});

test("the hourly figures follow from the whole kills of an hour", () => {
  expect(fightRates(after(10, { kills: 7, gold: 1234, xp: 70.9, foodEaten: 2 }))).toEqual({
    kills: 42,
    gold: 7404,
    xp: 420,
    food: 12,
  });
  expect(fightRates(after(0, { kills: 3, gold: 9, xp: 9 }))).toEqual({ kills: 0, gold: 0, xp: 0, food: 0 });
});

test("a session counts all but the breaks between its fights, and the time away in which one went on", () => {
  const MINUTE = 60_000;
  const minutes = (): number => sessionMs(game.sessionLoot) / MINUTE;
  startFight("chicken");
  device.pass(2 * MINUTE);
  endFight();
  device.pass(30 * MINUTE);
  expect(minutes()).toBe(2);
  startFight("cow");
  device.pass(MINUTE);
  countAway(MINUTE);
  expect(minutes()).toBe(3);
  endFight();
  countAway(60 * MINUTE);
  expect(minutes()).toBe(63);
});
