import { platform } from "../platform/platform";

/** Gives a uniform fraction in [0, 1). */
export type Draw = () => number;

const DEVICE: Draw = () => platform.random();
let source = DEVICE;

/** The one door for draws that need not come out the same twice. */
export const sharedRandom: Draw = () => source();

/** Lets `sharedRandom` draw from another source while `work` runs. The work must end before it returns: no promises. */
export function withRandom<T>(other: Draw, work: () => T): T {
  const before = source;
  source = other;
  try {
    return work();
  } finally {
    source = before;
  }
}

/** A whole number from a to b, both included. */
export const rand = (a: number, b: number): number => Math.floor(sharedRandom() * (b - a + 1)) + a;

/** Whether something of this chance happens. */
export const hits = (chance: number): boolean => sharedRandom() < chance;

/** A whole number that is x on average. */
export function _expectN(x: number): number {
  const sure = Math.floor(x);
  return sure + (sharedRandom() < x - sure ? 1 : 0);
}

// The generators below decide what every player sees on the same day, so they are fixed to the bit.

const TWO_32 = 4294967296;

/** FNV-1a over the UTF-16 code units of a text: an unsigned 32-bit seed. */
export function _seedFrom(text: string): number {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), 16777619);
  return hash >>> 0;
}

/** Mulberry32. */
export function _seededRandom(seed: number): Draw {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t = (t + Math.imul(t ^ (t >>> 7), t | 61)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / TWO_32;
  };
}

/** A linear congruential generator; the seed itself is never given out. */
export function makeSeededRand(seed: number): Draw {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / TWO_32;
  };
}

const PARK_MILLER = 2147483647;

/** One Park-Miller step: the fraction that belongs to a whole-number seed. */
export function seededRandom(seed: number): number {
  let state = seed % PARK_MILLER;
  if (state <= 0) state += PARK_MILLER - 1;
  return (((state * 16807) % PARK_MILLER) - 1) / (PARK_MILLER - 1);
}

/** The first n of a seeded shuffle of the list. */
export function shufflePick<T>(list: readonly T[], n: number, seed: number): T[] {
  const shuffled = [...list];
  let state = seed;
  for (let i = shuffled.length - 1; i > 0; i--) {
    state = Math.floor(seededRandom(state) * PARK_MILLER);
    const j = Math.floor(seededRandom(state) * (i + 1));
    [shuffled[i], shuffled[j]] = [shuffled[j] as T, shuffled[i] as T];
  }
  return shuffled.slice(0, n);
}
