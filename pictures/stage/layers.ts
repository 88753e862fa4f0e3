import { innerLineOf, outlineOf } from "../../src/scene/colours";
import { typedRows } from "../sprites";

/** Rows of palette letters; "." is empty. */
export type Rows = readonly string[];

/** Typed rows that must have a size. */
export function typed(width: number, height: number, text: string): Rows {
  const rows = typedRows(text);
  if (rows[0]?.length !== width || rows.length !== height)
    throw new Error(`${width} x ${height} expected, not ${rows[0]?.length} x ${rows.length}: ${rows[0]}`);
  return rows;
}

/** Rows and where they begin on the canvas. */
export interface Layer {
  rows: Rows;
  x: number;
  y: number;
}

const at = (rows: Rows, x: number, y: number): string => rows[y]?.[x] ?? ".";
/** Wisps of mist are seen through and have no edge. */
const edgeless = (letter: string): boolean => letter === "." || letter === "w" || letter === "v";

/**
 * Paints layers over each other. Each gets a dark outline where it borders on nothing; over what lies there already it
 * is set off by a softer line along its lower and left edges.
 */
export function painted(width: number, height: number, layers: readonly Layer[]): Rows {
  const canvas = Array.from({ length: height }, () => Array<string>(width).fill("."));
  for (const { rows, x: left, y: top } of layers) {
    const edged = canvas.map((line, y) =>
      line.map((below, x) => {
        const [i, j] = [x - left, y - top];
        const own = at(rows, i, j);
        if (own !== ".") return own;
        const around = [at(rows, i, j - 1), at(rows, i + 1, j), at(rows, i, j + 1), at(rows, i - 1, j)];
        const side = around.findIndex((letter) => !edgeless(letter));
        const shape = around[side];
        if (!shape) return below;
        if (below === ".") return outlineOf(shape);
        return side < 2 ? innerLineOf(shape) : below;
      }),
    );
    canvas.splice(0, height, ...edged);
  }
  return canvas.map((line) => line.join(""));
}

/** What the last layer adds: itself, its outline and its lines on the others, but nothing of them. */
export function added(width: number, height: number, under: readonly Layer[], layer: Layer): Rows {
  const before = painted(width, height, under);
  return painted(width, height, [...under, layer]).map((row, y) =>
    [...row]
      .map((letter, x) =>
        at(layer.rows, x - layer.x, y - layer.y) !== "." || letter !== at(before, x, y) ? letter : ".",
      )
      .join(""),
  );
}

/** The middle of all pixels of some letters. */
export function middleOf(rows: Rows, letters: string): [x: number, y: number] {
  const found = rows.flatMap((row, y) =>
    [...row].flatMap((letter, x) => (letters.includes(letter) ? [[x + 0.5, y + 0.5] as const] : [])),
  );
  if (found.length === 0) throw new Error(`nothing drawn with ${letters}`);
  const mean = (axis: 0 | 1): number => found.reduce((sum, point) => sum + point[axis], 0) / found.length;
  return [mean(0), mean(1)];
}

/** A body standing upright, the row of its waist and that of its knees. */
export interface Body {
  rows: Rows;
  waist: number;
  knee: number;
}
export type Pose = "idle" | "breath" | "back" | "fwd";

/** How far the shoulder moves in each pose. */
export const SHOULDER: Readonly<Record<Pose, readonly [x: number, y: number]>> = {
  idle: [0, 0],
  breath: [0, 1],
  back: [-1, 0],
  fwd: [1, 1],
};

/** Everything above a row sinks by one, and the row is gone. */
const sunk = (rows: Rows, row: number): Rows => [".".repeat(rows[0]?.length ?? 0), ...rows.filter((_, y) => y !== row)];

export function posed({ rows, waist, knee }: Body, pose: Pose): Rows {
  const leaning = (shift: (row: string) => string): Rows => rows.map((row, y) => (y < waist ? shift(row) : row));
  if (pose === "breath") return sunk(rows, waist - 4);
  if (pose === "back") return leaning((row) => `${row.slice(1)}.`);
  if (pose === "fwd")
    return sunk(
      leaning((row) => `.${row.slice(0, -1)}`),
      knee,
    );
  return rows;
}

/** Rows laid over others from a corner on; "." leaves what is there and "_" takes it away. */
export type Patch = readonly [x: number, y: number, rows: string];

export function patched(rows: Rows, patches: readonly Patch[]): Rows {
  const canvas = rows.map((row) => [...row]);
  for (const [left, top, text] of patches)
    for (const [j, row] of text.trim().split(/\s+/).entries())
      for (const [i, letter] of [...row].entries()) {
        const line = canvas[top + j];
        if (line && letter !== ".") line[left + i] = letter === "_" ? "." : letter;
      }
  return canvas.map((row) => row.join(""));
}

/** Typed shapes with a line of one letter around them, or only below them, where there is room. */
export function outlined(rows: Rows, line: string, below = false): string[] {
  const around = below
    ? [[0, -1]]
    : [
        [0, -1],
        [-1, 0],
        [1, 0],
        [0, 1],
      ];
  return rows.map((row, y) =>
    [...row]
      .map((letter, x) =>
        letter === "." && around.some(([i = 0, j = 0]) => at(rows, x + i, y + j) !== ".") ? line : letter,
      )
      .join(""),
  );
}
