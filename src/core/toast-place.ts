import { byId } from "./show";

/*
 * Notices come in below the header, where also the titles, back buttons and tabs of pages are, the scene of a skill, the
 * monster of a fight, and what the tutorial points at. None of these may be hidden, so the notices move down past tabs,
 * scenes and whatever is marked, and past the button that was tapped last: it may be tapped again at once.
 */

const CLEAR = "[data-keep-clear], .tabs, .scene, #main button:focus";
const ROOM_PX = 6;
/** Where the lower part of the screen begins; a notice that far from its place would look lost. */
const LOWEST_SHARE = 0.7;

/** Puts the notices where they hide nothing that matters. To be called when one appears and when the page changes. */
export function placeToasts(): void {
  const stack = byId("notifications");
  if (!stack?.childElementCount) return;
  stack.style.top = "";
  const { top: usual, height } = stack.getBoundingClientRect();
  // Beneath the sign-in nothing can be seen that would have to stay clear.
  const seen = document.getElementById("signin-banner") ?? document;
  const boxes = [...seen.querySelectorAll(CLEAR)].map((element) => element.getBoundingClientRect());
  let top = usual;
  for (const box of boxes.sort((a, b) => a.top - b.top))
    if (box.height > 0 && box.top < top + height && box.bottom > top) top = box.bottom + ROOM_PX;
  if (top !== usual && top < innerHeight * LOWEST_SHARE) stack.style.top = `${top}px`;
}
