import { ramp } from "./ramps";
import { type Points, parsePoints, type Shape } from "./shapes";

/** How a layer is shaded and laid over what is below it. Without `tone`, `bevel` or `fn` it is rounded like a cushion. */
export interface LayerOptions {
  /** How far the rounding bulges: 1 for a ball, 0.75 for armour plates. */
  k?: number;
  /** Makes the rounded shading lighter (0.05 to 0.15) or darker. */
  lift?: number;
  tilt?: readonly [number, number];
  lo?: number;
  hi?: number;
  /** One flat tone. */
  tone?: number;
  /** A flat tone with a lit upper left rim and a dark lower right one. */
  bevel?: number;
  /** The tone of each pixel. */
  fn?: (x: number, y: number) => number;
  /** Tones that the layer's shadow takes from what lies to its lower right; 1 when absent. */
  sh?: number;
  /** 1: a dark seam around the layer where it lies on others; 2: an outline-dark one. */
  line?: 0 | 1 | 2;
  /** Only where something is painted already. */
  on?: boolean | 0 | 1;
  /** Only where this material is painted already. */
  onMat?: string;
  /** Only where nothing is painted yet. */
  under?: boolean | 0 | 1;
  /** How many of a pixel's 16 samples the shape must cover; 8 when absent. */
  cov?: number;
}

const LIGHT = [-0.52, -0.66, 0.54] as const;
const TONE_LIMITS = [0.02, 0.34, 0.74, 0.93];
const SAMPLES = 4;
const clampTone = (tone: number, lo = 0, hi = 5): number => Math.max(lo, Math.min(hi, tone));

/** A picture in the making: every pixel holds a material and one of its tones until the very end. */
export class Pic {
  readonly width: number;
  readonly height: number;
  private readonly mat: (string | null)[];
  private readonly tones: Int8Array;

  constructor(width = 32, height = width) {
    this.width = width;
    this.height = height;
    this.mat = Array<string | null>(width * height).fill(null);
    this.tones = new Int8Array(width * height);
  }

  private tone(i: number): number {
    return this.tones[i] ?? 0;
  }

