/** The part of `sounds.mjs` that runs in the browser. */
import type { CombatSound } from "../src/core/events";
import { _freshDefaults, game, replaceGame } from "../src/core/game";
import type { SkillId } from "../src/core/types";
import { usePlatform } from "../src/platform/platform";
import { COMBAT_SFX, sfxCombat } from "../src/sound/combat-sounds";
import { _sfxReady } from "../src/sound/engine";
import { sfxRareDrop } from "../src/sound/jingles";
import { SKILL_SFX, sfxSkill, sfxTreasure } from "../src/sound/skill-sounds";

/**
 * The contexts and buffers here share this rate, so a frame index means the same moment in each:
 * one second is 48,000 frames, one slot 288,000.
 */
const RATE = 48_000;
/** The longest sound with its echo. */
const SLOT_S = 6;
/** Loudness is what the ear hears of 400 ms. */
const MOMENT_S = 0.4;
/** Where a sound counts as over: 60 dB under its peak. */
const OVER = 0.001;

/**
 * The order of the entries decides the slots: `measure` flattens them for `render` and later walks
 * them in the same order to cut the recording apart.
 */
const FAMILIES: Readonly<Record<string, Readonly<Record<string, () => void>>>> = {
  skills: {
    ...Object.fromEntries(Object.keys(SKILL_SFX).map((skill) => [skill, () => sfxSkill(skill as SkillId)])),
    "thieving, caught": () => sfxSkill("thieving", false),
    "treasure find": () => sfxTreasure(),
  },
  fights: Object.fromEntries(
    Object.keys(COMBAT_SFX).map((kind) => [kind, () => sfxCombat(kind as CombatSound, null, 0.1)]),
  ),
  jingles: Object.fromEntries([15, 16, 17, 18, 19, 20, 21].map((tier) => [`tier ${tier}`, () => sfxRareDrop(tier)])),
};

/** Hz */
const BANDS: readonly [name: string, from: number, to: number][] = [
  ["< 200", 20, 200],
  ["< 800", 200, 800],
  ["< 3 k", 800, 3000],
  ["> 3 k", 3000, 20_000],
];

/** Plays all of them one after the other, each in a slot of its own. */
async function render(plays: readonly (() => void)[]): Promise<AudioBuffer> {
  const ctx = new OfflineAudioContext(2, plays.length * SLOT_S * RATE, RATE);
  // It says that it is suspended while sounds are put into it.
  Object.defineProperty(ctx, "state", { value: "running" });
  // No sound is higher or louder than usual, but the noise is noise.
  let usual: number[] = [];
  usePlatform({
    audio: { newContext: () => ctx as unknown as AudioContext, newLoop: () => null },
    clock: { deviceNow: () => 0, monotonicNow: () => ctx.currentTime * 1000 },
    // The first two draws of a sound give 0.5 each, and later ones are truly random. `put` refills
    // the list before each sound, so draws that one leaves over don't reach the next.
    random: () => usual.shift() ?? Math.random(),
    timers: {
      // Rendering doesn't keep pace with real time, so a delay can't be waited for: a callback due
      // in under a second runs at once, inside the call, and one of 1000 ms or more is dropped.
      after: (ms, run) => {
        if (ms < 1000) run();
        return 0;
      },
      every: () => 0,
      cancel: () => {},
      frame: () => {},
      idle: () => {},
    },
  });
  replaceGame(_freshDefaults());
  game.sfxVolume = 1;
  _sfxReady();
  for (const [i, play] of plays.entries()) {
    const put = () => {
      usual = [0.5, 0.5];
      play();
    };
    // The stops must be booked before rendering starts. The first sound is put in directly, since
    // a context can't be suspended at time 0, where it already stands. Stops fall on blocks of 128
    // frames; a slot is exactly 2,250 blocks, so a sound begins precisely where `measure` cuts.
    if (i)
      void ctx.suspend(i * SLOT_S).then(() => {
        put();
        return ctx.resume();
      });
    else put();
  }
  return ctx.startRendering();
}

