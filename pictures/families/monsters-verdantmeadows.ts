/*
 * Builds the eight pictures for the verdant meadows, animals and armed figures alike, as functions
 * that return a chained Pic. Importing the module registers its ramps and exports a table from
 * image path to function. Each chain works from the back forward: far limbs and held shafts, then
 * the trunk, then the head, with pixel maps for eyes and mouths near the end. Front views rely on
 * mir for symmetry, while the chicken and the rat are side views built without it. Shading
 * functions take a position and return a tone number, which is how symmetric shapes still get a
 * light and a dark side.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { and, blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";

// The goblin and the chieftain share mobGoblin, so changing that ramp recolours both. The other
// four serve one drawing apiece, and the chicken and the guard use none of them. The second colour
// of mobHide is already a mid grey, so low tones on the cow stay fairly pale.
addRamps({
  mobGoblin: "14302c 22543a 3c7e3a 68aa3e a2d050 e0f48e",
  mobRat: "20182a 43364a 665059 8b6f68 b3957e d9c3a2",
  mobHood: "14201f 24382f 38543d 55754c 7d9c62 b3c98a",
  mobChitin: "2c0f1e 66202a a03a2a d2662e f0a04a ffdc8c",
  mobHide: "2a1a2c 8a7c92 bdb0bb e6dedb f8f4ee ffffff",
});

/**
 * The legs start at y = 26, inside the body that is added after them, so their tops are hidden.
 * Neck and body are one or shape, which leaves no seam between them. The wing is a separate add
 * with its own line setting, so it stands out from the white beneath it.
 */
const chicken = () =>
  new Pic()
    .add(tube("21,18,5 26,12,5 27,7,2.5"), "white")
    .add(tube("22,20,5 28,15,4 29.5,11,2"), "white", { line: 1 })
    .add(or(tube("14,26,1.6 14,30,1.6", false), tube("19,26,1.6 19,30,1.6", false)), "gold", { tone: 3 })
    .px("gold", 3, "12,30 17,30")
    .px("gold", 2, "14,30 19,30")
    .add(or(blob("8,15 13,14 21,16 25,20 22,26 16,28 10,26 7,21"), tube("10,8,8.5 11,17,10")), "white")
    .add(blob("14,18 20,18 25,20 23,22 20,24.5 15,23"), "white", { lift: -0.05, line: 1 })
    .ln(17, 22, 21, 22, null, -1)
    .add(or(ell(7.5, 3.2, 1.7, 2.2), ell(10.8, 2.9, 1.8, 2.2), ell(13.8, 4.3, 1.7, 2.2)), "red")
    .add(poly("6.5,7 6.5,11.5 1.5,10"), "gold", { bevel: 3 })
    .add(ell(6.8, 13.2, 1.5, 2.2), "red", { tone: 3 })
    .map(7, 6, { k: "ink 1", w: "white 5", r: "gold 4" }, "kk.. .kkk .rk. .kk.");

/**
 * The two ears sit on either side of the head in the order of calls: the far one before it, so the
 * head overlaps it, and the near one after it. The tail goes first to tuck its root under the
 * body, thinning from 3.4 to 1.4. In the map, w and b alternate by column to split the long teeth.
 */
