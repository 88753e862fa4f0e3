import type { WeeklyBossRecord } from "../core/boss-record";
import { deviceNow, MINUTE_MS, msSince } from "../core/clock";
import { countIn } from "../core/counts";
import { saveGame, saveState } from "../core/save";
import { refreshTab } from "../core/screen";
import { tN } from "../core/text";
import { after, cancel } from "../core/timers";
import { notify } from "../core/toasts";
import { isRefused, more } from "../platform/cloud";
import { platform } from "../platform/platform";
import { worldBossWeek } from "../world/weekly-bosses";
import { type Community, countAt, type Hunt, type Reservation } from "./hunt";
import { _bossPoolFlushChunks, accountId } from "./ledger";

/*
 * What a player shares with all others in a boss's week: attempts that the server counts, a place among the hunters, and
 * damage. Every answer may come late, so each of them looks first whether the record is still the one it was asked for.
 */

const RESERVATION_MS = 10_000;
const STALE_FLUSH_MS = MINUTE_MS;
const COMMUNITY_MS = 5 * MINUTE_MS;

/** The record, if it is still that of an account and still counts a week. */
function recordOf(hunt: Hunt, uid: string, week: number): WeeklyBossRecord | null {
  if (saveState.signedInUid !== uid) return null;
  const record = hunt.record();
  return record.week === week ? record : null;
}

// ---- attempts

/** Keeps an attempt that the server has counted for the next start. */
export function keepPrepaid(hunt: Hunt, week: number, att: number): void {
  const record = hunt.record();
  if (record.week !== week) return;
  record.prepaidAtt = att;
  record.prepaidWeek = week;
  saveGame();
  notify(tN("Your attempt was reserved after all. Start it when you are ready."), "info");
  refreshTab(hunt.tab);
}

export const prepaidOf = ({ week, prepaidAtt = 0, prepaidWeek }: WeeklyBossRecord): number =>
  prepaidWeek === week ? prepaidAtt : 0;

export function attemptsLeft({ family }: Hunt, record: WeeklyBossRecord): number {
  const prepaid = prepaidOf(record);
  return Math.max(0, family.attempts - Math.max(record.att, prepaid)) + (prepaid ? 1 : 0);
}

/** The attempt that was asked for last, if its answer was never heard. The server may have counted it all the same. */
function unheardOf(record: WeeklyBossRecord): number | null {
  const { week, att, askedAtt = 0, askedWeek } = record;
  return askedWeek === week && askedAtt > Math.max(att, prepaidOf(record)) ? askedAtt : null;
}

function noteAsked(hunt: Hunt, uid: string, week: number, att: number): void {
  const record = recordOf(hunt, uid, week);
  if (record) Object.assign(record, { askedAtt: att, askedWeek: week });
}

function askForAttempt(hunt: Hunt, uid: string, week: number): Reservation {
  const { pool, attempts } = hunt.family;
  const unheard = unheardOf(hunt.record());
  const answer = platform.cloud
    .transact(`${pool}_att/${uid}/${week}`, (stored) => {
      const used = countIn(stored);
      if (used === unheard || used >= attempts) return undefined;
      noteAsked(hunt, uid, week, used + 1);
      saveGame();
      return used + 1;
    })
    .then(({ committed, value }) => {
      // It is saved together with what the answer leads to.
      noteAsked(hunt, uid, week, 0);
      return committed || countIn(value) === unheard ? countIn(value) : null;
    });
  const reservation: Reservation = { uid, week, answer, awaited: true };
  hunt.now.reservation = reservation;
  void answer
    .then((att) => {
      if (att && !reservation.awaited && saveState.signedInUid === uid) keepPrepaid(hunt, week, att);
    })
    .catch(() => {})
    .finally(() => {
      if (hunt.now.reservation === reservation) hunt.now.reservation = null;
    });
  return reservation;
}

/**
 * Asks the server for one more attempt: its number, or null when the week's are used. A call that takes too long fails
 * here but may still be granted; until that is known, the next start waits for the same one and asks for no other.
 */
export async function reserveAttempt(hunt: Hunt, week: number): Promise<number | null> {
  const uid = accountId();
  const open = hunt.now.reservation;
  const reservation = open?.uid === uid && open.week === week ? open : askForAttempt(hunt, uid, week);
  reservation.awaited = true;
  let limit: number | null = null;
  const late = new Promise<never>((_, reject) => {
    limit = after(RESERVATION_MS, () => {
      reservation.awaited = false;
      reject(new Error("timeout"));
    });
  });
  return Promise.race([reservation.answer, late]).finally(() => cancel(limit));
}

/** Learns of attempts used on another device, once a week and run. */
export async function syncAttempts(hunt: Hunt): Promise<void> {
  const uid = saveState.signedInUid;
  const week = worldBossWeek();
  const key = `${uid}/${week}`;
  if (!uid || !hunt.ready() || hunt.now.synced === key) return;
  hunt.now.synced = key;
  try {
    const used = countIn(await platform.cloud.read(`${hunt.family.pool}_att/${key}`));
    const record = recordOf(hunt, uid, week);
    // An attempt that is being asked for brings the count along.
    if (!record || used <= record.att || hunt.now.reservation) return;
    const unheard = unheardOf(record);
    record.att = used;
    saveGame();
    if (used === unheard) keepPrepaid(hunt, week, used);
    else refreshTab(hunt.tab);
  } catch {
    hunt.now.synced = null;
  }
}

