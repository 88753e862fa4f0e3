import { monotonicNow } from "../core/clock";
import { game, hasGame } from "../core/game";
import { sharedRandom } from "../core/random";
import { after, cancel } from "../core/timers";
import { platform } from "../platform/platform";
import { sfxVolume } from "./volumes";

/*
 * Every sound effect is made at the moment it plays. This is what all of them go through: one audio context, which
 * sleeps when nothing is heard, a common volume, and a common room.
 */

/** Sleeping saves the phone's battery. */
const REST_MS = 40_000;
/** A phone needs a moment for the reverb, and the first seconds are full of taps. */
const REVERB_LATEST_MS = 20_000;
/** The first context of a launch can take so long that the tap which asks for it must be answered first. */
const AFTER_TAP_MS = 100;
const REVERB_SECONDS = 1.6;

interface Graph {
  ctx: AudioContext;
  /** Its gain is the player's volume. */
  out: GainNode;
  /** One second of white noise. */
  noise: AudioBuffer;
  verb: ConvolverNode | null;
  /** Where spells are heard. */
  magic: GainNode | null;
}

/** Made once, when something may first be heard. */
let graph: Graph | null = null;

export function audio(): Graph {
  if (!graph) throw new Error("there is no sound yet");
  return graph;
}

export const sfxOn = (): boolean => hasGame() && game.sfxEnabled !== false && game.sfxVolume !== 0;

/** Lets what plays follow the player's volume. */
export function followVolume(): void {
  if (graph) graph.out.gain.value = sfxVolume();
}

/** White noise, which may fade out by the third power. A draw for each sample would keep a phone busy ten times as long. */
function fillWithNoise(samples: Float32Array, fades = false): void {
  const { length } = samples;
  let state = Math.floor(sharedRandom() * 2 ** 32) | 0;
  for (let i = 0; i < length; i++) {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    const left = fades ? 1 - i / length : 1;
    samples[i] = (state / 2 ** 31) * left * left * left;
  }
}

function makeGraph(): Graph | null {
  const ctx = platform.audio.newContext();
  if (!ctx) return null;
  const out = ctx.createGain();
  out.connect(ctx.destination);
  const noise = ctx.createBuffer(1, ctx.sampleRate, ctx.sampleRate);
  fillWithNoise(noise.getChannelData(0));
  platform.timers.idle(_sfxVerb, REVERB_LATEST_MS);
  return { ctx, out, noise, verb: null, magic: null };
}

let restTimer: number | null = null;

function _sfxRest(ms: number): void {
  cancel(restTimer);
  restTimer = after(ms, sleep);
}

/** Silences everything until the next sound or tap. */
export function sleep(): void {
  if (graph?.ctx.state === "running") graph.ctx.suspend().catch(() => {});
}

/** The context to schedule a sound on, or null when none may be heard. It may still be waking up. */
export function _sfxReady(): AudioContext | null {
  if (!sfxOn() || !platform.visible()) return null;
  graph ??= makeGraph();
  if (!graph) return null;
  const { ctx } = graph;
  // A phone call leaves it in a state of its own.
  if (ctx.state !== "running") ctx.resume().catch(() => {});
  followVolume();
  _sfxRest(REST_MS);
  return ctx;
}

let waitsAt = -1;

/**
 * Whether a sound may be put on the context. One that can't wake up, before the first tap or during a call, has a clock
 * that stands: of all that comes meanwhile only the first waits there, or the rest would burst out together.
 */
export function takesSound(ctx: AudioContext): boolean {
  if (ctx.state === "running") return true;
  const free = ctx.currentTime !== waitsAt;
  waitsAt = ctx.currentTime;
  return free;
}

/** Makes ready for the next sound, which is then not late. */
export function wake(): void {
  if (!graph) after(AFTER_TAP_MS, _sfxReady);
  else if (graph.ctx.state !== "running") _sfxReady();
}

// ---- on time

/** What the eye forgives. */
const UNNOTICED_S = 0.03;

/** When a sound must start that goes with something `delay` seconds from now: devices play it later than they are told. */
export function startOf(ctx: AudioContext, delay: number): number {
  const latency = (ctx.baseLatency || 0) + (ctx.outputLatency || 0);
  const lead = Math.max(0, Math.min(0.2, latency) - UNNOTICED_S);
  return ctx.currentTime + Math.max(0.005, 0.01 + delay - lead);
}

// ---- no two alike

/** What the sound that is being made is higher and louder by. */
export const tuning = { pitch: 1, gain: 1 };

/** Makes a part of a sound, or a whole one, higher and louder. */
export function tuned(pitch: number, gain: number, make: () => void): void {
  const before = { ...tuning };
  tuning.pitch *= pitch;
  tuning.gain *= gain;
  try {
    make();
  } finally {
    Object.assign(tuning, before);
  }
}

/** Makes a sound a little differently each time. `spread` is in semitones. A sound that fails must not stop the game. */
export function playVaried(spread: number, gain: number, make: () => void): void {
  const pitch = 2 ** (((sharedRandom() - 0.5) * spread) / 12);
  play(pitch, gain * (0.85 + sharedRandom() * 0.3), make);
}

export function play(pitch: number, gain: number, make: () => void): void {
  try {
    tuned(pitch, gain, make);
  } catch (error) {
    console.warn("[sound]", error);
  }
}

/** Whether something is less than `ms` old. */
export const isRecent = (at: number | null | undefined, ms: number): boolean =>
  at !== null && at !== undefined && monotonicNow() - at < ms;

// ---- rooms

/** The way into the common reverb. */
function _sfxVerb(): ConvolverNode {
  const { ctx, out, verb } = audio();
  if (verb) return verb;
  const length = Math.floor(ctx.sampleRate * REVERB_SECONDS);
  const impulse = ctx.createBuffer(2, length, ctx.sampleRate);
  for (const channel of [0, 1]) fillWithNoise(impulse.getChannelData(channel), true);
  const made = ctx.createConvolver();
  made.buffer = impulse;
  made.connect(out);
  audio().verb = made;
  return made;
}

/** A way out with a level of its own, of which the share `wet` is also heard in the reverb. */
export function _sfxBus(wet = 0, level = 1): GainNode {
  const { ctx, out } = audio();
  const bus = ctx.createGain();
  bus.gain.value = level;
  bus.connect(out);
  if (wet) {
    const send = ctx.createGain();
    send.gain.value = wet;
    bus.connect(send).connect(_sfxVerb());
  }
  return bus;
}

export function _sfxMagicBus(): GainNode {
  const shared = audio();
  shared.magic ??= _sfxBus(0.3);
  return shared.magic;
}
