/*
 * Builds nine 32-unit monster pictures entirely from code, with no image data to load. Evaluating
 * the module registers the colour ramps at once, while the drawing functions stay uncalled in the
 * exported table until a caller picks one by path. A drawing starts from a fresh Pic and passes it
 * down one chain of calls, so the functions share no canvas, just the ramp names. Order in a chain
 * is depth: back parts come first, then body, head and face, and moving a call changes what covers
 * what. Shading callbacks work on canvas coordinates, so shifting a shape means shifting its
 * thresholds too.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, or, poly, rect, tube } from "../shapes";

// A ramp is six hex colours from darkest to lightest, and drawings refer to them as shades 0 to 5.
// Names are shared between figures: mobSnowFur colours the wolf, the giant's trim and shoulders
// and the overlord's collar, and mobLichRobe also colours the overlord's cape, so an edit here
// recolours more than one picture. A renamed key must be changed in the drawings as well, since
// they refer to it by plain string.
addRamps({
  mobSnowFur: "26284c 5a6492 8c9cc0 c0cfe2 ecf3f8 ffffff",
  mobYeti: "3a2c4a 7c7898 b2b0c4 dedcdf f8f5ec ffffff",
  mobYetiSkin: "1e1a48 3c3a80 5c60b0 8490d4 b2c0ee e2ecff",
  mobGiantSkin: "16264a 2c4c7c 4a78a6 74a6c6 a8d2de e0f6f4",
  mobBeard: "3a1c28 7a3c30 b4602e e08a3c f8b860 ffe4a4",
  mobWyrm: "12304a 246080 3c98a6 74cabc b4ecd2 f4fff0",
  mobWyrmWing: "2a1c50 503a8c 7c60bc a88ede d2bcf6 f4e8ff",
  mobBlizzard: "2a2460 5450a0 8482d0 b4b6ee dee2fc ffffff",
  mobGlacier: "0e1c48 1c3c84 2c66b8 4c98dc 8ccef4 e0fbff",
  mobLichRobe: "0e1438 1e2a64 30489a 4a70c8 80a6ea c8e0ff",
  mobOverlord: "101638 24305c 3c5084 5c7aac 94b4d4 dff2fa",
});

/**
 * The ice spikes go down first so that the body hides their roots, and the chest ruff precedes the
 * head so the muzzle overlaps it. The face grid starts at (8,7) and is 16 wide, covering x 8 to
 * 23. That keeps it centred with the mirrored ears: the bright eye pixels land at x 11 and x 20,
 * which add up to 31.
 */
const iceWolf = () =>
  new Pic()
    .add(poly("22,16 25,8 26.5,14 29.8,10 28.5,17 30.8,18 27,24"), "frost", {
      // Diagonal bands put the light at the upper left. Pixel (25,12) sums to 37 and gets 5,
      // (28,12) sums to 40 and gets 3, and (29,16) sums to 45 and gets 2.
      fn: (x, y) => (x + y < 38 ? 5 : x + y < 42 ? 3 : 2),
    })
    .add(poly("10,16 7,8 5.5,14 2.2,10 3.5,17 1.2,18 5,24"), "frost", { fn: (x, y) => (x - y < -12 ? 4 : 3) })
    .add(blob("8,16 24,16 26.5,23 24,29 8,29 5.5,23"), "mobSnowFur", { lift: -0.18 })
    .add(mir(tube("9,22,5.6 8.5,29,4.4", false)), "mobSnowFur", { line: 1, lift: -0.06 })
    .add(mir(tube("13.2,22,4.6 13,29,4", false)), "mobSnowFur", { line: 1 })
    .px("frost", 1, "7,30 9,30 12,30 14,30 17,30 19,30 22,30 24,30")
    .add(
      poly("16,12 24,14 26.5,18 23.5,18.5 24,22 20.5,21 19,25.5 16,23 13,25.5 11.5,21 8,22 8.5,18.5 5.5,18 8,14"),
      "mobSnowFur",
      {
        // The y test comes first so the ruff's lower points go dark across its full width. At x 10
        // the shade is 4 on row 16 but 2 on row 21.
        fn: (x, y) => (y > 20 ? 2 : x < 13 ? 4 : x < 19 ? 3 : 2),
        line: 1,
      },
    )
    .add(mir(poly("8.5,9 7.6,1.2 14,5")), "mobSnowFur", { bevel: 3, line: 1 })
    .add(mir(poly("9.6,7.5 9,3.6 12,5.6")), "frost", { tone: 2, sh: 0 })
    .add(
      poly("16,3.5 21,5 23.5,9 26,13 22.5,14 20.5,17.5 18.5,21 13.5,21 11.5,17.5 9.5,14 6,13 8.5,9 11,5"),
      "mobSnowFur",
      {
        k: 0.9,
        line: 1,
        lift: 0.02,
      },
    )
    .add(poly("16,4 18,9 17.6,15 14.4,15 14,9"), "mobSnowFur", { fn: (x) => (x < 16 ? 5 : 4), sh: 0 })
    .map(
      8,
      7,
      { k: "ink 1", c: "cyan 4", C: "cyan 5", w: "white 5", n: "ink 3", r: "red 2", d: "mobSnowFur 1", b: "frost 2" },
      `
      .kk..........kk.
      .kkkk......kkkk.
      ..kCck....kcCk..
      ...ccck..kccc...
      ....dd....dd....
      ................
      .....d.nn.d.....
      ....d.kkkk.d....
      ......kkkk......
      ....kkkkkkkk....
      ....wkwkkwkw....
      ....wkrrrrkw....
      ....kwkrrkwk....
      .....kkkkkk.....`,
    );

