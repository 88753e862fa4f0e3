/*
 * Draws fifteen more pets, many of them tied to a trade, each in its own function that builds a
 * fresh Pic from back to front. Tails and far limbs come first, then body and head, then whatever
 * the pet holds, and usually the paws over that so the grip looks right. Faces are made in one of
 * two ways: a letter grid or pixels drawn directly, or the shared eyes helper called on the
 * finished picture. Tone functions give larger props flat facets of light and shade. The closing
 * table is the only export.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";
import { eyes } from "../templates/pets";
import { mirrored } from "../typed";

/**
 * Base letters for dark and glint cells. Some grids use it as it is, others spread it into a
 * larger key and add letters of their own. The spread comes first there, so a later entry with the
 * same letter would win. Changing a value here alters each of those faces. The constant is
 * separate from the material named "ink" in the strings.
 */
const ink = { k: "ink 1", w: "white 5" };

/** Arched back, bristling tail, and eyes like lanterns. */
const blackCat = () =>
  new Pic()
    .add(tube("24,18,4 28,13,4.4 27,7,5 29,2.5,2.6"), "petNight")
    .px("petNight", 4, "25,6 24,9 30,10 30,14 24,4")
    .add(or(tube("12,20,3.6 13,29,3", false), tube("25,19,4 23.5,29,3", false)), "petNight", { lift: -0.2 })
    .add(blob("8,16 11,11 17,8 23,10 27,16 26,21 18,19 11,21"), "petNight")
    .add(poly("13,10 14,6.5 16,9 18,5.5 19.5,9 22,7 22,11"), "petNight", { lift: 0.1 })
    .add(or(tube("9,19,3.8 8,29,3", false), tube("27,19,4 28,29,3", false)), "petNight", { line: 1, lift: 0.05 })
    .px("petNight", 4, "7,30 8,30 28,30 29,30")
    .add(tube("5,19.5,2.4 9,21,2.6 13,18.5,2.4"), "purple", { lift: 0.1 })
    .add(ell(8.5, 22.5, 1.7), "gold", { line: 1 })
    .add(or(poly("2.5,12 2,4 7,8.5"), poly("14.5,12 14.5,4 9,8.5")), "petNight", { lift: 0.08 })
    .px("rose", 2, "3,7 4,8 3,8 13,7 12,8 13,8")
    .add(blob("8.5,7.5 13,9 15,13 13,18 8.5,19.5 4,18 1.8,13 4,9"), "petNight", { line: 1, lift: 0.06 })
    .map(
      3,
      11,
      { y: "petYellow 4", Y: "petYellow 5", k: "ink 0", p: "rose 3", w: "white 5" },
      "Yy......yY. yky....yky. yky....yky. .y..pp..y.. ....kk..... ...k..k.... ..w....w...",
    );

/** A jelly in a pumpkin's skin, lit from within. */
const pumpkinSlime = () =>
  new Pic()
    .add(blob("16,7 23,7.5 29,13 30,21 28,26 30,29.5 24,30.5 8,30.5 2,29.5 4,26 2,21 3,13 9,7.5"), "orange", {
      lift: -0.1,
    })
    .ln(10, 9, 7, 15, null, -1)
    .ln(7, 15, 7, 24, null, -1)
    .ln(22, 9, 25, 15, null, -1)
    .ln(25, 15, 25, 24, null, -1)
    .ln(16, 8, 16, 11, null, -1)
    .add(tube("16,8,4 16.5,4,3 19.5,2,3"), "leafgreen", { line: 1 })
    .add(tube("13,7,1.6 9,4.5,1.4 7,6,1.4 5,3.5,1.2"), "leafgreen")
    .map(
      6,
      13,
      { k: "petRust 0", y: "petYellow 4", Y: "petYellow 5" },
      mirrored(
        ".k........ .kkk...... .kYykk.... .kyyyyk... ..kkkkk..k .........k .k........ kkk.kkk..k .kykkykkkk .kkyyyyyyk ..kkyyyykk ....kkkkk.",
      ),
    )
    .px("orange", 5, "7,10 8,10 6,11 6,12 5,13")
    .px("petToxic", 4, "3,30 28,30");

