/*
 * Turns finds of gear and tools into at most one jingle per short window. A find's best roll is
 * capped to the highest tier and kept in `due`, where better finds replace it until the timer
 * fires; then the state is cleared and the tier picks its jingle from the table. While a find is
 * pending, `jingleIsDue` holds, and skill sounds keep silent on it. Each jingle builds its own bus
 * and schedules all its notes at once, relative to the start time it is given.
 */
import { EQUIPMENT } from "../content/equipment";
import { TOOL_NAMES } from "../content/tools";
import { monotonicNow } from "../core/clock";
import { lookUp } from "../core/lookup";
import type { Rarity } from "../core/rarity";
import { after, cancel } from "../core/timers";
import { platform } from "../platform/platform";
import { _sfxBus, _sfxReady, audio, isRecent, play, sfxOn, takesSound } from "./engine";
import { _sfxBell, _sfxN, _sfxNoise, _sfxPad, _sfxTone, sound } from "./voices";

/** The jingles of the rarest tiers. Notes are in semitones above A4. */

const LOWEST_TIER = 15;
const HIGHEST_TIER = 21;

/** Bells at even distances, from `at` seconds on. */
function bells(t: number, notes: readonly number[], every: number, d: number, g: number, bus: AudioNode): void {
  for (const [i, note] of notes.entries()) _sfxBell(t + i * every, _sfxN(note), d, g, bus);
}

function godforged(t: number): void {
  bells(t, [3, 7, 10, 15], 0.085, 0.9, 0.16, _sfxBus(0.3, 0.72));
}

function voidborn(t: number): void {
  const bus = _sfxBus(0.4, 1.15);
  _sfxNoise(t, 0.45, 0.07, "bandpass", 300, 3000, 1.5, bus, 0.3);
  _sfxPad(t, _sfxN(-19), 1.4, 0.07, bus, 700);
  for (const [i, note] of [5, 8, 12].entries()) {
    const at = t + 0.35 + i * 0.11;
    _sfxTone(at, _sfxN(note), 0, 1, 0.11, "triangle", 0.01, bus);
    // The second tone is 0.6 % sharp, so the pair beats: note 12 is 880 Hz against about 885, some
    // five beats a second.
    _sfxTone(at, _sfxN(note) * 1.006, 0, 1, 0.06, "sine", 0.01, bus);
  }
}

function eternal(t: number): void {
  const bus = _sfxBus(0.45, 1.06);
  for (const [i, note] of [6, 10, 13, 17].entries()) {
    const hz = _sfxN(note);
    _sfxTone(t + i * 0.02, hz, hz * 1.003, 1.7, 0.07, "sine", 0.02, bus);
    _sfxTone(t + i * 0.02, hz * 2, 0, 1.2, 0.025, "sine", 0.02, bus);
  }
  _sfxBell(t + 0.12, _sfxN(25), 1.2, 0.06, bus);
}

function divine(t: number): void {
  const bus = _sfxBus(0.5, 1.1);
  for (const note of [-4, 0, 3, 8]) _sfxPad(t, _sfxN(note), 1.9, 0.035, bus, 1600);
  bells(t + 0.25, [15, 22], 0.18, 1.3, 0.1, bus);
}

function celestial(t: number): void {
  const bus = _sfxBus(0.4, 1.4);
  bells(t, [10, 12, 14, 17, 19, 22, 24, 26], 0.045, 0.6, 0.07, bus);
  for (const note of [10, 14, 17]) _sfxTone(t + 0.4, _sfxN(note), 0, 1.3, 0.04, "sine", 0.05, bus);
}

const ECHO_S = 0.19;
const ECHO_ENDS_S = 2.6;
const ECHO_GONE_MS = 6000;

/** Repeats what a bus plays, more quietly each time. */
function echo(bus: AudioNode, t: number): void {
  const { ctx, out } = audio();
  const delay = ctx.createDelay(0.25);
  delay.delayTime.value = ECHO_S;
  const feedback = ctx.createGain();
  feedback.gain.value = 0.45;
  // Lets the loop die away from 2.6 s on, well before it is taken apart at 6 s.
  feedback.gain.setTargetAtTime(0, t + ECHO_ENDS_S, 0.15);
  // The delay feeds itself through the gain, so repeats come every 0.19 s at 0.45, 0.2, 0.09 of
  // the level. Only the gain goes to the output; the bus already plays the original.
  bus.connect(delay).connect(feedback).connect(delay);
  feedback.connect(out);
  // A circle keeps itself alive.
  after(ECHO_GONE_MS, () => {
    delay.disconnect();
    feedback.disconnect();
  });
}

