import { chance, type Landscape, painted, rgb, roll } from "../landscape";

/** The strips behind the places of the map. What matters stands at the right; texts cover the left. */
const WIDTH = 192;
const HEIGHT = 72;

type Tones = readonly [string, string];

/** Grass, reeds or coral: short strokes in two tones on the ground. */
function tufts(scene: Landscape, from: number, count: number, tones: Tones, seed: number, tall = 3): void {
  for (let i = 0; i < count; i++) {
    const x = Math.floor(chance(i, seed) * WIDTH);
    const y = from + chance(i, seed + 1) * (HEIGHT - from);
    for (let up = 0; up < 1 + chance(i, seed + 2) * tall; up++)
      scene.set(x + (up > tall * 0.6 ? 1 : 0), y - up, rgb(tones[i % 2] ?? "ffffff"));
  }
}

function windows(scene: Landscape, places: readonly (readonly [x: number, y: number])[], colour = "ffd27a"): void {
  for (const [x, y] of places) {
    scene.glow(x, y + 1, 4, colour, 0.45);
    scene.each(x, y, x + 2, y + 3, () => rgb(colour));
  }
}

/** A gabled house lit from the left. */
function house(scene: Landscape, left: number, base: number, width: number, height: number, roof: Tones): void {
  const top = base - height;
  scene.each(left, top, left + width, base, (x) => rgb(x < left + width * 0.45 ? "c8a27a" : "8a6850"));
  for (let row = 0; row < width * 0.55; row++) {
    const half = width * 0.62 - row;
    const middle = left + width / 2;
    for (let x = middle - half; x < middle + half; x++)
      scene.set(x, top - row, rgb(x < middle ? (row % 3 ? roof[0] : roof[1]) : roof[1]));
  }
}

function meadow(scene: Landscape): void {
  scene.sky([0, "4c8fd0"], [22, "7cbce4"], [44, "d8f0dc"]);
  scene.glow(150, 10, 44, "fff4c0", 0.8);
  scene.clouds(14, 5, "c8e4f4", "ffffff", 4, 0.4);
  scene.land((x) => 34 + roll(x, 60, 3) * 6, ["b8dc8c", "8cc474", "78b068"], 8);
  scene.land((x) => 44 + roll(x, 48, 9) * 6, ["a4dc5c", "64b048", "50983c"], 7);
  for (const [x, y, radius] of [
    [112, 38, 6],
    [120, 40, 5],
    [60, 38, 5],
  ] as const)
    scene.leaves(x, y, radius, ["8ccc54", "4c9440", "34703a"], x);
  // a mill on the hill
  scene.tower(158, 24, 9, 46, ["f0e0c4", "c8b090", "94785c"], 7);
  for (const [dx, dy] of [
    [1, 1],
    [-1, 1],
    [1, -1],
    [-1, -1],
  ] as const)
    for (let i = 2; i < 14; i++) {
      scene.set(162 + dx * i, 26 + dy * i * 0.9, rgb("6a4a34"));
      if (i > 4) scene.set(162 + dx * i, 27 + dy * i * 0.9, rgb("fff4dc"));
    }
  scene.each(161, 40, 164, 46, () => rgb("5a3c2c"));
  scene.land((x) => 55 + roll(x, 70, 14) * 5, ["c0e864", "58a83c", "448c34", "34742e"], 6);
  tufts(scene, 56, 150, ["a4dc54", "2e6c2c"], 20);
  for (let i = 0; i < 46; i++)
    scene.set(chance(i, 31) * WIDTH, 57 + chance(i, 32) * 15, rgb(["ffffff", "ffd84c", "f8708c"][i % 3] ?? "ffffff"));
}

