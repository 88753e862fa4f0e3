import { COOKABLE, type Cookable } from "../content/cooking";
import type { Recipe } from "../content/recipe";
import { rawOf } from "./names";
import { beginMaking } from "./production";

/** A dish as a recipe: one raw item makes one cooked item. */
export const recipeOf = (dish: Cookable): Recipe => ({
  name: dish.name,
  level: dish.level,
  xp: dish.xp,
  time: dish.time,
  input: { [rawOf(dish)]: 1 },
  output: `Cooked ${dish.name}`,
});

/** Cooks a dish until its raw food is gone. */
export function startCooking(id: string): void {
  const dish = COOKABLE.find((row) => row.id === id);
  if (dish) beginMaking({ ...dish, skill: "cooking" }, recipeOf(dish), { type: "cooking", id });
}
