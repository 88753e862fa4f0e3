import { killsToNextTier } from "../bonuses/bestiary";
import { _potionUse, potionsLastMs } from "../bonuses/effects";
import { getPrayerBonuses, type PrayerEffects } from "../bonuses/prayers";
import { type Food, getBestFood, hungryAt } from "../combat/food";
import {
  damageOf,
  largestBlow,
  lifestealOf,
  type MonsterHits,
  monsterHits,
  netDamageReduction,
  type PlayerHits,
  playerHits,
  regenPerTick,
  rollBlow,
  rollPlayerHit,
} from "../combat/hits";
import { noteBoss } from "../combat/kill";
import { rollDrops, rollPets, type Spoils, STYLE_SKILLS, spoilsOf, xpShare } from "../combat/spoils";
import { getPlayerStats } from "../combat/stats";
import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import type { Monster } from "../content/monsters";
import { addCount } from "../core/counts";
import { game } from "../core/game";
import { takeItem } from "../core/holdings";
import type { CombatStyle, Counts, SkillId } from "../core/types";
import { _offlineConsumeAmmo, shotsInSlot, spendShots } from "../gear/ammo";
import { weaponStyle } from "../gear/worn";
import { _petWhistleMultAt } from "../pets/whistles";
import { _combatLevelGained, _nextCombatLevels, type CombatSkill } from "./combat-levels";

/*
 * A fight that is worked out at once, tick by tick and with the rolls of live play. Four weeks have four million ticks,
 * so whatever stays the same from tick to tick is read once and kept here, and what is used up or won is counted first
 * and taken or given in one go. The steps are shared; their order is up to the two simulators.
 */

/** What the two simulators do each in their own way. */
export interface Ways {
  /** Where the XP of a kill is added. */
  xp: Partial<Record<SkillId, number>>;
  /** Total XP of a skill, with what this fight has brought. */
  xpOf(skill: CombatSkill): number;
  /** Lets the player's stats be read with the levels gained in this fight. */
  withLevels<T>(read: () => T): T;
  /** Rolls the gold of a kill, before the factor on it. */
  rollGold(): number;
  /** Holds and counts drops of one kind. */
  gain(item: string, qty: number): void;
  gainPet(pet: string, qty: number): void;
  /** Whether kills of this fight raise the hunter's luck while it lasts. */
  huntCounts: boolean;
}

/** What the player can do and suffer against the monster; it holds until something about the player changes. */
interface Stance {
  hits: PlayerHits;
  incoming: MonsterHits;
  lifesteal: number;
  /** The player eats at this many hit points. */
  hungry: number;
}

export interface Duel {
  readonly foe: Monster;
  readonly ways: Ways;
  readonly style: CombatStyle;
  readonly prayer: PrayerEffects;
  /** Hit points that come back at every tick. */
  readonly regen: number;
  readonly maxHp: number;
  /** Server time at which the fight begins, and whether a whistle for pets was blown then. */
  readonly start: number;
  readonly whistled: boolean;

  hp: number;
  foeHp: number;
  kills: number;
  gold: number;
  /** XP of the main skill, and how much of it the skills have already. */
  xp: number;
  learned: number;
  /** The `xp` at which the next level of a skill may be reached. */
  nextLevelAt: number;
  eaten: number;

  stance: Stance;
  spoils: Spoils;
  /** The kill from which on the hunter's luck is better. */
  nextHunt: number;
  /** Milliseconds until the next potion ends, and those that potions have not been charged with yet. */
  potionsLast: number;
  uncharged: number;
  /** What is left of the stack in the ammunition slot, and the shots that are still to be taken from it. */
  shots: number;
  fired: number;
  /** What is eaten next: null when there is nothing, undefined when the bag must be looked through. */
  food: Food | null | undefined;
  /** Drops that were not picked up yet, by their place in the monster's table. */
  readonly fallen: number[];
  readonly pets: Counts;
  readonly takeDrop: (item: string, qty: number, place: number) => void;
  readonly takePet: (pet: string) => void;
}

