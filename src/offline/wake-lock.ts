import { events } from "../core/events";
import { game, hasGame } from "../core/game";
import { platform } from "../platform/platform";

/** How to let go of the screen that is kept on; null while it isn't. */
let release: (() => Promise<void>) | null = null;
let work: Promise<void> = Promise.resolve();

const wanted = (): boolean => hasGame() && game.keepScreenOn === true && platform.visible();

/** Keeps the screen on, or no longer, as the setting and the page want it. Calls wait for each other. */
export function _applyWakeLock(): Promise<void> {
  work = work.then(apply).catch(() => {
    release = null;
  });
  return work;
}

/** From now on the setting counts. The phone lets go of a hidden page by itself. */
export function holdScreenOn(): void {
  platform.onVisibility(() => void _applyWakeLock());
  events.recordReplaced.on(_applyWakeLock);
  void _applyWakeLock();
}

async function apply(): Promise<void> {
  const { keepAwake } = platform.phone;
  if (!wanted() || !keepAwake) {
    const end = release;
    release = null;
    await end?.();
    return;
  }
  if (release) return;
  let ended = false;
  const end = await keepAwake(() => {
    ended = true;
    if (release === end) release = null;
  });
  if (!ended) release = end;
}
