import { platform } from "../platform/platform";
import { events } from "./events";
import { game, hasGame } from "./game";

export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;
export const WEEK_MS = 7 * DAY_MS;

/** Days and weeks are counted from 1970. Days begin at 00:00 UTC, and weeks with a Thursday. */
export const dayOf = (ms: number): number => Math.floor(ms / DAY_MS);
export const weekOf = (ms: number): number => Math.floor(ms / WEEK_MS);

/** The longest time away that is granted. */
export const _offlineCapMs = (): number => 28 * DAY_MS;

/** The device's clock in milliseconds since 1970; the player can change it. */
export const deviceNow = (): number => platform.clock.deviceNow();

/**
 * Milliseconds since a moment by the device's clock. One that lies ahead is of a clock that was set back since: it passes
 * for long ago.
 */
export function msSince(then: number): number {
  const ms = deviceNow() - then;
  return ms < 0 ? Number.POSITIVE_INFINITY : ms;
}

/** Milliseconds since the page started; nothing can turn it back. */
export const monotonicNow = (): number => platform.clock.monotonicNow();

/**
 * What is known of server time in this run. A clock that is ready runs from its base by the monotonic clock, so that
 * moving the device's clock gains nothing. It is confirmed once that base came from a server; rewards wait for that.
 */
export const serverClock = {
  /** Server time minus device time. */
  offset: 0,
  ready: false,
  confirmed: false,
  serverBase: 0,
  monotonicBase: 0,
};

function base(serverMs: number): void {
  serverClock.serverBase = serverMs;
  serverClock.monotonicBase = monotonicNow();
}

/** Server time can't be earlier than this: the page started after the save that holds `lastServerMs`. */
export const _serverFloor = (): number => (hasGame() ? game.lastServerMs || 0 : 0) + monotonicNow();

/** The current server time in milliseconds since 1970, as well as it is known. */
export const serverNow = (): number =>
  serverClock.ready
    ? serverClock.serverBase + (monotonicNow() - serverClock.monotonicBase)
    : Math.max(deviceNow(), _serverFloor());

/** Server time by the device's clock alone, which anybody can turn: rewards never go by it. */
export const offsetNow = (): number => deviceNow() + serverClock.offset;

/** Server time by the clock that has gone further: the device's may have been turned back, the other one sleeps with it. */
export const latestNow = (): number => Math.max(offsetNow(), serverNow());

/** Moves the record's floor forward, on confirmed time only. */
export function _stampServerMs(): void {
  if (serverClock.confirmed && hasGame()) game.lastServerMs = Math.max(game.lastServerMs || 0, Math.floor(serverNow()));
}

/** Takes a timestamp that the server wrote and that was read back. */
export function _anchorServerClock(serverMs: unknown): void {
  if (typeof serverMs !== "number" || !(serverMs > 0)) return;
  serverClock.offset = serverMs - deviceNow();
  base(serverMs);
  serverClock.confirmed = true;
  serverClock.ready = true;
  try {
    events.clockReady.emit();
  } catch (error) {
    console.error("anchor refresh failed:", error);
  }
}

/** Takes a report of the database on how far its clock is ahead of the device's. It reports 0 before it knows. */
export function learnClockOffset(ms: number | null): void {
  if (!ms) return;
  serverClock.offset = ms;
  base(deviceNow() + ms);
  serverClock.confirmed = true;
  becomeReady();
}

/** Start-up has waited long enough for a server: the clock runs from the best guess, unconfirmed. */
export function fallBackToDeviceClock(): void {
  if (serverClock.ready) return;
  base(Math.max(deviceNow(), _serverFloor()));
  becomeReady();
}

function becomeReady(): void {
  if (serverClock.ready) return;
  serverClock.ready = true;
  events.clockReady.emit();
}
