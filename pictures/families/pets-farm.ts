/*
 * Draws twelve farm animals, each by its own function that starts a fresh Pic and chains shapes,
 * single pixels, lines and small letter grids onto it. The order of the calls matters, since later
 * parts lie over earlier ones: far ears and legs come first, then the body, then the head and near
 * limbs, with the face on top of the head. Some pets that face the viewer hand their picture to
 * the shared eyes helper as the last step. The functions share no changing state, and only the
 * table at the end makes them reachable from outside.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { blob, ell, mir, or, poly, tube } from "../shapes";
import { eyes } from "../templates/pets";

/**
 * Letters for the single-eye grids. Each value holds a material and a tone, the same pair that px
 * takes as two arguments. A grid is one string with a space between rows, so "wk kk kk" placed at
 * 10, 11 covers two columns and three rows: a white glint at 10,11 and ink in the other five
 * cells. Five animals share this object, so a new value here changes all their eyes.
 */
const key = { k: "ink 1", w: "white 5" };

/** A wild hare that sits up and listens. */
const rabbit = () =>
  new Pic()
    .add(tube("16,10,4 19,5,4.4 21,2.5,3"), "petGrey", { lift: -0.1 })
    .add(ell(27, 25.5, 3), "white")
    .add(blob("13,16 18,16 24,19 27,25 25.5,30 12,30.5 10,24"), "petGrey")
    .add(blob("11,18 14,17 15,23 13.5,28.5 10.5,27 10,22"), "petCream", { sh: 0 })
    .add(ell(21, 25, 5, 5), "petGrey", { line: 1, lift: 0.04 })
    .add(tube("16,29.7,2.8 23,29.7,2.8", false), "petGrey", { line: 1, lift: 0.1 })
    .add(tube("14,21,3.4 11.5,25,2.8 11.5,29.5,2.6"), "petGrey", { line: 1, lift: 0.08 })
    .add(tube("12,9,4.4 12,5,4.8 11,2.5,3"), "petGrey", { line: 1 })
    .add(tube("11.8,8,1.8 11.4,4,2", false), "rose", { tone: 3, sh: 0 })
    .add(blob("5,13 8,9 13,8 17.5,11 17.5,16 13,19 8,18"), "petGrey", { line: 1, lift: 0.05 })
    .add(blob("4.5,14 8,13.5 10,16 8,18.5 5.5,17"), "petCream", { sh: 0 })
    .px("rose", 2, "4,14 5,14 4,15")
    .px("ink", 1, "6,17 7,17")
    .map(10, 11, key, "wk kk kk");

/** Full stretch over a tuft of grass. */
const orangeRabbit = () =>
  new Pic()
    .add(blob("4,30.5 6,26 8,29 10,25.5 12,29 14,26.5 15,30.5"), "leafgreen")
    .add(tube("22,20,5 26,25,3.6 29,28,2.8"), "petRust", { lift: -0.15 })
    .add(tube("12,19,4 7,22,3.2 4,25,2.4"), "petRust", { lift: -0.15 })
    .add(ell(28, 13, 2.8), "white")
    .add(blob("9,14 15,11.5 22,11 27,14 27,20 22,22 14,21.5 9,19"), "petRust")
    .add(blob("11,19 16,20.5 22,20.5 20,22.5 13,22"), "petCream", { sh: 0 })
    .add(tube("23,17,6 27,21,4.4 29.5,24.5,3"), "petRust", { line: 1 })
    .add(tube("12,18,3.6 8,20.5,3 3,21,2.4"), "petRust", { line: 1, lift: 0.1 })
    .add(tube("11,8,3.6 16,4.5,4.4 21,4,3"), "petRust", { lift: -0.1 })
    .add(tube("10,7,3.6 13,2.8,4 17,1.8,2.6"), "petRust", { line: 1 })
    .add(blob("2.5,11 5,7 9,6 13,8 14,12.5 10,15.5 5,14.5"), "petRust", { line: 1, lift: 0.05 })
    .add(blob("2,12 5,11 7,13 6,15 3.5,14.5"), "petCream", { sh: 0 })
    .px("rose", 2, "2,11 3,11 2,12")
    .px("ink", 1, "4,14 5,14")
    .map(7, 8, key, "wk kk kk");