/**
 * One silhouette is filled first, then flat facets are laid over it with sh 0. The facets repeat
 * its corners, such as (16,1), (7.5,13), (24.5,13) and (16,30.9), and meet along shared inner
 * edges. If a corner moves, the facets touching it must move too, or the plain base shade shows
 * through as a gap.
 */
const iceElemental = () =>
  new Pic()
    .add(mir(poly("1.2,13 4.5,7.5 7.4,12 6,19.5 3,18")), "frost", {
      // The callback sees canvas x even for the mirrored copy, which lets the two shards be lit
      // differently. Pixel (5,10) gets 5, while its mirror at (26,10) gets 3.
      fn: (x, y) => (x < 16 ? (x < 4 ? 4 : y < 13 ? 5 : 3) : x < 27 ? 3 : 2),
    })
    .add(mir(poly("4.5,21.5 8,20.5 9.5,24.5 7.5,29.5 5,26")), "frost", {
      // The left shard is bright at x 5 and 6, then drops to 3. On the mirrored right one, x 22 to
      // 24 stay at 3 and x 25 onward falls to 1, so the outer edge is the darkest part.
      fn: (x) => (x < 7 ? 5 : x < 16 ? 3 : x < 25 ? 3 : 1),
    })
    .add(poly("11,6 8.6,1.8 13.5,4.5"), "frost", { tone: 4 })
    .add(poly("21,6 24,2.2 18.5,4.5"), "frost", { tone: 2 })
    .add(poly("16,1 21,6 24.5,13 22.5,20 19,26 16,30.9 13,26 9.5,20 7.5,13 11,6"), "frost", { tone: 3, line: 1 })
    .add(poly("16,1 11,6 7.5,13 12,13"), "frost", { tone: 5, sh: 0 })
    .add(poly("16,1 12,12 20,12"), "frost", { tone: 4, sh: 0 })
    .add(poly("16,1 21,6 24.5,13 20,13"), "frost", { tone: 3, sh: 0 })
    .add(poly("7.5,13 12,12.5 13.5,21 16,30.9 13,26 9.5,20"), "frost", { tone: 4, sh: 0 })
    .add(poly("12,12 20,12 18.5,21 16,30 13.5,21"), "frost", { tone: 3, sh: 0 })
    .add(poly("24.5,13 20,12.5 18.5,21 16,30.9 19,26 22.5,20"), "frost", { tone: 2, sh: 0 })
    .map(
      9,
      9,
      { k: "frost 0", w: "white 5", c: "cyan 4", d: "frost 1" },
      `
      kk..........kk
      kkkk......kkkk
      .kwwkk..kkwwk.
      .kkwwk..kwwkk.
      ...kkk..kkk...
      ..............
      ..............
      ...kkkkkkkk...
      ...kwkwwkwk...
      ....kwkkwk....
      .....kkkk.....`,
    )
    .px("white", 5, "3,23 29,22 6,5 26,6");

/**
 * Arms come after the torso and hands after the ragged cuffs, so the nearer part covers the joint.
 * The horns are added before the head, whose outline hides their thick roots near (11.5,6). Tube
 * triples read as x, y and thickness, so the arm tapers from 7.6 at the shoulder to 5.4 at the
 * wrist. The toe pixels are listed for both sides by hand: x 3, 5 and 7 pair with 28, 26 and 24.
 */
