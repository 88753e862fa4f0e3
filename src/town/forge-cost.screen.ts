import { icon } from "../art/icon";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { _fill, tMisc } from "../core/text";

/* What the two views of the forge's window share. */

export const goldText = (gold: number): Markup => html`<span class="forge-gold">${icon("gold", 14)}${fmt(gold)}</span>`;

/** The sum, and what the player lacks of it. */
export function totalCost(gold: number): Markup {
  const missing = gold - game.gold;
  return html`
    <div class="forge-total ${missing > 0 && "missing"}"><span>${tMisc("Total Cost")}</span>${goldText(gold)}</div>
    ${missing > 0 && html`<div class="forge-short missing">${_fill(tMisc("Need {0} more gold"), fmt(missing))}</div>`}`;
}
