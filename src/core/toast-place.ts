import { byId } from "./show";

/*
 * Notices come in below the header, where also the titles, back buttons and tabs of pages are, the scene of a skill, the
 * monster of a fight, and what the tutorial points at. None of these may be hidden, so the notices move down past tabs,
 * scenes, fields and whatever is marked, and past the button that was tapped last: it may be tapped again at once.
 */

const CLEAR = "[data-keep-clear], .tabs, .scene, #main input, #main button:focus";
/** What the player came for stays in sight, too, where the notices find room below it. */
const BETTER_CLEAR = `${CLEAR}, [data-rather-clear]`;
const ROOM_PX = 6;
/** Where the lower part of the screen begins; a notice that far from its place would look lost. */
const LOWEST_SHARE = 0.75;

/** The first place from `top` down where something so high covers none of the elements. */
function freeFrom(top: number, height: number, elements: Iterable<Element>): number {
  const boxes = [...elements].map((element) => element.getBoundingClientRect()).sort((a, b) => a.top - b.top);
  return boxes.reduce(
    (free, box) => (box.height > 0 && box.top < free + height && box.bottom > free ? box.bottom + ROOM_PX : free),
    top,
  );
}

/** Puts the notices where they hide nothing that matters. To be called when one appears and when the page changes. */
export function placeToasts(): void {
  const stack = byId("notifications");
  if (!stack?.childElementCount) return;
  stack.style.top = "";
  for (const toast of stack.querySelectorAll<HTMLElement>("[data-lack]")) toast.style.marginTop = "";
  const { top: usual, height } = stack.getBoundingClientRect();
  // Beneath the sign-in nothing can be seen that would have to stay clear.
  const seen = document.getElementById("signin-banner") ?? document;
  const lowest = innerHeight * LOWEST_SHARE;
  const top = [BETTER_CLEAR, CLEAR]
    .map((clear) => freeFrom(usual, height, seen.querySelectorAll(clear)))
    .find((place) => place < lowest);
  if (top !== undefined && top !== usual) stack.style.top = `${top}px`;
}
