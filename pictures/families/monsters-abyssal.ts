/*
 * Draws thirteen sea monsters, each with a function that returns a new Pic, and exports the
 * functions keyed by image path. A figure is one long chain: shapes are added from back to front,
 * each filled from a named ramp, and character maps and single pixels supply the finer details.
 * Later steps cover earlier ones, so the order of a chain is part of the drawing. The functions
 * share no state beyond the ramps registered when the module loads.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";

// Several ramps are shared, so a change of colour travels: mobCoral appears on the stalker, eel,
// fiend and colossus, and mobSeaHair and mobScale on both the tidewitch and the siren.
addRamps({
  mobSilt: "241a24 50403c 7e6648 ac8c58 d6bc7c f4e6b4",
  mobRay: "10103c 262a78 3c4eb0 5c7ed8 94b4f0 dcecff",
  mobGill: "0e2a2c 1c4e48 2c7a60 50a878 90d090 d8f4b4",
  mobShark: "141e38 2e4668 4a6c90 7496b4 aac4d6 e6f4fa",
  mobKraken: "2a0c30 5c1c58 942c74 cc4c84 f0848c ffc8b0",
  mobEel: "1c2414 44501c 788220 b0ae30 dcd454 f8f4a0",
  mobCrab: "2c0c28 6c1c3c a8304a dc5450 f68c62 ffd094",
  mobBanshee: "241850 4c3c8c 7c6abc ac9ee0 d8d0f6 ffffff",
  mobSpiritHair: "0c2040 185470 2c8c9c 5cc4bc a8f0d8 f0fff4",
  mobSirenSkin: "2c1c4c 5c5094 7c84b8 a4b8d8 d4e4ee ffffff",
  mobReef: "1c1838 3c3864 5c5c8c 8488b0 b4b8d0 e8ecf0",
  mobHag: "14302c 2c5c4c 508a60 80b47c b4d898 e8f6c4",
  mobSeaHair: "300a3c 6c1c6c b03490 e85ca0 ff98b0 ffdccc",
  mobScale: "0a2844 145480 1c88a8 34bcbc 7ce8c8 d8ffe0",
  mobCoral: "3a0c28 842044 c83c54 f0705c ffa874 ffe0a8",
  mobAngler: "160e28 302444 50405e 78607c a48c9c d4c4c4",
  mobBronze: "0c242c 1c4a50 307870 58a48c 94ccaa d8f2cc",
});

/**
 * Fins and crest come first so that the body covers their roots. The mouth is an ink hollow, then
 * red, then teeth, and must follow the body it sits in. In a map the two numbers place the top
 * left cell, and the legend turns a letter into a ramp and tone: the first w of the teeth, at
 * column 4 of the top row, lands on x 9, y 15.
 */
const siltjaw = () =>
  new Pic()
    .add(mir(blob("8,20 1.4,18 2.6,23 1.6,28 8,26")), "mobSilt", { lift: -0.05 })
    .ln(2, 20, 6, 22, null, -1)
    .ln(2, 25, 6, 24, null, -1)
    .ln(29, 20, 25, 22, null, -1)
    .ln(29, 25, 25, 24, null, -1)
    .add(poly("11,9 12,2.6 14.5,5.5 16,1.4 17.6,5.5 20.2,2.6 21,9"), "mobSilt", {
      // Every third column is dark, like a rib, and the others lose a step from x 16 on: 12 gives
      // 2, 13 gives 4 and 17 gives 3.
      fn: (x) => (x % 3 === 0 ? 2 : x < 16 ? 4 : 3),
    })
    .add(blob("16,6 23,8 27,14 28,22 25,28.5 16,30.4 7,28.5 4,22 5,14 9,8"), "mobSilt", { line: 1 })
    .add(blob("16,15.5 23,17 26,21 24,26 16,28.4 8,26 6,21 9,17"), "ink", { tone: 1, sh: 0 })
    .add(blob("16,21 20,22 21,25 16,27.4 11,25 12,22"), "red", { tone: 2, sh: 0 })
    .ln(16, 22, 16, 26, "red", 1)
    .map(
      5,
      15,
      { w: "bone 5", b: "bone 3", d: "bone 2" },
      `
      ....w..w...w.w..w.....
      ...ww.ww.w.www.ww.w...
      ..w.w.ww.w.www.ww.w...
      .ww.....w...w...w..ww.
      .w..................w.
      ......................
      ......................
      .b..................d.
      .bb....b.....d.....dd.
      ..b.b..b..b..d..d..d..
      ....bb.bb.bb.dd.dd....
      .....b.bb.bb.dd.d.....`,
    )
    .add(mir(ell(10, 10, 3.1, 2.9)), "mobSilt", { line: 1, lift: 0.12 })
    .map(
      8,
      9,
      { k: "ink 1", y: "slime 5", o: "slime 4" },
      "kkk........kkk. .kkk......kkk.. .yko......oky.. ..ko......ok...",
    )
    .px("mobSilt", 1, "14,9 17,11 15,12 5,19 26,18 12,13 20,13")
    .px("mobSilt", 5, "14,8 7,15 8,14");

/**
 * The tail starts at y 22, inside wings that reach down to 24.5, so it must be added before them
 * to look attached. The last map holds the eyes and the glowing spots in one grid, 26 cells wide
 * from x 3 to 28. Case matters in its legend: c and C are two tones of cyan.
 */
