import { pixelPaths, type Sprite, svgOf } from "./pix";

/** A drawing as it comes to the page. Its rows are unpacked when they are first needed, and kept. */
export interface Packed {
  /** "#rrggbb", and behind a slash how opaque it is. */
  pal: Sprite["pal"];
  rows?: readonly string[];
  /** The key of a drawing of the same table whose rows this one shows in colours of its own. */
  same?: string;
  /** Rows between "|": a number repeats the letter before it, and behind "^" the whole row. */
  r?: string;
  /** Few pixels on a wide field: runs of letters, each behind its column and row. */
  pts?: string;
  w?: number;
  h?: number;
}

const unpackRuns = (text: string): string[] =>
  text.split("|").flatMap((token) => {
    const [row = "", count = "1"] = token.split("^");
    const unpacked = row.replace(/(\D)(\d+)/g, (_, letter: string, times: string) => letter.repeat(Number(times)));
    return Array<string>(Number(count)).fill(unpacked);
  });

function unpackPoints(width: number, height: number, text: string): string[] {
  const grid = Array.from({ length: height }, () => Array<string>(width).fill("."));
  for (const token of text.split(" ")) {
    const [x, y, run = ""] = token.split(",");
    grid[Number(y)]?.splice(Number(x), run.length, ...run);
  }
  return grid.map((row) => row.join(""));
}

export function rowsOf(table: Record<string, Packed>, key: string): readonly string[] {
  const packed = table[key];
  if (!packed) throw new Error(`There is no drawing ${key}.`);
  const { same, r, pts = "", w = 0, h = 0 } = packed;
  packed.rows ??= same ? rowsOf(table, same) : r ? unpackRuns(r) : unpackPoints(w, h, pts);
  return packed.rows;
}

/** A drawing that can stand in a style: it names the language that it is written in. */
export const styleSvg = (width: number, height: number, content: string): string =>
  svgOf(width, height, 3, content, 'xmlns="http://www.w3.org/2000/svg" ');

export const flatSvg = ({ pal, rows }: Sprite): string =>
  styleSvg(rows[0]?.length ?? 0, rows.length, pixelPaths(pal, rows));

/** Gives the page's styles, if there is a page, a drawing under a name. */
export function publish(name: string, svg: string): void {
  if (typeof document === "undefined") return;
  document.documentElement.style.setProperty(`--${name}`, `url("data:image/svg+xml,${encodeURIComponent(svg)}")`);
}
