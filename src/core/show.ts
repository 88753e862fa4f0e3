import type { Markup } from "./markup";
import { attributesOf, markupOf, nameOf, newPiece, type Piece, plain, readPieces } from "./pieces";

/*
 * Everything that the page shows gets there through `show`. It remembers what each place was drawn from and touches only
 * what has changed since: pictures don't flicker, a bar moves on smoothly, and a button keeps the finger that is on it.
 * What anybody else has written into a place is noticed, and put right when the place is drawn the next time.
 *
 * An element with `data-host` is a host: what is in it belongs to whoever fills it, and no drawing touches it. Its own
 * attributes are its owner's too, and follow the markup only when the markup changes. A host with another `data-host` is
 * another one: it begins anew, with what the markup puts into it.
 */

const known = new WeakMap<Node, Piece>();

const isHost = ({ tag }: Piece): boolean => tag.includes(" data-host");

function bind(piece: Piece, node: ChildNode): void {
  piece.node = node;
  known.set(node, piece);
}

/** Finds the nodes of pieces. False when the browser has made something else of them. */
function bindAll(pieces: readonly Piece[], parent: ParentNode, above: Piece): boolean {
  let node = parent.firstChild;
  for (const piece of pieces) {
    if (!node || node.nodeName.toLowerCase() !== (piece.tag ? nameOf(piece.tag) : "#text")) return false;
    bind(piece, node);
    piece.parent = above;
    node = node.nextSibling;
  }
  return node === null;
}

/** What is in an element, each piece with its node; null when somebody has changed it. */
function childrenOf(piece: Piece): Piece[] | null {
  if (piece.torn || !(piece.node instanceof Element)) return null;
  piece.children ??= readPieces(piece.inner);
  if (piece.children[0]?.node || (!piece.children.length && !piece.node.firstChild)) return piece.children;
  if (bindAll(piece.children, piece.node, piece)) return piece.children;
  piece.torn = true;
  return null;
}

function pieceOf(element: Element): Piece | null {
  const piece = known.get(element);
  if (piece) return piece;
  const above = element.parentElement && pieceOf(element.parentElement);
  if (!above || isHost(above) || !childrenOf(above)) return null;
  return known.get(element) ?? null;
}

function markStale(piece: Piece | null): void {
  for (let above = piece; above && !above.stale; above = above.parent) above.stale = true;
}

// ---- what others write

function noteWriting(records: readonly MutationRecord[]): void {
  for (const { type, target } of records) {
    const element = target instanceof Element ? target : target.parentElement;
    if (!element?.isConnected || element.closest("[data-host]")) continue;
    const piece = pieceOf(element);
    if (!piece) continue;
    if (type === "attributes") piece.written = true;
    else piece.torn = true;
    markStale(piece.parent);
  }
}

let watcher: MutationObserver | null = null;

function watch(place: Element): void {
  watcher ??= new MutationObserver(noteWriting);
  watcher.observe(place, { subtree: true, childList: true, characterData: true, attributes: true });
}

// ---- bringing what is there to what shall be there

/** An element that differs in one of these is another one: a picture, for instance, would show the old one first. */
const IDENTITY = ["id", "src", "data-host"];

/** Whether one piece can turn into the other without anything odd to be seen. */
function isAlike(old: Piece, next: Piece): boolean {
  if (old.tag === next.tag) return !old.tag.startsWith("<svg") || old.inner === next.inner;
  const name = nameOf(old.tag);
  if (!old.tag || !next.tag || name === "svg" || name !== nameOf(next.tag)) return false;
  const [before, now] = [attributesOf(old.tag), attributesOf(next.tag)];
  const same = (attribute: string): boolean => before.get(attribute) === now.get(attribute);
  // What holds a host stays with it, and so does a button with the finger that is on it.
  const stays =
    same("class") || isHost(old) || old.inner.includes(" data-host") || (now.has("data-tap") && same("data-tap"));
  return stays && IDENTITY.every(same);
}

function writeAttributes(element: Element, old: Piece, next: Piece): void {
  const written = old.written && !isHost(old);
  if (old.tag === next.tag && !written) return;
  const now = attributesOf(next.tag);
  const before = written
    ? new Map(element.getAttributeNames().map((name) => [name, element.getAttribute(name)]))
    : attributesOf(old.tag);
  for (const name of before.keys()) if (!now.has(name)) element.removeAttribute(name);
  for (const [name, value] of now) if (before.get(name) !== value) element.setAttribute(name, value);
}

