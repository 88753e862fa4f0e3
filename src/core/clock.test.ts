import { beforeEach, expect, test, vi } from "vitest";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import {
  _anchorServerClock,
  _stampServerMs,
  fallBackToDeviceClock,
  learnClockOffset,
  offsetNow,
  serverClock,
  serverNow,
} from "./clock";
import { events } from "./events";
import { _freshDefaults, game, replaceGame } from "./game";

const NOON = 1_767_268_800_000;
const WEEK = 604_800_000;
const clockReady = vi.fn();
events.clockReady.on(clockReady);
let device: FakeDevice;

beforeEach(() => {
  device = fakeDevice(NOON);
  usePlatform(device);
  Object.assign(serverClock, { offset: 0, ready: false, confirmed: false, serverBase: 0, monotonicBase: 0 });
  replaceGame({ ..._freshDefaults(), lastServerMs: NOON });
  clockReady.mockReset();
});

test("a device clock set back doesn't turn back server time", () => {
  device.setDeviceClock(NOON - WEEK);
  device.pass(500);
  expect(serverNow()).toBe(NOON + 500);
  fallBackToDeviceClock();
  device.setDeviceClock(NOON + WEEK);
  device.pass(500);
  expect(serverNow()).toBe(NOON + 1000);
  expect(serverClock).toMatchObject({ offset: 0, ready: true, confirmed: false });
});

test("the first report confirms the clock, later ones only move it", () => {
  learnClockOffset(0);
  learnClockOffset(null);
  expect(serverClock.confirmed).toBe(false);
  fallBackToDeviceClock();
  learnClockOffset(-3000);
  expect(clockReady).toHaveBeenCalledTimes(1);
  expect([serverNow(), offsetNow(), serverClock.confirmed]).toEqual([NOON - 3000, NOON - 3000, true]);
  fallBackToDeviceClock();
  expect(serverNow()).toBe(NOON - 3000);
});

test("a timestamp read back always anchors the clock, whatever follows from it", () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  for (const nothing of [0, -1, "5", null, Number.NaN]) _anchorServerClock(nothing);
  expect(serverClock.ready).toBe(false);
  learnClockOffset(50);
  clockReady.mockImplementation(() => {
    throw new Error("no quests");
  });
  _anchorServerClock(NOON + 7000);
  expect([serverNow(), clockReady.mock.calls.length]).toEqual([NOON + 7000, 2]);
  expect(log).toHaveBeenCalledWith("anchor refresh failed:", expect.any(Error));
  log.mockRestore();
});

test("the record keeps the highest confirmed time", () => {
  device.pass(1000.7);
  _stampServerMs();
  expect(game.lastServerMs).toBe(NOON);
  _anchorServerClock(NOON + 5000.5);
  _stampServerMs();
  _anchorServerClock(NOON + 10);
  _stampServerMs();
  expect(game.lastServerMs).toBe(NOON + 5000);
});
