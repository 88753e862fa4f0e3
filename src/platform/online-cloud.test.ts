import { deleteApp, type FirebaseApp, initializeApp, setLogLevel } from "firebase/app";
import { connectAuthEmulator, getAuth } from "firebase/auth";
import { afterAll, afterEach, expect, it } from "vitest";
import { cloudContract } from "./cloud.contract";
import { onlineAccounts } from "./online-accounts";
import { onlineDatabase } from "./online-database";
import { rulesContract } from "./rules.contract";
import { startAccountServer } from "./testing/account-server";
import { startCloudServer } from "./testing/cloud-server";

setLogLevel("silent");
const database = await startCloudServer();
const service = await startAccountServer();
const apps: FirebaseApp[] = [];

afterEach(async () => {
  for (const app of apps.splice(0)) await deleteApp(app);
});
afterAll(async () => {
  service.close();
  await database.close();
});

async function signedIn() {
  database.fill({});
  const app = initializeApp({
    apiKey: "any",
    projectId: "quillfen",
    databaseURL: `http://127.0.0.1:${database.port}?ns=quillfen`,
  });
  apps.push(app);
  const accounts = onlineAccounts(app, false);
  connectAuthEmulator(getAuth(app), `http://127.0.0.1:${service.port}`, { disableWarnings: true });
  let name = "robin";
  // No window opens here: the player's choice comes as a token, as it does on the phone.
  const { uid } = await accounts.signInWithToken(name);
  return {
    uid,
    cloud: onlineDatabase(app),
    accounts: { ...accounts, signInWithPopup: () => accounts.signInWithToken(name) },
    pickOther: () => {
      name = "kim";
    },
    fill: async (values: Readonly<Record<string, unknown>>) => database.fill(values),
  };
}

cloudContract("of a project", signedIn);
rulesContract("of a project", signedIn);

it("lands every write once when the connection ends before the answer comes", async () => {
  const { cloud, uid } = await signedIn();
  const lost: string[] = [];
  // The first transaction's write and the first update.
  database.losesAnswer = ({ a }) => /^[pm]$/.test(a) && !lost.includes(a) && lost.push(a) > 0;
  const attempts = `worldboss_att/${uid}/2944`;
  const one = (current: unknown) => Number(current ?? 0) + 1;
  expect(await cloud.transact(attempts, one)).toEqual({ committed: true, value: 1 });
  expect(await cloud.transact(attempts, one)).toEqual({ committed: true, value: 2 });
  await cloud.update({ [`saves/${uid}`]: "saved" });
  expect([await cloud.read(attempts), await cloud.read(`saves/${uid}`), lost]).toEqual([2, "saved", ["p", "m"]]);
  database.losesAnswer = () => false;
}, 15_000);