function update(old: Piece, next: Piece): void {
  const { node } = old;
  if (node instanceof Text && node.data !== plain(next.inner)) node.data = plain(next.inner);
  if (node instanceof Element) {
    writeAttributes(node, old, next);
    if (!isHost(old)) fill(old, node, next.inner, next.children);
  }
  old.tag = next.tag;
  old.inner = next.inner;
  old.written = old.torn = old.stale = false;
}

const isSame = (old: Piece, next: Piece): boolean =>
  old.inner === next.inner && old.tag === next.tag && !old.stale && !old.torn && !old.written;

const ID = /^\s*<[^>]* id="([^"]*)"/;

function fill(piece: Piece, element: Element, inner: string, read: Piece[] | null): void {
  if (piece.inner === inner && !piece.stale && !piece.torn) return;
  const isAnother = ID.exec(piece.inner)?.[1] !== ID.exec(inner)?.[1];
  const old = isAnother || !inner ? null : childrenOf(piece);
  if (old) piece.children = patch(piece, element, old, read ?? readPieces(inner));
  else {
    element.innerHTML = inner;
    piece.children = null;
  }
}

/** How far a piece is looked for among those that follow, when some have come or gone. */
const LOOK_AHEAD = 12;

const follows = (pieces: readonly Piece[], at: number, end: number, tag: string): number => {
  for (let i = at; i < Math.min(end, at + LOOK_AHEAD); i++) if (pieces[i]?.tag === tag) return i;
  return -1;
};

function patch(parent: Piece, element: Element, old: readonly Piece[], next: readonly Piece[]): Piece[] {
  let from = 0;
  let [oldEnd, end] = [old.length, next.length];
  const sameAt = (i: number, j: number): boolean => {
    const [a, b] = [old[i], next[j]];
    return a !== undefined && b !== undefined && isSame(a, b);
  };
  while (from < oldEnd && from < end && sameAt(from, from)) from++;
  while (oldEnd > from && end > from && sameAt(oldEnd - 1, end - 1)) [oldEnd, end] = [oldEnd - 1, end - 1];

  const shown = old.slice(0, from);
  let fresh: Piece[] = [];
  const insert = (before: ChildNode | null): void => {
    if (!fresh.length) return;
    const template = document.createElement("template");
    template.innerHTML = fresh.map(markupOf).join("");
    if (!bindAll(fresh, template.content, parent)) torn = true;
    element.insertBefore(template.content, before);
    shown.push(...fresh);
    fresh = [];
  };
  let torn = false;
  let i = from;
  for (let j = from; j < end; j++) {
    const wanted = next[j] as Piece;
    let there = i < oldEnd ? old[i] : undefined;
    if (there?.tag && there.tag !== wanted.tag) {
      const later = follows(old, i + 1, oldEnd, wanted.tag);
      if (follows(next, j + 1, end, there.tag) >= 0) there = undefined;
      else if (later >= 0) {
        while (i < later) old[i++]?.node?.remove();
        there = old[i];
      }
    }
    if (there && isAlike(there, wanted)) {
      insert(there.node);
      update(there, wanted);
      shown.push(there);
      i++;
    } else {
      fresh.push(wanted);
      if (there) {
        there.node?.remove();
        i++;
      }
    }
  }
  insert(old[i]?.node ?? null);
  while (i < oldEnd) old[i++]?.node?.remove();
  shown.push(...old.slice(oldEnd));
  if (torn) {
    element.innerHTML = next.map(markupOf).join("");
    return readPieces(element.innerHTML);
  }
  return shown;
}

/** A place on the page. Without a page there is none. */
export const byId = (id: string): HTMLElement | null =>
  typeof document === "undefined" ? null : document.getElementById(id);

/** Brings a place on the page to show this markup, whoever drew it before and however. Tells whether that took anything. */
export function show(place: Element | null, { text }: Markup): boolean {
  if (!place) return false;
  noteWriting(watcher?.takeRecords() ?? []);
  let piece = pieceOf(place);
  if (!piece) {
    piece = newPiece("", "");
    piece.torn = true;
    bind(piece, place);
    watch(place);
  }
  if (piece.inner === text && !piece.stale && !piece.torn) return false;
  fill(piece, place, text, null);
  piece.inner = text;
  piece.torn = piece.stale = false;
  markStale(piece.parent);
  watcher?.takeRecords();
  return true;
}
