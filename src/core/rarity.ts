import { sharedRandom } from "./random";
import type { Tier, TierCounts } from "./types";

export interface Rarity {
  tier: Tier;
  name: string;
  /** Of one roll; what the chances leave of 1 falls to Common (see `rarityRealChance`). */
  chance: number;
  /** Factor on the stats of an item. */
  mult: number;
  color: string;
}

const COMMON: Rarity = { tier: 1, name: "Common", chance: 0.55, mult: 1, color: "#9d9d9d" };
const PRIMORDIAL: Rarity = { tier: 21, name: "Primordial", chance: 0.0000005, mult: 8, color: "#7fffd4" };

// biome-ignore format: a table
export const RARITIES: readonly Rarity[] = [
  COMMON,
  { tier: 2, name: "Uncommon", chance: 0.215, mult: 1.1, color: "#1eff00" },
  { tier: 3, name: "Rare", chance: 0.109, mult: 1.22, color: "#0070dd" },
  { tier: 4, name: "Epic", chance: 0.065, mult: 1.35, color: "#a335ee" },
  { tier: 5, name: "Legendary", chance: 0.03, mult: 1.5, color: "#ff8000" },
  { tier: 6, name: "Mythic", chance: 0.015, mult: 1.67, color: "#e6cc80" },
  { tier: 7, name: "Ancient", chance: 0.007, mult: 1.86, color: "#00cccc" },
  { tier: 8, name: "Relic", chance: 0.003, mult: 2.07, color: "#cc6600" },
  { tier: 9, name: "Abyss", chance: 0.001, mult: 2.3, color: "#6600cc" },
  { tier: 10, name: "Cursed", chance: 0.0005, mult: 2.55, color: "#cc0066" },
  { tier: 11, name: "Eldritch", chance: 0.0002, mult: 2.83, color: "#00cc99" },
  { tier: 12, name: "Forgotten", chance: 0.0001, mult: 3.14, color: "#9999cc" },
  { tier: 13, name: "Shadowbound", chance: 0.00005, mult: 3.48, color: "#4a4a6e" },
  { tier: 14, name: "Hellforged", chance: 0.00002, mult: 3.86, color: "#ff3300" },
  { tier: 15, name: "Godforged", chance: 0.00001, mult: 4.28, color: "#FFD700" },
  { tier: 16, name: "Voidborn", chance: 0.000005, mult: 4.75, color: "#9966ff" },
  { tier: 17, name: "Eternal", chance: 0.000002, mult: 5.28, color: "#ffffff" },
  { tier: 18, name: "Divine", chance: 0.0000015, mult: 5.86, color: "#ffffcc" },
  { tier: 19, name: "Celestial", chance: 0.0000012, mult: 6.5, color: "#99ccff" },
  { tier: 20, name: "Transcendent", chance: 0.000001, mult: 7.2, color: "#ff99ff" },
  PRIMORDIAL,
];

/** The last tier; nothing goes further. */
export const TOP_TIER: Tier = PRIMORDIAL.tier;

/** How a roll with a lowest tier is weighed: the lowest tier takes the first weight, whichever tier that is. */
// biome-ignore format: a table
const RARITY_FLOOR_WEIGHTS = [
  0.55, 0.2, 0.1, 0.06, 0.03, 0.015, 0.007, 0.003, 0.001, 0.0005, 0.0002, 0.0001, 0.00005, 0.00002, 0.00001, 0.000005,
  0.000002, 0.0000015, 0.0000012, 0.000001, 0.0000005,
];

/** The row of a tier; Common for anything that is none. */
export const getRarityByTier = (tier: Tier | undefined): Rarity => RARITIES[(tier ?? 1) - 1] ?? COMMON;

/** A factor at a tier: `scale` is what each step of the tier's multiplier adds to it. */
export const grown = (base = 0, scale = 0, mult = 1): number => base + (mult - 1) * scale;

/** Draws below this fall to the tier or to one before it. */
const REACH: readonly number[] = RARITIES.map((_, i) =>
  RARITIES.slice(0, i + 1).reduce((sum, { chance }) => sum + chance, 0),
);

/** The tier of one unit, for one draw. Nothing that the player has or does changes the odds. */
export function rollRarity(): Rarity {
  const draw = sharedRandom();
  let i = 0;
  while (draw >= (REACH[i] ?? 1)) i++;
  return RARITIES[i] ?? COMMON;
}

/** As `rollRarity`, with a lowest tier. */
export function rollRarityMin(minTier: Tier): Rarity {
  const pool = RARITIES.filter((row) => row.tier >= minTier);
  if (!pool.length) return PRIMORDIAL;
  const weights = RARITY_FLOOR_WEIGHTS.slice(0, pool.length);
  let left = sharedRandom() * weights.reduce((sum, weight) => sum + weight, 0);
  for (const [i, weight] of weights.entries()) {
    if (weight > left) return pool[i] ?? COMMON;
    left -= weight;
  }
  return pool[0] ?? COMMON;
}

