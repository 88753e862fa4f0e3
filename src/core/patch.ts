import { hostKept, hostsIn } from "./hosts";
import { IDENTITY, rewrite } from "./rewrite";

/** Whether one element can turn into the other without anything odd to be seen. What holds a host must stay with it. */
const sameKind = (old: Element, next: Element): boolean =>
  IDENTITY.every((name) => old.getAttribute(name) === next.getAttribute(name)) ||
  (old.id === next.id && hostsIn(old).some(({ id }) => hostsIn(next).some((host) => host.id === id)));

function copyAttributes(old: Element, next: Element): void {
  for (const name of old.getAttributeNames()) if (!next.hasAttribute(name)) old.removeAttribute(name);
  for (const name of next.getAttributeNames()) {
    const value = next.getAttribute(name) ?? "";
    if (old.getAttribute(name) !== value) old.setAttribute(name, value);
  }
}

function patchNode(old: ChildNode, next: ChildNode): void {
  if (old.isEqualNode(next)) return;
  if (old instanceof Text && next instanceof Text) old.data = next.data;
  else if (old instanceof Element && next instanceof Element && hostKept(old, next)) return;
  else if (old instanceof Element && next instanceof Element && old.nodeName === next.nodeName && sameKind(old, next)) {
    copyAttributes(old, next);
    patchChildren(old, next);
  } else old.replaceWith(next);
}

function patchChildren(old: Element, next: ParentNode): void {
  const children = [...next.childNodes];
  let node = old.firstChild;
  for (const other of children) {
    const following = node?.nextSibling ?? null;
    if (node) patchNode(node, other);
    else old.append(other);
    node = following;
  }
  while (old.childNodes.length > children.length) old.lastChild?.remove();
}

const latest = new WeakMap<Element, string>();

/** As `_patchMain`, for a place that nothing else changes: the same markup again costs nothing. */
export function patchIfNew(place: Element, markup: string): void {
  const before = latest.get(place);
  if (before === markup) return;
  latest.set(place, markup);
  patchLittle(place, markup, before);
}

/**
 * As `_patchMain`, for a place in which mostly texts change: then the browser needn't read the markup, which takes longer
 * than the rest. It helps to know what the place was drawn from; what it holds now says so only of the plainest markup.
 */
export function patchLittle(place: Element, markup: string, before = place.innerHTML): void {
  if (before !== markup && !rewrite(place, before, markup)) _patchMain(place, markup);
}

/**
 * Brings new markup into an element and leaves alone every node that can stay, since a page may be redrawn at every
 * completion: pictures don't flicker, a bar moves on smoothly, and a button keeps the finger that is on it. Give a page
 * an id of its own, so that it never turns into another one bit by bit.
 */
export function _patchMain(main: Element, markup: string): void {
  const template = document.createElement("template");
  template.innerHTML = markup;
  patchChildren(main, template.content);
}
