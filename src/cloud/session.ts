import { deviceNow, msSince } from "../core/clock";
import { saveState } from "../core/save";
import { signal } from "../core/signal";
import { storedText, storeText } from "../core/storage";
import type { Account } from "../platform/cloud";

/** Who plays and how the cloud is reached; never saved. */
export const session = {
  currentUser: null as Account | null,
  isSignedIn: false,
  /** When the cloud copy was last in step with this device; device time after a write, server time after a load. */
  lastCloudSync: null as number | null,
  /** The player has begun to sign in and the account's record isn't decided yet. Ask `_signInGateActive`. */
  signInInProgress: false,
  signInStartedAt: 0,
  /** The next report that nobody is signed in is what the player asked for. */
  deliberateSignOut: false,
  accountJustDeleted: false,
  /** The player's account is being deleted: nothing of it may be written any more. */
  accountDeleting: false,
  /** This build may no longer play: nobody signs in and nothing is written to the cloud. */
  isOutdated: false,
  /** Null until the database first reports. */
  connected: null as boolean | null,
  /** Device time of the last change of `connected`. */
  connectedAt: 0,
};

/** What the rooms above do for this one. */
export const cloudEvents = {
  /** Play needs an account and there is none. */
  signInNeeded: signal<[]>(),
  /** An account was reported. */
  signedIn: signal<[]>(),
  /** How far the wait for the account has come. */
  loadingStep: signal<[label: string, percent: number]>(),
  /** The account's own record is here and nothing runs yet: what it was doing goes on. */
  recordReady: signal<[]>(),
  /** A sign-in by the player is through: a newcomer can be welcomed. */
  playerEntered: signal<[]>(),
  /** A write by hand would replace a copy that may not belong to this record: the player is asked first. */
  overwriteAsked: signal<[]>(),
};

/** Notes who is signed in, or that nobody is. */
export function setAccount(account: Account | null): void {
  session.currentUser = account;
  session.isSignedIn = account !== null;
  saveState.signedInUid = account?.uid ?? null;
}

const GATE_MS = 30_000;
const MANUAL_KEY = "quillfen_manual_signin";

/** Whether a sign-in by the player still holds back what would write to the cloud or start the page anew. */
export function _signInGateActive(): boolean {
  if (session.signInInProgress && msSince(session.signInStartedAt) >= GATE_MS) session.signInInProgress = false;
  return session.signInInProgress;
}

/** The player signs in by hand, and the account's record isn't decided yet. */
export function raiseSignInGate(): void {
  session.signInInProgress = true;
  session.signInStartedAt = deviceNow();
}

export function endSignIn(): void {
  session.signInInProgress = false;
}

/** After a sign-out, only the player's own tap signs in again. */
export const _manualSignInOnly = (): boolean => storedText(MANUAL_KEY) === "1";

/** The player has signed in by hand. */
export function allowSilentSignIn(): void {
  session.accountJustDeleted = false;
  storeText(MANUAL_KEY, null);
}

/** Nobody signs in again on this device until the player does it by hand. */
export const forbidSilentSignIn = (): void => storeText(MANUAL_KEY, "1");