const rat = () =>
  new Pic()
    .add(tube("22,27,3.4 28,27,2.8 29.5,21,2.4 27,15,2 28.5,9,1.8 26,5,1.4"), "tongue")
    .ln(29, 24, 30, 24, null, -1)
    .ln(28, 20, 30, 20, null, -1)
    .add(ell(15, 28.6, 3.4, 1.6), "tongue", { tone: 2 })
    .add(blob("8,17 11,9 17,5.5 23,8 26.5,15 27,23 23,28.5 15,28 10,25"), "mobRat")
    .add(ell(21.5, 23, 5.2, 5.4), "mobRat", { line: 1 })
    .add(or(ell(18, 29, 4, 1.6), ell(7, 29, 3, 1.6)), "tongue", { tone: 3 })
    .px("tongue", 5, "14,29 16,29 4,29 6,29")
    .add(tube("11,22,4.4 8,28,3", false), "mobRat", { line: 1 })
    .add(ell(17.5, 8.5, 3.2, 4.2), "mobRat", { line: 1 })
    .add(blob("6,19 14,18 14,22 10.5,25 6.5,24.5"), "mobRat", { line: 1, lift: -0.1 })
    .add(blob("1.5,17.5 5,13.5 10,9.5 15,11 17,16 14,21 8,21 3,20.5"), "mobRat", { line: 1, lift: 0.04 })
    .add(ell(13.5, 8.5, 4.6, 5), "mobRat", { line: 1 })
    .add(ell(13.3, 9, 2.8, 3.4), "tongue", { tone: 2, sh: 0 })
    .px("tongue", 3, "12,9 13,9 12,10 12,8")
    .map(
      1,
      13,
      { k: "ink 1", r: "red 3", y: "gold 5", p: "tongue 3", P: "tongue 5", w: "bone 5", b: "bone 3" },
      `
      .....kk....
      ......kkkk.
      ......yrrk.
      ......rrr..
      Pp.........
      pp.........
      ..........k
      ..kkkkkkkk.
      ..wbwbkkk..
      ..wbwbkk...
      ..wbwb.....`,
    )
    .px("mobRat", 1, "4,18 6,18 5,16");

/**
 * The head is centred on x = 10.5 while the body trails off to the right, so horns and ears pass
 * 10.5 to mir: a horn tip at x = 1.8 lands at 19.2. They precede the head, which covers their
 * roots. The dark face patch is clipped by a rect starting at x = 11.5, keeping it on one side.
 */
const cow = () =>
  new Pic()
    .add(tube("28,13,2 30,18,1.6 29,23,1.6", false), "mobHide", { tone: 2 })
    .add(ell(29, 24, 1.5, 2.4), "dark", { tone: 2 })
    .add(or(tube("18,24,4.4 18,29.5,4.4", false), tube("26,23,4.4 26,29.5,4.4", false)), "mobHide", { lift: -0.2 })
    .add(tube("12,24,4.4 12,29.5,4.4", false), "mobHide")
    .add(or(rect(9.5, 28, 5, 3), rect(15.5, 28, 5, 3), rect(23.5, 28, 5, 3)), "dark", { bevel: 2, on: 1 })
    .add(blob("9,13 14,10 22,10 28,12 29.5,18 28,25 20,27 12,26 8,20"), "mobHide", { k: 0.9 })
    .add(and(or(ell(24, 13, 4.5, 4), ell(28, 22, 3.5, 4), ell(18, 24, 3, 2.5)), rect(0, 0, 29, 27)), "dark", {
      on: 1,
      onMat: "mobHide",
      // Tone 3 goes to the upper left of the shoulder patch, for example 21,12 with a sum of 33;
      // the two lower patches lie past 36 and get 2. The rect in the and trims the patches at x =
      // 29 and y = 27, since the rump patch alone would reach 31.5.
      fn: (x, y) => (x + y < 36 ? 3 : 2),
    })
    .add(ell(20.5, 26.6, 3, 1.8), "tongue", { tone: 3 })
    .add(mir(tube("7,7,3.6 3,6.5,3 1.8,2.5,1.6"), 10.5), "bone")
    .add(mir(blob("5.5,9 1.2,9.5 2.2,13 6,13"), 10.5), "dark", { line: 1 })
    .add(blob("10.5,4 15.5,6 17,12 15,19 15.5,24 10.5,26.5 5.5,24 6,19 4,12 5.5,6"), "mobHide", { line: 2 })
    .add(and(ell(15, 9, 4, 6), rect(11.5, 0, 10, 30)), "dark", { on: 1, onMat: "mobHide", tone: 3 })
    .add(blob("10.5,17.5 16,18.5 17,22.5 14.5,26 10.5,27 6.5,26 4,22.5 5,18.5"), "tongue", { line: 1 })
    .map(
      5,
      10,
      { k: "ink 1", w: "white 5", r: "red 3" },
      `
      kk.......kk
      kkkk...kkkk
      .wrk...krw.
      .wkk...kkw.`,
    )
    .px("ink", 1, "7,21 7,22 13,21 13,22 8,22 12,22")
    .ln(8, 25, 12, 25, "ink", 1);

/**
 * Hands come after the dagger so that the right one overlaps the hilt. The blade is split by a
 * slanted line: at y = 13, x = 28 gives 85.8 and tone 5, while x = 29 gives 88.4 and tone 3. The
 * dark inner ears must lie between the outer ears and the head, which then trims the base of both.
 */
