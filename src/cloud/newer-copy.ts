import { game } from "../core/game";
import { hasJustReloaded, reloadOnce } from "../core/reload";
import { storedText, storeText } from "../core/storage";
import { hasTurn } from "../core/turn";
import { platform } from "../platform/platform";
import { gate, gateIsOpen, knowsVersion, noteVersion } from "./gate";
import { _withTimeout } from "./net";

/*
 * Somebody may have played on another device since this one last had the account's copy. Going on would end with one of
 * the two written over, so this page starts anew, and they are compared as at every start.
 */

const WAIT_KEY = "quillfen_played_elsewhere";
const RELOAD_KEY = "quillfen_found_reload";

const VERSION_MS = 6000;

/** What showed that there is a newer copy: the player has come back to this page, or a write of it was refused. */
type Sign = "return" | "refusal";

/** Starts anew if that is due. Not before the player looks: until then the other device is left in peace. */
function startWithNewerCopy(sign: Sign): boolean {
  const due = gate.newerCopy && platform.visible();
  if (!due) return false;
  // Both are in sight. If they went on playing, each would end the other's turn for ever.
  if (sign === "refusal") storeText(WAIT_KEY, "1", platform.launchStorage);
  platform.reload();
  return true;
}

/** Forgets that the game goes on in another place, and tells whether it did: then the player is asked first. */
export function forgetPlayedElsewhere(): boolean {
  const waits = storedText(WAIT_KEY, platform.launchStorage) !== null;
  storeText(WAIT_KEY, null, platform.launchStorage);
  return waits;
}

/** What this launch didn't see of the account, the next one loads. */
export const reloadForCopy = (): void =>
  reloadOnce(RELOAD_KEY, "[CloudRetry] reloading to begin with this account's own game");

/** Whether this launch was begun for a copy that the last one couldn't read in time. */
export const isForCopy = (): boolean => hasJustReloaded(RELOAD_KEY);

/**
 * Asks whether the account has a copy that this device doesn't know. True when the page starts anew. Fails while this launch
 * couldn't read such a copy: a game that was paid for the time in which the other one was played would pass for the newer.
 */
export async function leaveToNewerCopy(uid: string, sign: Sign): Promise<boolean> {
  if (gate.newerCopy) return startWithNewerCopy(sign);
  const { copyVersion } = gate;
  const version = Number(await platform.cloud.read(`saves/${uid}/game/lastSave`)) || 0;
  // What comes of a reset is for that to tell, and what another page has written for the moment that takes up its game.
  if (gate.copyGoes || !hasTurn()) return false;
  if (knowsVersion(version)) {
    // The answer may be older than what this page has written since it asked.
    if (gateIsOpen() && copyVersion === gate.copyVersion) noteVersion(version);
    return false;
  }
  if (!gateIsOpen()) {
    reloadForCopy();
    throw new Error("the account has been played elsewhere, and its copy couldn't be read yet");
  }
  console.log("The account has been played on another device, starting again");
  gate._cloudLoaded = null;
  gate.newerCopy = true;
  // A reset that was given up here too late is no play in another place.
  return startWithNewerCopy(version === game.resetSent ? "return" : sign);
}

/** Fails when another device has sent its play since this one has read the account's copy, or when that is still unread. */
export async function confirmCopy(uid: string): Promise<void> {
  await _withTimeout(leaveToNewerCopy(uid, "return"), VERSION_MS, "cloud save version");
  if (gate.newerCopy) throw new Error("the account has been played elsewhere meanwhile");
}
