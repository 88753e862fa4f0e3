import type { Pic } from "../painter";
import { addRamps } from "../ramps";
import { cut, ell, or, type Points, parsePoints, poly, type Shape, scale, tube } from "../shapes";

addRamps({
  zap: "2a1846 7d4a14 d98a1c ffcf35 fff07c ffffff",
  storm: "141a30 2c3757 475679 6b7ca0 97a7c4 d0dbe9",
});

/** A shape filled from its rim to a hot heart at x, y: fire, plasma, light. */
export function glow(p: Pic, shape: Shape, x: number, y: number, material: string, tones = [2, 3, 4, 5]): Pic {
  tones.forEach((tone, i) => {
    p.add(scale(shape, 1 - i * 0.24, x, y), material, { tone, sh: 0 });
  });
  return p;
}

/** A star: `points` rays, the odd corners at the inner radius. */
export function star(x: number, y: number, outer: number, inner: number, points: number, turn = -90): Shape {
  return poly(
    Array.from({ length: points * 2 }, (_, i) => {
      const angle = ((turn + (i * 180) / points) * Math.PI) / 180;
      const r = i % 2 ? inner : outer;
      return [x + r * Math.cos(angle), y + r * Math.sin(angle)];
    }),
  );
}

/** A stroke of lightning through the points "x,y,width", with a white heart. */
export function zap(p: Pic, points: Points, material = "zap", line: 0 | 1 | 2 = 0): Pic {
  const path = parsePoints(points);
  p.add(tube(path, false), material, { tone: 3, line });
  const heart = path.map(([x = 0, y = 0, w = 0]) => [x - 0.2, y - 0.2, w * 0.5]);
  return p.add(tube(heart, false), material, { tone: 5, sh: 0 });
}

/** A crystal between its two tips, `width` wide at `waist` (0 to 1) of its length: lit, middle and dark facet. */
export function crystal(
  p: Pic,
  [x0, y0, x1, y1]: readonly [number, number, number, number],
  width: number,
  material: string,
  waist = 0.65,
): Pic {
  const [dx, dy] = [x1 - x0, y1 - y0];
  const length = Math.hypot(dx, dy) || 1;
  const [nx, ny] = [(-dy / length) * (width / 2), (dx / length) * (width / 2)];
  const [mx, my] = [x0 + dx * waist, y0 + dy * waist];
  const [a, b] = [
    [mx + nx, my + ny],
    [mx - nx, my - ny],
  ] as const;
  const shape = poly([[x0, y0], a, [x1, y1], b]);
  // the side whose outward normal looks to the upper left is lit
  const lit = nx * -0.52 + ny * -0.66 > 0 ? 1 : -1;
  return p.add(shape, material, {
    line: 1,
    fn: (x, y) => {
      const side = ((x + 0.5 - x0) * nx + (y + 0.5 - y0) * ny) * lit;
      return side > width * 0.1 ? 5 : side > -width * 0.12 * width ? 4 : 2;
    },
  });
}

/** Six arms with barbs around x, y. */
export function snowflake(x: number, y: number, r: number, width = 1.6, barbs = true): Shape {
  const strokes: Shape[] = [];
  for (let i = 0; i < 6; i++) {
    const at = (radius: number, turn: number) => {
      const angle = ((i * 60 + 30 + turn) * Math.PI) / 180;
      return [x + radius * Math.cos(angle), y + radius * Math.sin(angle), width];
    };
    strokes.push(tube([[x, y, width], at(r, 0)], false));
    if (barbs) strokes.push(tube([at(r * 0.95, 28), at(r * 0.55, 0), at(r * 0.95, -28)], false));
  }
  return or(...strokes);
}

/** A heap of cloud, as wide as 2 * r, on a flat base at y. */
export const cloud = (x: number, y: number, r: number): Shape =>
  cut(
    or(
      ell(x - r * 0.55, y - r * 0.25, r * 0.45),
      ell(x - r * 0.05, y - r * 0.5, r * 0.58),
      ell(x + r * 0.5, y - r * 0.3, r * 0.5),
      ell(x, y - r * 0.1, r * 0.9, r * 0.4),
    ),
    (_, py) => py > y + 0.2,
  );
