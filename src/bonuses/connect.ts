/*
 * Wires events: changed production bonuses refit the running action, and leaving pauses potions.
 */
import { events } from "../core/events";
import { pausePotions } from "./effects";
import { recalcProductionSpeed } from "./multipliers";

export function connect(): void {
  events.productionBonusChanged.on(recalcProductionSpeed);
  events.leaving.on(pausePotions);
}
