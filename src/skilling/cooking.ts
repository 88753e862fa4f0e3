import { getProductionSpeed, getXPMultiplier } from "../bonuses/multipliers";
import { COOKABLE, type Cookable } from "../content/cooking";
import { events } from "../core/events";
import { game } from "../core/game";
import { addItem, countOf, logResource, takeItem } from "../core/holdings";
import { type RunningAction, setPace } from "../core/run";
import { type Loot, lootItem, tallyItem } from "../core/tally";
import { beginWork, finishCompletion, makeWay } from "./action";
import { _foldPetActionBonus, grantProcessingExtra } from "./extras";

/** The raw item that a dish is cooked from. */
export const rawOf = ({ rawName, name }: { rawName?: string; name: string }): string => rawName ?? `Raw ${name}`;

/** Cooks a dish until its raw food is gone. */
export function startCooking(id: string): void {
  if (!makeWay(() => startCooking(id))) return;
  const dish = COOKABLE.find((row) => row.id === id);
  if (!dish || !countOf(rawOf(dish))) return;
  const action: RunningAction = { ...dish, skill: "cooking" };
  setPace(action, getProductionSpeed());
  beginWork(
    {
      action,
      goesOn: () => countOf(rawOf(dish)) > 0,
      complete: () => cook(dish, Math.min(action._batchMult ?? 1, countOf(rawOf(dish)))),
    },
    { type: "cooking", id },
  );
}

function cook(dish: Cookable, units: number): void {
  const xpBefore = game.skills.cooking;
  const unitXp = dish.xp * getXPMultiplier();
  const cooked = `Cooked ${dish.name}`;
  const session = game.skillSession;
  const loot: Loot = {};
  for (let i = 0; i < units; i++) {
    takeItem(rawOf(dish));
    addItem(cooked);
    logResource(cooked, 1);
    game.skills.cooking += unitXp;
    session.xp += unitXp;
    session.count++;
    tallyItem(session, cooked, 1);
    lootItem(loot, cooked, 1);
    grantProcessingExtra("cooking", cooked, loot, 1, unitXp);
  }
  events.questStep.emit("craft", cooked, units);
  events.holdingsChanged.emit([rawOf(dish), cooked]);
  const petXp = _foldPetActionBonus(loot);
  finishCompletion({ skill: "cooking", xpBefore, xp: unitXp * units + petXp, loot });
}
