import { type Activity, activity } from "../core/activity";
import { deviceNow, latestNow, serverClock, serverNow } from "../core/clock";
import { type Game, game, hasGame } from "../core/game";
import { newSessionLoot, newSkillSession } from "../core/session-loot";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";

/*
 * The one place that knows who left when, what is owed and what is being granted. Everybody reads `away`; only the
 * functions here change it, and the same fields of the record.
 *
 * Time away is owed from the leave anchor in the cloud until its grant is saved there; while it is owed, nobody may move
 * the anchor.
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
  // who left when
  /** A leave was seen since the last return. */
  _sawRealLeave: false,
  /** Device time at which the page was hidden; null while it isn't, or once the return was noticed. */
  _hiddenAt: null as number | null,
  /** One more at every leave, and with every other game: what was sent before it settles nothing after it. */
  _leaveEpoch: 0,

  // what is owed
  /** Time away is owed, or its grant is not yet confirmed in the cloud. */
  _offlineAnchorPending: false,
  _owedActSnap: null as OwedActivity | null,
  /** How far a return has come: it asks the cloud, it works the time off and tells of it, or there is none. */
  returnStage: null as "asking" | "granting" | null,
};

/** Never saved. What was granted stands in the record. */
export const away: Readonly<typeof state> = state;

/** A return is being worked out. */
export const returning = (): boolean => state.returnStage !== null;

// ---- leaving

export function noteHidden(): void {
  state._hiddenAt = deviceNow();
  state._leaveEpoch++;
}

/** Gives the milliseconds for which the page was hidden, once for each time; 0 when it wasn't. */
export function noteShown(): number {
  const gone = state._hiddenAt === null ? 0 : deviceNow() - state._hiddenAt;
  state._hiddenAt = null;
  return gone;
}

/** Whether a leave has been seen that no return has answered. */
export function noteLeave(seen: boolean): void {
  state._sawRealLeave = seen;
}

// ---- owing

/** Time away is owed, or nobody knows yet whether it is: the anchor must stay. */
export function oweTime(): void {
  state._offlineAnchorPending = true;
}

/** What the player is doing. */
export function activityNow(): OwedActivity {
  const { fightTarget, autoFight, lastAction, lastActivity, zone, skillSession, sessionLoot } = game;
  const recorded = { fightTarget, autoFight, lastAction, lastActivity, zone, skillSession, sessionLoot };
  return { ...recorded, running: activity.current?.kind === "attempt" ? null : activity.current };
}

/** Keeps what the player was doing as what the owed time belongs to, unless that is known already. */
export function keepOwedActivity(from: "now" | "record"): void {
  const idle = from === "record" && { running: null };
  state._owedActSnap ??= { ...activityNow(), ...idle, ...doneBefore() };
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

/** A return still has to grant what is owed. Otherwise only the cloud has to confirm it. */
export const awaitsGrant = (): boolean => state._offlineAnchorPending && state._owedActSnap !== null;

/** The owed time was granted to its activity. The cloud may still have to confirm that. */
export function forgetOwedActivity(): void {
  state._owedActSnap = null;
}

/** Nothing is owed. */
export function forgetOwedTime(): void {
  state._offlineAnchorPending = false;
  state._owedActSnap = null;
}

/** Another account or another game comes next: what is known of this one's time away goes, and nothing of it is paid. */
export function forgetTimeAway(): void {
  forgetOwedTime();
  state._leaveEpoch++;
}

// ---- granting

export function noteReturn(stage: typeof state.returnStage): void {
  state.returnStage = stage;
}

// ---- the anchor in the cloud

/** Where the server notes when the player was here last. */
export const anchorPath = (uid: string): string => `players/${uid}/backgroundTime`;

/** Moves the leave anchor to now, by the server's clock. */
export const stampAnchor = (uid: string): Promise<void> => platform.cloud.set(anchorPath(uid), SERVER_TIME);

// ---- what the record knows

/*
 * What is owed can be read from the record and the leave anchor alone. The player left at `leftAtServerEst`, and that
 * leave is owed while nothing was granted after it. Meanwhile the game may go on, without a connection for instance:
 * `playedSinceGrant` tells how much of the time since then was no time away.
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
  game.leftDoing = game.lastActivity;
  delete game.playedSinceGrant;
}

/** What only the server knew of a leave, the record knows from now on, whatever becomes of this return. */
export function learnLeave(at: number): void {
  game.leftAtServerEst = at;
  game.leftDoing = (state._owedActSnap ?? game).lastActivity;
}

const SHORT_MS = 60_000;

/**
 * The player has left again, at this server time. The owed time is worked off as a whole, and neither a glance away nor
 * an absence before anything was begun may decide what all of it is paid for.
 */
export function noteLeftAgain(at: number): void {
  if (owedLeave() && game.leftDoing && at - owedLeave() - playedWhileOwed() >= SHORT_MS) return;
  game.leftDoing = game.lastActivity;
  if (state._owedActSnap) state._owedActSnap = activityNow();
}

/** Notes in the record when the player left, for an anchor that reaches the server late or never. */
export function _stampLeaveEstimate(): void {
  if (!hasGame()) return;
  noteLeftAgain(latestNow());
  // What is still owed keeps its earlier leave.
  if (!serverClock.confirmed || owedLeave()) return;
  // Not by the device's clock: somebody may have turned it.
  noteLeft(Math.max(serverNow(), game.lastServerMs || 0, grantedEnd()));
}

/** Milliseconds played since the owed leave. Those before the last grant, wherever it was made, are settled with it. */
export const playedWhileOwed = (): number => {
  const { grant, ms = 0 } = game.playedSinceGrant ?? {};
  return grant === grantedEnd() ? Math.max(0, ms) : 0;
};

/** Play that goes on while time away is owed is not paid as time away. */
export function notePlayed(ms: number): void {
  if (hasGame() && (owedLeave() || state._offlineAnchorPending))
    game.playedSinceGrant = { grant: grantedEnd(), ms: playedWhileOwed() + ms };
}

/** Notes what a grant has paid. Belongs into one run with the yield, and before the save of it. */
export function notePaid(anchor: number | null, end: number): void {
  if (anchor !== null) game.lastProcessedBgTime = anchor;
  game.lastGrantedEnd = Math.max(grantedEnd(), end);
  delete game.playedSinceGrant;
  // The player has gone again while the cloud was asked: the next time away begins where this one ends.
  if (!platform.visible()) noteLeft(game.lastGrantedEnd);
}
