/*
 * Paints sweets, snacks, haunted food, kill effects and candy badges, each as a function that
 * builds a new Pic from back to front. Patterns such as icing, drips and stripes are clipped with
 * and against the outline they decorate, which is why outlines are often kept in a constant or
 * repeated word for word. The swirls and facets are worked out per pixel from angle and distance.
 * The kill effects share one backdrop that must be laid down before the subject. All four tables
 * end up in a single object passed to filed.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { and, blob, cut, ell, or, poly, rect, type Shape, tube } from "../shapes";
import { star } from "../templates/effects";
import { glint } from "../templates/weapons";

/**
 * Shared by both eggs, as the body and as the clip for their decoration, so a change here moves
 * the edge of the bands and the foil too.
 */
const eggShape = blob("16,1.8 22,6.4 26.4,16 25,25 16,30.2 7,25 5.6,16 10,6.4");

/** Squares of chocolate, five pixels each. */
const squares = (p: Pic, shape: Shape): Pic =>
  p.add(shape, "cocoa", {
    // The order of the tests settles the corners: grooves win over lit edges, and lit edges over
    // shaded ones. Pixel 10,7 is a groove with tone 1, 6,9 is lit with 4, 9,9 is shaded with 2,
    // and 7,8 is plain with 3. The cells are fixed to the picture's grid, not to the shape.
    fn: (x, y) =>
      x % 5 === 0 || y % 5 === 0 ? 1 : x % 5 === 1 || y % 5 === 1 ? 4 : x % 5 === 4 || y % 5 === 4 ? 2 : 3,
    line: 1,
  });

