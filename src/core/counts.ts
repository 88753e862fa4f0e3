import type { TieredLoot } from "./session-loot";
import type { Counts, Tier } from "./types";

/* Maps that count. What comes from storage may hold anything, so it is asked what it is first. */

export const isNumber = (value: unknown): value is number => Number.isFinite(value);

export const isMap = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** A count that other players may have written, or an old record: whatever is none counts as 0. */
export const countIn = (value: unknown): number => (isNumber(value) && value > 0 ? Math.floor(value) : 0);

export const addCount = (counts: Counts, key: string | number, qty: number): void => {
  counts[key] = (counts[key] ?? 0) + qty;
};

/** Adds units of one tier to a list of loot. */
export function addTiered(loot: Record<string, TieredLoot>, name: string, tier: Tier, qty: number): void {
  const key = `${name}::${tier}`;
  const row = loot[key];
  if (row) row.qty += qty;
  else loot[key] = { name, tier, qty };
}