/** The chance of a tier in one roll. */
export const rarityRealChance = (row: Rarity): number =>
  row.tier === COMMON.tier ? 1 - RARITIES.slice(1).reduce((sum, { chance }) => sum + chance, 0) : row.chance;

/** As many units are drawn at once by tables. */
const FEW = 128;

/** The part of the units above the tiers before it that falls to a tier, Common first. */
const SHARES: readonly number[] = RARITIES.map(
  (row, i) => rarityRealChance(row) / RARITIES.slice(i).reduce((sum, each) => sum + rarityRealChance(each), 0),
);

/** What `atMost` has found, by tier and units. */
const tables: (readonly number[] | undefined)[][] = RARITIES.map(() => []);

/** The draws below which none of some units falls to a tier, at most one, at most two, and so on. */
function atMost(units: number, place: number): readonly number[] {
  const share = SHARES[place] ?? 0;
  const reach: number[] = [];
  let weight = (1 - share) ** units;
  let sum = 0;
  for (let hits = 0; hits < units; hits++) {
    sum += weight;
    reach.push(sum);
    weight *= ((units - hits) / (hits + 1)) * (share / (1 - share));
  }
  reach.push(1);
  return reach;
}

/** Tells the tiers of many units, with the odds of that many single rolls but far fewer draws. */
export function rollTiers(qty: number, take: (tier: Tier, qty: number) => void): void {
  for (let left = qty; left > 0; left -= FEW) rollFew(Math.min(left, FEW), take);
}

/** One draw tells how many units fall to a tier, and the next one how many of the others to the tier after it. */
function rollFew(qty: number, take: (tier: Tier, qty: number) => void): void {
  let left = qty;
  for (let place = 0; left > 0; place++) {
    const isLast = place + 1 === TOP_TIER;
    const known = tables[place] ?? [];
    known[left] ??= atMost(left, place);
    const reach = known[left] ?? [];
    const draw = sharedRandom();
    // The likeliest count is near.
    let hits = isLast ? left : Math.floor(left * (SHARES[place] ?? 0));
    while (draw >= (reach[hits] ?? 1)) hits++;
    while (!isLast && hits > 0 && draw < (reach[hits - 1] ?? 0)) hits--;
    if (hits) take(place + 1, hits);
    left -= hits;
  }
}

/** Above this many units the tiers are drawn as counts: time away can yield hundreds of millions of arrows. */
const MANY = 100_000;

/** The tiers of many units at once, as counts, with the odds of that many single rolls. */
export function rollRarityCounts(qty: number): TierCounts {
  const counts: TierCounts = {};
  if (qty <= MANY) {
    rollTiers(qty, (tier, units) => {
      counts[tier] = (counts[tier] ?? 0) + units;
    });
    return counts;
  }
  // The rarest first: each tier takes its share of the units that no rarer one took, and Common the rest.
  let unitsLeft = qty;
  let chanceLeft = 1;
  for (const { tier, chance } of RARITIES.slice(1).reverse()) {
    const hits = countHits(unitsLeft, chance / chanceLeft);
    if (hits) counts[tier] = hits;
    unitsLeft -= hits;
    chanceLeft -= chance;
  }
  if (unitsLeft) counts[COMMON.tier] = unitsLeft;
  return counts;
}

/**
 * How many of n tries succeed with chance p each, for one draw. The weights of the possible counts are summed outward
 * from the likeliest, each from its neighbour's, as far as they matter: some ten times the spread, however large n is.
 */
function countHits(n: number, p: number): number {
  const likeliest = Math.min(n, Math.floor((n + 1) * p));
  const odds = p / (1 - p);
  const NEGLIGIBLE = 1e-17;
  const walk = (stopAt: number): { hits: number; sum: number } => {
    let sum = 1;
    if (sum > stopAt) return { hits: likeliest, sum };
    for (let hits = likeliest, weight = 1; hits < n && weight > NEGLIGIBLE; ) {
      weight *= ((n - hits) / (hits + 1)) * odds;
      hits++;
      sum += weight;
      if (sum > stopAt) return { hits, sum };
    }
    for (let hits = likeliest, weight = 1; hits > 0 && weight > NEGLIGIBLE; ) {
      weight *= hits / ((n - hits + 1) * odds);
      hits--;
      sum += weight;
      if (sum > stopAt) return { hits, sum };
    }
    return { hits: likeliest, sum };
  };
  return walk(sharedRandom() * walk(Number.POSITIVE_INFINITY).sum).hits;
}
