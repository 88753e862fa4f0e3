/*
 * Draws ten more monsters in code and exports them by image path, after registering the ramps they
 * use. A drawing function takes no input and returns the Pic it has built through one chain of
 * calls, so the pictures don't depend on each other or on call order. Inside a chain the order
 * does matter, since overlaps and hidden joints come from painting far parts before near ones.
 * Shapes are also combined here before painting: cut leaves rings and and clips a broken mask.
 * Pixel lists and character grids add the details last, at fixed canvas positions that don't
 * follow a moved shape.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { and, blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";

// Several ramps serve more than one figure, so a colour change spreads. mobRune is the glow in
// nine of the ten drawings, cursedArchivist being the exception, and mobIdol gilds five of them.
// mobJade, mobDrift, mobSpecter and mobRelic belong to one figure apiece and can be tuned alone.
// As drawings pick shades by number up to 5, a ramp needs its six entries in dark-to-light order.
addRamps({
  mobSandstone: "2a2030 5a4a50 8a7464 b8a07c dcc89c f8ecc8",
  mobRune: "06283c 0c5c74 18a0a8 4ce0cc a8fce0 ffffff",
  mobLinen: "2c2430 6c5c58 9c8a74 c8b898 ecdfc0 fffbea",
  mobJade: "0c2a2a 1c5048 2e7c60 54a878 94d098 dcf4c4",
  mobOldBronze: "2a1420 5c2c2c 945030 c4803c e8b45c fff0a8",
  mobDrift: "1c1c38 40406c 686a94 9898b8 c4c6d4 f0f2ee",
  mobScholar: "2a0c20 58183c 8c2c4c bc4c58 e08068 fcc498",
  mobIdol: "2c1828 6c3c34 a8703c d8a448 f4d878 fffbd0",
  mobSpecter: "103040 2c6c74 54a898 94d8b4 d4f8d0 ffffff",
  mobPit: "0e0820 22143c 3c2460 5c3c88 8c68b8 ccb0ec",
  mobRelic: "140c34 2c1c60 4a3094 6e4cc4 a084e8 dcd0ff",
});

/**
 * The shield is painted late because it stands in front of the body's left side, and its rune grid
 * at (3,16) must follow the shield's inner panel. The face grid is 18 rows tall from row 3:
 * forehead rune at the top, eyes from row 10, mouth from row 17. The blank rows between them are
 * needed to hold that spacing and to leave the brow and nose polygons visible.
 */
const stoneWarden = () =>
  new Pic()
    .add(mir(rect(9, 25, 6, 5.5)), "mobSandstone", { bevel: 2 })
    .add(poly("6,15 26,15 25,26 7,26"), "mobSandstone", { fn: (x) => (x < 10 ? 4 : x < 20 ? 3 : 2), line: 1 })
    .add(poly("22.6,14.6 29.6,14.6 30,21 23,21"), "mobSandstone", { bevel: 3, line: 2 })
    .add(poly("23.4,21.6 29.8,21.6 29,29.4 24,29.4"), "mobSandstone", { bevel: 3, line: 2 })
    .ln(26, 26, 26, 28, null, -2)
    .add(poly("9,5 11,1.6 21,1.6 23,5 23.6,17 21,22 11,22 8.4,17"), "mobSandstone", {
      // Rows 0 to 3 are lit as a top face, then the columns fade to the right: (15,2) gets 5,
      // while on row 12 x 9 gets 4, x 15 gets 3 and x 21 gets 2.
      fn: (x, y) => (y < 4 ? 5 : x < 11 ? 4 : x < 20 ? 3 : 2),
      line: 2,
    })
    .add(poly("8,7 24,7 23.6,10.4 8.4,10.4"), "mobSandstone", { fn: (x, y) => (y < 8 ? 5 : x < 18 ? 4 : 3) })
    .add(poly("14.4,9 17.6,9 19,16.6 13,16.6"), "mobSandstone", { fn: (x) => (x < 16 ? 5 : x < 17 ? 4 : 2), line: 1 })
    .map(
      9,
      3,
      { k: "ink 1", c: "mobRune 3", C: "mobRune 5", d: "mobSandstone 1", r: "mobRune 2" },
      `
      .....cCc......
      ....r.c.r.....
      ..............
      ..............
      ..............
      ..............
      ..............
      .kkkk....kkkk.
      .kcCk....kCck.
      ..kk......kk..
      ..............
      ..............
      ..............
      ..............
      ..kkkkkkkkkk..
      ..ddddddddd...
      ..............
      ....dd..dd....`,
    )
    .px("moss", 4, "21,2 22,3 20,1 22,4 23,15 23,16")
    .px("moss", 3, "21,3 23,6 22,5 23,17 25,15 26,15")
    .add(poly("1.4,12 10.6,12 11.6,14 11.6,26 6,30.6 1.2,26 1.2,14"), "mobSandstone", {
      // Just the rim of this shading survives, as the next polygon covers the middle. Pixel (2,20)
      // gets 5, (5,28) gets 4 and (10,20) gets 3. The inner panel reverses the light, 2 on the
      // left and 3 on the right, which makes it look sunken.
      fn: (x, y) => (x < 3 || y < 14 ? 5 : x < 7 ? 4 : 3),
      line: 2,
    })
    .add(poly("3,14.4 9.6,14.4 9.6,25 6.2,28.4 3,25"), "mobSandstone", { fn: (x) => (x < 6 ? 2 : 3), sh: 0 })
    .map(
      3,
      16,
      { c: "mobRune 3", C: "mobRune 5", r: "mobRune 2" },
      "..cc... .cCCc.. cC..Cc. c.CC.c. c.CC.c. cC..Cc. .cCCc.. ..cc... ..rr...",
    )
    .ln(10, 20, 8, 23, "mobSandstone", 1);

