import { platform } from "../platform/platform";
import { drawNow, render } from "./screen";
import { byId } from "./show";

/** Where the items begin, below the list of effects, which grows and shrinks as they begin and end. */
function itemsTop(): number {
  const items = byId("active-effects")?.nextElementSibling as HTMLElement | null | undefined;
  return items?.offsetTop ?? 0;
}

/** As `render`, for a change made far down a page: the row that the player tapped stays under the finger. */
export function renderPreserveScroll(): void {
  const scrolled = byId("main")?.scrollTop ?? 0;
  const before = itemsTop();
  render();
  drawNow();
  const main = byId("main");
  if (!main) return;
  const place = scrolled + itemsTop() - before;
  const scroll = (): void => {
    main.scrollTop = place;
  };
  scroll();
  // Pictures that arrive late can move the page once more.
  platform.timers.frame(() => {
    scroll();
    platform.timers.frame(scroll);
  });
}

/** Does what changes the page above a control, and leaves the control where the finger is on it. */
export function keepUnderFinger(selector: string, change: () => void): void {
  const top = (): number => document.querySelector(selector)?.getBoundingClientRect().top ?? 0;
  const before = top();
  change();
  drawNow();
  byId("main")?.scrollBy(0, top() - before);
}

/** A part of a page that the player sees, and how far down the screen it begins. */
export interface Place {
  id: string;
  top: number;
}

/**
 * The place where the player is. How far the page is scrolled doesn't tell: most rows above were never laid out, and have
 * another height for whoever comes back.
 */
export function placeOnPage(): Place | null {
  const parts = [...(byId("main")?.querySelectorAll("[id]") ?? [])];
  const places = parts.map((part): Place => ({ id: part.id, top: part.getBoundingClientRect().top }));
  const offCentre = ({ top }: Place): number => Math.abs(top - innerHeight / 2);
  return places.sort((a, b) => offCentre(a) - offCentre(b))[0] ?? null;
}

/** Scrolls a page that was just opened to a place on it. A long one is drawn in steps, and takes some frames. */
export function returnToPlace(place: Place | null, frames = 4): void {
  platform.timers.frame(() => {
    const part = place && byId(place.id);
    if (part) byId("main")?.scrollBy(0, part.getBoundingClientRect().top - place.top);
    if (frames > 1) returnToPlace(place, frames - 1);
  });
}
