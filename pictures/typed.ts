import { Pic } from "./painter";

/** The materials of a small icon: its body, a second and a third one, and a fourth for glints. */
export type Materials = readonly (string | undefined)[];

const LETTERS = ["12345", "abcde", "pqrst", "uvxyz"] as const;

/**
 * A 16 x 16 icon from typed rows, centred. Each material has five letters from its shadow to its highlight:
 * 1 to 5, a to e, p to t, and u v x y z; "k" is ink and "w" white.
 */
export function small(rows: string, materials: Materials): Pic {
  const lines = rows.trim().split(/\s+/);
  const key: Record<string, string> = { k: "ink 1", w: "white 5" };
  for (const [i, material] of materials.entries()) {
    if (material)
      for (const [tone, letter] of [...(LETTERS[i] ?? "")].entries()) key[letter] = `${material} ${tone + 1}`;
  }
  const width = Math.max(...lines.map((line) => line.length));
  return new Pic(16).map(Math.floor((16 - width) / 2), Math.floor((16 - lines.length) / 2), key, lines.join("\n"));
}

/** Typed rows of a picture's left half, completed by their mirror image: faces, masks, crowns. */
export const mirrored = (rows: string): string =>
  rows
    .trim()
    .split(/\s+/)
    .map((row) => row + [...row].reverse().join(""))
    .join("\n");