/**
 * The body starts at (18,23), inside the jar, and the jar is painted afterwards so the eel seems
 * to rise out of it. The handles are ellipses with a smaller ellipse cut out. The rune band is
 * wider than the jar and names mobOldBronze as the material it may land on, which trims it to the
 * jar. Its colour tests bit 2 of x + y, giving pairs of pixels: (10,24) sums to 34 and gets 4,
 * while (12,24) sums to 36 and gets 1.
 */
const tombEel = () =>
  new Pic()
    .add(tube("18,23,6 21,17,6 25.4,12.6,5.6 23.4,6,5.4 16,5,6"), "mobLinen", { lift: -0.05 })
    .ln(19, 21, 23, 22, null, -2)
    .ln(18, 17, 23, 19, null, -2)
    .ln(20, 14, 25, 16, null, -2)
    .ln(23, 12, 28, 12, null, -2)
    .ln(23, 9, 27, 7, null, -2)
    .ln(20, 3, 21, 8, null, -2)
    .add(poly("24,4.6 28,2.4 27,6.6 30.6,7 28,10"), "mobRune", { fn: (x, y) => (x + y < 33 ? 4 : 3) })
    .add(poly("28,12.4 30.8,14.6 27,17"), "mobRune", { tone: 3 })
    .add(poly("5,11.6 15,9 16.6,11.6 12,14.6 6.6,15.6"), "bone", { lift: -0.2, line: 1 })
    .add(poly("3,8 16,7 15,11.6 6,13.4"), "ink", { tone: 1, sh: 0 })
    .add(blob("1.4,7.6 4,4.2 9,2.4 14,1.6 19,4 19,8.4 15.4,10 9,9.2 3,10"), "mobLinen", { line: 1, lift: 0.05 })
    .ln(8, 3, 10, 9, null, -1)
    .ln(15, 2, 14, 9, null, -1)
    .map(
      1,
      4,
      { k: "ink 1", c: "mobRune 4", C: "mobRune 5", w: "bone 5", b: "bone 3" },
      `
      ........kkk..
      ........kkkk.
      ..k.....kCck.
      .........cc..
      .............
      ...w.w.w.w...
      ...w.w.w.w...
      .............
      .....w..w.w..
      .....ww.w....`,
    )
    .add(blob("11,20 21,20 25.6,24 23.4,29 20,30.8 12,30.8 8.6,29 6.4,24"), "mobOldBronze", { line: 2 })
    .add(mir(cut(ell(7.4, 22, 3.2, 3.8), ell(7.6, 22, 1.6, 2.2))), "mobOldBronze", { bevel: 4, line: 1 })
    .add(rect(11, 17.4, 10, 4), "mobOldBronze", { fn: (x) => (x < 14 ? 4 : x < 18 ? 3 : 2), line: 2 })
    .add(rect(9, 16, 14, 2.4), "mobOldBronze", { fn: (x, y) => (y > 16 ? 2 : x < 18 ? 5 : 4), line: 2 })
    .add(rect(5, 24, 22, 2), "mobRune", { on: 1, onMat: "mobOldBronze", fn: (x, y) => ((x + y) & 2 ? 4 : 1) })
    .ln(19, 21, 20, 23, "ink", 1);

/**
 * The mane is five mirrored discs joined with or, so it is shaded and outlined as one mass, and
 * the head then covers its inner part. The ten dark pixels mark the disc centres and must be moved
 * with them. Their mirror rule differs from that of shapes: a shape edge at x reflects to 32 - x,
 * but a pixel column reflects to 31 - x, so 7 pairs with 24 and 11 with 20.
 */
