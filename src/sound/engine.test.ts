/*
 * Checks when the one shared audio context is made, when it sleeps and wakes, and which volume and
 * start times come out. The tests run in order on the same module state: the first has the context
 * made, and the later ones go on using it.
 */
import { expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { breathe } from "../platform/fake";
import { _sfxReady, audio, sleep, startOf, wake } from "./engine";
import { useFakeAudio } from "./fake-audio";

const device = newPlayer();
const fake = useFakeAudio();
const { context } = fake;

test("who wants no sound, or doesn't look, gets no context", () => {
  game.sfxVolume = 0;
  wake();
  game.sfxVolume = 0.5;
  game.sfxEnabled = false;
  wake();
  delete game.sfxEnabled;
  device.shown = false;
  wake();
  device.pass(1000);
  device.shown = true;
  expect(fake.made).toBe(0);
  wake();
  wake();
  device.pass(1000);
  expect(fake.made).toBe(1);
});

test("it sleeps 40 seconds after the last sound, taps aside, and the next sound wakes it", async () => {
  _sfxReady();
  device.pass(30_000);
  wake();
  device.pass(9999);
  expect(context.state).toBe("running");
  // 30,000 + 9,999 + 1 ms make the 40 seconds, counted from the sound: a tap while the context
  // runs doesn't start them anew.
  device.pass(1);
  expect(context.state).toBe("suspended");
  _sfxReady();
  await breathe();
  expect(context.state).toBe("running");
  context.state = "interrupted";
  wake();
  await breathe();
  expect(context.state).toBe("running");
  sleep();
  expect(context.state).toBe("suspended");
});

test.each<[unknown, number]>([
  [undefined, 0.5],
  [0.3, 0.3],
  [1.7, 1],
  ["loud", 0.5],
])("a stored volume of %s plays at %s", (stored, gain) => {
  Object.assign(game, { sfxVolume: stored });
  _sfxReady();
  expect(audio().out.gain.value).toBe(gain);
});

test.each([
  { latency: 0, delay: 0, start: 10.01 },
  { latency: 0.06, delay: 0.26, start: 10.24 },
  { latency: 0.06, delay: 0, start: 10.005 },
  { latency: 0.9, delay: 0.3, start: 10.14 },
])("with a latency of $latency s, what lands in $delay s starts at $start", ({ latency, delay, start }) => {
  // With 0.9 s the latency counts as 0.2, less the unnoticed 0.03: 10 + 0.01 + 0.3 - 0.17 = 10.14.
  context.outputLatency = latency;
  expect(startOf(context as unknown as AudioContext, delay)).toBeCloseTo(start);
});
