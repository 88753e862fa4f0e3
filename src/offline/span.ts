import { away } from "../cloud/away";
import { MINUTE_MS } from "../core/clock";
import { game } from "../core/game";

/** An anchor can be late: a leave without a connection stamps it only when the next one stands. */
const LATE_MS = MINUTE_MS;

/** Server time up to which time away has been granted; 0 before the first grant. */
export const grantedEnd = (): number => {
  const { lastGrantedEnd: end } = game;
  return typeof end === "number" && end > 0 ? end : 0;
};

/** Whether the span that began at this anchor was granted already. */
export const isPaid = (anchor: number): boolean =>
  anchor === away._lastProcessedBgTime || anchor === game.lastProcessedBgTime;

/** Server time since which time away is owed; null when everything is paid. */
export function owedSince(anchor: number): number | null {
  const end = grantedEnd();
  const left = game.leftAtServerEst ?? 0;
  if (isPaid(anchor)) {
    if (end <= anchor) return null;
    console.log("anchor paid through", end, "granting the tail since then");
    return end;
  }
  return left > end && left < anchor - LATE_MS ? left : anchor;
}

/** Notes what a grant has paid. Belongs into one run with the yield, and before the save of it. */
export function notePaid(anchor: number | null, end: number): void {
  if (anchor !== null) game.lastProcessedBgTime = anchor;
  game.lastGrantedEnd = Math.max(grantedEnd(), end);
}

/** Leaves the anchor as it is, for the next try to pay. */
export function leaveOwed(): void {
  away._lastProcessedBgTime = game.lastProcessedBgTime ?? null;
  away._offlineAnchorPending = true;
}
