// The score of Quillfen's loop: notes, chords, form and intensity. No sound is made here.
// Notes are "Name+octave:beats", r is a rest, | ends a bar of three beats.

export type Note = { beat: number; len: number; midi: number; slur: boolean };
export type Chord = { beat: number; len: number; name: string; pcs: number[]; bass: number; pad: number[] };
export type Voice = "flute" | "reed" | "lute" | "box";
interface Written {
  name: string;
  chords: string;
  harp: string; // harp: one or two bars of quavers, index into the broken chord, '.' is silent
  level: Partial<Record<Voice | "harp" | "bass" | "pad" | "drum", number>>; // intensity, 0 to 1
  flute?: string;
  reed?: string;
  lute?: string;
  box?: string;
}

// Theme A: a step up and a leap up; the leap widens the third time, and the cadence turns the figure upside down.
const themeA = "D5:1.5 E5:.5 A5:1 | F#5:2 D5:1 | B4:1.5 C#5:.5 F#5:1 | E5:2 r:1 |";
const homeA = "C#5:1.5 E5:.5 A5:1 | F#5:1.5 E5:.5 D5:1 | G5:1.5 F#5:.5 C#5:1 | D5:2 r:1";
// The answer with the flat seventh and the minor subdominant: the shade in the picture.
const shadeA = "C5:1.5 D5:.5 A5:1 | G5:1.5 F#5:.5 D5:1 | E5:1.5 D5:.5 Bb4:1 |";

export const form: Written[] = [
  {
    name: "intro",
    chords: "Dadd9 | G6/D | Dadd9 | A7sus4",
    harp: "0123430.2432",
    level: { harp: 0.74, pad: 0.42, box: 0.6 },
    box: "r:3 | r:3 | r:1 A5:1 D6:1 | E6:2 r:1",
  },
  {
    name: "A1",
    chords: "D | Bm7/D | Gmaj7 | Asus4:2 A:1 | F#m7 | Bm7 | Em7:2 A7:1 | Dadd9",
    harp: "0.2343012.3.",
    level: { flute: 0.74, harp: 0.64, pad: 0.45, bass: 0.6 },
    flute: themeA + homeA,
  },
  {
    name: "A2",
    chords: "D/F# | Bm7 | Gmaj7 | Asus4:2 A:1 | D7/F# | G | Gm6 | D/A",
    harp: "0.2.3.0.2432",
    level: { lute: 0.92, flute: 0.74, reed: 0.68, harp: 0.5, pad: 0.5, bass: 0.7 },
    lute: "D5:1.5 E5:.5 A5:1 | F#5:1 G5:.5 F#5:.5 E5:.5 D5:.5 | B4:1.5 C#5:.5 F#5:1 | E5:1.5 D5:.5 E5:1 | r:3 | r:3 | r:3 | r:1 D5:.5 E5:.5 F#5:1",
    flute: `r:3 | r:3 | r:3 | r:3 |${shadeA}A4:2 r:1`,
    reed: "r:3 | A3:1 B3:2 | D4:3 | D4:2 C#4:.5 r:.5 | D4:2 C4:1 | B3:2 D4:1 | G4:3 | F#4:2 r:1",
  },
  {
    name: "B1",
    chords: "Gmaj7 | A/G | F#m7 | Bm7 | Em7 | A/C# | Gmaj7 | Asus4:2 A:1",
    harp: "0245430.2...",
    level: { reed: 0.85, harp: 0.6, pad: 0.55, bass: 0.75, box: 0.7, drum: 0.5 },
    reed: "F#4:2 G4:.5 F#4:.5 | E4:2 C#4:1 | E4:2 F#4:.5 E4:.5 | D4:2 B3:.5 r:.5 | D4:2 E4:.5 D4:.5 | C#4:2 A3:.5 r:.5 | B3:1 D4:1 F#4:1 | E4:2 r:1",
    box: "r:3 | r:1 A5:1 E6:1 | r:3 | r:1 F#5:1 D6:1 | r:3 | r:1 E5:1 C#6:1 | r:3 | r:1 A5:1 C#6:1",
  },
  {
    name: "B2",
    chords: "Gmaj7 | A/G | F#7/A# | Bm7 | Bm7/A | E7/G# | Gmaj7 | A7",
    harp: "023454012343",
    level: { flute: 0.84, reed: 0.72, harp: 0.64, pad: 0.62, bass: 0.85, drum: 0.75 },
    flute:
      "F#5:2 G5:.5 A5:.5 | A5:2 E5:.5 r:.5 | F#5:2 E5:1 | D5:1 F#5:1 A5:1 | B5:2 F#5:.5 r:.5 | F#5:1 E5:2 | D5:1 B4:1 D5:1 | C#5:2 r:1",
    reed: "D4:3 | C#4:2 E4:1 | C#4:2 r:1 | F#4:1 E4:1 D4:1 | D4:3 | D4:2 B3:.5 r:.5 | B3:3 | E4:1 G4:2",
  },
  {
    name: "rest",
    chords: "D | C/D | G/D | Gm6/D",
    harp: "0.2.4.0123..",
    level: { box: 0.92, harp: 0.64, pad: 0.48 },
    box: "D6:1.5 E6:.5 A5:1 | G5:1.5 A5:.5 E6:1 | D6:2 B5:1 | Bb5:2 r:1",
  },
  {
    name: "A3",
    chords: "D | Bm7/A | Em7 | Asus4:2 A:1 | D7/F# | G | Gm6 | D/A:2 A7:1",
    harp: "0123430.24..",
    level: { flute: 0.82, reed: 0.7, harp: 0.6, pad: 0.56, bass: 0.75, box: 0.65, drum: 0.45 },
    flute: `${themeA + shadeA}A4:1 D5:1 C#5:1`,
    reed: "r:1 F#4:2 | A4:3 | G4:2 E4:1 | D4:2 C#4:.5 r:.5 | D4:3 | B3:1 D4:2 | D4:1 G4:2 | F#4:2 G4:1",
    box: "r:3 | r:3 | r:3 | r:1 A5:1 C#6:1 | r:3 | r:3 | r:3 | r:3",
  },
  {
    name: "coda",
    chords: "Dadd9 | Bm7 | Gmaj7 | A7sus4",
    harp: "0.234.",
    level: { flute: 0.66, reed: 0.55, harp: 0.62, pad: 0.45, bass: 0.5, box: 0.8 },
    flute: "D5:2 r:1 | r:3 | r:3 | r:3",
    reed: "F#4:2 r:1 | r:3 | r:3 | r:3",
    box: "r:3 | D6:1.5 E6:.5 A6:1 | F#6:2 r:1 | r:3",
  },
];

