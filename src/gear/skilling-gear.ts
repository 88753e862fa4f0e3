import { EQUIPMENT } from "../content/equipment";
import { events } from "../core/events";
import { game } from "../core/game";
import { getBestRarityTier, totalOf } from "../core/holdings";
import { getRarityByTier, grown } from "../core/rarity";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { getItemDisplay, tMisc, tN, tSkill } from "../core/text";
import { mark, notify } from "../core/toasts";
import type { GatheringSkill, Tier } from "../core/types";
import { equipItemSilent, unequipSlotQuiet, wornTier } from "./worn";

const AMULETS = { production: "Topaz Amulet", gathering: "Amethyst Amulet" } as const;
const RING = "Pearl Ring";
const RING_SLOTS = ["ring1", "ring2"] as const;
const BOSS_SLOTS = ["helm", "body", "legs", "boots", "gloves"] as const;

const heldTier = (name: string): Tier => (totalOf(name) > 0 ? getBestRarityTier(name) : 0);

/** Puts the best copy of an amulet on. False when the player has none. */
function wearAmulet(name: string): boolean {
  const worn = game.equip.amulet === name ? wornTier("amulet") : 0;
  const held = heldTier(name);
  if (held > worn) equipItemSilent(name, held);
  return held > 0 || worn > 0;
}

/** Puts the two best pearl rings on; a single one takes a free slot before it takes another ring's. */
function _equipSkillingRings(): void {
  const worn = RING_SLOTS.filter((slot) => game.equip[slot] === RING);
  const total = worn.length + totalOf(RING);
  if (total > 1) {
    for (const slot of worn) unequipSlotQuiet(slot);
    for (const slot of RING_SLOTS) equipItemSilent(RING, getBestRarityTier(RING), slot);
  } else if (total && !worn.length)
    equipItemSilent(RING, getBestRarityTier(RING), RING_SLOTS.find((slot) => !game.equip[slot]) ?? "ring1");
}

/** How much faster a piece of a gathering boss's armour makes a skill. Other gear is worth less than any of it. */
function bossArmourSpeed(name: string | null, tier: Tier, skill: GatheringSkill): number {
  const gear = name ? EQUIPMENT[name] : undefined;
  if (!gear?.skillSpeed || gear.skillOf !== skill) return -1;
  return grown(gear.skillSpeed, gear.skillScale, getRarityByTier(tier).mult);
}

/** Puts on the armour of a skill's boss wherever it beats what is worn. Returns how many pieces. */
function _equipBossArmorFor(skill: GatheringSkill): number {
  let pieces = 0;
  for (const slot of BOSS_SLOTS) {
    let fastest = bossArmourSpeed(game.equip[slot], wornTier(slot), skill);
    let choice: string | undefined;
    for (const name in EQUIPMENT) {
      if (EQUIPMENT[name]?.slot !== slot || !totalOf(name)) continue;
      const speed = bossArmourSpeed(name, getBestRarityTier(name), skill);
      if (speed <= fastest) continue;
      fastest = speed;
      choice = name;
    }
    if (!choice) continue;
    equipItemSilent(choice);
    pieces++;
  }
  return pieces;
}

/** Puts on what speeds skills up, and takes off only what is in its way. */
export function equipSkillingGear(mode: "production"): void;
export function equipSkillingGear(mode: "gathering", skill: GatheringSkill): void;
export function equipSkillingGear(mode: "production" | "gathering", skill?: GatheringSkill): void {
  const amulet = AMULETS[mode];
  const hasAmulet = wearAmulet(amulet);
  const hasRing = totalOf(RING) > 0 || RING_SLOTS.some((slot) => game.equip[slot] === RING);
  if (hasRing) _equipSkillingRings();
  const pieces = skill ? _equipBossArmorFor(skill) : 0;
  if (!hasAmulet && !hasRing && !pieces) {
    notify(tN("No {0} yet - craft it in the Skilling section of Crafting", mark(getItemDisplay(amulet))), "info");
    return;
  }
  events.productionBonusChanged.emit();
  notify(tN("{0} gear equipped", mark(skill ? tSkill(skill) : tMisc("Production"))), "success");
  saveGame();
  render();
}
