import { COOKABLE, type Cookable } from "../content/cooking";
import type { Recipe } from "../content/recipe";
import { curLang, getItemDisplay, tItem } from "../core/text";
import { beginMaking } from "./production";

/** The raw item that a dish is cooked from. */
export const rawOf = ({ rawName, name }: { rawName?: string; name: string }): string => rawName ?? `Raw ${name}`;

/** What "Cook" is followed by. Dishes of meat have no name of their own in other languages, and go by what is cooked. */
export const dishName = (dish: { rawName?: string; name: string }): string =>
  tItem(dish.name) || (curLang() === "en" ? dish.name : getItemDisplay(rawOf(dish)));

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
