/*
 * Registers seven colour ramps, then defines one argument-free function per dungeon monster and
 * exports them in a table keyed by image path. Importing it runs only the ramp registration and
 * builds the table; a picture is drawn when its function is called. Each function starts a new Pic
 * and chains calls on it, working from back to front, so a later shape covers an earlier one and
 * the order of calls is part of the drawing. Faces and fine detail come from character grids
 * placed by left column and top row, with a legend mapping letters to a ramp name and shade
 * number.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";

// This must run before a drawing that names these ramps is called. Each string holds six hex
// colours from dark to light, and the drawings pick them with shade numbers 0 to 5, as in "mobSoul
// 0" and "mobSoul 5". Reordering a string therefore recolours the places that use it, and a
// renamed key must also change in the drawings.
addRamps({
  mobRot: "1c2230 3d4f4c 647a55 8fa268 bccb86 e8efba",
  mobBrain: "3d1028 84283a b8485a dc7c82 f5aea6 ffdccf",
  mobBlueDragon: "10163f 1f3280 2a5cbc 3f93e2 7fd0f6 d8fbff",
  mobBlueWing: "1a0f3c 35206e 5a3aa8 8660d6 b794f2 e6d8ff",
  mobImp: "300a24 6c1230 a8222f d8463a f28450 ffc987",
  mobSoul: "1c3a50 37808a 5cc0a8 9cecc4 dcffe6 ffffff",
  mobRoyal: "170d30 2f1a58 4d2a86 7444b4 a678dc dcc0ff",
});

/**
 * The sword and ribs go down first, then the arms, then the shield over the left arm, and the
 * skull last. The shield rim is a cut: an ellipse of radii 5.2 by 5.4 minus one of 4 by 4.2 leaves
 * a ring 1.2 wide, so both ellipses must keep the centre 6.5,24. The rib grid is 14 by 6 from
 * 9,17, covering x 9 to 22 and y 17 to 22. Dots have no legend entry and let the spine and arms
 * show.
 */
const skeleton = () =>
  new Pic()
    .add(poly("26,20 29,19.5 30,8 28.6,3.5 26.4,8"), "copper", { fn: (x, y) => (x > 27 ? 2 : y % 5 === 2 ? 3 : 4) })
    .add(tube("24,20,1.8 30,20,1.8", false), "iron", { bevel: 3 })
    .add(
      or(
        mir(tube("13.5,25,2.2 12.5,30,2.2", false)),
        mir(tube("12.5,30,1.8 10,30,1.8", false)),
        tube("16,17,2.4 16,25,2.4", false),
      ),
      "skull",
    )
    .add(blob("11,23.5 14,24.5 18,24.5 21,23.5 20.5,26.5 16,27.4 11.5,26.5"), "skull", { line: 1 })
    .map(
      9,
      17,
      { k: "ink 1", w: "skull 4", b: "skull 3", d: "skull 2" },
      `
      wwwwwbbbbbbddd
      kkkkkkwbkkkkkk
      .wwwwwwbbbbbd.
      .kkkkkwbkkkkk.
      ..wwwwwbbbbd..
      ..kkkkwbkkkk..`,
    )
    .add(tube("9,18,2.4 5.5,22,2.2 7,25,2.2"), "skull", { line: 1 })
    .add(tube("23,18,2.4 27,23.5,2.4 27,21,2.4", false), "skull", { line: 1 })
    .add(ell(6.5, 24, 5.2, 5.4), "wood", { fn: (x, y) => (x % 3 === 1 ? 1 : x + y < 29 ? 4 : 3), line: 1 })
    .add(cut(ell(6.5, 24, 5.2, 5.4), ell(6.5, 24, 4, 4.2)), "iron", { bevel: 3 })
    .add(ell(6.5, 24, 1.7), "iron", { line: 1 })
    .add(blob("11.5,13 20.5,13 20,17.5 18,18.8 14,18.8 12,17.5"), "skull", { lift: -0.15 })
    .add(blob("16,1.5 21.5,3 24.3,7.5 23.5,12 20.5,14.5 11.5,14.5 8.5,12 7.7,7.5 10.5,3"), "skull", { line: 1 })
    .map(
      9,
      7,
      { k: "ink 1", r: "red 4", R: "gold 5", w: "skull 5", b: "skull 3", d: "skull 1" },
      `
      .kk........kk.
      .kkkk....kkkk.
      .kRrkk..kkRrk.
      .krrk.kk.krrk.
      ..kk..kk..kk..
      ..............
      ...wkwkwkwb...
      ...kkkkkkkk...
      ...wkwkwkbk...`,
    )
    .ln(18, 2, 19, 5, "skull", 1)
    .px("skull", 1, "20,6 18,6");

