import { sharedRandom } from "../core/random";
import type { SkillId } from "../core/types";
import {
  _sfxBus,
  _sfxMagicBus,
  _sfxReady,
  audio,
  play,
  playVaried,
  startOf,
  takesSound,
  tuned,
  tuning,
} from "./engine";
import { jingleIsDue } from "./jingles";
import { _sfxHum, noiseSource, SILENCE, sound, type Voice } from "./voices";

/** A factor near 1. */
const about = (spread: number): number => 1 + (sharedRandom() - 0.5) * spread;

// biome-ignore format: one voice a line
const STRUCK = {
  mining: [
    // at  shape       Hz    to   s     peak  attack Q
    [0, "sine",     2350, 0,   0.11, 0.16],
    [0, "sine",     3720, 0,   0.07, 0.07],
    [0, "bandpass", 2600, 0,   0.05, 0.12, 0, 1.2],
    [0, "triangle", 330,  180, 0.07, 0.1],
  ],
  woodcutting: [
    [0, "triangle", 520,  310, 0.1,  0.18, 0.002],
    [0, "sine",     1040, 620, 0.05, 0.08, 0.002],
    [0, "bandpass", 2000, 800, 0.05, 0.32, 0, 1.2],
    [0, "sine",     150,  90,  0.12, 0.1],
  ],
  fishing: [
    [0,    "lowpass", 2400, 350, 0.28, 0.16, 0, 0.7],
    [0.02, "sine",    640,  330, 0.12, 0.1],
  ],
  cooking: [
    [0,    "highpass", 3800, 0, 0.42, 0.06, 0, 0.7],
    [0.02, "triangle", 1400, 0, 0.06, 0.05],
  ],
  smithing: [
    [0, "sine",     1020, 0, 0.5,  0.09],
    [0, "sine",     1530, 0, 0.41, 0.045],
    [0, "sine",     2290, 0, 0.32, 0.03],
    [0, "sine",     3180, 0, 0.23, 0.0225],
    [0, "highpass", 3000, 0, 0.04, 0.16, 0, 0.8],
  ],
  alchemy: [
    [0,    "sine", 480, 1250, 0.07, 0.08],
    [0.07, "sine", 570, 1420, 0.07, 0.08],
    [0.15, "sine", 660, 1590, 0.07, 0.08],
  ],
} as const satisfies Record<string, readonly Voice[]>;

// biome-ignore format: one voice a line
const CAUGHT: readonly Voice[] = [
  [0, "triangle", 500,  290, 0.12, 0.17, 0.002],
  [0, "sine",     1000, 580, 0.05, 0.06, 0.002],
  [0, "bandpass", 1500, 650, 0.06, 0.26, 0, 1.1],
  [0, "sine",     130,  80,  0.14, 0.1],
];

/** Two stitches, a tap, and a small tone that closes. */
function craft(t: number): void {
  const { ctx, out } = audio();
  const k = about(0.16);
  const tap = 0.17;
  const ring = 0.235;
  const note = 523;
  // biome-ignore format: one voice a line
  sound(t, [
    [0,                              "bandpass", 520 * k, 1250 * k, 0.075, 0.42, 0.03, 3],
    [0.085 + sharedRandom() * 0.015, "bandpass", 610 * k, 1410 * k, 0.067, 0.42, 0.03, 3],
    [tap,  "triangle", 410,  300, 0.07, 0.07,  0.002],
    [tap,  "sine",     150,  100, 0.08, 0.05],
    [ring, "sine",     note, 0,   0.3,  0.06,  0.003],
    [ring, "sine",     784,  0,   0.18, 0.012, 0.003],
  ]);
  const closing = ctx.createBiquadFilter();
  closing.type = "lowpass";
  closing.Q.value = 1.5;
  closing.frequency.setValueAtTime(3 * note * tuning.pitch, t + ring);
  closing.frequency.exponentialRampToValueAtTime(1.2 * note * tuning.pitch, t + ring + 0.18);
  closing.connect(out);
  sound(t, [[ring, "triangle", note, 0, 0.32, 0.08, 0.003]], closing);
}

function enchant(t: number): void {
  const bus = _sfxMagicBus();
  _sfxHum(t, 440, 0.48, 0.07, 0.018, "triangle", 2600, 1.02, bus);
  _sfxHum(t + 0.04, 660, 0.36, 0.03, 0.025, "sine", 2600, 1.02, bus);
  sound(t, [[0, "lowpass", 1800, 500, 0.36, 0.035, 0.04, 0.7]]);
}

/** The vowel's formants, and the chord that is sung: D4, A4 and D5. */
const FORMANTS = [
  { hz: 800, q: 5, level: 1 },
  { hz: 1150, q: 7, level: 0.6 },
  { hz: 2750, q: 10, level: 0.25 },
];
const SINGERS = [
  { hz: 293.7, level: 1 },
  { hz: 440, level: 0.8 },
  { hz: 587.3, level: 0.35 },
];

