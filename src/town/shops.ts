/*
 * Sells attack effects and event pets. canBuyEffect and petToBuy decide whether a sale may happen
 * and tell an owner that there is nothing to buy. The confirm functions call them first, then take
 * the gold, record the item, notify, save and redraw. Effects are kept as flags in
 * game.killEffectsOwned, pets as items or in the pet slot.
 */
import { KILL_EFFECT_DEFS, type KillEffectId } from "../content/kill-effects";
import { EVENT_PETS, type PetDef } from "../content/pets";
import { game } from "../core/game";
import { addItem, countOf } from "../core/holdings";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { canPay } from "../core/shop-guard";
import { getItemDisplay, tN, tPetName } from "../core/text";
import { mark, notify } from "../core/toasts";

/*
 * What is sold once, for gold. Each purchase is asked for first, and checked again when the player has agreed: the gold
 * may have gone elsewhere meanwhile.
 */

// ---- attack effects

export const isSoldForGold = (id: KillEffectId): boolean => KILL_EFFECT_DEFS[id].goldCost !== undefined;

export function canBuyEffect(id: KillEffectId): boolean {
  const { goldCost } = KILL_EFFECT_DEFS[id];
  // No price means not for sale here; a price of 0 would pass this line.
  if (goldCost === undefined) return false;
  if (!game.killEffectsOwned?.[id]) return canPay(goldCost);
  notify(tN("You already own this effect"), "error");
  return false;
}

export function _confirmBuyEnchanterEffect(id: KillEffectId): void {
  if (!canBuyEffect(id)) return;
  // The default only satisfies the type, since canBuyEffect has already refused an effect without
  // a price.
  const { name, goldCost = 0 } = KILL_EFFECT_DEFS[id];
  game.gold -= goldCost;
  // The spread also works while the player has no record of effects yet.
  game.killEffectsOwned = { ...game.killEffectsOwned, [id]: true };
  notify(tN("Purchased {0}!", mark(getItemDisplay(name))), "success");
  saveGame();
  render();
}

// ---- pets

export type PetForSale = PetDef & { cost: { readonly gold: number } };

export const PETS_FOR_SALE: readonly PetForSale[] = EVENT_PETS.filter(
  (pet): pet is PetForSale => pet.cost !== undefined,
);

/**
 * The slot is asked too, because a worn pet need not be counted among the items.
 */
export const ownsPet = (name: string): boolean => countOf(name) > 0 || game.equip.pet === name;

/** The pet, if the player can buy it now. */
export function petToBuy(name: string): PetForSale | undefined {
  const pet = PETS_FOR_SALE.find((row) => row.name === name);
  if (!pet || !canPay(pet.cost.gold)) return undefined;
  if (!ownsPet(name)) return pet;
  notify(tN("You already own this pet"), "error");
  return undefined;
}

export function _confirmBuyEventPet(name: string): void {
  const pet = petToBuy(name);
  if (!pet) return;
  game.gold -= pet.cost.gold;
  addItem(name);
  notify(tN("Purchased {0}! ", mark(tPetName(name))), "success");
  saveGame();
  render();
}