const food: Drawings = {
  easteregg: () => {
    const p = new Pic().add(eggShape, "cyan", {});
    p.add(
      and(eggShape, (_, y) => y >= 12 && y < 15),
      "pink",
      { fn: (x) => (x < 12 ? 4 : x < 21 ? 3 : 2), sh: 0 },
    );
    // The zigzag repeats every six columns. At x 3 the offset is 0 and the band runs from y 17 to
    // 20; at x 6 it is 3 and the band runs from 20 to 23. Both limits use the same offset, which
    // keeps the height at 3.
    p.add(
      and(eggShape, (x, y) => y >= 17 + Math.abs((x % 6) - 3) && y < 20 + Math.abs((x % 6) - 3)),
      "topaz",
      { fn: (x) => (x < 12 ? 4 : x < 21 ? 3 : 2), sh: 0 },
    );
    return p.px("white", 5, "12,8 13,8 12,9 18,7 19,7 18,8 13,26 14,26 19,26 18,26 16,4");
  },
  easterchocolateegg: () => {
    const p = new Pic().add(eggShape, "cocoa", {});
    // Only the jagged upper edge of this polygon matters. The rest reaches past the egg on purpose
    // and is clipped away.
    p.add(and(eggShape, poly("0,16 6,19 10,16 14,20 18,16 22,20 26,16 32,18 32,32 0,32")), "amethyst", {
      fn: (x, y) => ((x + y) % 5 === 0 ? 5 : x < 12 ? 4 : x < 20 ? 3 : 2),
      line: 2,
    });
    p.add(or(blob("16,14 10,10 8,14 10,17.6"), blob("16,14 22,10 24,14 22,17.6")), "topaz", { bevel: 3, line: 2 });
    return p.add(ell(16, 14, 2.2), "topaz", { line: 2 });
  },
  fries: () => {
    const p = new Pic();
    [
      [7, 7],
      [10.4, 3],
      [14, 5.4],
      [17.6, 2],
      [21, 5],
      [24, 8],
    ].forEach(([x = 0, y = 0], i) => {
      // The lower end shifts by (2.5 - i) * 0.3, so the fries fan out towards the top: the first
      // moves 0.75 right on its way down, the last 0.75 left. They end at y 20, behind the carton,
      // which has to be added after them.
      p.add(
        poly([
          [x, y],
          [x + 3.2, y],
          [x + 3 + (2.5 - i) * 0.3, 20],
          [x + (2.5 - i) * 0.3, 20],
        ]),
        "topaz",
        { fn: (px, py) => (py <= y + 1 ? 5 : px < x + 1 ? 4 : 3), line: 1 },
      );
    });
    p.add(poly("4,13 9,17 16,18.4 23,17 28,13 25,30 7,30"), "red", {
      fn: (x) => (x < 11 ? 4 : x < 21 ? 3 : 2),
      line: 2,
    });
    return p.add(star(16, 23.6, 4.4, 2, 5), "topaz", { tone: 4, sh: 0 });
  },
  hotdog: () => {
    const p = new Pic();
    // The far half of the bun comes first, then the sausage, then the near half, so that the
    // sausage lies between them; the zigzag of sauce goes over everything.
    p.add(tube("6,21,9 16,15,9.6 26,9,9", false), "orange", { lift: 0.05 });
    p.add(tube("3.6,21.6,6.6 16,14.6,7 27,8.4,6"), "wing", { lift: 0.1, line: 2 });
    p.add(tube("8,26,8 18,21,9 27.6,14.6,8", false), "orange", { line: 2, lift: 0.05 });
    return p.add(tube("5,19.6,2 9,20,2 11,15.6,2 15,16.6,2 17,12,2 21,12.6,2 23,8.4,2 27,8.4,2"), "topaz", {
      tone: 4,
      line: 1,
    });
  },
  hamburger: () => {
    const p = new Pic();
    // The burger is built from the bottom up, each layer overlapping the one beneath. The cheese
    // has a corner hanging down to y 24, which shows because the patty is already there.
    p.add(blob("4,24 28,24 27,28 22,29.6 10,29.6 5,28"), "orange", { lift: 0.05 });
    p.add(rect(3.4, 20.4, 25.2, 4), "brown", { fn: (x, y) => (y < 21 ? 4 : x < 20 ? 2 : 1), line: 2 });
    p.add(poly("4,18 28,18 28,20.6 22,20.6 18.4,24 14,20.6 4,20.6"), "topaz", { tone: 4, line: 1 });
    p.add(tube("3.6,17.6,3 8,18.6,3 12,17,3 17,18.6,3 22,17,3 28.4,17.8,3"), "slime", { bevel: 3, line: 1 });
    p.add(rect(5, 13.6, 22, 3), "red", { tone: 3 });
    p.add(blob("4,14.4 6,7 11,3.4 21,3.4 26,7 28,14.4"), "orange", { line: 2 });
    return p.px("paper", 5, "10,6 11,6 15,5 16,5 20,7 21,7 13,9 14,9 18,10 23,10 8,10");
  },
  maplesyrup: () => {
    const p = new Pic();
    // The handle is a full ring, and the jar, added next, hides its left part.
    p.add(cut(ell(23, 11, 5), ell(23, 11, 2.8)), "glass", { bevel: 3 });
    p.add(or(blob("11,10 21,10 27,18 26,28 16,30 6,28 5,18"), rect(12, 5, 8, 7)), "orange", { lift: -0.25 });
    p.add(rect(11, 2, 10, 4), "wood", { bevel: 3, line: 1 });
    p.add(rect(8, 16, 16, 10), "paper", { fn: (x) => (x < 12 ? 4 : 3), line: 2 });
    p.map(
      12,
      17,
      { r: "red 3", R: "red 4" },
      "...R.... .R.Rr.r. .RRRrrr. RRRRrrrr .RRRrrr. ..RRrr.. ...Rr... ...R....",
    );
    return p.px("orange", 5, "7,16 7,17 7,18 8,14");
  },
  nanaimobar: () => {
    const p = new Pic();
    p.add(poly("3,13 12,6 29,9 29,24 20,29.6 3,25"), "cocoa", { tone: 2 });
    // The crumbs form a slanted lattice: along a row they repeat every 7 columns, and each row
    // down moves them 3 columns to the right. Pixel 4,20 is one, since 12 + 100 = 112 is divisible
    // by 7.
    p.add(poly("3,13 20,17 20,29.6 3,25"), "cocoa", { fn: (x, y) => ((x * 3 + y * 5) % 7 === 0 ? 4 : 2), sh: 0 });
    // The band bends round the block's front corner at x 20, and the tone changes at the same
    // column so that the two sides read as separate faces.
    p.add(poly("3,16 20,20 29,15 29,19.4 20,25 3,20.6"), "topaz", { fn: (x) => (x < 20 ? 4 : 3), line: 1 });
    p.add(poly("3,12 12,5.4 29,8.6 29,12 20,17.4 3,13.6"), "cocoa", {
      fn: (x, y) => (y > 13 || (x > 20 && y > 29 - x * 0.7 + 3) ? 2 : 4),
      line: 2,
    });
    return p
      .ln(11, 8, 17, 9, "cocoa", 5)
      .ln(9, 10, 12, 10, "cocoa", 5)
      .px("paper", 4, "6,23 11,26 16,24 23,25 26,22 8,21");
  },
  poutine: () => {
    const p = new Pic();
    // The const assertion keeps each row a tuple of four numbers, so the destructured values are
    // never undefined. Gravy, curds and bowl are added later, and the bowl hides what hangs below
    // its rim at y 15.
    for (const [x0, y0, x1, y1] of [
      [5, 12, 16, 5],
      [8, 15, 23, 7],
      [12, 6, 25, 14],
      [4, 15, 13, 9],
      [17, 15, 28, 10],
      [15, 3, 19, 13],
    ] as const) {
      p.add(
        tube(
          [
            [x0, y0, 3.4],
            [x1, y1, 3.4],
          ],
          false,
        ),
        "topaz",
        { bevel: 3, line: 1 },
      );
    }
    p.add(blob("7,13 10,9.6 15,11 19,8.4 24,11 25.6,15 20,17 12,17"), "brown", { lift: 0.05, line: 1 });
    p.add(or(ell(10, 12, 2.4), ell(16, 9, 2.4), ell(21.4, 12, 2.6), ell(15.6, 14.4, 2)), "paper", {
      lift: 0.15,
      line: 1,
    });
    p.add(blob("2.6,15 29.4,15 27,24 22,28 10,28 5,24"), "blue", { lift: -0.05, line: 2 });
    p.add(rect(2.6, 15, 26.8, 2), "white", { fn: (x) => (x < 16 ? 5 : 3), sh: 1 });
    return p.add(rect(10, 28, 12, 2), "blue", { tone: 2, line: 1 });
  },
  heartslimejelly: () => {
    const p = new Pic();
    // Every curve and pair of lobes is laid out about x 16, so the face mapped on below depends on
    // this centre.
    const heart = blob("16,9 20,4 26,4 29.6,10 27,18 21.6,24 16,29 10.4,24 5,18 2.4,10 6,4 12,4");
    p.add(heart, "pink", { k: 0.9, lift: -0.05 });
    p.add(ell(16, 28.6, 9, 2), "pink", { tone: 2, sh: 0 });
    p.map(10, 13, { k: "ink 0", w: "white 5", r: "ruby 3" }, "wk.......wk. kk.......kk. r...k.k...r. .....k......");
    return p.px("white", 5, "7,7 8,7 7,8 6,9 21,7 22,7");
  },
  chocolatebar: () => {
    const p = squares(new Pic(), poly("6,2 26,2 26,21 6,21"));
    p.add(poly("4,16 7,14 10,16.6 13,14 16,16.6 19,14 22,16.6 25,14 28,16 28,30 4,30"), "purple", {
      fn: (x) => (x < 9 ? 4 : x < 23 ? 3 : 2),
      line: 2,
    });
    // Repeats the nine points of the wrapper's torn edge and closes 2.4 below its shoulders. If
    // the edge of one polygon changes, the other must follow, or the white lining comes away from
    // the tear.
    p.add(poly("4,16 7,14 10,16.6 13,14 16,16.6 19,14 22,16.6 25,14 28,16 28,18.4 4,18.4"), "white", {
      tone: 4,
      sh: 0,
    });
    return p.add(rect(8, 21, 16, 5), "gold", { bevel: 4, line: 1 });
  },
  chocolatechunks: () => {
    const p = new Pic();
    // A block seen from a corner, 12 * s wide and high, with x and y at the upper left of its
    // bounding box.
    const chunk = (x: number, y: number, s: number) => {
      p.add(
        poly([
          [x, y + 3 * s],
          [x + 6 * s, y],
          [x + 12 * s, y + 3 * s],
          [x + 12 * s, y + 8 * s],
          [x + 6 * s, y + 12 * s],
          [x, y + 8 * s],
        ]),
        "cocoa",
        {
          line: 2,
          // The top face ends in a V that is lowest in the middle, and the added 0.5 tests pixel
          // centres. For the chunk at 9,2 with s 1.1 the V reaches y 8.6 at x 15.6 and rises to
          // 5.3 at the sides. Below it the left face gets 3 and the right face 1.
          fn: (px, py) =>
            py + 0.5 < y + 6 * s - Math.abs(px + 0.5 - x - 6 * s) * 0.5 ? 4 : px < x + 6 * s - 0.5 ? 3 : 1,
        },
      );
    };
    // The rear chunk goes first so that the two in front overlap it. Those two touch without a
    // gap: 1.6 + 12 * 1.2 is 16, where the last one starts.
    chunk(9, 2, 1.1);
    chunk(1.6, 13, 1.2);
    chunk(16, 13.6, 1.2);
    return p.px("cocoa", 5, "14,4 15,4 7,16 8,16 22,16 23,16").px("cocoa", 3, "3,8 25,6 28,10 15,29");
  },
};

