import type { Account, CloudAccounts } from "./cloud";
import type { Device } from "./device";

type Cloud = Pick<Device, "cloud" | "accounts">;

/** A cloud whose code is still on its way: what is asked of it until then waits. */
export function laterCloud(coming: Promise<Cloud>): Cloud {
  let accounts: CloudAccounts | null = null;
  coming.then(
    (come) => {
      accounts = come.accounts;
    },
    (error: unknown) => console.error("The cloud could not be started:", error),
  );
  const database = async () => (await coming).cloud;
  const account = async () => (await coming).accounts;
  /** For what gives no answer; that the cloud did not come is told above. */
  const tell = (run: (cloud: Cloud) => void): void => void coming.then(run, () => {});
  return {
    cloud: {
      read: async (path) => (await database()).read(path),
      readRange: async (path, firstKey, lastKey) => (await database()).readRange(path, firstKey, lastKey),
      set: async (path, value) => (await database()).set(path, value),
      update: async (values) => (await database()).update(values),
      transact: async (path, step) => (await database()).transact(path, step),
      onClockOffset: (run) => tell(({ cloud }) => cloud.onClockOffset(run)),
      onConnection: (run) => tell(({ cloud }) => cloud.onConnection(run)),
      disconnect: () => tell(({ cloud }) => cloud.disconnect()),
      reconnect: () => tell(({ cloud }) => cloud.reconnect()),
    },
    accounts: {
      current: (): Account | null => accounts?.current() ?? null,
      onChange: (run) => tell((come) => come.accounts.onChange(run)),
      signInWithToken: async (idToken) => (await account()).signInWithToken(idToken),
      signInWithPopup: async () => (await account()).signInWithPopup(),
      confirmWithToken: async (idToken) => (await account()).confirmWithToken(idToken),
      confirmWithPopup: async () => (await account()).confirmWithPopup(),
      freshToken: async () => (await account()).freshToken(),
      clearProfile: async () => (await account()).clearProfile(),
      signOut: async () => (await account()).signOut(),
    },
  };
}
