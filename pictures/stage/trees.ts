/*
 * Draws trees as grids of letters and gives each its palette, the place where the axe lands and
 * the points from which things fall. Every drawing function paints wood and crown on two grids of
 * one size, and stand joins them, so shadow and outlines come after all other painting. PLANS ties
 * each function to its colours and measures. A call of trees runs every plan through plant, which
 * throws when a drawing no longer fits its numbers, and collects the autumn palettes apart, since
 * autumn changes colours and not pixels.
 */
import { chance } from "../landscape";
import { colours, foliage, Grid, limb, type Point, type Puff, trunk } from "./grid";

/** Sets the crown before the wood: its shadow falls on the trunk, and each has a line of its own around it. */
function stand(wood: Grid, crown: Grid, shade = 3): Grid {
  // Each column is searched from the bottom for its lowest crown pixel, and the wood right below
  // that is darkened. With shade 3 and the pixel at row 20, rows 21 and 22 turn to o and row 23 to
  // u; with shade 1 there is only the u. Places without wood stay empty, so no shadow hangs in the
  // air beside the trunk.
  for (let x = 0; x < wood.w; x++) {
    for (let y = wood.h - 1; y > 0; y--) {
      if (!crown.has(x, y)) continue;
      for (let d = 1; d <= shade; d++) if (wood.has(x, y + d)) wood.set(x, y + d, d < shade ? "o" : "u");
      break;
    }
  }
  // The shading has to be done by now: once the wood has its outline, the line's pixels would
  // count as wood and be shaded too. The crown goes on last, so its own line stays whole where it
  // crosses the trunk.
  return wood.outline("o").lay(crown.outline("q"));
}

/** Roots that spread towards the ground. */
const flare = (y: number, from: number, by: number): number => Math.max(0, y - from) ** 1.5 * by;

/**
 * The trunk's callback gives the left and right bounds of row y, and flare moves them apart below
 * row 29. At row 33 flare starts from 4 ** 1.5 = 8, so the bounds are 13 - 3.2 = 9.8 and 18.4 +
 * 3.52 = 21.92.
 */
function oak(): Grid {
  const wood = new Grid(34, 35);
  trunk(wood, 14, 34, (y) => [13 - flare(y, 29, 0.4), 18.4 + flare(y, 29, 0.44)]);
  for (let y = 18; y < 34; y++) {
    if (y % 6 < 3) wood.set(15, y, "u");
    if ((y + 2) % 7 < 4) wood.set(17, y, "u");
  }
  // biome-ignore format: a table
  limb(wood, [[17, 23], [24, 16]], 2, 2).line(14, 22, 8, 16, "w").line(14, 23, 8, 17, "u");
  // biome-ignore format: a table
  const masses: Puff[] = [
    [17, 9, 10.5, 7], [18, 4.9, 6, 4], [10.4, 7.4, 5.8, 4.6], [25, 7.6, 5.4, 4.6], [17.4, 10.4, 6, 4.4],
    [6.6, 13.2, 5.4, 4.4], [27.8, 13.4, 4.8, 4.2], [22, 15.8, 5.8, 4], [12.8, 16.2, 5.8, 3.8],
  ];
  return stand(wood, foliage(new Grid(34, 35), masses));
}

/** A twig that hangs under its leaves. */
function hang(crown: Grid, x: number, top: number, length: number, tone: number): void {
  for (let i = 0; i < length; i++) {
    const at = x + Math.round(Math.sin((top + i) * 0.45 + x) * 0.6);
    // Every fourth pixel is a shade lighter and the one before it a shade darker, which breaks the
    // twig up into leaves. Tone 3 runs e, d, d, c from the top. The clamp keeps the index within
    // the five letters.
    const t = Math.max(0, Math.min(4, tone + (i % 4 === 0 ? 1 : i % 4 === 3 ? -1 : 0)));
    crown.set(at, top + i, "abcde"[t]);
    if (i < length - 2) crown.set(at + 1, top + i, "abcde"[Math.max(0, t - 1)]);
  }
}

