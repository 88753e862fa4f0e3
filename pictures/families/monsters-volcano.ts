/*
 * Draws eight volcano monsters as functions that take no arguments and return a Pic, and exports
 * them in a table keyed by image path. Each drawing is one chain of calls starting from a new Pic.
 * Large shapes come first, then the parts that overlap them, and the face comes late, so the order
 * of the calls is part of the picture. Shapes use fractional coordinates, while letter maps and
 * point lists use whole cells, and left and right features mostly pair as columns x and 31 - x.
 * The ramps registered at load give these drawings their own colours beside shared ones such as
 * lava and bone.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, or, poly, rect, tube } from "../shapes";

// Each ramp lists six colours from dark to light, matching the tones 0 to 5 that the drawings ask
// for. This call runs while the module loads, and the drawings run only when called, so the names
// exist by then. Keep the order and the count, because tones are picked by number.
addRamps({
  mobBasalt: "1a1220 32263a 4c3c4c 6a5662 8e767a c0a896",
  mobBlackDragon: "0e0c1c 262438 3e3c56 5c5c78 888aa2 c4c8d4",
  mobBlackWing: "240a1e 4c142c 7c2434 b03c34 e0663a ffb060",
  mobPhoenix: "400c1c 8c1c22 d0401e f68626 ffc63e fff4a6",
  mobCinder: "1c1820 3c3640 5e565c 868078 b4aa98 e4dac2",
  mobMagma: "2c0c20 5c1828 94282a cc4a2a f48038 ffc46a",
  mobTyrant: "2a0820 5a1030 921c34 cc3430 f0683a ffb468",
});

/**
 * Four flames nest inside one another with tones 2, 3, 4 and 5, so the outermost must be added
 * first or it would hide the hotter core. In the face map the white sparks fall on columns 12 and
 * 19, a pair that adds up to 31.
 */
const fireElemental = () =>
  new Pic()
    .add(
      poly(
        "16,1 18,5 20.5,3 21,8 24.5,8.5 24,13 28,10 27,5.5 30.5,10 30,16 26,20 24,22 24.5,26 21,28 19,30.5 16,29 12,30.5 11,27.5 7.5,26 8,22 5,20 1.5,15 2,8 4.5,11 5,14 8,13 7,8 10,9.5 11,4.5 13,6.5",
      ),
      "lava",
      { tone: 2 },
    )
    .add(
      poly(
        "15.6,4 17,8 19.5,7 19.5,11 22.5,11.5 23,15.5 27.5,14 29,10 29,15 25.5,18.5 22.5,20.5 22.6,24.5 19.5,26.5 16.5,28 13,27 10,25 9.6,20.5 6,18.5 3,15 2.8,11 5,15 9,15.5 9.4,11.5 12.4,10.5 12.6,7.5",
      ),
      "lava",
      { tone: 3, sh: 0 },
    )
    .add(blob("16,9 19,11.5 21.5,15 20.5,20 20,24 16,26.5 12,24 11,20 10.5,15 13,11.5"), "lava", { tone: 4, sh: 0 })
    .add(blob("16,13 19,15.5 19,20 16,24 13,20 13,15.5"), "lava", { tone: 5, sh: 0 })
    .map(
      10,
      12,
      { k: "lava 0", r: "lava 1", w: "white 5" },
      `
      kk........kk
      .kkk....kkk.
      .kwkk..kkwk.
      ..kkk..kkk..
      ............
      ............
      .k.k.kk.k.k.
      .kkkkkkkkkk.
      ..kkrrrrkk..
      ...k.kk.k...`,
    )
    .px("lava", 4, "4,5 27,2 8,4 24,4")
    .px("lava", 3, "4,6 27,3 8,5");

/**
 * A short map puts its rows on one line, parted by spaces: the five rows of five letters at 2,10
 * fill columns 2 to 6 and rows 10 to 14. The cracks on the two arms have separate maps, so they
 * are not mirror images. On the right fist the letter y stands for lava 4 instead of lava 5, which
 * keeps that side dimmer.
 */
