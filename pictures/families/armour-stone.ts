/*
 * Builds the drawing functions for three stone armour sets and exports them under their picture
 * paths. The small helpers turn strings of coordinates into slabs, cracks, shards and faceted
 * plates, and the drawings stack these on a Pic of their own. What is added later covers what came
 * before, so roots and joins are drawn first and belts, cuffs and jewels towards the end. The
 * ramps are registered on loading, before a drawing can be called.
 */
import type { Drawings } from "../family";
/** Armour of stone: rough slabs of slate, carved and gilded jade, splinters of obsidian with fire in their cracks. */
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, poly, rect, tube } from "../shapes";
import { band, pairOfBoots, spikes } from "../templates/armour";
import { jewel, lozenge } from "../templates/jewels";

// Six colours from dark to light for each stone, matching the tones 0 to 5. Shapes refer to a ramp
// by its name, so a name changed here must change in the drawings too.
addRamps({
  slate: "171a2a 343c52 525e74 76869a a2b2be dae6e8",
  jade: "06261f 0e4d3a 1c7f58 46b47c 92e0a4 eafcd8",
  obsidian: "07050f 171228 2c2348 4a3c74 8474b4 e0d4ff",
  magma: "340a14 8c1c14 e04c14 ff9424 ffdc5c ffffd4",
});

/** Slabs laid on each other, each with a lit upper and a dark lower edge; "|" parts their outlines. */
const slabs = (p: Pic, material: string, outlines: string, mirror = true): Pic => {
  // The order of the outlines is the order of stacking. The helm lists its slabs from the bottom
  // up: the lowest starts at row 18 and the next reaches down to row 20, so the upper one overlaps
  // it by two rows.
  for (const outline of outlines.split("|"))
    p.add(mirror ? mir(poly(outline)) : poly(outline), material, { k: 0.6, lift: 0.06, line: 1 });
  return p;
};
/** Lines from point to point, two points each. */
const cracks = (p: Pic, points: string, material: string | null = null, tone = -2): Pic => {
  // Put exactly one space or comma between numbers. A second one would leave an empty entry, which
  // Number turns into 0, and all the points after it would shift.
  const n = points.split(/[ ,]/).map(Number);
  // Four numbers make one line, and the lines are not joined: "10,3 12,6 22,9 20,12" gives 10,3 to
  // 12,6 and 22,9 to 20,12. A path that goes on has to repeat its last point. If the list stops
  // short, the missing numbers count as 0. Calls without a material use a negative tone, calls
  // with one a tone of its ramp.
  for (let i = 0; i < n.length; i += 4) p.ln(n[i] ?? 0, n[i + 1] ?? 0, n[i + 2] ?? 0, n[i + 3] ?? 0, material, tone);
  return p;
};

