import { monotonicNow } from "./clock";
import { type Hole, html, type Markup, NOTHING } from "./markup";
import { refreshTab } from "./screen";
import { byId, show } from "./show";
import { runCall, tap } from "./taps";
import { tMisc } from "./text";
import { after, cancel } from "./timers";

const container = (): HTMLElement | null => byId("modal-container");

/** When it came, by the clock that stamps events, too. */
export const newestWindow = { cameAt: Number.NEGATIVE_INFINITY };

/** A window can open while the player types behind it; the keyboard would cover half of it. */
function putKeyboardAway(): void {
  (document.activeElement as HTMLElement | null)?.blur();
}

/** Puts a dialog, backdrop and all, in the place of the one that is open. */
export function showModal(markup: Markup): void {
  const place = container();
  if (!place) return;
  putKeyboardAway();
  // No window turns into another one bit by bit.
  show(place, NOTHING);
  show(place, markup);
  newestWindow.cameAt = monotonicNow();
}

export const modalOpen = (): boolean => Boolean(container()?.firstElementChild);

export function closeModal(): void {
  show(container(), NOTHING);
  refreshTab("combat");
}

/** A tap inside a dialog that nothing answers: it must not reach the backdrop. */
function keepOpen(): void {}

/** The usual dialog: a title with a close button and a body. The backdrop closes it too. */
export const modal = (title: Hole, body: Hole, close = tap(closeModal)): Markup => html`
  <div class="modal-overlay cover" ${close}>
    <div class="modal" role="dialog" ${tap(keepOpen)}>
      <div class="modal-header">
        <div class="modal-title">${title}</div>
        <button class="modal-close" aria-label="${tMisc("Close")}" ${close}>×</button>
      </div>
      <div class="modal-body">${body}</div>
    </div>
  </div>`;

function addLayer(look: string, content: Markup): HTMLElement {
  const layer = document.createElement("div");
  layer.className = look;
  show(layer, content);
  document.body.append(layer);
  newestWindow.cameAt = monotonicNow();
  return layer;
}

/** Shows something over the page, in a layer with this id; one that is there already is drawn again. */
export function cover(id: string, look: string, content: Markup): HTMLElement {
  const open = byId(id);
  if (open) show(open, content);
  const layer = open ?? addLayer(look, content);
  layer.id = id;
  return layer;
}

export const layerOpen = (id: string): boolean => byId(id) !== null;

export const closeLayer = (id: string): void => byId(id)?.remove();

/** For a window that closes when it is asked for again. Tells whether it was open. */
export function closeIfOpen(id: string): boolean {
  const open = layerOpen(id);
  closeLayer(id);
  return open;
}

/** Leaves the open dialog as its own button does, since it may have a reason to stay; one without a button just closes. */
export function leaveModal(): void {
  const button = container()?.querySelector<HTMLElement>(".modal-close");
  if (button) runCall(button.dataset.tap ?? "");
  else closeModal();
}

/** Opens a window that leaves an open dialog alone, in the place of the one with the same id. */
export function showLayer(id: string, title: Hole, body: Hole, close = tap(closeLayer, id)): void {
  closeLayer(id);
  putKeyboardAway();
  cover(id, "", modal(title, body, close));
}

const SHOWN_MS = 5000;
const FADE_MS = 400;

interface PassingCard {
  /** Takes the place of the one before; `gone` runs once it has left by itself or was closed. */
  show(card: Markup, gone?: () => void): void;
  close(): void;
  /** Takes it away at once. */
  hide(): void;
}

/** A card over the page that leaves by itself after a while. Its class fades it out while it is `leaving`. */
export function passingCard(look: string): PassingCard {
  let shown: { layer: HTMLElement; timer: number; gone?: (() => void) | undefined } | null = null;
  const hide = (): void => {
    cancel(shown?.timer ?? null);
    shown?.layer.remove();
    shown = null;
  };
  const close = (): void => {
    if (!shown) return;
    const { layer, timer, gone } = shown;
    cancel(timer);
    layer.classList.add("leaving");
    shown.timer = after(FADE_MS, () => {
      hide();
      gone?.();
    });
  };
  const open = (card: Markup, gone?: () => void): void => {
    hide();
    shown = { layer: addLayer(look, card), timer: after(SHOWN_MS, close), gone };
  };
  return { show: open, close, hide };
}
