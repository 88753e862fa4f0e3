import { chance } from "../landscape";
import { colours, Grid } from "./grid";

/** Brushes for what lies around the scenes. They paint letters, so that another palette gives another season. */

export const mod = (a: number, n: number): number => ((a % n) + n) % n;

/** A drawing that repeats sideways, or both ways: what leaves it on one side comes back on the other. */
export class Tile extends Grid {
  private readonly both: boolean;

  constructor(w: number, h: number, both = false) {
    super(w, h);
    this.both = both;
  }

  private row(y: number): number {
    return this.both ? mod(Math.round(y), this.h) : y;
  }

  override get(x: number, y: number): string {
    return super.get(mod(Math.round(x), this.w), this.row(y));
  }

  override set(x: number, y: number, letter: string | null | undefined): this {
    return super.set(mod(Math.round(x), this.w), this.row(y), letter);
  }
}

/** Says where a tile would show its seam: the step across it must not be larger than the steps inside. */
export function seamless(name: string, rows: readonly string[]): void {
  const width = rows[0]?.length ?? 0;
  const step = (x: number) => rows.filter((row) => row.charAt(x) !== row.charAt((x + 1) % width)).length;
  const steps = Array.from({ length: width }, (_, x) => step(x));
  const seam = steps.pop() ?? 0;
  if (seam > Math.max(...steps)) throw new Error(`${name} shows its seam: ${seam} of ${rows.length} rows change there`);
}

/** A rolling line from -1 to 1 that closes after `w` pixels and has `n` waves. */
export function wave(x: number, w: number, n: number, seed: number): number {
  const at = (mod(x, w) / w) * n;
  const i = Math.floor(at);
  const t = at - i;
  const [a, b] = [chance(i % n, seed), chance((i + 1) % n, seed)];
  return (a + (b - a) * t * t * (3 - 2 * t)) * 2 - 1;
}

const mix = (a = "", b = ""): string =>
  [0, 2, 4]
    .map((i) => (Number.parseInt(a.slice(i, i + 2), 16) + Number.parseInt(b.slice(i, i + 2), 16)) >> 1)
    .map((value) => value.toString(16).padStart(2, "0"))
    .join("");

/** Where bands of sky meet, two rows are torn: which of their pixels are halfway between the bands. */
const TORN = [".x..xx..", "xxx.xx.x"] as const;

/** Four bands of sky, "abcd"; "efg" are the colours halfway between them. */
export const skyRows = (edges: readonly number[] = [8, 16, 24], width = 8): string[] =>
  new Tile(width, 40)
    .each((x, y) => {
      const above = edges.filter((edge) => y >= edge).length;
      const [meets, row] = edges.includes(y) ? [above - 1, TORN[1]] : [above, TORN[0]];
      const torn = (edges.includes(y) || edges.includes(y + 1)) && row[x % row.length] === "x";
      return torn ? "efg"[meets] : "abcd"[above];
    })
    .rows();

/** The colours of a sky, from the top down. */
export function skyColours(text: string): Record<string, string> {
  const bands = text.split(" ");
  return colours("abcdefg", [...bands, ...bands.slice(1).map((band, i) => mix(bands[i], band))].join(" "));
}

/**
 * Balls of cloud in "abc", from the shaded belly to the lit top; the lowest rows are cut flat and dark. Behind them the
 * sky may be covered down to a ragged edge.
 */
