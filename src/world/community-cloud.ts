import { deviceNow, MINUTE_MS, monotonicNow, msSince, serverClock } from "../core/clock";
import { events } from "../core/events";
import { type CommunityPool, game, hasGame } from "../core/game";
import { saveGame, saveState } from "../core/save";
import { platform } from "../platform/platform";
import {
  asPool,
  CC_MAX,
  CC_REPLAY_DAYS,
  CC_RESERVE_MAX,
  ccDay,
  ccEffectiveFrom,
  ccIsFull,
  ccPending,
  ccPoolProjected,
  ccTierCount,
  communityCenter,
} from "./community";

/*
 * The shared pool is read now and then and changed by transactions only. A transaction can run several times, and other
 * players write at the same moment, so each step works from the value that it is given.
 */

const CC_POOL_REF = "communitycenter/pool";
const READ_AGAIN_MS = 5 * MINUTE_MS;
const CC_AUTO_FETCH_MS = 30 * MINUTE_MS;
/** A write under way for longer than this no longer holds back the next one. */
const FLUSH_STUCK_MS = MINUTE_MS;
/** The most that one write adds. */
const FLUSH_POINTS = CC_MAX * 0.05;

/** What this run has done with the pool; never saved. */
export const ccSync = {
  /** Device time of the last reading. */
  _ccFetchedAt: null as number | null,
  _ccFetching: false,
  /** Device time at which the write under way began. */
  _ccFlushInflightAt: null as number | null,
  /** Monotonic time of the last reading that the player did not ask for. */
  _ccAutoAt: null as number | null,
  /** The number of marks reached at the last look. */
  _ccTier: null as number | null,
};

/** Whether there is an account and a server's time to write with. */
export const ccReachable = (): boolean => saveState.signedInUid !== null && serverClock.confirmed;

/** Keeps a value that the cloud gave. */
function keepPool(pool: CommunityPool): void {
  const center = communityCenter();
  center.pool = pool;
  delete center.days;
}

// ---- reading

/** Begins the pool from what was given on each day, unless another device has just done so. */
async function seedPool(today: number): Promise<CommunityPool> {
  const days = await platform.cloud.readRange("communitycenter/days", String(today - CC_REPLAY_DAYS), String(today));
  const seed = { points: ccEffectiveFrom(days, today), day: today };
  const { value } = await platform.cloud.transact(CC_POOL_REF, (current) => (asPool(current) ? undefined : seed));
  return asPool(value) ?? seed;
}

/** Takes off what has drained away since the last day, unless another device has just done so. */
async function drainPool(pool: CommunityPool, today: number): Promise<CommunityPool> {
  const { value } = await platform.cloud.transact(CC_POOL_REF, (current) => {
    const known = asPool(current);
    if (!known) return current;
    return known.day >= today ? undefined : { points: ccPoolProjected(known, today), day: today };
  });
  return asPool(value) ?? pool;
}

async function readPool(): Promise<CommunityPool> {
  const today = ccDay();
  const pool = asPool(await platform.cloud.read(CC_POOL_REF)) ?? (await seedPool(today));
  return pool.day < today ? drainPool(pool, today) : pool;
}

/** Brings the pool up to date if the last reading is older than this. It never fails: the next call tries again. */
export async function ccFetchCommunity(maxAgeMs = READ_AGAIN_MS): Promise<void> {
  const { _ccFetchedAt, _ccFetching } = ccSync;
  if (!ccReachable() || _ccFetching) return;
  if (_ccFetchedAt !== null && msSince(_ccFetchedAt) < maxAgeMs) return;
  ccSync._ccFetching = true;
  try {
    keepPool(await readPool());
  } catch {
    return;
  } finally {
    ccSync._ccFetching = false;
  }
  ccSync._ccFetchedAt = deviceNow();
  _ccCheckRollover();
  events.communityChanged.emit();
  void ccFlushPending();
}

/** Reads the pool every half hour while the player plays. */
export function _ccAutoFetch(): void {
  const { _ccAutoAt, _ccFetching } = ccSync;
  if (!ccReachable() || _ccFetching) return;
  if (_ccAutoAt !== null && monotonicNow() - _ccAutoAt < CC_AUTO_FETCH_MS) return;
  ccSync._ccAutoAt = monotonicNow();
  void ccFetchCommunity();
}

/** Fits what runs to a mark that the pool has reached or lost since the last look. */
export function _ccCheckRollover(): void {
  const before = ccSync._ccTier;
  ccSync._ccTier = ccTierCount();
  if (before === null || before === ccSync._ccTier) return;
  events.productionBonusChanged.emit();
  events.communityChanged.emit();
}

// ---- giving

/** Adds points to the pool. Gives the pool after it and how many of them it had room for; null when it is full. */
async function land(points: number): Promise<{ pool: CommunityPool; landed: number } | null> {
  const today = ccDay();
  let before = 0;
  const { committed, value } = await platform.cloud.transact(CC_POOL_REF, (current) => {
    const known = asPool(current);
    if (!known) return current;
    before = ccPoolProjected(known, today);
    if (before >= CC_RESERVE_MAX) return undefined;
    return { points: Math.min(before + points, CC_RESERVE_MAX), day: Math.max(today, known.day) };
  });
  if (!committed) return null;
  const pool = asPool(value);
  return pool ? { pool, landed: Math.max(0, pool.points - before) } : { pool: { points: 0, day: today }, landed: 0 };
}

/** Brings the points that wait on this device into the pool. It never fails: what doesn't land goes on waiting. */
async function ccFlushPending(): Promise<void> {
  const since = ccSync._ccFlushInflightAt;
  if (!hasGame() || !ccReachable() || ccPending() <= 0 || ccIsFull()) return;
  if (since !== null && msSince(since) < FLUSH_STUCK_MS) return;
  ccSync._ccFlushInflightAt = deviceNow();
  const uid = saveState.signedInUid;
  const answer = await land(Math.min(ccPending(), FLUSH_POINTS)).catch(() => null);
  ccSync._ccFlushInflightAt = null;
  // The record may be another one by now, even another player's.
  if (!answer || !game.communityCenter || saveState.signedInUid !== uid) return;
  game.communityCenter.pending = Math.max(0, ccPending() - answer.landed);
  keepPool(answer.pool);
  saveGame();
  _ccCheckRollover();
  events.communityChanged.emit();
  if (answer.landed > 0) void ccFlushPending();
}

/** Notes points that the player has given; they wait here until they land. */
export function ccBankPoints(points: number): void {
  communityCenter().pending = ccPending() + points;
  saveGame();
  void ccFlushPending();
}
