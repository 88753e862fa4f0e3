import type { Sprite } from "./pix";

/** A tree to fell. The crown's shades are the letters a to e, from dark to light, and q is the line around it. */
export interface Tree extends Sprite {
  /** The pixel that the axe strikes. */
  hit: readonly [x: number, y: number];
  /** The rows between which the crown begins to sway, and below which the tree stands still. */
  sway: readonly [from: number, to: number];
  /** Where falling leaves start: pixels, as x, y, x, y and so on. */
  fz: readonly number[];
  chip: readonly [string, string];
  /** What a blow shakes loose. Bubbles also tell that the tree stands under water. */
  fall: "leaf" | "snow" | "bubble";
  /** The colours of that. */
  fc: readonly [string, string];
}

/** Snow, and its shade. */
const SS_SNOW = { S: "#e4edf5", T: "#9db4c9" } as const;
const FLAKES = [SS_SNOW.S, "#c7d6e3"] as const;

const isLeaf = (letter: string | undefined): boolean => letter !== undefined && /[a-e]/.test(letter);

/** Lays snow on every ledge of the crown, and shade under it wherever it lies two pixels wide. */
export function _ssSnowRows(rows: readonly string[]): string[] {
  const snow = rows.map((row, y) =>
    [...row].map((letter, x) => (isLeaf(letter) && ".q".includes(rows[y - 1]?.charAt(x) ?? ".") ? "S" : letter)),
  );
  return snow.map((row, y) => {
    const above = snow[y - 1] ?? [];
    const lies = (x: number) => above[x] === "S";
    return row.map((letter, x) => (isLeaf(letter) && lies(x) && (lies(x - 1) || lies(x + 1)) ? "T" : letter)).join("");
  });
}

export const inWinter = (tree: Tree): Tree => ({
  ...tree,
  pal: { ...tree.pal, ...SS_SNOW },
  rows: _ssSnowRows(tree.rows),
  fall: "snow",
  fc: FLAKES,
});

/** The tree in autumn's colours; the leaves that fall take them too. */
export function inAutumn(tree: Tree, colours: Sprite["pal"]): Tree {
  const turned = (colour: string): string => {
    const letter = Object.keys(colours).find((key) => tree.pal[key] === colour);
    return (letter && colours[letter]) || colour;
  };
  return { ...tree, pal: { ...tree.pal, ...colours }, fc: [turned(tree.fc[0]), turned(tree.fc[1])] };
}
