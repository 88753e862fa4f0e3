import type { PrayerEffects } from "../bonuses/prayers";
import { type Food, hungryAt } from "../combat/food";
import { blowAt, largestBlow, monsterHits, netDamageReduction, playerHits, raised, regenPerTick } from "../combat/hits";
import { getPlayerStats } from "../combat/stats";
import type { Monster } from "../content/monsters";
import { FIGHT_TICK_MS } from "../core/fight";

/* What a fight costs on average, in closed form: nothing is rolled and no tick is gone through. */

/** One kill, on average. */
export interface ExpectedKill {
  /** Blows that the player needs. */
  ticks: number;
  /** Milliseconds, with the way to the next monster. */
  killMs: number;
  /** The chance that the monster hits in a tick. */
  pen: number;
  /** What its hits may take, each as likely as the others, and their mean. */
  hits: number[];
  hitDmg: number;
  /** Hit points that come back in a tick. */
  heal: number;
  /** Hit points that the kill costs; below 0 the player gains some. */
  lossPerKill: number;
  /** Hit points at which the player eats. */
  eatLine: number;
}

const MOST_SAMPLES = 200;

/** A range as at most some 200 numbers that lie evenly in it. */
function samplesOf(low: number, high: number): number[] {
  const step = Math.max(1, Math.ceil((high - low + 1) / MOST_SAMPLES));
  const samples: number[] = [];
  for (let roll = low; roll <= high; roll += step) samples.push(roll);
  return samples;
}

const mean = (values: readonly number[]): number =>
  values.length ? values.reduce((sum, value) => sum + value, 0) / values.length : 0;

/** A kill by the player as they are now; null when they do no damage. */
export function perKill(foe: Monster, pb: PrayerEffects, walkMs: number): ExpectedKill | null {
  const stats = getPlayerStats();
  const own = playerHits(foe, stats, pb);
  const damages = samplesOf(own.min, own.cap).map((roll) => raised(roll, own));
  const damage = mean(damages);
  if (!(damage > 0)) return null;
  const squares = mean(damages.map((d) => d * d));
  // The last blow mostly hits for more than is left: what is lost by it depends on how much hits vary.
  const ticks = Math.max(1, foe.hp / damage + Math.max(squares, damage ** 2) / (2 * damage ** 2));

  const incoming = monsterHits(foe, stats, netDamageReduction(stats, pb));
  const hits = samplesOf(incoming.low, incoming.high).map((roll) => blowAt(roll, incoming));
  const hitDmg = mean(hits);
  const lifesteal = stats.lifesteal > 0 ? Math.max(1, damage * stats.lifesteal + 0.5) : 0;
  const heal = regenPerTick(pb) + lifesteal;
  return {
    ticks,
    killMs: ticks * FIGHT_TICK_MS + walkMs,
    pen: incoming.chance,
    hits,
    hitDmg,
    heal,
    // A monster that falls doesn't strike back.
    lossPerKill: (ticks - 1) * incoming.chance * hitDmg - ticks * heal,
    eatLine: hungryAt(largestBlow(incoming)),
  };
}

/** How much damage a player has taken, on average, once it is at least so much: the last hit goes beyond. */
export function damageUntil(hits: readonly number[], maxHp: number): (atLeast: number) => number {
  const harmful = hits.filter((hit) => hit > 0);
  const top = Math.max(1, Math.ceil(maxHp));
  const taken = [0];
  for (let goal = 1; goal <= top; goal++)
    taken.push(mean(harmful.map((hit) => hit + (hit < goal ? (taken[goal - hit] ?? 0) : 0))));
  return (atLeast) => taken[Math.min(top, Math.max(1, Math.ceil(atLeast)))] ?? 0;
}

const STEEPEST = 1_000_000;
const HALVINGS = 60;

/** The chance to die before all food is eaten, though there would be some left. */
export function riskOfDeath(kill: ExpectedKill, foods: readonly Food[], maxHp: number): number {
  const { hits, hitDmg, heal, ticks, eatLine } = kill;
  const struck = (kill.pen * (ticks - 1)) / ticks;
  const smallestMeal = Math.min(...foods.map((food) => Math.min(food.heal, maxHp - eatLine)));
  const gain = smallestMeal + heal;
  if (gain <= struck * hitDmg) return 1;
  if (Math.max(...hits) <= gain) return 0;
  // Below the eating line the hit points wander up by `gain` and down by hits. How likely such a walk ever falls by some
  // depth shrinks with the depth as e^(-steepness * depth); the steepness is where this sum is 1.
  const sum = (t: number): number =>
    (1 - struck) * Math.exp(-t * gain) + struck * mean(hits.map((hit) => Math.exp(-t * (gain - hit))));
  let high = 0.001;
  while (sum(high) < 1 && high < STEEPEST) high *= 2;
  let low = 0;
  for (let i = 0; i < HALVINGS; i++) {
    const middle = (low + high) / 2;
    if (sum(middle) < 1) low = middle;
    else high = middle;
  }
  const perMeal = Math.exp(-low * Math.max(1, eatLine - hitDmg / 2));
  const meals = foods.reduce((all, { qty }) => all + qty, 0);
  return 1 - Math.exp(-meals * perMeal);
}
