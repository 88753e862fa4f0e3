import { serverClock, serverNow } from "../core/clock";
import type { FightRecord } from "../core/fight";
import { type Game, game, hasGame } from "../core/game";
import type { RunningAction } from "../core/run";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";

/*
 * What saving, signing in and the time away know of each other. Time away is owed from the leave anchor in the cloud
 * until its grant is saved there; while it is owed, nobody may move the anchor.
 */

/** The activity that owed time is granted against, whatever the player does meanwhile. */
export interface OwedActivity extends Pick<Game, "fightTarget" | "autoFight" | "lastAction" | "lastActivity" | "zone"> {
  currentAction: RunningAction | null;
  currentFight: FightRecord | null;
}

/** Who left when, what is owed and what is being granted; never saved. What was granted stands in the record. */
export const away = {
  // who left when
  /** A leave was seen since the last return. */
  _sawRealLeave: false,
  /** The page was hidden since the last return. */
  _wasHidden: false,
  /** Device time of the last leave. */
  _hiddenAt: 0,
  /** One more at every leave: what was sent before it settles nothing after it. */
  _leaveEpoch: 0,
  /** Device time of the last second of life. A gap means that the device froze the page. */
  _lastHeartbeat: 0,
  /** Server time at which live play last went on; time away never reaches past it. */
  _liveEpochStartServer: 0,

  // what is owed
  /** Time away is owed, or its grant is not yet confirmed in the cloud. */
  _offlineAnchorPending: false,
  _owedActSnap: null as OwedActivity | null,
  /** Failed tries of the return in a row. */
  _fgReadRetries: 0,

  // what is being granted
  /** The return from a leave is reading or writing the anchors, or its report isn't out yet. */
  _fgReturnPipeline: false,
  /** A span is being simulated. */
  _bgCalcActive: false,
  /** What is simulated is not what runs now: the player has switched since the leave. */
  _bgSimSwapped: false,
  /** The anchor that the last grant of this run paid. */
  _lastProcessedBgTime: null as number | null,
  /** Server time at which the span of the running grant ends. */
  _grantWindowEnd: null as number | null,
};

/** What the room of the time away does when it is told to; `main.ts` fills it in. */
export const timeAway = {
  /** Covers the page while an account's progress is fetched and counted. */
  showOverlay: (_safetyMs: number): void => {},
  hideOverlay: (): void => {},
  /**
   * Grants what the account is owed after a sign-in, and takes the overlay away. `wasOwed` tells that time was owed
   * before the sign-in began. A failure is its own business.
   */
  grantAtSignIn: async (_uid: string, _wasOwed: boolean): Promise<void> => forgetOwedTime(),
  /** Tries once more to grant what is owed. */
  retryReturn: (): void => {},
};

/** Nothing is owed. */
export function forgetOwedTime(): void {
  away._offlineAnchorPending = false;
  away._owedActSnap = null;
}

/** Another account may play next: what is known of this one's time away goes. */
export function forgetTimeAway(): void {
  forgetOwedTime();
  away._fgReadRetries = 0;
  away._lastProcessedBgTime = null;
}

/** Keeps the record's activity as the one that the owed time belongs to, unless one is kept already. */
export function keepOwedActivity(running: Pick<OwedActivity, "currentAction" | "currentFight">): void {
  const { fightTarget, autoFight, lastAction, lastActivity, zone } = game;
  away._owedActSnap ??= { fightTarget, autoFight, lastAction, lastActivity, zone, ...running };
}

/** Where the server notes when the player was here last. */
export const anchorPath = (uid: string): string => `players/${uid}/backgroundTime`;

/** Moves the leave anchor to now, by the server's clock. */
export const stampAnchor = (uid: string): Promise<void> => platform.cloud.set(anchorPath(uid), SERVER_TIME);

// ---- what the record knows

/*
 * What is owed can be read from the record and the leave anchor alone. The player left at `leftAtServerEst`, and that
 * leave is owed while nothing was granted after it. Meanwhile the game may go on, without a connection for instance:
 * `playedWhileOwed` tells how much of the time since then was no time away.
 */

/** Server time up to which time away has been granted; 0 before the first grant. */
export const grantedEnd = (): number => {
  const { lastGrantedEnd: end } = game;
  return typeof end === "number" && end > 0 ? end : 0;
};

/** Server time of the leave that is owed; 0 when the record knows of none. */
export const owedLeave = (): number => {
  const left = game.leftAtServerEst ?? 0;
  return left >= grantedEnd() ? left : 0;
};

export function noteLeft(at: number): void {
  game.leftAtServerEst = at;
  game.playedWhileOwed = 0;
}

/** Notes in the record when the player left, for an anchor that reaches the server late or never. */
export function _stampLeaveEstimate(): void {
  // What is still owed keeps its earlier leave.
  if (!hasGame() || !serverClock.confirmed || owedLeave()) return;
  // Not by the device's clock: somebody may have turned it.
  noteLeft(Math.max(serverNow(), game.lastServerMs || 0, grantedEnd()));
}
