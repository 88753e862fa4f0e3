import { latestNow, serverClock } from "../core/clock";
import { isMap } from "../core/counts";
import { game, hasGame } from "../core/game";
import { reloadSoon } from "../core/reload";
import { LAST_UID_KEY, saveState } from "../core/save";
import { storeText } from "../core/storage";
import { _safeTimeout } from "../core/timers";
import { noteLeave } from "../offline/owed";
import { platform } from "../platform/platform";
import { _localIsFresh, _localSaveOwner, _markCloudLoaded, gate, gateIsOpen } from "./gate";
import { _startFreshLocalGame, processCloudSave } from "./load";
import { _netTimeout } from "./net";
import { isForCopy } from "./newer-copy";
import { _armCloudRetry, closeWriteGate } from "./retry";
import { session } from "./session";
import { swapRecords } from "./set-aside";

const START_READ_MS = 10_000;
/** For a launch that was begun for the copy: over a slow line it would end as the one before it. */
const COPY_READ_MS = 40_000;

/** A page that can start anew has done it by then. */
const RELOAD_MS = 3000;

/** Whose record is on this device, seen from the account that plays now. */
type Ownership = "own" | "foreign" | "unowned";

export function ownership(uid: string): Ownership {
  const owner = _localSaveOwner();
  return owner === null ? "unowned" : owner === uid ? "own" : "foreign";
}

/**
 * Where the record comes from now: the account's cloud copy, what this device had set aside of it, the record that was
 * here all along, or nowhere, because that one was another account's. "unread" is a copy that the next launch has to
 * decide on.
 */
export type Origin = "cloud" | "aside" | "local" | "new" | "unread";

/**
 * Decides between the record here and what was read at the account's place in the cloud. From then on this device may
 * write there, unless an empty place still has to be confirmed. Fails when the copy can't be taken.
 */
export function settleCloudCopy(stored: unknown, found: Ownership): Origin {
  const uid = session.currentUser?.uid;
  const swapped = uid !== undefined && found === "foreign" && swapRecords(uid);
  const recordIs = swapped ? "own" : found;
  const here = swapped ? "aside" : "local";
  if (!stored) return settleWithoutCopy(recordIs === "foreign") ? "new" : here;
  const foreign = recordIs === "foreign";
  console.log(
    `Found cloud save, comparing with local...${foreign ? " (local belongs to another account, taking the cloud)" : ""}`,
  );
  // A device that has never held this account's record has nothing to set against its copy while it is empty.
  const newDevice = recordIs === "unowned" && _localIsFresh();
  const forceCloud = foreign || newDevice || saveState.hashWasMissing;
  const taken = processCloudSave(stored, { forceCloud, discardLocal: foreign });
  // Only a copy without any record in it may be written over unread.
  if (taken === null && (forceCloud || isMap(Object(stored).game))) throw new Error("the cloud copy can't be taken");
  saveState.hashWasMissing = false;
  _markCloudLoaded(stored);
  return taken ? "cloud" : here;
}

/** Tells whether a new game has begun. */
function settleWithoutCopy(foreign: boolean): boolean {
  if (foreign) {
    console.log("No cloud save and the local save belongs to another account - starting this one fresh");
    _startFreshLocalGame();
  }
  if (_localIsFresh()) {
    claimGame();
    console.log("No cloud save and an empty local save - confirming before the first upload");
    gate._freshGuardPending = true;
    _armCloudRetry();
  } else _markCloudLoaded(null);
  return foreign;
}

/** The game in play belongs to whoever plays now, and no other account gets it. */
function claimGame(): void {
  if (!session.currentUser) return;
  game.ownerUid = session.currentUser.uid;
  storeText(LAST_UID_KEY, game.ownerUid);
}

/**
 * The account's place couldn't be read: nothing is written there until it was. What is played meanwhile is the account's
 * own game as this device knows it, or a new one, and never another account's.
 */
export function settleLater(): Origin {
  // While the page still starts, the record and its cloud copy are about to be read.
  if (!hasGame()) return "unread";
  const uid = session.currentUser?.uid;
  const isForeign = uid !== undefined && ownership(uid) === "foreign";
  const origin = !isForeign ? "unread" : swapRecords(uid) ? "aside" : "new";
  if (isForeign) closeWriteGate();
  if (origin === "new") {
    _startFreshLocalGame();
    // The server's clock may have slept with the device, and nobody can ask it now: absences count from here.
    noteLeave(serverClock.confirmed ? latestNow() : 0);
  }
  claimGame();
  if (_localIsFresh()) gate._freshGuardPending = true;
  _armCloudRetry();
  return origin;
}

/** Starts the page anew with the account that has come. Where that has to wait, its player goes on in no other one's game. */
export function reloadForAccount(): void {
  reloadSoon();
  _safeTimeout(() => {
    if (!gateIsOpen()) settleLater();
  }, RELOAD_MS);
}

/** Reads the signed-in account's copy at the start, and tells where the record comes from. */
export async function loadCloudAtStart(): Promise<Origin> {
  const uid = session.currentUser?.uid;
  if (!uid) return "local";
  try {
    const limitMs = isForCopy() ? COPY_READ_MS : START_READ_MS;
    const stored = await _netTimeout(platform.cloud.read(`saves/${uid}`), limitMs, "cloud save fetch");
    // What was read belongs to one account, and another one may have signed in meanwhile.
    return session.currentUser?.uid === uid ? settleCloudCopy(stored, ownership(uid)) : settleLater();
  } catch (error) {
    console.error("Error loading cloud save for comparison:", error);
    return settleLater();
  }
}
