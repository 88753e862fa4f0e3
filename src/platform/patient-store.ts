import type { KeyStore, PatientStore } from "./device";

/** What waits is written after this time at the latest. */
const LONGEST_MS = 100;

/**
 * Lets texts that are written at every blow wait until the page has been painted: handing over a large one takes a phone
 * longer than working out the blow. The order of all writing stays, so whatever happens, the store holds what it held at
 * one moment. `awake` says whether somebody sees the page; when nobody does, it can end at any time, and nothing waits.
 */
export function patientStore(
  store: KeyStore,
  awake: () => boolean,
  later: (run: () => void, latestMs: number) => void,
): PatientStore & { settle(): void } {
  const waiting = new Map<string, string>();

  function settle(): void {
    const texts = [...waiting];
    waiting.clear();
    try {
      for (const [key, text] of texts) store.set(key, text);
    } catch {
      // Storage is full or refuses: what waited is written often, so it is tried again soon.
    }
  }

  return {
    settle,
    get: (key) => waiting.get(key) ?? store.get(key),
    set: (key, text) => {
      settle();
      store.set(key, text);
    },
    remove: (key) => {
      settle();
      store.remove(key);
    },
    setSoon: (key, text) => {
      if (!waiting.size && awake()) later(settle, LONGEST_MS);
      waiting.set(key, text);
      if (!awake()) settle();
    },
  };
}
