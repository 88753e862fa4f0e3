/*
 * Builds the scenery of a meadow for several seasons and weathers. A shape is drawn once under one
 * name, and `tinted` entries then reuse that drawing by name with other colours for the same
 * letters, so a new letter in a shape needs a colour in each of its palettes. The four flowered or
 * snowy fields are made once when the module loads, while hills, fence and tall grass are built on
 * each call of `meadows`.
 */
import { chance } from "../../landscape";
import { sun } from "../airs";
import { colours, Grid } from "../grid";
import { stalks, Tile, wave } from "../land";
import { shimmer } from "../lands";
import { meadow, snowfield } from "../soil";
import { draw, type Table, tinted } from "../table";

/** Hills, a fence, and grass up to the knees. */

/** Two rows of hills, the nearer one with hedges and single trees on its back. Firs are pointed. */
function hills(seed: number, firs = false): Tile {
  const land = new Tile(128, 16);
  // Height of the nearer hill in pixels, counted up from the bottom row: a wave of 0 gives 5, a
  // wave of 1 gives 8. The hedge and the trees use it too, so they follow the hill when it
  // changes.
  const nearAt = (x: number) => Math.round(5.2 + wave(x, 128, 4, seed + 2) * 2.6);
  for (let x = 0; x < 128; x++) {
    const far = Math.round(8 + wave(x, 128, 5, seed) * 3);
    for (let up = 0; up < far; up++) land.set(x, 15 - up, up === far - 1 ? "b" : "a");
    // Drawn after the far hill in the same column, so it covers that hill's lower part. The
    // topmost pixel gets the edge letter.
    for (let up = 0; up < nearAt(x); up++) land.set(x, 15 - up, up === nearAt(x) - 1 ? "d" : "c");
  }
  // the path of a hedge, and trees that stand in twos and threes
  for (let x = 0; x < 128; x++) if (wave(x, 128, 9, seed + 5) > 0.1) land.set(x, 15 - nearAt(x) + 3, "e");
  for (const [i, x] of [6, 10, 27, 39, 42, 88, 101, 104, 119].entries()) {
    // This is the row of the hill's own edge, so the lowest pixel of a tree replaces it and no gap
    // shows.
    const foot = 16 - nearAt(x);
    // The index and the seed pick the height, so the same seed gives the same trees.
    const tall = 3 + Math.round(chance(i, seed) * 1.6);
    for (let up = 0; up < tall; up++) {
      // Half the width of this row. A fir 4 tall has 2.2, 1.65, 1.1 and 0.55, which makes rows of
      // 5, 3, 3 and 1 pixels; a round tree has 1 pixel at foot and top and 3 between.
      const wide = firs ? (tall - up) * 0.55 : up === 0 || up === tall - 1 ? 0.6 : 1.6;
      for (let u = Math.ceil(-wide); u <= wide; u++) land.set(x + u, foot - up, u < 0 && up > 0 ? "f" : "e");
    }
  }
  return land;
}

function fence(snow: boolean): Grid {
  const wood = new Grid(34, 16);
  for (const [y, tilt] of [[5, 0], [9, 1]] as const) // biome-ignore format: a table
    for (let x = 0; x < 32; x++) {
      // The rails sag in steps: the upper one goes from row 5 to 6 after column 26, the lower one
      // from 9 to 10 after column 15 and to 11 after column 26.
      const at = y + (x > 15 ? tilt : 0) + (x > 26 ? 1 : 0);
      wood.set(x, at, "c").set(x, at + 1, "a");
    }
  for (const [x, top] of [
    [4, 2],
    [16, 3],
    [28, 4],
  ] as const) {
    // Posts come after the rails and so stand in front of them.
    for (let y = top; y < 16; y++)
      wood
        .set(x, y, "d")
        .set(x + 1, y, "c")
        .set(x + 2, y, "a");
    wood
      .set(x, top, "e")
      .set(x + 1, top, "d")
      .set(x + 2, top, "b");
  }
  if (!snow) return wood;
  // `each` writes into the wood as it goes. The tests for neighbours need this untouched copy, or
  // snow already set would count as wood.
  const bare = wood.copy();
  return wood.each((x, y, old) => {
    // An empty pixel right above wood takes snow, save for a few gaps; null leaves the pixel as it
    // was.
    if (old === "." && bare.has(x, y + 1)) return chance(x, y) > 0.12 ? "S" : null;
    // Wood with nothing above it turns white in three columns of five: 10 and 11 stay bare, 12 to
    // 14 change.
    return old !== "." && !bare.has(x, y - 1) && x % 5 > 1 ? "T" : null;
  });
}