const lavaGolem = () =>
  new Pic()
    .add(mir(tube("12,24,7 11.5,28.5,7", false)), "mobBasalt", { lift: -0.12 })
    .add(poly("8,6 15,2.5 24,4 28,10 25,20 21,26 11,26 7,20 4,10"), "mobBasalt", { k: 0.85 })
    .add(poly("9,5.5 12,1.4 14.5,4.5"), "mobBasalt", { bevel: 4 })
    .add(poly("19,4 22.5,1.6 24,6"), "mobBasalt", { bevel: 3 })
    .map(
      7,
      4,
      { y: "lava 5", o: "lava 4", r: "lava 3", d: "lava 2" },
      `
      ......r...........
      .....oo.......r...
      ....oyro.....o....
      ...ro..ro...oor...`,
    )
    .add(mir(tube("6,12,7 4.6,18,5.6 5,23,7")), "mobBasalt", { line: 2 })
    .add(mir(poly("1.3,22 4,20 8.5,21 9.5,26 7.5,30 2.5,30 1.2,26.5")), "mobBasalt", { k: 0.9, line: 2, lift: 0.05 })
    .map(2, 10, { y: "lava 5", o: "lava 4", r: "lava 3" }, "..r.. ..o.. .oyo. .r.or ....r")
    .map(25, 10, { o: "lava 4", r: "lava 3" }, "..r.. ..o.. .oor. .r.r.")
    .map(2, 23, { y: "lava 5", o: "lava 4", r: "lava 3" }, "..r... ..oyo. .oo.or ...... r..r.. o..o..")
    .map(24, 23, { y: "lava 4", o: "lava 4", r: "lava 3" }, "...r.. .oyo.. ro.oo. ...... ..r..r ..o..o")
    .add(poly("10.5,9 13.5,7 19,7 21.5,9.5 22,15 20,19 12,19 10,15"), "mobBasalt", { k: 0.8, line: 2, lift: 0.08 })
    .map(
      10,
      10,
      { k: "ink 1", y: "lava 5", o: "lava 4", r: "lava 3", d: "lava 2" },
      `
      kkk......kkk
      .kkkk..kkkk.
      .yyok..koyy.
      ..oor..roo..
      ............
      .kkkkkkkkkk.
      .royoryoyor.
      ..kokkkkok..`,
    )
    .map(
      11,
      20,
      { y: "lava 5", o: "lava 4", r: "lava 3", d: "lava 2" },
      "...royr... r.ooyyoo.r .ooryyroo. ...rooor.. ....rr....",
    );

/**
 * The far wing goes first, then its bones, which start side by side near 19,18 and end close to
 * the wing's points. The mouth depends on order: lower jaw, then the lava glow, then the upper
 * head over most of that glow, leaving a strip between the jaws. The teeth follow in the last map,
 * the upper ones on row 19 and the lower ones on row 21.
 */
const blackDragon = () =>
  new Pic()
    .add(
      poly("17,20 18.4,12 15.6,5.4 15.4,1.6 19.4,4 23,1.4 24.2,5.6 29.4,4.4 28.4,9 30.9,12.4 28,14.6 28.6,19 23,18.6"),
      "mobBlackWing",
      {
        // The column is tested first, so 19,18 gets tone 4 although its sum is 37. Further right a
        // diagonal divides the wing: 22,8 adds up to 30 and gets 3, while 28,10 adds up to 38 and
        // gets 2.
        fn: (x, y) => (x < 20 ? 4 : x + y < 32 ? 3 : 2),
      },
    )
    .ln(19, 18, 16, 2, "mobBlackDragon", 4)
    .ln(20, 18, 23, 2, "mobBlackDragon", 4)
    .ln(21, 18, 29, 5, "mobBlackDragon", 4)
    .ln(22, 18, 29, 13, "mobBlackDragon", 3)
    .add(tube("24,23,5 28.6,22.6,3.4 29.4,26,2.2 27.4,28.6,1.4"), "mobBlackDragon")
    .add(tube("15,24,4 16.5,29,3", false), "mobBlackDragon", { lift: -0.3 })
    .add(blob("9,17 15,17 22,18 26.5,20.5 25.5,25 19,26.5 12,26.5 8,23"), "mobBlackDragon", { lift: 0.02 })
    .map(14, 16, { r: "lava 3", o: "lava 4" }, "o...o...o.. ro..ro..ro. ..r...r...r")
    .add(tube("22.5,22.5,6 21,26,3.2 22,29,2.8"), "mobBlackDragon", { line: 2 })
    .add(tube("12,22,6.4 9.5,26,3.4 11.5,29,2.8"), "mobBlackDragon", { line: 2 })
    .px("bone", 5, "8,30 10,30 12,30 19,30 21,30 23,30 15,30 17,30")
    .add(poly("2.5,19 13,18 13.6,22.6 7,24.6 3.5,23"), "mobBlackDragon", { lift: -0.15, line: 2 })
    .add(poly("2,18 13,17 11.5,20.6 3.5,21.4"), "lava", { fn: (x) => (x < 5 ? 3 : x < 9 ? 4 : 5), sh: 0 })
    .add(blob("1.2,16.5 2.5,13.5 6,13 9,9.4 13,9.4 16.4,14 15.4,19 11,19 7,18.8 2,19"), "mobBlackDragon", {
      line: 2,
      lift: 0.08,
    })
    .add(tube("12,10.6,3.2 16,8.4,2.8 20,9,1.6"), "ash", { line: 2, lift: 0.05 })
    .add(tube("14.4,14.4,3 18,13.4,2.4 21,14.6,1.2"), "ash", { line: 2, lift: 0.05 })
    .add(poly("5,13.4 6.4,10 8.4,12"), "ash", { bevel: 3, line: 1 })
    .map(
      1,
      11,
      { k: "ink 1", y: "lava 5", o: "lava 4", w: "bone 5" },
      `
      .............
      ......kkkk...
      .......yykk..
      .k.....oyk...
      .............
      .............
      .............
      .............
      .w.w.w.w.....
      .............
      ...w.w.w.....`,
    );