const ruinGuardian = () =>
  new Pic()
    .add(tube("24,27,4 28.6,24,3.4 28,18,3"), "mobJade", { line: 1 })
    .add(or(ell(28, 15.4, 2.6), ell(26.6, 18, 1.6)), "mobIdol", { line: 1 })
    .add(blob("9,16 23,16 25.4,22 24.6,28 7.4,28 6.6,22"), "mobJade")
    .add(mir(ell(8.4, 25.6, 3.8, 3.8)), "mobJade", { line: 1 })
    .add(mir(tube("12.6,20,5 12.4,28,4.6", false)), "mobJade", { line: 1 })
    .add(mir(ell(12, 29, 3.2, 1.8)), "mobJade", { line: 1, lift: 0.08 })
    .px("bone", 5, "10,30 12,30 14,30 17,30 19,30 21,30")
    .add(
      or(
        mir(ell(7, 6.4, 2.9)),
        mir(ell(5, 11, 2.9)),
        mir(ell(5.8, 15.6, 2.9)),
        mir(ell(9, 19.4, 2.7)),
        mir(ell(11.4, 3.8, 2.6)),
      ),
      "mobIdol",
      { line: 2, lift: 0.05 },
    )
    .px("mobIdol", 1, "7,6 5,11 6,15 9,20 11,4 24,6 26,11 25,15 22,20 20,4")
    .add(poly("13.4,20 18.6,20 18,23.4 16,25 14,23.4"), "mobIdol", { bevel: 3, line: 1 })
    .add(ell(16, 22, 1.6), "mobRune", { line: 1 })
    .add(blob("16,3.4 21,4.6 24,9 23.6,14.6 20.4,19.4 16,20.6 11.6,19.4 8.4,14.6 8,9 11,4.6"), "mobJade", { line: 2 })
    .add(blob("16,2.8 18,5 18.6,9 17.4,13 14.6,13 13.4,9 14,5"), "mobJade", { line: 1, lift: 0.12 })
    .map(
      8,
      6,
      {
        k: "ink 1",
        c: "mobRune 4",
        C: "mobRune 5",
        w: "bone 5",
        r: "red 2",
        g: "mobIdol 4",
        l: "mobJade 5",
        d: "mobJade 1",
      },
      `
      gg............gg
      .ggg........ggg.
      .kkkg......gkkk.
      ..kkkk....kkkk..
      ..cCCk....kCCc..
      ...ccc....ccc...
      ......d..d......
      .....kdddd......
      ......kkkk......
      ..k..........k..
      ..kkkkkkkkkkkk..
      ..kwwkwkkwkwwk..
      ..kwkrrrrrrkwk..
      ...kkwkrrkwkk...
      ....kkkkkkkk....`,
    );

/**
 * The ring and the glowing core are painted first, so the floating rocks hide parts of them and
 * the gaps between rocks show light. Those gaps are the point of the separate polygons; joining
 * the rocks would close them. The dark visor and eye sit in one grid from (8,4), and the loose
 * rune pixels at the end are placed over the finished rocks.
 */
const golemDrifter = () =>
  new Pic()
    .add(cut(ell(16, 17, 14.6, 5.4, -14), ell(16, 17, 13, 4, -14)), "mobRune", {
      // The band is what remains of a 14.6 by 5.4 ellipse after cutting a 13 by 4 one with the
      // same centre and tilt; changing one tilt alone would make its width uneven. Every third
      // pixel along a row is brighter: (10,20) sums to 30 and gets 4, (11,20) gets 3.
      fn: (x, y) => ((x + y) % 3 === 0 ? 4 : 3),
    })
    .add(ell(16, 19, 4.4), "mobRune", { tone: 3 })
    .add(ell(16, 19, 2.6), "mobRune", { tone: 5, sh: 0 })
    .add(poly("7,12.4 14,14.6 13,18.6 11,22 7.6,20"), "mobDrift", { fn: (x, y) => (x + y < 23 ? 4 : 3), line: 2 })
    .add(poly("25,12.4 18,14.6 19,18.6 21.4,22 24.6,19"), "mobDrift", { fn: (x) => (x < 21 ? 3 : 2), line: 2 })
    .add(poly("12.4,23.4 19.4,23.4 18,27 16,30.8 13.6,27.6"), "mobDrift", { fn: (x) => (x < 16 ? 4 : 2), line: 2 })
    .add(poly("8,24.4 11,25.4 10,28.4"), "mobDrift", { tone: 3 })
    .add(poly("21.4,25 24,23.6 23,27.4"), "mobDrift", { tone: 2 })
    .add(poly("1.3,17 4,14.6 8,17 8.4,22 6,25.4 2.4,24.6"), "mobDrift", {
      // The near fist uses the bright end of the range. Pixel (3,17) sums to 20 and gets 5, (3,22)
      // sums to 25 and gets 4, and (7,20) gets 3. The finger lines follow, as the fill would cover
      // them.
      fn: (x, y) => (x + y < 22 ? 5 : x < 6 ? 4 : 3),
      line: 2,
    })
    .ln(3, 22, 3, 24, null, -2)
    .ln(5, 22, 5, 24, null, -2)
    .add(poly("24,8.4 28,6.6 30.8,9.6 30,14.6 26,16 23.6,13"), "mobDrift", {
      // The far fist stays a step darker and tops out at 4: (26,8) sums to 34 and gets 4, (26,13)
      // gets 3 and (29,12) gets 2.
      fn: (x, y) => (x + y < 36 ? 4 : x < 28 ? 3 : 2),
      line: 2,
    })
    .ln(26, 7, 26, 10, null, -2)
    .ln(28, 7, 28, 10, null, -2)
    .add(poly("8.6,4 13,1.4 20,1.8 23.6,5 22.6,11 18,13.6 11.4,12.6 8,9"), "mobDrift", {
      // Shade 5 ends at row 3 because the black visor band of the grid below starts on row 4. The
      // lit cap then sits directly above the band. Lower down, x 11 gets 4, x 15 gets 3 and x 20
      // gets 2.
      fn: (x, y) => (y < 4 ? 5 : x < 12 ? 4 : x < 19 ? 3 : 2),
      line: 2,
    })
    .add(poly("19,1.4 22,0.9 21.6,3.6"), "moss", { tone: 4 })
    .map(
      8,
      4,
      { k: "ink 1", c: "mobRune 4", C: "mobRune 5", r: "mobRune 2", d: "mobDrift 1" },
      `
      .kkkkkkkkkkkkk.
      ..kkkkkkkkkkk..
      ..krcCCCCcrkk..
      ..kkrcCCcrkk...
      ...kkkkkkkk....
      ...............
      ....dd.dd.d....
      ......d..d.....`,
    )
    .px("mobRune", 4, "6,11 26,19 11,23 21,23 13,14 19,14 5,27 27,26")
    .px("mobRune", 5, "3,10 28,21");

