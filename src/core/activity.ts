import { type ActivityKind, events } from "./events";

/** What the player is doing: a skill action, a fight or an attempt at a weekly boss. */
export interface Activity {
  kind: ActivityKind;
  /** Ends it without asking and without a summary. */
  stop(): void;
}

/** The one running activity. */
export const activity = { current: null as Activity | null };

/** Ends whatever runs. */
export function stopActivity(): void {
  const running = activity.current;
  activity.current = null;
  running?.stop();
}

/** Makes this the running activity, after ending the one before it. */
export function beginActivity(next: Activity): void {
  if (activity.current !== next) stopActivity();
  activity.current = next;
  events.activityTaken.emit(next.kind);
}

/** Called by an activity that has ended by itself. */
export function endActivity(ended: Activity): void {
  if (activity.current === ended) activity.current = null;
}
