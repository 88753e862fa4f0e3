import { events } from "../core/events";
import { showBlows, updateFoodDisplay } from "./combat.screen";
import { hideLootSummary, showLootSummary } from "./summary.screen";

export function connect(): void {
  events.fightBegan.on(hideLootSummary);
  events.fightTicked.on(showBlows);
  events.fightSummed.on(showLootSummary);
  events.holdingsChanged.on(updateFoodDisplay);
}
