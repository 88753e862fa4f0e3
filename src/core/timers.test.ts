import { expect, test } from "vitest";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { _safeTimeout, _sweepStrayIntervals, after, endStartupTimers, every, keepAfter } from "./timers";

test("a new fight cancels what the one before left behind, and nothing else", () => {
  const device = fakeDevice();
  const restore = usePlatform(device);
  const ran: string[] = [];
  const note = (name: string) => () => void ran.push(name);
  every(1000, note("heartbeat"));
  endStartupTimers();
  // A start that took so long that it was given up makes its timers only now, and then ends once more.
  every(1000, note("late heartbeat"));
  endStartupTimers();
  every(600, note("fight tick"));
  after(700, note("respawn"));
  keepAfter(800, note("time-out"));
  _safeTimeout(note("retry"), 900);
  _sweepStrayIntervals();
  device.pass(1000);
  expect(ran).toEqual(["time-out", "retry", "heartbeat", "late heartbeat"]);
  restore();
});
