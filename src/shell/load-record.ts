import { _netTimeout } from "../cloud/net";
import { settleCloudCopy } from "../cloud/save";
import { session } from "../cloud/session";
import { loadGame } from "../core/save";
import { platform } from "../platform/platform";

const CLOUD_READ_MS = 10_000;

/**
 * Reads the player's record: the one on this device, then, when signed in, the account's copy in the cloud. A cloud
 * that doesn't answer never keeps the player out. Tells whether there was a record.
 */
export async function loadRecord(): Promise<boolean> {
  const hadSave = loadGame();
  const uid = session.isSignedIn ? session.currentUser?.uid : undefined;
  if (!uid) return hadSave;
  try {
    const copy = await _netTimeout(platform.cloud.read(`saves/${uid}`), CLOUD_READ_MS, "cloud save fetch");
    return settleCloudCopy(copy) !== "new" && (hadSave || Boolean(copy));
  } catch (error) {
    console.error("Error loading cloud save for comparison:", error);
    return hadSave;
  }
}
