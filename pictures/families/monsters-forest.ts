/*
 * Paints the forest monsters as chains of shapes, lines, single pixels and letter grids, and
 * exports the painting functions under their image paths. Ramp registration happens once on
 * import, and the functions later refer to those ramps by name. No state passes from one drawing
 * to another apart from the registered ramps, because each call builds its own Pic. Within a chain
 * the order matters: far limbs and wings come first, then bodies, then heads, with eyes, teeth and
 * drips near the end. Most shading is left to the painter, and a small function of x and y takes
 * over where a surface needs its own bands or stripes.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";

// Each ramp holds six colours, dark first, so shade 0 is the deepest and 5 the lightest;
// "mobGreenDragon 0" is 0c2a2c and "mobWolf 5" is dcd8c6. The names are plain strings repeated in
// the drawings below, so a rename has to be made in both places. Inserting a colour at the front
// of a ramp would shift the existing shade numbers by one.
addRamps({
  mobSpider: "150f20 2e2038 4d3350 755067 a67d86 d8b5ad",
  mobWolf: "1a1626 37344a 57566c 7d7f8c a9aaa8 dcd8c6",
  mobOrc: "1b2220 36453a 566a49 7f9455 adbd6f dce3a2",
  mobTroll: "10232e 1c4450 2d6a6c 4f9483 84bd98 c6e4b8",
  mobDrakeling: "381026 7e2c2c b9532a e68a33 fabd52 ffeb9c",
  mobGreenDragon: "0c2a2c 135046 1f7c4a 45ab49 92d352 e4f590",
  mobGreenWing: "2a1a20 54301f 8a5224 bf8030 e6b34a fbe08c",
  mobElder: "1c1f2b 363f49 55625f 7c8a73 a9b38c dce0bb",
});

/**
 * Three leg tubes are mirrored and merged with or, so the six legs are shaded as one shape; the
 * front pair is added later to lie over the abdomen, making eight. The red mark covers x 12 to 19
 * and y 4 to 10, clear of the front body part that starts at y 14. The face grid runs from 9,16
 * down to y 30, past the mouthparts, so that the fangs can hang below them. Its single slime pixel
 * lands at 18,30, right under the right fang.
 */
const spider = () =>
  new Pic()
    .add(
      or(
        mir(tube("11,19,2.6 6,8,2.4 3,4.5,2 1.8,12,1.4")),
        mir(tube("11,20,2.6 5,14,2.4 2.6,13.5,2 2,21,1.4")),
        mir(tube("11,22,2.6 6,18.5,2.4 3.6,21,2 2.8,28.5,1.4")),
      ),
      "mobSpider",
      { lift: 0.05 },
    )
    .add(blob("16,1.5 22.5,4 25,10 22.5,16 16,19 9.5,16 7,10 9.5,4"), "mobSpider", { lift: -0.05 })
    .map(
      12,
      4,
      { r: "red 4", R: "red 3", d: "red 2" },
      `
      rrr..RRd
      .rrRRRd.
      ..rRRd..
      ...Rd...
      ..rRRd..
      .rRRRdd.
      .rRRddd.`,
    )
    .add(mir(tube("12,23,3 8,24,2.6 7.5,29.5,1.6")), "mobSpider", { line: 1 })
    .add(blob("16,14 21,16 23.5,21 21,26 16,28 11,26 8.5,21 11,16"), "mobSpider", { line: 2, lift: -0.22 })
    .add(mir(blob("12,24 15.5,24 15.5,27.5 13.5,28 11.8,27")), "mobSpider", { line: 1 })
    .map(
      9,
      16,
      { k: "ink 1", r: "red 3", R: "red 2", y: "gold 5", w: "bone 5", g: "slime 4" },
      `
      ....rr..rr....
      .kk.rR..Rr.kk.
      .kkk......kkk.
      ..krrk..krrk..
      r.ryrrkkrryr.r
      ..rrrrkkrrrr..
      ...rr....rr...
      ..............
      ..............
      ....kk..kk....
      ...kkk..kkk...
      ...ww....ww...
      ...ww....ww...
      ....w....w....
      .........g....`,
    );

/**
 * The far legs are drawn before the body with a lift of -0.35, while the near legs come after it
 * with no lift, which separates the two pairs in depth. The open mouth depends on order too: lower
 * jaw, ink gap, then the muzzle over both. The last grid starts at 1,10 and puts the eye, nose,
 * teeth and tongue in one 15 by 11 block, so shifting its origin moves them together. Teeth occupy
 * y 18 to 20, across the ink gap.
 */
