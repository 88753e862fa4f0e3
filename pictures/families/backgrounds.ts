/*
 * Paints four scenes of 240 by 360 pixels and exports each, under an icon path, as a function that
 * yields bytes. A scene is a run of calls on one shared Landscape, from the sky through hills and
 * ground to the nearest things, because what is painted later covers or tints what is already
 * there. Details are scattered by chance and roll with fixed numbers as arguments. Where a scene
 * names its ground line as a function, it calls that function again to stand trees and figures on
 * it, so roll must give the same answer for the same arguments.
 */
import { chance, type Landscape, painted, rgb, roll } from "../landscape";
import { or, poly, type Shape, tube } from "../shapes";

/**
 * Changing the size does not rescale the scenes, since most coordinates below are literals, such
 * as 120 for the middle of the width.
 */
const WIDTH = 240;
const HEIGHT = 360;

/**
 * Seventeen rows of ten letters. Both scenes that stamp it must supply colours for k, r, m, l and
 * y; the dots have no colour and leave the ground showing.
 */
const WANDERER = `
  ...kkk....
  ..kkkkk...
  ..kkrkk...
  ..kkkk....
  .rkkkkk...
  .rrkkkkk..
  .rrkkkkkkm
  .rrkkkk..m
  .rrkkkk.ll
  .rrkkkk.ly
  .rrrkkk.ll
  rrrrkkk...
  rrrrkkk...
  rrr.k.k...
  .rr.k.k...
  ....k.k...
  ...kk.kk..`;

