import { recalcProductionSpeed } from "../bonuses/multipliers";
import { session } from "../cloud/session";
import { deviceNow, monotonicNow } from "../core/clock";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { screen } from "../core/screen";
import { after, cancel } from "../core/timers";
import { withOwedActivity } from "./activity";
import { noteReturn, watchLeaves } from "./away";
import { _persistThenClearAnchor } from "./confirm";
import { _flushPendingOfflineModal, parkReport } from "./deliver";
import { watchGains } from "./differences";
import { awayEvents } from "./events";
import { watchExtras } from "./extras";
import { simulators, wholeOrNot } from "./grant";
import { coverPage, GLIMPSE_MS, guardOverlay, hideOverlay, overlayShownAt } from "./overlay";
import { forgetOwedActivity, forgetOwedTime, notePaid, oweTime } from "./owed";
import { newOfflineResults, type OfflineResults } from "./results";

/** Time for the page to draw the overlay before the simulation holds it up. */
const DRAWING_MS = 50;
const COVERED_FROM_MS = 30_000;
const ABANDON_MS = 30_000;

/**
 * Grants a span of time away, up to a server time, to what the player was doing then, and hands out the report. Who
 * leaves again meanwhile is owed more than that by now: `again` begins anew.
 */
export function _runBgProcessingWithOverlay(anchor: number, timeAway: number, end: number, again: () => void): void {
  const left = watchLeaves();
  const uid = session.currentUser?.uid;
  const hasLeft = (): boolean => left() || session.currentUser?.uid !== uid;
  if (timeAway > COVERED_FROM_MS) coverPage(ABANDON_MS);
  const reportFrom = (overlayShownAt() ?? monotonicNow()) + GLIMPSE_MS;
  noteReturn("granting");
  const step = after(DRAWING_MS, () => {
    if (hasLeft()) {
      oweTime();
      endRun();
      again();
      return;
    }
    screen.fightsRest = false;
    const extras = watchExtras();
    const results = extras(grant(anchor, timeAway, end));
    // The game may end before the player sees it.
    parkReport(results);
    guardOverlay(ABANDON_MS, hideOverlay);
    after(Math.max(0, reportFrom - monotonicNow()), () => {
      endRun();
      _flushPendingOfflineModal();
      awayEvents.returned.emit();
      if (hasLeft()) again();
    });
  });
  guardOverlay(ABANDON_MS, () => {
    console.warn("[BG] safety timer fired - grant abandoned, re-arming the anchor");
    cancel(step);
    oweTime();
    endRun();
  });
}

function endRun(): void {
  hideOverlay();
  noteReturn(null);
}

/** The yield and the note that it was paid come together in one save, or neither does. */
function grant(anchor: number, timeAway: number, end: number): OfflineResults {
  try {
    const results = wholeOrNot(() => {
      notePaid(anchor, end);
      return withOwedActivity(() => work(timeAway));
    });
    settle(anchor);
    return results;
  } catch (error) {
    console.error("[BG] processBackgroundTime error:", error);
    oweTime();
    saveGame();
    return newOfflineResults(timeAway);
  }
}

/** The sessions are those of the activity, so they tell what it has yielded. */
function work(timeAway: number): OfflineResults {
  const gains = watchGains();
  const results = gains(timeAway, simulators.processBackgroundTime(timeAway));
  const { skillSession } = game;
  // One that was begun to work off the span counts it, too.
  if (skillSession.startTime !== null)
    skillSession.startTime = Math.min(skillSession.startTime, deviceNow() - timeAway);
  return results;
}

function settle(anchor: number): void {
  forgetOwedActivity();
  recalcProductionSpeed();
  saveGame();
  const uid = session.currentUser?.uid;
  if (uid) void _persistThenClearAnchor(uid, anchor, "BG");
  else forgetOwedTime();
}
