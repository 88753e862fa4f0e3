import { MINUTE_MS, msSince } from "../core/clock";
import { game, hasGame } from "../core/game";
import { LAST_UID_KEY } from "../core/save";
import { storedText, storeText } from "../core/storage";
import { hasTurn } from "../core/turn";
import { totalXp, versionOf } from "./record";
import { session } from "./session";

/** What stands between this device's record and the account's copy in the cloud; never saved. */
export const gate = {
  /**
   * The account whose cloud copy was read in this launch, or found missing. Only that one is written: another account
   * that signs in meanwhile finds the gate closed.
   */
  _cloudLoaded: null as string | null,
  /** Total XP that the cloud copy has at least; a record with less never replaces it. */
  _loadedCloudXP: 0,
  /** The version of the cloud copy that the next write from here replaces. The server refuses to replace any other. */
  copyVersion: 0,
  /** The versions that this device has read or written lately. Any other is from another one, which played meanwhile. */
  knownVersions: [0],
  /** Another device has written the copy since, and this page has to start anew. */
  newerCopy: false,
  /** Nothing has been earned here, and whether the account has a copy isn't sure yet. */
  _freshGuardPending: false,
  /** The player resets the game: a new one takes the copy's place, and no older record may land after that. */
  copyGoes: false,
  /** The copy may not belong to the record here: nothing is written in the background for some minutes. */
  _preventAutoSync: false,
  _preventAutoSyncAt: 0,
};

/** When the cloud copy was last written or taken. */
export const LAST_SYNC_KEY = "quillfen_last_cloud_sync";
/** What the pages of this device know, the newest at the end. */
const KNOWN_KEY = "quillfen_known_copies";
/** More have never been under way. */
const KNOWN_KEPT = 20;

export const HOLD_MS = 5 * MINUTE_MS;

/** Whether the background has to wait. A hold that has lasted long enough ends here. */
export function backgroundHeld(): boolean {
  if (gate._preventAutoSync && msSince(gate._preventAutoSyncAt) >= HOLD_MS) gate._preventAutoSync = false;
  return gate._preventAutoSync;
}

/** The account that the record on this device belongs to. */
export const _localSaveOwner = (): string | null => (hasGame() && game.ownerUid) || storedText(LAST_UID_KEY) || null;

/** Whether the record here is known to be this account's. */
export const isOwnRecord = (uid: string): boolean =>
  storedText(LAST_UID_KEY) === uid && (!hasGame() || !game.ownerUid || game.ownerUid === uid);

/** Whether nothing has been earned yet. */
export const _localIsFresh = (): boolean => hasGame() && totalXp(game) < 1;

/** What this page knows, and then what only others of this device do: that is newer than what it had known before. */
const versionsHere = (): number[] => [...gate.knownVersions, ...(storedText(KNOWN_KEY) ?? "").split(",").map(Number)];

/** Whether this device has read or written a version, in this launch or an earlier one. */
export const knowsVersion = (version: number): boolean => versionsHere().includes(version);

/** Notes a version that is no news on this device: what is sent now may land when another of its pages is at play. */
function knowVersion(version: number): void {
  const known = new Set([...versionsHere(), version]);
  gate.knownVersions = [0, ...[...known].slice(-KNOWN_KEPT)];
  storeText(KNOWN_KEY, gate.knownVersions.join());
}

export function noteVersion(version: number): void {
  gate.copyVersion = version;
  knowVersion(version);
}

/** The account's cloud copy, if it has one, is decided on: from now on this device may write it. */
export const _markCloudLoaded = (stored: unknown): void => openGate(versionOf(stored));

/** The record here is the account's, and goes on from whatever this device has sent, from whichever of its pages. */
export function openGate(version = gate.copyVersion): void {
  noteVersion(version);
  const uid = session.currentUser?.uid;
  gate._freshGuardPending = false;
  if (!uid) return;
  gate.newerCopy = false;
  gate._cloudLoaded = uid;
  gate._loadedCloudXP = totalXp(game);
  game.ownerUid = uid;
  storeText(LAST_UID_KEY, uid);
}

export const gateIsOpen = (): boolean => gate._cloudLoaded !== null && gate._cloudLoaded === session.currentUser?.uid;

/** Whether a write must be skipped now. */
export function _cloudWriteUnsafe(): boolean {
  if (!hasTurn()) return true;
  if (!gateIsOpen() || gate.copyGoes) {
    console.warn("Cloud not loaded yet - skipping cloud write");
    return true;
  }
  const xp = totalXp(game);
  if (xp + 1 >= gate._loadedCloudXP) return false;
  console.warn("Save XP", xp, "below loaded cloud", gate._loadedCloudXP, "- skipping cloud write (regression guard)");
  return true;
}
