/*
 * Draws axes, pickaxes and fishing rods, one function per tool, and passes the joined set to
 * filed. The axe, pick and rod templates supply the Pic from a table of materials and, for axes
 * and picks, outlines; a drawing then adds only what sets its tool apart, such as gems, fins or a
 * lure. Those additions must follow the template call, because they are painted over its result.
 * Outlines for axes and picks run along and across the tool, while lures and lines at the rod's
 * end are placed in picture pixels.
 */
import { type Drawings, filed } from "../family";
import type { Pic } from "../painter";
import { and, ell, or, poly } from "../shapes";
import { axe, float, hook, pick, rod } from "../templates/tools";
import { arms, aura, ball, ferrule, glint, inlay, odd } from "../templates/weapons";

/**
 * The second argument outlines the main bit, which lies mostly on the negative side of the haft.
 * The optional third is for the opposite side, with second numbers of 0 or more, or the word
 * double in place of an outline.
 */
const axes: Drawings = {
  copper_axe: () => axe({ metal: "copper" }, "7,2 5,-6 3,-11 9,-13 15,-11 14,2"),
  iron_axe: () => axe({ metal: "iron", wrap: "leather" }, "6,3 5,-5 0,-13 8,-17 14,-14 16,-9 15,3"),
  steel_axe: () =>
    axe({ metal: "steel", trim: "gold" }, "7,2 3,-4 -6,-10 -3,-17 7,-19 15,-13 17,-7 15,2", "7,0 7,6 14,6 14,0"),
  cobalt_axe: () =>
    axe(
      { metal: "cobalt", trim: "gold", wrap: "dark" },
      "7,2 4,-6 -5,-9 -3,-16 4,-21 11,-17 17,-11 14,-5 14,2",
      "7,0 9,13 14,0",
    ),
  titanium_axe: () => {
    const blade = "7,2 5,-5 -6,-7 -8,-13 -2,-20 7,-21 15,-13 19,-6 14,-4 14,2";
    const p = axe({ metal: "titanium", haft: "dark", trim: "ruby", wrap: "red" }, blade, "7,0 2,13 9,8 16,11 14,0");
    return p.add(ball(5, -11, 1.8), "ruby", { line: 1 });
  },
  mythril_axe: () => {
    const p = axe(
      { metal: "mythril", trim: "gold", wrap: "moss" },
      "7,2 4,-6 -4,-8 -4,-15 5,-19 13,-14 18,-9 14,-6 14,2",
      "double",
    );
    return inlay(p, 10.5, 0, 2.4, "emerald");
  },
  shadowsteel_axe: () => {
    const blade = "7,2 4,-5 -3,-6 -12,-4 -8,-14 1,-21 9,-19 21,-7 15,-6 14,2";
    const p = axe(
      { metal: "shadowsteel", haft: "dark", wrap: "purple", glow: "void" },
      blade,
      "7,0 4,7 -4,15 8,13 21,7 14,0",
    );
    // The inlay sits at 10.5, halfway along the ferrule from 6 to 15, and is painted after it so
    // that the ferrule does not hide it.
    return inlay(ferrule(p, 6, 15, "void", 5), 10.5, 0, 2.2, "amethyst");
  },
  glacial_axe: () => {
    const bit = "7,2 4,-4 -3,-5 -10,-11 -3,-13 -4,-20 4,-18 9,-20 12,-14 19,-10 16,-6 14,-3 14,2";
    const p = axe({ metal: "glacial", haft: "cobalt", wrap: "white", glow: "cobalt" }, bit, "7,0 1,12 9,8 14,14 14,0");
    p.ln(13, 11, 6, 10, null, 1).ln(15, 9, 11, 3, null, 1).ln(14, 10, 8, 6, null, -1);
    return inlay(p, 10.5, 0, 2.4, "sapphire");
  },
  abyssalite_axe: () => {
    const blade = "6,2 4,-5 -9,-3 -5,-8 -13,-11 -5,-14 -6,-22 3,-19 10,-17 18,-10 20,-4 14,2";
    const p = axe(
      { metal: "abyssalite", haft: "void", wrap: "moss", glow: "void" },
      blade,
      "7,0 2,8 6,8 6,15 12,10 15,0",
    );
    p.add(ball(10, -1, 3.2), "gold", { line: 2 });
    // The ink column is centred on pixel 20,10, where x - y is 10 and x + y - 31 is -1: the centre
    // of the gold ball. Ball and pixels have to move together.
    return p.px("ink", 0, "20,9 20,10 20,11").px("gold", 5, "19,9");
  },
  tidal_axe: () => {
    // Kept as one string because it is used twice, for the axe and for its white edge; the two
    // would drift apart if the points were copied.
    const blade = "7,2 5,-5 -3,-7 -11,-13 -3,-20 7,-21 16,-16 23,-7 15,-5 14,2";
    const p = axe(
      { metal: "tidal", haft: "abyssalite", trim: "white", wrap: "blue", glow: "sapphire" },
      blade,
      "7,0 4,6 8,7 6,15 13,8 14,0",
    );
    // Paints the part of the bit farther than 11.4 from 20.5,11.5, which leaves a curved rim.
    // Point 9,8 is about 12.0 away and turns white, 12,8 is about 9.2 away and does not. Without
    // odd(blade) the colour would spill outside the axe.
    p.add(
      and(odd(blade), (x, y) => Math.hypot(x - 20.5, y - 11.5) > 11.4),
      "white",
      { tone: 5, sh: 0 },
    );
    return inlay(p, 10.5, 0, 2.4, "cyan");
  },
  aeon_axe: () => {
    const blade = "7,2 4,-6 -4,-7 -10,-4 -12,-14 -5,-20 6,-22 16,-19 22,-11 24,-2 17,-5 14,2";
    const p = axe({ metal: "aeon", haft: "white", wrap: "gold", glow: "aeon" }, blade, "7,0 5,8 9,8 11,17 14,8 14,0");
    p.add(
      and(odd(blade), (x, y) => Math.hypot(x - 20.5, y - 11.5) > 12),
      "gold",
      { tone: 5, sh: 0 },
    );
    ferrule(p, 5, 16, "gold", 6);
    return inlay(p, 10.5, 0, 3.2, "cyan");
  },
};

