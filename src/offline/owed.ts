import { session } from "../cloud/session";
import { type Activity, activity } from "../core/activity";
import { latestNow, MINUTE_MS, serverClock, serverNow } from "../core/clock";
import { type Game, game, hasGame } from "../core/game";
import { newSessionLoot, newSkillSession } from "../core/session-loot";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";
import { beginEpoch } from "./away";

/*
 * What the player is owed, and for what work. It can be read from the record and from the leave anchor, where the server
 * notes when the player was here last: the player left at `leftAtServerEst`, and that leave is owed while nothing was
 * granted after it. The game may go on meanwhile, without a connection for instance: `playedSinceGrant` tells how much of
 * the time since then was no time away. Only the functions here change these fields, and `owed`.
 */

/** The activity that owed time is granted against, whatever the player does meanwhile. */
export interface OwedActivity
  extends Pick<
    Game,
    "fightTarget" | "autoFight" | "lastAction" | "lastActivity" | "zone" | "skillSession" | "sessionLoot"
  > {
  /** An attempt at a weekly boss earns its time by itself, and counts as nothing here. */
  running: Activity | null;
}

const state = {
  /** Time away is owed, or its grant is not yet confirmed in the cloud: until then nobody may move the anchor. */
  _offlineAnchorPending: false,
  _owedActSnap: null as OwedActivity | null,
};

/** What the page knows of it; never saved. */
export const owed: Readonly<typeof state> = state;

/** Time away is owed, or nobody knows yet whether it is. */
export function oweTime(): void {
  state._offlineAnchorPending = true;
}

/** Nothing is owed. */
export function forgetOwedTime(): void {
  state._offlineAnchorPending = false;
  state._owedActSnap = null;
}

/** The owed time was granted to its activity. The cloud may still have to confirm that. */
export function forgetOwedActivity(): void {
  state._owedActSnap = null;
}

/** Another account or another game comes next: nothing of this one's time away is paid any more. */
export function forgetTimeAway(): void {
  forgetOwedTime();
  beginEpoch();
}

/** A return still has to grant what is owed. Otherwise only the cloud has to confirm it. */
export const awaitsGrant = (): boolean => state._offlineAnchorPending && state._owedActSnap !== null;

// ---- the anchor in the cloud

export const anchorPath = (uid: string): string => `players/${uid}/backgroundTime`;

/** Moves the leave anchor to now, by the server's clock. */
export const stampAnchor = (uid: string): Promise<void> => platform.cloud.set(anchorPath(uid), SERVER_TIME);

// ---- since when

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

/** Milliseconds played since the owed leave. Those before the last grant, wherever it was made, are settled with it. */
const playedWhileOwed = (): number => {
  const { grant, ms = 0 } = game.playedSinceGrant ?? {};
  return grant === grantedEnd() ? Math.max(0, ms) : 0;
};

/**
 * Milliseconds since a leave that another copy of the game is owed, of which this record knows that they were no time
 * away: the play since the last return, and an absence before it that was too short to be paid.
 */
export function hereSince(left: number): number {
  const back = grantedEnd();
  const from = back - left > SHORT_MS ? back : left;
  if (owedLeave()) return Math.max(0, owedLeave() - from) + playedWhileOwed();
  // A game without any return has only just begun on this device.
  return back && serverNow() - from;
}

/** Whether the time from this anchor on was granted already, up to the end of the last grant. */
export const isPaid = (anchor: number): boolean => anchor <= grantedEnd();

/**
 * Milliseconds of time away from one server time to another: what was played in between is none, and neither is what was
 * paid while the server was asked for the time. A player can sign in by hand while the game still starts.
 */
export const awayBetween = (from: number, to: number): number =>
  Math.max(0, to - Math.max(from, grantedEnd()) - playedWhileOwed());

/** The server notes a leave up to this much after the device, and its note is the better one. Later ones were held up. */
const SAME_LEAVE_MS = MINUTE_MS;

/**
 * Server time since which time is owed, by the record and this anchor; null when everything is paid. The record learns of a
 * leave that only the anchor tells, whatever becomes of this return.
 */