const slate: Drawings = {
  helm: () => {
    const p = new Pic();
    slabs(
      p,
      "slate",
      "5,18 27,18 27.4,30 21,31.2 11,31.2 4.6,30|4,13 28,13 28,20 4,20|6,7 25,7 27.4,14 4.4,14|9,2.4 21,1.4 25,7.6 7,8.4",
      false,
    );
    // The eyes are pixels and are listed for both sides, columns 9 to 11 against 20 to 22. The
    // slab of the nose comes next and parts the dark slit, staying clear of both.
    p.add(poly("6.4,17 25.6,17 25,21 7,21"), "ink", { tone: 1, line: 1 }).px(
      "topaz",
      4,
      "9,18 10,18 11,18 9,19 10,19 20,18 21,18 22,18 21,19 22,19",
    );
    slabs(p, "slate", "14,15 18,15 18.4,25 13.6,25", false);
    cracks(p, "10,3 12,6 22,9 20,12 8,25 10,29 24,23 22,26");
    // The moss grows on one side, so it is not mirrored, and it goes last to lie over the slabs
    // and their cracks.
    return p.add(blob("5,7 9,2 13,1.2 14,4 11,6 9,10 6,10"), "moss", { k: 1, line: 1 });
  },
  chestplate: () => {
    const p = new Pic();
    slabs(p, "slate", "7,24 25,24 27,31 5,31|8.4,19 23.6,19 25,25 7,25|9,12 23,12 23,20 9,20", false);
    slabs(p, "slate", "8,4 15.8,5 15.8,14.6 7,13.6");
    p.add(ell(16, 3.6, 4.4, 3), "ink", { tone: 1, on: 1, line: 1 });
    cracks(p, "10,7 12,10 20,20 18,23 9,27 12,29 22,15 20,17");
    // The shoulders follow the cracks and so stay whole. The lower slab is listed first, for the
    // upper one to overlap it.
    slabs(p, "slate", "1.2,9 10,8.4 9,15.4 2,16|1,4 9,2 11.4,9.4 1.4,10.6");
    return p.add(blob("20,2.6 25,1.4 30,4 29.4,7 27,6 26,10 23.6,6.4 21.4,8"), "moss", { k: 1, line: 1 });
  },
  leggings: () => {
    const p = new Pic();
    slabs(p, "slate", "5.6,24 14.4,24 15,31 4.6,31|5,17 14.8,17 14.4,25 5.6,25|4.4,9 15.2,9 15,18 4.6,18");
    slabs(p, "slate", "3.4,3 28.6,3 28,10 20,10.6 16,13 12,10.6 4,10", false);
    p.add(rect(4, 2, 24, 3), "leather", { fn: band(2, [4, 3, 1], 12, 20), line: 1 });
    p.add(poly("13,1.2 19,1.2 19.4,7 16,8.6 12.6,7"), "slate", { bevel: 4, line: 1 });
    return cracks(p, "7,12 9,15 8,26 10,29 23,19 21,22 24,11 22,14");
  },
  boots: () => {
    const boot = new Pic();
    // The shaft is stacked from the bottom up, but the foot is listed last and covers the lower
    // end of the shaft. Mirroring is off because this is a single boot in profile.
    slabs(
      boot,
      "slate",
      "12,13 22,13 22,25 12,25|11.6,8 22.4,8 22,16 12,16|10.4,4 23.2,4 22.4,10 11,10|1.4,24 8,21 22.8,21 23,31.2 1.2,31.2",
      false,
    );
    cracks(boot, "6,24 8,28 13,24 15,29 15,6 17,9");
    return pairOfBoots(boot);
  },
  gloves: () => {
    const p = new Pic();
    // a fist of blocks
    slabs(p, "slate", "7,20 24,20 26,31 5,31", false);
    slabs(p, "slate", "4.4,9 26,8 27,20 23,23 8,23 4.4,19", false);
    // Four finger blocks side by side, then the thumb, which is last because it lies across the
    // palm.
    slabs(
      p,
      "slate",
      "4,5 9,4 9.6,13 4,13.6|9,3 14.6,2.4 15,13 9.4,13|14.6,2.4 20,3 20.4,13 15,13|20,4 25.6,5 26,13 20.4,13|20,13.4 29,11 29.6,16 22,19.4 18,18",
      false,
    );
    return cracks(p, "10,16 13,19 9,24 12,28 20,25 18,28 11,5 12,8");
  },
};

/**
 * Seven rows of eight cells, parted by spaces. G is the one letter with an entry in the key that
 * carve passes, gold in tone 4. Keep the rows equally long when changing the pattern.
 */
const swirl = "..GGGG.. .G....G. G..GG..G G.G..G.G G.GG.G.G .G...G.. ..GGG...";
const carve = (p: Pic, x: number, y: number): Pic => p.map(x, y, { G: "gold 4" }, swirl);

