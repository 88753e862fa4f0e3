import { WORLD_BOSS } from "../content/weekly-bosses";
import { game } from "../core/game";
import { type CombatStyle, SLOT_IDS } from "../core/types";

interface BossSetBonus {
  /** Factor on the stats of the worn weapon's style. */
  statMult: number;
  lifesteal: number;
  pieces: number;
}

const armor: ReadonlySet<string> = new Set(WORLD_BOSS.gearArmor);
const weapons: ReadonlySet<string> = new Set(WORLD_BOSS.gearWeapons);

/** The boss's gear by fighting style; the crown belongs to each. */
export function wbStyleGroups(): { style: CombatStyle; gear: readonly string[] }[] {
  const { gearWeapons, gearArmor, gearMelee, gearRanged, gearMagic } = WORLD_BOSS;
  const [sword, bow, staff] = gearWeapons;
  const [crown] = gearArmor;
  return [
    { style: "melee", gear: [sword, crown, ...gearMelee] },
    { style: "ranged", gear: [bow, crown, ...gearRanged] },
    { style: "magic", gear: [staff, crown, ...gearMagic] },
  ];
}

/** How many pieces of the world boss's gear are worn, six at most; those of different styles count together. */
function vampireSetCount(): number {
  let pieces = 0;
  for (const slot of SLOT_IDS) {
    const name = game.equip[slot];
    if (name && (armor.has(name) || weapons.has(name))) pieces++;
  }
  return pieces;
}

export function vampireSetBonus(): BossSetBonus {
  const pieces = vampireSetCount();
  if (pieces >= 6) return { statMult: 1.25, lifesteal: 0.03, pieces };
  if (pieces >= 3) return { statMult: 1.1, lifesteal: 0.01, pieces };
  return { statMult: 1, lifesteal: 0, pieces };
}
