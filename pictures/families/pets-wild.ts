/*
 * Paints ten wild animals, among them eagles, moose, bears and turtles, by stacking shapes on a
 * new Pic per picture. Far limbs, wings and antlers tend to come first and the head late, because
 * later calls cover earlier ones. Most drawings are a single chained expression ending in the
 * finished Pic; the three that use the eyes template keep the Pic in a variable, since eyes takes
 * it as an argument. Symmetry about x = 16 comes from mir for shapes, while lines and single
 * pixels are paired by hand with columns that add up to 31, such as 4 and 27. The table at the end
 * maps picture paths to the functions.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { blob, ell, mir, or, poly, rect, tube } from "../shapes";
import { eyes } from "../templates/pets";
import { mirrored } from "../typed";

/**
 * Letter key shared by the eye maps of goldenMoose and turtle, so a change to an entry recolours
 * both. A value is a colour name followed by a tone. In a map, spaces separate the rows and a
 * letter stands for one pixel, counted from the given top left corner; a dot has no entry here and
 * marks a pixel left alone. For the turtle, "wkk kkk .kk" at 4, 14 fills columns 4 to 6 on rows 14
 * to 16, with the glint at 4, 14 and the corner at 4, 16 left as skin.
 */
const key = { k: "ink 1", w: "white 5", y: "gold 5" };

/** Wings wide, a banner of stars and stripes in the talons. */
const americanEagle = () =>
  new Pic()
    .add(mir(poly("13,12 8,6 1.5,2.5 2.5,7 1,8 3,12 2,13.5 5,16.5 4.5,18.5 8,19.5 9,21.5 13,21")), "petChoc", {
      lift: -0.12,
    })
    .ln(4, 6, 10, 12, null, -1)
    .ln(4, 10, 10, 15, null, -1)
    .ln(6, 15, 10, 18, null, -1)
    .ln(27, 6, 21, 12, null, -1)
    .ln(27, 10, 21, 15, null, -1)
    .ln(25, 15, 21, 18, null, -1)
    .add(poly("12,24 20,24 22,30.5 16,29 10,30.5"), "white", { bevel: 4, line: 1 })
    .add(blob("16,10 21,13 21.5,20 19,26 16,27 13,26 10.5,20 11,13"), "petChoc", { line: 1 })
    .tint(or(rect(13, 17, 2, 1), rect(17, 17, 2, 1), rect(15, 19, 2, 1), rect(12, 20, 2, 1), rect(18, 20, 2, 1)), 1)
    .add(blob("16,1.5 20.5,3.5 22,8 20.5,12.5 18,12 16,14.5 14,12 11.5,12.5 10,8 11.5,3.5"), "white", {
      line: 1,
      lift: 0.04,
    })
    .map(11, 5, { k: "ink 1", y: "gold 4", Y: "gold 5", o: "gold 2" }, mirrored("kk... .ykk. .kk.Y ....Y ....y ....o"))
    .add(poly("7,22.5 25,22.5 24,27 8,27"), "white", { tone: 4, line: 2 })
    .add(or(rect(8, 23, 17, 1), rect(8, 25, 17, 1)), "red", { tone: 3, on: 1 })
    .add(rect(8, 23, 6, 3), "blue", { tone: 2, on: 1, sh: 0 })
    .px("white", 5, "9,23 11,23 13,23 10,24 12,24 9,25 11,25 13,25")
    .add(mir(ell(10.5, 22, 1.8, 1.4)), "gold", { bevel: 3 });

/** On a branch, looking over its shoulder. */
const eagle = () =>
  new Pic()
    .add(tube("1.5,28,3 12,27.5,3.4 22,28.5,3 30.5,26.5,2"), "bark")
    .add(tube("24,28,2 27,24,1.4", false), "bark")
    .add(blob("27,24 26,20 29.5,20.5 29,23.5"), "moss")
    .add(poly("18,22 25,26 26,31 21,30 17,26"), "petChoc", { bevel: 2 })
    .add(blob("10,13 17,10.5 22,15 23.5,21 21,26 14,27 9.5,24 8.5,18"), "brown", { line: 1 })
    .add(blob("10,15 13,14 14,20 12.5,25.5 10,23.5"), "petCream", { sh: 0, hi: 3 })
    .px("petChoc", 3, "11,17 12,19 11,21 13,17 12,23")
    .add(blob("14,14 19,13 23,17 26,23.5 24.5,28 19,25 15,20"), "petChoc", { line: 1 })
    .ln(17, 18, 22, 24, null, -1)
    .ln(20, 17, 24, 24, null, -1)
    .add(blob("8,8 11,3 16,2 20,5 20,11 17,14.5 11,14"), "petChoc", { line: 1, lift: 0.08 })
    .add(poly("17,3 21.5,4 19,6 22,8 19,9.5 21,12 17,12"), "petChoc", { lift: 0.05 })
    .add(blob("9.5,6.5 4.5,7 2.5,10 3,13 5.5,11 9.5,11"), "gold", { line: 1 })
    .px("gold", 1, "5,10 6,10 7,10")
    .map(10, 6, { k: "ink 1", y: "gold 5" }, "kk... .kkk. .yk.. .yk..")
    .add(or(tube("12,26,2 12,28,2", false), tube("17,26,2 17,28,2", false)), "gold", { bevel: 3, line: 1 });

