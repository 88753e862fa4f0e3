import type { LayerOptions, Pic } from "../painter";
import { and, diagonal, ell, move, or, type Points, parsePoints, poly, type Shape, tube } from "../shapes";
import { gem } from "./armour";

/*
 * Weapons lie on the diagonal, tip to the upper right. Their parts are given in the frame of that diagonal: u runs
 * along it from -29 (hilt) to 29 (tip), v across it, negative on the lit side; one pixel's step changes either by 1.
 */

/** Points of the diagonal frame ("u,v" or "u,v,width") as points of the picture. */
export const uv = (points: Points): number[][] =>
  parsePoints(points).map(([u = 0, v = 0, ...width]) => [(u + v + 32) / 2, (v - u + 32) / 2, ...width]);

/** The outline given for one side ("u,v" from hilt to tip), closed by its mirror image across the diagonal. */
export function even(points: Points): Shape {
  const half = parsePoints(points);
  const back = [...half].reverse().map(([u = 0, v = 0]) => [u, -v]);
  return poly(uv([...half, ...back]));
}
export const odd = (points: Points): Shape => poly(uv(points));
/** A limb along the diagonal frame, and the same with its mirror image. */
export const arm = (points: Points, smoothed = true): Shape => tube(uv(points), smoothed);
export const arms = (points: Points, smoothed = true): Shape =>
  or(
    arm(points, smoothed),
    arm(
      parsePoints(points).map(([u = 0, v = 0, ...width]) => [u, -v, ...width]),
      smoothed,
    ),
  );
/** A ball at a point of the diagonal frame. */
export const ball = (u: number, v: number, r: number): Shape => ell((u + v + 32) / 2, (v - u + 32) / 2, r);

/** The shape grown by one pixel on every side. */
export const swell = (shape: Shape): Shape =>
  or(shape, move(shape, 1, 0), move(shape, -1, 0), move(shape, 0, 1), move(shape, 0, -1));

interface Edge {
  /** Where the ridge lies between the lit edge (0) and the dark one (1). */
  ridge?: number;
  /** A dark groove along the ridge, for blades that are wide enough. */
  groove?: boolean;
  /** Another material along the ridge. */
  core?: string;
  line?: 0 | 1 | 2;
  /** For a blade on the other diagonal, tip to the upper left. */
  flipped?: boolean;
}

/** A ground blade: a lit and a dark face that meet in a ridge, each with a ground edge. */
export function blade(
  p: Pic,
  shape: Shape,
  metal: string,
  { ridge = 0.45, groove, core, line = 0, flipped }: Edge = {},
): Pic {
  const reach = (x: number, y: number, step: number) => {
    let distance = 0;
    const next = () => ((distance + 1) * step) / 2;
    while (distance < 20 && shape(x + (flipped ? -next() : next()), y + next())) distance++;
    return distance;
  };
  const across = (x: number, y: number) => {
    const lit = reach(x + 0.5, y + 0.5, -1);
    const dark = reach(x + 0.5, y + 0.5, 1);
    return { lit, dark, part: (lit + 0.5) / (lit + dark + 1), width: lit + dark + 1 };
  };
  p.add(shape, metal, {
    line,
    fn: (x, y) => {
      const { lit, dark, part, width } = across(x, y);
      if (groove && width > 6 && Math.abs(part - ridge) < 1.3 / width) return 1;
      if (part < ridge) return width > 8 ? (lit < 2 ? 5 : 4) : lit < 1 ? 4 : 5;
      return dark < 2 ? 3 : 2;
    },
  });
  if (core) {
    const inner: Shape = (x, y) => {
      if (!shape(x, y)) return false;
      const { part, width } = across(Math.floor(x), Math.floor(y));
      return width > 5 && Math.abs(part - ridge) < 1.6 / width;
    };
    p.add(inner, core, { fn: (x, y) => ((x - y) & 7 ? 4 : 5), sh: 0, on: 1 });
  }
  return p;
}

/** A wrapped grip from u to u. */
export const grip = (p: Pic, from: number, to: number, material: string, width = 2.6): Pic =>
  p.add(
    diagonal((u, v) => u > from && u < to && Math.abs(v) < width),
    material,
    { fn: (x, y) => (((x - y) & 3) < 2 ? (x + y < 32 ? 4 : 3) : x + y < 32 ? 2 : 1) },
  );

/** A shaft: wood or metal, lit along its upper side. */
export const shaft = (p: Pic, from: number, to: number, material: string, width = 2, options: LayerOptions = {}): Pic =>
  p.add(
    diagonal((u, v) => u > from && u < to && Math.abs(v) < width),
    material,
    { fn: (x, y) => (x + y < 31 ? 4 : x + y > 31 ? 2 : 3), ...options },
  );

/** A cross piece on the diagonal: a ring on a shaft, a bar before a blade. */
export const ferrule = (p: Pic, from: number, to: number, material: string, width: number): Pic =>
  p.add(
    diagonal((u, v) => u > from && u < to && Math.abs(v) < width),
    material,
    { fn: (x, y) => (x + y < 29 ? 4 : x + y > 33 ? 2 : 3), line: 1 },
  );

/** A cut stone at a point of the diagonal frame. */
export function inlay(p: Pic, u: number, v: number, r: number, material: string): Pic {
  const [[x = 0, y = 0] = []] = uv([[u, v]]);
  return gem(p, x, y, r, material);
}

/** A rim of light around what is painted later. */
export const aura = (p: Pic, shape: Shape, material: string, tone = 2): Pic =>
  p.add(
    and(swell(shape), (x, y) => x > 1 && y > 1 && x < 31 && y < 31),
    material,
    { tone, sh: 0 },
  );

/** A four-pointed glint. */
export function glint(p: Pic, x: number, y: number, material: string, size = 1): Pic {
  for (let i = -size; i <= size; i++) {
    const tone = i === 0 ? 5 : Math.abs(i) === size ? 3 : 4;
    p.px(material, tone, [
      [x + i, y],
      [x, y + i],
    ]);
  }
  return p;
}
