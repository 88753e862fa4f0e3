/*
 * Draws cut stones and the rings and necklaces that carry them. The outline functions only return
 * shapes, which a caller can hand to the stone painter together with the same middle. The two
 * jewellery builders paint on a fresh Pic in a fixed order: what lies behind, the metal or chain,
 * then the caller's setting or pendant on top.
 */
import { Pic } from "../painter";
import { cut, ell, poly, rect, type Shape, scale } from "../shapes";
import type { Detail } from "./armour";

/**
 * Tones of the eight facets, clockwise from the right, as y grows downwards: the lower right is
 * darkest, the upper left (index 5) brightest.
 */
const SIDES = [2, 1, 1, 2, 4, 5, 4, 3];

/** A cut stone around a middle: a ring of facets, each lit by its direction, and a bright table. */
export function jewel(p: Pic, shape: Shape, cx: number, cy: number, material: string, table = 0.54): Pic {
  p.add(shape, material, {
    fn: (x, y) => {
      // Adding 2 keeps the value positive before the remainder, and 0.125 is half a facet, so that
      // facets centre on their directions. Straight to the upper left, -0.75 becomes 1.375, times
      // 4 is 5.5: facet 5, tone 5.
      const turn = (Math.atan2(y + 0.5 - cy, x + 0.5 - cx) / Math.PI + 2 + 0.125) % 2;
      return SIDES[Math.floor(turn * 4) % 8] ?? 3;
    },
    line: 2,
  });
  // The table is split along the diagonal through the middle: around 16,16 pixel 15,15 gets 4 and
  // pixel 16,15 gets 3.
  p.add(scale(shape, table, cx, cy), material, { fn: (x, y) => (x + y + 1 < cx + cy ? 4 : 3), sh: 0 });
  return p.px(material, 5, [[Math.floor(cx - 1.6), Math.floor(cy - 1.6)]]);
}

export const oval = (x: number, y: number, rx: number, ry = rx): Shape => ell(x, y, rx, ry);
export const lozenge = (x: number, y: number, rx: number, ry = rx): Shape =>
  poly(`${x},${y - ry} ${x + rx},${y} ${x},${y + ry} ${x - rx},${y}`);
/** A rectangle with cut corners. */
export const octagon = (x: number, y: number, rx: number, ry = rx): Shape =>
  poly([
    [x - rx * 0.55, y - ry],
    [x + rx * 0.55, y - ry],
    [x + rx, y - ry * 0.55],
    [x + rx, y + ry * 0.55],
    [x + rx * 0.55, y + ry],
    [x - rx * 0.55, y + ry],
    [x - rx, y + ry * 0.55],
    [x - rx, y - ry * 0.55],
  ]);
/**
 * Pointed above and widest at 0.3 * ry below the middle.
 */
export const drop = (x: number, y: number, rx: number, ry: number): Shape =>
  poly(
    `${x},${y - ry} ${x + rx * 0.6},${y - ry * 0.3} ${x + rx},${y + ry * 0.3} ${x + rx * 0.6},${y + ry * 0.85} ${x},${y + ry} ${x - rx * 0.6},${y + ry * 0.85} ${x - rx},${y + ry * 0.3} ${x - rx * 0.6},${y - ry * 0.3}`,
  );
/**
 * Two round lobes and a triangle, joined. With r = 10 the lobes have radius 5.6 and sit 4.8 to
 * either side, so they overlap in the middle; the triangle's upper corners at 10.2 meet their
 * outer edges.
 */
export const heart = (x: number, y: number, r: number): Shape => {
  const lobe = r * 0.56;
  const point = poly(`${x - r * 1.02},${y - r * 0.2} ${x + r * 1.02},${y - r * 0.2} ${x},${y + r * 1.1}`);
  const [left, right] = [ell(x - r * 0.48, y - r * 0.36, lobe), ell(x + r * 0.48, y - r * 0.36, lobe)];
  return (u, v) => left(u, v) || right(u, v) || point(u, v);
};

interface RingOptions {
  metal: string;
  /** The radius of the hole; the thicker the band, the dearer the ring. */
  hole?: number;
  back?: Detail;
  /** The setting and its stone, on the upper edge of the band. */
  top: Detail;
}

export function fingerRing(o: RingOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  // The hole sits half a pixel lower than the disc, which leaves the band thicker under the
  // setting: 4.6 above and 3.6 below with the default hole. A radius of 10.2 or more would break
  // the band open at the bottom.
  p.add(cut(ell(16, 20.3, 10.7), ell(16, 20.8, o.hole ?? 6.6)), o.metal, { k: 1.1, line: 1 });
  o.top(p);
  return p;
}

interface AmuletOptions {
  /** The chain or cord. */
  chain: string;
  cord?: boolean;
  beads?: string;
  back?: Detail;
  pendant?: Detail;
}

export function necklace(o: AmuletOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  // Steps of two degrees are shorter than half a pixel, so the chain has no gaps, but several of
  // them round to the same pixel.
  const seen = new Set<string>();
  for (let angle = 0; angle < 360; angle += 2) {
    const a = (angle * Math.PI) / 180;
    // Angle 0 is the top. Below the middle the width shrinks by up to a quarter, so the chain
    // narrows towards the pendant.
    const x = Math.round(15.5 + 11 * Math.sin(a) * (1 - 0.25 * Math.max(0, -Math.cos(a))));
    const y = Math.round(9.5 - 8 * Math.cos(a));
    if (seen.has(`${x},${y}`)) continue;
    seen.add(`${x},${y}`);
    // A cord is merely lighter on its left half. A chain alternates by x + y, two light and two
    // dark, which reads as links: sums 20 and 21 give 4, 22 and 23 give 2.
    p.px(o.chain, o.cord ? (x < 16 ? 3 : 2) : ((x + y) & 3) < 2 ? 4 : 2, [[x, y]]);
  }
  if (o.beads) {
    for (const [x, y] of [
      [5.5, 12],
      [26.5, 12],
      [5.5, 6],
      [26.5, 6],
    ] as const) {
      p.add(ell(x, y, 2), o.beads, { k: 1, line: 1 });
    }
  }
  o.pendant?.(p);
  return p;
}

/** The loop by which a pendant hangs. */
export const loop = (p: Pic, metal: string, y = 13): Pic => p.add(rect(14, y - 1, 4, 3), metal, { bevel: 4, line: 1 });