/** Stoops on its prey, claws first. */
const redEagle = () =>
  new Pic()
    .add(poly("16,14 19,6 24,1.5 24,5 28,2.5 27,7 31,6.5 28.5,11 30.5,12.5 26,16 21,19"), "petRust", { lift: -0.18 })
    .ln(20, 13, 26, 5, null, -1)
    .ln(22, 15, 28, 9, null, -1)
    .add(poly("20,20 30,22.5 27.5,25 29.5,28 24,27.5 18,24"), "gold", { bevel: 3 })
    .add(blob("8,13 14,12 21,17 23,22 19,25.5 12,23.5 8,18"), "petRust", { line: 1 })
    .add(blob("9,17 12,18 17,23 19,25 13,24 9,21"), "gold", { sh: 0, hi: 4, lift: 0.1 })
    .add(poly("13,14 9,9 9.5,5 6.5,3.5 11,1.5 14,2.5 16,1 20,7 22,14 21,20"), "petRust", { line: 1 })
    .ln(12, 4, 18, 16, null, -1)
    .ln(16, 4, 20, 15, null, -1)
    .add(or(tube("12,22,2.6 8,25.5,2.4", false), tube("16,24,2.6 13,27.5,2.4", false)), "gold", { line: 1 })
    .px("gold", 4, "5,25 5,27 7,28 6,26 7,26 10,28 10,30 12,30 11,29 12,29")
    .px("gold", 2, "8,27 13,29")
    .add(blob("3,13 5,9.5 9,9 12.5,11.5 12.5,16 9,18 5,17"), "petRust", { line: 1, lift: 0.08 })
    .add(poly("9,9.5 14,8 12,11 15.5,11.5 12,14"), "gold", { bevel: 3 })
    .add(blob("4.5,12.5 1.5,13.5 1.5,17.5 4,16.5 6,16"), "gold", { line: 1 })
    .map(5, 11, { k: "ink 1", y: "gold 5" }, "kkk. .ykk .yk.");

/** Shovel antlers and a scarf with a maple leaf. */
const canadianMoose = () => {
  // The scarf and its hanging end are painted before the head and muzzle, so the chin overlaps
  // them and the cloth seems to go round the neck. The maple leaf is tied to the white end by
  // position alone: starting at 19, 22 it fills columns 19 to 23 and rows 22 to 27, within a cloth
  // that runs from about 17 to 25 and 21 to 29. Shift one and the other must follow. Hooves,
  // nostrils and mouth are pixels paired by hand: 9 goes with 22, 12 with 19, and 14 with 17.
  const p = new Pic()
    .add(mir(blob("12,9 8,9.5 3,8.5 1,5 2,2 3.5,5 4.5,1.5 6.5,4.5 8,1.5 9.5,5 12,6.5")), "bone", { lift: -0.1 })
    .add(mir(tube("11.5,24,5 11,29.4,4", false)), "petChoc", { lift: -0.15 })
    .add(blob("16,15 23,17 25.5,23 22,28 10,28 6.5,23 9,17"), "petChoc")
    .px("petNight", 1, "9,30 10,30 11,30 12,30 19,30 20,30 21,30 22,30")
    .add(mir(poly("11,11.5 5,11 7,14.5 11,15")), "petChoc", { line: 1 })
    .add(tube("9,20,4 16,22.5,4 23,20,4"), "red", { lift: 0.08 })
    .add(poly("17,21 24,21 25,29 18,29"), "white", { tone: 4, line: 1 })
    .map(19, 22, { r: "red 3", d: "red 2" }, "..r.. r.r.r rrrrr .rrr. ..d.. ..d..")
    .add(blob("16,6 20,7 21.5,11 21,15 22.5,19 20,22 12,22 9.5,19 11,15 10.5,11 12,7"), "petChoc", {
      line: 1,
      lift: 0.05,
    })
    .add(blob("16,15.5 21,16.5 22.5,19.5 20,22.3 12,22.3 9.5,19.5 11,16.5"), "brown", { lift: 0.2, line: 1 })
    .px("ink", 1, "12,18 13,18 12,19 19,18 18,18 19,19")
    .ln(14, 21, 17, 21, "petNight", 1);
  // The eye columns add up to 30 rather than 31, which suits eyes two pixels wide that are placed
  // by their left column: 12 and 13 on one side mirror to 18 and 19 on the other. Keep that sum
  // when moving them closer together or further apart. They sit nearer the middle than the bear's
  // because this face is narrower, about 10.5 to 21.5 at this height.
  return eyes(p, 12, 18, 11);
};