/** Pokoli: a small ghost with a candle and no manners. */
const pokoli = () => {
  // The candle goes in after both arms, so it covers the end of the right one at 26,18, and the
  // flame and its bright core follow in that order. The mouth is laid down before its darker line
  // and before the row of ten ink cells on row 16, which runs from x = 10 to 19 just above it.
  const p = new Pic()
    .add(
      blob("14,2 20,3.5 23.5,9 24,17 26,24 29.5,28 24,29 21,27 18,30 14,27.5 11,30.5 7,27.5 3.5,29.5 4,22 5,9 8.5,3.5"),
      "ghost",
      { lift: 0.02 },
    )
    .add(tube("7,18,4 3,17,3", false), "ghost", { line: 1 })
    .add(tube("22,18,4 26,18,3", false), "ghost", { line: 1 })
    .add(rect(25.5, 12, 3, 6), "paper", { bevel: 3, line: 1 })
    .add(poly("27,5 29.3,9 28.5,11.5 25.5,11.5 24.8,9"), "orange", { tone: 4 })
    .px("petYellow", 5, "26,9 27,9 26,10 27,10 27,8")
    .add(blob("12,17.5 17.5,17.5 17,23 14.5,24.5 12.5,22"), "rose", { line: 2 })
    .ln(15, 19, 15, 22, "rose", 2)
    .px("rose", 4, "6,15 7,15 21,15 22,15")
    .map(10, 16, { k: "ink 1" }, "kkkkkkkkkk");
  // Draws both eyes in one grid of twelve by five cells, from 8,9 to 19,13, with no call to the
  // eyes helper. Each eye is four wide, at 8 to 11 and 16 to 19, which puts the pair round x = 14,
  // where the body's outline starts. The glints are at 9 and 17, on the same side of each eye and
  // not mirrored, as if lit by one source.
  return p.map(8, 9, { ...ink, i: "petLilac 3" }, ".kk......kk. kwkk....kwkk kkkk....kkkk kkik....kkik .kk......kk.");
};

/** Cole the mole comes out of the heap with a lump of coal. */
const cole = () => {
  // The heap goes on last of all the shapes: it begins near 25.5 while the body runs down to 28,
  // so the mole seems to rise out of it. The coal precedes the paws, and the claws follow the
  // paws. The front tooth ends at 15.8 and its mirror image starts at 16.2, which leaves a narrow
  // gap between them.
  const p = new Pic()
    .add(blob("16,11 23,13 26.5,20 26,28 6,28 5.5,20 9,13"), "brown")
    .add(ell(16, 23.5, 5.6, 5), "petCream", { sh: 0, hi: 3 })
    .add(blob("16,4 22,6.5 24.5,12 22.5,17.5 16,19 9.5,17.5 7.5,12 10,6.5"), "brown", { line: 1, lift: 0.04 })
    .add(ell(16, 14.5, 4.4, 3), "rose", { line: 1 })
    .map(14, 13, { p: "rose 5", k: "rose 0" }, "p... .... k..k")
    .add(mir(poly("14,17.5 15.8,17.5 15.8,20 14,20")), "bone", { tone: 5 })
    .add(blob("7,8 10,3 16,1.5 22,3 25,8 21,9.5 16,8.5 11,9.5"), "petYellow", { line: 1 })
    .ln(16, 2, 16, 4, null, -1)
    .add(ell(16, 6.4, 2.6), "petGrey", { line: 1 })
    .add(ell(16, 6.4, 1.6), "petYellow", { tone: 5, sh: 0 })
    .add(poly("10.5,23 14,20.5 19,20.5 21.5,24 19,28 13,28"), "petNight", {
      // Cuts the coal into three flat facets. The diagonal x + y = 37 separates the lit corner,
      // and the rest is split at x = 17. So 13,22 sums to 35 and gets tone 4, 14,26 gets 2, and
      // 19,24 gets 1. The two white sparkle pixels after it, with sums of 35 and 36, both fall in
      // the lit facet.
      fn: (x, y) => (x + y < 37 ? 4 : x < 17 ? 2 : 1),
      line: 2,
    })
    .px("white", 5, "13,22 14,22")
    .add(mir(blob("11,21 6,20.5 4,24 6.5,27 11,26")), "rose", { line: 1, lift: -0.05 })
    .px("bone", 5, "11,22 11,24 11,26 20,22 20,24 20,26")
    .add(blob("1,28 5,25.5 9,27.5 16,26.5 23,27.5 27,25.5 31,28 29,31 3,31"), "bark", { line: 1 });
  // Row 10 fits the eyes between the helmet, whose lower edge reaches 9.5, and the nose, which
  // starts at 11.5.
  return eyes(p, 10, 20, 10);
};

