import { html, type Markup, NOTHING } from "../core/markup";
import { drawNow, refreshTab } from "../core/screen";
import { show } from "../core/show";
import { flipOpen } from "./open-sections";

/* What unfolds under a tap on the items tab, smoothly. A closed box is empty. */

const MOVES_MS = 200;
/** To move hundreds of rows takes too long. */
const TALLEST_PX = 1200;

/** Opens or closes a box before the player's eyes. What is in it stays until nobody sees it. */
export function unfold(box: HTMLElement, open: boolean): void {
  for (const animation of box.getAnimations()) animation.cancel();
  const end = (): void => {
    if (!open) show(box, NOTHING);
  };
  const full = box.offsetHeight;
  if (full > TALLEST_PX) {
    end();
    return;
  }
  const closed = { height: "0px", opacity: 0, overflow: "hidden" };
  const opened = { height: `${full}px`, opacity: 1, overflow: "hidden" };
  const way = open ? [closed, opened] : [opened, closed];
  box.animate(way, { duration: MOVES_MS, easing: "cubic-bezier(0.4, 0, 0.2, 1)" }).onfinish = end;
}

type Head = (open: boolean) => Markup;

/** The headings as they were drawn last: one is drawn again without all that stands below it. */
const heads = new Map<string, Head>();

export function foldHead(key: string, open: boolean, head: Head): Markup {
  heads.set(key, head);
  return html`<div class="fold-head" id="head-${key}">${head(open)}</div>`;
}

/** Opens or closes a section or a group. */
function toggle(key: string, openAtFirst: boolean): void {
  const open = flipOpen(key, openAtFirst);
  const [head, box] = [`head-${key}`, `inv-${key}`].map((id) => document.getElementById(id));
  if (!head || !box) return;
  if (open) {
    refreshTab("items");
    drawNow();
  } else {
    const title = head.firstElementChild;
    // The title of a long list sticks to the top of the screen; it stays there when the list goes.
    if (title && box.getBoundingClientRect().top < title.getBoundingClientRect().top)
      box.parentElement?.scrollIntoView();
    show(head, heads.get(key)?.(open) ?? NOTHING);
  }
  unfold(box, open);
}

export const toggleInvSection = (key: string): void => toggle(key, false);
export const _ecToggle = (key: string, openAtFirst: boolean): void => toggle(key, openAtFirst);
