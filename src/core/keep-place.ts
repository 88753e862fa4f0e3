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
