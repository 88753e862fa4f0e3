import { sharedRandom } from "../core/random";
import { audio, tuning } from "./engine";

/*
 * What all sounds are made of. Times are those of the audio context, in seconds; `g` is the loudest that a voice gets,
 * `d` how long it lasts. Ramps that curve can't reach 0, so silence is a little above it.
 */

export const SILENCE = 0.0001;
const TAIL_S = 0.02;
const VIBRATO_CENTS = 10;

/** The note so many semitones above 440 Hz. */
export const _sfxN = (semitones: number): number => 440 * 2 ** (semitones / 12);

/** Starts a source that ends by itself. */
function run(source: OscillatorNode, from: number, until: number): void {
  source.start(from);
  source.stop(until);
}

/** Moves a frequency from one value to another, or leaves it at the first. */
function glide(param: AudioParam, t: number, from: number, to: number, until: number): void {
  param.setValueAtTime(from * tuning.pitch, t);
  if (to && to !== from) param.exponentialRampToValueAtTime(to * tuning.pitch, until);
}

/** The common noise from a place of its own, so that no two bursts are the same. */
export function noiseSource(t: number, until: number): AudioBufferSourceNode {
  const { ctx, noise } = audio();
  const source = ctx.createBufferSource();
  source.buffer = noise;
  source.loop = true;
  source.start(t, sharedRandom() * 0.5);
  source.stop(until);
  return source;
}

export function _sfxTone(
  t: number,
  f0: number,
  f1: number,
  d: number,
  g: number,
  type: OscillatorType = "sine",
  a = 0.004,
  dest: AudioNode = audio().out,
): void {
  const { ctx } = audio();
  const tone = ctx.createOscillator();
  tone.type = type;
  glide(tone.frequency, t, f0, f1, t + d);
  const level = ctx.createGain();
  level.gain.setValueAtTime(SILENCE, t);
  level.gain.exponentialRampToValueAtTime(g * tuning.gain, t + a);
  level.gain.exponentialRampToValueAtTime(SILENCE, t + d);
  tone.connect(level).connect(dest);
  run(tone, t, t + d + TAIL_S);
}

/** Without an attack of its own it bursts. */
export function _sfxNoise(
  t: number,
  d: number,
  g: number,
  ftype: BiquadFilterType = "bandpass",
  f0 = 1000,
  f1 = 0,
  q = 1,
  dest: AudioNode = audio().out,
  a = 0,
): void {
  const { ctx } = audio();
  const filter = ctx.createBiquadFilter();
  filter.type = ftype;
  filter.Q.value = q;
  glide(filter.frequency, t, f0, f1, t + d);
  const level = ctx.createGain();
  level.gain.value = 0;
  level.gain.setValueAtTime(SILENCE, t);
  if (a) level.gain.linearRampToValueAtTime(g * tuning.gain, t + a);
  else level.gain.exponentialRampToValueAtTime(g * tuning.gain, t + 0.005);
  level.gain.exponentialRampToValueAtTime(SILENCE, t + d);
  noiseSource(t, t + d + TAIL_S)
    .connect(filter)
    .connect(level)
    .connect(dest);
}

/** A tone that closes while it sounds and trembles a little; it glides to `up` times its frequency. */
export function _sfxHum(
  t: number,
  f: number,
  d: number,
  g: number,
  a: number,
  type: OscillatorType,
  cut: number,
  up: number,
  dest: AudioNode,
): void {
  const { ctx } = audio();
  const end = t + d + TAIL_S;
  const tone = ctx.createOscillator();
  tone.type = type;
  glide(tone.frequency, t, f, f * up, t + a + 0.12);
  const vibrato = ctx.createOscillator();
  vibrato.frequency.value = 5 + sharedRandom();
  const depth = ctx.createGain();
  depth.gain.setValueAtTime(0, t);
  depth.gain.linearRampToValueAtTime(VIBRATO_CENTS, t + a + 0.15);
  vibrato.connect(depth).connect(tone.detune);
  const filter = ctx.createBiquadFilter();
  filter.type = "lowpass";
  filter.Q.value = 0.7;
  glide(filter.frequency, t, cut, cut * 0.4, t + d);
  const level = ctx.createGain();
  const peak = g * tuning.gain;
  level.gain.setValueAtTime(peak / 100, t);
  level.gain.exponentialRampToValueAtTime(peak, t + a);
  level.gain.exponentialRampToValueAtTime(SILENCE, t + d);
  tone.connect(filter).connect(level).connect(dest);
  run(tone, t, end);
  run(vibrato, t, end);
}

/** A broad soft chord tone. It has its own pitch and loudness whatever the sound is tuned to. */
export function _sfxPad(t: number, f: number, d: number, g: number, bus: AudioNode, cutoff = 1800): void {
  const { ctx } = audio();
  const filter = ctx.createBiquadFilter();
  filter.type = "lowpass";
  filter.frequency.value = cutoff;
  filter.connect(bus);
  for (const cents of [-7, 7]) {
    const tone = ctx.createOscillator();
    tone.type = "sawtooth";
    tone.frequency.value = f;
    tone.detune.value = cents;
    const level = ctx.createGain();
    level.gain.setValueAtTime(SILENCE, t);
    level.gain.linearRampToValueAtTime(g, t + 0.3 * d);
    level.gain.exponentialRampToValueAtTime(SILENCE, t + d);
    tone.connect(level).connect(filter);
    run(tone, t, t + d + 0.05);
  }
}

export function _sfxBell(t: number, f: number, d: number, g: number, bus: AudioNode): void {
  _sfxTone(t, f, 0, d, g, "sine", 0.003, bus);
  _sfxTone(t, f * 2.01, 0, d * 0.6, g * 0.35, "sine", 0.003, bus);
  _sfxTone(t, f * 3.02, 0, d * 0.35, g * 0.15, "sine", 0.003, bus);
}

type Wave = "sine" | "triangle" | "sawtooth";
type Filter = "lowpass" | "bandpass" | "highpass";

/**
 * A tone or a burst of noise as the tables of sounds hold it. It glides to another frequency unless that is 0. The attack
 * is the usual one where it is left out or 0; only noise has a Q.
 */
export type Voice = readonly [
  at: number,
  shape: Wave | Filter,
  hz: number,
  to: number,
  seconds: number,
  peak: number,
  attack?: number,
  q?: number,
];

const isFilter = (shape: Wave | Filter): shape is Filter => shape.endsWith("pass");

export function sound(t: number, voices: readonly Voice[], dest?: AudioNode): void {
  for (const [at, shape, hz, to, seconds, peak, attack, q] of voices) {
    if (isFilter(shape)) _sfxNoise(t + at, seconds, peak, shape, hz, to, q, dest, attack);
    else _sfxTone(t + at, hz, to, seconds, peak, shape, attack || undefined, dest);
  }
}
