/*
 * Paints armour in living wood. A table gives three trees a ramp and a set of detail functions,
 * and shared builders turn these into chestplates, leggings, boots and gloves. A builder starts a
 * fresh Pic, lays down the body shapes, then hands the Pic to the tree's detail functions, which
 * paint on it in place. Helms use no builder and return a finished Pic themselves. The loop at the
 * end stores functions under file names, so loading the module registers the ramps but paints
 * nothing.
 */
import type { Drawings } from "../family";
/** Armour of living wood: a sapling's bark with fresh shoots, heartwood that glows with amber, an ancient tree with antlers. */
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, or, poly, rect, type Shape, tube } from "../shapes";
import { band, type Detail, gem, pairOfBoots, spikes } from "../templates/armour";
import { drop, jewel } from "../templates/jewels";

// Six colours per name, from dark to light; the tones used below run from 0 to 5. Drawing calls
// pass these names as the material, so renaming a ramp means renaming it in the trees table and
// the details too.
addRamps({
  greenwood: "26261a 55532c 86803c b8ab58 dfd38a fbf6cc",
  redwood: "2c0d18 601e26 9a3c2e c9663c eb9d5c ffdc9e",
  greywood: "11181f 283640 455858 6b7f74 9aae90 d6e4c0",
  sprout: "123418 23682c 46a03a 82d048 c0f06c f2ffc0",
  amber: "4a160c 9c3c0c dc7c14 ffb62e ffe47a ffffd8",
  rune: "08343e 0f7080 24b8b4 6cf0d4 c4fff0 ffffff",
});

/** Long grooves that follow the grain. */
const bark =
  (wood: string, shift = 0) =>
  (x: number, y: number) => {
    // Adding 40 keeps the left side of % from going negative without moving the pattern, since 40
    // is a multiple of 4. At x = 0, y = 11 the sine term rounds to -1, and 39 % 4 gives 3. The
    // tests for 0 and 1 are exact, so x must be a whole number. The tone stays within the ramp: a
    // left highlight reaches 4 + 1 = 5, and a greywood groove right of x = 20 falls to 2 - 1 - 1 =
    // 0.
    const groove = (x + shift + Math.round(Math.sin(y * 0.45) * 0.9) + 40) % 4;
    return (
      (groove === 0 ? 2 : groove === 1 ? 4 : 3) -
      (x > 20 ? 1 : 0) +
      (x < 10 && groove === 1 ? 1 : 0) -
      (wood === "greywood" && groove === 0 ? 1 : 0)
    );
  };

interface Tree {
  wood: string;
  /** What glows or grows on it. */
  life: string;
  /**
   * Takes no Pic, because a helm starts its own picture. It is stored directly as a drawing,
   * detached from this object, so it must not rely on this.
   */
  helm: () => Pic;
  /**
   * Runs last on the chestplate, after the chest detail and the branch across the waist, so it can
   * overlap both. The builders ignore what a detail returns; the painting on the Pic is what
   * counts.
   */
  shoulders: Detail;
  chest: Detail;
  hips: Detail;
  boots: Detail;
  gloves: Detail;
}

const leaves = (p: Pic, list: string, mirror = true) => spikes(p, "sprout", list, { mirror, tones: [4, 3] });
const branch = (p: Pic, wood: string, path: string, mirror = true): Pic => {
  const shape: Shape = tube(path);
  return p.add(mirror ? mir(shape) : shape, wood, { k: 0.9, line: 1, lift: 0.05 });
};
/**
 * The stalk goes first so the cap can cover its top. The cap is an ellipse cut off just under y,
 * leaving a dome. For x = 22, y = 7, r = 3 the cap keeps what lies above 7.6, and flooring 20.5
 * and 5.8 puts the white spot on the whole pixel 20, 5.
 */
const mushroom = (p: Pic, x: number, y: number, r: number): Pic =>
  p
    .add(rect(x - 1, y, 2, r + 1), "bone", { tone: 4, line: 1 })
    .add((u, v) => v < y + 0.6 && ell(x, y + 0.4, r, r)(u, v), "red", { k: 1, line: 1, lift: 0.05 })
    .px("white", 5, [[Math.floor(x - r * 0.5), Math.floor(y - r * 0.4)]]);