const wolf = () =>
  new Pic()
    .add(blob("23.5,14.5 25.5,9.5 26.5,4.5 29.5,2.5 30.4,8 29.5,13 26.5,17"), "mobWolf", { lift: 0.05 })
    .add(or(tube("16,21,4.6 17.5,29,3", false), tube("27,20,5 26,24,3.4 27.5,29,3", false)), "mobWolf", { lift: -0.35 })
    .add(
      poly("7,12 8.5,6.5 11,8 13,3.5 15.5,6.5 18,4.5 19,8.5 22,8 23.5,11 26,13 26.5,18 25,22 20,21 16,24 10,24 7,19"),
      "mobWolf",
      { k: 0.95 },
    )
    .add(tube("22.8,18,7 22.5,23,3.8 24,29,3.2"), "mobWolf", { line: 1 })
    .add(tube("12.5,19,7 12,25,4 11.5,29,3.4"), "mobWolf", { line: 1 })
    .add(or(ell(10.8, 29.4, 2.6, 1.5), ell(23.2, 29.4, 2.6, 1.5)), "mobWolf", { line: 1 })
    .px("bone", 5, "8,30 10,30 21,30 23,30")
    .add(poly("10,10 12,2 15,5.5 15.5,11"), "mobWolf", { line: 1 })
    .add(blob("5,18 13,17 14,20.5 10,23 5.5,22.6 3.5,21"), "mobWolf", { line: 1, lift: -0.15 })
    .add(poly("2.5,17 14,16.5 12,20 5,21 3,20"), "ink", { tone: 1, sh: 0 })
    .add(poly("1.3,14.2 3,12.6 7,11.5 9,7.5 13.5,8 17.5,12 16,16 18,18 14.5,19 12,17 8,18 1.8,17.8"), "mobWolf", {
      line: 1,
      lift: 0.06,
    })
    .add(poly("8.6,9.5 9.6,1.5 13.5,7.5 12.5,10.5"), "mobWolf", { line: 1 })
    .ln(10, 5, 11, 8, "tongue", 2)
    .map(
      1,
      10,
      { k: "ink 1", y: "gold 5", o: "gold 3", w: "bone 5", n: "ink 3", p: "tongue 3", l: "mobWolf 5" },
      `
      .......kk......
      ........kkk....
      ........yyk....
      .......koy.....
      kk.............
      kk.............
      ...............
      ...............
      .w.w..w........
      .w..w.w..w.....
      ...wpppw.......`,
    );

/**
 * The body is centred on x 17, leaving room for the axe at the left, so the mir calls here pass 17
 * as a second argument. The head outline agrees, running from 9 to 25, and so does the 14-wide
 * face grid starting at 10. Moving the body means changing these together. The hands are placed
 * one by one at different heights, and the left one is drawn after the shaft so that it appears to
 * grip it.
 */
