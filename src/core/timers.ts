import { platform } from "../platform/platform";

/** Handles of the timers that a new fight cancels: those that the game has made since start-up was over. */
const strays = new Set<number>();
let startupOver = false;

function track(id: number): number {
  if (startupOver) strays.add(id);
  return id;
}

/** Runs once after a delay. A fight that starts meanwhile cancels it; see `keepAfter` and `_safeTimeout`. */
export function after(ms: number, run: () => void): number {
  const id = platform.timers.after(ms, () => {
    strays.delete(id);
    run();
  });
  return track(id);
}

/** Runs at an interval. Once the game runs, the next fight cancels it. */
export const every = (ms: number, run: () => void): number => track(platform.timers.every(ms, run));

/** Runs once after a delay, whatever starts meanwhile: time-outs and retries of cloud calls, late saves. */
export const keepAfter = (ms: number, run: () => void): number => platform.timers.after(ms, run);

export function cancel(id: number | null): void {
  if (id === null) return;
  strays.delete(id);
  platform.timers.cancel(id);
}

/**
 * From now on new timers belong to the running activity; the ones made so far last as long as the page. A start that
 * was given up and came to its end after all calls it twice.
 */
export function endStartupTimers(): void {
  startupOver = true;
  strays.clear();
}

/** Cancels what an earlier activity left behind: its ticks, a delayed kill or respawn, toasts' timers. */
export function _sweepStrayIntervals(): void {
  for (const id of strays) cancel(id);
}

/** A delay that does not end while the page is hidden, and that no sweep cancels. */
export function _safeTimeout(run: () => void, ms: number): void {
  const due = platform.clock.deviceNow() + ms;
  const frame = () => {
    if (platform.clock.deviceNow() >= due) run();
    else platform.timers.frame(frame);
  };
  platform.timers.frame(frame);
}
