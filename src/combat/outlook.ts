import { getPrayerBonuses, type PrayerEffects } from "../bonuses/prayers";
import type { Monster } from "../content/monsters";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { _autoEatFoods, type Food, hungryAt } from "./food";
import {
  averageBlow,
  averageHit,
  largestBlow,
  lifestealOf,
  monsterHits,
  netDamageReduction,
  playerHits,
  regenPerTick,
} from "./hits";
import { getPlayerStats, type PlayerStats } from "./stats";

/** What the player brings to a fight. To read it takes longer than to judge a monster by it. */
export interface Fighter {
  stats: PlayerStats;
  pb: PrayerEffects;
  foods: readonly Food[];
  /** Where a fight begins: who has food is soon well again, and who fights has begun already. */
  hp: number;
}

export function readFighter(): Fighter {
  const foods = game.autoEat ? _autoEatFoods() : [];
  const hp = foods.length || fight.currentFight ? game.maxHp : game.hp;
  return { stats: getPlayerStats(), pb: getPrayerBonuses(), foods, hp };
}

const hitOn = (foe: Monster, { stats, pb }: Fighter): number => averageHit(playerHits(foe, stats, pb));

/** Hits that a monster takes on average; infinitely many where the player does no damage. */
export function hitsToKill(foe: Monster, player = readFighter()): number {
  const damage = hitOn(foe, player);
  return damage > 0 ? Math.ceil(foe.hp / damage) : Number.POSITIVE_INFINITY;
}

/** Whether the player should live to see so many monsters of a kind fall, one after another. */
export function outlives(foe: Monster, kills: number, player = readFighter()): boolean {
  const { stats, pb, foods } = player;
  const blows = hitsToKill(foe, player);
  const incoming = monsterHits(foe, stats, netDamageReduction(stats, pb));
  const healed = regenPerTick(pb) + (stats.lifesteal > 0 ? lifestealOf(hitOn(foe, player), stats.lifesteal) : 0);
  // A monster that falls doesn't strike back.
  const loss = averageBlow(incoming) * (1 - 1 / blows) - healed;
  if (loss <= 0) return true;
  let hp = Math.min(player.hp, hungryAt(largestBlow(incoming)));
  let lasts = (player.hp - hp) / loss;
  // One meal a blow, which may be less than the blow takes.
  for (const { qty, heal } of foods) {
    const eaten = heal < loss ? Math.min(qty, hp / (loss - heal)) : (qty * heal) / loss;
    lasts += eaten;
    hp -= eaten * Math.max(0, loss - heal);
  }
  return lasts + hp / loss >= blows * kills;
}

/** Kills in a row that show whether a player keeps up with a monster's blows. A boss needs to fall only once. */
const SERIES = 10;

/** What the player lacks to fight a monster: "food" or "gear". Nothing where all should go well. */
export function lackAgainst(foe: Monster, player = readFighter()): "food" | "gear" | null {
  if (outlives(foe, foe.boss ? 1 : SERIES, player)) return null;
  return !player.foods.length && outlives(foe, 1, player) ? "food" : "gear";
}
