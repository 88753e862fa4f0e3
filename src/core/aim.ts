import { newestWindow } from "./dialogs";

/*
 * A finger that taps twice, or comes down while the page moves, must not hit what has only just come under it. So a tap
 * counts only for the control that was in its place when the finger first came down. Taps that follow each other at once
 * on the same place are one series: buying or drinking by quick taps goes on as long as the button stays. Who taps beside a
 * window that has only just come hasn't seen it, and wanted something else.
 */

const SERIES_MS = 300;
const SERIES_PX = 24;
const SEEN_MS = 300;

const CONTROLS = "[data-hold], [data-tap], input, select, textarea, a, .notification";

/** What a control does, however often the page has drawn it anew; the element itself where the markup doesn't tell. */
function controlAt(target: EventTarget | null): string | Element | null {
  const control = target instanceof Element ? target.closest<HTMLElement>(CONTROLS) : null;
  return control?.dataset.hold || control?.dataset.tap || control;
}

const isBesideNew = ({ target, timeStamp }: Event): boolean =>
  target instanceof Element && target.matches(".cover") && timeStamp - newestWindow.cameAt < SEEN_MS;

/** Keeps taps that were aimed at something else from everything that answers taps. To be called before they listen. */
export function guardTaps(page: Document): void {
  let aimed: string | Element | null = null;
  let last = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

  page.addEventListener(
    "pointerdown",
    (event) => {
      const { target, timeStamp: at, clientX: x, clientY: y } = event;
      const isNear = Math.abs(x - last.x) <= SERIES_PX && Math.abs(y - last.y) <= SERIES_PX;
      // Who has hit nothing yet is still aiming.
      if (!aimed || !isNear || at - last.at > SERIES_MS) aimed = isBesideNew(event) ? null : controlAt(target);
      last = { at, x, y };
    },
    { capture: true, passive: true },
  );

  for (const type of ["touchstart", "mousedown", "click"] as const) {
    page.addEventListener(
      type,
      (event: UIEvent) => {
        // Keyboards and scripts click without a finger.
        if (type === "click" && event.detail === 0) return;
        if (type === "click") last.at = event.timeStamp;
        const hit = controlAt(event.target);
        if (!hit || hit === aimed) return;
        event.stopImmediatePropagation();
        if (event.cancelable && type !== "touchstart") event.preventDefault();
      },
      { capture: true, passive: type === "touchstart" },
    );
  }
}