const step: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const pitchClass = (s: string) => (step[s[0]] + (s[1] === "#" ? 1 : s[1] === "b" ? 11 : 0)) % 12;
const quality: Record<string, number[]> = {
  "": [0, 4, 7],
  m: [0, 3, 7],
  "7": [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  "6": [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  sus4: [0, 5, 7],
  "7sus4": [0, 5, 7, 10],
  add9: [0, 4, 7, 14],
};

export function melody(text: string, from: number): Note[] {
  const notes: Note[] = [];
  if (!text) return notes;
  let beat = from,
    rested = true;
  text.split("|").forEach((bar, i) => {
    for (const word of bar.trim().split(/\s+/)) {
      const [name, length] = word.split(":"),
        len = Number(length);
      if (name !== "r")
        notes.push({ beat, len, midi: pitchClass(name) + 12 * (Number(name.at(-1)) + 1), slur: !rested });
      rested = name === "r";
      beat += len;
    }
    if (Math.abs(beat - from - 3 * (i + 1)) > 1e-9) throw new Error(`bar ${i + 1} is not three beats long: ${bar}`);
  });
  return notes;
}

function readChords(text: string, from: number): Chord[] {
  let beat = from;
  return text.split("|").flatMap((bar) =>
    bar
      .trim()
      .split(/\s+/)
      .map((word) => {
        const [name, length] = word.split(":"),
          len = Number(length ?? 3);
        const [, root, kind, , low] = /^([A-G][#b]?)([^/]*)(\/(.+))?$/.exec(name) ?? [];
        const pcs = quality[kind].map((n) => (n + pitchClass(root)) % 12);
        const bass = 40 + ((pitchClass(low ?? root) - 4 + 12) % 12); // E2 to D#3
        beat += len;
        return { beat: beat - len, len, name, pcs, bass, pad: [] };
      }),
  );
}

/** Four upper parts for each chord: the nearest voicing, without parallel fifths or octaves. */
function voice(chords: Chord[]) {
  let before = [54, 57, 62, 66],
    bassBefore = 50;
  for (const c of chords) {
    let best = Infinity;
    const tones = [...Array(20).keys()].map((i) => i + 52).filter((n) => c.pcs.includes(n % 12));
    for (const a of tones)
      for (const b of tones)
        for (const d of tones)
          for (const e of tones) {
            if (!(a < b && b < d && d < e) || b - a < 3 || e - d > 9 || d - b > 9 || b - a > 9) continue;
            const now = [a, b, d, e],
              sounding = new Set([...now, c.bass].map((n) => n % 12));
            if (c.pcs.some((p) => !sounding.has(p))) continue;
            let cost =
              now.reduce((sum, n, i) => sum + Math.abs(n - before[i]) ** 1.3, 0) + Math.abs(a + e - 122) * 0.25;
            const rubs = now.filter((n) => now.includes(n + 1) || now.includes(n + 13)).length;
            cost += 15 * rubs + 25 * parallels([bassBefore, ...before], [c.bass, ...now]).length;
            if (cost < best) {
              best = cost;
              c.pad = now;
            }
          }
    if (!c.pad.length) throw new Error(`no voicing for ${c.name}`);
    before = c.pad;
    bassBefore = c.bass;
  }
}

/** Pairs of voices that move together in fifths or octaves. */
export function parallels(a: number[], b: number[]): string[] {
  const found: string[] = [];
  for (let i = 0; i < a.length; i++)
    for (let j = i + 1; j < a.length; j++) {
      const gap = (((a[j] - a[i]) % 12) + 12) % 12,
        next = (((b[j] - b[i]) % 12) + 12) % 12;
      const alike = Math.sign(b[i] - a[i]) === Math.sign(b[j] - a[j]) && a[i] !== b[i];
      if (alike && gap === next && (gap === 0 || gap === 7)) found.push(`${i}-${j} ${gap ? "fifths" : "octaves"}`);
    }
  return found;
}

let at = 0;
export const sections = form.map((s) => {
  const from = at,
    chords = readChords(s.chords, from);
  at = chords[chords.length - 1].beat + chords[chords.length - 1].len;
  const part = (v: Voice) => melody(s[v] ?? "", from);
  return { ...s, from, to: at, chords, flute: part("flute"), reed: part("reed"), lute: part("lute"), box: part("box") };
});
export type Section = (typeof sections)[number];
export const beats = at;
export const chords = sections.flatMap((s) => s.chords);
voice(chords);

/** The chord that sounds at a beat. */
export const chordAt = (beat: number): Chord => chords[chords.findLastIndex((chord) => chord.beat <= beat)];

const SCALE = [1, 2, 4, 6, 7, 9, 11];

/** What a teacher would underline: long notes that rub on their chord, and parts that run in parallel. */
export function slips(): string[] {
  const found: string[] = [];
  const barOf = (s: { from: number }, beat: number) => Math.floor((beat - s.from) / 3) + 1;
  for (const s of sections) {
    for (const v of ["flute", "reed", "lute", "box"] as const) {
      s[v].forEach((n, i) => {
        const { pcs, name } = chordAt(n.beat);
        if (pcs.includes(n.midi % 12)) return;
        const step = Math.abs((s[v][i + 1]?.midi ?? 0) - n.midi);
        const where = `${s.name} bar ${barOf(s, n.beat)} ${v} ${n.midi} over ${name}`;
        if (n.len >= 1 && (step === 0 || step > 2)) found.push(`a long note outside its chord: ${where}`);
        else if (!SCALE.includes(n.midi % 12)) found.push(`outside the scale: ${where}`);
      });
    }
    const sounding = (list: Note[], beat: number) => list.find((n) => n.beat <= beat && n.beat + n.len > beat)?.midi;
    const partsAt = (beat: number) => [
      chordAt(beat).bass,
      sounding(s.reed, beat),
      sounding(s.lute, beat) ?? sounding(s.flute, beat),
    ];
    for (let beat = s.from + 0.5; beat < s.to; beat += 0.5) {
      const [before, after] = [partsAt(beat - 0.5), partsAt(beat)];
      const pairs = before.flatMap((a, i) => (a && after[i] ? [[a, after[i]]] : []));
      for (const pair of parallels(
        pairs.map(([a]) => a),
        pairs.map(([, b]) => b),
      )) {
        found.push(`parallels in ${s.name} bar ${barOf(s, beat)}: ${pair}`);
      }
    }
  }
  return found;
}