const goblin = () =>
  new Pic()
    .add(mir(tube("13,25,4.5 12,29,4", false)), "mobGoblin", { lift: -0.2 })
    .add(mir(tube("12,29.4,2.8 10,29.4,2.8", false)), "brown", { line: 1 })
    .add(mir(tube("11,20,4 6.5,24,4")), "mobGoblin")
    .add(poly("10,18 22,18 23,28 20,26.5 18,28.5 16,26.5 14,28.5 12,26.5 9,28"), "leather")
    .add(rect(9, 22, 14, 2), "brown", { fn: (_, y) => (y < 23 ? 2 : 1), on: 1, onMat: "leather" })
    .add(rect(14.5, 21.5, 3, 3), "gold", { bevel: 4 })
    .add(poly("25,21 28,21 30.5,14 30.9,9.5 28,12"), "steel", { fn: (x, y) => (x * 2.6 + y > 86.5 ? 3 : 5), sh: 0 })
    .add(tube("23.7,20.8,1.8 29,21.8,1.8", false), "gold", { bevel: 3 })
    .add(mir(ell(6, 24, 2.3)), "mobGoblin", { line: 1 })
    .add(mir(poly("9,8 1,3 3,12 9,15.5")), "mobGoblin")
    .add(mir(poly("7.5,9.5 3,6 5,11.5 8,13")), "mobGoblin", { tone: 1, sh: 0 })
    .add(blob("16,1.5 22,3.5 25,9.5 23,16 16,20 9,16 7,9.5 10,3.5"), "mobGoblin", { line: 1 })
    .map(
      9,
      7,
      {
        k: "ink 1",
        y: "gold 4",
        Y: "gold 5",
        w: "bone 4",
        d: "mobGoblin 2",
        l: "mobGoblin 5",
        m: "mobGoblin 4",
        e: "mobGoblin 1",
      },
      `
      kk..........kk
      ekkk......kkke
      .YykkdllekyYk.
      .yykk.lmekkyy.
      ..ee.lmmde.e..
      .....mmddd....
      ..k...ee...k..
      ..kwkkkkkkwk..
      ...wkwkkwkw...
      ....kkkkkk....`,
    );

/**
 * The face is built in layers inside the hood: an ink oval, a band of skin, then the red mask over
 * the band's lower part. The eye map covers y = 8 to 12 and so ends just above the mask, whose top
 * corners are at y = 13. Shifting either one means shifting the other.
 */
const bandit = () =>
  new Pic()
    .add(mir(tube("12.5,25,5 11.5,29,4.6", false)), "brown", { lift: -0.1 })
    .add(blob("9,17 23,17 25,24 24,28 16,27 8,28 7,24"), "mobHood", { lift: 0.02 })
    .add(poly("13,17 19,17 17.5,28 14.5,28"), "leather", { tone: 2 })
    .add(rect(7, 23, 18, 2), "leather", { on: 1, fn: (x, y) => (y < 24 ? 4 : 2) - (x > 18 ? 1 : 0) })
    .add(rect(14, 22, 4, 4), "gold", { bevel: 3, line: 1 })
    .add(mir(poly("1.2,10.5 3.6,13 6.6,22.5 4,23.5")), "steel", {
      // Keeps the bright edge on the outer side of both daggers by counting x from opposite ends.
      // On the left at y = 15, x = 3 gives -6 and tone 5, x = 4 gives -3 and tone 3. On the right,
      // x = 28 gives -7 and tone 5, x = 27 gives -4 and tone 3.
      fn: (x, y) => ((x < 16 ? x * 3 - y : 92 - x * 3 - y) < -5 ? 5 : 3),
      sh: 0,
    })
    .add(mir(tube("2.5,23,1.8 8.5,21,1.8", false)), "gold", { bevel: 3 })
    .add(mir(tube("10,19,4.4 6.5,24.5,4.4", false)), "mobHood", { line: 1 })
    .add(mir(ell(6, 24.5, 2.4)), "skin", { line: 1 })
    .add(blob("16,1.2 21,3 25,9 25,16 21,20 16,21 11,20 7,16 7,9 11,3"), "mobHood", { line: 1 })
    .add(poly("15,2 19,1.2 23,2.4 20,5"), "mobHood", { tone: 4 })
    .add(blob("16,5 20.5,6.5 22.3,11 21,16 16,19 11,16 9.7,11 11.5,6.5"), "ink", { tone: 1, sh: 0 })
    .add(blob("10,9.5 16,8 22,9.5 21.5,14 16,15 10.5,14"), "skin", { tone: 2, sh: 0 })
    .add(poly("10,13 16,14.2 22,13 21.5,17.5 16,20.5 10.5,17.5"), "red", {
      // Three vertical bands, darkened by one below y = 17: 12,15 gives 4, 16,18 gives 3 - 1 = 2,
      // and 20,18 gives 2 - 1 = 1, the lowest result possible.
      fn: (x, y) => (x < 14 ? 4 : x < 19 ? 3 : 2) - (y > 17 ? 1 : 0),
      sh: 0,
    })
    .ln(12, 16, 15, 17, null, -1)
    .ln(20, 15, 17, 17, null, -1)
    .map(
      10,
      8,
      { k: "ink 1", w: "white 5", s: "skin 4", S: "skin 3" },
      `
      kkk......kkk
      .kkkksskkkk.
      .kwwkssSwwk.
      .SwkkSSSkwS.
      ..SSSsSSSS..`,
    );