const abyssalRay = () =>
  new Pic()
    .add(tube("16,22,2.6 17,26,2 21,28.6,1.8 26,29.6,1.2"), "mobRay")
    .add(poly("25,27.6 29.6,26.4 28,29.2 30,30.8 25.6,30.6"), "cyan", { tone: 3 })
    .add(mir(poly("13,5 11,1.2 8.8,1.6 10,7")), "mobRay", { bevel: 3 })
    .add(
      blob(
        "16,3.5 20,5.5 24,9 28,10.6 30.8,16.5 30,19 26,17.5 21,20 18,24.5 14,24.5 11,20 6,17.5 2,19 1.2,16.5 4,10.6 8,9 12,5.5",
      ),
      "mobRay",
      { lift: -0.04 },
    )
    .ln(11, 10, 5, 14, null, -1)
    .ln(20, 10, 26, 14, null, -1)
    .ln(12, 17, 9, 16, null, -1)
    .ln(19, 17, 22, 16, null, -1)
    .add(blob("16,5 19,8 19.6,14 18,20 16,23.5 14,20 12.4,14 13,8"), "mobRay", { line: 1, lift: 0.06 })
    .map(
      3,
      7,
      { k: "ink 1", c: "cyan 4", C: "cyan 5", b: "cyan 3", r: "red 4", o: "gold 5" },
      `
      .........k......k.........
      ........kkkk..kkkk........
      .........orkk.kro.........
      ..........r...r...........
      ...cc................cc...
      ..cCCc.....cc.......cCCc..
      ..cCCc....cCCc......cCCc..
      ...cc......cc........cc...
      b.......b......b........b.
      .b.....b.b.cc.b.b......b..
      ........b..cc..b..........
      ..........................
      ...........bb.............
      ...........bb.............`,
    );

/**
 * The figure stands right of the middle to leave room for the trident, so mir is given 17 as its
 * axis, the midpoint of a head that spans 9.6 to 24.4. Mirrored parts added here need the same
 * number. The trident goes in first and the fist at x 5 later, so the hand closes over the shaft
 * at 4.5.
 */
const depthStalker = () =>
  new Pic()
    .add(tube("4.5,30.4,1.8 4.5,8,1.8", false), "gold", { fn: (x) => (x < 4 ? 4 : 2) })
    .map(1, 1, { w: "steel 5", s: "steel 3", k: "gold 3" }, "w..w..s w..w..s w..w..s ww.ws.s .wwwss. ..kkk..")
    .add(mir(tube("14,24,5 12.4,27,3.6 13,29,3"), 17), "mobGill", { lift: -0.1 })
    .add(mir(poly("14.5,28.5 8.6,30.8 16,30.8"), 17), "mobGill", { tone: 3 })
    .add(blob("11,16 23,16 23.5,21 21,26 13,26 10.5,21"), "mobGill")
    .add(blob("14,17 20,17 20,22 18,26 16,26 14,22"), "belly", {
      // Alternate rows make belly plates, 4 on even rows and 3 on odd ones, less one beyond x 17.
      // At x 18, y 21 that gives 2.
      fn: (x, y) => (y % 2 ? 3 : 4) - (x > 17 ? 1 : 0),
      sh: 0,
    })
    .add(poly("23,17 27,12.5 28,18 30.4,20 27,22.6 25,24"), "mobGill", { bevel: 4 })
    .add(tube("23,18,4.4 26,22.5,3.4 24.4,27,2.8"), "mobGill", { line: 1 })
    .px("bone", 5, "23,28 25,28 26,27")
    .add(tube("11.5,18,4.4 7.5,21,3.6 5,19.5,3", false), "mobGill", { line: 1 })
    .add(ell(5, 19.4, 2.2), "mobGill", { line: 1 })
    .add(poly("15,5.5 14.6,1.2 17.4,3 19.4,1.2 20.4,3.6 23.6,3 22.6,7"), "mobCoral", {
      fn: (x) => (x % 3 === 0 ? 2 : 4),
    })
    .add(mir(poly("10.5,9 6.6,6.4 7.6,10.5 6.4,13.5 10.5,15"), 17), "mobCoral", {
      // The fin is mirrored but its tone follows the position on the picture, so light still comes
      // from the left: at y 10, x 8 gives 4 and x 25 gives 3.
      fn: (x, y) => (y % 3 === 0 ? 2 : x < 17 ? 4 : 3),
    })
    .add(blob("17,3.5 22,5 24.4,10 23.4,15 20,18.6 17,19.4 14,18.6 10.6,15 9.6,10 12,5"), "mobGill", { line: 2 })
    .map(
      10,
      7,
      { k: "ink 1", y: "gold 5", o: "gold 4", w: "bone 5", d: "mobGill 1", l: "mobGill 5" },
      `
      .kkk......kkk.
      .kkkkk..kkkkk.
      .yykoo..ookyy.
      .yykoo..ookyy.
      ..ooo....ooo..
      .....d..d.....
      ..............
      .k..........k.
      .kkkkkkkkkkkk.
      ..kwkwkkwkwkk.
      ...kkwkkwkkk..`,
    );

