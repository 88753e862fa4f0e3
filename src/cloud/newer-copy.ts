import { platform } from "../platform/platform";
import { gate, gateIsOpen, noteVersion } from "./gate";

/*
 * Somebody may have played on another device since this one last had the account's copy. Going on would end with one of
 * the two written over, so this page starts anew, and they are compared as at every start.
 */

/** Starts anew if that is due. Not before the player looks: until then the other device is left in peace. */
function startWithNewerCopy(): boolean {
  const due = gate.newerCopy && platform.visible();
  if (due) platform.reload();
  return due;
}

/** Asks whether the account has a copy that this device doesn't know. True when the page starts anew. */
export async function leaveToNewerCopy(uid: string): Promise<boolean> {
  if (!gateIsOpen()) return startWithNewerCopy();
  const version = Number(await platform.cloud.read(`saves/${uid}/game/lastSave`)) || 0;
  if (!gateIsOpen()) return false;
  if (gate.knownVersions.includes(version)) {
    noteVersion(version);
    return false;
  }
  console.log("The account has been played on another device, starting again");
  gate._cloudLoaded = null;
  gate.newerCopy = true;
  return startWithNewerCopy();
}