/**
 * The tail is one union of three tubes, so it is added as a single shape. The wing outline is
 * mirrored, but the feather lines are typed for each side: the right wing has no partner for the
 * first line, whose step is 1 where the others have -1.
 */
const phoenix = () =>
  new Pic()
    .add(
      or(
        tube("16,20,4 14,25,3 9.5,28,2.4 5,28.5,1.4"),
        tube("17,20,4 17.5,25,3.4 16,30,1.6"),
        tube("18,20,4 21,25,3 25,27.5,2.4 28,26.5,1.4"),
      ),
      "mobPhoenix",
      { line: 1 },
    )
    .px("cyan", 4, "6,28 16,28 27,26")
    .px("cyan", 3, "7,28 16,29 26,27")
    .add(
      mir(poly("13,20 8,19.5 7.5,17.4 3.6,17.5 4.6,15 1.2,13.4 3.4,11.5 1.2,7.5 4,7 2.4,2 6.5,5 10,10 13,13")),
      "mobPhoenix",
      {
        fn: (x, y) => {
          // Distance from the middle, counted so that columns 3 and 28 both start at 13. Taking
          // off a quarter per row moves the tone borders outwards lower down: column 5 gives 11 at
          // the top and 8 on row 12.
          const d = (x < 16 ? 16 - x : x - 15) - y * 0.25;
          // The right wing is one tone darker, except beyond 9, where the tone is already 2 and
          // stays there. On row 12, column 5 gets 3 and column 26 gets 2, both from a distance of
          // 8.
          return (d > 9 ? 2 : d > 6 ? 3 : 4) - (x > 16 && d < 9 ? 1 : 0);
        },
      },
    )
    .ln(3, 4, 10, 13, null, 1)
    .ln(3, 9, 10, 15, null, -1)
    .ln(3, 13, 10, 17, null, -1)
    .ln(28, 9, 21, 15, null, -1)
    .ln(28, 13, 21, 17, null, -1)
    .add(blob("16,9 19.5,12 20.5,17 18.5,22 16,24 13,22 11.5,17 12.5,12"), "mobPhoenix", { line: 1, lift: 0.1 })
    .map(13, 15, { o: "mobPhoenix 2" }, ".o..o. ...... o..o.. ...... .o..o.")
    .add(poly("14,5 15,1.2 16.5,3.8 19,1.2 19,4 22.6,2.8 20.6,6 23,7.4 18.5,8.5"), "mobPhoenix", {
      fn: (x) => (x > 20 ? 3 : 5),
      sh: 0,
    })
    .add(blob("15,3.6 18.5,5 19.5,9 18,12.5 14,12.5 11.5,10 12,6"), "mobPhoenix", { line: 1, lift: 0.12 })
    .add(poly("12.4,7 12.6,11.5 11,11 10,13.5 8,10.5 9.5,8"), "bone", {
      fn: (_, y) => (y < 9 ? 5 : y < 11 ? 4 : 3),
      line: 1,
    })
    .map(12, 6, { k: "ink 1", c: "cyan 5", C: "cyan 3" }, "kkk.. .kkk. .cCk. ..C..");

