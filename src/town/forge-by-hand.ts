import { countOfTier } from "../core/holdings";
import { canPay, passShopGuard } from "../core/shop-guard";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import type { Tier } from "../core/types";
import { fuse, fusionsOf, getForgeCost } from "./forge";

export const FORGE_STEPS = [1, 10, 100] as const;

/** What the player has set in the list of tiers. */
export const byHand = {
  forgeModalFromTier: 1 as Tier,
  /** Fusions to be made. */
  forgeModalQty: 1,
  /** What plus and minus change it by; the choice lasts from item to item. */
  forgeModalStep: 1 as number,
};

/** Keeps the number of fusions within what the copies allow. */
export function setForgeQty(qty: number, name: string, fromTier: Tier): void {
  const max = fusionsOf(countOfTier(name, fromTier), fromTier);
  byHand.forgeModalQty = Math.max(1, Math.min(qty, max));
}

/** Makes the fusions that the player has set, or tells what is missing. */
export function executeForgeModal(name: string, materialTier: number, fromTier: Tier): void {
  const { forgeModalQty: qty } = byHand;
  const costEach = getForgeCost(materialTier, fromTier);
  if (!canPay(qty * costEach)) return;
  if (fusionsOf(countOfTier(name, fromTier), fromTier) < qty) notify(tN("Not enough items"), "error");
  else if (passShopGuard()) fuse(name, [{ fromTier, qty, costEach }]);
}
