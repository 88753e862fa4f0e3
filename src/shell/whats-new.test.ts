import { beforeEach, expect, test, vi } from "vitest";
import { VERSION } from "../content/version";
import { windows } from "../core/fake-dialogs";
import { level, newPlayer } from "../core/fake-player";
import { PENDING_REPORT_KEY } from "../core/save";
import type { FakeDevice } from "../platform/fake";
import { _maybeShowWhatsNew } from "./whats-new";

vi.mock("../core/dialogs", async (original) => ({
  ...(await original<object>()),
  ...(await import("../core/fake-dialogs")),
}));

const SEEN = "quillfen_seen_version";

let device: FakeDevice;
/** Whether the notes are on the screen. */
const shown = (): boolean => windows.get("")?.includes(`· ${VERSION}`) ?? false;
const ANOTHER = "<p>";

beforeEach(() => {
  device = newPlayer();
  windows.clear();
});

async function pass(ms: number): Promise<void> {
  device.pass(ms);
  await vi.dynamicImportSettled();
}

test.each([
  ["who has not played yet has nothing to catch up on", 1, null, false],
  ["who has played before the notes were kept reads them", 20, null, true],
  ["who has read them is left alone", 20, VERSION, false],
  ["another version counts as unread, a newer one too", 20, "9.9.9", true],
])("%s", async (_, woodcutting, seen, reads) => {
  level({ woodcutting });
  if (seen) device.storage.set(SEEN, seen);
  _maybeShowWhatsNew();
  expect(device.storage.get(SEEN)).toBe(woodcutting > 1 ? seen : VERSION);
  await pass(3000);
  expect([shown(), device.storage.get(SEEN)]).toEqual([reads, VERSION]);
});

test.each([
  ["a dialog", () => windows.set("", ANOTHER), () => windows.clear()],
  ["the sign-in", () => windows.set("signin-banner", ANOTHER), () => windows.clear()],
  ["the question about the battery", () => windows.set("battery-modal", ANOTHER), () => windows.clear()],
  [
    "a report that waits",
    () => device.storage.set(PENDING_REPORT_KEY, "{}"),
    () => device.storage.remove(PENDING_REPORT_KEY),
  ],
])("the news wait for %s", async (_, begin, end) => {
  level({ woodcutting: 20 });
  begin();
  _maybeShowWhatsNew();
  await pass(5000);
  end();
  await pass(1000);
  expect([shown(), device.storage.get(SEEN)]).toEqual([false, null]);
  await pass(1000);
  expect([shown(), device.storage.get(SEEN)]).toEqual([true, VERSION]);
});

test("a window that opens while the notes are fetched is waited for, too", async () => {
  level({ woodcutting: 20 });
  _maybeShowWhatsNew();
  device.pass(2500);
  windows.set("", ANOTHER);
  await pass(0);
  await pass(2000);
  expect(shown()).toBe(false);
  windows.clear();
  await pass(2000);
  expect([shown(), device.storage.get(SEEN)]).toEqual([true, VERSION]);
});

test("after three minutes the news wait for the next start", async () => {
  level({ woodcutting: 20 });
  windows.set("", ANOTHER);
  _maybeShowWhatsNew();
  await pass(184_000);
  windows.clear();
  await pass(10_000);
  expect([shown(), device.storage.get(SEEN)]).toEqual([false, null]);
});
