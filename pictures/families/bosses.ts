/*
 * Draws four boss portraits, each built by a function that chains shapes onto its own 64-pixel
 * Pic. Shapes are filled from a named ramp of colours, and a later shape covers an earlier one, so
 * the order runs from the back of the figure to its eyes, teeth and ornaments. Symmetrical parts
 * are given for the left half and reflected about x 32, while the shading functions still see the
 * real x and can darken the right side. Helpers for leaves, arms, stone faces and crystals draw
 * straight into the Pic they are handed. The ramps are registered while the module loads, before a
 * portrait can ask for them by name.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, or, poly, rect, type Shape, tube } from "../shapes";
import { mirrored } from "../typed";

// Six colours per ramp, from dark to light, matching the tones 0 to 5 that the portraits name.
// Entry order is therefore meaningful, and a shorter ramp would leave high tones without a colour.
addRamps({
  bossHair: "0a0818 17142c 262342 3c3a66 6163a0 a7aee0",
  bossCloak: "0e0c20 1d1a38 2f2b55 463f78 6b62a6 a79fdc",
  bossSilk: "26040f 560a22 8f1230 c92440 ef5148 ffa676",
  bossBark: "1c1118 3a2426 5c3a30 80553c a67b50 d4ad74",
  bossLeaf: "0c2222 17443a 25704a 46a050 86cc58 d2f07e",
  bossSpirit: "06302e 0f6a5c 23a582 6ee7b7 b4fbd8 ffffff",
  bossKraken: "1b0d36 3c1c66 642c92 9645b8 cc74d2 f6bcea",
  bossSucker: "3c1640 8c4276 c97a96 f0b0a8 ffdcc4 ffffff",
  bossRock: "1b1c2a 363a4c 555c6c 7b8388 a8ac9f d8d8bd",
});

/**
 * The middle of the 64-pixel canvas; the reflected parts and the left and right tests on x below
 * depend on it.
 */
const axis = 32;
/**
 * Joins a shape with its reflection. Outlines that end on x 32, such as the collar, meet their
 * twin there without a gap.
 */
const both = (shape: Shape) => mir(shape, axis);

/**
 * Hair, neck and cloak go down before the face, the fringe after it, and the crown last. The face
 * map holds 11 columns from x 21 to 31; mirrored supplies the other side from x 32, so a change in
 * the map's width needs a new starting x.
 */
