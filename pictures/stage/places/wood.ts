import { chance } from "../../landscape";
import { colours, foliage, Grid, type Puff } from "../grid";
import { grass, mod, Tile, wave } from "../land";
import { shimmer } from "../lands";
import { snowfield, soil, strew } from "../soil";
import { draw, type Table, tinted } from "../table";

/** The forest and the old grove. */

/** Three rows of leaves from edge to edge; the highest is the darkest. */
function canopy(): Tile {
  const leaves = new Tile(128, 14).each((_, y) => (y < 8 ? "b" : null));
  for (const [row, y, count] of [
    [0, 0, 9],
    [1, 4, 11],
    [2, 8, 10],
  ] as const) {
    const bunches = Array.from({ length: count }, (_, i): Puff => {
      const x = ((i + chance(i, row) * 0.5) / count) * 128;
      return [x, y + chance(i, row + 5) * 2.4 - 1, 7 + chance(i, 3) * 3, 3.6 + chance(i, 4) * 1.4];
    });
    foliage(leaves, bunches, { seam: "", seed: 3 + row, ragged: 0.3 });
  }
  return leaves;
}

/** Boughs that come down from trees above, with sky between them and snow on the larger ones. */
function bareCanopy(): Tile {
  const wood = new Tile(128, 14);
  const bough = (x: number, y: number, way: number, long: number, steep: number, thick: number): void => {
    const height = (step: number) => Math.round(y + step * steep + Math.sin((step + x) / 3.2) * 0.8);
    for (let step = 0; step < long; step++) {
      const wide = Math.max(1, Math.round(thick * (1 - step / long)));
      for (let d = 0; d < wide; d++) wood.set(x + way * step, height(step) + d, d === 0 && wide > 1 ? "b" : "a");
      if (wide > 1 && (step + x) % 6 < 4) wood.set(x + way * step, height(step) - 1, (step + x) % 6 ? "S" : "T");
    }
    if (thick < 2) return;
    for (const [at, turn] of [
      [0.35, 1],
      [0.6, -0.6],
      [0.8, 1.1],
    ] as const) {
      // biome-ignore format: a table
      const step = Math.round(long * at);
      bough(x + way * step, height(step), way, Math.round(long * 0.34), turn * 0.75, thick - 1.6);
    }
  };
  for (let i = 0; i < 9; i++) {
    const x = Math.round(((i + chance(i, 2) * 0.6) / 9) * 128);
    bough(x, -2 - chance(i, 6) * 2, i % 2 ? 1 : -1, 17 + chance(i, 4) * 9, 0.3 + chance(i, 5) * 0.2, 3.4);
  }
  return wood;
}

/** Trunks far off, the same at every height. None stands where the boss does. */
const distance = (): Tile => {
  const trunks = [[3, 2], [13, 4], [22, 1], [31, 3], [40, 1], [47, 2], [82, 2], [90, 4], [99, 1], [107, 3], [117, 2], [123, 1]] as const; // biome-ignore format: a table
  const wood = new Tile(128, 8);
  for (const [x, wide] of trunks) {
    for (let y = 0; y < 8; y++) {
      const bend = wide > 2 && y > 3 ? 1 : 0;
      for (let d = 0; d < wide; d++) wood.set(x + d + bend, y, wide < 2 ? "a" : d === 0 ? "c" : wide > 2 ? "b" : "a");
    }
  }
  return wood;
};

/** A piece of a trunk that repeats upward: ridges wind around it, lit from the left. */
const bark = (wide: number): Tile =>
  new Tile(wide, 8).each((x, y) => {
    const turn = (y / 8) * Math.PI * 2;
    if (x === 0 || x === wide - 1) return "o";
    const across = x / (wide - 1);
    const ridge = Math.sin(x * 1.35 + Math.sin(turn) * 0.9);
    const tone =
      (across < 0.2 ? 3 : across < 0.5 ? 2 : across < 0.75 ? 1 : 0) + (ridge > 0.55 ? 1 : ridge < -0.7 ? -1 : 0);
    return "uvwxy"[Math.max(0, Math.min(4, tone))];
  });

