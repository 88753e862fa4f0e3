/*
 * Asks the player to confirm the sacrifice of one rune for another, and carries it out on consent.
 * `confirmSacrificeDragonfire` checks the state and builds the dialog; its second button leads to
 * `sacrifice`, which checks again before it closes the dialog.
 */
import { itemIcon } from "../art/item-icon";
import { ARCANE_ARTS } from "../content/arcane";
import { closeModal, modal, showModal } from "../core/dialogs";
import { fmt } from "../core/format";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc } from "../core/text";
import { notify } from "../core/toasts";
import {
  _wraithSacrificeState,
  LIFTED_RUNE,
  SACRIFICED_RUNE,
  sacrificeDragonfireRune,
  sacrificeTierName,
  WRAITH_SACRIFICE_TIER,
} from "./summon";

const ICON_SIZE = 48;

function sacrifice(): void {
  // The state is read afresh, as it may have changed while the dialog stood open. If it no longer
  // allows the sacrifice, the dialog stays, and the call below is made all the same.
  if (_wraithSacrificeState().can) closeModal();
  sacrificeDragonfireRune();
}

/** Asks before a rune and its unlock are given up for good. */
export function confirmSacrificeDragonfire(): void {
  const state = _wraithSacrificeState();
  // The rune's own row supplies the price of a new unlock: `require` of its `spell`.
  const rune = ARCANE_ARTS.runes.find(({ name }) => name === SACRIFICED_RUNE);
  if (!state.can || !rune) {
    notify(state.why, "error");
    return;
  }
  const spent = getItemDisplay(SACRIFICED_RUNE);
  const lifted = getItemDisplay(LIFTED_RUNE);
  const tierLook = `rarity-text-${WRAITH_SACRIFICE_TIER}`;
  // The places are filled further down in this order: the rune given up, the amount, the spell.
  const price = tMisc("The {0} and its unlock are lost. Unlocking it again takes another {1} {2}.");
  showModal(
    modal(
      _fill(tMisc("Sacrifice {0}"), spent),
      html`<div style="display:flex;align-items:center;justify-content:center;gap:12px">
          ${itemIcon(SACRIFICED_RUNE, ICON_SIZE)}<span>→</span>${itemIcon(LIFTED_RUNE, ICON_SIZE)}
        </div>
        <p style="text-align:center">
          ${_fill(tMisc("Your {0} becomes"), lifted)}<br>
          <strong class="${tierLook}">${sacrificeTierName()} ${lifted}</strong>
        </p>
        <p style="color:var(--dim)">${_fill(price, spent, fmt(rune.require), getItemDisplay(rune.spell))}</p>
        <div class="dialog-buttons">
          <button class="btn" ${tap(closeModal)}>${tMisc("Cancel")}</button>
          <button class="btn" ${tap(sacrifice)}><span class="${tierLook}">${tMisc("Sacrifice")}</span></button>
        </div>`,
    ),
  );
}
