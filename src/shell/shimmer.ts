import { monotonicNow } from "../core/clock";

const FIRST_TIER = 8;
const LAST_TIER = 21;
const _ANIM_SYNC_SEL = Array.from(
  { length: LAST_TIER - FIRST_TIER + 1 },
  (_, i) => `.rarity-text-${FIRST_TIER + i}`,
).join();
/** An animation older than this is in phase already. */
const JUST_STARTED_MS = 150;

let _animT0: number | null = null;

/** Brings the shimmer of names just drawn into step with those already on the screen. */
export function syncShimmerAnimations(): void {
  const names = document.querySelectorAll<HTMLElement>(_ANIM_SYNC_SEL);
  if (!names.length) return;
  _animT0 ??= Number(document.timeline.currentTime ?? monotonicNow());
  for (const name of names) {
    for (const animation of name.getAnimations()) {
      const age = Number(animation.currentTime ?? 0);
      if (animation.startTime !== _animT0 && age <= JUST_STARTED_MS) animation.startTime = _animT0;
    }
  }
}
