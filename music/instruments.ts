// The instruments: each call makes the samples of one note, or of one breath.
import { RATE } from "./signal";

const TAU = 2 * Math.PI;
export const hertz = (midi: number) => 440 * 2 ** ((midi - 69) / 12);

let seed = 20;
/** The same "chance" at every render. */
export function chance() {
  seed = (seed + 0x6d2b79f5) | 0;
  let t = Math.imul(seed ^ (seed >>> 15), 1 | seed);
  t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
  return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
}
const noise = () => chance() * 2 - 1;

/** A plucked string: a tuned delay whose loop loses its high partials first. */
export function pluck(midi: number, velocity: number, o: { ring: number; soft: number; place: number }) {
  const f = hertz(midi),
    period = RATE / f,
    loss = 0.15,
    ring = o.ring * 2 ** ((60 - midi) / 32);
  const whole = Math.floor(period - loss - 0.3),
    part = period - loss - whole,
    tune = (1 - part) / (1 + part);
  const line = new Float32Array(whole),
    keep = 10 ** (-3 / (f * ring)),
    cut = o.soft * (0.45 + velocity);
  const top = Math.min(40, Math.floor(9000 / f));
  for (let n = 1; n <= top; n++) {
    const a = (Math.sin(n * Math.PI * o.place) / n) * Math.exp((-n * f) / cut);
    for (let i = 0; i < whole; i++) line[i] += a * Math.sin((TAU * n * i) / period);
  }
  const out = new Float32Array(Math.floor(RATE * Math.min(ring, 4.5)));
  let last = 0,
    x1 = 0,
    y1 = 0,
    finger = 0;
  for (let i = 0, p = 0; i < out.length; i++) {
    const x = line[p],
      low = ((1 - loss) * x + loss * last) * keep;
    last = x;
    y1 = tune * low + x1 - tune * y1;
    x1 = low;
    line[p] = y1;
    p = (p + 1) % whole;
    finger += 0.09 * (noise() - finger);
    const end = Math.min(1, (out.length - i) / (0.3 * RATE));
    out[i] = (x + finger * 0.35 * Math.exp(-i / 260)) * Math.min(1, i / 70) * end * velocity;
  }
  return out;
}

/** A small steel tooth: nearly harmonic below, bell-like and short above. */
export function musicBox(midi: number, velocity: number) {
  const f = hertz(midi),
    out = new Float32Array(Math.floor(RATE * 2.6));
  const partials = [
    [1, 1, 0.62],
    [2.004, 0.16, 0.34],
    [3.01, 0.05, 0.2],
    [5.42, 0.09 * velocity, 0.06],
    [6.27, 0.05 * velocity, 0.035],
  ];
  for (const [ratio, gain, decay] of partials) {
    if (ratio * f > 12000) continue;
    for (let i = 0; i < out.length; i++)
      out[i] += gain * Math.sin((TAU * f * ratio * i) / RATE) * Math.exp(-i / RATE / decay);
  }
  for (let i = 0; i < out.length; i++) out[i] *= velocity * Math.min(1, i / 90) * Math.min(1, (out.length - i) / 9000);
  return out;
}

/** A round plucked bass; partials two to five let small speakers suggest the low note. */
export function bass(midi: number, velocity: number, seconds: number) {
  const f = hertz(midi),
    out = new Float32Array(Math.floor(RATE * (seconds + 0.25)));
  [1, 0.62, 0.36, 0.17, 0.08, 0.03].forEach((gain, n) => {
    const decay = 1.5 / (1 + 0.8 * n);
    for (let i = 0; i < out.length; i++)
      out[i] += gain * Math.sin((TAU * f * (n + 1) * i) / RATE) * Math.exp(-i / RATE / decay);
  });
  for (let i = 0; i < out.length; i++)
    out[i] *= velocity * Math.min(1, i / 500) * Math.min(1, (out.length - i) / (0.25 * RATE));
  return out;
}

export type Blown = { at: number; len: number; midi: number; velocity: number };
export type Pipe = { partials: number[]; breath: number; attack: number; vibrato: number };
export const flute: Pipe = { partials: [1, 0.42, 0.2, 0.08, 0.04, 0.02], breath: 0.055, attack: 0.075, vibrato: 11 };
export const reed: Pipe = {
  partials: [1, 0.14, 0.5, 0.12, 0.26, 0.08, 0.13, 0.05, 0.06],
  breath: 0.018,
  attack: 0.09,
  vibrato: 6,
};

