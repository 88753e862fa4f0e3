import { deviceNow, learnClockOffset } from "../core/clock";
import { SAVE_KEY, saveState } from "../core/save";
import { render } from "../core/screen";
import { storedText, storeText } from "../core/storage";
import { after, cancel, pause } from "../core/timers";
import { hasTurn } from "../core/turn";
import { returning } from "../offline/away";
import { oweTime } from "../offline/owed";
import { retryReturn } from "../offline/return";
import type { Account } from "../platform/cloud";
import { platform } from "../platform/platform";
import { saveWhatWaits } from "./save";
import { _signInGateActive, cloudEvents, session, setAccount } from "./session";
import { reloadForAccount } from "./settle";
import { goOnUnread } from "./sign-in";
import { leaveAccount } from "./sign-out";
import { attemptSilentReauth, canSignInSilently, nativeSignIn, signInSilently } from "./silent-sign-in";

/** A player with a record on this device most likely has an account too: that is worth a longer wait. */
const WAIT_MS = { newcomer: 6000, returning: 20_000 };
const RECONNECTING_AFTER_MS = 6000;
const BANNER_DELAY_MS = 2000;
/** Waits before each silent try. */
const TRY_DELAYS_MS = { newcomer: [0], returning: [0, 2000, 4000] };
const SILENT_LIMIT_MS = 25_000;
const RELOADED_KEY = "_lateSignInReloaded";

/** Starts the cloud for this launch and waits until it is known whether somebody is signed in. */
export async function initCloud(): Promise<boolean> {
  try {
    platform.cloud.onClockOffset(learnClockOffset);
    session.connectedAt = deviceNow();
    platform.cloud.onConnection(noteConnection);
    console.log("[init] Cloud services started");
    return await waitForAccount();
  } catch (error) {
    console.error("[init] Cloud services failed to start:", error);
    return false;
  }
}

/** Makes the phone's own sign-in ready; a browser has none. */
export async function initGoogleSignIn(): Promise<void> {
  try {
    if (await nativeSignIn()) console.log("[init] Native sign-in ready");
  } catch (error) {
    console.error("[init] Native sign-in failed to start:", error);
  }
}

function noteConnection(connected: boolean): void {
  if (connected === session.connected) return;
  const seconds = ((deviceNow() - session.connectedAt) / 1000).toFixed(1);
  if (connected) console.log(`[DB] connected after ${seconds}s`);
  else if (session.connected) console.log(`[DB] connection lost after ${seconds}s`);
  session.connected = connected;
  session.connectedAt = deviceNow();
  if (!connected) return;
  if (saveState.startupDone) retryReturn();
  // A return first asks which copy it is that the next save replaces.
  if (!returning()) saveWhatWaits();
}

/** The account reports that settle this wait go on for the whole run, and so does what they do. */
function waitForAccount(): Promise<boolean> {
  return new Promise((resolve) => {
    const player = storedText(SAVE_KEY) ? "returning" : "newcomer";
    let waiting = true;
    const settle = (signedIn: boolean): void => {
      waiting = false;
      cancel(limit);
      resolve(signedIn);
    };
    const giveUp = (): void => {
      settle(false);
      cloudEvents.signInNeeded.emit();
    };
    let limit = after(WAIT_MS[player], () => {
      console.warn("[init] No answer on the sign-in state, going on without");
      settle(false);
      after(BANNER_DELAY_MS, () => cloudEvents.signInNeeded.emit());
    });
    if (player === "returning") {
      after(RECONNECTING_AFTER_MS, () => {
        if (waiting) cloudEvents.loadingStep.emit("RECONNECTING...", 30);
      });
    }

    const accountLeft = async (): Promise<void> => {
      if (session.deliberateSignOut) {
        session.deliberateSignOut = false;
        setAccount(null);
        giveUp();
      } else if (waiting) {
        if (canSignInSilently()) {
          cancel(limit);
          limit = after(SILENT_LIMIT_MS, () => {
            console.warn("[init] Silent sign-in takes too long, going on without");
            giveUp();
          });
          if (await trySilently(TRY_DELAYS_MS[player])) return cancel(limit);
          // The limit has given up already, or somebody has signed in meanwhile.
          if (!waiting) return;
        }
        console.log("[init] Nobody is signed in");
        setAccount(null);
        giveUp();
      } else if (platform.phone.native) {
        console.log("The sign-in was lost, trying to get it back");
        await attemptSilentReauth();
      } else if (session.isSignedIn) {
        console.log("Another page has signed out");
        await leaveAccount();
        render();
        cloudEvents.signInNeeded.emit();
      }
    };

    platform.accounts.onChange((account) => {
      if (!account) return void accountLeft();
      // The report that an earlier sign-out still waited for will not come any more.
      session.deliberateSignOut = false;
      const before = session.currentUser?.uid;
      setAccount(account);
      console.log("Signed in:", account.uid, account.email);
      // A page whose game goes on in another one takes that up when the player is back.
      const isLate = !waiting && account.uid !== before && !_signInGateActive() && hasTurn();
      // A page that starts anew stays covered until it does.
      if (!(isLate && handleLateSignIn(account))) cloudEvents.signedIn.emit();
      if (waiting) settle(true);
    });
  });
}

async function trySilently(delays: readonly number[]): Promise<boolean> {
  for (const [index, delay] of delays.entries()) {
    if (delay) await pause(delay);
    const count = `(${index + 1}/${delays.length})`;
    cloudEvents.loadingStep.emit(delays.length > 1 ? `RECONNECTING... ${count}` : "SIGNING IN...", 30);
    console.log(`[init] Silent sign-in ${count}`);
    try {
      if (await signInSilently()) return true;
    } catch (error) {
      console.warn("[init] Silent sign-in failed:", error);
    }
  }
  return false;
}

/**
 * An account that comes after start-up was never loaded: the page starts anew with it. When the same one comes late again
 * in this launch, it goes on with what this device has of it, and writes to the cloud once it is known what is there. Returns
 * whether the page starts anew, as it also does then if another one's game was in play.
 */
function handleLateSignIn(account: Account): boolean {
  if (session.isOutdated) return false;
  oweTime();
  if (hasReloadedFor(account.uid)) return goOnUnread();
  console.log("Signed in late, starting again:", account.email);
  reloadForAccount();
  return true;
}

/** Whether this launch's last new start for a late account was for this one; notes that it is now. */
function hasReloadedFor(uid: string): boolean {
  if (storedText(RELOADED_KEY, platform.launchStorage) === uid) return true;
  storeText(RELOADED_KEY, uid, platform.launchStorage);
  return false;
}
