import { _netTimeout } from "../cloud/net";
import {
  _localIsFresh,
  _localSaveOwner,
  _markCloudLoaded,
  _startFreshLocalGame,
  processCloudSave,
} from "../cloud/save";
import { session } from "../cloud/session";
import { loadGame, saveState } from "../core/save";
import { platform } from "../platform/platform";

const CLOUD_READ_MS = 10_000;

/**
 * Reads the player's record: the one on this device, then, when signed in, the account's copy in the cloud. A cloud
 * that doesn't answer never keeps the player out. Tells whether there was a record to go on with.
 */
export async function loadRecord(): Promise<boolean> {
  const hadSave = loadGame();
  const uid = session.isSignedIn ? session.currentUser?.uid : undefined;
  if (!uid) return hadSave;
  const owner = _localSaveOwner();
  const foreign = owner !== null && owner !== uid;
  try {
    const copy = await _netTimeout(platform.cloud.read(`saves/${uid}`), CLOUD_READ_MS, "cloud save fetch");
    if (copy) {
      console.log(
        `Found cloud save, comparing with local...${foreign ? " (local belongs to another account, taking the cloud)" : ""}`,
      );
      processCloudSave(copy, foreign || saveState.hashWasMissing ? { forceCloud: true, discardLocal: foreign } : {});
      saveState.hashWasMissing = false;
      _markCloudLoaded();
      return true;
    }
    if (foreign) {
      console.log("No cloud save and the local save belongs to another account - starting this one fresh");
      _startFreshLocalGame();
      for (const key of ["quillfen_quest_backup", "quillfen_pending_offline"]) platform.storage.remove(key);
      platform.storage.set("quillfen_last_uid", uid);
      _markCloudLoaded();
      return false;
    }
    if (_localIsFresh()) console.log("No cloud save and an empty local save");
    _markCloudLoaded();
  } catch (error) {
    console.error("Error loading cloud save for comparison:", error);
  }
  return hadSave;
}