/** One breath of a wind instrument: slurred notes glide, vibrato comes late, loud is brighter than soft. */
export function blow(phrase: Blown[], pipe: Pipe) {
  const from = phrase[0].at,
    last = phrase[phrase.length - 1],
    fade = 0.16;
  const out = new Float32Array(Math.ceil((last.at + last.len - from + fade) * RATE));
  let phase = 0,
    pitch = phrase[0].midi,
    loud = 0,
    k = 0,
    band = 0,
    low = 0,
    air = 0,
    wobble = 0,
    drift = 0;
  for (let i = 0; i < out.length; i++) {
    const t = from + i / RATE;
    while (k + 1 < phrase.length && t >= phrase[k + 1].at) k++;
    const n = phrase[k],
      age = t - n.at,
      left = last.at + last.len - t;
    pitch += (n.midi - pitch) * 0.0021; // about 11 ms
    const late = Math.min(1, Math.max(0, (age - 0.32) / 0.6));
    wobble += (TAU * (4.7 + 0.35 * Math.sin(t * 0.9))) / RATE;
    drift += 0.0006 * (noise() - drift); // a player is never quite still
    const f = hertz(
      pitch + 2 * drift + (late * pipe.vibrato * Math.sin(wobble)) / 100 - 0.12 * Math.exp(-age / 0.03) * (k ? 0 : 1),
    );
    const shape = 0.8 + 0.2 * Math.sin(Math.PI * Math.min(1, age / n.len)) - (k ? 0.22 * Math.exp(-age / 0.035) : 0);
    const aim =
      left < 0
        ? 0
        : n.velocity *
          shape *
          (1 + 3 * drift) *
          (1 + 0.05 * late * Math.sin(wobble + 0.6)) *
          Math.min(1, 0.5 + left / 0.5);
    loud += (aim - loud) / (RATE * (left < 0 ? 0.035 : pipe.attack * (k ? 0.35 : 0.55)));
    phase += f / RATE;
    if (phase > 1) phase -= 1;
    let s = 0,
      bright = 1;
    for (let h = 0; h < pipe.partials.length; h++) {
      s += pipe.partials[h] * bright * Math.sin(TAU * phase * (h + 1));
      bright *= 0.35 + 0.75 * loud;
    }
    const g = 2 * Math.sin((Math.PI * Math.min(6000, f * 2)) / RATE); // breath, tuned an octave above the note
    const wind = noise();
    low += g * band;
    band += g * (wind - low - 0.55 * band);
    air += 0.45 * (wind - air);
    const chiff = 1 + 1.6 * Math.exp(-age / 0.045) * (k ? 0.35 : 1);
    out[i] = loud * (s + (band + 0.3 * air) * pipe.breath * chiff) * Math.min(1, (out.length - i) / 400);
  }
  return out;
}

/** One held pad note, one of its detuned layers. */
export function pad(midi: number, cents: number, seconds: number, bright: number) {
  const f = hertz(midi + cents / 100),
    table = new Float32Array(2049),
    cut = 600 + 1500 * bright;
  for (let n = 1; n * f < 6000 && n < 24; n++) {
    const a = 1 / n / Math.sqrt(1 + ((n * f) / cut) ** 4),
      shift = n * n * 1.7;
    for (let i = 0; i <= 2048; i++) table[i] += a * Math.sin((TAU * n * i) / 2048 + shift);
  }
  const rise = 0.55,
    fall = 0.8,
    out = new Float32Array(Math.floor((seconds + fall) * RATE));
  for (let i = 0, p = chance() * 2048; i < out.length; i++) {
    const t = i / RATE,
      k = Math.floor(p),
      up = Math.min(1, t / rise),
      down = Math.min(1, (seconds + fall - t) / fall);
    out[i] =
      (table[k] + (table[k + 1] - table[k]) * (p - k)) *
      Math.sin((up * Math.PI) / 2) ** 2 *
      Math.sin((down * Math.PI) / 2) ** 2;
    p += (f * 2048) / RATE;
    if (p >= 2048) p -= 2048;
  }
  return out;
}

export function drum(velocity: number) {
  const out = new Float32Array(RATE * 0.6);
  let phase = 0,
    skin = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    phase += (TAU * (92 + 40 * Math.exp(-t / 0.03))) / RATE;
    skin += 0.12 * (noise() - skin);
    out[i] =
      velocity * Math.min(1, i / 130) * (Math.sin(phase) * Math.exp(-t / 0.11) + skin * 0.5 * Math.exp(-t / 0.03));
  }
  return out;
}

export function shaker(velocity: number) {
  const out = new Float32Array(RATE * 0.16);
  let low = 0,
    band = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    low += 0.75 * band;
    band += 0.75 * (noise() - low - 0.8 * band);
    out[i] = velocity * band * Math.min(1, t / 0.03) ** 2 * Math.exp(-t / 0.03);
  }
  return out;
}
