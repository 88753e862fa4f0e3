import { endRunningAttempt } from "../bosses/return";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { tN } from "../core/text";
import { cancel } from "../core/timers";
import { notify } from "../core/toasts";
import { _stampLeaveEstimate, forgetTimeAway, owed, stampAnchor } from "../offline/owed";
import { platform } from "../platform/platform";
import { gate } from "./gate";
import { _netTimeout, messageOf } from "./net";
import { closeWriteGate } from "./retry";
import { cloudSave, saveToCloudSilent } from "./save";
import { cloudEvents, forbidSilentSignIn, session, setAccount } from "./session";
import { nativeSignIn } from "./silent-sign-in";

const LAST_SAVE_MS = 6000;
const LAST_ANCHOR_MS = 4000;

/** Saves what was played and signs out. The record stays on this device, and what runs goes on. */
export async function confirmSignOut(): Promise<boolean> {
  const uid = session.currentUser?.uid;
  await saveOnceMore();
  if (uid && !owed._offlineAnchorPending && !gate._freshGuardPending)
    await _netTimeout(stampAnchor(uid), LAST_ANCHOR_MS, "leave anchor").catch((error) =>
      console.warn("Leave anchor at sign-out failed:", messageOf(error)),
    );
  try {
    session.deliberateSignOut = true;
    await platform.accounts.signOut();
  } catch (error) {
    session.deliberateSignOut = false;
    console.error("Sign-out failed:", error);
    notify(tN("Sign-out error: ") + messageOf(error), "error");
    return false;
  }
  await leaveAccount();
  notify(tN("Signed out"), "info");
  render();
  cloudEvents.signInNeeded.emit();
  return true;
}

async function saveOnceMore(): Promise<void> {
  try {
    cancel(cloudSave.lastActionSaveTimeout);
    endRunningAttempt("background");
    _stampLeaveEstimate();
    saveGame();
    await _netTimeout(saveToCloudSilent("sign-out"), LAST_SAVE_MS, "last cloud save");
  } catch (error) {
    console.warn("Last save before signing out failed:", error);
  }
}

/** Nobody plays here any more: forgets the account on this phone, in the page and for the time away. */
export async function leaveAccount(): Promise<void> {
  setAccount(null);
  closeWriteGate();
  forgetTimeAway();
  session.lastCloudSync = null;
  // The phone still offers the account, and a quiet try would open its window over the next start.
  forbidSilentSignIn();
  try {
    await (await nativeSignIn())?.signOut();
  } catch (error) {
    console.warn("Native sign-out failed:", error);
  }
}
