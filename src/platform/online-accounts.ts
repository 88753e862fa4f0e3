import type { FirebaseApp } from "@firebase/app";
import {
  type Auth,
  browserLocalPersistence,
  browserPopupRedirectResolver,
  GoogleAuthProvider,
  indexedDBLocalPersistence,
  initializeAuth,
  onAuthStateChanged,
  reauthenticateWithCredential,
  reauthenticateWithPopup,
  signInWithCredential,
  signInWithPopup,
  signOut,
  type User,
  updateProfile,
} from "@firebase/auth";
import { _castAuth, _getInstance, FetchProvider, type PopupRedirectResolverInternal } from "@firebase/auth/internal";
import type { Account, CloudAccounts } from "./cloud";
import { timeLimit } from "./post";

/**
 * Before the client reports who was signed in, it gets a fresh token and looks the account up. On a network that carries
 * nothing it would wait a minute for each; once that fails, it goes on with the account as the device knows it.
 */
const RECALL = { calls: /accounts:lookup|v1\/token/, limitMs: 8000 };

FetchProvider.initialize(async (address, request) => {
  if (!RECALL.calls.test(String(address))) return fetch(address, request);
  const answer = await fetch(address, { ...request, signal: timeLimit(RECALL.limitMs) });
  // The client would take a service in trouble for one that refuses, and sign the player out.
  if (answer.status === 429 || answer.status >= 500) throw new Error(`The accounts answer with ${answer.status}`);
  return answer;
});

const accountOf = ({ uid, email, metadata }: User): Account => ({
  uid,
  email,
  createdAt: Date.parse(metadata.creationTime ?? "") || null,
});

const withToken = (idToken: string) => GoogleAuthProvider.credential(idToken);

const signInWindow = () => _getInstance<PopupRedirectResolverInternal>(browserPopupRedirectResolver);

/**
 * Fetches what the sign-in window needs, which comes from elsewhere, slowly or not at all. It must be here before the tap,
 * or the browser takes the window for an advertisement.
 */
function prepareWindow(auth: Auth): void {
  signInWindow()
    ._initialize(_castAuth(auth))
    .catch(() => {});
}

/**
 * The window asks whether players may sign in at this address, and keeps the answer for good, even when none came. So every
 * tap asks through a new one.
 */
function askAtEveryTap(): void {
  const Window = browserPopupRedirectResolver as new () => PopupRedirectResolverInternal;
  signInWindow()._originValidation = (auth) => new Window()._originValidation(auth);
}

/** The accounts of the cloud project. Only a browser can open the window for `signInWithPopup`; the app has its own. */
export function onlineAccounts(app: FirebaseApp, inBrowser: boolean): CloudAccounts {
  const auth = initializeAuth(app, {
    persistence: typeof window === "undefined" ? [] : [indexedDBLocalPersistence, browserLocalPersistence],
  });
  if (inBrowser) {
    askAtEveryTap();
    const prepare = (): void => prepareWindow(auth);
    // Whoever is signed in doesn't wait for it.
    void auth.authStateReady().then(prepare);
    addEventListener("online", prepare);
  }
  const signedIn = (): User => {
    if (!auth.currentUser) throw new Error("Nobody is signed in");
    return auth.currentUser;
  };
  return {
    current: () => auth.currentUser && accountOf(auth.currentUser),
    onChange: (run) => void onAuthStateChanged(auth, (user) => run(user && accountOf(user))),
    signInWithToken: async (idToken) => accountOf((await signInWithCredential(auth, withToken(idToken))).user),
    signInWithPopup: async () =>
      accountOf((await signInWithPopup(auth, new GoogleAuthProvider(), browserPopupRedirectResolver)).user),
    confirmWithToken: async (idToken) => void (await reauthenticateWithCredential(signedIn(), withToken(idToken))),
    confirmWithPopup: async () =>
      void (await reauthenticateWithPopup(signedIn(), new GoogleAuthProvider(), browserPopupRedirectResolver)),
    freshToken: async () => signedIn().getIdToken(true),
    clearProfile: async () => updateProfile(signedIn(), { displayName: "", photoURL: "" }),
    signOut: () => signOut(auth),
  };
}
