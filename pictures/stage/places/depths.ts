/*
 * Draws the scenery of a sea floor and of sunken ruins as grids of letters, and gathers it with
 * its palettes in one table. Each helper returns a finished shape, and depths() joins it to a name
 * and colours, so a letter used in a shape needs its colour there. Several helpers serve two
 * pictures with different sizes, seeds or lists. The results are spread into one object, where a
 * repeated name would replace the earlier picture.
 */
import { chance } from "../../landscape";
import { colours, Grid } from "../grid";
import { skyColours, skyRows, specks, Tile, wave } from "../land";
import { soil, strew } from "../soil";
import { draw, type Table } from "../table";
import { kelp } from "../waters";

/** The abyss and the drowned ruins, below the water and above it. */

/** Reefs in the dark; single animals give light. */
function reef(): Tile {
  // Row 15 is the bottom; the loops count upwards from it.
  const land = new Tile(128, 16);
  for (let x = 0; x < 128; x++) {
    const far = Math.round(7 + wave(x, 128, 7, 4) * 5 + wave(x, 128, 29, 5) * 1.2);
    const near = Math.round(4 + wave(x, 128, 9, 8) * 3 + wave(x, 128, 31, 2) * 0.8);
    // The topmost letter of a column is the rim. With a height of 7 the rows 15 to 10 get a and
    // row 9 gets b.
    for (let up = 0; up < far; up++) land.set(x, 15 - up, up === far - 1 ? "b" : "a");
    // Drawn second, so the near ridge covers the foot of the far one.
    for (let up = 0; up < near; up++) land.set(x, 15 - up, up === near - 1 ? "d" : "c");
  }
  // Set last, or the ridges would cover them. The first puts p at 9,9 and q to its right and below
  // it.
  for (const [x, y] of [[9, 9], [22, 12], [35, 8], [44, 13], [86, 12], [97, 9], [110, 13], [121, 10]] as const) // biome-ignore format: a table
    land
      .set(x, y, "p")
      .set(x + 1, y, "q")
      .set(x, y + 1, "q");
  return land;
}

/** Arches that the sea has washed out of the rock. */
function seaArches(): Tile {
  const land = new Tile(128, 12);
  // Takes half the width: 16, 11, 9 spans columns 5 to 27.
  const arch = (middle: number, wide: number, tall: number) => {
    for (let u = -wide; u <= wide; u++) {
      // Dividing by wide + 1 keeps the root above zero at the ends, so the feet keep some height:
      // about 3.6 of 9 rows at u = 11, before the roughening.
      const top = tall * Math.sqrt(1 - (u / (wide + 1)) ** 2) + chance(u + 40, wide) - 0.5;
      // The opening is a smaller ellipse; 0.56 against 0.55 keeps its root real. For 16, 11, 9 it
      // is 5.94 high in the middle, so the rock starts 6 rows up there, and at 0 beside the
      // opening.
      const hole = Math.abs(u) < wide * 0.55 ? tall * 0.66 * Math.sqrt(1 - (u / (wide * 0.56)) ** 2) : 0;
      for (let up = Math.round(hole); up < top; up++) land.set(middle + u, 11 - up, up > top - 1.2 ? "b" : "a");
    }
  };
  arch(16, 11, 9);
  arch(37, 5, 5);
  arch(94, 7, 7);
  arch(112, 10, 10);
  // Comes last, so the ground runs unbroken across the feet of the arches.
  for (let x = 0; x < 128; x++) land.set(x, 11, wave(x, 128, 9, 3) > 0 ? "a" : "b");
  return land;
}

/**
 * Column, row and palette letter: 4,19s puts an s at column 4, row 19.
 */
const STARS = "4,19s 11,25t 17,20t 25,23s 31,19t 38,28t 44,21s 51,24t 58,19t 61,27t 21,30t";

function stars(): Tile {
  const sky = new Tile(64, 40).type(0, 0, skyRows([20, 27, 33], 64).join(" "));
  for (const [, x, y, letter] of STARS.matchAll(/(\d+),(\d+)(\w)/g)) sky.set(Number(x), Number(y), letter);
  return sky;
}