/**
 * The spear shaft comes early so the gauntlet at (27,21.4) closes over it, and the shield comes
 * after the torso because it is held in front. The plume is painted before the helmet, which hides
 * its inner edge and leaves a crest around the top. The shield emblem is a 6 by 6 grid from
 * (4,19), putting its middle at (7,22), the centre of both shield ellipses; all three must move
 * together.
 */
const hollowSentinel = () =>
  new Pic()
    .add(tube("27.4,30.4,1.8 27.4,7,1.8", false), "wood", { fn: (x) => (x < 27 ? 4 : 2) })
    .add(poly("27.4,1.2 30,6 27.4,10 24.8,6"), "mobOldBronze", { fn: (x) => (x < 27 ? 5 : 3) })
    .add(poly("11,17 21,17 23,28 20,30 18,27.4 16,30.4 14,27.4 12,30 9,28"), "mobPit", { tone: 1 })
    .add(mir(tube("13,26,4.4 12.6,29.4,4", false)), "mobOldBronze", { lift: -0.1 })
    .add(blob("9,16 23,16 23.4,20 20.6,24.6 11.4,24.6 8.6,20"), "mobOldBronze", { k: 0.8 })
    .ln(16, 18, 16, 23, null, -1)
    .ln(12, 20, 15, 20, null, -1)
    .ln(17, 20, 20, 20, null, -1)
    .add(poly("10,23.6 22,23.6 23.4,28 8.6,28"), "mobScholar", {
      // Dark pleats fall at x 9, 12, 15, 18 and 21. That test comes first so a pleat shows in the
      // lit and the shaded half alike: x 14 gets 3, x 15 gets 1 and x 16 gets 2.
      fn: (x) => (x % 3 === 0 ? 1 : x < 15 ? 3 : 2),
      line: 1,
    })
    .add(tube("22.6,18,4.6 26.6,21,3.8", false), "mobOldBronze", { line: 1 })
    .add(ell(27, 21.4, 2.3), "mobOldBronze", { line: 2 })
    .add(ell(7, 22, 6, 6.4), "mobOldBronze", { fn: (x, y) => (x + y < 25 ? 5 : x + y < 30 ? 4 : 2), line: 2 })
    .add(ell(7, 22, 4.6, 5), "mobScholar", { fn: (x, y) => (x + y < 28 ? 3 : 2), sh: 0 })
    .map(4, 19, { g: "mobOldBronze 5", G: "mobOldBronze 4", k: "ink 1" }, "..gG.. ..gG.. gggGGG gGGGGG ..GG.. ..GG..")
    .add(blob("7,4 10,1.4 16,1.1 22,1.6 25,4.6 25.4,10 23.6,14 22.6,8 20,5 12,5 9.4,8"), "mobScholar", {
      // One pixel in five along a row is a dark strand, and the strand's place shifts from row to
      // row, giving a slanted texture. On row 3, x 11 gives 25 and shade 1, while x 10 gives 23
      // and falls through to the column shade 4.
      fn: (x, y) => ((x * 2 + y) % 5 === 0 ? 1 : x < 14 ? 4 : x < 20 ? 3 : 2),
    })
    .add(blob("16,3.4 20.6,5 22.8,10 22.4,17 19,20.4 16,18 13,20.4 9.6,17 9.2,10 11.4,5"), "mobOldBronze", { line: 2 })
    .map(
      10,
      9,
      { k: "ink 1", c: "mobRune 4", C: "mobRune 5", r: "mobRune 1", R: "mobRune 2", g: "mobOldBronze 5" },
      `
      ggg......ggg
      gkkkk..kkkkg
      .kCckk.kkcCk
      .kkcck.kcckk
      ..kkkk.kkkk.
      .....kk.....
      .....kk.....
      .....Rk.....
      ....kRRk....
      ....krRk....
      ....krrk....`,
    )
    .px("mobRune", 4, "11,8 23,6 15,21 17,22 9,16 24,13 22,4");