/**
 * Each arm is a long mobRot tube followed by a shorter, wider brown one along its upper part, so
 * the sleeve hides the shoulder and leaves the forearm bare. Swapping a pair would lose the
 * sleeve. The mobBrain patch must follow the head, and its folds follow the patch because they
 * name no ramp of their own. The face grid starts at 9,7 and is deliberately uneven: the left eye
 * has whites, while the right is dark with a single red pixel at 18,9.
 */
const zombie = () =>
  new Pic()
    .add(tube("20,24,5 22,29,4", false), "blue", { lift: -0.25 })
    .add(tube("14,24,5 12,29,4", false), "blue", { lift: -0.1 })
    .add(or(ell(11, 29.5, 3.4, 1.5), ell(21.5, 29.5, 3.2, 1.5)), "mobRot", { line: 1 })
    .add(poly("11,15 24,15 25,22 23,26.5 21,24.5 18,27 15.5,24.5 13,26.5 11,22"), "brown", { k: 0.8, lift: 0.06 })
    .add(poly("15,17 20,17 19.5,23 16,22"), "mobRot", { tone: 2 })
    .ln(15, 18, 19, 18, "skull", 4)
    .ln(15, 20, 19, 20, "skull", 3)
    .ln(16, 22, 18, 22, "skull", 3)
    .add(tube("24,17,4.6 26.6,22,3.6 26,27,3"), "mobRot", { line: 1 })
    .add(tube("23.5,16.5,5.4 26,20,4.6", false), "brown", { line: 1, lift: -0.1 })
    .px("mobRot", 4, "25,28 27,28 25,29")
    .add(tube("12,18,5 7,20,3.6 3.5,18.5,3"), "mobRot", { line: 1 })
    .add(tube("13,17.5,6 10,19,5", false), "brown", { line: 1, lift: 0.08 })
    .px("mobRot", 4, "1,17 1,19 2,20 2,16")
    .add(blob("9,5 13,1.8 19,1.5 23.5,4.5 25,10 23,15.5 19.5,19 14,19.5 10,16.5 8,11"), "mobRot", { line: 1 })
    .add(blob("16,1.3 20,1.5 24,4.4 24.4,8 21,7 18,5"), "mobBrain", { line: 1 })
    .ln(19, 3, 20, 4, null, -2)
    .ln(21, 5, 23, 5, null, -2)
    .ln(9, 5, 12, 3, "hair", 2)
    .ln(8, 8, 9, 5, "hair", 2)
    .px("hair", 2, "10,5 13,2 14,2 11,3 8,9")
    .map(
      9,
      7,
      { k: "ink 1", w: "white 5", W: "white 3", r: "red 3", d: "mobRot 1", b: "bone 4", g: "mobRot 2" },
      `
      ..kkk...kkk...
      .kwwwk.kkkkk..
      .kwkwk.kkrkk..
      .kwwWk..kkkd..
      ..kkk.dd.dd...
      ......dd......
      .gg...........
      ...kkkkkkkk...
      ...bkkbkkbkk..
      ....kkkkkkkk..
      .....bkkbkk...`,
    );

/**
 * The wing comes first so that the body and neck overlap its root. The neck is one tube whose
 * third numbers shrink from 9 to 6, tapering it towards the head, and the glass belly strip
 * follows a similar path. The mouth is layered as lower jaw, ink gap, then upper head, with teeth
 * last; upper teeth sit at odd x on y 11 and lower ones at even x on y 13, so they interlock. The
 * eye grid is written on one line, with spaces separating its four rows.
 */
