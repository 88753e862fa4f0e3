import { _potionUse } from "../bonuses/effects";
import type { BossLoot, WeeklyBossRecord } from "../core/boss-record";
import { serverClock, serverNow } from "../core/clock";
import { addCount } from "../core/counts";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { addItem } from "../core/holdings";
import { _lootBundle } from "../items/opened";
import { worldBossWeek } from "../world/weekly-bosses";

/* What the records of both bosses go through: weeks, attempts while the player is away, chests. */

export const BOSS_TICK_MS = 600;

// ---- weeks

/**
 * Begins a new week in a record when it is time, and tells whether it did. A week with a fight in it first becomes the
 * one that waits for its reward, for which the date must be certain; `keep` saves what else belongs to it.
 */
export function turnWeek(record: WeeklyBossRecord, keep: () => void): boolean {
  const week = worldBossWeek();
  if (record.dmg > 0 || record.att > 0) {
    if (!serverClock.confirmed || !record.week || record.week >= week) return false;
    // A reward that nobody has fetched for a whole week is given up.
    if (record.pendingWeek > record.claimedWeek) record.claimedWeek = record.pendingWeek;
    record.pendingWeek = record.week;
    record.pendingDmg = record.dmg;
    record.pendingAtt = record.att;
    record.pendingFlushed = record.flushed;
    record.pendingBest = record.bestDmg;
    keep();
  } else if (record.week === week) return false;
  const fresh = { week, dmg: 0, att: 0, attDone: 0, chestGot: 0, joined: 0, flushed: 0, bestDmg: 0, loot: null };
  Object.assign(record, fresh);
  return true;
}

/** Forgets the chests of another week. */
export function dropOldLoot(record: WeeklyBossRecord): void {
  if (!record.loot || record.lootWeek === record.week) return;
  record.loot = null;
  record.lootWeek = 0;
  record.chestGot = 0;
}

// ---- chests

/** The week's list of chests and of what was in them, mended and ready to be added to. */
export function weekLoot(record: WeeklyBossRecord): BossLoot {
  const loot = _lootBundle<BossLoot>(record.loot, ["caches", "gold"], ["items", "tiers", "got", "opened", "reward"]);
  record.loot = loot;
  record.lootWeek = record.week;
  return loot;
}

/** Gives the player chests and notes them among those won, or among the rewards of the community. */
export function gainChests(record: WeeklyBossRecord, name: string, qty = 1, kind: "got" | "reward" = "got"): void {
  addItem(name, qty);
  record.chestGot += qty;
  const loot = weekLoot(record);
  loot[kind] ??= {};
  addCount(loot[kind], name, qty);
}

// ---- what an attempt interrupts

/** Remembers what the player is doing, or did last; what begins next clears it. */
export function pauseActivity(record: WeeklyBossRecord): void {
  const { lastAction, fightTarget, zone, lastActivity: last } = game;
  const fought = fight.currentFight && fightTarget ? { fightTarget, zone } : null;
  const isIdle = !lastAction && !fought;
  const action = isIdle && last?.kind === "skill" ? last.action : lastAction;
  record.pausedAction = action && { ...action };
  record.pausedFight = isIdle && last?.kind === "combat" ? { fightTarget: last.fightTarget, zone: last.zone } : fought;
}

export const isPaused = ({ pausedAction, pausedFight }: WeeklyBossRecord): boolean =>
  Boolean(pausedAction || pausedFight);

export function forgetPaused(record: WeeklyBossRecord): void {
  record.pausedAction = null;
  record.pausedFight = null;
}

/**
 * The player has begun something else. A stored attempt goes on beside it, so from now on it takes no time away from
 * anything, and how long the player had been gone is no news any more.
 */
export function letGoOn(record: WeeklyBossRecord): void {
  forgetPaused(record);
  if (record.aTicks) record.leftAt = 0;
}

/** Whether a stored attempt has the time away to itself. */
const takesTime = ({ aTicks, leftAt }: WeeklyBossRecord): boolean => aTicks > 0 && leftAt > 0;

/** Milliseconds that a stored attempt still takes. */
export const storedMs = (record: WeeklyBossRecord | undefined): number =>
  record && takesTime(record) ? record.aTicks * BOSS_TICK_MS : 0;

// ---- attempts that go on while the player is away

/** What attempts and the time away tell each other; never saved. Times are milliseconds that must not be paid twice. */
export const bossTime = {
  /** Settled since the player left, for both bosses. */
  _wbSettledThisReturn: 0,
  /** Time away was granted to what the player did last although it didn't run, and so it goes on. */
  lastGoesOn: false,
};

/** What is under way in an attempt; the bosses keep it in `attempt`. */
export interface Running {
  ticks: number;
  week: number;
  num: number;
  dmg: number;
}

/** Stores an attempt that goes on without the player. False when there is nothing left of it, or its week is over. */
export function storeAttempt(record: WeeklyBossRecord, { ticks, week, num, dmg }: Running): boolean {
  if (ticks <= 0 || record.week !== week) return false;
  const now = serverNow();
  Object.assign(record, { aTicks: ticks, aAt: now, aWeek: week, aNum: num, aDmg: dmg, leftAt: now });
  bossTime._wbSettledThisReturn = 0;
  return true;
}

const clearStored = (record: WeeklyBossRecord): void =>
  void Object.assign(record, { aTicks: 0, aAt: 0, aWeek: 0, aNum: 0, aDmg: 0 });

/** Takes a stored attempt up again. Its report is no longer due: the damage shows in the attempt. */
export function takeStored(record: WeeklyBossRecord): Running {
  const { aTicks: ticks, aNum, aDmg: dmg, week } = record;
  clearStored(record);
  Object.assign(record, { awayDmg: 0, awayCache: 0, leftAt: 0 });
  return { ticks, week, num: aNum || record.att, dmg };
}

interface AwayRules {
  potions: "combat" | "gathering";
  /** Average damage of a tick; asked only when some are due. */
  damage(): number;
  /** The last tick is paid: the record still knows the attempt. */
  finish(): void;
}

/** Pays the ticks of a stored attempt that have passed on the server's clock. */
export function settleStored(record: WeeklyBossRecord, { potions, damage, finish }: AwayRules): void {
  if (!(record.aTicks > 0) || !record.aAt || !serverClock.confirmed) return;
  const ticks = Math.min(record.aTicks, Math.floor(Math.max(0, serverNow() - record.aAt) / BOSS_TICK_MS));
  if (!ticks) return;
  const dealt = Math.max(0, Math.floor(damage() * ticks));
  if (record.week === record.aWeek) record.dmg += dealt;
  else if (record.pendingWeek === record.aWeek) record.pendingDmg += dealt;
  record.awayDmg += dealt;
  record.aDmg += dealt;
  const ms = ticks * BOSS_TICK_MS;
  if (takesTime(record)) bossTime._wbSettledThisReturn += ms;
  record.aTicks -= ticks;
  record.aAt += ms;
  _potionUse(potions, ms, true);
  if (record.aTicks) return;
  finish();
  clearStored(record);
}
