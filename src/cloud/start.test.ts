import { beforeEach, expect, it, vi } from "vitest";
import { serverClock } from "../core/clock";
import { game } from "../core/game";
import { SAVE_KEY } from "../core/save";
import { type FakeDevice, passSlowly } from "../platform/fake";
import type { NativeSignIn } from "../platform/phone";
import { usePlatform } from "../platform/platform";
import { launch, quietDevice } from "./fake-launch";
import { saveToCloudSilent } from "./save";
import { cloudEvents, session } from "./session";
import { initCloud } from "./start";

const blank = { ...session };
const log: string[] = [];
cloudEvents.signInNeeded.on(() => {
  if (!session.isSignedIn) log.push("banner");
});
cloudEvents.loadingStep.on((label) => log.push(label));

let device: FakeDevice;

const pass = (ms: number): Promise<void> => passSlowly(device, ms);

beforeEach(() => {
  device = quietDevice();
  Object.assign(session, blank);
  log.length = 0;
});

it("goes on signed in, with a confirmed clock, when an account is remembered", async () => {
  await device.accounts.signInWithPopup();
  expect(await initCloud()).toBe(true);
  expect(session.currentUser?.email).toBe("Robin");
  expect([serverClock.confirmed, session.connected]).toEqual([true, true]);
  await pass(30_000);
  expect([log, device.reloads]).toEqual([[], 0]);
});

it("signs out with another page of the browser, but only who was signed in", async () => {
  await device.accounts.signInWithPopup();
  await initCloud();
  await device.accounts.signOut();
  await pass(100);
  expect([session.isSignedIn, log]).toEqual([false, ["banner"]]);
  usePlatform({ accounts: { ...device.accounts, onChange: (run) => void device.timers.after(9000, () => run(null)) } });
  void initCloud();
  await pass(10_000);
  expect([log, device.reloads]).toEqual([["banner", "banner"], 0]);
});

it("asks a newcomer to sign in at once, and starts anew when an account comes, once for the same one", async () => {
  expect(await initCloud()).toBe(false);
  expect(log).toEqual(["banner"]);
  await device.accounts.signInWithPopup();
  await pass(500);
  expect([session.isSignedIn, device.reloads]).toEqual([true, 1]);
  session.deliberateSignOut = true;
  await device.accounts.signOut();
  expect([session.isSignedIn, session.deliberateSignOut, log]).toEqual([false, false, ["banner", "banner"]]);
  await device.accounts.signInWithPopup();
  await pass(500);
  expect(device.reloads).toBe(1);
  device.accountName = "Ben";
  await device.accounts.signInWithPopup();
  await pass(500);
  expect(device.reloads).toBe(2);
});

it.each([false, true])(
  "gives everybody their own game when another page changes the account, again: %s",
  async (again) => {
    await launch(device, "Robin");
    await pass(3000);
    const robin = session.currentUser?.uid ?? "";
    game.skills.mining = 500;
    await initCloud();
    // The page can't start anew, nor read any copy.
    vi.spyOn(device.cloud, "read").mockRejectedValue(new Error("no answer"));
    device.accountName = "Ben";
    await device.accounts.signInWithPopup();
    await pass(5000);
    expect(game.skills.mining).toBe(0);
    game.skills.mining = 600;
    if (again) device.launchStorage.set("_lateSignInReloaded", robin);
    device.accountName = "Robin";
    await device.accounts.signInWithPopup();
    expect(await saveToCloudSilent()).toBe(false);
    await pass(5000);
    expect(game.skills.mining).toBe(500);
  },
);

it.each([
  { save: null, settles: 6000, labels: [] },
  { save: "{}", settles: 20_000, labels: ["RECONNECTING..."] },
])("gives up after $settles ms when the sign-in state stays unknown", async ({ save, settles, labels }) => {
  if (save) device.storage.set(SAVE_KEY, save);
  usePlatform({ accounts: { ...device.accounts, onChange: () => {} } });
  let answer: boolean | null = null;
  void initCloud().then((signedIn) => {
    answer = signedIn;
  });
  await pass(settles - 500);
  expect(answer).toBeNull();
  await pass(500);
  expect([answer, log]).toEqual([false, labels]);
  await pass(2000);
  expect(log).toEqual([...labels, "banner"]);
});

function onPhone(refresh: NativeSignIn["refresh"]): void {
  const signIn: NativeSignIn = {
    initialize: async () => {},
    signIn: async () => ({}),
    signOut: async () => {},
    refresh,
  };
  usePlatform({ phone: { ...device.phone, native: true, signIn } });
}

it("tries three times to sign a returning player in silently, but not after a deleted account", async () => {
  device.storage.set(SAVE_KEY, "{}");
  onPhone(async () => {
    throw new Error("no network");
  });
  const start = initCloud();
  await pass(6500);
  expect(await start).toBe(false);
  const tries = [1, 2, 3].map((n) => `RECONNECTING... (${n}/3)`);
  expect(log.filter((label) => label !== "RECONNECTING...")).toEqual([...tries, "banner"]);

  log.length = 0;
  device.storage.set("quillfen_manual_signin", "1");
  expect(await initCloud()).toBe(false);
  expect(log).toEqual(["banner"]);
});

it("stops waiting for a silent sign-in that hangs after 25 s", async () => {
  onPhone(() => new Promise(() => {}));
  const start = initCloud();
  await pass(24_500);
  expect(log).toEqual(["SIGNING IN..."]);
  await pass(1000);
  expect([await start, log]).toEqual([false, ["SIGNING IN...", "banner"]]);
});

it("signs in silently with the token that the phone remembers", async () => {
  const { uid } = await device.accounts.signInWithPopup();
  await device.accounts.signOut();
  onPhone(async () => ({ authentication: { idToken: uid } }));
  expect(await initCloud()).toBe(true);
  await pass(30_000);
  expect([session.currentUser?.uid, log]).toEqual([uid, ["SIGNING IN..."]]);
});
