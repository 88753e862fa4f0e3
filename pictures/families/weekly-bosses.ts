/*
 * Draws the gear and chests of the bosses as layered pixel drawings and files them under two
 * folders. Axes and picks start from a shared template that takes materials and outlines, most
 * rods do so too, and details such as rims, leaves and faces are then laid on top. Two of the
 * weekly chests start from `chest`, while the golem's is built from its own stone blocks. Outlines
 * given to `odd`, `arm`, `arms` and `ball` are in the diagonal frame of the weapons, while `tube`,
 * `ell`, `rect`, `poly` and `px` use plain picture coordinates.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { cut, ell, or, poly, rect, tube } from "../shapes";
import { axe, pick, rod } from "../templates/tools";
import { arm, arms, aura, ball, ferrule, grip, inlay, odd } from "../templates/weapons";

// Runs at import, so the material is known before `ancient_golem_pick` is drawn. The six colours
// go from dark to light.
addRamps({
  blackrock: "0d0a16 241c2e 3b3047 584a64 86788f c6bccb",
});

/** Leaves on twigs at points of the diagonal frame. */
const leaf = (p: Pic, u: number, v: number, material = "moss"): Pic =>
  p.add(
    odd([
      [u - 3, v],
      [u, v - 3],
      [u + 5, v],
      [u, v + 3],
    ]),
    material,
    { bevel: 4, line: 1 },
  );

const axes: Drawings = {
  treant_axe: () => {
    // The rim two lines below repeats the outer points of this outline, from -3,-11 to 16,-10, and
    // then returns further in. Change one and the other has to follow.
    const bit = "7,2 4,-6 -3,-11 2,-17 10,-17 16,-10 14,2";
    const p = axe({ metal: "wood", haft: "bark" }, bit);
    p.add(odd("-3,-11 2,-17 10,-17 16,-10 12,-10 8,-13 4,-13 0,-9"), "paper", { bevel: 3, line: 1 });
    p.add(arms("6,0,2.6 15,0,2.6", false), "moss", {}).add(arm("-10,2,2.4 -8,7,1.6", false), "bark", {});
    // `leaf` returns the drawing it was given, so calls can be nested; the innermost leaf is laid
    // first.
    return leaf(leaf(p, -7, 8), 19, 1);
  },
  greater_treant_axe: () => {
    const p = axe(
      { metal: "wood", haft: "bark", wrap: "moss" },
      "7,2 4,-6 -6,-9 -3,-17 5,-20 12,-15 17,-9 14,2",
      "7,0 4,12 10,8 14,0",
    );
    // The first five points are the cutting edge of the outline above, and the rest run back
    // inside it.
    p.add(odd("-6,-9 -3,-17 5,-20 12,-15 17,-9 13,-9 9,-13 4,-16 0,-14 -2,-9"), "emerald", { bevel: 3, line: 1 });
    p.add(arm("2,-2,3 6,-4,3 12,-2,3 16,2,2"), "moss", { line: 1 });
    return leaf(leaf(leaf(p, 20, 2), 6, 14), -8, 5);
  },
  ancient_treant_axe: () => {
    const bit = "7,2 4,-6 -6,-6 -9,-12 -3,-19 5,-22 12,-16 18,-9 14,-4 14,2";
    const p = axe({ metal: "wood", haft: "bark", wrap: "gold", glow: "green" }, bit, "double");
    // The rim is written once, for positive second coordinates, and the pass with -1 mirrors it
    // onto the other blade of the double axe.
    for (const side of [1, -1]) {
      const rim = "-9,12 -3,19 5,22 12,16 18,9 13,9 8,15 4,18 0,16 -4,11";
      // Only the second number of a point is multiplied by `side`: -9,12 stays as it is in the
      // first pass and becomes -9,-12 in the second, which is a corner of `bit`.
      p.add(odd(rim.split(" ").map((point) => point.split(",").map((n, i) => (i ? side : 1) * Number(n)))), "slime", {
        bevel: 3,
        line: 1,
      });
    }
    p.add(arms("4,2,3 9,6,2.4 13,4,2"), "moss", { line: 1 });
    // The face is typed as six rows of six letters, each letter standing for a material and a
    // tone. Whitespace separates the rows, so the indentation does not count.
    p.map(
      17,
      8,
      { b: "bark 4", d: "bark 2", k: "ink 0", y: "gold 5" },
      `.bbbb.
       bbbbbd
       kybbyk
       bkbbkd
       bkkkkd
       .bdbd.`,
    );
    return leaf(leaf(p, 20, 0, "slime"), -10, 5, "slime");
  },
};

