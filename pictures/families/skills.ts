/*
 * Draws the skill pictures, one function per key, and hands the whole table to filed with a path
 * pattern. A function starts from a new Pic, lays shapes down from back to front and returns that
 * Pic, so no drawing depends on another and the order of the keys carries no meaning. Within a
 * function the order of calls matters, because later shapes cover the joins and roots of earlier
 * ones. Shapes are tests on a point that and, or and cut combine, while the fn options choose a
 * tone from the position in the picture.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { and, blob, cut, ell, flip, mir, move, or, poly, rect, type Shape, tube } from "../shapes";
import { bow } from "../templates/bows";
import { glow, star } from "../templates/effects";
import { arms, ball, blade, even, glint, odd, shaft } from "../templates/weapons";

const skills: Drawings = {
  attack: () => {
    const p = new Pic();
    // Blade and hilt are built once in their unturned position; the loop flips them for the first
    // pass and uses them as they are for the second, so a change here alters both swords alike.
    const edge = even("-8,3.6 18,3.6 28,0");
    const hilt = or(arms("-9,0,3.4 -9,9,3", false), ball(-22, 0, 2.6));
    for (const turned of [true, false]) {
      const side = (shape: Shape) => (turned ? flip(shape) : shape);
      blade(p, side(edge), "steel", { flipped: turned, line: 2 });
      // A difference that is a multiple of four gives 0 under & 3, and so tone 1; other cells get
      // 3. This holds below zero too: x 5, y 9 gives -4, which is dark, and x 6, y 9 gives -3,
      // which is not. The flipped sword counts x + y instead, so its wrapping slants the other
      // way.
      p.add(side(even("-20,2.6 -9,2.6")), "red", { fn: (x, y) => ((turned ? x + y : x - y) & 3 ? 3 : 1), line: 1 });
      p.add(side(hilt), "gold", { line: 1 });
    }
    return p;
  },
  strength: () => {
    const p = new Pic();
    p.add(blob("1.6,19 6,15 10,12 15,12.6 18,17.4 22,18 27,20 28,25 24,29.4 16,29 8,28 1.6,28.6"), "skin", { k: 0.9 });
    p.add(tube("24,24.6,9.6 24.6,17,8.4 22.4,9,6.6"), "skin", { k: 0.9, line: 1 });
    p.add(blob("18,22 21,19 25,19 28,23 26,28 20,28"), "skin", { k: 0.5, lift: 0.02, sh: 0 });
    p.add(poly("18.6,9.6 27,8 28,11.6 19.6,13.4"), "red", { fn: (x) => (x < 21 ? 4 : x < 25 ? 3 : 2), line: 2 });
    // The fist comes after the wrist band, so it covers the band's upper edge.
    p.add(blob("13,3 17,1.6 23,1.8 26.4,4 25.8,8.4 21,9.6 15,9 12.4,6.4"), "skin", { line: 2, lift: 0.05 });
    p.ln(15, 3, 15, 6, null, -2).ln(18, 2, 18, 6, null, -2).ln(21, 2, 21, 6, null, -2).ln(14, 7, 20, 7, null, -1);
    p.ln(7, 22, 12, 24, null, -1).ln(12, 24, 16, 22, null, -1);
    return p.px("topaz", 5, "7,8 6,7 5,6 10,6 9,4 4,11 3,10").px("topaz", 3, "4,5 8,3 2,10");
  },
  defense: () => {
    const p = new Pic();
    const rim = poly("3,4 16,1.5 29,4 28.6,16 24,24 16,30.5 8,24 3.4,16");
    // The face spans 6 to 26 where the rim spans 3 to 29, which leaves about three units of gold
    // in view at either side.
    const face = poly("6,6.4 16,4.4 26,6.4 25.6,15.6 21.8,22.2 16,27 10.2,22.2 6.4,15.6");
    p.add(rim, "gold", { bevel: 3 });
    // Comparisons bind tighter than ===, so this asks whether a cell is both left and above, or
    // neither. Cell 10,10 gives 4 and cell 20,20 gives 2. The 3 for the other two quarters ends up
    // under the white that follows.
    p.add(face, "blue", { fn: (x, y) => (x < 16 === y < 15 ? (x < 16 ? 4 : 2) : x < 16 ? 3 : 3), line: 2 });
    p.add(
      and(face, (x, y) => x < 16 !== y < 15),
      "white",
      { fn: (x) => (x < 16 ? 3 : 2), sh: 0 },
    );
    // The bars are two cells thick, columns 15 and 16 and rows 14 and 15. The second column and
    // the second row take tone 2, which shades the cross on its right and lower sides. Clipping to
    // the face keeps the bars off the rim.
    p.add(and(face, or(rect(15, 0, 2, 32), rect(0, 14, 32, 2))), "gold", {
      fn: (x, y) => (x === 16 || y === 15 ? 2 : 4),
      sh: 0,
    });
    p.add(ell(16, 15, 4), "gold", { line: 2 });
    return p.px("gold", 5, "4,5 5,5 4,6 15,2 14,3");
  },
  ranged: () => {
    const p = bow(new Pic(), "10,0,4.6 12,8,4.6 3,16,3.8 -8,17,2.8 -7,20,2", "wood", "red");
    p.ln(4, 11, 7, 23, "white", 4).ln(8, 24, 21, 28, "white", 4);
    shaft(p, -20, 20, "paper", 1.7, { line: 2 });
    // Adds one tone on every fourth diagonal, so the upper vane runs between 4 and 5 and the lower
    // one between 2 and 3. The vanes are separate shapes because their base tones differ.
    const vane = (x: number, y: number) => ((x - y) & 3 ? 0 : 1);
    p.add(odd("-11,-1.6 -14,-5 -22,-5 -19,-1.6"), "green", { fn: (x, y) => 4 + vane(x, y), line: 2 });
    p.add(odd("-11,1.6 -14,5 -22,5 -19,1.6"), "green", { fn: (x, y) => 2 + vane(x, y), line: 2 });
    // The head reaches back to 15 while the shaft runs on to 20, so drawing it last hides the
    // shaft's blunt end.
    return blade(p, even("17,2 15,5.6 28,0"), "steel", { line: 2 });
  },
  magic: () => {
    const p = new Pic();
    p.add(ell(16, 25, 14.2, 4.6), "purple", { k: 0.8, lift: -0.05 });
    p.add(blob("6.5,24 10,15 13,8 18,3 25,2.4 28,6.5 24,7 21.6,9 23,16 25.5,24 16,27"), "purple", { line: 1, k: 0.9 });
    p.add(poly("7,20 16,22.4 25,20 26,24 16,26.8 6,24"), "gold", { fn: (x) => (x < 12 ? 5 : x < 20 ? 4 : 2), line: 1 });
    p.add(star(16, 14.5, 4.6, 2, 5), "topaz", { bevel: 4, line: 1 });
    p.add(rect(14, 21.4, 4, 4.6), "ruby", { bevel: 4, line: 1 });
    return glint(glint(p, 5, 10, "topaz", 2), 28, 14, "topaz", 1).px("topaz", 5, "9,4 27,11");
  },
  divinity: () => {
    const p = new Pic();
    // Only the left wing is spelled out and mir supplies the right one. The feathers go from top
    // to bottom, each overlapping the one before near the middle, and the gold kite later covers
    // their roots.
    p.add(mir(tube("12,18,6 6,12,4.6 4,4,2")), "white", { line: 1 });
    p.add(mir(tube("12,20,5 6,17,4 2.8,11,2")), "white", { line: 1 });
    p.add(mir(tube("12,23,5 7,22,3.8 4,17,2")), "white", { line: 1 });
    p.add(mir(tube("13,25,4 10,26,3.4 7,22.6,1.8")), "white", { line: 1 });
    p.add(cut(ell(16, 5.4, 6.6, 3), ell(16, 5.4, 4.2, 1.2)), "gold", { bevel: 4, line: 1 });
    p.add(poly("16,9.5 21.5,16 16,30.5 10.5,16"), "gold", {
      fn: (x, y) => (y < 16 ? (x < 16 ? 5 : 4) : x < 16 ? 4 : 2),
      line: 2,
    });
    p.add(ell(16, 17, 2.6), "cyan", { line: 2 });
    return p.px("cyan", 5, "15,16");
  },
  woodcutting: () => {
    const p = new Pic();
    // The tone depends on x alone, so the bark runs in upright stripes that repeat every five
    // columns. Past column 19 it drops by one: x 21 gives 4 - 1 = 3, and x 24 gives 1 - 1 = 0, the
    // lowest tone the table can reach.
    p.add(or(rect(5, 21, 20, 8), tube("6,28,4 2.8,29,2.4", false), tube("24,28,4 28.5,29,2.4", false)), "bark", {
      fn: (x) => ([3, 4, 2, 3, 1][x % 5] ?? 3) - (x > 19 ? 1 : 0),
    });
    p.add(ell(15, 21, 10.4, 3.8), "bark", { tone: 4, line: 1 }).add(ell(15, 21, 9, 2.8), "paper", { tone: 3, sh: 0 });
    p.add(cut(ell(15, 21, 6, 1.9), ell(15, 21, 4.4, 1)), "paper", { tone: 2, sh: 0 });
    // The factor 0.52 matches the slope of the handle, which falls 11.2 over 21.4, so the border
    // between light and dark follows its length. At x 20, y 6 gives 16.4 and is light, y 8 gives
    // 18.4 and is dark. Moving one end of the tube means working out both numbers again.
    p.add(tube("7,14,3.6 28.4,2.8,3.2", false), "wood", { fn: (x, y) => (x * 0.52 + y < 17.4 ? 4 : 2), line: 1 });
    const head = poly("5,12.6 7,16 7.6,23 13,23.4 18,21 22,16 15.6,11.6 12.4,8.4");
    p.add(head, "steel", { bevel: 3, line: 1 });
    // The bright edge is a rough outline that runs well outside the axe; and with head trims it to
    // the metal.
    p.add(and(head, poly("6,20 9,20.4 14,19.6 18.6,15.4 19,13 24,13 24,26 4,26")), "steel", { tone: 5, sh: 0 });
    p.px("paper", 4, "3,18 24,17 27,19 2,23 4,16").px("paper", 3, "4,18 28,19");
    return p.px("moss", 4, "6,26 7,27 6,27 7,26 8,27").px("moss", 3, "6,28 7,28 9,28");
  },
  mining: () => {
    const p = new Pic();
    p.add(blob("2,29 3,22 8,18 14,20 19,17 26,19 30,25 30,29.4"), "stone", { k: 0.8, lift: -0.05 });
    p.ln(9, 20, 11, 24, null, -2).ln(21, 20, 19, 25, null, -2).ln(11, 24, 9, 28, null, -2);
    p.add(poly("4,26 6,21 9,24 8,28"), "sapphire", { bevel: 4, line: 2 }).add(
      poly("21,27 24,20.5 27.6,24 26,28.6"),
      "gold",
      { bevel: 4, line: 2 },
    );
    p.add(poly("14,28.6 15.6,24 18.6,28.6"), "ruby", { bevel: 4, line: 2 });
    // The handle runs from a sum of 31 to a sum of 30, so the limit x + y = 30 splits it nearly
    // lengthwise.
    p.add(tube("7,24,3 22,8,3", false), "wood", { fn: (x, y) => (x + y < 30 ? 4 : 2), line: 2 });
    p.add(tube("6,8,1.4 13,4,4 21,5.6,5.4 26.4,11,5.4 28,18,4 26,24,1.4"), "steel", { line: 2, lift: 0.05 });
    // The collar goes last because it has to cover the crossing of handle and head.
    return p.add(poly("19,4 25,4.4 27.6,10.6 23,12 18,8"), "gold", { bevel: 3, line: 1 });
  },
  fishing: () => {
    const p = new Pic();
    p.ln(25, 1, 25, 6, "white", 4);
    // Tail and fins come before the body, which then hides their inner ends.
    p.add(poly("9,21 1.6,17 3.4,23 2,30 10,25.4"), "orange", { bevel: 3 });
    p.add(poly("11,13 17,7.4 22,10"), "orange", { bevel: 3 }).add(poly("15,25 20,29.5 21,24"), "orange", { bevel: 2 });
    p.add(blob("6,22.6 11,14.6 18,10.4 25,11.4 29,16.4 26.4,22.4 19,26.4 11,26"), "cyan", { line: 1, lift: -0.1 });
    // The belly repeats the outline of the body point for point and keeps what lies below a
    // slightly tilted line. Change both lists together, or the white will leave the fish or stop
    // short of its edge.
    p.add(
      and(blob("6,22.6 11,14.6 18,10.4 25,11.4 29,16.4 26.4,22.4 19,26.4 11,26"), (x, y) => y > 23.4 - x * 0.08),
      "white",
      { tone: 3, sh: 0 },
    );
    p.ln(20, 13, 19, 17, null, -2).ln(19, 17, 20, 21, null, -2);
    p.px("cyan", 2, "11,18 14,16 13,20 16,18 11,22 16,21").px("cyan", 5, "12,17 15,15 14,19");
    p.add(ell(24, 15.4, 2), "white", { tone: 5, line: 1 }).px("ink", 0, "24,15 24,14");
    // The hook starts at 25.4,6, where the line drawn at the beginning ends, and comes after the
    // fish so that it passes in front of the mouth.
    p.add(tube("25.4,6,1.8 26.4,9,1.8 30,13,1.8 30,18,2 27.4,20,1.8"), "steel", { tone: 4, line: 2 });
    return p.px("ink", 0, "27,19 26,19");
  },
  cooking: () => {
    const p = new Pic();
    p.add(or(tube("3.4,29.4,2.8 27,26,2.8", false), tube("5,26,2.8 28.6,29.4,2.8", false)), "bark", { bevel: 3 });
    p.add(blob("4,10.4 28,10.4 28,16 23,23 9,23 4,16"), "dark", { lift: -0.05, line: 1 });
    // The soup is smaller than the opening by 1.8 sideways and 1.2 up and down, and that
    // difference is the visible rim.
    p.add(ell(16, 10.4, 12.6, 3.2), "dark", { tone: 4, line: 1 }).add(ell(16, 10.4, 10.8, 2), "orange", {
      fn: (x) => (x < 13 ? 4 : 3),
      sh: 0,
    });
    p.px("green", 4, "11,10 12,10 20,9 21,9").px("red", 3, "15,9 16,9 18,10 8,9").px("white", 5, "14,11 23,10");
    p.add(or(cut(ell(3.4, 13.4, 2.4), ell(3.4, 13.4, 1)), cut(ell(28.6, 13.4, 2.4), ell(28.6, 13.4, 1))), "steel", {
      tone: 3,
    });
    const fire = blob(
      "4,28 2.4,22 4.6,16.6 7.4,21.6 11,18.6 13.4,22.4 17,17 19.4,22.4 22.4,19 24.6,22 28,16 29.6,22 27.6,28 16,29",
    );
    // The fire follows the pot and the logs, so its tongues stand in front of both.
    glow(p, fire, 16, 28.4, "lava", [2, 3, 4]);
    return p.add(
      or(
        tube("10,6,1.8 8,4.4,2 10,2.4,1.6"),
        tube("17,6,1.8 15,4,2 17.6,2,1.6"),
        tube("23,6,1.8 21.4,4.4,2 23.6,2.4,1.6"),
      ),
      "white",
      { tone: 3 },
    );
  },
  smithing: () => {
    const p = new Pic();
    p.add(poly("8,24 24,24 26.5,29.6 5.5,29.6"), "iron", { bevel: 3 });
    p.add(poly("11,19 21,19 20,25 12,25"), "iron", { fn: (x) => (x < 14 ? 3 : 2), line: 1 });
    // The tones fall row by row first and split left and right only from row 17 down: 20,14 gives
    // 5, 20,16 gives 4 and 20,18 gives 2.
    p.add(poly("1.6,14 9,14 9,13 29,13 29,17 24,20 9,20 4,17.6"), "iron", {
      fn: (x, y) => (y < 15 ? 5 : y < 17 ? 4 : x < 16 ? 3 : 2),
      line: 1,
    });
    // The bar fills rows 11 and 12; only columns 15 to 19 of the upper row reach tone 5, as the
    // hottest spot.
    p.add(rect(12, 11, 12, 2), "lava", { fn: (x, y) => (y === 11 && x > 14 && x < 20 ? 5 : 4), line: 1 });
    p.add(tube("4,5.6,3 17,6.4,3", false), "wood", { fn: (_, y) => (y < 6 ? 4 : 2) });
    p.add(poly("15,1.6 22,1.6 22,10.6 15,10.6"), "steel", { bevel: 3, line: 1 });
    p.px("lava", 5, "25,9 27,6 11,9 26,3 29,9 9,10").px("lava", 4, "28,7 24,7 13,9 8,12");
    return p.ln(6, 28, 25, 28, null, -1);
  },
  crafting: () => {
    const p = new Pic();
    // The two ends of the spool share one fn, so its row numbers are tied to the rectangles: 4 and
    // 25 are their first rows, 7 and 28 their last. Move a rectangle and these numbers must
    // follow.
    p.add(or(rect(4, 4, 17, 4), rect(4, 25, 17, 4)), "wood", {
      fn: (x, y) => (y === 4 || y === 25 ? 5 : y === 7 || y === 28 ? 2 : x < 10 ? 4 : 3),
    });
    // Every third row is dark, 10, 13, 16 and so on, which parts the windings.
    p.add(rect(6, 8, 13, 17), "red", { fn: (x, y) => (y % 3 === 1 ? 1 : x < 9 ? 4 : x < 15 ? 3 : 2), line: 1 });
    p.add(tube("19,20,1.8 24,24,1.8 29,21,1.8 27,15,1.8 24.6,9,1.8"), "red", { tone: 4, line: 1 });
    const needle = poly("23,4 25.6,2 28,4.4 17,30.4 15.4,30 16.4,26");
    p.add(needle, "steel", { fn: (x, y) => (x * 2 + y < 59 ? 5 : 3), line: 2 });
    // The loose thread was drawn before the needle and lies behind it; these last red cells bring
    // it out through the dark eye.
    return p.px("ink", 0, "25,5 24,6 25,6 24,7").px("red", 4, "25,7 24,8");
  },
  arcane_arts: () => {
    const p = new Pic();
    p.add(poly("1.6,18 15,21 16,30 2,27.4"), "leather", { tone: 2 }).add(
      poly("30.4,18 17,21 16,30 30,27.4"),
      "leather",
      { tone: 2 },
    );
    // Shifting x right by two adds one for every four columns, so a line of writing climbs a row
    // each time: 4,17 and 8,16 both sum to 18 and turn dark. Beyond column 13 the page is shaded
    // towards the fold.
    p.add(blob("2.6,16 9,15 16,19 16,28 9,25 2.6,25.4"), "paper", {
      fn: (x, y) => (x > 13 ? 2 : (y + (x >> 2)) % 3 === 0 && x > 3 ? 2 : 4),
    });
    // Subtracting the step makes these lines fall to the right instead. The 9 is a multiple of
    // three, so it keeps the sum positive without moving a line.
    p.add(blob("29.4,16 23,15 16,19 16,28 23,25 29.4,25.4"), "paper", {
      fn: (x, y) => (x < 18 ? 2 : (y - (x >> 2) + 9) % 3 === 0 && x < 28 ? 2 : 3),
      sh: 0,
    });
    p.add(cut(ell(16, 9, 7.6), ell(16, 9, 5.8)), "void", { tone: 4 });
    p.add(star(16, 9, 8.2, 2.6, 4), "amethyst", { fn: (x, y) => (x < 16 === y < 9 ? (x < 16 ? 5 : 3) : 4), line: 2 });
    return p.px("amethyst", 5, "15,8 16,8 15,9 16,9 5,11 26,11 6,5 26,4").px("amethyst", 4, "3,8 28,8 9,14 22,14");
  },
  thieving: () => {
    // A full purse, and the knife that cuts it off the belt.
    const beside = (shape: Shape) => move(shape, -5, -5);
    // Blade, grip and guard all go through beside, so the knife moves as one piece while the purse
    // keeps its own coordinates.
    const p = blade(new Pic(), beside(even("-21,0 -12,4 6,4")), "steel", { line: 1 });
    p.add(beside(even("6,2.8 17,2.8")), "red", { fn: (x, y) => ((x - y) & 3 ? 3 : 1), line: 1 });
    p.add(beside(or(arms("5,0,3.4 5,8,3", false), ball(18, 0, 2.4))), "gold", { line: 1 });
    p.add(blob("16,17 22,17 27,20.6 29.6,26 26,30 19,30.6 12,30 8.4,26 11,20.6"), "green", { line: 2, lift: -0.05 });
    p.add(poly("13,10.6 16,12 19,9.6 22,12 25,10.6 22.6,16 15.4,16"), "green", { bevel: 4, line: 2 });
    p.add(rect(14, 15, 10, 2.6), "gold", { bevel: 3, line: 2 });
    return p.add(ell(19, 24, 4), "gold", { bevel: 4, line: 2 }).add(rect(18, 22, 2, 4), "gold", { tone: 1, sh: 0 });
  },
  alchemy: () => {
    const p = new Pic();
    const flask = poly("12.4,5 19.6,5 19.6,13 28.6,26 26,30 6,30 3.4,26 12.4,13");
    p.add(flask, "glass", { k: 0.8, lift: -0.15 });
    // The liquid follows the inside of the flask, and the test on y cuts it off at a level
    // surface.
    p.add(
      and(poly("13.6,14 18.4,14 26.6,26 25,28.4 7,28.4 5.4,26"), (_, y) => y > 18),
      "slime",
      { fn: (x, y) => (y === 18 ? 5 : x < 10 ? 4 : x > 22 || y > 26 ? 2 : 3), sh: 0 },
    );
    p.add(rect(11, 3, 10, 3), "glass", { bevel: 4, line: 1 });
    p.add(or(ell(12, 23, 1.6), ell(19, 25, 2), ell(17, 20.6, 1.2)), "slime", { tone: 5, sh: 0 });
    // This streak of light comes after the liquid, so the glass shows in front of it.
    p.add(tube("8.4,24,1.4 12.4,17,1.4", false), "glass", { tone: 5, sh: 0 });
    p.px("slime", 5, "16,15 14,11 17,9").px("slime", 4, "17,12 15,8");
    return p.add(or(ell(24, 8, 2.6), ell(28, 13, 1.5), ell(7, 9, 2)), "slime", { line: 1 }).px("slime", 5, "23,7 6,8");
  },
};

/**
 * The pattern already holds the folder and the ending _skill, so the keys above carry the bare
 * skill name only.
 */
export const pictures: Drawings = filed("Icons/*_skill.png", skills);
