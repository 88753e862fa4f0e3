import { chance } from "../landscape";
import type { Sprite } from "../sprites";
import { colours, Grid } from "./grid";

/* What the places of the scenes are built of. */

const WOOD = colours("kabcde", "24141c e8b878 c08850 96623c 6c4230 4a2c26");
/** Boards that stand behind something. */
const BOARDS = colours("mno", "5c4038 4a322e 38262a");
const STEEL = colours("xyz", "e4ecf2 a0aebc 606c80");
const BRIGHT = colours("rRgGpPwWqQ", "e0584c 982c3c 78bc58 3c7c4c a878e0 6440a0 fff2d0 d8bc90 486c8c 5f86a6");
const FIRE = colours("fF", "ffd45c f08430");
const NIGHT = colours("uvi", "3a3060 2a2348 1e1936");
const STONE = colours("12345", "a8aac0 7c80a0 5c6080 4a4d6c 343551");

export const box = (g: Grid, x: number, y: number, w: number, h: number, letter: string): Grid =>
  g.each((u, v) => (u >= x && u < x + w && v >= y && v < y + h ? letter : null));

/** Upright boards in a frame, each a little different. */
export function boards(g: Grid, x: number, y: number, w: number, h: number): void {
  box(g, x, y, w, h, "k");
  for (let u = x + 1; u < x + w - 1; u++) {
    const seam = (u - x) % 5 === 0;
    for (let v = y + 1; v < y + h - 1; v++) {
      const grain = chance(u, 3) > 0.55 && chance(u * 3, v >> 2) > 0.6;
      g.set(u, v, seam ? "o" : grain ? "m" : "n");
    }
  }
}

/** Rows of shingles, each roof in its own colours: light, plain and shade. */
export function roof(
  g: Grid,
  x: number,
  y: number,
  w: number,
  h: number,
  [light, plain, shade]: readonly string[],
): void {
  for (let row = 0; row < h; row++) {
    const inset = Math.max(0, Math.floor((h - row - 1) / 2));
    for (let u = x + inset; u < x + w - inset; u++) {
      const edge = row === 0 || row === h - 1 || u === x + inset || u === x + w - inset - 1;
      const seam = (u + (row >> 1) * 2) % 4 === 0;
      g.set(u, y + row, edge ? "k" : row % 2 === 0 || seam ? shade : chance(u >> 2, row) > 0.6 ? light : plain);
    }
  }
}

/** A table's top, seen from a little above: whatever stands on it ends somewhere within its depth. */
export function top(g: Grid, x: number, y: number, w: number): void {
  box(g, x, y, w, 5, "k");
  box(g, x + 1, y, w - 2, 1, "b");
  box(g, x + 1, y + 1, w - 2, 1, "a");
  box(g, x + 1, y + 2, w - 2, 1, "b");
  box(g, x + 1, y + 3, w - 2, 1, "d");
  for (let u = x + 3; u < x + w - 3; u++) if (chance(u >> 1, y) > 0.72) g.set(u, y + 1, "b");
}

/** A leg of three pixels, lit from the left. */
export const leg = (g: Grid, x: number, y: number, h: number): Grid =>
  box(box(box(box(g, x, y, 4, h, "k"), x + 1, y, 1, h - 1, "b"), x + 2, y, 1, h - 1, "d"), x, y + h - 1, 4, 1, "k");

/** Snow on whatever lies open to the sky. */
export function snowOn(g: Grid): Grid {
  const snow = new Grid(g.w, g.h + 1);
  for (let x = 0; x < g.w; x++) {
    const y = Array.from({ length: g.h }, (_, v) => v).find((v) => g.has(x, v)) ?? g.h;
    if (y > 8) continue;
    const deep = chance(x >> 1, 7) > 0.4 ? 2 : 1;
    for (let d = 0; d <= deep; d++) snow.set(x, y + d, d === deep ? "T" : "S");
  }
  return snow;
}

export const sprite = (pal: Record<string, string>, g: Grid): Sprite => {
  const rows = g.rows();
  const used = new Set(rows.join(""));
  const strange = [...used].find((letter) => letter !== "." && !pal[letter]);
  if (strange) throw new Error(`no colour for ${strange}`);
  return { pal: Object.fromEntries(Object.entries(pal).filter(([letter]) => used.has(letter))), rows };
};

/** Stones in courses, lit from the left; `wide` is how long one is. */
export function stones(g: Grid, x: number, y: number, w: number, h: number, wide = 6): void {
  box(g, x, y, w, h, "k");
  for (let v = y + 1; v < y + h - 1; v++)
    for (let u = x + 1; u < x + w - 1; u++) {
      const course = (v - y - 1) >> 2;
      const along = u - x + (course % 2) * (wide >> 1);
      const joint = (v - y - 1) % 4 === 3 || along % wide === 0;
      const tone = chance(Math.floor(along / wide), course + x);
      g.set(u, v, joint ? "5" : (v - y - 1) % 4 === 0 ? (tone > 0.5 ? "2" : "3") : tone > 0.75 ? "3" : "4");
    }
}

const PAINTS = {
  ...WOOD,
  ...BOARDS,
  ...STEEL,
  ...BRIGHT,
  ...FIRE,
  ...NIGHT,
  ...STONE,
  ...colours("ST", "f0f6fc a9c4e0"),
};

/** A place as it is, and what lies on it in winter. */
export const place = (g: Grid): { thing: Sprite; snow: Sprite } => ({
  thing: sprite(PAINTS, g),
  snow: sprite(PAINTS, snowOn(g)),
});