/** The vampire lord's castle below a blood moon. */
function bloodMoon(scene: Landscape): void {
  // Stops pair a row with a colour. The first two share one colour, so the top 40 rows stay flat
  // before the blend begins.
  scene.sky(
    [0, "1E2025"],
    [40, "1E2025"],
    [95, "2a1f2c"],
    [140, "431f30"],
    [185, "6e2434"],
    [225, "a33a38"],
    [255, "d4623e"],
  );
  scene.stars(60, 120, "8c7a88", 3);
  scene.glow(158, 132, 92, "e0523c", 0.55);
  scene.moon(158, 132, 34, ["8a2430", "c2403a", "f08a58"]);
  scene.clouds(118, 7, "3a1c2c", "7c2c38", 11, 0.42);
  scene.clouds(160, 9, "4a1e30", "a03c3c", 23, 0.55);
  scene.clouds(200, 7, "6a2636", "d0603f", 31, 0.4);
  scene.mountain(30, 178, 290, 0.9, ["5a2438", "421c32"], 5);
  scene.mountain(214, 186, 290, 0.85, ["5a2438", "421c32"], 9);
  scene.mountain(88, 205, 290, 0.8, ["4c2036", "38192e"], 14);
  scene.mist(262, 24, "8a3640", 0.45, 4);
  // the castle on its crag
  const walls = ["4a2338", "2a1628", "180e1e"] as const;
  scene.mountain(128, 214, 330, 1.25, ["341a2c", "1c1022"], 21);
  scene.tower(120, 150, 12, 232, walls, 22);
  scene.tower(104, 176, 9, 238, walls, 16);
  scene.tower(140, 170, 9, 238, walls, 18);
  scene.tower(95, 200, 8, 246, walls, 12);
  scene.tower(152, 192, 10, 246, walls, 14);
  scene.tower(100, 206, 60, 250, walls);
  scene.tower(110, 190, 34, 220, walls);
  for (const [x, y] of [
    [125, 158],
    [125, 168],
    [107, 184],
    [143, 179],
    [116, 198],
    [124, 198],
    [132, 198],
    [98, 208],
    [156, 200],
    [108, 216],
    [142, 216],
    [125, 181],
  ] as const) {
    // The glow goes down before the pane, so the lit pane keeps its full colour instead of being
    // tinted.
    scene.glow(x, y + 1, 5, "f8a040", 0.6);
    scene.each(x, y, x + 2, y + 4, () => rgb("ffd27a"));
  }
  // courses of stone, and the gate
  scene.each(96, 208, 162, 250, (x, y) =>
    y % 5 === 0 && (x + (y % 2) * 4) % 8 > 1 && chance(x >> 2, y) > 0.45 ? rgb("1a0f20") : null,
  );
  // The top five rows form a pointed arch: row 230 paints x 128 alone, row 232 paints 126 to 130.
  // The arch reaches at most 4 from the middle by row 234, so the frame colour, meant for
  // distances above 4, first shows at row 235.
  scene.each(123, 230, 134, 250, (x, y) =>
    y < 235 && Math.abs(x - 128) > y - 230 ? null : rgb(Math.abs(x - 128) > 4 ? "4a2338" : "f08a40"),
  );
  scene.glow(128, 246, 16, "f08a40", 0.5);
  // Rows count downwards, so the term in x lowers the ground away from the middle, by 3.6 pixels
  // at x 0. That leaves the castle on a slight rise.
  scene.land((x) => 272 + roll(x, 60, 8) * 9 + Math.abs(x - 120) * 0.03, ["5c2436", "2a1426", "1e1020", "170d1b"]);
  for (let i = 0; i < 46; i++) {
    // The second argument keeps the draws apart: 40 for the place, 41 for the foot, 42 for the
    // height. Sharing one number would tie a tree's height to its position.
    const x = chance(i, 40) * WIDTH;
    scene.pine(
      Math.round(x),
      284 + Math.round(chance(i, 41) * 14),
      14 + Math.round(chance(i, 42) * 14),
      ["341829", "1a0e1c"],
      i,
    );
  }
  scene.mist(296, 14, "6a2a3a", 0.3, 9);
  // The last term lifts the left edge, by 6 pixels at x 0 and fading to nothing at x 60.
  scene.land((x) => 312 + roll(x, 80, 18) * 8 + Math.max(0, 60 - x) * -0.1, ["4a2030", "1c1020", "140b18", "0f0912"]);
  // the way up
  scene.each(0, 306, WIDTH, HEIGHT, (x, y) => {
    // The sway needs about 82 rows for a full swing, more than the 54 rows painted here, so the
    // path bends without repeating itself.
    const middle = 132 + Math.sin((y - 300) / 13) * 14 + (360 - y) * 0.1;
    // Half the path's width grows from 2.9 at row 306 to 15.6 at row 359, which makes it seem to
    // come closer. The roll term then roughens both edges.
    const half = (y - 298) * 0.24 + 1;
    return Math.abs(x - middle) < half + roll(x + y * 5, 5, 3) * 1.6
      ? rgb(chance(x >> 1, y) > 0.86 ? "5a2c3a" : "33182a")
      : null;
  });
  // Both branches start at row 362, below the picture, so their cut ends stay out of sight.
  scene.branch(4, 362, -1.4, 46, 7, ["3a1c2c", "0d0810"], 6);
  scene.branch(228, 362, -1.62, 58, 7, ["3a1c2c", "0d0810"], 9);
  for (const [x, y] of [
    [70, 130],
    [86, 118],
    [100, 138],
    [196, 112],
    [182, 98],
    [60, 152],
  ] as const)
    scene.stamp(x, y, { k: "150c18" }, "k.....k kk.k.kk .kkkkk. ...k...");
  scene.glow(148, 331, 26, "f8a040", 0.6);
  scene.stamp(138, 320, { k: "140b18", r: "7a2232", m: "5a4030", l: "ffc860", y: "fff4b0" }, WANDERER);
}

