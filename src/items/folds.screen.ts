import { game, hasGame } from "../core/game";
import { refreshTab } from "../core/screen";
import { flipOpen } from "./open-sections";

/* What unfolds under a tap on the items tab, smoothly and without drawing the tab again. */

const EASING = "cubic-bezier(0.4, 0, 0.2, 1)";
const OPENING = { height: 220, fade: 180 };
const CLOSING = { height: 200, fade: 150 };
const TALL = { px: 1200, opening: 180, closing: 160 };

/** Opens or closes a box that is in the page. A tall one only fades: to move hundreds of rows takes too long. */
function fold(box: HTMLElement, open: boolean): void {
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
  box.previousElementSibling?.querySelector(".inv-arrow")?.classList.toggle("open", open);
  fold(box, open);
}

export const toggleInvSection = (key: string): void => toggle(key, false);
export const _ecToggle = (key: string, openAtFirst: boolean): void => toggle(key, openAtFirst);

/** Shows the tiers of an item one by one, in every section that lists it. */
export function toggleItemExpand(name: string): void {
  if (!hasGame()) return;
  game.expandedItems ??= {};
  const open = !game.expandedItems[name];
  if (open) game.expandedItems[name] = true;
  else delete game.expandedItems[name];
  for (const box of document.querySelectorAll<HTMLElement>("[data-tiers]")) {
    if (box.dataset.tiers !== name) continue;
    box.previousElementSibling?.querySelector(".inv-arrow")?.classList.toggle("open", open);
    fold(box, open);
  }
}
