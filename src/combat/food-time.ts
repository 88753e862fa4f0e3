import { MINUTE_MS, monotonicNow } from "../core/clock";
import { fight } from "../core/fight";
import { game } from "../core/game";

/** Who can tell how many milliseconds the food of the running fight will last; the shell fills it in. */
export const forecast = { foodMs: (): number | null => null };

let seen = { fight: "", meals: 0, at: 0, ms: null as number | null };

/** How long so many meals last from now on. Null when they won't run out, or there are none. */
export function foodMs(meals: number): number | null {
  const now = monotonicNow();
  const { autoFight, autoEat, autoEatThreshold, keptFoods } = game;
  const current = [fight.currentFight?.id, autoFight, autoEat, autoEatThreshold, keptFoods].join();
  // To look ahead takes longer than a blow may, so it isn't done at every one.
  if (current !== seen.fight || meals > seen.meals || now - seen.at >= MINUTE_MS)
    seen = { fight: current, meals, at: now, ms: forecast.foodMs() };
  seen.meals = meals;
  return seen.ms && Math.max(0, seen.ms - (now - seen.at));
}