const trees: Record<string, Tree> = {
  sapling: {
    wood: "greenwood",
    life: "sprout",
    // the cap of an acorn with a shoot on top
    helm: () => {
      const p = new Pic();
      p.add(tube("16,8,2.4 16.6,5,2 16,2,1.6"), "greenwood", {});
      leaves(p, "16,6,8,1.6,5 16,6,24.6,2.4,5", false);
      p.add(mir(poly("6,17 12,17 12.4,24 10,29 7,25")), "greenwood", { fn: bark("greenwood") }).add(
        rect(11.6, 17, 8.8, 8),
        "ink",
        { tone: 1, sh: 0 },
      );
      // The dome is cut flat at y = 18, an edge the brim then hides. Two sets of diagonals make
      // the scales: at 10, 10 the sum 20 divides by 4, so the tone is 2, plus 1 for the upper
      // left. At 15, 6 neither diagonal hits and the tone is 3 + 1 = 4.
      p.add((x, y) => ell(16, 17.4, 13, 10.4)(x, y) && y < 18, "wood", {
        fn: (x, y) =>
          ((x + y) % 4 === 0 || (x - y + 40) % 4 === 0 ? 2 : 3) + (x + y < 24 ? 1 : 0) - (x - y > 12 ? 1 : 0),
        line: 1,
      });
      return p.add(poly("2.6,16 29.4,16 29,19.4 3,19.4"), "wood", { fn: band(16, [5, 4, 2], 12, 21), line: 1 });
    },
    shoulders: (p) => leaves(p, "9,12,1,14,6 8,9,.9,7,6 10,7,4.4,1.6,6"),
    chest: (p) => {
      p.add(tube("16,17,1.8 16,11,1.6", false), "sprout", { tone: 2, line: 1 });
      leaves(p, "16,13,11,8,4.4 16,13,21.4,8.4,4.4", false);
    },
    hips: (p) => leaves(p, "9,5,3,11,6 13,5,10.6,13,6 16,5,16,14,0"),
    boots: (p) => leaves(p, "17,8,10,2,5.4 18,8,18,.9,5 19,8,25,3,5", false),
    gloves: (p) => {
      branch(p, "sprout", "10,28,2 14,24.6,2 20,24,2 22,21,1.6", false);
      leaves(p, "20,24,26,20,4.4 12,26,5,23,4.4 17.6,3.6,21.6,.8,3.4", false);
    },
  },
  heartwood: {
    wood: "redwood",
    life: "amber",
    helm: () => {
      const p = new Pic();
      spikes(p, "redwood", "8,14,2,6,6 11,10,7,.9,6");
      spikes(p, "redwood", "16,8,16,.8,7", { mirror: false });
      p.add(blob("16,5 23,7 26,13 25,21 22,27 16,31.4 10,27 7,21 6,13 9,7"), "redwood", {
        fn: bark("redwood"),
        line: 1,
      });
      p.add(mir(poly("8.4,15 14.6,18.4 13.4,22 9.4,20")), "ink", { tone: 1, line: 1 }).add(
        mir(poly("10,17 13.6,19 12.6,20.8 10.4,19.8")),
        "amber",
        { tone: 4, sh: 0 },
      );
      p.add(poly("14.6,16 17.4,16 18,24 14,24"), "redwood", { fn: (x) => (x < 16 ? 5 : 2), line: 1 });
      p.ln(12, 27, 19, 27, "ink", 1).ln(13, 28, 18, 28, "amber", 3);
      return jewel(p, drop(16, 10.6, 3.2, 4.6), 16, 11, "amber");
    },
    shoulders: (p) => {
      spikes(p, "redwood", "7,8,5,.9,5 4,10,.9,4,5");
      p.add(mir(blob("1.4,11 4,7 9,6 11,10 8.6,14.6 3,15")), "redwood", { k: 1, line: 1, lift: 0.05 });
      p.add(mir(ell(6.4, 10.8, 2)), "amber", { line: 2, lift: 0.1 });
    },
    chest: (p) => {
      p.ln(10, 8, 14, 11, "amber", 3)
        .ln(21, 8, 18, 11, "amber", 3)
        .ln(11, 17, 14, 14, "amber", 3)
        .ln(20, 17, 18, 14, "amber", 3);
      jewel(p, ell(16, 12.4, 4), 16, 12.4, "amber");
    },
    hips: (p) => {
      spikes(p, "redwood", "5,5,1.6,12,6 9,6,7.6,14,6");
      p.add(mir(poly("9.4,15.6 11.4,18 9.4,21.6 7.4,18")), "amber", { bevel: 4, line: 2 });
      jewel(p, ell(16, 5, 3.4), 16, 5, "amber");
    },
    boots: (p) => {
      p.ln(14, 11, 16, 15, "amber", 4).ln(16, 15, 14, 20, "amber", 4).ln(16, 15, 19, 18, "amber", 3);
      spikes(p, "redwood", "12,8,9,2.6,5 17,7,17,.9,5 21,8,25,3,5", { mirror: false });
    },
    gloves: (p) => {
      spikes(p, "redwood", "10,28,2.6,24,6 20,28,28.4,24,6", { mirror: false });
      jewel(p, ell(16, 18, 3.6), 16, 18, "amber");
      p.px("amber", 5, "8,9 12,6 17,5 22,8 26,15");
    },
  },
  elderwood: {
    wood: "greywood",
    life: "rune",
    helm: () => {
      const p = new Pic();
      branch(p, "greywood", "10,12,5 5,9,4 2.6,3,2").add(mir(tube("5,9,3 1.6,10,1.6")), "greywood", { lift: 0.05 });
      branch(p, "greywood", "11,9,4.4 9.4,4.6,3.4 11,1.4,1.6");
      leaves(p, "4,5,7.4,1,3.6");
      p.add(
        blob("16,5.4 22,7 25.4,13 25,20 27,28 22,26.4 20,31.4 16,28 12,31.4 10,26.4 5,28 7,20 6.6,13 10,7"),
        "greywood",
        { fn: bark("greywood"), line: 1 },
      );
      p.add(mir(blob("8.6,15 13.4,15.6 14.4,19 11.4,21 8.6,19")), "ink", { tone: 1, line: 1 }).add(
        mir(ell(11.8, 18, 1.7)),
        "rune",
        { tone: 4, sh: 0 },
      );
      p.add(blob("13,22.4 19,22.4 18,26.6 14,26.6"), "ink", { tone: 1, sh: 0 });
      p.add(blob("7,12 9,7 14,5 18,6 23,7 25,12 21,10.4 19,13 16,10.6 13,13.4 11,10.4"), "moss", { k: 1, lift: 0.04 });
      return mushroom(p, 22, 7, 3);
    },
    shoulders: (p) => {
      branch(p, "greywood", "8,10,5 4,6,4 3.4,1.4,1.8").add(mir(tube("5,7,2.6 1.2,6.6,1.4")), "greywood", {
        lift: 0.1,
      });
      p.add(mir(blob("1,11 4,7.4 9.4,7 11.4,11 9.6,13 8.4,17 6,13.4 4,17 2.6,14")), "moss", {
        k: 1,
        line: 1,
        lift: 0.04,
      });
      mushroom(p, 8, 7, 2.8);
    },
    // Blanks split the text into rows, and each letter looks up a ramp and tone in the legend.
    // Eight rows of eight from 12, 8 fill x 12 to 19 and y 8 to 15.
    chest: (p) =>
      p.map(
        12,
        8,
        { r: "rune 5", R: "rune 4" },
        "...rr... ..r..r.. .R....R. R..rr..R .R.rr.R. ..R..R.. ...RR... ...RR...",
      ),
    hips: (p) => {
      p.add(mir(blob("3,5 9,3 16,4 16,9 13,8 11,13 8.4,9 5.6,14 3,10")), "moss", { k: 0.9, line: 1, lift: 0.04 });
      p.add(mir(or(rect(9, 16, 1, 6), rect(7, 18, 5, 1))), "rune", { tone: 4, sh: 0 });
      gem(p, 16, 5, 2.6, "rune");
    },
    boots: (p) => {
      p.add(blob("9,7 12,3.4 20,3 24,7 22,12 19.6,9.4 17,14 14,10 11,12.4"), "moss", { k: 0.9, line: 1, lift: 0.04 });
      mushroom(p, 9, 20, 3.4);
      p.map(15, 16, { r: "rune 5" }, ".r. r.r .r.");
    },
    gloves: (p) => {
      p.add(blob("8,25 12,22 20,22 24,25 22,29 19,27 16,31 13,27 10,30"), "moss", { k: 0.9, line: 1, lift: 0.04 });
      p.map(13, 14, { r: "rune 5", R: "rune 4" }, "..rr.. .r..r. r.rr.r .R..R. ..RR..");
      mushroom(p, 23, 25, 3);
    },
  },
};