const jade: Drawings = {
  helm: () => {
    const p = new Pic();
    // The points of the crown start at rows 8 and 10, inside the gold band from 8 to 12.6 that is
    // added later and hides their roots. The middle one stands on the axis and is its own mirror
    // image, so it is drawn without mirroring.
    spikes(p, "gold", "8,10,3,2,6 12,8,10,.9,5.6");
    spikes(p, "gold", "16,8,16,.8,6.4", { mirror: false });
    p.add(mir(ell(4.4, 18, 3, 4)), "gold", { bevel: 3, line: 1 }).add(mir(ell(4.4, 23.4, 1.8)), "jade", { line: 1 });
    p.add(poly("7,8 25,8 27,14 26,24 21,31.2 11,31.2 6,24 5,14"), "jade", { k: 0.7, line: 1, lift: 0.06 });
    p.add(poly("5,8 27,8 27.4,12.6 4.6,12.6"), "gold", { fn: band(8, [5, 4, 3, 2, 1], 11, 21), line: 1 });
    // the face of an old king
    p.add(mir(poly("7.6,15 14,16.6 14.4,19.4 11,20.4 8,18.6")), "gold", { bevel: 3, line: 1 });
    p.add(mir(poly("9,17 13,17.6 12.6,19 10,18.8")), "ink", { tone: 1, sh: 0 });
    p.add(poly("14.6,14 17.4,14 18.6,23 13.4,23"), "jade", { fn: (x) => (x < 16 ? 5 : 2), line: 1 });
    p.add(poly("11,25 14,24.4 18,24.4 21,25 19,27.6 13,27.6"), "gold", { bevel: 3, line: 1 }).ln(
      12,
      26,
      19,
      26,
      "ink",
      1,
    );
    p.add(mir(tube("8,22,1.4 9.6,23.4,1.4 9,25.4,1.4")), "gold", { tone: 4, sh: 0 });
    // The centre is given twice, in the outline and again to jewel. Both must change together; the
    // same holds for the other jewels.
    return jewel(p, lozenge(16, 9.6, 3, 3.6), 16, 9.6, "ruby");
  },
  chestplate: () => {
    const p = new Pic();
    // Folds in the skirt: columns that divide by 4 are dark, the others lighter on the left.
    // Columns 12, 13, 16 and 17 get the tones 1, 4, 1 and 3.
    p.add(poly("10,20 22,20 26,29 16,31.2 6,29"), "jade", { fn: (x) => (x % 4 === 0 ? 1 : x < 15 ? 4 : 3) }).add(
      poly("6,28 16,30 26,28 26.4,31.2 5.6,31.2"),
      "gold",
      { fn: (x) => (x < 13 ? 4 : 2), on: 1 },
    );
    p.add(poly("8,3 24,3 26,9 24,17 21,21 11,21 8,17 6,9"), "jade", { k: 0.7, line: 1, lift: 0.08 });
    p.add(ell(16, 3, 8.6, 6.6), "gold", { bevel: 3, on: 1, line: 1 }).add(ell(16, 2.6, 4.6, 3.6), "ink", {
      tone: 1,
      on: 1,
      line: 1,
    });
    // The rubies are listed for both sides: 9.8 and 22.2 add up to 32, as do 12.6 and 19.4.
    for (const [x, y] of [
      [9.8, 6.4],
      [12.6, 8],
      [19.4, 8],
      [22.2, 6.4],
    ] as const)
      p.add(ell(x, y, 1.2), "ruby", { tone: 4, sh: 0 });
    p.add(ell(16, 14.4, 5), "gold", { bevel: 3, line: 1 }).add(ell(16, 14.4, 3.4), "jade", { k: 1, line: 1 });
    // The same outline twice, first in gold and then a little smaller in jade, which leaves the
    // gold as a rim.
    p.add(mir(blob("1,9 4,4.4 9,4 11,8.4 8.6,13.6 3,14.6")), "gold", { bevel: 3, line: 1 }).add(
      mir(blob("2,9 4.6,5.6 8.4,5.2 9.8,8.4 8,12 3.6,13")),
      "jade",
      { k: 1, lift: 0.04 },
    );
    p.add(mir(tube("4,10,1.6 5,7.4,1.6 7.6,8,1.6 7,10.4,1.4")), "gold", { tone: 4, sh: 0 });
    return p.add(rect(9, 20, 14, 2.6), "gold", { fn: band(20, [5, 3, 2], 13, 19), line: 1 });
  },
  leggings: () => {
    const p = new Pic();
    p.add(mir(poly("5.4,6 16,6 16,10 14.4,13 14.2,30.6 6,30.6 5,18")), "jade", { k: 0.8, lift: 0.06 });
    // The bands are mirrored but their tones go by the real column, so the left leg is lit and the
    // right one is a step darker.
    p.add(mir(rect(5, 26, 9.4, 1.8)), "gold", { fn: (x) => (x < 16 ? 4 : 3), line: 1 }).add(
      mir(rect(5, 29.4, 9.4, 1.8)),
      "gold",
      { fn: (x) => (x < 16 ? 4 : 3), line: 1 },
    );
    p.add(mir(ell(9.8, 20, 4.2, 4)), "gold", { bevel: 3, line: 1 }).add(mir(ell(10, 20, 2.8, 2.4)), "jade", {
      k: 1,
      line: 1,
    });
    p.add(poly("10,5 22,5 21,13 16,17.4 11,13"), "gold", { bevel: 4, line: 1 }).add(
      poly("11.4,5 20.6,5 19.6,12.4 16,15.6 12.4,12.4"),
      "jade",
      { fn: (x) => (x < 16 ? 4 : 3) },
    );
    p.ln(16, 8, 16, 13, "gold", 4);
    p.add(poly("4,2 28,2 28,6.6 4,6.6"), "gold", { fn: band(2, [5, 4, 3, 2, 1], 12, 20), line: 1 });
    return jewel(p, lozenge(16, 4.4, 4, 3.4), 16, 4.4, "ruby");
  },
  boots: () => {
    const boot = new Pic()
      .add(blob("1.4,24 4,21.4 6.6,22.6 12,19 21.6,18 23,25 22.6,30 4,30 1.6,27.4"), "jade", { k: 0.85, lift: 0.06 })
      .add(poly("11,6 22.4,6 21.6,21 12,21"), "jade", { k: 0.85, line: 1, lift: 0.06 })
      .add(poly("2.4,28.6 23,28.6 23,31.2 3.4,31.2"), "gold", { fn: band(28, [4, 3, 2], 10, 18), line: 1 })
      .add(poly("10,3.4 23.6,3.4 23,8 10.6,8"), "gold", { fn: band(3, [5, 4, 3, 2, 1], 14, 20), line: 1 })
      .add(poly("11.6,18 22,18 22.4,20.6 11.4,20.6"), "gold", { fn: band(18, [5, 3, 2], 14, 20), line: 1 });
    // The swirl and the ruby go on while there is a single boot, before pairOfBoots makes the
    // pair.
    carve(boot, 13, 10);
    return pairOfBoots(jewel(boot, ell(7, 24.6, 2.4), 7, 24.6, "ruby"));
  },
  gloves: () => {
    const p = new Pic();
    for (const path of [
      "9,16,5 8,7,4.2",
      "13.4,15,5 13,4,4.2",
      "18,15,5 18.4,4.4,4.2",
      "22,17,5 23,8,4.2",
      "22,21,5 28,16,4",
    ])
      p.add(tube(path, false), "jade", { k: 0.9, line: 1, lift: 0.06 });
    // This hand is centred on 15.6 and not on 16, hence the second argument of mir; the disc and
    // the ruby below use the same x. The rings come before the palm and after the fingers they sit
    // on.
    p.add(mir(rect(6, 8.4, 4.4, 1.6), 15.6), "gold", { tone: 4, on: 1 }).add(rect(11, 6.4, 10, 1.6), "gold", {
      tone: 4,
      on: 1,
    });
    p.add(blob("7,14 16,12.4 24,14.6 24,20 21,24 10,24 7,20"), "jade", { k: 0.7, lift: 0.08 });
    p.add(ell(15.6, 17.4, 4), "gold", { bevel: 3, line: 1 });
    p.add(poly("9,22 22,22 25,31.2 6,31.2"), "jade", { k: 0.8, line: 1, lift: 0.05 });
    p.add(rect(8, 21.6, 15, 2.4), "gold", { fn: band(21, [5, 4, 2], 13, 19), line: 1 }).add(
      rect(5.6, 28.6, 20, 2.8),
      "gold",
      { fn: band(28, [5, 4, 2], 13, 19), on: 1, line: 1 },
    );
    return jewel(p, ell(15.6, 17.4, 2.6), 15.6, 17.4, "ruby");
  },
};