const yeti = () =>
  new Pic()
    .add(mir(tube("12.5,25,7 11.5,28.6,7", false)), "mobYeti", { lift: -0.1 })
    .add(mir(ell(10.5, 29.6, 3.8, 1.4)), "mobYetiSkin", { lift: -0.1 })
    .add(
      poly("16,6 24,8 28,14 26,19 25.5,24 22,23.6 20.5,27 18,25 16,28 14,25 11.5,27 10,23.6 6.5,24 6,19 4,14 8,8"),
      "mobYeti",
      { k: 0.85, lift: -0.04 },
    )
    .add(mir(tube("7,13,7.6 4.8,19,6 5.4,24,5.4")), "mobYeti", { line: 1 })
    .add(mir(poly("1.2,21 3,19 8.6,20 8.8,24.5 7,23.6 5.6,26 4,23.8 2,25.5")), "mobYeti", { bevel: 4 })
    .add(mir(ell(5.2, 26.6, 3.2, 2.6)), "mobYetiSkin", { line: 1 })
    .px("white", 5, "3,29 5,29 7,29 24,29 26,29 28,29")
    .add(mir(tube("11.5,6,3.2 7.4,5.5,2.8 6.2,1.8,1.4")), "bone", { line: 1, lift: -0.08 })
    .add(
      poly(
        "16,1.2 18,3 21.5,3.4 23.6,7.5 25.5,12 23,13.6 23.5,18 20.5,18.4 19.5,21.6 16,20 12.5,21.6 11.5,18.4 8.5,18 9,13.6 6.5,12 8.4,7.5 10.5,3.4 14,3",
      ),
      "mobYeti",
      {
        k: 0.9,
        line: 1,
        lift: 0.04,
      },
    )
    .add(blob("16,7 20,7 21.5,11 20.5,16 16,18.6 11.5,16 10.5,11 12,7"), "mobYetiSkin", { k: 0.8, line: 1 })
    .map(
      10,
      7,
      {
        k: "ink 1",
        y: "gold 5",
        o: "gold 3",
        w: "white 5",
        f: "mobYeti 4",
        l: "mobYetiSkin 4",
        r: "red 2",
        d: "mobYetiSkin 1",
      },
      `
      .ff......ff.
      .kkkk..kkkk.
      ..yyk..kyy..
      ..oy.ll.yo..
      .....dd.....
      ............
      ..kkkkkkkk..
      .kkwkkkkwkk.
      .kkwkrrkwkk.
      ..kkrrrrkk..
      ..kwkkkkwk..
      ....kkkk....`,
    );

/**
 * The figure is centred on x 15, not 16, leaving room for the weapon on the right. That is why mir
 * is given 15 and the face grid spans x 9 to 20. A mir call without that argument would set its
 * right half one unit off. The shaft is drawn first so that the fist near (26.8,23.6) closes over
 * it. Blank rows in the face grid leave the beard visible between the eyes and the mouth on row
 * 17.
 */
