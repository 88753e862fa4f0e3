import { platform } from "../platform/platform";
import { monotonicNow } from "./clock";

/*
 * A record holds thousands of counts, and from one save to the next hardly any of them changes. So what a save has written
 * of the large maps is kept until somebody changes them. They do so through `core/holdings.ts`, which asks `toChange`.
 */

/** A change that nobody noted would be saved after this time, or when the player leaves. */
const LONGEST_MS = 10_000;

let texts = new WeakMap<object, Map<unknown, string>>();
let since = 0;

/** A map of the record, to be changed at once. */
export function toChange<M extends object>(map: M): M {
  texts.delete(map);
  return map;
}

/** Called before every save: now and then, all is written anew. */
export function forgetWhatIsOld(): void {
  const now = monotonicNow();
  if (platform.visible() && now - since < LONGEST_MS) return;
  texts = new WeakMap();
  since = now;
}

/** Whether a map is as it was at the last save. */
export const isUnchanged = (map: object): boolean => texts.has(map);

/** What a function writes of a map, known from the last time unless the map has changed. */
export function written<M extends object>(map: M, write: (map: M) => string): string {
  const known = texts.get(map) ?? new Map<unknown, string>();
  texts.set(map, known);
  const text = known.get(write) ?? write(map);
  known.set(write, text);
  return text;
}
