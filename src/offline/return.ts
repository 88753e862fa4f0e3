import { _netTimeout, isReachable, readAnew } from "../cloud/net";
import { leaveToNewerCopy } from "../cloud/newer-copy";
import { saveWhatWaits } from "../cloud/save";
import { _signInGateActive, session } from "../cloud/session";
import { ownership } from "../cloud/settle";
import { fmtTime } from "../core/format";
import { game } from "../core/game";
import { saveState } from "../core/save";
import { tN } from "../core/text";
import { _safeTimeout, after } from "../core/timers";
import { notify, removeExpiredToasts } from "../core/toasts";
import { hasTurn } from "../core/turn";
import { platform } from "../platform/platform";
import { away, noteBack, noteReturn, returning, watchLeaves } from "./away";
import { _clearBgAnchorIfMatches } from "./confirm";
import { beat } from "./heartbeat";
import { _showBgCalcOverlay, hideOverlay } from "./overlay";
import {
  anchorPath,
  awayBetween,
  forgetOwedActivity,
  forgetOwedTime,
  isPaid,
  keepOwedActivity,
  learnOwedSince,
  notePaid,
  owed,
  owedLeave,
  oweTime,
} from "./owed";
import { _runBgProcessingWithOverlay } from "./runner";
import { stampReturn } from "./stamp";

const OVERLAY_GAP_MS = 4000;
const READ_MS = [4000, 8000] as const;
const STAMP_MS = 4000;
const HIDDEN_RETRY_MS = 2500;
/** Shorter spans aren't worth a simulation. */
const SHORTEST_MS = 5000;
const RETRY_MS = [1000, 6000, 12_000, 20_000, 60_000];
/** Failures in a row that the player need not hear of. */
const QUIET_FAILURES = 4;

/** What the page knows of its returns. */
export const tries = {
  /** Failed ones in a row. */
  _fgReadRetries: 0,
};

/** Covers the page while the cloud is asked, unless it was asked in vain for long and nothing has connected since. */
export function coverReturn(): void {
  if (session.connected !== false || tries._fgReadRetries < QUIET_FAILURES) _showBgCalcOverlay();
}

export function tellOfflineSafe(): void {
  notify(tN("Could not connect. Offline progress is safe and will arrive once you reconnect"), "info", "offline-safe");
}

function endReturn(): void {
  hideOverlay();
  noteReturn(null);
  saveWhatWaits();
}

/** Tries again if time is still owed and nobody is at it. */
export function retryReturn(): void {
  if ((owed._offlineAnchorPending || owedLeave()) && platform.visible() && !returning())
    void _processForegroundReturn();
}

/** Grants the time since the last leave, once the server has told how long it was. */
export async function _processForegroundReturn(): Promise<void> {
  const gap = saveState.startupDone ? beat() : 0;
  const uid = session.currentUser?.uid;
  // Until the account's own game is known, another one's may run here: that one earns nothing by it.
  if (!uid || !hasTurn() || ownership(uid) === "foreign") return;
  const mayHaveLeft = away.leftAt !== null || owed._offlineAnchorPending || owedLeave() > 0;
  const ready = saveState.startupDone && !_signInGateActive() && mayHaveLeft;
  if (!isReachable()) {
    if (!ready || returning()) return;
    if (!owed._offlineAnchorPending) tellOfflineSafe();
    oweTime();
    keepOwedActivity();
    return;
  }
  // The one under way sees that the player has left again, and begins anew.
  if (!ready || returning()) return;
  noteBack();
  if (gap > OVERLAY_GAP_MS) coverReturn();

  const hasLeft = watchLeaves();
  let anchor: number;
  try {
    anchor = await _readBgAnchor(uid);
    if (await _netTimeout(leaveToNewerCopy(uid, "return"), STAMP_MS, "cloud save version")) return;
    if (session.currentUser?.uid !== uid) throw new Error("another account plays by now");
  } catch (error) {
    console.warn("[ForegroundReturn] backgroundTime fetch failed (preserved):", error);
    failReturn();
    return;
  }
  const since = learnOwedSince(anchor || null);
  if (since === null) {
    if (anchor) {
      console.log("[ForegroundReturn] anchor already processed, skipping:", anchor);
      // It waits for the save that confirms its grant.
      forgetOwedActivity();
    } else {
      console.log("[ForegroundReturn] no anchor on the server - nothing owed");
      game.leftAtServerEst = null;
      forgetOwedTime();
    }
    endReturn();
    return;
  }
  try {
    const back = await stampReturn(uid, _netTimeout, STAMP_MS);
    tries._fgReadRetries = 0;
    // Where the clock was turned back meanwhile, only the leave tells that an answer has slept.
    if (platform.visible() && !hasLeft()) grantSpan(uid, anchor, awayBetween(since, back), back);
    else deferGrant();
  } catch (error) {
    console.error("[ForegroundReturn] cloud call failed, anchor preserved:", error);
    oweTime();
    failReturn();
  }
}

/** Reads the leave anchor; 0 when there is none. */
async function _readBgAnchor(uid: string): Promise<number> {
  oweTime();
  keepOwedActivity();
  noteReturn("asking");
  return Number(await readAnew(anchorPath(uid), READ_MS, "bgtime-timeout")) || 0;
}

function deferGrant(): void {
  console.log("[ForegroundReturn] resolved while hidden - deferring grant to the next visible return");
  oweTime();
  endReturn();
  after(HIDDEN_RETRY_MS, retryReturn);
}

function grantSpan(uid: string, anchor: number, span: number, back: number): void {
  console.log("Foreground return, was away for:", fmtTime(span));
  removeExpiredToasts();
  if (span > SHORTEST_MS) {
    _runBgProcessingWithOverlay(anchor, span, back, retryReturn);
    return;
  }
  const paid = isPaid(anchor);
  notePaid(null, back);
  // A paid anchor waits for the save that confirms its grant.
  if (paid) forgetOwedActivity();
  else {
    forgetOwedTime();
    void _clearBgAnchorIfMatches(uid, anchor);
  }
  endReturn();
}

/** The cloud could not be asked: play goes on, and the anchor waits. */
function failReturn(): void {
  const failures = tries._fgReadRetries;
  if (!platform.network.online() || failures >= QUIET_FAILURES) {
    hideOverlay();
    tellOfflineSafe();
  }
  noteReturn(null);
  tries._fgReadRetries++;
  _safeTimeout(retryReturn, RETRY_MS[Math.min(failures, RETRY_MS.length - 1)] ?? 0);
}