const frostGiant = () =>
  new Pic()
    .add(tube("27.5,29.5,2.2 26,9,2.2", false), "wood", { fn: (x) => (x < 26 ? 4 : 2) })
    .add(poly("20.5,3 24,1.3 30,2.6 30.8,7 28.5,11.5 23,11 20.6,7.5"), "frost", {
      // The diagonal test wins over the column tests, giving the block a lit upper-left corner.
      // Pixel (22,5) sums to 27 and gets 5; past that limit, x 26 gets 4, x 28 gets 3 and x 29
      // gets 2.
      fn: (x, y) => (x + y < 29 ? 5 : x < 27 ? 4 : x < 29 ? 3 : 2),
      line: 1,
    })
    .add(mir(tube("11.5,25,6 11,29,5.6", false), 15), "brown", { lift: -0.04 })
    .add(blob("6,16 24,16 25,22 21,27 9,27 5,22"), "mobGiantSkin", { k: 0.85 })
    .add(poly("7,22.5 23,22.5 24,28 21,26.6 18.5,29 15,26.6 11.5,29 9,26.6 6,28"), "leather", {
      // The split sits left of the body's centre at 15, so the lit part is the narrower one: x 12
      // gets 3 and x 13 already gets 2.
      fn: (x) => (x < 13 ? 3 : 2),
      line: 1,
    })
    .add(
      poly(
        "5,22 7,21 9,22 11,21 13,22 15,21 17,22 19,21 21,22 23,21 25,22 24,24.6 22,24 20,25 18,24 16,25 14,24 12,25 10,24 8,25 6,24",
      ),
      "mobSnowFur",
      { fn: (x, y) => (y < 23 ? 4 : 2) - (x > 18 ? 1 : 0) },
    )
    .add(tube("6.5,18,6 3.8,23,5.4", false), "mobGiantSkin", { line: 1 })
    .add(ell(4.3, 25.6, 3), "mobGiantSkin", { line: 1 })
    .add(tube("23.5,18,6 26,21.5,5", false), "mobGiantSkin", { line: 1 })
    .add(ell(26.8, 23.6, 3, 2.6), "mobGiantSkin", { line: 1, lift: 0.05 })
    .ln(25, 23, 29, 23, null, -1)
    .add(mir(blob("2,18.5 3.6,14 8,13 12,16 10,19 7.5,18 5.5,20"), 15), "mobSnowFur", { line: 1, lift: -0.05 })
    .add(tube("10,8,3.6 5.6,7.4,3.2 4.4,2.4,1.5"), "bone", { lift: -0.05 })
    .add(tube("20,8,3.6 22.6,7.6,3", false), "bone", { tone: 3, line: 2 })
    .px("bone", 1, "23,7 23,8")
    .add(blob("15,4 20,6 21.5,11 20.5,17 15,20 9.5,17 8.5,11 10,6"), "mobGiantSkin", { line: 1 })
    .add(
      poly(
        "8.5,13 11,14.5 15,13.5 19,14.5 21.5,13 22.5,18 20,21 18.5,25 16.5,23.5 15,27 13.5,23.5 11.5,25 10,21 7.5,18",
      ),
      "mobBeard",
      { fn: (x, y) => (x < 12 ? 4 : x < 18 ? 3 : 2) - (x % 3 === 0 && y > 18 ? 1 : 0), line: 1 },
    )
    .add(blob("8.2,9.5 8.6,5 12,1.8 15,1.2 18,1.8 21.4,5 21.8,9.5 15,8.5"), "iron", { line: 1 })
    .add(poly("8,8 22,8 22,10 16.2,9.8 16,13 14,13 13.8,9.8 8,10"), "gold", {
      // Band and nose guard are one polygon, so a single left-to-right fade covers both. The
      // guard's columns, x 14 and 15, fall in the middle range and take shade 3.
      fn: (x) => (x < 13 ? 4 : x < 18 ? 3 : 2),
      line: 1,
    })
    .map(
      9,
      10,
      { k: "ink 1", c: "cyan 5", w: "white 5", r: "red 1" },
      `
      kkkk....kkkk
      .kck....kck.
      ............
      ............
      ............
      ............
      ............
      ...kkkkkk...
      ....wkkw....`,
    );

/**
 * The dragon faces left, so nothing here is mirrored. Wing ribs are drawn right after their
 * membrane and end close to its points, for example (15,2) beside (14,1.5), so a moved wingtip
 * needs its rib moved as well. The head is built as lower jaw, dark mouth, then upper head,
 * leaving a dark gap in which the teeth on rows 19 and 21 show. The first grid ends on row 21 and
 * the breath grid starts on row 22, so they don't overwrite each other.
 */
