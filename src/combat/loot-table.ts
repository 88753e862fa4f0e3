import { CANDY_DEFS } from "../content/candy";
import { EQUIPMENT } from "../content/equipment";
import type { Monster } from "../content/monsters";
import type { SessionLoot } from "../core/game";
import { getPetDef } from "../pets/pets";
import { getPetWhistleMult } from "../pets/whistles";
import { isEventLoot } from "../quests/calendar";
import { getLuckMultiplier } from "../skilling/multipliers";
import { type BestiaryBonus, getBestiaryBonus } from "../town/bestiary";
import { goldFactor, petsOf } from "./kill";

// ---- what a monster may leave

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
    drops: monster.drops
      .toSorted((a, b) => isCandy(a.item) - isCandy(b.item) || b.c - a.c)
      .map(({ item, c, q }) => ({ item, q, chance: chanceText(Math.min(100, c * drop * 100)) })),
    pet: pet ? { name: pet.pet, chance: (pet.chance * drop * getPetWhistleMult() * 100).toFixed(4) } : null,
  };
}

// ---- what a session has brought

/** Shorter sessions are not summed up. */
export const SUMMARY_AFTER_MS = 300_000;

type LootKind = "events" | "pets" | "ammo" | "items";

const lootKind = (name: string): LootKind => {
  if (isEventLoot(name)) return "events";
  if (getPetDef(name)) return "pets";
  return EQUIPMENT[name]?.slot === "ammo" ? "ammo" : "items";
};

/** The items of a session as its summary shows them, each kind in the order in which it was found. */
export function sortLoot({ items }: SessionLoot): Record<LootKind, [name: string, qty: number][]> {
  const sorted: Record<LootKind, [string, number][]> = { events: [], pets: [], ammo: [], items: [] };
  for (const found of Object.entries(items)) sorted[lootKind(found[0])].push(found);
  return sorted;
}