/** The eldest tree of the forest, with a door in its root and a light in every window. */
function elderTree(scene: Landscape): void {
  scene.sky(
    [0, "2B2622"],
    [50, "2B2622"],
    [110, "34372a"],
    [160, "48583a"],
    [210, "7c9450"],
    [250, "c0cc6c"],
    [275, "e6e092"],
  );
  scene.glow(120, 236, 120, "f2eeb0", 0.6);
  // woods in the haze, the nearer the darker
  for (const [count, width, base, colours, seed] of [
    [16, 5, 272, ["9cae60", "8ea058", "82964f"], 1],
    [12, 8, 284, ["6e8448", "5e7440", "50663a"], 2],
    [9, 11, 296, ["4c6036", "3e502f", "324228"], 3],
  ] as const) {
    // The seed also serves as nearness: a higher one brings fewer, wider and darker trunks,
    // thinner mist and a broader gap in the middle.
    for (let i = 0; i < count; i++) {
      // Tree i stays within the first nine tenths of its own slot, WIDTH / count wide, so trunks
      // look scattered without bunching up.
      const x = ((i + chance(i, seed) * 0.9) / count) * WIDTH;
      // Keeps the middle free for the elder tree. Row 1 skips trunks within 32 pixels of x 120,
      // row 2 within 46 and row 3 within 60.
      if (Math.abs(x - 120) > 18 + seed * 14)
        scene.trunk(x, 0, base, width * (0.7 + chance(i, seed + 5) * 0.6), colours, i + seed * 20);
    }
    scene.mist(base - 6, 22, "d8d890", 0.36 - seed * 0.06, seed);
    // The size draw uses 7 and not the seed, so clump i has the same size in all three rows while
    // its place differs.
    for (let i = 0; i < 16; i++)
      scene.leaves(
        chance(i, seed + 8) * WIDTH,
        62 + seed * -6 + chance(i, seed + 9) * 34,
        15 + chance(i, 7) * 10,
        colours,
        i,
      );
  }
  scene.land((x) => 284 + roll(x, 60, 4) * 5, ["a8bc5c", "5c7a3c", "466034", "34492b", "28381f"], 12);
  // the elder tree
  const wood = ["9a7848", "5e4630", "38291f"] as const;
  for (const [x, y, angle, length, seed] of [
    [110, 214, -2.6, 26, 3],
    [131, 206, -0.6, 28, 8],
    [112, 196, -2.2, 22, 5],
    [128, 192, -1, 22, 12],
  ] as const)
    scene.branch(x, y, angle, length, 9, ["9a7848", "38291f"], seed);
  // Painted after the four boughs, whose starting points lie inside the trunk, so that it hides
  // their joints.
  scene.trunk(120, 160, 300, 34, wood, 6);
  for (const [x, y, radius] of [
    [52, 168, 22],
    [188, 164, 23],
    [76, 136, 28],
    [164, 132, 29],
    [120, 112, 34],
    [98, 150, 25],
    [142, 152, 25],
    [120, 164, 22],
    [36, 186, 13],
    [204, 184, 14],
    [72, 178, 16],
    [168, 178, 16],
  ] as const)
    scene.leaves(x, y, radius, ["a8cc54", "568a3c", "2e5430"], x);
  // The first entry is the door, the other two are windows; they are told apart below by width
  // alone.
  for (const [x, y, width, height] of [
    [114, 276, 12, 20],
    [108, 222, 6, 8],
    [127, 240, 6, 8],
  ] as const) {
    scene.glow(x + width / 2, y + height / 2, width * 1.9, "ffd868", 0.7);
    // The area is one pixel larger on the left, right and top to make room for the frame. It stops
    // at the sill, so there is no frame along the bottom.
    scene.each(x - 1, y - 1, x + width + 1, y + height, (px, py) => {
      // Rounds the top: in the upper rows, pixels further than half the width plus one from the
      // arch's centre are left alone. The 0.5 measures from the middle of a pixel, which keeps
      // both sides even.
      if (py < y + width / 2 - 1 && Math.hypot(px - x - width / 2 + 0.5, py - y - width / 2) > width / 2 + 1)
        return null;
      // Openings narrower than 8 also get a crossbar, at the third column and fifth row. The door
      // is 12 wide and goes without.
      const frame = px < x || px >= x + width || py < y || (width < 8 && (px === x + 2 || py === y + 4));
      return rgb(frame ? "2a1c18" : py < y + height * 0.5 ? "fff0a0" : "f4b848");
    });
  }
  // lanterns on long strings
  for (const [x, y, drop] of [
    [62, 176, 20],
    [84, 154, 30],
    [158, 152, 34],
    [184, 174, 18],
    [146, 166, 14],
  ] as const) {
    for (let row = 0; row < drop; row++) scene.set(x, y + row, rgb("2c3a26"));
    scene.glow(x, y + drop + 2, 13, "b4fbd8", 0.75);
    // The lantern is five wide, so starting at x - 2 hangs its middle column on the string, whose
    // last pixel is the row just above.
    scene.stamp(x - 2, y + drop, { k: "24382c", m: "6ee7b7", l: "e0fff0" }, ".kkk. kmlmk kmlmk kmmmk .kkk.");
  }
  // a path of flat stones to the door
  for (let i = 0; i < 15; i++) {
    const y = 300 + i * 4.6;
    const width = 3 + i * 0.75;
    // Odd stones step right and even ones left by 0.7 of their half-width, on top of a sway that
    // widens with i. The half-width itself grows from 3 to 13.5 towards the viewer.
    const x = 120 + Math.sin(i * 0.7) * (4 + i) + (i % 2 ? width * 0.7 : -width * 0.7);
    scene.each(x - width, y, x + width, y + 2 + i * 0.15, (px, py) =>
      Math.hypot((px - x) / width, (py - y - 1) / (1.6 + i * 0.12)) < 1 ? rgb(py < y + 1 ? "c2c48c" : "7c8460") : null,
    );
  }
  for (let i = 0; i < 420; i++) {
    const y = 292 + chance(i, 50) * 68;
    const x = Math.floor(chance(i, 51) * WIDTH);
    // Leaves the stone path bare. The clear strip reaches 14 pixels to each side at row 292 and
    // nearly 38 at row 360, in step with the widening stones.
    if (Math.abs(x - 120) < 14 + (y - 292) * 0.35) continue;
    // Blades nearer the viewer may grow taller: up to about 4 pixels at row 292 and 9 at row 360.
    // Above six tenths of its height a blade shifts one pixel right and seems to bend.
    const tall = 2 + chance(i, 52) * (2 + (y - 290) / 14);
    for (let up = 0; up < tall; up++)
      scene.set(x + (up > tall * 0.6 ? 1 : 0), y - up, rgb(y < 312 ? "7c9c48" : y < 335 ? "4e7038" : "33502c"));
  }
  // toadstools and the dark frame of the wood
  for (const [x, y] of [
    [58, 330],
    [70, 336],
    [176, 326],
    [190, 334],
    [40, 318],
  ] as const)
    scene.stamp(
      x,
      y,
      { r: "d8402e", R: "ff8058", w: "fff4d8", b: "e0d0a0", d: "8c1f26" },
      "..RRrr.. .RwRrrd. Rrrrwrrd rwrrrrdd ...bb... ...bb... ..bbb...",
    );
  scene.trunk(8, 0, 362, 26, ["4c4630", "221e1a", "141210"], 31);
  scene.trunk(234, 0, 362, 22, ["3a3628", "1c1916", "12100e"], 37);
  for (const [x, y, radius] of [
    [4, 92, 26],
    [236, 84, 28],
    [26, 72, 20],
    [214, 66, 20],
    [0, 350, 20],
    [240, 352, 22],
    [30, 362, 14],
    [208, 364, 15],
  ] as const)
    scene.leaves(x, y, radius, ["3c4a2a", "232a1e", "171a15"], x + 3);
  // Uses the colour of the top two sky stops, and runs after the framing trunks and leaves so that
  // it acts on them too. The fireflies follow it and keep their brightness.
  scene.fade("2B2622", 16, 112);
  for (let i = 0; i < 34; i++) {
    const [x, y] = [20 + chance(i, 60) * 200, 170 + chance(i, 61) * 150];
    scene.glow(x, y, 3, "e8ff9c", 0.6);
    scene.set(x, y, rgb("fbffd0"));
  }
}

