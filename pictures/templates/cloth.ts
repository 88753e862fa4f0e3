/*
 * Paints worn pieces of cloth and books as layers on a fresh `Pic`, one builder per piece. Each
 * builder adds shapes from back to front, so a later layer covers the ones before it and the order
 * of calls decides what stays visible. Materials come in as names in the options; the optional
 * parts are either materials that fall back to the cloth or the trim, or `Detail` callbacks that
 * draw on the same picture. Each piece ends in `finish`, which lets the caller paint last and
 * hands the picture back.
 */
import { Pic } from "../painter";
import { blob, ell, mir, or, poly, rect, type Shape, tube } from "../shapes";
import { band, type Detail } from "./armour";

interface ClothOptions {
  cloth: string;
  trim: string;
  /** Drawn first, behind the piece. */
  back?: Detail;
  extra?: Detail;
}

/**
 * Runs `extra` after the last layer of a piece, so nothing that the builder draws can cover it;
 * its return value is ignored and the same `p` goes on.
 */
const finish = (p: Pic, o: ClothOptions): Pic => {
  o.extra?.(p);
  return p;
};

// --- Capes -------------------------------------------------------------------------------------------------------

/** How low a cape hangs at each place of its hem: `t` runs from -1 on the left to 1 on the right. */
const HEMS = {
  // Values are rows counted downwards, so a larger number hangs lower: here 30 in the middle and
  // 29 at both sides.
  straight: (t: number) => 30 - t * t,
  scallop: (t: number) => 28.6 + 1.8 * Math.abs(Math.cos(t * 7.8)),
  // A zigzag between 26 and 30.6. The 10.3 keeps the left operand of `%` positive for t from -1 to
  // 1 (7.9 to 12.7); a negative one would give a negative remainder and break the teeth on the
  // left.
  ragged: (t: number) => 26 + 4.6 * Math.abs(((t * 2.4 + 10.3) % 1) - 0.5) * 2,
  fork: (t: number) => 25.5 + 5.2 * Math.abs(t),
  point: (t: number) => 31 - 6 * Math.abs(t),
  // Both factors grow outwards, so the outer notches are cut deepest: 30.6 in the middle, about
  // 24.1 at the sides.
  wings: (t: number) => 30.6 - 6.5 * Math.abs(Math.sin(t * 4.7)) * (0.4 + 0.6 * Math.abs(t)),
} as const;

export interface CapeOptions extends ClothOptions {
  hem: keyof typeof HEMS;
  /** The rim along the hem; 0 for none. */
  rim?: number;
  collar?: Detail;
  /** The shape beside the folds: how wide the shoulders and the hem are. */
  top?: number;
  bottom?: number;
}

/**
 * Tones of the folds from the left edge of a cape to the right. The 21 entries match the factor
 * 10.4 in `cape`, which turns t from -1 to 1 into the indices 0 to 20.
 */
const FOLDS = [3, 4, 4, 2, 3, 4, 4, 3, 1, 3, 4, 3, 3, 1, 2, 3, 3, 2, 1, 2, 2];

/** A cape spread out, seen from behind. */
export function cape(o: CapeOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  const [top, bottom] = [o.top ?? 8, o.bottom ?? 14];
  // Half the width at row y: `top` down to row 3, `bottom` from row 28 on. The clamp also keeps
  // the base of the power from going negative, which would yield NaN.
  const half = (y: number) => top + (bottom - top) * Math.min(1, Math.max(0, (y - 3) / 25)) ** 0.8;
  // Place across the cape relative to its width in that row, so that hem and folds spread with the
  // cloth instead of running straight down.
  const t = (x: number, y: number) => (x - 16) / half(y);
  const cloth: Shape = (x, y) => y > 3 && Math.abs(t(x, y)) <= 1 && y < HEMS[o.hem](t(x, y));
  // With `??` a rim of 0 survives and switches the rim off below.
  const rim = o.rim ?? 2;
  // The lookup can step just past either edge, where tone 2 steps in. With the default widths, x
  // 16 in row 28 gives t 0.036, index 10 and tone 4, less 1 for the shade below row 24: 3.
  p.add(cloth, o.cloth, { fn: (x, y) => (FOLDS[Math.floor((t(x + 0.5, y) + 1) * 10.4)] ?? 2) - (y > 24 ? 1 : 0) });
  if (rim) {
    // Measured up from the same hem curve that cuts the cloth, so the rim follows every tooth or
    // notch.
    const hem: Shape = (x, y) => cloth(x, y) && y >= HEMS[o.hem](t(x, y)) - rim;
    p.add(hem, o.trim, { fn: (x, y) => (FOLDS[Math.floor((t(x + 0.5, y) + 1) * 10.4)] ?? 2) + 1, lo: 2 });
  }
  (o.collar ?? plainCollar(o.trim))(p);
  return finish(p, o);
}