/**
 * A side view facing left, so nothing is mirrored and there is one eye. Tail and dorsal fin go
 * under the body, belly and pectoral fin over it. In the teeth map the row made only of dots keeps
 * the lower teeth at their distance from the upper ones.
 */
const deepfinShark = () =>
  new Pic()
    .add(poly("22,20 27,24 30.8,22.5 28.4,26.4 29.5,30.6 24,27.6 18,25"), "mobShark", {
      fn: (x, y) => (x + y < 50 ? 3 : 2),
    })
    .add(poly("17,9 22,2 25.6,1.4 24.4,7 25,14"), "mobShark", { fn: (x, y) => (x + y < 27 ? 4 : x < 23 ? 3 : 2) })
    .add(blob("2,10 6,6 12,5.5 19,8 25,13.5 27.4,20 27,25 21,24.6 14,24.6 7,22 4,18"), "mobShark")
    .add(blob("3,16 9,17 16,18 24,22 26.5,25 20,25 13,25 7,22.4"), "white", {
      // The first test wins. 10,18 gives 4 and 10,22 gives 3, but 20,22 gives 2 because its sum of
      // 42 passes 40.
      fn: (x, y) => (x + y > 40 ? 2 : y > 21 ? 3 : 4),
      sh: 0,
    })
    .add(poly("15,19 21,20 18,26.5 12.4,30.6 13,25"), "mobShark", { fn: (x, y) => (x - y * 0.4 < 6 ? 4 : 2), line: 1 })
    .add(blob("1.4,12.5 7,13 12.6,15 12,19 9,21.6 5,21 3,18.6"), "ink", { tone: 1, sh: 0, line: 1 })
    .add(blob("6,17 10,16.6 10,19.4 7,20.4"), "red", { tone: 2, sh: 0 })
    .map(
      1,
      12,
      { w: "white 5", s: "white 3" },
      `
      .wwwwwwwwww...
      ..w.w.w.w.ww..
      ............w.
      ..............
      ............w.
      ...........ww.
      ...w.....w.w..
      ...ww.w.w.w...
      ....wwwwww....`,
    )
    .ln(15, 12, 15, 16, null, -1)
    .ln(17, 12, 17, 16, null, -1)
    .ln(19, 13, 19, 17, null, -1)
    .map(6, 7, { k: "ink 1", r: "red 4", o: "gold 5" }, "kkk.. .kkkk .orkk .rrk.")
    .px("ink", 1, "3,10")
    .ln(9, 6, 11, 7, "mobShark", 1)
    .px("cyan", 5, "28,14 29,12 29,13");

/**
 * The side arms are joined with or and added before the head, so its lower edge hides where they
 * begin. The three front ones come after it and hang over it from about y 19, the middle one last
 * so that it overlaps its neighbours.
 */
const lurkingHorror = () =>
  new Pic()
    .add(
      or(
        mir(tube("10,19,5 5,21,4 2.8,17,3 4.6,13.4,2")),
        mir(tube("11,22,5 6,26,4 2.6,24.6,2.2")),
        mir(tube("12,23,5 9.4,28,4 5,29.4,2.2")),
      ),
      "mobKraken",
      { line: 1 },
    )
    .px("mobKraken", 5, "3,18 4,20 6,22 5,26 8,26 10,28 7,29 28,18 27,20 25,22 26,26 23,26")
    .add(blob("16,1.2 22,3 25.4,8 24.6,14 22,18 23,22 9,22 10,18 7.4,14 6.6,8 10,3"), "mobKraken", { line: 1 })
    .px("mobKraken", 1, "12,4 19,3 21,6 20,5 11,7 23,9")
    .px("mobKraken", 5, "13,3 14,3 12,5")
    .add(or(tube("12,20,3.4 11.6,25,3 13,29.4,1.8"), tube("20,20,3.4 20.4,25,3 19,29.4,1.8")), "mobKraken", { line: 2 })
    .add(tube("16,19,4 15.6,25,3 16.6,30,1.6"), "mobKraken", { line: 2, lift: 0.05 })
    .map(
      8,
      10,
      { k: "ink 1", y: "slime 5", Y: "slime 4", g: "slime 3", d: "mobKraken 1", w: "bone 5" },
      `
      kk............kk
      kkkk........kkkk
      .yykkk....kkkyy.
      .YyykkkkkkkkyyY.
      .gYykkyddykkyYg.
      ..gYYYy..yYYYg..
      ...ddd....ddd...
      ................
      .....w.kk.w.....
      .....wkkkkw.....
      ......k..k......`,
    );

/**
 * Both body tubes start at 13,27.5 with a third value of 5, so the thin tail continues the coil
 * without a step; move one and the other must follow. The upper jaw is added over the lower jaw,
 * ink and red to close the mouth from above. In the map the upper teeth are on the eighth row, so
 * from a top of 5 they land on y 12.
 */
