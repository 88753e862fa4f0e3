import { monotonicNow } from "../core/clock";
import { RARITIES } from "../core/rarity";
import { FIRST_SHIMMERING_TIER } from "../core/tier-look";
import { cancel, every } from "../core/timers";
import { platform } from "../platform/platform";

/*
 * A browser paints a text whose colours move anew in every frame, and a bag full of high tiers would keep a phone busy for
 * that alone. So the style's animation stands still, and all names are moved on together, as often as the eye asks for.
 */

const _ANIM_SYNC_SEL = RARITIES.slice(FIRST_SHIMMERING_TIER - 1)
  .map(({ tier }) => `.rarity-text-${tier}`)
  .join();
const STEP_MS = 100;

const shimmering = new Set<Animation>();
let timer: number | null = null;

/** An animation ends with its name, and when the name takes another tier. To set its time then would bring it back. */
const isOver = ({ effect, playState }: Animation): boolean =>
  playState === "idle" || !(effect instanceof KeyframeEffect && effect.target?.isConnected);

function moveOn(): void {
  // All are read before the first is changed: the browser works out the styles anew for a read after a change.
  for (const animation of [...shimmering].filter(isOver)) shimmering.delete(animation);
  const time = monotonicNow();
  if (platform.visible()) for (const animation of shimmering) animation.currentTime = time;
  if (shimmering.size) timer ??= every(STEP_MS, moveOn);
  else {
    cancel(timer);
    timer = null;
  }
}

function join(names: Iterable<Element>): void {
  const before = shimmering.size;
  for (const name of names) for (const animation of name.getAnimations()) shimmering.add(animation);
  if (shimmering.size > before) moveOn();
}

/** Lets names that were just drawn shimmer in step with those already on the screen. */
export const syncShimmerAnimations = (): void => join(document.querySelectorAll(_ANIM_SYNC_SEL));

const begun: Element[] = [];

/** Notices and windows come without a drawing of the page; several names begin at once. */
export function shimmerWhereItBegins({ animationName, target }: AnimationEvent): void {
  if (animationName !== "rarity-shimmer" || !(target instanceof Element)) return;
  if (begun.push(target) === 1) platform.timers.frame(() => join(begun.splice(0)));
}
