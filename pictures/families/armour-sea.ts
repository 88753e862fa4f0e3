/*
 * Draws fifteen armour pictures, five pieces for each of three sets, and exports them as a table
 * from picture path to drawing function. The colour ramps are registered when the module loads,
 * while a drawing runs only when it is called. A drawing starts a new Pic, lays shapes on it from
 * back to front and returns the result, so no two pictures share a canvas. Coordinates fill a
 * square of about 32 units with y growing downwards and x = 16 as the middle: mirrored points add
 * up to 32, mirrored pixel columns to 31.
 */
import type { Drawings } from "../family";
/** Armour of the sea: living coral, the brass of a diving suit, and the hide of a leviathan. */
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, or, poly, rect, tube } from "../shapes";
import { band, lone, pairOfBoots, spikes } from "../templates/armour";
import { scales } from "../templates/hide";

// Six colours to a ramp, from dark to light, which the tones 0 to 5 below pick from. This call has
// to run before a drawing does, since the shapes name these ramps as plain strings. Ink, gold,
// leather, dark and bone are used as well but get no ramp here.
addRamps({
  coral: "4a1030 94284a d84c58 fb7f68 ffb48c ffe8c8",
  pearl: "343460 7c7cac b4b6d8 e2e0f0 fdf4f4 ffffff",
  sand: "3c2630 805a48 bd9060 e8c684 fbe8b4 ffffe6",
  brass: "2a1a1c 64401e 9c6c26 cf9e3c efcf74 fff6c0",
  rubber: "0a1826 15303f 234c5c 386c7c 5c96a0 9cccd0",
  porthole: "062a30 0c5a5c 1c9c8c 4cdcb4 a4ffd8 ffffff",
  serpent: "0c1030 1e2464 2c4c94 3484b0 5cc4bc c4f8d4",
  webbing: "2a0a40 5c1c74 9638a0 d45cb8 f89cc8 ffdcec",
});

/**
 * The highlight sits half a radius up and to the left of the centre, rounded down to a whole
 * pixel: a pearl at 16, 19.6 with radius 3.4 gets it at 14, 17.
 */
const pearlAt = (p: Pic, x: number, y: number, r: number): Pic => {
  p.add(ell(x, y, r), "pearl", { k: 1, line: 2, lift: 0.02 });
  return p.px("pearl", 5, [[Math.floor(x - r * 0.5), Math.floor(y - r * 0.5)]]);
};
/** A branch of coral: every path ends in a knob. */
const coral = (p: Pic, paths: string, mirror = true): Pic => {
  // A bar parts the branches, and a branch is a row of points with x, y and a thickness. Branches
  // are added singly, so a later one lies over an earlier one where they cross.
  for (const path of paths.split("|"))
    p.add(mirror ? mir(tube(path)) : tube(path), "coral", { k: 0.9, line: 1, lift: 0.05 });
  return p;
};
/** The ribs of a shell that fan out from its hinge. */
const ribs =
  (cx: number, cy: number, down = false) =>
  (x: number, y: number) => {
    // The angle is measured from the line that runs straight away from the hinge, up or, with down
    // set, downwards. The factor 4.2 makes a rib about 13.6 degrees wide. The half in 30.5 centres
    // a rib on that line instead of an edge, and the 30 keeps the number positive at any angle.
    const turn = Math.atan2(x + 0.5 - cx, (down ? y - cy : cy - y) + 0.01) * 4.2 + 30.5;
    // Odd ribs are light and even ones dark, one tone less from five units right of the hinge.
    // With the hinge at 16, 23, pixel 20, 10 gives 31.9, so rib 31 and tone 4; pixel 22, 10 gives
    // 32.4, so rib 32 and tone 2 - 1 = 1.
    return (Math.floor(turn) % 2 ? 4 : 2) - (x > cx + 5 ? 1 : 0);
  };

