import { chance } from "../../landscape";
import { bolt, fog } from "../airs";
import { colours, Grid, type Point } from "../grid";
import { specks, Tile } from "../land";
import { column, crystal, stone } from "../rocks";
import { snowfield, soil } from "../soil";
import { draw, type Table, tinted } from "../table";
import { type Peak, range } from "./mountain";

/** The shadowlands, the volcano and the frostlands. */

const dots = (count: number, seed: number, marks: readonly string[]): Tile =>
  specks(128, 40, count, seed, (tile, x, y, i) => tile.type(x, y, marks[i % marks.length] ?? ""));

/** A ground with cracks through which light comes: "pq". */
function cracked(ground: Tile, seed: number, count: number): Tile {
  for (let i = 0; i < count; i++) {
    let x = Math.floor(((i + chance(i, seed) * 0.5) / count) * 64);
    for (let y = 2; y < 5 + chance(i, seed + 1) * 3; y++) {
      ground.set(x, y, y < 5 ? "p" : "q");
      x += chance(i + y, seed + 2) > 0.5 ? 1 : -1;
      ground.set(x, y, "q");
    }
  }
  return ground;
}

// ---- shadowlands

const needles = (list: readonly (readonly [x: number, tall: number, wide: number])[]): Peak[] =>
  list.map(([x, tall, wide]) => ({ x, tall, slope: [wide, wide * 0.8] }));

// biome-ignore format: a table
const SPIRES = [
  needles([[5, 10, 0.5], [16, 13, 0.34], [30, 9, 0.6], [41, 11, 0.3], [84, 9, 0.5], [95, 13, 0.36], [106, 10, 0.4], [120, 12, 0.4]]),
  needles([[1, 6, 1.2], [11, 7, 0.6], [24, 6, 1], [36, 7, 0.8], [50, 4, 2], [66, 3, 3], [80, 5, 1.6], [90, 7, 0.8], [101, 6, 0.9], [113, 7, 0.8]]),
];

/** A split crag in which something violet has grown. */
function crag(): Grid {
  // biome-ignore format: a table
  const rock = stone(new Grid(30, 30), [
    { at: [4, 12], reach: [6, 14], seed: 5, cuts: 5, depth: 0.5 },
    { at: [12, 18], reach: [5, 12], seed: 11, cuts: 5, depth: 0.5 },
    { at: [5, 26], reach: [8, 7], seed: 4, cuts: 5, depth: 0.6 },
    { at: [20, 26], reach: [6, 6], seed: 9, cuts: 6, depth: 0.6 },
  ]);
  crystal(rock, [19, 25], -1.9, 12, 4, "ABCD");
  crystal(rock, [22, 26], -1.15, 9, 3.4, "ABCD");
  crystal(rock, [16, 27], -2.3, 6, 3, "ABCD");
  return rock;
}

function smallCrag(): Grid {
  // biome-ignore format: a table
  const rock = stone(new Grid(26, 12), [
    { at: [21, 6], reach: [6, 7], seed: 3, cuts: 5, depth: 0.6 },
    { at: [12, 9], reach: [6, 4], seed: 8, cuts: 6, depth: 0.6 },
  ]);
  return crystal(rock, [14, 9], -1.9, 7, 3, "ABCD");
}

// ---- volcano

/** A cone that burns, and its smaller neighbours; in three frames the lava runs on. */
function volcano(): Tile {
  const all = new Tile(128, 72);
  // biome-ignore format: a table
  const land = range(128, 24, [
    needles([[97, 21, 1.15], [22, 15, 1.1], [44, 9, 1.5], [122, 10, 1.4]]),
    needles([[8, 8, 1.7], [36, 6, 2.4], [62, 4, 4], [82, 6, 2], [112, 8, 1.9]]),
  ]);
  // the summits are open
  for (const [x, top, wide] of [[97, 3, 2], [22, 9, 2]] as const) // biome-ignore format: a table
    for (let y = top; y < top + 3; y++)
      for (let u = -wide; u <= wide; u++) land.set(x + u, y, y === top + 2 && Math.abs(u) < 2 ? "n" : ".");
  for (let frame = 0; frame < 3; frame++) {
    all.lay(land, 0, frame * 24);
    const runs: readonly (readonly Point[])[] = [
      [[95, 8], [94, 10], [95, 12], [91, 16], [92, 19]],
      [[99, 9], [100, 11], [99, 13], [104, 17]],
      [[22, 13], [21, 15], [24, 18]],
    ]; // biome-ignore format: a table
    for (const run of runs) {
      for (const [i, [x, y]] of run.entries()) {
        const [u, v] = run[i + 1] ?? [x, y];
        for (let at = y; at <= v; at++) {
          const across = Math.round(x + ((u - x) * (at - y)) / Math.max(1, v - y));
          all.set(across, frame * 24 + at, (at + 6 - frame * 2) % 6 < 2 ? "n" : "m");
          if (at < 11) all.set(across + 1, frame * 24 + at, "l");
        }
      }
    }
    // embers above the summit
    for (let i = 0; i < 5; i++) {
      const y = 4 - ((i * 2 + frame) % 5);
      all.set(94 + ((i * 3 + frame) % 8), frame * 24 + y, i % 2 ? "m" : "l");
    }
  }
  return all;
}

