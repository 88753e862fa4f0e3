import { type BestiaryBonus, getBestiaryBonus } from "../bonuses/bestiary";
import { getLuckMultiplier } from "../bonuses/multipliers";
import { CANDY_DEFS } from "../content/candy";
import type { Monster } from "../content/monsters";
import { getPetWhistleMult } from "../pets/whistles";
import { goldFactor, petsOf } from "./spoils";

interface LootRow {
  item: string;
  /** Percent as the player reads it, without the sign. */
  chance: string;
  q: readonly [number, number];
}

interface LootTable {
  luck: number;
  bestiary: BestiaryBonus;
  gold: readonly [number, number];
  drops: readonly LootRow[];
  /** Only the first of the pets is told. */
  pet: { name: string; chance: string } | null;
}

/** A chance in percent with as many decimals as it needs. */
function chanceText(percent: number): string {
  if (percent < 0.01) return percent.toFixed(3);
  if (percent < 1) return String(Number(percent.toFixed(3)));
  return percent < 10 ? percent.toFixed(1) : String(Math.round(percent));
}

/** What a monster may leave this player now, the likeliest first and candies last. */
export function lootTable(monster: Monster): LootTable {
  const luck = getLuckMultiplier();
  const bestiary = getBestiaryBonus(monster.name);
  const drop = luck * (1 + bestiary.drop);
  const gold = goldFactor();
  const isCandy = (item: string): number => Number(item in CANDY_DEFS);
  const [pet] = petsOf(monster);
  return {
    luck,
    bestiary,
    gold: [Math.floor(monster.gold[0] * gold), Math.floor(monster.gold[1] * gold)],
    drops: [...monster.drops]
      .sort((a, b) => isCandy(a.item) - isCandy(b.item) || b.c - a.c)
      .map(({ item, c, q }) => ({ item, q, chance: chanceText(Math.min(100, c * drop * 100)) })),
    pet: pet ? { name: pet.pet, chance: (pet.chance * drop * getPetWhistleMult() * 100).toFixed(4) } : null,
  };
}