const reef: Drawings = {
  helm: () => {
    const p = new Pic();
    coral(p, "8,13,4 4,9,3.6 2.6,4,2.8|5,10,3 1.8,11,2.4|11,9,3.6 9.4,4,3 10.6,1.6,2.2");
    p.add(mir(poly("6,17 12,17 12,25 9.4,30 6.4,26")), "coral", { k: 0.9 }).add(rect(11.4, 17, 9.2, 9), "ink", {
      tone: 1,
      sh: 0,
    });
    // The hinge at 16, 23 lies below the lower edge of the shell, so the ribs spread upwards. The
    // coral rim and the pearl come next and cover that edge.
    p.add(blob("16,4 23,6.4 27,12 28.4,19 16,21 3.6,19 5,12 9,6.4"), "sand", { fn: ribs(16, 23), line: 1 });
    p.add(tube("3.6,18.6,3.4 10,20.4,3.4 16,21,3.4 22,20.4,3.4 28.4,18.6,3.4"), "coral", { k: 1, line: 1, lift: 0.06 });
    return pearlAt(p, 16, 19.6, 3.4);
  },
  chestplate: () => {
    const p = new Pic();
    // The plates hang below their hinge at 16, 14, so the ribs must be asked for with down set, or
    // the angles would be counted from the wrong side.
    p.add(mir(poly("9,20 15.6,20 15.6,30 11,31 5,28.4")), "sand", { fn: ribs(16, 14, true) });
    p.add(poly("8,3 24,3 26,9 24,15 22,19 23,23 16,25 9,23 10,19 8,15 6,9"), "coral", { k: 0.75, line: 1, lift: 0.06 });
    p.add(ell(16, 2.6, 4.6, 3.8), "ink", { tone: 1, on: 1, line: 1 });
    // A star of five spikes that share the root 16, 13. The list holds both sides already, so
    // mirroring is off; the gold dot added next covers the point where the roots meet.
    spikes(p, "gold", "16,13,16,7.4,4 16,13,10.4,11,4 16,13,21.6,11,4 16,13,12.4,18.6,4 16,13,19.6,18.6,4", {
      mirror: false,
      tones: [4, 3],
    });
    p.add(ell(16, 13, 1.8), "gold", { tone: 5, sh: 0 });
    p.add(poly("9,20 23,20 23.4,23 8.6,23"), "sand", { fn: band(20, [4, 3, 1], 13, 19), line: 1 });
    coral(p, "8,9,4.4 5,6,4 4.4,1.6,2.6|6,8,3.6 1.8,7,2.6");
    p.add(mir(blob("1.4,12 4,8 9,8 11,11 8,15 3,15.4")), "sand", {
      // The shape is mirrored but the tones are worked out per pixel, so each half needs its own
      // hinge. 6 and 26 add up to 32, which makes the ribs of the right shell the mirror image of
      // the left.
      fn: (x, y) => ribs(x < 16 ? 6 : 26, 17)(x, y),
      line: 1,
    });
    return pearlAt(p, 16, 21.4, 2.4);
  },
  leggings: () => {
    const p = new Pic();
    p.add(mir(poly("5.4,6 15.8,6 15,14 14,22 14.4,31 5.6,31 5,20")), "coral", { k: 0.8, lift: 0.06 });
    p.ln(16, 10, 16, 14, null, -2);
    coral(p, "6,27,3.4 3,24,3 2,19.6,2.2");
    p.add(mir(ell(9.8, 20, 3.4, 3)), "coral", { k: 1, line: 1, lift: 0.12 });
    p.add(mir(poly("4,5 15.8,5 14,12 10,14.4 5,12.6 2.6,9")), "sand", {
      fn: (x, y) => ribs(x < 16 ? 11 : 21, 2, true)(x, y),
      line: 1,
    });
    // The 2 given to band is the row where the belt starts. Move both together, or the tones no
    // longer fit the strip; the same goes for the other calls of band.
    p.add(rect(4.6, 2, 22.8, 3.4), "coral", { fn: band(2, [5, 4, 3, 2], 12, 20), line: 1 });
    return pearlAt(p, 16, 4, 2.8);
  },
  boots: () => {
    const boot = new Pic()
      .add(blob("2,29.4 3,25 8,22 12,17 21.6,17 22.8,25 22.4,31 12,31 4,31"), "sand", { fn: ribs(20, 34) })
      .add(poly("10.8,7 22,7 21.6,20 12.4,20"), "coral", { k: 0.85, line: 1, lift: 0.06 });
    // One boot is drawn in profile with its toe to the left, and pairOfBoots makes the pair from
    // it. Mirroring the branches here would put coral on the wrong side of the single boot.
    coral(boot, "12,8,3.4 9.4,5,3 9,2,2.2|17,8,3.4 16.4,3,2.4|21,8,3.4 23,4,2.4", false);
    return pairOfBoots(pearlAt(boot, 17, 18.6, 2.6));
  },
  gloves: () => {
    const p = new Pic();
    // Four fingers and a thumb, listed one by one because a hand has no mirror half. The palm and
    // the cuff follow, so that they cover the roots of the fingers.
    coral(
      p,
      "12,17,4.6 7,12,4 5.6,7,3.4|14,15,4.6 11.6,8,4 13,3.4,3.2|18,15,4.6 18.4,8,4 17.6,3,3.2|20,16,4.6 23.6,10,4 24,5.4,3.2|20,20,4.6 26,17,4 28,12,3.2",
      false,
    );
    p.add(blob("10,14 16,12.6 22,14.4 22.4,20 19.6,24 12.4,24 9.6,20"), "coral", { k: 0.7, lift: 0.08 });
    p.add(blob("11,22 21,22 26,26 26.6,30 16,31.4 5.4,30 6,26"), "sand", { fn: ribs(16, 19, true), line: 1 });
    return pearlAt(p, 16, 21.6, 3);
  },
};

