import { EQUIPMENT } from "../content/equipment";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { RARITIES, TOP_TIER } from "../core/rarity";
import type { CombatStyle, Tier } from "../core/types";
import { ALL_STYLES } from "../gear/gear-style";
import { getItemMaterialTier } from "../gear/material-tier";
import { wornTiers } from "../gear/worn";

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

/** The museum opens once the Lich King has fallen. */
export const museumUnlocked = (): boolean => game.bossesKilled.includes("dungeon_boss");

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
  if (!gear || (gear.slot === "ammo" && !gear.sigil && !gear.rune)) return [];
  if (MUSEUM_EXCLUDED.includes(name) || !getItemMaterialTier(name)) return [];
  if (name === ALL_STYLES) return ["melee", "ranged", "magic"];
  const styles: CombatStyle[] = [];
  if (gear.atk || gear.str || gear.meleeMult) styles.push("melee");
  if (gear.rng || gear.rangedMult || gear.quiver) styles.push("ranged");
  if (gear.magic || gear.rune) styles.push("magic");
  return styles.length ? styles : ["melee"];
}

/** The best tier in the bag if it is above another one, else that one. */
function bestInBag(name: string, above: Tier): Tier {
  const tiers = game.itemRarities[name];
  for (let tier = TOP_TIER; tiers && tier > above; tier--) if ((tiers[tier] ?? 0) > 0) return tier;
  return above || Number(countOf(name) > 0);
}

/** The best tier of an item that the player holds or wears; 0 for none. */
export const _ownedBestTier = (name: string, worn = wornTiers(), above = 0): Tier =>
  Math.max(bestInBag(name, above), worn.get(name) ?? 0);

/** The best tier that the player has ever had of an item; 0 for none. Who asks for many finds out once what is worn. */
export const getMuseumRarity = (name: string, worn = wornTiers()): Tier =>
  _ownedBestTier(name, worn, game.bestRarities[name]);

// ---- what it gives

/** By material tier; there is no tier 0. */
const MUSEUM_TIER_MULT = [0, 1, 2, 3, 4.5, 6, 8, 10.5, 13, 16];

type MuseumStats = Readonly<Partial<MuseumBonus>>;

/** What a Transcendent piece of the lowest material adds, without its rarity. */
const MUSEUM_BASE: Readonly<Record<CombatStyle, MuseumStats>> = {
  melee: { str: 0.00022, atk: 0.00022, def: 0.00026, dr: 0.00013 },
  ranged: { rng: 0.000468, rngBonus: 1, def: 0.00016, lifesteal: 0.000015 },
  magic: { mag: 0.000414, def: 0.00022, dr: 0.00011 },
};

const MUSEUM_CAP: Readonly<Record<CombatStyle, MuseumStats>> = {
  melee: { str: 0.45, atk: 0.45, def: 0.4, dr: 0.2 },
  ranged: { rng: 0.45, def: 0.26, lifesteal: 0.0075 },
  magic: { mag: 0.45, def: 0.32, dr: 0.12 },
};

/** The factor of a rarity grows with the square of what it adds to stats. */
const RARITY_DIVISOR = 6.2;
const LEAST_RARITY_FACTOR = 0.01;
const WEAPON_FACTOR = 3;

const RARITY_FACTORS = RARITIES.map(({ mult }) => Math.max(LEAST_RARITY_FACTOR, (mult - 1) ** 2 / RARITY_DIVISOR));

const museumRarityFactor = (tier: Tier): number => RARITY_FACTORS[tier - 1] ?? LEAST_RARITY_FACTOR;

/** What a piece counts for before its rarity. */
const weightOf = (name: string): number =>
  (MUSEUM_TIER_MULT[getItemMaterialTier(name) ?? 0] ?? 0) * (EQUIPMENT[name]?.slot === "weapon" ? WEAPON_FACTOR : 1);

interface MuseumPiece {
  name: string;
  weight: number;
}

const collections: Partial<Record<CombatStyle, readonly MuseumPiece[]>> = {};

/** All that a style's collection can hold. */
export function museumPieces(style: CombatStyle): readonly MuseumPiece[] {
  collections[style] ??= Object.keys(EQUIPMENT)
    .filter((name) => museumFamilies(name).includes(style))
    .map((name) => ({ name, weight: weightOf(name) }));
  return collections[style];
}

function bonusOf(style: CombatStyle, weight: number): MuseumBonus {
  const bonus: MuseumBonus = { atk: 0, str: 0, def: 0, rng: 0, mag: 0, dr: 0, rngBonus: 0, lifesteal: 0 };
  for (const [stat, base = 0] of Object.entries(MUSEUM_BASE[style]) as [keyof MuseumBonus, number][])
    bonus[stat] = base * weight;
  return bonus;
}

/** What one piece adds to a style at a rarity, or null where it doesn't count. */
export const getMuseumItemBonus = (name: string, tier: Tier, style: CombatStyle): MuseumBonus | null =>
  museumFamilies(name).includes(style) ? bonusOf(style, weightOf(name) * museumRarityFactor(tier)) : null;

/** What the whole collection adds to a style. */
export function getMuseumBonus(style: CombatStyle): MuseumBonus {
  let weight = 0;
  if (museumUnlocked()) {
    const worn = wornTiers();
    for (const piece of museumPieces(style)) {
      const tier = getMuseumRarity(piece.name, worn);
      if (tier) weight += piece.weight * museumRarityFactor(tier);
    }
  }
  const bonus = bonusOf(style, weight);
  for (const [stat, cap = 0] of Object.entries(MUSEUM_CAP[style]) as [keyof MuseumBonus, number][])
    bonus[stat] = Math.min(bonus[stat], cap);
  return bonus;
}