/** A lop-eared ball of fluff. */
const bunny = () => {
  // Kept in a variable because eyes takes the picture as an argument. The body is built round x =
  // 16, and mir supplies the second foot and ear. Pixels get no such help, so both cheeks are
  // listed by hand: cell x spans x to x + 1, which makes 31 - x its partner, as with 9 and 22 or
  // 10 and 21. The white muzzle must come before the nose grid that sits on it.
  const p = new Pic()
    .add(blob("16,12 24,14 29,21 28,28 22,30.5 10,30.5 4,28 3,21 8,14"), "petCream")
    .add(or(poly("3,24 1,26 4,27"), poly("29,23 31,26 28,27"), poly("6,16 4,16 5,19")), "petCream")
    .add(mir(ell(11, 29.4, 3.4, 1.8)), "petCream", { line: 1 })
    .add(blob("16,4 22,5 25.5,10.5 24,17 16,20.5 8,17 6.5,10.5 10,5"), "petCream", { line: 1 })
    .add(mir(blob("10,5.5 5,6.5 2,12 1.5,19 4,22.5 7,21 8.5,15 10,10")), "petLilac", { line: 1, lift: 0.05 })
    .add(or(ell(14, 4.5, 2.4), ell(17.5, 3.5, 2.6), ell(19.5, 5.5, 2)), "petCream", { line: 1 })
    .add(ell(16, 16, 3.6, 2.6), "white", { tone: 4, sh: 0 })
    .map(14, 14, { k: "ink 1", p: "rose 2", P: "rose 3" }, "Ppp. .pp. k..k .kk.")
    .px("rose", 3, "9,14 10,14 21,14 22,14");
  // Comes last so that the eyes land on the finished head. They stand at 10 and 20 on row 10,
  // above the muzzle, and this is the one call here that also names a style and a colour.
  return eyes(p, 10, 20, 10, "glossy", "petLilac 2");
};

/** Upright, with a carrot as long as itself. */
const brownBunny = () => {
  // Both ears go in before the head, which then hides their roots. The carrot follows the body and
  // head, its leaves just before it, and the paws come after the carrot so that they seem to grip
  // it. Moving the paws earlier would leave the carrot floating in front of them.
  const p = new Pic()
    .add(tube("12,10,4.4 10,4.5,4.8 8.5,2.5,3"), "petChoc")
    .add(tube("11.4,9,1.8 9.6,4,2", false), "rose", { tone: 2, sh: 0 })
    .add(tube("19,10,4.4 20.5,4.5,4.8 22.5,2.5,3"), "petChoc")
    .add(tube("19.6,9,1.8 20.8,4,2", false), "rose", { tone: 2, sh: 0 })
    .add(ell(16, 24, 7, 7), "petChoc")
    .add(mir(ell(10.5, 29.4, 4, 2)), "petChoc", { line: 1, lift: 0.08 })
    .add(blob("16,7 21,8 24,12.5 22.5,17.5 16,19.5 9,17.5 7.5,12.5 10.5,8"), "petChoc", { line: 1, lift: 0.04 })
    .add(ell(15.5, 16, 3.4, 2.4), "petCream", { hi: 4, sh: 0 })
    .px("rose", 2, "15,14 16,14")
    .px("ink", 1, "15,15 14,16 17,16 16,15")
    .add(or(tube("22,18,2 24,13,2.4 22.5,11,2", true), tube("23,18,2 28,14,2.8", false)), "leafgreen", { lift: 0.1 })
    .add(poly("20,17.5 25,17.5 25,22 14,27.5 9.5,28 11,24"), "orange", {
      // Shades the carrot in slanting bands. Halving x makes each band climb one pixel for every
      // two to the right, the same slope as the lower edge from 14,27.5 to 25,22, where the sum is
      // 34.5 at both ends. At 20,18 the sum is 28, giving tone 4; at 14,24 it is 31, giving 3;
      // from 32 upwards the tone is 2.
      fn: (x, y) => (x * 0.5 + y < 30 ? 4 : x * 0.5 + y < 32 ? 3 : x * 0.5 + y < 33.5 ? 2 : 2),
      line: 2,
    })
    .px("orange", 2, "21,19 21,20 17,21 17,22 14,24 14,25")
    .add(or(ell(22, 23, 2.4, 2), ell(13, 22, 2.4, 2)), "petChoc", { line: 1, lift: 0.1 });
  // The second eye is at 19, where the other three eyes calls in this table of pets use 20, and
  // the muzzle is likewise centred at 15.5 and not 16. Move them together if the face is shifted.
  return eyes(p, 10, 19, 11);
};