/**
 * Single bright pixels, given as a list of x,y pairs. They belong after the metal they sit on, or
 * the metal would paint over them.
 */
const bolts = (p: Pic, points: string): Pic => p.px("brass", 5, points);

const deepsea: Drawings = {
  helm: () => {
    const p = new Pic();
    // The hose runs down the right side only. It goes first, so the ball of the helmet hides its
    // upper end at 25, 12 and the collar its lower end at 26, 27.
    p.add(tube("25,12,4 30,14,3.4 29.4,21,3.4 26,27,3.4"), "rubber", { k: 1 });
    p.add(poly("5,23 27,23 30.4,28 28,31.2 4,31.2 1.6,28"), "brass", {
      fn: band(23, [4, 3, 3, 3, 2, 2, 2, 1], 11, 21),
    });
    p.add(ell(16, 14, 12.4), "brass", { k: 0.9, line: 1 }).add(rect(13.4, 1, 5.2, 3.4), "brass", { bevel: 4, line: 1 });
    p.add(mir(ell(4.8, 14.4, 2.6, 4.4)), "brass", { bevel: 3, line: 1 });
    p.add(ell(16, 15, 8), "brass", { bevel: 4, line: 1 }).add(ell(16, 15, 6), "porthole", {
      k: 0.6,
      line: 2,
      lift: -0.12,
    });
    // The bars span the glass exactly: 10 to 22 across and 9 to 21 down, which is its centre 16,
    // 15 with radius 6. As onMat names the glass, the glass has to be there first.
    p.add(or(rect(15.2, 9, 1.6, 12), rect(10, 14.2, 12, 1.6)), "brass", { tone: 3, onMat: "porthole" });
    return bolts(
      p.px("porthole", 5, "12,11 13,11 12,12 13,12"),
      "9,10 22,10 9,20 22,20 16,7 16,22 5,28 10,29 21,29 26,28",
    );
  },
  chestplate: () => {
    const p = new Pic();
    p.add(mir(tube("9,9,7 5,15,6.4 4,21,5.6", false)), "rubber", { k: 0.9, lift: 0.05 }).add(
      mir(rect(1.2, 20, 6, 3)),
      "brass",
      { bevel: 3, line: 1 },
    );
    p.add(poly("9,6 23,6 24.6,12 22.6,20 25,31.2 7,31.2 9.4,20 7.4,12"), "rubber", { k: 0.8, line: 1, lift: 0.08 });
    p.ln(16, 24, 16, 30, null, -1).ln(10, 26, 13, 25, null, -1).ln(22, 26, 19, 25, null, -1);
    p.add(blob("16,2 23,2.6 27.4,6 27,11 22,14.6 16,15.6 10,14.6 5,11 4.6,6 9,2.6"), "brass", {
      k: 0.7,
      line: 1,
      lift: 0.04,
    });
    p.add(ell(16, 4, 6.4, 3.4), "brass", { bevel: 4, line: 1 }).add(ell(16, 4, 4.6, 2.2), "ink", { tone: 1, sh: 0 });
    p.add(poly("8.6,20 23.4,20 24,24 8,24"), "leather", { fn: band(20, [4, 3, 2, 1], 13, 19), line: 1 });
    p.add(ell(16, 21.8, 3.6), "brass", { bevel: 4, line: 1 }).add(ell(16, 21.8, 2), "porthole", { tone: 4, line: 0 });
    return bolts(p, "7,8 24,8 10,12 21,12 15,13 16,13");
  },
  leggings: () => {
    const p = new Pic();
    p.add(mir(blob("5,4 16,4 16,11 15,18 15,26 14.6,31 5.4,31 4,25 3.6,17 3.8,9")), "rubber", { k: 0.85, lift: 0.06 });
    p.ln(16, 9, 16, 20, null, -2).ln(6, 24, 12, 25, null, -1).ln(25, 24, 20, 25, null, -1);
    // The tones go by the pixel's own place, not by the mirrored shape, so the right cuff is one
    // step darker: row 28 gives 3 on the left leg and 2 on the right.
    p.add(mir(rect(3.6, 27, 11.4, 3.4)), "brass", {
      fn: (x, y) => (y < 28 ? 5 : y < 29 ? 3 : 2) - (x > 16 ? 1 : 0),
      line: 1,
    });
    p.add(mir(ell(9.6, 17.4, 4.4)), "brass", { bevel: 3, line: 1 }).add(mir(ell(9.6, 17.4, 2.6)), "porthole", {
      k: 0.8,
      lift: -0.05,
    });
    p.add(poly("4.6,2 27.4,2 27.8,7 4.2,7"), "leather", { fn: band(2, [4, 3, 3, 2, 1], 12, 20), line: 1 });
    p.add(or(rect(6, 1.4, 3.4, 6.4), rect(22.6, 1.4, 3.4, 6.4)), "dark", { bevel: 4, line: 1 });
    return p
      .add(rect(13, 1.4, 6, 6), "brass", { bevel: 4, line: 1 })
      .add(rect(14.8, 3.4, 2.4, 2.4), "leather", { tone: 1, sh: 0 });
  },
  boots: () => {
    const boot = new Pic()
      .add(poly("10.8,4 22,4 21.6,22 12.4,22"), "rubber", { k: 0.85, lift: 0.08 })
      .add(blob("1.6,26 3.4,21.6 8,19.4 12,19 21.6,18.4 23,22 23,27 2,27.4"), "brass", { k: 0.9, line: 1 })
      .add(poly("1.2,26.4 23.4,26.4 23.4,31.2 1.2,31.2"), "dark", { fn: band(26, [5, 4, 3, 3, 2], 8, 18), line: 1 })
      .add(or(rect(11, 8, 11.4, 2.4), rect(11.6, 14, 10.6, 2.4)), "leather", { fn: (x) => (x < 15 ? 4 : 2), line: 1 })
      .add(or(rect(14, 7.4, 3.4, 3.4), rect(14, 13.4, 3.4, 3.4)), "brass", { bevel: 4, line: 1 });
    return pairOfBoots(bolts(boot, "4,24 8,22 12,22 19,22"));
  },
  gloves: () => {
    const p = new Pic();
    p.add(tube("21,18,6 25.6,15,5.4 27,11,4.6"), "rubber", { k: 0.9, lift: 0.04 });
    // The fingers are separate shapes with their own line and shading, so they stay apart where
    // they touch. The palm then closes over their roots.
    for (const path of ["9,14,5.6 8.4,6,5", "14.4,13,5.6 14.6,4,5", "20,14,5.6 21,6,5"])
      p.add(tube(path, false), "rubber", { k: 0.95, line: 1, lift: 0.08 });
    p.add(blob("7,12 15,10.6 23,12.4 23.4,18 20,23 10,23 6.4,18"), "rubber", { k: 0.7, lift: 0.1 });
    p.add(ell(15, 16, 4), "brass", { bevel: 4, line: 1 }).add(ell(15, 16, 2.2), "porthole", { tone: 4, line: 0 });
    p.add(poly("8,22 22,22 24,31.2 6,31.2"), "rubber", { k: 0.9, line: 1, lift: 0.05 });
    p.add(or(rect(6.6, 21.4, 16.8, 3), rect(5.4, 28, 19.4, 3.2)), "brass", {
      // One function shades both cuffs, whose top rows are 21 and 28. The equal signs work on
      // whole pixel rows, so a cuff that moves needs its row numbers changed here. Pixel 20, 29
      // gives 3 - 1 = 2.
      fn: (x, y) => (y === 21 || y === 28 ? 5 : y === 22 || y === 29 ? 3 : 2) - (x > 18 ? 1 : 0),
      line: 1,
    });
    return bolts(p, "9,22 13,22 17,22 21,22");
  },
};

