import { chance } from "../landscape";
import { type Sprite, strip, typedRows } from "../sprites";
import { mirrored } from "../typed";
import { Grid } from "./grid";

const coloured = (pal: Record<string, string>): Record<string, string> =>
  Object.fromEntries(Object.entries(pal).map(([letter, hex]) => [letter, `#${hex}`]));

/** A typed sprite; the build stops when it has another size, or letters without a colour. */
function typed(name: string, [w, h]: readonly [number, number], pal: Record<string, string>, text: string): Sprite {
  const rows = typedRows(text);
  const strange = [...rows.join("")].find((letter) => letter !== "." && !pal[letter]);
  if (rows.length !== h || rows[0]?.length !== w || strange)
    throw new Error(`${name} is ${rows[0]?.length} x ${rows.length}, not ${w} x ${h}, or has no colour for ${strange}`);
  return { pal: coloured(pal), rows };
}

/** Three frames of an animation side by side, and an empty one. */
function played(...frames: string[]): string {
  const typedFrames = frames.map(typedRows);
  const nothing = typedFrames[0]?.map((row) => ".".repeat(row.length)) ?? [];
  return strip([...typedFrames, nothing]).join(" ");
}

const FIRE = { r: "d8381c", o: "f88424", y: "ffcc48", Y: "fff8c8" };
// biome-ignore format: a table
const CHEST = {
  k: "24141c", h: "d89a54", L: "b06e38", l: "84482a", B: "9c5c30", b: "703c26", d: "4a2620", i: "b0b8c8", I: "6c7488",
  g: "ffdc5c", G: "c8842c",
};
/** The closed and the open chest stand on the same lower half. */
const CHEST_BODY = `
  kkkkkkgGkkkkkk
  kBiBBBgGBBBiBk
  kBIBBBBBBBBIBk
  kdIbbbbbbbbIdk
  kkkkkkkkkkkkkk`;
const STEEL = { k: "14161f", h: "eef4fa", l: "b0bccc", m: "7c8a9e", d: "525c72", s: "343a4e" };