/** Chestnut pony at a trot, its mane in the wind. */
const horse = () =>
  new Pic()
    .add(or(tube("20,22,3.4 24,26,2.6 21,29.5,2.4"), tube("12,21,3.4 14.5,25.5,2.6 13.5,29.5,2.6")), "petRust", {
      lift: -0.25,
    })
    .add(tube("24,17,4 29,18,4.4 29.5,25,2"), "petCream")
    .add(or(ell(17.5, 18.5, 8, 5), tube("12,18,8 10.5,11,6", false)), "petRust")
    .add(or(tube("23,20,5 25,25,2.8 26,29.5,2.6"), tube("11.5,20,4 7,23,3 8,26.5,2.6")), "petRust", { line: 1 })
    .px("petNight", 1, "7,27 8,27 25,30 26,30 13,30 14,30 20,30 21,30")
    .add(or(tube("13,4,3.4 16.5,8,5 19,13,3"), tube("14,10,4 19,10,2")), "petCream", { line: 1, lift: -0.04 })
    .add(poly("10,6 11.5,1.5 14,5"), "petRust", { bevel: 3 })
    .add(blob("2.5,12.5 5,8 9,4.5 13,6 13.5,11 9.5,13 6,15.5 3,15"), "petRust", { line: 1, lift: 0.05 })
    .add(blob("2.5,12 5,11.5 6.5,14 4.5,16 2.5,15"), "petCream", { sh: 0, hi: 4 })
    .px("petRust", 1, "3,13")
    .add(tube("12,4,2.6 9.5,6,2.4", false), "petCream", { line: 1 })
    .map(8, 8, key, "wk kk kk");

/** A piebald at full gallop. */
const blackWhiteHorse = () =>
  new Pic()
    .add(or(tube("23,14,3 27,10.5,4 30.5,11.5,2"), tube("24,14,2.6 28,13.5,2.6 30,15,1.6")), "petNight", { lift: 0.2 })
    .add(or(tube("13,19,4 11,24.5,3 7,28.5,2.6"), tube("22,19,5 24,24,3 25,29,2.6")), "white", { lift: -0.3 })
    .add(or(ell(17.5, 16.5, 8, 4.8), tube("12,15.5,7.4 9,10,5.4", false)), "white")
    .add(or(tube("12,18,4.4 6.5,20.5,3 2.5,24.5,2.6"), tube("23.5,17.5,5.4 27.5,22,3 30,26.5,2.6")), "white", {
      line: 1,
    })
    .add(
      or(blob("17,11 21,11.5 21.5,16 18.5,18.5 15.5,16"), ell(24.5, 18, 2.8, 3), ell(10.5, 14.5, 2.4, 2)),
      "petNight",
      {
        onMat: "white",
        sh: 0,
        lift: 0.15,
      },
    )
    .px("petNight", 1, "2,25 1,25 7,29 6,29 25,30 24,30 30,27 30,28")
    .add(
      or(tube("10,4,3.4 14,6.5,5 15.5,11,3.4"), tube("13,5,3 18,4.5,1.6", false), tube("14,8,3.6 19.5,8,1.6", false)),
      "petNight",
      {
        line: 1,
        lift: 0.2,
      },
    )
    .add(poly("7.5,6 8.5,1.5 11.5,5"), "white", { bevel: 3 })
    .add(blob("1.5,12 3.8,8.5 7,4.8 11,6 11.5,10 8.5,12 5,14.8 2,14.5"), "white", { line: 1 })
    .add(blob("1.5,12 3.5,11 5.5,13 4.5,15 2,14.5"), "petGrey", { sh: 0, hi: 3 })
    .add(tube("10,4,2.6 7.5,6,2.2", false), "petNight", { line: 1, lift: 0.2 })
    .map(6, 8, { k: "ink 1", i: "petSky 3" }, "kk kk ik");