const iceDragon = () =>
  new Pic()
    .add(
      poly("16,15 17,7 14,1.5 19.5,3.4 23,1.2 24.5,5.6 29.4,5 28,9.5 30.8,13 26,14.5 24,18.5 20,18"),
      "mobWyrmWing",
      { fn: (x, y) => (x < 19 || y < 5 ? 4 : x + y < 35 ? 3 : 2) },
    )
    .ln(18, 15, 15, 2, "mobWyrm", 4)
    .ln(19, 15, 22, 3, "mobWyrm", 4)
    .ln(20, 16, 28, 6, "mobWyrm", 3)
    .ln(21, 17, 29, 13, "mobWyrm", 3)
    .add(poly("12,17 9,10.5 4.6,4.4 4.4,8.5 1.4,8.6 4,12 3,15.4 7.4,15.4"), "mobWyrmWing", {
      // This wing stops at shade 3, whereas the other one reaches 4, which makes it recede behind
      // the body. Pixel (5,7) sums to 12 and gets 3; (8,12) sums to 20 and gets 2.
      fn: (x, y) => (x + y < 14 ? 3 : 2),
    })
    .ln(11, 15, 5, 5, "mobWyrm", 3)
    .ln(10, 16, 2, 9, "mobWyrm", 2)
    .add(tube("21,19,6 26.5,22,4 29,27,2.6 25.6,29.6,1.8 23,27.6,1.2"), "mobWyrm")
    .add(blob("10,15 17,13.5 22.5,16 24,20 20.5,23.5 14,23 10,20"), "mobWyrm", { line: 1 })
    .add(blob("10.5,18 15,20 21,22.6 17,24 12.5,23 9.5,20.5"), "glass", {
      // The belly fades away from the head: x 13 gets 4, x 14 to 17 get 3 and the rest 2. The
      // foreleg is added afterwards and covers part of the dark end.
      fn: (x) => (x < 14 ? 4 : x < 18 ? 3 : 2),
      sh: 0,
    })
    .add(tube("19.5,21.5,4.4 19,25.5,3 16.5,28,2"), "mobWyrm", { line: 1 })
    .px("white", 5, "15,29 17,29 14,28")
    .add(poly("10,12 12.4,5.5 14.5,8.5 16.4,7 15.5,13"), "frost", { fn: (x) => (x < 13 ? 5 : 3), line: 1 })
    .add(poly("3,19 12,17 13,20 9,22 5,22.4"), "mobWyrm", { lift: -0.15 })
    .add(poly("2.5,18.5 12,16.5 10.5,20 4.5,20.6"), "ink", { tone: 1, sh: 0 })
    .add(blob("1.3,17.6 2.5,14.6 6,13.6 8.5,10.4 13,10.4 15.6,14 14.6,18 10.5,18 6,18.4"), "mobWyrm", {
      line: 2,
      lift: 0.05,
    })
    .map(
      1,
      13,
      { k: "ink 1", r: "red 4", w: "white 5", c: "cyan 4" },
      `
      ......kkk...
      .......krkk.
      .k.....rrk..
      ............
      ............
      ............
      .w.w.w.w....
      ............
      ...w.w.w....`,
    )
    .map(
      1,
      22,
      { w: "white 5", c: "cyan 4", C: "cyan 3" },
      `
      ...cC...
      ..cwC...
      .cwwcC..
      .cwcCC..
      cwwcC...
      cwc.C.C.
      .c.C....
      c..C.C..`,
    );

/**
 * The hood covers the shoulder ends of the arms, and the flat ink shape then hollows it out for
 * the face grid at (11,9). Swapping those steps would bury the eyes. The streaks are two tubes
 * joined with or, so they are added and shaded as one shape. The loose white pixels come last and
 * sit on top of whatever they cross.
 */
const blizzardWraith = () =>
  new Pic()
    .add(
      poly("8,17 24,17 25.5,21 22,23 23,25.5 19.5,26.5 19,29 15,30.8 15.5,28 12,27 13,24.5 9,23.5 10,21.5 6.5,20"),
      "mobBlizzard",
      {
        // Slanted stripes repeat every seven pixels along a row, two at 5, two at 3 and three at
        // 2, and shift two pixels left on the next row down. On row 20, x 10 gives 50 % 7 = 1 and
        // shade 5, x 12 gives 3 and shade 3, and x 14 gives 5 and shade 2.
        fn: (x, y) => ((x + y * 2) % 7 < 2 ? 5 : (x + y * 2) % 7 < 4 ? 3 : 2),
      },
    )
    .add(
      or(tube("3,24,1.8 9,27.5,1.8 18,27,1.6 27,22.5,1.2"), tube("5,28.8,1.2 12,30,1.4 21,28.8,1.2")),
      "mobBlizzard",
      { tone: 4, sh: 0 },
    )
    .add(mir(tube("11,15,5 5,16.5,4 3,12,3 4,8.5,2")), "mobBlizzard", { line: 1 })
    .add(or(poly("2,9 1.2,3 4,7.5"), poly("4,8 5.5,2 6.4,8"), poly("6,9 9,5 7.4,11")), "frost", {
      // Rows above 6 are the claw tips and take the brightest shade. The colour depends on height
      // alone, hence the ignored first argument.
      fn: (_, y) => (y < 6 ? 5 : 4),
    })
    .add(or(poly("30,9 30.8,3 28,7.5"), poly("28,8 26.5,2 25.6,8"), poly("26,9 23,5 24.6,11")), "frost", {
      // These points are the left claws reflected by hand as 32 - x, so 1.2 becomes 30.8 and 5.5
      // becomes 26.5. They are a separate layer so the shades can sit one step lower. Change both
      // sets together.
      fn: (_, y) => (y < 6 ? 4 : 3),
    })
    .add(
      poly(
        "16,1.2 19,4 22.4,5.4 23.4,11 25.4,15.5 22.5,17 22,20.5 19,19.5 16,22.6 13,19.5 10,20.5 9.5,17 6.6,15.5 8.6,11 9.6,5.4 13,4",
      ),
      "mobBlizzard",
      {
        k: 0.9,
        line: 2,
        lift: 0.03,
      },
    )
    .add(blob("16,6.5 19.6,8.5 20.6,12.5 19.4,17 16,19.5 12.6,17 11.4,12.5 12.4,8.5"), "ink", { tone: 1, sh: 0 })
    .map(
      11,
      9,
      { c: "cyan 4", C: "cyan 3", w: "white 5", d: "frost 2", e: "frost 1" },
      `
      c........c
      cw......wc
      .cwc..cwc.
      ..cc..cc..
      ..........
      ...eeee...
      ..eddddde.
      ..wdwdwdw.
      ...w.w.w..
      .....w....`,
    )
    .px("white", 5, "2,20 28,26 29,18 6,24 24,29");