/**
 * Built from the tail upwards: lower coil, upper coil, neck, hood, face. The cracks of a coil are
 * drawn before the next part, so the neck can cover the end of the one that reaches 22,20. The
 * head is centred on 13 instead of 16, hence the second argument to mir. The face map spans
 * columns 8 to 17 to agree with it, so moving the head means changing all of these together.
 */
const magmaSerpent = () =>
  new Pic()
    .add(tube("23,24,6 29,23,3 28.4,17.5,2.2 25.5,16,1.4"), "mobMagma")
    .add(ell(16, 26, 13.5, 4.8), "mobMagma", { line: 1 })
    .ln(5, 28, 7, 24, "lava", 4)
    .ln(11, 30, 12, 26, "lava", 4)
    .ln(18, 30, 18, 26, "lava", 3)
    .ln(25, 28, 23, 25, "lava", 3)
    .add(ell(17, 21.5, 9.5, 4.4), "mobMagma", { line: 2 })
    .ln(11, 24, 12, 20, "lava", 4)
    .ln(17, 25, 17, 22, "lava", 4)
    .ln(23, 23, 22, 20, "lava", 3)
    .add(tube("21,21,6 20,16,6 15,13,6 13,9,6"), "mobMagma", { line: 2 })
    .add(blob("13,1.6 18,3.4 21.5,8 21,13.5 17,17 13,18 9,17 5,13.5 4.5,8 8,3.4"), "mobMagma", { line: 2, lift: -0.12 })
    .add(mir(poly("8,5 5.6,9 6.6,13.5 10,16 9,10"), 13), "lava", { fn: (x) => (x < 13 ? 4 : 3), sh: 0 })
    .add(mir(poly("8,7 7,10 8,13 10,14.5 9,10"), 13), "lava", { fn: (x) => (x < 13 ? 5 : 4), sh: 0 })
    .add(blob("13,3.5 16.5,5 18,9 16.5,13 15,16.5 11,16.5 9.5,13 8,9 9.5,5"), "mobMagma", { line: 2, lift: 0.06 })
    .map(
      8,
      6,
      { k: "ink 1", y: "lava 5", o: "lava 4", w: "bone 5", r: "lava 3", d: "mobMagma 1" },
      `
      .k......k.
      .kkk..kkk.
      .yyk..kyy.
      ..oy..yo..
      ..........
      ...d..d...
      ..kkkkkk..
      ..wkrrkw..
      ..wkrrkw..
      ...krrk...
      ....rr....
      ....rr....
      ....rr....
      ...r..r...`,
    );

/**
 * The arms are added before the boulder but the fists after it, so the fingers close over its
 * edge. The finger lines are not mirrored by code: columns 4 and 6 are repeated by hand as 27 and
 * 25. In the face map f and F name the same tones as y and o, which lets the fire in the mouth be
 * recoloured without touching the eyes.
 */
const infernoTitan = () =>
  new Pic()
    .add(mir(tube("12.5,25,6 11.5,29,6", false)), "mobBasalt", { lift: -0.05 })
    .add(mir(tube("9,18,6.4 3.8,14,5.4 5,7.5,4.6")), "mobMagma")
    .add(blob("6,15 16,13.5 26,15 25,21 21,26 11,26 7,21"), "mobMagma", { line: 1, k: 0.9 })
    .map(
      10,
      19,
      { y: "lava 5", o: "lava 4", r: "lava 3" },
      `
      o.........o
      .o...r...o.
      ..royyyor..
      ....oyo....
      ..r..o..r..`,
    )
    .add(poly("9,24 23,24 24,29 20,27.5 16,30.5 12,27.5 8,29"), "leather", { fn: (x) => (x < 13 ? 3 : 2), line: 2 })
    .add(rect(9, 23, 14, 2), "gold", { fn: (x, y) => (y < 24 ? 4 : 2) - (x > 19 ? 1 : 0) })
    .add(poly("4,5.5 7,1.8 13,1.2 21,1.3 26,3 28.5,6.5 26,10 18,11 8,10.6"), "mobBasalt", {
      k: 0.9,
      line: 2,
      lift: 0.08,
    })
    .map(
      6,
      2,
      { y: "lava 5", o: "lava 4", r: "lava 3" },
      `
      ......r.........
      .r...oo.....r...
      ..ooyyro...oo...
      ....o...oooyr...
      ...rr.....o..r..
      ...o.......r....
      ..oyr......oo...`,
    )
    .add(mir(ell(5, 8.6, 3.1, 2.4)), "mobMagma", { line: 2, lift: 0.08 })
    .ln(4, 8, 4, 10, null, -1)
    .ln(6, 8, 6, 10, null, -1)
    .ln(25, 8, 25, 10, null, -1)
    .ln(27, 8, 27, 10, null, -1)
    .add(blob("16,9 20,10.5 21,14 19.5,18.5 16,20.5 12.5,18.5 11,14 12,10.5"), "mobMagma", { line: 2, lift: 0.08 })
    .map(
      11,
      11,
      { k: "ink 1", y: "lava 5", o: "lava 4", f: "lava 5", F: "lava 4", r: "lava 3" },
      `
      kkk....kkk
      .kkk..kkk.
      .yyk..kyy.
      ....oo....
      ..........
      .kkkkkkkk.
      .FfFffFfF.
      .rFfFfFFr.
      ..rFfFFr..
      ...rFr....
      ....r.....`,
    );