/** Round as an egg, in mid-chirp. */
const chick = () =>
  new Pic()
    .add(or(tube("14,25,2 14,30,2", false), tube("19,25,2 19,30,2", false)), "orange", { tone: 2 })
    .px("orange", 3, "12,30 13,30 14,30 17,30 18,30 19,30")
    .add(poly("25,16 30.5,14 28,21 24,22"), "petYellow")
    .add(or(ell(17, 16.5, 10.5), poly("14,7 16,2.5 18,6 21,3.5 20,8")), "petYellow")
    .add(blob("15,17 19,16 25,18 23,23 18,24 15,21"), "petYellow", { line: 1, lift: 0.05 })
    .ln(19, 21, 22, 21, null, -1)
    .add(poly("7.5,10.5 2,9.5 7,14"), "orange", { tone: 4 })
    .add(poly("7,14 3.5,17.5 9,16.5"), "orange", { tone: 2, sh: 0 })
    .px("red", 2, "6,14 7,14 6,15")
    .map(10, 10, key, "wkk kkk kkk")
    .px("rose", 3, "12,14 13,14 12,15");

/** Green down, a leaf for a crest, both wings up. */
const greenChick = () => {
  // The wings precede the body so that it covers the ends where they join. The two crest leaves
  // meet at 16,5, on top of the short stem, and are written out separately because they differ:
  // the left one reaches 10,1.5 and the right one 22.5,1, which mir could not give.
  const p = new Pic()
    .add(mir(tube("13,26,2 12.5,30,2", false)), "orange", { tone: 2 })
    .px("orange", 3, "10,30 11,30 12,30 13,30 18,30 19,30 20,30 21,30")
    .add(mir(blob("10,16 6,15 3,10 1.5,5.5 5,7 6.5,5.5 8.5,8.5 10.5,8")), "leafgreen", { lift: -0.05 })
    .add(blob("16,6 22,8.5 24.5,15 23.5,23 16,27.5 8.5,23 7.5,15 10,8.5"), "leafgreen")
    .add(ell(16, 22, 5, 4.4), "petYellow", { sh: 0, lift: 0.1, hi: 4 })
    .add(tube("16,7,1.4 16,4,1.4", false), "leafgreen", { tone: 2 })
    .add(blob("16,5 11.5,4.5 10,1.5 14,1.5"), "moss", { line: 1 })
    .add(blob("16,5 18,1.5 22.5,1 21,4.5"), "moss", { line: 1 })
    .add(poly("13,14.5 19,14.5 16,18.5"), "orange", { bevel: 3, line: 1 })
    .px("rose", 3, "9,15 10,15 21,15 22,15");
  // Row 11 keeps the eyes clear of the beak, whose top edge is at 14.5, and of the cheek pixels on
  // row 15.
  return eyes(p, 10, 20, 11);
};

