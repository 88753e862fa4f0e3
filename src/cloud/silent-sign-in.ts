import type { NativeSignIn } from "../platform/phone";
import { platform } from "../platform/platform";
import { settings } from "../platform/settings";
import { _manualSignInOnly, session } from "./session";

/** The phone's own sign-in, ready for a call; null in a browser. */
export async function nativeSignIn(): Promise<NativeSignIn | null> {
  const { signIn } = platform.phone;
  await signIn?.initialize({ clientId: settings.googleClientId, scopes: ["email"], grantOfflineAccess: true });
  return signIn;
}

export const canSignInSilently = (): boolean =>
  platform.phone.native && platform.phone.signIn !== null && !_manualSignInOnly() && !session.isOutdated;

/** Signs in if the phone still knows the player. The accounts then report who it is. */
export async function signInSilently(): Promise<boolean> {
  const answer = await (await nativeSignIn())?.refresh();
  const token = answer?.authentication?.idToken;
  if (!token) return false;
  await platform.accounts.signInWithToken(token);
  return true;
}

/** One quiet try after start-up: the sign-in was lost, or the network has come back. */
export async function attemptSilentReauth(): Promise<boolean> {
  if (platform.accounts.current()) return true;
  if (!canSignInSilently()) return false;
  try {
    return await signInSilently();
  } catch (error) {
    console.warn("[reauth]", error);
    return false;
  }
}
