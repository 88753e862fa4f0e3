/*
 * Builds eight monster pictures for the shadowlands as chained Pic calls and hands them out
 * through one table keyed by image path. Loading the module registers the colour ramps and fills
 * the table; a figure gets drawn when its function is called. Within a chain, shapes go on from
 * back to front, so moving a call changes what covers what. Large forms are laid down first with
 * add, then ln, px and map put in creases, glints and faces as small pixel patterns. The functions
 * share no state apart from the ramps, which they refer to by name.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";

// A ramp is a string of six hex colours parted by spaces, running from dark to light, so a higher
// tone number in the drawings means a lighter colour. The drawings quote these names as plain
// strings in add, px and map legends, so a rename has to reach those too. Other names used below,
// such as "ink", "bone" and "nether", are not registered by this call.
addRamps({
  mobShroud: "11162b 273150 414f74 647498 94a5bd c9d6dd",
  mobShade: "120a2c 2a1a5c 43308c 6450c0 9484e6 d0c8ff",
  mobRedWing: "2a0c24 5c1c30 94382c c8642c eea03c ffda78",
  mobBlackPlate: "0f0d1e 2a2a44 43466a 676c92 9da4bf e4ecf4",
  mobMare: "120e24 2a2346 453a68 685a8c 9a8cb4 d4c8da",
  mobMaw: "260a2a 541a48 86305c b8546c e08c84 ffcfb0",
  mobSoulFire: "0c3a3a 147060 28a878 60dc92 b4f8b4 f6ffe0",
  mobStrider: "0c1a2c 1a384c 2c5c6c 4c8a8e 84bcae cdeccd",
  mobSpawn: "1a0838 3c1470 6a24a8 9c44d8 d07cf4 fac4ff",
});

/**
 * The weapon goes on first so that the robe and hood overlap it. Its crescent blade is a blob with
 * an ellipse cut from its underside. The small map at 23,18 has to follow the shaft and the right
 * sleeve, because its finger rows cross columns 23 to 27, right over the shaft near x = 25. The
 * hood is filled with an ink oval before the face map at 11,10 puts the eyes into that dark. Dots
 * in a map have no legend entry and just hold the spacing.
 */
const wraith = () =>
  new Pic()
    .add(tube("26,30,2 24.5,4,2", false), "wood", { fn: (x) => (x < 25 ? 4 : 2) })
    .add(cut(blob("25.5,5.5 20,1.4 12,1.2 5,4 1.5,9.5 8,6.5 16,5.5 23,8"), ell(14, 12, 9, 6)), "steel", {
      // Lights the blade's upper edge and its tip: 12,2 passes y < 3 and 4,7 passes x < 6, so both
      // give 5, while 12,5 passes neither and gives 3.
      fn: (x, y) => (y < 3 || x < 6 ? 5 : 3),
    })
    .add(
      blob("10,14 21,14 25,19 24,25 25.5,30.5 21,28 18.5,30.5 16,27.5 13,30.5 11,27.5 7,30.5 8,24 6.5,19"),
      "mobShroud",
      { lift: -0.08 },
    )
    .ln(13, 20, 11, 27, null, -1)
    .ln(19, 21, 20, 27, null, -1)
    .ln(16, 22, 16, 27, null, -1)
    .add(tube("11,17,4.6 6,20.5,4.4 5,22,4.6", false), "mobShroud", { line: 1 })
    .add(tube("21,17,4.6 24,20,4.4", false), "mobShroud", { line: 1 })
    .map(2, 23, { w: "bone 5", b: "bone 3" }, "wwbb. w.b.b w.b..")
    .map(23, 18, { w: "bone 5", b: "bone 3", k: "ink 1" }, "kkkkk wwwbk kkkkk wwbbk kkkkk")
    .add(blob("16,3.5 20.5,5.5 23.5,10 23.5,15 21,18.5 16,20.5 11,18.5 8.5,15 8.5,10 11.5,5.5"), "mobShroud", {
      line: 2,
    })
    .add(blob("16,7 20,9 21,13 19.5,16.5 16,18.5 12.5,16.5 11,13 12,9"), "ink", { tone: 1, sh: 0 })
    .map(
      11,
      10,
      { v: "void 4", V: "void 5", d: "void 2", w: "white 5" },
      `
      v........v
      vVv....vVv
      .vwV..Vwv.
      ..vv..vv..
      ..........
      ...d..d...
      ...dd.d...`,
    );