const razorjawEel = () =>
  new Pic()
    .add(tube("13,27.5,5 22,28.4,5 27.4,24,5 25,18.5,5 18,17.4,5.4 15,13,6"), "mobEel")
    .add(tube("13,27.5,5 8,28.4,3.4 2.4,25.6,1.6"), "mobEel")
    .add(
      or(poly("19,15.4 23.6,11.6 25,16.4"), poly("26,17.4 30.6,17.4 29,22.4"), poly("28.5,24 30.8,28 26,28")),
      "mobCoral",
      { tone: 3 },
    )
    .px("mobEel", 1, "22,29 18,28 26,25 27,21 21,18 24,19 12,28 8,27 17,27 25,28")
    .px("mobEel", 1, "15,29 20,27 28,23 18,18")
    .add(poly("13,6.5 16,1.6 18.6,3.6 22.4,3.4 21.6,7.6 24,10.6 20,14"), "mobCoral", {
      // Dark rays run along the diagonals where x + y divides by 4: 16,4 gives 2, 17,4 gives 4 and
      // 20,5 gives 3.
      fn: (x, y) => ((x + y) % 4 === 0 ? 2 : x < 19 ? 4 : 3),
    })
    .add(blob("4,18 10,15 17,13 18,17 13,19.6 8,21.4 4.6,20.6"), "mobEel", { line: 1, lift: -0.1 })
    .add(poly("2.6,11 15,9 17,14.4 12,17.5 5,19"), "ink", { tone: 1, sh: 0 })
    .add(poly("8,14.4 15,12.6 12,16.5 8,17.6"), "red", { tone: 2, sh: 0 })
    .add(blob("1.3,9.4 4,6 9,4.4 14,4 19,7.4 19.4,12.4 16.4,14.6 13,11.6 8,12 3,12"), "mobEel", { line: 1 })
    .map(
      2,
      5,
      { k: "ink 1", w: "white 5", r: "red 3", o: "gold 5", d: "mobEel 1" },
      `
      ........kk....
      .......kkkkk..
      .d......wwkk..
      ........wrk...
      ..............
      ..............
      ..............
      .w.w.ww.w.w...
      .w.w..w...w...
      .w............
      ..............
      ....w.........
      ..w.w.w.w.....
      ..w.ww.w......`,
    )
    .px("mobEel", 1, "15,6 17,9 16,11 14,9");

/**
 * Legs and the small right claw go behind the shell, the big left claw in front of it. Each pincer
 * is a blob with a wedge cut out, and the wedge starts above the blob, at y 0 against 1.4 on the
 * left and 9 against 11 on the right, so the gap opens at the rim. The map of the eye stalks ends
 * at y 14, just above the shell, which starts at 15.
 */
const crushclawCrab = () =>
  new Pic()
    .add(
      or(
        mir(tube("10,24,3 4.4,23,2.6 2,28.6,1.6", false)),
        mir(tube("11,26,3 7,26.4,2.4 5.4,30.4,1.6", false)),
        mir(tube("12,27,3 10.4,30.2,1.8", false)),
      ),
      "mobCrab",
      { lift: -0.15 },
    )
    .add(tube("23,21,4 27.4,19,3.8", false), "mobCrab")
    .add(cut(blob("24.4,18 24.6,13 27.6,11 30.4,13.6 30.2,18 27.4,20.4"), poly("27,9 27.6,15.4 30,10")), "mobCrab", {
      line: 1,
      lift: 0.05,
    })
    .add(blob("16,15 23,16.6 27,21.4 24.5,26.5 16,28.6 7.5,26.5 5,21 9,16.4"), "mobCrab", { line: 1 })
    .add(or(ell(23, 19.6, 1.7, 1.4), ell(19, 17, 1.2, 1)), "bone", { line: 1 })
    .px("ink", 1, "22,19")
    .add(tube("9,21,5 5,17.6,5", false), "mobCrab", { line: 2 })
    .add(
      cut(blob("1.3,13 1.6,6 5,1.8 10,1.4 12.4,4.6 12.6,9 11,14 7.4,18.4 3,17.6"), poly("6,0 7.4,9.6 11,5 13,0")),
      "mobCrab",
      {
        line: 2,
        lift: 0.07,
      },
    )
    .px("bone", 5, "5,5 6,7 9,7 10,5 7,9")
    .px("mobCrab", 1, "3,9 4,13 8,13")
    .map(
      13,
      7,
      { l: "mobCrab 4", m: "mobCrab 3", d: "mobCrab 2", k: "ink 1", w: "white 5", s: "white 3" },
      `
      llm....mmd
      wllm..mmds
      wwkl..dkss
      wwkw..skss
      .www..sss.
      ..lm...md.
      ..lm...md.
      ..lm...md.`,
    )
    .map(
      10,
      21,
      { k: "ink 1", w: "bone 5", d: "mobCrab 1" },
      "d..........d .kkkkkkkkkk. .kwkwwkwwkk. ..kkwkkwkk.. ....kkkk....",
    );

/**
 * The hair behind the head is shaded in rays around 15.5,9. The angle times 5 is rounded down, and
 * an even result gives tone 2, an odd one 3, less one where x + y passes 34. Adding 30 keeps the
 * value positive, because % on a negative odd number gives -1 in JavaScript. At 20,20 the sum is
 * about 35.9, so 35 is odd and 3 less 1 gives 2.
 */
