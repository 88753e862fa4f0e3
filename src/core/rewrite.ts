/*
 * Most redraws change a number here and the width of a bar there. To find that out by reading the markup takes a browser
 * longer than to work out everything that it shows, so the texts of the markup are compared instead.
 */

interface TextChange {
  /** Which of the place's texts. */
  at: number;
  before: string;
  now: string;
}

interface AttributeChange {
  /** Which of the place's elements. */
  at: number;
  name: string;
  /** Null where the attribute is missing. */
  before: string | null;
  now: string | null;
}

export interface Rewrites {
  texts: TextChange[];
  attributes: AttributeChange[];
  /** How many texts and elements the markup has in all. */
  textCount: number;
  elementCount: number;
}

const TAG = /(<[^>]*>)/;
const ATTRIBUTE = /\s([^\s=>"]+)(?:="([^"]*)")?/g;
/** An element that differs in one of these is another one: a picture, for instance, would show the old one first. */
export const IDENTITY = ["id", "class", "src", "data-host"];

const nameOf = (tag: string): string => tag.slice(0, tag.search(/[\s>]/));

/** An element writes its own tag with plain apostrophes. */
const attributesOf = (tag: string): Map<string, string> =>
  new Map([...tag.matchAll(ATTRIBUTE)].map(([, name = "", value = ""]) => [name, value.replaceAll("&#39;", "'")]));

/** The attributes in which a tag differs from before, or null when it belongs to another element. */
function compareTags(was: string, tag: string): Omit<AttributeChange, "at">[] | null {
  if (nameOf(was) !== nameOf(tag)) return null;
  const old = attributesOf(was);
  const attributes = attributesOf(tag);
  const changes: Omit<AttributeChange, "at">[] = [];
  for (const name of new Set([...old.keys(), ...attributes.keys()])) {
    const before = old.get(name) ?? null;
    const now = attributes.get(name) ?? null;
    if (before === now) continue;
    if (IDENTITY.includes(name) || `${before}${now}`.includes("&")) return null;
    changes.push({ name, before, now });
  }
  return changes;
}

/** Tags stand between the texts, at the odd places. */
export const cut = (markup: string): string[] => markup.split(TAG);

/** What differs between two drawings of one place, or null when it is more than texts and attributes. */
export function compareMarkup(old: readonly string[], pieces: readonly string[]): Rewrites | null {
  if (old.length !== pieces.length) return null;
  const found: Rewrites = { texts: [], attributes: [], textCount: 0, elementCount: 0 };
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
    if (now !== was) {
      const changes = compareTags(was, now);
      if (!changes) return null;
      for (const change of changes) found.attributes.push({ at: found.elementCount, ...change });
    }
    if (!now.startsWith("</")) found.elementCount++;
  }
  return found;
}

function textsOf(place: Element): Text[] {
  const texts: Text[] = [];
  const walker = document.createTreeWalker(place, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT, (node) => {
    if (node instanceof Text) return NodeFilter.FILTER_ACCEPT;
    return (node as Element).hasAttribute("data-host") ? NodeFilter.FILTER_REJECT : NodeFilter.FILTER_SKIP;
  });
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  return texts;
}

interface Place {
  markup: string;
  pieces: string[];
  texts: Text[];
}

/** Places that were rewritten before: to find their texts again takes as long as the rest. */
const known = new WeakMap<Element, Place>();

function placeAs(place: Element, before: string): Place {
  const last = known.get(place);
  return last?.markup === before ? last : { markup: before, pieces: cut(before), texts: textsOf(place) };
}

/**
 * Brings a place from the markup that it was drawn from to a new one. False when that can't be done this way, also because
 * something else has changed the place meanwhile: then the markup must be read.
 */
export function rewrite(place: Element, before: string, markup: string): boolean {
  const last = placeAs(place, before);
  const pieces = cut(markup);
  const found = compareMarkup(last.pieces, pieces);
  known.delete(place);
  if (!found) return false;
  const { texts } = last;
  const elements = place.querySelectorAll(":not([data-host] *)");
  if (texts.length !== found.textCount || elements.length !== found.elementCount) return false;
  if (found.texts.some(({ at, before }) => texts[at]?.data !== before || !texts[at].isConnected)) return false;
  if (found.attributes.some(({ at, name, before }) => elements[at]?.getAttribute(name) !== before)) return false;
  for (const { at, now } of found.texts) {
    const text = texts[at];
    if (text) text.data = now;
  }
  for (const { at, name, now } of found.attributes)
    if (now === null) elements[at]?.removeAttribute(name);
    else elements[at]?.setAttribute(name, now);
  known.set(place, { markup, pieces, texts });
  return true;
}
