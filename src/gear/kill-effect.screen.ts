/*
 * Draws the dialog where an attack effect is chosen, taken off or starred. Each opening builds its
 * rows afresh from the effect table, the player's record and the current tab, then lays them over
 * the screen under one fixed layer id. Switching tabs or tapping a star changes the state first
 * and then opens the dialog again, which is how the new state gets shown. Choosing an effect or
 * leaving for the shop closes the layer before anything else happens.
 */
import "../parts/picker.css";
import "./kill-effect.css";
import { icon } from "../art/icon";
import { KILL_EFFECT_DEFS, type KillEffectId } from "../content/kill-effects";
import { closeLayer, cover, modal } from "../core/dialogs";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { screen } from "../core/screen";
import { tap } from "../core/taps";
import { getItemDisplay, tMisc } from "../core/text";
import { type ListTab, listTabs, star } from "../parts/controls";
import { shopRow } from "../parts/shop-row";
import { goToShop } from "../town/view";
import { ownsKillEffect, setKillEffect, toggleFavoriteEffect } from "./kill-effect";

/**
 * Closing the dialog doesn't reset the tab, so the next opening shows the one that was used last.
 */
const picker = { _fxPickerTab: "all" as ListTab };

const ID = "effect-picker";
const closePicker = (): void => closeLayer(ID);

function _setFxPickerTab(tab: ListTab): void {
  picker._fxPickerTab = tab;
  openCosmeticSlot();
}

function _toggleFavoriteEffectInPicker(id: KillEffectId): void {
  toggleFavoriteEffect(id);
  openCosmeticSlot();
}

/**
 * `setKillEffect` toggles, so tapping the effect that is already worn takes it off, as the "No
 * Effect" row does with null.
 */
function chooseEffect(id: KillEffectId | null): void {
  closePicker();
  setKillEffect(id);
}

function goToCosmeticShop(): void {
  closePicker();
  goToShop("enchanter", screen.currentTab === "items" ? { type: "items" } : undefined);
}

const PICTURE = 36;
const equipped = (worn: boolean): Markup | false =>
  worn && html`<small class="text-green">${tMisc("Equipped")}</small>`;

function effectRow(id: KillEffectId): Markup {
  const { name, icon: picture, desc, grad, src } = KILL_EFFECT_DEFS[id];
  const about = (text: string, mark: Markup | false = false): Markup =>
    html`${icon(picture, PICTURE)}<div class="pick-text"><b>${getItemDisplay(name)}</b><span class="pick-line">${text}</span>${mark}</div>`;
  // A row for an effect that isn't owned gets no tap and no star, so it can't be worn or starred
  // from here. Its text tells where the effect comes from instead of what it looks like.
  if (!ownsKillEffect(id))
    return html`<div class="pick-row list-row effect-row unowned">${about(src ?? tMisc("Cosmetic Shop in Vael"))}</div>`;
  return html`
    <div class="pick-row list-row effect-row" style="--grad:${grad}" ${tap(chooseEffect, id)}>
      ${about(tMisc(desc), equipped(game.killEffect === id))}
      ${star(game.favoriteEffects?.includes(id), _toggleFavoriteEffectInPicker, id)}
    </div>`;
}

/** Lets the player choose what bursts out of monsters. */
export function openCosmeticSlot(): void {
  const tab = picker._fxPickerTab;
  // Both tabs keep the order of the effect table. A player without a favorites list gets no rows
  // on the favorites tab, and the hint below takes their place.
  const effects = (Object.keys(KILL_EFFECT_DEFS) as KillEffectId[]).filter(
    (id) => tab === "all" || game.favoriteEffects?.includes(id),
  );
  const none = !game.killEffect;
  const list = html`
    ${listTabs(tab, _setFxPickerTab)}
    ${shopRow("artificer", "Cosmetic Shop", "Attack effects and flair. Looks, not stats.", tap(goToCosmeticShop))}
    <button class="pick-row list-row no-effect ${none && "chosen"}" ${tap(chooseEffect, null)}>
      <i>×</i><span class="pick-text"><b>${tMisc("No Effect")}</b></span>${equipped(none)}
    </button>
    ${effects.map(effectRow)}
    ${!effects.length && html`<p class="pick-empty">${tMisc("No favorites yet. Tap the star on any effect to save it here.")}</p>`}
    <button class="btn wide" ${tap(closePicker)}>${tMisc("Cancel")}</button>`;
  cover(ID, "cosmetic-pick-overlay", modal(tMisc("Attack Effect"), list, tap(closePicker)));
}
