import type { Counts } from "../core/types";
import type { ItemName } from "./items";

/** A recipe of a production skill. */
export interface Recipe {
  /** What a craft is started and saved by; no two recipes of any skill share one. */
  name: string;
  level: number;
  xp: number;
  /** Milliseconds, before any speed. */
  time: number;
  input: Readonly<Counts>;
  output: string;
  /** How many of the output one craft makes; 1 when missing. */
  qty?: number;
}

/** A recipe as the tables write it: of items that exist. */
export type RecipeRow = Omit<Recipe, "input" | "output"> & {
  input: Readonly<Partial<Record<ItemName, number>>>;
  output: ItemName;
};
