import "./rarities.css";
import { modal, showModal } from "../core/dialogs";
import { rarityOneIn } from "../core/format";
import { html, type Markup } from "../core/markup";
import { RARITIES, rarityRealChance } from "../core/rarity";
import { tap } from "../core/taps";
import { tMisc, tRarity } from "../core/text";
import { inTierColour } from "../core/tier-look";

/** A chance as a percentage without needless zeros. */
const percent = (chance: number): string => `${(chance * 100).toFixed(6).replace(/\.?0+$/, "")}%`;

/** Every tier with its odds and what it does to stats. */
export const renderRarityTable = (): Markup => html`
  <div class="card">
    <div class="rarity-row head">
      <span>${tMisc("Rarity")}</span>
      <span>${tMisc("Tier")}</span>
      <span>${tMisc("Drop Rate")} <button class="rarity-help" aria-label="?" ${tap(showRarityInfo)}>?</button></span>
      <span>${tMisc("Mult")}</span>
    </div>
    ${RARITIES.map(
      (row) => html`<div class="rarity-row">
        <b>${inTierColour(row.tier, tRarity(row.name))}</b>
        <span class="quiet">${row.tier}</span>
        <span>${rarityOneIn(rarityRealChance(row))}</span>
        <b>${inTierColour(row.tier, `${row.mult.toFixed(2)}x`)}</b>
      </div>`,
    )}
  </div>`;

function showRarityInfo(): void {
  const rows = RARITIES.map((row) => {
    const chance = rarityRealChance(row);
    return html`<div class="odds-row">
      <span class="quiet">${row.tier}</span>
      <b>${inTierColour(row.tier, tRarity(row.name))}</b>
      <span>${percent(chance)}</span>
      <span class="quiet">${rarityOneIn(chance)}</span>
    </div>`;
  });
  showModal(
    modal(
      tMisc("Rarity Tiers"),
      html`<p class="quiet">${tMisc("The real odds of each rarity when gear drops or is crafted.")}</p>
        ${rows}
        <p class="quiet">${tMisc("Chests with a minimum rarity roll from that rarity up, as if it were Common.")}</p>`,
    ),
  );
}
