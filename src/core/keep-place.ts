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

/** Parts of a page, and how far down the screen each begins. */
export type Place = readonly (readonly [id: string, top: number])[];

/** What isn't shown lies nowhere. */
const topOf = (id: string): number | undefined => byId(id)?.getClientRects()[0]?.top;

/**
 * The place where the player is, by all that lies there, the middle first: some of it may be gone for whoever comes back.
 * How far the page is scrolled doesn't tell: most rows above were never laid out, and will have another height.
 */
export function placeOnPage(): Place {
  const parts = [...(byId("main")?.querySelectorAll("[id]") ?? [])];
  const places = parts.flatMap(({ id }): Place => {
    const top = topOf(id);
    return top === undefined ? [] : [[id, top]];
  });
  const offCentre = ([, top]: Place[number]): number => Math.abs(top - innerHeight / 2);
  return places.sort((a, b) => offCentre(a) - offCentre(b));
}

/** Draws a page that was just opened, and scrolls to a place on it. */
export function returnToPlace(place: Place): void {
  drawNow();
  // The rows of a long page only come with its second picture.
  render();
  drawNow();
  scrollToPlace(place);
}

/** Rows that come into sight take some frames to find their height. */
function scrollToPlace(place: Place, frames = 4): void {
  const [id = "", top = 0] = place.find(([id]) => topOf(id) !== undefined) ?? [];
  byId("main")?.scrollBy(0, (topOf(id) ?? top) - top);
  if (frames > 0) platform.timers.frame(() => scrollToPlace(place, frames - 1));
}