/**
 * The head and stole are centred on x 16.4, which is why mir is given 16.4 here; its default axis
 * would put the right-hand strip out of line with the hood. Bandage lines are drawn over the face
 * before the eyes, so the eyes stay clear of them. Sleeves precede the book, whose cover and pages
 * then hide the hands. The text and the rising glow share one grid, which must come after the
 * pages.
 */
const cursedArchivist = () =>
  new Pic()
    .add(blob("11,14 22,14 25.6,20 26.6,30.6 21,29 16.4,30.8 12,29 6,30.6 7,20"), "mobScholar", { lift: -0.06 })
    .ln(12, 19, 10, 27, null, -1)
    .ln(21, 19, 23, 27, null, -1)
    .add(poly("13.4,16 19.4,16 19,30 14,30"), "mobLinen", { fn: (x, y) => (y % 3 === 0 ? 1 : x < 16 ? 3 : 2), line: 1 })
    .add(mir(tube("11,8,2.4 11,23,2.6", false), 16.4), "mobIdol", { fn: (x) => (x < 16 ? 4 : 3), line: 1 })
    .add(blob("16.4,1.1 23,2.6 27,8 26.6,15 23,19 16.4,20 10,19 6.2,15 5.8,8 9.8,2.6"), "mobScholar", { line: 2 })
    .add(blob("16.4,2.6 21.6,4 24.6,8.6 23.8,15 16.4,19 9,15 8.2,8.6 11.2,4"), "ink", { tone: 1, sh: 0 })
    .add(blob("16.4,3.6 20.6,4.6 22.8,8.6 22,14 19.4,17.6 16.4,18.6 13.4,17.6 10.8,14 10,8.6 12.2,4.6"), "mobLinen", {
      line: 2,
      lift: -0.02,
    })
    .ln(10, 5, 15, 2, null, -2)
    .ln(10, 12, 16, 15, null, -1)
    .ln(18, 4, 22, 7, null, -2)
    .ln(16, 15, 22, 12, null, -1)
    .ln(12, 5, 20, 3, null, -1)
    .map(
      9,
      6,
      { k: "ink 1", g: "mobIdol 4", G: "mobIdol 5", c: "slime 4", C: "slime 5", b: "mobIdol 2" },
      `
      kkGGG...ggbkk.
      GkkkkGgGkkkkb.
      GkCCkg.gkCCkb.
      GkcCkg.gkcCkb.
      .gggg...bbbb..
      ......kk......
      ..............
      ...kkkkkkkk...
      ....kckkckk...`,
    )
    .add(tube("24,17,4.6 27,21,3.8 23.4,24,3.2"), "mobScholar", { line: 2 })
    .add(tube("9,17,4.6 5,21,3.8 8,24,3.2"), "mobScholar", { line: 2 })
    .add(poly("4,21.4 16,24.4 28.4,21.4 28.4,28 16,30.9 4,28"), "leather", { fn: (x) => (x < 16 ? 4 : 2), line: 2 })
    .add(poly("5,20 11,19.4 16,22.6 21.4,19.4 27.4,20 27.4,26.4 21,26 16,29 11,26 5,26.4"), "paper", {
      // The shades model an open book. The left page goes from 4 to 3 as it nears the spine, x 15
      // and 16 form the dark gutter at 2, and the right page starts again at 4 before dropping to
      // 3 from x 23. The gutter has to stay on the fold at x 16 in the polygon.
      fn: (x) => (x < 10 ? 4 : x < 15 ? 3 : x < 17 ? 2 : x < 23 ? 4 : 3),
      sh: 0,
    })
    .map(
      6,
      21,
      { t: "brown 3", c: "slime 3", C: "slime 4", r: "red 3" },
      `
      rttt...........ttt.
      ........C...c......
      .ttttt...C.c...ttt.
      ..........C........
      .ttttt...c.C...ttt.
      ........c...C......`,
    )
    .px("slime", 4, "4,12 27,10 3,7 29,14 5,16")
    .px("slime", 5, "4,11 27,9 29,5");

/**
 * The dragon faces left and sits, so wings and tail lie behind the body and the neck tube overlaps
 * the chest. The haunch and feet come later, with the orb in front of the forefoot. Jaw, dark
 * mouth, horn and skull follow in that order: the skull hides the horn's root and the top of the
 * mouth. The head grid starts at (2,6), which puts the teeth on rows 12 and 14, across the mouth
 * and jaw.
 */
