import { chance } from "../../landscape";
import { strike } from "../airs";
import { colours, Grid } from "../grid";
import { mod, Tile } from "../land";
import { draw, type Table, tinted } from "../table";

/** The hall of a vampire: cold stone, warm candles, and a window on the weather. */

/** Courses of stones of unequal length; "jabch" are the joints, three tones and a lit upper edge. */
export function masonry(width: number, course: number, shifts: readonly number[], cuts: readonly number[]): Tile {
  return new Tile(width, course * shifts.length, true).each((x, y) => {
    const row = Math.floor(y / course);
    const u = mod(x - (shifts[row] ?? 0), width);
    const stone = cuts.filter((cut) => u >= cut).length;
    if (y % course === course - 1 || cuts.includes(u)) return "j";
    const tone = chance(stone, row + 3);
    if (y % course === 0 && tone > 0.4 && chance(x, row) > 0.25) return "h";
    return tone > 0.75 ? "c" : tone > 0.3 ? "b" : "a";
  });
}

/** A pointed arch in a frame 17 wide. */
const within = (x: number, y: number, half: number): boolean => {
  const dx = Math.abs(x - 8);
  return y >= 11 ? dx <= half : Math.hypot(dx + half * 0.9, 11 - y) <= half * 1.95;
};

/** Hills and a far tower under a sky of four tones. */
const view = (): Grid =>
  new Grid(17, 27).each((x, y) => {
    if (!within(x, y, 6.4)) return null;
    const hill = 20 - Math.round(Math.sin(x * 0.6 + 1) * 1.3);
    const tower = (x >= 4 && x <= 5 && y > 13) || (x === 6 && y > 16) || (x === 4 && y > 11);
    if (y > hill || tower) return x === 5 && y === 15 ? "w" : "a";
    const edge = Math.sin(x * 0.8) * 1.4;
    return "bcde"[[6, 10, 16].filter((row) => y >= row + edge).length];
  });

const moonlit = (): Grid => view().type(9, 6, ".mm. mmmn mmnn .nn.");

const windowBolt = (): Grid =>
  // biome-ignore format: a table
  strike(new Grid(17, 27).line(11, 11, 13, 15, "c"), [[11, 4], [9, 8], [11, 11], [9, 15], [10, 17], [9, 21]])
    .each((x, y) => (within(x, y, 6.2) ? null : "."));

/** A carved frame with a sill, a cross of lead in it. */
const frame = (): Grid =>
  new Grid(17, 27).each((x, y) => {
    if (within(x, y, 5.6) && y < 24) return y === 11 || y === 18 || x === 8 ? "a" : null;
    if (!within(x, y, 8.2)) return null;
    if (y >= 24) return y === 24 ? "f" : y === 25 ? "d" : "b";
    const inner = within(x + 1, y + 1, 5.6) || within(x, y + 1, 5.6);
    if (y % 5 === 4 && y > 10) return "b";
    return x < 8 ? (inner ? "c" : "e") : inner ? "f" : "c";
  });

/** The candles always burn before the shaft, so their light is painted on it: "abcde" is stone, "ABCD" and "KLMN" glow. */
const pillar = (): Grid =>
  new Grid(11, 31).each((x, y) => {
    const wide = y < 2 || y > 28 ? 5.5 : y < 4 || y > 26 ? 4.5 : 3.5;
    if (Math.abs(x - 5) > wide) return null;
    if (y === 4 || y === 26) return "o";
    const across = (x - 5) / wide;
    const tone = across < -0.7 ? 2 : across < -0.3 ? 3 : across < 0.2 ? 2 : across < 0.6 ? 1 : 0;
    const glow = 7 - Math.abs(y - 12);
    if (glow > 0) return (glow > 3 ? "KLMN" : "ABCD")[tone];
    const ledge = y === 0 || y === 2 || y === 27 || y === 29;
    return "abcde"[tone + (ledge ? 1 : 0)];
  });