/** Chuck the woodchuck in his checked shirt. */
const chuck = () => {
  // Only the tail and the shirt go in at this point. The checks have to be tinted next, while the
  // shirt is still bare, and loops cannot sit inside a call chain, so the picture is held in a
  // variable.
  const p = new Pic()
    .add(blob("23,27 27,20 31,22 30.5,28 26,30.5"), "petChoc")
    .add(blob("16,15 23,17.5 25,23 23,29 9,29 7,23 9,17.5"), "red", { lift: -0.05 });
  // Vertical stripes at x = 8, 12, 16, 20 and 24, each one pixel wide and one tone step down. The
  // result of tint is thrown away, so this relies on tint changing p itself. The mat option
  // confines the stripe to the red shirt; without it the stripe at 24 would also mark the tail,
  // which starts at 23.
  for (let x = 8; x < 25; x += 4) p.tint(rect(x, 15, 1, 15), -1, { mat: "red" });
  // Level stripes on rows 18, 22 and 26, since 30 fails the test. They run from x = 5 to 27, wider
  // than the shirt, and again count on mat to stop at its edge. Where the two sets cross, as at
  // 12,22, the cloth is tinted by both loops, which makes the darker squares of the check.
  for (let y = 18; y < 30; y += 4) p.tint(rect(5, y, 22, 1), -1, { mat: "red" });
  // The whole chain is an argument, so it finishes before eyes runs and the eyes land on the
  // completed head. Within it the log comes after the face and the paws after the log, so he hugs
  // it. The head and feet arrive after the stripes and so stay unchecked.
  return eyes(
    p
      .add(mir(ell(10.5, 29.2, 4, 1.9)), "petChoc", { line: 1, lift: 0.1 })
      .add(mir(ell(9, 6, 2.8)), "petChoc")
      .px("rose", 2, "9,6 22,6")
      .add(blob("16,3 22,5 25.5,11 24,16 16,19 8,16 6.5,11 10,5"), "petChoc", { line: 1, lift: 0.03 })
      .add(blob("16,11 20.5,12.5 21.5,16 16,18.5 10.5,16 11.5,12.5"), "belly", { hi: 4, sh: 0 })
      .map(14, 11, ink, ".kk. kkkk .kk. k..k")
      .add(rect(14, 16, 4, 3.6), "bone", { tone: 5, line: 1 })
      .ln(16, 16, 16, 19, "bone", 2)
      .add(tube("5.5,24,5 27,21.5,5", false), "wood", { line: 2 })
      .ln(9, 23, 23, 21, null, -1)

      .add(ell(5.5, 24, 2.2, 2.7), "paper", { line: 1 })
      .px("paper", 2, "5,23 5,24")
      .add(or(ell(12, 23, 2.4, 2), ell(21, 21.8, 2.4, 2)), "petChoc", { line: 1, lift: 0.08 }),
    10,
    20,
    8,
  );
};

/** Otto the otter floats on his back and hugs his catch. */
const otto = () =>
  new Pic()
    .add(blob("1,21 8,19.5 16,20.5 24,19.5 31,21 31,27 26,30 6,30 1,27"), "petSky", {
      // Level bands of water: row 20 gets tone 4, row 24 tone 3 and row 28 tone 2. The water is
      // the first shape because the otter lies on top of it. Its two ripples are drawn at the very
      // end, in the lightest tone, on either side of him.
      fn: (_, y) => (y < 22 ? 4 : y < 26 ? 3 : 2),
    })
    .add(tube("24,22,4 28.5,19,3.4 30,14,2.4"), "brown")
    .add(blob("9,18 15,15 22,16 27,20 25,24.5 16,26 10,24"), "brown", { line: 1 })
    .add(blob("12,18 17,17 23,19 22,23 15,24"), "petCream", { sh: 0, hi: 4 })
    .add(or(tube("25,20,3.4 28,15.5,3", false), tube("23,18,3.4 24.5,13,3", false)), "brown", { line: 1, lift: 0.04 })
    .add(or(ell(4.5, 7.5, 2), ell(14.5, 7.5, 2)), "brown")
    .add(blob("9.5,5 14.5,7 16.5,12 15,17 9.5,19 4,17 2.3,12 4.5,7"), "brown", { line: 1, lift: 0.04 })
    .add(blob("9.5,12 14,13 15,16 9.5,18.6 4,16 5,13"), "petCream", { sh: 0, hi: 4 })
    .map(
      4,
      9,
      { ...ink, r: "rose 3" },
      "wk.......wk kk.......kk kk.......kk ....kkk.... .....k..... ...k.k.k... ....k.k....",
    )
    .add(poly("22,17 26,14 25.5,21"), "petRust", { tone: 3 })
    .add(blob("11,18.5 14,15.5 19,15.5 23,17.8 19,20.5 14,21"), "petRust", { line: 2, lift: 0.08 })
    .px("ink", 1, "13,17")
    .px("petRust", 1, "16,17 16,18")
    .add(or(ell(13, 21.5, 2, 1.7), ell(18.5, 21.5, 2, 1.7)), "brown", { line: 1, lift: 0.1 })
    .ln(3, 25, 9, 25, "petSky", 5)
    .ln(19, 28, 26, 28, "petSky", 5);

