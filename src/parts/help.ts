import { closeIfOpen, closeLayer, showLayer } from "../core/dialogs";
import { type Hole, html, inColour, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";

/** The button under what the player only has to read. */
export const gotIt = (layer: string, colour = ""): Markup => html`
  <div class="dialog-buttons">
    <button class="btn" style="${colour && `border-color:${colour};color:${colour}`}" ${tap(closeLayer, layer)}>${tMisc("Got it")}</button>
  </div>`;

interface Help {
  title: string;
  /** Of what it is about. */
  colour?: string;
  body: Hole;
}

/** Opens a window that explains something, over the one that may be open; asked for again, it closes. */
export function toggleHelp(layer: string, { title, colour, body }: Help): void {
  if (closeIfOpen(layer)) return;
  showLayer(layer, colour ? inColour(colour, title) : title, html`${body}${gotIt(layer, colour)}`);
}