/** Tall grass with seeds at its tips. */
function seeded(): Grid {
  const plant = new Grid(15, 24);
  // biome-ignore format: a table
  const blades = [[3, 14, -2], [6, 18, -1], [8, 16, 2], [10, 19, 3], [5, 11, -4], [11, 12, 3], [7, 9, 0], [2, 8, -2], [12, 8, 2]] as const;
  stalks(plant, blades, "abcc");
  // Only the first four blades bear seeds, so their order in the table matters. The seeds zigzag
  // down from the tip: the blade [3, 14, -2] gets them in rows 10 to 13, in columns 1 and 2 by
  // turns. The fourth blade already reaches column 14, the last one.
  for (const [x, tall, lean] of blades.slice(0, 4))
    for (let i = 0; i < 4; i++) plant.set(x + lean + (i % 2), 24 - tall + i, i % 2 ? "d" : "e");
  return plant;
}

const inSnow = (): Grid =>
  seeded().each((x, y) => {
    // The upper edge of a half ellipse around column 7: row 16.6 in the middle, about 20.4 at
    // columns 0 and 14. Math.max would matter only past column 15, where the root would become
    // NaN.
    const mound = 24 - 7.4 * Math.sqrt(Math.max(0, 1 - ((x - 7) / 8) ** 2));
    // Above the edge the grass stays; below it snow replaces the stalks, with a bright rim and a
    // darker side right of column 9.
    return y < mound ? null : y < mound + 1.4 ? "S" : x > 9 ? "U" : "T";
  });

/**
 * Changes the field it is given and returns the same one, so pass a field that nothing else uses.
 */
const flowers = (field: Tile, list: readonly (readonly [x: number, y: number, letters: string])[]): Tile => {
  for (const [x, y, letters] of list) field.type(x, y, letters);
  return field;
};

/**
 * Every letter typed here needs a colour in each palette used with this field, the tinted ones
 * included.
 */
const SUMMER = flowers(meadow({ low: 3, tufts: 10, seed: 3 }), [[7, 2, "w"], [23, 1, "y"], [41, 2, "w"], [55, 1, "y"], [13, 6, "y"], [34, 7, "w"]]); // biome-ignore format: a table
const SPRING = flowers(meadow({ low: 2, tufts: 9, seed: 5 }), [[5, 3, "pq"], [14, 2, "p"], [27, 3, "pq"], [38, 2, "w"], [52, 3, "pq"], [60, 4, "w"], [20, 6, "pq"], [45, 7, "p"]]); // biome-ignore format: a table
const FALL = flowers(meadow({ low: 2, tufts: 7, seed: 7 }), [[3, 4, "rs"], [17, 3, "sr"], [30, 5, "rs"], [46, 4, "sr"], [59, 6, "rs"], [24, 7, "s"], [38, 7, "sr"]]); // biome-ignore format: a table
/** Snow lies between the tufts. */
const WINTER = meadow({ low: 2, tufts: 8, seed: 8 }).each((x, y, old) =>
  y > 3 && y < 7 && /[abD]/.test(old) && wave(x, 64, 7, 4) > -0.35 ? (y === 4 ? "S" : y === 5 ? "T" : "U") : null,
);

/**
 * `colours` pairs letters and colours by position, so the order here must match the lists below.
 * Capitals keep the earth apart from the grass when both are spread into one palette.
 */
const EARTH = "ABCD";
const GRASS = "abcde";
const SNOW = { S: "#f2f7fd", T: "#b4cae8", U: "#6c8cbc" };
const LAND = "abcdef";

