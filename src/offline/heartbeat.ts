import { noteLeave, noteLeft, noteLeftAgain, notePlayed, owedLeave } from "../cloud/away";
import { deviceNow, latestNow, serverClock, serverNow } from "../core/clock";
import { hasGame } from "../core/game";
import { platform } from "../platform/platform";

/** The page lives once a second; after a longer gap it was frozen. */
export const FROZEN_MS = 3000;

/** The last beat, by the device's clock and by the server's. */
const last = { device: 0, server: 0, latest: 0 };

/**
 * Called once a second, and at a return before anything else. After a gap the device had frozen the page, or somebody
 * has turned its clock: either may have been a leave, and the server will tell. Gives the length of the gap.
 */
export function beat(): number {
  const now = deviceNow();
  const gap = last.device ? now - last.device : 0;
  if (gap > FROZEN_MS) {
    noteLeave(true);
    if (last.server && hasGame()) {
      if (owedLeave()) noteLeftAgain(last.latest);
      else noteLeft(last.server);
    }
  } else if (gap > 0 && platform.visible()) notePlayed(gap);
  last.device = now;
  last.latest = latestNow();
  last.server = serverClock.confirmed ? serverNow() : 0;
  return gap;
}