const relicDragon = () =>
  new Pic()
    .add(poly("14,19 15.4,9 13,3.4 18,5.4 21,1.2 23.4,5.6 28.6,3.6 27.6,9 30.9,12 27.6,14.6 28,20 22,19"), "mobRune", {
      // The near part of the wing stays at 4 for x below 19, then the diagonal takes over: (22,8)
      // sums to 30 and gets 3, (26,12) sums to 38 and gets 2. The ribs drawn next end near the
      // wing's points, so the two need to be edited together.
      fn: (x, y) => (x < 19 ? 4 : x + y < 34 ? 3 : 2),
    })
    .ln(17, 18, 20, 2, "mobIdol", 4)
    .ln(19, 18, 28, 4, "mobIdol", 4)
    .ln(20, 18, 29, 12, "mobIdol", 3)
    .add(tube("22,26,5.6 27.4,26,4 29,21.6,2.6 26.6,19.6,1.4"), "mobIdol", { line: 1 })
    .add(blob("10,17 18,14.6 23.4,19 25,26 21,30 11,30 8,25"), "mobIdol", { line: 2 })
    .add(tube("12.6,9,6 15.4,14,6.6 13.4,20,7.6 13,25,7"), "mobIdol", { line: 2, lift: 0.04 })
    .add(poly("9.6,17 14,16.4 15,21 14,28.4 9.6,28.4 8.6,22"), "mobSandstone", {
      // Rows 18, 21, 24 and 27 are dark joints that split the belly into slabs. They are tested
      // first, so (10,18) gets 1, while (10,19) gets 4 and (13,19) gets 3.
      fn: (x, y) => (y % 3 === 0 ? 1 : x < 12 ? 4 : 3),
      line: 1,
    })
    .add(ell(21, 26, 4, 4.4), "mobIdol", { line: 2, lift: 0.06 })
    .add(ell(19.6, 29.6, 4, 1.6), "mobIdol", { line: 2 })
    .add(ell(9, 29.6, 3.6, 1.6), "mobIdol", { line: 2 })
    .px("bone", 5, "6,30 8,30 10,30 17,30 19,30 21,30")
    .add(ell(4.6, 26.4, 3.2), "mobRune", { line: 2, lift: 0.08 })
    .px("white", 5, "3,25 4,25 3,26")
    .add(poly("4.4,13.4 13,12 16,13 12,16.6 7,16.6"), "mobIdol", { lift: -0.15, line: 2 })
    .add(poly("4,11.6 14,10.6 13,14.4 7,15"), "ink", { tone: 1, sh: 0 })
    .add(tube("14.4,6,3 18.4,4.8,2.4 21.4,5.6,1.4"), "bone", { fn: (x, y) => (y < 5 ? 5 : x < 17 ? 4 : 2), line: 2 })
    .add(blob("1.6,9.6 3.6,6.8 8,6.6 11,4.2 14.6,4.8 17,8 16,12 13,13 9,12 3,12.2"), "mobIdol", { line: 2, lift: 0.06 })
    .map(
      2,
      6,
      { k: "ink 1", c: "mobRune 4", C: "mobRune 5", w: "bone 5" },
      `
      .....kkk......
      ......kkkkk...
      .k.....CCkk...
      .......cCk....
      ..............
      ..............
      ..w.w.w.w.....
      ..............
      .....w.w......`,
    )
    .px("mobRune", 5, "15,19 17,22 18,18 20,21");

/**
 * The mask is an oval intersected with a polygon whose right edge zigzags between x 16 and 19. The
 * polygon runs out to x 0 so the oval alone decides the left outline and just the crack is jagged.
 * The ghost's own head is painted first and shows to the right of the crack. The face grid
 * therefore has unlike eyes, one for the mask and a larger one for the bare side. The crown is a
 * separate grid on rows 1 to 5, its gap over the crack.
 */