/** Where a trunk spreads into the ground. */
const roots = (wide: number, high: number, trunk: number): Grid =>
  new Grid(wide, high).each((x, y) => {
    const out = ((y + 1) / high) ** 1.7 * ((wide - trunk) / 2);
    const [left, right] = [(wide - trunk) / 2 - out, (wide + trunk) / 2 + out - 1];
    if (x < Math.round(left) || x > Math.round(right)) return null;
    if (x === Math.round(left) || x === Math.round(right)) return "o";
    const across = (x - left) / (right - left);
    const ridge = Math.sin(across * 17);
    return "uvwx"[Math.max(0, Math.min(3, (across < 0.3 ? 2 : across < 0.6 ? 1 : 0) + (ridge > 0.5 ? 1 : 0)))];
  });

/** Pointed leaves, dark before the light; the lowest rows stand behind the ground. */
const FERN =
  "...a.....a.....a... a..ba...bab...ab..a .b.bba..bbb..abb.b. .bb.bba.bcb.abb.bb. a.bb.cbbbcbbbc.bb.a .bbbbccbbcbbccbbbb. ..bccbcccccccbccb.. ...ccccccccccccc... ....ccccccccccc....";

const fern = (): Grid => new Grid(19, 9).type(0, 0, FERN);

const snowyFern = (): Grid => {
  const plant = fern();
  return plant.each((x, y, old) => (old !== "." && !plant.has(x, y - 1) && chance(x, y) > 0.25 ? "S" : null));
};

const mossy = (seed: number): Tile => {
  const floor = soil({ seed, edge: 2.2, rough: 1.1 });
  strew(floor, 26, seed + 2, "pqr", 6);
  return floor.lay(grass(64, 4, { low: 1, tufts: 6, seed }));
};

const littered = (): Tile => strew(soil({ seed: 4 }), 52, 3, "pqrs");

function frosted(): Tile {
  const floor = strew(soil({ seed: 9, edge: 1.8 }), 26, 6, "rs", 6);
  return floor.each((x, y, old) => {
    if (old === "E") return chance(x >> 1, 3) > 0.3 ? "S" : "T";
    return old === "D" && y < 5 && wave(x, 64, 11, 3) > 0.1 ? "T" : null;
  });
}

// ---- the grove

/** Trunks in the haze between the old trees: pale ones far off, and a few near ones with a bough. The middle stays clear. */
function groveFar(bare: boolean): Tile {
  const land = new Tile(128, 31);
  const stem = (x: number, wide: number, body: string, rim: string, turn: number) => {
    for (let y = 0; y < 31; y++) {
      const flare = Math.max(0, y - 24) ** 1.6 * 0.12;
      const middle = x + Math.sin(y / 7 + turn) * 0.8;
      const [from, to] = [Math.round(middle - wide / 2 - flare), Math.round(middle + wide / 2 + flare)];
      for (let u = from; u <= to; u++) land.set(u, y, u === from ? rim : body);
    }
  };
  for (const [i, x] of [4, 17, 30, 42, 50, 80, 88, 99, 111, 122].entries()) stem(x, 1 + (i % 3), "a", "b", i);
  for (const [i, x] of [10, 36, 93, 117].entries()) {
    stem(x, 4 + (i % 2), "c", "d", i + 4);
    for (const d of [0, 1]) land.line(x, 15 + d, x + (i % 2 ? 8 : -8), 9 + d, "c");
    if (bare) land.line(x, 20, x + (i % 2 ? -7 : 7), 15, "c");
  }
  for (let x = 0; x < 128; x++) {
    const clear = Math.max(0, 2.5 - Math.abs(x - 64) / 9);
    const back = 6 + wave(x, 128, 11, 3) * 2 + (chance(x, 2) > 0.6 ? 1 : 0) - clear;
    const front = 4 + wave(x, 128, 15, 8) * 1.6 + (chance(x, 5) > 0.6 ? 1 : 0);
    for (let up = 0; up < back; up++) land.set(x, 30 - up, up > back - 2 ? "f" : "e");
    for (let up = 0; up < front; up++) land.set(x, 30 - up, up > front - 2 ? "h" : "g");
  }
  return land;
}

