import { signal } from "./signal";
import type { Tier } from "./types";

/** What happens in the basic rooms and matters in the ones above. `main.ts` connects them, in an order to be read there. */
export const events = {
  /** The whole record was replaced: a load, a cloud copy, a fresh start. */
  recordReplaced: signal<[]>(),
  /** The first unit of a tier that the player held none of is about to arrive. */
  newTierHeld: signal<[name: string, tier: Tier]>(),
  /** A save was written. */
  saved: signal<[]>(),
  /** The server clock got its first answer, or a new one that was read back. */
  clockReady: signal<[]>(),
  /** Texts must be read again in another language. */
  languageChanged: signal<[]>(),
};