const orc = () =>
  new Pic()
    .add(tube("4,30,2 5,8,2", false), "wood", { fn: (x) => (x < 4 ? 4 : 2) })
    .add(cut(blob("5,2.5 8,1.5 10.5,6 9,12.5 5,12"), ell(3, 7, 2.2, 3)), "steel", {
      // The test for x above 8 comes first, so the outer edge of the blade is brightest at any
      // height: 9,6 gives 5. Elsewhere a diagonal divides the face, with 6,4 summing to 10 for
      // shade 4 and 7,8 summing to 15 for shade 3.
      fn: (x, y) => (x > 8 ? 5 : x + y < 12 ? 4 : 3),
    })
    .add(cut(blob("5,3 2.5,2.5 1.2,6.5 2,11 5,12"), ell(6, 7, 1, 3)), "steel", { fn: (x) => (x < 2 ? 5 : 3) })
    .add(mir(tube("13,25,6 12,29,5", false), 17), "brown", { lift: -0.05 })
    .add(blob("10,16 24,16 26,21 23,27 11,27 8,21"), "mobOrc", { k: 0.8 })
    .add(poly("9,22 25,22 26,28 22,27 17,30 12,27 8,28"), "leather", { fn: (x) => (x < 14 ? 3 : 2), line: 1 })
    .add(rect(9, 21.5, 16, 2), "iron", { fn: (x) => (x % 3 === 0 ? 2 : 4) })
    .add(tube("11,15,2 24,23,2", false), "leather", { fn: (_, y) => (y < 19 ? 4 : 3), on: 1 })
    .add(mir(tube("9,18,6 5.5,23,5", false), 17), "mobOrc", { line: 1 })
    .add(ell(4.8, 23.5, 2.7), "mobOrc", { line: 1 })
    .add(ell(28, 25, 2.6), "mobOrc", { line: 1 })
    .add(mir(blob("5,18.5 5.5,13.5 10,12 13,16 10,19"), 17), "iron", { line: 1, lift: -0.03 })
    .add(mir(poly("5,14 4.6,9.5 8,13"), 17), "bone", { fn: (x) => (x < 17 ? 4 : 3) })
    .add(mir(poly("10.5,8 6.5,6.5 8,11.5 11,13"), 17), "mobOrc")
    .add(blob("17,3.5 22,6 23.5,11 25,15.5 22,20.5 17,21.5 12,20.5 9,15.5 10.5,11 12,6"), "mobOrc", { line: 1 })
    .add(poly("13,8 14,4.4 15,5.4 16,1.2 17.4,4 19.6,1.6 19.6,5 22,4 21,8 17,9.6"), "red", {
      // Three upright bands shade the crest from left to right: x 13 to 15 gives 4, 16 to 18 gives
      // 3, and 19 onward gives 2. Height plays no part, so the spikes get their form from the
      // polygon points alone.
      fn: (x) => (x < 16 ? 4 : x < 19 ? 3 : 2),
      line: 2,
    })
    .map(
      10,
      9,
      {
        k: "ink 1",
        r: "red 4",
        R: "red 5",
        w: "bone 5",
        b: "bone 3",
        l: "mobOrc 5",
        d: "mobOrc 1",
        m: "mobOrc 4",
        s: "red 2",
      },
      `
      ..kkk....kkk..
      ..kkkkkkkkkk..
      ...rRk.lkRr...
      ...dd.ll.dd...
      ..ss..dd..ss..
      ......kk......
      ..w........w..
      ..wkkkkkkkkw..
      ..wwkwkkwkww..
      ..bbmmmmmmbb..`,
    );

/**
 * The club goes down first so that the right hand, added much later, closes over it. The head is
 * centred near x 12 while the legs mirror around 17, which gives the forward stoop. The nose has
 * to follow the face grid: the mouth row at y 20 runs from x 6 to 16, and the nose, reaching down
 * to y 22.3, covers its middle. The nostrils at 10,20 and 13,20 come last, or the nose would hide
 * them.
 */
const troll = () =>
  new Pic()
    .add(tube("26,29,5.6 27.8,20,4.4 27.5,12,2.6"), "bark", { lift: 0.05 })
    .px("bone", 5, "24,27 29,26 27,29")
    .add(mir(tube("14.5,24,6 13.5,29,4.6", false), 17), "mobTroll", { lift: -0.15 })
    .add(or(ell(12, 29.5, 3.6, 1.5), ell(20.5, 29.5, 3.6, 1.5)), "mobTroll", { line: 1 })
    .add(blob("9,12 13,6 20,3 26,8 26.5,16 23,25 15,26.5 10,24"), "mobTroll")
    .add(poly("11,23 23.5,22.5 23.5,28 20.5,26 18,29 15.5,26.5 12,28.5"), "leather", {
      // The cloth has two flat tones split at x 16, so 14,25 gives 3 and 20,25 gives 2. Its ragged
      // hem comes from the polygon, whose lower points alternate between about y 26 and y 29, and
      // not from this function.
      fn: (x) => (x < 16 ? 3 : 2),
      line: 1,
    })
    .add(blob("12,7 15,2.5 21,1.5 26.5,5.5 29,13 26.5,12 25.5,16 23,13 21,17 19,12 15,12"), "moss", { line: 1 })
    .add(tube("25,14,4.6 28,19,3.8 26.5,23,3.6"), "mobTroll", { line: 1 })
    .add(ell(26.6, 23.6, 2.8, 2.4), "mobTroll", { line: 1 })
    .ln(26, 23, 29, 23, null, -1)
    .add(tube("7,19,5 4.5,24,4.2 4.5,27,4.4"), "mobTroll", { line: 1 })
    .add(ell(4.5, 28, 3, 2.2), "mobTroll", { line: 1 })
    .px("bone", 4, "3,30 5,30 7,30")
    .add(or(poly("17,11 23,7.5 21.5,13.5 18,15"), poly("6,11 1.5,6.5 2,12.5 5,15")), "mobTroll", { line: 1 })
    .add(blob("12,6 17,8 19,13 19,19 16.5,23.5 12,25 7.5,23.5 5,19 5,13 7,8"), "mobTroll", { line: 1, lift: 0.03 })
    .add(blob("4.5,13 5,7.5 9,4 15,4 19,7.5 19.6,14 18,11.5 15.5,9 12,10.5 8.5,9 6.5,11"), "moss", {
      lift: 0.05,
      line: 1,
    })
    .map(
      5,
      11,
      { k: "ink 1", y: "gold 5", o: "gold 3", w: "bone 5", b: "bone 3", d: "mobTroll 1" },
      `
      .kkk.....kkk..
      ..kkkk.kkkk...
      ..yyk...kyy...
      ..oy.....yo...
      ..............
      ..............
      ..............
      .k.........k..
      .kk.......kk..
      .kkkkkkkkkkk..
      ..kwkkkkkwk...
      ...w.....w....`,
    )
    .add(blob("10.6,12 13.2,12 14,16 15,19.5 12,22.3 9,19.5 10,16"), "mobTroll", { line: 1, lift: 0.16 })
    .px("mobTroll", 1, "10,20 13,20");