const blueDragon = () =>
  new Pic()
    .add(poly("13,20 11.5,9 6,1.6 5.5,5.5 1.3,5.5 3.4,10.5 1.3,14.5 4,16.5 3,21.5 9,21"), "mobBlueWing", {
      // Shade falls in diagonal bands away from the upper left. At 5,6 the sum is 11 and gives 4,
      // at 10,9 it is 19 and gives 3, and at 10,15 it is 25 and gives 2. Sums of exactly 16 and 22
      // fall into the darker band.
      fn: (x, y) => (x + y < 16 ? 4 : x + y < 22 ? 3 : 2),
    })
    .ln(11, 15, 6, 3, "mobBlueDragon", 5)
    .ln(10, 17, 2, 6, "mobBlueDragon", 4)
    .ln(9, 19, 2, 14, "mobBlueDragon", 4)
    .add(tube("20,27.5,5 27,27.5,4 29,23,3 26,20.5,2 24.5,22.5,1.4"), "mobBlueDragon")
    .add(blob("6,24 10,19 17,19 22,23.5 22,28 17,30 10,30 6,28"), "mobBlueDragon")
    .add(tube("13,25,9 11.5,18,7.5 14.5,12,6.4 19,8,6"), "mobBlueDragon", { line: 1 })
    .add(tube("16.5,26,5 15.2,19,4.2 18,13.5,3.2"), "glass", { lift: 0.05, sh: 0 })
    .ln(14, 16, 18, 17, null, -1)
    .ln(13, 19, 17, 19, null, -1)
    .ln(13, 22, 18, 22, null, -1)
    .ln(13, 25, 19, 25, null, -1)
    .add(poly("13,13 8.6,12.5 11.5,16.5"), "mobBlueWing", { tone: 4 })
    .add(poly("11,18 7,18.5 10.5,21.5"), "mobBlueWing", { tone: 4 })
    .add(tube("8,27,5 12,29.3,3", false), "mobBlueDragon", { line: 1 })
    .add(tube("19,25,4.6 21,29.3,3", false), "mobBlueDragon", { line: 1 })
    .px("white", 5, "11,30 13,30 21,30 23,30")
    .add(poly("17,11 28,12.5 27,15 20,15.5 16.5,13.5"), "mobBlueDragon", { lift: -0.1 })
    .add(poly("18,10 29,10 27.5,13 20,13.5"), "ink", { tone: 1, sh: 0 })
    .map(
      8,
      1,
      { Y: "topaz 5", y: "topaz 4", o: "topaz 3", d: "topaz 1" },
      `
      YYy.....
      .YYyyo..
      .dYyyooo
      ..dyyooo
      ...dddoo`,
    )
    .add(poly("14.5,9 9.6,9 13,12.5"), "topaz", { bevel: 3 })
    .add(blob("13.5,7 16,2.5 20.5,2.5 23.5,5.5 29,7 30.3,9.5 28,11 20,11.5 15.5,12"), "mobBlueDragon", { line: 1 })
    .px("white", 5, "21,11 23,11 25,11 27,11 24,13 26,13")
    .map(18, 4, { k: "ink 1", y: "topaz 5", o: "topaz 4" }, "..kk kkk. kyk. .oo.")
    .px("ink", 1, "28,8")
    .px("topaz", 5, "29,14 28,15 29,16 28,17 30,17 29,18")
    .px("topaz", 4, "25,17 24,18 25,19");

/**
 * Only the arms are mirrored; the body is a single lopsided outline whose tail sweeps right. The
 * face grid covers x 10 to 21 and y 6 to 18. The chain grid starts at 5,18 and its last row puts
 * links at x 13 to 15 on y 26. The ball is centred at 13.5,27.2 with radius 3.3, so its top
 * reaches about y 24 and hides the end of the chain. Move the two together, and keep the ball
 * last.
 */