/**
 * The body is deliberately lopsided, with separate left and right polygons in place of mir. The
 * chest is filled, then a flat dark cavity, then the skull grid at (11,15), which lies inside that
 * cavity. Shoulders, arms and head follow, so they overlap the torso's edges. The head's grid
 * starts at (10,5), matching the left edge of the head polygon.
 */
const iceGolem = () =>
  new Pic()
    .add(or(poly("8,23 14,23 14,30 7,30"), poly("18,23 23.5,23 24.5,30 18,30")), "mobGlacier", { bevel: 2 })
    .add(poly("7,8 25,7 26,16 23.5,25 9,25.5 6,17"), "mobGlacier", {
      // The left edge and top rows stay at 4 whatever the diagonal says. Pixel (8,14) gets 4,
      // (12,11) sums to 23 and gets 3, and (24,11) sums to 35 and gets 2. The cavity drawn next
      // hides much of the middle.
      fn: (x, y) => (x < 9 || y < 10 ? 4 : x + y < 33 ? 3 : 2),
    })
    .add(poly("9.5,13 22.5,13 22,23 10.5,23.5"), "mobGlacier", { tone: 1, sh: 0 })
    .map(
      11,
      15,
      { b: "bone 4", B: "bone 3", d: "bone 2", k: "ink 1", g: "mobGlacier 4", G: "mobGlacier 3" },
      `
      ..bbBBB...
      .bbBBBBd.g
      .bkkBkkdg.
      .bkkBkkd..
      g.bBkBd...
      ..BkBkB...
      .g.BBd..G.`,
    )
    .add(poly("20,9 22,3.4 25,7 28.4,4.6 30.4,11 28,15.6 22,15"), "mobGlacier", {
      // The whole range from 5 to 2 is used on this one crystal. Pixel (22,6) sums to 28 and gets
      // 5, while on row 10 x 24 gets 4, x 27 gets 3 and x 29 gets 2.
      fn: (x, y) => (x + y < 30 ? 5 : x < 26 ? 4 : x < 28 ? 3 : 2),
      line: 2,
    })
    .add(poly("2.5,9 5,3 8,6.5 11,10.5 9.5,15 3.5,15.5"), "mobGlacier", {
      // The shade stops at 3 because this shoulder is on the lit side: (5,5) gets 5, (5,12) gets 4
      // and (9,12) gets 3.
      fn: (x, y) => (x + y < 13 ? 5 : x < 7 ? 4 : 3),
      line: 2,
    })
    .add(poly("1.2,18 4,15.5 9.5,17 10.6,23 9,29.5 3,30 1.2,25"), "mobGlacier", {
      // Test order matters at the bottom of the arm. Darkening below row 26 is reached just for x
      // 7 and beyond, so (8,28) gets 2 while (5,28) keeps 4 and the lit left side runs to the
      // ground.
      fn: (x, y) => (x < 4 || y < 19 ? 5 : x < 7 ? 4 : y > 26 ? 2 : 3),
      line: 2,
    })
    .add(poly("24,16.5 28.5,16 30.4,21 29,26.5 25,27 23,22"), "mobGlacier", {
      // The far arm peaks at 4, one step under the left arm. Its top rows are lit across the full
      // width: (28,17) gets 4, but (29,22) gets 2.
      fn: (x, y) => (y < 19 ? 4 : x < 27 ? 3 : 2),
      line: 2,
    })
    .ln(4, 26, 4, 29, null, -2)
    .ln(7, 26, 7, 29, null, -2)
    .ln(27, 23, 27, 26, null, -2)
    .add(poly("10.5,4 14,1.2 20,2 22,6 21,12 17.5,14 12,13 10,9"), "mobGlacier", {
      // The top rows get 5 before the columns are looked at, so (20,3) is bright although (20,8)
      // is 2. The eye grid begins on row 5, just below that lit cap.
      fn: (x, y) => (y < 5 ? 5 : x < 13 ? 4 : x < 19 ? 3 : 2),
      line: 2,
    })
    .map(
      10,
      5,
      { k: "ink 1", w: "white 5", c: "cyan 4", d: "mobGlacier 1" },
      `
      kkk.....kkk.
      .kkkk.kkkk..
      .cwwk.kwwc..
      ..cc...cc...
      ............
      ..kkkkkkkk..
      ..wkwkkwkw..`,
    );