function forest(scene: Landscape): void {
  scene.sky([0, "16302c"], [26, "2c5844"], [48, "74a468"]);
  scene.glow(150, 38, 50, "d8f0a0", 0.6);
  for (const [count, width, base, tones, seed] of [
    [26, 4, 52, ["5c8c60", "4c7c54", "406c4a"], 1],
    [16, 7, 56, ["345c44", "284c3a", "1e3c30"], 2],
  ] as const)
    for (let i = 0; i < count; i++)
      scene.trunk(((i + chance(i, seed) * 0.8) / count) * WIDTH, 0, base, width, tones, i + seed * 30);
  scene.mist(50, 9, "b0d890", 0.4, 4);
  scene.land((x) => 54 + roll(x, 50, 4) * 3, ["7cac54", "34603c", "264c32", "1c3c2a"], 6);
  scene.trunk(170, 0, 62, 17, ["6c5840", "44382c", "2a241f"], 9);
  scene.trunk(66, 0, 66, 12, ["4c4434", "302a22", "1e1b18"], 14);
  for (let i = 0; i < 26; i++)
    scene.leaves(chance(i, 5) * WIDTH, chance(i, 6) * 13 - 2, 9 + chance(i, 7) * 6, ["4c8448", "245438", "16382a"], i);
  // eyes in the thicket
  for (const [x, y] of [
    [126, 46],
    [146, 42],
    [104, 48],
  ] as const) {
    scene.each(x - 3, y - 2, x + 7, y + 5, (px, py) =>
      Math.hypot((px - x - 2) / 5, (py - y - 1) / 3) < 1 ? rgb("12261f") : null,
    );
    for (const dx of [0, 4]) scene.set(x + dx, y, rgb("f8e868"));
  }
  for (const [x, y] of [
    [152, 60],
    [160, 64],
    [118, 63],
  ] as const)
    scene.stamp(x, y, { r: "d8402e", w: "fff4d8", b: "e0d0a0" }, ".rwr. rrrwr ..b.. ..b..");
  tufts(scene, 57, 110, ["5c9448", "1a3a28"], 40);
}

function dungeon(scene: Landscape): void {
  scene.each(0, 0, WIDTH, HEIGHT, (x, y) => {
    const row = Math.floor(y / 6);
    const joint = y % 6 === 0 || (x + (row % 2) * 6) % 12 === 0;
    const worn = chance(Math.floor((x + (row % 2) * 6) / 12), row);
    return rgb(joint ? "1c1e2a" : worn > 0.7 ? "42465c" : worn > 0.3 ? "363a4e" : "2e3144");
  });
  // arches, and the dark behind them
  for (const middle of [70, 118, 166]) {
    scene.each(middle - 17, 8, middle + 17, 62, (x, y) => {
      const reach = Math.hypot((x - middle) / 14, Math.min(0, y - 26) / 15);
      if (reach < 1 && y > 10) return rgb(Math.hypot(x - middle, (y - 40) * 0.7) < 9 ? "1a1c30" : "0e0f1a");
      return reach < 1.18 && y > 8 ? rgb(x < middle ? "787c94" : "50546a") : null;
    });
  }
  scene.land(() => 62, ["6c7088", "3c4054", "2c2f40"], 5);
  for (const x of [94, 142]) {
    scene.glow(x, 25, 27, "f8a040", 0.8);
    scene.stamp(
      x - 2,
      20,
      { y: "fff0a0", o: "f8a040", r: "d85828", k: "5a4030" },
      "..o.. .oyo. .oyo. ryyyr .kkk. ..k.. ..k..",
    );
  }
  // who keeps the hall
  scene.stamp(
    158,
    36,
    { w: "e8e4d0", s: "a8a490", k: "14141e", r: "f04838" },
    `
    ...wwwww....
    ..wwwwwss...
    ..wkrwkrs...
    ..wwwwwss...
    ...wkwks....
    .....ws.....
    .wwwwwwwwss.
    .w..wwws..s.
    .w.wwwwss.s.
    .w..wwws..s.
    .w.wwwwss.s.
    ....wwws..s.
    ...wwwwss.ww
    ...w...s....
    ...w...s....
    ...w...s....
    ...w...s....
    ...w...s....
    ...w...s....
    ...w...s....
    ...w...s....
    ...w...s....
    ..ww..ss....`,
  );
  for (let i = 0; i < 14; i++) {
    const [x, y] = [60 + chance(i, 3) * 126, 65 + chance(i, 4) * 6];
    scene.each(x, y, x + 3, y + 1, () => rgb("a8a490"));
  }
}