const vampireLord = () =>
  new Pic(64)
    // the collar, black without and blood red within
    .add(both(poly("32,64 16,58 6,36 2,7 11,15 20,27 32,40")), "bossCloak", { fn: (x) => (x < 32 ? 3 : 2) })
    .add(both(poly("32,64 17,55 9,34 5.5,13 12,20 21,32 32,44")), "bossSilk", {
      // Each half is split along a diagonal, and the right one runs a tone darker. In row 30, x 10
      // sums to 40 and gets tone 3, while x 53 gives -23 and gets tone 2.
      fn: (x, y) => (x < 32 ? (y + x < 46 ? 3 : 2) : y - x < -22 ? 2 : 1),
    })
    .add(both(tube("32,8,14 22,16,12 18,30,9 17,42,7 20,52,3")), "bossHair", { k: 1, lift: -0.05 })
    .add(poly("26,36 38,36 40,54 24,54"), "pale", { fn: (_, y) => (y < 47 ? 0 : 1), lo: 0 })
    .add(both(blob("32,52 42,48 53,49 61,56 64,67 32,68")), "bossCloak", { k: 0.8, lift: -0.05, hi: 4, line: 1 })
    .add(both(poly("32,68 24,50 17,48 11,50 5,55 9,56 12,54 14,58 18,55 20,61 23,58 25,68")), "white", {
      // Light comes from the left, and the fur darkens below row 56: the tones run from 4 at the
      // upper left to 2 at the lower right.
      fn: (x, y) => (x < 32 ? 4 : 3) - (y > 56 ? 1 : 0),
      line: 1,
    })
    .ln(6, 59, 4, 64, null, -1)
    .ln(12, 60, 10, 64, null, -1)
    .ln(17, 62, 17, 64, null, -1)
    .ln(57, 59, 59, 64, null, -1)
    .ln(51, 60, 53, 64, null, -1)
    .add(poly("24,49 40,49 36,66 28,66"), "bossSilk", { tone: 2, line: 1 })
    .add(ell(32, 62, 4, 4), "white", { line: 1 })
    .add(ell(32, 58, 5, 3.6), "white", { line: 1 })
    .add(both(tube("24,48,2.6 28,66,2.6", false)), "gold", { bevel: 3, line: 1 })
    .add(both(poly("22,27 11,17 15,32 22,35")), "pale", { lift: -0.1 })
    .add(both(poly("20,28 14.5,22 17,31 20,32")), "pale", { tone: 1, sh: 0 })
    .add(blob("32,9 41,12 44,20 43.5,31 40,38.5 35.5,44 28.5,44 24,38.5 20.5,31 20,20 23,12"), "pale", {
      k: 0.75,
      line: 1,
      lift: 0.05,
    })
    .add(both(poly("32,5 23,6 18,13 17,24 20,34 21.5,25 23,18 27,16 32,23")), "bossHair", { line: 1, lift: -0.05 })
    .ln(24, 8, 21, 17, null, 1)
    .ln(27, 8, 25, 15, null, 1)
    .ln(39, 8, 41, 15, null, 1)
    .map(
      21,
      23,
      {
        k: "ink 1",
        r: "ruby 3",
        R: "topaz 5",
        o: "red 4",
        s: "pale 1",
        d: "pale 2",
        l: "pale 5",
        w: "white 5",
        m: "red 1",
        b: "ruby 2",
      },
      mirrored(`
        .kk........
        .kkkk......
        ..kkkkk....
        ..sskkkk..l
        ..soRRkks.l
        ...korRks.l
        ...sskkss.l
        ..........l
        .s........l
        .ss......dl
        ..s......dd
        ..s.....dks
        ...s.......
        .....k.....
        ....skkmmmm
        ......mwmmm
        .......wddd
        .......w...`),
    )
    .px("ruby", 3, "28,41 28,42 28,43")
    // the crown: black gold with a ruby in each point
    .add(both(poly("32,10 32,1 29.5,5 26,3 25,7 20.5,2.5 20,12 26,11")), "gold", { bevel: 3, line: 1 })
    .add(both(poly("32,12.5 20,14 20,11.5 32,9.5")), "gold", { fn: (x) => (x < 30 ? 4 : 2), sh: 1 })
    .add(ell(32, 8.5, 2, 3), "ruby", { line: 1 })
    .px("ruby", 3, "22,8 23,8 22,9 23,9 40,8 41,8 40,9 41,9")
    .px("ruby", 5, "22,8 40,8")
    .px("ruby", 5, "31,7")
    .add(ell(32, 52, 5, 5), "gold", { line: 1 })
    .add(ell(32, 52, 3, 3), "ruby")
    .px("ruby", 5, "30,50 31,50");

/** A clump of leaves with a ragged edge, lit leaves above and dark gaps below. */
function foliage(p: Pic, x: number, y: number, size: number): void {
  // Seven waves around the rim move the edge by a tenth either way, so size 9 reaches between 8.1
  // and 9.9. Adding x to the angle turns the waves, which keeps clumps at different x from looking
  // alike, and the factor 1.2 flattens the clump.
  const ragged = (px: number, py: number) => {
    const angle = Math.atan2(py - y, px - x);
    const reach = size * (1 + 0.1 * Math.sin(angle * 7 + x));
    return Math.hypot(px - x, (py - y) * 1.2) <= reach;
  };
  p.add(ragged, "bossLeaf", { line: 1, lift: -0.06 });
  // The grid covers 12 columns and 9 rows to either side, enough for the sizes used here, which go
  // up to 9. A much larger clump would have a plain rim.
  for (let row = -3; row <= 3; row++) {
    for (let column = -3; column <= 3; column++) {
      // Odd rows shift by half a column step. For negative odd rows the remainder is -1, so they
      // shift left instead of right, which staggers them just as well.
      const left = Math.round(x + column * 4 + (row % 2) * 2);
      const top = Math.round(y + row * 3);
      // Both far corners, with a pixel to spare, must lie inside the clump, so no leaf mark spills
      // over the ragged edge.
      if (!ragged(left - 1, top - 1) || !ragged(left + 3, top + 3)) continue;
      // One leaf is three pixels a tone lighter, two above and one below, with a darker pixel to
      // the right of the lower one as the gap beneath.
      p.tint(or(rect(left, top, 2, 1), rect(left + 1, top + 1, 1, 1)), 1).tint(rect(left + 2, top + 1, 1, 1), -1);
    }
  }
}

