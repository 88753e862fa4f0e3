import { EQUIPMENT } from "../content/equipment";
import { events } from "../core/events";
import { game } from "../core/game";
import { itemHasRarity, takeItem, takeTiered, wearable } from "../core/holdings";
import { rollTiers, TOP_TIER } from "../core/rarity";
import type { Tier, TierCounts } from "../core/types";
import { _isKeptAmmoTier } from "../gear/ammo";
import { wornTier } from "../gear/worn";

/*
 * The ammunition in the slot. A month of shots, and of arrows picked up between them, is counted here and settled with
 * the bag now and then; the slot itself always names the tier that is shot with.
 */

export interface Quiver {
  /** What the slot names; empty while nothing is shot. */
  readonly item: string;
  readonly tiered: boolean;
  /** Shots that may be fired, by tier. What has no tiers counts as Common, and a rune has no end. */
  readonly left: number[];
  /** Shots, and units picked up, that the bag doesn't know of yet. */
  readonly fired: number[];
  readonly caught: number[];
  /** Units picked up whose tiers nobody has looked at yet. */
  found: number;
  /** The tier in the slot, and the first one that there may be shots of. */
  tier: Tier;
  first: Tier;
}

export function openQuiver(): Quiver {
  const item = game.equip.ammo ?? "";
  const tier = wornTier("ammo");
  const left: number[] = [0];
  for (let of = 1; of <= TOP_TIER; of++) left.push(_isKeptAmmoTier(item, of) ? 0 : wearable(item, of));
  if (EQUIPMENT[item]?.infinite) left[tier] = Number.POSITIVE_INFINITY;
  const none = left.map(() => 0);
  return { item, tiered: itemHasRarity(item), left, fired: none, caught: [...none], found: 0, tier, first: tier };
}

export const emptyQuiver = (): Quiver => ({
  item: "",
  tiered: false,
  left: [],
  fired: [],
  caught: [],
  found: 0,
  tier: 1,
  first: 1,
});

/** Shots before the slot must be seen to. */
export const shotsReady = ({ first, left, tier }: Quiver): number => (first === tier ? (left[tier] ?? 0) : 0);

export function fire(quiver: Quiver, shots: number): void {
  const { left, fired, tier } = quiver;
  left[tier] = (left[tier] ?? 0) - shots;
  fired[tier] = (fired[tier] ?? 0) + shots;
}

/** Points the slot at the tier that comes next. False when another item must. */
export function nextTier(quiver: Quiver): boolean {
  const { left, found } = quiver;
  const step = game.ammoWorstFirst ? 1 : -1;
  for (let tier = quiver.first; tier >= 1 && tier <= TOP_TIER; tier += step) {
    if (!left[tier]) continue;
    quiver.tier = tier;
    quiver.first = tier;
    game.equippedRarity.ammo = tier;
    return true;
  }
  look(quiver);
  return found > 0 && nextTier(quiver);
}

/** Adds units that the bag will get to know by another way. */
export function addShots(quiver: Quiver, tier: Tier, qty: number): void {
  const { left, first } = quiver;
  left[tier] = (left[tier] ?? 0) + qty;
  if (game.ammoWorstFirst ? tier < first : tier > first) quiver.first = tier;
}

/** As many are looked at in one go: a month of kills leaves millions. */
const HANDFUL = 128;

/** Picks units up that have tiers. */
export function pickUpShots(quiver: Quiver, qty: number): void {
  quiver.found += qty;
  if (quiver.found >= HANDFUL) look(quiver);
}

function look(quiver: Quiver): void {
  const { found } = quiver;
  if (!found) return;
  quiver.found = 0;
  rollTiers(found, (tier, qty) => sortIn(quiver, tier, qty));
}

/** The player may want to keep what is new to the bag. */
function sortIn(quiver: Quiver, tier: Tier, qty: number): void {
  const { item, left, caught } = quiver;
  caught[tier] = (caught[tier] ?? 0) + qty;
  if (!left[tier]) {
    events.newTierHeld.emit(item, tier);
    if (_isKeptAmmoTier(item, tier)) return;
  }
  addShots(quiver, tier, qty);
}

/** Hands out what was picked up, by tier; null when that is nothing. */
export function takeCaught(quiver: Quiver): TierCounts | null {
  look(quiver);
  const { caught } = quiver;
  const counts: TierCounts = {};
  for (const [tier, qty] of caught.entries()) if (qty) counts[tier] = qty;
  caught.fill(0);
  for (const _any in counts) return counts;
  return null;
}

/** Takes the shots out of the bag, which must hold by now what was picked up. */
export function settleShots({ item, tiered, fired }: Quiver): void {
  if (!EQUIPMENT[item]?.infinite)
    for (const [tier, shots] of fired.entries())
      if (shots && tiered) takeTiered(item, tier, shots);
      else if (shots) takeItem(item, shots);
  fired.fill(0);
}
