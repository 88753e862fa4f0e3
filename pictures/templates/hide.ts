/*
 * Builds pictures of soft armour and clothing, each on a fresh Pic from one set of options. Shapes
 * are laid from back to front, so the order of the calls decides what covers what. The scale
 * pattern is a tint on hide that is already painted: it follows the main hide shapes and comes
 * before the linings and fittings that lie over it. Each builder ends in the same closing step,
 * which lets the caller paint over the finished piece.
 */
import { Pic } from "../painter";
import { blob, ell, mir, poly, rect, scale, tube } from "../shapes";
import { band, type Detail, gem, spikes } from "./armour";

/** Marks a hide with rows of overlapping scales. */
export function scales(p: Pic, material: string): Pic {
  // Gives the column (0 to 3) and row (0 to 2) inside one scale. Every other band of three rows is
  // shifted by two columns, so the scales interlock: pixel 3,3 lies in band 1 and gets column (3 +
  // 2) % 4 = 1, row 0. The grid is fixed to the picture, not to a shape, so it runs on unbroken
  // across neighbouring parts.
  const cell = (x: number, y: number) =>
    [(Math.floor(x) + (Math.floor(y / 3) % 2) * 2) % 4, Math.floor(y) % 3] as const;
  // The dark lower edge leaves column 0 open, which separates a scale from the next. The test has
  // no bounds of its own; only the material ties it to the hide.
  p.tint((x, y) => cell(x, y)[1] === 2 && cell(x, y)[0] !== 0, -1, { mat: material });
  return p.tint((x, y) => cell(x, y)[1] === 0 && cell(x, y)[0] === 1, 1, { mat: material });
}

/**
 * What the caller chooses for a piece; the names of materials are passed on to the painter.
 */
export interface HideOptions {
  hide: string;
  /** The softer inner side: belly scales, lining, cuffs. */
  lining: string;
  /** Claws, laces and buckles. */
  claw: string;
  /**
   * Adds the scale pattern and switches trims, such as a leather belt for a brown one. The hood is
   * scaled without asking for it.
   */
  scaled?: boolean;
  /** Horns, fins and other growths; drawn behind the piece. */
  back?: Detail;
  /**
   * Runs last, so it can cover everything, buckles and clasp included.
   */
  extra?: Detail;
}

const finish = (p: Pic, o: HideOptions): Pic => {
  o.extra?.(p);
  return p;
};

/** A scaled cowl with a stitched rim and a peak like a dragon's brow; a clasp holds its collar. */
export function dragonHood(o: HideOptions, clasp: string): Pic {
  const p = new Pic();
  // Runs on the empty picture, so that every later shape overlaps the growths.
  o.back?.(p);
  p.add(poly("8,21 24,21 30,27.5 27,31 5,31 2,27.5"), o.hide, { k: 0.8, lift: 0.05 });
  p.add(blob("16,3 23,5.5 26.4,12 26,20 23.5,27 16,29 8.5,27 6,20 5.6,12 9,5.5"), o.hide, {
    k: 0.8,
    line: 1,
    lift: 0.05,
  });
  scales(p, o.hide);
  const opening = blob("16,10.5 21.5,13 22.6,19 20,25 16,27 12,25 9.4,19 10.5,13");
  // The opening grown by 1.22 around its middle. The ink that follows covers all but a rim, about
  // 1.5 pixels wide at the sides: a half width of 6.6 becomes 8.05.
  p.add(scale(opening, 1.22, 16, 18.6), o.lining, { bevel: 3, line: 1 });
  p.add(opening, "ink", { tone: 1, sh: 0 });
  // The brow dips to y 16.5, below the upper edge of the opening at 10.5, so it has to follow the
  // ink.
  p.add(poly("16,2 19.5,6 23.6,12.6 19,12 16,16.5 13,12 8.4,12.6 12.5,6"), o.hide, { bevel: 4, line: 1 });
  p.ln(16, 4, 16, 14, null, -1).ln(15, 4, 15, 13, null, 1);
  gem(p, 16, 28, 2.4, clasp);
  return finish(p, o);
}