function birch(): Grid {
  const wood = new Grid(26, 36);
  trunk(wood, 6, 35, (y) => [
    10.6 - flare(y, 32, 0.3) + Math.sin(y / 9) * 0.5,
    14 + flare(y, 32, 0.4) + Math.sin(y / 9) * 0.5,
  ]);
  for (const [x, y, n] of [
    [10, 23, 2],
    [13, 25, 2],
    [11, 27, 2],
    [13, 30, 2],
    [10, 32, 2],
    [12, 34, 1],
  ] as const)
    for (let i = 0; i < n; i++) wood.set(x + i, y, "z");
  const crown = new Grid(26, 36);
  const dome: Puff[] = [
    [13, 8, 8, 6.5],
    [13.4, 4.4, 4.6, 3.6],
    [8, 8.4, 4.8, 4],
    [18, 8.6, 4.8, 4],
    [13, 11, 5, 4],
  ];
  foliage(crown, dome, { ragged: 0.3 });
  // Twelve twigs stand 1.92 apart, and out grows from near 0 in the middle to about 1 at the
  // sides, where twigs start lower. Twigs 5 and 6, at x 11.2 and 13.12, hang in front of the stem
  // and lose 4 rows so that more bark shows.
  for (let i = 0; i < 12; i++) {
    const x = 1.6 + i * 1.92;
    const out = Math.abs(x - 12.5) / 11;
    hang(
      crown,
      x,
      Math.round(9 + out * 2 + (i % 2)),
      Math.round(9 - out * 2 + (i % 3) * 3 + chance(i, 4) * 2 - (i === 5 || i === 6 ? 4 : 0)),
      out < 0.5 ? 2 : x < 12 ? 3 : 1,
    );
  }
  return stand(wood, crown, 2);
}

function aspen(): Grid {
  const wood = new Grid(22, 36);
  trunk(wood, 6, 35, (y) => [
    Math.min(9.4, 8 + (35 - y) * 0.06) - flare(y, 32, 0.35),
    Math.max(10.6, 12 - (35 - y) * 0.05) + flare(y, 32, 0.4),
  ]);
  wood.type(9, 27, "zz. .z.").type(10, 31, "zz").type(8, 33, "z").type(9, 23, "zz").type(10, 18, "z");
  // tufts that stand off the stem on short twigs, with sky between them
  // biome-ignore format: a table
  const tufts: Puff[] = [
    [10.6, 3.4, 2.8, 2.6], [7.6, 6.6, 3.4, 2.4], [13.8, 7, 3.4, 2.4], [10.4, 9, 3.2, 2.2], [5.6, 11.2, 4, 2.6],
    [15.6, 12, 4.2, 2.6], [10.8, 13.4, 3.2, 2], [5, 16.6, 3.8, 2.6], [16, 17.4, 3.8, 2.6], [6.4, 21.6, 3.4, 2.2],
    [14.6, 22, 3.2, 2.2],
  ];
  return stand(wood, foliage(new Grid(22, 36), tufts, { ragged: 0.25, leaves: 0.3 }), 1);
}

function redwood(): Grid {
  const wood = new Grid(30, 36);
  trunk(wood, 3, 35, (y) => [14.4 - y * 0.07 - flare(y, 29, 0.3), 15.4 + y * 0.1 + flare(y, 29, 0.3)]);
  for (let y = 16; y < 36; y++) {
    if (y % 9 < 6) wood.set(14, y, "u");
    if ((y + 4) % 8 < 5) wood.set(17, y, "u");
  }
  const crown = new Grid(30, 36);
  // biome-ignore format: a table
  const sprays: Puff[] = [
    [15, 3, 2.6, 2.4], [12.6, 6, 3.8, 2], [18, 7.4, 4, 2], [10.6, 10, 5.2, 2.2], [19.8, 11.4, 5.2, 2.2],
    [14.6, 12.4, 3.6, 2], [8.4, 14.6, 6.4, 2.4], [21.6, 16, 6.4, 2.4], [8, 19.6, 5.6, 2.2], [22.8, 20.8, 5, 2],
  ];
  foliage(crown, sprays, { ragged: 0.34, seam: "" });
  return stand(wood, crown, 2);
}

function ebony(): Grid {
  const wood = new Grid(37, 33);
  trunk(wood, 19, 32, (y) => [15 - flare(y, 28, 0.4), 20.4 + flare(y, 28, 0.42)]);
  limb(
    wood,
    [
      [17, 20],
      [12, 15],
      [7, 11],
    ],
    4,
    2,
  );
  limb(
    wood,
    [
      [19, 20],
      [24, 14],
      [30, 9],
    ],
    4,
    2,
  );
  limb(
    wood,
    [
      [18, 20],
      [18, 8],
    ],
    3,
    2,
  );
  for (let y = 21; y < 32; y++) if (y % 5 < 3) wood.set(17, y, "u").set(19, y + 1, "u");
  const crown = new Grid(37, 33);
  // biome-ignore format: a table
  const plates: Puff[] = [
    [18, 5.6, 14, 3.8], [12, 4, 6, 2.4], [23, 3.8, 7, 2.6], [17.4, 6.6, 6, 2.6], [7, 8.6, 6, 2.8], [28.6, 7.4, 7, 2.8],
  ];
  foliage(crown, plates, { ragged: 0.2 });
  return stand(wood, crown, 2);
}

