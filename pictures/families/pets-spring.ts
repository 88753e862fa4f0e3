/*
 * Paints eight Easter and chocolate animals as layered shapes on a grid about 32 units wide. A
 * drawing function starts a new Pic and chains calls on it, and since later calls land on top of
 * earlier ones, the order of the chain is the depth order of the picture. Faces come last: animals
 * seen from the front hand their Pic to eyes, while those in profile set a single eye with a small
 * letter map. The exported table ties picture paths to these functions, and the only shape shared
 * at file level is the bite taken from the bear's ear.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { and, blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";
import { eyes } from "../templates/pets";

/**
 * The egg is one ellipse painted twice: first whole in petSky, then intersected with a rectangle
 * from y = 23 to 26 for the yellow band. Both ellipses carry the same numbers, so moving or
 * resizing the egg means editing both, or the band will stick out of it. The paws follow the egg
 * so that they seem to hold it.
 */
const easterBunny = () => {
  const p = new Pic()
    .add(tube("12,11,5 10.5,6,5.4 11,3.5,4"), "white")
    .add(tube("11.6,10,2 10.8,5,2.2", false), "rose", { tone: 3, sh: 0 })
    .add(tube("19,11,5 21,5,5 25,4,5 27.5,7.5,4"), "white")
    .add(tube("24.5,5.5,1.8 27,8,2", false), "rose", { tone: 3, sh: 0 })
    .add(ell(16, 24, 7.5, 6.5), "white")
    .add(mir(ell(9.5, 29, 4, 2)), "white", { line: 1 })
    .add(blob("16,7 22,8 25,13 23,18 16,20 9,18 7,13 10,8"), "white", { line: 1 })
    .add(ell(16, 25, 4.8, 5.6), "petSky", { line: 2 })
    .add(and(ell(16, 25, 4.8, 5.6), rect(0, 23, 32, 3)), "petYellow", { hi: 4, sh: 0 })
    .add(mir(ell(11, 24, 2.2, 1.8)), "white", { line: 1 })
    .px("rose", 3, "13,24 16,24 19,24 14,25 15,25 17,25 18,25 14,21 17,20 15,28 18,28")
    .px("rose", 4, "9,15 10,15 21,15 22,15 9,16 22,16")
    .px("rose", 2, "15,14 16,14")
    .px("ink", 1, "14,16 17,16 15,17 16,17");
  return eyes(p, 11, 19, 11, "glossy");
};

const easterChick = () => {
  // Single pixels are mirrored by hand here, and their sum differs from that of shapes. A shape
  // point x reflects to 32 - x, as in the beak's 13.5 and 18.5, but a pixel column reflects to 31
  // - x, so the cheeks at 8 and 9 pair with 23 and 22. The broken shell goes on after the body and
  // wings to hide their lower part.
  const p = new Pic()
    .add(ell(16, 15, 9, 9), "petYellow")
    .add(tube("16,7,2 17,3,2.4 20,3,1.6"), "petYellow")
    .add(mir(blob("8,15 2.5,13 2,17 5,19 8,20")), "petYellow", { line: 1 })
    .add(
      poly("5,19 8.5,21.5 11,18.5 14,21.5 17,18.5 20,21.5 23,18.5 26,20 25.5,25 22,29.5 16,31 10,29.5 6,25"),
      "white",
      {
        line: 2,
        k: 1,
      },
    )
    .ln(8, 24, 23, 24, "rose", 3)
    .ln(9, 25, 22, 25, "rose", 3)
    .px("petSky", 3, "10,27 11,28 14,28 15,27 18,28 19,27 21,27")
    .add(poly("9,8 10,4.5 13,2.5 17,3 19,6 17.5,8 15.5,6 13.5,8.5 11.5,6.5"), "white", { line: 2 })
    .px("rose", 3, "12,5 15,4")
    .add(poly("13.5,14 18.5,14 16,18"), "orange", { bevel: 3, line: 1 })
    .px("rose", 3, "8,15 9,15 22,15 23,15");
  return eyes(p, 10, 20, 11);
};

