import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { newSessionLoot, type SessionLoot } from "../core/session-loot";
import type { FakeDevice } from "../platform/fake";
import { fightRates } from "./session";

let device: FakeDevice;

beforeEach(() => {
  device = newPlayer();
});

const after = (minutes: number, got: Partial<SessionLoot>): SessionLoot => ({
  ...newSessionLoot(device.clock.deviceNow() - minutes * 60_000),
  ...got,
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