const ashDemon = () =>
  new Pic()
    .add(
      mir(poly("12,19 9,10 5,5.5 5.5,10 1.5,9 3.6,14 1.3,18 4.6,18.5 4.2,23 7.5,21.5 8.5,25.5 12,23")),
      "mobCinder",
      {
        // The wings are mirrored in outline but lit from the upper left: 5,10 gets 3, 5,20 and
        // 26,10 get 2, and 26,20 gets 1.
        fn: (x, y) => (x < 16 ? (y < 14 ? 3 : 2) : y < 14 ? 2 : 1),
      },
    )
    .px("lava", 4, "2,10 2,17 4,22 29,10 29,17 27,22 8,24 23,24")
    .px("lava", 3, "3,11 3,17 5,21 28,11 28,17 26,21 8,23 23,23")
    .add(blob("11,17 21,17 20,23 21.5,26 25,26.5 23,29.5 18,30.4 14.5,28 12.5,24"), "mobCinder", { lift: -0.02 })
    .map(
      12,
      18,
      { y: "lava 5", o: "lava 4", r: "lava 3" },
      `
      ...o....
      r.oyo..r
      .o.o..o.
      ..r.oor.
      ....o...
      ...oyo..
      ....r.o.
      ......oo
      .......r`,
    )
    .add(mir(tube("11,18.5,4 6.5,21,3 7,26,2.6")), "mobCinder", { line: 2 })
    .px("lava", 5, "5,28 7,28 9,27 22,27 24,28 26,28")
    .px("lava", 3, "6,27 8,27 23,27 25,27")
    .add(mir(tube("11,6,4 6.4,3.4,3.6 3,7.5,3 5,11.5,2.4 7.6,10,1.6")), "bone", { lift: -0.12, line: 1 })
    .ln(8, 2, 8, 5, null, -1)
    .ln(4, 5, 6, 6, null, -1)
    .ln(23, 2, 23, 5, null, -1)
    .ln(27, 5, 25, 6, null, -1)
    .add(blob("16,2.5 20,4 21.5,8.5 20.5,13 18,17 16,20 14,17 11.5,13 10.5,8.5 12,4"), "mobCinder", {
      line: 2,
      lift: 0.08,
    })
    .map(
      10,
      4,
      { k: "ink 1", y: "lava 5", o: "lava 4", r: "lava 3", d: "mobCinder 1" },
      `
      .....or.....
      ......o.....
      .....o......
      .kk......kk.
      ..kkk..kkk..
      ..yyk..kyy..
      ..oo....oo..
      ..r..dd..r..
      ..r..dd..r..
      ............
      ...kkkkkk...
      ...oyooyo...
      ....kkkk....`,
    );

/**
 * The wing tones follow the distance to the nearer side, x or 31 - x, so both wings match: columns
 * 5 and 26 both give 5 and get tone 3 on row 18. Anything above row 12 is tone 2, whatever its
 * distance. The crown comes after the head and the face map after both, since its brows start on
 * row 10, close under the crown.
 */