/** A long soft tunic with sleeves; with scales it has ribbed belly plates down the front. */
export function tunic(o: HideOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  // Scaled sleeves are of hide and so take the same pattern as the body; plain ones show the
  // lining.
  p.add(mir(tube("9.5,7,6.5 6,12,6.5 4.2,18,5.5", false)), o.scaled ? o.hide : o.lining, { k: 0.9, lift: 0.02 });
  p.add(mir(poly("1.2,16.5 8,18 7,21 1.2,20")), o.hide, { bevel: 3, line: 1 });
  p.add(poly("9,3 23,3 24.5,10 22.5,19 26,29 20,31 16,27.5 12,31 6,29 9.5,19 7.5,10"), o.hide, {
    k: 0.7,
    line: 1,
    lift: 0.08,
  });
  if (o.scaled) {
    scales(p, o.hide);
    // Added after the scales to keep the belly free of them. Every third row is a dark groove, and
    // between the grooves the tone falls from 4 to 2 from left to right.
    p.add(poly("12,5 20,5 20.5,12 19,19 20,26 16,27.5 12,26 13,19 11.5,12"), o.lining, {
      fn: (x, y) => (y % 3 === 0 ? 1 : x < 15 ? 4 : x < 18 ? 3 : 2),
      line: 1,
    });
  }
  p.add(mir(poly("9,2 13,2 16,9 16,12 8.5,5.5")), o.hide, { bevel: 4, line: 1 });
  p.add(poly("12.5,1.6 19.5,1.6 16,8.5"), "ink", { tone: 1, sh: 0 });
  p.add(poly("9,18.5 23,18.5 23.5,21 8.5,21"), o.scaled ? "leather" : "brown", {
    fn: band(18, [4, 3, 1], 13, 20),
    line: 1,
  });
  p.add(rect(14, 17.6, 4, 4), o.claw, { bevel: 4, line: 1 });
  return finish(p, o);
}

/** Trousers with folds, or with scales and a soft inner side. */
export function trousers(o: HideOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  p.add(mir(poly("5.5,4 16,4 16,11 14.6,20 14.8,30.5 5.4,30.5 4.4,19 4,10")), o.hide, { k: 0.75, lift: 0.06 });
  p.ln(16, 9, 16, 13, null, -2).ln(15, 9, 15, 12, null, -1);
  if (o.scaled) {
    scales(p, o.hide);
    // The soft inner side repeats a dark, a light and a middle row: rows 12, 13 and 14 get tones
    // 1, 4 and 3.
    p.add(mir(poly("12.5,10 16,8 15.6,13 14.4,20 14.6,28 11.5,28 11.5,18")), o.lining, {
      fn: (_, y) => (y % 3 === 0 ? 1 : y % 3 === 1 ? 4 : 3),
      on: 1,
    });
  } else {
    p.ln(6, 21, 10, 19, null, -1).ln(7, 22, 12, 21, null, -1).ln(19, 20, 24, 22, null, -1).ln(20, 19, 23, 18, null, -1);
    p.ln(7, 12, 12, 9, null, -1).ln(24, 12, 20, 9, null, -1);
  }
  p.add(mir(poly("5,27.5 15,27.5 15.2,31 4.8,31")), o.lining, { bevel: 3, line: 1 });
  p.add(poly("5,2 27,2 27.4,5.6 4.6,5.6"), o.scaled ? "leather" : "brown", {
    fn: band(2, [4, 3, 2, 1], 12, 20),
    line: 1,
  });
  p.add(rect(13.6, 1.4, 5, 5), o.claw, { bevel: 4, line: 1 });
  return finish(p, o);
}