/** The golden one, in full stride. */
const goldenMoose = () =>
  new Pic()
    .add(or(tube("13,21,3 11,25,2.4 12,29.4,2.4"), tube("24,20,3.6 27,25,2.6 26,29.4,2.4")), "gold", { lift: -0.35 })
    .add(blob("10,14 15,11 19,13 25,13.5 28.5,17 27,22 20,22.5 13,23 9.5,19"), "gold", { lift: -0.06 })
    .add(or(tube("15,21,3.6 16,25,2.6 14.5,29.4,2.6"), tube("23,20,4.6 22,25,2.8 23,29.4,2.6")), "gold", {
      line: 1,
      lift: -0.04,
    })
    .px("petNight", 1, "14,30 15,30 12,30 23,30 24,30 26,30")
    .add(poly("27,14 30.5,15 29,18"), "gold", { tone: 4 })
    .add(tube("15,15,7 10,12,6", false), "gold", { lift: -0.04 })
    .add(blob("11,9 10,4.5 7,2 11,2.5 12,1 14,3 16.5,1 17,3.5 20,2 19.5,5 22.5,5.5 19,8.5 14,9.5"), "bone", {
      line: 1,
    })
    .add(poly("13,9 17.5,9 16,12 13,11.5"), "gold", { bevel: 3, line: 1 })
    .add(blob("2,15 4,12 7,10 9,7.5 13,8.5 13,13 9,15.5 6,18.5 2.5,18"), "gold", { line: 1, lift: 0.02 })
    .px("gold", 1, "3,15 4,17 5,17")
    .add(tube("9,16,2.4 10,20,1.8", false), "gold", { line: 1, lift: -0.1 })
    .map(8, 10, key, "wk kk kk");

/** Rests with stars caught in its antlers. */
const purpleMoose = () =>
  new Pic()
    .add(
      mir(
        or(
          tube("13,11,2.6 8,10,2.8 4,6.5,2.8 3,2.8,2"),
          tube("7,9.5,2.6 8,5.5,2.4 7.5,3,1.8"),
          tube("4.5,8,2.4 1.8,9,1.6"),
        ),
      ),
      "petLilac",
      { lift: 0.05 },
    )
    .add(blob("4,24 9,19 23,19 28,24 28,29 24,30.5 8,30.5 4,29"), "purple")
    .add(mir(tube("8,29.2,3.4 13,29.2,3.4", false)), "purple", { line: 1, lift: 0.08 })
    .px("petNight", 1, "15,29 15,30 16,29 16,30")
    .add(mir(poly("11,13.5 5.5,12.5 7.5,16.5 11,16.5")), "purple", { line: 1 })
    .add(blob("16,8.5 20,9.5 21.5,13 21,17 23,21.5 21,25.5 16,26.8 11,25.5 9,21.5 11,17 10.5,13 12,9.5"), "purple", {
      line: 1,
      lift: 0.06,
    })
    .add(blob("16,19 20.5,19.5 22.5,22.5 20,26 12,26 9.5,22.5 11.5,19.5"), "petLilac", { line: 1, lift: -0.1 })
    .px("ink", 1, "12,22 13,22 19,22 18,22 14,25 15,25 16,25 17,25")
    .map(12, 14, { k: "ink 1" }, "k.k...k.k .k.....k.")
    .map(14, 1, { s: "petYellow 5", y: "petYellow 4" }, ".yy. ysyy .yy.")
    .px("petYellow", 4, "11,3 20,4 1,5 30,4 16,10 15,11 16,12 17,11")
    .px("petYellow", 5, "16,11");