function sing(t: number): void {
  const { ctx } = audio();
  const end = t + 1.22;
  const gain = (value: number): GainNode => {
    const made = ctx.createGain();
    made.gain.value = value;
    return made;
  };

  const mouth = gain(0);
  mouth.gain.setValueAtTime(SILENCE, t);
  mouth.gain.linearRampToValueAtTime(0.08 * tuning.gain, t + 0.26);
  mouth.gain.linearRampToValueAtTime(0.065 * tuning.gain, t + 0.65);
  mouth.gain.exponentialRampToValueAtTime(SILENCE, t + 1.2);
  mouth.connect(_sfxBus(0.3));

  const throat = gain(1);
  for (const { hz, q, level } of FORMANTS) {
    const formant = ctx.createBiquadFilter();
    formant.type = "bandpass";
    formant.frequency.value = hz * tuning.pitch * about(0.03);
    formant.Q.value = q;
    throat.connect(formant).connect(gain(level)).connect(mouth);
  }

  for (const [i, { hz, level }] of SINGERS.entries()) {
    const voice = gain(0);
    voice.gain.setValueAtTime(0, t);
    voice.gain.linearRampToValueAtTime(level, t + 0.08 + 0.06 * i);
    voice.connect(throat);
    const vibrato = ctx.createOscillator();
    vibrato.frequency.value = 4.6 + 0.4 * i + sharedRandom() * 0.3;
    const depth = gain(0);
    depth.gain.setValueAtTime(0, t);
    depth.gain.linearRampToValueAtTime(14, t + 0.45);
    vibrato.connect(depth);
    vibrato.start(t);
    vibrato.stop(end);
    for (const cents of [-6, 6]) {
      const cord = ctx.createOscillator();
      cord.type = "sawtooth";
      cord.frequency.value = hz * tuning.pitch;
      // Nobody hears it change more often, and it costs a phone a lot.
      cord.detune.automationRate = "k-rate";
      cord.detune.setValueAtTime(cents - 25, t);
      cord.detune.linearRampToValueAtTime(cents, t + 0.15);
      depth.connect(cord.detune);
      cord.connect(voice);
      cord.start(t);
      cord.stop(end);
    }
  }

  const breath = gain(0);
  breath.gain.setValueAtTime(SILENCE, t);
  breath.gain.linearRampToValueAtTime(0.5, t + 0.1);
  breath.gain.exponentialRampToValueAtTime(0.06, t + 0.5);
  noiseSource(t, end).connect(breath).connect(throat);
}

/** A hand in a pocket and two coins, or a blow on the fingers. */
function steal(t: number, ok: boolean): void {
  if (!ok) {
    tuned(1, 0.8, () => sound(t, CAUGHT));
    return;
  }
  const coins: readonly [at: number, hz: number][] = [
    [0.025, 1480 * about(0.06)],
    [0.07 + sharedRandom() * 0.02, 1700 * about(0.06)],
  ];
  sound(t, [
    [0, "lowpass", 1100, 350, 0.07, 0.22, 0, 0.7],
    [0, "sine", 190, 120, 0.09, 0.07],
    ...coins.flatMap(([at, hz]): Voice[] => [
      [at, "sine", hz, 0, 0.1, 0.05, 0.002],
      [at, "sine", hz * 1.52, 0, 0.05, 0.012, 0.002],
    ]),
  ]);
}

interface SkillSound {
  make: (t: number, ok: boolean) => void;
  /** Brings it to the loudness of the others. */
  trim: number;
  /** Sounds with a clear pitch vary less, or they would be out of tune. */
  tonal?: true;
}

// biome-ignore format: one row a line
export const SKILL_SFX: Readonly<Partial<Record<SkillId, SkillSound>>> = {
  mining:      { trim: 0.64, make: (t) => sound(t, STRUCK.mining) },
  woodcutting: { trim: 1,    make: (t) => sound(t, STRUCK.woodcutting) },
  fishing:     { trim: 1.25, make: (t) => sound(t, STRUCK.fishing) },
  cooking:     { trim: 1.45, make: (t) => sound(t, STRUCK.cooking) },
  smithing:    { trim: 0.6,  make: (t) => sound(t, STRUCK.smithing) },
  crafting:    { trim: 0.78, make: craft, tonal: true },
  alchemy:     { trim: 1.85, make: (t) => sound(t, STRUCK.alchemy) },
  arcane_arts: { trim: 1.65, make: enchant, tonal: true },
  divinity:    { trim: 0.7,  make: sing, tonal: true },
  thieving:    { trim: 1.5,  make: steal },
};

/** The sound of an action that the eye sees land `delay` seconds from now. It leaves the stage to a jingle. */
export function sfxSkill(skill: SkillId, ok = true, delay = 0): void {
  const ctx = _sfxReady();
  const found = SKILL_SFX[skill];
  if (!ctx || !found || jingleIsDue() || !takesSound(ctx)) return;
  const start = startOf(ctx, delay);
  playVaried(found.tonal ? 0.4 : 1.2, found.trim, () => found.make(start, ok));
}

// biome-ignore format: one voice a line
const SFX_TREASURE: readonly Voice[] = [
  // G4, C5 and E5, each with its octave
  [0,    "triangle", 392,    0, 0.4, 0.07],
  [0,    "sine",     784,    0, 0.2, 0.012],
  [0.07, "triangle", 523.3,  0, 0.4, 0.07],
  [0.07, "sine",     1046.6, 0, 0.2, 0.012],
  [0.14, "triangle", 659.3,  0, 0.4, 0.07],
  [0.14, "sine",     1318.6, 0, 0.2, 0.012],
  [0.14, "bandpass", 2400, 1800, 0.25, 0.02, 0.05, 2],
];

/** A treasure flies to the character `delay` seconds from now. */
export function sfxTreasure(delay = 0): void {
  const ctx = _sfxReady();
  if (ctx?.state !== "running") return;
  const start = startOf(ctx, delay);
  play(1, 1, () => sound(start, SFX_TREASURE));
}
