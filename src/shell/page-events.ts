import { render } from "../core/screen";
import { after, cancel } from "../core/timers";

const RESIZE_MS = 100;
const TURN_MS = 200;

let resizeTimeout: number | null = null;

/** Draws the screen again once the size has settled, but never under the keyboard of a player who types. */
function handleResize(): void {
  cancel(resizeTimeout);
  resizeTimeout = after(RESIZE_MS, () => {
    if (!document.activeElement?.matches("input[type=text], textarea")) render();
  });
}

export function listenForResizes(): void {
  addEventListener("resize", handleResize);
  addEventListener("orientationchange", () => void after(TURN_MS, handleResize));
}

/** A wheel over the free sides of a wide window scrolls the game, not the layer under the pointer. */
export function forwardWheel(): void {
  document.addEventListener(
    "wheel",
    (event) => {
      const target = event.target instanceof Element ? event.target : null;
      if (target?.closest("#app, .modal-overlay, [data-scrolls]")) return;
      document.getElementById("main")?.scrollBy({ top: event.deltaY });
      event.preventDefault();
    },
    { passive: false },
  );
}
