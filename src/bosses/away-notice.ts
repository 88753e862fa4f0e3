import { serverNow } from "../core/clock";
import { events } from "../core/events";
import { saveGame } from "../core/save";
import { refreshTab } from "../core/screen";
import { platform } from "../platform/platform";
import { attemptRuns } from "../world/end-attempt";
import { swbState } from "./skill-boss";
import { wbState } from "./world-boss";

/** What the time away is busy with; `offline/connect.ts` fills it in. */
export const grants = {
  /** A return is being worked out. */
  returning: (): boolean => false,
  /** Time is still owed, or a report of it waits or is open: that one tells of the attempts too. */
  reporting: (): boolean => false,
};

/** Tells of attempts that ended while the player was away, unless a report on the time away does. */
export function _wbAwayNotice(): void {
  const records = [wbState(), swbState()];
  const due = records.some(({ awayDmg, awayCache, aTicks }) => (awayDmg || awayCache) && !aTicks);
  if (!due || !platform.visible() || attemptRuns() || grants.returning() || grants.reporting()) return;
  const ms = Math.max(...records.map(({ leftAt }) => (leftAt ? serverNow() - leftAt : 0)));
  for (const record of records) record.leftAt = 0;
  events.attemptsEndedAway.emit(ms);
  saveGame();
  refreshTab("worldboss");
  refreshTab("skillboss");
}
