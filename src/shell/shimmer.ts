import { monotonicNow } from "../core/clock";
import { RARITIES } from "../core/rarity";
import { FIRST_SHIMMERING_TIER } from "../core/tier-look";

const _ANIM_SYNC_SEL = RARITIES.slice(FIRST_SHIMMERING_TIER - 1)
  .map(({ tier }) => `.rarity-text-${tier}`)
  .join();
/** An animation older than this is in phase already. */
const JUST_STARTED_MS = 150;

let _animT0: number | null = null;

/** Brings the shimmer of names just drawn into step with those already on the screen. */
export function syncShimmerAnimations(): void {
  const names = document.querySelectorAll<HTMLElement>(_ANIM_SYNC_SEL);
  if (!names.length) return;
  _animT0 ??= Number(document.timeline.currentTime ?? monotonicNow());
  // All are read before the first is changed: the browser works out the styles anew for a read after a change.
  for (const animation of [...names].flatMap((name) => name.getAnimations())) {
    const age = Number(animation.currentTime ?? 0);
    if (animation.startTime !== _animT0 && age <= JUST_STARTED_MS) animation.startTime = _animT0;
  }
}
