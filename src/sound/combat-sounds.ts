import { monotonicNow } from "../core/clock";
import type { CombatSound } from "../core/events";
import { type SpellElement, spellElement } from "../gear/spell-element";
import { _sfxMagicBus, _sfxReady, isRecent, playVaried, startOf, tuned } from "./engine";
import { _sfxHum, sound, type Voice } from "./voices";

/** Hz */
const ELEMENT_TONES: Readonly<Record<SpellElement, number>> = {
  fire: 110,
  ice: 147,
  lightning: 139,
  soul: 123,
  void: 117,
};

/** The share of the player's hit points from which a blow gets no louder. */
const HEAVY = 0.2;

function melee(t0: number, T: number): void {
  const swing = T - t0;
  if (swing > 0.05) sound(t0, [[0, "bandpass", 500, 1500, swing + 0.02, 0.05, swing, 1.4]]);
  // biome-ignore format: one voice a line
  sound(T, [
    [0, "lowpass",  2400, 500, 0.06, 0.16, 0, 0.9],
    [0, "triangle", 240,  150, 0.08, 0.08, 0.002],
    [0, "sine",     120,  65,  0.11, 0.07],
  ]);
}

function ranged(t0: number, T: number): void {
  const flight = T - t0;
  sound(t0, [
    [0, "triangle", 220, 165, 0.12, 0.07, 0.002],
    [0, "bandpass", 1300, 700, 0.03, 0.09, 0, 1.4],
  ]);
  if (flight > 0.08) sound(t0, [[0.03, "bandpass", 900, 1600, flight - 0.02, 0.03, flight - 0.04, 2]]);
  // biome-ignore format: one voice a line
  sound(T, [
    [0, "triangle", 420,  250, 0.06,  0.08, 0.002],
    [0, "lowpass",  2200, 600, 0.04,  0.12, 0, 0.9],
    [0, "bandpass", 950,  0,   0.025, 0.16, 0, 1.5],
    [0, "sine",     110,  70,  0.08,  0.06],
  ]);
}

function magic(t0: number, T: number): void {
  const hz = ELEMENT_TONES[spellElement()];
  const flight = T - t0;
  if (flight > 0.08)
    sound(t0, [
      [0, "lowpass", 900, 300, 0.14, 0.05, 0.025, 0.7],
      [0.04, "bandpass", 380, 760, flight + 0.02, 0.03, flight - 0.05, 1.2],
    ]);
  sound(T, [
    [0, "lowpass", 1600, 300, 0.12, 0.13, 0.008, 0.8],
    [0, "triangle", 2 * hz, 1.3 * hz, 0.1, 0.07, 0.002],
    [0, "sine", hz, 0.55 * hz, 0.12, 0.04],
  ]);
  _sfxHum(T, hz, 0.24, 0.07, 0.015, "triangle", 900, 1.01, _sfxMagicBus());
}

function hurt(_t0: number, T: number, weight: number): void {
  const k = 1 + Math.min(HEAVY, weight) * 1.5;
  // biome-ignore format: one voice a line
  sound(T, [
    [0, "bandpass", 1300, 600, 0.06, 0.13 * k, 0, 1.1],
    [0, "triangle", 620,  330, 0.09, 0.09 * k, 0.003],
    [0, "sine",     120,  70,  0.12, 0.06 * k],
  ]);
}

// biome-ignore format: one voice a line
const BLOCKED: readonly Voice[] = [
  [0, "bandpass", 2200, 0,           0.016, 0.07,  0, 1.4],
  [0, "sine",     720,  720 * 0.98,  0.085, 0.06,  0.001],
  [0, "sine",     1160, 1160 * 0.98, 0.06,  0.035, 0.001],
  [0, "sine",     1700, 1700 * 0.98, 0.04,  0.02,  0.001],
];

const block = (_t0: number, T: number): void => sound(T, BLOCKED);

function shield(t0: number, T: number, weight: number): void {
  tuned(1, 0.75, () => hurt(t0, T, weight));
  tuned(1, 0.7, () => block(t0, T));
}

// biome-ignore format: one voice a line
const FALLEN: readonly Voice[] = [
  [0, "lowpass",  2600, 280, 0.42, 0.05, 0.04, 0.7],
  [0, "bandpass", 900,  500, 0.05, 0.05],
  [0, "triangle", 640,  340, 0.24, 0.05, 0.012],
  [0, "sine",     110,  60,  0.18, 0.05, 0.008],
];

/** Of each group one sound is heard at a time. */
type Group = "hit" | "foe" | "kill";

interface Blow {
  /** Winds up at t0 and lands at T. */
  make: (t0: number, T: number, weight: number) => void;
  group: Group;
  /** Seconds until it lands. */
  flight: number;
  trim: number;
  /** Semitones between the lowest and the highest that it comes out. */
  spread: number;
}

// biome-ignore format: one row a line
export const COMBAT_SFX: Readonly<Record<CombatSound, Blow>> = {
  melee:  { group: "hit",  flight: 0.12, trim: 1.68, spread: 2,   make: melee },
  ranged: { group: "hit",  flight: 0.2,  trim: 2.1,  spread: 2,   make: ranged },
  magic:  { group: "hit",  flight: 0.27, trim: 1.5,  spread: 0.6, make: magic },
  hurt:   { group: "foe",  flight: 0.06, trim: 1.2,  spread: 2,   make: hurt },
  shield: { group: "foe",  flight: 0.06, trim: 1.3,  spread: 2,   make: shield },
  block:  { group: "foe",  flight: 0.06, trim: 1.2,  spread: 2,   make: block },
  kill:   { group: "kill", flight: 0,    trim: 1.3,  spread: 0.6, make: (_t0, T) => sound(T, FALLEN) },
};

const GROUP_MS = 300;
const KILL_AFTER_HIT_S = 0.07;

/** When each group was last heard. */
const heard: Partial<Record<Group, number>> = {};
/** When the last hit lands, on the context's clock. */
let hitLands = 0;

/** `at` is when it lands, in seconds from now, if not after the usual flight; `w` the share of the hit points that it took. */
export function sfxCombat(kind: CombatSound, at: number | null = null, w = 0): void {
  const { group, flight, trim, spread, make } = COMBAT_SFX[kind];
  if (isRecent(heard[group], GROUP_MS)) return;
  const ctx = _sfxReady();
  // One that is still waking up would be heard too late.
  if (ctx?.state !== "running") return;
  heard[group] = monotonicNow();
  const way = at ?? flight;
  let T = startOf(ctx, way);
  if (group === "kill") T = Math.max(T, hitLands + KILL_AFTER_HIT_S);
  let t0 = T;
  if (group === "hit") {
    t0 = Math.max(ctx.currentTime + 0.005, T - way);
    hitLands = T;
  }
  playVaried(spread, trim, () => make(t0, T, w));
}
