import { vampireSetBonus } from "../bonuses/boss-set";
import { potionOn } from "../bonuses/effects";
import { getMuseumBonus } from "../bonuses/museum";
import { getPrayerBonuses } from "../bonuses/prayers";
import type { PetBonus } from "../content/pets";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { grown } from "../core/rarity";
import { eachWorn, weaponStyle } from "../gear/worn";
import { wornPet } from "../pets/worn-pet";

/** How strong the player is in a fight. The five stats are points and keep their fractions, the rest are fractions. */
export interface PlayerStats {
  atk: number;
  str: number;
  def: number;
  rng: number;
  mag: number;
  /** Share of the damage dealt that heals. */
  lifesteal: number;
  /** Damage reduction that melee gear takes away. */
  drPenalty?: number;
  /** Damage reduction that the museum gives. */
  museumDR: number;
}

const STATS = ["atk", "str", "def", "rng", "mag"] as const;
type Stat = (typeof STATS)[number];
const PET_PERCENT: Readonly<Record<Stat, PetBonus>> = {
  atk: "atk_pct",
  str: "str_pct",
  def: "def_pct",
  rng: "rng_pct",
  mag: "mag_pct",
};

/** What potions call the stats that they add to. */
const POTION_POINTS: Readonly<Partial<Record<string, Stat | "lifesteal">>> = {
  atk: "atk",
  str: "str",
  def: "def",
  rng: "rng",
  mag: "mag",
  magic: "mag",
  lifesteal: "lifesteal",
};
const POTION_PERCENT: Readonly<Partial<Record<string, Stat>>> = {
  atk_pct: "atk",
  str_pct: "str",
  def_pct: "def",
  rng_pct: "rng",
  mag_pct: "mag",
};

/**
 * Works the stats out anew. The order matters: each factor also applies to what was added before it.
 */
export function getPlayerStats(): PlayerStats {
  const { skills } = game;
  const stats: PlayerStats = {
    atk: getLevel(skills.attack),
    str: getLevel(skills.strength),
    def: getLevel(skills.defense),
    rng: getLevel(skills.ranged),
    mag: getLevel(skills.magic),
    lifesteal: 0,
    museumDR: 0,
  };
  const style = weaponStyle();
  addGear(stats);

  const prayer = getPrayerBonuses();
  for (const stat of STATS) stats[stat] *= 1 + (prayer[stat] ?? 0);
  stats.rng += prayer.rngBonus ?? 0;
  multiplyByGear(stats, style);
  stats.lifesteal += prayer.lifesteal ?? 0;

  const pet = wornPet()?.bonus;
  if (pet) {
    for (const stat of STATS) stats[stat] = (stats[stat] + (pet[stat] ?? 0)) * (1 + (pet[PET_PERCENT[stat]] ?? 0));
    stats.lifesteal += pet.lifesteal ?? 0;
  }

  const museum = getMuseumBonus(style);
  for (const stat of STATS) stats[stat] *= 1 + museum[stat];
  stats.rng += museum.rngBonus;
  stats.lifesteal += museum.lifesteal;
  stats.museumDR = museum.dr;

  addPotions(stats);

  const set = vampireSetBonus();
  if (style === "magic") stats.mag *= set.statMult;
  else if (style === "ranged") stats.rng *= set.statMult;
  else {
    stats.atk *= set.statMult;
    stats.str *= set.statMult;
  }
  stats.lifesteal += set.lifesteal;
  return stats;
}

/** The points of everything worn, grown by its tier and rounded down one by one. */
function addGear(stats: PlayerStats): void {
  eachWorn((gear, mult) => {
    if (gear.atk) stats.atk += Math.floor(gear.atk * mult);
    if (gear.str) stats.str += Math.floor(gear.str * mult);
    if (gear.def) stats.def += Math.floor(gear.def * mult);
    if (gear.rng) stats.rng += Math.floor(gear.rng * mult);
    if (gear.rngBonus) stats.rng += Math.floor(gear.rngBonus * mult);
    if (gear.magic) stats.mag += Math.floor(gear.magic * mult);
    if (gear.lifesteal) stats.lifesteal += gear.lifesteal;
  });
}

/** Spells help whatever the weapon; quivers and sigils only their own style. */
function multiplyByGear(stats: PlayerStats, style: string): void {
  eachWorn((gear, mult) => {
    if (gear.magicMult) stats.mag *= grown(gear.magicMult, gear.magicScale, mult);
    if (gear.rangedMult && style === "ranged") stats.rng *= grown(gear.rangedMult, gear.rangedScale, mult);
    if (style !== "melee") return;
    if (gear.meleeMult) {
      const factor = grown(gear.meleeMult, gear.meleeScale, mult);
      stats.atk *= factor;
      stats.str *= factor;
    }
    if (gear.drPenalty) stats.drPenalty = (stats.drPenalty ?? 0) + gear.drPenalty;
  });
}

function addPotions(stats: PlayerStats): void {
  for (const effect of game.activeEffects) {
    if (!effect.stat || !potionOn(effect)) continue;
    const value = effect.value ?? 0;
    const points = POTION_POINTS[effect.stat];
    const percent = POTION_PERCENT[effect.stat];
    if (points) stats[points] += value;
    else if (percent) stats[percent] += Math.max(stats[percent] * value, effect.flat ?? 0);
  }
}
