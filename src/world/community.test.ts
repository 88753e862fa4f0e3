/*
 * Runs the pool and the gifts of gold against a fake device whose clock, cloud and connection the
 * tests steer. Flushes go on without being awaited, so the tests use breathe or pass to let them
 * finish before looking at the result. The state in ccSync and ccGift outlives a single test,
 * which is why it is reset before each one.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock, DAY_MS, serverClock } from "../core/clock";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { saveState } from "../core/save";
import { breathe, type FakeDevice } from "../platform/fake";
import {
  CC_GOLD_DAILY_CAP,
  ccDay,
  ccEffectiveFrom,
  ccEffectivePoints,
  ccGoldLeftToday,
  getCommunityBonuses,
} from "./community";
import { ccBankPoints, ccFetchCommunity, ccSync } from "./community-cloud";
import { _ccContributeGoldConfirmed, ccGift } from "./community-gold";

const POOL = "communitycenter/pool";
const GIFT = 100_000_000;
let device: FakeDevice;
let uid: string;

const pass = async (ms: number): Promise<void> => {
  device.pass(ms);
  await breathe();
};

beforeEach(async () => {
  device = newPlayer();
  uid = (await device.accounts.signInWithPopup()).uid;
  // ccReachable wants both a uid and a confirmed server time; without them fetches and gifts
  // return early.
  saveState.signedInUid = uid;
  _anchorServerClock(device.clock.deviceNow());
  Object.assign(ccSync, { _ccFetchedAt: null, _ccFetching: false, _ccFlushInflightAt: null, _ccTier: null });
  Object.assign(ccGift, { _ccGoldInflight: false, unsettled: null });
});

test("the daily drain is taken off once, and what was given lands in steps", async () => {
  const day = ccDay();
  await device.cloud.set(POOL, { points: 17_500, day });
  // The day drains 17,500 to 15,500. One write adds at most 1000 points, so the 1500 land as 1000
  // and then 500, which makes 17,000.
  game.communityCenter = { pending: 1500 };
  await pass(DAY_MS);
  await ccFetchCommunity();
  await breathe();
  expect(await device.cloud.read(POOL)).toEqual({ points: 17_000, day: day + 1 });
  expect(game.communityCenter).toEqual({ pending: 0, pool: { points: 17_000, day: day + 1 } });
  expect(getCommunityBonuses()).toEqual({ gather: 0.05, prod: 0.05, xp: 0.05 });
  // Nothing is read again: the kept 17,000 is projected two days on, 4000 lower.
  await pass(2 * DAY_MS);
  expect(ccEffectivePoints()).toBe(13_000);
});

test("what finds no room waits on the device", async () => {
  await device.cloud.set(POOL, { points: 49_500, day: ccDay() });
  // The first write tries 1000 and finds room for 500. The pool is then full, so no second write
  // follows.
  game.communityCenter = { pending: 1500 };
  await ccFetchCommunity();
  await breathe();
  expect(game.communityCenter).toEqual({ pending: 1000, pool: { points: 50_000, day: ccDay() } });
});

test("a pool that is missing is made from the days before", () => {
  const today = 20_500;
  // In the third case the old 30,000 has drained away before yesterday, so 5000 - 2000 remain. In
  // the fourth, 38,000 + 20,000 is cut to 50,000 before today's drain.
  const cases: [days: Record<string, unknown>, points: number][] = [
    [{ [today]: 7000 }, 7000],
    [{ [today - 1]: 7000 }, 5000],
    [{ [today - 30]: 30_000, [today - 1]: 5000 }, 3000],
    [{ [today - 2]: 40_000, [today - 1]: 20_000 }, 48_000],
    [{ [today]: "<img>", [today - 1]: -5 }, 0],
  ];
  for (const [days, points] of cases) expect(ccEffectiveFrom(days, today)).toBe(points);
});

test("values that nobody should have written count as nothing", () => {
  game.communityCenter = { pool: JSON.parse('{"points":90000,"day":"<b>"}'), pending: Number.NaN };
  expect(ccEffectivePoints()).toBe(0);
  game.communityCenter = { pool: JSON.parse(`{"points":90000,"day":${ccDay()}}`) };
  expect(ccEffectivePoints()).toBe(50_000);
});

test("gold is taken when the cloud has counted the gift, and not for the eleventh", async () => {
  await device.cloud.set(POOL, { points: 0, day: ccDay() });
  game.gold = 12 * GIFT;
  // The eleventh transaction is not committed, so gold for two of the twelve gifts remains.
  for (let i = 0; i < CC_GOLD_DAILY_CAP + 1; i++) await _ccContributeGoldConfirmed();
  await breathe();
  expect([game.gold, ccGoldLeftToday()]).toEqual([2 * GIFT, 0]);
  expect(await device.cloud.read(POOL)).toEqual({ points: 10, day: ccDay() });
});

test("without a connection no gold is lost, and tapping again gives no second gift", async () => {
  game.gold = 5 * GIFT;
  device.setOnline(false);
  void _ccContributeGoldConfirmed();
  await pass(9000);
  expect(ccGift._ccGoldInflight).toBe(true);
  await pass(1000);
  expect([ccGift._ccGoldInflight, game.gold]).toEqual([false, 5 * GIFT]);
  // The ten-second limit has ended the waiting, but the first gift is still in ccGift.unsettled,
  // so this call waits for that one instead of starting another.
  void _ccContributeGoldConfirmed();
  await pass(15_000);
  device.setOnline(true);
  await breathe();
  expect([game.gold, game.communityCenter?.goldUsed]).toEqual([4 * GIFT, 1]);
});

test("nothing is given before the server's time is known", async () => {
  serverClock.confirmed = false;
  game.gold = GIFT;
  await _ccContributeGoldConfirmed();
  // Points are noted on the device even when the flush can't start, so the 3 stay pending and no
  // pool appears.
  ccBankPoints(3);
  await breathe();
  expect([game.gold, game.communityCenter]).toEqual([GIFT, { pending: 3 }]);
});