/** `start` is the server time at which the fight begins. */
export function beginDuel(foe: Monster, hp: number, start: number, ways: Ways): Duel {
  const prayer = getPrayerBonuses();
  const style = weaponStyle();
  const fallen = foe.drops.map(() => 0);
  const usable = foe.drops.map(({ item }) =>
    EQUIPMENT[item]?.slot === "ammo" ? style !== "melee" : item in FOOD_HEALS,
  );
  const pets: Counts = {};
  const duel: Duel = {
    foe,
    ways,
    style,
    prayer,
    regen: regenPerTick(prayer),
    maxHp: game.maxHp,
    start,
    whistled: _petWhistleMultAt(start) > 1,
    hp,
    foeHp: foe.hp,
    kills: 0,
    gold: 0,
    xp: 0,
    learned: 0,
    nextLevelAt: 0,
    eaten: 0,
    stance: readStance(foe, prayer, ways),
    spoils: spoilsOf(foe),
    nextHunt: ways.huntCounts ? killsToNextTier(foe.name) : Number.POSITIVE_INFINITY,
    potionsLast: potionsLastMs("combat"),
    uncharged: 0,
    shots: 0,
    fired: 0,
    food: undefined,
    fallen,
    pets,
    takeDrop: (_item, qty, place) => {
      fallen[place] = (fallen[place] ?? 0) + qty;
      if (usable[place]) pickUp(duel, place);
    },
    takePet: (pet) => addCount(pets, pet, 1),
  };
  return duel;
}

function readStance(foe: Monster, prayer: PrayerEffects, ways: Ways): Stance {
  return ways.withLevels(() => {
    const stats = getPlayerStats();
    const incoming = monsterHits(foe, stats, netDamageReduction(stats, prayer));
    return {
      hits: playerHits(foe, stats, prayer),
      incoming,
      lifesteal: stats.lifesteal,
      hungry: game.autoEat ? hungryAt(largestBlow(incoming)) : 0,
    };
  });
}

/** Reads the player again: a potion has ended, other ammunition is in the slot, or a level was gained. */
function readAgain(duel: Duel): void {
  duel.stance = readStance(duel.foe, duel.prayer, duel.ways);
}

// ---- what is used up

export function usePotions(duel: Duel, ms: number): void {
  duel.uncharged += ms;
  if (duel.uncharged >= duel.potionsLast) chargePotions(duel);
}

function chargePotions(duel: Duel): void {
  const ended = _potionUse("combat", duel.uncharged, true);
  duel.uncharged = 0;
  duel.potionsLast = potionsLastMs("combat");
  if (!ended) return;
  readAgain(duel);
  duel.spoils = spoilsOf(duel.foe, duel.ways.huntCounts ? duel.kills : 0);
}

/** Fires a shot; false when there is nothing left to fire. */
export function shoot(duel: Duel): boolean {
  if (duel.style === "melee") return true;
  if (duel.shots > 0) {
    duel.shots--;
    duel.fired++;
    return true;
  }
  return reload(duel);
}

function reload(duel: Duel): boolean {
  putAwayAmmo(duel);
  const item = game.equip.ammo;
  const tier = game.equippedRarity.ammo;
  if (!_offlineConsumeAmmo(duel.style === "ranged", duel.style === "magic")) return false;
  duel.shots = shotsInSlot();
  if (item !== game.equip.ammo || tier !== game.equippedRarity.ammo) readAgain(duel);
  return true;
}

/** Takes the shots that were fired out of the bag, and lets the next one choose its ammunition anew. */
function putAwayAmmo(duel: Duel): void {
  if (duel.fired) spendShots(duel.fired);
  duel.fired = 0;
  duel.shots = 0;
}

