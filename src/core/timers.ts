import { platform } from "../platform/platform";

/** Runs once after a delay. */
export const after = (ms: number, run: () => void): number => platform.timers.after(ms, run);

/** Ends after a while. */
export const pause = (ms: number): Promise<void> => new Promise((done) => void after(ms, done));

/** Runs again and again until it is cancelled. */
export const every = (ms: number, run: () => void): number => platform.timers.every(ms, run);

export function cancel(id: number | null): void {
  if (id !== null) platform.timers.cancel(id);
}

/** A delay that does not end while the page is hidden, and that can't be cancelled. */
export function _safeTimeout(run: () => void, ms: number): void {
  after(ms, () => platform.timers.frame(run));
}

/** Runs once the page has been painted; while it is hidden, that waits. */
export const oncePainted = (run: () => void): void => platform.timers.frame(() => after(0, run));

/** What is later than this is no answer any more. */
const STALE_MS = 500;

/** A browser may draw nothing for hours of a window that is covered, and yet call it visible. */
const MOST_WAITING = 200;

const shows: (() => void)[] = [];

/** Shows them together, for every beginning costs the browser frames. One that fails keeps no other back. */
function showAll([first, ...others]: readonly (() => void)[]): void {
  try {
    first?.();
  } finally {
    if (others.length > 0) showAll(others);
  }
}

/**
 * Shows or sounds what something looks like once the page has said that it happened. Layout is then known and free to
 * read, and no tick gets longer by it. Nobody needs it while the page is hidden.
 */
export function afterPaint(run: () => void): void {
  if (!platform.visible() || shows.length >= MOST_WAITING) return;
  const until = platform.clock.monotonicNow() + STALE_MS;
  if (shows.length === 0) oncePainted(() => showAll(shows.splice(0)));
  shows.push(() => {
    if (platform.clock.monotonicNow() < until) run();
  });
}
