import { _wbKickAfterReturn } from "../bosses/return";
import { activity } from "../core/activity";
import { game, hasGame } from "../core/game";
import { reloadSoon } from "../core/reload";
import { render } from "../core/screen";
import { tN } from "../core/text";
import { after } from "../core/timers";
import { clearAllNotifications, notify } from "../core/toasts";
import { _grantColdStartAway } from "../offline/cold-start";
import { coverPage, hideOverlay } from "../offline/overlay";
import { anchorPath, forgetOwedTime, keepOwedActivity, oweTime } from "../offline/owed";
import { retryReturn } from "../offline/return";
import type { NativeUser } from "../platform/phone";
import { platform } from "../platform/platform";
import { raiseHitPoints } from "../skilling/level-ups";
import { isOwnRecord } from "./gate";
import { messageOf, readAnew } from "./net";
import { closeWriteGate } from "./retry";
import { allowSilentSignIn, cloudEvents, endSignIn, raiseSignInGate, session, setAccount } from "./session";
import { type Origin, ownership, settleCloudCopy, settleLater } from "./settle";
import { nativeSignIn } from "./silent-sign-in";

const LOAD_DELAY_MS = 500;
const READ_MS = [8000, 12_000] as const;
const OVERLAY_MS = 50_000;

/** The player taps "Sign in with Google". */
export async function signInWithGoogle(): Promise<void> {
  if (session.isOutdated) return;
  if (platform.phone.signIn) return signInOnPhone();
  try {
    closeWriteGate();
    const account = await platform.accounts.signInWithPopup();
    allowSilentSignIn();
    console.log("Signed in by popup:", account.email);
    // The report of this account mostly starts the page anew before that.
    after(LOAD_DELAY_MS, () => void loadInBrowser(account.uid));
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
  if (session.isOutdated) return;
  const token = user?.authentication?.idToken;
  console.log("Native sign-in:", user?.email, token ? "with a token" : "without a token");
  raiseSignInGate();
  closeWriteGate();
  if (!token) {
    endSignIn();
    return;
  }
  oweTime();
  try {
    const account = await platform.accounts.signInWithToken(token);
    setAccount(account);
    clearAllNotifications();
    notify(tN("Signed in") + (user?.email ? ` as ${user.email}` : ""), "success");
    platform.accounts.clearProfile().catch(() => {});
    coverPage(OVERLAY_MS);
    after(LOAD_DELAY_MS, () => void loadOnPhone(account.uid));
  } catch (error) {
    console.error("Cloud sign-in failed:", error);
    notify(tN("Sign-in failed: ") + messageOf(error), "error");
    endSignIn();
  }
  render();
}

const hasLeft = (uid: string): boolean => session.currentUser?.uid !== uid || session.isOutdated;

/** Decides on the record, now that its account has signed in while the game runs. Fails when that isn't possible yet. */
function settle(stored: unknown, uid: string): Origin {
  const origin = settleCloudCopy(stored, stored && !isOwnRecord(uid) ? "foreign" : ownership(uid));
  if (origin === "new") reloadSoon();
  return origin;
}

/** Goes on without the copy. True when the page starts anew, because another account's game has made room. */
export function goOnUnread(): boolean {
  const makesRoom = settleLater() !== "unread";
  if (makesRoom) reloadSoon();
  return makesRoom;
}

function goOnWith(origin: Origin): void {
  if (origin === "local" && activity.current) {
    // The record stays and so does what runs in it, but an attempt may wait since the sign-out.
    raiseHitPoints();
    _wbKickAfterReturn();
  } else {
    // Where nothing runs, the time away was granted to what the player did last, and that goes on.
    cloudEvents.recordReady.emit();
  }
  render();
  after(3000, clearAllNotifications);
  // Not earlier: only the account's record tells a newcomer from a player with a new phone.
  cloudEvents.playerEntered.emit();
}

async function loadInBrowser(uid: string): Promise<void> {
  try {
    const stored = await platform.cloud.read(`saves/${uid}`);
    if (hasLeft(uid)) return;
    const origin = settle(stored, uid);
    if (origin === "new") return;
    goOnWith(origin);
    retryReturn();
  } catch (error) {
    console.error("Error loading the account's cloud save:", error);
    if (!hasLeft(uid)) goOnUnread();
  }
}

async function loadOnPhone(uid: string): Promise<void> {
  try {
    const stored = await readAnew(`saves/${uid}`, READ_MS, "cloud save fetch");
    if (hasLeft(uid)) return;
    const origin = settle(stored, uid);
    endSignIn();
    // The overlay stays until the page has started anew.
    if (origin === "new") return;
    if (stored) await _grantColdStartAway("signIn", uid);
    else {
      forgetOwedTime();
      hideOverlay();
    }
    goOnWith(origin);
  } catch (error) {
    console.error("Error loading the account's cloud save:", error);
    // The overlay stays until the page has started anew.
    if (hasLeft(uid) || goOnUnread()) return;
    keepTimeOwed(uid);
    hideOverlay();
    cloudEvents.playerEntered.emit();
  }
}

/** The time away waits until the account's record is known, unless it turns out that there is none. */
function keepTimeOwed(uid: string): void {
  oweTime();
  keepOwedActivity();
  platform.cloud.read(anchorPath(uid)).then(
    (anchor) => {
      if (anchor === null && !hasLeft(uid)) forgetOwedTime();
    },
    () => {},
  );
}

/** Notes once when the account was made; the next save carries it. */
export function stampAccountCreated(): void {
  const createdAt = session.currentUser?.createdAt;
  if (hasGame() && !game.accountCreated && createdAt) game.accountCreated = createdAt;
}
