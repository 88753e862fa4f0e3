import { chance } from "../../landscape";
import { sun } from "../airs";
import { colours, Grid } from "../grid";
import { specks, Tile, wave } from "../land";
import { draw, type Table } from "../table";

/** The open sea, out of which the Kraken rises. */

/** Lone rocks on the horizon and a ship that keeps clear of them. Between them nothing stands behind the Kraken. */
function horizon(): Grid {
  const far = new Grid(128, 12);
  const rock = (x: number, tall: number, left: number, right: number) => {
    for (let u = -left; u <= right; u++) {
      const side = u < 0 ? -u / left : u / right;
      const top = tall * (1 - side ** 1.5) + chance(u + 20, tall) * 1.6 - 0.4;
      for (let up = 0; up < top; up++)
        far.set(x + u, 11 - up, up > top - 1.3 && u < 1 ? "c" : u < right * 0.25 ? "b" : "a");
    }
  };
  rock(20, 5, 9, 7);
  rock(14, 9, 3, 4);
  rock(28, 3, 4, 5);
  rock(111, 4, 8, 11);
  rock(117, 7, 4, 4);
  return far.type(38, 3, "....m.... ...sm.... ..ssms... ..ssmss.. .sssmsss. ....m.... hhhhhhhhh .hhhhhhh.");
}

/** Water far off: thin lines of light, denser towards the horizon. */
const farSwell = (): Tile =>
  new Tile(128, 4).each((x, y) => {
    if (y === 0) return wave(x, 128, 19, 3) > 0.1 ? "d" : "c";
    const light = wave(x + y * 5, 128, 21, 4 + y);
    return light > 0.5 ? "c" : light > -0.55 ? "b" : "a";
  });

/** Swells with a lit back and a dark hollow behind it. */
const nearSwell = (): Tile =>
  new Tile(128, 6).each((x, y) => {
    const crest = 2.4 + wave(x, 128, 9, 7) * 1.9;
    if (y < crest - 1) return wave(x + y * 3, 128, 15, 9) > 0.45 ? "b" : "a";
    if (y < crest) return wave(x, 128, 9, 7) < 0.1 ? "e" : "d";
    return y < crest + 1 ? "c" : wave(x + y * 4, 128, 17, 2) > 0.4 ? "c" : "f";
  });

/** The deep in front: the light ends soon. */
function deep(): Tile {
  const water = new Tile(64, 40).each((x, y) => {
    const crest = 1.2 + wave(x, 64, 5, 4) * 1.2;
    if (y < crest) return null;
    if (y < crest + 1) return wave(x, 64, 5, 4) < 0 ? "G" : "F";
    const at = y + wave(x, 64, 6, (y >> 1) + 3) * 1.3;
    return "EDCBA"[[3.6, 5.6, 8, 12].filter((limit) => at >= limit).length];
  });
  for (const [x, y, long] of [[5, 4, 6], [26, 3, 4], [43, 5, 7], [57, 4, 4], [15, 6, 5], [34, 7, 6]] as const) // biome-ignore format: a table
    for (let i = 0; i < long; i++) water.set(x + i, y, y < 6 ? "F" : "D");
  return water;
}

/** The waves wash around it: its arms go under at uneven heights, and show in strips for a little deeper. */
const waterline = (): Grid =>
  new Grid(40, 40).each((x, y) => {
    const top = 34.5 + Math.sin(x * 0.5) * 1.4;
    if (y < top) return "a";
    const strip = Math.sin(x * 0.7 + y * 2.1) - (y - top) * 0.16;
    return y % 2 === 0 && strip > -0.2 ? "b" : null;
  });

const spray = (): Tile =>
  specks(128, 40, 14, 5, (tile, x, y, i) =>
    tile.type(x, y + (i % 3 ? 12 : 0), ["a", "ab", "a.b", "ba .a"][i % 4] ?? ""),
  );

// biome-ignore format: a table
export const sea = (): Table => ({
  ...draw("far_sea", colours("abcmsh", "4c6c90 5c80a4 84a4bc 4a5a7c e4e8e4 46587c"), horizon()),
  ...draw("swell_f", colours("abcd", "2f6c94 3c80a4 64a4bc a4ccd0"), farSwell()),
  ...draw("swell_n", colours("fabcde", "1c4a74 2f6c94 3c7c9c 28608a 5c9cb4 a8d4d8"), nearSwell()),
  ...draw("gnd_sea", colours("ABCDEFG", "0a1c34 0e2644 123458 184670 205a84 3c84a4 90c4cc"), deep()),
  ...draw("sun_sea", colours("abcd", "fffbe4 ffeca8 ffe4a0/.6 ffe4a0/.5"), sun(19, 10, 3.6)),
  ...draw("spray", colours("ab", "ffffff b4d8e8"), spray()),
  ...draw("kmask", { a: "#ffffff", b: "#ffffff/.55" }, waterline()),
});
