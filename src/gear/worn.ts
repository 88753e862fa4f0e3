import { EQUIPMENT, type Equipment } from "../content/equipment";
import { TOOLS, type Tool } from "../content/tools";
import { game } from "../core/game";
import { getBestRarityTier, putBack, takeTiered, takeToWear, wearable } from "../core/holdings";
import { getRarityByTier } from "../core/rarity";
import { type CombatStyle, type GatheringSkill, SLOT_IDS, type SlotId, type Tier } from "../core/types";

/*
 * Moves between the bag and the thirteen slots, without a word to the player. A worn unit is not in the bag. Two rules
 * hold after each of them: both hands are free for a two-handed weapon, and a sigil goes with melee only.
 */

type Weapon = Pick<Equipment, "ranged" | "magic">;

// ---- what is worn

export const wornTier = (slot: SlotId): Tier => game.equippedRarity[slot] ?? 1;

/** The best tier worn, by item. */
export function wornTiers(): ReadonlyMap<string, Tier> {
  const tiers = new Map<string, Tier>();
  for (const slot of SLOT_IDS) {
    const name = game.equip[slot];
    if (name) tiers.set(name, Math.max(tiers.get(name) ?? 0, wornTier(slot)));
  }
  return tiers;
}

export function wornGear(slot: SlotId): Equipment | undefined {
  const name = game.equip[slot];
  return name ? EQUIPMENT[name] : undefined;
}

/** Goes through all gear worn, with the factor of its tier. */
export function eachWorn(look: (gear: Equipment, mult: number) => void): void {
  for (const slot of SLOT_IDS) {
    const gear = wornGear(slot);
    if (gear) look(gear, getRarityByTier(game.equippedRarity[slot]).mult);
  }
}

export const isUsingRanged = (): boolean => wornGear("weapon")?.ranged === true;
export const isUsingMagic = (): boolean => Boolean(wornGear("weapon")?.magic);

/** How the player fights, by the worn weapon; without one it is melee. */
export const weaponStyle = (): CombatStyle => (isUsingMagic() ? "magic" : isUsingRanged() ? "ranged" : "melee");

export const wornTool = (skill: GatheringSkill): Tool | undefined =>
  TOOLS[skill].find(({ name }) => name === game.tools[skill]);
export const wornToolTier = (skill: GatheringSkill): Tier => game.toolRarities[skill] ?? 1;

/** A tool's tier counts a quarter of what it does for other gear. */
const TOOL_TIER_SHARE = 0.25;

/** How fast a tool of a tier is. */
export const toolSpeed = (speed: number, tier: Tier): number =>
  speed * (1 + (getRarityByTier(tier).mult - 1) * TOOL_TIER_SHARE);

// ---- putting on and taking off

export function emptySlot(slot: SlotId): void {
  game.equip[slot] = null;
  delete game.equippedRarity[slot];
}

/** Older records count the arrows that were shot, and take them out of the bag only now. */
function payOldShots(name: string, tier: Tier): void {
  const { equippedAmmoConsumed: shot, equippedAmmoTotal: total } = game;
  if (!shot || !total) return;
  takeTiered(name, tier, shot);
  game.equippedAmmoConsumed = 0;
  game.equippedAmmoTotal = 0;
}

/** Puts what a slot holds back into the bag. */
export function unequipSlotQuiet(slot: SlotId): void {
  const name = game.equip[slot];
  if (!name) return;
  const tier = wornTier(slot);
  if (slot === "ammo") payOldShots(name, tier);
  emptySlot(slot);
  putBack(name, tier);
}

/** Moves one unit from the bag into a slot; what was there goes back. */
export function wear(slot: SlotId, name: string, tier: Tier): void {
  unequipSlotQuiet(slot);
  game.equip[slot] = name;
  game.equippedRarity[slot] = tier;
  takeToWear(name, tier);
}

/** A ranged or magic weapon has no use for a sigil. */
export function _ejectSigilForWeapon(weapon: Weapon | undefined): void {
  if (!weapon?.ranged && !weapon?.magic) return;
  if (wornGear("ammo")?.sigil) unequipSlotQuiet("ammo");
}

/** Frees the other hand for a weapon or an off-hand item where the two don't go together. Tells whether it did. */
export function freeOtherHand(gear: Equipment): boolean {
  if (gear.slot !== "weapon" && gear.slot !== "shield") return false;
  const other = gear.slot === "weapon" ? "shield" : "weapon";
  const worn = game.equip[other];
  if (!worn) return false;
  const [weapon, offHand] = gear.slot === "weapon" ? [gear, EQUIPMENT[worn]] : [EQUIPMENT[worn], gear];
  if (!weapon?.twoHand || (weapon.ranged && offHand?.quiver)) return false;
  unequipSlotQuiet(other);
  return true;
}

/** Wears one unit: of the best tier held and in the slot that it belongs to, unless others are named. */
export function equipItemSilent(name: string, forceTier?: Tier, slotOverride?: SlotId): void {
  const gear = EQUIPMENT[name];
  if (!gear) return;
  const tier = forceTier ?? getBestRarityTier(name);
  if (!wearable(name, tier)) return;
  if (gear.slot === "weapon") _ejectSigilForWeapon(gear);
  freeOtherHand(gear);
  wear(slotOverride ?? gear.slot, name, tier);
}
