import { html, type Markup, NOTHING } from "../core/markup";
import { drawNow, refreshTab } from "../core/screen";
import { show } from "../core/show";
import { foldedFinds } from "./filter";
import { flipOpen } from "./open-sections";

/* What unfolds under a tap on the items tab, smoothly. A closed box is empty. */

/** How long its height and its opacity take. */
const OPENS = { height: 220, opacity: 180, fade: 180 };
const CLOSES = { height: 200, opacity: 150, fade: 160 };
/** To move hundreds of rows takes too long, so a taller box only fades. */
const TALLEST_PX = 1200;

/** Opens or closes a box before the player's eyes. What is in it stays until nobody sees it. */
export function unfold(box: HTMLElement, open: boolean): void {
  for (const animation of box.getAnimations()) animation.cancel();
  const full = box.offsetHeight;
  const { height, opacity, fade } = open ? OPENS : CLOSES;
  const move = (from: Keyframe, to: Keyframe, duration: number): Animation =>
    box.animate(open ? [from, to] : [to, from], { duration, easing: "cubic-bezier(0.4, 0, 0.2, 1)", fill: "forwards" });
  const tall = full > TALLEST_PX;
  const moves = [move({ opacity: 0 }, { opacity: 1 }, tall ? fade : opacity)];
  if (!tall)
    moves.push(move({ height: "0px", overflow: "hidden" }, { height: `${full}px`, overflow: "hidden" }, height));
  const last = moves.at(-1) as Animation;
  last.onfinish = () => {
    if (!open) show(box, NOTHING);
    for (const animation of moves) animation.cancel();
  };
}

type Head = (open: boolean) => Markup;

/** The headings as they were drawn last: one is drawn again without all that stands below it. */
const heads = new Map<string, Head>();

export function foldHead(key: string, open: boolean, head: Head): Markup {
  heads.set(key, head);
  return html`<div class="fold-head" id="head-${key}">${head(open)}</div>`;
}

/** Shows a section or a group open or closed from now on. */
function turn(key: string, open: boolean): void {
  const [head, box] = [`head-${key}`, `inv-${key}`].map((id) => document.getElementById(id));
  if (!head || !box) return;
  if (open) {
    refreshTab("items");
    drawNow();
  } else show(head, heads.get(key)?.(open) ?? NOTHING);
  unfold(box, open);
}

export const toggleInvSection = (key: string): void => turn(key, flipOpen(key));
export const _ecToggle = (key: string, openAtFirst: boolean): void => turn(key, flipOpen(key, openAtFirst));

/** The same while the player searches; how the bag was folded before comes back after it. */
export function foldFound(key: string): void {
  const open = foldedFinds.delete(key);
  if (!open) foldedFinds.add(key);
  turn(key, open);
}