/**
 * Paints from back to front: roots, torso, neck opening, chest detail, belt branch, shoulders. The
 * roots must precede the torso, whose lower part covers their upper ends.
 */
function chestplate(tree: Tree): Pic {
  const p = new Pic();
  const grain = bark(tree.wood);
  // roots hang where a skirt would be
  for (const path of ["10,21,6 8,26,4 5,30.4,2", "14,21,5 13,27,4 11.4,31,2"])
    p.add(mir(tube(path)), tree.wood, { k: 0.9, line: 1, lift: -0.04 });
  p.add(poly("8,3 24,3 26.4,9 24.4,15 22,19 23.4,24 16,26 8.6,24 10,19 7.6,15 5.6,9"), tree.wood, {
    fn: grain,
    line: 1,
  });
  p.add(blob("12,2.4 20,2.4 19.4,5.4 16,6.8 12.6,5.4"), "ink", { tone: 1, line: 1, on: 1 });
  tree.chest(p);
  // The elderwood, whose life is rune, gets moss here; the other trees use their own wood. The
  // path crosses the whole width, so it is not mirrored.
  branch(p, tree.life === "rune" ? "moss" : tree.wood, "8,20,2.4 13,22,2.6 19,20.6,2.6 24,22.4,2", false);
  tree.shoulders(p);
  return p;
}