/** A soft boot with a turned-down cuff; a scaled one ends in claws. */
export function softBoot(o: HideOptions): Pic {
  const p = new Pic();
  // The scaled toe starts further right, at 2.5 instead of 1.4, and its claws reach out beyond it.
  const toe = o.scaled
    ? blob("4,24 9,21 12,17 21.5,17 22.5,29.5 14,30 5,30 2.5,27.5")
    : blob("1.4,21.5 4,24 9,22 12,17 21.5,17 22.5,29.5 14,30 5,30 1.6,26.5");
  p.add(toe, o.hide, { k: 0.8, lift: 0.05 });
  p.add(poly("11.4,8 21.6,8 22,23 18,24.5 12.5,21"), o.hide, { k: 0.85, lift: 0.04 });
  if (o.scaled) {
    scales(p, o.hide);
    spikes(p, o.claw, "10,28,8,31.2,4 6.5,27.5,3.6,31.2,4 4,25.5,.9,30,4", { mirror: false, tones: [5, 3] });
  } else {
    p.add(poly("2.5,28.6 22.5,28.6 22.5,31 4,31"), "dark", { fn: (_, y) => (y < 30 ? 3 : 1) });
    p.ln(13, 20, 17, 21, null, -1).ln(12, 17, 16, 18, null, -1);
  }
  p.add(poly("9.4,4 23.4,4 24,9 20,13 16.5,10 13,13 9,9"), o.lining, {
    fn: band(4, [4, 3, 3, 3, 2, 2, 2, 2, 1], 13, 20),
    line: 1,
  });
  return finish(p, o);
}

/**
 * Root and tip of four fingers as x, y, tip x, tip y; the glove adds the thumb as a fifth.
 */
const SPREAD = [
  [13, 15, 7.4, 7.4],
  [14, 14, 12, 4],
  [17, 14, 17.6, 3.8],
  [19, 15, 23, 7],
] as const;

/** A soft glove with spread fingers; a scaled one has claws. */
export function softGlove(o: HideOptions, fingertips = o.hide): Pic {
  const p = new Pic();
  o.back?.(p);
  const fingers = [...SPREAD, [20, 20, 27, 14] as const];
  // Claws come before the fingers, which then hide their roots. Each starts one pixel inside the
  // fingertip and ends 4.4 beyond it in the finger's direction. The finger from 14,14 to 12,4
  // would end its claw at y -0.3, so the height is held at 1 to stay in the picture. Root and tip
  // must differ, or the length is zero.
  if (o.scaled) {
    for (const [x, y, tx, ty] of fingers) {
      const length = Math.hypot(tx - x, ty - y);
      const [dx, dy] = [(tx - x) / length, (ty - y) / length];
      spikes(p, o.claw, `${tx - dx},${ty - dy},${tx + dx * 4.4},${Math.max(1, ty + dy * 4.4)},3.8`, {
        mirror: false,
        tones: [5, 3],
      });
    }
  }
  for (const [x, y, tx, ty] of fingers) {
    p.add(
      tube(
        [
          [x, y, 4.6],
          [tx, ty, 3.8],
        ],
        false,
      ),
      o.hide,
      { k: 0.9, line: 1, lift: 0.05 },
    );
    // Caps are drawn only for a material other than the hide, which is the default.
    if (fingertips !== o.hide) p.add(ell(tx, ty, 2.2), fingertips, { k: 1, line: 1 });
  }
  // The back of the hand covers the roots of the fingers, and the scales then run over both.
  p.add(blob("10,13 16,11.6 21.5,13.5 22.4,18.5 20,24 11,24 9,18"), o.hide, { k: 0.7, lift: 0.1 });
  if (o.scaled) scales(p, o.hide);
  p.add(poly("10.5,21.5 20.5,21.5 22.6,31 8.4,31"), o.lining, { k: 0.85, line: 1, lift: 0.05 });
  p.add(rect(9, 24, 14, 2), "brown", { fn: band(24, [4, 2], 13, 19), onMat: o.lining, line: 1 });
  p.add(rect(13.5, 23, 4, 4), o.claw, { bevel: 4, line: 1 });
  return finish(p, o);
}
