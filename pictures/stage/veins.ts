/*
 * Draws the rocks that hold ore and gives each its palette, the spot that the pick strikes and the
 * spot that glints. Every plan goes through lode, which lays the stone from blocks, lets paint add
 * the ore to the same grid and only then draws the outline around the result. Two checks on hit
 * and gl follow, and they throw when a changed drawing has drifted away from its numbers. veins
 * runs all plans when it is called, so one bad plan stops the whole table.
 */
import { colours, Grid, type Point } from "./grid";
import { type Block, column, crack, crystal, cube, inlay, stone } from "./rocks";

interface Plan {
  size: Point;
  /**
   * May be empty: the titanium rock has no blocks and is built wholly by its paint.
   */
  blocks: readonly Block[];
  /** Line, cracks and the rock's shades from dark to light, then the ore. */
  rock: string;
  ore: Record<string, string>;
  /**
   * Changes the grid it is given; what it returns is ignored. It runs before the outline, so
   * whatever it adds beyond the stone gets a line as well.
   */
  paint: (rock: Grid) => void;
  /** The pixel that the pick strikes, and where it twinkles then. */
  hit: Point;
  gl: Point;
  /** The letters of the ore's brightest pixels, which flash. */
  shine: string;
  /** The letters of two kinds of chips, and of the dust. */
  chip: string;
  dust: string;
  sea?: 1;
}

/**
 * cuts and depth are left out of the result when they are not given, so that stone meets a missing
 * key and not an undefined one. A 0 counts as not given.
 */
const block = (x: number, y: number, rx: number, ry: number, seed: number, cuts?: number, depth?: number): Block => ({
  at: [x, y],
  reach: [rx, ry],
  seed,
  ...(cuts && { cuts }),
  ...(depth && { depth }),
});

/**
 * These shapes are rows of letters parted by spaces, with r the darkest and u the brightest. An
 * ore that uses them must have all of r, s, t and u in its palette, as copper, iron and gold do.
 */
const NUGGET = ".tts tuts tssr .sr.";
const LUMP = "..tt.. .tutss tttssr .ssrr. ..rr..";
const BOULDER = "..ttt.. .tuutss ttutsss tttsssr .ssssrr ..srrr.";
const SHARD = "...ttt .tutss tsssr. .rr...";
const SPECK = "ts sr";
const BIT = "tu. str .r.";

