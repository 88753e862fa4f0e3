import { _withTimeout } from "../cloud/net";
import { confirmCopy } from "../cloud/newer-copy";
import { saveToCloudSilent } from "../cloud/save";
import { MINUTE_MS, monotonicNow } from "../core/clock";
import { fmtTime } from "../core/format";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { _safeTimeout, pause } from "../core/timers";
import { platform } from "../platform/platform";
import { withOwedActivity } from "./activity";
import { _clearBgAnchorIfMatches, _persistThenClearAnchor } from "./confirm";
import { _flushPendingOfflineModal, parkReport } from "./deliver";
import { watchExtras } from "./extras";
import { simulators, wholeOrNot } from "./grant";
import { GLIMPSE_MS, hideOverlay, overlayShownAt } from "./overlay";
import {
  anchorPath,
  awayBetween,
  forgetOwedActivity,
  forgetOwedTime,
  grantedEnd,
  isPaid,
  keepOwedActivity,
  learnOwedSince,
  notePaid,
  noteSilentEnd,
  oweTime,
} from "./owed";
import type { OfflineResults } from "./results";
import { retryReturn, tellOfflineSafe, tries } from "./return";
import { stampReturn } from "./stamp";

const READ_MS = 10_000;
const STAMP_MS = 6000;
/** Shorter spans aren't worth a report. */
const SHORTEST_MS = MINUTE_MS;
const RETRY_MS = 3000;

/** Start-up and a sign-in by hand both load a record whose owner may have been away. */
type Entry = "start" | "signIn";

/**
 * Grants the time since the last leave to a record that has just been loaded, and never fails: what could not be granted
 * stays owed, and the next return sees to it.
 */
export async function _grantColdStartAway(entry: Entry, uid: string): Promise<void> {
  oweTime();
  if (entry === "start") noteSilentEnd();
  // Until the grant, no save that lands settles what is owed.
  keepOwedActivity();
  let results: OfflineResults | null = null;
  try {
    const anchor = await _withTimeout(platform.cloud.read(anchorPath(uid)), READ_MS, "backgroundTime fetch");
    results = await pay(entry, uid, Number(anchor) || null);
  } catch (error) {
    console.error("Error/timeout calculating offline progress (backgroundTime preserved):", error);
    leaveToReturn(entry);
  }
  if (entry === "start") return;
  if (results) await glimpse();
  hideOverlay();
  if (results) _flushPendingOfflineModal();
}

/** Finds out what is owed and grants it; null when there is nothing to tell. */
async function pay(entry: Entry, uid: string, anchor: number | null): Promise<OfflineResults | null> {
  const since = learnOwedSince(anchor) ?? tailOf(anchor);
  if (since === null) {
    forgetOwedTime();
    if (anchor === null) game.leftAtServerEst = null;
    else {
      console.log(`[${entry === "start" ? "Init" : "SignIn"}] backgroundTime anchor already processed, clearing`);
      void _clearBgAnchorIfMatches(uid, anchor);
    }
    return null;
  }
  if (anchor === null) console.log("[Init] no leave on record - granting from the last live save");
  const [back] = await Promise.all([stampReturn(uid, _withTimeout, STAMP_MS), confirmCopy(uid)]);
  const span = awayBetween(since, back);
  console.log(entry === "start" ? "App opened, was away for:" : "Signed in, was away for:", fmtTime(span));
  const confirmGrant = (paid: number): void => {
    forgetOwedActivity();
    void _persistThenClearAnchor(uid, paid, entry === "start" ? "Init" : "ColdStart");
  };
  if (span <= SHORTEST_MS) {
    const unconfirmed = anchor !== null && isPaid(anchor);
    notePaid(null, back);
    if (unconfirmed) confirmGrant(anchor);
    else forgetOwedTime();
    return null;
  }
  const results = grant(anchor, span, back);
  if (results) parkReport(results);
  if (anchor === null) {
    forgetOwedTime();
    void saveToCloudSilent();
  } else confirmGrant(anchor);
  return results;
}

/** Since the grant for a leave whose anchor is still there, the game wasn't in sight as far as anybody knows. */
function tailOf(anchor: number | null): number | null {
  const end = grantedEnd();
  if (anchor === null || anchor === end) return null;
  console.log("anchor paid through", end, "granting the tail since then");
  return end;
}

/** The yield and the note that it was paid come together, or neither does. */
function grant(anchor: number | null, span: number, end: number): OfflineResults | null {
  try {
    return wholeOrNot(() => {
      const extras = watchExtras();
      keepOwedActivity();
      notePaid(anchor, end);
      const results = withOwedActivity(() => work(span));
      return results && extras(results);
    });
  } finally {
    saveGame();
  }
}

function work(span: number): OfflineResults | null {
  const results = simulators.calculateOfflineProgress(span);
  simulators.applyOfflineProgress(results);
  if (results?.died || results?.ranOutOfAmmo) game.fightTarget = null;
  return results;
}

function leaveToReturn(entry: Entry): void {
  oweTime();
  if (entry === "signIn") tellOfflineSafe();
  keepOwedActivity();
  tries._fgReadRetries = 0;
  _safeTimeout(retryReturn, RETRY_MS);
}

/** Lets the player see why the page was covered. */
async function glimpse(): Promise<void> {
  const left = (overlayShownAt() ?? 0) + GLIMPSE_MS - monotonicNow();
  if (left > 0) await pause(left);
}