const voidBanshee = () =>
  new Pic()
    .add(
      poly(
        "16,1.2 21,2 25,5 27.4,3.4 27,8 30.8,9 28,13 30.4,17.6 27,18 28.4,23.4 24.4,21.6 23,26 16,20 9,26 7.6,21.6 3.6,23.4 5,18 1.6,17.6 4,13 1.2,9 5,8 4.6,3.4 7,5 11,2",
      ),
      "mobSpiritHair",
      { fn: (x, y) => 2 + (Math.floor(Math.atan2(y - 9, x - 15.5) * 5 + 30) % 2) - (x + y > 34 ? 1 : 0) },
    )
    .add(blob("12,18 20,18 22,23 20.4,27 23,30.6 17.6,29 15,30.8 13.4,28 9.4,29.6 11.4,25 10,22"), "mobBanshee", {
      line: 1,
      lift: -0.1,
    })
    .ln(14, 22, 14, 27, null, -1)
    .ln(18, 22, 18, 28, null, -1)
    .add(mir(tube("11.5,20,3.6 7,23,2.8 6.4,17.6,2.4")), "mobBanshee", { line: 2 })
    .px("white", 5, "5,15 7,15 8,16 5,16 24,15 26,15 23,16 26,16")
    .add(blob("16,3.5 20.4,5 22.4,9.4 21.6,14 19.6,19 16,21.4 12.4,19 10.4,14 9.6,9.4 11.6,5"), "mobBanshee", {
      line: 2,
      lift: 0.05,
    })
    .add(mir(poly("16,2.4 11,3.6 8.8,8 9.6,13 11.6,8 14,6 16,7.4")), "mobSpiritHair", {
      // These locks are added after the face to frame it. The tone depends on x alone, so the left
      // lock is brighter than its mirrored twin.
      fn: (x) => (x < 13 ? 4 : x < 19 ? 3 : 2),
    })
    .map(
      10,
      8,
      { k: "ink 1", m: "void 4", M: "void 5", v: "void 2", d: "mobBanshee 1", D: "mobBanshee 2", w: "white 5" },
      `
      .kk......kk.
      .kkk....kkk.
      .kMkk..kkMk.
      .kmMk..kMmk.
      ..kkk..kkk..
      ..v......v..
      ..vkkkkkkv..
      ...kwkkwk...
      ...kkvvkk...
      ...kvvvvk...
      ...kkvvkk...
      ....kkkk....`,
    );

/**
 * The orb at 27,13.4 is added after the arm that ends at 27,18, and the fingertips are set as
 * pixels after the orb, so the hand seems to hold it from below. The face goes in before the hat,
 * whose brim then covers its top edge.
 */
const tidewitch = () =>
  new Pic()
    .add(
      or(
        mir(tube("12,23,5 7,25,4 3.4,22.6,2.8 2.6,19.4,1.8")),
        mir(tube("12,25,5 8,29,3.8 3,29.2,2.6 2,26.4,1.6")),
        tube("16,25,5 15,28.6,3.4 18,30.2,1.8"),
      ),
      "mobSeaHair",
      { line: 1, lift: -0.08 },
    )
    .px("mobSeaHair", 5, "4,24 7,26 3,28 6,29 9,28 22,28 25,29 28,28 24,26 27,24 15,28")
    .add(poly("11,16 21,16 22.4,23 19.5,26 16,24.6 12.5,26 9.6,23"), "mobScale", {
      // Scales are dark where x + y divides by 3: 12,18 gives 2, 13,18 gives 4 and 15,19 gives 3.
      fn: (x, y) => ((x + y) % 3 === 0 ? 2 : x < 14 ? 4 : 3),
      line: 2,
    })
    .add(poly("9,8 23,8 24,14 22.4,18 23,22 20.4,20 16,18 11.6,20 9,22 9.6,18 8,14"), "moss", {
      fn: (x) => (x % 3 === 0 ? 1 : x < 16 ? 3 : 2),
      line: 1,
    })
    .add(tube("21,18,4 25,20.6,3 27,18,2.6"), "mobHag", { line: 2 })
    .add(tube("11,18,4 7,20.6,3 4.8,17,2.6"), "mobHag", { line: 2 })
    .px("mobHag", 4, "2,14 4,13 6,14 3,15 5,14 6,16 4,15 5,15")
    .add(blob("16,6 20.6,8 21.6,12 20,16 16.6,20 13,17 10.6,12 11.6,8"), "mobHag", { line: 2, lift: 0.08 })
    .add(poly("5,8.6 10,6.4 12.4,3 16,1 21.4,1.8 19,4 20.6,6.4 27,8.6 21.4,10 16,9 10.6,10"), "mobScale", {
      // Rows past y 6 are the brim, in two flat tones split at x 16. Above it slanted dark bands
      // are tested before the light from the left: 12,4 gives 1, 13,4 gives 4 and 17,3 gives 3.
      fn: (x, y) => (y > 6 ? (x < 16 ? 3 : 2) : (x - y) % 4 === 0 ? 1 : x < 14 ? 4 : x < 18 ? 3 : 2),
      line: 2,
    })
    .add(ell(16, 6.6, 1.8, 1.6), "white", { line: 1 })
    .add(ell(27, 13.4, 3.6), "tidal", { lift: 0.04, line: 2 })
    .px("white", 5, "25,11 26,11 25,12")
    .px("tidal", 5, "28,15 27,15")
    .px("mobHag", 4, "24,17 29,17 25,18 28,18")
    .map(
      10,
      9,
      { k: "ink 1", y: "gold 5", o: "gold 4", r: "red 3", w: "bone 5", l: "mobHag 5", m: "mobHag 4", d: "mobHag 1" },
      `
      kkkk....kkkk
      .kkkk..kkkk.
      .yyrk.lkryy.
      ..oo..lm.oo.
      .....lmm....
      .....lmmd...
      .k....md.dk.
      .kkkkkkkkkk.
      ..kwkkkwkk..
      ....kkkk....`,
    );

