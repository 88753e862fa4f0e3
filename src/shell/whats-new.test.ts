import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { VERSION } from "../content/version";
import { level, newPlayer } from "../core/fake-player";
import { PENDING_REPORT_KEY } from "../core/save";
import type { FakeDevice } from "../platform/fake";
import { _maybeShowWhatsNew } from "./whats-new";

const SEEN = "quillfen_seen_version";

let device: FakeDevice;
let shown: string[];
const page = { dialog: "", layers: [] as string[] };

beforeEach(() => {
  device = newPlayer();
  shown = [];
  Object.assign(page, { dialog: "", layers: [] });
  const container = {
    get innerHTML() {
      return page.dialog;
    },
    set innerHTML(text) {
      shown.push(text);
      page.dialog = text;
    },
  };
  vi.stubGlobal("document", {
    getElementById: (id: string) => (id === "modal-container" ? container : page.layers.includes(id) ? {} : null),
  });
});
afterEach(() => vi.unstubAllGlobals());

async function pass(ms: number): Promise<void> {
  device.pass(ms);
  await vi.dynamicImportSettled();
}

test.each([
  ["who has not played yet has nothing to catch up on", 1, null, 0],
  ["who has played before the notes were kept reads them", 20, null, 1],
  ["who has read them is left alone", 20, VERSION, 0],
  ["another version counts as unread, a newer one too", 20, "9.9.9", 1],
])("%s", async (_, woodcutting, seen, windows) => {
  level({ woodcutting });
  if (seen) device.storage.set(SEEN, seen);
  _maybeShowWhatsNew();
  expect(device.storage.get(SEEN)).toBe(woodcutting > 1 ? seen : VERSION);
  await pass(3000);
  expect([shown.length, device.storage.get(SEEN)]).toEqual([windows, VERSION]);
  expect(shown.join()).toContain(windows ? `· ${VERSION}` : "");
});

test.each([
  ["a dialog", () => Object.assign(page, { dialog: "<p>" }), () => Object.assign(page, { dialog: "" })],
  ["the sign-in", () => page.layers.push("signin-banner"), () => page.layers.pop()],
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
  expect([shown.length, device.storage.get(SEEN)]).toEqual([0, null]);
  await pass(1000);
  expect([shown.length, device.storage.get(SEEN)]).toEqual([1, VERSION]);
});

test("a window that opens while the notes are fetched is waited for, too", async () => {
  level({ woodcutting: 20 });
  _maybeShowWhatsNew();
  device.pass(2500);
  page.dialog = "<p>";
  await pass(0);
  await pass(2000);
  expect(shown).toEqual([]);
  page.dialog = "";
  await pass(2000);
  expect([shown.length, device.storage.get(SEEN)]).toEqual([1, VERSION]);
});

test("after three minutes the news wait for the next start", async () => {
  level({ woodcutting: 20 });
  page.dialog = "<p>";
  _maybeShowWhatsNew();
  await pass(184_000);
  page.dialog = "";
  await pass(10_000);
  expect([shown.length, device.storage.get(SEEN)]).toEqual([0, null]);
});