/** Sits up and waves. */
const bear = () => {
  // The arms can't share one mir call because they differ: the right one bends up to 28, 13 to
  // wave while the left hangs to 6.5, 25. The raised arm is 4.4 thick, so its inner edge at the
  // paw lies near 28 - 2.2 = 25.8, just clear of the head, which reaches 25.5. A wider head would
  // cover the paw, as it is painted after both arms. The muzzle map starts at 13, 12 and is six
  // columns wide, so it spans 13 to 18 and stays centred, with the tongue on row 16.
  const p = new Pic()
    .add(mir(ell(9, 6, 3.6)), "brown")
    .add(mir(ell(9.2, 6.4, 1.9)), "petRust", { tone: 2, sh: 0 })
    .add(ell(16, 24, 8.5, 7), "brown")
    .add(ell(16, 25, 5, 5), "petCream", { sh: 0, hi: 3 })
    .add(tube("23,21,4.6 27,17,4.4 28,13,4.4"), "brown", { line: 1 })
    .add(ell(28, 12.6, 1.6, 1.6), "petRust", { tone: 3, sh: 0 })
    .add(tube("9,21,4.6 6.5,25,4.4", false), "brown", { line: 1 })
    .add(mir(ell(9, 28.6, 4, 2.4)), "brown", { line: 1 })
    .add(mir(ell(8.8, 28.8, 2, 1.2)), "petRust", { tone: 3, sh: 0 })
    .add(blob("16,4 22,5 25.5,10.5 24,16 16,19 8,16 6.5,10.5 10,5"), "brown", { line: 1 })
    .add(ell(16, 14.6, 4.4, 3.2), "petCream", { hi: 4 })
    .map(13, 12, { k: "ink 1", h: "petGrey 4", r: "red 3" }, ".khkk. ..kk.. k....k .kkkk. ..rr..");
  // Eyes go on after the head so that nothing hides them. Row 9 puts them three rows above the
  // nose, which starts on row 12, and the columns 10 and 20 keep the usual sum of 30.
  return eyes(p, 10, 20, 9);
};

/** A polar bear on its ice floe, wrapped in a blue scarf. */
const whiteBear = () =>
  new Pic()
    .add(blob("1,28 6,25.5 26,25.5 31,28 27,31 5,31"), "frost", { fn: (_, y) => (y < 27 ? 5 : y < 29 ? 4 : 2) })
    .add(or(tube("13,21,5 12,26.5,4.4", false), tube("27,20,5 27,26.5,4.4", false)), "white", { lift: -0.25 })
    .add(blob("8,12 15,9 23,9.5 29,13 30.5,19 28,23 17,24 9,22"), "white")
    .add(or(tube("16,21,5.4 16.5,27,5", false), tube("24.5,20,6 23.5,27,5", false)), "white", { line: 1 })
    .px("petNight", 2, "15,28 17,28 22,28 24,28")
    .add(tube("13,10.5,4.4 15.5,15,4.6 13,20,4", true), "blue", { line: 1 })
    .add(poly("13,18 18,18 19,25 14.5,25"), "blue", { bevel: 3, line: 1 })
    .ln(15, 23, 18, 23, "white", 4)
    .add(or(ell(6, 6.5, 2.4), ell(13, 6, 2.4)), "white")
    .px("petGrey", 2, "6,6 13,6")
    .add(blob("1.5,15 3.5,11 4.5,7.5 9,5.5 14,7.5 15,13 12,18.5 7,20 3,18.5"), "white", { line: 1, lift: 0.03 })
    .add(blob("1.5,14.5 4,13 7.5,14 8,17.5 5,19.5 2,18"), "white", { line: 1 })
    .map(2, 13, { k: "ink 1", h: "petGrey 3" }, ".hkk. ..k.. ..... .kkk.")
    .map(4, 9, { k: "ink 1", i: "petSky 2" }, "kk...kk ki...ki");

