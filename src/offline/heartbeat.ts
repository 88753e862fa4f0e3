import { deviceNow, latestNow, monotonicNow, serverClock, serverNow } from "../core/clock";
import { fight } from "../core/fight";
import { hasGame } from "../core/game";
import { screen } from "../core/screen";
import { setSessionsBack } from "../core/tally";
import { platform } from "../platform/platform";
import { noteAway } from "./away";
import { noteLeave, notePlayed } from "./owed";

/** The page lives once a second; after a longer gap it was frozen. */
export const FROZEN_MS = 3000;

const now = () => ({
  device: deviceNow(),
  monotonic: monotonicNow(),
  latest: latestNow(),
  server: serverClock.confirmed ? serverNow() : 0,
});

/** The last beat by every clock; null before the first. */
let last: ReturnType<typeof now> | null = null;

/**
 * Called once a second, and at a leave or a return before anything else. After a gap the device had frozen the page, or
 * somebody has turned its clock: either may have been a leave, and the server will tell. Gives the length of the gap.
 */
export function beat(): number {
  const before = last;
  last = now();
  if (!before) return 0;
  // Somebody may have turned the one clock back, and the other may have slept with the device.
  const [byDevice, byMonotonic] = [last.device - before.device, last.monotonic - before.monotonic];
  const gap = Math.max(byDevice, byMonotonic);
  if (byMonotonic - byDevice > FROZEN_MS && hasGame()) setSessionsBack(byMonotonic - byDevice);
  if (gap > FROZEN_MS) {
    noteAway(before.device);
    if (hasGame()) noteLeave(before.server, before.latest);
  } else if (platform.visible() && !(screen.fightsRest && fight.currentFight)) notePlayed(gap);
  return gap;
}
