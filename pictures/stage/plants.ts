import { chance } from "../landscape";
import { colours, foliage, Grid, type Puff } from "./grid";
import { stalks } from "./land";

/** What grows at the sides of the scenes, and the branch that hangs into them. */

interface Plant {
  pal: Record<string, string>;
  drawn: Grid;
}

const GREEN = "1b4530 2c6a39 4a9140 7cb846 c0dd66";
const BLOSSOM = "6e3558 a85684 dc86ac f8b8cc ffe6ea";
const AUTUMN = "6a2430 a83c34 e0662e ffa040 ffd878";
const WOOD = colours("uvw", "24151f 432a2f 6b463a");
const SNOW = { S: "#f2f7fc", T: "#a9c0d6" };
const GRASS = "abcd";

type Foliage = "winter" | "snow" | "spring" | "summer" | "fall";

/** The branch is nearer than the work, and darker: a frame and not a rival. */
const LEAVES: Record<Foliage, string> = {
  winter: "",
  snow: "",
  spring: "6e3558 a85684 dc86ac f8b8cc",
  summer: "14382c 205638 35803e 68ac46",
  fall: "5f1f28 963327 c95a29 eb9334",
};

// biome-ignore format: a table
const BUNCHES: readonly Puff[] = [
  [4, 0.5, 7, 3], [15, 1.6, 5, 2.6], [2.5, 6.5, 5.5, 3.6], [11, 7.5, 5, 3.2], [26, 4.2, 4.6, 2.6], [19.5, 8.2, 4.4, 3.2],
  [32, 7.4, 3.6, 2.4],
];
// biome-ignore format: a table
const TWIGS = [[7, 5, 8], [13, 3, 10], [18, 8, 12], [24, 3, 9], [28, 7, 11]] as const;
// biome-ignore format: a table
const LOOSE = [[1, 10], [6, 9], [12, 10], [17, 12], [21, 12], [24, 9], [29, 8], [34, 10], [36, 7]] as const;

/** A branch that reaches in from the left. The short one leaves room for a fishing line. */
export function branch(look: Foliage, width: number): Plant {
  const wood = new Grid(width, 15);
  const reach = (x: number) => (x * width) / 37;
  const path = (x: number) => Math.round(1.5 + (x * 37 * 0.17) / width + Math.sin((x * 37) / width / 6) * 0.9);
  const bare = look === "winter" || look === "snow";
  for (const [x, dx, y] of TWIGS) wood.line(reach(x), path(reach(x)), reach(x + dx * 0.7), bare ? y - 1 : y - 2, "v");
  for (let x = 0; x < reach(bare ? 34 : 31); x++) {
    const thick = x < reach(9) ? 3 : x < reach(20) ? 2 : 1;
    for (let d = 0; d < thick; d++) wood.set(x, path(x) + d, d === 0 && thick > 1 ? "w" : d === thick - 1 ? "u" : "v");
  }
  if (bare) {
    for (const [x, to, y] of [[20, 25, 1], [10, 14, 0], [30, 35, 4]] as const) // biome-ignore format: a table
      wood.line(reach(x), path(reach(x)), reach(to), y, "v");
    const frost = wood.copy();
    const ledge = (x: number, y: number) => wood.has(x, y + 1) && !wood.has(x, y);
    if (look === "snow") {
      frost.each((x, y) => (ledge(x, y) && chance(x, 4) > 0.12 ? "S" : null));
      // on the thick end it lies so deep that only the underside shows
      frost.each((_, __, old) => (old === "w" ? "S" : null));
      frost.each((x, y, old) => (old === "v" && frost.get(x, y - 1) === "S" && chance(x, 8) > 0.4 ? "T" : null));
    } else frost.each((x, y, old) => (old !== "." && !wood.has(x, y - 1) && chance(x, 6) > 0.55 ? "T" : null));
    return { pal: { ...WOOD, ...SNOW }, drawn: frost };
  }
  const leaves = wood.copy();
  const bunches = BUNCHES.map(([x, y, rx, ry = rx]): Puff => [reach(x), y, reach(rx), ry]);
  foliage(leaves, bunches, { ramp: "abcdd", seam: "", seed: 4, ragged: 0.4 });
  // the wood shows between the bunches, and single leaves hang free below them
  leaves.each((x, y) =>
    wood.has(x, y) && Math.abs(y - path(x)) < 2 && Math.sin(((x * 37) / width) * 0.85) > -0.1 ? wood.get(x, y) : null,
  );
  for (const [x, y] of LOOSE)
    leaves
      .set(reach(x), y, "c")
      .set(reach(x), y + 1, "b")
      .set(reach(x) - 1, y, "d");
  return { pal: { ...WOOD, ...colours("abcd", LEAVES[look]) }, drawn: leaves };
}