/** Sparky: a live coal with a hammer and a temper. */
const sparky = () =>
  new Pic()
    .add(
      blob("16,30 8,28 4.5,22 5.5,15 9,12 8.5,8 12,9 13,4.5 16,1.5 17.5,6.5 21,5 21.5,10 24.5,9.5 26.5,16 27,22 23,28"),
      "lava",
      { lift: -0.16 },
    )
    .add(blob("16,29 10,27 8,21.5 10,16 13,14 14.5,10 18,12 20,15.5 23,18 23.5,23 21,27"), "lava", {
      lift: 0.22,
      sh: 0,
    })
    .add(mir(tube("13,27,4 12,29.8,3.4", false)), "ash", { line: 1 })
    .add(blob("8,24 16,26.5 24,24 22.5,29 16,30 9.5,29"), "ash", { line: 1 })
    .px("lava", 4, "13,27 14,28 18,28 19,27")
    .add(tube("25,27,2 25,14,2", false), "wood", { line: 1 })
    .add(rect(20.5, 9.5, 9.5, 5.5), "iron", { bevel: 3, line: 1 })
    .add(ell(25, 21.5, 2.6, 2.2), "lava", { line: 1 })
    .add(ell(6.5, 22, 2.6, 2.2), "lava", { line: 1 })
    .map(
      9,
      17,
      { k: "lava 0", w: "white 5" },
      "kk.......kk .kk.....kk. .wkk...kkw. .kkk...kkk. ........... ...kwkwkk.. ....kkkk...",
    )
    .px("lava", 4, "3,12 4,6 27,4")
    .px("lava", 5, "4,5 29,7 2,17");

/** Webber spins his own yarn. */
const webber = () =>
  new Pic()
    .add(
      mir(
        or(
          tube("10,15,2.4 4,10,2.2 2,15.5,1.6"),
          tube("10,18,2.4 3.5,16.5,2.2 2,23,1.6"),
          tube("10,21,2.4 4.5,22.5,2.2 4,29,1.6"),
          tube("12,13,2.4 7.5,5.5,2.2 3.5,7,1.6"),
        ),
      ),
      "petLilac",
      { lift: -0.2 },
    )
    .add(ell(16, 13, 8, 7.6), "petLilac")
    .tint(or(rect(15, 5, 2, 1), rect(12, 6, 1, 1), rect(19, 6, 1, 1)), -1)
    .add(blob("16,8 22.5,10 24.5,15 22,20 16,21.5 10,20 7.5,15 9.5,10"), "petLilac", { line: 1, lift: 0.04 })
    .map(
      9,
      11,
      { ...ink, i: "purple 3" },
      mirrored("....... ..k..k. ....... .kkkk.. kwwkkk. kwkkik. kkkiik. .kkkk.. ......."),
    )
    .px("rose", 3, "9,19 22,19")
    .px("ink", 1, "15,19 16,19 14,18 17,18")
    .add(tube("22,25,1 28,28,1 30.5,25,1", true), "rose", { tone: 4 })
    .add(ell(16, 25.5, 6, 5), "rose", { line: 2 })
    .ln(11, 24, 16, 29, null, -1)
    .ln(13, 22, 20, 28, null, -1)
    .ln(17, 21, 21, 25, null, -1)
    .ln(12, 28, 18, 22, null, 1)
    .add(mir(tube("10.5,21,2.4 11.5,24.5,2", false)), "petLilac", { line: 1 })
    .add(tube("19,28,1.2 27,17.5,1.2", false), "steel", { tone: 5, sh: 1 })
    .px("gold", 4, "27,17 28,16 28,17 27,16");

