import { refreshTab } from "../core/screen";
import { flipOpen } from "./open-sections";

/* What unfolds under a tap on the items tab, smoothly and without drawing the tab again. */

const EASING = "cubic-bezier(0.4, 0, 0.2, 1)";
const OPENING = { height: 220, fade: 180 };
const CLOSING = { height: 200, fade: 150 };
const TALL = { px: 1200, opening: 180, closing: 160 };

/** Opens or closes a box under its heading. A tall one only fades: to move hundreds of rows takes too long. */
export function unfold(box: HTMLElement, open: boolean): void {
  box.previousElementSibling?.querySelector(".fold-arrow")?.classList.toggle("open", open);
  for (const animation of box.getAnimations()) animation.cancel();
  box.classList.add("open");
  const full = box.offsetHeight;
  const tall = full > TALL.px;
  const timing = open ? OPENING : CLOSING;
  const ends = <T>(closed: T, opened: T): [T, T] => (open ? [closed, opened] : [opened, closed]);
  const fadeMs = tall ? (open ? TALL.opening : TALL.closing) : timing.fade;
  const fade = box.animate({ opacity: ends(0, 1) }, { duration: fadeMs, easing: EASING, fill: "forwards" });
  const last = tall
    ? fade
    : box.animate(
        { height: ends("0px", `${full}px`), overflow: ["hidden", "hidden"] },
        { duration: timing.height, easing: EASING },
      );
  last.onfinish = () => {
    fade.cancel();
    if (!open) box.classList.remove("open");
  };
}

/** Opens or closes a section or a group; its rows are drawn when it first opens. */
function toggle(key: string, openAtFirst: boolean): void {
  const open = flipOpen(key, openAtFirst);
  const box = document.getElementById(`inv-${key}`);
  if (!box) return;
  if (open && box.dataset.lazy) {
    refreshTab("items");
    return;
  }
  // The title of a long list sticks to the top of the screen; it stays there when the list goes.
  const head = box.previousElementSibling;
  if (head && box.getBoundingClientRect().top < head.getBoundingClientRect().top) box.parentElement?.scrollIntoView();
  unfold(box, open);
}

export const toggleInvSection = (key: string): void => toggle(key, false);
export const _ecToggle = (key: string, openAtFirst: boolean): void => toggle(key, openAtFirst);
