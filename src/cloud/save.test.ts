import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { serverClock } from "../core/clock";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { loadGame, saveGame, saveState } from "../core/save";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { _netTimeout } from "./net";
import { cloudSave, flushPendingActionSave, saveLastActionDebounced, saveToCloudSilent, settleCloudCopy } from "./save";
import { session } from "./session";

const blank = { session: { ...session }, cloudSave: { ...cloudSave }, clock: { ...serverClock } };
let device: FakeDevice;
let restore: () => void;

const breathe = () => new Promise((resolve) => setImmediate(resolve));

/** Starts the game as this account, on the same device or on another one with the same cloud. */
async function enter(name: string): Promise<"cloud" | "local" | "new"> {
  device.accountName = name;
  Object.assign(session, blank.session, { currentUser: await device.accounts.signInWithPopup(), isSignedIn: true });
  Object.assign(cloudSave, blank.cloudSave);
  loadGame();
  return settleCloudCopy(await device.cloud.read(`saves/${session.currentUser?.uid}`));
}

beforeEach(() => {
  for (const method of ["log", "warn", "error"] as const) vi.spyOn(console, method).mockImplementation(() => {});
  device = fakeDevice();
  restore = usePlatform(device);
  Object.assign(serverClock, blank.clock);
  saveState.hashWasMissing = false;
});
afterEach(() => restore());

it("keeps the progress of two accounts on one device apart", async () => {
  await enter("Robin");
  game.skills.mining = 500;
  game.inv = {};
  game.quests.progress = { q: { 0: 2 } };
  game.equip.helm = null;
  expect(await saveToCloudSilent()).toBe(true);
  expect(await enter("Kim")).toBe("new");
  expect(game.skills.mining).toBe(0);
  game.gold = 9;
  game.skills.fishing = 20;
  expect(await saveToCloudSilent()).toBe(true);

  expect(await enter("Robin")).toBe("cloud");
  expect(game).toMatchObject({ skills: { mining: 500, fishing: 0 }, gold: 175, quests: { daily: [] } });
  expect([game.inv, game.equip.helm, game.quests.progress]).toEqual([{}, null, { q: { 0: 2 } }]);
  expect(await enter("Kim")).toBe("cloud");
  expect(game).toMatchObject({ skills: { mining: 0, fishing: 20 }, gold: 9 });
});

it("takes the copy that is ahead", async () => {
  await enter("Robin");
  game.skills.mining = 500;
  await saveToCloudSilent();
  device.pass(1000);
  game.gold = 1;
  saveGame();
  expect([await enter("Robin"), game.gold]).toEqual(["local", 1]);

  game.skills.mining = 400;
  saveGame();
  expect([await enter("Robin"), game.skills.mining]).toEqual(["cloud", 500]);

  device.storage.remove("quillfen_v2");
  device.storage.remove("quillfen_last_uid");
  expect([await enter("Robin"), game.skills.mining]).toEqual(["cloud", 500]);
});

it("writes only what may be written", async () => {
  await enter("Robin");
  game.skills.mining = 500;
  expect(await saveToCloudSilent()).toBe(true);
  const refusals: (() => void)[] = [
    () => Object.assign(game.skills, { mining: 498 }),
    () => Object.assign(cloudSave, { loadedUid: null }),
    () => Object.assign(cloudSave, { loadedUid: "another account" }),
    () => Object.assign(session, { gateBlocked: true }),
    () => Object.assign(session, { signInInProgress: true, signInStartedAt: device.clock.deviceNow() }),
  ];
  for (const refuse of refusals) {
    const before = { session: { ...session }, cloudSave: { ...cloudSave }, record: game };
    replaceGame(structuredClone(game));
    refuse();
    expect(await saveToCloudSilent()).toBe(false);
    Object.assign(session, before.session);
    Object.assign(cloudSave, before.cloudSave);
    replaceGame(before.record);
  }
});

it("does not write over a copy that it can't read", async () => {
  await enter("Robin");
  cloudSave.loadedUid = null;
  expect(() => settleCloudCopy({ userId: "x" })).toThrow();
  expect(await saveToCloudSilent()).toBe(false);
});

it("makes one cloud write of several starts, and one of the events of a leave", async () => {
  await enter("Robin");
  replaceGame({ ..._freshDefaults(), fightTarget: "rat", autoFight: false });
  const set = vi.spyOn(device.cloud, "set");
  for (const wait of [2000, 2000, 4900]) {
    saveLastActionDebounced();
    device.pass(wait);
  }
  expect(set).toHaveBeenCalledTimes(0);
  device.pass(100);
  await breathe();
  expect(set).toHaveBeenCalledTimes(1);
  flushPendingActionSave();
  flushPendingActionSave();
  await breathe();
  expect([set.mock.calls.length, game.autoFight]).toEqual([2, true]);
});

it("ends a cloud call that hangs, and says how the connection was", async () => {
  const hung = _netTimeout(new Promise(() => {}), 6000, "x").catch((error: Error) => error.message);
  Object.assign(session, { connected: false, connectedAt: device.clock.deviceNow() });
  device.pass(6000);
  expect(await hung).toBe("x timed out [db NOT connected for 6.0s]");
});
