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

/** Rows out of sight have the height of most rows, until all are laid out. */
const LAID_OUT = "all-laid-out";

/** How far down the page the player is, by the true height of every row above. */
export function placeOnPage(): number {
  const main = byId("main");
  if (!main) return 0;
  const seen = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  const top = (): number => seen?.getBoundingClientRect().top ?? 0;
  const before = top();
  main.classList.add(LAID_OUT);
  const place = main.scrollTop + top() - before;
  main.classList.remove(LAID_OUT);
  return place;
}

/** Scrolls a page that was just opened to a place on it. Long ones are drawn in steps and take some frames. */
export function returnToPlace(place: number, frames = 4): void {
  platform.timers.frame(() => {
    const main = byId("main");
    main?.classList.toggle(LAID_OUT, frames > 1);
    if (main) main.scrollTop = place;
    if (frames > 1) returnToPlace(place, frames - 1);
  });
}
