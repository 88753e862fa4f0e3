import { game } from "../core/game";
import { countOfTier } from "../core/holdings";
import { remembered } from "../core/lookup";
import { TOP_TIER } from "../core/rarity";
import type { Tier } from "../core/types";
import { wornTiers } from "../gear/worn";
import { getPawnInfo } from "./pawn";

/* What the town pays for gear, and which copies the player can do without. */

/** The price of the highest tier is the same for all gear of a rank. */
const TOP_PRICE = 5e7;
const TOP_PRICE_GROWTH = 20;
/** The best material. */
export const TOP_RANK = 9;
/** The part of its base that a Common copy of the lowest rank brings, and what each rank adds to it. */
const COMMON_SHARE = 0.03;
const RANK_BONUS = 0.125;
/** No tier is worth more than this many of the one below it. */
const STEEPEST = 2.9;

interface Scale {
  common: number;
  step: number;
}

const scaleOf = remembered((name): Scale | null => {
  const info = getPawnInfo(name);
  if (!info) return null;
  const { base, rank } = info;
  const common = base * COMMON_SHARE * (1 + RANK_BONUS * (rank - 1));
  const top = TOP_PRICE * TOP_PRICE_GROWTH ** ((rank - 1) / (TOP_RANK - 1));
  return { common, step: Math.min(STEEPEST, (top / common) ** (1 / (TOP_TIER - 1))) };
});

/** Gold for one copy of a tier; 0 for what the town doesn't buy. */
export function _gearSellPrice(name: string, tier: Tier = 1): number {
  const scale = scaleOf(name);
  return scale ? Math.max(1, Math.floor(scale.common * scale.step ** (tier - 1))) : 0;
}

/** Copies of one tier that can be sold now. */
export interface GearSale {
  name: string;
  tier: Tier;
  qty: number;
  /** For one copy. */
  price: number;
  /** Whether a copy of this tier stays with the player. */
  kept: boolean;
}

/** The best copy stays, unless an equal or a better one is worn. */
const keepsBest = (name: string, best: Tier, worn: ReadonlyMap<string, Tier>): boolean => (worn.get(name) ?? 0) < best;

/** All that can be sold of one item. */
function salesOf(name: string, worn = wornTiers()): GearSale[] {
  if (!scaleOf(name)) return [];
  const held = Object.entries(game.itemRarities[name] ?? {})
    .map(([tier, qty]) => ({ tier: Number(tier), qty: Math.floor(qty) }))
    .filter(({ qty }) => qty > 0);
  const best = Math.max(0, ...held.map(({ tier }) => tier));
  const kept = keepsBest(name, best, worn);
  return held
    .map(({ tier, qty }) => {
      const keeps = kept && tier === best;
      return { name, tier, qty: keeps ? qty - 1 : qty, price: _gearSellPrice(name, tier), kept: keeps };
    })
    .filter(({ qty }) => qty > 0);
}

export const _gearSellable = (name: string, tier: Tier): number =>
  salesOf(name).find((sale) => sale.tier === tier)?.qty ?? 0;

export function _gearSellList(): GearSale[] {
  const worn = wornTiers();
  return Object.keys(game.itemRarities).flatMap((name) => salesOf(name, worn));
}

/** How many copies all that makes, without pricing them. */
export function gearCopies(): number {
  const worn = wornTiers();
  let copies = 0;
  for (const name in game.itemRarities) {
    if (!scaleOf(name)) continue;
    let best = 0;
    for (let tier = 1; tier <= TOP_TIER; tier++) {
      const qty = Math.floor(countOfTier(name, tier));
      if (qty > 0) best = tier;
      copies += qty;
    }
    if (keepsBest(name, best, worn)) copies--;
  }
  return copies;
}

/** What can be sold below a rarity and up to a rank of material. */
export const gearSalesBelow = (cap: Tier, rankCap: number): GearSale[] =>
  _gearSellList().filter(({ name, tier }) => tier < cap && (getPawnInfo(name)?.rank ?? 0) <= rankCap);
