// Plays the score into one loop: who plays when, how loud, and where they sit in the room.
import { bass, blow, chance, drum, flute, musicBox, pad, pluck, reed, shaker } from "./instruments";
import { beats, chordAt, chords, type Note, type Section, sections } from "./score";
import { equalise, loudness, RATE, room, Stereo, truePeak } from "./signal";

/** Samples in an MP3 frame: the loop is a whole number of frames. */
export const FRAME = 1152;
const SIZE = 4264 * FRAME;
/** The file begins a breath before the first note. */
const LEAD = 0.12;
const LOUDNESS = -18;

/** How long each bar takes: a phrase's last bar lingers, the coda slows down. The whole is then fitted to SIZE. */
const pace = sections.flatMap((s) => {
  const count = (s.to - s.from) / 3;
  return Array.from({ length: count }, (_, bar) => {
    const left = count - 1 - bar;
    if (s.name === "coda") return [1.12, 1.07, 1.03, 1][left];
    if (left === 0) return 1.045;
    return bar % 4 === 3 ? 1.02 : bar % 4 === 1 ? 0.985 : 1;
  });
});
const starts = [0];
for (const bar of pace) starts.push(starts[starts.length - 1] + bar);

function seconds(beat: number): number {
  const bar = Math.min(pace.length - 1, Math.floor(beat / 3));
  const share = (starts[bar] + (beat / 3 - bar) * pace[bar]) / starts[pace.length];
  return LEAD + (share * SIZE) / RATE;
}

/** A player's unevenness: more often small than large. */
const human = (spread: number): number => (chance() + chance() - 1) * spread;
const accent = (beat: number): number => (beat % 3 === 0 ? 1 : beat % 1 === 0 ? 0.9 : 0.82);

/** Each instrument's loudness in the mix and how much of it goes to the room. */
const DESK = {
  flute: [0.2, 0.34],
  reed: [0.18, 0.3],
  lute: [0.42, 0.25],
  box: [0.16, 0.5],
  harp: [0.32, 0.3],
  bass: [0.2, 0.06],
  pad: [0.048, 0.35],
  drum: [0.3, 0.2],
} as const;
type Stems = Record<keyof typeof DESK, Stereo>;

function playWinds(stems: Stems, s: Section): void {
  for (const [name, pipe, pan] of [
    ["flute", flute, 0.12],
    ["reed", reed, -0.36],
  ] as const) {
    const phrases: Note[][] = [];
    for (const note of s[name]) {
      if (note.slur && phrases.length > 0) phrases[phrases.length - 1].push(note);
      else phrases.push([note]);
    }
    for (const phrase of phrases) {
      const highest = Math.max(...phrase.map(({ midi }) => midi));
      const blown = phrase.map((n, i) => {
        const at = seconds(n.beat) + (i ? human(0.012) : -0.02);
        const end = seconds(n.beat + n.len) - (i === phrase.length - 1 ? 0.12 : 0);
        const velocity = (s.level[name] ?? 0) * (1 - 0.018 * (highest - n.midi)) * (0.94 + 0.06 * accent(n.beat));
        return { at, len: end - at, midi: n.midi, velocity };
      });
      stems[name].add(blow(blown, pipe), blown[0].at * RATE, pan, 1);
    }
  }
}

function playPlucked(stems: Stems, s: Section): void {
  for (const n of s.lute) {
    const sound = pluck(n.midi, (s.level.lute ?? 0) * accent(n.beat) * (1 + human(0.06)), {
      ring: 2.6,
      soft: 4200,
      place: 0.19,
    });
    stems.lute.add(sound, (seconds(n.beat) + human(0.01)) * RATE, 0.2, 1);
  }
  for (const n of s.box) {
    const sound = musicBox(n.midi, (s.level.box ?? 0) * accent(n.beat) * (1 + human(0.1)));
    stems.box.add(sound, (seconds(n.beat) + human(0.012)) * RATE, 0.42, 1);
  }
}

/** Broken chords in quavers that swell over four bars and leave the last breath of a section free. */
function playHarp(stems: Stems, s: Section): void {
  for (let i = 0; s.from + i / 2 < s.to; i++) {
    const beat = s.from + i / 2;
    const step = s.harp[i % s.harp.length];
    const breath = beat >= s.to - 3 && beat % 3 >= (s.name === "coda" ? 1.5 : 2.5);
    if (step === "." || breath) continue;
    const parts = chordAt(beat).pad;
    const midi = [...parts, parts[0] + 12, parts[1] + 12][Number(step)];
    const swell = 0.88 + 0.12 * Math.sin((Math.PI * ((Math.floor(i / 6) % 4) + (beat % 3) / 3)) / 4);
    const fade = s.name === "coda" ? 1 - (0.4 * (beat - s.from)) / (s.to - s.from) : 1;
    const velocity = (s.level.harp ?? 0) * accent(beat) * swell * (1 + human(0.1)) * fade;
    const sound = pluck(midi, velocity, { ring: 3.2, soft: 3200, place: 0.36 + human(0.05) });
    stems.harp.add(sound, (seconds(beat) + human(0.011)) * RATE, (midi - 64) / 26 + 0.1, 1);
  }
}