/** Northern lights over the frozen peaks, twice: in the sky and in the lake. */
function northernLights(scene: Landscape): void {
  scene.sky([0, "181926"], [50, "181926"], [110, "1a2440"], [170, "20406a"], [225, "3a74a0"], [262, "86bcd0"]);
  scene.stars(150, 200, "c8dcff", 5);
  scene.aurora(150, 74, ["6ef0c0", "3c8ad8"], 4, 1);
  scene.aurora(192, 60, ["8cf8d8", "8a6ae8"], 9, 0.85);
  scene.moon(58, 96, 11, ["7c98c0", "b8cce4", "f2faff"]);
  scene.glow(58, 96, 34, "a8c8f0", 0.3);
  // The ranges go from pale to dark as they come nearer. The last entry gives two snow colours and
  // a number, an optional argument the other scenes leave out.
  for (const [x, y, slope, tones, seed, snow] of [
    [20, 206, 0.8, ["5a86b0", "3e6692"], 3, ["cce6f4", "7ea8cc", 30]],
    [208, 190, 0.85, ["5a86b0", "3e6692"], 7, ["cce6f4", "7ea8cc", 36]],
    [84, 196, 0.95, ["466e9c", "2e5280"], 11, ["dcf2fa", "7ca6d0", 34]],
    [146, 160, 1.15, ["3a5f8e", "24446e"], 15, ["f4fdff", "7aa4d2", 56]],
    [236, 214, 0.9, ["34567f", "213c62"], 19, ["dcf2fa", "6c94c0", 24]],
  ] as const)
    scene.mountain(x, y, 272, slope, tones, seed, snow);
  scene.mist(262, 16, "a8d4e4", 0.5, 2);
  scene.land((x) => 266 + roll(x, 50, 5) * 4 - Math.max(0, x - 170) * 0.1, ["e4f6fc", "9cc4dc", "7aa4c8"], 8);
  for (let i = 0; i < 64; i++) {
    const x = chance(i, 30) * WIDTH;
    // Keeps pines away from the cabin, which is stamped from x 78 to 99.
    if (x > 62 && x < 118) continue;
    scene.pine(Math.round(x), 274, 12 + Math.round(chance(i, 31) * 18), ["7cb0cc", "1c3858"], i);
  }
  // a cabin that is awake
  scene.stamp(
    78,
    252,
    { w: "f2fcff", s: "a8cce0", k: "2a2638", b: "54404a", d: "3a2c38", y: "ffd468", o: "f4983c" },
    `
    .................kk...
    .......ww........kd...
    .....wwwwww......kd...
    ...wwwwwwwwww...wwww..
    ..wwwwwwwwwwwwwwwwsss.
    .wwwwwwwwwwwwwwwwsssss
    wwwwwwwwwwwwwwwsssssss
    .kbbbbbbbbkddddddddddk
    ..bbbbbbbbkdyydddyydd.
    ..bkkbyybbkdyodddyodd.
    ..bkkbyobbkdddddddddd.
    ..bkkbbbbbkdddddddddd.`,
  );
  scene.glow(91, 261, 12, "ffc860", 0.45);
  // Smoke starts just above the chimney and drifts right as it rises. Its strength falls from 0.62
  // to 0.07 at i 33, so a loop much longer would bring it below zero.
  for (let i = 0; i < 34; i++) scene.veil(96 + Math.sin(i / 5) * 2.5 + i * 0.28, 251 - i, rgb("c8dcec"), 0.62 - i / 60);
  // The lake mirrors what is painted so far. Whatever should be reflected must come before this
  // call; the floes, the bank and the falling snow come after it.
  scene.water(276, "1c3a62", 0.12, "d8f4ff", 6);
  // floes, and the bank with its watcher
  for (let i = 0; i < 15; i++) {
    const y = 286 + chance(i, 70) * 50;
    const [x, half] = [chance(i, 71) * WIDTH, 4 + (y - 280) * 0.2 + chance(i, 72) * 7];
    scene.each(x - half, y, x + half, y + 4, (px, py) => {
      // The floe narrows by 12 percent of its half-width per row, and up to 2 more pixels are
      // bitten off in pairs of columns. A half of 20 leaves 15.2 in the third row before the bite.
      const reach = half * (1 - (py - Math.floor(y)) * 0.12) - chance(px >> 1, py) * 2;
      return Math.abs(px - x) > reach ? null : rgb(py < y + 1 ? "f2fcff" : py < y + 2 ? "b4d8ec" : "5a8cb8");
    });
  }
  // Right of x 120 the bank climbs, by about 39 pixels at x 240. Math.max is needed for more than
  // shape: a negative number to the power 1.5 is NaN.
  const bank = (x: number) => 350 + roll(x, 70, 12) * 5 - Math.max(0, x - 120) ** 1.5 * 0.03;
  scene.land(bank, ["e8f8ff", "8cb4d4", "4a74a4", "2c4c7a", "1e3458"], 9);
  for (const [x, height] of [
    [219, 72],
    [236, 58],
    [204, 44],
    [6, 60],
    [20, 38],
  ] as const)
    scene.pine(x, Math.round(bank(x)) + 4, height, ["2e5078", "10233e"], x);
  // The figure has seventeen rows and starts 15 above the bank, so its lowest row sinks one pixel
  // into the snow instead of hovering.
  scene.stamp(
    154,
    Math.round(bank(162)) - 15,
    { k: "0f1a30", l: "3c5c88", w: "a8d0f0" },
    `
    ....l.........
    ...lk.........
    ..lkk.........
    ..lkkk........
    .lkkkk........
    ..kkkkk.......
    ...lkkkk......
    ...lkkkkk.....
    ...lkkkkkkk...
    ....kkkkkkkk..
    ....lkkkkkkkk.
    ....lkkkkkkkkk
    ....lkk.kkkkkk
    ....lkk.kkkkkk
    ....lkk..kkkkk
    ....lkk..kkkkk
    ...lkkk.kkkkkk`,
  );
  for (let i = 0; i < 130; i++)
    scene.veil(chance(i, 80) * WIDTH, 90 + chance(i, 81) * 270, rgb("ffffff"), 0.35 + chance(i, 82) * 0.6);
}

