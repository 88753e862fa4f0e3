/*
 * Builds each picture as a grid of letters and pairs it with a palette that gives every letter its
 * colour. The shapes come partly from formulas and partly from rows typed in as text, with later
 * strokes set over earlier ones. `haunted` runs the builders anew on each call and spreads the
 * results into one table, where a repeated name would replace the earlier entry.
 */
import { fog } from "../airs";
import { colours, Grid, limb, trunk } from "../grid";
import { grass, Tile, wave } from "../land";
import { soil, strew } from "../soil";
import { draw, type Table } from "../table";

/** A graveyard at night. */

/** A chapel on a hill with one window lit, crosses and dead trees. */
function skyline(): Tile {
  const land = new Tile(128, 14);
  // Rows count downwards, so a higher wave lifts the hill: 0 gives row 10, 1 gives round(8.2) = 8.
  const top = (x: number) => Math.round(10 - wave(x, 128, 5, 6) * 1.8);
  for (let x = 0; x < 128; x++) for (let y = top(x); y < 14; y++) land.set(x, y, y === top(x) ? "b" : "a");
  // Thirteen rows from row 1 end on the bottom row 13, so the chapel keeps its height even if the
  // hill's wave changes.
  land.type(
    40,
    1,
    "...b.... ..bbb... ...b.... ..bab... .bbaab.. .baaab.. bbawabb.. .bawabbbbb .baaaaaaaab .baaaawawab .baaaawawab .baaaaaaaab .baaaaaaaab",
  );
  for (const [x, tall] of [
    [9, 6],
    [29, 7],
    [78, 5],
    [84, 6],
    [116, 7],
  ] as const) {
    const foot = top(x);
    for (let up = 0; up < tall; up++) land.set(x, foot - up, "a");
    land
      .line(x, foot - tall + 3, x - 3, foot - tall, "a")
      .line(x, foot - tall + 2, x + 3, foot - tall - 1, "a")
      .line(x, foot - 3, x + 2, foot - 5, "a");
  }
  // The three rows end just above the ground, measured at the cross's left column.
  for (const x of [17, 22, 34, 107]) land.type(x, top(x) - 3, ".a. aaa .a.");
  return land;
}

/** A dead tree with a hollow; it reaches for whoever passes. */
function deadTree(): Grid {
  const wood = new Grid(34, 30);
  // Zero down to row 23, then about 5 at row 29. Without Math.max the rows above would raise a
  // negative number to 1.5, which gives NaN.
  const flare = (y: number) => Math.max(0, y - 23) ** 1.5 * 0.34;
  // Both edges get the same sine, so the trunk sways without changing its width.
  trunk(wood, 7, 29, (y) => [5.4 - flare(y) + Math.sin(y / 5) * 0.9, 11.6 + flare(y) + Math.sin(y / 5) * 0.9]);
  // biome-ignore format: a table
  const limbs = [
    [[8, 12], [4, 6], [5, 1]], [[9, 10], [13, 5], [12, 1]], [[10, 13], [18, 8], [23, 9], [28, 5]],
    [[10, 17], [16, 15], [20, 17]], [[7, 9], [1, 5]], [[18, 8], [20, 4], [19, 2]], [[23, 9], [27, 12], [27, 15]],
  ] as const;
  // Order counts: the first three get 3, the rest 2. The last two start at bends of the third and
  // must move with it.
  for (const [i, way] of limbs.entries()) limb(wood, way, i < 3 ? 3 : 2, 1);
  wood.type(7, 16, ".oo. oooo oooo ooo. .o..");
  for (const [x, y] of [[6, 21], [10, 22], [8, 25], [11, 26]] as const) wood.set(x, y, "u").set(x, y + 1, "u"); // biome-ignore format: a table
  return wood;
}

const graves = (): Grid =>
  new Grid(26, 13)
    .type(
      14,
      0,
      "..dddd... .decccb.. decccccbb decoocbba dccoocbba dcooooba. dccoocbba dccoocbba dcccccbba dcmccmbba dmmccmmba dccccccba dccccccba",
    )
    .type(2, 4, "....d.... ....c.... ..dcccb.. ....c.... ....c.... ....b.... ....c.... ...mcm... ..mccbm..");

/** A carved face with a candle behind it; the second frame burns lower. */
const pumpkin = (): Grid => {
  const rows =
    ".......gg........ ......gg......... ...rrRRgRRrrr.... ..rRRrRRRrRRrrd.. .rRRrRRRRrRRRrdd. .rRrllrRRrllRrrdd .rRrolRRRrolRrrdd .rRrRRRllRRRRrrdd .rRrlRRRRRRlRrrdd .rrrollollolrrrdd ..rrrolloolrrrdd. ...rrrrrrrrrddd.. ....ddddddddd....";
  // The frames lie 16 rows apart. "l" must become "k" before "o" becomes "l", or both would end as
  // "k".
  return new Grid(17, 32).type(0, 1, rows).type(0, 17, rows.replaceAll("l", "k").replaceAll("o", "l"));
};

const graveyard = (): Tile =>
  strew(soil({ seed: 8, edge: 2.4 }), 18, 4, "pq", 5).lay(grass(64, 5, { low: 1, tufts: 7, seed: 9 }));

export const haunted = (): Table => ({
  ...draw(
    "moon",
    colours("abc", "fff8e0 e8dcc0 c4b8ac"),
    new Grid(7, 7).type(0, 0, "..aaa.. .aaaab. aacaabb aaaaabb aaabcbb .abbbb. ..bbb.."),
  ),
  ...draw("far_haunt", colours("abw", "141828 2c3450 ffb84c"), skyline()),
  ...draw("tree_d", colours("ouvwx", "0a0a12 14141f 22222f 34344a 565a78"), deadTree()),
  ...draw("grave_r", colours("abcdeom", "1c2030 343a4c 4c5468 70788c 9ca4b4 242a3a 4c6444"), graves()),
  ...draw("pumpkin", colours("gRrdlok", "5c7c3c ec8434 c45c28 7c3424 ffe478 ffb040 e88c38"), pumpkin()),
  ...draw(
    "gnd_haunt",
    {
      ...colours("ABCDE", "10131c 171c27 222936 2e3844 44505a"),
      ...colours("abcde", "18202a 243238 345048 54705c 8ca484"),
      ...colours("pq", "7c4c34 4c3434"),
    },
    graveyard(),
  ),
  ...draw("mist", { a: "#c8d4e8" }, fog(128, 10, 8, 6)),
});