const ruinSpecter = () =>
  new Pic()
    .add(
      blob("8,14 24,14 26.4,19 24,23 26.4,27 22,26 21,30.6 17.4,27 14,30.8 12.4,26.4 8,29 8.6,23.4 5.6,19"),
      "mobSpecter",
      { lift: -0.18 },
    )
    .ln(12, 19, 20, 25, null, -1)
    .ln(11, 22, 16, 27, null, -1)
    .ln(15, 18, 22, 22, null, 1)
    .add(tube("9,17,4 4,18,3 2.8,12.4,2.4"), "mobSpecter", { line: 1, lift: -0.1 })
    .add(tube("23,17,4 28,20,3 28.4,25,2.4"), "mobSpecter", { line: 1, lift: -0.15 })
    .px("mobSpecter", 5, "1,9 2,10 3,8 4,10 5,9 3,9")
    .px("mobSpecter", 4, "27,27 28,28 29,27 30,28")
    .add(blob("16,2.6 21,4.4 23.4,9 22.6,14.6 19,19 16,20.4 13,19 9.4,14.6 8.6,9 11,4.4"), "mobSpecter", {
      line: 2,
      lift: -0.1,
    })
    .add(
      and(
        blob("16,3.6 20.6,5 22.4,9.4 21.6,14.4 18.6,18 16,19.4 13.4,18 10.4,14.4 9.6,9.4 11.4,5"),
        poly("0,0 18,0 16.4,5 19,8 16.4,11 18.4,14 16,17 17,22 0,22"),
      ),
      "mobSandstone",
      { line: 2, lift: 0.08 },
    )
    .map(
      9,
      7,
      { k: "ink 1", c: "mobRune 5", C: "mobRune 4", d: "mobSandstone 1", g: "gold 4", s: "mobSpecter 1" },
      `
      ..dd..........
      .d.kkk...ss...
      ..kkkkk.skkks.
      ..kkckk.kkcCk.
      ...kkk..kcCck.
      ....g....kkk..
      ....g.........
      ....g.........
      ......kkk.....
      .....kkkkk....
      .....kkkkk....
      .....kkkkk....
      ......kkk.....`,
    )
    .map(
      6,
      1,
      { g: "gold 4", G: "gold 5", o: "gold 3", d: "gold 2" },
      `
      ...G..g......o.o....
      ..GGg.Gg.....oo.do..
      .Gg.gGgg.....oooddd.
      .ggggg.........ddd..
      ..gg............dd..`,
    );

/**
 * The layers go from stone arch to black opening to the creature inside, and then the limbs, which
 * are added last of these so they reach out over the stone. The claw pixels sit at the limbs' ends
 * and are listed for both sides by hand. The eyes and the mouth share one grid, 14 wide and 16
 * tall from (9,10), so moving the creature means moving that grid, the limbs and the claw pixels
 * too.
 */
const voidLurker = () =>
  new Pic()
    .add(or(rect(3.4, 11, 25.2, 19.4), ell(16, 12, 12.6, 10.6)), "mobSandstone", {
      // Mortar lines subtract 2 from the column shade, so they follow the light: on row 16, x 5
      // goes from 4 to 2 and x 26 from 2 to 0. They fall on rows 16, 21 and 26. Without the y > 11
      // test, rows 6 and 11 would be lined as well, crossing the curved top where slanted lines
      // mark the stones. The base shade must stay at 2 or more, or the result goes negative.
      fn: (x, y) => (x < 7 ? 4 : x < 24 ? 3 : 2) - (y > 11 && y % 5 === 1 ? 2 : 0),
    })
    .ln(9, 3, 11, 7, "mobSandstone", 1)
    .ln(22, 3, 20, 7, "mobSandstone", 1)
    .ln(4, 7, 8, 10, "mobSandstone", 1)
    .ln(27, 7, 23, 10, "mobSandstone", 1)
    .add(poly("13.6,1.2 18.4,1.2 17.4,6.4 14.6,6.4"), "mobIdol", { fn: (x) => (x < 16 ? 4 : 3), line: 1 })
    .px("mobRune", 4, "15,3 16,3 15,4 16,4")
    .add(or(rect(7.6, 13, 16.8, 18), ell(16, 13.4, 8.4, 7.4)), "ink", { tone: 1, sh: 0, line: 1 })
    .add(blob("16,9 20,11 22,16 21.6,24 23,30.6 9,30.6 10.4,24 10,16 12,11"), "mobPit", { lift: -0.28, sh: 0 })
    .add(mir(tube("10.4,21,3.4 6,18.4,3 3.4,21,2.4")), "mobPit", { line: 2, lift: 0.08 })
    .add(mir(tube("10.4,26,3.4 6.4,26,3 3.6,28.6,2.4")), "mobPit", { line: 2, lift: 0.04 })
    .px("bone", 5, "1,22 2,23 3,23 4,23 30,22 29,23 28,23 27,23 1,29 2,30 4,30 30,29 29,30 27,30")
    .map(
      9,
      10,
      {
        k: "ink 1",
        m: "void 4",
        M: "void 5",
        w: "white 5",
        v: "void 3",
        r: "nether 3",
        R: "nether 4",
        o: "nether 5",
      },
      `
      .....roRr.....
      ....roowRr....
      ..r..rwkr..r..
      .rwr..rr..rwr.
      .rkr......rkr.
      ..r..rr.rr..r.
      ....rwkrkwr...
      .....rr.rr....
      ..............
      .w..........w.
      .kwkwkwkwkwkw.
      ..kkkkkkkkkk..
      ..kkrrRRrrkk..
      ..kkkkkkkkkk..
      ..wkwkwkwkwk..
      ...w.w.w.w....`,
    )
    .px("moss", 4, "5,4 6,3 4,6 5,5 3,12 3,13")
    .px("moss", 3, "6,5 4,14 4,7 27,14 28,15 27,16");