/**
 * Most parts are mirrored about x = 16, but the horns and claw pixels are written out per side so
 * that the left can be a tone lighter than the right. Shape corners pair up to a sum of 32 (10.5
 * with 21.5), pixel columns to 31 (2 with 29), since a pixel covers the unit to the right of its
 * number. Keep those sums when moving one side. The two flat ellipses come first, so the figure
 * stands over its own pool of shadow.
 */
const shade = () =>
  new Pic()
    .add(ell(16, 28.5, 14, 2.3), "mobShade", { tone: 1 })
    .add(ell(14, 28, 9, 1.2), "mobShade", { tone: 2, sh: 0 })
    .add(mir(tube("12,20,4 4.5,18,3.4 3.5,10,3 5.5,6.5,2.6")), "mobShade", { lift: 0.02 })
    .px("mobShade", 4, "2,7 2,6 4,4 4,3 6,3 6,2 8,4 8,5 3,5")
    .px("mobShade", 3, "29,7 29,6 27,4 27,3 25,3 25,2 23,4 23,5 28,5")
    .add(blob("16,2.5 19,6 23,6.5 23.5,13 21,18 20.5,24 23,28 9,28 11.5,24 11,18 8.5,13 9,6.5 12.5,7"), "mobShade", {
      lift: -0.22,
      line: 1,
    })
    .add(poly("10.5,8 9.5,2.5 14,6"), "mobShade", { tone: 3 })
    .add(poly("21.5,8 22.5,2.5 18,6"), "mobShade", { tone: 2 })
    .map(
      9,
      7,
      { k: "ink 1", w: "white 5", c: "cyan 4", C: "cyan 3" },
      `
      .w..........w.
      .www......www.
      .wkww....wwkw.
      .cwww....wwwc.
      ..ccc....ccc..
      ..............
      .w..........w.
      .ww........ww.
      .kwkwkwwkwkwk.
      ..kwkwkkwkwk..
      ...kkwwwwkk...
      .....kkkk.....`,
    )
    .px("mobShade", 4, "5,26 26,25 7,24 25,23")
    .px("mobShade", 3, "13,21 12,23 13,24");

/**
 * Wings, wing bones, body, horns and head are stacked in that order, which hides the wing roots
 * behind the chest. The one map must stay last: it starts at 9,3 and its 25 rows reach y = 27, so
 * the flame that leaves the mouth at y = 17 runs down over the chest and belly. Its rows are 14
 * wide, covering columns 9 to 22, evenly about x = 16.
 */
