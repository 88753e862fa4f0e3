import { EQUIPMENT } from "../content/equipment";
import { FORGE_EXCLUDED, FORGE_QTY, FORGE_RAR_BASE } from "../content/forge";
import { TOOL_NAMES } from "../content/tools";
import { events } from "../core/events";
import { game } from "../core/game";
import { addTier, countOfTier, noteBest, takeTiered } from "../core/holdings";
import { TOP_TIER } from "../core/rarity";
import { saveGame } from "../core/save";
import { updateHeader } from "../core/screen";
import { GATHERING_SKILLS, SLOT_IDS, type Tier } from "../core/types";
import { getItemMaterialTier } from "../gear/material-tier";
import { wornTier, wornToolTier } from "../gear/worn";

/*
 * The forge makes copies of one tier into fewer of the next. It counts and takes only what lies in the bag: a worn copy is
 * safe from the fire.
 */

/** Gold for one fusion; it can exceed what 32 bits hold. */
export function getForgeCost(materialTier: number, fromRarityTier: Tier): number {
  const base = FORGE_RAR_BASE[fromRarityTier - 1] ?? 0;
  return Math.round((base * materialTier ** 1.8) / 100) * 100;
}

/** Copies for one fusion. */
export const getForgeQty = (fromTier: Tier): number => FORGE_QTY[fromTier - 1] ?? Number.POSITIVE_INFINITY;

/** Fusions that so many copies of a tier are enough for. */
export const fusionsOf = (qty: number, fromTier: Tier): number => Math.floor(qty / getForgeQty(fromTier));

/** The material tier of gear and tools that the forge doesn't refuse by name. Arrows have one too, though nobody forges them. */
export const forgeMaterial = (name: string): number | null =>
  (name in EQUIPMENT || TOOL_NAMES.has(name)) && !FORGE_EXCLUDED.has(name) ? getItemMaterialTier(name) : null;

export function canForge(name: string): boolean {
  const gear = EQUIPMENT[name];
  return (gear?.slot !== "ammo" || !!gear.sigil || !!gear.rune) && forgeMaterial(name) !== null;
}

/** The tier at which an item is worn or in hand; 0 when it is neither. */
export function wornTierOf(name: string): Tier {
  const slot = SLOT_IDS.find((id) => game.equip[id] === name);
  if (slot) return wornTier(slot);
  const skill = GATHERING_SKILLS.find((id) => game.tools[id] === name);
  return skill ? wornToolTier(skill) : 0;
}

/** The best tier in the bag; 0 without any copy. */
export function bestHeldTier(name: string): Tier {
  for (let tier = TOP_TIER; tier > 0; tier--) if (countOfTier(name, tier) > 0) return tier;
  return 0;
}

/** The best tier that the player has of an item, worn or not. */
export const bestTierOf = (name: string): Tier => Math.max(wornTierOf(name), bestHeldTier(name));

/** Some fusions of one tier. */
export interface Fusion {
  fromTier: Tier;
  qty: number;
  /** Gold of one. */
  costEach: number;
}

export const goldFor = (steps: readonly Fusion[]): number =>
  steps.reduce((sum, { qty, costEach }) => sum + qty * costEach, 0);

/** Does fusions that are known to be possible, the lowest tier first: later ones may need what earlier ones make. */
export function fuse(name: string, steps: readonly Fusion[]): void {
  const last = steps.at(-1);
  if (!last) return;
  game.gold -= goldFor(steps);
  for (const { fromTier, qty } of steps) {
    takeTiered(name, fromTier, qty * getForgeQty(fromTier));
    addTier(name, fromTier + 1, qty);
  }
  noteBest(name, last.fromTier + 1);
  saveGame();
  updateHeader();
  events.forged.emit();
}
