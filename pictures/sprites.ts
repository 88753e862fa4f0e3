import type { Pic } from "./painter";

/** Rows of palette letters, "." where nothing is: the page paints them and may exchange colours. */
export interface Sprite {
  pal: Record<string, string>;
  rows: string[];
}

const hex = (colour: readonly number[]): string => `#${Buffer.from(colour.slice(0, 3)).toString("hex")}`;

/** Typed rows, one a line; all must be of one length. */
export function typedRows(text: string): string[] {
  const rows = text.trim().split(/\s+/);
  const odd = rows.findIndex((row) => row.length !== rows[0]?.length);
  if (odd >= 0) throw new Error(`row ${odd} is ${rows[odd]?.length} wide, not ${rows[0]?.length}: ${rows[odd]}`);
  return rows;
}

/**
 * A painted picture as a sprite. Each material names the letters of its six tones, from the outline to the highlight,
 * so that another palette gives another season or another metal.
 */
export function sprite(pic: Pic, letters: Record<string, string>): Sprite {
  const pal: Record<string, string> = {};
  const rows = Array.from({ length: pic.height }, (_, y) =>
    Array.from({ length: pic.width }, (_, x) => {
      const cell = pic.cell(x, y);
      if (!cell) return ".";
      const letter = letters[cell.material]?.[cell.tone];
      if (!letter) throw new Error(`no letter for tone ${cell.tone} of ${cell.material}`);
      pal[letter] ??= hex(cell.colour);
      return letter;
    }).join(""),
  );
  return { pal, rows };
}

/** Frames beside each other, as a strip that a style moves through. All must be equally high. */
export function strip(frames: readonly (readonly string[])[]): string[] {
  return (frames[0] ?? []).map((_, y) => frames.map((rows) => rows[y] ?? "").join(""));
}