const redDragon = () =>
  new Pic()
    .add(mir(poly("12,17 9,8 6,1.4 4.5,6 1.2,6.5 2.6,11.5 1.2,17 3.6,18 3.2,24 7,21.5 9,25 12,22")), "mobRedWing", {
      // The shape is symmetric but its light is not. The left wing is shaded along diagonals: 6,5
      // sums to 11 and gives 4, 6,12 gives 3, and 6,20 gives 2. The right wing goes by height
      // alone, so 26,5 gives 3, 26,12 gives 2 and 26,20 gives 1.
      fn: (x, y) => (x < 16 ? (x + y < 15 ? 4 : x + y < 23 ? 3 : 2) : y < 10 ? 3 : y < 17 ? 2 : 1),
    })
    .add(
      or(
        mir(tube("12,17,1.6 6.2,2.4,1.4", false)),
        mir(tube("11,18,1.2 2,7.5,1.2", false)),
        mir(tube("11,19,1.2 2.2,17,1.2", false)),
      ),
      "red",
      { tone: 3 },
    )
    .add(blob("11,18 21,18 24,24 23,29 9,29 8,24"), "red", { lift: -0.05 })
    .add(mir(tube("10,24,5 9,29,4.4", false)), "red", { line: 1 })
    .px("bone", 5, "7,30 9,30 11,30 20,30 22,30 24,30")
    .add(mir(poly("11.5,7 8,6 6.2,1.2 10,3.2 13,5")), "bone", { fn: (x, y) => (y < 4 ? 5 : x < 16 ? 4 : 3) })
    .add(mir(poly("9.5,10 5.8,9.5 7.5,13 9.5,14.5")), "red", { bevel: 3 })
    .add(blob("16,3 20,4 22.5,8 23,13 21,17 21.5,22 16,24.5 10.5,22 11,17 9,13 9.5,8 12,4"), "red", {
      line: 2,
    })
    .add(blob("16,9 18.5,11 20,14.5 19,16.5 13,16.5 12,14.5 13.5,11"), "red", { line: 1, lift: 0.12 })
    .map(
      9,
      3,
      {
        k: "ink 1",
        y: "gold 5",
        o: "gold 3",
        w: "bone 5",
        r: "red 1",
        f: "lava 5",
        F: "lava 4",
        g: "lava 3",
        h: "red 4",
        d: "red 1",
      },
      `
      ......hd......
      ......hd......
      .kk...hd...kk.
      .kkkk....kkkk.
      ..yykk..kkyy..
      ..oyk....kyo..
      ..............
      ..............
      ..............
      ....k....k....
      ....kk..kk....
      ..............
      ..w.w.ww.w.w..
      ..wkwkwwkwkw..
      ..kkkkffkkkk..
      ..rkFffffFkr..
      ..rwFffffFwr..
      ...wgFffFgw...
      ....gFffFg....
      .....FffF.....
      .....gFfFg....
      ....gFFfFg....
      ....gFffFFg...
      .....gFfFg....
      ......gFg.....`,
    );

/**
 * This figure is centred on x = 17, not 16, to leave room for the sword, so mir is given 17
 * throughout and the face map spans columns 10 to 23. The blade picks its tone from a list by
 * column: x = 3 reads index 2 and gives 5, the bright ridge, x = 6 gives 1, and a column outside
 * the list falls back to 2. The gauntlet at 4.4,23.2 follows the grip so that it closes around it.
 */
const shadowKnight = () =>
  new Pic()
    .add(mir(poly("12,14 5,16 4,29 7,27.5 9,30 12,27 17,29"), 17), "red", { fn: (x) => (x < 17 ? 3 : 2) })
    .add(mir(tube("13.8,25,5 13,29,5", false), 17), "mobBlackPlate", { lift: -0.05 })
    .add(blob("10,16 24,16 24.5,21 22,25 12,25 9.5,21"), "mobBlackPlate", { k: 0.8 })
    .ln(17, 18, 17, 22, null, -1)
    .add(mir(poly("17,22.5 9.5,23 9,28.5 13,27 17,29"), 17), "mobBlackPlate", { bevel: 3, line: 1 })
    .add(rect(10, 22, 14, 2), "gold", { fn: (x, y) => (y < 23 ? 4 : 2) - (x > 19 ? 1 : 0), line: 1 })
    .add(rect(15.5, 21.5, 3, 3), "ruby", { bevel: 4 })
    .add(tube("24.5,19,5 27,23,4.6", false), "mobBlackPlate", { line: 1 })
    .add(ell(27.2, 25, 2.5), "mobBlackPlate", { line: 1, lift: 0.1 })
    .add(tube("9.5,19,5 6,22.5,4.4", false), "mobBlackPlate", { line: 1 })
    .add(mir(blob("4,18 5.5,14 9.5,12.5 12.5,15 11.5,19 7.5,20.5"), 17), "mobBlackPlate", { line: 1, lift: 0.05 })
    .add(poly("28,15 30,9.5 25.5,12.5"), "mobBlackPlate", { tone: 3 })
    .add(poly("2,20 2,5 4,1.6 6,5 6,20"), "ruby", { fn: (x) => [2, 3, 5, 3, 2, 1][x - 1] ?? 2, line: 2 })
    .add(rect(1.2, 19, 6.6, 2), "gold", { fn: (x, y) => (y < 20 ? 4 : 2) - (x > 5 ? 1 : 0), line: 2 })
    .add(tube("4,21,2 4,27,2", false), "leather", { tone: 3 })
    .add(ell(4.4, 23.2, 2.7, 2.2), "mobBlackPlate", { line: 2, lift: 0.12 })
    .add(ell(4, 27.6, 1.5), "gold", { line: 1 })
    .add(mir(tube("12,8,3.4 8.5,6,2.8 9,1.8,1.4"), 17), "bone", { lift: -0.15 })
    .add(blob("17,2 21.5,3.5 24,8 23.5,14 20.5,18 17,20 13.5,18 10.5,14 10,8 12.5,3.5"), "mobBlackPlate", { line: 2 })
    .add(poly("16,1.2 18,1.2 18,10 17,11.5 16,10"), "mobBlackPlate", { fn: (x) => (x < 17 ? 5 : 2) })
    .map(
      10,
      8,
      { k: "ink 1", r: "red 3", o: "red 5", R: "red 4", d: "mobBlackPlate 1" },
      `
      kkk........kkk
      .kkkkk..kkkkk.
      .kRoRkkkkRoRk.
      ..kRRRkkRRRk..
      ...kkkkkkkk...
      .....dkkd.....
      ...d..kk..d...
      ...d.dkkd.d...
      ....d.kk.d....
      ....d.kk.d....`,
    );