// biome-ignore format: a table
export const props = () => ({
  LOGS: typed("LOGS", [26, 7], { k: "20121a", w: "a46a3c", W: "6c3e2a", g: "f0cc8c", G: "b8844c" }, mirrored(`
    ...kkkkkkkkk.
    .kkwwwwwwwwkk
    kggkwwwWwwwwk
    kgGgkWwwwwWWk
    kgGGkWWWwWWWk
    kGGkWWWWWWWkk
    .kkkkkkkkkkkk`)),
  FLAME: typed("FLAME", [12, 14], FIRE, `
    .....r......
    .....rr.....
    ....rrr.....
    ....rorr..r.
    ...rroor..r.
    .r.rooorrrr.
    .rrrooyoorr.
    .rooyyyooor.
    rrooyyyyoorr
    rooyyYYyyoor
    rooyYYYYyoor
    rooyYYYYyoor
    .rooyYYyyor.
    ..rrooooorr.`),
  FLAME_S: typed("FLAME_S", [8, 9], FIRE, `
    ...r....
    ...rr...
    ..rror..
    .rroor.r
    .rooyorr
    rooyyoor
    royYYyor
    royYYyor
    .rrooor.`),
  ALERT: typed("ALERT", [2, 8], { R: "ff8a78", r: "ee3434", d: "981c2c" }, "Rr Rr Rr rr rd .. Rr rd"),
  CHEST: typed("CHEST", [14, 10], CHEST, `
    .kkkkkkkkkkkk.
    khihhhhhhhhihk
    kLiLLLLLLLLiLk
    kLILLLLLLLLILk
    klIlllggllllIk
    ${CHEST_BODY}`),
  CHEST_OPEN: typed("CHEST_OPEN", [14, 13], { ...CHEST, y: "fff2a8" }, `
    ..kkkkkkkkkk..
    .khihhhhhhihk.
    .kLILLLLLLILk.
    kkkkkkkkkkkkkk
    kddddddddddddk
    kdddyyddyydddk
    kdyygyyygyyydk
    kyygyyGyyygyyk
    ${CHEST_BODY}`),
  ALTAR: typed("ALTAR", [30, 18], {
    k: "1e1a2a", t: "eeeadf", s: "c4bfc0", S: "918ca0", D: "605a78", g: "ffd257", c: "fff6e0", C: "d0b89c", f: "ff9c34", y: "fff0a0",
  }, `
    ...y......................y...
    ...fy....................yf...
    ...ff....................ff...
    ..kcCk..................kcCk..
    ..kcCk..................kcCk..
    ..kcCk..................kcCk..
    .kkkkkkkkkkkkkkkkkkkkkkkkkkkk.
    kttttttttttttttttttttttttttssk
    ksssssssssssssssssssssssssSSDk
    kSSSSSSSSSSSSSSSSSSSSSSSDDDDDk
    .kkkkkkkkkkkkkkkkkkkkkkkkkkkk.
    ...ktsssssssssggssssssSSSDk...
    ...ktsssssssggggggsssSSSSDk...
    ...ktsssssssssggssssSSSSSDk...
    ...ktsssssssssggsssSSSSSDDk...
    ...ktssssssssSSSsSSSSSSSDDk...
    ..kkkkkkkkkkkkkkkkkkkkkkkkkk..
    ..kssssssssSSSSSSSSSSSDDDDDk..`),
  ANVIL: typed("ANVIL", [16, 8], STEEL, `
    kkkkkkkkkkkkk...
    khhhhhhhhhhhhkkk
    kllllllllllllllk
    kmmmmmmmmmmdkkk.
    .kkkdlmmdkkk....
    ...kdlmmdk......
    .kkkllmmddkkk...
    kllllmmmmddddk..`),
  PAN: typed("PAN", [24, 5], {
    k: "14161f", H: "f4f8fc", h: "ccd6e0", l: "a8b4c2", m: "86929f", d: "66707f", s: "4e5666", e: "3c4252", f: "2e3240", g: "232632",
    K: "20140f", y: "dca060", w: "b4743c", W: "8a5230", v: "5c3424", r: "4a3430",
  }, `
    ..........kkkkkkkkkkkkkk
    KKKKKKK.kkHhhhllllllmmdk
    KyywwWWKmmkhlllmmmmddsk.
    KwWWWvvKeekksrrrrssefk..
    KKKKKKK.kk..kkkkkkkkk...`),
  TWINKLE: typed("TWINKLE", [20, 5], { W: "ffffff", w: "bfe4ff" }, played(
    "..... ..w.. .wWw. ..w.. .....", "..w.. ..W.. wWWWw ..W.. ..w..", "..... ..w.. .wWw. ..w.. .....",
  )),
});

const wave = (x: number, w: number, times: number, turn: number): number =>
  Math.sin((x / w) * times * 2 * Math.PI + turn);

/** Streaks that lie level and thin out at both ends; they wrap, since the tile repeats. */
function streaks(w: number, h: number, count: number, seed: number, letters: string): string[] {
  const tile = new Grid(w, h);
  for (let i = 0; i < count; i++) {
    const y = Math.floor((i / count) * h);
    const long = 4 + Math.floor(chance(i, seed) * 7);
    const left = Math.floor(((i * 0.618 + chance(i, seed + 1) * 0.12) % 1) * w);
    for (let x = 0; x < long; x++)
      tile.set(
        (left + x) % w,
        y,
        letters[Math.min(letters.length - 1, Math.floor((y / h) * letters.length) + (x === 0 || x > long - 3 ? 1 : 0))],
      );
  }
  return tile.rows();
}

