import { beforeEach, expect, it, vi } from "vitest";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { saveGame } from "../core/save";
import { noteHidden, noteReturn } from "../offline/away";
import { keepOwedActivity, owed, oweTime } from "../offline/owed";
import { breathe, type FakeDevice, passSlowly } from "../platform/fake";
import { launch, quietDevice } from "./fake-launch";
import { gate, gateIsOpen, noteVersion } from "./gate";
import { _netTimeout } from "./net";
import { forgetPlayedElsewhere } from "./newer-copy";
import {
  cloudSave,
  flushPendingActionSave,
  manualCloudSave,
  saveLastActionDebounced,
  saveToCloudSilent,
  saveWhatWaits,
  secondsToWait,
} from "./save";
import { session } from "./session";

let device: FakeDevice;

beforeEach(() => {
  device = quietDevice();
});

/** A player with some progress, saved in the cloud. */
async function play(name = "Robin", xp = 500): Promise<void> {
  await launch(device, name);
  game.skills.mining = xp;
  await passSlowly(device, 3000);
  expect(await saveToCloudSilent()).toBe(true);
}

const anchor = () => device.cloud.read(`players/${session.currentUser?.uid}/backgroundTime`);

it("keeps the progress of two accounts on one device apart", async () => {
  await play();
  game.inv = {};
  game.quests.progress = { q: { 0: 2 } };
  game.equip.helm = null;
  await saveToCloudSilent();
  expect(await launch(device, "Kim")).toBe("new");
  expect(game.skills.mining).toBe(0);
  await passSlowly(device, 3000);
  game.gold = 9;
  game.skills.fishing = 20;
  expect(await saveToCloudSilent()).toBe(true);

  expect(await launch(device, "Robin")).toBe("aside");
  expect(game).toMatchObject({ skills: { mining: 500, fishing: 0 }, gold: 175, quests: { daily: [] } });
  // On another device there is only the copy.
  for (const key of ["quillfen_v2", "quillfen_last_uid"]) device.storage.remove(key);
  expect(await launch(device, "Robin")).toBe("cloud");
  expect([game.inv, game.equip.helm, game.quests.progress]).toEqual([{}, null, { q: { 0: 2 } }]);
  expect(await launch(device, "Kim")).toBe("aside");
  expect(game).toMatchObject({ skills: { mining: 0, fishing: 20 }, gold: 9 });
});

it("takes the copy that is ahead", async () => {
  await play();
  device.pass(1000);
  game.gold = 1;
  saveGame();
  expect([await launch(device, "Robin"), game.gold]).toEqual(["local", 1]);

  game.skills.mining = 400;
  saveGame();
  expect([await launch(device, "Robin"), game.skills.mining]).toEqual(["cloud", 500]);

  device.storage.remove("quillfen_v2");
  device.storage.remove("quillfen_last_uid");
  expect([await launch(device, "Robin"), game.skills.mining]).toEqual(["cloud", 500]);
});

it.each<[string, () => void, written: boolean]>([
  ["half an XP less than the cloud has", () => Object.assign(game.skills, { mining: 499.5 }), true],
  ["more than one XP less", () => Object.assign(game.skills, { mining: 498.5 }), false],
  ["an unread cloud copy", () => Object.assign(gate, { _cloudLoaded: null }), false],
  ["another account's gate", () => Object.assign(gate, { _cloudLoaded: "another account" }), false],
  ["a reset under way", () => Object.assign(gate, { copyGoes: true }), false],
  ["a deletion under way", () => Object.assign(session, { accountDeleting: true }), false],
  ["a version too old", () => Object.assign(session, { isOutdated: true }), false],
  [
    "a sign-in under way",
    () => Object.assign(session, { signInInProgress: true, signInStartedAt: device.clock.deviceNow() }),
    false,
  ],
  [
    "a conflict 4 minutes ago",
    () => Object.assign(gate, { _preventAutoSync: true, _preventAutoSyncAt: device.clock.deviceNow() - 240_000 }),
    false,
  ],
  [
    "a conflict 6 minutes ago",
    () => Object.assign(gate, { _preventAutoSync: true, _preventAutoSyncAt: device.clock.deviceNow() - 360_000 }),
    true,
  ],
])("with %s writes: %3$s", async (_, arrange, written) => {
  await play();
  arrange();
  expect(await saveToCloudSilent()).toBe(written);
});