const columns = (
  width: number,
  height: number,
  list: readonly (readonly [x: number, top: number, wide: number])[],
): Grid => {
  const rock = new Grid(width, height);
  for (const [x, top, wide] of list) column(rock, x, top, wide);
  return rock;
};

/** A pool at the foot of the rocks: crusts drift on it, and it glows more and less. */
function pool(left: boolean): Grid {
  const all = new Grid(32, 24);
  for (let frame = 0; frame < 3; frame++) {
    for (let y = 0; y < 8; y++) {
      for (let x = 0; x < 32; x++) {
        const at = left ? x : 31 - x;
        const reach = 27 * Math.sqrt(Math.max(0, 1 - ((y - 4) / 3.6) ** 2)) - chance(y, left ? 3 : 7) * 3;
        if (at > reach) continue;
        if (at > reach - 1.6) {
          all.set(x, frame * 8 + y, "k");
          continue;
        }
        // crusts lie flat and drift; the glow swells between them
        const crust = Math.sin(x * 0.42 + y * 2.6 + frame * 0.5) + Math.sin(x * 0.19 - y * 1.3) * 0.6;
        const glow = Math.sin(frame * 2.1 + x * 0.12) * 0.25;
        all.set(x, frame * 8 + y, crust > 0.95 ? "l" : crust > 0.45 - glow ? "m" : crust > -0.9 + glow ? "n" : "o");
      }
    }
  }
  return all;
}

// ---- frostlands

// biome-ignore format: a table
const GLACIERS = [
  needles([[10, 16, 0.9], [27, 19, 0.6], [46, 11, 1.2], [88, 12, 1], [103, 18, 0.7], [119, 15, 0.8]]),
  needles([[2, 8, 1.4], [18, 10, 0.9], [37, 8, 1.3], [62, 4, 4], [80, 6, 2], [95, 10, 1], [111, 8, 1.4]]),
];

/** Ice that has broken out of the ground: where each piece stands, its angle, length and width. */
type Shard = readonly [x: number, y: number, angle: number, long: number, wide: number];
const ice = (width: number, height: number, shards: readonly Shard[]): Grid => {
  const drawn = new Grid(width, height);
  for (const [x, y, angle, long, wide] of shards) crystal(drawn, [x, y], angle, long, wide, "abcde");
  return drawn;
};

/** Bare ice: flat light, a few long cracks. */
function sheet(): Tile {
  const ground = soil({ seed: 6, edge: 1.2, rough: 0.8, depths: [3.6, 6.2, 11] });
  for (const [x, y, long] of [[6, 3, 9], [24, 2, 6], [37, 4, 11], [54, 3, 6], [14, 6, 7], [45, 7, 8]] as const) // biome-ignore format: a table
    for (let i = 0; i < long; i++) ground.set(x + i, y + (i > long / 2 ? 1 : 0), y < 5 ? "p" : "C");
  return ground;
}

/** A bank of snow that comes in from the right. */
const shore = (): Grid =>
  new Grid(40, 7).each((x, y) => {
    const top = 6.4 * (1 - Math.min(1, x / 30) ** 0.7) + Math.sin(x * 0.5) * 0.5;
    return y < top ? null : y < top + 2 ? "S" : y < top + 3.6 ? "T" : "U";
  });

const floes = (): Grid => {
  const water = new Grid(80, 8);
  for (const [x, y, long] of [[3, 1, 13], [30, 4, 17], [55, 0, 9], [66, 5, 12], [14, 6, 8]] as const) // biome-ignore format: a table
    for (let i = 0; i < long; i++) {
      water.set(x + i, y, i === long - 1 ? "T" : "S").set(x + i + (i < 1 ? 1 : 0), y + 1, i > long * 0.6 ? "U" : "T");
    }
  return water;
};

const SOIL = "ABCDE";
const ROCK = "zabcde";