const rods: Drawings = {
  // `tentacle` is declared further down; that works because function declarations are hoisted.
  kraken_rod: () => tentacle(rod({ pole: "pink", grip: "purple", drop: 17 }), 26, 17, 1),
  greater_kraken_rod: () => {
    const p = rod({ pole: "krakenskin", grip: "purple", reel: "gold", reelSize: 4.2, rings: "purple", drop: 14 });
    // The body comes after the rod and covers part of it; the three arms start at its lower edge,
    // and the eyes go on last.
    p.add(ell(25.5, 16.4, 4.2, 4.6), "krakenskin", { line: 1 });
    p.add(tube("23,20,2.4 21.6,24,1.8 23,26,1.2"), "krakenskin", {}).add(
      tube("26,20,2.4 25.5,25,1.8 27,27,1.2"),
      "krakenskin",
      {},
    );
    p.add(tube("28,20,2.4 30,23,1.8 29,25,1.2"), "krakenskin", {});
    return p.px("gold", 5, "24,17 27,17").px("ink", 0, "24,18 27,18");
  },
  ancient_kraken_rod: () => {
    const p = new Pic();
    // The coil is kept in a variable because it is used twice, first for the aura and later for
    // the tentacle itself.
    const coil = arm("-12,-5,2.6 -6,4,2.8 1,-5,2.6 8,4,2.4 14,-4,2 20,2,1.4");
    // The aura gets the outline of coil and pole together and is drawn before both, so it stays
    // behind them. If the pole moves, its end points here must move too.
    aura(p, or(coil, tube("2.6,29.4,3.4 28.5,3,1.8", false)), "void", 3);
    p.ln(28, 4, 26, 13, "slime", 4);
    // The pole runs along x + y = 32 at its foot and 31.5 at its tip, so the test for 31 lights
    // the side towards the upper left.
    p.add(tube("2.6,29.4,3.4 12,19.6,3.2 28.5,3,1.8", false), "gold", { fn: (x, y) => (x + y < 31 ? 4 : 2) });
    grip(p, -27, -13, "void", 3.8);
    // Laid over pole and grip, so the tentacle seems to wind around the rod; the head and its eye
    // then cover the coil.
    p.add(coil, "krakenskin", { line: 2 });
    p.add(or(tube("22,22,2.4 19,27,1.2"), tube("25,23,2.4 25,29,1.2"), tube("28,22,2.4 30,27,1.2")), "krakenskin", {
      line: 1,
    });
    p.add(ell(25, 18.5, 5.4), "krakenskin", { line: 2 });
    p.add(ell(25, 18.5, 3.8), "gold", { line: 1 });
    return p.px("ink", 0, "24,16 24,17 24,18 24,19 24,20 25,17 25,18 25,19").px("gold", 5, "22,17 23,16");
  },
};

/**
 * `size` scales only the first three widths. The curled tip keeps its 2.2 and 1.4, and the path
 * does not grow, so a larger size gives a thicker arm, not a longer one.
 */
function tentacle(p: Pic, x: number, y: number, size: number): Pic {
  p.add(
    tube([
      [x, y, 4.4 * size],
      [x + 1, y + 5, 4 * size],
      [x - 2, y + 9, 3 * size],
      [x - 5, y + 7, 2.2],
      [x - 4, y + 4.5, 1.4],
    ]),
    "krakenskin",
    { line: 1 },
  );
  // The suckers are tied to `x` and `y` like the path: for 26,17 they sit at 25,19, 26,22 and
  // 24,25.
  return p.px("pink", 5, [
    [x - 1, y + 2],
    [x, y + 5],
    [x - 2, y + 8],
  ]);
}

const picks: Drawings = {
  golem_pick: () => {
    const p = pick({ metal: "stone", haft: "wood", wrap: "leather" }, "13,0,7 11,9,5 4,15,2.4");
    return p
      .ln(15, 7, 17, 9, null, -2)
      .ln(25, 14, 24, 16, null, -2)
      .px("moss", 4, "18,5 19,5 20,6")
      .px("moss", 3, "19,6");
  },
  greater_golem_pick: () => {
    const p = pick({ metal: "stone", haft: "bark", wrap: "dark", trim: "gold" }, "13,0,8 11,10,6.4 2,17,5");
    // Both tips are the same four points with the sign of the second number turned; keep them
    // mirrored when you change one.
    p.add(or(odd("5,13 8,21 -9,22 -1,15"), odd("5,-13 8,-21 -9,-22 -1,-15")), "emerald", { bevel: 3, line: 1 });
    return inlay(p, 13, 0, 2.8, "emerald");
  },
  ancient_golem_pick: () => {
    // The spikes are handed to the template as part of the pick, while `tips` are laid over the
    // finished head in another material.
    const spikes = or(odd("12,4 21,7 8,12"), odd("12,-4 21,-7 8,-12"));
    const tips = or(odd("6,11 10,18 -2,20 -13,15 -3,13"), odd("6,-11 10,-18 -2,-20 -13,-15 -3,-13"));
    const p = pick({ metal: "blackrock", haft: "dark", wrap: "gold", glow: "red" }, "13,0,8 11,10,7 3,16,5", spikes);
    p.add(tips, "topaz", { bevel: 3, line: 1 });
    p.add(arms("14,5,1.6 10,9,1.6 8,13,1.4", false), "lava", { tone: 4, sh: 0 });
    // A plate for the face, which is typed over it in the next step; the lava veins are already
    // there, so the plate covers them where they meet.
    p.add(odd("8,-7 18,-7 21,0 18,7 8,7"), "stone", { bevel: 3, line: 1 });
    return p.map(18, 8, { k: "ink 0", y: "lava 5", o: "lava 4" }, "kk..kk kykkyk .o..o. ...... .kkkk.");
  },
};