const hauntedFood: Drawings = {
  candyapple: () => {
    const p = new Pic();
    p.add(tube("16,9,2.6 19,1.8,2.4", false), "wood", { fn: (x) => (x < 18 ? 4 : 2) });
    p.add(blob("16,9 22,7 28,11 28.6,19 24,27 16,29.4 8,27 3.4,19 4,11 10,7"), "red", {});
    // The coating is clipped with the same outline string as the apple, and the two must stay
    // identical for the dip to end at the fruit's edge.
    p.add(
      and(
        blob("16,9 22,7 28,11 28.6,19 24,27 16,29.4 8,27 3.4,19 4,11 10,7"),
        poly("0,19 5,21 8,18 12,23 16,19 20,24 24,19 27,22 32,18 32,32 0,32"),
      ),
      "cocoa",
      { lift: 0.05, line: 1 },
    );
    return p.px("white", 5, "8,11 9,10 10,10 7,12 7,13").px("topaz", 5, "9,25 14,27 19,26 23,23 12,24");
  },
  pumpkinpie: () => {
    const p = new Pic();
    p.add(poly("2,15 16,5 30,9 27,22 12,28.6 3,22"), "orange", { tone: 2 });
    // The shade line rises with x at 0.6, close to the slope of the crust itself, so the dark
    // strip runs parallel to the edge: below y 21 at x 5, below 24 at x 10.
    p.add(poly("3,16 12,21.6 12,28.6 3,22.6"), "paper", { fn: (x, y) => (y - x * 0.6 > 18 ? 2 : 4), line: 1 });
    p.add(poly("12,21.6 27.6,13 27,22 12,28.6"), "orange", { fn: (x, y) => (y + x * 0.5 > 32.4 ? 1 : 2), line: 1 });
    p.add(poly("3,15.4 16,5 28,12 12,21.6"), "orange", { fn: (x, y) => (x + y < 24 ? 4 : 3), line: 1 });
    p.add(tube("2.6,16,4 8,9.6,4.4 16,4.6,4"), "topaz", { line: 1, lift: 0.05 });
    return p
      .add(blob("13,13 15,8.4 18,5.6 19,9 22.6,11 22,14.6 17,16.4"), "white", { line: 1 })
      .px("orange", 1, "7,16 10,18 24,12");
  },
  ghostcake: () => {
    const p = new Pic();
    p.add(ell(16, 28, 14, 2.4), "titanium", { bevel: 4 });
    p.add(rect(5, 18, 22, 10), "purple", { fn: (x) => (x < 10 ? 4 : x < 21 ? 3 : 2), line: 1 }).add(
      ell(16, 18, 11, 3),
      "purple",
      { tone: 4, sh: 0 },
    );
    // The icing runs down over the cake's side, so it follows both the side and the top; the ghost
    // comes later still and stands in front.
    p.add(
      or(
        tube("5,18,3 8,22,3 10,18,3", false),
        tube("13,19,3 14.4,24,3 17,19,3", false),
        tube("21,19,3 23,23,3 26.4,18,3", false),
      ),
      "orange",
      { tone: 4, line: 1 },
    );
    p.add(
      blob("16,2 21,4.6 22.6,10 22.6,19 19.6,17.6 17.6,20 15.6,17.8 13,20 11.6,17.6 9.4,19 9.4,10 11,4.6"),
      "ghost",
      { line: 2, lift: 0.05 },
    );
    return p.map(12, 8, { k: "ink 0", p: "pink 4" }, "kk..kk.. kk..kk.. pp..pp.. ..kk.... ..kk....");
  },
  halloweencandy: () => {
    const p = new Pic();
    // Here x and y mark the middle, and s scales all distances, including the colour borders. With
    // y 17 and s 1.36 the sweet runs from about 4.8 to 29.2, white ends near 12.9 and yellow
    // begins near 21.9.
    const corn = (x: number, y: number, s: number) => {
      const shape = blob([
        [x, y - 9 * s],
        [x + 5 * s, y - 1 * s],
        [x + 8 * s, y + 7 * s],
        [x, y + 9 * s],
        [x - 8 * s, y + 7 * s],
        [x - 5 * s, y - 1 * s],
      ]);
      p.add(shape, "orange", { line: 2, hi: 4 });
      p.add(
        and(shape, (_, py) => py < y - 3 * s),
        "white",
        { fn: (px) => (px < x ? 4 : 3), sh: 0 },
      );
      p.add(
        and(shape, (_, py) => py > y + 3.6 * s),
        "topaz",
        { fn: (px) => (px < x ? 4 : 3), sh: 0 },
      );
    };
    corn(23, 11, 0.82);
    corn(11, 17, 1.36);
    return p
      .add(or(poly("18.6,24 15.6,20.6 15.6,27.4"), poly("25.8,24 29.2,20.8 29.2,27.2"), ell(22.6, 24, 4.4)), "purple", {
        line: 2,
      })
      .px("purple", 5, "21,22 22,22");
  },
};