// biome-ignore format: a table
const PLANS: Record<string, Plan> = {
  "Copper Vein": {
    size: [38, 24],
    blocks: [block(20, 15, 17, 14.6, 23, 6, 0.7), block(8.4, 19, 8, 7.4, 45, 7, 0.7), block(30, 20, 7.4, 7, 41, 7, 0.7)],
    rock: "1c1e28 30343e 404650 5a636a 7c8684 a4aba0 ccd0bc",
    ore: { ...colours("rstu", "8a3a20 d0703a f4a45c ffe4b0"), ...colours("gG", "3c8c74 74c8a0") },
    paint: (rock) => {
      inlay(rock, [[18, 6, BOULDER], [4, 13, LUMP], [27, 13, LUMP], [17, 18, LUMP], [32, 20, SPECK], [11, 7, BIT], [12, 19, SPECK]]);
      // where copper has wept, the stone is green
      for (const [x, y] of [[22, 12], [22, 13], [23, 12], [7, 18], [7, 19], [31, 18], [31, 19], [30, 18], [20, 23]] as const) rock.set(x, y, y % 2 ? "g" : "G");
    },
    hit: [1, 17], gl: [21, 9], shine: "tu", chip: "ds", dust: "e",
  },
  "Glyphstone Vein": {
    size: [30, 31],
    blocks: [block(14.6, 17.4, 9.6, 17, 4, 4, 0.66), block(23.5, 27, 5.4, 5.4, 3, 5), block(6.5, 28, 6, 5, 6, 5)],
    rock: "1a1c2c 2c3044 3c4256 565e70 7a8490 a2aaae ccd0c8",
    ore: colours("fghi", "2c4a64 1f93bd 5ce8ec f0fffa"),
    paint: (rock) => {
      const runes = new Grid(30, 31).type(11, 4, "h..i..h .h.h.h. ..hhh.. ...h... ...h...").type(12, 10, "hhi. h..h hhh. h... h...").type(12, 17, "h...h .h.h. ..h.. .h.h.");
      // outline changes the grid it is called on, so it gets a copy, and the strokes stay as they
      // were for the second lay.
      rock.lay(runes.copy().outline("f")).lay(runes); // they are carved: every stroke lies in its own shade
    },
    hit: [7, 22], gl: [12, 11], shine: "hi", chip: "dh", dust: "e",
  },
  "Iron Vein": {
    size: [38, 29],
    blocks: [block(21, 19, 15.6, 16.8, 7, 5, 0.7), block(31, 24, 6.6, 7, 21, 6, 0.7), block(8, 24, 7.6, 8, 25, 6, 0.7)],
    rock: "20141a 38242a 4a2c2c 70403a 965a48 bc8464 dcb48c",
    ore: colours("rstu", "4a5270 7c8cac b4c4d6 ffffff"),
    paint: (rock) => {
      // The cracks come before the inlay, so that pieces of ore lie over them and are not split.
      crack(rock, [[9, 16], [17, 12], [27, 9]]);
      crack(rock, [[16, 22], [25, 17], [33, 15]]);
      inlay(rock, [[14, 12, SHARD], [22, 6, NUGGET], [3, 19, SHARD], [25, 14, SHARD], [17, 21, NUGGET], [29, 21, NUGGET], [10, 25, SPECK], [12, 16, BIT], [23, 24, BIT]]);
    },
    hit: [1, 23], gl: [17, 14], shine: "tu", chip: "ds", dust: "e",
  },
  "Coal Vein": {
    size: [32, 19],
    blocks: [block(14, 11, 9, 10.5, 7, 6), block(24, 14, 7, 8, 4, 5), block(7, 15, 6.4, 7, 9, 5), block(16, 17, 6, 6, 2, 5)],
    rock: "08080e 0e0e16 1c1c28 2c2e3c 404454 5c6274 848c9c",
    ore: colours("tuv", "646c80 a8b4c8 ffffff"),
    paint: (rock) => rock.type(11, 2, ".uu uv.").type(4, 11, "uu v.").type(21, 8, "uv u.").type(14, 13, "vu").type(25, 12, "u").type(9, 7, "t"),
    hit: [1, 14], gl: [12, 3], shine: "uv", chip: "cd", dust: "d",
  },
  "Gold Vein": {
    size: [36, 25],
    blocks: [block(20, 15, 15, 15, 42, 7, 0.7), block(29, 20, 6.6, 7, 24, 6, 0.7), block(8.6, 19, 8, 8.4, 2, 5, 0.7)],
    rock: "1c1428 2e2238 3e3048 584860 7a687c a4909c ccb8b8",
    ore: { ...colours("rstu", "a8601c f0a828 ffdc5c fffbd0"), ...colours("pP", "d8cce0 fff8f8") },
    paint: (rock) => {
      crack(rock, [[13, 4], [17, 10], [22, 13], [26, 21], [28, 24]], "p", "P");
      inlay(rock, [[18, 9, LUMP], [7, 15, NUGGET], [23, 15, NUGGET], [13, 18, BIT], [28, 17, SPECK], [20, 20, SPECK], [13, 7, SPECK]]);
    },
    hit: [1, 19], gl: [19, 10], shine: "tu", chip: "ds", dust: "e",
  },
  "Cobalt Vein": {
    size: [36, 28],
    blocks: [block(18, 20, 14, 11, 3, 7), block(28, 23, 7, 7, 5, 5), block(9, 23, 8, 8, 7, 6)],
    rock: "14162c 22263e 2e3450 484f6c 68708a 9098ac bcc4cc",
    ore: colours("jklmn", "1f3280 2d52b8 4a7fe6 84b6fa e8fbff"),
    paint: (rock) => {
      cube(rock, 12, 10, 7, "jklmn");
      cube(rock, 18, 4, 8, "jklmn");
      cube(rock, 23, 12, 6, "jklmn");
      cube(rock, 6, 18, 5, "jklmn");
      cube(rock, 16, 18, 6, "jklmn");
    },
    hit: [2, 22], gl: [22, 5], shine: "mn", chip: "dl", dust: "e",
  },
  "Titanium Vein": {
    size: [36, 29],
    blocks: [],
    rock: "1c1826 2c2638 3c3448 544a62 72687e 988ea0 c4bcc4",
    ore: colours("qrstu", "4c4c78 7880ac a8b4d8 d8e4f8 ffffff"),
    // The fourth number is optional. With 1 the column gets the ore's letters; without it ore is
    // undefined, and so is the last argument passed to column. The order of the list matters, as
    // later columns cover earlier ones.
    paint: (rock) => {
      // columns that have grown side by side, the front ones last; some are metal through and through
      for (const [x, top, wide, ore] of [[12, 5, 7], [24, 8, 6], [18, 2, 7], [7, 12, 6], [28, 15, 7], [15, 10, 7, 1], [21, 13, 7], [2, 21, 6], [8, 19, 7, 1], [25, 21, 7, 1], [16, 20, 8]] as const)
        column(rock, x, top, wide, ore && "qrstu");
    },
    hit: [1, 24], gl: [18, 11], shine: "tu", chip: "ds", dust: "e",
  },
  "Mythril Vein": {
    size: [36, 26],
    blocks: [block(19, 14, 13, 14, 10, 7), block(29, 20, 6.5, 8, 4, 5), block(8, 19, 7.4, 9, 12, 6)],
    rock: "10202a 1a323a 24444a 3c6062 5a8078 84a896 b8d0b8",
    ore: colours("klmn", "1f8a74 3fc196 8aeabb f0fff0"),
    paint: (rock) => {
      // The ways share points, so that the veins join: [17, 13] and [24, 12] lie on the first and
      // start the second and third, and the fourth ends on the second at [15, 18]. Move a shared
      // point in both places.
      for (const way of [[[9, 8], [14, 11], [17, 13], [24, 12], [30, 17]], [[17, 13], [15, 18], [18, 25]], [[24, 12], [25, 6]], [[4, 17], [9, 19], [15, 18]]] as const)
        crack(rock, way, "m", "l");
      inlay(rock, [[15, 11, ".mnm. mnmml lmmlk .lkk."], [24, 10, "mn lk"], [14, 18, "nm mk"], [7, 17, "mn lk"]]);
    },
    hit: [1, 18], gl: [17, 12], shine: "mn", chip: "dl", dust: "e",
  },
  "Glacial Vein": {
    size: [38, 28],
    blocks: [block(20, 20, 14, 11, 5, 6), block(30, 23, 7, 7, 8, 5), block(9, 22, 8.5, 9, 3, 6)],
    rock: "18304c 284a6c 34608c 5488b0 84b4d0 b4d8e4 ecf8fa",
    ore: colours("pqrst", "3a6ba8 62a5d6 97d8f0 d4f8ff ffffff"),
    paint: (rock) => {
      crystal(rock, [14, 19], -1.95, 12, 5, "pqrst");
      crystal(rock, [28, 20], -1.1, 12, 5, "pqrst");
      // The tallest crystal is drawn last and stands in front. From its foot at row 20 it reaches
      // 18.6 pixels nearly straight up, so its tip comes close to row 1.4, just inside the grid.
      crystal(rock, [23.4, 20], -1.55, 18.6, 7, "pqrst");
    },
    hit: [1, 21], gl: [23, 4], shine: "st", chip: "er", dust: "e",
  },
  "Abyssalite Vein": {
    size: [34, 31],
    blocks: [block(17, 21, 12, 13, 6, 6), block(26, 25, 7, 8, 2, 5), block(9, 26, 7.4, 8, 9, 5)],
    rock: "08101e 101c30 162840 24405a 3a5c74 5c8494 90b4b4",
    ore: colours("jklmn", "0d3c55 12647a 1f969c 5bcdbf d8fff0"),
    paint: (rock) => {
      // needles, as of an urchin
      for (const [x, y, way, long, wide] of [[13, 18, -2.5, 11, 3], [21, 18, -0.65, 12, 3], [15, 18, -2.0, 15, 3.4], [20, 18, -1.12, 15, 3.4], [17, 19, -1.57, 18, 4.4], [27, 26, -1.1, 8, 3.4], [22, 27, -1.9, 5, 3]] as const)
        crystal(rock, [x, y], way, long, wide, "jklmn");
    },
    hit: [2, 25], gl: [17, 3], shine: "mn", chip: "dl", dust: "e", sea: 1,
  },
  "Aeonite Vein": {
    size: [40, 29],
    blocks: [block(22, 19, 14, 12, 4, 7), block(32, 23, 7, 8, 6, 5), block(9, 23, 8, 8, 11, 6)],
    rock: "1a0e2a 2a1840 38224e 56386c 7a568a a880a4 d8b4bc",
    ore: colours("jklmn", "622a80 a94a98 ee7da0 ffbf90 fff6cc"),
    paint: (rock) => {
      crystal(rock, [27, 19], -0.9, 12, 4.4, "jklmn");
      crystal(rock, [21, 19], -1.35, 16, 5.4, "jklmn");
      // This crystal carries the glint: its axis leans left from [13, 22] and passes x 9 at row 7,
      // which is gl. Change its foot or angle and gl has to follow.
      crystal(rock, [13, 22], -1.83, 20, 7, "jklmn");
      crystal(rock, [29, 25], -1.2, 8, 4, "jklmn");
      crystal(rock, [20, 26], -1.7, 7, 4, "jklmn");
    },
    hit: [2, 24], gl: [9, 7], shine: "mn", chip: "dl", dust: "e", sea: 1,
  },
};

