import { deviceNow, MINUTE_MS, msSince } from "../core/clock";
import { game } from "../core/game";
import { announced } from "../core/levels";
import { saveState } from "../core/save";
import { _safeTimeout } from "../core/timers";
import { hasTurn } from "../core/turn";
import { returning } from "../offline/away";
import { platform } from "../platform/platform";
import { _cloudCompare, type LocalSide } from "./compare";
import { _localSaveOwner, _markCloudLoaded, gate, gateIsOpen, isOwnRecord } from "./gate";
import { type CloudCopy, isSameGame, mergeWorld, readCopy } from "./load";
import { _mergeQuestProgress } from "./merge-quests";
import { _netDiag, messageOf } from "./net";
import { reloadForCopy } from "./newer-copy";
import { totalXp } from "./record";
import { cloudSave, saveToCloudSilent } from "./save";
import { _signInGateActive, session } from "./session";

/*
 * An account whose cloud copy couldn't be read plays on without writing to the cloud. This goes on trying to read it,
 * and lets the device write once that can do no harm. The running game is never replaced: what the cloud has ahead of
 * it is for the next launch to decide.
 */

const SECOND = 1000;
const WAITS_MS = {
  /** Somebody with nothing to lose waits for their progress. */
  fresh: [2, 20, 40, 80, 160, 300].map((seconds) => seconds * SECOND),
  usual: [20, 40, 80, 160, 300].map((seconds) => seconds * SECOND),
};
const TRY_MS = 10 * SECOND;
/** An answer is stale after this. */
const READ_KEEPS_MS = MINUTE_MS;
/** A cloud copy that is newer by less may have been written by this very device. */
const AHEAD_MS = MINUTE_MS;

interface SharedRead {
  uid: string;
  answer: Promise<unknown>;
  landedAt: number | null;
}

const newLadder = () => ({
  _cloudRetryArmed: false,
  /** A try runs. */
  _cloudRetryBusy: false,
  _cloudRetryTries: 0,
  /** It is left for the next launch. */
  _cloudRetryStopped: false,
  /** A slow read is waited for again by later tries. */
  _cloudRetryRead: null as SharedRead | null,
  /** The record here as it was when the trouble began. */
  _cloudRetryBase: null as (LocalSide & { uid: string }) | null,
});

/** Another sign-in begins another ladder; what still waits on the old one finds that out and does nothing. */
let ladder = newLadder();

/** Begins anew for whoever signs in next. */
export function _resetCloudRetry(): void {
  ladder = newLadder();
  gate._freshGuardPending = false;
}

/** Nothing is written to the cloud until it is known what the next account has there. */
export function closeWriteGate(): void {
  gate._cloudLoaded = null;
  cloudSave.waits = false;
  _resetCloudRetry();
}

/** The account's cloud copy isn't known yet: goes on trying until it is. */
export function _armCloudRetry(): void {
  const uid = session.currentUser?.uid;
  if (uid && ladder._cloudRetryBase?.uid !== uid)
    ladder._cloudRetryBase = { uid, lastSave: game.lastSave || 0, xp: totalXp(game) };
  _scheduleCloudRetry();
}

function _scheduleCloudRetry(): void {
  const own = ladder;
  if (own._cloudRetryArmed || own._cloudRetryStopped || gateIsOpen()) return;
  const waits = WAITS_MS[gate._freshGuardPending ? "fresh" : "usual"];
  own._cloudRetryArmed = true;
  _safeTimeout(
    () => {
      if (own !== ladder) return;
      own._cloudRetryArmed = false;
      void _retryCloudLoad();
    },
    waits[Math.min(own._cloudRetryTries, waits.length - 1)] ?? 0,
  );
}

function stop(reason: string): void {
  ladder._cloudRetryStopped = true;
  console.log(`[CloudRetry] ${reason} - left for the next launch`);
}

