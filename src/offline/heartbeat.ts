import { away, noteLeft, owedLeave } from "../cloud/away";
import { deviceNow, offsetNow, serverClock, serverNow } from "../core/clock";
import { game, hasGame } from "../core/game";
import { platform } from "../platform/platform";

/** The page lives once a second; after a longer gap it was frozen. */
const FROZEN_MS = 3000;

/** Server time of the last beat. */
let aliveAt = 0;

/**
 * Called once a second, and at a return before anything else. After a gap the device had frozen the page, or somebody
 * has turned its clock: either may have been a leave, and the server will tell. Gives the length of the gap.
 */
export function beat(): number {
  const now = deviceNow();
  const gap = now - away._lastHeartbeat;
  away._lastHeartbeat = now;
  if (gap > FROZEN_MS) {
    away._sawRealLeave = true;
    if (serverClock.confirmed && hasGame() && !owedLeave() && aliveAt) noteLeft(aliveAt);
    if (platform.visible()) away._liveEpochStartServer = offsetNow();
  } else if (gap > 0 && platform.visible()) notePlayed(gap);
  aliveAt = serverClock.confirmed ? serverNow() : 0;
  return gap;
}

/** Play that goes on while time away is owed is not paid as time away. */
export function notePlayed(ms: number): void {
  if (hasGame() && (owedLeave() || away._offlineAnchorPending)) game.playedWhileOwed = (game.playedWhileOwed ?? 0) + ms;
}
