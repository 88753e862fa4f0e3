import { chance } from "../landscape";

/** Letters and the colours that they stand for. */
export const colours = (letters: string, text: string): Record<string, string> =>
  Object.fromEntries(text.split(" ").map((hex, i) => [letters.charAt(i), `#${hex}`]));

export type Point = readonly [x: number, y: number];

/** A stage drawing in the making: every pixel holds a letter of its palette, or "." where nothing is painted. */
export class Grid {
  readonly w: number;
  readonly h: number;
  private readonly cells: string[];

  constructor(w: number, h: number) {
    this.w = w;
    this.h = h;
    this.cells = Array<string>(w * h).fill(".");
  }

  get(x: number, y: number): string {
    const [column, row] = [Math.round(x), Math.round(y)];
    if (column < 0 || row < 0 || column >= this.w || row >= this.h) return ".";
    return this.cells[row * this.w + column] ?? ".";
  }

  has(x: number, y: number): boolean {
    return this.get(x, y) !== ".";
  }

  set(x: number, y: number, letter: string | null | undefined): this {
    const [column, row] = [Math.round(x), Math.round(y)];
    if (letter && column >= 0 && row >= 0 && column < this.w && row < this.h)
      this.cells[row * this.w + column] = letter;
    return this;
  }

  /** Asks the brush for every pixel's letter; where it names none, the pixel stays as it is. */
  each(brush: (x: number, y: number, old: string) => string | null | undefined): this {
    for (let y = 0; y < this.h; y++) for (let x = 0; x < this.w; x++) this.set(x, y, brush(x, y, this.get(x, y)));
    return this;
  }

  line(x0: number, y0: number, x1: number, y1: number, letter: string): this {
    const steps = Math.max(Math.abs(x1 - x0), Math.abs(y1 - y0), 1);
    for (let i = 0; i <= steps; i++) this.set(x0 + ((x1 - x0) * i) / steps, y0 + ((y1 - y0) * i) / steps, letter);
    return this;
  }

  /** Typed rows; "." leaves a pixel as it is and "_" clears it. */
  type(left: number, top: number, rows: string): this {
    for (const [dy, row] of rows.trim().split(/\s+/).entries())
      for (const [dx, letter] of [...row].entries())
        if (letter !== ".") this.set(left + dx, top + dy, letter === "_" ? "." : letter);
    return this;
  }

  /** Lays another drawing over this one. */
  lay(other: Grid, dx = 0, dy = 0): this {
    for (let y = 0; y < other.h; y++)
      for (let x = 0; x < other.w; x++) if (other.has(x, y)) this.set(x + dx, y + dy, other.get(x, y));
    return this;
  }

  /** A line around all that is painted; what reaches the frame's sides or top gives up its last pixel for it. */
  outline(letter: string): this {
    const before = this.copy();
    const edge = (x: number, y: number) => x === 0 || y === 0 || x === this.w - 1;
    const near = (x: number, y: number) =>
      before.has(x - 1, y) || before.has(x + 1, y) || before.has(x, y - 1) || before.has(x, y + 1);
    return this.each((x, y, old) => ((old === "." ? near(x, y) : edge(x, y)) ? letter : null));
  }

  copy(): Grid {
    return new Grid(this.w, this.h).lay(this);
  }

  rows(): string[] {
    return Array.from({ length: this.h }, (_, y) => this.cells.slice(y * this.w, (y + 1) * this.w).join(""));
  }
}

/** A bunch of leaves: an ellipse around a point. */
export type Puff = readonly [x: number, y: number, rx: number, ry?: number];

const toneOf = (light: number): number => [-0.5, -0.08, 0.3, 0.62].filter((limit) => light > limit).length;

/**
 * Foliage in the letters of a ramp from dark to light. Paint the bunches from the top down: the lit top of each then
 * stands before the shade of the one above. The seam between them is also the ledge on which snow settles.
 */
