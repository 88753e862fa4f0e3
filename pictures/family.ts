import { readdirSync } from "node:fs";
import type { Pic } from "./painter";

/** Drawings by their key or file. */
export type Drawings = Record<string, () => Pic>;

/** Drawings by their file: each key takes the place of "*" in the path. */
export const filed = (path: string, drawings: Drawings): Drawings =>
  Object.fromEntries(Object.entries(drawings).map(([key, draw]) => [path.replace("*", key), draw]));

/** A module of drawings: pictures by their path under the asset folder, and small vector icons by their key. */
interface Family {
  pictures?: Drawings;
  icons?: Drawings;
  /** Files of other forms, also by their path under the asset folder. */
  files?: Record<string, () => Uint8Array | string | Promise<Uint8Array>>;
  /** What the scenes draw for themselves (sprites and the points on them), by the file that the page's code imports. */
  data?: Record<string, () => unknown>;
}

const folder = new URL("./families/", import.meta.url);

export const familyNames = (): string[] =>
  readdirSync(folder)
    .filter((file) => file.endsWith(".ts") && !file.endsWith(".test.ts"))
    .map((file) => file.slice(0, -3))
    .sort();

export const loadFamily = async (name: string): Promise<Family> => import(new URL(`${name}.ts`, folder).href);