/** Paddles along, ripples below. */
const duckling = () =>
  new Pic()
    .add(blob("8,20 13,16 20,17 28,13.5 30,17 28,24 22,27.5 12,27.5 8,25"), "petYellow")
    .add(blob("15,18 21,18 27,18 25,23 19,25 15,22.5"), "petYellow", { line: 1, lift: 0.04 })
    .ln(19, 22, 23, 22, null, -1)
    .add(or(ell(12, 11, 7), poly("12,5 14,1.5 15.5,4 18,3.5 17,7")), "petYellow", { line: 1 })
    .add(blob("1.5,12 4,11 8,11.5 8.5,14 5,15 2,14.5"), "orange", { line: 1 })
    .ln(3, 13, 7, 13, "orange", 1)
    .px("rose", 3, "11,14 12,14")
    .map(9, 8, key, "wk kk kk")
    .add(blob("1,27 8,25 16,26.5 24,25 31,27 28,30.5 4,30.5"), "petSky", {
      // Only the height counts, so the water lies in level bands: row 26 gets tone 4, row 28 tone
      // 3 and row 30 tone 2. The pool is added after the duckling because its top edge, at about
      // 25, has to cover the belly, which reaches down to 27.5. The ripples then go on the water.
      fn: (_, y) => (y < 27 ? 4 : y < 29 ? 3 : 2),
    })
    .ln(5, 28, 11, 28, "petSky", 5)
    .ln(19, 29, 25, 29, "petSky", 5);

/** A sailor on land. */
const blueDuckling = () => {
  // Clothes go on in layers: the white collar over body and head, the red knot over the collar,
  // the hat over the top of the head. The collar changes tone at x = 16, its mirror line, so its
  // halves differ. The hat tests height first: 10,3 gets tone 5, while lower down 10,5 gets 4 and
  // 20,5 gets 3.
  const p = new Pic()
    .add(mir(tube("12,27,2.4 11.5,29.6,2.4", false)), "orange", { tone: 2 })
    .add(mir(ell(11, 30, 3.4, 1)), "orange", { tone: 3 })
    .add(blob("16,15 22,17 25,23 22,28 10,28 7,23 10,17"), "petSky")
    .add(mir(blob("9,18 5.5,21 4,25.5 8,25 10.5,22")), "petSky", { line: 1 })
    .add(blob("16,5 21,6 24,10.5 22.5,16 16,18.5 9.5,16 8,10.5 11,6"), "petSky", { line: 1 })
    .add(mir(poly("16,18 9,17 10,21 16,24")), "white", { fn: (x) => (x < 16 ? 4 : 3), line: 1 })
    .add(poly("16,20 12.5,25.5 16,24 19.5,25.5"), "red", { bevel: 3, line: 1 })
    .add(blob("10.5,14 16,12.5 21.5,14 20,17 16,17.8 12,17"), "orange", { line: 1 })
    .ln(12, 15, 19, 15, "orange", 1)
    .add(poly("8,3 24,3 22.5,7.5 9.5,7.5"), "white", { fn: (x, y) => (y < 4 ? 5 : x < 16 ? 4 : 3), line: 1 })
    .add(ell(16, 3, 6, 1.7), "white", { tone: 3, sh: 0 })
    .ln(10, 6, 21, 6, "blue", 2)
    .px("petSky", 4, "15,26 16,26");
  // Row 10 lies between the hat, which ends at 7.5, and the bill, which starts at 12.5. Changing
  // the height of either means checking this number too.
  return eyes(p, 10, 20, 10);
};

/**
 * Turns any number of x, y, radius triples into circles and joins them into one shape, so a fleece
 * is added with a single material and a single set of options. Puffs must overlap to read as one
 * mass: centres 12,17 and 17,14 are about 5.8 apart, well within their two radii of 5.5. Spread
 * out with small radii, the same helper makes the separate curls passed to tint.
 */
const wool = (...puffs: readonly (readonly [number, number, number])[]) =>
  or(...puffs.map(([x, y, r]) => ell(x, y, r)));

/** A black-faced lamb in mid-hop. */
const lamb = () =>
  new Pic()
    .add(or(tube("12,22,3 8,25,2.6 6,28,2.4"), tube("25,21,3 28.5,24,2.4 28,28,2.4")), "petNight", { lift: 0.1 })
    .add(or(tube("15,23,3 14,29,2.6", false), tube("22,23,3 24,29,2.6", false)), "petNight", { lift: 0.25 })
    .add(wool([12, 17, 5.5], [17, 14, 5.5], [23, 14.5, 5.4], [27, 18, 3.6], [22, 20, 5.4], [15, 21, 4.6]), "petCream")
    .tint(wool([18, 16, 1.2], [23, 18, 1.2], [17, 21, 1.2], [24, 12.4, 1.2]), -1)
    .add(poly("3,8.5 0.8,13 4,14 7,11"), "petNight", { lift: 0.2 })
    .add(poly("15,8 19.5,10.5 17,14 13,12"), "petNight", { line: 1, lift: 0.2 })
    .add(blob("5,7 13,7 14.5,12 12,18.5 9,20 6,18.5 3.8,12"), "petNight", { line: 1, lift: 0.2 })
    .add(wool([6, 6.5, 3], [9.5, 5, 3.4], [13, 7, 3]), "petCream", { line: 1 })
    .px("rose", 3, "8,17 9,17 8,18 9,18")
    .map(5, 11, { k: "ink 1", w: "white 5", y: "petYellow 4" }, "yy...yy wk...wk yk...yk");

