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

FetchProvider.initialize((address, request) =>
  fetch(address, RECALL.calls.test(String(address)) ? { ...request, signal: timeLimit(RECALL.limitMs) } : request),
);

const accountOf = ({ uid, email, metadata }: User): Account => ({
  uid,
  email,
  createdAt: Date.parse(metadata.creationTime ?? "") || null,
});

const withToken = (idToken: string) => GoogleAuthProvider.credential(idToken);

/**
 * Fetches what the sign-in window needs, which comes from elsewhere, slowly or not at all. It must be here before the tap,
 * or the browser takes the window for an advertisement.
 */
function prepareWindow(auth: Auth): void {
  const window = _getInstance<PopupRedirectResolverInternal>(browserPopupRedirectResolver);
  window._initialize(_castAuth(auth)).catch(() => {});
}

/** The accounts of the cloud project. Only a browser can open the window for `signInWithPopup`; the app has its own. */
export function onlineAccounts(app: FirebaseApp, inBrowser: boolean): CloudAccounts {
  const auth = initializeAuth(app, {
    persistence: typeof window === "undefined" ? [] : [indexedDBLocalPersistence, browserLocalPersistence],
  });
  if (inBrowser) {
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
