import { EQUIPMENT, type Equipment } from "../content/equipment";
import { game } from "../core/game";
import type { CombatStyle } from "../core/types";

/** What the museum adds to a style's stats, as fractions; `rngBonus` is a flat amount. */
export interface MuseumBonus {
  atk: number;
  str: number;
  def: number;
  rng: number;
  mag: number;
  dr: number;
  rngBonus: number;
  lifesteal: number;
}

const NO_MUSEUM_BONUS: MuseumBonus = { atk: 0, str: 0, def: 0, rng: 0, mag: 0, dr: 0, rngBonus: 0, lifesteal: 0 };

/** The museum opens once the Lich King has fallen. */
export const museumUnlocked = (): boolean => game.bossesKilled.includes("dungeon_boss");

/** The collections can't be shown yet, so they add nothing. */
export const getMuseumBonus = (_style?: CombatStyle): MuseumBonus => NO_MUSEUM_BONUS;

const PIECE_SLOTS = ["weapon", "shield", "helm", "body", "legs", "gloves", "boots", "ring1", "cape", "amulet"];

const slotPlace = (gear: Equipment | undefined): number => {
  const place = PIECE_SLOTS.indexOf(gear?.slot ?? "");
  return place < 0 ? PIECE_SLOTS.length : place;
};
const power = (gear: Equipment | undefined): number =>
  (gear?.atk ?? 0) + (gear?.str ?? 0) + (gear?.rng ?? 0) + (gear?.magic ?? 0);

/** The order in which gear is shown beside its like: legendary pieces first, then by slot, hands, strength and name. */
export function _museumPieceCmp(a: string, b: string): number {
  const [x, y] = [EQUIPMENT[a], EQUIPMENT[b]];
  return (
    Number(y?.legendary ?? false) - Number(x?.legendary ?? false) ||
    slotPlace(x) - slotPlace(y) ||
    Number(x?.twoHand ?? false) - Number(y?.twoHand ?? false) ||
    power(x) - power(y) ||
    a.localeCompare(b)
  );
}