/** Curled up and fast asleep. */
const brownLamb = () => {
  // The fleece is tinted before the head and legs are added, so the curls stay behind them. Four
  // of the five lowered spots have a smaller raised spot 1.5 to the left and 1 to 1.4 above, as
  // 22,14 has 20.5,12.6, which gives each curl a lit side. The head follows, then its own tuft of
  // wool, so the tuft overlaps the brow.
  const p = new Pic()
    .add(
      wool(
        [10, 17, 5],
        [16, 13.5, 5.6],
        [22, 14.5, 5.6],
        [26.5, 20, 4.2],
        [24, 25, 5],
        [16, 25, 5.4],
        [9, 24, 4.4],
        [17, 19, 7],
      ),
      "petChoc",
      { lift: 0.04 },
    )
    .tint(wool([16, 12, 1.4], [22, 14, 1.4], [25, 20, 1.4], [19, 18, 1.4], [21, 25, 1.2]), -1)
    .tint(wool([14.5, 11, 1], [20.5, 12.6, 1], [23.5, 18.6, 1], [17.5, 16.6, 1]), 1)
    .add(tube("18,29,3 25,29.2,3", false), "petCream", { line: 1, lift: -0.1 })
    .px("petNight", 1, "26,29 26,28")
    .add(poly("17,20 22,21.5 20,25.5 16,23.5"), "petCream", { line: 1, lift: -0.1 })
    .add(blob("6,19 15,18.5 17,23 14.5,28 10,30 5.5,28.5 3.5,24"), "petCream", { line: 1 })
    .add(wool([6.5, 18.5, 2.8], [10, 17, 3.2], [14, 18, 2.8]), "petChoc", { line: 1, lift: 0.05 })
    .px("rose", 2, "7,27 8,27")
    .px("rose", 3, "4,26 12,26 13,26")
    .px("ink", 1, "8,28 9,28")
    // it dreams
    .map(24, 2, { z: "petSky 4" }, "zzzz ..z. .z.. zzzz")
    .map(21, 7, { z: "petSky 3" }, "zzz .z. zzz");
  // Closed lids replace the eyes helper. The grid is ten cells wide from x = 5: row 23 marks 5, 8,
  // 11 and 14, and row 24 marks 6, 7, 12 and 13, so each lid is a shallow curve that dips in the
  // middle.
  return p.map(5, 23, { k: "ink 1" }, "k..k..k..k .kk....kk.");
};

/**
 * Pairs each picture path with its function, not with a finished picture, so loading the module
 * draws nothing. The functions are not exported themselves, so a new animal stays unreachable
 * until it has an entry here. The path is written out by hand and does not follow if a function is
 * renamed.
 */
export const pictures: Drawings = {
  "Pets/rabbit.png": rabbit,
  "Pets/orange_rabbit.png": orangeRabbit,
  "Pets/bunny.png": bunny,
  "Pets/brown_bunny.png": brownBunny,
  "Pets/horse.png": horse,
  "Pets/black_white_horse.png": blackWhiteHorse,
  "Pets/chick.png": chick,
  "Pets/green_chick.png": greenChick,
  "Pets/duckling.png": duckling,
  "Pets/blue_duckling.png": blueDuckling,
  "Pets/lamb.png": lamb,
  "Pets/brown_lamb.png": brownLamb,
};