type Filter = Pick<BiquadFilterOptions, "type" | "frequency" | "gain">;

async function filtered(sound: AudioBuffer, filters: readonly Filter[]): Promise<AudioBuffer> {
  const ctx = new OfflineAudioContext(2, sound.length, RATE);
  const source = new AudioBufferSourceNode(ctx, { buffer: sound });
  // `connect` returns the node it was given, so the reduction chains the filters in list order and
  // ends with the last one.
  filters
    .reduce<AudioNode>((from, filter) => from.connect(new BiquadFilterNode(ctx, filter)), source)
    .connect(ctx.destination);
  source.start();
  return ctx.startRendering();
}

const channels = (sound: AudioBuffer): Float32Array[] => [sound.getChannelData(0), sound.getChannelData(1)];

/**
 * A sum of squares over both channels, not a mean; `from` and `to` count frames.
 */
const energy = (sound: AudioBuffer, from = 0, to = sound.length): number =>
  channels(sound).reduce((sum, samples) => samples.subarray(from, to).reduce((e, x) => e + x * x, sum), 0);

/** The loudest moment, weighted as the ear does. */
async function loudnessOf(sound: AudioBuffer): Promise<number> {
  const weighted = await filtered(sound, [
    { type: "highshelf", frequency: 1500, gain: 4 },
    { type: "highpass", frequency: 38 },
  ]);
  const moment = MOMENT_S * RATE;
  let most = 0;
  // A window of 19,200 frames moves on by 2,400, or 50 ms, so a short burst can't hide by
  // straddling two windows.
  for (let from = 0; from + moment <= sound.length; from += moment / 8)
    most = Math.max(most, energy(weighted, from, from + moment) / moment);
  // A mean square of 0.01 gives -20 - 0.691 = -20.691; silence gives -Infinity.
  return 10 * Math.log10(most) - 0.691;
}

async function figures(sound: AudioBuffer) {
  const loudest = (samples: Float32Array) => samples.reduce((most, x) => Math.max(most, Math.abs(x)), 0);
  const peak = Math.max(...channels(sound).map(loudest));
  // Both channels are held against the common peak: at 0.5, the last sample above 0.0005 in either
  // one ends the sound.
  const lastHeard = (samples: Float32Array) =>
    samples.reduce((last, x, i) => (Math.abs(x) > peak * OVER ? i : last), -1);
  const end = Math.max(...channels(sound).map(lastHeard));
  const energies: number[] = [];
  for (const [, from, to] of BANDS)
    energies.push(
      energy(
        await filtered(sound, [
          { type: "highpass", frequency: from },
          { type: "lowpass", frequency: to },
        ]),
      ),
    );
  // The shares are of the four bands' sum, not of the unfiltered sound, so they add up to 1
  // although the filters' slopes overlap.
  const all = energies.reduce((sum, e) => sum + e, 0);
  return { seconds: end / RATE, peak, loudness: await loudnessOf(sound), spectrum: energies.map((e) => e / all) };
}

export async function measure() {
  const plays = Object.values(FAMILIES).flatMap((family) => Object.values(family));
  const all = await render(plays);
  let slot = 0;
  const families: Record<string, Record<string, Awaited<ReturnType<typeof figures>>>> = {};
  for (const [family, sounds] of Object.entries(FAMILIES)) {
    const measured: (typeof families)[string] = {};
    for (const name of Object.keys(sounds)) {
      const sound = new AudioBuffer({ numberOfChannels: 2, length: SLOT_S * RATE, sampleRate: RATE });
      // `slot` runs on across the families: the fourth sound starts at 3 * 288,000 = 864,000.
      const from = slot++ * sound.length;
      for (const [i, samples] of channels(all).entries())
        sound.copyToChannel(samples.slice(from, from + sound.length), i);
      measured[name] = await figures(sound);
    }
    families[family] = measured;
  }
  return { families, bands: BANDS.map(([name]) => name) };
}
