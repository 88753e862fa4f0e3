import { signal } from "../core/signal";
import type { OfflineResults } from "./results";

/** What the page does for the time away. */
export const awayEvents = {
  /** The page is to be covered while time away is fetched and counted, or free again. */
  calculating: signal<[underWay: boolean]>(),
  /** Two windows are in sight, and the game goes on in the other one; or the player is back in this one. */
  playedBeside: signal<[isBeside: boolean]>(),
  /** A grant is through, and the player should hear of it. */
  granted: signal<[results: OfflineResults]>(),
  /** A return is over, whatever came of it: what waits for it can go on. */
  returned: signal<[]>(),
};
