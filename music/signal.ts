// Sound as samples, the filters and the room. Everything wraps round: what rings past the end sounds at the start.

export const RATE = 44100;
const TAU = 2 * Math.PI;

export class Stereo {
  readonly left: Float32Array;
  readonly right: Float32Array;
  constructor(readonly size: number) {
    this.left = new Float32Array(size);
    this.right = new Float32Array(size);
  }
  /** pan: -1 left to 1 right, equal power, with the far ear a little later. */
  add(sound: Float32Array, at: number, pan: number, gain: number) {
    const l = Math.cos(((pan + 1) * Math.PI) / 4) * gain,
      r = Math.sin(((pan + 1) * Math.PI) / 4) * gain;
    const start = Math.round(at) + 2 * this.size,
      late = Math.round(Math.abs(pan) * 14);
    const lateL = pan > 0 ? late : 0,
      lateR = pan < 0 ? late : 0;
    for (let i = 0; i < sound.length; i++) {
      this.left[(start + lateL + i) % this.size] += sound[i] * l;
      this.right[(start + lateR + i) % this.size] += sound[i] * r;
    }
  }
  mix(other: Stereo, gain: number) {
    for (let i = 0; i < this.size; i++) {
      this.left[i] += other.left[i] * gain;
      this.right[i] += other.right[i] * gain;
    }
  }
}

/** Runs a filter round the loop: the last seconds first, so that its memory is full when the first sample comes. */
function round(size: number, warm: number, run: (i: number, keep: boolean) => void) {
  for (let i = size - Math.floor(warm * RATE); i < size; i++) run(i, false);
  for (let i = 0; i < size; i++) run(i, true);
}

/** A peak, shelf or high-pass filter (the usual audio cookbook forms), in place. */
export function equalise(s: Stereo, kind: "peak" | "high-pass" | "high-shelf", f: number, db: number, q = 0.8) {
  const w = (TAU * f) / RATE,
    c = Math.cos(w),
    al = Math.sin(w) / (2 * q),
    A = 10 ** (db / 40),
    r = 2 * Math.sqrt(A) * al;
  const [b0, b1, b2, a0, a1, a2] =
    kind === "peak"
      ? [1 + al * A, -2 * c, 1 - al * A, 1 + al / A, -2 * c, 1 - al / A]
      : kind === "high-pass"
        ? [(1 + c) / 2, -1 - c, (1 + c) / 2, 1 + al, -2 * c, 1 - al]
        : [
            A * (A + 1 + (A - 1) * c + r),
            -2 * A * (A - 1 + (A + 1) * c),
            A * (A + 1 + (A - 1) * c - r),
            A + 1 - (A - 1) * c + r,
            2 * (A - 1 - (A + 1) * c),
            A + 1 - (A - 1) * c - r,
          ];
  for (const ch of [s.left, s.right]) {
    const dry = ch.slice();
    let x1 = 0,
      x2 = 0,
      y1 = 0,
      y2 = 0;
    round(s.size, 2, (i, keep) => {
      const x = dry[i],
        y = (b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2) / a0;
      x2 = x1;
      x1 = x;
      y2 = y1;
      y1 = y;
      if (keep) ch[i] = y;
    });
  }
  return s;
}

/** A room: sixteen delay lines that feed one another through a Hadamard matrix, darker at each pass. */
export function room(dry: Stereo, seconds: number): Stereo {
  const wet = new Stereo(dry.size),
    N = 16,
    v = new Float64Array(N),
    dark = new Float64Array(N);
  const sizes = [1049, 1181, 1301, 1433, 1579, 1697, 1823, 1951, 2089, 2213, 2351, 2477, 2609, 2741, 2887, 3023];
  const lines = sizes.map((n) => new Float32Array(n)),
    keep = sizes.map((n) => 10 ** ((-3 * n) / RATE / seconds));
  const before = Math.round(0.012 * RATE);
  const smear = [
    [113, 163, 389, 617],
    [127, 149, 421, 577],
  ].map((side) => side.map((n) => new Float32Array(n)));
  const diffuse = (x: number, side: number, i: number) =>
    smear[side].reduce((x, d) => {
      // four all-pass filters
      const p = i % d.length,
        y = d[p] - 0.62 * x;
      d[p] = x + 0.62 * y;
      return y;
    }, x);
  let step = 0;
  round(dry.size, 9, (i, store) => {
    const from = (i - before + dry.size) % dry.size;
    const l = diffuse(dry.left[from], 0, step),
      r = diffuse(dry.right[from], 1, step);
    let outL = 0,
      outR = 0;
    for (let k = 0; k < N; k++) {
      const x = lines[k][step % sizes[k]];
      dark[k] += 0.7 * (x - dark[k]);
      v[k] = dark[k] * keep[k];
      if (k & 1) outR += k & 2 ? -x : x;
      else outL += k & 2 ? -x : x;
    }
    for (let h = 1; h < N; h *= 2)
      for (let a = 0; a < N; a += 2 * h)
        for (let b = a; b < a + h; b++) {
          const p = v[b],
            q = v[b + h];
          v[b] = p + q;
          v[b + h] = p - q;
        }
    for (let k = 0; k < N; k++) lines[k][step % sizes[k]] = v[k] / 4 + (k & 1 ? r : l) * (k & 4 ? -0.35 : 0.35);
    step++;
    if (store) {
      wet.left[i] = outL;
      wet.right[i] = outR;
    }
  });
  return wet;
}

/** Integrated loudness (ITU-R BS.1770, gated) in LUFS. */
export function loudness(s: Stereo) {
  const k = new Stereo(s.size);
  k.mix(s, 1);
  equalise(equalise(k, "high-shelf", 1500, 4, Math.SQRT1_2), "high-pass", 38, 0, 0.5);
  const hop = RATE / 10,
    power: number[] = [];
  for (let a = 0; a + 4 * hop <= s.size; a += hop) {
    let sum = 0;
    for (let i = a; i < a + 4 * hop; i++) sum += k.left[i] ** 2 + k.right[i] ** 2;
    power.push(sum / (4 * hop));
  }
  const level = (list: number[]) => -0.691 + 10 * Math.log10(list.reduce((a, b) => a + b, 0) / list.length);
  const heard = power.filter((p) => level([p]) > -70),
    gate = level(heard) - 10;
  return level(heard.filter((p) => level([p]) > gate));
}

/** The peak between the samples (four times oversampled) in dB. */
export function truePeak(s: Stereo) {
  let peak = 0;
  const taps = [0, 1, 2, 3].map((q) =>
    [...Array(24).keys()].map((j) => {
      const x = j - 11 - q / 4;
      return (x ? Math.sin(Math.PI * x) / (Math.PI * x) : 1) * Math.cos((Math.PI * x) / 25) ** 2;
    }),
  );
  for (const ch of [s.left, s.right])
    for (let i = 0; i < s.size; i++) {
      if (Math.abs(ch[i]) < peak * 0.6) continue;
      for (const row of taps) {
        let y = 0;
        for (let j = 0; j < 24; j++) y += row[j] * ch[(i + j - 11 + s.size) % s.size];
        peak = Math.max(peak, Math.abs(y));
      }
    }
  return 20 * Math.log10(peak);
}