const easterLamb = () => {
  // The six fleece ellipses are joined with or before painting, so they form one cloud instead of
  // six separately shaded balls. The tint has to come after them because it names no colour and
  // shifts what is already there: 18 to 20 on row 19 plus 20 on row 18 makes one hooked curl.
  // Hooves sit on row 30, below the fleece, whose lowest ellipse ends at 23.5 + 5 = 28.5.
  const p = new Pic()
    .add(
      or(
        tube("11,24,3 11,30,3", false),
        tube("15,25,3 15,30,3", false),
        tube("22,25,3 22,30,3", false),
        tube("26,24,3 26,30,3", false),
      ),
      "pale",
      { lift: -0.1 },
    )
    .px("petNight", 2, "10,30 11,30 14,30 15,30 21,30 22,30 25,30 26,30")
    .add(
      or(ell(13, 20, 5), ell(18, 17.5, 5), ell(24, 18, 5), ell(27, 22, 3.6), ell(22, 23.5, 5), ell(15, 24, 4.5)),
      "white",
      { k: 1, lift: 0.04 },
    )
    .tint(
      or(
        rect(18, 19, 3, 1),
        rect(20, 18, 1, 1),
        rect(24, 21, 3, 1),
        rect(26, 20, 1, 1),
        rect(18, 24, 3, 1),
        rect(20, 23, 1, 1),
      ),
      -1,
    )
    .add(poly("4,12 1,16 3,18 7,16"), "pale", { line: 1 })
    .add(poly("17,12 21,15 19,18 15,16"), "pale", { line: 1 })
    .add(blob("6,9 15,9 16.5,14 14.5,20 11,22 7.5,20 5,14"), "pale", { line: 1, lift: 0.1 })
    .add(or(ell(7, 8.5, 3), ell(11, 6.5, 3.6), ell(15, 8.5, 3)), "white", { line: 1 })
    .px("rose", 3, "6,6 5,7 7,7 6,8 14,6 13,7 15,7 14,8")
    .px("petYellow", 4, "6,7 14,7 10,6")
    .px("petSky", 3, "10,5 9,6 11,6 10,7")
    .px("leafgreen", 3, "8,8 12,8 4,8 16,8")
    .px("rose", 2, "10,17 11,17")
    .px("ink", 1, "9,18 12,18 10,19 11,19")
    .add(tube("8,22,2 11,23.5,2 15,22,2"), "rose", { tone: 3 })
    .add(ell(11.5, 25, 2, 2), "gold", { line: 1 });
  // The head is centred on x = 11 rather than 16, which is why the eye columns are 7 and 13 and
  // why the face is placed by hand instead of with mir.
  return eyes(p, 7, 13, 13, "glossy", "petLilac 2");
};

const easterDuckling = () => {
  const p = new Pic()
    .add(or(tube("14,26,2 14,30,2", false), tube("20,26,2 20,30,2", false)), "orange", { tone: 2 })
    .px("orange", 3, "11,30 12,30 13,30 14,30 17,30 18,30 19,30 20,30")
    .add(blob("8,20 14,17 22,19 29,15 29,21 25,27 17,29 10,26"), "petYellow")
    .add(blob("15,20 21,20 26,20 23,25 17,25"), "petYellow", { line: 1 })
    .add(ell(13, 12.5, 7, 7), "petYellow", { line: 1 })
    // a straw bonnet tied below the chin
    .add(blob("5,9 8,3 14,1.5 20,4 23,11 22,17 18.5,16 18,10 13,7"), "paper", { line: 1 })
    .add(tube("7,7.5,2 13,6,2 18.5,9,2 20.5,15,2"), "petSky", { tone: 3, sh: 1 })
    .add(tube("18,16,1.4 15,20,1.4", false), "petSky", { tone: 2 })
    .add(or(poly("15,20 11,18 11,23"), poly("15,20 19,19 18,23.5")), "petSky", { bevel: 3, line: 1 })
    .px("rose", 3, "16,3 15,4 17,4 16,5")
    .px("petYellow", 5, "16,4")
    .add(blob("2,14 7,12.5 9,14 8,16.5 3,16.5"), "orange", { line: 1 })
    .ln(3, 15, 7, 15, "orange", 1)
    .px("rose", 3, "13,15 14,15");
  // A profile needs one eye. The three rows of two letters cover columns 10 and 11 on rows 10 to
  // 12, with the white glint at the top left.
  return p.map(10, 10, { k: "ink 1", w: "white 5" }, "wk kk kk");
};