/**
 * A const further down than `cape` is fine because it is read only when a cape is drawn; calling
 * `cape` above this line while the module loads would throw.
 */
const plainCollar =
  (trim: string): Detail =>
  (p) =>
    p
      .add(poly("7.5,3 12,1.4 20,1.4 24.5,3 24,6.4 16,8.4 8,6.4"), trim, {
        fn: band(1, [4, 4, 3, 3, 2, 2, 1], 13, 20),
        line: 1,
      })
      .add(ell(16, 2.4, 4.4, 1.6), "ink", { tone: 1, sh: 0 });

/** Tufts around the neck. */
export const furCollar =
  (fur: string): Detail =>
  (p) =>
    p
      .add(
        or(
          ell(7.6, 5.6, 3.6, 3.4),
          ell(11.6, 7.6, 3.4),
          ell(16, 8.4, 3.4),
          ell(20.4, 7.6, 3.4),
          ell(24.4, 5.6, 3.6, 3.4),
          ell(16, 4.5, 9, 3.4),
        ),
        fur,
        { k: 0.9, line: 1 },
      )
      .add(ell(16, 3, 4.6, 2), "ink", { tone: 1, sh: 0 });

/** A stiff collar standing up behind the head. */
export const highCollar =
  (cloth: string, trim: string): Detail =>
  (p) =>
    p
      .add(poly("5,1.2 11,4 16,5 21,4 27,1.2 24.5,9 16,11 7.5,9"), trim, { bevel: 3, line: 1 })
      .add(poly("7.2,3.6 11.4,5.6 16,6.4 20.6,5.6 24.8,3.6 23,7.6 16,9.4 9,7.6"), cloth, { bevel: 2 });

// --- Hoods, robes, trousers, shoes, gloves -----------------------------------------------------------------------

export interface HoodOptions extends ClothOptions {
  /** The outline of the hood itself. */
  peak?: Shape;
  eyes?: string;
}

export function hood(o: HoodOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  p.add(poly("7,21 25,21 30,28 28,31 4,31 2,28"), o.cloth, { k: 0.8, lift: -0.02 });
  p.add(poly("2,27.6 7,30 16,31 25,30 30,27.6 29,31.2 3,31.2"), o.trim, {
    fn: (x) => (x < 12 ? 4 : x < 21 ? 3 : 2),
    on: 1,
  });
  // A custom `peak` replaces only this outline. The opening for the face stays where it is, so the
  // peak has to surround roughly columns 9 to 23 and rows 8 to 26.
  p.add(o.peak ?? blob("16,1.5 22,4 26,11 26,20 22,26 16,28 10,26 6,20 6,11 10,4"), o.cloth, {
    k: 0.8,
    line: 1,
    lift: 0.04,
  });
  p.add(blob("16,8 21.5,10.5 23,17 21,23.5 16,26.5 11,23.5 9,17 10.5,10.5"), o.trim, { bevel: 3, line: 1 });
  p.add(blob("16,9.8 20.4,12 21.4,17 19.6,22.4 16,24.8 12.4,22.4 10.6,17 11.6,12"), "ink", { tone: 1, sh: 0 });
  // The second call repaints the inner pixel of each eye brighter. Both calls must follow the dark
  // face, which would cover them.
  if (o.eyes) p.px(o.eyes, 4, "12,17 13,17 13,18 18,17 19,17 18,18").px(o.eyes, 5, "13,17 18,17");
  return finish(p, o);
}

export interface RobeOptions extends ClothOptions {
  sash?: string;
  /** The collar, the mantle and whatever else lies on the shoulders. */
  mantle?: Detail;
  /** The panel down the front. */
  front?: string;
}

