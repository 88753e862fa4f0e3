import { chance } from "../landscape";
import { grass, type Lawn, Tile, wave } from "./land";

/* The grounds of the places, 64 x 40. Their first rows are seen; below them it gets dark and quiet, for texts lie there. */

interface Soil {
  seed: number;
  /** The row of its edge, and how far that rolls. */
  edge?: number;
  rough?: number;
  /** The rows at which it gets darker. */
  depths?: readonly number[];
}

/** Earth or rock in "ABCDE", from the dark to the lit edge. From its fourth row on a ground has no gaps. */
export const soil = ({ seed, edge = 1.4, rough = 1.2, depths = [4.5, 7, 12] }: Soil): Tile =>
  new Tile(64, 40).each((x, y) => {
    const top = Math.min(3, edge + wave(x, 64, 9, seed) * rough);
    if (y < top) return null;
    if (y < top + 1) return "E";
    const deep = y + wave(x, 64, 7, (y >> 2) + seed) * 1.4;
    return "DCBA"[depths.filter((depth) => deep >= depth).length];
  });

/** Marks that lie on the ground, fewer and darker the deeper: `letters` run from bright to dark. */
export function strew(ground: Tile, count: number, seed: number, letters: string, reach = 8): Tile {
  for (let i = 0; i < count; i++) {
    const depth = chance(i, seed) ** 1.5;
    const x = Math.floor(((i + chance(i, seed + 2) * 0.8) / count) * 64);
    const y = Math.round(2 + depth * reach);
    const letter =
      letters[Math.min(letters.length - 1, Math.floor((depth + chance(i, seed + 1) * 0.3) * letters.length))];
    if (!ground.has(x, y)) continue;
    ground.set(x, y, letter).set(x + 1, y, letter);
  }
  return ground;
}

/** Grass that grows on dark earth: "abcde" on "ABCD". */
export function meadow(lawn: Lawn): Tile {
  const ground = soil({ seed: lawn.seed, edge: 5, rough: 0.4, depths: [5, 7.4, 11] });
  ground.each((_, __, old) => (old === "E" ? "D" : null));
  // blades of the rows in front, each darker than the one behind it
  for (let i = 0; i < 9; i++) {
    const x = Math.floor(((i + chance(i, lawn.seed + 3) * 0.8) / 9) * 64);
    const y = 7 + Math.round(chance(i, lawn.seed + 6) * 2);
    const letter = y < 8 ? "D" : "C";
    ground
      .set(x, y, letter)
      .set(x + 1, y - 1, letter)
      .set(x + 2, y, letter);
  }
  const blades = grass(64, 6, lawn);
  return ground.lay(blades.each((_, y, old) => (y > 2 && /[.a]/.test(old) ? "b" : null)));
}

/** Snow in soft swells whose hollows are blue: "STU" on "ABCD". */
export const snowfield = (seed: number, deep = 4): Tile =>
  new Tile(64, 40).each((x, y) => {
    const top = 1.4 + wave(x, 64, 5, seed) * 1.3;
    if (y < top) return null;
    const depth = y - top + wave(x, 64, 6, seed + 3) * 1.2;
    if (depth < deep * 0.45) return "S";
    if (depth < deep * 0.8) return "T";
    if (depth < deep * 1.25) return "U";
    const dark = y + wave(x, 64, 7, (y >> 2) + seed) * 1.4;
    return "DCBA"[[6.5, 8.5, 12].filter((limit) => dark >= limit).length];
  });
