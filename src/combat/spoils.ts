import { getBestiaryDropMult } from "../bonuses/bestiary";
import { potionValue } from "../bonuses/effects";
import { getLuckMultiplier, getXPMultiplier } from "../bonuses/multipliers";
import { BONE_NAME_SET } from "../content/divinity";
import type { Monster } from "../content/monsters";
import { BOSS_PETS, EXTRA_PET_DROPS, MONSTER_PETS } from "../content/pets";
import { hits, sharedRandom } from "../core/random";
import type { CombatStyle, SkillId } from "../core/types";
import { getPetBoneDouble, getPetGoldBoost } from "../pets/worn-pet";
import { getCommunityBonuses } from "../world/community";
import { getWeatherBonuses } from "../world/weather";

/*
 * What a kill brings. The factors are read once (`spoilsOf`) and hold until something about the player changes, so that
 * a simulation of hours only rolls.
 */

/** What part of a kill's XP a skill gets: the style's own get all of it. */
export const xpShare = (skill: SkillId): number => (skill === "defense" ? 0.7 : 1);
export const MUTANT_CHANCE = 0.25;

/** The skills that kills in a style train, the style's own first. */
export const STYLE_SKILLS = {
  magic: ["magic", "defense"],
  ranged: ["ranged", "defense"],
  melee: ["attack", "strength", "defense"],
} as const satisfies Record<CombatStyle, readonly SkillId[]>;

/** The factor on a monster's gold. */
export const goldFactor = (): number =>
  getLuckMultiplier() * (1 + potionValue("gold_boost") + getPetGoldBoost() + getWeatherBonuses().gold);

interface PetChance {
  pet: string;
  chance: number;
  /** A variant that may come in its place. */
  mutant?: string | undefined;
}

/** The pets that a monster may leave, with their chances before luck. */
export function petsOf({ id, boss }: Pick<Monster, "id" | "boss">): PetChance[] {
  const chances: PetChance[] = [];
  const ofBoss = boss && BOSS_PETS.find((pet) => pet.bossId === id);
  if (ofBoss) chances.push({ pet: ofBoss.name, chance: ofBoss.dropChance, mutant: ofBoss.recolor?.name });
  const ofMonster = MONSTER_PETS.find((pet) => pet.monsterId === id);
  if (ofMonster) chances.push({ pet: ofMonster.name, chance: ofMonster.dropChance });
  const extra = EXTRA_PET_DROPS[id];
  if (extra) chances.push(extra);
  return chances;
}

/** What a draw can decide. The part of it above the chance, times `rest`, is a new draw. */
interface Chance {
  chance: number;
  rest: number;
}

const ofChance = (chance: number): Chance => ({ chance, rest: chance < 1 ? 1 / (1 - chance) : 0 });

interface DropChance extends Chance {
  item: string;
  least: number;
  most: number;
  /** The chance that the pet doubles it. */
  petDouble: number;
  /** The drop's place in the monster's table. */
  place: number;
}

/** Drops with the chance that anything of them falls: usually it is small, and one look tells. */
interface DropGroup extends Chance {
  drops: DropChance[];
}

/** What one monster brings, as long as nothing about the player changes. */
export interface Spoils {
  /** The factor on the monster's gold. */
  gold: number;
  /** XP of the main skill. */
  xp: number;
  drops: DropGroup[];
  /** The chance that the weather doubles a drop. */
  double: number;
  /** The chances are before whistles, which end by the clock. */
  pets: PetChance[];
}

/** `hunted` is how many of them have fallen that the record doesn't count yet. */
export function spoilsOf(m: Monster, hunted = 0): Spoils {
  const luck = getLuckMultiplier() * getBestiaryDropMult(m.name, hunted);
  const community = 1 + (getCommunityBonuses().drops ?? 0);
  const bones = getPetBoneDouble();
  return {
    gold: goldFactor(),
    xp: m.xp * getXPMultiplier("combat"),
    drops: grouped(
      m.drops.map(({ item, c, q: [least, most] }, place) => ({
        item,
        ...ofChance(Math.min(1, c * luck * community)),
        least,
        most,
        petDouble: BONE_NAME_SET.has(item) ? bones : 0,
        place,
      })),
    ),
    double: getWeatherBonuses().double_drop,
    pets: petsOf(m).map((row) => ({ ...row, chance: row.chance * luck })),
  };
}

const LARGEST_OF_GROUP = 0.5;

function grouped(drops: DropChance[]): DropGroup[] {
  const groups: DropGroup[] = [];
  for (const drop of drops) {
    const last = groups.at(-1);
    const any = last ? 1 - (1 - last.chance) * (1 - drop.chance) : 1;
    if (!last || any > LARGEST_OF_GROUP) groups.push({ drops: [drop], ...ofChance(drop.chance) });
    else Object.assign(last, ofChance(any)).drops.push(drop);
  }
  return groups;
}

/** Rolls the drops of one kill. What a draw leaves after something was decided by it is as good as a new one. */
export function rollDrops(
  { drops: groups, double }: Spoils,
  take: (item: string, qty: number, place: number) => void,
): void {
  let draw = sharedRandom();
  for (const group of groups) {
    if (draw >= group.chance) {
      draw = (draw - group.chance) * group.rest;
      continue;
    }
    for (const { item, chance, rest, least, most, petDouble, place } of group.drops) {
      if (draw >= chance) {
        draw = (draw - chance) * rest;
        continue;
      }
      draw /= chance;
      let qty = least;
      if (most > least) {
        const more = draw * (most - least + 1);
        // Rounding may have made it a whole 1.
        qty = Math.min(most, least + Math.floor(more));
        draw = more - Math.floor(more);
      }
      if (petDouble && hits(petDouble)) qty *= 2;
      if (double && hits(double)) qty *= 2;
      take(item, qty, place);
    }
  }
}

/** Rolls the pets of one kill; `whistle` is the factor of the whistle that is blown at that moment. */
export function rollPets({ pets }: Spoils, whistle: number, take: (pet: string) => void): void {
  for (const { pet, chance, mutant } of pets)
    if (hits(chance * whistle)) take(mutant && hits(MUTANT_CHANCE) ? mutant : pet);
}
