import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { forgetTimeAway } from "./away";
import { _markCloudLoaded, gate } from "./gate";
import { _startFreshLocalGame } from "./load";
import { session } from "./session";

/** Begins the game anew, in the cloud too. False when the cloud copy could not be removed; nothing has changed then. */
export async function resetEverywhere(): Promise<boolean> {
  const uid = session.isSignedIn ? session.currentUser?.uid : undefined;
  gate.copyGoes = true;
  try {
    if (uid) {
      await platform.cloud.remove(`saves/${uid}`);
      console.log("Cloud save removed");
    }
    _startFreshLocalGame();
    // What was owed belonged to the old game.
    forgetTimeAway();
    // The place is known to be empty: the next write brings the new game there.
    if (uid && session.currentUser?.uid === uid) _markCloudLoaded(null);
  } catch (error) {
    console.error("Reset: the cloud save could not be removed:", error);
    notify(tN("Could not reach the server. Try again in a moment."), "error");
    return false;
  } finally {
    gate.copyGoes = false;
  }
  saveGame();
  render();
  notify(tN("Game reset"), "success");
  return true;
}
