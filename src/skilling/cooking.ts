import { COOKABLE } from "../content/cooking";
import { findRecipe } from "../content/making";
import { beginMaking } from "./production";

/** Cooks a dish until its raw food is gone. */
export function startCooking(id: string): void {
  const dish = COOKABLE.find((row) => row.id === id);
  const recipe = dish && findRecipe("cooking", dish.name);
  if (recipe) beginMaking({ ...dish, skill: "cooking" }, recipe, { type: "cooking", id });
}
