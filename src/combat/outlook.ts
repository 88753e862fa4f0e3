import { getPrayerBonuses } from "../bonuses/prayers";
import type { Monster } from "../content/monsters";
import { game } from "../core/game";
import { _autoEatFoods } from "./food";
import {
  averageBlow,
  averageHit,
  lifestealOf,
  monsterHits,
  netDamageReduction,
  playerHits,
  regenPerTick,
} from "./hits";
import { getPlayerStats } from "./stats";

/** Hits that a monster takes on average; infinitely many where the player does no damage. */
export function hitsToKill(foe: Monster): number {
  const damage = averageHit(playerHits(foe, getPlayerStats(), getPrayerBonuses()));
  return damage > 0 ? Math.ceil(foe.hp / damage) : Number.POSITIVE_INFINITY;
}

/** Hit points that the food in the bag gives back when one is eaten after every blow. */
function mealsDuring(blows: number): number {
  let left = blows;
  let healed = 0;
  for (const { qty, heal } of game.autoEat ? _autoEatFoods() : []) {
    const eaten = Math.min(qty, left);
    healed += eaten * Math.min(heal, game.maxHp);
    left -= eaten;
  }
  return healed;
}

/** Whether a player who begins in good health should live to see the monster fall. */
export function canBringDown(foe: Monster): boolean {
  const stats = getPlayerStats();
  const pb = getPrayerBonuses();
  // A monster that falls doesn't strike back.
  const blows = hitsToKill(foe) - 1;
  const stolen = stats.lifesteal > 0 ? lifestealOf(averageHit(playerHits(foe, stats, pb)), stats.lifesteal) : 0;
  const lost = averageBlow(monsterHits(foe, stats, netDamageReduction(stats, pb))) - regenPerTick(pb) - stolen;
  return lost <= 0 || blows * lost < game.maxHp + mealsDuring(blows);
}