/**
 * A side view facing left, so nothing is mirrored. The mane is tested from its outer edge inwards
 * and the first match wins: 28,10 gives 2, 24,12 gives 3, 21,10 gives 4 and 18,8 gives 5. The x -
 * y tests also darken the upper tips, so 21,6 gives 3 although its column alone would give 4. The
 * flame map at 6,25 comes after the body to lick over the legs; its letters f, F, g, h step from
 * tone 5 down to 2, with the palest at the bottom row.
 */
const nightmare = () =>
  new Pic()
    .add(
      poly(
        "13,6 15.5,1.3 17.5,4.6 21.5,1.8 21.6,6 26.4,4.6 24.8,9 29.6,9.4 27,13 30.6,16 27.4,18 30.4,22 27.4,23.5 29.6,28 25,30 18,28 15,14",
      ),
      "nether",
      { fn: (x, y) => (x > 26 || x - y > 17 ? 2 : x > 22 || x - y > 13 ? 3 : x > 19 ? 4 : 5) },
    )
    .ln(22, 9, 25, 12, null, -1)
    .ln(22, 15, 26, 18, null, -1)
    .ln(21, 20, 25, 23, null, -1)
    .add(blob("13,7 19,8 22.5,14 23.5,21 26,26 25,30.8 9,30.8 8,26 10,21 12.5,17"), "mobMare", { lift: -0.06 })
    .ln(19, 13, 20, 20, null, -1)
    .ln(16, 19, 14, 25, null, -1)
    .map(
      6,
      25,
      { f: "nether 5", F: "nether 4", g: "nether 3", h: "nether 2" },
      `
      ....h.....h......h..
      .h..gh...hg..h..hg..
      .gh.Fg.h.gFh.gh.gFh.
      hFghFFgghFFghFghFFgh
      gFFgfFFggFfFgFFgFfFg
      FfFFffFFFfffFfFFffFF`,
    )
    .add(poly("16,8 17.6,1.6 20,8"), "mobMare", { tone: 2 })
    .add(poly("12,8 13.2,1.3 17,7.5"), "mobMare", { bevel: 4, line: 1 })
    .add(
      blob("12,5.5 17,6.5 20,11 18.5,16.5 14,17.8 10.5,18.5 8.5,22 4.5,22.6 2,20.5 2.2,17 5,13.5 8.5,8.5"),
      "mobMare",
      { line: 2, lift: 0.06 },
    )
    .ln(17, 10, 17, 14, null, -1)
    .map(
      2,
      8,
      { k: "ink 1", f: "nether 5", F: "nether 4", g: "nether 3", w: "bone 5", d: "mobMare 1" },
      `
      .......kkk.....
      .......kkkkk...
      .......Fffkkk..
      ........Fffk...
      ........kkk....
      ...............
      ...............
      ...............
      ..kk...........
      .kFg...........
      ..k............
      ........kk.....
      ...kkkkkk......
      ..wkwkwk.......`,
    )
    .px("nether", 3, "1,15 2,13 1,12")
    .px("nether", 2, "3,11 2,10");