/**
 * The boughs come first, then the foliage over them, then the arms and trunk, which cover the
 * lower edges of the leaves.
 */
const elderTreant = () => {
  const p = new Pic(64)
    .add(both(tube("24,24,8 15,15,6 10,10,4")), "bossBark")
    .add(both(tube("15,15,5 7,16,4")), "bossBark");
  // Clumps are listed by their centre. Apart from the top one they come in pairs whose x values
  // add up to 64, so moving one means moving its partner.
  for (const [x, y, size] of [
    [32, 8, 9],
    [19, 7, 8],
    [45, 7, 8],
    [7, 13, 7],
    [57, 13, 7],
    [10, 22, 5.5],
    [54, 22, 5.5],
  ] as const)
    foliage(p, x, y, size);
  p.add(both(tube("20,48,15 9,53,13 4,66,12")), "bossBark", { line: 1 })
    .add(both(tube("11,50,4 6,42,3 7,36,2")), "bossBark", { line: 1 })
    .add(blob("32,13 42,15 48,24 47,38 45,52 47,68 17,68 19,52 17,38 16,24 22,15"), "bossBark", {
      k: 0.7,
      line: 2,
      lift: 0.03,
    });
  // long grooves down the trunk and the arms
  for (const [x0, y0, x1, y1] of [
    [32, 14, 31, 22],
    [27, 15, 26, 21],
    [37, 15, 38, 21],
    [22, 18, 21, 22],
    [42, 18, 43, 22],
    [19, 36, 21, 48],
    [45, 36, 43, 48],
    [22, 40, 23, 46],
    [42, 40, 41, 46],
    [8, 55, 6, 63],
    [13, 54, 11, 63],
    [56, 55, 58, 63],
    [51, 54, 53, 63],
  ] as const)
    p.ln(x0, y0, x1, y1, null, -1).ln(x0 - 1, y0 + 1, x1 - 1, y1, null, 1);
  // The eye is built from large to small: a dark socket, a dim light, then a bright core. The brow
  // is added afterwards and cuts across the top, which gives the stare its slant.
  p.add(both(ell(24, 32, 5.6, 4.6)), "ink", { tone: 1 })
    .add(both(ell(24.5, 32.5, 3.4, 2.7)), "bossSpirit", { tone: 2, sh: 0 })
    .add(both(ell(24.5, 32.5, 2, 1.6)), "bossSpirit", { tone: 4, sh: 0 })
    .add(both(poly("14,24 18,20 25,23 32,29 32,33 26,30 16,30")), "bossBark", { bevel: 3, line: 2 })
    .ln(18, 23, 27, 28, null, 1)
    .add(blob("32,28 35,33 37,39 35,42 29,42 27,39 29,33"), "bossBark", { line: 1, lift: 0.08 })
    .px("ink", 1, "29,41 34,41 30,41 33,41")
    // the mouth is a hollow with a light in its depth; splinters are its teeth
    .add(blob("20,46 26,44 32,45.5 38,44 44,46 42,54 36,59 28,59 22,54"), "ink", { tone: 1, line: 1 })
    .add(blob("25,53 32,51 39,53 36,57 28,57"), "bossSpirit", { tone: 1, sh: 0 })
    .add(blob("28,55 32,53 36,55 34,57 30,57"), "bossSpirit", { tone: 2, sh: 0 })
    .add(both(or(poly("21,45 25,44 23.6,50"), poly("26,44 30,45 28.5,49"), poly("25,59 29,60 27,53"))), "bone", {
      // Keeps the three kinds of splinter a tone darker on the right, although the outlines are
      // simply reflected.
      fn: (x) => (x < 32 ? 4 : 3),
      sh: 0,
    })
    // a beard of moss
    .add(
      poly(
        "17,57 22,55 25,59 32,61 39,59 42,55 47,57 46,62 43,60 41,66 37,61 34,67 31,62 28,67 25,61 22,65 20,60 18,62",
      ),
      "moss",
      { line: 1 },
    )
    .add(both(poly("14,23 18,18 25,21 29,26 26,25 24,27 22,24 20,27 18,23 15,27")), "moss", { line: 1, lift: 0.05 })
    .add(tube("52,44,3 52,48,3", false), "bone")
    .add(blob("46,44 48,39 52,37 56,39 58,44 52,45"), "red", { line: 1 })
    .px("white", 4, "50,40 51,40 54,42 55,42 50,41");
  return p;
};

