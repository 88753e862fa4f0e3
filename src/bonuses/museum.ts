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