/** Eats at most one food. */
export function eat(duel: Duel): void {
  if (duel.hp > duel.stance.hungry || duel.hp >= duel.maxHp) return;
  if (duel.food === undefined) duel.food = getBestFood() ?? null;
  const { food } = duel;
  if (!food) return;
  takeItem(food.name);
  duel.eaten++;
  duel.hp = Math.min(duel.maxHp, duel.hp + food.heal);
  if (--food.qty <= 0) duel.food = undefined;
}

// ---- blows

export function regenerate(duel: Duel): void {
  if (duel.hp < duel.maxHp) duel.hp = Math.min(duel.maxHp, duel.hp + duel.regen);
}

/** Strikes the monster and returns the damage. */
export function strike(duel: Duel): number {
  const damage = rollPlayerHit(duel.stance.hits);
  duel.foeHp -= damage;
  return damage;
}

export function stealLife(duel: Duel, damage: number): void {
  const { lifesteal } = duel.stance;
  if (lifesteal > 0 && duel.hp < duel.maxHp) duel.hp = Math.min(duel.maxHp, duel.hp + lifestealOf(damage, lifesteal));
}

/** The monster strikes back, if it still can. Returns whether the player survives. */
export function survive(duel: Duel): boolean {
  if (duel.foeHp <= 0) return true;
  const { incoming } = duel.stance;
  duel.hp -= damageOf(rollBlow(incoming), incoming);
  return duel.hp > 0;
}

// ---- kills

/** Rewards a kill `time` milliseconds into the span, and puts the next monster in place. */
export function win(duel: Duel, time: number): void {
  const { foe, ways } = duel;
  if (++duel.kills === 1) noteBoss(foe);
  if (duel.kills >= duel.nextHunt) {
    duel.spoils = spoilsOf(foe, duel.kills);
    duel.nextHunt = duel.kills + killsToNextTier(foe.name, duel.kills);
  }
  const { spoils } = duel;
  duel.gold += Math.floor(ways.rollGold() * spoils.gold);
  duel.xp += spoils.xp;
  if (duel.xp >= duel.nextLevelAt) learn(duel);
  rollDrops(spoils, duel.takeDrop);
  rollPets(spoils, duel.whistled ? _petWhistleMultAt(duel.start + time) : 1, duel.takePet);
  duel.foeHp = foe.hp;
}

/** Gives the skills their XP. With a new level the player fights better. */
function learn(duel: Duel): void {
  const { ways } = duel;
  const before = _nextCombatLevels(ways.xpOf);
  const gained = duel.xp - duel.learned;
  duel.learned = duel.xp;
  duel.nextLevelAt = Number.POSITIVE_INFINITY;
  for (const skill of STYLE_SKILLS[duel.style]) ways.xp[skill] = (ways.xp[skill] ?? 0) + gained * xpShare(skill);
  if (_combatLevelGained(before, ways.xpOf)) readAgain(duel);
  const next = _nextCombatLevels(ways.xpOf);
  for (const skill of STYLE_SKILLS[duel.style]) {
    const missing = (next[skill] - ways.xpOf(skill)) / xpShare(skill);
    duel.nextLevelAt = Math.min(duel.nextLevelAt, duel.xp + missing);
  }
}

/** Puts the drops of one kind into the bag. Food and ammunition may be better than what was in use. */
function pickUp(duel: Duel, place: number): void {
  putAwayAmmo(duel);
  duel.food = undefined;
  const item = duel.foe.drops[place]?.item;
  const qty = duel.fallen[place];
  if (item && qty) duel.ways.gain(item, qty);
  duel.fallen[place] = 0;
}

/** Settles what was used up and won. */
export function endDuel(duel: Duel): void {
  if (duel.xp > duel.learned) learn(duel);
  _potionUse("combat", duel.uncharged, true);
  putAwayAmmo(duel);
  for (const place of duel.fallen.keys()) pickUp(duel, place);
  for (const pet in duel.pets) duel.ways.gainPet(pet, duel.pets[pet] ?? 0);
}
