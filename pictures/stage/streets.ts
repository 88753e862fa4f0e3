/*
 * Paints two street walls as grids of letters, a village and a court, and turns each into a sprite
 * with a matching one for snow. Later strokes cover earlier ones, so walls come first, then doors
 * and windows, then roofs and whatever hangs in front. The court is painted once, in the colours
 * of the city; the other courts are only palettes for the same letters.
 */
import { chance } from "../landscape";
import type { Sprite } from "../sprites";
import { box, roof, snowOn, sprite } from "./carpentry";
import { colours, Grid } from "./grid";

/*
 * What stands behind thieves and those they rob. A street repeats sideways; the thief stands before its middle, where the
 * walls are plain.
 */

const [WIDTH, HEIGHT] = [112, 33];

/**
 * S and T occur in neither wall palette, so `place` can add them without changing a colour of the
 * wall.
 */
const SNOW = colours("ST", "f0f6fc a9c4e0");
/**
 * The letter b stands in two of these lists with the same colour. The later list wins, so changing
 * only the first has no effect.
 */
const VILLAGE = {
  ...colours("kabcde", "24141c c89058 96623c 74482e 54342a 3e2826"),
  // plaster, and stones
  ...colours("wWxX123", "b89c86 a08474 86909c 6c7484 8c8494 6c6478 504a60"),
  // roofs of tiles, slate and straw
  ...colours("rRqbBnyYz", "b8583c 8c3c34 64303a 96623c 5c78a0 3c5078 d0a050 a87838 7c5434"),
  ...colours("fFgGpPi", "ffe08c f0a040 68a84c 3c7444 e87890 a84870 2c2434"),
};

/** Plaster between beams; it is darker under the eaves. */
function plaster(g: Grid, x: number, y: number, w: number, beams: readonly number[]): void {
  box(g, x, y, w, HEIGHT - y, "k");
  box(g, x + 1, y, w - 2, HEIGHT - y, "w");
  // `each` walks the whole street, so the bounds on u keep the plaster of other houses as it is.
  // Halving u gives two neighbouring columns the same chance, which makes the specks two wide.
  g.each((u, v, old) => {
    if (old !== "w" || u <= x || u >= x + w - 1) return null;
    return v < y + 2 || chance(u >> 1, v) > 0.93 ? "W" : null;
  });
  // Beams are offsets from the left wall, three wide with a lit first column. For x = 2, w = 35
  // and [17] they start at 3, 19 and 33; the last ends at 35 and leaves the outline at 36.
  for (const beam of [1, ...beams, w - 4])
    box(box(g, x + beam, y, 3, HEIGHT - y, "d"), x + beam, y, 1, HEIGHT - y, "c");
  box(box(g, x + 1, y + 2, w - 2, 2, "d"), x + 1, y + 2, w - 2, 1, "c");
  box(g, x + 1, HEIGHT - 3, w - 2, 3, "3");
  // Skipped columns stay "3" and become joints. They count from the edge of the street, not of the
  // house.
  for (let u = x + 1; u < x + w - 1; u++) if (u % 5 !== 0) g.set(u, HEIGHT - 3, "1").set(u, HEIGHT - 2, "2");
}

const LANTERN = "kkkkk ..k.k .kkk. .kfk. kfffk kfFfk kkkkk";
/**
 * It has 18 rows, so set at row 15 it ends on row 32, the last one. A door of another height needs
 * another row to stand on the ground.
 */
const DOOR = `
  ..kkkkkk..
  .kccccddk.
  kcbbcbbcdk
  kcbbcbbcdk
  kbbcbbcbbk
  kbbcbbcbbk
  kbkkkkkkbk
  kbbcbbcbbk
  kbbcbbcbbk
  kbbcbbcfbk
  kbbcbbcFbk
  kbbcbbcbbk
  kbbcbbcbbk
  kbkkkkkkbk
  kbbcbbcbbk
  kbbcbbcbbk
  kbbcbbcbbk
  3111111113`;
const WINDOW = `
  .kkkkkkkkk.
  kkffkffkFkk
  bkffkffkFkb
  bkkkkkkkkkb
  bkffkfFkFkb
  ckfFkFFkFkc
  ckkkkkkkkkc
  .gpgGgpgPg.
  .GgGpgGgGG.
  .kbbbbbbbk.
  ..kkkkkkk..`;
const BARREL = `
  .kkkkkk.
  kbbbbcck
  k222233k
  kabbbcck
  kabbbcck
  kabbbcck
  k222233k
  kabbbcck
  .kkkkkk.`;