function shadowlands(scene: Landscape): void {
  scene.sky([0, "120e24"], [24, "2c1c50"], [46, "6c3c94"], [60, "a45cb8"]);
  scene.stars(40, 36, "d8c0ff", 3);
  scene.glow(146, 20, 40, "b47cf0", 0.7);
  scene.each(133, 7, 160, 34, (x, y) => {
    const reach = Math.hypot(x - 146, y - 20);
    return reach < 10 ? rgb("0a0814") : reach < 12 ? rgb("f0d8ff") : null;
  });
  scene.clouds(34, 6, "3c2464", "8450b4", 8, 0.45);
  scene.mountain(40, 30, 70, 0.9, ["3c2460", "24163e"], 3);
  scene.mountain(182, 36, 70, 1, ["3c2460", "24163e"], 6);
  scene.mist(54, 9, "a470d0", 0.45, 6);
  scene.land((x) => 57 + roll(x, 36, 5) * 4, ["5c3c84", "1c1230", "120c20"], 6);
  scene.branch(118, 62, -1.7, 19, 5, ["4c3070", "0e0a18"], 4);
  scene.branch(170, 62, -1.3, 17, 5, ["4c3070", "0e0a18"], 8);
  for (let i = 0; i < 12; i++) {
    const [x, tall] = [66 + i * 11, 4 + chance(i, 4) * 6];
    scene.each(x, 64 - tall, x + 4, 66, (px, py) => rgb(py < 65 - tall || px < x + 1 ? "8468ac" : "3c2c58"));
  }
  for (let i = 0; i < 20; i++) scene.glow(70 + chance(i, 70) * 116, 44 + chance(i, 71) * 22, 3, "d8a0ff", 0.7);
}

function volcano(scene: Landscape): void {
  scene.sky([0, "1c1018"], [28, "5c1c20"], [48, "c4482c"], [62, "f89848"]);
  scene.glow(138, 12, 58, "ff7c34", 0.75);
  scene.clouds(10, 9, "34181e", "a83c2c", 5, 0.62);
  scene.mountain(40, 36, 70, 0.8, ["5c2a2a", "38181e"], 3);
  scene.mountain(138, 15, 72, 0.85, ["54282a", "281218"], 8);
  // the crater and its streams
  scene.each(128, 11, 150, 19, (x, y) =>
    Math.hypot((x - 139) / 9, (y - 15) / 3) < 1 ? rgb(y < 15 ? "fff0a0" : "ffb03c") : null,
  );
  for (const [start, lean, seed] of [
    [135, -0.55, 3],
    [142, 0.6, 7],
    [139, 0.05, 11],
  ] as const)
    for (let y = 16; y < 62; y++) {
      const x = start + (y - 16) * lean + roll(y, 12, seed) * 4;
      for (let dx = -1; dx <= 1; dx++) scene.set(x + dx, y, rgb(dx === 0 ? "ffe070" : "f8682c"));
    }
  for (let i = 0; i < 40; i++) {
    const [x, y] = [138 + (chance(i, 20) - 0.5) * 76, chance(i, 21) * 24];
    scene.set(x, y, rgb(i % 2 ? "ffd060" : "ff7c34"));
  }
  scene.land((x) => 60 + roll(x, 30, 6) * 3, ["8c3828", "2c1418", "1e0e12"], 6);
  scene.each(0, 64, WIDTH, 72, (x, y) => {
    const shore = 67 + roll(x, 24, 9) * 3;
    return y > shore ? rgb(y < shore + 1 ? "fff0a0" : roll(x + y * 9, 9, 4) > 0.1 ? "ffa03c" : "f0602c") : null;
  });
}

