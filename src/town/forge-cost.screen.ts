import { icon } from "../art/icon";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { _fill, tMisc } from "../core/text";

/* What the two views of the forge's window share. */

export const goldText = (gold: number): Markup => html`<span class="forge-gold">${icon("gold", 14)}${fmt(gold)}</span>`;

/** What a fusion or a plan costs in all; red when the player can't pay it. */
export const totalCost = (gold: number): Markup => html`
  <div class="forge-total ${gold > game.gold && "missing"}"><span>${tMisc("Total Cost")}</span>${goldText(gold)}</div>`;

export const missingGold = (gold: number): Markup | false =>
  gold > game.gold &&
  html`<div class="forge-short missing">${_fill(tMisc("Need {0} more gold"), fmt(gold - game.gold))}</div>`;