export function learnOwedSince(anchor: number | null): number | null {
  const end = grantedEnd();
  if (anchor !== null && anchor > end && !owedLeave()) {
    game.leftAtServerEst = anchor;
    game.leftDoing = (state._owedActSnap ?? game).lastActivity;
  }
  const left = owedLeave();
  if (!left) return null;
  return anchor !== null && anchor >= left && anchor - left <= SAME_LEAVE_MS ? anchor : left;
}

// ---- the player leaves

/** An absence of up to this long doesn't decide what all of the owed time is paid for. */
const SHORT_MS = MINUTE_MS;

/**
 * The player has left at this server time; 0 when nobody knows it. Who left before and is still owed that time keeps the
 * earlier leave: all of it is worked off as a whole, for what was done before the first absence that wasn't short. For
 * that, `latest` is the time by the clock that has gone further.
 */
export function noteLeave(at: number, latest = at): void {
  if (owedLeave()) {
    if (game.leftDoing && latest - owedLeave() - playedWhileOwed() >= SHORT_MS) return;
  } else if (at) {
    game.leftAtServerEst = Math.max(at, grantedEnd());
    delete game.playedSinceGrant;
  }
  game.leftDoing = game.lastActivity;
  if (state._owedActSnap) state._owedActSnap = activityNow();
}

/** Notes in the record that the player leaves now, for an anchor that reaches the server late or never. */
export function _stampLeaveEstimate(): void {
  // Not by the device's clock: somebody may have turned it.
  if (hasGame()) noteLeave(serverClock.confirmed ? Math.max(serverNow(), game.lastServerMs || 0) : 0, latestNow());
}

/** A game that ended without a leave was left when it last saved. Call before this run saves for the first time. */
export function noteSilentEnd(): void {
  const { liveSavedAt = 0 } = game;
  // Without the server's time it only tells for what work an earlier leave is owed.
  if (!liveSavedAt || liveSavedAt > owedLeave())
    noteLeave(liveSavedAt, Math.max(liveSavedAt, game.lastSave + serverClock.offset));
}

// ---- the player plays, or is paid

/**
 * Play that goes on while time away is owed is not paid as time away. Nor is any without an account: it moves no anchor,
 * and a sign-in may pay from the last one on.
 */
export function notePlayed(ms: number): void {
  if (hasGame() && (owedLeave() || state._offlineAnchorPending || !session.currentUser))
    game.playedSinceGrant = { grant: grantedEnd(), ms: playedWhileOwed() + ms };
}

/** At least so much of the time since the owed leave was no time away. */
export function noteHere(ms: number): void {
  if (owedLeave()) game.playedSinceGrant = { grant: grantedEnd(), ms: Math.max(playedWhileOwed(), ms) };
}

/** Notes what a grant has paid. Belongs into one run with the yield, and before the save of it. */
export function notePaid(anchor: number | null, end: number): void {
  if (anchor !== null) game.lastProcessedBgTime = anchor;
  game.lastGrantedEnd = Math.max(grantedEnd(), end);
  delete game.playedSinceGrant;
  // The player has gone again while the cloud was asked: the next time away begins where this one ends.
  if (!platform.visible()) Object.assign(game, { leftAtServerEst: game.lastGrantedEnd, leftDoing: game.lastActivity });
}

// ---- for what work

/** What the player is doing. */
export function activityNow(): OwedActivity {
  const { fightTarget, autoFight, lastAction, lastActivity, zone, skillSession, sessionLoot } = game;
  const recorded = { fightTarget, autoFight, lastAction, lastActivity, zone, skillSession, sessionLoot };
  return { ...recorded, running: activity.current?.kind === "attempt" ? null : activity.current };
}

/** Keeps what the player was doing as what the owed time belongs to, unless that is known already. */
export function keepOwedActivity(): void {
  state._owedActSnap ??= { ...activityNow(), ...doneBefore() };
}

/** What the record knows of the owed leave, if the player has begun something else since. */
function doneBefore(): Partial<OwedActivity> {
  const { leftDoing, lastActivity } = game;
  if (!owedLeave() || !leftDoing || JSON.stringify(leftDoing) === JSON.stringify(lastActivity)) return {};
  return {
    lastActivity: leftDoing,
    fightTarget: null,
    lastAction: null,
    running: null,
    skillSession: newSkillSession(),
    sessionLoot: newSessionLoot(),
  };
}