/**
 * Six legs are joined into one shape and drawn first, then the tail, arms and claws, and the body
 * last of these so that it covers the joints. The tail is one tube curling up from 17,20 to
 * 15.5,4.5, and the ln calls mark its segments. Each claw is a blob with a wedge cut from the top
 * down to y = 12, which opens the pincers.
 */
const scorpion = () =>
  new Pic()
    .add(
      or(
        mir(tube("11,21,2.4 5,20,2 1.8,25,1.6")),
        mir(tube("11,23,2.4 6,23.5,2 4.5,29,1.6")),
        mir(tube("12,25,2.4 9.5,26.5,2 9,30,1.6")),
      ),
      "mobChitin",
      { lift: -0.2 },
    )
    .add(tube("17,20,5.5 22,15,5.4 24,9,5 20,4.5,4.6 15.5,4.5,4"), "mobChitin")
    .ln(19, 14, 23, 18, null, -2)
    .ln(21, 11, 26, 12, null, -2)
    .ln(21, 7, 25, 5, null, -2)
    .ln(18, 3, 18, 7, null, -2)
    .add(blob("11.5,2.5 15,2 17,4.5 15.5,7.5 12.5,8"), "mobChitin", { line: 1, lift: 0.1 })
    .add(poly("15.5,6 11,6 9.5,13.5"), "slime", { fn: (x, y) => (x < 11 || y < 8 ? 5 : 3), line: 1 })
    .add(mir(tube("11,22,3.4 5,19.5,3.6 4.5,15,3.6")), "mobChitin", { line: 1 })
    .add(mir(cut(blob("1.2,13 2,7.5 5.5,5.5 8.8,8 9,13 6,16.5 3,16"), poly("5.5,4 6.6,12 9,5"))), "mobChitin", {
      line: 1,
      lift: 0.06,
    })
    .add(blob("16,15 21,17 23,22 21,27 16,29.5 11,27 9,22 11,17"), "mobChitin", { line: 1 })
    .ln(12, 18, 20, 18, null, -1)
    .map(
      10,
      20,
      { k: "ink 1", g: "slime 5", G: "slime 4", w: "bone 5", d: "mobChitin 1" },
      `
      kk........kk
      .kkk....kkk.
      .gGkk..kkGg.
      ..GGk..kGG..
      ............
      ..dkk..kkd..
      ...kwkkwk...
      ...wk..kw...`,
    );

/**
 * The shield's quarters come from comparing two booleans, as < binds tighter than ===. At 5,18
 * both tests hold and at 9,24 both fail, so each gives 4; at 9,18 and 5,24 they differ and give 2.
 * The glove follows the spear shaft so as to grip it. The face map leaves columns 15 and 16 empty
 * down to y = 15, so the helmet's nose bar stays visible between the eyes.
 */