/**
 * The head list starts on the axis, at 12 or 13, and runs out to one side, with a size as each
 * point's third number. The optional third argument is a ready shape for extra spikes, barbs or
 * fins.
 */
const picks: Drawings = {
  copper_pick: () => pick({ metal: "copper" }, "13,0,4 11,8,3.6 5,14,1.6"),
  iron_pick: () => pick({ metal: "iron", wrap: "leather" }, "13,0,4.6 11,9,4 2,18,1.4"),
  steel_pick: () => pick({ metal: "steel", trim: "gold" }, "13,0,5 11,10,5 3,18,4", odd("0,15 6,21 -4,21")),
  cobalt_pick: () =>
    pick(
      { metal: "cobalt", trim: "gold", wrap: "dark" },
      "13,0,5.6 11,10,5 2,18,3.6 -7,20,1",
      arms("12,2,3 20,5,1", false),
    ),
  titanium_pick: () => {
    // odd takes its points as they stand, so the second barb repeats the first with the signs
    // across the tool flipped. Edit both to keep the head even.
    const barbs = or(odd("8,9 17,10 9,15"), odd("8,-9 17,-10 9,-15"));
    return inlay(
      pick({ metal: "titanium", haft: "dark", trim: "ruby", wrap: "red" }, "13,0,6 10,10,5 1,18,3.6 -8,19,1", barbs),
      13,
      0,
      2,
      "ruby",
    );
  },
  mythril_pick: () => {
    const p = pick({ metal: "mythril", trim: "gold", wrap: "moss" }, "13,0,6 12,9,5.6 3,18,4.4 -5,18,3 -8,13,1.2");
    p.add(arms("9,11,2 13,13,1.4", false), "gold", { line: 1 });
    return inlay(p, 13, 0, 2.6, "emerald");
  },
  shadowsteel_pick: () => {
    const spikes = or(arms("12,6,4 20,7,1", false), arms("6,13,4 11,17,1", false), arms("14,0,5 26,0,1", false));
    const p = pick(
      { metal: "shadowsteel", haft: "dark", trim: "void", wrap: "purple", glow: "void" },
      "13,0,6 10,10,5.4 1,18,4 -11,17,1",
      spikes,
    );
    return inlay(p, 13, 0, 2.6, "amethyst");
  },
  glacial_pick: () => {
    const shards = or(odd("14,2 22,6 9,9"), odd("14,-2 22,-6 9,-9"), odd("9,8 14,14 2,17"), odd("9,-8 14,-14 2,-17"));
    const p = pick(
      { metal: "glacial", haft: "cobalt", trim: "white", wrap: "blue", glow: "cobalt" },
      "12,0,6 9,9,5.4 2,16,4.6 -11,17,0.8",
      shards,
    );
    return glint(inlay(p, 13, 0, 2.6, "sapphire"), 9, 11, "frost", 1);
  },
  abyssalite_pick: () => {
    const fins = or(
      arms("6,12,3 -2,8,1", false),
      arms("1,16,3 -7,11,1", false),
      odd("10,8 20,6 5,16"),
      odd("10,-8 20,-6 5,-16"),
    );
    const p = pick(
      { metal: "abyssalite", haft: "void", trim: "void", wrap: "moss", glow: "void" },
      "12,0,6 10,9,5 1,17,4 -9,18,1",
      fins,
    );
    p.add(ball(13, 0, 3.2), "gold", { line: 2 });
    return p.px("ink", 0, "22,8 22,9 22,10").px("gold", 5, "21,8");
  },
  tidal_pick: () => {
    // The head list below has just two points; this curl carries the rest of the curve, passing
    // through the same 14,8 so that the two join.
    const curl = arms("13,0,6 14,8,5.6 5,17,5.4 -6,18,4 -8,11,3 -3,9,2");
    const p = pick(
      { metal: "tidal", haft: "abyssalite", trim: "white", wrap: "blue", glow: "sapphire" },
      "13,0,5 14,8,5",
      curl,
    );
    p.add(arms("17,7,1.8 9,16,1.8 0,19,1.6"), "white", { tone: 5, sh: 0, on: 1 });
    return inlay(p, 13, 0, 2.8, "cyan");
  },
  aeon_pick: () => {
    const rays = or(
      arms("14,0,6 27,0,1", false),
      arms("12,7,4 19,8,1", false),
      arms("7,13,4 12,16,1", false),
      arms("3,16,3 -3,9,1", false),
    );
    const p = pick(
      { metal: "aeon", haft: "white", trim: "gold", wrap: "gold", glow: "aeon" },
      "13,0,6.4 10,10,6 1,18,4.4 -10,18,1",
      rays,
    );
    p.add(arms("11,7,2 4,14,2 -3,18,1.6"), "cyan", { tone: 5, sh: 0, on: 1 });
    return inlay(p, 13, 0, 3.4, "cyan");
  },
};