/** Three houses of a village, with light in their windows. */
function village(): Grid {
  const g = new Grid(WIDTH, HEIGHT);
  // the dark between the houses
  box(g, 0, 13, WIDTH, HEIGHT - 13, "i");

  plaster(g, 2, 11, 35, [17]);
  g.type(5, 16, WINDOW).type(23, 15, DOOR);
  roof(g, 0, 3, 39, 10, ["r", "R", "q"]);

  // The beams at 12 and 25 start at columns 52 and 65. The window fills 68 to 78, exactly the gap
  // before the last beam at 79.
  plaster(g, 40, 10, 43, [12, 25]);
  g.type(68, 16, WINDOW);
  roof(g, 38, 0, 47, 11, ["B", "n", "i"]);

  plaster(g, 86, 12, 25, []);
  g.type(90, 15, DOOR);
  roof(g, 84, 5, 28, 9, ["y", "Y", "z"]);

  // The lantern at 37 reaches over the gap onto the corner of the second house, so both houses
  // must be there first.
  g.type(101, 17, LANTERN).type(37, 14, LANTERN);
  g.type(101, 24, BARREL);
  return g;
}

/** The walls of those who have guards: columns, banners and tall windows under a row of battlements. */
function court(): Grid {
  const g = new Grid(WIDTH, HEIGHT).each((x, y) => {
    if (y < 5)
      return x % 8 < 5 ? (y === 0 || x % 8 === 0 || x % 8 === 4 ? "k" : y === 1 ? "1" : "2") : y === 4 ? "k" : null;
    if (y < 8) return y === 5 ? "1" : y === 6 ? "2" : "k";
    // Courses are four rows high, the fourth being mortar. Odd courses shift by five, so joints
    // fall at x = 9, 19 in course 0 and at 4, 14 in course 1. The chance is drawn per stone, so a
    // stone has one tone.
    const course = (y - 8) >> 2;
    const shift = (course % 2) * 5;
    if ((y - 8) % 4 === 3 || (x + shift) % 10 === 9) return "5";
    return chance(Math.floor((x + shift) / 10), course * 3 + 2) > 0.72 ? "3" : "4";
  });
  for (const x of [2, 30, 83]) {
    box(g, x, 8, 6, 25, "k");
    box(g, x + 1, 8, 4, 25, "2");
    box(g, x + 1, 8, 1, 25, "1");
    box(g, x + 4, 8, 1, 25, "3");
    for (const y of [8, 29]) box(box(g, x - 1, y, 8, 3, "k"), x, y, 6, 2, "1");
  }
  const banner = `
    kfffffffffk
    .krrrrrrRk.
    .krrrfrrRk.
    .krrfffrRk.
    .krfffffRk.
    .krrfffrRk.
    .krrfrfrRk.
    .krrrrrrRk.
    .krrrrrrRk.
    .krrrrrrRk.
    .krrrrrRRk.
    .kfrrkrRfk.
    .kfrk.kRfk.
    .kfk...kfk.
    ..k.....k..`;
  g.type(13, 10, banner).type(95, 10, banner);
  const glass = `
    ...kkkkk...
    ..k11112k..
    .k1kkkkk2k.
    k1kvvkvvk2k
    k1kvukvuk2k
    k1kvvkvvk2k
    k1kuvkuvk2k
    k1kkkkkkk2k
    k1kvvkvvk2k
    k1kvukvuk2k
    k1kvvkvvk2k
    k1kuukuuk2k
    k1kkkkkkk2k
    k111111122k
    kkkkkkkkkkk`;
  g.type(69, 11, glass);
  const torch = "..k.. .kvk. kvuvk kvuvk kuuuk kfffk .kFk. .kFk. ..k..";
  g.type(30, 14, torch).type(83, 14, torch);
  return g;
}

const STONE = "24141c";
/** The same walls elsewhere: outline, five stones from light to dark, banner and its shade, gold and its shade, light and its shade. */
const COURTS = {
  city: `${STONE} c8b8a0 a08c80 7c6c70 6c5e66 54485a c04848 8c2c44 ffd45c d08c34 ffe8a0 f0a850`,
  shadows: `${STONE} 9488b8 6c6094 5a5082 4e4574 3a3258 7c48b8 50307c c8b8e0 8470a8 c8a0ff 8858d8`,
  embers: `${STONE} a87060 784848 5c3840 4c3038 38242e d05028 903024 ffc050 e07828 ffd060 f07020`,
  ice: `${STONE} d0e8f8 90b4d8 6c90bc 6080ac 486490 4878c0 305090 f0f8ff a8c8e8 d8f8ff 80c8f0`,
  deep: `${STONE} 88c0b0 4c8c88 386c74 305c68 244854 c06070 803c5c f0c878 b88850 a0ffe0 48c0a8`,
};

const place = (pal: Record<string, string>, g: Grid): { thing: Sprite; snow: Sprite } => ({
  thing: sprite(pal, g),
  snow: sprite({ ...pal, ...SNOW }, snowOn(g)),
});

export const streets = () => ({
  village: place(VILLAGE, village()),
  court: place(colours("k12345rRfFvu", COURTS.city), court()),
  courts: Object.fromEntries(Object.entries(COURTS).map(([name, pal]) => [name, colours("k12345rRfFvu", pal)])),
});