const banner = (): Grid =>
  new Grid(12, 23)
    .each((x, y) => {
      const end = 22 - Math.abs(Math.abs(x - 5.5) - 3) * 1.1 - chance(x, 3);
      if (y > end) return null;
      if (y === 0) return x === 0 || x === 11 ? "g" : "p";
      if (x === 0 || x === 11) return "q";
      const fold = Math.sin(x * 1.1 + y * 0.12);
      return fold > 0.5 ? "c" : fold > -0.4 ? "b" : "a";
    })
    .type(2, 6, "g......g gg.Gg.gg gggGgggg .ggGggg. ..gGgg.. ...Gg... ...g....");

const candelabrum = (): Grid =>
  new Grid(9, 20).type(
    0,
    4,
    "....w.... w...w...w w...s...w s...s...s G..GGg..G gg..g..gd .ggGgggd. ...ggd... ....g.... ....g.... ....G.... ....g.... ....g.... ...Ggd... ..Gggdd..",
  );

/** Three candles whose flames lean and duck; each frame stands in a cell of 24 rows. */
const candles = (): Grid =>
  new Grid(9, 72)
    .type(0, 0, "....o.... ....o.... o..oyo..o o..ryr..o y...r...y r.......r")
    .type(0, 24, "......... ...o..... o...oo..o oo.oyr..o y...r..oy r.......r")
    .type(0, 48, "....o.... ....oo... .o.oyo.o. o..ryr..o y...r...y r.......r");

/** Diamonds that grow towards the viewer: rows of blocks would be another wall. */
export const tiles = (): Tile =>
  new Tile(64, 40).each((x, y) => {
    if (y === 0) return "o";
    const depth = Math.log(y + 3.5) * 1.5;
    const pale = mod(Math.floor(x / 16 + depth) + Math.floor(x / 16 - depth), 2) === 0;
    const dim = [5, 9, 16, 30].filter((row) => y >= row).length;
    return (pale ? "defgZ" : "hijkZ")[dim];
  });

const NIGHT = "1a1534 1c1b3c 282a54 3a4072 565c90";

export const castle = (): Table => ({
  ...draw(
    "cwall",
    colours("jabch", "201c32 262238 2a263e 302b46 38324f"),
    masonry(48, 4, [0, 7, 3, 10], [0, 11, 20, 33]),
  ),
  ...draw("win_view", colours("abcdewmn", `${NIGHT} e8b860 f0ecd8 c4bccc`), moonlit()),
  ...draw("win_storm", colours("abcdew", "120f24 221d46 302864 443880 5a4c9c c88c50"), view()),
  ...tinted("win_flash", "win_storm", colours("abcdew", "241c48 5c50a8 8274cc ac9ce8 d4c8fc fff0c0")),
  ...draw("win_bolt", colours("abc", "ffffff c9b8ff 8f7ae0"), windowBolt()),
  ...draw("win_frame", colours("abcdef", "1c1730 35304c 484264 5c5678 6e688c 9a94c0"), frame()),
  ...draw(
    "pillar",
    {
      ...colours("oabcde", "151124 1c172c 2c2640 423a58 665c7c 8c82a0"),
      ...colours("ABCD", "34243a 543848 7c5458 a07468"),
      ...colours("KLMN", "4a2c3a 7a4844 b06c4c d89458"),
    },
    pillar(),
  ),
  ...draw("banner", colours("abcgGpq", "581532 7e1e3a a32a42 e0b050 ffe08a 8c5a34 9a6a38"), banner()),
  ...draw("candel", colours("wsgGd", "f6ead0 c8b090 b87c3c ffd480 5a3428"), candelabrum()),
  ...draw("cflame", colours("yor", "fff6c0 ffb84a f07030"), candles()),
  ...draw(
    "cfloor",
    colours("odefghijkZ", "0f0c1a 4c4366 3a3250 282339 1c1828 2c2640 252036 1e192b 191523 17131f"),
    tiles(),
  ),
});
