import type { Packed } from "../../src/scene/packed";

const repeated = (count: number): string => (count > 1 ? String(count) : "");

/** Rows as short text: equal letters and equal rows are counted. */
function runs(rows: readonly string[]): string {
  const out: { row: string; count: number }[] = [];
  for (const row of rows) {
    const last = out.at(-1);
    if (last?.row === row) last.count++;
    else out.push({ row, count: 1 });
  }
  const packed = (row: string) => row.replace(/(.)\1*/g, (run) => run.charAt(0) + repeated(run.length));
  return out.map(({ row, count }) => packed(row) + (count > 1 ? `^${count}` : "")).join("|");
}

/** A drawing for the page, its rows packed. */
export const pack = (pal: Packed["pal"], rows: readonly string[]): Packed => ({ pal, r: runs(rows) });