// biome-ignore format: a table
export const meadows = (): Table => ({
  ...draw("hills_spring", colours(LAND, "a4ccc4 b8dcc8 84bc90 a4d09c 5c9c7c 78b488"), hills(4)),
  ...tinted("hills_fall", "hills_spring", colours(LAND, "a87490 c08898 8c5c80 a87088 6c4870 885c7c")),
  ...draw("hills_summer", colours(LAND, "8cbcb4 a4ccb8 6ca888 8cc094 468874 60a07c"), hills(9)),
  ...draw("hills_winter", colours(LAND, "a8bce0 c4d2ee 90a8d4 d8e2f4 5c78a8 7c98c4"), hills(6, true)),
  ...draw("hills_heat", colours(LAND, "dcc498 e8d4a4 c8a870 dcbc80 9c8458 b49c68"), shimmer(hills(9))),
  ...draw("sun_summer", colours("abcd", "fffbe0 ffe484 ffdc70/.67 ffdc70/.5"), sun(19, 9, 3.6)),
  ...tinted("sun_spring", "sun_summer", colours("abcd", "fffbe0 ffe98e ffe98e/.67 ffe98e/.5")),
  ...tinted("sun_fall", "sun_summer", colours("abcd", "fff0c0 ffc868 ff9a5c/.67 ff9a5c/.5")),
  ...tinted("sun_winter", "sun_summer", colours("abcd", "ffffff fff4dc fbe8dc/.67 fbe8dc/.5")),
  ...draw("fence", colours("abcde", "3a2830 54382e 7c5840 a07850 c8a070"), fence(false)),
  ...draw("fence_snow", { ...colours("abcde", "2e2838 443844 64546c 847488 a494a8"), S: "#f2f7fd", T: "#b4cae8" }, fence(true)),
  ...draw("grass_fall", colours(GRASS, "5c3430 8c5034 bc7c3c e8ac50 ffd47c"), seeded()),
  ...tinted("grass_frost", "grass_fall", colours(GRASS, "44506c 687c98 94a8c0 c4d4e4 f4faff")),
  ...draw("grass_deep", { ...colours(GRASS, "44506c 687c98 94a8c0 c4d4e4 f4faff"), ...SNOW }, inSnow()),
  ...draw("fld_summer", { ...colours(EARTH, "10261e 183428 224632 2a563a"), ...colours(GRASS, "1c3c2c 2a5c38 448a42 70b04a b8d864"), w: "#fff4dc", y: "#f7d04a" }, SUMMER),
  ...tinted("fld_summer_lit", "fld_summer", { ...colours(EARTH, "10261e 1a3a2a 265036 326642"), ...colours(GRASS, "20442e 32683c 509a48 80c450 d0ec6c"), w: "#fffaf0", y: "#ffdc5c" }),
  ...tinted("fld_heat", "fld_summer", { ...colours(EARTH, "2a2018 3c2e20 58442a 6c5634"), ...colours(GRASS, "4a3a28 7c6234 a88c44 ccb054 f0dc84"), w: "#f0dca8", y: "#e8b84a" }),
  ...draw("fld_spring", { ...colours(EARTH, "12281f 1c382a 284c34 305c3c"), ...colours(GRASS, "22442f 347040 549c48 8cc454 d8e87c"), ...colours("pqw", "f8b8cc dc86ac fff4f0") }, SPRING),
  ...tinted("fld_spring_lit", "fld_spring", { ...colours(EARTH, "12281f 1e3e2c 2c563a 3a6c44"), ...colours(GRASS, "284c34 3c7c46 60ac4c 9cd45c e8f48c"), ...colours("pqw", "ffccdc ec94b8 ffffff") }),
  ...draw("fld_fall", { ...colours(EARTH, "281a20 3a2628 543430 683e34"), ...colours(GRASS, "4a2c30 7c483a b0703c dc9c48 ffcc68"), ...colours("rs", "d8642c 963327") }, FALL),
  ...tinted("fld_fall_lit", "fld_fall", { ...colours(EARTH, "281a20 402a2a 5e3a32 784838"), ...colours(GRASS, "54322f 8c5240 c47c40 f0ac4c ffdc7c"), ...colours("rs", "ec7434 a83a2c") }),
  ...draw("fld_winter", { ...colours(EARTH, "1c2c48 263a5c 344c74 44608c"), ...colours(GRASS, "3c4a68 5a6c8c 7c90ac a4b8cc dce8f4"), ...SNOW }, WINTER),
  ...tinted("fld_winter_lit", "fld_winter", { ...colours(EARTH, "1c2c48 2a4064 3a5480 4c6c9c"), ...colours(GRASS, "44526e 647898 8a9ebc b4c8dc f0f8ff"), S: "#ffffff", T: "#c8daf4", U: "#7c9ccc" }),
  ...draw("fld_snow", { ...colours(EARTH, "1c2c48 263a5c 3a5482 5074a8"), ...SNOW }, snowfield(11, 5)),
});