export function clouds(w: number, h: number, groups: number, seed: number, cover = 0): Tile {
  const sky = new Tile(w, h);
  for (let x = 0; x < w; x++) {
    const edge = cover && Math.round(cover + wave(x, w, 23, seed) * 1.3);
    for (let y = 0; y < edge; y++) sky.set(x, y, y === edge - 1 ? "a" : "b");
  }
  const balls: (readonly [x: number, y: number, r: number])[] = [];
  for (let group = 0; group < groups; group++) {
    const middle = ((group + chance(group, seed) * 0.5) / groups) * w;
    const wide = (w / groups) * (0.3 + chance(group, seed + 1) * 0.16);
    for (let i = 0; i < 8; i++) {
      const u = (i / 7) * 2 - 1;
      const r = h * 0.5 * (1 - u * u * 0.6) * (i % 2 ? 0.62 : 0.95) * (0.8 + 0.35 * chance(i, seed + group));
      balls.push([middle + u * wide, h - 1.5 - r * (i % 2 ? 0.8 : 0.62), Math.max(1.4, r)]);
    }
  }
  // each ball is lit by itself, the highest first
  for (const [cx, cy, r] of balls.sort((p, q) => p[1] - q[1])) {
    for (let y = Math.max(0, Math.floor(cy - r)); y < h; y++) {
      for (let x = Math.floor(cx - r - 1); x <= cx + r + 1; x++) {
        const [u, v] = [(x - cx) / r, (y - cy) / r];
        if (Math.hypot(u, v) > 1.02) continue;
        const light = -u * 0.3 - v;
        sky.set(x, y, y >= h - 2 ? "a" : light > 0.5 ? "c" : light > -0.3 ? "b" : "a");
      }
    }
  }
  return sky;
}

/** Sparse marks on a tile that repeats both ways: one to a cell of a shaken grid, even and yet without a pattern. */
export function specks(
  w: number,
  h: number,
  count: number,
  seed: number,
  mark: (tile: Tile, x: number, y: number, i: number) => void,
): Tile {
  const tile = new Tile(w, h, true);
  const columns = Math.max(1, Math.round(Math.sqrt((count * w) / h)));
  const rows = Math.ceil(count / columns);
  for (let i = 0; i < count; i++) {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const x = ((column + 0.15 + chance(i, seed) * 0.7 + (row % 2) * 0.5) / columns) * w;
    const y = ((row + chance(i, seed + 1) * 0.9 + column * 0.37) / rows) * h;
    mark(tile, Math.floor(x), Math.floor(y), i);
  }
  return tile;
}

export interface Lawn {
  /** How high the quiet lawn is, and how many tufts stand on a tile. */
  low: number;
  tufts: number;
  seed: number;
  /** How far the wind bends the tips. */
  lean?: number;
}

/** Grass in "abcde": dark feet, quiet blades, and tufts whose middle blade alone has a bright tip. */
export function grass(w: number, h: number, { low, tufts, seed, lean = 0 }: Lawn): Tile {
  const field = new Tile(w, h);
  for (let x = 0; x < w; x++) {
    const top = Math.round(low + wave(x, w, 9, seed) * 0.7 + (chance(x, seed + 1) > 0.75 ? 1 : 0));
    for (let up = 0; up < top; up++) field.set(x, h - 1 - up, up === 0 ? "a" : up === top - 1 ? "c" : "b");
  }
  for (let i = 0; i < tufts; i++) {
    const x = Math.round(((i + chance(i, seed + 4) * 0.7) / tufts) * w);
    const tall = low + 1.6 + chance(i, seed + 5) * (h - low - 1.2);
    for (const [dx, out, share] of [
      [-2, -1, 0.62],
      [2, 1, 0.55],
      [-1, 0, 0.84],
      [1, 1, 0.8],
      [0, 0, 1],
    ] as const) {
      const size = Math.round(tall * share);
      for (let up = 1; up < size; up++) {
        const bright = dx === 0 || (dx === -1 && i % 2 === 1);
        const letter = up === size - 1 ? (bright ? "e" : "d") : up > size - 3 && dx < 1 ? "d" : "c";
        const bent = up > size - 2 ? out - lean : up > low ? -Math.max(0, lean - 1) : 0;
        field.set(x + dx + bent, h - 1 - up, letter);
      }
    }
  }
  return field;
}

/** Blades that arch from a foot, in letters from dark to light: x, height, how far the tip leans. */
export function stalks(plant: Grid, list: readonly (readonly [number, number, number])[], ramp = "abcd"): Grid {
  for (const [x, tall, lean] of list) {
    for (let up = 0; up < tall; up++) {
      const share = up / tall;
      plant.set(x + lean * share * share, plant.h - 1 - up, ramp[Math.floor(share * ramp.length * 0.99)]);
    }
  }
  return plant;
}
