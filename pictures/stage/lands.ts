/*
 * Paints the far land and the grounds as letters, and pairs each ground with palettes that give
 * those letters their colours. Every drawing is a Tile, so what crosses one side comes back on the
 * other and the picture can repeat sideways. Movement is kept as three frames of equal height
 * stacked in one tile. A palette must name every letter its drawing uses; seasons, light and
 * drought then change colours without a new drawing.
 */
import { chance } from "../landscape";
import { colours } from "./grid";
import { grass, type Lawn, mod, Tile, wave } from "./land";

/** The far land and the ground. */

/** Hills, and tree tops before them: single trees, with gaps down to the hill. */
export function farLand(seed: number, pointed = false): Tile {
  const width = 96;
  const crowns = Array.from({ length: 19 }, (_, i) => {
    const tall = 2 + chance(i, seed + 7) * 3.4;
    return {
      x: Math.round(((i + chance(i, seed + 5) * 0.8) / 19) * width),
      tall,
      wide: pointed ? tall * 0.5 : 2 + chance(i, seed + 6) * 2,
    };
  });
  const crownAt = (x: number): number =>
    Math.max(
      0,
      ...crowns.map((crown) => {
        // The shorter way round the tile, so that a crown by one side also shows on the other:
        // with a crown at 94 and x at 2, mod(-44, 96) is 52 and d is 4, not 92.
        const d = Math.abs(mod(x - crown.x + width / 2, width) - width / 2);
        if (d > crown.wide) return 0;
        // The 0.6 keeps a round crown from tapering to nothing: at its rim, with d and wide both
        // 2, it still has about 0.64 of its height.
        return pointed ? crown.tall - d * 1.6 : crown.tall * Math.sqrt(1 - (d / (crown.wide + 0.6)) ** 2);
      }),
    );
  const land = new Tile(width, 8);
  for (let x = 0; x < width; x++) {
    const hill = Math.round(6 + wave(x, width, 5, seed) * 1.8 + wave(x, width, 23, seed) * 0.5);
    const wood = Math.round(2.4 + crownAt(x));
    for (let up = 0; up < hill; up++) land.set(x, 7 - up, "a");
    // Painted after the hill, whose foot it covers. Between crowns the wood is round(2.4) = 2
    // rows, too low for a lit top.
    for (let up = 0; up < wood; up++) land.set(x, 7 - up, up === wood - 1 && wood > 3 ? "c" : "b");
  }
  return land;
}

/** Hot air bends the far land: every row swings for itself. */
export function shimmer(land: Tile): Tile {
  const frames = new Tile(land.w, land.h * 3);
  for (let frame = 0; frame < 3; frame++) {
    for (let y = 0; y < land.h; y++) {
      // Rounds to -1, 0 or 1. The tile wraps on reading, so a shifted row leaves no hole at its
      // end.
      const bent = Math.round(Math.sin(y * 1.7 + frame * 2.1) * 0.8);
      for (let x = 0; x < land.w; x++) frames.set(x, frame * land.h + y, land.get(x + bent, y));
    }
  }
  return frames;
}

/** A ground in three strips: still, and bent twice by the wind. */
function strips(height: number, draw: (lean: number) => Tile): Tile {
  const all = new Tile(64, height * 3);
  // Each drawing must be exactly this high, or it would run into the next strip; at height 5 they
  // start at rows 0, 5 and 10.
  for (let lean = 0; lean < 3; lean++) all.lay(draw(lean), 0, lean * height);
  return all;
}

const lawn = (
  height: number,
  lawn: Lawn,
  flowers: readonly (readonly [x: number, y: number, letters: string])[],
): Tile =>
  strips(height, (lean) => {
    const field = grass(64, height, { ...lawn, lean });
    // Flowers move one pixel left in both bent strips, not two in the second.
    for (const [x, y, letters] of flowers) field.type(x - (lean && 1), y, letters);
    return field;
  });

/** Snow in drifts over the grass of the year before. */
const drifts = (height: number, deep: number, lit: number): Tile =>
  strips(height, (lean) => {
    const field = new Tile(64, height);
    // Only thin snow lets grass through, so a ground with deep below 3 needs the grass letters in
    // its palette too.
    if (deep < 3) field.lay(grass(64, height, { low: 1, tufts: 7, seed: 8, lean }));
    for (let x = 0; x < 64; x++) {
      const top = Math.round(deep + 0.3 + wave(x, 64, 5, 6) * 1.5);
      for (let up = 0; up < top; up++) {
        // The second test keeps the surface lit even where the wave lifts the shade above it.
        // Neither wave knows lean, so the snow lies still while the grass bends.
        const bright = up >= deep - lit + wave(x, 64, 6, 9) * 1.5 || up === top - 1;
        field.set(x, height - 1 - up, bright ? "S" : up === 0 ? "U" : "T");
      }
    }
    return field;
  });

const SNOW = { S: "#f0f7ff", T: "#b0cdf2", U: "#7ca2d6" };
const GRASS = "abcde";

interface Ground {
  pal: Record<string, string>;
  lit?: Record<string, string>;
  drawn: () => Tile;
}

// biome-ignore format: a table
export const GROUNDS: Record<string, Ground> = {
  spring: {
    pal: { ...colours(GRASS, "1c3a30 2f6a40 4f9846 86c050 d4e878"), ...colours("pq", "f8b8cc dc86ac") },
    lit: { ...colours(GRASS, "1f4432 367a42 5cac48 98d054 ecf484"), ...colours("pq", "ffccdc ec94b8") },
    drawn: () => lawn(5, { low: 2, tufts: 8, seed: 5 }, [[5, 2, "pq"], [14, 3, "pq"], [27, 2, "pq"], [38, 3, "pq"], [52, 2, "pq"], [60, 3, "pq"]]),
  },
  summer: {
    pal: { ...colours(GRASS, "17302a 235439 3d8142 63a84a b4d864"), ...colours("wy", "fff4dc f7d04a") },
    lit: { ...colours(GRASS, "193830 285f3c 469148 74ba4c ccec6c"), ...colours("wy", "fffaf0 ffdc5c") },
    drawn: () => lawn(7, { low: 3, tufts: 9, seed: 3 }, [[7, 2, "w"], [23, 2, "y"], [41, 1, "w"], [55, 2, "y"]]),
  },
  fall: {
    pal: { ...colours(GRASS, "3a2638 70403e b0683c dc9444 ffc860"), ...colours("rst", "963327 c95a29 eb9334") },
    lit: { ...colours(GRASS, "44293a 804840 c4743e f0a448 ffdc74"), ...colours("rst", "a83a2c dc6830 ffa83c") },
    drawn: () => lawn(4, { low: 2, tufts: 3, seed: 7 }, [[3, 2, "tsr"], [17, 2, "sr"], [30, 2, "ts"], [46, 2, "sts"], [60, 2, "sr"]]),
  },
  winter: {
    pal: { ...colours(GRASS, "3c4a60 5a6c80 7c90a0 a4b8c4 dce8f0"), ...SNOW },
    lit: { ...colours(GRASS, "44506a 64748c 8a9cb0 b4c8d4 f0f8ff"), S: "#ffffff", T: "#cce0fa", U: "#98b8e4" },
    drawn: () => drifts(5, 2, 0.9),
  },
  snow: { pal: SNOW, drawn: () => drifts(6, 3.4, 1.9) },
};
/** Summer's grass in a heatwave. */
export const DRY_GRASS = { ...colours(GRASS, "4a3a28 7c6234 a88c44 ccb054 f0dc84"), ...colours("wy", "f0dca8 e8b84a") };
