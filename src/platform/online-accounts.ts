import type { FirebaseApp } from "@firebase/app";
import {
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
import { FetchProvider } from "@firebase/auth/internal";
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

/** The accounts of the cloud project. Only a browser can open the window for `signInWithPopup`; the app has its own. */
export function onlineAccounts(app: FirebaseApp, inBrowser: boolean): CloudAccounts {
  const auth = initializeAuth(app, {
    persistence: typeof window === "undefined" ? [] : [indexedDBLocalPersistence, browserLocalPersistence],
    ...(inBrowser ? { popupRedirectResolver: browserPopupRedirectResolver } : {}),
  });
  const signedIn = (): User => {
    if (!auth.currentUser) throw new Error("Nobody is signed in");
    return auth.currentUser;
  };
  return {
    current: () => auth.currentUser && accountOf(auth.currentUser),
    onChange: (run) => void onAuthStateChanged(auth, (user) => run(user && accountOf(user))),
    signInWithToken: async (idToken) => accountOf((await signInWithCredential(auth, withToken(idToken))).user),
    signInWithPopup: async () => accountOf((await signInWithPopup(auth, new GoogleAuthProvider())).user),
    confirmWithToken: async (idToken) => void (await reauthenticateWithCredential(signedIn(), withToken(idToken))),
    confirmWithPopup: async () => void (await reauthenticateWithPopup(signedIn(), new GoogleAuthProvider())),
    freshToken: async () => signedIn().getIdToken(true),
    clearProfile: async () => updateProfile(signedIn(), { displayName: "", photoURL: "" }),
    signOut: () => signOut(auth),
  };
}