const shrub = (ragged: number): Grid =>
  // biome-ignore format: a table
  foliage(new Grid(19, 11), [[11.5, 4.6, 6, 4], [5, 7, 5, 3.6], [15, 8, 4, 3.4], [10, 9, 5, 3]], { seam: "", seed: 2, ragged });

function tulips(): Grid {
  const plant = new Grid(16, 10);
  // biome-ignore format: a table
  stalks(plant, [[3, 8, 0], [7, 9, 0], [11, 7, 0], [5, 6, -3], [9, 6, 3], [13, 5, 2], [1, 5, 1]], GRASS);
  return plant.type(2, 1, "R.r RrT RrT .T.").type(6, 0, "Y.y YyO YyO .O.").type(10, 2, "R.r RrT RrT .T.");
}

function daisies(): Grid {
  const plant = new Grid(15, 13);
  // biome-ignore format: a table
  stalks(plant, [[2, 8, -1], [4, 11, 2], [6, 7, -3], [6, 12, 3], [8, 9, 4], [9, 6, 5], [2, 6, 4], [11, 5, 3], [7, 6, -4]], GRASS);
  for (const [x, y] of [[6, 2], [9, 1], [12, 5], [1, 5]] as const) // biome-ignore format: a table
    plant.type(x - 1, y - 1, ".W. WyW .s.");
  return plant;
}

/** Foxgloves: bells hang on the lit side of a stem, buds sit on top. */
function foxgloves(): Grid {
  const plant = new Grid(17, 21);
  // biome-ignore format: a table
  stalks(plant, [[10, 20, 0], [14, 17, 0], [5, 14, 0], [7, 10, -4], [12, 10, -6], [9, 8, -6], [15, 8, -4], [4, 7, -3], [8, 9, 3], [12, 7, 3]], GRASS);
  // biome-ignore format: a table
  for (const [x, top, bells] of [[10, 1, 11], [14, 4, 9], [5, 7, 7]] as const) {
    for (let i = 0; i < bells; i++) {
      plant.set(x, top + i, i < 2 ? "k" : "m");
      if (i < 2 || i % 2) continue;
      plant.set(x - 1, top + i, "k").set(x - 1, top + i + 1, "l");
      if (i > 2) plant.set(x + 1, top + i, "m").set(x + 1, top + i + 1, "n");
    }
  }
  return plant;
}

const toadstools = (): Grid =>
  new Grid(17, 8)
    .type(1, 0, "..HHHrr.. .HHWWrrd. HHrWWrrrd rrrrrrddd ...sst... ...sst... ...sst...")
    .type(11, 2, ".HHr. HHrrd .sst. .sst. .sst.");

function berries(plant: Grid, list: readonly (readonly [number, number])[]): Grid {
  for (const [x, y] of list)
    plant
      .set(x, y, "P")
      .set(x + 1, y, "p")
      .set(x, y + 1, "p")
      .set(x + 1, y + 1, "q");
  return plant;
}

