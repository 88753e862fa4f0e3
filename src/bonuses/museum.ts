import { EQUIPMENT } from "../content/equipment";
import { game } from "../core/game";
import { getItemRarityBreakdown } from "../core/holdings";
import type { CombatStyle, SlotId, Tier } from "../core/types";
import { getItemMaterialTier } from "../gear/material-tier";
import { wornTier } from "../gear/worn";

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

// ---- what counts

const MUSEUM_EXCLUDED: readonly string[] = [
  "Chocolate Greataxe",
  "Rose Crown",
  "Topaz Amulet",
  "Amethyst Amulet",
  "Pearl Ring",
];

/** The styles whose collection a piece belongs to; none for what is no museum piece. */
export function museumFamilies(name: string): CombatStyle[] {
  const gear = EQUIPMENT[name];
  if (!gear?.slot || name.includes("Arrow") || (gear.slot === "ammo" && !gear.sigil && !gear.rune)) return [];
  if (MUSEUM_EXCLUDED.includes(name) || !getItemMaterialTier(name)) return [];
  if (name === "Frozen Heart Pendant") return ["melee", "ranged", "magic"];
  const styles: CombatStyle[] = [];
  if (gear.atk || gear.str || gear.meleeMult) styles.push("melee");
  if (gear.rng || gear.rangedMult || gear.quiver) styles.push("ranged");
  if (gear.magic || gear.rune) styles.push("magic");
  return styles.length ? styles : ["melee"];
}

/** The best tier of an item that the player holds or wears; 0 for none. */
export function _ownedBestTier(name: string): Tier {
  const inBag = getItemRarityBreakdown(name).find(({ qty }) => qty > 0)?.tier ?? 0;
  const worn = (Object.keys(game.equip) as SlotId[]).filter((slot) => game.equip[slot] === name).map(wornTier);
  return Math.max(inBag, ...worn);
}

/** The best tier that the player has ever had of an item; 0 for none. */
export const getMuseumRarity = (name: string): Tier => Math.max(game.bestRarities[name] ?? 0, _ownedBestTier(name));
