import { countOfTier } from "../core/holdings";
import { RARITIES, TOP_TIER } from "../core/rarity";
import { canPay, passShopGuard } from "../core/shop-guard";
import { getItemDisplay, tN } from "../core/text";
import { rarityName } from "../core/tier-look";
import { notify, tierMark } from "../core/toasts";
import type { Tier } from "../core/types";
import { bestTierOf, type Fusion, fuse, fusionsOf, getForgeCost, getForgeQty, goldFor, wornTierOf } from "./forge";

export interface ForgePlan {
  /** The lowest tier first. */
  ops: readonly Fusion[];
  totalGold: number;
  /** The highest tier that comes of it; 0 when nothing can be done. */
  bestTier: Tier;
  /** Copies left in the bag afterwards, by tier. */
  qtys: readonly number[];
}

/** Goes up the tiers and fuses at each as much as `wanted` asks for and the copies allow. */
function planFusions(name: string, materialTier: number, wanted: (tier: Tier, above: number) => number): ForgePlan {
  const qtys = [0, ...RARITIES.map(({ tier }) => countOfTier(name, tier))];
  const ops: Fusion[] = [];
  for (let tier = 1; tier < TOP_TIER; tier++) {
    const here = qtys[tier] ?? 0;
    const above = qtys[tier + 1] ?? 0;
    const qty = Math.min(fusionsOf(here, tier), wanted(tier, above));
    if (qty <= 0) continue;
    ops.push({ fromTier: tier, qty, costEach: getForgeCost(materialTier, tier) });
    qtys[tier] = here - qty * getForgeQty(tier);
    qtys[tier + 1] = above + qty;
  }
  return { ops, totalGold: goldFor(ops), bestTier: (ops.at(-1)?.fromTier ?? -1) + 1, qtys };
}

/** Fuses everything that can be fused, and what comes of it too. */
export const calculateAutoForgePlan = (name: string, materialTier: number): ForgePlan =>
  planFusions(name, materialTier, () => Number.POSITIVE_INFINITY);

/** Does only what one copy of the best tier in reach takes; null when the player holds such a copy or nothing can be done. */
export function calculateForgeOnePlan(name: string, materialTier: number): ForgePlan | null {
  const { bestTier } = calculateAutoForgePlan(name, materialTier);
  if (!bestTier) return null;
  const needs: number[] = [];
  needs[bestTier] = 1;
  for (let tier = bestTier; tier > 1; tier--) {
    const missing = Math.max(0, (needs[tier] ?? 0) - countOfTier(name, tier));
    needs[tier - 1] = missing * getForgeQty(tier - 1);
  }
  const plan = planFusions(name, materialTier, (tier, above) => (needs[tier + 1] ?? 0) - above);
  return plan.ops.length ? plan : null;
}

// ---- advice

/** How close the player is to a copy that beats all others: a third one is worn, or is missing. */
export interface UpgradeHint {
  kind: "unequip" | "one more";
  tier: Tier;
}

/** What stands between the player and the next tier once the plan is done. */
export function upgradeHint(name: string, { bestTier, qtys }: ForgePlan): UpgradeHint | null {
  const worn = wornTierOf(name);
  const best = bestTierOf(name);
  for (const tier of [bestTier, worn].sort((a, b) => b - a)) {
    if (tier < Math.max(1, best) || tier === TOP_TIER) continue;
    const need = getForgeQty(tier);
    const copies = (qtys[tier] ?? 0) + (worn === tier ? 1 : 0);
    if (worn === tier && copies === need) return { kind: "unequip", tier };
    if (copies === need - 1) return { kind: "one more", tier };
  }
  return null;
}

// ---- doing it

/** Does a plan that was made just now and can be paid. */
function executeForgePlan(name: string, { ops, bestTier }: ForgePlan): void {
  if (!passShopGuard()) return;
  fuse(name, ops);
  const rarity = tierMark(rarityName(bestTier), bestTier);
  notify(tN("Forged {0} {1}!", rarity, tierMark(getItemDisplay(name), bestTier)), "legendary");
}

function tryPlan(name: string, plan: ForgePlan | null): void {
  if (!plan?.ops.length) notify(tN("Nothing to forge"), "info");
  else if (canPay(plan.totalGold)) executeForgePlan(name, plan);
}

export const executeAutoForgePlan = (name: string, materialTier: number): void =>
  tryPlan(name, calculateAutoForgePlan(name, materialTier));

export const executeForgeOnePlan = (name: string, materialTier: number): void =>
  tryPlan(name, calculateForgeOnePlan(name, materialTier));
