import { chance } from "../landscape";
import { Grid, type Point } from "./grid";
import { mod, specks, Tile, wave } from "./land";

/** What falls and flies, and the storm. */

/** Rain falls straight down. A streak is at least as long as one step of its fall, or the rain would flicker. */
export const streaks = (width: number, count: number, long: number, seed: number): Tile =>
  specks(width, 40, count, seed, (tile, x, y, i) => {
    const length = long + (chance(i, 3) > 0.6 ? 1 : 0);
    for (let k = 0; k < length; k++) tile.set(x, y + k, k > length - 3 ? "a" : "b");
  });

export const farFlakes = (): Tile => specks(40, 40, 16, 3, (tile, x, y) => tile.set(x, y, "a"));

export const nearFlakes = (): Tile => specks(48, 40, 13, 9, (tile, x, y, i) => tile.type(x, y, i % 2 ? "a" : "aa bc"));

/** Wind that one sees: long thin strokes that swell, and some that curl up at their end. */
export const gusts = (): Tile =>
  specks(128, 40, 9, 4, (tile, x, y, i) => {
    const long = 14 + Math.round(chance(i, 5) * 16);
    for (let k = 0; k < long; k++) {
      const bend = Math.round(Math.sin((k / long) * Math.PI) * -1.2);
      tile.set(x + k, y + bend, k < 3 || k > long - 5 ? "b" : "a");
    }
    if (i % 3 === 0) tile.type(x - 3, y - 2, ".bb. b..b ...a ..a.");
  });

/** What the wind tears along: shapes of two to four pixels, turned this way and that. */
export const debris = (shapes: readonly string[]): Tile =>
  specks(128, 40, 11, 8, (tile, x, y, i) => tile.type(x, y, shapes[i % shapes.length] ?? ""));

/** A bank of fog: it lies on the ground in long swells, and wisps come loose above it. */
export function fog(width: number, height: number, wisps: number, seed: number): Tile {
  const bank = new Tile(width, height);
  for (let x = 0; x < width; x++) {
    // the swells are stepped: a long flat back, then a short fall
    const top = Math.round(height * (0.52 - wave(Math.floor(x / 3) * 3, width, 5, seed) * 0.2));
    for (let y = top; y < height; y++) bank.set(x, y, "a");
  }
  for (let i = 0; i < wisps; i++) {
    const share = (i + 0.5) / wisps;
    const y = Math.round(height * (0.1 + 0.45 * chance(i, seed)));
    const long = width * (0.1 + chance(i, seed + 1) * 0.16);
    const left = (share + chance(i, seed + 2) * 0.06) * width;
    for (let row = 0; row < 2; row++) for (let x = row * 3; x < long - row * 5; x++) bank.set(left + x, y + row, "a");
  }
  return bank;
}

/** The belly of a storm: only broken pieces of it catch the light. */
export function stormDeck(): Tile {
  const deck = new Tile(64, 9);
  // biome-ignore format: a table
  const balls = [
    [4, 6, 0], [15, 7, 0], [27, 6, 0], [38, 7.5, 0], [51, 7, 0], [60, 5, 0], [9, 5, 1], [21, 6, 1], [33, 5, 1], [45, 6.5, 1], [57, 5, 1],
  ] as const;
  for (const [cx, r, near] of balls) {
    for (let x = -8; x <= 8; x++) {
      for (let y = 0; y < 9; y++) {
        const d = Math.hypot(x / r, y / (near ? r * 0.85 : r * 1.2));
        if (d < 1) deck.set(cx + x, y, d > 0.8 && x > -2 && y > 2 ? (near ? "d" : "c") : near ? "b" : "a");
      }
    }
  }
  for (let x = 0; x < 64; x++) {
    let y = 8;
    while (y > 0 && !deck.has(x, y)) y--;
    if (y < 8 && (x + y) % 2 && wave(x, 64, 7, 3) > -0.2) deck.set(x, y + 1, "e");
  }
  return deck;
}

/** Lightning along a way: a white core that thins out, violet on one side alone. */
export function strike(sky: Grid, way: readonly Point[]): Grid {
  for (const [i, [x, y]] of way.entries()) {
    const [u, v] = way[i + 1] ?? [x, y];
    if (i < way.length - 2) sky.line(x + 1, y, u + 1, v, "b");
    sky.line(x, y, u, v, "a");
  }
  return sky;
}

/** It has two dim forks. */
export const bolt = (): Grid =>
  // biome-ignore format: a table
  strike(new Grid(10, 28).line(7, 9, 9, 15, "c").line(4, 16, 0, 21, "c"), [[6, 0], [4, 6], [7, 9], [3, 17], [5, 19], [2, 27]]);

export const sun = (w: number, h: number, r: number): Grid =>
  new Grid(w, h).each((x, y) => {
    const d = Math.hypot(x - (w - 1) / 2, y - (h - 1) / 2);
    if (d < r) return d < r - 1.1 ? "a" : "b";
    if (d < r + 1.3) return "c";
    return d < r + 2.9 && (x + y) % 2 ? "d" : null;
  });

/** Frames below each other, in which every mark is at another moment of its short life. */
function moments(
  width: number,
  height: number,
  frames: number,
  marks: readonly (readonly [number, number])[],
  life: readonly string[],
): Tile {
  const all = new Tile(width, height * frames);
  for (const [i, [x, y]] of marks.entries()) {
    for (const [age, rows] of life.entries()) {
      const wide = rows.indexOf(" ") < 0 ? rows.length : rows.indexOf(" ");
      const high = rows.split(" ").length;
      const frame = mod(i * 2 + age, frames);
      all.type(x - (wide >> 1), frame * height + y - high + 1, rows);
    }
  }
  return all;
}

/** Drops burst on the ground. */
export const splashes = (): Tile =>
  // biome-ignore format: a table
  moments(48, 8, 6, [[5, 6], [13, 7], [22, 6], [30, 7], [38, 6], [44, 7]], ["a", "b.b .a.", "b...b ..... ..b.."]);

/** Rings on open water, smaller where it is far. */
export const dimples = (): Tile =>
  // biome-ignore format: a table
  moments(64, 16, 6, [[6, 2], [28, 3], [49, 2], [16, 6], [39, 7], [59, 6], [9, 11], [30, 12], [50, 13]],
    ["a", ".a. a.a", ".bb. b..b .bb.", ".bbb. b...b .b.b."]);

/** The same from below. */
export const dimplesBelow = (): Tile =>
  // biome-ignore format: a table
  moments(64, 8, 4, [[5, 1], [20, 1], [33, 1], [47, 1], [58, 1]], ["a", "a.a", "b...b"]);
