import { stopActivity } from "../core/activity";
import { game } from "../core/game";
import { loadGame, SAVE_KEY, saveGame, saveState } from "../core/save";
import { storedText, storeText } from "../core/storage";
import { noteSilentEnd } from "../offline/owed";
import { _localSaveOwner } from "./gate";
import { removeLeftovers } from "./load";

/* Who shares a device with others may have played without a connection, and only this device knows of it. */

const keyOf = (uid: string): string => `${SAVE_KEY}_${uid}`;

/**
 * Keeps the record here for the account that it belongs to. False when it is this one's, or nobody's, or when storage
 * refuses: then it stays in its place, and whoever plays next is a guest on this device.
 */
export function setAside(uid: string): boolean {
  const owner = _localSaveOwner();
  if (!owner || owner === uid || saveState.isGuest) return false;
  saveGame();
  const record = storedText(SAVE_KEY);
  storeText(keyOf(owner), record);
  saveState.isGuest = storedText(keyOf(owner)) !== record;
  return !saveState.isGuest;
}

/** Sets aside what another account has played here, and takes up what was kept of this one. False when that isn't possible. */
export function swapRecords(uid: string): boolean {
  const kept = setAside(uid) && storedText(keyOf(uid));
  if (!kept) return false;
  stopActivity();
  storeText(SAVE_KEY, kept);
  // Where storage refuses, that is still the other account's.
  if (storedText(SAVE_KEY) !== kept) return false;
  forgetKept(uid);
  removeLeftovers();
  loadGame();
  noteSilentEnd();
  game.ownerUid = uid;
  return true;
}

/** The account is gone, and with it what was kept of it. */
export const forgetKept = (uid: string): void => storeText(keyOf(uid), null);