function transcendent(t: number): void {
  const bus = _sfxBus(0.45, 1.2);
  echo(bus, t);
  _sfxTone(t, _sfxN(-12), _sfxN(12), 0.44, 0.16, "triangle", 0.34, bus);
  bells(t + 0.38, [7, 11, 14, 19], 0.03, 1.6, 0.08, bus);
}

function primordial(t: number): void {
  const bus = _sfxBus(0.55, 1.15);
  const impact = audio().ctx.createBiquadFilter();
  impact.type = "lowpass";
  impact.frequency.setValueAtTime(2000, t);
  // An exponential ramp starts from the event before it, so the 2000 Hz must be set first.
  impact.frequency.exponentialRampToValueAtTime(220, t + 0.5);
  impact.connect(bus);
  sound(t, [[0, "sawtooth", 98, 49, 0.7, 0.35, 0.003]], impact);
  // biome-ignore format: one voice a line
  sound(t, [
    [0,    "sine",     70,   40,   0.8,  0.22,  0.005],
    [0,    "bandpass", 2200, 900,  0.04, 0.45,  0,   0.9],
    [0,    "lowpass",  2000, 150,  0.35, 0.16,  0,   0.8],
    [0.25, "highpass", 2000, 9000, 1.4,  0.035, 0.6, 0.7],
  ], bus);
  _sfxPad(t + 0.12, _sfxN(-24), 2.4, 0.06, bus, 900);
  _sfxPad(t + 0.12, _sfxN(-17), 2.4, 0.05, bus, 900);
  bells(t + 0.3, [0, 4, 7, 12], 0.07, 2, 0.1, bus);
}

/**
 * The order is the tier's: index 0 is tier 15 and index 6 is tier 21, so a new tier needs both an
 * entry here and a higher `HIGHEST_TIER`.
 */
export const RARE_SFX: readonly ((t: number) => void)[] = [
  godforged,
  voidborn,
  eternal,
  divine,
  celestial,
  transcendent,
  primordial,
];

/** What comes within this time is one find, of which only the best is heard. */
const WINDOW_MS = 120;
/** A phone that was busy for longer has missed the moment. */
const LATE_MS = 1000;

/**
 * `since` is null when nothing is pending; otherwise it is the time of the window's first find.
 */
const due = { tier: 0, since: null as number | null, timer: null as number | null };

export const jingleIsDue = (): boolean => isRecent(due.since, LATE_MS);

function playDue(): void {
  const { tier } = due;
  // Must be asked before `since` is cleared, or every jingle would count as late.
  const inTime = jingleIsDue();
  due.tier = 0;
  due.since = null;
  const ctx = inTime ? _sfxReady() : null;
  if (ctx && takesSound(ctx)) play(1, 1, () => RARE_SFX[tier - LOWEST_TIER]?.(ctx.currentTime + 0.02));
}

/**
 * The negated comparison also turns away NaN.
 */
export function sfxRareDrop(tier: number): void {
  if (!(tier >= LOWEST_TIER) || !sfxOn() || !platform.visible()) return;
  const wanted = Math.min(HIGHEST_TIER, tier);
  // A find that joins doesn't move the timer: tier 16 at 0 ms and tier 19 at 80 ms give one
  // jingle, the celestial one, at 120 ms.
  if (jingleIsDue()) {
    due.tier = Math.max(due.tier, wanted);
    return;
  }
  // A find that went stale may still have its timer waiting, which would end the new window too
  // early.
  cancel(due.timer);
  due.tier = wanted;
  due.since = monotonicNow();
  due.timer = after(WINDOW_MS, playDue);
}

/** Gear and tools are worth a jingle, ammunition isn't: it comes in many tiers at once. */
export function _rareGearSfx(name: string, rolls: readonly Rarity[]): void {
  const slot = lookUp(EQUIPMENT, name)?.slot;
  // The 0 keeps an empty list of rolls from giving -Infinity; it lies below the lowest tier and so
  // stays silent.
  if ((slot && slot !== "ammo") || TOOL_NAMES.has(name)) sfxRareDrop(Math.max(0, ...rolls.map(({ tier }) => tier)));
}
