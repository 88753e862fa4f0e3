import { game } from "../core/game";
import { saveGame } from "../core/save";
import { refreshTab } from "../core/screen";
import { setInventoryFilter } from "./filter";
import type { MatGroup } from "./sections";

/* The search field and the chips of the materials. */

export function invFilterInput(text: string): void {
  setInventoryFilter(text);
  refreshTab("items");
}

/** Shows one group of the materials, or all. */
export function setMatFilter(group: MatGroup | "all"): void {
  game.matFilter = group;
  saveGame();
  refreshTab("items");
}