/** Sushi knows what she tastes best with. */
const sushi = () => {
  // The short grain marks are tinted onto the rice before the salmon is laid over its top. The
  // first three pale stripes each move 3 left over 6 down, as from 9,11 to 6,17, so they stay
  // parallel. The last, from 25,12 to 24,17, is steeper and follows the rounded end of the slab.
  // The hat's crown goes on before its band.
  const p = new Pic()
    .add(mir(tube("12,27,4 11.5,30,3.4", false)), "white", { lift: -0.2 })
    .add(blob("7,16 25,16 28.5,21 27.5,27 22,29 10,29 4.5,27 3.5,21"), "white", { lift: 0.03 })
    .tint(
      or(
        rect(7, 26, 2, 1),
        rect(12, 27, 2, 1),
        rect(19, 27, 2, 1),
        rect(24, 25, 2, 1),
        rect(5, 22, 1, 2),
        rect(26, 21, 1, 2),
      ),
      -1,
    )
    .add(blob("3,18 5,12.5 11,9.5 21,9.5 27,12.5 29,18 25.5,19.5 22,17.5 10,17.5 6.5,19.5"), "orange", { line: 1 })
    .ln(9, 11, 6, 17, "belly", 5)
    .ln(15, 10, 12, 16, "belly", 5)
    .ln(21, 10, 18, 16, "belly", 5)
    .ln(25, 12, 24, 17, "belly", 5)
    .add(poly("10.5,10 9.5,7 8,6.5 8.5,3 12,2.5 14,1.2 18,1.2 20,2.5 23.5,3 24,6.5 22.5,7 21.5,10"), "white", {
      line: 1,
    })
    .add(rect(10.5, 7.5, 11, 3), "white", { fn: (x, y) => (y > 9 ? 2 : x < 16 ? 4 : 3), line: 1 })
    .px("rose", 3, "6,23 7,23 24,23 25,23")
    .map(14, 22, { k: "ink 1", r: "rose 3" }, "k..k .kk. .rr.");
  // The face sits on the rice, below the salmon, whose middle ends at 17.5, so the eyes are as low
  // as row 20. They are set wider than the usual 10 and 20 to match the broad body, with the small
  // mouth grid between them.
  return eyes(p, 9, 21, 20, "glossy", "petRust 2");
};

/** Newt has drunk something that disagreed with him. */
const newt = () => {
  // This body is centred on x = 15, not 16, so mir is given 15 and a point x lands on 30 - x: the
  // foot at 6 is repeated at 24. The eye bulges are typed by hand to the same rule, 9 and 21. The
  // pupils are deliberately uneven, three pixels each in different shapes. Shift the body and all
  // of these numbers must move too.
  const p = new Pic()
    .add(tube("19,26,5 27,27.5,4 29,21,3.2 25.5,17,2.4 28,13,1.8"), "seaweed")
    .add(tube("27,27,1.4 29,22,1.4", false), "orange", { tone: 4, on: 1 })
    .add(mir(tube("10,25,3.4 6,29.4,2.8", false), 15), "seaweed", { line: 1 })
    .add(blob("15,17 20,19 21.5,25 19,30 11,30 8.5,25 10,19"), "seaweed", { line: 1 })
    .add(blob("15,20 18,22 18,27 15,30 12,27 12,22"), "orange", { sh: 0, hi: 4 })
    .add(blob("15,4 21,6 24.5,11 22,16.5 15,18.5 8,16.5 5.5,11 9,6"), "seaweed", { line: 1, lift: 0.03 })
    .add(or(ell(9, 6, 3.4), ell(21, 6, 3.4)), "seaweed", { line: 1 })
    .add(or(ell(9, 6, 2.2), ell(21, 6, 2.2)), "petYellow", { tone: 4, sh: 0 })
    .px("ink", 1, "8,6 9,6 9,5 20,6 21,6 21,7")
    .ln(8, 13, 22, 13, "seaweed", 1)
    .px("seaweed", 1, "7,12 23,12")
    .px("rose", 3, "8,15 9,15 21,15 22,15 13,13 14,13 13,14 14,14")
    .px("petLilac", 4, "11,8 15,7 18,9 24,25 28,24");
  // Carries on with the same picture for everything in front of the newt. The order is flask, then
  // the liquid inside it, then the arm, whose end at 8.5,23 overlaps the glass so that he holds
  // it. The loose bubbles sit on rows 7 to 15, above the flask's mouth at 17.5.
  return p
    .add(poly("2.5,17.5 6.5,17.5 6.5,20.5 9.5,27 8,29.5 1.5,29.5 1,27 2.5,20.5"), "glass", { lift: -0.1 })
    .add(poly("2,23.5 7.5,23.5 9,27 7.5,28.8 2,28.8 1.5,27"), "petCurse", {
      // The surface is tested first, so from its top at 23.5 down to 25 the liquid gets tone 5
      // right across. Below that it is split at x = 5: 3,27 gets 4 and 7,27 gets 3, which makes
      // the flask look round.
      fn: (x, y) => (y < 25 ? 5 : x < 5 ? 4 : 3),
      sh: 0,
    })
    .add(tube("11,21,3 8.5,23,2.8", false), "seaweed", { line: 1 })
    .px("petCurse", 4, "4,14 5,12 3,10 4,15")
    .px("petCurse", 5, "4,9 6,7");
};