const ghost = () =>
  new Pic()
    .add(mir(tube("10,16,6 5,12,4.6 3.5,7,3.4")), "ghost", { lift: -0.15 })
    .add(
      blob(
        "16,1.5 22,4 24.5,10 24,17 24,22 22,26 24.5,28.5 28.5,27 27,30.4 21,30.6 15,29 10.5,25 8.5,20 8,16 7.5,10 10,4",
      ),
      "ghost",
      {
        lift: -0.2,
      },
    )
    .ln(12, 21, 16, 27, null, -1)
    .ln(20, 22, 20, 28, null, -1)
    .map(
      10,
      6,
      { k: "ink 1", b: "blue 1", c: "cyan 4", d: "ghost 1" },
      `
      ..kk....kk..
      kkk......kkk
      kkkk....kkkk
      kcckk..kkcck
      kcckk..kkcck
      .kkk....kkk.
      .ddd....ddd.
      ..d.kkkk.d..
      ..d.kkkk.d..
      ...kkbbkkd..
      ...kbbbbk...
      ...kkbbkk...
      ....kkkk....`,
    )
    .map(
      5,
      18,
      { k: "dark 0", m: "dark 2", l: "dark 4" },
      `
      lm..................
      mkmm..............ml
      .mkklm.........mlkkm
      ...mmkkmm..mlkkmm...
      .....mmkkmlkkmm.....
      ........mkkmm.......
      ........mkm.........
      ........lkm.........
      ........mkm.........`,
    )
    .add(ell(13.5, 27.2, 3.3), "dark", { line: 1, lift: -0.12 });

/**
 * The red lining is inset from the dark cape, so a dark border stays visible around it; widening
 * the lining to the cape's points would remove that edge. Collar and ears precede the head so
 * their inner ends are tucked under it. The grid runs from 9,1 to 22,17 and carries both hair and
 * face. Its keys r and b are the same red, but b is used just for the drop at 18,17, directly
 * below the right fang, so either can be recoloured alone.
 */
const vampire = () =>
  new Pic()
    .add(mir(poly("16,12 8,9 2.2,1.6 1.2,10 1.2,22 4,19.6 5.5,25.5 8.5,23 10,29.5 13,27 16,30.8")), "hair", {
      // The cape is mirrored, yet the shade depends on the final x, so the two halves differ: x 15
      // gives 3 and x 16 gives 2, as if lit from the left.
      fn: (x) => (x < 16 ? 3 : 2),
    })
    .add(mir(poly("16,13 9,11.5 3.4,5.5 2.6,18.6 4.6,16.6 6.4,22.4 9,20 11,26 16,27")), "red", {
      // Two steps add up here: the side picks 3 or 2, and anything below y 19 loses one. So 10,10
      // gives 3, 10,22 gives 2 and 20,22 gives 1. The result stays within 1 to 3; row 19 itself is
      // not darkened.
      fn: (x, y) => (x < 16 ? 3 : 2) + (y > 19 ? -1 : 0),
      sh: 0,
    })
    .ln(11, 14, 3, 9, null, -1)
    .ln(11, 16, 5, 17, null, -1)
    .ln(20, 14, 28, 9, null, -1)
    .ln(20, 16, 26, 17, null, -1)
    .add(mir(tube("14,25,3.6 13.5,29.4,3.4", false)), "hair", { lift: 0.05 })
    .add(poly("11,18 21,18 20,26 12,26"), "hair", { fn: (x) => (x < 14 ? 4 : 3), line: 2 })
    .add(poly("14,18 18,18 16.6,25 15.4,25"), "white", { fn: (x) => (x < 16 ? 5 : 3) })
    .add(mir(tube("11,20,3.2 6.5,20.5,3 5,15.5,2.2")), "hair", { line: 2, lift: 0.12 })
    .add(mir(ell(5, 14, 1.9)), "pale", { line: 2 })
    .px("pale", 4, "3,11 5,11 26,11 28,11 4,12 27,12")
    .add(mir(poly("15.5,21 9,18 8.4,11.5 11,14")), "red", { bevel: 4, line: 2 })
    .add(mir(poly("10.5,10.5 7.6,5.5 9.4,13")), "pale", { tone: 3, line: 1 })
    .add(blob("16,2 20.5,3.5 22.5,8 21.5,13 19,17 16,19 13,17 10.5,13 9.5,8 11.5,3.5"), "pale", {
      k: 0.85,
      line: 2,
      lift: 0.05,
    })
    .map(
      9,
      1,
      {
        k: "ink 1",
        h: "hair 2",
        H: "hair 3",
        L: "hair 4",
        r: "red 3",
        y: "gold 5",
        s: "pale 2",
        w: "white 5",
        m: "red 1",
        b: "red 3",
      },
      `
      ....LLHHHh....
      ..LLLLHHHhhh..
      .LLLHHHHHhhhh.
      .LH..HHHh..hh.
      LH....Hh....hh
      LH....hh....hh
      H............h
      H.kk......kk.h
      ...kkk..kkk...
      ...yrk..kry...
      ...sss..sss...
      ......ss......
      ..............
      ....kmmmmk....
      ....wkmmkw....
      ....w....w....
      .........b....`,
    )
    .add(ell(16, 20.6, 1.8), "ruby", { line: 1 });