/** Plods along under a mossy, patterned dome. */
const turtle = () =>
  new Pic()
    .add(poly("26,24 31,27.5 25,27"), "leafgreen", { tone: 3 })
    .add(or(tube("12,25,5 10,29,4.6", false), tube("23,25,5 25,29,4.6", false)), "leafgreen", { lift: -0.08 })
    .add(blob("1.5,17 3.5,12.5 8,11 12,13.5 12.5,18 15,22 11,25 8,22 4,21.5"), "leafgreen", { lift: 0.02 })
    .add(blob("7,24 8,15 13,9 20,8 26,12 29,19 28.5,25 18,26"), "green", { line: 2 })
    .add(poly("14,12.5 20,11.5 23,16 20,20.5 13.5,20 11,16"), "leafgreen", { bevel: 3, line: 2, on: 1 })
    .ln(20, 11, 21, 8, "green", 1)
    .ln(23, 16, 28, 16, "green", 1)
    .ln(20, 21, 22, 24, "green", 1)
    .ln(13, 20, 11, 23, "green", 1)
    .ln(10, 16, 8, 15, "green", 1)
    .add(tube("7.5,24.5,3 18,26,3 29,24.5,3"), "belly", { line: 1 })
    .px("leafgreen", 1, "3,19 4,20 5,20 6,19")
    .map(4, 14, key, "wkk kkk .kk")
    .px("rose", 3, "7,18 8,18")
    .add(or(tube("19,9,1.4 19,4.5,1.4", false)), "leafgreen", { tone: 2 })
    .px("rose", 3, "19,1 17,3 21,3 19,5 18,2 20,2 18,4 20,4")
    .px("petYellow", 4, "19,3 18,3 20,3 19,2 19,4");

/** Peeps out from below its shell, seen from the front. */
const orangeTurtle = () => {
  // The shell plates are drawn for the left half and mirrored. The upper plate stops at x = 15.5,
  // so its twin begins at 16.5 and a groove one unit wide is left down the middle; a plate drawn
  // up to 16 would close it. The pale rim follows the plates and covers their lower edge, then the
  // feet overlap the rim, and the head comes after all of these so that it looks nearest. The
  // claws are separate pixels on row 30, paired by the sum of 31: 3 with 28, 5 with 26 and 7 with
  // 24.
  const p = new Pic()
    .add(blob("16,2.5 23,4 28.5,10 30,19 27,25 5,25 2,19 3.5,10 9,4"), "petRust", { line: 1 })
    .add(mir(poly("15.5,5.5 11,6.5 8.5,11 12,14 15.5,14")), "orange", { bevel: 3, line: 2 })
    .add(mir(poly("7,11.5 11,15 9,20 4.5,20 4.5,15")), "orange", { bevel: 3, line: 2 })
    .add(tube("3,22,3.6 9,25,3.6 16,25.5,3.6 23,25,3.6 29,22,3.6"), "belly", { line: 1 })
    .add(mir(blob("9,25 4,24.5 2,28 4,30.5 9,30")), "moss", { line: 1 })
    .px("bone", 4, "3,30 5,30 7,30 24,30 26,30 28,30")
    .add(blob("16,13 21,14.5 24,19 23,25 19,28.5 13,28.5 9,25 8,19 11,14.5"), "moss", { line: 2 })
    .px("moss", 1, "15,22 16,22")
    .px("ink", 1, "14,24 17,24 15,25 16,25")
    .px("rose", 3, "10,23 11,23 20,23 21,23");
  // Row 18 is much lower than for the other faces because this head starts only at y = 13, beneath
  // the shell, and reaches down to 28.5. Columns 11 and 19 again add up to 30, which keeps the
  // gaze centred on the head.
  return eyes(p, 11, 19, 18);
};

/**
 * Paths and function names are independent, so a picture has to be found through this table and
 * not by a similar name: "Pets/moose.png" is goldenMoose, "Pets/bearpremium.png" is whiteBear and
 * "Pets/turtlepremium.png" is orangeTurtle. Renaming a function is harmless as long as its entry
 * here follows, whereas editing a key changes the path the picture is listed under. The functions
 * are stored uncalled, so a drawing is made only when someone calls its entry, and a new Pic is
 * built on each call.
 */
export const pictures: Drawings = {
  "Pets/aeagle.png": americanEagle,
  "Pets/eagle.png": eagle,
  "Pets/redeagle.png": redEagle,
  "Pets/cmoose.png": canadianMoose,
  "Pets/moose.png": goldenMoose,
  "Pets/purplemoose.png": purpleMoose,
  "Pets/bear.png": bear,
  "Pets/bearpremium.png": whiteBear,
  "Pets/turtle.png": turtle,
  "Pets/turtlepremium.png": orangeTurtle,
};