function frostlands(scene: Landscape): void {
  scene.sky([0, "18284c"], [28, "34689c"], [52, "b0dcec"]);
  scene.stars(34, 26, "e8f4ff", 5);
  scene.aurora(34, 26, ["8cf8d0", "6c90f0"], 6, 0.9);
  for (const [x, y, slope, seed] of [
    [24, 30, 0.9, 3],
    [178, 22, 1, 7],
    [96, 32, 1, 11],
    [138, 14, 1.15, 15],
  ] as const)
    scene.mountain(x, y, 64, slope, ["5c8cbc", "34608e"], seed, ["f8fdff", "90bcdc", 18]);
  scene.mist(54, 8, "d8f0fc", 0.55, 2);
  scene.land((x) => 55 + roll(x, 50, 5) * 3, ["ffffff", "c4e4f4", "98c4e0", "7cacd0"], 6);
  for (let i = 0; i < 26; i++) {
    const x = 56 + chance(i, 30) * 136;
    scene.pine(Math.round(x), 60, 9 + Math.round(chance(i, 31) * 10), ["98c8dc", "1c4464"], i);
  }
  for (const [x, tall] of [
    [152, 22],
    [159, 15],
    [146, 13],
  ] as const)
    for (let row = 0; row < tall; row++) {
      const half = Math.min(3, (row + 1) / 3);
      for (let dx = -half; dx <= half; dx++) scene.set(x + dx, 68 - tall + row, rgb(dx < 0 ? "e8fcff" : "5cb0e0"));
    }
  for (let i = 0; i < 70; i++) scene.veil(chance(i, 80) * WIDTH, chance(i, 81) * HEIGHT, rgb("ffffff"), 0.7);
}

/** Light that falls through water from above. */
function rays(scene: Landscape, colour: string, strength: number): void {
  for (const [left, width] of [
    [84, 9],
    [108, 15],
    [136, 8],
    [156, 14],
  ] as const)
    for (let y = 0; y < 60; y++)
      for (let x = 0; x < width; x++) scene.veil(left + x - y * 0.35, y, rgb(colour), strength * (1 - y / 60));
}

function bubbles(scene: Landscape, colour: string, seed: number): void {
  for (let i = 0; i < 26; i++) {
    const [x, y] = [60 + chance(i, seed) * 130, chance(i, seed + 1) * 60];
    scene.set(x, y, rgb(colour));
    if (i % 3 === 0) scene.set(x + 1, y - 1, rgb("ffffff"));
  }
}

function abyssal(scene: Landscape): void {
  scene.sky([0, "1c74a4"], [24, "0c4470"], [50, "06203c"]);
  rays(scene, "a8ecf8", 0.5);
  scene.land((x) => 54 - Math.abs(x - 110) * 0.05 + roll(x, 40, 4) * 7, ["1c5c78", "0c2c48", "081e34"], 7);
  // something large goes by
  scene.each(100, 18, 182, 46, (x, y) => {
    const along = (x - 108) / 66;
    if (along < 0 || along > 1) return null;
    const spine = 31 + Math.sin(along * 3.4) * 4;
    const half = Math.sin(Math.min(1, along * 1.3 + 0.14) * Math.PI) * 9 + 1;
    return Math.abs(y - spine) < half
      ? rgb(y < spine - half * 0.4 ? "2c6c88" : y < spine + half * 0.4 ? "123c5c" : "0a2844")
      : null;
  });
  scene.each(164, 20, 182, 46, (x, y) =>
    Math.abs(y - 32) < (x - 163) * 0.75 && Math.abs(y - 32) > (x - 170) * 0.6 ? rgb("1a4c6c") : null,
  );
  scene.each(130, 15, 146, 26, (x, y) => (y > 34 - (x - 128) * 1.2 && x + y * 0.5 < 154 ? rgb("1a4c6c") : null));
  scene.set(116, 30, rgb("fff4a0"));
  scene.glow(116, 30, 4, "f8e060", 0.6);
  for (let i = 0; i < 22; i++) {
    const x = 50 + i * 6.6 + chance(i, 3) * 4;
    scene.branch(x, 68, -1.57, 5 + chance(i, 4) * 7, 2, i % 3 ? ["f07890", "a83c68"] : ["5cd8c0", "24807c"], i + 4);
  }
  bubbles(scene, "a8e8f8", 50);
}