export function foliage(
  crown: Grid,
  puffs: readonly Puff[],
  { ramp = "abcde", seam = "q", seed = 5, ragged = 0.22, leaves = 0.3 } = {},
): Grid {
  for (const [n, [cx, cy, rx, ry = rx * 0.8]] of puffs.entries()) {
    const light = (x: number, y: number) => (-(x - cx) / rx) * 0.5 - ((y - cy) / ry) * 0.78;
    if (n > 0 && seam) {
      for (let x = Math.ceil(cx - rx * 0.7); x < cx + rx * 0.45; x++) {
        const y = Math.round(cy - ry * Math.sqrt(1 - ((x - cx) / rx) ** 2)) - 1;
        if (crown.has(x, y)) crown.set(x, y, seam);
      }
    }
    for (let y = Math.floor(cy - ry - 1); y <= cy + ry + 1; y++) {
      for (let x = Math.floor(cx - rx - 1); x <= cx + rx + 1; x++) {
        const distance = Math.hypot((x - cx) / rx, (y - cy) / ry);
        if (distance < 1 - ragged * chance((x + (y & 1)) >> 1, y + (seed + n) * 7))
          crown.set(x, y, ramp[toneOf(light(x, y))]);
      }
    }
    // leaves of two or three pixels break the edges between the tones
    for (let i = 0; i < rx * ry * leaves; i++) {
      const angle = chance(i, seed + n) * Math.PI * 2;
      const r = Math.sqrt(chance(i, seed + n + 1)) * 0.94;
      const [x, y] = [Math.round(cx + Math.cos(angle) * r * rx), Math.round(cy + Math.sin(angle) * r * ry)];
      if (!crown.has(x, y)) continue;
      const tone = toneOf(light(x, y) + (chance(i, seed + n + 9) > 0.4 ? 0.36 : -0.36));
      crown.set(x, y, ramp[tone]);
      if (crown.has(x + 1, y)) crown.set(x + 1, y, ramp[tone]);
      if (chance(i, 77) > 0.5 && crown.has(x, y + 1)) crown.set(x, y + 1, ramp[Math.max(0, tone - 1)]);
    }
  }
  return crown;
}

/** A trunk from its edges at each height, lit from the left; the letters run from light to dark. */
export function trunk(
  wood: Grid,
  top: number,
  bottom: number,
  edges: (y: number) => readonly [left: number, right: number],
  letters = "xwvu",
): Grid {
  for (let y = top; y <= bottom; y++) {
    const [left, right] = edges(y).map(Math.round) as [number, number];
    for (let x = left; x <= right; x++) {
      const across = (x - left + 0.5) / (right - left + 1);
      wood.set(x, y, letters[across < 0.18 ? 0 : across < 0.45 ? 1 : across < 0.74 ? 2 : 3]);
    }
  }
  return wood;
}

/** A limb that thins out along its points: a dark underside, a lit top. */
export function limb(
  wood: Grid,
  points: readonly Point[],
  from: number,
  to: number,
  [light, mid, dark]: readonly [string, string, string] = ["w", "v", "u"],
): Grid {
  const lengths = points.slice(1).map(([x, y], i) => Math.hypot(x - (points[i]?.[0] ?? 0), y - (points[i]?.[1] ?? 0)));
  const total = lengths.reduce((sum, length) => sum + length, 0);
  let gone = 0;
  for (const [i, length] of lengths.entries()) {
    const [[x0, y0] = [0, 0], [x1, y1] = [0, 0]] = [points[i], points[i + 1]];
    const steep = Math.abs(y1 - y0) > Math.abs(x1 - x0);
    for (let step = 0; step <= length * 2; step++) {
      const t = Math.min(1, step / (length * 2));
      const thick = Math.max(1, Math.round(from + (to - from) * ((gone + length * t) / total)));
      const [x, y] = [Math.round(x0 + (x1 - x0) * t), Math.round(y0 + (y1 - y0) * t)];
      for (let d = 0; d < thick; d++) {
        const at = d - (thick >> 1);
        const letter = thick === 1 ? mid : d === 0 ? light : d === thick - 1 ? dark : mid;
        wood.set(steep ? x + at : x, steep ? y : y + at, letter);
      }
    }
    gone += length;
  }
  return wood;
}