/**
 * The staff goes first so the finger pixels at (3,19) can close over it, and the blank rows
 * between the fingers let the staff show through. Short grids are written on one line with spaces
 * between rows. Head, skull and crown are centred near x 17, so the two head grids start at x 10
 * and x 12; a default mir would not line up with them.
 */
const iceLich = () =>
  new Pic()
    .add(tube("5,30.4,2 5,10,2", false), "frost", { fn: (x) => (x < 5 ? 4 : 2) })
    .map(
      1,
      1,
      { w: "white 5", c: "frost 4", C: "frost 3" },
      `
      ....w....
      .w..c..w.
      ..w.c.c..
      ...wcc...
      wccwwwccC
      ...ccC...
      ..c.C.C..
      .c..C..C.
      ....C....`,
    )
    .add(blob("12,15 23,15 26,21 28,30 24,28.6 21.5,30.8 18,28.5 14.5,30.8 11.5,28.6 8.5,30 10,21"), "mobLichRobe", {
      lift: -0.04,
    })
    .ln(14, 20, 13, 28, null, -1)
    .ln(21, 20, 23, 28, null, -1)
    .add(poly("15.5,17 19,17 19.5,28 15,28"), "frost", { fn: (x) => (x < 17 ? 4 : 3) })
    .ln(15, 20, 19, 20, "frost", 1)
    .ln(15, 24, 19, 24, "frost", 1)
    .add(tube("12.5,17.5,5 8.5,20.5,5", false), "mobLichRobe", { line: 1 })
    .map(3, 19, { w: "bone 5", b: "bone 3", d: "bone 2" }, "wwbbd ..... wwbbd ..... wbbd.")
    .add(tube("22.5,17.5,5 26.5,19.5,5", false), "mobLichRobe", { line: 1 })
    .map(25, 13, { w: "bone 5", b: "bone 3", c: "cyan 4", C: "cyan 5" }, "..c..c .cCc.. ..c... b.b.b. bbbbb. .bbb..")
    .add(blob("17,2.5 22.4,4.6 25,10 24,15.5 21.5,18.6 12.5,18.6 10,15.5 9,10 11.6,4.6"), "mobLichRobe", {
      line: 2,
      lift: 0.03,
    })
    .add(blob("17,5.5 21.4,7.5 22,12 20,16.4 17,18 14,16.4 12,12 12.6,7.5"), "bone", { line: 2, lift: 0.03 })
    .map(
      10,
      1,
      { o: "frost 1", w: "white 5", c: "frost 4", C: "frost 3", d: "frost 2" },
      `
      ......w......
      ..w...wC..c..
      w.wo.owCo.cCc
      wcwcowcCocCCd
      owcccwcCCCCdo
      .wcccccCCCdd.
      ..ooooooooo..`,
    )
    .map(
      12,
      9,
      { k: "ink 1", c: "cyan 4", C: "cyan 5", w: "white 5", i: "frost 4", I: "frost 3" },
      `
      kkk..kkk..
      kkkk.kkkk.
      kCck.kCck.
      .kk.k.kk..
      ....k.....
      ..........
      .wkwkwkw..
      .kkkkkkk..
      .iwiwiwi..
      ..i.iIi...
      ..i.iI....
      ....i.....`,
    );

/**
 * The ice spikes are a backdrop and stay dim: left ones get 3 at their outer ends and 2 elsewhere,
 * so (3,10) is 3 and (8,10) is 2, while right ones drop to 1 where x exceeds 31 - y, as at
 * (28,10). The crown grid fills rows 1 to 10 and the face grid starts on row 11, so a row added to
 * the crown would run into the brow.
 */
