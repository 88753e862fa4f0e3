import { chance } from "../landscape";
import { Grid, type Point } from "./grid";

/** A block of stone: where its middle lies, how far it reaches, and how it is cut. */
export interface Block {
  at: Point;
  /** Half its width and half its height. */
  reach: Point;
  seed: number;
  /** Planes around it; few make it coarse. */
  cuts?: number;
  /** How steep the front is: a slab shows one large plane, a boulder many. */
  depth?: number;
}

const LIGHT = [-0.5, -0.72, 0.48] as const;
const TONES = [0.06, 0.34, 0.6, 0.84];

/**
 * Blocks of stone with flat planes and hard edges: each is what many cuts leave of it, and every pixel has the tone of the
 * cut that lies before the others. The last block stands in front.
 */
export function stone(rock: Grid, blocks: readonly Block[], ramp = "abcde", seam = "z"): Grid {
  for (const { at, reach, seed, cuts = 7, depth = 0.75 } of blocks) {
    const [cx, cy] = at;
    const planes: (readonly [x: number, y: number, z: number, far: number])[] = [[0.06, -0.1, 1, depth]];
    for (let i = 0; i < cuts; i++) {
      const angle = ((i + chance(i, seed) * 0.7) / cuts) * Math.PI * 2;
      // one ring that cuts the outline, and a second one between it and the front
      planes.push([Math.cos(angle), Math.sin(angle), 0.12, 0.82 + chance(i, seed + 1) * 0.18]);
      const turned = angle + Math.PI / cuts;
      planes.push([Math.cos(turned), Math.sin(turned), 0.9, 0.86 + chance(i, seed + 2) * 0.3]);
    }
    const frontOf = (x: number, y: number) => {
      const [u, v] = [(x - cx) / reach[0], (y - cy) / reach[1]];
      let [nearest, found] = [Number.POSITIVE_INFINITY, 0];
      for (const [i, [a, b, c, far]] of planes.entries()) {
        const z = (far - a * u - b * v) / c;
        if (z < nearest) [nearest, found] = [z, i];
      }
      return nearest > 0 ? found : -1;
    };
    const inside = (x: number, y: number) => frontOf(x, y) >= 0;
    for (let y = 0; y < rock.h; y++) {
      for (let x = 0; x < rock.w; x++) {
        const plane = planes[frontOf(x, y)];
        if (!plane) {
          if (rock.has(x, y) && (inside(x + 1, y) || inside(x, y + 1) || inside(x - 1, y))) rock.set(x, y, seam);
          continue;
        }
        const [a, b, c] = plane;
        const light = (a * LIGHT[0] + b * LIGHT[1] + c * LIGHT[2]) / Math.hypot(a, b, c);
        const tone = TONES.filter((limit) => light > limit).length;
        // an edge that looks up catches light
        const edge = !inside(x, y - 1) && tone < 4 && x < cx + reach[0] * 0.5 ? 1 : 0;
        rock.set(x, y, ramp[tone + edge]);
      }
    }
  }
  return rock;
}

/** A crack that runs through, with a lit edge on its right. */
export function crack(rock: Grid, points: readonly Point[], dark = "z", light?: string): Grid {
  for (const [i, [x, y]] of points.entries()) {
    const next = points[i + 1];
    if (!next) break;
    const steps = Math.max(Math.abs(next[0] - x), Math.abs(next[1] - y));
    for (let step = 0; step <= steps; step++) {
      const [px, py] = [x + ((next[0] - x) * step) / steps, y + ((next[1] - y) * step) / steps];
      if (!rock.has(px, py)) continue;
      if (light && /[a-e]/.test(rock.get(px + 1, py))) rock.set(px + 1, py, light);
      rock.set(px, py, dark);
    }
  }
  return rock;
}

