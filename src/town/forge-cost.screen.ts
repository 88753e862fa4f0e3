import { icon } from "../art/icon";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { _fill, rich, tMisc } from "../core/text";
import { tierWord } from "../core/tier-look";
import type { Tier } from "../core/types";
import { getForgeQty } from "./forge";

/* What the forge and the two views of its window share. */

/** How many copies of a tier make one of the next. */
export const fusionRule = (from: Tier): Markup => rich(tMisc("{0}x → 1x {1}"), getForgeQty(from), tierWord(from + 1));

export const goldText = (gold: number): Markup => html`<span class="forge-gold">${icon("gold", 14)}${fmt(gold)}</span>`;

/** What a fusion or a plan costs in all; red when the player can't pay it. */
export const totalCost = (gold: number): Markup => html`
  <div class="forge-total ${gold > game.gold && "missing"}"><span>${tMisc("Total Cost")}</span>${goldText(gold)}</div>`;

export const missingGold = (gold: number): Markup | false =>
  gold > game.gold &&
  html`<div class="forge-short missing">${_fill(tMisc("Need {0} more gold"), fmt(gold - game.gold))}</div>`;
