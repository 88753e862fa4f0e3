import { EQUIPMENT } from "../content/equipment";
import type { CombatStyle } from "../core/types";

/** The style that a piece of gear serves; melee for what serves none. */
export function _gearStyle(name: string): CombatStyle {
  const gear = EQUIPMENT[name];
  if (gear?.magic || gear?.magicMult) return "magic";
  return gear?.ranged || gear?.rng || gear?.rngBonus || gear?.rangedMult || gear?.quiver ? "ranged" : "melee";
}
