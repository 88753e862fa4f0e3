/*
 * `<div id="combat-fx-arena" data-host>`: what is in such an element belongs to whoever fills it, and no drawing touches or
 * counts it. Its own attributes follow the markup only when the markup changes; between, they too are its owner's. A host
 * with another `data-host` is another one: it begins anew, with what the markup puts into it.
 */

/** What each host was drawn from. */
const drawnFrom = new WeakMap<Element, Element>();

export const hostsIn = (place: ParentNode): Element[] => [...place.querySelectorAll("[data-host]")];

/** To be called when a page was drawn, before anybody fills its hosts. */
export function noteHosts(page: ParentNode): void {
  for (const host of hostsIn(page)) if (!drawnFrom.has(host)) drawnFrom.set(host, host.cloneNode(false) as Element);
}

/** Whether an element is a host that stays when the page is drawn again; brings its own attributes up to date. */
export function hostKept(old: Element, next: Element): boolean {
  const key = old.getAttribute("data-host");
  if (key === null || key !== next.getAttribute("data-host") || old.id !== next.id) return false;
  const before = drawnFrom.get(old) ?? next;
  for (const name of new Set([...before.getAttributeNames(), ...next.getAttributeNames()])) {
    const value = next.getAttribute(name);
    if (value === before.getAttribute(name)) continue;
    if (value === null) old.removeAttribute(name);
    else old.setAttribute(name, value);
  }
  drawnFrom.set(old, next.cloneNode(false) as Element);
  return true;
}