  private inside(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  add(shape: Shape, material: string, options: LayerOptions = {}): this {
    ramp(material);
    const n = this.width;
    const coverage = new Uint8Array(n * this.height);
    for (let y = 0; y < this.height * SAMPLES; y++) {
      for (let x = 0; x < n * SAMPLES; x++) {
        if (shape((x + 0.5) / SAMPLES, (y + 0.5) / SAMPLES)) {
          const i = Math.floor(y / SAMPLES) * n + Math.floor(x / SAMPLES);
          coverage[i] = (coverage[i] ?? 0) + 1;
        }
      }
    }
    const needed = options.cov ?? 8;
    const full = (x: number, y: number) => this.inside(x, y) && (coverage[y * n + x] ?? 0) >= needed;
    const visible = this.mat.map((below, i) => {
      if ((coverage[i] ?? 0) < needed) return false;
      if (options.on && !below) return false;
      if (options.under && below) return false;
      return !options.onMat || below === options.onMat;
    });
    const flat = options.tone !== undefined || options.bevel !== undefined || options.fn !== undefined;
    const tones = flat ? flatTones(n, visible, full, options) : roundTones(n, this.height, shape, visible, options);
    this.shadeBelow(visible, options);
    visible.forEach((shown, i) => {
      if (!shown) return;
      this.mat[i] = material;
      this.tones[i] = tones[i] ?? 3;
    });
    return this;
  }

  /** The seam and the cast shadow of a new layer on its painted surroundings. */
  private shadeBelow(visible: readonly boolean[], options: LayerOptions): void {
    const n = this.width;
    const shadow = options.sh ?? 1;
    if (options.on && !options.line && !options.sh) return;
    const shows = (x: number, y: number) => this.inside(x, y) && visible[y * n + x] === true;
    for (let y = 0; y < this.height; y++) {
      for (let x = 0; x < n; x++) {
        const i = y * n + x;
        if (visible[i] || !this.mat[i]) continue;
        const fromUpperLeft = shows(x - 1, y) || shows(x, y - 1);
        const fromLowerRight = shows(x + 1, y) || shows(x, y + 1);
        if (options.line) {
          if (fromUpperLeft || fromLowerRight) this.tones[i] = options.line === 2 ? 0 : 1;
        } else if (fromUpperLeft && shadow && !options.under) {
          this.tones[i] = Math.max(1, this.tone(i) - shadow);
        }
      }
    }
  }

  /** Lightens or darkens what is painted under the shape: folds, gaps, stripes. */
  tint(shape: Shape, by: number, options: { mat?: string; lo?: number } = {}): this {
    const n = this.width;
    this.mat.forEach((material, i) => {
      if (!material || (options.mat && material !== options.mat)) return;
      if (shape((i % n) + 0.5, Math.floor(i / n) + 0.5)) {
        this.tones[i] = clampTone(this.tone(i) + by, options.lo ?? 1);
      }
    });
    return this;
  }

  /** Single pixels. */
  px(material: string, tone: number, points: Points): this {
    ramp(material);
    for (const [x = 0, y = 0] of parsePoints(points)) this.set(x, y, material, tone);
    return this;
  }

  private set(x: number, y: number, material: string, tone: number): void {
    if (!this.inside(x, y)) return;
    this.mat[y * this.width + x] = material;
    this.tones[y * this.width + x] = tone;
  }

  /** A line one pixel wide. Without a material, `tone` is added to the tones that are there. */
  ln(x0: number, y0: number, x1: number, y1: number, material: string | null, tone: number): this {
    const length = Math.max(Math.abs(x1 - x0), Math.abs(y1 - y0));
    for (let step = 0; step <= length; step++) {
      const x = Math.round(x0 + ((x1 - x0) * step) / (length || 1));
      const y = Math.round(y0 + ((y1 - y0) * step) / (length || 1));
      if (material !== null) this.set(x, y, material, tone);
      else if (this.inside(x, y) && this.mat[y * this.width + x]) {
        this.tones[y * this.width + x] = clampTone(this.tone(y * this.width + x) + tone);
      }
    }
    return this;
  }

  /** Stamps typed rows; the key gives each letter as "material tone"; "." leaves a pixel as it is, "_" clears it. */
  map(left: number, top: number, key: Record<string, string>, rows: string): this {
    rows
      .trim()
      .split(/\s+/)
      .forEach((row, dy) => {
        [...row].forEach((letter, dx) => {
          if (letter === ".") return;
          if (letter === "_") {
            if (this.inside(left + dx, top + dy)) this.mat[(top + dy) * this.width + left + dx] = null;
            return;
          }
          const [material, tone] = (key[letter] ?? "").split(" ");
          if (!material || tone === undefined) throw new Error(`no colour for the letter ${letter}`);
          ramp(material);
          this.set(left + dx, top + dy, material, Number(tone));
        });
      });
    return this;
  }

  /** Lays another picture over this one, moved and made lighter or darker, with a dark seam where the two meet. */
  paste(other: Pic, dx = 0, dy = 0, by = 0): this {
    const covers = (x: number, y: number) => other.inside(x, y) && other.mat[y * other.width + x] !== null;
    for (let y = 0; y < this.height; y++) {
      for (let x = 0; x < this.width; x++) {
        const [u, v] = [x - dx, y - dy];
        const i = y * this.width + x;
        if (covers(u, v)) {
          const from = v * other.width + u;
          this.set(x, y, other.mat[from] ?? "", clampTone(other.tone(from) + by, Math.min(1, other.tone(from))));
        } else if (this.mat[i] && (covers(u - 1, v) || covers(u + 1, v) || covers(u, v - 1) || covers(u, v + 1))) {
          this.tones[i] = 0;
        }
      }
    }
    return this;
  }

  /** Paints the finished picture again in other materials. */
  recolour(change: Record<string, string>): this {
    for (const material of Object.entries(change).flat()) ramp(material);
    this.mat.forEach((material, i) => {
      const other = material ? change[material] : undefined;
      if (other) this.mat[i] = other;
    });
    return this;
  }

  /** What a pixel of the finished picture shows; around the figure lies an outline that is softer on the lit side. */
  cell(x: number, y: number): { material: string; tone: number; colour: readonly number[] } | null {
    const painted = (u: number, v: number) => (this.inside(u, v) ? this.mat[v * this.width + u] : null) ?? null;
    const material = painted(x, y);
    if (material) {
      const portrait = this.height > 32 && this.width === this.height; // it runs off the lower edge
      const last = this.height - 1;
      const edge = x === 0 || y === 0 || x === this.width - 1 || (y === last && !portrait);
      const tone = edge ? 0 : this.tone(y * this.width + x);
      return { material, tone, colour: ramp(material)[tone] ?? [0, 0, 0] };
    }
    const before = painted(x, y - 1) ?? painted(x - 1, y);
    const near = before ?? painted(x, y + 1) ?? painted(x + 1, y);
    if (!near) return null;
    const [outline = [0, 0, 0], shadow = [0, 0, 0]] = ramp(near);
    const colour = before ? outline : outline.map((v, i) => v + ((shadow[i] ?? 0) - v) * 0.55);
    return { material: near, tone: 0, colour };
  }

  /** The colours, four bytes a pixel. */
  rgba(): Uint8Array {
    const out = new Uint8Array(this.width * this.height * 4);
    for (let y = 0; y < this.height; y++) {
      for (let x = 0; x < this.width; x++) {
        const cell = this.cell(x, y);
        if (cell) out.set([...cell.colour.map(Math.round), 255], (y * this.width + x) * 4);
      }
    }
    return out;
  }
}

function flatTones(
  n: number,
  visible: readonly boolean[],
  full: (x: number, y: number) => boolean,
  options: LayerOptions,
): Int8Array {
  const tones = new Int8Array(visible.length);
  visible.forEach((shown, i) => {
    if (!shown) return;
    const x = i % n;
    const y = Math.floor(i / n);
    let tone = options.fn ? options.fn(x, y) : (options.tone ?? options.bevel ?? 3);
    if (options.bevel !== undefined) {
      const lit = !full(x - 1, y) || !full(x, y - 1);
      const dark = !full(x + 1, y) || !full(x, y + 1);
      tone += lit && !dark ? 1 : dark && !lit ? -1 : 0;
    }
    tones[i] = clampTone(tone, options.lo ?? 1, options.hi ?? 5);
  });
  return tones;
}

/**
 * Blows the shape up like a cushion and lights it from the upper left: solves lap(u) = -4 inside it and takes
 * k * sqrt(u) as the height, so that an ellipse becomes a ball, a strip a cylinder and a ring a torus.
 */
function roundTones(
  n: number,
  height: number,
  shape: Shape,
  visible: readonly boolean[],
  options: LayerOptions,
): Int8Array {
  const fine = 2; // grid cells a pixel
  const size = n * fine + 2; // a free rim on every side
  const mask = new Uint8Array(size * (height * fine + 2));
  const cells: number[] = [];
  for (let y = 0; y < height * fine; y++) {
    for (let x = 0; x < n * fine; x++) {
      if (shape((x + 0.5) / fine, (y + 0.5) / fine)) {
        const i = (y + 1) * size + x + 1;
        mask[i] = 1;
        cells.push(i);
      }
    }
  }
  const u = new Float64Array(mask.length);
  const val = (i: number) => u[i] ?? 0;
  const widest = Math.min(Math.max(n, height) * fine, Math.sqrt(cells.length) * 1.4);
  const relax = 2 / (1 + Math.sin(Math.PI / Math.max(6, widest + 2)));
  for (let round = 0; round < 60; round++) {
    for (const i of cells) {
      u[i] = val(i) + relax * ((val(i - 1) + val(i + 1) + val(i - size) + val(i + size) + 4) / 4 - val(i));
    }
  }
  const k = options.k ?? 1;
  const [tiltX, tiltY] = options.tilt ?? [0, 0];
  const tones = new Int8Array(visible.length);
  visible.forEach((shown, pixel) => {
    if (!shown) return;
    let [a, b, c] = [0, 0, 0];
    for (let q = 0; q < fine * fine; q++) {
      const x = (pixel % n) * fine + (q % fine) + 1;
      const y = Math.floor(pixel / n) * fine + Math.floor(q / fine) + 1;
      const i = y * size + x;
      if (!mask[i]) continue;
      const gx = (-k * (val(i + 1) - val(i - 1))) / 4;
      const gy = (-k * (val(i + size) - val(i - size))) / 4;
      const gz = Math.sqrt(Math.max(val(i), 0.01));
      const length = Math.hypot(gx, gy, gz);
      a += gx / length;
      b += gy / length;
      c += gz / length;
    }
    const total = Math.hypot(a, b, c) || 1;
    a = a / total + tiltX;
    b = b / total + tiltY;
    c /= total;
    const light = (a * LIGHT[0] + b * LIGHT[1] + c * LIGHT[2]) / (Math.hypot(a, b, c) || 1) + (options.lift ?? 0);
    const tone = 1 + TONE_LIMITS.filter((limit) => light > limit).length;
    tones[pixel] = clampTone(tone, options.lo ?? 1, options.hi ?? 5);
  });
  calmTones(n, visible, tones);
  return tones;
}

/** Gives a pixel whose tone no neighbour shares the middle one of theirs: lone specks read as noise. */
function calmTones(n: number, visible: readonly boolean[], tones: Int8Array): void {
  for (let round = 0; round < 2; round++) {
    visible.forEach((shown, i) => {
      if (!shown) return;
      const x = i % n;
      const around = [x < n - 1 ? i + 1 : -1, x > 0 ? i - 1 : -1, i + n, i - n]
        .filter((j) => visible[j])
        .map((j) => tones[j] ?? 0);
      if (around.length > 1 && !around.includes(tones[i] ?? 0)) {
        around.sort((a, b) => a - b);
        tones[i] = around[around.length >> 1] ?? 0;
      }
    });
  }
}
