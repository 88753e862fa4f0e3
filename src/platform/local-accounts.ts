import type { Account, CloudAccounts } from "./cloud";
import type { Clock, KeyStore } from "./device";

const KEY = "quillfen_local_accounts";

interface LocalAccount {
  uid: string;
  name: string;
  createdAt: number;
}

interface Stored {
  accounts: LocalAccount[];
  signedIn: string | null;
  /** How many were ever made; older stores lack it. */
  made?: number;
}

/** Lets the player pick one of the accounts by its id, or name a new one; null when they pick none. */
export type ChooseAccount = (
  accounts: readonly LocalAccount[],
) => Promise<{ uid: string } | { newName: string } | null>;

export interface LocalAccounts extends CloudAccounts {
  /** Forgets an account for good. Nobody is signed in then. */
  remove(uid: string): void;
}

/** Accounts for a game without a cloud project. They live on this device, and whoever holds it may use them. */
export function localAccounts(device: {
  storage: KeyStore;
  clock: Clock;
  random(): number;
  choose: ChooseAccount;
  /** Runs after another page has changed this text of the storage. */
  watch(key: string, run: () => void): void;
}): LocalAccounts {
  const { storage, clock, random, choose, watch } = device;
  const listeners: ((account: Account | null) => void)[] = [];

  const load = (): Stored => {
    try {
      return JSON.parse(storage.get(KEY) ?? "") as Stored;
    } catch {
      return { accounts: [], signedIn: null };
    }
  };
  const current = (): Account | null => {
    const { accounts, signedIn } = load();
    const account = accounts.find(({ uid }) => uid === signedIn);
    return account ? { uid: account.uid, email: account.name, createdAt: account.createdAt } : null;
  };
  /** The account that this page knows of. */
  let told = current()?.uid;
  const tell = (): void => {
    const account = current();
    told = account?.uid;
    for (const run of listeners) run(account);
  };
  watch(KEY, () => {
    if (current()?.uid !== told) tell();
  });
  const signIn = (uid: string): Account => {
    storage.set(KEY, JSON.stringify({ ...load(), signedIn: uid }));
    const account = current();
    if (!account) throw new Error("There is no such account on this device");
    tell();
    return account;
  };
  const create = (name: string): string => {
    const stored = load();
    // The number keeps ids apart; the rest gives each player their own luck, which is drawn from the id.
    const made = (stored.made ?? stored.accounts.length) + 1;
    const uid = `local${made}${random().toString(36).slice(2, 12)}`;
    const account = { uid, name, createdAt: clock.deviceNow() };
    storage.set(KEY, JSON.stringify({ ...stored, made, accounts: [...stored.accounts, account] }));
    return uid;
  };
  const pick = async (): Promise<string> => {
    const chosen = await choose(load().accounts);
    if (!chosen) throw new Error("No account was chosen");
    return "uid" in chosen ? chosen.uid : create(chosen.newName);
  };
  const confirm = (uid: string): void => {
    if (uid !== current()?.uid) throw new Error("That is another account");
  };

  return {
    current,
    onChange: (run) => {
      listeners.push(run);
      void Promise.resolve().then(() => run(current()));
    },
    signInWithToken: async (token) => signIn(token),
    signInWithPopup: async () => signIn(await pick()),
    confirmWithToken: async (token) => confirm(token),
    confirmWithPopup: async () => confirm(await pick()),
    freshToken: async () => {
      const account = current();
      if (!account) throw new Error("Nobody is signed in");
      return account.uid;
    },
    remove: (uid) => {
      const stored = load();
      const accounts = stored.accounts.filter((known) => known.uid !== uid);
      storage.set(KEY, JSON.stringify({ ...stored, accounts }));
    },
    clearProfile: async () => {},
    signOut: async () => {
      storage.set(KEY, JSON.stringify({ ...load(), signedIn: null }));
      tell();
    },
  };
}