function elder(): Grid {
  const wood = new Grid(36, 34);
  // Above row 20 both bounds move outward by one pixel a row, which opens the trunk into a fork
  // for the limbs: at row 18 it spans 12 to 23.6.
  trunk(wood, 18, 33, (y) => [
    14 - flare(y, 28, 0.55) - Math.max(0, 20 - y),
    21.6 + flare(y, 28, 0.5) + Math.max(0, 20 - y),
  ]);
  limb(
    wood,
    [
      [16, 20],
      [10, 17],
      [6, 17],
      [4, 12],
    ],
    4,
    2,
  );
  limb(
    wood,
    [
      [20, 20],
      [25, 17],
      [30, 16],
      [32, 11],
    ],
    4,
    2,
  );
  limb(
    wood,
    [
      [18, 19],
      [16, 12],
      [17, 7],
    ],
    4,
    2,
  );
  // This twig and the next start on the side limbs, not on the trunk: [24, 17] lies by the stretch
  // from [20, 20] to [25, 17]. When a limb is moved, its twig has to go along.
  limb(
    wood,
    [
      [24, 17],
      [23, 10],
    ],
    2,
    1,
  );
  limb(
    wood,
    [
      [11, 17],
      [12, 11],
    ],
    2,
    1,
  );
  for (let y = 20; y < 33; y++)
    wood.set(16 + Math.round(Math.sin(y / 3)), y, y % 4 ? "u" : "v").set(20, y, y % 5 < 3 ? "u" : null);
  wood.type(17, 22, ".uu. uzzu uzzw .ww.");
  const crown = new Grid(36, 34);
  // biome-ignore format: a table
  const bunches: Puff[] = [
    [17, 4.6, 7.4, 3.8], [12, 5.2, 3.8, 2.6], [21.4, 4.6, 4.4, 2.8], [16.6, 7, 4.6, 2.6],
    [6.4, 8, 5, 3.2], [3.8, 10.6, 3, 2.4], [8.8, 11, 4, 2.6], [4.6, 13, 3.4, 2.2],
    [29.6, 7.4, 5, 3.2], [26.2, 10.4, 3.6, 2.4], [32, 10, 3, 2.6], [30.4, 12.6, 3.8, 2.2],
  ];
  foliage(crown, bunches);
  return stand(wood, crown, 2);
}

function frozen(): Grid {
  const wood = new Grid(33, 36);
  trunk(wood, 24, 35, (y) => [14 - flare(y, 32, 0.4), 18 + flare(y, 32, 0.4)]);
  const crown = new Grid(33, 36);
  // boughs that hang under their snow, the lowest first
  for (const [y, half, count] of [
    [23.5, 12.4, 6],
    [18.6, 10, 5],
    [13.8, 7.6, 4],
    [9.4, 5, 3],
    [5.4, 2.4, 2],
  ] as const) {
    const boughs: Puff[] = [];
    for (let i = 0; i < count; i++) {
      // side runs from -1 to 1 across the tier, and the ends hang 1.8 rows lower. In the lowest
      // tier the first bough is centred at x 3.6 and y 25.3. A tier needs at least two boughs, or
      // this would divide 0 by 0.
      const side = (i / (count - 1)) * 2 - 1;
      boughs.push([16 + side * half, y + Math.abs(side) * 1.8, 3.3, 3]);
    }
    boughs.sort((p, q) => Math.abs(q[0] - 16) - Math.abs(p[0] - 16));
    // The dark mass must come before the boughs: it fills the gaps between them with shade where
    // the sky would show through.
    foliage(crown, [[16, y - 1.4, half, 3.4]], { ramp: "aaabb", seam: "", leaves: 0 });
    foliage(crown, boughs, { ramp: "abTSS", ragged: 0.12, leaves: 0 });
    for (const [x, low] of boughs) if (chance(x, y) > 0.4) crown.set(x, low + 3, "i").set(x, low + 4, "I");
  }
  crown.type(15, 0, "..S .SS .ST SSTb");
  return stand(wood, crown, 2);
}

