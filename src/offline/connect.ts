/*
 * Joins time away to the rest of the game, through signals and through guard objects that are
 * filled in here. Connecting only registers functions. What they answer is read at each call from
 * the owed anchor, the leave and the stored report, so it follows the current state.
 */
import { grants } from "../bosses/away-notice";
import { _wbKickAfterReturn, takeAwaySpoils } from "../bosses/return";
import { session } from "../cloud/session";
import { hollowGuard } from "../combat/hollow";
import { events } from "../core/events";
import { PENDING_REPORT_KEY } from "../core/save";
import { storedText } from "../core/storage";
import { away, returning } from "./away";
import { reportDeath, reportWindow } from "./deliver";
import { awayEvents } from "./events";
import { _foodNotifOnLeave, _foodNotifOnReturn, planAhead } from "./notifications";
import { owed } from "./owed";
import { newOfflineResults } from "./results";
import { retryReturn } from "./return";

export function connect(): void {
  events.left.on(_foodNotifOnLeave);
  events.cameBack.on(_foodNotifOnReturn);
  events.plansChanged.on(planAhead);

  events.playerDied.on(reportDeath);
  // Emits directly, past the check for worth and the parking in `_deliverOfflineModal`. The spoils
  // are spread after the empty results, so their values win.
  events.attemptsEndedAway.on((ms) =>
    awayEvents.granted.emit({ ...newOfflineResults(ms), ...takeAwaySpoils(), _synthetic: true }),
  );
  awayEvents.returned.on(_wbKickAfterReturn);

  Object.assign(grants, {
    returning,
    // True from a pending grant, through its stored report, until the window closes.
    reporting: () => owed._offlineAnchorPending || storedText(PENDING_REPORT_KEY) !== null || reportWindow.isOpen(),
  } satisfies typeof grants);
  Object.assign(hollowGuard, {
    // Without an account no grant follows a leave.
    timeIsOwed: () => (session.isSignedIn && away.leftAt !== null) || owed._offlineAnchorPending || returning(),
    // Once it has begun, a grant that fails tries again by itself.
    grantTime: () => {
      if (!owed._offlineAnchorPending) retryReturn();
    },
  } satisfies typeof hollowGuard);
}