/**
 * The hair has two parts on one ramp: the long mass lies behind the torso and the fringe comes
 * after the face. The scaled waist goes over the torso to join it to the tail. The crown map must
 * follow the fringe, which would otherwise cover part of it.
 */
const abyssalSiren = () =>
  new Pic()
    .add(tube("15,23,7 18,27.4,6 25,27.6,4.4 28,23.4,3"), "mobScale", { line: 1 })
    .add(poly("27.6,23 22.6,20.4 23.8,15.6 27.4,18 30.2,14 30.8,20.6"), "mobScale", {
      // Scales shine along the diagonals: 24,18 gives 5, 25,18 gives 4 and 28,18 gives 3.
      fn: (x, y) => ((x + y) % 3 === 0 ? 5 : x < 27 ? 4 : 3),
      line: 1,
    })
    .px("mobScale", 1, "14,25 16,26 17,28 19,27 21,29 23,27 25,28 20,25 13,27")
    .add(
      blob("13,1.6 19,2.6 22,7 21.4,13 23,18 21,22.4 17,20 9,20 7.6,25 4,28.4 4.6,23 2,19.6 4,14 3.4,9 5,4.6 8.6,2.4"),
      "mobSeaHair",
      {
        lift: -0.04,
        line: 1,
      },
    )
    .ln(6, 12, 5, 22, null, -1)
    .ln(20, 9, 20, 18, null, -1)
    .add(poly("10,16 16.6,16 16.4,20 17.8,24.6 9.4,24.6 10.6,20"), "mobSirenSkin", {
      fn: (x) => (x < 13 ? 4 : x < 16 ? 3 : 2),
      line: 2,
    })
    .add(poly("9.6,18 17,18 16.4,21 13.4,20 10.4,21"), "gold", { fn: (x) => (x < 13 ? 4 : 3) })
    .px("gold", 5, "10,18 14,18")
    .px("ruby", 4, "13,19")
    .add(poly("9,23.4 18,23.4 17,26 13.4,28 10,26"), "mobScale", {
      fn: (x, y) => ((x + y) % 3 === 0 ? 5 : x < 14 ? 4 : 3),
      line: 1,
    })
    .add(tube("9.8,17.6,2.8 6.6,21,2.2 8.4,24.6,2", false), "mobSirenSkin", { line: 2, lift: 0.08 })
    .add(tube("17,17.6,2.8 21.4,18,2.2 23.6,13,2", false), "mobSirenSkin", { line: 2, lift: 0.05 })
    .px("mobSirenSkin", 5, "23,10 25,11 24,11 22,11")
    .add(blob("13,4 17,5.4 18.4,9.4 17,13.6 13,17 9,13.6 7.6,9.4 9,5.4"), "mobSirenSkin", { line: 2, lift: 0.12 })
    .add(poly("7,11 7,5.4 10,2.8 16,2.8 19,5.4 19,11 17.2,7 13,5.4 10,8.6"), "mobSeaHair", {
      // The shine sits in the upper left corner: 10,4 adds up to 14 and gives 5, while 9,8 gives 4
      // and 16,4 gives 3.
      fn: (x, y) => (x + y < 15 ? 5 : x < 15 ? 4 : 3),
    })
    .map(8, 1, { g: "gold 4", G: "gold 5", c: "cyan 4", o: "gold 3" }, "G..Gc.g..o GgGgccgoo.")
    .map(
      8,
      7,
      { k: "ink 1", c: "cyan 4", w: "white 5", r: "red 3", b: "mobSeaHair 4" },
      `
      .kk.....kk.
      kkkkk.kkkkk
      .ckw...wkc.
      ..cc...cc..
      .b.......b.
      ...........
      ...rkkkr...
      ...rwrwr...
      ....rrr....`,
    );

/**
 * The coral branches are joined into one shape and added first, so that torso and head cover their
 * inner ends. Only the limbs, branches and claws are mirrored; the two coral discs and the cyan
 * tube at the right shoulder are placed singly. The brow ridge goes in after the head and before
 * the face map, which keeps the eyes on top.
 */
