import { COOKABLE, rawOf } from "../content/cooking";
import { BONE_TYPES } from "../content/divinity";
import { GATHERING } from "../content/gathering";
import { RECIPES } from "../content/making";
import { SELL_LADDER, SELL_SET, SELL_TIER_SETS } from "../content/market";
import { MONSTERS } from "../content/monsters";
import type { Recipe } from "../content/recipe";
import { SMITHING } from "../content/smithing";
import { LIMITED_STOCK, SUPPLIES } from "../content/supplies";
import { fmtG, hundredths } from "../core/format";
import { _sellGroup } from "./sell-groups";

/*
 * What supplies are worth follows from the game's own tables, so that a new item needs no price: the cheapest way to come
 * by something decides, and each better ore, log or hide is worth more than the one before it.
 */

/** The part of its worth that the town pays for a supply. */
const SELL_SHARE = 0.2;
const SECONDS_PER_KILL = 2;
/** A drop that is rarer counts as one that comes this often for each kill. */
const RAREST_DROP = 0.02;
/** What each step of a ladder is worth at least, against the one before it. */
const STEP = 1.1;
/** Recipes need what others make, at most so many deep. */
const RECIPE_DEPTH = 4;

/** Gold that a second of work at a level is worth: a smooth line through the points of the ladder. */
export function _sellRate(level: number): number {
  let [from, low]: readonly [number, number] = SELL_LADDER[0];
  if (level <= from) return low;
  for (const [to, high] of SELL_LADDER) {
    // The line passes a hair below its own points, and sales would lose a gold piece there.
    if (level === to) return high;
    if (level < to) return low * (high / low) ** ((level - from) / (to - from));
    [from, low] = [to, high];
  }
  return low;
}

type Values = Map<string, number>;
type Ladder = readonly string[];

const offer = (values: Values, name: string, worth: number): void => {
  if (worth > 0 && worth < (values.get(name) ?? Number.POSITIVE_INFINITY)) values.set(name, worth);
};

/** Raises what stands too low on its ladder. */
export function _sellFloor(values: Values, ladders: readonly Ladder[]): void {
  for (const ladder of ladders) {
    let floor = 0;
    for (const name of ladder) {
      const worth = values.get(name);
      if (worth === undefined) continue;
      const raised = Math.max(worth, floor);
      values.set(name, raised);
      floor = raised * STEP;
    }
  }
}

const rising = <Row extends { level: number }>(rows: readonly Row[]): Row[] =>
  [...rows].sort((a, b) => a.level - b.level);

/** The ladders of raw materials, and the one of bars. */
export function _sellTiers(): { raw: Ladder[]; bars: Ladder[] } {
  const mined = rising(GATHERING.mining).map(({ item }) => item);
  const fished = rising(GATHERING.fishing).map(({ item }) => item);
  return {
    raw: [
      mined.filter((name) => name.endsWith(" Ore")),
      rising(GATHERING.woodcutting).map(({ item }) => item),
      fished,
      rising(COOKABLE)
        .map(rawOf)
        .filter((name) => !fished.includes(name)),
      BONE_TYPES.map(({ name }) => name),
      ...SELL_TIER_SETS,
    ],
    bars: [
      rising(SMITHING.bars)
        .map(({ output }) => output)
        .filter((name) => name !== "Shadowsteel Bar"),
    ],
  };
}

/** What is made is worth what goes into it. */
function offerMade(values: Values, recipes: readonly Recipe[]): void {
  for (let pass = 0; pass < RECIPE_DEPTH; pass++) {
    for (const { input, output, qty = 1 } of recipes) {
      let cost = 0;
      for (const [name, count] of Object.entries(input)) cost += (values.get(name) ?? Number.NaN) * count;
      offer(values, output, cost / qty);
    }
  }
}

function appraiseAll(): Values {
  const values: Values = new Map();
  for (const skill of ["woodcutting", "mining", "fishing"] as const)
    for (const { item, level, time } of GATHERING[skill]) offer(values, item, (_sellRate(level) * time) / 1000);
  for (const { name, unit } of SUPPLIES) offer(values, name, unit);
  for (const { name, cost } of LIMITED_STOCK) offer(values, name, cost);
  for (const { level, drops } of Object.values(MONSTERS).flat())
    for (const { item, c, q } of drops)
      offer(values, item, (_sellRate(level) * SECONDS_PER_KILL) / Math.max(RAREST_DROP, (c * (q[0] + q[1])) / 2));
  for (const [name, worth] of Object.entries(SELL_SET)) offer(values, name, worth);

  const ladders = _sellTiers();
  _sellFloor(values, ladders.raw);
  for (const dish of COOKABLE) offer(values, `Cooked ${dish.name}`, values.get(rawOf(dish)) ?? 0);
  offerMade(values, RECIPES.smithing);
  _sellFloor(values, ladders.bars);
  offerMade(values, [...RECIPES.crafting, ...RECIPES.arcane_arts, ...RECIPES.alchemy]);
  return values;
}

let known: Values | null = null;

/** What one of everything is worth, in gold. */
export function _sellValues(): ReadonlyMap<string, number> {
  known ??= appraiseAll();
  return known;
}

/** What the town pays for one of a supply, often less than a gold piece; 0 for what it doesn't buy. */
export const getSellPrice = (name: string): number =>
  _sellGroup(name) ? (_sellValues().get(name) ?? 0) * SELL_SHARE : 0;

/** A price for one, which may be below a gold piece: "0.1g", "553g", "1.5k". */
export const _sellPriceText = (price: number): string => (price < 1 ? `${hundredths(price)}g` : fmtG(price));
