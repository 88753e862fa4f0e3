import { deviceNow } from "../core/clock";
import { game, hasGame } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { tN } from "../core/text";
import { after, cancel } from "../core/timers";
import { clearAllNotifications, notify } from "../core/toasts";
import type { NativeUser } from "../platform/phone";
import { platform } from "../platform/platform";
import { _netTimeout } from "./net";
import { cloudSave, saveToCloudSilent, settleCloudCopy } from "./save";
import { allowSilentSignIn, cloudEvents, session, setAccount } from "./session";
import { nativeSignIn } from "./silent-sign-in";

const LOAD_DELAY_MS = 500;
const FIRST_READ_MS = 8000;
const SECOND_READ_MS = 12_000;
const RELOAD_DELAY_MS = 300;
const LAST_SAVE_MS = 6000;

const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/** The player taps "Sign in with Google". */
export async function signInWithGoogle(): Promise<void> {
  if (session.gateBlocked) return;
  if (platform.phone.signIn) return signInOnPhone();
  try {
    const account = await platform.accounts.signInWithPopup();
    allowSilentSignIn();
    console.log("Signed in by popup:", account.email);
    // The report of this account mostly starts the page anew before that.
    after(LOAD_DELAY_MS, () => void loadAccount(account.uid));
  } catch (error) {
    notify(tN("Sign-in failed: ") + messageOf(error), "error");
  }
}

async function signInOnPhone(): Promise<void> {
  try {
    const user = await (await nativeSignIn())?.signIn();
    allowSilentSignIn();
    void handleGoogleUser(user);
  } catch (error) {
    console.warn("Native sign-in failed:", error);
    notify(tN("Sign-in failed"), "error");
    cloudEvents.signInNeeded.emit();
  }
}

/** The phone knows who plays: signs them in to the cloud, and loads their record a moment later. */
async function handleGoogleUser(user: NativeUser | undefined): Promise<void> {
  if (session.gateBlocked) return;
  const token = user?.authentication?.idToken;
  console.log("Native sign-in:", user?.email, token ? "with a token" : "without a token");
  if (!token) return;
  session.signInInProgress = true;
  session.signInStartedAt = deviceNow();
  cloudSave.loadedUid = null;
  try {
    const account = await platform.accounts.signInWithToken(token);
    setAccount(account);
    clearAllNotifications();
    notify(tN("Signed in") + (user?.email ? ` as ${user.email}` : ""), "success");
    platform.accounts.clearProfile().catch(() => {});
    after(LOAD_DELAY_MS, () => void loadAccount(account.uid));
  } catch (error) {
    console.error("Cloud sign-in failed:", error);
    notify(tN("Sign-in failed: ") + messageOf(error), "error");
    session.signInInProgress = false;
  }
  render();
}

/** A connection that hangs is mostly dead without knowing it; a new one answers. */
async function readCloudCopy(uid: string): Promise<unknown> {
  const read = (ms: number) => _netTimeout(platform.cloud.read(`saves/${uid}`), ms, "cloud save fetch");
  platform.cloud.reconnect();
  try {
    return await read(FIRST_READ_MS);
  } catch {
    platform.cloud.disconnect();
    platform.cloud.reconnect();
    return read(SECOND_READ_MS);
  }
}

/** Decides on the record of an account that signed in while the game runs. */
async function loadAccount(uid: string): Promise<void> {
  try {
    const copy = await readCloudCopy(uid);
    if (session.currentUser?.uid !== uid || session.gateBlocked) return;
    const from = settleCloudCopy(copy);
    session.signInInProgress = false;
    if (from === "new") {
      saveGame();
      after(RELOAD_DELAY_MS, () => platform.reload());
      return;
    }
    if (from === "cloud") cloudEvents.copyTaken.emit();
    render();
    after(3000, clearAllNotifications);
  } catch (error) {
    // Nothing is written to the cloud until a later start has read it.
    console.error("Error loading the account's cloud save:", error);
  }
  // Not earlier: only the account's record tells a newcomer from a player with a new phone.
  cloudEvents.playerEntered.emit();
}

/** Saves what was played and signs out. The record stays on this device. */
export async function confirmSignOut(): Promise<boolean> {
  try {
    cancel(cloudSave.lastActionSaveTimeout);
    saveGame();
    await _netTimeout(saveToCloudSilent(), LAST_SAVE_MS, "last cloud save");
  } catch (error) {
    console.warn("Last save before signing out failed:", error);
  }
  try {
    session.deliberateSignOut = true;
    await platform.accounts.signOut();
  } catch (error) {
    session.deliberateSignOut = false;
    console.error("Sign-out failed:", error);
    notify(tN("Sign-out error: ") + messageOf(error), "error");
    return false;
  }
  try {
    await (await nativeSignIn())?.signOut();
  } catch (error) {
    console.warn("Native sign-out failed:", error);
  }
  setAccount(null);
  session.lastCloudSync = null;
  notify(tN("Signed out"), "info");
  render();
  cloudEvents.signInNeeded.emit();
  return true;
}

/** Notes once when the account was made; the next save carries it. */
export function stampAccountCreated(): void {
  const createdAt = session.currentUser?.createdAt;
  if (hasGame() && !game.accountCreated && createdAt) game.accountCreated = createdAt;
}