/** Sage reads what others only shelve. */
const sage = () => {
  // The pupils come from a grid over the yellow discs: 11 and 12 on the left, 19 and 20 on the
  // right, with the glint in the left column of each. The hat is brim, crown, then band. The two
  // pages share the edge from 16,22.5 to 16,29.5 and differ by one tone to show the fold. Their
  // lines of writing slope down towards that fold, like the pages' top edges.
  const p = new Pic()
    .add(mir(ell(12, 28.5, 2.6, 1.6)), "orange")
    .add(blob("16,10 23,12 26,19 24,26 16,29 8,26 6,19 9,12"), "petChoc")
    .add(mir(blob("9,15 5,18 4.5,24 7.5,27 10,23")), "brown", { line: 1 })
    .add(mir(blob("16,9.5 10.5,9 7.5,13 9.5,17.5 14,18.5 16,16.5")), "petCream", { line: 1 })
    .add(mir(ell(12, 14, 2.9)), "petYellow", { tone: 4, line: 1 })
    .map(11, 13, ink, "wk......wk kk......kk kk......kk")
    .add(poly("14.5,15.5 17.5,15.5 16,19"), "orange", { bevel: 3, line: 1 })
    .add(poly("4.5,10.5 27.5,10.5 24,8 8,8"), "purple", { bevel: 3, line: 1 })
    .add(blob("8.5,9.5 12,4 17,1.5 23,1.2 21,4 23.5,9.5"), "purple", { line: 1 })
    .add(rect(9, 7.5, 14, 2), "gold", { fn: (x) => (x < 14 ? 4 : 3), on: 1 })
    .px("petYellow", 5, "14,5 18,4 24,1 23,2")
    .add(poly("16,22.5 8,20.5 7,27 16,29.5"), "paper", { tone: 4, line: 1 })
    .add(poly("16,22.5 24,20.5 25,27 16,29.5"), "paper", { tone: 3, line: 1 })
    .ln(10, 23, 13, 24, "petCurse", 3)
    .ln(10, 25, 14, 26, "petCurse", 3)
    .ln(18, 24, 22, 23, "petCurse", 3)
    .ln(18, 26, 21, 25, "petCurse", 3)
    .px("petCurse", 5, "29,15 27,12 3,14 29,16 28,15 30,15 29,14");
  // Returned without the eyes helper, because the grid above has already drawn the pupils.
  return p;
};

/** Halo, a fox cub with the wings of a dove. */
const halo = () => {
  // The wings are mirrored, but ln draws a single line, so the feather crease is given twice: 4 to
  // 9 on the left becomes 27 to 22 on the right, each pair adding up to 31. The ring over the head
  // is one ellipse cut out of another, so what lies behind shows through the hole. Its front,
  // below y = 3, has tone 3, while the back has 5 left of 16 and 4 right of it.
  const p = new Pic()
    .add(mir(poly("12,20 7,13 1.5,11 2,15 1.2,16 3.5,19 3,20.5 6,23 11,24")), "white", { bevel: 4 })
    .ln(4, 14, 9, 19, null, -1)
    .ln(27, 14, 22, 19, null, -1)
    .add(tube("20,28,4.4 26,28,5 28.5,24,2.4"), "petYellow", { lift: 0.12 })
    .add(tube("27.5,25.5,3 29,22.5,1.6", false), "white", { tone: 5, sh: 0 })
    .add(blob("16,17 20.5,20 22,26 20,30 12,30 10,26 11.5,20"), "petYellow", { line: 1, lift: 0.16 })
    .add(blob("16,19 19,22 16,27 13,22"), "white", { sh: 0 })
    .add(mir(tube("13.5,24,3 13,29.4,3", false)), "petYellow", { line: 1, lift: 0.2 })
    .add(mir(poly("7.5,13 6.5,4 13.5,9")), "petYellow", { line: 1, lift: 0.12 })
    .add(mir(poly("8.5,10.5 8,6.8 11.5,9")), "rose", { tone: 3, sh: 0 })
    .add(blob("16,7.5 21.5,9 25,14 21,18 16,20.5 11,18 7,14 10.5,9"), "petYellow", { line: 1, lift: 0.16 })
    .add(
      or(blob("16,15 19,16 21,17.6 16,20.5 11,17.6 13,16"), poly("7,14 11,16 11,18.5"), poly("25,14 21,16 21,18.5")),
      "white",
      { tone: 4, sh: 0 },
    )
    .px("ink", 1, "15,17 16,17 15,18 16,18")
    .add(cut(ell(16, 3.5, 6.4, 2.5), ell(16, 3.5, 4.2, 1.1)), "gold", { fn: (x, y) => (y > 3 ? 3 : x < 16 ? 5 : 4) });
  // Asks for the round style and gives no colour. Row 13 keeps the eyes on the yellow part of the
  // face, above the white muzzle and the nose on rows 17 and 18.
  return eyes(p, 10, 20, 13, "round");
};

