import { getPotion, playTime } from "../bonuses/effects";
import { getProductionSpeed } from "../bonuses/multipliers";
import type { TimedEffect } from "../core/game";
import { unitTime } from "../core/run";

/* How many units of work fit into a span in which potions end. */

interface GatherSplit {
  /** Units done while the speed potion lasted, and the milliseconds that they took. */
  fast: number;
  fastTime: number;
  /** Units done after it. */
  normal: number;
  count: number;
  /** Those of all units that were done while the XP potion lasted. */
  xpBoosted: number;
}

/** `potionTime` and `baseTime` are the milliseconds of a unit with the speed potion and without it. */
export function _offlineGatherSplit(
  span: number,
  potionTime: number,
  baseTime: number,
  speedPotion?: TimedEffect,
  xpPotion?: TimedEffect,
): GatherSplit {
  const fast = speedPotion ? Math.floor(Math.min(span, playTime(speedPotion)) / potionTime) : 0;
  const fastTime = fast * potionTime;
  const normal = Math.floor((span - fastTime) / baseTime);
  const boosted = xpPotion ? playTime(xpPotion) : 0;
  const xpBoosted =
    boosted < fastTime
      ? Math.floor(boosted / potionTime)
      : fast + Math.min(normal, Math.floor((boosted - fastTime) / baseTime));
  return { fast, fastTime, normal, count: fast + normal, xpBoosted: xpPotion ? xpBoosted : 0 };
}

interface ProdSplit {
  count: number;
  /** Milliseconds of the span with materials to work on. */
  time: number;
}

/** How often a recipe of this time is made when the materials allow it `available` times. */
export function _offlineProdSplit(recipeTime: number, span: number, available: number): ProdSplit {
  const potion = getPotion("production_speed");
  const fastUnit = unitTime(recipeTime, getProductionSpeed());
  const normalUnit = unitTime(recipeTime, getProductionSpeed(0));
  const fast = potion ? Math.min(available, Math.floor(Math.min(span, playTime(potion)) / fastUnit)) : 0;
  const normal = Math.min(available - fast, Math.floor((span - fast * fastUnit) / normalUnit));
  const count = fast + normal;
  return { count, time: count < available ? span : fast * fastUnit + normal * normalUnit };
}