/** The ragged flash of a kill effect, on which the thing itself is drawn. */
const flash = (p: Pic, colour: string): Pic => {
  // Two stars with the same centre, point count and turn keep their points aligned; the smaller,
  // lighter one leaves a dark border of the larger.
  p.add(star(16, 16, 15, 9.6, 10, -72), colour, { tone: 2 });
  return p.add(star(16, 16, 12, 8, 10, -72), colour, { tone: 3, sh: 0 });
};

const killEffects: Drawings = {
  fxcandy: () => {
    const p = flash(new Pic(), "purple");
    p.add(or(poly("10,17 3.6,11 2.6,18 5,22"), poly("22,15 28.4,21 29.4,14 27,10")), "pink", { bevel: 3, line: 2 });
    return p.add(ell(16, 16, 7.4), "pink", {
      line: 2,
      fn: (x, y) => {
        // Adding distance to the angle bends straight rays into a spiral. The centre is 15.5
        // because pixel numbers lie half a step below the shape's coordinates.
        const turn = Math.atan2(y - 15.5, x - 15.5) / (2 * Math.PI) + Math.hypot(x - 15.5, y - 15.5) * 0.05;
        // In JavaScript a remainder keeps the sign of its left side, so negative turns have a
        // branch of their own. A remainder of -0.7 stands for 0.3 and gets 5, while -0.3 stands
        // for 0.7 and gets 2; without the branch the five arms would break where the angle is
        // negative.
        return (turn * 5) % 1 < 0 ? ((turn * 5) % 1 < -0.5 ? 5 : 2) : (turn * 5) % 1 < 0.5 ? 5 : 2;
      },
    });
  },
  fxghost: () => {
    const p = flash(new Pic(), "tidal");
    p.add(
      blob("16,4 22.6,7 25,14 30,15 25.4,19 25,27 22,24.6 19,28.6 16,25 13,28.6 10,24.6 7,27 6.6,19 2,15 7,14 9.4,7"),
      "ghost",
      { line: 2 },
    );
    return p.map(
      11,
      11,
      { k: "ink 0", r: "red 3" },
      "kkk..kkk.. kkk..kkk.. .kk..kk... .......... .kkkkkk... .kkkkkk... ..krrk.... ...kk.....",
    );
  },
  fxcauldron: () => {
    const p = flash(new Pic(), "green");
    p.add(or(ell(12, 8, 3), ell(19, 6.4, 2.2), ell(22, 10, 1.6), ell(16, 3.4, 1.4)), "slime", { line: 1 });
    // The legs go in before the pot, whose round belly covers their upper ends.
    p.add(or(tube("9,26,3 8,29,2.4", false), tube("23,26,3 24,29,2.4", false)), "dark", { tone: 2 });
    p.add(ell(16, 19.6, 11, 8.6), "dark", { line: 2, lift: -0.05 });
    p.add(ell(16, 13, 10.4, 3.2), "dark", { tone: 4, line: 1 }).add(ell(16, 12.8, 8.6, 2), "slime", {
      fn: (x) => (x < 14 ? 5 : 4),
      sh: 0,
    });
    // The drips begin at y 13, level with the brew, and run over the rim, so they need both the
    // pot and the rim beneath them.
    p.add(or(tube("9,13,2.6 8.6,19,2.6", false), tube("21,14,2.4 21.4,17,2.4", false)), "slime", { tone: 4, sh: 0 });
    return p.px("slime", 5, "12,19 13,19 12,20 17,19 18,19 18,20 12,23 13,24 14,23 15,24 16,23 17,24 18,23");
  },
};

