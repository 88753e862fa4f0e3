import { platform } from "../platform/platform";
import { monotonicNow } from "./clock";
import type { Counts, KeptCounts } from "./types";

/*
 * A record holds thousands of counts, and from one save to the next hardly any of them changes. So what a save has written
 * of the large maps is kept, entry by entry, until one changes. Whoever changes one asks `toChange` for the map, which is
 * mostly `core/holdings.ts`.
 */

/** A change that nobody noted would be saved after this time, or when the player leaves. */
const LONGEST_MS = 10_000;

type Fields = Readonly<Record<string, unknown>>;

/** A way to write a map as text. */
export interface MapWriter {
  /** The keys in the order in which they are written. */
  keys(map: Fields): readonly string[];
  entry(key: string, value: unknown): string;
  whole(entries: readonly string[]): string;
}

export const writeAnew = (map: Fields, { keys, entry, whole }: MapWriter): string =>
  whole(keys(map).map((key) => entry(key, map[key])));

interface Text {
  whole: string;
  entries: string[];
  /** Where each key's entry stands. */
  places: ReadonlyMap<string, number>;
  /** The keys whose entries have changed since. */
  changed: Set<string>;
}

/** By map, the one that was written anew the longest ago first. */
const known = new Map<object, Map<MapWriter, Text>>();
let since = 0;

const textsOf = (map: object): Text[] => [...(known.get(map)?.values() ?? [])];

type Changeable<T> = T extends KeptCounts ? Counts : T;

/** A map of the record, to change one of its entries at once. */
export function toChange<T>(map: Readonly<Record<string, T>>, key: string): Record<string, Changeable<T>> {
  for (const { changed } of textsOf(map)) changed.add(key);
  return map as Record<string, Changeable<T>>;
}

/** Called before every save: now and then, one map after the other is checked and written anew. */
export function forgetWhatIsOld(): void {
  const now = monotonicNow();
  let due = platform.visible() ? Math.floor((known.size * (now - since)) / LONGEST_MS) : known.size;
  if (!due) return;
  for (const map of known.keys()) if (due-- > 0) known.delete(map);
  since = now;
}

/** The keys of a map that have changed since it was last saved. */
export const changedKeys = (map: object): Iterable<string> =>
  known.has(map) ? new Set(textsOf(map).flatMap(({ changed }) => [...changed])) : Object.keys(map);

function write(map: Fields, { keys, entry, whole }: MapWriter): Text {
  const written = keys(map);
  const entries = written.map((key) => entry(key, map[key]));
  return {
    whole: whole(entries),
    entries,
    places: new Map(written.map((key, i) => [key, i])),
    changed: new Set(),
  };
}

/** Writes again what has changed. False when a key has come or gone, which moves the others. */
function update(text: Text, map: Fields, { entry, whole }: MapWriter): boolean {
  const { entries, places, changed } = text;
  if (!changed.size) return true;
  for (const key of changed) {
    const place = places.get(key);
    if ((place !== undefined) !== key in map) return false;
    if (place !== undefined) entries[place] = entry(key, map[key]);
  }
  text.whole = whole(entries);
  changed.clear();
  return true;
}

/** As `writeAnew`, for a map that is saved now: what has not changed is known from the last time. */
export function writeKept(map: Fields, writer: MapWriter): string {
  const texts = known.get(map) ?? new Map<MapWriter, Text>();
  let text = texts.get(writer);
  if (!text || !update(text, map, writer)) text = write(map, writer);
  texts.set(writer, text);
  known.set(map, texts);
  return text.whole;
}