/**
 * The halo lies behind everything, and the hood, painted after the robe and shoulders, covers its
 * lower middle. The golden mask is laid on the hood and the face grid from (10,3) on the mask, so
 * these three keep their order. The finger grids have blank rows to separate the fingers, and the
 * right hand uses bone 4 where the left uses 5, in line with light from the left. The gem, eyes
 * and teeth share the 15-row face grid.
 */
const relicWraith = () =>
  new Pic()
    .add(cut(ell(16, 10, 12.4, 9.4), ell(16, 10, 9.6, 7)), "mobIdol", {
      // Cutting a 9.6 by 7 ellipse from a 12.4 by 9.4 one leaves a ring thicker at the sides than
      // at the top. It is lit along the diagonal: (7,6) sums to 13 and gets 5, (24,3) sums to 27
      // and gets 4, and (26,10) sums to 36 and gets 3.
      fn: (x, y) => (x + y < 20 ? 5 : x + y < 28 ? 4 : 3),
    })
    .add(or(mir(poly("6,3.6 1.2,1.4 4,6.6")), mir(poly("3.4,9 0.9,11 3.8,13"))), "mobIdol", {
      // Two mirrored pairs are joined into one layer, so one callback shades four spikes. It tests
      // the canvas x, giving the left pair 4 and the reflected pair 3.
      fn: (x) => (x < 16 ? 4 : 3),
    })
    .add(
      blob(
        "10,14 22,14 28.6,18 30.4,24 29.4,30.8 25,28 21.4,30.8 18,28 16,30.8 13.4,28 10,30.8 7,28 2.4,30.8 1.6,24 3.6,18",
      ),
      "mobRelic",
      { lift: -0.08, line: 2 },
    )
    .ln(10, 20, 8, 27, null, -1)
    .ln(22, 20, 24, 27, null, -1)
    .ln(13, 22, 13, 27, null, -1)
    .ln(18, 22, 19, 27, null, -1)
    .add(mir(blob("1.6,19.6 4,15.4 9,14 13,17 11,20 6,21")), "mobIdol", { line: 2 })
    .px("mobRune", 4, "5,17 6,17 26,17 25,17")
    .add(mir(tube("7,21,4.4 5.4,25,4 8.6,26,3.4")), "mobRelic", { line: 2, lift: 0.06 })
    .map(8, 24, { w: "bone 5", b: "bone 3" }, "wwb. .... wwb. .... wb..")
    .map(20, 24, { w: "bone 4", b: "bone 3" }, ".wwb .... .wwb .... ..wb")
    .add(ell(16, 25, 3.8), "mobRune", { lift: 0.02, line: 2 })
    .px("white", 5, "14,23 15,23 14,24")
    .add(blob("16,2.4 21.4,4.4 24.4,9.4 24,15 21,19.4 16,22 11,19.4 8,15 7.6,9.4 10.6,4.4"), "mobRelic", {
      line: 2,
      lift: 0.02,
    })
    .add(blob("16,5 20,6.6 21.6,11 20.4,16 18,19.4 16,20.8 14,19.4 11.6,16 10.4,11 12,6.6"), "mobIdol", {
      line: 2,
      lift: 0.04,
    })
    .map(
      10,
      3,
      {
        k: "ink 1",
        c: "mobRune 4",
        C: "mobRune 5",
        w: "white 5",
        r: "ruby 3",
        R: "ruby 5",
        d: "mobIdol 1",
        D: "mobIdol 2",
        l: "mobIdol 5",
        t: "mobRune 3",
      },
      `
      .....Rr.....
      ....lRrD....
      ....lrrD....
      .....lD.....
      kk...lD...kk
      kkkk.lD.kkkk
      kkwCklDkCwkk
      .kCckkkkcCk.
      ..kkk.dkkk..
      ..t..kk..t..
      ..t......t..
      ..tkkkkkkt..
      ...klklkDk..
      ....klkDk...
      .....kkk....`,
    )
    .px("mobRune", 5, "3,24 28,23 12,29 19,29");

/**
 * The entries hold uncalled functions, so building this table draws nothing. Keys are matched as
 * full path strings and can differ from the function name, as with ruins_boss.png and relicWraith.
 * A new drawing can't be reached through this export until it has an entry here, and a repeated
 * key would replace the earlier one.
 */
export const pictures: Drawings = {
  "Monsters/ruins/stone_warden.png": stoneWarden,
  "Monsters/ruins/tomb_eel.png": tombEel,
  "Monsters/ruins/ruin_guardian.png": ruinGuardian,
  "Monsters/ruins/golem_drifter.png": golemDrifter,
  "Monsters/ruins/hollow_sentinel.png": hollowSentinel,
  "Monsters/ruins/cursed_archivist.png": cursedArchivist,
  "Monsters/ruins/relic_dragon.png": relicDragon,
  "Monsters/ruins/ruin_specter.png": ruinSpecter,
  "Monsters/ruins/void_lurker.png": voidLurker,
  "Monsters/ruins/ruins_boss.png": relicWraith,
};
