import { chance } from "../../landscape";
import { colours, Grid } from "../grid";
import { grass, specks, Tile, wave } from "../land";
import { stone } from "../rocks";
import { snowfield, soil, strew } from "../soil";
import { draw, type Table, tinted } from "../table";

/** Bare heights with a quarry, where the Golem was cut from the rock. */

export interface Peak {
  x: number;
  tall: number;
  /** How far it reaches to a pixel of height, on its lit side and on the other. */
  slope: readonly [left: number, right: number];
}

/**
 * A range: each peak has a lit side and a dark one, which meet in a ridge that winds down. "a" and "b" are the dark and the
 * lit side of those behind, "c" and "d" of those in front; from the height `snow` on they are "S" and "T".
 */
export function range(width: number, height: number, rows: readonly (readonly Peak[])[], snow = height): Tile {
  const land = new Tile(width, height);
  for (const [near, peaks] of rows.entries()) {
    for (const [i, { x, tall, slope }] of peaks.entries()) {
      for (let up = 0; up < tall; up++) {
        const down = tall - up;
        const ridge = Math.round(x + Math.sin(down * 0.9 + i * 2) * 0.9 + (down > 5 ? down * 0.16 : 0));
        const [left, right] = [
          x - down * slope[0] + chance(up, i) * 1.2,
          x + down * slope[1] - chance(up, i + 3) * 1.2,
        ];
        for (let u = Math.round(left); u <= Math.round(right); u++) {
          const lit = u < ridge;
          const cap = up > snow + near + Math.sin(u * 1.7) * 1.4;
          land.set(u, height - 1 - up, cap ? (lit ? "S" : "T") : (near ? "cd" : "ab")[lit ? 1 : 0]);
        }
      }
    }
  }
  return land;
}

const BEHIND: readonly Peak[] = [
  { x: 8, tall: 17, slope: [1.1, 0.9] },
  { x: 33, tall: 21, slope: [0.9, 1] },
  { x: 58, tall: 11, slope: [1.4, 1.3] },
  { x: 92, tall: 22, slope: [0.9, 0.8] },
  { x: 112, tall: 15, slope: [1.2, 1] },
];
const BEFORE: readonly Peak[] = [
  { x: 20, tall: 11, slope: [1.3, 1.2] },
  { x: 46, tall: 8, slope: [1.6, 1.8] },
  { x: 76, tall: 8, slope: [1.7, 1.4] },
  { x: 104, tall: 12, slope: [1.2, 1.2] },
  { x: 126, tall: 8, slope: [1.6, 1.5] },
];

/** What grows or lies on the ledges: grass, moss, leaves or snow, in "pq". */
function ledges(rock: Grid, much: number): Grid {
  const bare = rock.copy();
  return rock.each((x, y, old) => {
    if (old === "." || old === "z") return null;
    const top = !bare.has(x, y - 1) || bare.get(x, y - 1) === "z";
    if (top && chance(x >> 1, y) < much) return "p";
    const under = bare.has(x, y - 1) && (!bare.has(x, y - 2) || bare.get(x, y - 2) === "z");
    return under && chance(x >> 1, y - 1) < much * 0.7 ? "q" : null;
  });
}

/** A cliff that fills the card's corner and steps down towards the middle. */
// biome-ignore format: a table
const cliff = (much: number): Grid =>
  ledges(stone(new Grid(32, 30), [
    { at: [4, 13], reach: [9, 17], seed: 3, cuts: 5, depth: 0.6 },
    { at: [13, 19], reach: [6, 14], seed: 8, cuts: 5, depth: 0.6 },
    { at: [3, 26], reach: [8, 8], seed: 21, cuts: 5, depth: 0.6 },
    { at: [20, 23], reach: [6, 9], seed: 14, cuts: 5, depth: 0.6 },
    { at: [27, 27], reach: [5, 5], seed: 6, cuts: 5 },
  ]), much);

/** Cut blocks, and the beam that lifted them. */
function quarry(much: number): Grid {
  // biome-ignore format: a table
  const rock = stone(new Grid(30, 18), [
    { at: [25, 10], reach: [7, 8], seed: 4, cuts: 5 },
    { at: [17, 13], reach: [6, 5], seed: 9, cuts: 5 },
    { at: [7, 15], reach: [5, 3.4], seed: 2, cuts: 5 },
    { at: [26, 15.5], reach: [6, 4], seed: 7, cuts: 5 },
  ]);
  ledges(rock, much);
  for (const [x, y] of [[20, 9], [22, 12], [15, 12]] as const) rock.type(x, y, "z.z z.z"); // biome-ignore format: a table
  return rock
    .line(11, 17, 11, 3, "w")
    .line(12, 17, 12, 3, "v")
    .line(5, 3, 17, 2, "w")
    .line(6, 4, 17, 3, "v")
    .line(6, 5, 6, 9, "r")
    .type(5, 10, "rr rr");
}