// ---- the community

/**
 * Takes a place among the week's hunters. The server gives it only together with the first entry in the player's ledger,
 * so a second try, or a write that is sent again after the connection ended, adds nobody. False when there was one.
 */
async function takePlace({ family }: Hunt, uid: string, week: number): Promise<boolean> {
  const { pool, ledger } = family;
  try {
    await platform.cloud.update({ [`${pool}/${week}/hunters`]: more(1), [`${ledger}/${uid}/${week}/dmg`]: 0 });
    return true;
  } catch (error) {
    if (isRefused(error)) return false;
    throw error;
  }
}

/** Counts the player among the week's hunters, once. What fails is tried again with the next attempt. */
export async function joinHunters(hunt: Hunt): Promise<void> {
  const { week, joined } = hunt.record();
  const uid = saveState.signedInUid;
  if (joined || !uid || hunt.now.joining) return;
  hunt.now.joining = true;
  try {
    const isNew = await takePlace(hunt, uid, week);
    const record = recordOf(hunt, uid, week);
    if (record) {
      record.joined = 1;
      saveGame();
      if (isNew) addToKnown(hunt, week, { hunters: 1 });
    }
  } catch {
  } finally {
    hunt.now.joining = false;
  }
}

/** This week's total, if it was read already. */
export const knownCommunity = ({ now }: Hunt): Community | null =>
  now.community?.week === worldBossWeek() ? now.community : null;

/** The player's own part shows at once; the rest comes with the next reading. */
function addToKnown({ now, family, tab }: Hunt, week: number, { total = 0, hunters = 0 }): void {
  const known = now.community;
  if (known?.week !== week) return;
  now.community = {
    ...known,
    total: Math.min(known.total + total, family.hp),
    hunters: known.hunters + hunters,
  };
  refreshTab(tab);
}

/** This week's total, read again when it is older than `maxAge`. Null while there is none to tell. */
export async function fetchCommunity(hunt: Hunt, maxAge = COMMUNITY_MS): Promise<Community | null> {
  if (!saveState.signedInUid || !hunt.ready()) return null;
  const { now, family } = hunt;
  const known = knownCommunity(hunt);
  if (now.reading || (known && msSince(known.at) < maxAge)) return known;
  now.reading = true;
  try {
    const week = worldBossWeek();
    const shared = await platform.cloud.read(`${family.pool}/${week}`);
    const total = Math.min(countAt(shared, "total"), family.hp);
    now.community = { week, total, hunters: countAt(shared, "hunters"), at: deviceNow() };
    return now.community;
  } catch {
    return null;
  } finally {
    now.reading = false;
  }
}

// ---- damage

/** Notes how much of a week's damage has landed, wherever that week stands by now. */
function noteFlushed(hunt: Hunt, uid: string, week: number, flushed: number): void {
  if (saveState.signedInUid !== uid) return;
  const record = hunt.record();
  if (record.week === week) record.flushed = Math.max(record.flushed, flushed);
  else if (record.pendingWeek === week) record.pendingFlushed = Math.max(record.pendingFlushed, flushed);
  saveGame();
}

async function flushWeek(hunt: Hunt, week: number, dmg: number, flushed: number): Promise<void> {
  if (Math.floor(dmg - flushed) <= 0) return;
  const uid = accountId();
  const { now } = hunt;
  const began = deviceNow();
  if (now.flushingSince !== null && msSince(now.flushingSince) < STALE_FLUSH_MS) throw new Error("flush in flight");
  now.flushingSince = began;
  try {
    await _bossPoolFlushChunks(hunt.family, week, dmg, flushed, (landed) => noteFlushed(hunt, uid, week, landed));
    addToKnown(hunt, week, { total: Math.floor(dmg - flushed) });
  } finally {
    if (now.flushingSince === began) now.flushingSince = null;
  }
}

/** Sends this week's damage. What doesn't land goes with the next attempt or with the claim. */
export async function flushCurrent(hunt: Hunt): Promise<void> {
  const { week, dmg, flushed } = hunt.record();
  if (!week || week !== worldBossWeek()) return;
  try {
    await flushWeek(hunt, week, dmg, flushed);
  } catch (error) {
    console.warn(`${hunt.label} flush retrying later:`, error instanceof Error ? error.message : error);
  }
}

/** Sends what is left of a past week's damage and reads how far all players came. */
export async function readFinalTotal(hunt: Hunt, week: number): Promise<number> {
  const { pendingDmg, pendingFlushed } = hunt.record();
  await flushWeek(hunt, week, pendingDmg, pendingFlushed);
  const total = countIn(await platform.cloud.read(`${hunt.family.pool}/${week}/total`));
  return Math.min(total, hunt.family.hp);
}