/**
 * Names of materials, one for the planks and lid, the other for the straps and the band.
 */
interface Chest {
  body: string;
  trim: string;
}

/** A chest from the front: planks, a domed lid and a lock plate. */
function chest({ body, trim }: Chest): Pic {
  const p = new Pic();
  // A plank is four rows high: the remainder 1 gives the dark groove, at rows 17, 21 and 25, and
  // the row under it is lit.
  p.add(rect(4, 15, 24, 14), body, { fn: (_, y) => (y % 4 === 1 ? 1 : y % 4 === 2 ? 3 : 2) });
  // The grooves at rows 8 and 12 are tested first; otherwise the steps that darken the lid from
  // top to bottom would swallow them.
  p.add(poly("3,16 3,10 5,7 8,5 24,5 27,7 29,10 29,16"), body, {
    fn: (_, y) => (y === 8 || y === 12 ? 1 : y < 6 ? 5 : y < 9 ? 4 : y < 12 ? 3 : 2),
  });
  p.add(or(rect(3, 4, 4, 26), rect(25, 4, 4, 26)), trim, {
    on: 1,
    sh: 1,
    // Base tone from the column, one more near the top on the left strap, one less below row 23.
    // The sum stays between 1 and 5: 3,5 gives 4 + 1 = 5 and 28,25 gives 2 - 1 = 1.
    fn: (x, y) =>
      (x === 3 || x === 25 ? 4 : x === 6 || x === 28 ? 2 : 3) + (y < 8 && x < 20 ? 1 : 0) - (y > 23 ? 1 : 0),
  });
  // The band where lid and box meet is laid over the straps. Callers add their own lock or face at
  // 16,16 on top of it.
  return p.add(rect(3, 15, 26, 2), trim, { fn: (_, y) => (y === 15 ? 4 : 2), line: 1 });
}

const chests: Drawings = {
  treants_chest: () => {
    const p = chest({ body: "bark", trim: "moss" });
    p.add(tube("4,30,4 8,27,3 12,30,2"), "bark", { line: 1 }).add(tube("28,30,4 24,27,3 20,30,2"), "bark", { line: 1 });
    p.add(tube("9,6,2.4 7,3,2 4,2.4,1.2"), "bark", {}).add(tube("23,6,2.4 25,3,2 28,2.4,1.2"), "bark", {});
    p.add(or(poly("3,5 6,2 8,5 5,7"), poly("24,5 26,2 29,5 26,7"), poly("13,6 16,1.5 19,6")), "slime", {
      bevel: 4,
      line: 1,
    });
    // The wooden knot is the ground for the face, whose eight columns from 12 to 19 are centred on
    // it.
    p.add(ell(16, 16, 5.4), "wood", { line: 2 });
    return p.map(
      12,
      13,
      { k: "ink 0", y: "gold 5" },
      `kk....kk
       .ky..yk.
       ..k..k..
       ........
       .k....k.
       ..kkkk..`,
    );
  },
  krakens_chest: () => {
    const p = chest({ body: "cobalt", trim: "gold" });
    p.add(or(tube("1.8,27,4 6,24,4 7,18,3.4 4,14,3 7,10,2.4 10,12,1.4")), "krakenskin", { line: 2 });
    p.add(or(tube("30,27,4 26,25,4 24,19,3.4 27,14,3 24,9,2.4 21,11,1.4")), "krakenskin", { line: 2 });
    p.add(tube("10,30,3.6 14,26,3.4 19,28,2.8 22,25,1.6"), "krakenskin", { line: 2 });
    // The suckers are dotted onto finished tentacles, so a tentacle that moves needs new points
    // here.
    p.px("pink", 5, "6,21 6,17 6,12 25,22 25,17 25,11 14,27 17,28");
    p.add(ell(16, 16, 4.4), "gold", { line: 2 });
    return p.add(ell(16, 16, 1.4, 3.4), "ink", { tone: 0, sh: 0 }).px("gold", 5, "13,14 14,13");
  },
  golems_chest: () => {
    const p = new Pic();
    p.add(rect(4, 14, 24, 15), "stone", {
      // Row 21 is the joint between two courses, and the upright joints differ above and below it:
      // column 11 is dark at row 18, but at row 25 it is plain stone.
      fn: (x, y) =>
        y === 21 || (y < 21 ? x === 11 || x === 20 : x === 8 || x === 16 || x === 24)
          ? 1
          : y === 22 || y === 17
            ? 4
            : 3,
    });
    p.add(poly("2.5,15 4,8 9,4.5 23,4.5 28,8 29.5,15"), "stone", { k: 0.7, lift: 0.1 });
    p.ln(12, 5, 10, 14, null, -1).ln(21, 5, 22, 14, null, -1);
    p.add(rect(3, 14, 26, 2), "stone", { tone: 1 });
    p.add(or(poly("4,9 6,2 9,7"), poly("8,6 11,1.5 13,6")), "emerald", { bevel: 4, line: 1 });
    p.add(poly("25,9 28,3 29.5,11"), "emerald", { bevel: 4, line: 1 });
    // The face plate hides the middle of lid and seam, so it has to come after both and before the
    // typed face.
    p.add(poly("11,11 21,11 22,18 19,22 13,22 10,18"), "stone", { bevel: 3, line: 2 });
    p.map(
      12,
      13,
      { k: "ink 0", y: "slime 5", g: "slime 4" },
      `kkk..kkk
       kyg..gyk
       ........
       ........
       .kkkkkk.
       .k.kk.k.`,
    );
    return p.px("moss", 4, "5,24 6,24 5,25 26,18 25,18").px("moss", 3, "6,25 7,25 26,19");
  },
};

