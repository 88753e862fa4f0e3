import { icon } from "../art/icon";
import { SKILL_BOSS_PASS_GOLD, SKILL_BOSSES } from "../content/weekly-bosses";
import { closeLayer, showLayer } from "../core/dialogs";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, inColour, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tMisc } from "../core/text";
import { _buySkillBossPassConfirmed, canBuyPass } from "./pass";

const WINDOW = "skill-boss-pass-modal";
const PRICE = fmt(SKILL_BOSS_PASS_GOLD);

function buyAndClose(): void {
  closeLayer(WINDOW);
  _buySkillBossPassConfirmed();
}

/** Asks before the pass is bought. */
export function buySkillBossPass(): void {
  if (!canBuyPass()) return;
  showLayer(
    WINDOW,
    _fill(tMisc("Buy a Gathering Pass Scroll for {0} gold?"), PRICE),
    html`
      <div class="boss-pass">
        ${icon("gathering_pass", 56)}
        <b>${tMisc("Gathering Pass Scroll")}</b>
        <span>${tMisc("Skips the Darkwood Forest boss fight")}</span>
        ${inColour(SKILL_BOSSES[0].color, tMisc("Unlocks the gathering bosses"))}
        <span class="text-dim">${tMisc("Yours forever, no fight needed.")}</span>
        <span>${tMisc("Cost")} <b class="text-gold">${PRICE} ${tMisc("Gold")}</b></span>
      </div>
      <div class="dialog-buttons">
        <button class="btn" ${tap(closeLayer, WINDOW)}>${tMisc("Cancel")}</button>
        <button class="btn good" ${tap(buyAndClose)}>${tMisc("Buy")}</button>
      </div>`,
  );
}

/** What a locked screen offers instead of the fight. */
export const _skillBossPassOfferHtml = (compact: boolean): Markup =>
  game.gold < SKILL_BOSS_PASS_GOLD
    ? html`<div class="pass-hint ${compact && "compact"}">${tMisc("Or buy a Gathering Pass Scroll at the Vael Supply Shop")}</div>`
    : html`<button class="btn pass-offer" ${tap(buySkillBossPass)}>${_fill(tMisc("Buy the Gathering Pass Scroll ({0} gold)"), PRICE)}</button>`;
