import { expect, test } from "vitest";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { _safeTimeout, _sweepStrayIntervals, activityTimers, after, every } from "./timers";

test("a new fight cancels what earlier activities left behind, and nothing else", () => {
  const device = fakeDevice();
  const restore = usePlatform(device);
  const ran: string[] = [];
  const note = (name: string) => () => void ran.push(name);
  every(1000, note("heartbeat"));
  activityTimers.every(600, note("fight tick"));
  activityTimers.after(700, note("respawn"));
  after(800, note("late save"));
  _safeTimeout(note("retry"), 900);
  _sweepStrayIntervals();
  device.pass(1000);
  expect(ran).toEqual(["late save", "retry", "heartbeat"]);
  restore();
});
