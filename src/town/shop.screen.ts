import "./shop.css";
import { icon } from "../art/icon";
import { fmtG } from "../core/format";
import { type Hole, html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _skillDisplayName, tBackTo, tMisc, tPlace } from "../core/text";
import { backFromShop, goToTown, town } from "./view";

/* What the buildings of the town have in common. */

const toStreets = (): Markup => html`<button class="btn btn-sm" ${tap(goToTown, "city")}>${tMisc("Back")}</button>`;

/** A look inside with the name over it, perhaps a line about the place, and the way out. */
export const townHead = (picture: string, name: string, about: string | null, back = toStreets()): Markup => html`
  <div class="town-head">
    <div style="--picture:url(Assets/Places/vael_${picture}.png)">${icon(picture, 36)}<h2>${tPlace(name)}</h2></div>
    ${about && html`<p>${about}</p>`}${back}
  </div>`;

/** The way back to the screen that a shop was opened from, or nothing where the player came through the streets. */
export function _backFromShopHtml(): Markup | undefined {
  const from = town._returnFrom;
  if (!from) return undefined;
  const label = from.type === "items" ? tMisc("Back to Items") : tBackTo(_skillDisplayName(from.skill));
  return html`<button class="btn btn-sm" ${tap(backFromShop)}>${label}</button>`;
}

/** A button that trades at once: what for, and the gold that it costs or brings. */
export const tradeButton = (label: Hole, gold: number, open: boolean, call: Markup): Markup =>
  html`<button class="btn trade" ${open ? call : "disabled"}>${label && html`<b>${label}</b>`}<span>${fmtG(gold)}</span></button>`;

export const GOODS_PICTURE = 20;
/** About as many pixels as a line of goods is high. */
export const GOODS_HEIGHT = 57;

/** At least so many pixels stand above what is sold. */
export const HEAD_HEIGHT = 200;

/** A line of a shop's list. */
export const goods = (picture: Markup, name: Hole, about: Hole, buttons: Hole): Markup => html`
  <div class="goods">${picture}<div><b>${name}</b><p>${about}</p></div>${buttons}</div>`;