export function robe(o: RobeOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  // Kept as a shape because it serves twice: for the whole sleeve and, cut by a slanting line, for
  // its cuff. The body comes later and overlaps the inner side of the sleeves.
  const sleeve = tube("10.5,7,6.5 7,13,7 4.8,20,8.4", false);
  p.add(mir(sleeve), o.cloth, { k: 0.9, hi: 4 });
  p.add(
    mir((x, y) => sleeve(x, y) && y > 20 + x * 0.2),
    o.trim,
    { bevel: 3, sh: 0 },
  );
  p.add(blob("10,3 22,3 24,10 21.6,17 24,24 28,30 22,31.2 16,31.4 10,31.2 4,30 8,24 10.4,17 8,10"), o.cloth, {
    k: 0.8,
    line: 1,
    hi: 4,
    lift: 0.06,
  });
  p.ln(11, 20, 8, 29, null, -1).ln(21, 20, 24, 29, null, -1).ln(12, 21, 10, 29, null, 1);
  if (o.front)
    p.add(poly("13.5,3 18.5,3 19,17 21,32 11,32 13,17"), o.front, {
      // Every seventh row is a tone darker, as a cross stripe: at x 15 row 12 has tone 3 and row
      // 13 has 2.
      fn: (x, y) => (x < 14 ? 4 : x < 18 ? 3 : 2) - (y % 7 === 6 ? 1 : 0),
      on: 1,
      line: 1,
    });
  else p.add(rect(15, 4, 2, 27), o.trim, { fn: (x) => (x < 16 ? 4 : 3), on: 1, sh: 1 });
  p.add(poly("3,27.4 10,29.2 22,29.2 29,27.4 29,32 3,32"), o.trim, {
    fn: (x, y) => (y > 29 ? 2 : x < 12 ? 4 : 3),
    on: 1,
    sh: 0,
  });
  p.add(rect(9, 16, 14, 3), o.sash ?? o.trim, { fn: band(16, [4, 3, 1], 13, 20), on: 1, sh: 1 });
  // The dark neck opening goes over the front panel or trim, and the collar then covers its
  // slanting edges.
  p.add(poly("11.5,1.4 20.5,1.4 16,9"), "ink", { tone: 1, sh: 0 });
  p.add(mir(poly("9,1.8 12,1.2 16.4,8 15,11 8.4,5")), o.trim, { bevel: 3, line: 1 });
  o.mantle?.(p);
  return finish(p, o);
}

/** Wide trousers, gathered at the ankles, with a sash. */
export function silkTrousers(o: ClothOptions & { sash?: string }): Pic {
  const p = new Pic();
  o.back?.(p);
  p.add(mir(blob("7,4 16,4 16,11 15.4,19 14.6,26 11,28 6,26.5 2.2,19 3.4,10")), o.cloth, { k: 0.8, lift: 0.04, hi: 4 });
  p.ln(16, 9, 16, 22, null, -2).ln(7, 9, 5, 18, null, 1).ln(8, 25, 6, 17, null, -1).ln(11, 25, 11, 15, null, -1);
  p.ln(24, 25, 26, 17, null, -1).ln(20, 25, 20, 15, null, -1).ln(22, 8, 23, 16, null, 1);
  // The right cuff is one tone darker than the left: in row 28 x 10 gets 3 and x 22 gets 2.
  p.add(mir(rect(6.4, 26.4, 8, 4.6)), o.trim, {
    fn: (x, y) => (y < 28 ? 4 : y < 30 ? 3 : 1) - (x > 16 ? 1 : 0),
    line: 1,
  });
  const sash = o.sash ?? o.trim;
  p.add(poly("5.6,2 26.4,2 27,6.6 5,6.6"), sash, { fn: band(2, [4, 3, 3, 2, 1], 12, 20), line: 1 });
  p.add(poly("10,5 13.5,5 14,17 10.5,15 8,17"), sash, { fn: (x) => (x < 11 ? 4 : 3), line: 1 });
  return finish(p, o);
}

