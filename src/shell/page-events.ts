import { render } from "../core/screen";
import { after, cancel } from "../core/timers";

const RESIZE_MS = 100;
const TURN_MS = 200;

let resizeTimeout: number | null = null;

/** Draws the screen again once the size has settled, but never under the keyboard of a player who types. */
function handleResize(): void {
  cancel(resizeTimeout);
  resizeTimeout = after(RESIZE_MS, () => {
    if (!document.activeElement?.matches("input:is([type=text], [type=number]), textarea")) render();
  });
}

export function listenForResizes(): void {
  addEventListener("resize", handleResize);
  addEventListener("orientationchange", () => void after(TURN_MS, handleResize));
}

/** In a wide window the wheel scrolls the game beside its column too. */
export function forwardWheel(): void {
  const main = document.getElementById("main");
  document.getElementById("app")?.addEventListener(
    "wheel",
    (event) => {
      if (event.target instanceof Node && !main?.contains(event.target)) main?.scrollBy({ top: event.deltaY });
    },
    { passive: true },
  );
}