/**
 * The mouth is a nest of ovals, each needing the one before it: a light rim, an ink hole one unit
 * smaller that leaves the rim showing, then the glow. The map at 8,9 fills that hole with teeth
 * around a burning face, its 16 columns running from 8 to 23. Upper teeth use the lighter bone
 * tone and the bottom ones the darker. If the ovals move, this map and its origin must move with
 * them.
 */
const soulDevourer = () =>
  new Pic()
    .add(mir(tube("9,22,4.6 3.5,24,3.6 3,18,3 5,15,2")), "mobMaw")
    .add(mir(tube("11,25,4.4 7,29,3.2 3,28.5,2")), "mobMaw")
    .add(blob("16,1.5 22,3 26.5,9 27,17 24,25 20,29 12,29 8,25 5,17 5.5,9 10,3"), "mobMaw", { line: 1 })
    .add(mir(ell(11, 5.6, 2, 1.7)), "ink", { tone: 1, sh: 0 })
    .add(mir(ell(7.6, 8.2, 1.3, 1.3)), "ink", { tone: 1, sh: 0 })
    .px("gold", 5, "10,5 21,5 7,8 24,8")
    .px("gold", 4, "11,5 20,5 10,6 21,6")
    .add(ell(16, 17, 9, 9.3), "mobMaw", { tone: 4, line: 1 })
    .add(ell(16, 17.2, 8, 8.3), "ink", { tone: 1, sh: 0 })
    .add(ell(16, 18, 5, 5.4), "mobSoulFire", { tone: 1, sh: 0 })
    .map(
      8,
      9,
      {
        w: "bone 5",
        b: "bone 3",
        f: "mobSoulFire 5",
        F: "mobSoulFire 4",
        g: "mobSoulFire 3",
        h: "mobSoulFire 2",
        k: "ink 1",
      },
      `
      ...ww.ww.ww.....
      .w.ww.ww.ww.w...
      .ww.w.w..w.ww...
      ..ww...hh...w.ww
      ww...hgFFgh...ww
      .ww.hgFffFg..ww.
      ....hFfffffh....
      ww..gFkkfkkg..ww
      www.gFkkfkkg.www
      ....hFfffffg....
      .ww.hgFfkfFh.ww.
      ww...hFfkfg...ww
      .....hgFfFh.....
      ..b...hFFg...b..
      .bb.b..hg..b.bb.
      ..b.bb.bb.bb.b..
      ....bb.bb.bb....`,
    )
    .px("mobSoulFire", 4, "4,12 3,9 28,12 29,8")
    .px("mobSoulFire", 3, "4,13 3,10 28,13 29,9");

/**
 * Both pairs of long limbs are joined by or into one shape, so a single add call gives them one
 * set of options. They taper by the third number of each tube point, for instance from 2.8 at the
 * shoulder to 1.6 at the ground. The torso then covers where they meet. The rib lines must precede
 * the skull, whose chin reaches y = 20, the row of the first rib. The map sets one eye above two,
 * with the red tones inside ink sockets.
 */
const abyssWalker = () =>
  new Pic()
    .add(
      or(
        mir(tube("14,15,2.8 8,6,2.4 4.5,12,2 3,29.5,1.6", false)),
        mir(tube("14,18,2.8 9.5,14,2.4 8.5,21,2 9,29.5,1.4", false)),
      ),
      "mobStrider",
      { lift: 0.05 },
    )
    .add(blob("16,11 20.5,14 21,19 18.5,24 17,29.5 15,29.5 13.5,24 11,19 11.5,14"), "mobStrider", { line: 1 })
    .ln(14, 20, 18, 20, null, -1)
    .ln(14, 22, 18, 22, null, -1)
    .ln(15, 24, 17, 24, null, -1)
    .add(mir(tube("12.5,5,2 10,2.5,1.6 10.5,1.3,1", false)), "mobStrider", { tone: 3 })
    .add(blob("16,2 20.5,4 22,9 20.5,14 17.5,19 16,20 14.5,19 11.5,14 10,9 11.5,4"), "skull", { line: 2, lift: 0.05 })
    .map(
      10,
      4,
      { k: "ink 1", r: "red 3", o: "red 5", d: "skull 1", D: "skull 2" },
      `
      .....kk.....
      ....kokk....
      ....kork....
      .kk..kk..kk.
      .kokk..kkok.
      ..kork.krok.
      ...kk..kk...
      ............
      ...D.dd.D...
      ....d..d....
      ....d..d....
      .....dd.....`,
    )
    .px("mobStrider", 5, "8,5 23,5");

