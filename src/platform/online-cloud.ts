import { initializeApp } from "@firebase/app";
import type { Device } from "./device";
import { onlineAccounts } from "./online-accounts";
import { onlineDatabase } from "./online-database";
import type { CloudConfig } from "./settings";

/** The cloud of a configured project. This file brings the whole client library along: import it only when needed. */
export function onlineCloud(config: CloudConfig, inBrowser: boolean): Pick<Device, "cloud" | "accounts"> {
  const app = initializeApp(config);
  const accounts = onlineAccounts(app, inBrowser);
  return { accounts, cloud: onlineDatabase(app, () => accounts.current()?.uid ?? null) };
}