/** A blade along a curve: widest in its lower half, notched at its edges, lit on its left. */
function frond(
  crown: Grid,
  [[x0, y0], [x1, y1], [x2, y2]]: readonly [Point, Point, Point],
  wide: number,
  ramp: string,
): void {
  // With 2.5 steps to a pixel of straight distance there is room for the curve being longer than
  // that. From [16, 20] to [3, 9] it is 17.03 pixels, so 43 steps. The two ends must differ, since
  // zero steps would make t 0 / 0.
  const steps = Math.ceil(Math.hypot(x2 - x0, y2 - y0) * 2.5);
  for (let i = 0; i <= steps; i++) {
    const t = i / steps;
    const at = (a: number, b: number, c: number) => a * (1 - t) ** 2 + 2 * b * t * (1 - t) + c * t * t;
    const [x, y] = [at(x0, x1, x2), at(y0, y1, y2)];
    // The sine starts at 0.71, peaks at 1 a third of the way up and ends at 0, so a blade 5 wide
    // has half widths of 1.77, 2.5 and 0 there. Rows divisible by 3 are cut to 0.6 of that.
    const half = (wide / 2) * Math.sin(Math.PI * (0.25 + t * 0.75)) * (Math.round(y) % 3 === 0 ? 0.6 : 1);
    for (let d = -half; d <= half; d += 0.5) {
      // Tone rises towards the tip. Halfway up, six letters give d at the left edge, c in the
      // middle and b at the right. At the foot the right edge comes to -0.6, which rounds below 0,
      // hence the clamp.
      const tone = t * (ramp.length - 2) + (d < -half * 0.3 ? 1 : d > half * 0.4 ? -0.6 : 0.2);
      crown.set(x + d, y, ramp[Math.max(0, Math.min(ramp.length - 1, Math.round(tone)))]);
    }
  }
}

function abyssal(): Grid {
  const wood = new Grid(36, 34);
  trunk(wood, 14, 33, (y) => [
    15 + Math.sin(y / 3.4) * 0.7 - flare(y, 28, 0.5),
    20 + Math.sin(y / 3.4) * 0.7 + flare(y, 28, 0.5),
  ]);
  for (let y = 17; y < 33; y++) wood.set(18.2 + Math.sin(y / 2.2) * 1.2, y, y % 6 ? "g" : "G");
  const crown = new Grid(36, 34);
  // biome-ignore format: a table
  const blades: [Point, Point, Point][] = [
    [[16, 20], [4, 20], [3, 9]], [[19, 20], [32, 20], [32, 8]], [[16, 18], [8, 14], [9, 3]], [[20, 18], [28, 13], [26, 2]],
    [[17, 18], [13, 10], [15, 1]], [[19, 18], [23, 10], [20, 4]],
  ];
  for (const blade of blades) frond(crown, blade, 5, "abcdef");
  // The tips wait until all blades are drawn, or a later blade could cover an earlier star.
  // Stepping back by one in x and y puts the star's centre on the blade's end.
  for (const [, , [x, y]] of blades) crown.type(x - 1, y - 1, ".f. fff .e.");
  return stand(wood, crown, 2);
}

/**
 * Draws one stroke, then calls itself for two branches at its end, until a stroke is shorter than
 * 3.4. A branch keeps 0.66 to 0.78 of the length while chance stays within 0 to 1, and this
 * shrinking ends the recursion. From 5.5 the branches are 3.63 to 4.29 long and their own at most
 * 3.35: one stem, two branches, four twigs. Rows count downward, so a negative angle points up.
 */
function coral(crown: Grid, x: number, y: number, angle: number, long: number, wide: number, seed: number): void {
  let [px, py] = [x, y];
  for (let i = 0; i < long; i++) {
    px += Math.cos(angle);
    py += Math.sin(angle);
    // the higher, the more light
    const tone = Math.max(0, Math.min(4, Math.round((19 - py) / 4.4)));
    for (let d = 0; d < wide; d++) {
      const letter = "abcdef"[Math.max(0, Math.min(5, tone + (d === 0 ? 1 : d === wide - 1 && wide > 1 ? -1 : 0)))];
      crown.set(px + d - wide / 2, py, letter);
    }
  }
  if (long < 3.4) {
    crown.set(px - wide / 2, py - 1, "f").set(px - wide / 2 + 1, py - 1, "e");
    return;
  }
  for (const side of [-1, 1])
    coral(
      crown,
      px,
      py,
      angle + side * (0.42 + chance(seed, side + 2) * 0.2),
      long * (0.66 + chance(seed, side + 5) * 0.12),
      Math.max(2, wide - 1),
      seed * 2 + side,
    );
}