/** An arm with suckers along the side that `side` points to. */
function tentacle(p: Pic, points: readonly (readonly [number, number, number])[], side: 1 | -1): void {
  // The points are x, y and width, in order along the arm. The arm itself goes down first, so the
  // suckers lie on top of it.
  p.add(tube(points), "bossKraken", { line: 1 });
  points.forEach(([x, y, width], i) => {
    const next = points[i + 1];
    // The last point has no successor and ends no further segment; it just gives the previous one
    // its final width.
    if (!next) return;
    const [dx, dy] = [next[0] - x, next[1] - y];
    const length = Math.hypot(dx, dy);
    // Suckers sit further apart on thick arms, but never closer than 3. Stopping one pixel short
    // of the next point leaves that spot to the following segment. Two equal points give a length
    // of 0, so the loop does not run and nothing is divided by zero.
    for (let step = 0; step < length - 1; step += Math.max(3, width * 0.55)) {
      const t = step / length;
      const w = width + (next[2] - width) * t;
      // Dividing by the length turns (-dy, dx) into a step of 0.3 of the width at right angles to
      // the arm. For the arm from 32,56 to 32,70 with width 10 and side 1, the first sucker lands
      // at x 29.
      const offset = (side * w * 0.3) / length;
      p.add(ell(x + dx * t - dy * offset, y + dy * t + dx * offset, w * 0.2 + 0.4), "bossSucker", {
        bevel: 3,
        sh: 1,
        on: 1,
      });
    }
  });
}

/**
 * Two raised arms lie behind the head, and three more come after it and in front. The dark hollow
 * of the mouth is added before those three and the beak after them, so the arms frame the beak
 * without hiding it.
 */
const kraken = () => {
  const p = new Pic(64);
  tentacle(
    p,
    [
      [16, 60, 13],
      [5, 50, 11],
      [4, 36, 9],
      [10, 26, 7],
      [7, 17, 5],
      [2, 19, 3],
    ],
    1,
  );
  // The first arm reflected by hand: each x is 64 minus its partner's. The side flips as well, or
  // the suckers would face outwards.
  tentacle(
    p,
    [
      [48, 60, 13],
      [59, 50, 11],
      [60, 36, 9],
      [54, 26, 7],
      [57, 17, 5],
      [62, 19, 3],
    ],
    -1,
  );
  p.add(blob("32,1 42,4 49,14 49,26 46,38 42,47 32,51 22,47 18,38 15,26 15,14 22,4"), "bossKraken", {
    line: 1,
    k: 0.9,
  })
    .tint(
      or(
        ell(25, 8, 2.6, 2),
        ell(20.5, 15, 1.8, 2.6),
        ell(30, 13, 2, 2),
        ell(39, 8, 2.6, 2),
        ell(44, 15, 1.8, 3),
        ell(36, 17, 2, 1.6),
        ell(26, 18, 1.5, 1.5),
      ),
      -1,
    )
    .tint(or(rect(24, 6, 2, 1), rect(29, 11, 2, 1), rect(37, 6, 2, 1), rect(35, 15, 2, 1)), 1)
    // an old harpoon wound
    .ln(40, 11, 45, 20, "bossSucker", 2)
    .ln(41, 11, 46, 20, "bossKraken", 1)
    .add(both(ell(23, 30, 6.4, 5.6)), "ink", { tone: 1 })
    .add(both(ell(23.5, 30.5, 5, 4.2)), "topaz", { fn: (_, y) => (y < 30 ? 3 : 4) })
    .add(both(ell(25, 30.5, 1.2, 3.6)), "ink", { tone: 1, sh: 0 })
    .px("white", 5, "22,29 21,29 42,29 41,29")
    .add(both(poly("13,22 20,21 31,28 31,33 23,27.5 14,27")), "bossKraken", { bevel: 3, line: 2 })
    .ln(17, 22, 26, 26, null, 1)
    // the beak between the arms
    .add(ell(32, 46, 9, 7), "ink", { tone: 1, line: 1 });
  tentacle(
    p,
    [
      [25, 50, 9],
      [16, 56, 10],
      [13, 68, 10],
    ],
    1,
  );
  tentacle(
    p,
    [
      [39, 50, 9],
      [48, 56, 10],
      [51, 68, 10],
    ],
    -1,
  );
  tentacle(
    p,
    [
      [32, 56, 10],
      [32, 70, 11],
    ],
    1,
  );
  // The beak is shaded in three upright bands, from tone 4 left of x 31 to tone 2 from x 34 on.
  return p
    .add(poly("26,40 38,40 36,46 32,52 28,46"), "bone", { fn: (x) => (x < 31 ? 4 : x < 34 ? 3 : 2), line: 2 })
    .add(both(poly("23,46 26,45 31,54 26,53")), "bone", { tone: 2, line: 2 });
};

