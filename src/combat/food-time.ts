import type { Monster } from "../content/monsters";
import { _offlineCapMs, MINUTE_MS, monotonicNow } from "../core/clock";
import { FIGHT_TICK_MS, fight } from "../core/fight";
import { game } from "../core/game";
import { _seededRandom, withRandom } from "../core/random";
import { killTime, walkTime } from "./fight-loop";
import { hungryAt } from "./food";
import {
  largestBlow,
  lifestealOf,
  monsterHits,
  netDamageReduction,
  playerHits,
  regenPerTick,
  rollMonsterHit,
  rollPlayerHit,
} from "./hits";
import { zoneOfMonster } from "./kill";
import { hitsToKill, lackAgainst, readFighter } from "./outlook";

/** So much of a fight is tried out, several times. What has been eaten by then tells how long the rest lasts. */
const TRIAL_MS = 20 * MINUTE_MS;
const TRIALS = [1, 2, 3, 4, 5];

/** How long a fight goes well: until the food is used up, or the player falls all the same. */
function tryOut(foe: Monster): number {
  const { stats, pb, foods } = readFighter();
  const own = playerHits(foe, stats, pb);
  const incoming = monsterHits(foe, stats, netDamageReduction(stats, pb));
  const hungry = hungryAt(largestBlow(incoming));
  const regen = regenPerTick(pb);
  const walkMs = walkTime(zoneOfMonster(foe.id));
  const plate = foods.map(({ qty, heal }) => ({ qty, heal }));
  let { hp } = game;
  let foeHp = foe.hp;
  let eaten = 0;
  let ms = 0;
  for (; ms < TRIAL_MS && hp > 0; ms += FIGHT_TICK_MS) {
    if (hp < game.maxHp && hp <= hungry) {
      const meal = plate[0];
      if (!meal) return ms;
      hp += meal.heal;
      eaten++;
      if (--meal.qty <= 0) plate.shift();
    }
    const hit = rollPlayerHit(own);
    const stolen = stats.lifesteal > 0 ? lifestealOf(hit, stats.lifesteal) : 0;
    hp = Math.min(game.maxHp, hp + regen + stolen);
    foeHp -= hit;
    if (foeHp > 0) hp -= rollMonsterHit(incoming).damage;
    else {
      foeHp = foe.hp;
      ms += walkMs;
    }
  }
  if (hp <= 0) return ms;
  const meals = foods.reduce((sum, { qty }) => sum + qty, 0);
  return eaten > 0 ? (ms * meals) / eaten : Number.POSITIVE_INFINITY;
}

/** What is neither the best nor the worst luck. The dice are the same each time: only a change should change the answer. */
function foresee(foe: Monster): number {
  const ends = TRIALS.map((seed) => withRandom(_seededRandom(seed), () => tryOut(foe))).sort((a, b) => a - b);
  return ends[Math.floor(TRIALS.length / 2)] ?? 0;
}

let seen = { player: "", meals: 0, at: 0, ms: 0 };

/** How long so many meals last in the running fight. Null when they don't run out, or can't save the player. */
export function foodMs(meals: number): number | null {
  const foe = fight.currentFight;
  if (!foe || !meals || !game.autoFight || lackAgainst(foe)) return null;
  const now = monotonicNow();
  const { activePrayer, autoEatThreshold, equip } = game;
  const player = [foe.id, activePrayer, autoEatThreshold, ...Object.values(equip)].join();
  // To look ahead takes longer than a blow may, so it isn't done at every one.
  if (player !== seen.player || meals > seen.meals || now - seen.at >= Math.min(MINUTE_MS, seen.ms))
    seen = { player, meals, at: now, ms: foresee(foe) };
  seen.meals = meals;
  return seen.ms < _offlineCapMs() ? Math.max(0, seen.ms - (now - seen.at)) : null;
}

/** How long so many shots last in the running fight. */
export function shotsMs(shots: number): number {
  const foe = fight.currentFight;
  if (!foe) return 0;
  const hits = hitsToKill(foe);
  return (shots / hits) * killTime(hits, zoneOfMonster(foe.id));
}
