/*
 * Gathers the weather's layers into one table of drawings by name: skies, far land, plants at the
 * sides, ground, clouds and sun, things in the air, and water. draw packs pixels with a palette,
 * while tinted stores just a palette and the name of the drawing whose pixels it borrows, so that
 * name must be in the table and its letters must match. weather merges the parts in order, and if
 * a name came twice the later entry would win. SKIES is built on loading, the rest on each call.
 */
import {
  bolt,
  debris,
  dimples,
  dimplesBelow,
  farFlakes,
  fog,
  gusts,
  nearFlakes,
  splashes,
  stormDeck,
  streaks,
  sun,
} from "./airs";
import { colours, Grid } from "./grid";
import { clouds, skyColours, skyRows, specks } from "./land";
import { DRY_GRASS, farLand, GROUNDS, shimmer } from "./lands";
import { pack } from "./pack";
import { branch, PARCHED, plants } from "./plants";
import { draw, type Table, tinted } from "./table";
import { boardSnow, iceAbove, kelp, lilies, shoreIce, silt, strewn, surface } from "./waters";

/**
 * One set of rows serves all four skies. sky_winter holds it and the others refer to it by name,
 * so a change in skyRows shows in every season, and renaming sky_winter would break three entries.
 * pack is called directly because skyRows gives rows, where draw wants a grid.
 */
const SKIES: Table = {
  sky_winter: pack(skyColours("566f9e 7b8fbb a8b0d0 dccdd8"), skyRows()),
  ...tinted("sky_spring", "sky_winter", skyColours("4f8cc4 7db2da b4d4e2 f6dfe0")),
  ...tinted("sky_summer", "sky_winter", skyColours("3d82b8 62a4cc 9ccbd0 ecdfba")),
  ...tinted("sky_fall", "sky_winter", skyColours("4a3f78 77528a b86a80 ffae74")),
};

/**
 * Each season passes its own number to farLand and so needs a drawing, not just a tint. far_heat
 * starts from farLand(3), as far_summer does, so hot days keep summer's land; change the two
 * together.
 */
const far = (): Table => ({
  ...draw("far_winter", colours("abc", "bccbee 7a94cc a4bae6"), farLand(5, true)),
  ...draw("far_spring", colours("abc", "b4d4d4 7cb4a4 a8d0a4"), farLand(6)),
  ...draw("far_summer", colours("abc", "93c6c0 5a9c94 7cbc9e"), farLand(3)),
  ...draw("far_fall", colours("abc", "b47a94 7a5488 a8708c"), farLand(4)),
  ...draw("far_heat", colours("abc", "dcc8a0 b09c80 ccb088"), shimmer(farLand(3))),
});

const sides = (): Table => {
  const table: Table = {};
  // Five looks at two widths make ten drawings, such as branch_winter at 37 and branch_winter_s at
  // 29. The palette comes from branch together with the pixels, so the two cannot fall out of
  // step.
  for (const look of ["winter", "spring", "summer", "fall", "snow"] as const) {
    for (const [end, width] of [
      ["", 37],
      ["_s", 29],
    ] as const) {
      // biome-ignore format: a table
      const { pal, drawn } = branch(look, width);
      Object.assign(table, draw(`branch_${look}${end}`, pal, drawn));
    }
  }
  for (const [name, grow] of Object.entries(plants)) {
    const { pal, drawn } = grow();
    Object.assign(table, draw(name, pal, drawn));
  }
  // Both borrow from summer drawings, so the loop above must have brought bl_summer and br_summer
  // out of plants.
  return { ...table, ...tinted("bl_heat", "bl_summer", PARCHED.bl), ...tinted("br_heat", "br_summer", PARCHED.br) };
};

const grounds = (): Table => {
  const table: Table = {};
  for (const [name, { pal, lit, drawn }] of Object.entries(GROUNDS)) {
    Object.assign(table, draw(`ground_${name}`, pal, drawn()));
    // A ground without lit colours gets one entry. With them it gets a second that repeats no
    // pixels: ground_summer_lit, say, would hold a palette and the name ground_summer.
    if (lit) Object.assign(table, tinted(`ground_${name}_lit`, `ground_${name}`, lit));
  }
  // The hot ground has no drawing of its own, so GROUNDS must keep its key summer.
  return { ...table, ...tinted("ground_heat", "ground_summer", DRY_GRASS) };
};

