/*
 * Checks that `afterPaint` drops what waited too long and then accepts new work, using a fake
 * clock and frames held back by hand.
 */
import { expect, test } from "vitest";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { afterPaint } from "./timers";

test("a window of which nothing was drawn for hours goes on at once", () => {
  const device = fakeDevice();
  const frames: (() => void)[] = [];
  usePlatform({ ...device, timers: { ...device.timers, frame: (run) => void frames.push(run) } });
  const draw = (): void => {
    for (const run of frames.splice(0)) run();
    // The frame merely starts a zero delay, so the timers must be passed before the queue runs.
    device.pass(0);
  };
  const shown: string[] = [];
  for (let blow = 0; blow < 20_000; blow++) {
    afterPaint(() => shown.push("stale"));
    device.pass(1000);
  }
  draw();
  afterPaint(() => shown.push("new"));
  draw();
  expect(shown).toEqual(["new"]);
});