/** Robin takes from the rich and keeps it. */
const robin = () =>
  new Pic()
    .add(or(tube("13,26,1.8 13,30,1.8", false), tube("18,26,1.8 18,30,1.8", false)), "petGrey", { tone: 2 })
    .px("petGrey", 3, "11,30 12,30 13,30 17,30 18,30 16,30")
    .add(poly("22,22 30.5,26 29,29 20,26"), "brown", { bevel: 2 })
    .add(blob("5,17 8,11 20,11 25,18 24,25 16,28 8,26"), "brown")
    .add(blob("5.5,18 9,15 16,16 18,20 15,26.5 9,26"), "petRust", { lift: 0.08, sh: 0 })
    .add(blob("17,17 22,17 25,21 27,26 20,25 16,21.5"), "brown", { line: 1, lift: 0.04 })
    .add(ell(13, 12, 8, 6.8), "brown", { line: 1 })
    .add(blob("5.5,14 8,12 14,13 18,16 14,18.5 8,18"), "petRust", { lift: 0.08, sh: 0 })
    .add(poly("5,10 21,10 20.5,13.5 14,13 12,14 5,13.5"), "ink", { tone: 1 })
    .map(8, 10, { w: "white 5", k: "ink 1" }, "ww....ww wk....wk")
    .add(poly("6,13 10,13.5 6,17 3,15.5"), "gold", { bevel: 3, line: 1 })
    .add(poly("3,10.5 8,4 16,2.5 23.5,8.5 24,10.5 14,9"), "leafgreen", { line: 1, lift: -0.08 })
    .add(tube("16,7,2.2 22,3,2.6 27,1.8,1.6"), "red", { line: 1 })
    .add(blob("24,17 27,15 30,17 31,22 28,24.5 24.5,23.5 23.5,20"), "leather", { line: 2 })
    .ln(25, 17, 29, 17, "gold", 4)
    .px("gold", 5, "26,14 28,13 29,14 27,15 28,15")
    .px("gold", 3, "26,15 29,15 27,20 27,21");

/** Tracker lost everything but his nose. */
const tracker = () =>
  new Pic()
    .add(tube("24,18,2.4 28,15,2.2 29,10,1.8"), "bone")
    .px("bone", 2, "26,16 28,14 28,12")
    .add(or(tube("14,21,2.4 15,29,2.2", false), tube("25,20,2.6 23.5,24.5,2.2 25,29,2.2")), "bone", { lift: -0.3 })
    .add(tube("11,17,3.4 18,15.5,3.2 25,18,3.6"), "bone")
    .px("bone", 1, "14,16 17,15 20,16 23,17")
    .add(
      or(
        tube("14,17,1.8 13,21.5,1.8 15,23.5,1.6"),
        tube("17.5,17,1.8 16.5,21.5,1.8 18.5,23.5,1.6"),
        tube("21,17,1.8 20,21,1.8 21.5,22.5,1.6"),
      ),
      "bone",
      { line: 1 },
    )
    .add(or(tube("11,18,3 10,24,2.4 11,29,2.4"), tube("26,19,3.4 28.5,23.5,2.4 27.5,29,2.4")), "bone", { line: 1 })
    .px("bone", 4, "9,30 10,30 26,30 27,30 24,30")
    .add(poly("13,9 17,3.5 17.5,11"), "bone", { bevel: 3 })
    .add(poly("8.5,8 9.5,2 13.5,7"), "bone", { bevel: 3, line: 1 })
    .add(blob("1.5,13.5 5,11 7,7.5 12,6.5 16.5,9 16.5,14 12,17 5,17"), "bone", { line: 1, lift: 0.04 })
    .add(ell(9.5, 10.8, 2.2, 2.2), "ink", { tone: 1, sh: 0 })
    .px("petSky", 5, "9,10")
    .px("petSky", 4, "10,10 9,11 10,11")
    .px("ink", 1, "2,13 3,13 2,14 4,16 6,16 8,16")
    .add(tube("10,19.4,2 16,20,2", false), "red", { tone: 3, line: 1 })
    .add(
      or(
        tube("2.5,19.5,2.4 11,19.5,2.4", false),
        ell(2.4, 18.3, 1.5),
        ell(2.4, 20.8, 1.5),
        ell(11.5, 18.3, 1.5),
        ell(11.5, 20.8, 1.5),
      ),
      "white",
      { line: 2 },
    );

