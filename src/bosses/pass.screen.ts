/*
 * Offers the pass for gold, and sells it only after a question. A locked screen shows a hint or a
 * button, depending on the player's gold; the button opens the question, and agreeing to it hands
 * over to `./pass`, which takes the gold.
 */
import { icon } from "../art/icon";
import { SKILL_BOSS_PASS_GOLD, SKILL_BOSSES } from "../content/weekly-bosses";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, inColour, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tMisc } from "../core/text";
import { confirmDeal } from "../parts/deal";
import { _buySkillBossPassConfirmed, canBuyPass } from "./pass";

/**
 * Formatted once on loading, for the texts only; comparisons and the deal itself use the plain
 * number.
 */
const PRICE = fmt(SKILL_BOSS_PASS_GOLD);

/** Asks before the pass is bought. */
export function buySkillBossPass(): void {
  // The offer compares nothing but gold, and may have been drawn a while ago, so a tap can come to
  // nothing here without a word.
  if (!canBuyPass()) return;
  confirmDeal({
    title: _fill(tMisc("Buy a Gathering Pass Scroll for {0} gold?"), PRICE),
    picture: icon("gathering_pass", 56),
    name: tMisc("Gathering Pass Scroll"),
    text: html`${tMisc("Skips the Darkwood Forest boss fight")}<br>
      ${inColour(SKILL_BOSSES[0].color, tMisc("Unlocks the gathering bosses"))}<br>
      ${tMisc("Yours forever, no fight needed.")}`,
    gold: SKILL_BOSS_PASS_GOLD,
    label: tMisc("Cost"),
    answer: tMisc("Buy"),
    agree: _buySkillBossPassConfirmed,
  });
}

/** What a locked screen offers instead of the fight. */
export const _skillBossPassOfferHtml = (compact: boolean): Markup =>
  game.gold < SKILL_BOSS_PASS_GOLD
    ? html`<div class="pass-hint ${compact && "compact"}">${tMisc("Or buy a Gathering Pass Scroll at the Vael Supply Shop")}</div>`
    : html`<button class="btn pass-offer" ${tap(buySkillBossPass)}>${_fill(tMisc("Buy the Gathering Pass Scroll ({0} gold)"), PRICE)}</button>`;