/** The chord's low note; where the bass is strong it walks to the next one on the third beat. */
function playBass(stems: Stems, s: Section): void {
  const level = s.level.bass;
  if (!level) return;
  const play = (midi: number, beat: number, len: number, velocity: number) => {
    const sound = bass(midi, velocity, seconds(beat + len) - seconds(beat));
    stems.bass.add(sound, (seconds(beat) + 0.004 + human(0.006)) * RATE, 0, 1);
  };
  for (const c of s.chords) {
    const next = chords[(chords.indexOf(c) + 1) % chords.length];
    const velocity = level * (1 + human(0.06));
    const walks = c.len === 3 && level >= 0.7 && next.bass !== c.bass;
    play(c.bass, c.beat, walks ? 2 : c.len, velocity);
    if (!walks) continue;
    const [between] = Array.from({ length: 16 }, (_, n) => n + 40)
      .filter((n) => c.pcs.includes(n % 12) && n !== c.bass && n !== next.bass)
      .sort((a, b) => Math.abs(a - next.bass) - Math.abs(b - next.bass));
    play(between, c.beat + 2, 1, velocity * 0.62);
  }
}

function playDrum(stems: Stems, s: Section): void {
  const level = s.level.drum;
  if (!level) return;
  for (let beat = s.from; beat < s.to - 3; beat++) {
    if (beat % 3 === 0) stems.drum.add(drum(level * (1 + human(0.1))), seconds(beat) * RATE, -0.05, 1);
    else {
      const sound = shaker(level * (beat % 3 === 2 ? 0.34 : 0.22) * (1 + human(0.2)));
      stems.drum.add(sound, (seconds(beat) + human(0.012) - 0.02) * RATE, -0.4, 1);
    }
  }
}

/** The pad keeps a note that the next chord shares, and changes only what moves. */
function playPad(stems: Stems): void {
  for (let part = 0; part < 4; part++) {
    for (let i = 0, next = 0; i < chords.length; i = next) {
      const first = chords[i];
      next = i + 1;
      while (next < chords.length && chords[next].pad[part] === first.pad[part] && chords[next].beat - first.beat < 9)
        next++;
      const end = chords[next - 1].beat + chords[next - 1].len;
      const from = seconds(first.beat);
      const level = sections[sections.findLastIndex((s) => s.from <= first.beat)].level.pad ?? 0;
      const long = seconds(end) - from - (end === beats ? 1.6 : 0.25); // it breathes out before the seam
      for (const [cents, pan] of [
        [-5, -0.75],
        [1, 0],
        [6, 0.75],
      ]) {
        stems.pad.add(pad(first.pad[part], cents, long, level), (from - 0.12) * RATE, pan, level * (part ? 1 : 0.8));
      }
    }
  }
}

/** The finished loop. */
export function render(): Stereo {
  const names = Object.keys(DESK) as (keyof typeof DESK)[];
  const stems = Object.fromEntries(names.map((name) => [name, new Stereo(SIZE)])) as Stems;
  for (const s of sections) for (const play of [playWinds, playPlucked, playHarp, playBass, playDrum]) play(stems, s);
  playPad(stems);

  for (const strings of [stems.harp, stems.lute]) equalise(strings, "high-pass", 130, 0, 0.7); // no thud under each finger
  equalise(equalise(stems.harp, "peak", 210, 2.5, 1.2), "peak", 2600, -2, 0.8); // the harp's wooden body
  equalise(equalise(stems.lute, "peak", 380, 3, 1.4), "peak", 1100, 1.5, 1);
  equalise(stems.pad, "high-pass", 170, 0, 0.7);

  const mix = new Stereo(SIZE);
  const send = new Stereo(SIZE);
  for (const name of names) {
    const [gain, share] = DESK[name];
    mix.mix(stems[name], gain);
    send.mix(stems[name], gain * share);
  }
  mix.mix(equalise(equalise(room(send, 2.3), "high-pass", 190, 0, 0.7), "high-shelf", 6000, -2), 0.78);
  equalise(equalise(mix, "high-pass", 38, 0, 0.7), "high-shelf", 3000, 5.5);
  const loop = new Stereo(SIZE);
  loop.mix(mix, 10 ** ((LOUDNESS - loudness(mix)) / 20));
  const peak = truePeak(loop);
  if (peak > -1) throw new Error(`the loop is too loud for its file: ${peak.toFixed(1)} dB`);
  return loop;
}