function sunken(): Grid {
  const wood = new Grid(36, 33);
  trunk(wood, 16, 32, (y) => [
    14 - flare(y, 27, 0.5) + Math.sin(y / 3) * 0.5,
    20 + flare(y, 27, 0.5) + Math.sin(y / 3) * 0.5,
  ]);
  wood.type(16, 21, "xw wu").type(18, 26, "xw wu").type(15, 29, "x");
  const crown = new Grid(36, 33);
  coral(crown, 15, 19.4, -2.45, 5.5, 4, 3);
  coral(crown, 20, 19.4, -0.62, 5.3, 4, 5);
  coral(crown, 16.4, 19, -1.95, 6.2, 4, 9);
  coral(crown, 18.6, 19, -1.2, 6.2, 4, 4);
  return stand(wood, crown, 2);
}

/** From where leaves fall: the crown's lower edge, or the middle of fronds. */
function dropPoints(rows: readonly string[], count: number, share: number): number[] {
  // A column counts when it holds at least three leaf pixels. The crown's line, q, is not among
  // the letters looked for, so leaves start inside it.
  const columns = Array.from({ length: rows[0]?.length ?? 0 }, (_, x) =>
    rows.flatMap((row, y) => (/[a-f]/.test(row.charAt(x)) ? [y] : [])),
  ).flatMap((leaves, x) => (leaves.length > 2 ? [{ x, leaves }] : []));
  // The columns taken lie in the middles of equal parts: of 30 columns, a count of 6 takes 2, 7,
  // 12, 17, 22 and 27. Share 1 picks the lowest leaf row, 0.5 the middle one. The result is a flat
  // list of x, y, x, y, empty when no column qualifies.
  return Array.from({ length: count }, (_, i) => columns[Math.floor(((i + 0.5) / count) * columns.length)]).flatMap(
    (column) => (column ? [column.x, column.leaves[Math.floor((column.leaves.length - 1) * share)] ?? 0] : []),
  );
}

interface Plan {
  draw: () => Grid;
  /** Letters and their colours: the line around the crown and its shades, then the wood and what else there is. */
  pal: Record<string, string>;
  /**
   * Serves as a check: plant compares it with the grid and does not hand it on.
   */
  size: Point;
  /** The pixel that the axe strikes. */
  hit: Point;
  /** The rows between which the crown begins to sway. */
  sway: Point;
  fall: "leaf" | "snow" | "bubble";
  /** The letters of wood chips, and of what falls. */
  chip: string;
  fc: string;
  /** Line and shades of the crown in autumn. */
  autumn?: string;
}

/**
 * Letters take their colours by position, so q is the line and a to e go from dark to light. An
 * autumn list must hold six colours in this order.
 */
const CROWN = "qabcde";
const WOOD = "ouvwx";
/** Where leaves start: on the crown's lower edge, among fronds halfway up. */
const [EDGE, AMONG] = [1, 0.5];

