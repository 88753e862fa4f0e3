import { platform } from "../platform/platform";
import { type ActivityKind, events } from "./events";
import type { Fight } from "./fight";
import type { Work } from "./run";
import { after, cancel, every } from "./timers";
import { hasTurn } from "./turn";

/** What everything has that the player does. */
export interface Doing {
  kind: ActivityKind;
  /** Ends it without asking and without a summary. */
  stop(): void;
}

/** An attempt at a gathering boss. The one at the world boss is a fight. */
interface Hunt extends Doing {
  kind: "attempt";
  /** The boss's id. */
  boss: string;
}

/** All that is known of what runs and isn't saved. What begins next takes its place as a whole. */
export type Activity = Work | Fight | Hunt;

const state = {
  current: null as Activity | null,
  /** What it waits for; it never waits for two things. */
  timer: null as number | null,
};

/** The one thing that runs, if any. Only the functions here replace it; `run` and `fight` read from it. */
export const activity: Readonly<Pick<typeof state, "current">> = state;

/** Ends whatever runs. */
export function stopActivity(): void {
  const running = state.current;
  running?.stop();
  if (state.current === running) endActivity();
}

/** Ends what runs, and puts this in its place. */
export function beginActivity(next: Activity): void {
  stopActivity();
  state.current = next;
  events.activityTaken.emit(next.kind);
}

/** Called by what runs when it has ended. */
export function endActivity(): void {
  holdActivity();
  state.current = null;
}

// ---- what goes on by itself

/** Nothing of what runs goes on until it is told to. */
export function holdActivity(): void {
  cancel(state.timer);
  state.timer = null;
}

/** What runs waits, and goes on with this. */
export function goOnAfter(ms: number, run: () => void): void {
  holdActivity();
  state.timer = after(ms, run);
}

/**
 * What runs goes on with this again and again. It rests while the page is hidden: that is time away, and paid as such. It
 * rests as well while the game goes on in another page.
 */
export function goOnEvery(ms: number, run: () => void): void {
  holdActivity();
  state.timer = every(ms, () => {
    if (platform.visible() && hasTurn()) run();
  });
}

// ---- what only seems to run

/** Lets some work see this as what runs. Whatever becomes of it there, what really runs isn't touched. */
export function asIfRunning<T>(other: Activity | null, work: () => T): T {
  const real = { ...state };
  Object.assign(state, { current: other && { ...other }, timer: null });
  try {
    return work();
  } finally {
    Object.assign(state, real);
  }
}
