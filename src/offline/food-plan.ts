import { candySpan, NO_CANDY } from "../bonuses/candy";
import { playTime, potionKind, potionOn } from "../bonuses/effects";
import { getXPMultiplier } from "../bonuses/multipliers";
import { getPrayerBonuses } from "../bonuses/prayers";
import { walkTime } from "../combat/fight-loop";
import { _autoEatFoods, type Food } from "../combat/food";
import { zoneOfMonster } from "../combat/kill";
import { STYLE_SKILLS, xpShare } from "../combat/spoils";
import type { Monster } from "../content/monsters";
import { _offlineCapMs } from "../core/clock";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { XP_CAP } from "../core/levels";
import { shotsHeld } from "../gear/ammo";
import { weaponStyle } from "../gear/worn";
import { attempt } from "../world/weekly-bosses";
import { _COMBAT_LVL_SKILLS, _nextCombatLevels, _withLentXp, type CombatSkill } from "./combat-levels";
import { damageUntil, type ExpectedKill, perKill, riskOfDeath } from "./expected-duel";

/** How long the food of the running fight will last. */
interface FoodPlan {
  /** Milliseconds until the last of it is eaten. */
  ms: number;
  /** The chance to die before. */
  deathRisk: number;
}

const MOST_SEGMENTS = 400;
const MOST_RISK = 0.5;

/** Null when the food won't run out, or something else ends the fight first. */
export function _foodOutPlan(): FoodPlan | null {
  const foe = fight.currentFight;
  if (!foe || foe._worldBoss || attempt._swbActive || !game.autoEat || !game.autoFight) return null;
  const foods = _autoEatFoods();
  if (!foods.length) return null;
  // Candies end by the clock and would make the plan too hopeful.
  const before = candySpan._candySpanBonuses;
  candySpan._candySpanBonuses = NO_CANDY;
  try {
    return _foodOutPlanRun(foe, foods);
  } finally {
    candySpan._candySpanBonuses = before;
  }
}

/** Milliseconds until the food runs out, if the player is likely to see it. */
export function _foodOutMs(): number | null {
  const plan = _foodOutPlan();
  return plan && plan.deathRisk <= MOST_RISK ? plan.ms : null;
}

function _foodOutPlanRun(foe: Monster, foods: readonly Food[]): FoodPlan | null {
  const pb = getPrayerBonuses();
  const walkMs = walkTime(zoneOfMonster(foe.id));
  const kill = (): ExpectedKill | null => perKill(foe, pb, walkMs);
  const last = withPotionsAt(Number.POSITIVE_INFINITY, kill);
  if (!last || last.lossPerKill <= 0) return null;
  const loss = hitPointsToLose(last, foods);
  if ((loss * last.killMs) / last.lossPerKill > _offlineCapMs()) return null;
  const end = walk(foe, loss, kill);
  if (!end || !(end.ms > 0) || end.ms > _offlineCapMs()) return null;
  const style = weaponStyle();
  if (style !== "melee" && shotsHeld(style) < end.ticks) return null;
  return { ms: end.ms, deathRisk: riskOfDeath(last, foods, game.maxHp) };
}

/** What the fight must take until the last food is eaten. */
function hitPointsToLose({ hits, eatLine }: ExpectedKill, foods: readonly Food[]): number {
  const { maxHp } = game;
  const hp = Math.min(game.hp, maxHp);
  const lostFrom = damageUntil(hits, maxHp);
  const cycle = lostFrom(maxHp - eatLine);
  const worth = (food: Food | undefined): number => Math.min(food?.heal ?? 0, cycle);
  const meals = foods.reduce((sum, food) => sum + food.qty * worth(food), 0);
  return (hp > eatLine ? lostFrom(hp - eatLine) : 0) + meals - worth(foods.at(-1));
}

// ---- potions that end on the way

const isCombatPotion = (effect: (typeof game.activeEffects)[number]): boolean =>
  potionOn(effect) && potionKind(effect.stat) === "combat";

/** Lets `read` see the player without the combat potions that have ended by then. */
function withPotionsAt<T>(ms: number, read: () => T): T {
  const all = game.activeEffects;
  game.activeEffects = all.filter((effect) => !isCombatPotion(effect) || playTime(effect) > ms + 1);
  try {
    return read();
  } finally {
    game.activeEffects = all;
  }
}

const nextPotionEnd = (ms: number): number =>
  Math.min(
    ...game.activeEffects
      .filter(isCombatPotion)
      .map(playTime)
      .filter((end) => end > ms + 1),
  );

// ---- the way there

/**
 * Goes from one change of the player to the next, a level gained or a potion ended, until so many hit points are lost.
 * Null when that never happens.
 */
function walk(foe: Monster, loss: number, kill: () => ExpectedKill | null): { ms: number; ticks: number } | null {
  const xp = {} as Record<CombatSkill, number>;
  for (const skill of _COMBAT_LVL_SKILLS) xp[skill] = Math.min(XP_CAP, game.skills[skill]);
  const xpOf = (skill: CombatSkill): number => xp[skill];
  const trained = STYLE_SKILLS[weaponStyle()].map((skill) => ({ skill, share: xpShare(skill) }));
  let left = loss;
  let ms = 0;
  let ticks = 0;
  let now: ExpectedKill | null = null;
  const advance = (kills: number, { killMs, ticks: blows, lossPerKill }: ExpectedKill): void => {
    ms += kills * killMs;
    ticks += kills * blows;
    left -= kills * Math.max(0, lossPerKill);
  };
  for (let segment = 0; segment < MOST_SEGMENTS; segment++) {
    now = withPotionsAt(ms, () => _withLentXp(xpOf, kill));
    if (!now) return null;
    const killXp = withPotionsAt(ms, () => foe.xp * getXPMultiplier("combat"));
    const next = _nextCombatLevels(xpOf);
    const toLevel = trained.map(({ skill, share }) =>
      Math.max(1, Math.ceil((next[skill] - xp[skill]) / (killXp * share))),
    );
    const potionEnd = nextPotionEnd(ms);
    const kills = Math.min(...toLevel, (potionEnd - ms) / now.killMs);
    if (now.lossPerKill <= 0 && potionEnd === Number.POSITIVE_INFINITY) return null;
    if (now.lossPerKill > 0 && left / now.lossPerKill <= kills) {
      advance(left / now.lossPerKill, now);
      return { ms, ticks };
    }
    advance(kills, now);
    if (ms > _offlineCapMs()) return null;
    for (const { skill, share } of trained) xp[skill] = Math.min(XP_CAP, xp[skill] + kills * killXp * share);
  }
  if (!now || now.lossPerKill <= 0) return null;
  advance(left / now.lossPerKill, now);
  return { ms, ticks };
}
