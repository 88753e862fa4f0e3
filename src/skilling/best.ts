import { GATHERING } from "../content/gathering";
import { type MakingSkill, RECIPES } from "../content/making";
import type { Recipe } from "../content/recipe";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import type { GatheringSkill } from "../core/types";
import { bestToMake } from "../gear/best-gear";
import { _ssBest } from "./subject";
import { unitsPossible } from "./yields";

/* The best that a player can do in a skill today. */

const feasible = (skill: MakingSkill): readonly Recipe[] =>
  RECIPES[skill].filter(({ input }) => unitsPossible(input) > 0);

/** What is best made of what is in the bag; without anything to work with, nothing. */
export const bestMade = (skill: MakingSkill): string | null =>
  _ssBest(feasible(skill), getLevel(game.skills[skill]))?.output ?? null;

/** The gear that would help most of all that the player can forge today; else what else is best made. */
export function bestForged(): string | null {
  const level = getLevel(game.skills.smithing);
  const outputs = feasible("smithing").flatMap((recipe) => (recipe.level <= level ? recipe.output : []));
  return bestToMake(outputs) ?? bestMade("smithing");
}

export const bestGathered = (skill: GatheringSkill): string | null =>
  _ssBest(GATHERING[skill], getLevel(game.skills[skill]))?.item ?? null;