/** Sets typed ore into the rock: a dark rim where it meets the stone below and to its right. Only on the rock. */
export function inlay(rock: Grid, spots: readonly (readonly [x: number, y: number, rows: string])[], rim = "z"): Grid {
  for (const [left, top, rows] of spots) {
    const lines = rows.split(" ");
    const ore = (x: number, y: number) => (lines[y]?.charAt(x) ?? ".") !== "." && (lines[y]?.charAt(x) ?? "") !== "";
    for (let y = -1; y <= lines.length; y++) {
      for (let x = -1; x <= (lines[0]?.length ?? 0); x++) {
        if (!/[a-ez]/.test(rock.get(left + x, top + y))) continue;
        if (ore(x, y)) rock.set(left + x, top + y, lines[y]?.charAt(x));
        else if (ore(x - 1, y) || ore(x, y - 1)) rock.set(left + x, top + y, rim);
      }
    }
  }
  return rock;
}

/** A crystal with a lit, a middle and a dark face; the ramp runs from dark to light, its last letter is the glint. */
export function crystal(rock: Grid, [x, y]: Point, angle: number, long: number, wide: number, ramp: string): Grid {
  const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
  const reach = long + wide;
  const inside = (px: number, py: number): number | null => {
    const [u, v] = [(px - x) * dx + (py - y) * dy, (px - x) * -dy + (py - y) * dx];
    const half = wide / 2 - Math.max(0, u - long + wide * 0.8) * 0.7;
    return u < 0 || u > long || Math.abs(v) > half ? null : v / (wide / 2);
  };
  const body = new Grid(rock.w, rock.h);
  for (let py = Math.floor(y - reach); py <= y + reach; py++) {
    for (let px = Math.floor(x - reach); px <= x + reach; px++) {
      const across = inside(px, py);
      if (across === null) continue;
      // the face towards the upper left is lit, whichever way the crystal leans
      const lit = across * (dy * 0.6 - dx * 0.8 > 0 ? -1 : 1);
      const last = ramp.length - 2;
      body.set(px, py, ramp[lit < -0.3 ? last : lit < 0.35 ? Math.max(0, last - 1) : Math.max(0, last - 2)]);
    }
  }
  set(rock, body);
  const [tx, ty] = [Math.round(x + dx * (long - wide * 0.5)), Math.round(y + dy * (long - wide * 0.5))];
  return rock.set(tx, ty, ramp.at(-1));
}

/** A dark seam where a new piece meets what is painted around it. */
function set(rock: Grid, piece: Grid): Grid {
  rock.each((x, y, old) =>
    old !== "." && (piece.has(x - 1, y) || piece.has(x, y - 1) || piece.has(x + 1, y) || piece.has(x, y + 1))
      ? "o"
      : null,
  );
  return rock.lay(piece);
}

/** A six-sided column that stands on the ground; the ramp runs from dark to light. */
export function column(rock: Grid, left: number, top: number, wide: number, ramp = "abcde"): Grid {
  const piece = new Grid(rock.w, rock.h);
  for (let x = 0; x < wide; x++) {
    const first = top + (x === 0 || x === wide - 1 ? 1 : 0);
    for (let y = first; y < rock.h; y++) {
      const tone = y < first + 2 ? (x > wide * 0.7 ? 3 : 4) : x < wide * 0.3 ? 3 : x < wide * 0.7 ? 2 : 1;
      piece.set(left + x, y, ramp[Math.max(0, tone - (y > rock.h - 4 ? 1 : 0))]);
    }
  }
  return set(rock, piece);
}

/** A cube seen from the front and a little from above. */
export function cube(rock: Grid, left: number, top: number, edge: number, ramp: string): Grid {
  const piece = new Grid(rock.w, rock.h);
  const deep = Math.round(edge * 0.45);
  const [dark = "", shade = "", base = "", light = "", glint = ""] = ramp;
  for (let i = 0; i < deep; i++) {
    for (let x = 0; x < edge; x++) piece.set(left + deep - i + x, top + i, light);
    for (let y = 0; y < edge; y++) piece.set(left + edge + i, top + deep - i + y, y > edge - 3 ? dark : shade);
  }
  for (let y = 0; y < edge; y++)
    for (let x = 0; x < edge; x++) piece.set(left + x, top + deep + y, x + y < edge * 0.5 ? light : base);
  for (let x = 0; x < edge; x++) piece.set(left + x, top + deep, glint && x < 2 ? glint : light);
  return set(rock, piece);
}