/**
 * Two overlapping circles at the upper right rim of the right ear, which reaches x = 23 + 3.8 =
 * 26.8. They must move along with that ear.
 */
const bite = or(ell(24, 1.5, 2.4), ell(26.5, 4, 2.2));

const chocolateBear = () => {
  // The ears are written out separately because only the right one is bitten; mir would repeat the
  // bite on both. Their centres still balance, 9 + 23 = 32.
  const p = new Pic()
    .add(ell(9, 6, 3.8), "petChoc")
    .add(ell(9.3, 6.3, 2), "petChoc", { tone: 1, sh: 0 })
    .add(cut(ell(23, 6, 3.8), bite), "petChoc")
    .add(mir(ell(8.5, 27, 4, 3.6)), "petChoc")
    .add(ell(16, 23, 8, 7.5), "petChoc", { line: 1 })
    .add(mir(tube("9,19,4.4 6.5,23,4", false)), "petChoc", { line: 1 })
    .add(blob("16,4 22,5 26,10.5 24.5,16 16,19 7.5,16 6,10.5 10,5"), "petChoc", { line: 1 })
    .add(ell(16, 14.5, 4, 3), "petChoc", { tone: 4, sh: 1 })
    .add(mir(ell(8.5, 28, 2, 2)), "petChoc", { tone: 4, sh: 0 })
    .map(13, 21, { r: "red 3", R: "red 5", d: "red 2" }, ".rr.rr. rRrrrrd rrrrrdd .rrrdd. ..rdd.. ...d...")
    .map(13, 12, { k: "ink 1", h: "petChoc 5" }, ".khkk. ..kk.. ...... .k..k. ..kk..")
    .px("petChoc", 5, "10,7 11,6 12,6 9,8 8,21");
  return eyes(p, 10, 20, 9);
};

const chocolateTurtle = () => {
  // The raised squares are 4 wide and set 5 apart, so a one-pixel groove stays between neighbours:
  // 10 to 13, then 15 to 18. The call inside the loop drops its result and relies on add and px
  // changing p itself. The rose band follows the loop so that it lies over the shell's lower edge.
  const p = new Pic()
    .add(tube("27,25,3 31,27,1.5", false), "petChoc", { lift: 0.1 })
    .add(or(tube("11,25,5 10,29,5", false), tube("23,25,5 24,29,5", false)), "petChoc", { lift: 0.15 })
    .add(blob("1.5,14 5,10.5 10,12 11.5,16 14,21 12,24 8,21 3,20"), "petChoc", { lift: 0.2 })
    .add(blob("8,23 9,14 14,8 20,7 26,11 29,18 28.5,24"), "petChoc", { line: 2, lift: -0.05 });
  // the shell is a bar: raised squares with glossy corners
  for (const [x, y] of [
    [14, 9],
    [19, 9],
    [10, 14],
    [15, 14],
    [20, 14],
    [25, 14],
    [10, 19],
    [15, 19],
    [20, 19],
    [25, 19],
  ] as const)
    p.add(rect(x, y, 4, 4), "petChoc", { bevel: 3, on: 1, line: 1 }).px("petChoc", 5, [[x, y]]);
  p.add(tube("8,24,3 18,25.5,3 29,24,3"), "rose", { lift: 0.05, line: 1 })
    .add(or(tube("13,25,2 13,28,2", false), tube("19,25,2 19,27,2", false)), "rose", { tone: 3, sh: 1 })
    .px("petYellow", 4, "11,24 21,25")
    .px("petSky", 4, "16,25 26,24")
    .px("ink", 1, "3,18 4,19 5,19 6,18");
  return p.map(5, 13, { k: "ink 1", w: "white 5" }, "wk kk kk");
};