/** Flat faces of broken stone, each with one tone and a lit upper edge. */
function facets(p: Pic, material: string, faces: readonly (readonly [string, number])[]): void {
  // The tone is handed over as the bevel, and the order of the list is the order of painting.
  for (const [points, tone] of faces) p.add(poly(points), material, { bevel: tone, sh: 0 });
}

const crystal = (p: Pic, x: number, y: number, height: number, lean: number) => {
  // Half the width at the base, so a crystal is about half as wide as it is tall.
  const half = height * 0.24;
  p.add(
    poly([
      [x - half, y],
      [x - half + lean * 0.7, y - height * 0.7],
      [x + lean, y - height],
      [x + half + lean * 0.7, y - height * 0.7],
      [x + half, y],
    ]),
    "bossSpirit",
    {
      // The bands follow the leaning middle line instead of a fixed x. For the crystal at 15,36
      // with height 27, the bottom row is light up to x 13, medium up to 18 and dark beyond.
      fn: (px, py) =>
        px + 0.5 - (x + ((y - py) / height) * lean) < -half * 0.2
          ? 4
          : px - x - ((y - py) / height) * lean < half * 0.5
            ? 3
            : 2,
      line: 2,
    },
  );
};

const stoneGolem = () => {
  const p = new Pic(64);
  // Crystals are drawn before the shoulders, which bury their lower ends.
  for (const [x, y, height, lean] of [
    [4, 42, 16, -3],
    [15, 36, 27, -5],
    [9, 39, 24, -4],
    [61, 42, 13, 2],
    [49, 36, 20, 4],
    [55, 39, 26, 4],
  ] as const)
    crystal(p, x, y, height, lean);
  // The shoulders run beyond the canvas at the sides and bottom, so the body looks cropped by the
  // picture instead of ending inside it.
  p.add(blob("-2,68 0,48 5,39 14,35 25,41 27,68"), "bossRock", { line: 2, k: 0.8 }).add(
    blob("66,68 64,48 59,39 50,35 39,41 37,68"),
    "bossRock",
    { line: 2, k: 0.8 },
  );
  // Neighbouring faces repeat each other's corners. The point 9,46 belongs to three of them, so
  // shifting it in one alone would open a gap or an overlap.
  facets(p, "bossRock", [
    ["2,45 8,38 16,36 20,41 9,46", 5],
    ["2,46 9,46 12,55 3,57", 4],
    ["9,46 20,41 22,54 12,55", 3],
    ["44,41 50,36 58,39 55,46", 4],
    ["44,41 55,46 52,56 43,54", 2],
    ["55,46 62,45 62,57 52,56", 1],
  ]);
  // The cracks are chains in which a line starts where an earlier one ended. Two lines start at
  // 13,55, which forks the left crack.
  for (const [x0, y0, x1, y1] of [
    [12, 47, 10, 51],
    [10, 51, 13, 55],
    [13, 55, 11, 61],
    [13, 55, 17, 58],
    [54, 48, 56, 52],
    [56, 52, 53, 57],
    [53, 57, 55, 62],
  ] as const)
    p.ln(x0, y0, x1, y1, "bossSpirit", x0 < 32 ? 3 : 2);
  p.add(poly("22,5 41,4 49,12 51,28 48,43 41,50 23,50 16,43 13,28 15,12"), "bossRock", { tone: 3, line: 2 }).add(
    poly("18,43 46,43 46,55 40,62 24,62 18,55"),
    "bossRock",
    { bevel: 3, line: 2 },
  );
  facets(p, "bossRock", [
    ["22,5 41,4 37,11 26,12", 5],
    ["22,5 26,12 19,20 14,20 15,12", 4],
    ["41,4 49,12 50,20 44,19 37,11", 2],
    ["26,12 37,11 44,20 32,24 19,20", 3],
    ["14,30 20,34 25,42 20,46 16,42", 4],
    ["50,30 44,34 39,42 44,46 48,42", 2],
    ["18,53 24,55 25,62 22,60", 4],
    ["24,56 40,56 38,62 26,62", 3],
    ["46,53 40,55 39,62 42,60", 1],
  ]);
  return (
    p
      .add(both(ell(23, 31.5, 6, 4)), "ink", { tone: 1, sh: 0 })
      .add(both(rect(19.5, 30, 7.5, 4)), "bossSpirit", { tone: 2, sh: 0 })
      .add(both(rect(21, 30, 5, 3)), "bossSpirit", { tone: 4, sh: 0 })
      .px("bossSpirit", 5, "22,31 23,31 40,31 41,31")
      .add(poly("30,29 34,29 38,41 32,43 26,41"), "bossRock", {
        // The nose is lit from the left, and below row 39 its underside turns dark whatever the x.
        fn: (x, y) => (y > 39 ? 1 : x < 31 ? 5 : x < 34 ? 3 : 2),
        line: 1,
      })
      .add(poly("11,23 19,19.5 32,25 45,19.5 53,23 51,29 39,29 32,33 25,29 13,29"), "bossRock", {
        // The lit upper rim follows the shape of the brow, one row higher for each 10 pixels from
        // the middle. In row 23, x 31 gets tone 5, while x 51 falls past the rim and ends at 3.
        fn: (x, y) => (y < 24 + Math.abs(x - 31.5) * -0.1 ? 5 : y > 27 ? 2 : 4) - (x > 34 ? 1 : 0),
        line: 2,
      })
      // the mouth: slabs that grind on each other
      .add(poly("21,45 43,45 42,53 22,53"), "ink", { tone: 1, sh: 0 })
      .add(
        both(or(rect(22, 45, 3, 3), rect(26, 45, 3, 4), rect(30, 45, 2, 3), rect(23, 50, 4, 3), rect(28, 49, 3, 4))),
        "bone",
        {
          // Rows 45 and 49 are the top rows of four of the five slabs on each side and catch the
          // light. The test for equality relies on y arriving as a whole number.
          fn: (x, y) => (y === 45 || y === 49 ? 4 : 3) - (x > 33 ? 1 : 0),
          sh: 0,
        },
      )
      // the rune that keeps it awake
      .map(
        28,
        11,
        { a: "bossSpirit 3", b: "bossSpirit 4", c: "bossSpirit 5" },
        mirrored("...a ..ab .ab. ab.c .ab. ..ab ...a"),
      )
      .ln(43, 8, 41, 13, null, -2)
      .ln(41, 13, 44, 17, null, -2)
      .ln(17, 36, 19, 40, null, -2)
      .ln(47, 34, 45, 39, null, -1)
      .add(blob("13,16 17,9 22,4 31,4 29,8 26,7 24,12 21,10 19,16 17,14 15,21"), "moss", {
        line: 1,
        lift: 0.05,
        onMat: "bossRock",
      })
      .add(blob("1,45 5,38 13,35 17,38 13,39 12,43 9,40 7,45 4,43 3,49"), "moss", { line: 1, lift: 0.05 })
  );
};

/**
 * The values are the functions themselves, so loading this table draws nothing.
 */
export const pictures: Drawings = {
  "WB/vampirelord.png": vampireLord,
  "SWB/treantboss.png": elderTreant,
  "SWB/krakenboss.png": kraken,
  "SWB/golemboss.png": stoneGolem,
};