async function _retryCloudLoad(): Promise<void> {
  const own = ladder;
  if (gateIsOpen() || own._cloudRetryStopped || own._cloudRetryBusy) return;
  const uid = session.currentUser?.uid;
  if (!uid) return;
  if (!platform.visible() || !hasTurn() || returning() || _signInGateActive() || gate.copyGoes) {
    _scheduleCloudRetry();
    return;
  }
  const base = own._cloudRetryBase;
  if (base?.uid !== uid) {
    stop("no launch snapshot for this account");
    return;
  }
  own._cloudRetryBusy = true;
  own._cloudRetryTries++;
  const stillWanted = (): boolean =>
    own === ladder &&
    hasTurn() &&
    !gateIsOpen() &&
    session.currentUser?.uid === uid &&
    !_signInGateActive() &&
    !gate.copyGoes;
  try {
    const stored = await readOnce(uid);
    if (stillWanted() && mayWrite(stored, uid, base)) {
      _markCloudLoaded(stored);
      void saveToCloudSilent();
    }
  } catch (error) {
    console.warn(`[CloudRetry] try ${own._cloudRetryTries} failed:`, messageOf(error));
  }
  if (own !== ladder) return;
  own._cloudRetryBusy = false;
  _scheduleCloudRetry();
}

/** Waits for the one read that is under way, for as long as a try lasts. */
async function readOnce(uid: string): Promise<unknown> {
  const own = ladder;
  const held = own._cloudRetryRead;
  const stale = held?.landedAt != null && msSince(held.landedAt) > READ_KEEPS_MS;
  const read = held?.uid === uid && !stale ? held : startRead(uid);
  const limit = new Promise<never>((_, reject) =>
    _safeTimeout(() => reject(new Error(`cloud save retry timed out${_netDiag()}`)), TRY_MS),
  );
  const stored = await Promise.race([read.answer, limit]);
  if (own._cloudRetryRead === read) own._cloudRetryRead = null;
  return stored;
}

function startRead(uid: string): SharedRead {
  const own = ladder;
  const read: SharedRead = { uid, answer: platform.cloud.read(`saves/${uid}`), landedAt: null };
  own._cloudRetryRead = read;
  const isShared = (): boolean => own === ladder && own._cloudRetryRead === read;
  read.answer.then(
    () => {
      read.landedAt = deviceNow();
      // Its own try may have given up on it; the answer is worth one at once.
      if (isShared()) void _retryCloudLoad();
    },
    () => {
      if (isShared()) own._cloudRetryRead = null;
    },
  );
  return read;
}

/** Whether this device may write to the account's place, given what was found there. */
function mayWrite(stored: unknown, uid: string, base: LocalSide): boolean {
  const landed = `[CloudRetry] read landed on try ${ladder._cloudRetryTries}`;
  if (!stored) {
    const owner = _localSaveOwner();
    if (owner && owner !== uid) {
      stop("no cloud save yet and the local save belongs to another account");
      // Whatever is played until then would be that one's.
      reloadForCopy();
      return false;
    }
    console.log(`${landed}, this account has no cloud save yet - cloud saving on`);
    return true;
  }
  const refusal = whyNot(stored, uid, base);
  if (refusal) stop(refusal);
  else console.log(`${landed}, this device was ahead - cloud saving back on`);
  return !refusal;
}

function whyNot(stored: unknown, uid: string, base: LocalSide): string | null {
  if (base.xp < 1) {
    reloadForCopy();
    return "this account has a cloud save the launch did not see";
  }
  if (!isOwnRecord(uid) || saveState.hashWasMissing) {
    // What is played until then would be lost.
    reloadForCopy();
    return "the launch would take the cloud copy for this save";
  }
  const copy = readQuietly(stored);
  if (!copy) return "the cloud save has no game data";
  const { useCloud, wasReset, suspiciousConflict, cloudTotalXP, cloudTime, localTime } = _cloudCompare(
    copy.record,
    copy.timestamp,
    { localSide: base },
  );
  const isAhead = wasReset || cloudTotalXP > base.xp || cloudTime > localTime + AHEAD_MS;
  if (isAhead && (useCloud || suspiciousConflict)) {
    // Both games would go on, and in the end one of them would be lost.
    reloadForCopy();
    return `the cloud copy was ahead of this device (cloud XP ${cloudTotalXP}, local at launch ${base.xp})`;
  }
  if (isSameGame(copy.record)) {
    _mergeQuestProgress(copy.record.quests);
    mergeWorld(copy.record);
  }
  return null;
}

/** The record here stays the game, and so do the levels that it has announced. */
function readQuietly(stored: unknown): CloudCopy | null {
  const { levels } = announced;
  try {
    return readCopy(stored);
  } catch {
    return null;
  } finally {
    announced.levels = levels;
  }
}
