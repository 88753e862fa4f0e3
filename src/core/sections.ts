import type { Markup } from "./markup";
import { _patchMain, patchLittle } from "./patch";

/*
 * Pages that are drawn again at every completion or kill consist of `<section>`s, none within another. To read markup takes
 * a browser longest, so only those that have changed are read. A `<section data-live>` is changed by others as well, and so
 * is always brought up to date.
 */

const TAG = /(<\/?section(?: data-live)?>)/;
const LIVE = "<section data-live>";

/** The page that was drawn last, and its markup in pieces: what is around sections, tag, section, tag, and so on. */
let drawn: { page: Element; pieces: string[] } | null = null;

const contentAt = (i: number): number => 4 * i + 2;

function patchSection(section: Element, i: number, pieces: string[], content: string): void {
  const at = contentAt(i);
  const before = pieces[at];
  pieces[at] = content;
  if (pieces[at - 1] === LIVE) patchLittle(section, content);
  else if (before !== content) patchLittle(section, content, before);
}

/** Whether two drawings differ within sections only. */
const sameFrame = (pieces: readonly string[], others: readonly string[]): boolean =>
  pieces.length === others.length && pieces.every((piece, i) => i % 4 === 2 || piece === others[i]);

/** Works new markup into the page that the main area shows, or puts a new page there. Tells which. */
export function placePage(main: Element, id: string, text: string): "new" | "same" {
  const pieces = text.split(TAG);
  const page = main.firstElementChild;
  if (page?.id !== id) {
    main.innerHTML = `<div id="${id}">${text}</div>`;
    if (main.firstElementChild) drawn = { page: main.firstElementChild, pieces };
    return "new";
  }
  if (drawn?.page === page && sameFrame(pieces, drawn.pieces)) {
    for (const [i, section] of [...page.getElementsByTagName("section")].entries())
      patchSection(section, i, drawn.pieces, pieces[contentAt(i)] ?? "");
  } else {
    _patchMain(page, text);
    drawn = { page, pieces };
  }
  return "same";
}

/** Draws some sections of the shown page again, by their place on it. */
export function patchSections(id: string, sections: ReadonlyMap<number, Markup>): void {
  if (!drawn?.page.isConnected || drawn.page.id !== id) return;
  const places = drawn.page.getElementsByTagName("section");
  for (const [i, { text }] of sections) {
    const section = places[i];
    if (section) patchSection(section, i, drawn.pieces, text);
  }
}