it("closes the gate on another account's copy that it can't read, and mends an own one that is empty", async () => {
  await play();
  const { uid } = { ...session.currentUser };
  await device.cloud.set(`saves/${uid}`, { userId: "x" });
  expect([await launch(device, "Robin"), gateIsOpen()]).toEqual(["local", true]);
  expect(await saveToCloudSilent()).toBe(true);

  await device.cloud.set(`saves/${uid}`, { userId: "x" });
  await launch(device, "Kim");
  device.storage.remove(`quillfen_v2_${uid}`);
  expect([await launch(device, "Robin"), gateIsOpen()]).toEqual(["new", false]);
  expect(await saveToCloudSilent()).toBe(false);
});

it("keeps what came after the copy of the last leave, however late that has landed", async () => {
  await play();
  device.pass(1000);
  game.gold = 1;
  saveGame();
  await device.cloud.set(`saves/${session.currentUser?.uid}/timestamp`, device.clock.deviceNow() + 7_200_000);
  expect([await launch(device, "Robin"), game.gold]).toEqual(["local", 1]);
});

it("starts anew instead of writing over what another device has played, and asks who is to go on", async () => {
  await play();
  const copy = (await device.cloud.read(`saves/${session.currentUser?.uid}`)) as { game: object };
  const newer = { ...copy.game, lastSave: 5, gold: 77 };
  await device.cloud.set(`saves/${session.currentUser?.uid}`, { game: newer });
  await passSlowly(device, 3000);
  expect([await saveToCloudSilent(), device.reloads]).toEqual([false, 1]);
  expect([forgetPlayedElsewhere(), forgetPlayedElsewhere()]).toEqual([true, false]);
  expect(await device.cloud.read(`saves/${session.currentUser?.uid}/game/gold`)).toBe(77);
});

it("saves again after a refusal, though nobody could ask what stands there now", async () => {
  await play();
  const no = new Error("PERMISSION_DENIED");
  vi.spyOn(device.cloud, "set").mockRejectedValueOnce(no);
  vi.spyOn(device.cloud, "read").mockRejectedValueOnce(no);
  const saved: boolean[] = [];
  for (let i = 0; i < 2; i++) {
    device.pass(1000);
    saved.push(await saveToCloudSilent());
  }
  expect(saved).toEqual([false, true]);
});

it("makes one cloud write of several starts, and one of the events of a leave", async () => {
  await play();
  const set = vi.spyOn(device.cloud, "set");
  const saves = () => set.mock.calls.filter(([path]) => path.startsWith("saves/")).length;
  for (const wait of [2000, 2000, 4900]) {
    saveLastActionDebounced();
    device.pass(wait);
  }
  expect(saves()).toBe(0);
  device.pass(100);
  await breathe();
  expect(saves()).toBe(1);
  replaceGame({ ..._freshDefaults(), skills: game.skills, fightTarget: "rat", autoFight: false });
  flushPendingActionSave();
  flushPendingActionSave();
  await breathe();
  expect([saves(), game.autoFight]).toEqual([2, true]);
});

it("sends once what was saved again and again without a connection, as it is by then", async () => {
  await play();
  const set = vi.spyOn(device.cloud, "set");
  session.connected = false;
  for (let gold = 1; gold <= 50; gold++) {
    game.gold = gold;
    expect(await saveToCloudSilent()).toBe(false);
  }
  device.shown = false;
  flushPendingActionSave();
  expect(set).not.toHaveBeenCalled();
  session.connected = true;
  saveWhatWaits();
  saveWhatWaits();
  await breathe();
  expect(set.mock.calls).toMatchObject([[`saves/${session.currentUser?.uid}`, { game: { gold: 50 } }]]);
});

