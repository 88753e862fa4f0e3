import { isMap } from "../core/counts";
import { game, hasGame } from "../core/game";
import { LAST_UID_KEY, saveState } from "../core/save";
import { storeText } from "../core/storage";
import { platform } from "../platform/platform";
import { _localIsFresh, _localSaveOwner, _markCloudLoaded, gate } from "./gate";
import { _startFreshLocalGame, processCloudSave } from "./load";
import { _netTimeout } from "./net";
import { isForCopy } from "./newer-copy";
import { _armCloudRetry } from "./retry";
import { session } from "./session";
import { swapRecords } from "./set-aside";

const START_READ_MS = 10_000;
/** For a launch that was begun for the copy: over a slow line it would end as the one before it. */
const COPY_READ_MS = 40_000;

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
 * write there, unless the copy couldn't be taken, or an empty place still has to be confirmed.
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
  if (taken === null && (forceCloud || isMap(Object(stored).game))) return "unread";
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
    claimNewGame();
    console.log("No cloud save and an empty local save - confirming before the first upload");
    gate._freshGuardPending = true;
    _armCloudRetry();
  } else _markCloudLoaded(null);
  return foreign;
}

/** Whoever plays now has begun this game, and no other account gets it. */
function claimNewGame(): void {
  if (!hasGame() || !session.currentUser) return;
  game.ownerUid = session.currentUser.uid;
  storeText(LAST_UID_KEY, game.ownerUid);
}

/** The account's place couldn't be read: nothing is written there until it was. */
export function settleLater(): void {
  if (_localSaveOwner() === null) claimNewGame();
  if (_localIsFresh()) gate._freshGuardPending = true;
  _armCloudRetry();
}

/** Reads the signed-in account's copy at the start, and tells where the record comes from. */
export async function loadCloudAtStart(): Promise<Origin> {
  const uid = session.currentUser?.uid;
  if (!uid) return "local";
  try {
    const limitMs = isForCopy() ? COPY_READ_MS : START_READ_MS;
    const stored = await _netTimeout(platform.cloud.read(`saves/${uid}`), limitMs, "cloud save fetch");
    // What was read belongs to one account, and another one may have signed in meanwhile.
    if (session.currentUser?.uid !== uid) {
      settleLater();
      return "unread";
    }
    return settleCloudCopy(stored, ownership(uid));
  } catch (error) {
    console.error("Error loading cloud save for comparison:", error);
    settleLater();
    return "unread";
  }
}