function water(): string[] {
  // biome-ignore format: a table
  const borders = [[1, 1, 0], [3.4, 2, 1], [6.6, 1, 2.4], [10, 2, 4], [13.2, 1, 5]] as const;
  return new Grid(32, 16)
    .each((x, y) => {
      const depth = borders.filter(
        ([at, times, turn]) => y >= at + (at > 1 ? wave(x, 32, times, turn) * 0.9 : 0),
      ).length;
      return "sabcde"[depth];
    })
    .rows();
}

const tinted = (pal: Record<string, string>, rows: string[]): Sprite => ({ pal: coloured(pal), rows });

export const fishing = () => ({
  WATER: tinted({ s: "a9dcf5", a: "4a9ccc", b: "3a84b8", c: "2c6ca2", d: "22568a", e: "1a4472" }, water()),
  SWELL: tinted({ s: "6cb8e0", w: "eaf8ff" }, ["wsssss....wsss......wssssssss.....wss....wssssss.......wsss....."]),
  LIGHT: tinted({ S: "a4dcf4", h: "80c6ea", l: "62b0da", m: "4c9ccc" }, streaks(64, 7, 11, 4, "Shlm")),
  DEEP: tinted({ p: "2a6498", q: "1f5284", r: "18406c" }, streaks(48, 8, 8, 9, "pqr")),
  JETTY: typed(
    "JETTY",
    [16, 5],
    { l: "d8a468", m: "9c6840", n: "54342a", k: "2e1c1e", o: "6c4632" },
    `
    llllllllllllllll
    mmmnmmmnmmmnmmmn
    mmmnmmmnmmmnmmmn
    kkkkkkkkkkkkkkkk
    .....kook.......`,
  ),
  SHADE: typed(
    "SHADE",
    [16, 4],
    { x: "1c4a74", y: "16385c" },
    `
    yyyyyyyyyyyyyyyy
    yyyyyyyyyyyyyyyy
    xyyxxyyyyxxyyyxx
    ..xx..xxx...xx..`,
  ),
  RIPPLE: typed(
    "RIPPLE",
    [64, 2],
    { h: "d4f0fc", m: "62a8d4" },
    played(
      ".....hhhhhh..... ......mmmm......",
      "...hhh....hhh... ....mmm..mmm....",
      ".hh..........hh. ..mm........mm..",
    ),
  ),
  SPLASH: typed(
    "SPLASH",
    [48, 6],
    { w: "ffffff", h: "c4eafa", m: "6cb4dc" },
    played(
      "............ ............ .....w...... ....hw.w.... ....hhhh.... ...mhhhhm...",
      "....w...w... ..w......w.. ....h.w.h... ..h..hh..h.. ...m.hh.m... ..mm.mm.mm..",
      "..w......w.. ............ .w........w. ............ .h...m...h.. m..m....m..m",
    ),
  ),
  POST: typed(
    "POST",
    [3, 8],
    { k: "2a1a1e", l: "e0b074", m: "a06c42", n: "64402e" },
    "kkk lll kmk mmn mmn mmn mnn nnn",
  ),
  REEDS: typed(
    "REEDS",
    [15, 16],
    { t: "dce888", c: "a8643c", C: "6c3a2a", g: "6cae48", G: "3c7c3c", l: "a0d060", d: "1f4a34" },
    `
    ....t..........
    ....t.....t....
    ....c.....t....
    ...cCC....c....
    ...cCC.t.cCC...
    ...cCC.t.cCC..t
    t..cCC.l.cCC..l
    l...g..l.cCC.l.
    .l..g.lg..g..l.
    .lg.g.lG..g.lG.
    ..l.G.lG.lG.lG.
    ..lGG.lGGlG.lG.
    ..lGGllGGlGlGG.
    ...lGGlGGlGlGd.
    ...dGGdGGdGGdd.
    ....ddddddddd..`,
  ),
  BOB: typed("BOB", [4, 4], { r: "e83c34", R: "ff9c88", d: "9c1c30", w: "ffffff", W: "b8c8dc" }, ".Rr. Rrrd wwwW .wW."),
});
