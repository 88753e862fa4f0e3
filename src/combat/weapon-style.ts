import { EQUIPMENT, type Equipment } from "../content/equipment";
import { game } from "../core/game";
import type { CombatStyle } from "../core/types";

const weapon = (): Equipment | undefined => (game.equip.weapon ? EQUIPMENT[game.equip.weapon] : undefined);

export const isUsingRanged = (): boolean => weapon()?.ranged === true;
export const isUsingMagic = (): boolean => Boolean(weapon()?.magic);

/** How the player fights, by the worn weapon; without one it is melee. */
export const weaponStyle = (): CombatStyle => (isUsingMagic() ? "magic" : isUsingRanged() ? "ranged" : "melee");
