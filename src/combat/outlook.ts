import { getPrayerBonuses, type PrayerEffects } from "../bonuses/prayers";
import { COOKABLE } from "../content/cooking";
import type { Monster } from "../content/monsters";
import { MINUTE_MS } from "../core/clock";
import { FIGHT_TICK_MS, fight } from "../core/fight";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { _seededRandom, _seedFrom, withRandom } from "../core/random";
import { walkTime } from "./fight-loop";
import { _autoEatFoods, type Food, hungryAt, mealsIn } from "./food";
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
import { getPlayerStats, type PlayerStats } from "./stats";

/* How a fight is likely to go. It is tried out with dice of its own, which always fall alike: only a change changes the answer. */

/** What the player brings to a fight. */
export interface Fighter {
  stats: PlayerStats;
  pb: PrayerEffects;
  foods: readonly Pick<Food, "qty" | "heal">[];
  hp: number;
}

/** Who fights has good and bad moments: judged is how they would begin in good health. */
export const readFighter = (hp = fight.currentFight ? game.maxHp : game.hp): Fighter => ({
  stats: getPlayerStats(),
  pb: getPrayerBonuses(),
  foods: game.autoEat ? _autoEatFoods() : [],
  hp,
});

interface Trial {
  ms: number;
  kills: number;
  fell: boolean;
  eaten: number;
  /** When the last food was eaten. */
  foodGone: number;
}

/** Fights until so many monsters have fallen, so much time has passed, or the player falls. */
function tryOut(foe: Monster, player: Fighter, mostKills: number, mostMs: number): Trial {
  const { stats, pb } = player;
  const own = playerHits(foe, stats, pb);
  const incoming = monsterHits(foe, stats, netDamageReduction(stats, pb));
  const hungry = hungryAt(largestBlow(incoming));
  const regen = regenPerTick(pb);
  const walkMs = walkTime(zoneOfMonster(foe.id));
  const plate = player.foods.map(({ qty, heal }) => ({ qty, heal }));
  const trial: Trial = { ms: 0, kills: 0, fell: false, eaten: 0, foodGone: Number.POSITIVE_INFINITY };
  let { hp } = player;
  let foeHp = foe.hp;
  while (trial.ms < mostMs && trial.kills < mostKills) {
    trial.ms += FIGHT_TICK_MS;
    const [meal] = plate;
    if (meal && hp < game.maxHp && hp <= hungry) {
      hp += meal.heal;
      trial.eaten++;
      if (--meal.qty <= 0) plate.shift();
      if (!plate.length) trial.foodGone = trial.ms;
    }
    const hit = rollPlayerHit(own);
    const stolen = stats.lifesteal > 0 ? lifestealOf(hit, stats.lifesteal) : 0;
    hp = Math.min(game.maxHp, hp + regen + stolen);
    foeHp -= hit;
    if (foeHp <= 0) {
      foeHp = foe.hp;
      trial.kills++;
      trial.ms += walkMs;
      continue;
    }
    hp -= rollMonsterHit(incoming).damage;
    if (hp <= 0) return { ...trial, fell: true };
  }
  return trial;
}

/** Neighbouring seeds would fall alike. */
const DICE = Array.from({ length: 7 }, (_, i) => _seedFrom(`fight ${i}`));

const trials = (foe: Monster, player: Fighter, mostKills: number, mostMs: number): Trial[] =>
  DICE.map((seed) => withRandom(_seededRandom(seed), () => tryOut(foe, player, mostKills, mostMs)));

// ---- whether to begin

/** Kills in a row that show whether a player keeps up with a monster's blows. A boss needs to fall only once. */
const SERIES = 5;
const SERIES_MS = 3 * MINUTE_MS;
/** So many of the trials may end badly. */
const BAD_LUCK = 3;

type FightLack = "food" | "gear" | null;

/** What the player could soon have cooked. */
function freshMeals(): Fighter["foods"][number] {
  const level = getLevel(game.skills.cooking);
  return { qty: 20, heal: COOKABLE.findLast((dish) => dish.level <= level)?.heal ?? 0 };
}

/** The latest answers: a list of monsters asks again after every kill, and little has changed by then. */
const judged = { player: "", lacks: new Map<string, FightLack>() };

const MANY_MEALS = 50;

function noteOf({ stats, foods }: Fighter): string {
  return [
    ...Object.values(stats),
    game.activePrayer,
    game.equip.pet,
    game.autoEatThreshold,
    game.maxHp,
    foods[0]?.heal,
    Math.min(mealsIn(foods), MANY_MEALS),
  ].join();
}

/** What the player lacks to fight a monster from now on, or to go on with it. Nothing where all should go well. */
export function lackAgainst(foe: Monster, player = readFighter()): FightLack {
  const note = noteOf(player);
  if (judged.player !== note) Object.assign(judged, { player: note, lacks: new Map() });
  const question = `${foe.id} ${player.hp}`;
  const known = judged.lacks.get(question);
  if (known !== undefined) return known;
  const isDangerous = (who: Fighter): boolean =>
    trials(foe, who, foe.boss ? 1 : SERIES, SERIES_MS).filter(({ fell }) => fell).length > BAD_LUCK;
  let lack: FightLack = null;
  if (isDangerous(player))
    lack = player.foods.length || isDangerous({ ...player, foods: [freshMeals()] }) ? "gear" : "food";
  judged.lacks.set(question, lack);
  return lack;
}

// ---- how long it goes on

const LOOK_AHEAD_MS = 20 * MINUTE_MS;

const inOrder = (times: readonly number[]): number[] => times.toSorted((a, b) => a - b);

/** When it happens with neither the best nor the worst luck. */
const usually = (times: readonly number[]): number => inOrder(times)[Math.floor(times.length / 2)] ?? 0;

/** Nobody minds seconds. */
const SHORT_MS = 10_000;

/** The same, but never where luck decides. */
function surely(times: readonly number[]): number {
  const [, early = 0, ...later] = inOrder(times);
  return (later.at(-2) ?? 0) <= Math.max(2 * early, early + SHORT_MS) ? usually(times) : Number.POSITIVE_INFINITY;
}

/** Milliseconds until the food is used up, and until the player falls; infinitely many where that can't be foreseen. */
export function foresee(foe: Monster): { food: number; fall: number } {
  const player = readFighter(game.hp);
  const meals = mealsIn(player.foods);
  const all = trials(foe, player, Number.POSITIVE_INFINITY, LOOK_AHEAD_MS);
  return {
    // What has been eaten by then tells how long the rest lasts.
    food: usually(
      all.map(({ foodGone, ms, eaten, fell }) =>
        eaten && !fell ? Math.min(foodGone, (ms * meals) / eaten) : foodGone,
      ),
    ),
    fall: surely(all.map(({ fell, ms }) => (fell ? ms : Number.POSITIVE_INFINITY))),
  };
}
