import { getBestiaryDefMult, getBestiaryDmgMult } from "../bonuses/bestiary";
import { getCandyDmgMult } from "../bonuses/candy";
import { potionValue } from "../bonuses/effects";
import { getPrayerBonuses, type PrayerEffects } from "../bonuses/prayers";
import type { Monster } from "../content/monsters";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { rand, sharedRandom } from "../core/random";
import { isUsingMagic, isUsingRanged, wornGear } from "../gear/worn";
import { getPetFlatDmg, wornPet } from "../pets/worn-pet";
import { getWeatherDmgMult } from "../world/weather";
import { getPlayerStats, type PlayerStats } from "./stats";

/*
 * The numbers of an exchange of blows. What stays the same from blow to blow is worked out once (`playerHits`,
 * `monsterHits`), so that a simulation of hours only rolls. Every rounding stands where it does on purpose.
 */

type Foe = Pick<Monster, "name" | "atk" | "str" | "def" | "boss">;

// ---- the player's hit

const MAGIC_SHARE = 0.7;
const WEAPON_SHARE = 0.85;
/** What a point of the monster's defence takes off the largest hit. */
const ARMOUR_SHARE = 0.3;
const MIN_HIT_PER_LEVEL = 0.001;
const MIN_HIT_OF_LEVELS = 0.15;

function getMaxHit(stats: PlayerStats): number {
  if (isUsingMagic()) return Math.floor(stats.mag * MAGIC_SHARE);
  return Math.floor((isUsingRanged() ? stats.rng : stats.atk + stats.str) * WEAPON_SHARE);
}

/** The part of the largest hit below which no hit falls. */
function getMinHitFrac(): number {
  const { skills } = game;
  const byLevel = (level: number): number => Math.min(MIN_HIT_OF_LEVELS, level * MIN_HIT_PER_LEVEL);
  if (isUsingMagic()) return byLevel(getLevel(skills.magic));
  const level = isUsingRanged() ? getLevel(skills.ranged) : (getLevel(skills.attack) + getLevel(skills.strength)) / 2;
  return byLevel(level) + (wornGear("weapon")?.minHit ?? 0);
}

const getMinHit = (cap: number): number => Math.max(1, Math.min(cap, Math.floor(cap * getMinHitFrac())));

/** What a hit on one monster is made of, as long as nothing about the player changes. */
export interface PlayerHits {
  /** The range that is rolled, before the factors. */
  min: number;
  cap: number;
  boss: number;
  bestiary: number;
  /** Weather and candy together. */
  season: number;
  pet: number;
}

export function playerHits(m: Foe, stats: PlayerStats, pb: PrayerEffects): PlayerHits {
  const cap = Math.max(1, getMaxHit(stats) - Math.floor(m.def * ARMOUR_SHARE));
  return {
    min: getMinHit(cap),
    cap,
    boss: m.boss ? 1 + (pb.boss_dmg ?? 0) : 1,
    bestiary: getBestiaryDmgMult(m.name),
    season: getWeatherDmgMult() * getCandyDmgMult(),
    pet: getPetFlatDmg(),
  };
}

/** What a rolled number of the player's range hits for. */
export const raised = (base: number, { boss, bestiary, season, pet }: PlayerHits): number =>
  Math.floor(Math.floor(Math.floor(base * boss) * bestiary) * season) + pet;

export const rollPlayerHit = (hits: PlayerHits): number => raised(rand(hits.min, hits.cap), hits);

/** The hits that the player may expect against a monster. */
export function getHitRangeVs(m: Foe): { min: number; max: number } {
  const hits = playerHits(m, getPlayerStats(), getPrayerBonuses());
  return { min: raised(hits.min, hits), max: raised(hits.cap, hits) };
}

/** What a hit does on average, without the roundings. */
const averageHit = ({ min, cap, boss, bestiary, season, pet }: PlayerHits): number =>
  ((min + cap) / 2) * boss * bestiary * season + pet;

/** Hits that a monster takes on average; infinitely many where the player does no damage. */
export function hitsToKill(m: Monster): number {
  const damage = averageHit(playerHits(m, getPlayerStats(), getPrayerBonuses()));
  return damage > 0 ? Math.ceil(m.hp / damage) : Number.POSITIVE_INFINITY;
}

// ---- healing

/** Hit points that a hit gives back; `share` is above 0. */
export const lifestealOf = (hit: number, share: number): number => Math.max(1, Math.ceil(hit * share));

/** Hit points that come back at every tick of a fight. */
export const regenPerTick = (pb: PrayerEffects): number =>
  (wornPet()?.bonus.hp_per_tick ?? 0) + Math.floor(pb.hp_regen ?? 0);

// ---- the monster's hit

/** Accuracy against the player's defence. */
const DODGE_SHARE = 0.43;
const WEAKEST_SHARE = 0.42;
const STRONGEST_SHARE = 0.58;
const LEAST_SHARE = 0.04;

/** The share of damage that doesn't reach the player; below 0 it is damage added. */
export const netDamageReduction = (stats: PlayerStats, pb: PrayerEffects): number =>
  (pb.dmg_reduction ?? 0) +
  potionValue("damage_reduction") +
  (stats.museumDR ?? 0) -
  (pb.dmg_increase ?? 0) -
  (stats.drPenalty ?? 0);

/** What a monster's blow is made of, as long as nothing about the player changes. */
export interface MonsterHits {
  chance: number;
  low: number;
  high: number;
  /** The part that the player's armour lets through. */
  through: number;
  least: number;
  netDR: number;
  bestiary: number;
}

export function monsterHits(m: Foe, stats: PlayerStats, netDR: number): MonsterHits {
  const armour = stats.def * 0.25;
  return {
    chance: m.atk / (m.atk + stats.def * DODGE_SHARE),
    low: Math.floor(m.str * WEAKEST_SHARE),
    high: Math.floor(m.str * STRONGEST_SHARE),
    through: 1 - armour / (armour + 100 + m.str * 0.2),
    least: Math.max(1, Math.floor(m.str * LEAST_SHARE)),
    netDR,
    bestiary: getBestiaryDefMult(m.name),
  };
}

interface Blow {
  damage: number;
  /** What the player's damage reduction took. */
  absorbed: number;
}

/** What gets through the player's armour. */
const armoured = (roll: number, { through, least }: MonsterHits): number => Math.max(least, Math.floor(roll * through));

/** What the player's damage reduction leaves of a blow. */
export const damageOf = (blow: number, { netDR, bestiary }: MonsterHits): number =>
  Math.floor(Math.max(0, Math.floor(blow * (1 - netDR))) / bestiary);

/** A blow before the player's damage reduction; 0 when it misses. Where the draw falls below the chance tells how hard it is. */
export function rollBlow(hits: MonsterHits): number {
  const draw = sharedRandom();
  if (draw >= hits.chance) return 0;
  return armoured(hits.low + Math.floor((draw / hits.chance) * (hits.high - hits.low + 1)), hits);
}

export function rollMonsterHit(hits: MonsterHits): Blow {
  const blow = rollBlow(hits);
  const damage = damageOf(blow, hits);
  return { damage, absorbed: Math.max(0, blow - damage) };
}

/** What a rolled number of the monster's range takes. */
export const blowAt = (roll: number, hits: MonsterHits): number => damageOf(armoured(roll, hits), hits);

/** The most that one blow can take. */
export const largestBlow = (hits: MonsterHits): number => blowAt(hits.high, hits);
