import type { KeyStore } from "../platform/device";
import { platform } from "../platform/platform";
import { hasTurn } from "./turn";

/*
 * Single texts on this device, or with `platform.launchStorage` for this launch. Nobody should have to care whether
 * storage refuses. The record has `save.ts`.
 */

/** The text under a key; null when there is none, and where storage refuses. */
export function storedText(key: string, store: KeyStore = platform.storage): string | null {
  try {
    return store.get(key);
  } catch {
    return null;
  }
}

/** Stores a text, or removes it, unless another page of this device has the turn. Play goes on without. */
export function storeText(key: string, text: string | null, store: KeyStore = platform.storage): void {
  if (store === platform.storage && !hasTurn()) return;
  try {
    if (text === null) store.remove(key);
    else store.set(key, text);
  } catch (error) {
    console.warn("Could not store", key, error);
  }
}
