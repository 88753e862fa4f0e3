import "./long-list.css";
import { html, type Markup, raw } from "../core/markup";
import { refreshTab, screen } from "../core/screen";

/*
 * Of a list of thousands only the rows around what the player sees are drawn. All others have left room for themselves,
 * as much as they took when they were last seen, or else about as much as they will take.
 */

const PART_ROWS = 4;

/** Pixels beyond the screen that are always drawn once the player scrolls, and how many are drawn at a time. */
const LEAST_AHEAD = 500;
const AHEAD = 900;

/** Kept, since the browser lays out the whole page anew for whoever asks. */
let screenHeight = 0;

const list = {
  id: "",
  /** The parts that are drawn: the first one, and the one after the last. */
  from: 0,
  to: 0,
  /** Pixels of the parts that were drawn before. */
  heights: [] as number[],
};

/**
 * Another id begins another list, at its first rows. There is one on a page, under at least `above` pixels of other
 * things.
 */
export function longList<Row>(
  id: string,
  rowHeight: number,
  rows: readonly Row[],
  draw: (row: Row) => Markup,
  above = 0,
): Markup {
  if (list.id !== id) {
    const first = (screenHeight - above) / rowHeight / PART_ROWS;
    Object.assign(list, { id, from: 0, to: Math.max(1, Math.ceil(first)), heights: [] });
  }
  let parts = "";
  for (let at = 0; at < rows.length; at += PART_ROWS) {
    const part = at / PART_ROWS;
    const shown = rows.slice(at, at + PART_ROWS);
    parts +=
      part >= list.from && part < list.to
        ? html`<div class="long-part">${shown.map(draw)}</div>`.text
        : `<div class="long-part" style="height:${list.heights[part] ?? shown.length * rowHeight}px"></div>`;
  }
  return raw(parts);
}

/** Whoever comes back finds the first rows. */
export function restartLongList(): void {
  list.id = "";
}

function follow(page: Document): void {
  const boxes = [...page.getElementsByClassName("long-part")].map((part) => part.getBoundingClientRect());
  const within = (ahead: number): { from: number; to: number } => ({
    from: boxes.findIndex(({ bottom }) => bottom > -ahead),
    to: boxes.filter(({ top }) => top < screenHeight + ahead).length,
  });
  const needed = within(LEAST_AHEAD);
  if (needed.from < 0 || (needed.from >= list.from && needed.to <= list.to)) return;
  for (const [part, { height }] of boxes.entries())
    if (part >= list.from && part < list.to) list.heights[part] = height;
  Object.assign(list, within(AHEAD));
  refreshTab(screen.currentTab);
}

export function listenForLongLists(page: Document): void {
  const measure = (): void => {
    screenHeight = window.innerHeight;
  };
  measure();
  window.addEventListener("resize", measure);
  page.addEventListener("scroll", () => follow(page), { capture: true, passive: true });
}
