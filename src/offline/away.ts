import { deviceNow } from "../core/clock";

/* Whether the player is here. Everybody reads `away`; only the functions here change it. What a leave owes: `owed.ts`. */

const state = {
  /** Device time of the last leave; null once a return has seen to it. */
  leftAt: null as number | null,
  /** How far a return has come: it asks the cloud, or it works the time off and tells of it. Null without one. */
  returnStage: null as "asking" | "granting" | null,
};

/** Never saved. */
export const away: Readonly<typeof state> = state;

/** The player may have left at this time of the device. */
export function noteAway(at: number): void {
  state.leftAt = at;
}

/** The page is hidden or ends. One leave may show in several ways, the later ones long after it. */
export function noteHidden(): void {
  state.leftAt ??= deviceNow();
  beginEpoch();
}

/** The player is here, and whatever the last leave owes is about to be found out. */
export function noteBack(): void {
  state.leftAt = null;
}

/** A return is being worked out. */
export const returning = (): boolean => state.returnStage !== null;

export function noteReturn(stage: typeof state.returnStage): void {
  state.returnStage = stage;
}

// ---- what was sent before a leave settles nothing after it

let _leaveEpoch = 0;

/** The player leaves, or another account or another game comes next. */
export function beginEpoch(): void {
  _leaveEpoch++;
}

/** Tells from now on whether the player has left since. */
export function watchLeaves(): () => boolean {
  const epoch = _leaveEpoch;
  return () => epoch !== _leaveEpoch;
}
