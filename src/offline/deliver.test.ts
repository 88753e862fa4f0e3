/*
 * Checks how a report travels from delivery or parking to the `granted` signal, against a fake
 * device whose storage and clock the tests control. One listener stands in for the page: it
 * records what it gets, or throws while `failures` lasts. Each test starts with a new device,
 * account "robin" and no report being read.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { setAccount } from "../cloud/session";
import { newPlayer } from "../core/fake-player";
import { PENDING_REPORT_KEY } from "../core/save";
import type { FakeDevice } from "../platform/fake";
import { _deliverOfflineModal, _flushPendingOfflineModal, parkReport, reportWindow } from "./deliver";
import { awayEvents } from "./events";
import { newOfflineResults, type OfflineResults } from "./results";

let device: FakeDevice;
let shown: OfflineResults[] = [];
let failures = 0;
awayEvents.granted.on((results) => {
  // Counts down at every call, so exactly the next `failures` drawings throw and later ones
  // succeed.
  if (failures-- > 0) throw new Error("no page");
  shown.push(results);
});

const account = (uid: string) => setAccount({ uid, email: null, createdAt: null });
const feathers = { ...newOfflineResults(600_000), items: { Feathers: 984 } };
const parked = () => device.storage.get(PENDING_REPORT_KEY);

beforeEach(() => {
  device = newPlayer();
  account("robin");
  shown = [];
  failures = 0;
  reportWindow.isRead = () => false;
  for (const level of ["log", "warn"] as const) vi.spyOn(console, level).mockImplementation(() => {});
});

test("a span that brought nothing is not told; food that was eaten is", () => {
  _deliverOfflineModal(newOfflineResults(600_000));
  expect([shown, parked()]).toEqual([[], null]);
  _deliverOfflineModal({ ...newOfflineResults(600_000), foodEaten: 1 });
  expect(shown).toHaveLength(1);
});

test("a report waits behind the one that is read, also where the device keeps nothing", () => {
  for (const refuses of [false, true]) {
    // With storage refusing, the report can only survive in the module's own memory.
    if (refuses)
      device.storage.set = () => {
        throw new Error("full");
      };
    shown = [];
    reportWindow.isRead = () => true;
    _deliverOfflineModal(feathers);
    // An empty report is not worth telling, so it must not displace the feathers already waiting.
    parkReport(newOfflineResults(700_000));
    expect(shown).toEqual([]);
    reportWindow.isRead = () => false;
    _flushPendingOfflineModal();
    // The first flush took the report, so the second must find nothing.
    _flushPendingOfflineModal();
    expect(shown).toMatchObject([{ time: 600_000, items: { Feathers: 984 } }]);
  }
});

test("a drawing that fails is tried again, and then at the next launch", () => {
  // Drawings at 0 and 500 ms throw; the one at 1000 ms succeeds and clears the parked text.
  failures = 2;
  _deliverOfflineModal(feathers);
  device.pass(2000);
  expect([shown.length, parked()]).toEqual([1, null]);
  // Six failures use up all tries by 2500 ms. The text stays parked, and the flush below makes the
  // seventh, successful drawing.
  failures = 6;
  _deliverOfflineModal(feathers);
  device.pass(60_000);
  expect(shown).toHaveLength(1);
  _flushPendingOfflineModal();
  expect([shown.length, parked()]).toEqual([2, null]);
});

test("nobody reads the report of another account", () => {
  // Parking stamps the report with "robin", which the flush compares with the account signed in by
  // then.
  parkReport(feathers);
  account("ada");
  _flushPendingOfflineModal();
  expect([shown, parked()]).toEqual([[], null]);
});

test.each([
  ["no report", "[1]", 0],
  ["no JSON", "{", 0],
  [
    "nonsense in its place",
    '{"kills":3,"gold":"<b>","items":{"constructor":2,"Bones":"x","Logs":4},"itemRarities":{"a":{"name":"Iron Sword","tier":99,"qty":1},"b":7},"petIcon":"toString","petBonusBy":{"Robin":null}}',
    1,
  ],
])("a parked text with %s does no harm", (_, text, reports) => {
  device.storage.set(PENDING_REPORT_KEY, text);
  _flushPendingOfflineModal();
  expect(shown).toHaveLength(reports);
  for (const report of shown)
    expect(report).toMatchObject({ kills: 3, gold: 0, items: { Logs: 4 }, itemRarities: {}, petIcon: "" });
});