/**
 * Apart from the tail, the figure is symmetric: paired parts go through mir, and the centred
 * outlines are written with matching points on both sides of x 16. Wings, horns and ears are drawn
 * before the head, which covers their roots. The snout then goes over the head, and the face grid
 * over the snout, since nostrils at 14,14 and 17,14 and the mouth at y 16 to 18 lie on it. The
 * grid is 16 wide from x 8, which keeps it centred.
 */
const youngDragon = () =>
  new Pic()
    .add(mir(poly("11,18 1.5,10 1.5,16 3.8,16.5 3.4,20 6.5,20 8,23")), "red", {
      // Thin dark diagonals cross the wings, leaning opposite ways because the left tests x + y
      // and the right x - y. At 5,15 the sum 20 gives 2, while 5,14 gives 4; at 26,16 the
      // difference 10 gives 1, while 26,15 gives 3. A negative multiple of 5 would still match,
      // since JavaScript treats -0 as equal to 0.
      fn: (x, y) => (x < 16 ? ((x + y) % 5 === 0 ? 2 : 4) : (x - y) % 5 === 0 ? 1 : 3),
    })
    .add(mir(tube("11,18,1.6 1.8,10,1.6", false)), "mobDrakeling", { tone: 4 })
    .add(tube("20,27,5 26,28.5,3.6 29,25,2.4 27.5,22,1.6"), "mobDrakeling")
    .add(poly("27.5,23 25,21 27.6,18 30,21.5"), "red", { bevel: 3 })
    .add(blob("10.5,18 21.5,18 23.5,24 21,29 11,29 8.5,24"), "mobDrakeling")
    .add(blob("13,18 19,18 20,24 18.5,29 13.5,29 12,24"), "belly", { lift: 0.1 })
    .ln(13, 22, 19, 22, null, -1)
    .ln(13, 25, 19, 25, null, -1)
    .add(mir(ell(10.5, 26.5, 3.2, 3)), "mobDrakeling", { line: 1 })
    .add(mir(ell(10, 29.3, 3.2, 1.6)), "mobDrakeling", { line: 1 })
    .px("bone", 5, "7,30 9,30 11,30 20,30 22,30 24,30")
    .add(mir(tube("11,20,3 13,23.5,2.6", false)), "mobDrakeling", { line: 1 })
    .add(mir(poly("9.5,6 6,1.5 12.5,3.5")), "bone", { fn: (x, y) => (y < 4 ? 5 : x < 16 ? 4 : 3) })
    .add(mir(poly("7.5,9 2,7 4,12 8,14")), "red", { bevel: 3 })
    .add(blob("16,2.5 22,4 25.5,9 25,14 21.5,18.5 16,20 10.5,18.5 7,14 6.5,9 10,4"), "mobDrakeling", { line: 1 })
    .add(poly("14.5,2 16,0.9 17.5,2 17,6 15,6"), "red", { tone: 3 })
    .add(blob("16,11.5 20,13 21.5,16 19,19 16,19.8 13,19 10.5,16 12,13"), "mobDrakeling", { line: 1, lift: 0.1 })
    .map(
      8,
      7,
      { k: "ink 1", g: "slime 4", G: "slime 5", w: "white 5", b: "bone 5", d: "mobDrakeling 1", f: "gold 5" },
      `
      kkk..........kkk
      .kkkk......kkkk.
      .wGkgk....kgkGw.
      .GGkgk....kgkGG.
      ..Gkg......gkG..
      ................
      ................
      ......k..k......
      ................
      ....k......k....
      ....kkkkkkkk....
      ....wk.kk.kw....`,
    );