function ruins(scene: Landscape): void {
  scene.sky([0, "2c9c94"], [26, "14605f"], [54, "0a3238"]);
  rays(scene, "d0fff0", 0.55);
  const stone = ["a4dcc8", "4c8c84", "245454"] as const;
  for (const [x, top, width] of [
    [90, 32, 5],
    [104, 26, 6],
    [120, 22, 6],
    [136, 22, 6],
    [152, 22, 6],
    [176, 36, 6],
  ] as const) {
    scene.tower(x, top, width, 62, stone);
    scene.each(x - 1, top, x + width + 1, top + 2, (px) => rgb(px < x + 2 ? "d0fce8" : "3c7470"));
  }
  scene.each(117, 16, 161, 22, (x, y) => rgb(y < 18 ? "d0fce8" : x < 130 ? "7cb8ac" : "3c7470"));
  scene.each(117, 4, 161, 16, (x, y) =>
    Math.abs(x - 139) < (y - 4) * 1.9
      ? rgb(y - 4 < Math.abs(x - 139) / 1.9 + 2 ? "d0fce8" : x < 139 ? "5c9c94" : "2c6464")
      : null,
  );
  scene.glow(139, 46, 17, "7cffe0", 0.8);
  scene.stamp(136, 40, { w: "f0fffc", c: "7cffe0" }, ".cwc. cwwwc cwwwc .cwc. ..c..");
  scene.land((x) => 60 + roll(x, 40, 7) * 4, ["8cccb0", "20504c", "163c3c"], 6);
  for (let i = 0; i < 30; i++) {
    const x = 40 + chance(i, 11) * 150;
    for (let up = 0; up < 5 + chance(i, 12) * 10; up++)
      scene.set(x + Math.sin(up / 2 + i) * 1.5, 68 - up, rgb(i % 2 ? "3c9c6c" : "1c6450"));
  }
  bubbles(scene, "c0fff0", 60);
}

function hollow(scene: Landscape): void {
  scene.sky([0, "180f28"], [28, "44205c"], [50, "c05c34"], [62, "f8a848"]);
  scene.stars(30, 28, "e8d0ff", 5);
  scene.moon(150, 22, 15, ["d88c3c", "f4b860", "fff0b8"]);
  scene.glow(150, 22, 36, "ffb860", 0.4);
  scene.clouds(30, 5, "3c1c50", "94487c", 8, 0.45);
  scene.land((x) => 52 + roll(x, 40, 5) * 4, ["8c4c44", "2c1834", "1c1024"], 7);
  const wall = ["5c3c6c", "301c3c", "1c1026"] as const;
  scene.tower(126, 34, 15, 58, wall, 11);
  scene.tower(118, 42, 9, 58, wall, 8);
  windows(
    scene,
    [
      [130, 40],
      [136, 40],
      [121, 48],
      [133, 49],
    ],
    "ffc048",
  );
  scene.branch(176, 62, -1.8, 21, 5, ["5c3850", "120a18"], 4);
  scene.branch(92, 62, -1.4, 18, 5, ["5c3850", "120a18"], 9);
  for (const [x, y] of [
    [142, 10],
    [160, 16],
    [134, 20],
    [170, 9],
  ] as const)
    scene.stamp(x, y, { k: "140c1c" }, "k.....k kk.k.kk .kkkkk. ...k...");
  for (const [x, y] of [
    [104, 62],
    [150, 61],
    [164, 64],
  ] as const) {
    scene.glow(x + 4, y + 3, 10, "ff9c34", 0.5);
    scene.stamp(
      x,
      y,
      { g: "4c7c34", o: "f88c2c", d: "c45c1c", y: "fff08c" },
      "....g.... ..ooood.. .oyoooyd. ooooooodd oyoyoyodd .oyoyodd. ..ooddd..",
    );
  }
}