/** The drowned city at dusk, a dragon on its way home, and blossom on the wind. */
function drownedDusk(scene: Landscape): void {
  scene.sky(
    [0, "302E3A"],
    [50, "302E3A"],
    [105, "4a3c58"],
    [155, "7c5078"],
    [200, "c46e8e"],
    [240, "f49c9c"],
    [268, "ffd0a8"],
  );
  scene.stars(70, 130, "f0d8f0", 8);
  scene.glow(104, 196, 110, "ffd8c0", 0.5);
  scene.moon(104, 196, 48, ["e89aa0", "f8c0b4", "fff0dc"]);
  scene.clouds(150, 9, "8c5880", "f0a0a8", 13, 0.5);
  scene.clouds(186, 8, "c07090", "ffc4b4", 27, 0.42);
  scene.clouds(226, 9, "d88898", "ffe0c4", 35, 0.55);
  scene.mountain(214, 226, 272, 0.5, ["b06a8c", "96587e"], 3);
  scene.mountain(24, 232, 272, 0.55, ["b06a8c", "96587e"], 8);
  scene.mist(264, 12, "ffd0b8", 0.5, 3);
  // what still stands above the water
  const stone = ["f0b4a8", "946080", "5e4068"] as const;
  for (const [x, top, width] of [
    [150, 226, 7],
    [164, 214, 7],
    [178, 214, 7],
    [192, 214, 7],
    [208, 240, 7],
    [60, 246, 6],
    [44, 236, 6],
  ] as const) {
    // The shafts run down to row 280, past the waterline at 276, so no gap opens between stone and
    // water.
    scene.tower(x, top, width, 280, stone, 0);
    scene.each(x - 1, top, x + width + 1, top + 3, (px) => rgb(px < x + 3 ? "ffd0bc" : "7c5276"));
    scene.each(x + 2, top + 4, x + 3, 280, () => rgb("7c5276"));
  }
  scene.each(160, 206, 203, 214, (x, y) => rgb(y < 208 ? "ffd0bc" : x < 170 ? "c48898" : "7c5276"));
  // The gable widens by 1.4 pixels a row to each side of x 181, reaching the ends of the slab
  // below. The first test inside draws the light rim along both slopes.
  scene.each(160, 190, 203, 206, (x, y) =>
    Math.abs(x - 181) < (y - 189) * 1.4
      ? rgb(y - 190 < Math.abs(x - 181) / 1.4 + 2 ? "ffd0bc" : x < 181 ? "a06c8a" : "6a4870")
      : null,
  );
  scene.tower(14, 206, 16, 280, stone, 24);
  scene.each(20, 216, 24, 224, () => rgb("ffe8a0"));
  scene.water(276, "5c4a78", 0.1, "ffe4d0", 4);
  scene.glow(104, 296, 46, "ffe8d0", 0.45, 1.8);
  // Called after the water, so the dragon has no reflection.
  dragon(scene, 92, 122);
  // the shore, the tree and whoever rests below it
  const shore = (x: number) => 352 - Math.max(0, 150 - x) ** 1.25 * 0.042 + roll(x, 44, 6) * 3;
  scene.land(shore, ["c07a98", "4c3458", "3a2848", "2c2038"], 10);
  scene.branch(30, 306, -2.2, 20, 6, ["8c5a78", "2a1c34"], 4);
  scene.branch(40, 300, -0.7, 26, 6, ["8c5a78", "2a1c34"], 9);
  scene.trunk(35, 276, Math.round(shore(35)) + 5, 13, ["a06c86", "563850", "2a1c34"], 5);
  for (const [x, y, radius] of [
    [4, 262, 26],
    [38, 240, 29],
    [74, 258, 24],
    [22, 282, 17],
    [100, 278, 15],
    [62, 282, 15],
    [38, 268, 18],
    [88, 238, 14],
  ] as const)
    scene.leaves(x, y, radius, ["ffd4dc", "f08cae", "b0547e"], x);
  scene.stamp(
    92,
    Math.round(shore(98)) - 16,
    { k: "241a30", r: "8c2f50", m: "5a4030", l: "ffc860", y: "fff4b0" },
    WANDERER,
  );
  for (let i = 0; i < 90; i++) {
    const [x, y] = [chance(i, 90) * WIDTH, 210 + chance(i, 91) * 145];
    scene.set(x, y, rgb(i % 3 ? "ffc0d0" : "f08cae"));
    if (i % 4 === 0) scene.set(x + 1, y, rgb("ffe0e8"));
  }
}

