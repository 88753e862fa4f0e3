/** Elements that run an animation of their own and must be moved whole, never have their content replaced. */
const RUNNING_SCENES = "#ss-stage, #ss-demo";

const sameShell = (a: Element, b: Element): boolean =>
  (a.cloneNode(false) as Element).outerHTML === (b.cloneNode(false) as Element).outerHTML;

const differs = (a: Node, b: Node): boolean =>
  a instanceof Element && b instanceof Element ? a.outerHTML !== b.outerHTML : a.textContent !== b.textContent;

/**
 * Brings new markup into an element and leaves alone the top-level nodes that did not change, so that a page that is
 * redrawn at every completion doesn't flicker and keeps its scroll offsets and animations.
 */
export function _patchMain(main: Element, markup: string): void {
  const template = document.createElement("template");
  template.innerHTML = markup;
  const before = [...main.childNodes];
  const after = [...template.content.childNodes];
  if (before.length !== after.length || before.some((node, i) => node.nodeName !== after[i]?.nodeName)) {
    main.replaceChildren(template.content);
    return;
  }
  before.forEach((old, i) => {
    const next = after[i];
    if (!next || !differs(old, next)) return;
    const keeps =
      old instanceof Element &&
      next instanceof Element &&
      sameShell(old, next) &&
      !old.matches(RUNNING_SCENES) &&
      !old.querySelector(RUNNING_SCENES);
    if (keeps) old.replaceChildren(...next.childNodes);
    else old.replaceWith(next);
  });
}