/**
 * The dragon faces left, so the wing and tail at the right are painted first. Neck and haunch are
 * merged with or, which avoids a seam where the tube meets the ellipse. The jaw, ink gap and upper
 * head must keep that order for the mouth to look open, and the teeth follow because they cross
 * its edges: upper ones on y 12 at odd x, lower ones on y 14 at even x. The horn and ear are laid
 * over the back of the head.
 */
const greenDragon = () =>
  new Pic()
    .add(poly("18,19 19,9 22.5,1.6 25,5 30.6,4.5 28.8,9 30.8,14 28,15 28.6,20 24,20"), "mobGreenWing", {
      // One diagonal splits the wing into two tones: 20,8 sums to 28 and gives 3, while 26,12 sums
      // to 38 and gives 2. A sum of exactly 31 counts as dark. The wing ribs are separate lines
      // drawn over this fill.
      fn: (x, y) => (x + y < 31 ? 3 : 2),
    })
    .ln(19, 16, 22, 2, "mobGreenDragon", 5)
    .ln(20, 17, 30, 5, "mobGreenDragon", 4)
    .ln(22, 18, 30, 14, "mobGreenDragon", 3)
    .add(tube("22,27.5,6 28,27.6,3.8 29.4,23,2.4"), "mobGreenDragon")
    .add(poly("29,17 30.8,23.4 27,23"), "mobGreenWing", { tone: 4 })
    .add(or(tube("14,10,8 18,16,8.5 18,22,10"), ell(18, 23.5, 7.5, 6.5)), "mobGreenDragon")
    .add(blob("10.5,15 15,16 15.5,22 16.5,29 13,29.5 9.5,26 8.7,20"), "belly", { lift: 0.2 })
    .ln(8, 19, 16, 19, null, -1)
    .ln(8, 22, 16, 22, null, -1)
    .ln(8, 25, 16, 25, null, -1)
    .add(ell(21.3, 25.3, 4.8, 4.8), "mobGreenDragon", { line: 1 })
    .add(tube("15.5,29.2,3 21,29.2,3", false), "mobGreenDragon", { line: 1 })
    .px("bone", 5, "13,30 15,30")
    .add(tube("19,18.5,4.4 17.5,22.3,3.2 13.5,23,2.6"), "mobGreenDragon", { line: 1 })
    .px("bone", 5, "11,22 11,24")
    .add(poly("4,12 15,11 15,15 9,17 5,15.5"), "mobGreenDragon", { lift: -0.2 })
    .add(poly("4,11 13,11 10,14 4.5,14"), "ink", { tone: 1, sh: 0 })
    .add(blob("1.5,9.5 3.5,6.3 8,6.5 11,3 16,4 18,8 16.5,12.5 12,12 3,12"), "mobGreenDragon", { line: 1 })
    .add(poly("13,6 15,4 21,1.5 18,6 16,8"), "bone", { fn: (x, y) => (y < 4 ? 5 : x < 16 ? 4 : 3), line: 1 })
    .add(poly("15,9 21,8.5 17,12"), "mobGreenWing", { bevel: 4, line: 1 })
    .px("bone", 5, "3,12 5,12 7,12 9,12 6,14 8,14")
    .map(8, 6, { k: "ink 1", r: "red 4", y: "gold 5" }, "kk... .ykk. .rk..")
    .px("mobGreenDragon", 0, "3,8")
    .px("slime", 5, "2,15 3,17")
    .px("slime", 3, "2,16 2,18");

/**
 * Three tubes per side are merged into one pair of branching antlers, placed first so the head
 * covers their base. The beard precedes the face grid because the mouth rows, y 15 to 17, lie on
 * top of it. The finger lines at x 4 and 6 are repeated by hand at 27 and 25, the mirrored
 * columns, so moving a fist means moving its lines too. The two red-capped growths are separate
 * grids, at 24,4 and 3,5, and differ in size on purpose of their own patterns, not through mir.
 */