/**
 * The eye is four ovals sharing the centre 16,13, from the ink rim down to the slit pupil. The
 * iris is lit from the upper left: 12,12 sums to 24 and gives 4, the centre gives 3, and 18,15
 * gives 2. The brow has to follow them, as it dips to y = 11 in the middle and so covers the top
 * of the pupil, which starts near y = 9. The mouth map begins at y = 20, below the eye.
 */
const voidSpawn = () =>
  new Pic()
    .add(
      or(
        mir(tube("9,20,6 3.5,22,4.6 2.8,15,3 5,12,1.8")),
        mir(tube("11,24,5.6 7,28.6,3.8 2.4,27.5,2")),
        mir(tube("14,26,4.6 13,29.4,2.6", false)),
        mir(tube("9,11,5 4,8.5,3.8 2.6,3,2")),
        mir(tube("12,6,4.4 9.6,1.8,2", false)),
      ),
      "mobSpawn",
    )
    .px("nether", 4, "3,16 3,18 4,20 28,16 28,18 27,20 4,9 27,9 3,7 28,7 6,28 25,28 8,27 23,27")
    .add(blob("16,3.5 22,5 26,10 26.5,17 24,23 20,27 12,27 8,23 5.5,17 6,10 10,5"), "mobSpawn", { line: 2 })
    .add(poly("13.5,5.5 16,1.2 18.5,5.5 16,7.5"), "gold", { fn: (x) => (x < 16 ? 5 : 3), line: 1 })
    .add(ell(16, 13, 8, 6), "ink", { tone: 1, sh: 0 })
    .add(ell(16, 13, 7.2, 5.2), "white", { fn: (x, y) => (y < 10 ? 2 : x < 18 ? 4 : 3), sh: 0 })
    .add(ell(16, 13, 4.3, 4.6), "nether", { fn: (x, y) => (x + y < 27 ? 4 : x + y < 32 ? 3 : 2), sh: 0 })
    .add(ell(16, 13, 1.5, 4), "ink", { tone: 1, sh: 0 })
    .px("white", 5, "13,10 14,10 13,11")
    .add(mir(poly("5.5,6.5 16,11 16,7.5 8,4.5")), "mobSpawn", { fn: (x) => (x < 13 ? 4 : x < 19 ? 3 : 2), line: 2 })
    .px("nether", 2, "9,12 10,13 11,12 22,13 21,14 20,11")
    .map(
      7,
      20,
      { k: "ink 1", w: "bone 5", r: "nether 2", g: "gold 5" },
      `
      g....kkkkkkkk....g
      k..kkkwkkkkwkkk..k
      ..kkwkwkwwkwkwkk..
      ..kkwkkrrrrkkwkk..
      ..kwkkrrrrrrkkwk..
      ..kkkwkwkkwkwkkk..
      ..kk.wkkkkkkw.kk..`,
    );

/**
 * The values are the functions themselves, not finished pictures, so loading the module draws
 * nothing. The table must stay below the constants, because reading a const before its definition
 * throws. The key, not the function's name, is what importers see: voidSpawn is listed as
 * boss_shadow.png.
 */
export const pictures: Drawings = {
  "Monsters/shadowlands/wraith.png": wraith,
  "Monsters/shadowlands/shade.png": shade,
  "Monsters/shadowlands/red_dragon.png": redDragon,
  "Monsters/shadowlands/shadow_knight.png": shadowKnight,
  "Monsters/shadowlands/nightmare.png": nightmare,
  "Monsters/shadowlands/soul_devourer.png": soulDevourer,
  "Monsters/shadowlands/abyss_walker.png": abyssWalker,
  "Monsters/shadowlands/boss_shadow.png": voidSpawn,
};