/**
 * All outlines are in the dragon's own coordinates, with left and top added at painting time, so
 * the whole animal moves by changing the call.
 */
function dragon(scene: Landscape, left: number, top: number): void {
  const far = poly("33,30 26,14 12,2 17,12 8,11 16,19 12,23 22,28 28,34");
  const near = poly("38,32 44,12 62,-6 59,5 72,1 65,12 78,12 67,20 74,24 60,26 50,34");
  const bones = or(
    tube("42,30,2 47,14,2 62,-5,1.4"),
    tube("47,15,1.4 72,2,1", false),
    tube("47,16,1.4 77,12,1", false),
  );
  const body = or(
    tube("12,27,4 20,25,4.4 30,29,7 42,33,9 54,36,6 68,37,4 82,32,3 95,22,1.4"),
    poly("14,24 6,25 1,29 3,31 10,31 16,29"),
    poly("13,25 18,18 17,25"),
    poly("93,24 100,17 97,27"),
    tube("40,36,3 45,41,2 50,41,1.6"),
    tube("30,32,2.6 33,38,1.8 37,38,1.4"),
  );
  // Tests each pixel of one box against the shape, at the pixel's middle. The box starts 10 rows
  // above top because the near wing reaches to -6; a part outside the box would be cut off.
  const paint = (shape: Shape, colour: string) =>
    scene.each(left, top - 10, left + 104, top + 46, (x, y) =>
      shape(x - left + 0.5, y - top + 0.5) ? rgb(colour) : null,
    );
  paint(far, "5a3a62");
  paint(near, "74456c");
  // Body and wing bones share one dark colour and come after both wings, so the bones stand out as
  // struts across the near wing.
  paint(or(body, bones), "2a1c38");
  scene.set(left + 7, top + 27, rgb("ffd468"));
}

/**
 * The scene functions are not exported, so a new scene is reachable just through an entry here.
 */
export const files: Record<string, () => Uint8Array> = {
  "Icons/image.png": painted(WIDTH, HEIGHT, bloodMoon),
  "Icons/image1.png": painted(WIDTH, HEIGHT, elderTree),
  "Icons/image2.png": painted(WIDTH, HEIGHT, northernLights),
  "Icons/image3.png": painted(WIDTH, HEIGHT, drownedDusk),
};
