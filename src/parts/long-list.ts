import { type Hole, html, type Markup } from "../core/markup";
import { refreshTab, screen } from "../core/screen";

/*
 * A list of thousands is drawn as far as the player looks. What is left has about the height that it will take, so that a
 * long swipe finds its way.
 */

/** Pixels of the page that are drawn below what can be seen: few when it opens, more when the player scrolls. */
const FIRST_AHEAD = 100;
const AHEAD = 900;

const windowHeight = (): number => (typeof window === "undefined" ? 0 : window.innerHeight);

const list = { id: "", rows: 0, rowHeight: 1 };

/**
 * Another id begins another list, at its first rows. There is one on a page, under at least `above` pixels of other
 * things.
 */
export function longList<Row>(
  id: string,
  rowHeight: number,
  rows: readonly Row[],
  draw: (row: Row) => Hole,
  above = 0,
): Markup {
  if (list.id !== id)
    Object.assign(list, { id, rows: Math.ceil((windowHeight() + FIRST_AHEAD - above) / rowHeight), rowHeight });
  const left = rows.length - list.rows;
  return html`
    ${rows.slice(0, list.rows).map(draw)}
    ${left > 0 && html`<div id="long-list-rest" style="height:${left * rowHeight}px"></div>`}`;
}

/** Whoever comes back finds the first rows. */
export function restartLongList(): void {
  list.id = "";
}

export function listenForLongLists(page: Document): void {
  page.addEventListener(
    "scroll",
    () => {
      const rest = page.getElementById("long-list-rest");
      const missing = rest ? windowHeight() + AHEAD - rest.getBoundingClientRect().top : 0;
      if (missing <= 0) return;
      list.rows += Math.ceil(missing / list.rowHeight);
      refreshTab(screen.currentTab);
    },
    { capture: true, passive: true },
  );
}