/** Two young firs; what matters lies above the lowest three rows, which the ground hides. */
const firs = (snow: boolean): Grid =>
  new Grid(16, 8).type(
    1,
    0,
    snow
      ? "...S....... ..SSd...S.. .SSggd.SSd. .gggddSSggd SSSggddgggd .ggggddgggd SSSgggdSggd .ggggddgggd"
      : "...e....... ..egd...S.. ..ggd..egd. .SeggT.ggd. .gggddeegdd eeggddSggdd .ggggdgggdd ...dd...d..",
  );

const thorns = (): Grid => {
  const plant = new Grid(19, 11);
  // biome-ignore format: a table
  return stalks(plant, [[9, 10, -5], [10, 11, 1], [11, 9, 6], [8, 7, -6], [14, 8, 3], [6, 6, 2], [12, 6, -3]], "uvw");
};

function roses(snow: boolean): Grid {
  const plant = thorns();
  // biome-ignore format: a table
  const hips = [[3, 2], [10, 0], [16, 2], [2, 5], [13, 5], [7, 4]] as const;
  for (const [x, y] of hips)
    plant
      .set(x, y, snow ? "S" : "P")
      .set(x + 1, y, snow ? "S" : "p")
      .set(x, y + 1, "p")
      .set(x + 1, y + 1, "q");
  if (!snow) return plant;
  const within = (x: number, y: number) => ((x - 10) / 8.6) ** 2 + ((y - 11) / 6.4) ** 2 <= 1;
  return plant.each((x, y, old) =>
    !within(x, y) || /[Ppq]/.test(old) ? null : !within(x, y - 1) ? "S" : x > 12 ? "T" : "M",
  );
}

const MEADOW = colours(GRASS, GREEN.split(" ").slice(0, 4).join(" "));
const DRY = colours(GRASS, "4a4424 7a6a30 ac9440 d8bc58");
const TULIP = { R: "#ff9cac", r: "#e45478", T: "#a83060", Y: "#ffe48a", y: "#f0b03c", O: "#c07828" };
const DAISY = { W: "#fdf6e4", y: "#f5b83d", s: "#c9c7c4" };
const BELLS = colours("klmn", "f0a0c4 d873a6 c2588f 8e3a72");
const CAPS = { r: "#f4523c", H: "#ffa070", d: "#9c2840", W: "#fffaf0", s: "#fff0d0", t: "#b8907c" };
const HIPS = { P: "#ff7060", p: "#d8344c", q: "#7c1c3c" };
const FIR = { ...SNOW, e: "#5c9c84", g: "#3a7a70", d: "#1a4450" };
const THORN = colours("uvw", "3a2430 5a3a3c 7a5448");

/** At the left edge and at the right one. */
export const plants: Record<string, () => Plant> = {
  bl_winter: () => ({ pal: FIR, drawn: firs(false) }),
  bl_snow: () => ({ pal: FIR, drawn: firs(true) }),
  bl_spring: () => ({ pal: { ...colours(GRASS, "1f5236 35783e 62a444 9ccc52"), ...TULIP }, drawn: tulips() }),
  bl_summer: () => ({ pal: { ...MEADOW, ...DAISY }, drawn: daisies() }),
  bl_fall: () => ({ pal: CAPS, drawn: toadstools() }),
  br_winter: () => ({ pal: { ...THORN, ...HIPS }, drawn: roses(false) }),
  br_snow: () => ({ pal: { ...THORN, ...HIPS, ...SNOW, M: "#dceaf8" }, drawn: roses(true) }),
  br_spring: () => ({ pal: colours("abcde", BLOSSOM), drawn: shrub(0.3) }),
  br_summer: () => ({ pal: { ...MEADOW, ...BELLS }, drawn: foxgloves() }),
  br_fall: () => ({
    pal: { ...colours("abcde", AUTUMN), ...HIPS },
    // biome-ignore format: a table
    drawn: berries(shrub(0.3), [[4, 6], [11, 3], [15, 7]]),
  }),
};

/** In a heatwave summer's plants dry up. */
export const PARCHED = { bl: { ...DRY, ...DAISY, W: "#f0dca8", s: "#c0a878" }, br: { ...DRY, ...BELLS } };
