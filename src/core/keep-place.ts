import { platform } from "../platform/platform";
import { render } from "./screen";

const byId = (id: string): HTMLElement | null => (typeof document === "undefined" ? null : document.getElementById(id));

/** The list that stands above the items; it grows and shrinks as effects begin and end. */
const listHeight = (): number => byId("active-effects")?.offsetHeight ?? 0;

/** As `render`, for a change made far down a page: the row that the player tapped stays under the finger. */
export function renderPreserveScroll(): void {
  const scrolled = byId("main")?.scrollTop ?? 0;
  const before = listHeight();
  render();
  const main = byId("main");
  if (!main) return;
  const place = scrolled + listHeight() - before;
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
