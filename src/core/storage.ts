import { platform } from "../platform/platform";

/* Single texts on this device, for which nobody should have to care whether storage refuses. The record has `save.ts`. */

/** The text under a key; null when there is none, and where storage refuses. */
export function storedText(key: string): string | null {
  try {
    return platform.storage.get(key);
  } catch {
    return null;
  }
}

/** Stores a text, or removes it. Play goes on without. */
export function storeText(key: string, text: string | null): void {
  try {
    if (text === null) platform.storage.remove(key);
    else platform.storage.set(key, text);
  } catch (error) {
    console.warn("Could not store", key, error);
  }
}
