import { FOOD_HEALS } from "../content/cooking";
import { events } from "../core/events";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { countOf, takeItem } from "../core/holdings";
import { renderPreserveScroll } from "../core/keep-place";
import { saveGame } from "../core/save";
import { updateHeader } from "../core/screen";
import { toggled, toggleSwitch } from "../core/switches";
import { tMisc } from "../core/text";
import { after } from "../core/timers";

export interface Food {
  name: string;
  qty: number;
  /** Hit points that one gives back. */
  heal: number;
}

const BITE_MS = 1000;

const healOf = (name: string): number => FOOD_HEALS[name] ?? 0;
const STRONGEST_FIRST = Object.keys(FOOD_HEALS).sort((a, b) => healOf(b) - healOf(a));

// ---- what there is to eat

export const _isKeptFood = (name: string): boolean => game.keptFoods.includes(name);

const edible = (name: string): boolean => countOf(name) > 0 && !_isKeptFood(name);

/** Everything that may be eaten, in the order in which it is. Equal foods keep the order in which they were found. */
export function _autoEatFoods(): Food[] {
  const sign = game.foodWorstFirst ? -1 : 1;
  return Object.keys(game.inv)
    .filter((name) => name in FOOD_HEALS && edible(name))
    .map((name) => ({ name, qty: countOf(name), heal: healOf(name) }))
    .sort((a, b) => (b.heal - a.heal) * sign);
}

/** The first of `_autoEatFoods`, found without making the list: a fight may ask at every tick. */
export function getBestFood(): Food | undefined {
  const last = STRONGEST_FIRST.length - 1;
  let best: string | undefined;
  for (let i = 0; i <= last; i++) {
    const name = STRONGEST_FIRST[game.foodWorstFirst ? last - i : i] ?? "";
    if (best && healOf(name) !== healOf(best)) break;
    if (!edible(name)) continue;
    if (best) return _autoEatFoods()[0];
    best = name;
  }
  return best === undefined ? undefined : { name: best, qty: countOf(best), heal: healOf(best) };
}

export const _noFoodText = (): string =>
  game.keptFoods.some((name) => countOf(name) > 0)
    ? tMisc("Only kept food left. Auto-eat skips it")
    : tMisc("No food left");

export function toggleKeptFood(name: string): void {
  game.keptFoods = toggled(game.keptFoods, name);
  saveGame();
  renderPreserveScroll();
}

// ---- eating

/** Hit points at which the player eats. */
const eatThreshold = (): number => Math.floor((game.maxHp * game.autoEatThreshold) / 100);

/** Takes one food and gives back what it heals. Returns how much of that was missing. */
function eat({ name, heal }: Food): number {
  const before = game.hp;
  takeItem(name);
  game.hp = Math.min(game.maxHp, before + heal);
  return game.hp - before;
}

function countMeal(): void {
  if (game.sessionLoot.startTime) game.sessionLoot.foodEaten++;
}

/** Hit points at which the player eats in a fight: the threshold, or what the next blow could take. */
export const hungryAt = (largestHit: number): number => Math.max(eatThreshold(), largestHit);

/** Eats at most one food during a fight. */
export function eatInFight(largestHit: number): void {
  if (!game.autoEat || game.hp >= game.maxHp || game.hp > hungryAt(largestHit)) return;
  const food = getBestFood();
  if (!food) return;
  const gain = eat(food);
  if (gain > 0) events.damageShown.emit(gain, "heal");
  countMeal();
  events.holdingsChanged.emit([food.name]);
}

/** Whether the player is hungry and free to eat. */
export const eatsNow = (): boolean => game.autoEat && !fight.currentFight && game.hp <= eatThreshold();

/** Eats one food outside a fight, and another a second later until the player has had enough. */
export function autoEatWithDelay(): void {
  const food = eatsNow() ? getBestFood() : undefined;
  if (!food) return;
  const enough = eatThreshold();
  eat(food);
  events.damageShown.emit(food.heal, "heal");
  countMeal();
  console.log("Auto-eat consumed:", food.name, `left: ${countOf(food.name)}`);
  saveGame();
  updateHeader();
  events.holdingsChanged.emit([food.name]);
  if (game.hp <= enough) after(BITE_MS, autoEatWithDelay);
}

export const EAT_AFTER_FIGHT_MS = 500;
/** The part of the hit points that a player who fell gets up with. */
export const REVIVED_SHARE = 0.1;

/** A player who fell gets up and eats soon after. */
export function getUp(): void {
  game.hp = Math.max(1, Math.floor(game.maxHp * REVIVED_SHARE));
  after(EAT_AFTER_FIGHT_MS, autoEatWithDelay);
}

/** Runs once a second and eats at once as much as the player needs. */
export function eatOutOfCombat(): void {
  const eaten: string[] = [];
  while (eatsNow()) {
    const food = getBestFood();
    if (!food) break;
    eat(food);
    eaten.push(food.name);
    events.damageShown.emit(food.heal, "heal");
  }
  if (!eaten.length) return;
  saveGame();
  updateHeader();
  events.holdingsChanged.emit(eaten);
}

// ---- the settings

/** A changed setting counts at once for a player who doesn't fight. */
export function eatSoon(): void {
  if (game.autoEat && !fight.currentFight) after(BITE_MS, autoEatWithDelay);
}

export function toggleAutoEat(): void {
  toggleSwitch("autoEat");
  eatSoon();
}

export function updateAutoEatThreshold(percent: string): void {
  game.autoEatThreshold = Number.parseInt(percent, 10);
  saveGame();
}