/**
 * Rain takes over the cloudy shapes in darker colours. sun_summer and sun_fall borrow from
 * sun_spring, but sun_winter is drawn anew, with 3.4 in place of 4.3, a change that a palette
 * cannot make. The birds are two poses in one grid of 16 rows, which start at rows 0 and 8 and
 * must each keep to eight rows.
 */
const sky = (): Table => ({
  ...draw("cl_near_cloudy", colours("abc", "8496b4 c0cede f0f4f8"), clouds(176, 11, 5, 2)),
  ...draw("cl_far_cloudy", colours("abc", "7e92b2 98aac6 b4c4d8"), clouds(176, 7, 7, 6, 4)),
  ...tinted("cl_near_rain", "cl_near_cloudy", colours("abc", "566a92 8699ba bccbe0")),
  ...tinted("cl_far_rain", "cl_far_cloudy", colours("abc", "566c94 667ca4 8094b8")),
  ...draw("deck", colours("abcde", "3a305c 2b2346 55477c 6e5c94 2b2346/.55"), stormDeck()),
  ...draw("bolt", colours("abc", "ffffff c9b8ff 8f7ae0"), bolt()),
  ...draw("sun_hot", colours("abcd", "fffbe0 ffe070 ffb84a/.67 ff9a3c/.5"), sun(9, 9, 3.1)),
  ...draw("sun_spring", colours("abcd", "fffbe0 ffe98e ffe98e/.67 ffe98e/.5"), sun(15, 11, 4.3)),
  ...tinted("sun_summer", "sun_spring", colours("abcd", "fffbe0 ffe484 ffdc70/.67 ffdc70/.5")),
  ...tinted("sun_fall", "sun_spring", colours("abcd", "fff0c0 ffc868 ff9a5c/.67 ff9a5c/.5")),
  ...draw("sun_winter", colours("abcd", "ffffff fff4dc fbe8dc/.67 fbe8dc/.5"), sun(15, 11, 3.4)),
  ...draw(
    "birds",
    colours("b", "3a5a78"),
    new Grid(10, 16)
      .type(0, 0, "b...b..... .b.b.b...b ..b...b.b. .......b..")
      .type(0, 8, ".......... ..b....... .b.b...b.. b...b.b.b."),
  ),
});

const RAIN = "f4faff b0c8ec";
/**
 * Spring and summer share these marks and differ in colours alone, so both palettes need a and b.
 */
const LEAF_MARKS = ["ab", "a b", ".a bb", "ba", "ab .b"];

/**
 * The entries that end in _m repeat the pixels of the snow and the gust, so a change to either
 * drawing reaches both. The two motes cannot share in this way, as their calls of specks end in
 * different numbers, 6 and 9.
 */