/**
 * Shards are mirrored unless told otherwise. Pass false for one that stands on the axis or for a
 * list that already holds both sides.
 */
const glass = (p: Pic, list: string, mirror = true): Pic => spikes(p, "obsidian", list, { mirror, tones: [5, 2] });
/**
 * Glowing cracks, with the same list of separate lines as cracks but in a fixed tone of magma. The
 * helm asks for 3 to get a dimmer glow than the usual 4.
 */
const fire = (p: Pic, lines: string, tone = 4): Pic => cracks(p, lines, "magma", tone);
/** A faceted plate: its left half catches the light. */
const facets = (p: Pic, outline: string, mirror = false): Pic =>
  p.add(mirror ? mir(poly(outline)) : poly(outline), "obsidian", {
    // The first test that holds decides: thin steep glints, then the light upper left corner, then
    // slanting stripes of 3 and 2. Pixel 20, 12 gives 52 % 13 = 0 and tone 5; 10, 10 gets 4; 21,
    // 14 gives 67 % 11 = 1 and tone 3; 20, 20 gives 5 and tone 2. The 60 keeps the last remainder
    // from going negative where y exceeds x, which would always count as below 5.
    fn: (x, y) => ((x * 2 + y) % 13 < 2 ? 5 : x + y < 26 ? 4 : (x - y + 60) % 11 < 5 ? 3 : 2),
    line: 1,
  });

