import { expect, it } from "vitest";
import { cloudContract } from "./cloud.contract";
import { fakeDevice } from "./fake";
import { rulesContract } from "./rules.contract";
import { fillTree } from "./testing/fill";

async function signedIn() {
  const device = fakeDevice();
  const { uid } = await device.accounts.signInWithPopup();
  const pickOther = () => {
    device.accountName = "Kim";
  };
  return { ...device, device, uid, pickOther };
}

cloudContract("kept on this device", signedIn);

rulesContract("kept on this device", async () => {
  const { device, cloud, uid } = await signedIn();
  const fill = async (values: Readonly<Record<string, unknown>>) => {
    const tree = fillTree(values);
    device.storage.set("quillfen_cloud", JSON.stringify(tree));
  };
  return { cloud, uid, fill };
});

it("finds a local account and its copy again after a restart", async () => {
  const { device, cloud, uid } = await signedIn();
  await cloud.set(`saves/${uid}`, { gold: 5 });
  await device.accounts.signOut();
  const later = fakeDevice();
  Object.assign(later.storage.texts, device.storage.texts);
  expect(later.accounts.current()).toBeNull();
  expect((await later.accounts.signInWithPopup()).uid).toBe(uid);
  expect(await later.cloud.read(`saves/${uid}`)).toEqual({ gold: 5 });
});

it("lets anyone read the published versions and no player change them", async () => {
  const { cloud, accounts } = await signedIn();
  await expect(cloud.set("minVersion", "9")).rejects.toThrow();
  await accounts.signOut();
  expect(await cloud.read("minVersion")).toBeNull();
});

it("loses the connection with the network", async () => {
  const { device, cloud, uid } = await signedIn();
  device.setOnline(false);
  let landed = false;
  const write = cloud.set(`saves/${uid}`, 1).then(() => {
    landed = true;
  });
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(landed).toBe(false);
  device.setOnline(true);
  await write;
});

it("begins a transaction with a guess, as a database that has not answered yet", async () => {
  const { cloud, uid } = await signedIn();
  await cloud.set(`saves/${uid}`, 4);
  const seen: unknown[] = [];
  await cloud.transact(`saves/${uid}`, (current) => seen.push(current));
  expect(seen).toEqual([null, 4]);
});
