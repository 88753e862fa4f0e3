/*
 * Starts the making of recipes and carries out each completion. The start functions find the skill
 * and hand over to `produce`, which looks up the recipe; `beginMaking` sets the pace and registers
 * the work, and `make` then credits a batch and reports its XP and loot.
 */
import { getProductionSpeed } from "../bonuses/multipliers";
import { isAlchemyRecipe } from "../content/alchemy";
import { findRecipe, type MakingSkill } from "../content/making";
import type { Recipe } from "../content/recipe";
import { events } from "../core/events";
import { game, type LastAction } from "../core/game";
import { getRarityByTier } from "../core/rarity";
import { type RunningAction, setPace } from "../core/run";
import { type Loot, lootItem, lootTier } from "../core/tally";
import type { SkillId } from "../core/types";
import { beginWork, finishCompletion } from "./action";
import { _foldPetActionBonus, grantProcessingExtra } from "./extras";
import { credit, produced, unitsPossible } from "./yields";

export function startSmithing(name: string): void {
  produce("smithing", { type: "smithing", name });
}

/** Starts a recipe of crafting or of alchemy. */
export function startCrafting(name: string): void {
  // The remembered action has the type "crafting" for potions too; only the first argument tells
  // the skills apart.
  produce(isAlchemyRecipe(name) ? "alchemy" : "crafting", { type: "crafting", name });
}

export function startArcaneArts(name: string): void {
  produce("arcane_arts", { type: "arcane_arts", name });
}

/** Makes a recipe of a skill. */
function produce(skill: MakingSkill, last: LastAction & { name: string }): void {
  const recipe = findRecipe(skill, last.name);
  if (!recipe) return;
  // The action is a copy with the skill added, so what is set on it doesn't land in the shared
  // recipe.
  beginMaking({ ...recipe, skill }, recipe, last);
}

/** Works on a recipe until the inputs of one unit are gone. */
export function beginMaking(action: RunningAction, recipe: Recipe, last: LastAction): void {
  if (!unitsPossible(recipe.input)) return;
  setPace(action, getProductionSpeed());
  beginWork(
    {
      action,
      goesOn: () => unitsPossible(recipe.input) > 0,
      // The inputs are counted again at completion: a batch of 5 with inputs for 3 makes 3.
      complete: () => make(action.skill, recipe, Math.min(action._batchMult ?? 1, unitsPossible(recipe.input))),
    },
    last,
  );
}

function make(skill: SkillId, recipe: Recipe, units: number): void {
  const { input, output, qty = 1 } = recipe;
  // Read before anything is credited, so that it is still the old XP when the completion is
  // reported.
  const xpBefore = game.skills[skill];
  const made = produced(skill, recipe, units);
  // With rarities this holds counts by tier, and the loot is listed per tier; otherwise the output
  // is listed as one plain item.
  const tiers = credit(made);
  const loot: Loot = {};
  if (tiers) {
    const rolled = Object.keys(tiers).map((tier) => getRarityByTier(Number(tier)));
    for (const rarity of rolled) lootTier(loot, output, rarity, tiers[rarity.tier]);
    events.gearRolled.emit(output, rolled);
  } else lootItem(loot, output, made.qty);
  // The popup of a smith lists only what the smith has made.
  for (let i = 0; i < units; i++)
    grantProcessingExtra(skill, output, skill === "smithing" ? undefined : loot, qty, made.xp / units);
  events.holdingsChanged.emit([output, ...Object.keys(input)]);
  const petXp = _foldPetActionBonus(loot);
  finishCompletion({ skill, xpBefore, xp: made.xp + petXp, loot });
}