const air = (): Table => ({
  ...draw("deb_winter", colours("ab", "ffffff c4d8ee"), debris(["a", "ab", "a", "aa", ".a b."])),
  ...draw("deb_spring", colours("ab", "ffd4de f090b0"), debris(LEAF_MARKS)),
  ...draw("deb_summer", colours("ab", "a8d45c 4a9140"), debris(LEAF_MARKS)),
  ...draw("deb_fall", colours("ab", "ffb04a c8502c"), debris(["aab .b.", "ab", ".a bb", "aa .b", "ba"])),
  ...draw("rain_far", colours("ab", "d0e0f8 90acd4"), streaks(24, 8, 4, 6)),
  ...draw("rain_near", colours("ab", RAIN), streaks(32, 5, 8, 11)),
  ...draw("rain_storm_far", colours("ab", "d0d8f8 948fc8"), streaks(24, 12, 5, 7)),
  ...draw("rain_storm", colours("ab", "f4f4ff b4b0ec"), streaks(32, 8, 10, 12)),
  ...draw("splash", colours("ab", "dce8f8/.75 b4c4dc/.6"), splashes()),
  ...draw("dimple", colours("ab", "e8f4ff b4d0ec"), dimples()),
  ...draw("drip", colours("a", "dcecff/.75"), new Grid(1, 2).type(0, 0, "a a")),
  ...draw("snow_far", colours("a", "ffffff"), farFlakes()),
  ...tinted("snow_far_m", "snow_far", colours("a", "ffffff/.75")),
  ...draw("snow_near", colours("abc", "ffffff e4eef8 c4d6e8"), nearFlakes()),
  ...draw("gust", colours("ab", "f4faff c8dcf0"), gusts()),
  ...tinted("gust_m", "gust", colours("ab", "f4faff/.67 c8dcf0/.67")),
  ...draw("fog_far", colours("a", "f0f4fa"), fog(96, 26, 12, 3)),
  ...draw("fog_near", colours("a", "ffffff"), fog(80, 16, 9, 8)),
  ...draw("fog_front", colours("a", "ffffff"), fog(72, 8, 5, 5)),
  ...draw(
    "mote_spring",
    colours("a", "fff0c8"),
    specks(128, 40, 3, 6, (tile, x, y) => tile.set(x, y, "a")),
  ),
  ...draw(
    "mote_summer",
    colours("a", "fff3b0"),
    specks(128, 40, 3, 9, (tile, x, y) => tile.set(x, y, "a")),
  ),
  ...draw("leaf_a", colours("abc", "ffc04c f08c38 a84428"), new Grid(4, 2).type(0, 0, "abb. .cca")),
  ...tinted("leaf_c", "leaf_a", colours("abc", "f48450 d8502c 84282c")),
  ...draw("petal", colours("abc", "fff0f4 ffc4d4 f090b0"), new Grid(4, 2).type(0, 0, "ab.a .cb.")),
});

// biome-ignore format: a table
const water = (): Table => ({
  ...draw("jetty_snow", colours("ab", "f2f7fc a9c0d6"), boardSnow()),
  ...draw("post_snow", colours("ab", "f2f7fc a9c0d6"), new Grid(3, 2).type(0, 0, ".a. aab")),
  ...draw("jetty_leaves", colours("abc", "ffb44c d8642c 963327"), strewn(32, 1, [[2, 0, "ab"], [9, 0, "cb"], [11, 0, "a"], [21, 0, "bc"], [28, 0, "ba"]])),
  ...draw("reed_snow", colours("ab", "f2f7fc a9c0d6"), new Grid(15, 4).type(0, 0, "...a.......a... .a.a...a...ab.. .ab...ab......a ......a......ab")),
  ...draw("ice", colours("abc", "f4faff c4dcf0 98bcdc"), shoreIce()),
  ...draw("lily", colours("bcdpw", "1c5444 3c8c50 74bc5c f090b4 fff0f4"), lilies()),
  ...draw("float_leaves", colours("abc", "ffb44c d8642c 6c2c34"), strewn(64, 2, [[3, 0, "ab cc"], [17, 1, "ba"], [26, 0, "b"], [38, 0, "ab .c"], [53, 1, "cb"]])),
  ...draw("float_petals", colours("ab", "ffdce6 e890b0"), strewn(64, 2, [[4, 0, "ab"], [13, 1, "a"], [27, 0, "aa b."], [41, 1, "ab"], [47, 0, "a"], [58, 0, "ab"]])),
  ...draw("kelp_l", colours("bcde", "123f4e 1a6460 34906c 84c878"), kelp(20, [[4, 8], [6, 13], [2, 20]])),
  ...draw("kelp_r", colours("bcde", "123f4e 1a6460 34906c 84c878"), kelp(16, [[3, 7], [1, 11], [5, 16]])),
  ...draw("silt", colours("abc", "5c8a84 2c5a64 84a894"), silt()),
  ...draw("surf", colours("ab", "e4fbff 8cd4e4"), surface()),
  ...draw("surf_ice", colours("abc", "e4f2fc a8cce4 78a8cc"), iceAbove()),
  ...draw("surf_rain", colours("ab", "d8f0f8 8cc0d4"), dimplesBelow()),
  ...draw("surf_leaves", colours("abc", "c87838 8c4430 5c2c34"), strewn(64, 1, [[2, 0, "abb"], [15, 0, "bc"], [29, 0, "ab"], [33, 0, "cbb"], [52, 0, "ba"]])),
});

/** What the weather's layers show. */
export const weather = (): Table => ({ ...SKIES, ...far(), ...sides(), ...grounds(), ...sky(), ...air(), ...water() });
