import { activity, stopActivity } from "../core/activity";
import { events } from "../core/events";

export const attemptRuns = (): boolean => activity.current?.kind === "attempt";

/** Asks before an attempt at a weekly boss ends early; the damage dealt counts all the same. */
export function wbConfirmEndAttempt(): void {
  if (attemptRuns()) events.endingAttempt.emit(null);
}

/** Called before anything else starts: true when an attempt runs, and the player is asked first. `retry` does it then. */
export function wbGuardAttempt(retry: () => void): boolean {
  if (!attemptRuns()) return false;
  try {
    events.endingAttempt.emit(retry);
    return true;
  } catch {
    // Nobody can be asked: what the player has just chosen goes first.
    stopActivity();
    return false;
  }
}