/** Moss that hangs from the leaves; below it, from row 14 on, the places where light falls through them. */
function moss(): Tile {
  const drawn = new Tile(128, 45);
  for (let i = 0; i < 44; i++) {
    const x = Math.floor(((i + chance(i, 4) * 0.9) / 44) * 128);
    const long = 4 + chance(i, 6) ** 2 * 10;
    for (let y = 0; y < long; y++) drawn.set(x, y, y > long - 3 ? "c" : y > long / 2 ? "b" : "a");
  }
  const shafts = [[6, 3], [12, 6], [38, 4], [47, 9], [60, 3], [84, 7], [96, 3], [114, 8]] as const; // biome-ignore format: a table
  return drawn.each((x, y) => {
    if (y < 14) return null;
    const at = mod(x + (y - 14) * 0.5, 128);
    return shafts.some(([left, wide]) => mod(at - left, 128) < wide) ? "l" : ".";
  });
}

/** An old trunk at the card's edge, dark before the light, with moss where the rain stays. */
function oldTrunk(): Grid {
  const edgeAt = (y: number) =>
    25 + Math.max(0, y - 17) ** 2 * 0.075 + Math.max(0, 5 - y) * 0.5 + Math.sin(y * 0.5) * 0.6;
  const wood = new Grid(40, 31).each((x, y) => {
    const edge = edgeAt(y);
    if (x > edge) return null;
    if (x > edge - 1) return "y";
    if (x > edge - 2) return "x";
    const flare = Math.max(0, y - 17) ** 2 * 0.075;
    const ridge = Math.sin((x - flare * (x / 26)) * 1.25 + Math.sin(y * 0.22) * 1.3);
    return ridge > 0.55 ? "w" : ridge > -0.3 ? "v" : "u";
  });
  for (let y = 2; y < 31; y++) {
    const edge = Math.min(39, Math.floor(edgeAt(y)));
    const thick = y > 15 ? 2 + Math.round(chance(y >> 1, 3) * 2) : chance(y >> 2, 8) > 0.5 ? 2 : 0;
    for (let d = 0; d < thick; d++) wood.set(edge - 2 - d, y, d === 0 ? "c" : d < 2 ? "b" : "a");
    if (y < 22 && chance(y >> 2, 5) > 0.35) wood.set(18 + Math.round(Math.sin(y / 4)), y, "b");
  }
  return wood;
}

const LEAVES = "abcde";
const FLOOR = "ABCDE";
const HAZE = "abcdefgh";
const SNOWY = { S: "#eef5fc", T: "#a9c4e4", U: "#6684b4" };
const GREEN_FLOOR = "11211b 1a3226 26462c 3a6434 5c8840";