function city(scene: Landscape): void {
  scene.sky([0, "3c5c94"], [24, "c88c90"], [44, "ffd49c"]);
  scene.glow(160, 34, 60, "fff0b8", 0.7);
  scene.clouds(13, 5, "b08898", "ffe4c8", 6, 0.45);
  scene.mountain(40, 24, 60, 0.7, ["8c7ca0", "74688e"], 4);
  scene.mountain(184, 28, 60, 0.7, ["9c88a4", "807294"], 8);
  const wall = ["f0dcc0", "b49880", "7c6664"] as const;
  const roof = { blue: ["5c84c0", "3c5c94"], red: ["d06c54", "984438"] } as const;
  // the keep above the roofs
  scene.tower(132, 16, 18, 52, wall);
  scene.tower(128, 10, 7, 50, wall, 9);
  scene.tower(147, 6, 7, 50, wall, 11);
  scene.each(138, 1, 139, 16, () => rgb("5a4040"));
  scene.stamp(139, 2, { p: "a78bfa", d: "6c4cc0" }, "pppppp pppd.. ppppdd");
  for (const [x, base, width, height, red] of [
    [86, 54, 13, 9, 1],
    [102, 52, 12, 11, 0],
    [115, 54, 13, 9, 1],
    [153, 53, 13, 11, 1],
    [166, 54, 12, 9, 0],
    [179, 54, 13, 8, 1],
  ] as const)
    house(scene, x, base, width, height, red ? roof.red : roof.blue);
  windows(scene, [
    [90, 48],
    [106, 45],
    [120, 48],
    [158, 46],
    [170, 48],
    [183, 49],
    [139, 24],
    [131, 22],
    [150, 18],
  ]);
  // the wall, its towers and the gate
  scene.each(72, 52, WIDTH, 66, (x, y) =>
    y < 54 && x % 6 > 3
      ? null
      : rgb(y < 55 ? "fff0d4" : (y % 4 === 0 && (x + (y % 8)) % 9 > 1) || x % 9 === (y >> 2) % 2 ? "94786c" : "c4a88c"),
  );
  for (const x of [72, 122, 150, 182]) scene.tower(x, 44, 10, 67, wall);
  scene.each(133, 53, 150, 67, (x, y) =>
    y < 60 && Math.hypot(x - 141, y - 60) > 7.5 ? null : Math.abs(x - 141) < 7.5 ? rgb("f8b860") : null,
  );
  scene.glow(141, 62, 10, "ffe0a0", 0.6);
  scene.land((x) => 66 + roll(x, 40, 3) * 1.4, ["b8c46c", "6c8c4c", "54743f"], 4);
}

function forge(scene: Landscape): void {
  scene.each(0, 0, WIDTH, HEIGHT, (x, y) => {
    const row = Math.floor(y / 7);
    const joint = y % 7 === 0 || (x + (row % 2) * 7) % 14 === 0;
    return rgb(joint ? "1a1214" : chance(Math.floor((x + (row % 2) * 7) / 14), row) > 0.5 ? "3c2a2a" : "322224");
  });
  scene.glow(152, 36, 76, "f87028", 0.9);
  // the hearth
  scene.each(128, 4, 178, 58, (x, y) => {
    const reach = Math.hypot((x - 153) / 17, Math.min(0, y - 32) / 17);
    if (reach < 1) return rgb("2c1010");
    return reach < 1.35 && y > 6 ? rgb((x + y * 3) % 9 === 0 ? "281c20" : x < 150 ? "84686a" : "584448") : null;
  });
  for (let x = 138; x < 169; x++) {
    const tall = 14 + roll(x, 7, 5) * 10 - Math.abs(x - 153) * 0.4;
    for (let up = 0; up < tall; up++)
      scene.set(x, 56 - up, rgb(up < tall * 0.35 ? "fff4a8" : up < tall * 0.7 ? "ffb83c" : "f0602c"));
  }
  scene.land(() => 58, ["8c5c44", "2c1c1e", "20151a"], 6);
  // the anvil, with a blade on it
  scene.stamp(
    92,
    43,
    { l: "b8bccc", m: "70748a", d: "40445a", y: "fff4a8", o: "ff9c34" },
    `
    ......oooooooyyyyyyyyooo......
    lllllllllllllllllllllllllllll.
    .mmmmmmmmmmmmmmmmmmmmmmmmmmd..
    ...mmmmmmmmmmmmmmmmmmmmmdd....
    ......mmmmmmmmmmmmmmddd.......
    .........mmmmmmmmddd..........
    .........mmmmmmmmddd..........
    .........mmmmmmmmddd..........
    .......mmmmmmmmmmmddd.........
    .....lmmmmmmmmmmmmmmddd.......
    .....lmmmmmmmmmmmmmmddd.......
    ....lmmmmmmmmmmmmmmmmddd......
    ....ddddddddddddddddddddd.....`,
  );
  for (let i = 0; i < 40; i++)
    scene.set(108 + (chance(i, 5) - 0.5) * 50, 44 - chance(i, 6) ** 1.5 * 36, rgb(i % 2 ? "ffe070" : "ff8c34"));
}

