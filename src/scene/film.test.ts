/*
 * Checks the timing of films without a browser. The poses are read from what `spread` and `joined`
 * return, or caught by a fake element as they are handed to `animate`, and offsets are compared
 * with milliseconds of a 20,000 ms film.
 */
import { expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { joined, play, playLater, playOnce, spread } from "./film";

/** How far a curve from 0 to 1 has come after a part of its time. */
function progress(easing: string | undefined, time: number): number {
  // An easing without numbers, such as "linear", falls back to 0, 0, 1, 1, for which both
  // coordinates are equal at every step: a straight line.
  const [x1 = 0, y1 = 0, x2 = 1, y2 = 1] = easing?.match(/[\d.]+/g)?.map(Number) ?? [];
  const at = (p: number, q: number, u: number): number => 3 * p * u * (1 - u) ** 2 + 3 * q * u * u * (1 - u) + u ** 3;
  let [low, high] = [0, 1];
  // The curve gives time and height by a third value, so that value is searched for by halving.
  // This works because time only rises along the curve.
  for (let i = 0; i < 40; i++) {
    const middle = (low + high) / 2;
    if (at(x1, x2, middle) < time) low = middle;
    else high = middle;
  }
  return at(y1, y2, low);
}

test("a way that is eased as a whole goes on just so from pose to pose", () => {
  const whole = "cubic-bezier(.15,.75,.4,1)";
  // Each opacity equals the offset it was given, so the opacity shown at a moment is also how far
  // the whole way has come.
  const poses = spread(
    [{ opacity: 0 }, { opacity: 0.3, offset: 0.3 }, { opacity: 0.72, offset: 0.72 }, { opacity: 1 }],
    whole,
  );
  for (let time = 0.02; time < 1; time += 0.07) {
    const next = poses.findIndex(({ offset }) => offset > time);
    const [from, to] = [poses[next - 1], poses[next]];
    if (!from || !to) throw new Error(`Nothing at ${time}`);
    const part = progress(String(from.easing), (time - from.offset) / (to.offset - from.offset));
    const shown = Number(from.opacity) + (Number(to.opacity) - Number(from.opacity)) * part;
    expect(shown, `at ${time}`).toBeCloseTo(progress(whole, time), 2);
  }
});

test("what a blow lights up or throws can't be seen before the blow lands", () => {
  newPlayer();
  let shown: Keyframe[] = [];
  const piece = {
    animate(film: Keyframe[]) {
      shown = film;
      return { cancel() {} };
    },
  } as unknown as HTMLElement;
  const fades = [{ opacity: 1 }, { opacity: 0 }];
  for (const begin of [play, playOnce]) {
    // 200 ms from `playLater` and 60 ms of its own delay make 260 of 20,000 ms, hence the offset
    // 0.013.
    playLater(200, () => begin(piece, fades, { duration: 100, delay: 60 }));
    expect(shown.slice(0, 2)).toMatchObject([
      { opacity: 0, easing: "step-end", offset: 0 },
      { opacity: 1, offset: 0.013 },
    ]);
  }
  playOnce(piece, fades, { duration: 100, delay: 60, inSight: true });
  expect(shown[0], "what lies ready").toMatchObject({ opacity: 1, transform: "none", offset: 0 });
});

test.each([
  ["breathes out again at once", 1000, "out"],
  ["is still breathing in", 200, "in"],
])("who has struck goes on as if nothing had happened: %s", (_, elapsed, breath) => {
  const loop = [
    { offset: 0, translate: "in", easing: "steps(1)" },
    { offset: 0.55, translate: "out", easing: "steps(1)" },
    { offset: 1, translate: "in", easing: "steps(1)" },
  ];
  // Shaped like a reel: the way, then a resting pose at its end and another at 1. `joined`
  // replaces these last two.
  const struck = [0, 600, 600, 20_000].map((ms) => ({ offset: ms / 20_000, translate: "struck" }));
  const film = joined(struck, loop, 2600, elapsed);
  const shownAt = (ms: number) => film.filter(({ offset }) => offset <= ms / 20_000).at(-1)?.translate;
  expect([film[0]?.offset, film.at(-1)?.offset]).toEqual([0, 1]);
  expect(shownAt(599)).toBe("struck");
  // The blow ends at 600 ms, which is 1600 or 800 ms into a turn of 2600. The loop changes to
  // "out" at 0.55, after 1430 ms.
  expect(shownAt(601)).toBe(breath);
  expect(film.at(-1)?.offset).toBe(1);
  for (const turns of [1, 5]) {
    expect(shownAt(2600 * turns - elapsed + 1)).toBe("in");
    expect(shownAt(2600 * (turns + 0.55) - elapsed + 1)).toBe("out");
  }
});