/** Four frames below each other, in which a wave runs up the ribbons. */
function windingKelp(width: number, height: number, list: readonly (readonly [x: number, tall: number])[]): Grid {
  const all = new Grid(width, height * 4);
  // Each frame is a quarter turn further on; a fifth would be at a full turn, where a sine is back
  // at its start, so the four can loop. With a height of 40, frame 2 starts at row 80.
  for (let frame = 0; frame < 4; frame++) all.lay(kelp(height, list, width, (frame * Math.PI) / 2), 0, frame * height);
  return all;
}

const bubbles = (): Tile =>
  specks(32, 40, 6, 4, (tile, x, y, i) => tile.type(x, y, i % 3 ? "a" : i ? "ab bb" : ".ab. a..b b..b .bb."));

/**
 * One seed steers both the soil and what is strewn on it, the latter with 3 added.
 */
const seabed = (seed: number): Tile => strew(soil({ seed, edge: 1.6 }), 20, seed + 3, "pqr", 6);

// ---- ruins

/** A temple front: columns on steps under a beam; some have lost their upper half. */
function temples(height: number, list: readonly (readonly [left: number, columns: number, tall: number])[]): Tile {
  const land = new Tile(128, height);
  const floor = height - 1;
  for (let x = 0; x < 128; x++) {
    const rise = Math.round(2.4 + wave(x, 128, 7, 5) * 1.4);
    for (let up = 0; up < rise; up++) land.set(x, floor - up, up === rise - 1 ? "b" : "a");
  }
  for (const [n, [left, columns, tall]] of list.entries()) {
    const wide = columns * 5 + 1;
    for (let i = 0; i < columns; i++) {
      // In the first temple column 3 is broken, in the second column 2. At a height of 11 the
      // stump is round(4.95) = 5 rows.
      const broken = (i + n) % 4 === 3;
      const top = broken ? Math.round(tall * 0.45) : tall;
      for (let up = 0; up < top; up++)
        land.set(left + 1 + i * 5, floor - up, "d").set(left + 2 + i * 5, floor - up, "c");
    }
    // Odd temples have a beam one column shorter: with three columns it is 9 wide and ends before
    // the third, which is the broken one in the second temple.
    const whole = (columns - (n % 2 ? 1 : 0)) * 5 - 1;
    for (let u = 0; u < whole; u++) land.set(left + u, floor - tall, "d").set(left + u, floor - tall + 1, "c");
    // Even temples also get a gable, 3 narrower on each side per row: over a beam of 24 it covers
    // 3 to 20, 6 to 17 and 9 to 14. The tile must therefore be at least 4 rows taller than the
    // columns.
    if (n % 2 === 0)
      for (let row = 1; row < 4; row++)
        for (let u = row * 3; u < whole - row * 3; u++)
          land.set(left + u, floor - tall - row, u < whole / 2 ? "d" : "c");
    // The steps reach two columns left of the temple, so left must be at least 2 to stay inside
    // the tile.
    for (let u = -1; u < wide; u++) land.set(left + u, floor - 1, "d").set(left + u - 1, floor, "c");
  }
  return land;
}

/** A fluted column with its capital; it is broken off at `top`, and weed hangs on it. */
function pillar(width: number, height: number, whole: boolean): Grid {
  const middle = (width - 1) / 2;
  const drawn = new Grid(width, height).each((x, y) => {
    const base = y > height - 5;
    const head = whole && y < 4;
    // At a width of 14 the ends fill all columns, the rows next to the shaft 1 to 12, and the
    // shaft 2 to 11.
    const half = base || head ? width / 2 - (y === height - 4 || y === 3 ? 1.4 : 0) : width / 2 - 2.4;
    const off = x - middle;
    if (Math.abs(off) > half) return null;
    if (!whole && y < 3 + Math.abs(Math.sin(x * 1.3)) * 2.6) return null;
    if (y === 4 || y === height - 5) return "a";
    const across = off / half;
    const tone = across < -0.6 ? 3 : across < -0.1 ? 4 : across < 0.35 ? 3 : across < 0.7 ? 2 : 1;
    // Darkens every second column of the shaft by one tone. As tones run from 1 to 4, the index
    // stays within 0 to 4.
    const flute = !base && !head && Math.round(off) % 2 === 0 ? 1 : 0;
    return "abcde"[Math.max(0, tone - flute)];
  });
  // Weed goes only where the grid has something, so it can't hang in the air; its last letter is
  // q.
  for (const [x, from, long] of [[2, 5, 7], [4, 4, 4], [width - 4, 9, 6], [3, height - 6, 3]] as const) // biome-ignore format: a table
    for (let i = 0; i < long; i++) if (drawn.has(x, from + i)) drawn.set(x, from + i, i > long - 2 ? "q" : "p");
  return drawn;
}

