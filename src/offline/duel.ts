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
import type { Monster } from "../content/monsters";
import { addCount } from "../core/counts";
import { FIGHT_TICK_MS } from "../core/fight";
import { game } from "../core/game";
import { takeItem } from "../core/holdings";
import type { CombatStyle, Counts, SkillId, TierCounts } from "../core/types";
import { _isLockableAmmo, _offlineConsumeAmmo } from "../gear/ammo";
import { weaponStyle } from "../gear/worn";
import { _petWhistleMultAt } from "../pets/whistles";
import { _combatLevelGained, _nextCombatLevels, type CombatSkill } from "./combat-levels";
import {
  addShots,
  emptyQuiver,
  fire,
  nextTier,
  openQuiver,
  pickUpShots,
  type Quiver,
  settleShots,
  shotsReady,
  takeCaught,
} from "./quiver";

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
  /** Holds and counts drops of one kind; `tiers` says how many of each tier they are where that is known. */
  gain(item: string, qty: number, tiers?: TierCounts): void;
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
  /** Those with the other tiers of the same ammunition. */
  readonly stances: Stance[];
  spoils: Spoils;
  /** The kill from which on the hunter's luck is better. */
  nextHunt: number;
  /** Milliseconds until the next potion ends, and those that potions have not been charged with yet. */
  potionsLast: number;
  uncharged: number;
  quiver: Quiver;
  /** The fight can't go on: there is nothing left to shoot with. */
  unarmed: boolean;
  /** What is eaten next, and how much of it was: null when there is nothing, undefined when the bag must be asked. */
  food: Food | null | undefined;
  bites: number;
  /** Drops that the bag doesn't hold yet, by their place in the monster's table. */
  readonly fallen: number[];
  readonly pets: Counts;
  readonly takeDrop: (item: string, qty: number, place: number) => void;
  readonly takePet: (pet: string) => void;
}