/**
 * The wing struts reuse the wing polygon's upper corners, near 11,18 then 6,7 then 1.3,7.5, so a
 * change to the wing outline needs the same change in the tube. Horns and ears start inside the
 * head outline and are drawn before it, which hides their roots. The 14 by 12 face grid covers x 9
 * to 22 and y 7 to 18, staying within the head's extent of y 3.5 to 19.5.
 */
const demon = () =>
  new Pic()
    .add(mir(poly("11,18 6,7 1.3,7.5 3,12 1.3,16 4,17.5 3.4,22 7,20.5 9,23")), "wing", {
      // Each side needs its own test. On the right, x is at least 16 and y at least 7, so x + y
      // could never drop below 18; height is used there instead. On the left 6,9 gives 3 and 5,15
      // gives 2, while on the right 26,9 gives 2 and 27,15 gives 1.
      fn: (x, y) => (x < 16 ? (x + y < 18 ? 3 : 2) : y < 14 ? 2 : 1),
    })
    .add(mir(tube("11,18,1.6 6,7.5,1.6 1.8,8,1", false)), "mobImp", { tone: 3 })
    .add(tube("20,25,2.6 26,28.5,2 29,25,1.6"), "mobImp")
    .add(poly("28.9,20 30.8,25 27,24.6"), "mobImp", { tone: 4 })
    .add(mir(tube("13,23,5.6 11,26.5,3.8 13,29,3")), "brown", { lift: 0.1 })
    .add(mir(rect(10.5, 28.5, 4.5, 2.2)), "dark", { bevel: 2 })
    .add(blob("9.5,16 16,15 22.5,16 22,21 19.5,25 12.5,25 10,21"), "mobImp", { k: 0.85 })
    .ln(16, 18, 16, 24, null, -1)
    .ln(12, 20, 20, 20, null, -1)
    .add(mir(tube("9.5,17.5,5 6,21.5,3.8 6,25,3.4")), "mobImp", { line: 1 })
    .px("bone", 5, "4,27 6,27 8,26 24,27 26,27 27,26")
    .add(mir(tube("11,7,4 6.5,6.5,3.6 5.5,2.2,1.8")), "bone", { lift: -0.05 })
    .ln(8, 5, 8, 9, null, -1)
    .ln(24, 5, 24, 9, null, -1)
    .add(mir(poly("10,10 5.8,11 9.5,14.5")), "mobImp", { bevel: 3 })
    .add(blob("16,3.5 20.5,4.5 23,9 22,14 19,18 16,19.5 13,18 10,14 9,9 11.5,4.5"), "mobImp", { line: 1 })
    .map(
      9,
      7,
      { k: "ink 1", y: "gold 5", o: "gold 4", w: "bone 5", l: "mobImp 5", d: "mobImp 1" },
      `
      .kk........kk.
      .kkkk....kkkk.
      ..yykk..kkyy..
      ..oyyk..kyyo..
      ......ll......
      .....kllk.....
      ..k........k..
      ..kkkkkkkkkk..
      ...wkwkkwkw...
      ....kwkkwk....
      .....kkkk.....
      ......dd......`,
    );

/**
 * The crown overlaps the top of the skull, and the gem overlaps the crown, so those three must
 * stay in this order. Legends belong to their own grid: e, g and G mean different mobSoul shades
 * in the face and in the flame. The hands are mirrored but the flame is not, so just the left hand
 * holds one. That grid spans x 1 to 9 and y 15 to 25 and comes last, because its lower rows
 * overlap the hand, whose top is at y 23.4.
 */
