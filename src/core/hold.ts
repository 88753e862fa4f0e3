import { Markup } from "./markup";
import { call, runCall, type TapArg } from "./taps";
import { after, cancel, every } from "./timers";

/*
 * Buttons that act once when tapped and again and again while they are held: buying speeds up, drinking keeps its beat.
 * A finger that moves away scrolls, and the button does nothing.
 */

interface Pace {
  /** Milliseconds to the first repetition and between the next ones; at most down to `shortest`. */
  period: number;
  shortest: number;
}

const BUYING: Pace = { period: 200, shortest: 50 };
const DRINKING: Pace = { period: 300, shortest: 300 };

const SPEED_UP_MS = 80;
const SPEED_UP = 0.75;
const MOVED_PX = 10;
/** Phones send mouse events after a touch; they are no second press. */
const ECHO_MS = 1000;
/** A finger that comes down so soon after the page has moved may only stop it. */
const GLIDES_MS = 100;

interface Held {
  pace: Pace;
  period: number;
  run: () => void;
  /** Until the first repetition the press may still be a tap. */
  first: number | null;
  repeat: number | null;
  speedUp: number | null;
}

let held: Held | null = null;

/** Lets go without acting: the player scrolls, or what is repeated can't go on. */
export function endHold(): void {
  if (!held) return;
  for (const timer of [held.first, held.repeat, held.speedUp]) cancel(timer);
  held = null;
}

/** The end of a press. One that was short is a tap and acts once. */
export function letGo(): void {
  const ended = held;
  endHold();
  if (ended && ended.first !== null) ended.run();
}

function press(pace: Pace, run: () => void): void {
  if (held) return;
  const pressed: Held = { pace, period: pace.period, run, first: null, repeat: null, speedUp: null };
  const repeat = (): void => {
    cancel(pressed.repeat);
    pressed.repeat = every(pressed.period, run);
  };
  pressed.first = after(pace.period, () => {
    pressed.first = null;
    run();
    if (held === pressed) repeat();
  });
  if (pace.shortest < pace.period)
    pressed.speedUp = every(SPEED_UP_MS, () => {
      if (pressed.period === pace.shortest) return;
      pressed.period = Math.max(pace.shortest, pressed.period * SPEED_UP);
      if (pressed.repeat !== null) repeat();
    });
  held = pressed;
}

export const startAutoBuy = (run: () => void): void => press(BUYING, run);
export const startAutoDrink = (run: () => void): void => press(DRINKING, run);

// ---- markup

// The empty tap keeps the click that follows from a row or a backdrop around the button.
const mark = (kind: string, text: string): Markup =>
  new Markup(`data-hold="${text}" data-hold-kind="${kind}" data-tap=""`);

/** As `tap`, for a button that repeats ever faster while it is held. */
export const hold = <A extends TapArg[]>(run: (...args: A) => unknown, ...args: A): Markup =>
  mark("buy", call(run, args));

/** As `hold`, at a steady beat. */
export const holdSteady = <A extends TapArg[]>(run: (...args: A) => unknown, ...args: A): Markup =>
  mark("drink", call(run, args));

// ---- the page

const holdable = (event: Event): HTMLElement | null =>
  event.target instanceof Element ? event.target.closest<HTMLElement>("[data-hold]:not(:disabled)") : null;

/** Answers the presses of the whole page. */
export function listenForHolds(page: Document): void {
  let lastTouchAt = Number.NEGATIVE_INFINITY;
  let lastScrollAt = Number.NEGATIVE_INFINITY;
  let start = { x: 0, y: 0 };
  let heldCall = "";

  const begin = (button: HTMLElement, at: { clientX: number; clientY: number }): void => {
    if (held) return;
    const text = button.dataset.hold ?? "";
    heldCall = text;
    start = { x: at.clientX, y: at.clientY };
    (button.dataset.holdKind === "drink" ? startAutoDrink : startAutoBuy)(() => runCall(text));
  };
  const moved = (at: { clientX: number; clientY: number } | undefined): void => {
    if (at && Math.max(Math.abs(at.clientX - start.x), Math.abs(at.clientY - start.y)) > MOVED_PX) endHold();
  };
  const isEcho = (event: Event): boolean => event.timeStamp - lastTouchAt < ECHO_MS;

  // Nobody holds a button of a page that is out of sight, but not every browser tells that the press has ended.
  page.addEventListener("visibilitychange", endHold);
  page.addEventListener(
    "scroll",
    (event) => {
      lastScrollAt = event.timeStamp;
    },
    { capture: true, passive: true },
  );
  page.addEventListener(
    "touchstart",
    (event) => {
      const button = holdable(event);
      const [finger] = event.touches;
      if (!button || !finger || !event.target) return;
      if (event.timeStamp - lastScrollAt < GLIDES_MS) {
        // If it was a tap all the same, the browser says so by the mouse events that follow.
        lastTouchAt = Number.NEGATIVE_INFINITY;
        return;
      }
      lastTouchAt = event.timeStamp;
      begin(button, finger);
      // A redraw can take the button off the page; its touch goes on with the element that was pressed.
      const watch = new AbortController();
      const on = (type: string, run: (event: Event) => void): void =>
        event.target?.addEventListener(type, run, { passive: true, signal: watch.signal });
      on("touchend", (end) => {
        watch.abort();
        lastTouchAt = end.timeStamp;
        letGo();
      });
      on("touchcancel", () => {
        watch.abort();
        endHold();
      });
      on("touchmove", (move) => moved((move as TouchEvent).touches[0]));
    },
    { passive: true },
  );
  page.addEventListener("mousedown", (event) => {
    const button = holdable(event);
    if (button && event.button === 0 && !isEcho(event)) begin(button, event);
  });
  page.addEventListener("mousemove", (event) => {
    if (!held || isEcho(event)) return;
    moved(event);
    if (holdable(event)?.dataset.hold !== heldCall) letGo();
  });
  page.addEventListener("mouseup", (event) => {
    if (!isEcho(event)) letGo();
  });
  // A long press must not open the menu of the page, nor offer to save a picture.
  page.addEventListener("contextmenu", (event) => {
    if (holdable(event) || event.target instanceof HTMLImageElement) event.preventDefault();
  });
  page.addEventListener(
    "click",
    (event) => {
      // A click without a press comes from the keyboard.
      if (event.detail === 0) runCall(holdable(event)?.dataset.hold ?? "");
    },
    { capture: true },
  );
}
