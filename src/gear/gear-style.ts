import { EQUIPMENT, type Equipment } from "../content/equipment";
import type { CombatStyle } from "../core/types";

/** Worn for every style. */
export const ALL_STYLES = "Frozen Heart Pendant";

/** Whether gear makes skills faster or richer. */
export const servesSkills = ({ gathSpeed, prodSpeed, skillXp, skillSpeed, treasureFind }: Equipment): boolean =>
  !!(gathSpeed || prodSpeed || skillXp || skillSpeed || treasureFind);

/** The style that a piece of gear serves; melee for what serves none. */
export function _gearStyle(name: string): CombatStyle {
  const gear = EQUIPMENT[name];
  if (gear?.magic || gear?.magicMult) return "magic";
  return gear?.ranged || gear?.rng || gear?.rngBonus || gear?.rangedMult || gear?.quiver ? "ranged" : "melee";
}