/** Drums of a column that has fallen, and a head that looks out of the sand. */
const fallen = (): Grid =>
  new Grid(23, 13).type(
    0,
    1,
    ".............ddd....... ............deeedcc.... ...........deeddcccb... ..ddd......deaddacbb... .deeedccccdeeddcccbb... .deddcdcdcddeddccbba... .deadcdcdcddccccbbba... .decdcccccdcbcbbbba.... .dccdcbcbcbccbbbba..... ..ccbbbbbbbbcbbba...... ...aaaaaaaaaaaaaa...... .......................", // the lowest rows stand in the sand
  );

const arch = (): Grid =>
  new Grid(20, 16).each((x, y) => {
    // Below row 9 the height counts as 0, so the curve turns into straight legs.
    const far = Math.hypot((x - 9.5) / 10, Math.min(0, y - 9) / 9);
    const hole = Math.hypot((x - 9.5) / 6, Math.min(0, y - 9) / 5.6);
    // The last condition knocks off the upper right corner.
    if (far > 1 || hole < 1 || (x > 15 && y < 5)) return null;
    const light = x < 9 ? 1 : 0;
    return y % 4 === 3 ? "b" : far > 0.88 && x < 13 ? "e" : "cd"[light];
  });

const drift = (): Tile =>
  specks(128, 40, 20, 9, (tile, x, y, i) => tile.type(x, y, ["a", "b", "ab", "b"][i % 4] ?? ""));

const SOIL = "ABCDE";
const KELP = "bcde";

// biome-ignore format: a table
export const depths = (): Table => ({
  ...draw("sky_night", { ...skyColours("081030 101c48 1c2f66 30508c"), ...colours("st", "f4f4ff 8ca0d0") }, stars()),
  ...draw("far_abyss", colours("abcdpq", "103860 1c4c78 0a2644 143e64 8cf4e8 2c8ca0"), reef()),
  ...draw("far_arch", colours("ab", "182850 28407c"), seaArches()),
  ...draw("kelp_l", colours(KELP, "08283c 0e4450 1c6c64 58b088"), windingKelp(13, 40, [[9, 20], [6, 31], [2, 38]])),
  ...draw("kelp_r", colours(KELP, "08283c 0e4450 1c6c64 58b088"), windingKelp(11, 16, [[2, 9], [7, 12], [4, 16]])),
  ...draw("bub", colours("ab", "c8f4ff 5c9cc0"), bubbles()),
  ...draw("gnd_abyss", { ...colours(SOIL, "050d1e 08152c 0d2340 153658 24507c"), ...colours("pqr", "6cd8d0 2c6c88 14385c") }, seabed(5)),
  ...draw("far_ruins", colours("abcd", "0a3642 0e4650 0b3a46 1c606a"), temples(18, [[22, 5, 11], [2, 3, 8], [80, 5, 12], [108, 3, 8]])),
  ...draw("far_ruins_s", colours("abcd", "3c7c8c 508c98 447c90 649ca8"), temples(14, [[6, 5, 8], [36, 3, 5], [82, 3, 6], [101, 4, 8]])),
  ...draw("col_l", colours("abcdepq", "123a44 285c60 488480 74aca0 b8dcc8 2c7c54 74b468"), pillar(14, 28, true)),
  ...draw("col_r", colours("abcde", "123a44 285c60 488480 74aca0 b8dcc8"), fallen()),
  ...draw("col_w", colours("abcdepq", "30505c 4c7078 789898 a4c0b4 dce8d4 3c7c54 84b468"), pillar(14, 24, false)),
  ...draw("arch_w", colours("bcde", "4c7078 6c8c90 90aca8 c8d8cc"), arch()),
  ...draw("gnd_ruins", { ...colours(SOIL, "08222c 0c2e38 144450 236068 48888c"), ...colours("pqr", "a4d0b8 3c7c7c 1c5058") }, seabed(7)),
  ...draw("silt_d", colours("ab", "a8dcd0 4c8c90"), drift()),
});