// biome-ignore format: a table
export const wood = (): Table => ({
  ...draw("can_summer", colours(LEAVES, "0a201e 12342c 1e4c34 36703a 62983e"), canopy()),
  ...tinted("can_spring", "can_summer", colours(LEAVES, "122e28 1c4434 306440 528c44 8cb850")),
  ...tinted("can_fall", "can_summer", colours(LEAVES, "3a1622 5c2028 8a3428 ba522a e68c38")),
  ...draw("can_winter", { ...colours("ab", "1e2234 3c3c54"), ...SNOWY }, bareCanopy()),
  ...draw("dist_summer", colours("abc", "3f7c66 336a56 5c9c7c"), distance()),
  ...tinted("dist_spring", "dist_summer", colours("abc", "6c9c8c 548878 94bca4")),
  ...tinted("dist_fall", "dist_summer", colours("abc", "96586c 7c4460 b87878")),
  ...tinted("dist_winter", "dist_summer", colours("abc", "8498bc 6c82a8 a4b8d4")),
  ...draw("bark", colours("ouvwxy", "140f1a 241a24 35262c 4a3634 644a40 84644c"), bark(16)),
  ...draw("bark_t", colours("ouvwxy", "1a1420 2c212a 3e2e34 54403e 6c5448 8a6c54"), bark(9)),
  ...draw("roots", colours("ouvwx", "140f1a 241a24 35262c 4a3634 644a40"), roots(24, 5, 16)),
  ...draw("roots_t", colours("ouvwx", "1a1420 2c212a 3e2e34 54403e 6c5448"), roots(13, 4, 9)),
  ...draw("fern_green", colours("abc", "8cc850 3c8440 1c4a34"), fern()),
  ...tinted("fern_fall", "fern_green", colours("abc", "ffb850 a84a2c 6a2a2a")),
  ...draw("fern_snow", { ...colours("abc", "b8d0dc 4c7480 2a4858"), ...SNOWY }, snowyFern()),
  ...draw("ffl_summer", { ...colours(FLOOR, GREEN_FLOOR), ...colours(LEAVES, "1c3a28 2a5230 3e7038 62983e 9cc858"), ...colours("pqr", "6c9c44 3c6838 2a4c30") }, mossy(11)),
  ...tinted("ffl_heat", "ffl_summer", { ...colours(FLOOR, "251c18 3a2c20 584228 7c6034 a88444"), ...colours(LEAVES, "4a3826 6c5230 94763c bc9c4c e4c868"), ...colours("pqr", "b8944c 7c6034 584228") }),
  ...draw("ffl_spring", { ...colours(FLOOR, "13231c 1e3628 2e4e30 487038 74983e"), ...colours(LEAVES, "204030 305c38 4a8040 78ac48 bcdc6c"), ...colours("pqr", "f0b4cc 5c8844 34583a") }, mossy(8)),
  ...draw("ffl_fall", { ...colours(FLOOR, "2a1822 40222a 5c3030 8c4a30 c87a38"), ...colours("pqrs", "eb9334 c95a29 963327 5f2428") }, littered()),
  ...draw("ffl_winter", { ...colours(FLOOR, "1a2438 26344c 384a64 54688a 8098b8"), ...SNOWY, ...colours("rs", "4c4c64 30384e") }, frosted()),
  ...draw("ffl_snow", { ...colours(FLOOR, "1a2438 26344c 384a6c 4c6490 6c88b4"), ...SNOWY }, snowfield(5)),

  ...draw("far_grove_fall", colours(HAZE, "d89c58 e8b468 8a4e38 b8743e b96e40 d8934a 7c4034 a65a38"), groveFar(false)),
  ...tinted("far_grove_summer", "far_grove_fall", colours(HAZE, "80b474 9cc884 2c5c48 4c8458 3c7c4c 64a458 24563e 3c7a48")),
  ...tinted("far_grove_spring", "far_grove_fall", colours(HAZE, "98c890 b4dca4 40705c 64986c 549460 80b870 346c50 549458")),
  ...draw("far_grove_winter", colours(HAZE, "a4b8d0 c0d0e2 4c6080 7488a8 8ca4c4 e4eef8 6c88b0 c4d8ee"), groveFar(true)),
  ...draw("far_grove_heat", colours(HAZE, "d8b068 e8c480 7c5838 a87c48 a8884c c8a85c 745c38 9c8044"), shimmer(new Tile(128, 32).lay(groveFar(false)))),
  ...draw("moss_h", colours("abcl", "38402c 5a6434 94984a ffffff"), moss()),
  ...draw("gtrunk", colours("uvwxyabc", "1c1420 33222a 50363a 8c5c44 e8b070 3c4a30 5c7438 a0ac4c"), oldTrunk()),
});