const candies: Drawings = {
  // a wrapped sweet with a leaf
  candy_gathering: () => {
    const p = new Pic();
    p.add(or(poly("9,16 1.8,8 3.4,16 1.8,24"), poly("23,16 30.2,8 28.6,16 30.2,24")), "emerald", {
      fn: (_, y) => (y & 1 ? 4 : 2),
      line: 1,
    });
    // The ball overlaps the inner ends of both wrapper wings at x 9 and 23, which hides where they
    // stop.
    p.add(ell(16, 16, 9.4), "emerald", { line: 2 });
    p.add(blob("10.6,20.6 11,13.6 16,10.6 22,10.6 21.6,17 17,20.6"), "paper", { tone: 4, line: 2 });
    return p.ln(10, 21, 19, 13, "emerald", 2).px("emerald", 2, "15,13 18,17");
  },
  // a lollipop with the teeth of a gear
  candy_processing: () => {
    const p = new Pic();
    p.add(tube("16,16,2.6 23,30,2.4", false), "white", { fn: (x) => (x & 1 ? 4 : 3) });
    const wheel = or(star(14.6, 12.4, 12, 9.4, 10), ell(14.6, 12.4, 10));
    p.add(wheel, "orange", { bevel: 3, line: 2 });
    return p.add(ell(14.6, 12.4, 8), "orange", {
      line: 1,
      fn: (x, y) => {
        // The added 2 keeps the sum positive, since the angle part is never below -0.5, so one
        // remainder test is enough. Being whole, it leaves the pattern of two arms unchanged.
        const turn = Math.atan2(y - 12, x - 14) / (2 * Math.PI) + Math.hypot(x - 14, y - 12) * 0.11 + 2;
        return (turn * 2) % 1 < 0.5 ? 5 : 2;
      },
    });
  },
  // two canes, crossed like swords
  candy_combat: () => {
    const p = new Pic();
    const cane = tube("6,29,4.4 20,11,4.4 22.6,5,4.4 26.6,4,4.4 28.6,8,4.2 26.4,11,3.8");
    // The mirrored cane is painted first, with its stripes, so the plain one crosses in front.
    for (const mirrored of [true, false]) {
      // Shapes are mirrored about x 16 with 32 - x, while the stripes use whole pixel numbers and
      // need 31 - x, because pixel 0 pairs with pixel 31.
      const shape: Shape = mirrored ? (x, y) => cane(32 - x, y) : cane;
      // White covers 2.4 out of every 5 units. Pixel 6,20 gives 5.4 + 6 + 40 = 51.4, remainder
      // 1.4, so it is white, and so is its mirror image 25,20. The 40 is a multiple of 5 and does
      // not move the stripes.
      const stripe = (x: number, y: number) => ((mirrored ? 31 - x : x) * 0.9 + y * 0.3 + 40) % 5 < 2.4;
      p.add(shape, "red", { line: 2, lift: 0.05 });
      // Positions are rounded down before the stripe test so that a pixel belongs wholly to one
      // stripe, while the cane's outline still gets the exact position.
      p.add(
        and(shape, (x, y) => stripe(Math.floor(x), Math.floor(y))),
        "white",
        { fn: (x, y) => (x + y < 34 ? 4 : 3), sh: 0 },
      );
    }
    return p;
  },
  // a star of sugar
  candy_xp: () => {
    const p = new Pic();
    const sweet = star(16, 17, 14.6, 7.6, 5);
    p.add(sweet, "sapphire", {
      fn: (x, y) => {
        // Splits the star into ten facets of 36 degrees, two for each point. The 450 is a full
        // turn, which keeps the value positive, plus 90 degrees, which puts facet 0 just right of
        // the upper point. Straight to the right, angle 0 gives 12.5, so facet 2 and tone 2; facet
        // 9, left of the upper point, is the brightest.
        const facet = Math.floor(((Math.atan2(y - 16.5, x - 15.5) * 180) / Math.PI + 450) / 36) % 10;
        return [4, 2, 2, 1, 2, 3, 3, 4, 4, 5][facet] ?? 3;
      },
    });
    p.add(star(16, 17, 6.4, 3.2, 5), "white", { tone: 4, line: 1 });
    return glint(p, 27, 5, "white", 1).px("white", 5, "5,6 4,26 28,26");
  },
};

/**
 * Later tables win if a key occurs twice, so a new name must not be used in any of the other
 * three.
 */
export const pictures: Drawings = filed("Items/Misc/*.png", { ...food, ...hauntedFood, ...killEffects, ...candies });