const coralFiend = () =>
  new Pic()
    .add(
      or(
        mir(tube("11,9,3 7,6,2.6 6,1.8,2", false)),
        mir(tube("8,7,2.4 3.6,6.4,2 2.4,3,1.6", false)),
        mir(tube("12.4,7,2.6 11.4,2.4,2", false)),
        mir(tube("9,20,4.6 4.4,17,3.6 3,12.4,2.4", false)),
        mir(tube("4.6,17,2.6 1.8,18.4,1.8", false)),
      ),
      "mobCoral",
      { lift: 0.02 },
    )
    .add(mir(tube("12.6,25,6 11.4,29.2,5.6", false)), "mobReef", { lift: -0.06 })
    .add(blob("8,16 24,16 25.4,21 22.6,27 9.4,27 6.6,21"), "mobReef", { line: 1 })
    .add(mir(tube("8.6,18,5.6 5,23,4.6 6,27,4")), "mobReef", { line: 1 })
    .add(
      mir(
        or(
          tube("4.6,28,1.6 3.2,30.4,1.2", false),
          tube("6.4,28,1.6 6.6,30.6,1.2", false),
          tube("8,27,1.6 9.4,29.6,1.2", false),
        ),
      ),
      "mobCoral",
      { tone: 4 },
    )
    .add(or(ell(19.6, 23.6, 2.2), ell(11, 21.6, 1.6)), "mobCoral", { line: 1 })
    .px("mobCoral", 1, "19,23 20,24")
    .px("mobReef", 5, "14,23 15,25 22,20 8,21")
    .add(tube("23.4,17.4,3 26.2,14.6,2.6", false), "cyan", { line: 1 })
    .add(blob("16,6 21,7.4 23.4,11.6 22.6,16.4 19.6,20.6 12.4,20.6 9.4,16.4 8.6,11.6 11,7.4"), "mobReef", {
      line: 2,
      lift: 0.05,
    })
    .add(poly("10,9 12,5.4 16,6.6 20,5.4 22,9 19,10 16,8.8 13,10"), "mobCoral", { bevel: 4, line: 1 })
    .map(
      9,
      10,
      { k: "ink 1", y: "gold 5", o: "gold 4", w: "mobCoral 5", r: "mobCoral 3", d: "mobReef 1" },
      `
      .kkk......kkk.
      .kkkkk..kkkkk.
      .kyyok..koyyk.
      ..koyk..kyok..
      ...kkk..kkk...
      ......kk......
      ..k........k..
      ..kkkkkkkkkk..
      ..wkwrwkwrwk..
      ..wkkwkkwkkw..
      ...kkkkkkkk...`,
    );

/**
 * The lamp stalk starts at y 9, inside the body, and is added first so that the body hides its
 * foot. It bends left and ends at 6.6,4, within the lure map that covers x 3 to 8 and y 2 to 6, so
 * the two have to move together.
 */
const abyssalAngler = () =>
  new Pic()
    .add(tube("18,9,2 19,3,1.8 12,1.9,1.6 6.6,4,1.4"), "mobAngler", { tone: 4 })
    .add(poly("24,15 30.8,9.6 28.6,16.5 30.8,24 24,20.6"), "mobAngler", {
      // Every third row is a dark fin ray and the others drop a step at y 16: 14 gives 3, 15 gives
      // 1 and 17 gives 2.
      fn: (_, y) => (y % 3 === 0 ? 1 : y < 16 ? 3 : 2),
    })
    .add(or(poly("17,10 22,5 24.6,6.4 23,8.6 26.4,10 24,14"), poly("16,25 21,30.6 23,28 25,23")), "mobAngler", {
      fn: (x, y) => ((x + y) % 4 === 0 ? 1 : 3),
    })
    .add(blob("4,14 8,9 15,7.4 22,10 26.4,15 26,20.6 21,26.4 14,28.8 7,27.4 3.6,24"), "mobAngler", { lift: 0.02 })
    .add(blob("1.8,15 6,14 12,15.4 16.4,19 16,23.6 12,26.6 6,26.4 2.4,24.6"), "ink", { tone: 1, sh: 0, line: 1 })
    .add(blob("9,19 13.6,19.6 13.6,23 9.6,24.6"), "red", { tone: 1, sh: 0 })
    .map(
      1,
      14,
      { w: "bone 5", b: "bone 4", d: "bone 3" },
      `
      ..w..w..w.......
      .ww.ww..ww.w....
      .ww.ww..ww.ww.w.
      .w..ww..w..w..w.
      .w..w...w.....w.
      ....w...........
      ..............d.
      ...b..b.......d.
      .b.b..b..b..b...
      .b.bb.bb.bb.b...
      .bbbb.bb.bb.....
      ..bbbbbbbb......`,
    )
    .add(poly("19,18 25,16.6 24,20 25.4,23 19.6,22.4"), "mobAngler", { fn: (_, y) => (y % 2 ? 2 : 4), line: 1 })
    .map(11, 9, { k: "ink 1", w: "white 5", c: "cyan 4", C: "cyan 3" }, "kkk... .kkkk. .cwkk. .Ccck. ..CC..")
    .map(
      3,
      2,
      { w: "white 5", y: "gold 5", o: "gold 4", g: "gold 3" },
      `
      .gyyg.
      gywwyg
      ywwwyo
      gywwyg
      .gyog.`,
    )
    .px("gold", 4, "1,4 5,9 10,6 2,8 1,1")
    .px("cyan", 4, "20,12 22,14 17,11 23,24 20,25 16,27");

/**
 * The body is centred on 15 to leave the right side to the weapon, so mir takes 15, the midpoint
 * of a head that spans 7.6 to 22.4. The shaft goes in first and the right fist later, which puts
 * it in the grip. The face map must stay last: its mouth cells, on y 17 and 18, fall on the beard
 * and would vanish under it.
 */