function leggings(tree: Tree): Pic {
  const p = new Pic();
  // The shift of 1 moves the grooves one pixel left of the chestplate's: without wobble they fall
  // on x = 3, 7, 11 instead of 0, 4, 8.
  const grain = bark(tree.wood, 1);
  p.add(
    mir(poly("5,5 16,5 16,11 14,14 13.4,20 13.6,26 15,31 11.6,29.4 9.6,31.2 7.4,29.4 2.4,31 5,26 5,19 4,11")),
    tree.wood,
    { fn: grain },
  );
  p.ln(16, 9, 16, 15, null, -2);
  p.add(mir(poly("4.4,16 9.4,14 14,16 13,20 9.4,24 5.6,20")), tree.wood, { bevel: 3, line: 1 });
  p.add(poly("4.4,2 27.6,2 27.8,6.4 4.2,6.4"), tree.wood, { fn: band(2, [5, 4, 3, 2], 12, 20), line: 1 });
  tree.hips(p);
  return p;
}

function rootBoots(tree: Tree): Pic {
  const boot = new Pic();
  boot.add(poly("10.4,5 22.4,5 21.4,14 22.6,30 5,30 3.4,27 8,22.4 11.6,17"), tree.wood, { fn: bark(tree.wood, 2) });
  for (const path of [
    "13,21,5 7,23.6,4.4 2.6,27,3.4 1.6,30,1.8",
    "14,25,5 9,27,4.4 6,30.4,2.4",
    "19,25,4.4 15,28,4 13,31,2",
  ])
    boot.add(tube(path), tree.wood, { k: 0.9, line: 1, lift: 0.06 });
  boot.add(ell(16.4, 5.6, 6, 2.4), "ink", { tone: 1, line: 1 });
  tree.boots(boot);
  return pairOfBoots(boot);
}

function twigGloves(tree: Tree): Pic {
  const p = new Pic();
  // Fingers come first: their lower ends lie at y 15 to 20, where the palm, painted next from y =
  // 14 down, covers them.
  for (const path of [
    "12.4,16,4.4 9.6,12,3.6 7,9,3.4 7.6,5,1.8",
    "14.4,15,4.4 12,9,3.6 13,3,1.8",
    "17.6,15,4.4 18.6,9,3.6 17,2.4,1.8",
    "19.6,16,4.4 22,11,3.6 24.6,6,1.8",
    "20,20,4.6 25,17,3.6 28.4,11,1.8",
  ]) {
    p.add(tube(path), tree.wood, { k: 0.9, line: 1, lift: 0.06 });
  }
  p.add(poly("10.4,14 21.4,14 22,20 20,23 22.8,31 9,31 12,23 9.8,20"), tree.wood, { fn: bark(tree.wood, 1) });
  p.add(tube("9.4,23.6,2.6 16,25,2.6 22.6,23.6,2.6"), tree.wood, { k: 1, line: 1, lift: 0.1 });
  tree.gloves(p);
  return p;
}

export const pictures: Drawings = {};
// The loop variables are fresh on each pass, so a stored function keeps its own tree. For sapling
// the first key is SWB/sapling_helm.png.
for (const [name, tree] of Object.entries(trees)) {
  pictures[`SWB/${name}_helm.png`] = tree.helm;
  pictures[`SWB/${name}_chestplate.png`] = () => chestplate(tree);
  pictures[`SWB/${name}_leggings.png`] = () => leggings(tree);
  pictures[`SWB/${name}_boots.png`] = () => rootBoots(tree);
  pictures[`SWB/${name}_gloves.png`] = () => twigGloves(tree);
}
