import { rawOf } from "../content/cooking";
import type { RunningAction } from "../core/run";
import { curLang, getItemDisplay, tItem } from "../core/text";

/** What "Cook" is followed by. Dishes of meat have no name of their own in other languages, and go by what is cooked. */
export const dishName = (dish: { rawName?: string; name: string }): string =>
  tItem(dish.name) || (curLang() === "en" ? dish.name : getItemDisplay(rawOf(dish)));

/** What an action is about, as the lists call it. */
export const workName = (action: RunningAction): string =>
  action.skill === "cooking" ? dishName(action) : getItemDisplay(action.name);
