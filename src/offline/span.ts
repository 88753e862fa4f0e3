import { MINUTE_MS, serverClock } from "../core/clock";
import { game } from "../core/game";
import { grantedEnd, learnLeave, noteLeft, noteLeftAgain, owedLeave, playedWhileOwed } from "./away";

/** The server notes a leave up to this much after the device, and its note is the better one. Later ones were held up. */
const SAME_LEAVE_MS = MINUTE_MS;

/** Whether the time from this anchor on was granted already, up to the end of the last grant. */
export const isPaid = (anchor: number): boolean => anchor <= grantedEnd();

/**
 * Milliseconds of time away from one server time to another: what was played in between is none, and neither is what was
 * paid while the server was asked for the time. A player can sign in by hand while the game still starts.
 */
export const awayBetween = (from: number, to: number): number =>
  Math.max(0, to - Math.max(from, grantedEnd()) - playedWhileOwed());

/** A game that ended without a leave was left when it last saved. Call before this run saves for the first time. */
export function noteSilentEnd(): void {
  const { liveSavedAt = 0 } = game;
  if (liveSavedAt <= owedLeave()) return;
  if (owedLeave()) noteLeftAgain(Math.max(liveSavedAt, game.lastSave + serverClock.offset));
  else noteLeft(Math.max(liveSavedAt, grantedEnd()));
}

/** Server time since which time is owed, by the record and this anchor; null when everything is paid. */
export function owedSince(anchor: number | null): number | null {
  const end = grantedEnd();
  if (anchor !== null && !isPaid(anchor) && !owedLeave()) learnLeave(Math.max(anchor, end));
  const left = owedLeave();
  if (left) {
    const stamped = anchor !== null && !isPaid(anchor) && anchor >= left && anchor - left <= SAME_LEAVE_MS;
    return Math.max(stamped ? anchor : left, end);
  }
  if (anchor === null || end <= anchor) return null;
  console.log("anchor paid through", end, "granting the tail since then");
  return end;
}
