import "./offer-card.css";
import { type Hole, html, type Markup } from "../core/markup";

/** Something special for sale, in a frame of its own colours. */
export const offerCard = (grad: string, picture: Markup, name: string, about: Hole, buttons: Hole): Markup => html`
  <div class="offer-card" style="--grad:${grad}">
    ${picture}<div class="offer-text"><b>${name}</b>${about}</div>${buttons}
  </div>`;
