/*
 * Plays the shared week against a fake cloud whose connection, clock and answers the tests
 * control. Each test sets what the server has stored, lets an answer come late, get lost or reach
 * the wrong account, and then compares the server's count or total with the player's record.
 * Starts aren't awaited; `breathe` gives pending answers time to arrive.
 */
import { beforeEach, expect, test } from "vitest";
import { game } from "../core/game";
import { saveState } from "../core/save";
import { breathe } from "../platform/fake";
import { platform } from "../platform/platform";
import { attempt } from "../world/weekly-bosses";
import { enterWeek, fillCloud, type Hunter, startAnew, WEEK } from "./fake-week";
import { attemptsLeft, fetchCommunity, flushCurrent, syncAttempts } from "./shared-week";
import { startSkillBossAttempt } from "./skill-attempt";
import { skillHunt, swbState } from "./skill-boss";
import { startWorldBossAttempt } from "./world-attempt";
import { wbState, worldHunt } from "./world-boss";

let hunter: Hunter;
/**
 * What the server has counted, as opposed to what the record believes.
 */
const counted = () => platform.cloud.read(`worldboss_att/${hunter.uid}/${WEEK}`);

beforeEach(async () => {
  hunter = await enterWeek();
});

/** Asks for an attempt that the server counts only after the player has given up. */
async function reserveTooLate(used: number): Promise<void> {
  // Server and record agree on the count, so whatever differs later comes from the one request
  // below.
  fillCloud(hunter.device, { [`worldboss_att/${hunter.uid}/${WEEK}`]: used });
  wbState().att = used;
  hunter.device.setOnline(false);
  startWorldBossAttempt();
  await breathe();
  // As long as a reservation is waited for: the start gives up, but its request stays open and can
  // still be granted.
  hunter.device.pass(10_000);
  await breathe();
}

test.each([2, 4])("after %i attempts, one that was granted too late is kept over a restart", async (used) => {
  await reserveTooLate(used);
  expect(wbState().prepaidAtt).toBeUndefined();
  hunter.device.setOnline(true);
  await breathe();
  expect(wbState()).toMatchObject({ att: used, prepaidAtt: used + 1 });

  // From here on only what was saved counts, so the prepaid attempt must have been stored.
  startAnew();
  await syncAttempts(worldHunt);
  expect(wbState().att).toBe(used + 1);
  // The prepaid attempt is counted as used and yet still to be played: after 2 attempts, 5 - 3 + 1
  // = 3 are left.
  expect(attemptsLeft(worldHunt, wbState())).toBe(5 - used);
  // Nothing is awaited before the next check, since a prepaid attempt starts without asking the
  // server.
  startWorldBossAttempt();
  expect(attempt).toMatchObject({ _wbAttemptNum: used + 1, _wbTicksLeft: 200 });
  expect([await counted(), attemptsLeft(worldHunt, wbState())]).toEqual([used + 1, 4 - used]);
});

test.each([
  ["the count is read", async () => syncAttempts(worldHunt)],
  ["another is asked for", async () => {}],
])("an attempt whose answer the game didn't live to hear is found again when %s", async (_, first) => {
  fillCloud(hunter.device, { [`worldboss_att/${hunter.uid}/${WEEK}`]: 4 });
  const { cloud } = platform;
  const { transact } = cloud;
  // The server counts the attempt, but its answer never arrives, as if the game had been closed in
  // between.
  cloud.transact = (path, step) => transact(path, step).then(() => new Promise(() => {}));
  startWorldBossAttempt();
  await breathe();
  cloud.transact = transact;
  startAnew();
  await first();
  // The saved request for number 5 matches the server's count of 5, so that attempt is handed out
  // instead of being refused as a sixth.
  startWorldBossAttempt();
  await breathe();
  expect(attempt).toMatchObject({ _wbAttemptNum: 5, _wbTicksLeft: 200 });
  expect([await counted(), attemptsLeft(worldHunt, wbState())]).toEqual([5, 0]);
});

test("a second start waits for the attempt that is still asked for", async () => {
  await reserveTooLate(2);
  // The first request is still open, so this start waits for the same one; a second request would
  // bring the count to 4.
  startWorldBossAttempt();
  await breathe();
  hunter.device.setOnline(true);
  await breathe();
  expect(attempt._wbAttemptNum).toBe(3);
  expect(await counted()).toBe(3);
  expect(wbState().prepaidAtt).toBeUndefined();
});

test("an attempt granted while the player does something else is kept", async () => {
  startWorldBossAttempt();
  // Hidden before the answer arrives, so the granted attempt is kept for later instead of
  // starting.
  hunter.device.shown = false;
  await breathe();
  expect(attempt._wbTicksLeft).toBe(0);
  expect(wbState().prepaidAtt).toBe(1);

  hunter.device.shown = true;
  // Both are started at once and the later one wins; the attempt granted for the other boss is
  // kept in its own record.
  startSkillBossAttempt();
  startWorldBossAttempt();
  await breathe();
  expect(attempt).toMatchObject({ _swbActive: null, _wbAttemptNum: 1 });
  expect(swbState().prepaidAtt).toBe(1);
});

test("there is no sixth attempt, whatever the record says", async () => {
  // The week's five are used on the server, which the record has yet to learn.
  fillCloud(hunter.device, { [`worldboss_att/${hunter.uid}/${WEEK}`]: 5 });
  startWorldBossAttempt();
  await breathe();
  expect(attempt._wbTicksLeft).toBe(0);
  expect([await counted(), wbState().att]).toEqual([5, 5]);
});

test("damage reaches the total once, in pieces, also beside that of others", async () => {
  fillCloud(hunter.device, { [`worldboss/${WEEK}`]: { total: 700, hunters: 3 } });
  const { cloud } = platform;
  const total = () => cloud.read(`worldboss/${WEEK}/total`);
  wbState().dmg = 90_000_000;
  // Another player's damage lands between our reading and our writing.
  let others = 0;
  // Wrapped so that the other player's write comes just before the first of ours and not before
  // later ones.
  const { update } = cloud;
  cloud.update = async (values) => {
    if (!others++) fillCloud(hunter.device, { [`worldboss/${WEEK}/total`]: 1000 });
    return update(values);
  };
  // The total must hold both parts: 1,000 + 90,000,000 = 90,001,000.
  await flushCurrent(worldHunt);
  expect([await total(), wbState().flushed]).toEqual([90_001_000, 90_000_000]);

  // The answer was lost: the record knows nothing of it.
  wbState().flushed = 0;
  // Everything is sent again from zero, yet the total stays the same and only the record catches
  // up.
  await flushCurrent(worldHunt);
  expect([await total(), wbState().flushed]).toEqual([90_001_000, 90_000_000]);
});

test("what others have written is no more than a number", async () => {
  const shared = { total: 9e12, hunters: "<img src=x onerror=alert(1)>" };
  // The total is cut to the 80e9 that the boss can bear, and text in place of a count is read as
  // 0.
  fillCloud(hunter.device, { [`skillboss/${WEEK}`]: shared });
  expect(await fetchCommunity(skillHunt)).toMatchObject({ total: 80e9, hunters: 0 });
});

test("an answer for another account changes nothing", async () => {
  fillCloud(hunter.device, { [`worldboss_att/${hunter.uid}/${WEEK}`]: 4 });
  // Not awaited yet, so that the account changes while the reading is under way; the 4 must then
  // not reach the record.
  const sync = syncAttempts(worldHunt);
  saveState.signedInUid = "somebody";
  await sync;
  expect(game.worldBoss?.att ?? 0).toBe(0);
});