/**
 * Takes no outline, just the material, so the place of the call matters: it has to follow the
 * serpent shapes that are to carry scales. The shoulders of the chestplate are added after it.
 */
const hide = (p: Pic) => scales(p, "serpent");
const web = (p: Pic, outline: string, mirror = true): Pic =>
  p.add(mirror ? mir(poly(outline)) : poly(outline), "webbing", {
    // Dark veins run where the column and row add up to a multiple of 4. Columns right of the
    // middle are folded back first, so the veins mirror with the shape: pixels 3, 9 and 28, 9 both
    // count as 3 + 9 = 12 and get tone 2.
    fn: (x, y) => (((x > 15 && mirror ? 31 - x : x) + y) % 4 === 0 ? 2 : y < 12 ? 4 : 3),
    line: 1,
  });

const leviathan: Drawings = {
  helm: () => {
    const p = new Pic();
    web(p, "9,16 .9,20 2.6,14 .9,9 4.4,8.6 3.4,2.4 8,5 11,10");
    spikes(p, "webbing", "16,9,16,.8,7", lone);
    p.add(blob("16,4 22,6 26,12 26.4,19 24,24 22,31 18.6,27 13.4,27 10,31 8,24 5.6,19 6,12 10,6"), "serpent", {
      k: 0.8,
      line: 1,
      lift: 0.04,
    });
    hide(p);
    p.add(poly("9,19 23,19 21,26 11,26"), "ink", { tone: 1, line: 1 });
    spikes(p, "bone", "10,19,10.6,25,3 13,19,13.4,23,2.6", { tones: [5, 4], line: 0 });
    spikes(p, "bone", "10,30,11.4,24,3", { tones: [5, 4], line: 0 });
    // The eyes are mirrored, the pupils are plain pixels and must be listed for both sides:
    // columns 11 and 20 add up to 31.
    p.add(mir(poly("7.6,13 14,16 13,18 9,17.4")), "webbing", { tone: 5, line: 2 }).px(
      "ink",
      1,
      "11,15 11,16 20,15 20,16",
    );
    return pearlAt(p, 16, 10, 3.6);
  },
  chestplate: () => {
    const p = new Pic();
    p.add(mir(poly("10,20 15,21 13,26 15,31 9,28.4 3.4,31.2 6,25")), "webbing", { fn: (x) => (x % 3 === 0 ? 2 : 3) });
    p.add(poly("8,3 24,3 26,9 24,16 21.6,20 23,25 16,28 9,25 10.4,20 8,16 6,9"), "serpent", {
      k: 0.75,
      line: 1,
      lift: 0.06,
    });
    hide(p);
    p.add(ell(16, 2.6, 4.8, 3.8), "ink", { tone: 1, on: 1, line: 1 });
    // Three pairs of ribs, each with a row and a half width that shrinks as the body narrows. The
    // first runs from 16, 11.4 through 11.8, 10 to 10, 7.6, and its mirror image completes it.
    for (const [y, w] of [
      [10, 6],
      [14, 5.4],
      [18, 4.6],
    ] as const)
      p.add(mir(tube(`16,${y + 1.4},2.2 ${16 - w * 0.7},${y},2.2 ${16 - w},${y - 2.4},1.6`)), "bone", { line: 1 });
    // The spikes and the fins start inside the shoulders, which are added after them and hide
    // their roots.
    spikes(p, "bone", "5,9,.9,2,5 8,7,6.4,.8,5");
    web(p, "9,13 5,19 4,14.6 .9,15 2.4,11 .9,8 9,7");
    p.add(mir(blob("3.4,9 7,5.4 11,7 11,11 7.4,12.6 4,12")), "serpent", { k: 1, line: 1, lift: 0.08 });
    return pearlAt(p, 16, 12, 3.8);
  },
  leggings: () => {
    const p = new Pic();
    web(p, "7,12 1.4,13 3,17 .9,21 4,22.4 2.4,28 8,28");
    p.add(mir(poly("5.4,5 15.8,5 15.6,13 14,21 14.4,31 6,31 5,20 4.4,11")), "serpent", { k: 0.8, line: 1, lift: 0.06 });
    hide(p).ln(16, 9, 16, 14, null, -2);
    spikes(p, "bone", "10,21,10,13,5 7.6,21,4,16,4 12.4,21,14.6,17,3.4");
    p.add(mir(tube("5.6,27,2 10,28.4,2 14.4,27,2")), "bone", { line: 1 });
    p.add(poly("4.4,2 27.6,2 28,6 16,9.4 4,6"), "webbing", { fn: band(2, [5, 4, 3, 3, 2, 2, 1], 12, 20), line: 1 });
    return pearlAt(p, 16, 5, 3.2);
  },
  boots: () => {
    const boot = new Pic()
      .add(poly("1.2,31 3,26 1.4,23 7,23 12,18 21,19 22.8,27 22.4,31"), "webbing", {
        fn: (x, y) => ((x + y) % 5 === 0 ? 2 : y < 26 ? 4 : 3),
      })
      .add(blob("11.4,7 22,7 21.6,17 23,25 22.4,30.6 15,30.4 9.4,27 12,19"), "serpent", {
        k: 0.85,
        line: 1,
        lift: 0.05,
      });
    hide(boot);
    spikes(boot, "bone", "8,26,2,30.6,4 11,28,6.4,31.2,4 13,8,9,2.4,5 17,8,17,.9,5 21,8,25,2.4,5", lone);
    // The pearl is passed as a function here, where the reef boots carry theirs before the pair is
    // made.
    return pairOfBoots(boot, (p) => pearlAt(p, 16, 20, 3));
  },
  gloves: () => {
    const p = new Pic();
    p.add(poly("5.6,7 10,11 12.4,3.4 15,10 18,3 20.4,11 25,6 24,14 29,14 22,21 10,20"), "webbing", {
      fn: (x, y) => (x + y < 24 ? 4 : 3),
    });
    // The claws start where the fingers end, for instance at 12.4, 5 and 27, 14.6, and come before
    // them so that the fingertips cover the roots. If a finger moves, its claw has to move too.
    spikes(p, "bone", "7,9,4.4,2,4 12.4,5,12,.8,4 18,5,18.6,.8,4 23.4,8,26.6,1.6,4 27,14.6,31,9.4,4", {
      mirror: false,
      tones: [5, 3],
    });
    for (const path of [
      "12,16,4.4 7.4,8.6,3.6",
      "14,14,4.4 12.4,5,3.6",
      "17.6,14,4.4 18,5,3.6",
      "19.6,16,4.4 23,8,3.6",
      "20,20,4.4 27,14.6,3.6",
    ])
      p.add(tube(path, false), "serpent", { k: 0.9, line: 1, lift: 0.06 });
    p.add(blob("10,14 16,12.6 21.6,14.4 22,20 19.6,24 12.4,24 9.8,20"), "serpent", { k: 0.7, lift: 0.08 });
    spikes(p, "bone", "10,30,2,27,5 10,27,2.6,20,5 22,30,30,27,5 22,27,29.4,20,5", lone);
    p.add(poly("10.6,22 21,22 24,31.2 8,31.2"), "serpent", { k: 0.85, line: 1, lift: 0.06 });
    // Called after the fingers, palm and cuff, all of them serpent, so one call serves the whole
    // glove.
    hide(p);
    return pearlAt(p, 16, 18, 3.2);
  },
};

export const pictures: Drawings = {};
// The names of the constants become part of the keys, as in SWB/reef_helm.png, so renaming a set
// or a piece renames its picture. The functions are stored here, not called.
for (const [set, pieces] of Object.entries({ reef, deepsea, leviathan })) {
  for (const [piece, draw] of Object.entries(pieces)) pictures[`SWB/${set}_${piece}.png`] = draw;
}
