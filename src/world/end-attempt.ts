import { stopActivity } from "../core/activity";
import { events } from "../core/events";
import { fight } from "../core/fight";
import { attempt } from "./weekly-bosses";

export const attemptRuns = (): boolean => attempt._swbActive !== null || fight.currentFight?._worldBoss === true;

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