const gravel = (seed: number, turf: boolean): Tile => {
  const ground = strew(soil({ seed, edge: turf ? 2.2 : 1.4 }), 24, seed + 1, "pqr", 6);
  return turf ? ground.lay(grass(64, 4, { low: 1, tufts: 4, seed })) : ground;
};

/** The same under old snow, which the wind has blown off the stones here and there. */
const frozenGravel = (seed: number): Tile =>
  gravel(seed, false).each((x, y, old) => {
    if (old === ".") return null;
    const deep = 3.4 + wave(x, 64, 7, 2) * 1.8;
    return y < deep - 1 ? "S" : y < deep ? "T" : y < deep + 0.8 ? "U" : null;
  });

const GRIT = specks(128, 40, 16, 6, (tile, x, y, i) => tile.type(x, y, ["a", "ab", "b", "a b"][i % 4] ?? ""));

const ROCK = colours("zabcde", "262a3e 2e3348 444c64 647088 8c98a8 bcc4c8");
const TIMBER = colours("wvr", "8c6848 54382e a8946c");
const SNOW = { S: "#f0f6fc", T: "#a8c0dc", U: "#6480ac" };
const SOIL = "ABCDE";

// biome-ignore format: a table
export const mountain = (): Table => ({
  ...draw("far_mtn", { ...colours("abcd", "7c8cac a0aec4 64789c 8494b0"), S: "#d0dce8", T: "#a8b8d0" }, range(128, 24, [BEHIND, BEFORE], 14)),
  ...draw("far_mtn_w", { ...colours("abcd", "8498bc a8b8d4 7088b0 94a8c8"), S: "#dce6f2", T: "#acc0dc" }, range(128, 24, [BEHIND, BEFORE], 9)),
  ...draw("cliff_summer", { ...ROCK, ...colours("pq", "7cb04c 3c7040") }, cliff(0.62)),
  ...tinted("cliff_spring", "cliff_summer", { ...ROCK, ...colours("pq", "a4cc5c 549050") }),
  ...tinted("cliff_fall", "cliff_summer", { ...ROCK, ...colours("pq", "e8983c a04c30") }),
  ...draw("cliff_winter", { ...ROCK, ...colours("pq", "f0f6fc a8c0dc") }, cliff(0.95)),
  ...draw("quarry_summer", { ...ROCK, ...TIMBER, ...colours("pq", "7cb04c 3c7040") }, quarry(0.4)),
  ...tinted("quarry_spring", "quarry_summer", { ...ROCK, ...TIMBER, ...colours("pq", "a4cc5c 549050") }),
  ...tinted("quarry_fall", "quarry_summer", { ...ROCK, ...TIMBER, ...colours("pq", "e8983c a04c30") }),
  ...draw("quarry_winter", { ...ROCK, ...TIMBER, ...colours("pq", "f0f6fc a8c0dc") }, quarry(0.95)),
  ...draw("gnd_mtn_summer", { ...colours(SOIL, "1c2230 282f40 3a4356 545e70 7c8894"), ...colours("abcde", "2c4438 3c6040 4c7c44 74a44c a8c864"), ...colours("pqr", "8490a0 5c687c 3c465a") }, gravel(3, true)),
  ...tinted("gnd_mtn_spring", "gnd_mtn_summer", { ...colours(SOIL, "1c2230 282f40 3a4356 545e70 7c8894"), ...colours("abcde", "30503c 447444 60984c 8cc058 c4e078"), ...colours("pqr", "e0b4cc 5c687c 3c465a") }),
  ...draw("gnd_mtn_fall", { ...colours(SOIL, "231d2c 322a3a 4a3d4a 6c5458 a07c68"), ...colours("pqr", "d8843c 8c4c38 5a3c44") }, gravel(5, false)),
  ...draw("gnd_mtn_winter", { ...colours(SOIL, "1e2a44 2a3854 3e4e6c 5a6c8c 8498b4"), ...SNOW, ...colours("pqr", "94a8c4 6478a0 44547c") }, frozenGravel(4)),
  ...draw("gnd_mtn_snow", { ...colours("ABCD", "1e2a44 2a3854 3c5078 5470a0"), ...SNOW }, snowfield(7)),
  ...draw("grit", colours("ab", "d8d0c4 8c8484"), GRIT),
});