const guard = () =>
  new Pic()
    .add(tube("27,6,1.8 27,30,1.8", false), "wood", { fn: (x) => (x < 27 ? 4 : 2) })
    .add(poly("27,1 29.8,5.5 28,9.5 26,9.5 24.2,5.5"), "steel", { fn: (x) => (x < 27 ? 5 : 3) })
    .add(mir(tube("12.5,25,5 12.5,29,5", false)), "iron", { lift: -0.05 })
    .add(poly("9,17 23,17 24.5,28 7.5,28"), "blue", { fn: (x) => (x < 11 ? 4 : x < 19 ? 3 : 2), line: 1 })
    .add(poly("14.5,18 17.5,18 17.5,28 14.5,28"), "gold", { fn: (x) => (x < 16 ? 4 : 3) })
    .add(rect(8, 23, 16, 2), "leather", { on: 1, fn: (_, y) => (y < 24 ? 3 : 1) })
    .add(tube("22,19,5.5 25,22,4.6", false), "iron", { line: 1 })
    .add(ell(26.8, 21.8, 2.3), "leather", { line: 1 })
    .add(poly("1.3,15.5 12.5,15.5 12.5,23 7,30 1.3,23"), "gold", { bevel: 3, line: 1 })
    .add(poly("2.8,17 11,17 11,22.5 7,28 2.8,22.5"), "blue", { fn: (x, y) => (x < 7 === y < 21 ? 4 : 2), sh: 0 })
    .add(blob("15,5 17,1.2 23,1.3 26,4.5 25,11 23,8 20,5.5"), "red")
    .ln(19, 2, 24, 6, null, -1)
    .add(blob("16,2.5 21.5,4.5 23.5,10 23,17 19,20.3 16,21 13,20.3 9,17 8.5,10 10.5,4.5"), "iron", { line: 1 })
    .add(poly("10.5,10 21.5,10 21,16 18.5,19 13.5,19 11,16"), "ink", { tone: 1, sh: 0 })
    .add(poly("11,11 21,11 20.5,16 18,18.5 14,18.5 11.5,16"), "skin", {
      // The row under the helmet's brim is shaded first, whatever its column: 13,11 gives 2. Below
      // it the left side gives 3, as at 13,14, and the right gives 2, as at 19,14.
      fn: (x, y) => (y < 12 ? 2 : x < 17 ? 3 : 2),
      sh: 0,
    })
    .add(mir(poly("7.5,8.8 16,10 16,12 8,11")), "gold", { bevel: 3, line: 1 })
    .add(rect(15, 3, 2, 13), "gold", { fn: (x) => (x < 16 ? 4 : 2) })
    .map(
      11,
      11,
      { k: "ink 1", w: "white 5", b: "brown 2", B: "brown 3", m: "skin 1" },
      `
      kkk....kkk
      .kkk..kkk.
      .wkk..kkw.
      ..........
      ..........
      .BBBBBBbb.
      .BBbkkbbb.
      ..Bbbbbb..`,
    );

/**
 * The body is centred on x = 14 to make room for the axe, so mir takes 14 and the face map spans
 * columns 6 to 21. The fur collar lies over the shoulders but under the head. The earring is a
 * circle with a smaller one cut out, added on the left ear alone. The crown's gem fades downwards:
 * y = 4, 5 and 6 give 5, 4 and 3.
 */