const drownedColossus = () =>
  new Pic()
    .add(tube("27,30,2.2 27,4,2.2", false), "iron", { fn: (x) => (x < 27 ? 4 : 2) })
    .add(rect(24, 25, 6, 2), "wood", { bevel: 3, line: 1 })
    .map(
      22,
      1,
      { w: "iron 5", i: "iron 4", m: "iron 3", d: "iron 2", k: "iron 1" },
      `
      ....wi...
      ..wwiimm.
      .wwiiimmd
      wwkkimkdd
      wi..im.md
      iii.im.dd
      .i..im.d.`,
    )
    .add(mir(tube("11.6,25,6.4 10.8,29.2,6", false), 15), "mobBronze", { lift: -0.06 })
    .add(blob("6,16 24,16 25,22 21.4,27.6 8.6,27.6 5,22"), "mobBronze", { k: 0.8 })
    .add(poly("8,22.6 22,22.6 23.6,29 19,27 15,30.6 11,27 6.4,29"), "moss", {
      fn: (x) => (x % 3 === 0 ? 1 : x < 13 ? 3 : 2),
      line: 1,
    })
    .add(rect(7.5, 22, 15, 2), "gold", { fn: (x, y) => (y < 23 ? 4 : 2) - (x > 18 ? 1 : 0) })
    .add(ell(15, 23, 2.3), "cyan", { line: 2 })
    .add(tube("5.8,19,6.2 4,24,5.4", false), "mobBronze", { line: 2 })
    .add(ell(4.4, 27, 3.2, 2.9), "mobBronze", { line: 2, lift: 0.06 })
    .ln(3, 27, 3, 29, null, -2)
    .ln(5, 27, 5, 29, null, -2)
    .add(tube("24,19,6 26.4,20,5", false), "mobBronze", { line: 2 })
    .add(ell(27.6, 19.6, 2.9, 2.6), "mobBronze", { line: 2, lift: 0.08 })
    .ln(26, 19, 30, 19, null, -2)
    .add(mir(blob("1.4,19.6 2.6,14 7,11.6 11.6,14.4 10.6,19 6,20.6"), 15), "mobBronze", { line: 2, lift: 0.04 })
    .add(or(ell(5, 14.6, 1.7, 1.5), ell(8, 17, 1.3), ell(23.4, 15, 1.6)), "bone", { line: 1 })
    .px("ink", 1, "4,14 23,15 7,17")
    .add(blob("15,4.4 20,6 22.4,10.6 21.6,16 19,20.4 15,22 11,20.4 8.4,16 7.6,10.6 10,6"), "mobBronze", {
      line: 2,
      lift: 0.04,
    })
    .map(
      5,
      1,
      {
        y: "gold 5",
        g: "gold 4",
        G: "gold 3",
        b: "gold 2",
        k: "gold 1",
        r: "mobCoral 3",
        R: "mobCoral 4",
        c: "cyan 4",
        C: "cyan 5",
      },
      `
      .........yg.........
      ..y......yg......G..
      ..yg.y..yygG..G.Gb..
      ..ygyyg.yCcG.gGGGb..
      ..kygyyyyCcGgGGGbk..
      ...ygyyygccGgGGbb...
      ...kbbGGGGGGbbbbk...
      ....kkkkkkkkkkkk....`,
    )
    .map(2, 5, { r: "mobCoral 3", R: "mobCoral 4", o: "mobCoral 5" }, "o..R. R.RR. .RR.. ..Rr. ...r.")
    .add(mir(poly("10.4,15 8.4,18 9.6,22 11.4,20.6 12.6,25 15,22.4 15,17.6"), 15), "moss", {
      // The base tone falls from 4 to 2 across the beard. Below y 17, columns where x % 3 is 1
      // lose one more, which draws strands in the lower part only: 10,16 gives 4, 10,20 gives 3
      // and 19,20 gives 1.
      fn: (x, y) => (x < 12 ? 4 : x < 17 ? 3 : 2) - (x % 3 === 1 && y > 17 ? 1 : 0),
      line: 1,
    })
    .map(
      8,
      9,
      { k: "ink 1", c: "cyan 4", C: "cyan 5", w: "white 5", l: "mobBronze 5", m: "mobBronze 4", d: "mobBronze 1" },
      `
      kkk........kkk
      .kkkk.lm.kkkk.
      .kCwCklmkCwCk.
      ..kccklmkcck..
      ...kk.lmdkk...
      ...d..mmd.d...
      ......kkk.....
      ..............
      ....kkkkkk....
      ....kwkkwk....`,
    );

/**
 * The values are the functions themselves, so a picture is built only when its entry is called.
 * File names follow the function names except for the last, where drownedColossus is stored as
 * abyssal_boss.png.
 */
export const pictures: Drawings = {
  "Monsters/abyssal/siltjaw.png": siltjaw,
  "Monsters/abyssal/abyssal_ray.png": abyssalRay,
  "Monsters/abyssal/depth_stalker.png": depthStalker,
  "Monsters/abyssal/deepfin_shark.png": deepfinShark,
  "Monsters/abyssal/lurking_horror.png": lurkingHorror,
  "Monsters/abyssal/razorjaw_eel.png": razorjawEel,
  "Monsters/abyssal/crushclaw_crab.png": crushclawCrab,
  "Monsters/abyssal/void_banshee.png": voidBanshee,
  "Monsters/abyssal/tidewitch.png": tidewitch,
  "Monsters/abyssal/abyssal_siren.png": abyssalSiren,
  "Monsters/abyssal/coral_fiend.png": coralFiend,
  "Monsters/abyssal/abyssal_angler.png": abyssalAngler,
  "Monsters/abyssal/abyssal_boss.png": drownedColossus,
};