function lode(name: string, plan: Plan) {
  const { size, hit, gl, shine, sea } = plan;
  const rock = stone(new Grid(...size), plan.blocks);
  plan.paint(rock);
  rock.outline("o");
  // The ore is spread last and would win a shared letter, so ore letters must keep clear of o, z
  // and a to e.
  const pal = { ...colours("ozabcde", plan.rock), ...plan.ore };
  // The struck pixel must be filled and the one two to its left empty, so the pick meets the
  // rock's left edge, outline included. For copper's [1, 17] the second look falls on column -1,
  // outside the grid.
  if (!rock.has(...hit) || rock.has(hit[0] - 2, hit[1]))
    throw new Error(`the pick misses the edge of ${name}: ${rock.rows()[hit[1]]}`);
  // gl and its eight neighbours are searched, so it may miss a bright pixel by one. Coal's [12, 3]
  // hits directly: its first marks, typed at [11, 2], put a v there.
  const near = [-1, 0, 1].some((dy) => [-1, 0, 1].some((dx) => shine.includes(rock.get(gl[0] + dx, gl[1] + dy))));
  if (!near) throw new Error(`nothing glints at ${name}'s ${gl}`);
  const colourOf = (letter = "") => pal[letter] ?? "";
  return {
    pal,
    rows: rock.rows(),
    hit,
    gl,
    chip: [...plan.chip].map(colourOf),
    shine,
    dust: colourOf(plan.dust),
    ...(sea && { sea }),
  };
}

export const veins = () => Object.fromEntries(Object.entries(PLANS).map(([name, plan]) => [name, lode(name, plan)]));