it("sends a save by hand with the next connection where there is none", async () => {
  await play();
  const set = vi.spyOn(device.cloud, "set");
  session.connected = false;
  game.gold = 7;
  await manualCloudSave();
  expect(set).not.toHaveBeenCalled();
  session.connected = true;
  saveWhatWaits();
  await breathe();
  expect(set.mock.calls[0]).toMatchObject([`saves/${session.currentUser?.uid}`, { game: { gold: 7 } }]);
});

it("knows the newest save of another page, however many this one has made before", () => {
  for (let version = 1; version <= 30; version++) noteVersion(version);
  device.storage.set("quillfen_known_copies", Array.from({ length: 20 }, (_, i) => 101 + i).join());
  noteVersion(31);
  expect(gate.knownVersions).toContain(120);
});

it("saves nothing by hand from a page whose game goes on in another one", async () => {
  await play();
  device.storage.set("quillfen_turn", "another page's");
  const set = vi.spyOn(device.cloud, "set");
  await manualCloudSave();
  expect(set).not.toHaveBeenCalled();
});

it("moves the leave anchor with a landed write, unless the player left or signed out meanwhile", async () => {
  await play();
  const first = Number(await anchor());
  device.pass(1000);
  await saveToCloudSilent();
  expect(await anchor()).toBe(first + 1000);

  device.pass(1000);
  const late = saveToCloudSilent();
  noteHidden();
  expect([await late, await anchor()]).toEqual([true, first + 1000]);

  const set = vi.spyOn(device.cloud, "set");
  const last = saveToCloudSilent();
  session.currentUser = null;
  expect([await last, set.mock.calls.length]).toEqual([true, 1]);
});

it.each<[string, () => void, settles: boolean]>([
  ["nothing else", () => {}, true],
  ["a leave", noteHidden, false],
  ["a grant that it doesn't hold", () => Object.assign(game, { lastGrantedEnd: 9 }), false],
  ["a return", () => noteReturn("asking"), false],
  ["time found owed", () => keepOwedActivity(), false],
  ["a page put away", () => Object.assign(device, { shown: false }), false],
])("settles a paid leave by the next save with %s meanwhile: %3$s", async (_, meanwhile, settles) => {
  await play();
  const first = await anchor();
  oweTime();
  game.lastProcessedBgTime = 5;
  device.pass(1000);
  const saved = saveToCloudSilent();
  meanwhile();
  expect(await saved).toBe(true);
  expect([owed._offlineAnchorPending, (await anchor()) !== first]).toEqual([!settles, settles]);
});

it("lets the player save by hand every two minutes", () => {
  expect(secondsToWait(cloudSave.lastManualCloudSave)).toBe(0);
  const now = device.clock.deviceNow();
  expect([secondsToWait(now - 30_000), secondsToWait(now - 119_500), secondsToWait(now - 120_000)]).toEqual([90, 1, 0]);
  // The clock ran ahead and was set right.
  expect(secondsToWait(now + 3_600_000)).toBe(0);
});

it("ends a cloud call that hangs, and says how the connection was", async () => {
  const hung = _netTimeout(new Promise(() => {}), 6000, "x").catch((error: Error) => error.message);
  Object.assign(session, { connected: false, connectedAt: device.clock.deviceNow() });
  device.pass(6000);
  expect(await hung).toBe("x timed out [db NOT connected for 6.0s]");
  device.setOnline(false);
  const hopeless = _netTimeout(new Promise(() => {}), 6000, "x").catch(() => "given up");
  device.pass(1000);
  expect(await hopeless).toBe("given up");
});