const chocolateRabbit = () => {
  // The foil is the overlap of a rounded body shape and a zigzag polygon: the first gives the
  // smooth underside, the second the torn top. At x = 16 the body shape starts at y = 18, but the
  // tooth tip holds the foil back to 23. The creases pass null for the colour, so their last
  // number shifts the existing tone.
  const p = new Pic()
    .add(tube("13,9,4.4 17,4,4.4 22,2.8,3", true), "petChoc")
    .add(tube("12,10,4.4 19,8,4.4 25,8.5,3", true), "petChoc", { line: 1 })
    .add(ell(27, 24, 2.8), "petChoc", { lift: 0.15 })
    .add(blob("10,17 16,15 23,17 27,23 26,29.5 12,30 9,25"), "petChoc")
    .add(ell(21.5, 24.5, 5.2, 5), "petChoc", { line: 1 })
    .add(tube("17,29.5,3 24,29.5,3", false), "petChoc", { line: 1 })
    .add(tube("12,22,4 10.5,29,3.4", false), "petChoc", { line: 1 })
    .add(blob("4,13 7,8.5 12,8 16,11 15.5,16 11,18.5 6,17"), "petChoc", { line: 1 })
    // the foil is torn open down to the hind leg
    .add(
      and(
        blob("8,20 16,18 24,18 28.5,23 27.5,31 9,31"),
        poly("7,26 11,23.5 13,26 16,23 19,26 22,22.5 25,25 29,20 31,31 7,31"),
      ),
      "gold",
      { k: 1.2, line: 1 },
    )
    .ln(15, 27, 17, 30, null, -1)
    .ln(20, 26, 19, 30, null, -1)
    .ln(24, 26, 25, 30, null, 1)
    .add(tube("9,18.5,2.4 13,20,2.4 17,17.5,2.4"), "red", { lift: 0.1, line: 1 })
    .add(ell(11, 21.5, 2), "gold", { line: 1 })
    .px("petChoc", 5, "7,11 8,10 18,4 19,20")
    .px("rose", 3, "4,13 4,14");
  return p.map(8, 11, { k: "ink 1", w: "white 5" }, "wk kk kk");
};

const chocolateHorse = () => {
  // Rockers and legs come first, so the joined body and neck cover the tops of the legs. The mane
  // lies over the neck and the head over the mane; swapping those two would put the mane across
  // the face.
  const p = new Pic()
    .add(tube("2.5,25,2.2 8,29,2.6 16,30.2,2.6 24,29,2.6 29.5,25,2.2"), "red", { lift: 0.1 })
    .add(
      or(
        tube("10,21,3.6 7.5,26,3", false),
        tube("22,21,3.6 25,26,3", false),
        tube("12,22,3.6 12,27,3", false),
        tube("20,22,3.6 20,27,3", false),
      ),
      "petChoc",
      { line: 1 },
    )
    .add(tube("24,17,3 28.5,17,4 28,23,2"), "petCream")
    .add(or(ell(17, 19, 8.5, 4.6), tube("12,18,8 11,11,5.6", false)), "petChoc")
    .add(tube("14.5,5,3 16,9,4 16,14,3"), "petCream", { line: 1 })
    .add(poly("10,6 12,2 14,6"), "petChoc", { bevel: 3 })
    .add(blob("3.5,12 7,7 11,4.5 14,7 13.5,12 9,13 6,15 3.5,14.5"), "petChoc", { line: 1, lift: 0.05 })
    .add(tube("11,5,2.6 9,7,2", false), "petCream", { line: 1 })
    .add(poly("15,15.5 22,15.5 22.5,20 14.5,20"), "rose", { bevel: 3, line: 1 })
    .map(16, 16, { r: "red 3", R: "red 4" }, "r.r RrR .r.")
    .px("rose", 3, "12,21 24,18")
    .px("petYellow", 4, "10,17 13,20")
    .px("petSky", 4, "11,14 23,21")
    .px("petChoc", 1, "4,13");
  return p.map(9, 8, { k: "ink 1", w: "white 5" }, "wk kk");
};

/**
 * The values are the functions themselves, not their results, so importing this table paints
 * nothing.
 */
export const pictures: Drawings = {
  "Pets/easter_bunny.png": easterBunny,
  "Pets/easter_chick.png": easterChick,
  "Pets/easter_lamb.png": easterLamb,
  "Pets/easter_duckling.png": easterDuckling,
  "Pets/chocolate_bear.png": chocolateBear,
  "Pets/chocolate_turtle.png": chocolateTurtle,
  "Pets/chocolate_rabbit.png": chocolateRabbit,
  "Pets/chocolate_horse.png": chocolateHorse,
};