/** Nibbles and the moon he mistook for cheese. */
const nibbles = () =>
  new Pic()
    .add(tube("22,28,2.2 28,29,2 30,24,1.8 27,20.5,1.4"), "rose", { lift: -0.1 })
    .add(blob("14,14 21,16 25,22 24,29 10,30 8,24 9,18"), "petGrey")
    .add(ell(21, 26, 4, 4), "petGrey", { line: 1 })
    .add(tube("17,30,2 23,30,2", false), "rose", { tone: 3 })
    .add(or(ell(8, 6, 4.4), ell(20, 5.5, 4.4)), "petGrey", { lift: 0.02 })
    .add(or(ell(8.2, 6.4, 2.6), ell(19.8, 6, 2.6)), "rose", { tone: 3, sh: 0 })
    .add(blob("14,5 19.5,7 22,12 19,17 14,19.5 9,17 6,12 8.5,7"), "petGrey", { line: 1, lift: 0.04 })
    .map(
      8,
      10,
      { ...ink, p: "rose 3", l: "petGrey 5" },
      "wk........wk kk........kk kk........kk ............ ....pppp.... .....pp..... ...k....k...",
    )
    .add(poly("3,19.5 19,18 20.5,22 20,27.5 4,28.5"), "petYellow", {
      // Gives the cheese a lit top and two sides. Height is tested first, so 10,20 gets tone 5;
      // below 21 the split is at x = 12, where 8,25 gets 4 and 16,25 gets 3. The dark holes are
      // added after this shading, and the paws later still, at the two ends of the cheese, so that
      // he holds it.
      fn: (x, y) => (y < 21 ? 5 : x < 12 ? 4 : 3),
      line: 2,
    })
    .add(or(ell(7, 24.5, 1.8), ell(13, 22.8, 1.4), ell(16, 26, 1.8), ell(11, 27.6, 1.4, 1)), "petYellow", {
      tone: 1,
      on: 1,
    })
    .add(rect(13, 17, 3, 2.6), "white", { tone: 5, line: 1 })
    .px("white", 2, "14,18")
    .add(or(ell(4, 21.5, 2, 1.6), ell(20, 21, 2, 1.6)), "rose", { line: 1 })
    .ln(2, 14, 5, 15, "petGrey", 4)
    .ln(23, 15, 26, 14, "petGrey", 4);

/**
 * Here the path often says nothing of the function's name: pokoli is stored as ghost.png and
 * tracker as bonedog.png, so this table is the one place that links them. As with the farm
 * animals, the values are functions and nothing is drawn until one is called. Both modules export
 * the same name, so code that imports the two together has to rename one. Their paths do not
 * overlap, and should stay distinct if the tables are ever merged, since a repeated key would
 * replace the earlier drawing without an error.
 */
export const pictures: Drawings = {
  "Pets/black_cat.png": blackCat,
  "Pets/pumpkin_slime.png": pumpkinSlime,
  "Pets/ghost.png": pokoli,
  "Pets/miningpet.png": cole,
  "Pets/woodcuttingpet.png": chuck,
  "Pets/fishingpet.png": otto,
  "Pets/smithingpet.png": sparky,
  "Pets/craftingpet.png": webber,
  "Pets/cookingpet.png": sushi,
  "Pets/alchemypet.png": newt,
  "Pets/arcaneartspet.png": sage,
  "Pets/divinitypet.png": halo,
  "Pets/thievingpet.png": robin,
  "Pets/bonedog.png": tracker,
  "Pets/nibbles.png": nibbles,
};