const goblinChieftain = () =>
  new Pic()
    .add(tube("26,29,2.6 26.5,8,3", false), "wood", { fn: (x) => (x < 26 ? 4 : x < 27 ? 3 : 1) })
    .add(poly("26.8,1 28,5 31,6 29.6,9 31,12 28,13 26.5,15 24,12 24,5"), "steel", {
      // A diagonal split of the axe head: 30,6 sums to 36 and gives 5, 30,11 sums to 41 and gives
      // 3. The iron oval added next covers the middle, so the split shows mainly towards the
      // edges.
      fn: (x, y) => (x + y < 37 ? 5 : 3),
    })
    .add(ell(26.5, 8.5, 3.3, 4.4), "iron", { line: 1, lift: -0.1 })
    .px("steel", 5, "26,8 27,10")
    .add(mir(tube("11,25,6 9.5,29,5.4", false), 14), "mobGoblin", { lift: -0.15 })
    .add(mir(tube("9.4,29.6,2.2 7,29.6,2.2", false), 14), "brown", { line: 1 })
    .add(blob("6,17 22,17 24,24 21,28 14,27 7,28 4,24"), "mobGoblin", { k: 0.9 })
    .add(poly("7,23 21,23 22.5,28 19,27 16.5,30 14,27.5 11.5,30 9,27 5.5,28"), "red", { fn: (x) => (x < 11 ? 3 : 2) })
    .add(rect(6, 22, 16, 2), "gold", { fn: (x, y) => (y < 23 ? 4 : 2) - (x > 17 ? 1 : 0) })
    .add(ell(14, 23.6, 2.6, 2.8), "bone", { line: 1 })
    .px("ink", 1, "13,23 15,23 14,25")
    .add(tube("5,20,6 3.8,25,5", false), "mobGoblin", { line: 1 })
    .add(ell(4, 26, 3, 2.8), "mobGoblin", { line: 1 })
    .add(tube("23,20,6 25.5,23,5", false), "mobGoblin", { line: 1 })
    .add(ell(26.5, 23, 3.3, 2.8), "mobGoblin", { line: 1 })
    .ln(25, 22, 29, 22, null, -1)
    .add(
      blob(
        "1.2,20 2,15.5 7,13.5 14,17 21,13.5 25.5,15.5 27,19.5 24.5,18.8 23.5,22 21,20 18,23 14,21.5 10,23 7,20 4.5,22 3.5,19",
      ),
      "paper",
      { lift: -0.12, line: 1 },
    )
    .add(mir(poly("7,9.5 2,5 2,11.5 6.5,15.5"), 14), "mobGoblin", { line: 1 })
    .add(mir(poly("6,10.5 2.6,7 3.6,11.5 6.5,13"), 14), "mobGoblin", { tone: 1, sh: 0 })
    .add(cut(ell(3, 13.5, 2), ell(3, 13.5, 0.8)), "gold", { tone: 4 })
    .add(blob("14,3 19,5 21.5,10 22,16 19,20.5 14,22 9,20.5 6,16 6.5,10 9,5"), "mobGoblin", { line: 1 })
    .add(poly("7.5,8 5.8,1.6 9.8,4.6 12.5,1.6 14,3.6 15.5,1.6 18.2,4.6 22.2,1.6 20.5,8 14,9"), "gold", {
      // The y test comes first so that the crown's lower band stays one dark tone across: 13,7
      // gives 2. Above it the points are lit from the left, with 9,5 giving 4 and 18,5 giving 3.
      fn: (x, y) => (y > 6 ? 2 : x < 12 ? 4 : 3),
      line: 1,
    })
    .px("gold", 5, "7,4 7,5 12,3")
    .add(rect(13, 4, 2, 3), "ruby", { fn: (_, y) => 5 - (y - 4), sh: 0 })
    .map(
      6,
      9,
      {
        k: "ink 1",
        r: "red 4",
        y: "gold 5",
        Y: "gold 4",
        w: "bone 5",
        b: "bone 3",
        l: "mobGoblin 5",
        m: "mobGoblin 4",
        d: "mobGoblin 1",
        p: "red 2",
      },
      `
      .kk..........kk.
      ..kkk..lm..kkk..
      ..yYkkdlmdkkYy..
      ..pyk.llmm.kyp..
      ..pp.llmmmd.pp..
      ...p.dkddkd.p...
      ................
      ..wk........kw..
      ..wkkkkkkkkkkw..
      ..wbkwkwwkwkbw..
      ...b.kkkkkk.b...`,
    );

/**
 * Both picture modules export a table under this same name, so code importing the two side by side
 * needs an alias or a namespace import. A new drawing is not reachable from outside until it has
 * an entry here, as the functions are not exported. The chieftain is listed as boss_meadow.png.
 */
export const pictures: Drawings = {
  "Monsters/verdantmeadows/chicken.png": chicken,
  "Monsters/verdantmeadows/rat.png": rat,
  "Monsters/verdantmeadows/cow.png": cow,
  "Monsters/verdantmeadows/goblin.png": goblin,
  "Monsters/verdantmeadows/bandit.png": bandit,
  "Monsters/verdantmeadows/scorpion.png": scorpion,
  "Monsters/verdantmeadows/guard.png": guard,
  "Monsters/verdantmeadows/boss_meadow.png": goblinChieftain,
};