const infernalLord = () =>
  new Pic()
    .add(
      mir(poly("12,24 8.5,22 6.5,24.5 5.5,20.5 2.6,22.4 3.2,17.5 1.2,17 3,14 2.2,10.5 5.4,12.6 7,9.5 9,13 12,12")),
      "lava",
      { fn: (x, y) => ((x < 16 ? x : 31 - x) < 4 || y < 12 ? 2 : (x < 16 ? x : 31 - x) < 6 ? 3 : 4) },
    )
    .add(mir(tube("12.5,26,6 11.8,29.4,5.4", false)), "mobTyrant", { lift: -0.2 })
    .add(blob("7,18 25,18 25,22 22,27 10,27 7,22"), "mobTyrant", { k: 0.85, line: 1 })
    .add(poly("9.5,24.5 22.5,24.5 24,28.5 20.5,27.5 16,30.8 11.5,27.5 8,28.5"), "mobBasalt", {
      fn: (x) => (x < 14 ? 3 : 2),
      line: 1,
    })
    .add(rect(9, 24, 14, 2), "gold", { fn: (x, y) => (y < 25 ? 4 : 2) - (x > 19 ? 1 : 0) })
    .add(mir(tube("7,20,5.6 4.6,24.5,4.8", false)), "mobTyrant", { line: 2 })
    .add(mir(ell(4.8, 27, 3.2, 2.8)), "mobTyrant", { line: 2, lift: 0.05 })
    .px("bone", 5, "2,29 4,30 6,30 8,29 29,29 27,30 25,30 23,29")
    .add(mir(blob("2.6,20.5 4,16.5 8,15.5 12,18 11,21.5 6.5,21.5")), "mobBasalt", { line: 2, lift: 0.02 })
    .ln(3, 21, 9, 22, "gold", 4)
    .ln(22, 22, 28, 21, "gold", 3)
    .add(mir(tube("11,10,5 5.4,9.6,4.2 3,5.6,3 5,1.7,1.4")), "mobBasalt", { lift: 0.14, line: 2 })
    .px("lava", 5, "4,2 5,1 27,2 26,1")
    .px("lava", 4, "3,3 4,3 28,3 27,3 5,2 26,2")
    .px("lava", 3, "3,4 28,4 2,5 29,5")
    .add(
      blob("16,5.5 21,6.5 23.6,10.5 23.8,15 22.5,19 20,23 16,24.4 12,23 9.5,19 8.2,15 8.4,10.5 11,6.5"),
      "mobTyrant",
      {
        line: 2,
        lift: 0.04,
      },
    )
    .add(poly("10,8.5 8.8,2.8 12,5 13.4,1.6 16,4 18.6,1.6 20,5 23.2,2.8 22,8.5 16,9.8"), "gold", {
      // The rows below 7 form a dark band of tone 2. Above it the points fade from left to right:
      // column 10 gets 5, column 15 gets 4 and column 20 gets 3.
      fn: (x, y) => (y > 7 ? 2 : x < 13 ? 5 : x < 18 ? 4 : 3),
      line: 2,
    })
    .add(ell(16, 6.8, 1.5), "ruby", { line: 1 })
    .map(
      8,
      10,
      {
        k: "ink 1",
        y: "lava 5",
        o: "lava 4",
        w: "bone 5",
        b: "bone 3",
        l: "mobTyrant 5",
        m: "mobTyrant 4",
        r: "lava 3",
        g: "gold 5",
        G: "gold 3",
      },
      `
      kkk..........kkk
      .kkkk..ll..kkkk.
      ..yyykkllkkyyy..
      ..oyyk.lm.kyyo..
      ...rr.lmmm.rr...
      .....kkmmkk.....
      ......g..G......
      .w.....gG.....w.
      .ww..........ww.
      .bwkkkkkkkkkkwb.
      ..wkwkwkkwkwkw..
      ...kkkooyokkk...
      ....kwkyokwk....
      .....kkkkkk.....`,
    );

/**
 * The values are the functions themselves, not their results, so loading this module paints
 * nothing.
 */
export const pictures: Drawings = {
  "Monsters/volcano/fire_elem.png": fireElemental,
  "Monsters/volcano/lava_golem.png": lavaGolem,
  "Monsters/volcano/black_dragon.png": blackDragon,
  "Monsters/volcano/phoenix.png": phoenix,
  "Monsters/volcano/magma_serpent.png": magmaSerpent,
  "Monsters/volcano/inferno_titan.png": infernoTitan,
  "Monsters/volcano/ash_demon.png": ashDemon,
  "Monsters/volcano/boss_volcano.png": infernalLord,
};