const castle: Drawings = {
  ashlyn_cache: () => {
    const p = new Pic();
    const body = poly("2,12 6,5 26,5 30,12 27,29.5 5,29.5");
    p.add(body, "hair", { fn: (x, y) => (y < 13 ? 4 : x < 9 ? 4 : x > 23 ? 2 : 3) });
    // Cutting the smaller outline out of the body leaves a frame, which is painted over the edge
    // of the dark box.
    p.add(cut(body, poly("4.5,12 7.4,7.4 24.6,7.4 27.5,12 25,27 7,27")), "red", { bevel: 3, sh: 0 });
    p.add(rect(2, 12, 28, 2), "gold", { fn: (x, y) => (y === 12 ? 4 : 2) + (x < 12 ? 1 : 0), sh: 1, on: 1 });
    // The crest is 18 letters wide and 10 rows high. Every row must keep that length, with dots as
    // filler, or the right wing shifts.
    p.map(
      6,
      14,
      { g: "gold 4", G: "gold 5", d: "gold 2", o: "gold 1", r: "ruby 4", h: "gold 3" },
      `.......G..h.......
       o......GGGh......o
       oGo....rggr....oho
       oGGoo.oggggo.oohho
       oGgggoggggghoghhho
       .ogggggggghhhhhho.
       .oGgooggghhhoohho.
       ..oo..ogghho..oo..
       .......ogho.......
       ........oo........`,
    );
    return p.add(or(ell(10, 9.5, 1.3), ell(16, 9.5, 1.6), ell(22, 9.5, 1.3)), "ruby", { line: 1 });
  },
  castle_key: () => {
    const p = new Pic();
    // The shaft lies on the diagonal where x + y is about 32, so the sum tells its lit side from
    // its dark one.
    p.add(arm("-26,0,3.4 8,0,3.4", false), "gold", { fn: (x, y) => (x + y < 31 ? 5 : x + y > 32 ? 2 : 3) });
    p.add(odd("-25,1 -25,10 -21,10 -21,6 -18,6 -18,11 -13,11 -13,1"), "gold", { bevel: 3, line: 1 });
    ferrule(p, -3, 0, "gold", 5);
    p.add(or(ball(11, -9, 3.8), ball(11, 9, 3.8), ball(20, 0, 3.8)), "gold", { line: 1 });
    // Small dark discs on the three knobs, added after the gold so that they look like holes.
    p.add(or(ball(11, -9, 1.4), ball(11, 9, 1.4), ball(20.5, 0, 1.4)), "hair", { tone: 1, sh: 0 });
    p.add(ball(11, 0, 5), "gold", { line: 1 }).add(ball(11, 0, 3.4), "ruby", { line: 2 });
    return p.px("ruby", 5, "20,9 21,9 20,10");
  },
};

/**
 * The four groups are merged before they are filed, so a key used in two of them would keep only
 * the later drawing.
 */
export const pictures: Drawings = {
  ...filed("SWB/*.png", { ...axes, ...rods, ...picks, ...chests }),
  ...filed("WB/*.png", castle),
};
