import { EQUIPMENT } from "../content/equipment";
import { addCount } from "./counts";
import { events } from "./events";
import { game } from "./game";
import { toChange } from "./kept";
import { remembered } from "./lookup";
import { getRarityByTier, type Rarity, rollRarity, rollRarityCounts, TOP_TIER } from "./rarity";
import type { Counts, Tier, TierCounts } from "./types";

/*
 * What the player holds and doesn't wear. An item that has tiers lies in `game.itemRarities` only, every other one in
 * `game.inv`; a count that reaches 0 takes its key with it. Nothing here saves or tells the player.
 */

const TOOLS_AND_AMMO = /Axe|Pick|Rod|Bow|Arrows/;

/** Whether units of an item have a tier: all gear but spells and plain runes, tools, bows and arrows. */
export const itemHasRarity = remembered((name): boolean => {
  if (name === "Arrow Shafts" || name === "Bowstring") return false;
  const gear = EQUIPMENT[name];
  return gear ? !(gear.slot === "ammo" && gear.magicMult && !gear.rune) : TOOLS_AND_AMMO.test(name);
});

// ---- what is held

/** Units without a tier. */
export const countOf = (name: string): number => game.inv[name] ?? 0;

/** Units in one tier. */
export const countOfTier = (name: string, tier: Tier): number => game.itemRarities[name]?.[tier] ?? 0;

/** All units, with and without a tier. */
export function totalOf(name: string): number {
  let total = countOf(name);
  const tiers = game.itemRarities[name];
  for (const tier in tiers) total += tiers[tier] ?? 0;
  return total;
}

export interface TierHeld {
  tier: Tier;
  qty: number;
}

/** The tiers held, best first; an item without any counts as Common. */
export function getItemRarityBreakdown(name: string): TierHeld[] {
  const held: TierHeld[] = [];
  for (let tier = TOP_TIER; tier >= 1; tier--) {
    const qty = countOfTier(name, tier);
    if (qty > 0) held.push({ tier, qty });
  }
  return held.length ? held : [{ tier: 1, qty: countOf(name) }];
}

/** The best tier held now; `game.bestRarities` knows the best one ever. */
export const getBestRarityTier = (name: string): Tier => getItemRarityBreakdown(name)[0]?.tier ?? 1;

/** Units that can be worn at a tier; what has no tiers is worn as Common. */
export const wearable = (name: string, tier: Tier): number =>
  itemHasRarity(name) ? countOfTier(name, tier) : tier === 1 ? countOf(name) : 0;

// ---- coming and going

function take(counts: Counts, key: string | number, qty: number): void {
  const left = (counts[key] ?? 0) - qty;
  if (left > 0) counts[key] = left;
  else delete counts[key];
}

/** Adds units of an item that has no tiers. */
export function addItem(name: string, qty = 1): void {
  if (qty > 0) addCount(toChange(game.inv, name), name, qty);
}

/** Takes units without a tier. */
export const takeItem = (name: string, qty = 1): void => take(toChange(game.inv, name), name, qty);

/** Takes units of one tier. */
export function takeTiered(name: string, tier: Tier, qty = 1): void {
  const held = toChange(game.itemRarities, name);
  const tiers = held[name];
  if (!tiers) return;
  take(tiers, tier, qty);
  for (const _left in tiers) return;
  delete held[name];
}

/** Adds units of one tier. */
export function addTier(name: string, tier: Tier, qty: number): void {
  const held = toChange(game.itemRarities, name);
  held[name] ??= {};
  addCount(held[name], tier, qty);
}

/** Gives the one unit that there can be of an item. */
export function giveOnly(name: string): void {
  toChange(game.inv, name)[name] = 1;
}

/** Notes a tier as the best ever held of an item, if it is. */
export function noteBest(name: string, tier: Tier): void {
  if ((game.bestRarities[name] ?? 0) < tier) toChange(game.bestRarities, name)[name] = tier;
}

/** Takes one unit out of the bag to wear it. */
export const takeToWear = (name: string, tier: Tier): void =>
  itemHasRarity(name) ? takeTiered(name, tier) : takeItem(name);

/** Puts a worn unit back into the bag. That is no gain, so it is not treated as one. */
export function putBack(name: string, tier: Tier): void {
  if (itemHasRarity(name)) addTier(name, tier, 1);
  else addItem(name);
}

/** Counts units among everything ever obtained. */
export const logResource = (name: string, qty: number): void => addCount(toChange(game.resourceLog, name), name, qty);

/** Adds units whose tier is known; it means nothing to an item without tiers. */
function store(name: string, tier: Tier, qty: number): void {
  if (!itemHasRarity(name)) {
    addItem(name, qty);
    return;
  }
  if (!countOfTier(name, tier)) events.newTierHeld.emit(name, tier);
  addTier(name, tier, qty);
  noteBest(name, tier);
}

/**
 * Adds units one by one and returns the tier of each. Without a forced tier every unit takes one draw, also of an item
 * that has no tiers: what a seeded container gives depends on it.
 */
export function addItemWithRarity(name: string, qty = 1, forceTier: Tier | null = null): Rarity[] {
  const given: Rarity[] = [];
  for (let i = 0; i < qty; i++) {
    const row = forceTier ? getRarityByTier(forceTier) : rollRarity();
    store(name, row.tier, 1);
    given.push(row);
  }
  return given;
}

/** As `addItemWithRarity` for the yield of hours, which can be hundreds of millions: returns how many fell to each tier. */
export function addManyWithRarity(name: string, qty: number, counts = rollRarityCounts(qty)): TierCounts {
  for (const tier in counts) store(name, Number(tier), counts[tier] ?? 0);
  return counts;
}
