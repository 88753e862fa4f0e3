import { getProductionSpeed, getXPMultiplier } from "../bonuses/multipliers";
import { ALCHEMY, isAlchemyRecipe } from "../content/alchemy";
import { ARCANE_ARTS } from "../content/arcane";
import { CRAFTING } from "../content/crafting";
import type { Recipe } from "../content/recipe";
import { SMITHING } from "../content/smithing";
import { events } from "../core/events";
import { game, type LastAction } from "../core/game";
import { addItem, addItemWithRarity, countOf, itemHasRarity, logResource, takeItem } from "../core/holdings";
import type { Rarity } from "../core/rarity";
import { type RunningAction, setPace } from "../core/run";
import { type Loot, lootItem, lootTier, tallyItem, tallyTier } from "../core/tally";
import type { Counts, SkillId } from "../core/types";
import { beginWork, finishCompletion, makeWay } from "./action";
import { _foldPetActionBonus, grantProcessingExtra } from "./extras";

const SMITHED = [...SMITHING.bars, ...SMITHING.equipment];
const CRAFTED = [...Object.values(CRAFTING), ...Object.values(ALCHEMY)].flat();
const IMBUED = [...ARCANE_ARTS.glyphs, ...ARCANE_ARTS.spells, ...ARCANE_ARTS.equipment];
export const RECIPES: readonly Recipe[] = [...SMITHED, ...CRAFTED, ...IMBUED];

/** How many units the held inputs allow. */
export function unitsPossible(input: Readonly<Counts>): number {
  let units = Number.POSITIVE_INFINITY;
  for (const name in input) units = Math.min(units, Math.floor(countOf(name) / (input[name] ?? 1)));
  return units;
}

export function startSmithing(name: string): void {
  if (makeWay(() => startSmithing(name))) produce("smithing", SMITHED, { type: "smithing", name });
}

/** Starts a recipe of crafting or of alchemy. */
export function startCrafting(name: string): void {
  const skill = isAlchemyRecipe(name) ? "alchemy" : "crafting";
  if (makeWay(() => startCrafting(name))) produce(skill, CRAFTED, { type: "crafting", name });
}

export function startArcaneArts(name: string): void {
  if (makeWay(() => startArcaneArts(name))) produce("arcane_arts", IMBUED, { type: "arcane_arts", name });
}

/** Makes a recipe until the inputs of one unit are gone. */
function produce(skill: SkillId, recipes: readonly Recipe[], last: LastAction & { name: string }): void {
  const recipe = recipes.find((row) => row.name === last.name);
  if (!recipe || !unitsPossible(recipe.input)) return;
  const action: RunningAction = { ...recipe, skill };
  if (skill === "arcane_arts") action.displayName = "Arcane Arts";
  setPace(action, getProductionSpeed());
  beginWork(
    {
      action,
      goesOn: () => unitsPossible(recipe.input) > 0,
      complete: () => make(skill, recipe, Math.min(action._batchMult ?? 1, unitsPossible(recipe.input))),
    },
    last,
  );
}

function make(skill: SkillId, { input, output, qty = 1, xp }: Recipe, units: number): void {
  const xpBefore = game.skills[skill];
  const unitXp = xp * getXPMultiplier();
  const tiered = itemHasRarity(output);
  const session = game.skillSession;
  const loot: Loot = {};
  const rolled: Rarity[] = [];
  for (let i = 0; i < units; i++) {
    for (const name in input) takeItem(name, input[name]);
    if (tiered) {
      for (const rarity of addItemWithRarity(output, qty)) {
        rolled.push(rarity);
        tallyTier(session, output, rarity.tier);
        lootTier(loot, output, rarity);
      }
    } else {
      addItem(output, qty);
      tallyItem(session, output, qty);
      lootItem(loot, output, qty);
    }
    logResource(output, qty);
    game.skills[skill] += unitXp;
    session.xp += unitXp;
    session.count++;
    // The popup of a smith lists only what the smith has made.
    grantProcessingExtra(skill, output, skill === "smithing" ? undefined : loot, qty, unitXp);
  }
  if (tiered) events.gearRolled.emit(output, rolled);
  events.questStep.emit("craft", output, qty * units);
  events.holdingsChanged.emit([output, ...Object.keys(input)]);
  const petXp = _foldPetActionBonus(loot);
  finishCompletion({ skill, xpBefore, xp: unitXp * units + petXp, loot });
}
