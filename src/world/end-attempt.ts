import { stopActivity } from "../core/activity";
import { events } from "../core/events";
import { fight } from "../core/fight";
import { attempt } from "./weekly-bosses";

/** What the player wanted to do instead of going on with the attempt. */
let afterwards: (() => void) | null = null;

export const attemptRuns = (): boolean => attempt._swbActive !== null || fight.currentFight?._worldBoss === true;

/** The player agrees. */
export function endAttempt(): void {
  const next = afterwards;
  afterwards = null;
  stopActivity();
  next?.();
}

/** Asks before an attempt at a weekly boss ends early; the damage dealt counts all the same. */
export function wbConfirmEndAttempt(): void {
  afterwards = null;
  if (attemptRuns()) events.endingAttempt.emit();
}

/** Called before anything else starts: true when an attempt runs, and the player is asked first. `retry` does it then. */
export function wbGuardAttempt(retry: () => void): boolean {
  if (!attemptRuns()) return false;
  wbConfirmEndAttempt();
  afterwards = retry;
  return true;
}
