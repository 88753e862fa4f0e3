import { beforeEach, expect, test, vi } from "vitest";
import { launch, quietDevice } from "../cloud/fake-launch";
import { session, setAccount } from "../cloud/session";
import { game } from "../core/game";
import { type FakeDevice, passSlowly } from "../platform/fake";
import { noteHidden, noteReturn } from "./away";
import { _persistThenClearAnchor } from "./confirm";
import { anchorPath, forgetOwedActivity, owed, oweTime } from "./owed";

const PAID = 5;
let device: FakeDevice;
let uid: string;

beforeEach(async () => {
  device = quietDevice();
  await launch(device, "Robin");
  await passSlowly(device, 3000);
  uid = session.currentUser?.uid ?? "";
  await device.cloud.set(anchorPath(uid), PAID);
  Object.assign(game, { lastProcessedBgTime: PAID, lastGrantedEnd: PAID });
  oweTime();
  forgetOwedActivity();
  noteReturn("granting");
});

/** Lets something happen while the cloud is asked for this. */
function during(call: "set" | "transact", happens: () => void, when: "before" | "after" = "before"): void {
  const real = device.cloud[call] as (...args: unknown[]) => Promise<unknown>;
  vi.spyOn(device.cloud, call).mockImplementation(async (...args: unknown[]): Promise<never> => {
    if (when === "before") happens();
    const answer = await real(...args);
    if (when === "after") happens();
    return answer as never;
  });
}

const refuse = (): never => {
  throw new Error("no answer");
};
const signOut = (): void => setAccount(null);

test.each<[string, () => unknown, anchor: unknown, pending: boolean]>([
  ["stays goes on from now", () => {}, "now", false],
  ["leaves during the save leaves it", () => during("set", noteHidden), PAID, true],
  ["signs out during the save leaves it", () => during("set", signOut), PAID, true],
  ["can't save leaves it", () => during("set", refuse), PAID, true],
  ["has left another device since keeps that leave", () => device.cloud.set(anchorPath(uid), 7), 7, false],
  ["leaves while it is removed leaves it", () => during("transact", noteHidden), PAID, false],
  ["leaves once it is removed has none", () => during("transact", noteHidden, "after"), null, false],
  ["owes time again by then has none", () => during("transact", oweTime, "after"), null, true],
  ["signs out once it is removed has none", () => during("transact", signOut, "after"), null, false],
  ["isn't looking leaves it", () => Object.assign(device, { shown: false }), PAID, true],
  [
    "looks away during the save has none",
    () => during("set", () => Object.assign(device, { shown: false })),
    null,
    false,
  ],
])("of a paid leave, who %s", async (_, arrange, anchor, pending) => {
  await arrange();
  await _persistThenClearAnchor(uid, PAID, "test");
  vi.restoreAllMocks();
  const left = await device.cloud.read(anchorPath(uid));
  const now = device.clock.deviceNow();
  expect([Number(left) >= now ? "now" : left, owed._offlineAnchorPending]).toEqual([anchor, pending]);
});