const obsidian: Drawings = {
  helm: () => {
    const p = new Pic();
    glass(p, "7,17,.9,9,7 9,13,3.4,1.4,7 13,10,10.4,.9,6");
    glass(p, "16,10,16,.8,7", false);
    facets(p, "16,6 23,9 26,16 23,26 16,31.4 9,26 6,16 9,9");
    p.add(mir(poly("7.6,15 14.8,19.4 13.4,22.6 9,20.4")), "magma", { fn: (_, y) => (y < 19 ? 4 : 5), line: 2 });
    glass(p, "16,12,16,25,5", false);
    return fire(p, "11,25 13,28 20,25 18,28 10,10 12,13", 3);
  },
  chestplate: () => {
    const p = new Pic();
    // The shards of the skirt start at row 21, and the plate added next reaches down to 25 at its
    // middle and covers the upper ends there.
    glass(p, "9,21,5,31,6 13,21,11,31.2,6");
    glass(p, "16,21,16,31.4,6", false);
    facets(p, "8,3 24,3 26,10 23,18 21,23 16,25 11,23 9,18 6,10");
    p.add(ell(16, 2.8, 4.6, 3.8), "ink", { tone: 1, on: 1, line: 1 });
    // All the cracks touch 14, 13 or 17, 16. Both points lie under the lozenge that follows, so
    // the fire seems to run out from it.
    fire(p, "16,9 14,13 14,13 17,16 17,16 15,21 14,13 10,11 17,16 21,14", 4);
    p.add(lozenge(16, 14, 3, 4), "magma", { fn: (x) => (x < 16 ? 5 : 4), line: 2 });
    return glass(p, "8,12,.9,15,6 7,11,.9,7,6.4 8,9,2.4,.9,6.4 10,8,8.4,.8,5");
  },
  leggings: () => {
    const p = new Pic();
    // Just the outline is mirrored. The facets go by the real pixel, so the two legs do not glint
    // alike.
    facets(p, "5,6 15.6,6 15,13 13.8,20 14.2,31 6,31 4.6,19", true);
    fire(p, "8,23 10,27 10,27 8,30 23,23 21,27 21,27 23,30");
    glass(p, "8,20,1,16,5 10,22,10,11,6 12.6,21,15,15,3.4");
    glass(p, "6,5,2,14,6 10,5,8.4,13,5.4");
    facets(p, "4,2 28,2 28,6 16,10.4 4,6");
    return p.add(lozenge(16, 5, 3.4, 3.6), "magma", { fn: (x) => (x < 16 ? 5 : 4), line: 2 });
  },
  boots: () => {
    const boot = new Pic();
    facets(boot, "1.2,31 3,26 9,22 12.4,17 12,7 22,7 21.6,18 23,31");
    // One crack runs from 14, 11 down to 16, 29, with the inner points written twice to join its
    // lines. The last pair branches off at 14, 20 towards the toe.
    fire(boot, "14,11 16,15 16,15 14,20 14,20 17,25 17,25 16,29 14,20 9,24");
    glass(boot, "6,27,1.4,19,5 10,24,6.4,14.6,5 13,9,9,2,5 17,9,17,.9,5.4 21,9,25,3,5", false);
    return pairOfBoots(boot);
  },
  gloves: () => {
    const p = new Pic();
    // The claws go before the fingers, whose tips then cover the roots. Each starts close to the
    // end of its finger, such as 12.4, 5.6 against 12.4, 6.
    glass(p, "7.4,9,4.4,2,4.4 12.4,5.6,12,.8,4.4 18,5.6,18.6,.8,4.4 23,8.6,26.4,2,4.4 27,15,31,9,4.4", false);
    for (const path of [
      "12,17,5 7.6,9,4.4",
      "14,15,5 12.4,6,4.4",
      "18,15,5 18,6,4.4",
      "20,17,5 23,9,4.4",
      "20,21,5 27,15.4,4.4",
    ])
      p.add(tube(path, false), "obsidian", { k: 0.9, line: 1, lift: 0.1 });
    facets(p, "9,14 16,12 23,14.4 23.4,20 20,25 12,25 8.6,20");
    fire(p, "11,15 14,18 21,15 18,18 15,21 16,24");
    // The shards on the wrist start at columns 11 and 21, within the cuff that comes next and
    // hides their roots.
    glass(p, "11,30,1.4,27,6 11,27,2.6,19,6 21,30,30.6,27,6 21,27,29.4,19,6", false);
    facets(p, "11,23 21,23 24,31.2 8,31.2");
    return p.add(lozenge(16, 18.4, 2.8, 3.6), "magma", { fn: (x) => (x < 16 ? 5 : 4), line: 2 });
  },
};

export const pictures: Drawings = {};
// Fifteen entries with keys such as SWB/slate_helm.png, made from the names of the constants and
// their members. Renaming either changes the path under which the picture is found.
for (const [set, pieces] of Object.entries({ slate, jade, obsidian })) {
  for (const [piece, draw] of Object.entries(pieces)) pictures[`SWB/${set}_${piece}.png`] = draw;
}
