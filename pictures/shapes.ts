/** A shape tells which points it covers, in pixels of the picture; shapes combine freely. */
export type Shape = (x: number, y: number) => boolean;

/** Points as "x,y x,y ..." or as lists of numbers; a tube's points have a third number, its width there. */
export type Points = string | readonly (readonly number[])[];

export const parsePoints = (points: Points): readonly (readonly number[])[] =>
  typeof points === "string"
    ? points
        .trim()
        .split(/\s+/)
        .map((point) => point.split(",").map(Number))
    : points;

const at = (values: readonly number[], index: number): number => values[index] ?? 0;

export function ell(cx: number, cy: number, rx: number, ry = rx, degrees = 0): Shape {
  const c = Math.cos((degrees * Math.PI) / 180);
  const s = Math.sin((degrees * Math.PI) / 180);
  return (x, y) => {
    const u = ((x - cx) * c + (y - cy) * s) / rx;
    const v = ((cx - x) * s + (y - cy) * c) / ry;
    return u * u + v * v <= 1;
  };
}

export function poly(points: Points): Shape {
  const corners = parsePoints(points).map((p) => [at(p, 0), at(p, 1)] as const);
  const heights = corners.map(([, y]) => y);
  const [top, bottom] = [Math.min(...heights), Math.max(...heights)];
  // Pictures are filled row by row: where the outline crosses a row is worked out once.
  let row = Number.NaN;
  let crossings: number[] = [];
  const cross = (y: number) => {
    row = y;
    crossings = [];
    let previous = corners[corners.length - 1];
    for (const corner of corners) {
      if (previous) {
        const [x1, y1] = corner;
        const [x2, y2] = previous;
        if (y1 > y !== y2 > y) crossings.push(((x2 - x1) * (y - y1)) / (y2 - y1) + x1);
      }
      previous = corner;
    }
  };
  return (x, y) => {
    if (!(y >= top && y < bottom)) return false;
    if (y !== row) cross(y);
    let inside = false;
    for (const crossing of crossings) if (x < crossing) inside = !inside;
    return inside;
  };
}

/** A smooth curve through the points (Catmull-Rom), eight steps from point to point. */
function smooth(points: readonly (readonly number[])[], closed: boolean): number[][] {
  const steps = 8;
  const last = points.length - 1;
  const get = (i: number) =>
    points[closed ? (i + points.length) % points.length : Math.max(0, Math.min(last, i))] ?? [];
  const out: number[][] = [];
  for (let i = 0; i < (closed ? points.length : last); i++) {
    for (let k = 0; k < steps; k++) {
      const t = k / steps;
      const [a, b, c, d] = [get(i - 1), get(i), get(i + 1), get(i + 2)];
      out.push(
        b.map((p1, q) => {
          const [p0, p2, p3] = [at(a, q), at(c, q), at(d, q)];
          const curve = (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t + (3 * p1 - p0 - 3 * p2 + p3) * t * t * t;
          return 0.5 * (2 * p1 + (p2 - p0) * t + curve);
        }),
      );
    }
  }
  if (!closed) out.push([...get(last)]);
  return out;
}

/** A closed smooth outline through the points. */
export const blob = (points: Points): Shape => poly(smooth(parsePoints(points), true));

export const rect =
  (left: number, top: number, width: number, height: number): Shape =>
  (x, y) =>
    x >= left && x < left + width && y >= top && y < top + height;

/** A limb along points "x,y,width": arms, necks, tails, chains. */
export function tube(points: Points, smoothed = true): Shape {
  const given = parsePoints(points);
  const path = smoothed && given.length > 2 ? smooth(given, false) : given;
  const pieces = path.slice(1).map(([c = 0, d = 0, v = 0], i) => {
    const [a = 0, b = 0, w = 0] = path[i] ?? [];
    const [dx, dy] = [c - a, d - b];
    const reach = Math.max(w, v) / 2 + 0.01;
    const [top, bottom] = [Math.min(b, d) - reach, Math.max(b, d) + reach];
    const [left, right] = [Math.min(a, c) - reach, Math.max(a, c) + reach];
    return { a, b, w, v, dx, dy, length: dx * dx + dy * dy || 1, top, bottom, left, right };
  });
  return (x, y) => {
    for (const { a, b, w, v, dx, dy, length, top, bottom, left, right } of pieces) {
      if (x < left || x > right || y < top || y > bottom) continue;
      const t = Math.max(0, Math.min(1, ((x - a) * dx + (y - b) * dy) / length));
      const radius = (w + (v - w) * t) / 2;
      if ((x - a - dx * t) ** 2 + (y - b - dy * t) ** 2 <= radius * radius) return true;
    }
    return false;
  };
}

export const or =
  (...shapes: Shape[]): Shape =>
  (x, y) =>
    shapes.some((shape) => shape(x, y));
export const and =
  (...shapes: Shape[]): Shape =>
  (x, y) =>
    shapes.every((shape) => shape(x, y));
export const cut =
  (shape: Shape, ...holes: Shape[]): Shape =>
  (x, y) =>
    shape(x, y) && !holes.some((hole) => hole(x, y));
/** The shape together with its mirror image. */
export const mir =
  (shape: Shape, axis = 16): Shape =>
  (x, y) =>
    shape(x, y) || shape(2 * axis - x, y);
export const flip =
  (shape: Shape, axis = 16): Shape =>
  (x, y) =>
    shape(2 * axis - x, y);
export const move =
  (shape: Shape, dx: number, dy: number): Shape =>
  (x, y) =>
    shape(x - dx, y - dy);
export const scale =
  (shape: Shape, factor: number, cx = 16, cy = 16): Shape =>
  (x, y) =>
    shape(cx + (x - cx) / factor, cy + (y - cy) / factor);
export const turn = (shape: Shape, degrees: number, cx = 16, cy = 16): Shape => {
  const c = Math.cos((degrees * Math.PI) / 180);
  const s = Math.sin((degrees * Math.PI) / 180);
  return (x, y) => shape(cx + (x - cx) * c + (y - cy) * s, cy - (x - cx) * s + (y - cy) * c);
};
/** A frame on the diagonal of a 32-pixel picture: u runs to the top right, v across it (small on the lit side). */
export const diagonal =
  (test: (u: number, v: number) => boolean): Shape =>
  (x, y) =>
    test(x - y, x + y - 32);
