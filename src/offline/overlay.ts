import { monotonicNow } from "../core/clock";
import { screen } from "../core/screen";
import { after, cancel } from "../core/timers";
import { platform } from "../platform/platform";
import { awayEvents } from "./events";
import { awaitsGrant } from "./owed";

/* The layer that keeps the player off a record that is about to change. */

/** A shorter glimpse of the layer would be a flicker. */
export const GLIMPSE_MS = 800;
const CHECK_MS = 30_000;
const NEXT_CHECK_MS = 10_000;
const LONGEST_MS = 90_000;

/** When the layer appeared, by the clock that nobody can turn; null while there is none. */
let shownAt: number | null = null;
let safetyTimer: number | null = null;

export const overlayShownAt = (): number | null => shownAt;

/** Replaces what happens when the layer stays up for too long. */
export function guardOverlay(ms: number, run: () => void): void {
  cancel(safetyTimer);
  safetyTimer = after(ms, run);
}

/** Covers the page, but no longer than this. */
export function coverPage(limitMs: number): void {
  if (shownAt !== null) return;
  shownAt = monotonicNow();
  screen.fightsRest = true;
  awayEvents.calculating.emit(true);
  guardOverlay(limitMs, hideOverlay);
}

/** Covers the page for as long as the cloud may take to answer. */
export function _showBgCalcOverlay(): void {
  if (shownAt !== null) return;
  coverPage(CHECK_MS);
  guardOverlay(CHECK_MS, check);
}

export function hideOverlay(): void {
  cancel(safetyTimer);
  safetyTimer = null;
  if (shownAt === null) return;
  shownAt = null;
  screen.fightsRest = false;
  awayEvents.calculating.emit(false);
}

function check(): void {
  const young = monotonicNow() - (shownAt ?? 0) < LONGEST_MS;
  if (awaitsGrant() && young && platform.network.online() && platform.visible()) guardOverlay(NEXT_CHECK_MS, check);
  else hideOverlay();
}
