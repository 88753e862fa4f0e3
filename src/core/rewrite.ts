/*
 * Most redraws change a number here and the width of a bar there. To find that out by reading the markup takes a browser
 * longer than to work out everything that it shows, so the texts of the markup are compared instead.
 */

interface Rewrite {
  /** Which of the place's texts, or of its elements. */
  at: number;
  before: string;
  now: string;
}

export interface Rewrites {
  texts: Rewrite[];
  /** The style attribute of elements. */
  styles: Rewrite[];
  /** How many texts and elements the markup has in all. */
  textCount: number;
  elementCount: number;
}

const TAG = /(<[^>]*>)/;
const STYLE = /^(<[^>]* style=")([^"]*)(".*)$/s;

/** An element writes its own tag with plain apostrophes. */
const plain = (tag: string): string => tag.replaceAll("&#39;", "'");

/** The style of a tag before and now, or null when more of it differs. */
function compareStyle(before: string, now: string): [before: string, now: string] | null {
  const [, head, style = "", tail] = STYLE.exec(now) ?? [];
  const [, oldHead, oldStyle = "", oldTail] = STYLE.exec(before) ?? [];
  return head && head === oldHead && tail === oldTail ? [oldStyle, style] : null;
}

/** What differs between two drawings of one place, or null when it is more than texts and styles. */
export function compareMarkup(before: string, markup: string): Rewrites | null {
  // Tags stand between the texts, at the odd places.
  const old = before.split(TAG);
  const pieces = markup.split(TAG);
  if (old.length !== pieces.length) return null;
  const found: Rewrites = { texts: [], styles: [], textCount: 0, elementCount: 0 };
  for (const [i, now] of pieces.entries()) {
    const was = old[i] ?? "";
    if (i % 2 === 0) {
      if (now !== was) {
        // A text that comes or goes is a change of the page, and an escaped sign would have to be read.
        if (!now || !was || `${now}${was}`.includes("&")) return null;
        found.texts.push({ at: found.textCount, before: was, now });
      }
      if (now) found.textCount++;
      continue;
    }
    if (now !== was && plain(now) !== plain(was)) {
      const style = compareStyle(plain(was), plain(now));
      if (!style || style.join().includes("&")) return null;
      found.styles.push({ at: found.elementCount, before: style[0], now: style[1] });
    }
    if (!now.startsWith("</")) found.elementCount++;
  }
  return found;
}

function textsOf(place: Element): Text[] {
  const texts: Text[] = [];
  const walker = document.createTreeWalker(place, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  return texts;
}

/**
 * Brings a place from the markup that it was drawn from to a new one. False when that can't be done this way, also because
 * something else has changed the place meanwhile: then the markup must be read.
 */
export function rewrite(place: Element, before: string, markup: string): boolean {
  const found = compareMarkup(before, markup);
  if (!found) return false;
  const texts = textsOf(place);
  const elements = place.getElementsByTagName("*");
  if (texts.length !== found.textCount || elements.length !== found.elementCount) return false;
  if (found.texts.some((text) => texts[text.at]?.data !== text.before)) return false;
  if (found.styles.some((style) => elements[style.at]?.getAttribute("style") !== style.before)) return false;
  for (const { at, now } of found.texts) {
    const text = texts[at];
    if (text) text.data = now;
  }
  for (const { at, now } of found.styles) elements[at]?.setAttribute("style", now);
  return true;
}
