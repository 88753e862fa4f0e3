import { session } from "../cloud/session";
import { PENDING_REPORT_KEY } from "../core/save";
import { storedText, storeText } from "../core/storage";
import { awayEvents } from "./events";
import type { OfflineResults } from "./results";

/* A report that can't be shown yet waits on the device, so that not even a crash loses it. */

export function parkReport(results: OfflineResults): void {
  const uid = results.uid ?? session.currentUser?.uid;
  storeText(PENDING_REPORT_KEY, JSON.stringify(uid ? { ...results, uid } : results));
}

const any = (map: object): boolean => Object.keys(map).length > 0;

/** Whether there is anything to tell. */
export const _offlineWorthShowing = (r: OfflineResults): boolean =>
  r.died ||
  r.ranOutOfAmmo ||
  [r.xp, r.items, r.itemRarities].some(any) ||
  [
    r.kills,
    r.skillActions,
    r.thievingSuccess,
    r.thievingCaught,
    r.gold,
    r.foodEaten ?? 0,
    r._eventEggs ?? 0,
    r._wbAwayDmg ?? 0,
    r._wbAwayCache ?? 0,
    r._swbAwayDmg ?? 0,
    r._swbAwayCache ?? 0,
  ].some((gain) => gain > 0);

/** Tells the player what a grant has yielded. */
export function _deliverOfflineModal(results: OfflineResults): void {
  if (_offlineWorthShowing(results)) awayEvents.granted.emit(results);
}

/** Hands the waiting report out, unless it belongs to an account that isn't signed in any more. */
export function _flushPendingOfflineModal(): void {
  const text = storedText(PENDING_REPORT_KEY);
  storeText(PENDING_REPORT_KEY, null);
  if (!text) return;
  try {
    const results: OfflineResults = JSON.parse(text);
    const uid = session.currentUser?.uid;
    if (results.uid && uid && results.uid !== uid)
      console.log("[offline] parked Welcome Back belongs to another account, dropped");
    else _deliverOfflineModal(results);
  } catch (error) {
    console.warn("[offline] deliver failed:", error);
  }
}
