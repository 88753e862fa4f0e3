import { takeAwaySpoils } from "../bosses/return";
import { session } from "../cloud/session";
import { offsetNow } from "../core/clock";
import type { DeathReport } from "../core/events";
import { PENDING_REPORT_KEY } from "../core/save";
import { storedText, storeText } from "../core/storage";
import { _safeTimeout } from "../core/timers";
import { hasTurn } from "../core/turn";
import { awayEvents } from "./events";
import { hideOverlay } from "./overlay";
import { awayBetween, owedLeave } from "./owed";
import { readReport } from "./report-reader";
import { newOfflineResults, type OfflineResults } from "./results";

/* A report that can't be shown yet waits on the device, so that not even a crash loses it. */

const TRIES = 6;
const RETRY_MS = 500;

/** What the page knows of its reports; `connect.screen.ts` fills it in. */
export const reportWindow = {
  isOpen: (): boolean => false,
  /** A report is being read that the next one must not replace. */
  isRead: (): boolean => false,
};

/** The waiting report, where the device refuses to keep it. */
let unstored: string | null = null;

/** Keeps a report in place of an earlier one; what tells nothing takes no place. */
export function parkReport(results: OfflineResults): void {
  if (!isTold(results)) return;
  const uid = results.uid ?? session.currentUser?.uid;
  const text = JSON.stringify(uid ? { ...results, uid } : results);
  storeText(PENDING_REPORT_KEY, text);
  unstored = storedText(PENDING_REPORT_KEY) === text ? null : text;
}

function takeParked(): string | null {
  const text = unstored ?? storedText(PENDING_REPORT_KEY);
  unstored = null;
  storeText(PENDING_REPORT_KEY, null);
  return text;
}

const any = (map: object): boolean => Object.keys(map).length > 0;

/** Whether there is anything to tell. */
const _offlineWorthShowing = (r: OfflineResults): boolean =>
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

/** The player reads of it on the page that has the turn. */
const isTold = (results: OfflineResults): boolean => _offlineWorthShowing(results) && hasTurn();

/** Tells the player what a grant has yielded, now or once the report on the screen is closed. */
export function _deliverOfflineModal(results: OfflineResults): void {
  const worth = isTold(results);
  console.log("[offline] deliver: worth", worth, results.kills, Object.keys(results.items).length, results.time);
  if (!worth) return;
  parkReport(results);
  show(results, TRIES);
}

function show(results: OfflineResults, tries: number): void {
  if (reportWindow.isRead()) return;
  hideOverlay();
  try {
    awayEvents.granted.emit(results);
    takeParked();
  } catch (error) {
    console.warn("[offline] Welcome Back render failed:", error);
    if (tries > 1) _safeTimeout(() => show(results, tries - 1), RETRY_MS);
  }
}

/**
 * Tells of a session that the player did not survive. Time away that is still owed was none of it, and is counted by the
 * device's clock as the session is: the monotonic one can have stood still.
 */
export function reportDeath(death: DeathReport): void {
  const [now, left] = [offsetNow(), owedLeave()];
  const time = left && now - death.time < left ? death.time - awayBetween(left, now) : death.time;
  _deliverOfflineModal({ ...newOfflineResults(time), ...death, time, diedAfter: time, ...takeAwaySpoils() });
}

/** Hands the waiting report out, unless it belongs to an account that isn't signed in any more. */
export function _flushPendingOfflineModal(): void {
  const text = takeParked();
  if (!text) return;
  try {
    const results = readReport(text);
    const uid = session.currentUser?.uid;
    if (results?.uid && uid && results.uid !== uid)
      console.log("[offline] parked Welcome Back belongs to another account, dropped");
    else if (results) _deliverOfflineModal(results);
  } catch (error) {
    console.warn("[offline] deliver failed:", error);
  }
}
