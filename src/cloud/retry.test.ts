import { beforeEach, expect, it, vi } from "vitest";
import { _wbCheckClaim } from "../bosses/claim";
import { fillCloud } from "../bosses/fake-week";
import { newWorldBossRecord } from "../core/boss-record";
import { _anchorServerClock } from "../core/clock";
import { game } from "../core/game";
import { saveGame, saveState } from "../core/save";
import { noteReturn } from "../offline/away";
import { breathe, type FakeDevice, passSlowly } from "../platform/fake";
import { worldBossWeek } from "../world/weekly-bosses";
import { connect } from "./connect";
import { launch, quietDevice } from "./fake-launch";
import { gate, gateIsOpen } from "./gate";
import { _resetCloudRetry } from "./retry";
import { saveToCloudSilent } from "./save";
import { endSignIn, raiseSignInGate, session, setAccount } from "./session";

connect();

let device: FakeDevice;

beforeEach(() => {
  device = quietDevice();
});

const cloudXp = async () =>
  ((await device.cloud.read(`saves/${session.currentUser?.uid}`)) as { game: typeof game } | null)?.game.skills.mining;

/** A launch whose read of the cloud hangs, with this much XP on the device. */
async function launchUnread(xp: number, limitMs = 10_000): Promise<() => void> {
  game.skills.mining = xp;
  saveGame();
  const hung: (() => void)[] = [];
  const { read } = device.cloud;
  const spy = vi
    .spyOn(device.cloud, "read")
    .mockImplementation((path) => new Promise((resolve) => hung.push(() => resolve(read(path)))));
  const started = launch(device, "Robin");
  await passSlowly(device, limitMs);
  expect([await started, gateIsOpen()]).toEqual(["unread", false]);
  return () => {
    spy.mockRestore();
    for (const land of hung) land();
  };
}

async function played(xp: number): Promise<void> {
  await launch(device, "Robin");
  await passSlowly(device, 3000);
  game.skills.mining = xp;
  expect(await saveToCloudSilent()).toBe(true);
}

it("confirms an empty cloud within seconds before a new player's first upload", async () => {
  await launch(device, "Robin");
  expect([gateIsOpen(), await cloudXp()]).toEqual([false, undefined]);
  await passSlowly(device, 2500);
  expect([gateIsOpen(), await cloudXp()]).toEqual([true, 0]);
});

it.each([
  { here: 600, later: 5, there: 500, opens: true },
  { here: 400, later: 900, there: 500, opens: false },
])(
  "with $here XP at the launch and $there in the cloud writes again: $opens",
  async ({ here, later, there, opens }) => {
    await played(there);
    const connect = await launchUnread(here);
    game.skills.mining = here + later;
    connect();
    await passSlowly(device, 19_000);
    expect(gateIsOpen()).toBe(false);
    await passSlowly(device, 2000);
    expect([gateIsOpen(), await cloudXp()]).toEqual([opens, opens ? here + later : there]);
    await passSlowly(device, 400_000, 5000);
    expect(gateIsOpen()).toBe(opens);
  },
);

it("uses an answer that comes after its try has given up", async () => {
  await played(500);
  const connect = await launchUnread(600);
  await passSlowly(device, 35_000);
  connect();
  await passSlowly(device, 100, 50);
  expect([gateIsOpen(), await cloudXp()]).toEqual([true, 600]);
});

it("starts anew, once, when the account turns out to have a save that the launch didn't see", async () => {
  await played(500);
  for (const limitMs of [10_000, 40_000]) {
    const connect = await launchUnread(0, limitMs);
    connect();
    await passSlowly(device, 3000);
    expect([device.reloads, gateIsOpen(), await cloudXp()]).toEqual([1, false, 500]);
  }
});

it("leaves a save without a sound hash to the next launch, and another account's too", async () => {
  await played(500);
  const connect = await launchUnread(600);
  saveState.hashWasMissing = true;
  connect();
  await passSlowly(device, 21_000);
  expect([gateIsOpen(), await cloudXp()]).toEqual([false, 500]);
});