const lichKing = () =>
  new Pic()
    .add(mir(poly("12,20 1.2,19 1.2,30.8 16,30.8")), "mobRoyal", {
      // Dark folds fall on x 5, 10 and 15 at the left and 16, 21 and 26 at the right. The
      // remainders differ because a pixel x mirrors to 31 - x: 5 pairs with 26 and 10 with 21.
      // Using the same remainder on both sides would make the folds uneven.
      fn: (x) => (x < 16 ? (x % 5 === 0 ? 1 : 3) : x % 5 === 1 ? 1 : 2),
    })
    .add(mir(blob("1.2,21 3,16.5 8,15 13,18 11,22 5,23.5")), "dark", { line: 1, lift: 0.1 })
    .add(mir(poly("3,17.5 2.6,11.5 7,16")), "gold", { fn: (x) => (x < 16 ? 4 : 3) })
    .ln(2, 21, 10, 22, "gold", 4)
    .ln(21, 22, 29, 21, "gold", 3)
    .add(poly("11,20 21,20 23,30.8 9,30.8"), "mobRoyal", { fn: (x) => (x < 14 ? 3 : 2), line: 1 })
    .add(mir(poly("11,19 13,19 15.2,30.8 12.4,30.8")), "gold", { fn: (x) => (x < 16 ? 4 : 3) })
    .add(mir(poly("16,23 8,17.5 7,8.5 11.5,13")), "mobRoyal", { bevel: 3, line: 1 })
    .add(mir(tube("7,8.8,1.4 8,17.5,1.4 15.5,22.5,1.4", false)), "gold", { fn: (x) => (x < 16 ? 4 : 3) })
    .add(blob("12,15 20,15 19.5,20 17.5,21.5 14.5,21.5 12.5,20"), "skull", { lift: -0.1 })
    .add(blob("16,5 21,6.5 23,11 22,15 19.5,17 12.5,17 10,15 9,11 11,6.5"), "skull", { line: 2, lift: 0.1 })
    .add(poly("9,9.5 7.2,2.5 11,5 13,1.2 16,3.5 19,1.2 21,5 24.8,2.5 23,9.5 16,8"), "gold", {
      // The band below y 6 has two shades and the points above it have three. For example 10,4
      // gives 4, but 10,8 gives 3; 23,4 and 20,8 both give 2. The brightest shade is thus kept for
      // the left points.
      fn: (x, y) => (y > 6 ? (x < 18 ? 3 : 2) : x < 13 ? 4 : x < 21 ? 3 : 2),
      line: 1,
    })
    .add(poly("16,3.6 17.8,6 16,8.6 14.2,6"), "mobSoul", { fn: (x) => (x < 16 ? 5 : 3), line: 1 })
    .map(
      10,
      10,
      { k: "ink 1", g: "mobSoul 3", G: "mobSoul 5", w: "skull 5", b: "skull 3", e: "mobSoul 2" },
      `
      kk........kk
      kkkkk..kkkkk
      kgGGk..kGGgk
      kegGk..kGgek
      .kkk.kk.kkk.
      .....kk.....
      ............
      ..wkwkwkwb..
      ..kkkkkkkk..
      ..wkwkwkbk..`,
    )
    .px("mobSoul", 3, "9,11 8,9 22,11 23,9")
    .add(mir(ell(4.4, 26, 3, 2.6)), "skull", { line: 1 })
    .ln(3, 26, 3, 28, null, -2)
    .ln(5, 26, 5, 28, null, -2)
    .ln(26, 26, 26, 28, null, -2)
    .ln(28, 26, 28, 28, null, -2)
    .map(
      1,
      15,
      { e: "mobSoul 0", g: "mobSoul 2", G: "mobSoul 3", w: "mobSoul 5" },
      `
      ...e.....
      ..ege....
      ..eGge.e.
      .egGge.ge
      .egGGgege
      egGwGggge
      egGwwGGge
      gGwwwwGge
      gGwwwwGge
      .gGwwGge.
      ..gGGge..`,
    );

/**
 * The values are the functions themselves, not finished pictures, so nothing is painted here. The
 * drawings are not exported by name and can be reached just through this table. It has to stay
 * below them, since reading a const before its definition throws when the module loads. Keys need
 * not resemble function names: boss_dungeon.png is drawn by lichKing.
 */
export const pictures: Drawings = {
  "Monsters/dungeon/skeleton.png": skeleton,
  "Monsters/dungeon/zombie.png": zombie,
  "Monsters/dungeon/blue_dragon.png": blueDragon,
  "Monsters/dungeon/ghost.png": ghost,
  "Monsters/dungeon/vampire.png": vampire,
  "Monsters/dungeon/demon.png": demon,
  "Monsters/dungeon/boss_dungeon.png": lichKing,
};