const mossGiant = () =>
  new Pic()
    .add(
      or(
        mir(tube("12,6,2.6 7,4.5,2.2 4.5,1.8,1.4")),
        mir(tube("8,4.8,2 9.5,1.6,1.2", false)),
        mir(tube("6.5,4.4,2 2.6,5.6,1.2", false)),
      ),
      "bark",
      { lift: 0.12 },
    )
    .add(mir(tube("12,24,7.5 11.5,28.5,7.5", false)), "mobElder", { lift: -0.1 })
    .add(blob("8,9 24,9 25,16 22,25 16,26 10,25 7,16"), "mobElder")
    .add(poly("9,22 23,22 22,28 19,26.5 16,30 13,27 10,28.5"), "moss", {
      // Every third column is dark, and that test comes before the left and right split, so x 9
      // gives 1 although it is below 15. Between the strands, x 10 gives 3 and x 16 gives 2. The
      // stripes run the full height of the moss.
      fn: (x) => (x % 3 === 0 ? 1 : x < 15 ? 3 : 2),
    })
    .add(mir(tube("6,13,8 4.8,19,6.5 5,24,7.4")), "mobElder", { line: 1, lift: 0.05 })
    .add(mir(blob("1.3,22 5,20 9,22.5 9.2,27 5,30 1.3,27")), "mobElder", { line: 1, lift: 0.06 })
    .ln(4, 27, 4, 29, null, -2)
    .ln(6, 27, 6, 29, null, -2)
    .ln(25, 27, 25, 29, null, -2)
    .ln(27, 27, 27, 29, null, -2)
    .add(mir(blob("1.2,12.5 4,7 10,6.5 12,10 10.5,14 9,12.5 7,17.5 5.5,14 3.5,17 2.3,14")), "moss", { lift: 0.06 })
    .add(blob("16,4 21.5,6.5 22.5,12 21,17 16,19 11,17 9.5,12 10.5,6.5"), "mobElder", { line: 2, lift: 0.1 })
    .add(blob("9.5,11 9.5,6.5 13,3 16,2.4 19,3 22.5,6.5 22.5,11 20.5,8 18,9.5 16,7.5 14,9.5 11.5,8"), "moss", {
      lift: 0.06,
    })
    .add(poly("10.5,15 14,16.5 18,16.5 21.5,15 22,20 19.5,22 18,26 16,23 14.5,27 13,22.5 10.5,21"), "moss", {
      // The base shade drops from 4 to 2 across the beard, and every third column loses one more
      // below y 18, so strands appear just in the lower part. At 12,17 the result is 4, at 12,20
      // it is 3, and at 18,20 it is 1. The subtraction cannot go below 1, because the base is at
      // least 2.
      fn: (x, y) => (x < 13 ? 4 : x < 18 ? 3 : 2) - (x % 3 === 0 && y > 18 ? 1 : 0),
      line: 1,
    })
    .map(
      10,
      9,
      { k: "ink 1", y: "gold 5", o: "gold 4", w: "bone 5", l: "mobElder 5", m: "mobElder 4", d: "mobElder 1" },
      `
      .kkk....kkk.
      .kkkkllkkkk.
      .kyyklmkyyk.
      ..oyklmkyo..
      ....lmmd....
      .....dd.....
      ..w.kkkk.w..
      ..wkkkkkkw..
      ...kwkkwk...`,
    )
    .map(24, 4, { r: "red 3", R: "red 4", w: "white 5", b: "bone 4", d: "red 2" }, ".RRr. RwrrwR rrrrdd ..bb.. ..b...")
    .map(3, 5, { r: "red 3", R: "red 5", w: "white 5", b: "bone 4" }, ".Rr. Rwrr .b.. .b..")
    .px("slime", 5, "3,20 4,21 4,22 27,20 28,21 27,22");

/**
 * Adding a monster takes two steps: define its function above, then list it here, because the
 * functions are not exported themselves. The dungeon table has the same export name, so a module
 * importing both must rename at least one. The paths are the lookup keys, which makes a spelling
 * change in one a change for whoever looks it up; boss_forest.png, for instance, leads to
 * mossGiant.
 */
export const pictures: Drawings = {
  "Monsters/forest/spider.png": spider,
  "Monsters/forest/wolf.png": wolf,
  "Monsters/forest/orc.png": orc,
  "Monsters/forest/troll.png": troll,
  "Monsters/forest/young_dragon.png": youngDragon,
  "Monsters/forest/green_dragon.png": greenDragon,
  "Monsters/forest/boss_forest.png": mossGiant,
};
