import "./weights.css";
import { type AutoEquipWeights, game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { saveGame } from "../core/save";
import { show } from "../core/show";
import { changed, tap, typed } from "../core/taps";
import { tMisc } from "../core/text";
import {
  _getAutoEquipWeights,
  gearChoice,
  resetAutoEquipWeights,
  toggleAutoEquipAdvanced,
  toggleWeightsLock,
  updateAutoEquipWeight,
} from "./best-gear";
import { sliderLock } from "./locks.screen";

const LABELS = { offense: "Offense", defense: "Defense", lifesteal: "Lifesteal" } as const;
const KEYS = Object.keys(LABELS) as (keyof AutoEquipWeights)[];

function slideWeight(key: keyof AutoEquipWeights, value: string): void {
  if (!gearChoice.weightsUnlocked) return;
  updateAutoEquipWeight(key, value);
  const weight = _getAutoEquipWeights()[key];
  show(document.getElementById(`weight-${key}`), html`${weight.toFixed(1)}`);
  show(document.getElementById(`weight-sum-${key}`), html`${weight}`);
}

const slider = (key: keyof AutoEquipWeights, weight: number): Markup => html`
  <label class="weight-row">
    <span>${tMisc(LABELS[key])}</span>
    <input type="range" min="0" max="3" step="0.5" value="${weight}"
      ${!gearChoice.weightsUnlocked && html`disabled`} ${typed(slideWeight, key)} ${changed(saveGame)}>
    <b id="weight-${key}">${weight.toFixed(1)}</b>
  </label>`;

/** What the choice of the best gear goes by; unfolds for changing it. Its title stands before the weights or above them. */
export function weightsPanel(title: string, place: "before" | "above"): Markup {
  const weights = _getAutoEquipWeights();
  const open = game.autoEquipAdvancedOpen;
  return html`
    <div class="weights ${place}">
      <button class="weights-head" aria-expanded="${String(open)}" ${tap(toggleAutoEquipAdvanced)}>
        <span>${title}</span>
        <span class="weights-sum">${KEYS.map(
          (key, i) => html`${i > 0 && " · "}${tMisc(LABELS[key])}\u00a0<b id="weight-sum-${key}">${weights[key]}</b>`,
        )}</span>
        <i class="fold-arrow ${open && "open"}"></i>
      </button>
      ${
        open &&
        html`<div>
        <div class="weights-lock">${sliderLock(gearChoice.weightsUnlocked, tap(toggleWeightsLock), "Unlock to adjust")}</div>
        ${KEYS.map((key) => slider(key, weights[key]))}
        <div class="weights-foot">
          <button class="btn btn-sm" ${tap(resetAutoEquipWeights)}>${tMisc("Restore defaults")}</button>
          <span>${tMisc("Tip: Lifesteal weight 1 ≈ 10 stat points per 1% lifesteal")}</span>
        </div>
      </div>`
      }
    </div>`;
}
