import { chance } from "../landscape";
import { Grid } from "./grid";
import { mod, Tile, wave } from "./land";

/** By the water, on it and under it. */

/** Snow on boards, thicker here and there. */
export const boardSnow = (): Tile =>
  new Tile(16, 2).each((x, y) =>
    y === 0 ? (x % 8 === 3 ? null : "a") : chance(x, 4) > 0.62 || x % 8 === 3 ? "b" : null,
  );

/** Marks on a line of water or wood, two or three pixels long and never at equal distances. */
export function strewn(
  width: number,
  height: number,
  places: readonly (readonly [x: number, y: number, letters: string])[],
): Tile {
  const line = new Tile(width, height);
  for (const [x, y, letters] of places) line.type(x, y, letters);
  return line;
}

export const shoreIce = (): Grid =>
  new Grid(40, 3).each((x, y) => {
    const edge = 3 + y * 3 + Math.round(wave(x, 40, 6, 3) * 1.5 + y * 2);
    if (x < edge) return null;
    return y === 0 ? "a" : x < edge + 2 ? "c" : chance(x >> 2, y) > 0.7 ? "a" : "b";
  });

export const lilies = (): Grid =>
  new Grid(23, 4).type(
    0,
    0,
    "...........pw.......... ..ddd.....dpwd.....dd.. .dccccd..dcccccd..dccd. ..bbbb....bbbbbb...bb..",
  );

/** Ribbons of kelp that wind upward and thin out, lit on their left. */
export function kelp(height: number, list: readonly (readonly [x: number, tall: number])[], width = 9, turn = 0): Grid {
  const plant = new Grid(width, height);
  for (const [n, [foot, tall]] of list.entries()) {
    for (let up = 0; up < tall; up++) {
      const [x, y] = [foot + Math.round(Math.sin(up * 0.55 + n * 2.4 - turn) * 0.9), height - 1 - up];
      const tone = Math.min(2, Math.floor((up / tall) * 3.2));
      plant.set(x, y, "cde"[tone]);
      if (up < tall - 2) plant.set(x + 1, y, "bcd"[tone]);
      if (up < tall * 0.4) plant.set(x + 2, y, "b");
    }
  }
  return plant;
}

/** The ground of the sea: soft swells of sand with a lit edge, and a few pebbles. */
export const silt = (): Tile =>
  new Tile(64, 3).each((x, y) => {
    const top = Math.round(0.8 - wave(x, 64, 7, 5) * 0.9);
    if (y < top) return null;
    if (y === top) return "a";
    return chance(x >> 1, y) > 0.86 ? "c" : "b";
  });

/** Light on the surface, seen from below. */
export const surface = (): Tile =>
  new Tile(32, 2).each((x, y) => {
    const light = wave(x, 32, 7, 4 + y);
    return light > (y ? 0.25 : -0.3) ? (light > 0.55 ? "a" : "b") : null;
  });

export const iceAbove = (): Tile =>
  new Tile(32, 3).each((x, y) => {
    if (y === 2) return wave(x, 32, 6, 4) > 0.1 ? "c" : null;
    return mod(x + y * 3, 32) === 11 || mod(x - y, 32) === 25 ? "c" : y === 0 ? "a" : "b";
  });