it("does nothing for an account that has signed out meanwhile", async () => {
  await played(500);
  const connect = await launchUnread(600);
  connect();
  expect(await launch(device, "Kim")).toBe("new");
  await passSlowly(device, 30_000);
  expect([gateIsOpen(), await cloudXp()]).toEqual([true, 0]);
});

it.each<[string, () => void, () => void]>([
  ["isn't looked at", () => Object.assign(device, { shown: false }), () => Object.assign(device, { shown: true })],
  ["works off time away", () => noteReturn("asking"), () => noteReturn(null)],
  ["loads another record", raiseSignInGate, endSignIn],
  ["is reset", () => Object.assign(gate, { copyGoes: true }), () => Object.assign(gate, { copyGoes: false })],
])("puts a try off while the game %s, and doesn't count it", async (_, begins, ends) => {
  await played(500);
  (await launchUnread(600))();
  begins();
  await passSlowly(device, 21_000);
  expect(gateIsOpen()).toBe(false);
  ends();
  await passSlowly(device, 20_000);
  expect([gateIsOpen(), await cloudXp()]).toEqual([true, 600]);
});

it.each<[string, () => void]>([
  ["another sign-in", _resetCloudRetry],
  ["another account", () => setAccount({ uid: "kim", email: "", createdAt: 1 })],
  ["a sign-in by hand", raiseSignInGate],
  ["a reset", () => Object.assign(gate, { copyGoes: true })],
])("an answer that finds %s opens nothing", async (_, happens) => {
  await played(500);
  (await launchUnread(600))();
  const { read } = device.cloud;
  vi.spyOn(device.cloud, "read").mockImplementation(async (path) => {
    const stored = await read(path);
    happens();
    return stored;
  });
  await passSlowly(device, 21_000);
  expect(gate._cloudLoaded).toBeNull();
});

it("takes another device's copy over a slow line, after one new start", async () => {
  await played(400);
  const path = `saves/${session.currentUser?.uid}`;
  const elsewhere = { ...game, lastSave: 77, skills: { mining: 900 } };
  await device.cloud.set(path, { follows: game.lastSave, game: elsewhere });
  const { read } = device.cloud;
  vi.spyOn(device.cloud, "read").mockImplementation(async (place) => {
    if (place === path) await new Promise<void>((resolve) => void device.timers.after(15_000, resolve));
    return read(place);
  });
  const origins: string[] = [];
  for (let start = 0; start < 2; start++) {
    const started = launch(device, "Robin");
    await passSlowly(device, 60_000);
    origins.push(await started);
  }
  expect([origins, device.reloads]).toEqual([["unread", "cloud"], 1]);
});

it.each([
  { there: "nothing new", reloads: 0, chests: 1 },
  { there: "another device's play", reloads: 1, chests: undefined },
])("with $there in the cloud that the launch couldn't read, claims $chests chests", async ({ reloads, chests }) => {
  await played(400);
  const path = `saves/${session.currentUser?.uid}`;
  if (reloads) await device.cloud.set(path, { follows: game.lastSave, game: { ...game, lastSave: 77 } });
  const answer = await launchUnread(600);
  answer();
  _anchorServerClock(device.clock.deviceNow());
  const pendingWeek = worldBossWeek() - 1;
  game.bossesKilled = ["ruins_boss", "forest_boss"];
  game.worldBoss = {
    ...newWorldBossRecord(),
    week: pendingWeek + 1,
    pendingWeek,
    pendingDmg: 500,
    pendingFlushed: 500,
  };
  fillCloud(device, { [`worldboss/${pendingWeek}/total`]: 500_000_000 });
  _wbCheckClaim();
  await breathe();
  await passSlowly(device, 1000);
  expect([game.inv["Ashlyn's Chest"], device.reloads]).toEqual([chests, reloads]);
});