const frozenOverlord = () =>
  new Pic()
    .add(
      or(
        mir(poly("11,18 1.2,11.6 1.8,8.4 9,12")),
        mir(poly("11,14 2.6,5.6 2.2,1.6 6,3.4 12,9")),
        mir(poly("8,21 1.2,18.6 1.4,15.5 8,17")),
      ),
      "frost",
      { fn: (x, y) => (x < 16 ? (x > y - 1 || x > 5 ? 2 : 3) : x > 31 - y ? 1 : 2) },
    )
    .add(poly("8,18 24,18 29,30.8 3,30.8"), "mobLichRobe", { fn: (x) => (x < 16 ? 2 : 1) })
    .add(mir(tube("12.6,26,6 12.2,29.4,5.6", false)), "mobOverlord", { lift: -0.05, line: 2 })
    .add(blob("7,18 25,18 25,23 22,28 10,28 7,23"), "mobOverlord", { k: 0.8 })
    .add(poly("9.5,24 22.5,24 23,28 19,27 16,30 13,27 9,28"), "mobOverlord", {
      // The shade changes at x 13 and x 19, exactly where the lower edge has its notches. One
      // polygon therefore reads as three hanging plates, at 4, 3 and 2.
      fn: (x) => (x < 13 ? 4 : x < 19 ? 3 : 2),
      line: 2,
    })
    .add(rect(9, 23, 14, 2), "gold", { fn: (x, y) => (y < 24 ? 4 : 2) - (x > 19 ? 1 : 0), line: 1 })
    .add(mir(tube("6.5,20,5.4 4.8,24.6,4.6", false)), "mobOverlord", { line: 2 })
    .add(mir(ell(5, 26.6, 3, 2.5)), "mobOverlord", { line: 2, lift: 0.1 })
    .add(
      mir(blob("1.6,20.5 2.8,16.8 7,14.8 12,16.4 16,19 16,22.6 12.5,21.6 11,23.4 8.5,21 6,22.8 4.5,20.6")),
      "mobSnowFur",
      {
        line: 2,
        lift: -0.02,
      },
    )
    .add(blob("16,7 20.5,8 22.4,12 21.8,16.5 19.3,20 16,21.6 12.7,20 10.2,16.5 9.6,12 11.5,8"), "mobOverlord", {
      line: 2,
      lift: 0.03,
    })
    .map(
      7,
      1,
      {
        o: "frost 1",
        w: "white 5",
        c: "frost 4",
        C: "frost 3",
        d: "frost 2",
        g: "gold 4",
        G: "gold 3",
        y: "gold 5",
        b: "gold 2",
        r: "ruby 3",
        R: "ruby 5",
        k: "gold 1",
      },
      `
      ........wc........
      ....w...wc...c....
      w...wc.owCo.cC...c
      wc..wcoowCoocCo.cC
      owc.wcowcCdocCocCd
      owcowccwcCdcCdocCd
      .wccwccwcCdCCdCCd.
      .yyygggRrgGGGGbbb.
      .kggggRrrrGGGbbbk.
      ..kkkkkrrkkkkkkk..`,
    )
    .map(
      9,
      11,
      { k: "ink 1", w: "white 5", c: "cyan 4", C: "cyan 3", i: "frost 4", I: "frost 3", d: "mobOverlord 1" },
      `
      .kk........kk.
      ..kkk....kkk..
      ..cwwk..kwwc..
      ..kccw..wcck..
      ...kk....kk...
      .....k..k.....
      ..iik.dd.kii..
      ..iiikkkkiiI..
      ...iiiiiiII...
      ...i.iiiI.I...
      .....i.I......`,
    );

/**
 * Values are the functions themselves, not their results, so a picture is drawn when its entry is
 * called, after the ramps above are registered. The key is what a lookup must match and need not
 * follow the function's name: boss_frost.png leads to frozenOverlord.
 */
export const pictures: Drawings = {
  "Monsters/frostlands/ice_wolf.png": iceWolf,
  "Monsters/frostlands/ice_elemental.png": iceElemental,
  "Monsters/frostlands/yeti.png": yeti,
  "Monsters/frostlands/frost_giant.png": frostGiant,
  "Monsters/frostlands/ice_dragon.png": iceDragon,
  "Monsters/frostlands/blizzard_wraith.png": blizzardWraith,
  "Monsters/frostlands/ice_golem.png": iceGolem,
  "Monsters/frostlands/ice_lich.png": iceLich,
  "Monsters/frostlands/boss_frost.png": frozenOverlord,
};
