import { deleteApp, type FirebaseApp, initializeApp, setLogLevel } from "@firebase/app";
import { connectAuthEmulator, getAuth } from "@firebase/auth";
import type { CloudAccounts, CloudDatabase } from "../cloud";
import { onlineAccounts } from "../online-accounts";
import { onlineDatabase } from "../online-database";
import { startAccountServer } from "./account-server";
import { type CloudServer, startCloudServer } from "./cloud-server";

export interface ServedCloud {
  database: CloudServer;
  /** Another device of a player, signed in. */
  connect(name: string): Promise<{ cloud: CloudDatabase; accounts: CloudAccounts; uid: string }>;
  /** Ends the devices that were connected so far. */
  disconnect(): Promise<void>;
  close(): Promise<void>;
}

/** A whole cloud project on this machine, for the same client that players use. */
export async function serveCloud(): Promise<ServedCloud> {
  // Refusals are what the tests ask for.
  setLogLevel("silent");
  const database = await startCloudServer();
  const service = await startAccountServer();
  const apps: FirebaseApp[] = [];
  const databaseURL = `http://127.0.0.1:${database.port}?ns=quillfen`;
  let count = 0;

  const disconnect = async (): Promise<void> => {
    for (const app of apps.splice(0)) await deleteApp(app);
  };
  return {
    database,
    connect: async (name) => {
      const app = initializeApp({ apiKey: "any", projectId: "quillfen", databaseURL }, `device ${++count}`);
      apps.push(app);
      const accounts = onlineAccounts(app, false);
      connectAuthEmulator(getAuth(app), `http://127.0.0.1:${service.port}`, { disableWarnings: true });
      const { uid } = await accounts.signInWithToken(name);
      return { cloud: onlineDatabase(app, () => uid), accounts, uid };
    },
    disconnect,
    close: async () => {
      await disconnect();
      service.close();
      await database.close();
    },
  };
}