/**
 * Paints a fish-shaped lure on an existing Pic, tail first, then body, then eye. With y = 18 the
 * tail starts at 22 and the body reaches 23.8, so the body covers the joint. The eye is rounded
 * down to a whole pixel: x = 26.5 and y = 18 give 25,17.
 */
const fishLure = (p: Pic, x: number, y: number, colour: string): Pic => {
  p.add(
    poly([
      [x - 2.4, y + 4],
      [x + 2.4, y + 4],
      [x + 3.4, y + 8.4],
      [x, y + 6.6],
      [x - 3.4, y + 8.4],
    ]),
    colour,
    { bevel: 4, line: 1 },
  );
  p.add(ell(x, y + 1.4, 3, 4.4), colour, { line: 1 });
  return p.px("ink", 0, [[Math.floor(x) - 1, Math.floor(y) - 1]]);
};

/**
 * Nested calls run from the inside out: rod, then float, then hook. They share x = 26.5, so float
 * and hook hang on one upright line, and the larger y puts the hook lower.
 */
const rods: Drawings = {
  basic_rod: () => hook(rod({ pole: "wood", grip: "wood", drop: 20 }), 26.5, 20, "iron"),
  iron_rod: () => hook(float(rod({ pole: "bark", grip: "leather", rings: "iron" }), 26.5, 17, "red"), 26.5, 21, "iron"),
  steel_rod: () =>
    hook(
      float(rod({ pole: "wood", grip: "brown", rings: "steel", reel: "steel", reelSize: 3.6 }), 26.5, 16, "blue", 3.4),
      26.5,
      21,
      "steel",
    ),
  cobalt_rod: () => {
    const p = rod({ pole: "cobalt", grip: "dark", rings: "gold", reel: "gold", reelSize: 3.6 });
    p.add(poly("26.5,14 30,20 26.5,25 23,20"), "gold", { bevel: 4, line: 1 });
    // The hook is placed at 24, one above the lure's lowest point at 25, so that the two overlap.
    return hook(p.px("red", 3, "26,19 26,20"), 26.5, 24, "steel", 0.8);
  },
  titanium_rod: () => {
    const p = rod({ pole: "titanium", grip: "red", rings: "ruby", reel: "titanium", reelSize: 4 });
    p.add(poly("26.5,14 30.5,19 28,18.6 30.5,23.4 26.5,21 22.5,23.4 25,18.6 22.5,19"), "ruby", { bevel: 3, line: 1 });
    return hook(p.add(ell(26.5, 16, 1.8), "gold", { line: 1 }), 26.5, 22, "gold");
  },
  mythril_rod: () =>
    fishLure(rod({ pole: "mythril", grip: "moss", rings: "gold", reel: "gold", reelSize: 4.2 }), 26.5, 18, "orange"),
  shadowsteel_rod: () => {
    const p = rod({
      pole: "shadowsteel",
      grip: "purple",
      rings: "void",
      reel: "shadowsteel",
      reelSize: 4.4,
      line: "amethyst",
    });
    p.add(poly("23,16 30,16 30.5,25 28.5,23.6 26.5,26 24.5,23.6 22.5,25"), "void", { bevel: 3, line: 1 });
    p.add(ell(26.5, 17, 4), "void", { line: 1, lift: 0.1 });
    return p.px("slime", 5, "25,17 28,17 25,18 28,18");
  },
  glacial_rod: () => {
    const p = rod({ pole: "glacial", grip: "cobalt", rings: "white", reel: "frost", reelSize: 4.4, line: "cyan" });
    // The three shards become one shape, so the aura surrounds the cluster as a whole. Painting
    // them singly would let one shard's glow fall on another.
    const crystal = or(
      poly("26.5,13 29.5,18 26.5,28 23.5,18"),
      poly("22,17 25,19 24.5,24"),
      poly("31,17 28,19 28.5,24"),
    );
    aura(p, crystal, "cobalt", 2);
    p.add(crystal, "frost", { fn: (x) => (x < 26 ? 5 : x < 28 ? 4 : 3) });
    return p.add(arms("22,0,4 16,6,0.8", false), "frost", { line: 1 });
  },
  abyssalite_rod: () => {
    const p = rod({
      pole: "abyssalite",
      grip: "void",
      rings: "void",
      reel: "abyssalite",
      reelSize: 4.6,
      line: "slime",
      drop: 14,
    });
    p.add(ell(25.5, 21, 5, 5), "void", { line: 1, lift: 0.05 });
    // Eyes and teeth as a character map, with its letters explained in the table. Nine columns
    // from x = 21 are centred on 25.5, the middle of the ellipse beneath, so keep each row nine
    // characters wide.
    p.map(
      21,
      18,
      { e: "slime 5", k: "ink 0", w: "white 5" },
      `..e....e.
       .........
       kkkkkkkkk
       kwkwkwkwk
       kkkkkkkkk
       .w.w.w.w.`,
    );
    return p
      .add(or(poly("20.5,20 17.5,17 18,24")), "void", { bevel: 3 })
      .add(ell(25.8, 14.5, 2), "slime", { tone: 5, line: 1 });
  },
  tidal_rod: () => {
    const p = rod({
      pole: "tidal",
      grip: "blue",
      rings: "white",
      reel: "abyssalite",
      reelSize: 4.4,
      line: "cyan",
      drop: 13,
    });
    const shell = poly("26,13 30,16 30.6,21 26,27 21.4,21 22,16");
    aura(p, shell, "sapphire", 3);
    // Columns 24 and 27 become ribs of tone 2, tested before the split at y = 19 so that they run
    // through both halves. The test is for equality, so it relies on whole pixel numbers.
    p.add(shell, "tidal", { fn: (x, y) => (x === 24 || x === 27 ? 2 : y < 19 ? 5 : 4), line: 1 });
    return p.add(ell(26, 26, 2.2), "white", { line: 1 });
  },
  aeon_rod: () => {
    const p = rod({ pole: "aeon", grip: "white", rings: "gold", reel: "gold", reelSize: 4.8, line: "aeon", drop: 12 });
    const star = poly("26,11 27.6,16.4 31,19 27.6,21.6 26,29 24.4,21.6 21,19 24.4,16.4");
    aura(p, star, "aeon", 2);
    // The first test wins: 24,22 gets tone 5 for its column alone, 27,15 gets 4 and 27,22 gets 3.
    p.add(star, "cyan", { fn: (x, y) => (x < 25 ? 5 : y < 20 ? 4 : 3) });
    p.add(or(odd("4,-2 10,-12 12,-2"), odd("-4,-2 0,-10 3,-2")), "gold", { bevel: 4, line: 1 });
    return inlay(p, -10, 7, 2.2, "cyan");
  },
};

/**
 * The endings _axe, _pick and _rod keep the keys of the three sets apart when they are merged.
 */
export const pictures: Drawings = filed("Items/Tools/*.png", { ...axes, ...picks, ...rods });
