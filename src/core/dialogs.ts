import { html, type Hole, type Markup } from "./markup";
import { refreshTab } from "./screen";
import { tap } from "./taps";

const container = (): HTMLElement | null =>
  typeof document === "undefined" ? null : document.getElementById("modal-container");

/** Puts a dialog, backdrop and all, in the place of the one that is open. */
export function showModal(markup: Markup): void {
  const place = container();
  if (place) place.innerHTML = markup.text;
}

export const modalOpen = (): boolean => Boolean(container()?.innerHTML.trim());

export function closeModal(): void {
  container()?.replaceChildren();
  refreshTab("combat");
}

/** A tap inside a dialog that nothing answers: it must not reach the backdrop. */
export function keepOpen(): void {}

/** The usual dialog: a title with a close button and a body. The backdrop closes it too. */
export const modal = (title: Hole, body: Hole): Markup => html`
  <div class="modal-overlay" ${tap(closeModal)}>
    <div class="modal" role="dialog" ${tap(keepOpen)}>
      <div class="modal-header">
        <div class="modal-title">${title}</div>
        <button class="modal-close" aria-label="Close" ${tap(closeModal)}>×</button>
      </div>
      <div class="modal-body">${body}</div>
    </div>
  </div>`;
