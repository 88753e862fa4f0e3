/*
 * Draws the shop of kill effects and answers its taps. An effect sold for gold becomes a card
 * whose button follows from the saved state: a price while unowned, Equip once owned, a plain mark
 * while in use. Buying goes through a dialog first, whereas Equip calls setKillEffect straight
 * from the tap.
 */
import { icon } from "../art/icon";
import { KILL_EFFECT_DEFS, type KillEffectId } from "../content/kill-effects";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tPlace } from "../core/text";
import { setKillEffect } from "../gear/kill-effect";
import { dimLine } from "../parts/controls";
import { confirmDeal } from "../parts/deal";
import { offerCard } from "../parts/offer-card";
import { townHead } from "./shop.screen";
import { _confirmBuyEnchanterEffect, canBuyEffect, isSoldForGold } from "./shops";

function buyEnchanterEffect(id: KillEffectId): void {
  // Checked at the tap, because the price button is drawn for an unowned effect without asking
  // canBuyEffect.
  if (!canBuyEffect(id)) return;
  const { name, icon: picture, desc, goldCost = 0 } = KILL_EFFECT_DEFS[id];
  const shown = getItemDisplay(name);
  confirmDeal({
    title: _fill(tMisc("Buy {0}?"), shown),
    picture: icon(picture, 56),
    name: shown,
    text: tMisc(desc),
    gold: goldCost,
    label: tMisc("Cost"),
    answer: tMisc("Buy"),
    // The purchase is left to this callback; up to here nothing has been bought.
    agree: () => _confirmBuyEnchanterEffect(id),
  });
}

function answer(id: KillEffectId): Markup {
  // Without any record of owned effects, each one counts as unowned and shows its price.
  if (!game.killEffectsOwned?.[id])
    return html`<button class="btn price" ${tap(buyEnchanterEffect, id)}>${fmt(KILL_EFFECT_DEFS[id].goldCost ?? 0)}</button>`;
  return game.killEffect === id
    ? html`<b class="text-green">${tMisc("Equipped")}</b>`
    : html`<button class="btn good" ${tap(setKillEffect, id)}>${tMisc("Equip")}</button>`;
}

function effectCard(id: KillEffectId): Markup {
  const { name, icon: picture, desc, grad } = KILL_EFFECT_DEFS[id];
  const about = html`<p>${tMisc(desc)}</p><small>${tMisc("Attack Effect")}</small>`;
  return offerCard(grad, icon(picture, 44), getItemDisplay(name), about, answer(id));
}

export function renderVaelEnchanter(): Markup {
  // Object.keys returns plain strings, hence the cast; the cards keep the order of the
  // definitions.
  const offered = (Object.keys(KILL_EFFECT_DEFS) as KillEffectId[]).filter(isSoldForGold);
  return html`
    <div id="cosmetic-shop">
      ${townHead("artificer", "Cosmetic Shop", tPlace("Everything here is beautiful and none of it helps you fight."))}
      ${offered.length ? offered.map(effectCard) : dimLine(tMisc("Nothing in stock."))}
      ${dimLine(tMisc("Equip and swap effects any time from the cosmetic slot next to your pet."))}
    </div>`;
}