// biome-ignore format: a table
export const wilds = (): Table => ({
  ...draw("far_shadow", colours("abcd", "36255a 46306e 281b42 362556"), range(128, 14, SPIRES)),
  ...draw("rock_l", { ...colours(ROCK, "0e0a18 1a1428 281f3a 3a2f50 50446c 6c5f8c"), o: "#140d24", ...colours("ABCD", "5a2ca0 8c48d8 c084ff f0dcff") }, crag()),
  ...draw("rock_r", { ...colours(ROCK, "0e0a18 1a1428 281f3a 3a2f50 50446c 6c5f8c"), o: "#140d24", ...colours("ABCD", "5a2ca0 8c48d8 c084ff f0dcff") }, smallCrag()),
  ...draw("gnd_shadow", { ...colours(SOIL, "120c1e 1a1229 261b3a 352850 4c3c6c"), ...colours("pq", "a468f0 5c3498") }, cracked(soil({ seed: 4 }), 5, 4)),
  ...draw("motes", colours("ab", "d0a8ff 7c4cc8"), dots(15, 4, ["a", "b", "b", "a b"])),
  ...draw("vfog_f", { a: "#b890f0" }, fog(96, 26, 10, 6)),
  ...draw("vfog_n", { a: "#c8a4ff" }, fog(80, 16, 8, 4)),
  ...draw("vbolt", colours("abc", "fff4ff c878ff 8438d0"), bolt()),

  ...draw("far_volc", colours("abcdlmn", "34161e 48202a 220f18 30161e a83820 e8602c ffb04c"), volcano()),
  ...tinted("far_volc_h", "far_volc", colours("abcdlmn", "4c1a1c 682826 301218 481c1e d84c20 ff8430 ffe080")),
  ...draw("bas_l", { ...colours("abcde", "16101a 241a24 362830 4c3a40 705854"), o: "#0e0a12" }, columns(30, 28, [[0, 1, 6], [11, 5, 6], [5, 3, 7], [16, 12, 6], [1, 12, 6], [9, 15, 7], [21, 20, 5], [15, 21, 6]])),
  ...draw("bas_r", { ...colours("abcde", "16101a 241a24 362830 4c3a40 705854"), o: "#0e0a12" }, columns(24, 13, [[18, 0, 6], [12, 3, 6], [7, 7, 5], [15, 7, 6], [2, 10, 5]])),
  ...draw("lava_l", colours("klmno", "3c1416 a8301c e05c24 ff9838 ffe07c"), pool(true)),
  ...draw("lava_r", colours("klmno", "3c1416 a8301c e05c24 ff9838 ffe07c"), pool(false)),
  ...draw("gnd_volc", { ...colours(SOIL, "150c12 1f1219 2e1b22 40272b 5c3a38"), ...colours("pq", "ff8434 90301e") }, cracked(soil({ seed: 8 }), 3, 5)),
  ...draw("ash", colours("ab", "a89490 ff8844"), dots(18, 7, ["a", "a", "b", "a", "aa"])),

  ...draw("far_frost", { ...colours("abcd", "7c94c4 a0b8dc 6480b4 88a4d0"), S: "#d8e6f6", T: "#a8c0e0" }, range(128, 20, GLACIERS, 11)),
  ...draw("ice_l", { ...colours("abcde", "2c5c94 4c88bc 84bce0 c4e8f8 ffffff"), o: "#1c3c6c" }, ice(30, 30, [[8, 29, -1.75, 28, 8], [3, 29, -1.9, 19, 6], [15, 29, -1.25, 20, 7], [21, 29, -0.95, 12, 5], [10, 30, -1.5, 11, 7]])),
  ...draw("ice_r", { ...colours("abcde", "2c5c94 4c88bc 84bce0 c4e8f8 ffffff"), o: "#1c3c6c" }, ice(24, 13, [[18, 13, -1.4, 12, 5], [12, 13, -1.9, 9, 4], [21, 13, -1.2, 8, 4], [6, 13, -2.2, 5, 3]])),
  ...draw("gnd_frost", { ...colours(SOIL, "1c2c4c 264068 366094 5888b8 a4cce8"), p: "#b8dcf0" }, sheet()),
  ...draw("gnd_frost_s", { ...colours("ABCD", "1c2c4c 263e66 3a5c90 5480b4"), S: "#f2f8fe", T: "#b0cdec", U: "#749cd0" }, snowfield(3)),
  ...draw("ice_sl", { ...colours("abcde", "2c5c94 4c88bc 84bce0 c4e8f8 ffffff"), o: "#1c3c6c" }, ice(18, 26, [[5, 26, -1.75, 25, 7], [11, 26, -1.2, 16, 6], [2, 26, -1.9, 12, 5], [14, 26, -0.9, 8, 4]])),
  ...draw("ice_sr", { ...colours("abcde", "2c5c94 4c88bc 84bce0 c4e8f8 ffffff"), o: "#1c3c6c" }, ice(16, 12, [[11, 12, -1.4, 11, 5], [6, 12, -1.95, 8, 4], [14, 12, -1.2, 6, 3]])),
  ...draw("shore_snow", colours("STU", "f2f8fe b0cdec 749cd0"), shore()),
  ...draw("floes", colours("STU", "f2f8fe b0d4ec 6c9cc8"), floes()),
});
