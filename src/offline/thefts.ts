import type { ThievingTarget } from "../content/thieving";
import { WEATHERS } from "../content/weather";
import { getLevel, getXPFor, MAX_LEVEL } from "../core/levels";
import { _expectN } from "../core/random";
import type { Counts } from "../core/types";
import { chanceWith, MOST } from "../skilling/thieving";
import { getWeatherBonuses } from "../world/weather";

/** A span crosses fewer levels than this. */
const MOST_PASSES = 300;
const BEST_WEATHER = Math.max(0, ...Object.values(WEATHERS).map(({ bonus }) => bonus.thieving ?? 0));

/** How far the chance can rise. A weather that lifted it to certainty did so only for its part of the span. */
function mostChance(bonus: number): number {
  const weather = Math.min(bonus, getWeatherBonuses().thieving);
  if (bonus > weather) return 1;
  return BEST_WEATHER ? MOST + (1 - MOST) * Math.min(1, weather / BEST_WEATHER) : MOST;
}

interface Thefts {
  successful: number;
  /** Of all thefts on average. */
  xpGained: number;
}

/** What `possible` thefts bring; the chance grows with every level that they reach. `bonus` is all that adds to it. */
export function _offlineThievingSim(
  startXp: number,
  possible: number,
  target: Pick<ThievingTarget, "level" | "xp">,
  xpMult: number,
  bonus: number,
): Thefts {
  const most = mostChance(bonus);
  let left = possible;
  let xp = startXp;
  let successes = 0;
  for (let pass = 0; left >= 1 && pass < MOST_PASSES; pass++) {
    const level = getLevel(xp);
    const chance = chanceWith(level - target.level, bonus, most);
    const xpEach = target.xp * xpMult * chance;
    const toNextLevel =
      level < MAX_LEVEL && xpEach > 0 ? Math.max(1, Math.ceil((getXPFor(level + 1) - xp) / xpEach)) : left;
    const tries = Math.min(left, toNextLevel);
    successes += tries * chance;
    xp += tries * xpEach;
    left -= tries;
  }
  return { successful: _expectN(successes), xpGained: xp - startXp };
}

/** The part of a yield that the pet brought: what only it made possible, and what it doubled. */
export function _computeRobinBonus(
  { gold, drops }: Pick<ThievingTarget, "gold" | "drops">,
  isStall: boolean,
  successWith: number,
  successWithout: number,
  petDbl: number,
): { items: Counts; gold: number } {
  const byPet = Math.max(0, successWith * (1 + petDbl) - successWithout);
  const items: Counts = {};
  for (const { item, c, q } of (isStall && drops) || []) {
    const qty = Math.floor((byPet * c * (q[0] + q[1])) / 2);
    if (qty > 0) items[item] = (items[item] ?? 0) + qty;
  }
  return { items, gold: Math.round(((gold[0] + gold[1]) / 2) * byPet) };
}
