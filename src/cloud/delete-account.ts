import { isMap } from "../core/counts";
import { clearLog } from "../core/log";
import { LAST_UID_KEY, saveGame } from "../core/save";
import { render } from "../core/screen";
import { storeText } from "../core/storage";
import { takeTurn } from "../core/turn";
import { platform } from "../platform/platform";
import { settings } from "../platform/settings";
import { _startFreshLocalGame } from "./load";
import { messageOf } from "./net";
import { cloudEvents, session } from "./session";
import { forgetKept } from "./set-aside";
import { leaveAccount } from "./sign-out";
import { nativeSignIn } from "./silent-sign-in";

const REQUEST_MS = 30_000;

export const canDeleteAccount = (): boolean => session.currentUser !== null && platform.accounts.current() !== null;

/** Lets the player prove who they are, and gives back what proves it to our server. */
async function _freshGoogleIdToken(): Promise<string> {
  if (!platform.accounts.current()) throw new Error("not signed in");
  const native = await nativeSignIn();
  if (!native) await platform.accounts.confirmWithPopup();
  else await platform.accounts.confirmWithToken((await native.signIn()).authentication?.idToken ?? "");
  return platform.accounts.freshToken();
}

/** Asks the server to delete the account behind a token. Fails unless it says that it did. */
async function requestDeletion(token: string): Promise<void> {
  const { status, text } = await platform.post({
    address: settings.deleteAccountUrl,
    headers: { "Content-Type": "application/json", Authorization: `Bearer ${token}` },
    body: JSON.stringify({ data: { confirm: "DELETE" } }),
    limitMs: REQUEST_MS,
  });
  const reply = readReply(text);
  const isDone = status >= 200 && status < 300 && isMap(reply.result) && reply.result.ok === true;
  if (isDone) return;
  const reason = isMap(reply.error) && reply.error.status;
  throw new Error(typeof reason === "string" && reason ? reason : `HTTP ${status}`);
}

function readReply(text: string): Record<string, unknown> {
  try {
    const reply: unknown = JSON.parse(text);
    return isMap(reply) ? reply : {};
  } catch {
    return {};
  }
}

/**
 * Deletes the player's account for good, after they have signed in once more. `deleting` runs when that is done and
 * nothing can stop it any more. False when it failed; nothing here has changed then.
 */
export async function deleteAccount(deleting: () => void): Promise<boolean> {
  if (session.accountDeleting) return false;
  try {
    const token = await _freshGoogleIdToken();
    session.accountDeleting = true;
    deleting();
    await requestDeletion(token);
  } catch (error) {
    console.warn("Account deletion failed:", messageOf(error));
    session.accountDeleting = false;
    return false;
  }
  await _finishAccountDeletion();
  return true;
}

/** The account is gone: so is what this device knows of it, whichever page the player looks at by now. */
async function _finishAccountDeletion(): Promise<void> {
  takeTurn();
  if (session.currentUser) forgetKept(session.currentUser.uid);
  session.deliberateSignOut = true;
  try {
    await platform.accounts.signOut();
  } catch (error) {
    console.warn("Sign-out after the deletion failed:", messageOf(error));
  }
  await leaveAccount();
  storeText(LAST_UID_KEY, null);
  clearLog();
  _startFreshLocalGame();
  saveGame();
  session.accountDeleting = false;
  session.accountJustDeleted = true;
  render();
  cloudEvents.signInNeeded.emit();
}