function castle(scene: Landscape): void {
  scene.sky([0, "1c0e1c"], [24, "4c1428"], [48, "b43038"]);
  scene.stars(26, 30, "d0a0b0", 3);
  scene.glow(152, 24, 50, "f04c44", 0.7);
  scene.moon(152, 24, 19, ["9c2430", "d84840", "ff9c6c"]);
  scene.clouds(32, 5, "3c1424", "a03440", 9, 0.5);
  scene.mountain(134, 42, 72, 0.75, ["34141f", "1c0c14"], 5);
  const wall = ["4c1c30", "240f1c", "140911"] as const;
  scene.tower(122, 24, 8, 54, wall, 13);
  scene.tower(140, 30, 7, 54, wall, 10);
  scene.tower(112, 34, 7, 56, wall, 9);
  scene.tower(117, 38, 29, 58, wall);
  windows(
    scene,
    [
      [125, 30],
      [142, 36],
      [114, 40],
      [124, 44],
      [132, 44],
      [138, 46],
    ],
    "ffb050",
  );
  for (const [x, y] of [
    [146, 12],
    [160, 20],
    [166, 8],
    [104, 18],
  ] as const)
    scene.stamp(x, y, { k: "120810" }, "k.....k kk.k.kk .kkkkk. ...k...");
  scene.land((x) => 63 + roll(x, 30, 8) * 4, ["5c1c2c", "180a12", "10070c"], 6);
  for (let i = 0; i < 34; i++)
    scene.pine(Math.round(40 + chance(i, 4) * 150), 68, 6 + Math.round(chance(i, 5) * 8), ["3c1424", "0e060b"], i);
}

/** Where the bosses of the gatherers live: a grove, the sea and a mountain meet. */
function wilds(scene: Landscape): void {
  scene.sky([0, "245c6c"], [26, "64a898"], [46, "d8f0b8"]);
  scene.glow(140, 34, 54, "fffcd0", 0.7);
  scene.clouds(11, 4, "8cc4b8", "e8fce0", 6, 0.4);
  scene.mountain(170, 16, 62, 0.95, ["74a094", "4c7874"], 4, ["f0fff8", "a0c8bc", 11]);
  scene.mountain(122, 30, 62, 0.8, ["6c9c8c", "4c7c70"], 9);
  scene.water(50, "2c7c84", 0.25, "e0fff0", 5);
  for (const [x, tall] of [
    [128, 15],
    [140, 19],
    [152, 12],
  ] as const)
    for (let up = 0; up < tall; up++) {
      const sway = Math.sin(up / 4 + x) * 3.4 * (up / tall);
      const half = 2.6 * (1 - up / tall) + 0.5;
      for (let dx = -half; dx <= half; dx++) scene.set(x + sway + dx, 62 - up, rgb(dx < 0 ? "a45c9c" : "6c346c"));
    }
  scene.land((x) => 76 - Math.max(0, 112 - x) * 0.3 + roll(x, 30, 5) * 3, ["a4dc74", "44804c", "2e603c"], 6);
  scene.trunk(84, 22, 66, 10, ["9c7c50", "604a34", "3a2c24"], 4);
  for (const [x, y, radius] of [
    [72, 22, 12],
    [84, 14, 14],
    [97, 23, 11],
    [84, 26, 10],
  ] as const)
    scene.leaves(x, y, radius, ["a4d85c", "4c9448", "2c6440"], x);
  for (const x of [81, 86]) scene.set(x, 42, rgb("fff080"));
}

const scenes: Record<string, (scene: Landscape) => void> = {
  meadow,
  forest,
  dungeon,
  shadowlands,
  volcano,
  frostlands,
  abyssal,
  ruins,
  haunted: hollow,
  vael: city,
  forge,
  worldboss: castle,
  skillboss: wilds,
};

export const files: Record<string, () => Uint8Array> = Object.fromEntries(
  Object.entries(scenes).map(([name, paint]) => [`Places/${name}.png`, painted(WIDTH, HEIGHT, paint)]),
);