// biome-ignore format: a table
const PLANS: Record<string, Plan> = {
  Tree: {
    draw: oak,
    pal: { ...colours(CROWN, "12301f 1b4530 2c6a39 4a9140 7cb846 c0dd66"), ...colours(WOOD, "24151f 432a2f 6b463a 946847 c59762") },
    autumn: "35121c 5f1f28 963327 c95a29 eb9334 ffcf62",
    size: [34, 35], hit: [14, 28], sway: [9, 15], fall: "leaf", chip: "xw", fc: "dc",
  },
  "Birch Tree": {
    draw: birch,
    pal: { ...colours(CROWN, "1c3a20 2c5428 4a7c30 74a83a a8d04c e4f08c"), ...colours("ouvwxz", "2c2a38 8a8ea0 c0c4cc e4e6e4 ffffff 34303c") },
    autumn: "3c2214 6c3c18 a0621c d4921f f4c238 fff08c",
    size: [26, 36], hit: [11, 29], sway: [11, 18], fall: "leaf", chip: "xv", fc: "dc",
  },
  "Aspen Tree": {
    draw: aspen,
    pal: { ...colours(CROWN, "4a2414 7c4018 b06a1c dc9a28 f8c840 fff08c"), ...colours("ouvwxz", "2e2a30 66685c 94987c bcc0a0 e0e4c8 3c3834") },
    size: [22, 36], hit: [8, 28], sway: [9, 15], fall: "leaf", chip: "xw", fc: "dc",
  },
  "Redwood Tree": {
    draw: redwood,
    pal: { ...colours(CROWN, "0c2a28 144034 1f5c40 347c4a 5ca054 98c46c"), ...colours(WOOD, "2a0f16 56202a 86382c b45a3c e08c5c") },
    size: [30, 36], hit: [13, 28], sway: [5, 11], fall: "leaf", chip: "xw", fc: "dc",
  },
  "Ebony Tree": {
    draw: ebony,
    pal: { ...colours(CROWN, "0a1e28 12343a 1c5048 307454 58985c 98c078"), ...colours(WOOD, "0c0a16 1c1828 30283e 4c4260 7c7094") },
    autumn: "1e0a1c 3a1028 641a34 942c40 c4505a f09080",
    size: [37, 33], hit: [15, 26], sway: [6, 10], fall: "leaf", chip: "xw", fc: "dc",
  },
  "Elder Tree": {
    draw: elder,
    pal: { ...colours(CROWN, "202a14 34441c 54642a 80883a b0b050 e4dc84"), ...colours("ouvwxz", "1e1424 3e2a48 624a68 8e7090 bc9cb4 140c1a") },
    autumn: "2a1210 4c2018 7c3820 b45c2c e48c44 ffc880",
    size: [36, 34], hit: [15, 26], sway: [5, 9], fall: "leaf", chip: "xw", fc: "dc",
  },
  "Frozen Tree": {
    draw: frozen,
    pal: { ...colours("qabc", "12304c 1a4a66 2a6a84 4490a4"), ...colours("STiI", "f4fafe a4c4e2 c8ecfc 84c0ec"), ...colours(WOOD, "1c2440 38486c 5c7498 8cacc8 c4dcec") },
    size: [33, 36], hit: [14, 29], sway: [13, 20], fall: "snow", chip: "xw", fc: "Si",
  },
  "Abyssal Grove": {
    draw: abyssal,
    pal: { ...colours("qabcdef", "0a0c2c 141c4c 1c3474 1c5c98 2090b4 48d0cc b8fff0"), ...colours("ouvwxgG", "061826 0c3446 1a5862 3a8a84 74c0a4 3cc8d0 c0fff4") },
    size: [36, 34], hit: [16, 25], sway: [8, 13], fall: "bubble", chip: "xg", fc: "fe",
  },
  "Sunken Grove": {
    draw: sunken,
    pal: { ...colours("qabcdef", "2b1440 622a80 a94a98 ee7da0 ffa890 ffd0a0 fff6cc"), ...colours(WOOD, "1e1030 44285c 6c4474 a07090 d8a8ac") },
    size: [36, 33], hit: [15, 25], sway: [11, 18], fall: "bubble", chip: "xw", fc: "fe",
  },
};

const pick = (pal: Record<string, string>, letters: string): string[] =>
  [...letters].map((letter) => pal[letter] ?? "");

function plant(name: string, { draw, pal, size, hit, sway, fall, chip, fc }: Plan) {
  const drawn = draw();
  const rows = drawn.rows();
  if (drawn.w !== size[0] || drawn.h !== size[1]) throw new Error(`${name} is ${drawn.w} x ${drawn.h}`);
  // The struck pixel must be wood and the one three to its left must not, so the axe meets the
  // trunk's left edge. The oak's [14, 28] passes: its trunk begins at 13 there, and column 11 lies
  // outside.
  if (!/[u-x]/.test(drawn.get(...hit)) || /[u-x]/.test(drawn.get(hit[0] - 3, hit[1])))
    throw new Error(`the axe misses the edge of ${name}'s trunk: ${rows[hit[1]]}`);
  const fz = dropPoints(rows, fall === "bubble" ? 8 : 6, fall === "bubble" ? AMONG : EDGE);
  return { pal, rows, hit, sway, fz, chip: pick(pal, chip), fall, fc: pick(pal, fc) };
}

/** The trees by their places, and the crowns that change their colour in autumn. */
export const trees = () => ({
  trees: Object.fromEntries(Object.entries(PLANS).map(([name, plan]) => [name, plant(name, plan)])),
  autumn: Object.fromEntries(
    Object.entries(PLANS).flatMap(([name, { autumn }]) => (autumn ? [[name, colours(CROWN, autumn)]] : [])),
  ),
});