/** A low shoe with a curled toe and a wrapped ankle, facing left. */
export function slipper(o: ClothOptions & { wrap?: string }): Pic {
  const p = new Pic();
  // Rows 9, 13 and 17 come out dark as the turns of the wrap. The shoe and the upper trim are
  // added later and hide its two ends.
  p.add(poly("12.4,9 21.4,9 22,24 12,24"), o.wrap ?? o.cloth, {
    fn: (x, y) => (y % 4 === 1 ? 1 : x < 15 ? 4 : x < 19 ? 3 : 2),
  });
  p.add(
    or(
      blob("4,25 8,23.5 11.5,18.5 21.6,18 23,24 22.5,30 14,30.6 6,30.4 3,28"),
      tube("5,27.6,5 2.8,25,3.4 2.6,21.6,2.6 4.8,20.4,2"),
    ),
    o.cloth,
    { k: 0.85, line: 1, lift: 0.05 },
  );
  p.add(poly("4,29.4 22.8,29.4 22.4,31.2 6,31.2"), "dark", { fn: () => 1, sh: 0 });
  p.add(poly("10,21 12,17 22,16.6 22.6,19.4 14,20.6 11.6,23"), o.trim, { bevel: 3, line: 1 });
  p.add(poly("10.8,6 22.8,6 22.2,10.6 11.6,10.6"), o.trim, { fn: band(6, [4, 3, 3, 2, 1], 14, 20), line: 1 });
  return finish(p, o);
}

/**
 * Each path runs from the root of a finger to its tip, the thumb last. The roots reach into the
 * palm, which `castingGlove` paints over them to hide the joints.
 */
const SLIM = [
  "12.4,17,4.4 8,9.4,3.4",
  "14.4,16,4.4 12.8,5.6,3.6",
  "17.6,16,4.4 18,5,3.6",
  "19.6,17,4.4 23,8,3.4",
  "20,20,4.6 27.6,15.4,3.6",
];

/** A slender raised hand in a wide cuff; what it conjures glows behind its fingers. */
export function castingGlove(o: ClothOptions & { focus?: Detail; fingers?: string }): Pic {
  const p = new Pic();
  o.back?.(p);
  o.focus?.(p);
  for (const path of SLIM) p.add(tube(path, false), o.fingers ?? o.cloth, { k: 0.9, line: 1, lift: 0.08 });
  p.add(blob("10.4,15.4 16,13.6 21.4,15.4 21.6,20 19.6,23.6 12.4,23.6 10.4,20"), o.cloth, { k: 0.7, lift: 0.1 });
  const cuff = poly("11.4,21.6 20.6,21.6 22.6,25 28,29.6 16,31.4 4,29.6 9.4,25");
  p.add(cuff, o.cloth, { k: 0.8, line: 1, lift: 0.05 });
  // The border climbs with the flare of the cuff: it starts at row 29.4 in the middle and at about
  // 27.5 at x 4.
  p.add((x, y) => cuff(x, y) && y > 29.4 - Math.abs(x - 16) * 0.16, o.trim, {
    fn: (x) => (x < 12 ? 4 : x < 20 ? 3 : 2),
    sh: 0,
  });
  p.add(poly("11,21 21,21 21.4,23.6 10.6,23.6"), o.trim, { fn: band(21, [4, 2], 13, 19), line: 1 });
  return finish(p, o);
}

// --- Books -------------------------------------------------------------------------------------------------------

export interface TomeOptions extends ClothOptions {
  corners?: boolean;
  /** The square in the middle of the cover. */
  plate?: string;
}

export function tome(o: TomeOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  p.add(poly("8,6 28,6 28,30 8,30"), o.cloth, { tone: 1 });
  // The page edges are striped along columns on the right and along rows at the bottom; `y - x >=
  // 2` parts the two at the corner. At (10,27) the odd row gives 2, at (26,15) the even column
  // gives 4.
  p.add(poly("5,3 24,3 27,6 27,28 8,28 5,25"), "paper", {
    fn: (x, y) => (y - x >= 2 && y > 25 ? (y & 1 ? 2 : 4) : x & 1 ? 2 : 4),
  });
  p.add(rect(4, 2, 21, 24), o.cloth, { bevel: 3 });
  // The spine covers the cover's first three columns, with dark ribs in rows 5, 12 and 19.
  p.add(rect(4, 2, 3, 24), o.cloth, { fn: (x, y) => (y % 7 === 5 ? 1 : x < 5 ? 5 : x < 6 ? 4 : 2) });
  if (o.corners ?? true) {
    p.add(
      or(poly("19,2 25,2 25,8"), poly("25,20 25,26 19,26"), poly("7,2 13,2 7,8"), poly("7,20 13,26 7,26")),
      o.trim,
      { bevel: 3, line: 1 },
    );
  }
  // Centred on the cover without its spine, columns 7 to 25, hence 16.
  if (o.plate) p.add(ell(16, 14, 6.4), o.plate, { bevel: 2, line: 1 });
  return finish(p, o);
}
