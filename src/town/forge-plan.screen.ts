/*
 * Draws the auto-forge view of the forge window: what a full plan would fuse, cost and lead to,
 * and whether that beats what the player has. planView works the plan out afresh and hands the
 * same one to the comparison, the steps and the verdict, so they agree. The buttons carry only the
 * item's name and material tier, and the plan is made again at the tap.
 */
import { icon } from "../art/icon";
import { game } from "../core/game";
import { type Hole, html, inColour, type Markup } from "../core/markup";
import { TOP_TIER } from "../core/rarity";
import { tap } from "../core/taps";
import { _fill, rich, tMisc } from "../core/text";
import { tierWord } from "../core/tier-look";
import type { Tier } from "../core/types";
import { bestHeldTier, bestTierOf, getForgeQty, wornTierOf } from "./forge";
import { goldText, missingGold, totalCost } from "./forge-cost.screen";
import {
  calculateAutoForgePlan,
  calculateForgeOnePlan,
  executeAutoForgePlan,
  executeForgeOnePlan,
  type ForgePlan,
  type UpgradeHint,
  upgradeHint,
} from "./forge-plan";

/**
 * `best` only decides whether the item counts as maxed. The number comes from `tiers`, the plan's
 * tier minus the one shown beside it: 5 against 3 reads as 2 tiers up.
 */
function difference(best: Tier, tiers: number): Markup {
  if (best === TOP_TIER) return html`<small class="missing">${tMisc("maxed")}</small>`;
  if (!tiers) return html`<small>${tMisc("no upgrade")}</small>`;
  if (tiers > 0)
    return html`<small class="text-green">▲ ${_fill(tMisc(tiers === 1 ? "{0} tier up" : "{0} tiers up"), tiers)}</small>`;
  return html`<small class="missing">▼ ${_fill(tMisc(tiers === -1 ? "{0} tier down" : "{0} tiers down"), -tiers)}</small>`;
}

function comparison(name: string, bestTier: Tier): Markup {
  const worn = wornTierOf(name);
  // A worn copy goes first, even if the bag holds a better one; the bag counts only when none is
  // worn.
  const now = worn || bestHeldTier(name);
  return html`
    <div class="forge-versus">
      <div><span>${worn ? tMisc("equipped") : tMisc("best owned")}</span><b>${tierWord(now)}</b></div>
      <i>${tMisc("vs")}</i>
      <div><span>${tMisc("can forge")}</span><b>${tierWord(bestTier)}</b>${difference(bestTierOf(name), bestTier - now)}</div>
    </div>`;
}

/**
 * qty counts the copies made, so the left side multiplies it: 4 fusions of 3 copies each read ×12
 * → ×4.
 */
const steps = ({ ops }: ForgePlan): Markup => html`
  <div class="forge-steps">
    ${ops.map(
      ({ fromTier, qty, costEach }) => html`
        <div>
          <span>${tierWord(fromTier)} ×${qty * getForgeQty(fromTier)} → ${tierWord(fromTier + 1)} ×${qty}</span>
          ${goldText(qty * costEach)}
        </div>`,
    )}
  </div>`;

// ---- advice

function hintText({ kind, tier }: UpgradeHint): Markup {
  const [own, next] = [tierWord(tier), tierWord(tier + 1)];
  return kind === "unequip"
    ? inColour("var(--amber)", rich(tMisc("Unequip your {0} to upgrade to {1}"), own, next))
    : rich(tMisc("Need 1 more {0} to upgrade to {1}"), own, next);
}

/**
 * A falsy line leaves no paragraph, so callers can pass a hint that may be null.
 */
const advice = (look: string, ...lines: Hole[]): Markup =>
  html`<div class="forge-advice ${look}">${lines.map((line) => line && html`<p>${line}</p>`)}</div>`;

function verdict(name: string, plan: ForgePlan): Markup {
  const best = bestTierOf(name);
  // Above 0 the player already has better: a best of 5 against a plan up to 3 gives 2. Below 0 the
  // plan wins, and at 0 it only adds another copy of the best tier.
  const above = best - plan.bestTier;
  if (best === TOP_TIER) return advice("bad", tMisc("You already have this item maxed!"));
  if (above < 0) return advice("good", tMisc("This is an improvement"));
  // The hint counts the copies left after the plan, so it speaks of the step beyond it.
  const hint = upgradeHint(name, plan);
  if (above > 0) {
    const higher =
      above === 1 ? tMisc("You already own {0}, {1} tier higher") : tMisc("You already own {0}, {1} tiers higher");
    return advice(
      "bad",
      tMisc("This won't be an improvement"),
      rich(higher, tierWord(best), above),
      hint && hintText(hint),
    );
  }
  if (!hint) return advice("", rich(tMisc("You'll get 1 more {0}"), tierWord(best)));
  return advice(hint.kind === "unequip" ? "amber" : "", hintText(hint));
}

// ---- the view

const forgeButton = (label: string, gold: number, active: boolean, call: Markup): Markup => html`
  <button class="btn forge-btn ${active && "magic"}" ${call}>
    <span>${icon("pack_autoforge", 16)}${label}</span>${goldText(gold)}
  </button>`;

/** Everything that auto-forge would do with an item, before it does it. */
export function planView(name: string, materialTier: number, back: Markup): Markup {
  const plan = calculateAutoForgePlan(name, materialTier);
  const backButton = html`<button class="btn" ${back}>${tMisc("Back")}</button>`;
  // Without steps there is nothing to compare or pay. Only a worn copy that would complete a
  // fusion gets its own advice here; a hint that one more is missing gives way to the general
  // text.
  if (!plan.ops.length) {
    const hint = upgradeHint(name, plan);
    return html`
      ${
        hint?.kind === "unequip"
          ? advice("amber", hintText(hint))
          : advice("", tMisc("Nothing to cascade, need at least 3 of the same tier."))
      }
      <div class="dialog-buttons">${backButton}</div>`;
  }
  // With 3 copies to a fusion, 9 of tier 1 and nothing else lead to the same fusions either way,
  // so Forge 1 is left out. With 12, the full plan makes four first fusions and this one three, so
  // both buttons appear.
  const one = calculateForgeOnePlan(name, materialTier);
  // A tie still counts as worth it. This and the gold affect only the highlight: the button can be
  // tapped regardless, and canPay decides then.
  const worth = bestTierOf(name) <= plan.bestTier;
  const button = (label: string, { totalGold }: ForgePlan, call: Markup): Markup =>
    forgeButton(label, totalGold, worth && game.gold >= totalGold, call);
  return html`
    ${comparison(name, plan.bestTier)}
    ${steps(plan)}
    ${totalCost(plan.totalGold)}
    ${verdict(name, plan)}
    ${missingGold(plan.totalGold)}
    <div class="dialog-buttons forge-buttons">
      ${backButton}
      ${
        one &&
        one.totalGold !== plan.totalGold &&
        button(tMisc("Forge 1"), one, tap(executeForgeOnePlan, name, materialTier))
      }
      ${button(tMisc("Forge All"), plan, tap(executeAutoForgePlan, name, materialTier))}
    </div>`;
}
