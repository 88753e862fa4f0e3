import { EQUIPMENT, type Equipment } from "../content/equipment";
import { events } from "../core/events";
import { game } from "../core/game";
import { getBestRarityTier, totalOf, wearable } from "../core/holdings";
import { getLevel, getMaxHpFor } from "../core/levels";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { getItemDisplay, tN } from "../core/text";
import { notify } from "../core/toasts";
import type { CombatStyle, Counts, SlotId, Tier } from "../core/types";
import { _ammoPickTier, _isLockableAmmo, _unkeepOnEquip } from "./ammo";
import { _ejectSigilForWeapon, freeOtherHand, unequipSlotQuiet, wear } from "./worn";

export interface PickerRow {
  name: string;
  tier: Tier;
  score: number;
  /** A spare of the worn item, of a better tier. */
  better?: true;
}

/** What the open slot picker offers; never saved. */
export const picker = { _equipPicker: null as { slot: SlotId; items: PickerRow[]; allItems: Counts } | null };

/** Settles everything that depends on what is worn. */
function afterEquip(): void {
  game.maxHp = getMaxHpFor(getLevel(game.skills.defense));
  game.hp = Math.min(game.hp, game.maxHp);
  afterUnequip();
}

function afterUnequip(): void {
  events.productionBonusChanged.emit();
  saveGame();
  render();
}

/** Why a style has no use for an item. Weapons are never refused. */
function styleRefusal(gear: Equipment, style: CombatStyle): string | null {
  if (gear.quiver && style !== "ranged") return tN("Switch to Ranged style to equip a quiver");
  if (gear.slot !== "ammo") return null;
  if (gear.sigil) return style === "melee" ? null : tN("Switch to Melee style to equip the sigil");
  if (style === "ranged" && gear.magicMult) return tN("Switch to Magic style to equip spells");
  if (style === "magic" && gear.rngBonus) return tN("Switch to Ranged style to equip arrows");
  return style === "melee" ? tN("Switch to Ranged or Magic style to equip ammo") : null;
}

/** The player puts on one unit. A tier that isn't held gives way to the best one. */
export function equipItemRarity(name: string, tier: Tier): void {
  const gear = EQUIPMENT[name];
  if (!gear) {
    notify(tN("Item not found"), "error");
    return;
  }
  if (!totalOf(name)) {
    notify(tN("Item not in inventory"), "error");
    return;
  }
  const refusal = styleRefusal(gear, game.combatStyle);
  if (refusal) {
    notify(refusal, "info");
    return;
  }
  if (gear.slot === "weapon") _ejectSigilForWeapon(gear);
  if (freeOtherHand(gear)) {
    const what =
      gear.slot === "weapon" ? tN("Shield unequipped for two-handed weapon") : tN("Two-handed weapon unequipped");
    notify(what, "info");
  }
  const worn = wearable(name, tier) ? tier : getBestRarityTier(name);
  if (worn !== tier) console.log("Requested tier unavailable, using tier:", worn);
  if (gear.slot === "ammo") _unkeepOnEquip(name, worn);
  wear(gear.slot, name, worn);
  afterEquip();
}

/** As `equipItemRarity`; without a tier the best one held, and of ammunition the one that a fight would take. */
export function equipItem(name: string, tier?: Tier): void {
  const pick = tier ?? (_isLockableAmmo(name) ? _ammoPickTier(name, game.ammoWorstFirst) : null);
  equipItemRarity(name, pick ?? getBestRarityTier(name));
}

/** Puts on a row of the open picker, which lists only what fits. */
export function doEquipFromPicker(idx: number): void {
  const open = picker._equipPicker;
  const row = open?.items[idx];
  if (!open || !row) return;
  const { name, tier } = row;
  if (!wearable(name, tier)) {
    notify(tN("No {0} in inventory", getItemDisplay(name)), "error");
    return;
  }
  const gear = EQUIPMENT[name];
  if (open.slot === "ammo") _unkeepOnEquip(name, tier);
  wear(open.slot, name, tier);
  if (gear) {
    if (open.slot === "weapon") _ejectSigilForWeapon(gear);
    freeOtherHand(gear);
  }
  afterEquip();
}

export function unequipSlot(slot: SlotId): void {
  if (!game.equip[slot]) return;
  unequipSlotQuiet(slot);
  afterUnequip();
}
