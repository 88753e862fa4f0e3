import type { Packed } from "../../src/scene/packed";
import type { Grid } from "./grid";
import { seamless, Tile } from "./land";
import { pack } from "./pack";

/** Drawings by their names, as they go to the page. */
export type Table = Record<string, Packed>;

/** A drawing in its colours. One that repeats is refused when its seam would show. */
export function draw(name: string, pal: Record<string, string>, drawn: Grid): Table {
  if (drawn instanceof Tile) seamless(name, drawn.rows());
  return { [name]: pack(pal, drawn.rows()) };
}

/** Another drawing in other colours. */
export const tinted = (name: string, same: string, pal: Record<string, string>): Table => ({ [name]: { pal, same } });
