/*
 * Holds a buffer of RGBA pixels and the brushes that paint scenery into it. The brushes end in
 * `set`, which rounds and clips a position, or in `veil`, which blends a colour with what is
 * already there; many reach them through `each`, which walks a box. Their irregular shapes come
 * from `chance` and `roll`, which depend on their arguments alone, so the same calls give the same
 * pixels again. The buffer keeps no layers: paint from back to front, and call `water` only after
 * the scenery it is to mirror. `painted` ties a scene function to a size and encodes the result.
 */
import { png } from "./encode";
import type { Pic } from "./painter";

/** A wide picture in plain colours, with the brushes for skies, mountains, woods, water and light. */
type Rgb = readonly [red: number, green: number, blue: number];

/**
 * Expects six hex digits without a leading #, which would fail to parse and give black: "ffc870"
 * becomes 255, 200, 112.
 */
export const rgb = (hex: string): Rgb => {
  const value = Number.parseInt(hex, 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

/** The order in which a 4 x 4 field fills up: soft light without more colours. */
const DITHER = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5];
/**
 * The position picks one of 16 levels, repeated every four pixels. Adding 0.5 keeps the result
 * strictly between 0 and 1: x = 1, y = 0 finds 8 and gives 8.5 / 16, about 0.53.
 */
const threshold = (x: number, y: number): number => ((DITHER[(y & 3) * 4 + (x & 3)] ?? 0) + 0.5) / 16;

/** A number from 0 to 1 that depends on its arguments alone. */
export function chance(a: number, b = 0): number {
  // The constants only scatter the digits. Changing one of them redraws every picture that uses
  // `chance` or `roll`.
  const s = Math.sin(a * 127.1 + b * 311.7 + 17) * 43758.5453;
  return s - Math.floor(s);
}

/** A rolling line between -1 and 1 whose waves are about `length` pixels long. */
export function roll(x: number, length: number, seed: number): number {
  let sum = 0;
  // The weights add up to 1, so the sum stays within 0 to 1 and the last line can stretch it to -1
  // to 1. Each octave doubles the number of waves.
  for (const [octave, weight] of [0.55, 0.28, 0.17].entries()) {
    const at = (x / length) * 2 ** octave + seed * 31.7;
    const left = Math.floor(at);
    const t = at - left;
    const a = chance(left, seed + octave);
    // Blends between the values at two whole positions with a curve that is flat at both ends, so
    // the line has no kinks where pieces meet.
    sum += weight * (a + (chance(left + 1, seed + octave) - a) * t * t * (3 - 2 * t));
  }
  return sum * 2 - 1;
}

export class Landscape {
  readonly width: number;
  readonly height: number;
  readonly rgba: Uint8Array;

  constructor(width: number, height: number) {
    this.width = width;
    this.height = height;
    // Starts as opaque white. `set` writes three bytes per pixel, so the alpha of 255 is never
    // touched.
    this.rgba = new Uint8Array(width * height * 4).fill(255);
  }

  get(x: number, y: number): Rgb {
    // Positions outside are pulled to the nearest edge pixel, which lets `water` read past the
    // sides. The arguments must be whole numbers, since a fractional index finds nothing and reads
    // as 0.
    const i = (Math.max(0, Math.min(this.height - 1, y)) * this.width + Math.max(0, Math.min(this.width - 1, x))) * 4;
    return [this.rgba[i] ?? 0, this.rgba[i + 1] ?? 0, this.rgba[i + 2] ?? 0];
  }

  set(x: number, y: number, colour: Rgb): void {
    const [column, row] = [Math.round(x), Math.round(y)];
    // Brushes may run over the edge freely; without this test a column past the right side would
    // land in the next row.
    if (column < 0 || row < 0 || column >= this.width || row >= this.height) return;
    this.rgba.set(colour, (row * this.width + column) * 4);
  }

  /** Lays a colour over a pixel in steps of a fifth, dithered in between. */
  veil(x: number, y: number, colour: Rgb, share: number): void {
    const [column, row] = [Math.round(x), Math.round(y)];
    // The threshold decides between two neighbouring fifths: a share of 0.5 gives 2.5, which
    // becomes 3 steps where the threshold is 0.53 and 2 where it is 0.03. A share of 0 or less
    // changes nothing.
    const steps = Math.min(5, Math.floor(share * 5 + threshold(column, row)));
    if (steps <= 0) return;
    const below = this.get(column, row);
    this.set(column, row, below.map((v, i) => Math.round(v + ((colour[i] ?? 0) - v) * (steps / 5))) as unknown as Rgb);
  }

  /** Paints every pixel of a box for which the brush names a colour. */
  each(left: number, top: number, right: number, bottom: number, brush: (x: number, y: number) => Rgb | null): void {
    // The right and lower bounds are exclusive, the others are rounded down. The brush gets whole
    // coordinates inside the picture, so it needs no checks of its own.
    for (let y = Math.max(0, Math.floor(top)); y < Math.min(this.height, bottom); y++) {
      for (let x = Math.max(0, Math.floor(left)); x < Math.min(this.width, right); x++) {
        const colour = brush(x, y);
        if (colour) this.set(x, y, colour);
      }
    }
  }

  /** Colours from top to bottom, each reached at its height; neighbours dissolve into each other. */
  sky(...stops: readonly (readonly [y: number, colour: string])[]): void {
    this.each(0, 0, this.width, this.height, (x, y) => {
      // Stops must be in rising order of y. Above the first stop and below the last, both ends
      // become the same stop, so the share is 0 and the colour stays plain.
      const next = stops.findIndex(([at]) => at > y);
      const [from, above] = stops[next < 0 ? stops.length - 1 : Math.max(0, next - 1)] ?? [0, "000000"];
      const [to, below] = stops[next < 0 ? stops.length - 1 : next] ?? [0, "000000"];
      const share = to > from ? (y - from) / (to - from) : 0;
      // Four steps between two stops, dithered like `veil`. With stops at 0 and 14, row 7 is an
      // even half mix, while row 9 reaches 2.57 and so alternates between steps 2 and 3.
      const steps = Math.floor(share * 4 + threshold(x, y));
      const [a, b] = [rgb(above), rgb(below)];
      return a.map((v, i) => Math.round(v + ((b[i] ?? 0) - v) * (steps / 4))) as unknown as Rgb;
    });
  }

  /** A soft light around a point. */
  glow(cx: number, cy: number, radius: number, colour: string, strength = 1, squash = 1): void {
    const light = rgb(colour);
    // A `squash` above 1 flattens the light: with 5 it reaches only a fifth of the radius up and
    // down.
    for (let y = Math.floor(cy - radius / squash); y <= cy + radius / squash; y++) {
      for (let x = Math.floor(cx - radius); x <= cx + radius; x++) {
        if (x < 0 || y < 0 || x >= this.width || y >= this.height) continue;
        const distance = Math.hypot(x - cx, (y - cy) * squash) / radius;
        if (distance < 1) this.veil(x, y, light, (1 - distance) ** 1.6 * strength);
      }
    }
  }

  /** Lets the picture rise out of a plain colour at its top. */
  fade(colour: string, from: number, to: number): void {
    // `to` must lie below `from`. The plain colour is full down to `from` and thins out from
    // there: between 10 and 30, row 20 gets a share of 0.5.
    for (let y = 0; y < to; y++) {
      for (let x = 0; x < this.width; x++) this.veil(x, y, rgb(colour), Math.min(1, (to - y) / (to - from)));
    }
  }

  stars(count: number, lowest: number, colour: string, seed: number): void {
    for (let i = 0; i < count; i++) {
      const x = Math.floor(chance(i, seed) * this.width);
      // The power below 1 raises the chance value and so moves stars a little towards `lowest`,
      // without reaching it.
      const y = Math.floor(chance(i, seed + 1) ** 0.8 * lowest);
      const bright = chance(i, seed + 2);
      this.veil(x, y, rgb(colour), bright < 0.6 ? 0.4 : 1);
      // Only the brightest few get a faint cross around them.
      if (bright > 0.93)
        for (const [dx, dy] of [
          [1, 0],
          [-1, 0],
          [0, 1],
          [0, -1],
        ] as const)
          this.veil(x + dx, y + dy, rgb(colour), 0.4);
    }
  }

  moon(cx: number, cy: number, radius: number, colours: readonly [dark: string, base: string, light: string]): void {
    const [dark, base, light] = colours.map(rgb) as [Rgb, Rgb, Rgb];
    // Middle and size of each dark patch, as fractions of the radius, so the pattern grows with
    // the moon.
    const seas = [
      [-0.3, -0.25, 0.28],
      [0.25, 0.1, 0.34],
      [-0.2, 0.45, 0.2],
      [0.35, -0.45, 0.16],
      [0.05, 0.62, 0.14],
    ] as const;
    this.each(cx - radius, cy - radius, cx + radius + 1, cy + radius + 1, (x, y) => {
      const [u, v] = [(x - cx) / radius, (y - cy) / radius];
      if (Math.hypot(u, v) > 1) return null;
      // Blocks of two by two pixels share one chance value, which frays the outline of the
      // patches.
      const sea = seas.some(
        ([sx, sy, size]) =>
          Math.hypot(u - sx, (v - sy) * 1.2) < size * (0.85 + 0.3 * chance(Math.floor(x / 2), Math.floor(y / 2))),
      );
      // Measured from a point up and left of the middle, so the shadow forms a crescent at the
      // lower right; the threshold dithers its inner edge.
      const shade = Math.hypot(u + 0.25, v + 0.3) > 0.95 + 0.12 * threshold(x, y);
      return sea || shade ? (sea && shade ? dark : sea ? base : base) : light;
    });
  }

  /** Long flat clouds: dissolving bands with a lit upper edge. */
  clouds(y: number, spread: number, colour: string, light: string, seed: number, amount = 0.5): void {
    for (let row = -spread; row <= spread; row++) {
      for (let x = 0; x < this.width; x++) {
        // How dense the cloud is in a row: two sizes of noise, less towards the top and bottom of
        // the band, raised by `amount`. Only positive values are painted. `at * 3` slants the
        // shapes, and `spread` must not be 0 because it divides.
        const body = (at: number) =>
          roll(x + at * 3, 46, seed) * 0.75 +
          roll(x, 13, seed + 5) * 0.25 -
          Math.abs(at / spread) * 1.1 +
          amount -
          0.35;
        const thick = body(row);
        if (thick <= 0) continue;
        // If the cloud is empty two rows higher, this pixel belongs to its upper edge and takes
        // the light colour.
        const edge = body(row - 2) <= 0;
        this.veil(x, y + row, rgb(edge ? light : colour), Math.min(1, thick * 3 + (edge ? 0.35 : 0.15)));
      }
    }
  }

  /** Land below a line; the first colour is its lit rim, the others follow with depth. */
  land(line: (x: number) => number, colours: readonly string[], layer = 14): void {
    const tones = colours.map(rgb);
    for (let x = 0; x < this.width; x++) {
      const top = Math.round(line(x));
      for (let y = Math.max(0, top); y < this.height; y++) {
        const depth = y - top;
        // The rim is exactly one pixel; below it, each `layer` rows move on by one colour, with a
        // border broken by dither and noise. The clamp in the next line keeps deeper rows off the
        // rim colour and stops at the last one, so give at least two colours.
        const tone = depth < 1 ? 0 : 1 + Math.floor(depth / layer + threshold(x, y) - 0.5 + 0.5 * roll(x, 9, y));
        this.set(x, y, tones[Math.max(depth < 1 ? 0 : 1, Math.min(tones.length - 1, tone))] ?? [0, 0, 0]);
      }
    }
  }

  /** A mountain with a lit and a shaded flank on either side of a crooked ridge, and snow on top when `snow` is given. */
  mountain(
    px: number,
    py: number,
    base: number,
    slope: number,
    [light, shade]: readonly [string, string],
    seed: number,
    snow?: readonly [light: string, shade: string, depth: number],
  ): void {
    const [lit, dark] = [rgb(light), rgb(shade)];
    // Half the width of the foot plus some room for the rough outline. `slope` is the number of
    // rows the flank falls per pixel sideways and must not be 0.
    const reach = (base - py) / slope + 12;
    this.each(px - reach, py - 4, px + reach, base, (x, y) => {
      const side = Math.abs(x - px);
      // The roughness may not exceed half the distance from the peak, so the tip stays exactly at
      // `px`, `py`.
      const top = py + side * slope + roll(x, 14, seed) * Math.min(7, side * 0.5);
      if (y < top) return null;
      const depth = y - py;
      // The ridge also starts at the peak, winds more the deeper it gets, and drifts slowly to the
      // right.
      const ridge = px + roll(depth, 20, seed + 3) * Math.min(14, depth * 0.35) + depth * 0.12;
      const rib = roll(x * 1.4 + depth * (x < ridge ? 0.9 : -0.9), 17, seed + 7);
      // The same noise is read with two limits: left of the ridge most of it counts as lit, right
      // of it only the strongest ribs do.
      const bright = x < ridge ? rib > -0.32 : rib > 0.42;
      if (snow && depth < snow[2] + roll(x, 9, seed + 9) * snow[2] * 0.55 + rib * 10)
        return rgb(bright ? snow[0] : snow[1]);
      return bright ? lit : dark;
    });
  }

  pine(x: number, base: number, height: number, [light, shade]: readonly [string, string], seed = 0): void {
    const [lit, dark] = [rgb(light), rgb(shade)];
    const tier = Math.max(4, Math.round(height / 6));
    for (let row = 0; row < height; row++) {
      // The width grows with the row, swells within each tier and drops back at the next. For a
      // height of 30 a tier has 5 rows: row 9 spreads 2.9 pixels and row 10 only 2.1.
      const spread = (row / height) * height * 0.27 * (0.62 + 0.5 * ((row % tier) / tier)) + 0.4;
      for (let dx = -Math.ceil(spread); dx <= spread; dx++) {
        // Leaves out some pixels near the edge, so the outline looks like needles.
        if (Math.abs(dx) > spread - chance(row, dx + seed) * 0.9) continue;
        // The first two rows of a tier stay dark, as if the tier above threw its shadow on them.
        this.set(x + dx, base - height + row, dx < -spread * 0.15 && row % tier > 1 ? lit : dark);
      }
    }
    for (let row = 0; row < Math.max(1, height / 14); row++) this.set(x, base + row, dark);
  }

  /** Still water that mirrors what stands above the shore. */
  water(shore: number, colour: string, tint: number, glint: string, seed: number): void {
    const sea = rgb(colour);
    for (let y = shore; y < this.height; y++) {
      const depth = y - shore;
      // The mirrored rows shift sideways, and further the nearer they are to the viewer.
      const sway = Math.round(roll(y * 3, 7, seed) * (1 + depth / 26));
      for (let x = 0; x < this.width; x++) {
        // Reads only rows above `shore`, so water already painted is not mirrored again. With the
        // shore at 100, row 120 takes its colours from row 76; the factor 1.15 shortens the
        // reflection.
        const from = this.get(x + sway, Math.max(0, Math.round(shore - 1 - depth * 1.15)));
        this.set(x, y, from);
        // The copied pixel is tinted in place, more strongly with depth, so `set` must come first.
        this.veil(x, y, sea, Math.min(0.95, tint + depth / 260));
      }
    }
    // The power of 1.3 gathers the glints near the shore, and they may grow longer further down.
    for (let i = 0; i < (this.height - shore) * 1.4; i++) {
      const y = shore + 1 + Math.floor(chance(i, seed + 1) ** 1.3 * (this.height - shore));
      const length = 2 + Math.floor(chance(i, seed + 2) * (3 + (y - shore) / 9));
      const left = Math.floor(chance(i, seed + 3) * this.width);
      for (let x = left; x < left + length; x++) this.veil(x, y, rgb(glint), 0.3);
    }
  }

  /** Mist that is thickest at its middle. */
  mist(y: number, spread: number, colour: string, strength: number, seed: number): void {
    for (let row = -spread; row <= spread; row++) {
      for (let x = 0; x < this.width; x++) {
        // Noise can add a little beyond the plain slope, so the next line multiplies by a factor
        // that reaches 0 at both borders and leaves no hard edge.
        const share = (1 - Math.abs(row) / spread) * strength + roll(x + row * 2, 50, seed) * 0.16;
        this.veil(x, y + row, rgb(colour), Math.max(0, share * (1 - (row / spread) ** 2)));
      }
    }
  }

  /** A box lit from the left, and a pointed roof when it has a height. */
  tower(
    left: number,
    top: number,
    width: number,
    base: number,
    colours: readonly [string, string, string],
    roof = 0,
  ): void {
    const [lit, wall, dark] = colours.map(rgb) as [Rgb, Rgb, Rgb];
    // Battlements are gaps: in the top two rows, two of every four columns stay as they were, so
    // the background shows through.
    this.each(left, top, left + width, base, (x, y) => {
      const across = (x - left) / width;
      if (y < top + 2 && !roof && (x - left) % 4 > 1) return null; // battlements
      return across < 0.22 ? lit : across > 0.66 ? dark : wall;
    });
    // The roof is stacked above `top` and widens to 1.5 pixels beyond the wall on each side in its
    // lowest row.
    for (let row = 0; row < roof; row++) {
      const half = ((row + 1) / roof) * (width / 2 + 1.5);
      const middle = left + width / 2 - 0.5;
      for (let x = Math.ceil(middle - half); x <= middle + half; x++)
        this.set(x, top - roof + row, x < middle - half * 0.3 ? wall : dark);
    }
  }

  /** Typed rows; each letter of the key is a colour, "." leaves a pixel as it is. */
  stamp(left: number, top: number, key: Record<string, string>, rows: string): void {
    // Rows are split at any whitespace, so a template string may be indented. An empty row has to
    // be typed as dots, or the rest moves up.
    for (const [dy, row] of rows.trim().split(/\s+/).entries()) {
      for (const [dx, letter] of [...row].entries()) {
        const colour = key[letter];
        if (colour) this.set(left + dx, top + dy, rgb(colour));
      }
    }
  }

  /** Sets another drawing into the picture, with a soft shadow under it when it stands on something. */
  put(pic: Pic, left: number, top: number, standing = false): void {
    const pixels = pic.rgba();
    // The shadow comes before the drawing's pixels and so stays behind them. For a drawing 32
    // pixels wide it reaches about 13 pixels sideways and under 3 up and down.
    if (standing) this.glow(left + pic.width / 2, top + pic.height - 2, pic.width * 0.42, "08060c", 0.8, 5);
    for (let i = 0; i < pic.width * pic.height; i++) {
      const [red = 0, green = 0, blue = 0, alpha = 0] = pixels.subarray(i * 4, i * 4 + 4);
      // Pixels are taken fully or not at all, with the limit at half opacity; nothing is blended.
      if (alpha > 127) this.set(left + (i % pic.width), top + Math.floor(i / pic.width), [red, green, blue]);
    }
  }

  /** A crooked branch that forks until it is thin. */
  branch(
    x: number,
    y: number,
    angle: number,
    length: number,
    width: number,
    colours: readonly [string, string],
    seed: number,
  ): void {
    const [lit, dark] = colours.map(rgb) as [Rgb, Rgb];
    let [px, py, direction] = [x, y, angle];
    for (let step = 0; step < length; step++) {
      // wood wanders, and turns to the light
      direction += (chance(step, seed) - 0.5) * 0.3 + (-Math.PI / 2 - direction) * 0.012;
      px += Math.cos(direction);
      py += Math.sin(direction);
      // The branch thins to 40 percent of its width at the end, but a stroke of at least one pixel
      // remains.
      const half = Math.max(0.3, (width / 2) * (1 - (step / length) * 0.6));
      for (let dx = -Math.round(half); dx <= Math.round(half); dx++)
        this.set(px + dx, py, dx < -half * 0.4 && half > 1 ? lit : dark);
    }
    // This is what ends the recursion. Each fork has 0.6 of the width, so 4 goes to 2.4, 1.44 and
    // 0.86, and the last of these is drawn but does not fork.
    if (width < 1) return;
    for (const [turn, i] of [
      [-0.42, 1],
      [0.4, 2],
    ] as const)
      this.branch(
        px,
        py,
        direction + turn + (chance(i, seed) - 0.5) * 0.4,
        length * (0.62 + chance(i, seed + 1) * 0.2),
        width * 0.6,
        colours,
        seed * 2 + i,
      );
  }

  /** A clump of leaves: ragged, lit from the upper left, with dark gaps. */
  leaves(cx: number, cy: number, radius: number, colours: readonly [string, string, string], seed: number): void {
    const [light, base, dark] = colours.map(rgb) as [Rgb, Rgb, Rgb];
    this.each(cx - radius * 1.4, cy - radius * 1.2, cx + radius * 1.4, cy + radius * 1.2, (x, y) => {
      const [u, v] = [(x - cx) / radius, (y - cy) / (radius * 0.78)];
      // The sine gives nine bulges around the clump, and the noise in blocks of two pixels frays
      // them.
      const edge = 1 + 0.14 * Math.sin(Math.atan2(v, u) * 9 + seed) + 0.16 * (chance(x >> 1, y >> 1) - 0.5);
      if (Math.hypot(u, v) > edge) return null;
      // Brightness rises towards the top and the left. The noise comes in patches of four by two
      // pixels, shifted in alternate pairs of rows, so the tones look like leaves and not like
      // stripes.
      const lit = -u * 0.5 - v * 0.85 + (chance((x + (y & 2)) >> 2, y >> 1) - 0.5) * 0.9;
      return lit > 0.42 ? light : lit > -0.25 ? base : dark;
    });
  }

  /** A tall trunk that widens towards its roots; bark runs along it. */
  trunk(
    x: number,
    top: number,
    base: number,
    width: number,
    colours: readonly [string, string, string],
    seed: number,
  ): void {
    const [lit, wood, dark] = colours.map(rgb) as [Rgb, Rgb, Rgb];
    for (let y = Math.max(0, top); y < base; y++) {
      // The trunk begins to widen 1.6 widths above the base: at a width of 10, that is over the
      // last 16 rows, where half the width grows from 5 towards 13.
      const flare = Math.max(0, 1 - (base - y) / (width * 1.6));
      const half = width / 2 + flare * flare * width * 0.8;
      const middle = x + roll(y, 70, seed) * width * 0.35;
      for (let px = Math.round(middle - half); px <= middle + half; px++) {
        // Multiplying the column by 40 gives neighbouring columns unrelated noise, while it
        // changes slowly down a column; that makes the streaks run along the trunk.
        const across = (px - middle) / half + roll(y + px * 40, 16, seed + 2) * 0.3;
        this.set(px, y, across < -0.55 ? lit : across < 0.25 ? wood : dark);
      }
    }
  }

  /** Curtains of light that hang in the sky. */
  aurora(y: number, height: number, colours: readonly [low: string, high: string], seed: number, strength = 0.7): void {
    for (let x = 0; x < this.width; x++) {
      // The lower edge waves with two rhythms, a slow noise and a regular sine.
      const foot = y + roll(x, 74, seed) * height * 0.45 + Math.sin(x / 21 + seed) * 5;
      const tall = height * (0.6 + 0.5 * chance(Math.floor(x / 2), seed) * (0.6 + 0.4 * roll(x, 18, seed + 1)));
      const bright = strength * (0.62 + 0.38 * roll(x, 26, seed + 2));
      for (let up = 0; up < tall; up++) {
        // Light fades towards the top, and the factor `up / 14` also lets it rise softly from the
        // foot, so the curtain has no hard lower edge.
        const share = up / tall;
        this.veil(
          x,
          foot - up,
          rgb(share < 0.35 ? colours[0] : colours[1]),
          bright * (1 - share) ** 1.3 * Math.min(1, up / 14),
        );
      }
    }
  }
}

/** The file of a landscape, painted when it is asked for. */
export const painted =
  (width: number, height: number, paint: (scene: Landscape) => void): (() => Uint8Array) =>
  () => {
    // Every call starts with a fresh scene, so asking twice for a file does not paint over the
    // first result.
    const scene = new Landscape(width, height);
    paint(scene);
    return png(width, height, scene.rgba);
  };