/** `start` is the server time at which the fight begins. */
export function beginDuel(foe: Monster, hp: number, start: number, ways: Ways): Duel {
  const prayer = getPrayerBonuses();
  const style = weaponStyle();
  const pets: Counts = {};
  const fallen = foe.drops.map(() => 0);
  const supplies = foe.drops.map(({ item }) => isSupply(item, style));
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
    stances: [],
    spoils: spoilsOf(foe),
    nextHunt: ways.huntCounts ? killsToNextTier(foe.name) : Number.POSITIVE_INFINITY,
    potionsLast: potionsLastMs("combat"),
    uncharged: 0,
    quiver: emptyQuiver(),
    unarmed: false,
    food: undefined,
    bites: 0,
    fallen,
    pets,
    takeDrop: (item, qty, place) => {
      if (supplies[place]) takeSupply(duel, item, qty, place);
      else fallen[place] = (fallen[place] ?? 0) + qty;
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

/** Reads the player again: a potion has ended, another item is in the slot, or a level was gained. */
function readAgain(duel: Duel): void {
  duel.stances.length = 0;
  takeStance(duel);
}

/** With many arrows on the ground the slot changes its tier at every other blow. */
function takeStance(duel: Duel): void {
  const { stances, quiver } = duel;
  stances[quiver.tier] ??= readStance(duel.foe, duel.prayer, duel.ways);
  duel.stance = stances[quiver.tier] ?? duel.stance;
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
function shoot(duel: Duel): boolean {
  const { quiver } = duel;
  const { tier } = quiver;
  if (!shotsReady(quiver) && !nextTier(quiver)) return reload(duel);
  fire(quiver, 1);
  if (quiver.tier !== tier) takeStance(duel);
  return true;
}

/** Lets the slot choose another item, for which the bag must hold what was picked up. */
function reload(duel: Duel): boolean {
  settleBag(duel);
  const before = duel.quiver.item;
  if (!_offlineConsumeAmmo(duel.style === "ranged", duel.style === "magic")) return false;
  duel.quiver = openQuiver();
  if (duel.quiver.item === before) takeStance(duel);
  else readAgain(duel);
  return true;
}

/** Eats at most one food. */
function eat(duel: Duel): void {
  if (!isHungry(duel)) return;
  if (duel.food === undefined) {
    settleBag(duel);
    duel.food = getBestFood() ?? null;
  }
  const { food } = duel;
  if (!food) return;
  duel.hp = Math.min(duel.maxHp, duel.hp + food.heal);
  swallow(duel, food, 1);
}

function swallow(duel: Duel, food: Food, bites: number): void {
  duel.bites += bites;
  duel.eaten += bites;
  food.qty -= bites;
  if (food.qty <= 0) forgetFood(duel);
}

const isHungry = ({ hp, maxHp, stance, food }: Duel): boolean => food !== null && hp <= stance.hungry && hp < maxHp;

/** Takes what was eaten out of the bag, and has the next food chosen anew. */
function forgetFood(duel: Duel): void {
  if (duel.food && duel.bites) takeItem(duel.food.name, duel.bites);
  duel.bites = 0;
  duel.food = undefined;
}

// ---- blows

/**
 * Fights for some ticks, or until somebody falls or there is nothing left to shoot with. Returns the ticks, the last one
 * included; that of a missing shot is none.
 */
export function fightOn(duel: Duel, most: number): number {
  let ticks = 0;
  while (ticks < most && duel.hp > 0 && duel.foeHp > 0) {
    usePotions(duel, FIGHT_TICK_MS);
    if (duel.style !== "melee" && !shoot(duel)) {
      duel.unarmed = true;
      break;
    }
    eat(duel);
    ticks += exchangeBlows(duel, most - ticks);
  }
  return ticks;
}

/** How many ticks can follow at once on one that was paid for, before a potion ends or the slot needs another look. */
function calmTicks({ style, quiver, potionsLast, uncharged }: Duel): number {
  const potions = Math.ceil((potionsLast - uncharged) / FIGHT_TICK_MS) - 1;
  return style === "melee" ? potions : Math.min(potions, shotsReady(quiver));
}

/** Nearly all of a month goes by here, so it works on its own copies of what changes. */
function exchangeBlows(duel: Duel, most: number): number {
  const { stance, maxHp, regen, food } = duel;
  const { hits, incoming, lifesteal } = stance;
  const hungry = food === null ? 0 : stance.hungry;
  // After the last one, another food must be chosen.
  const ration = food ? food.qty - 1 : 0;
  let bites = 0;
  let last = 0;
  let { hp, foeHp } = duel;
  let ticks = 0;
  for (;;) {
    ticks++;
    if (hp < maxHp) hp = Math.min(maxHp, hp + regen);
    const damage = rollPlayerHit(hits);
    foeHp -= damage;
    if (lifesteal > 0 && hp < maxHp) hp = Math.min(maxHp, hp + lifestealOf(damage, lifesteal));
    // A monster that falls doesn't strike back.
    if (foeHp <= 0) break;
    hp -= damageOf(rollBlow(incoming), incoming);
    last ||= Math.min(most, 1 + calmTicks(duel));
    if (ticks >= last || hp <= 0) break;
    if (hp > hungry || hp >= maxHp) continue;
    if (!food || bites >= ration) break;
    bites++;
    hp = Math.min(maxHp, hp + food.heal);
  }
  duel.hp = hp;
  duel.foeHp = foeHp;
  if (food) swallow(duel, food, bites);
  if (ticks === 1) return 1;
  duel.uncharged += (ticks - 1) * FIGHT_TICK_MS;
  if (duel.style !== "melee") fire(duel.quiver, ticks - 1);
  return ticks;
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

/** What the player can eat or shoot on the spot. Everything else waits until the end. */
const isSupply = (item: string, style: CombatStyle): boolean =>
  item in FOOD_HEALS || (style !== "melee" && _isLockableAmmo(item));

function takeSupply(duel: Duel, item: string, qty: number, place: number): void {
  const { quiver, fallen } = duel;
  if (item === quiver.item) {
    if (quiver.tiered) {
      pickUpShots(quiver, qty);
      return;
    }
    addShots(quiver, 1, qty);
  } else if (item in FOOD_HEALS) forgetFood(duel);
  fallen[place] = (fallen[place] ?? 0) + qty;
}

/** Settles with the bag what was shot and what may be shot or eaten next. */
function settleBag(duel: Duel): void {
  const { foe, ways, quiver, style } = duel;
  const caught = takeCaught(quiver);
  if (caught)
    ways.gain(
      quiver.item,
      Object.values(caught).reduce((sum, qty) => sum + qty),
      caught,
    );
  for (const [place, { item }] of foe.drops.entries()) if (isSupply(item, style)) pickUp(duel, place);
  settleShots(quiver);
}

/** Puts the drops of one kind into the bag. */
function pickUp({ foe, fallen, ways }: Duel, place: number): void {
  const item = foe.drops[place]?.item;
  const qty = fallen[place];
  if (item && qty) ways.gain(item, qty);
  fallen[place] = 0;
}

/** Settles what was used up and won. */
export function endDuel(duel: Duel): void {
  if (duel.xp > duel.learned) learn(duel);
  _potionUse("combat", duel.uncharged, true);
  forgetFood(duel);
  settleBag(duel);
  for (const place of duel.fallen.keys()) pickUp(duel, place);
  for (const pet in duel.pets) duel.ways.gainPet(pet, duel.pets[pet] ?? 0);
}
