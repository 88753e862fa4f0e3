import "./shop-row.css";
import { icon } from "../art/icon";
import { html, type Markup } from "../core/markup";
import { tGoTo, tPlace } from "../core/text";

/** The way from a window in which the player chooses to the shop that has more to choose from. */
export const shopRow = (picture: string, shop: string, about: string, call: Markup): Markup => html`
  <button class="list-row shop-row" ${call}>
    ${icon(picture, 36)}<span><b>${tGoTo(tPlace(shop))}</b>${tPlace(about)}</span><i class="fold-arrow"></i>
  </button>`;
