import { ALCHEMY } from "../content/alchemy";
import { ARCANE_ARTS } from "../content/arcane";
import { COOKABLE } from "../content/cooking";
import { CRAFTING } from "../content/crafting";
import { GATHERING } from "../content/gathering";
import type { Recipe } from "../content/recipe";
import { SMITHING } from "../content/smithing";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import type { GatheringSkill } from "../core/types";
import { recipeOf } from "./cooking";
import { _ssBest } from "./subject";
import { unitsPossible } from "./yields";

/* The best that a player can do in a skill today. */

const { glyphs, spells, equipment } = ARCANE_ARTS;

const RECIPES = {
  cooking: COOKABLE.map(recipeOf),
  smithing: Object.values(SMITHING).flat(),
  crafting: Object.values(CRAFTING).flat(),
  alchemy: Object.values(ALCHEMY).flat(),
  arcane_arts: [...glyphs, ...spells, ...equipment],
} as const satisfies Readonly<Record<string, readonly Recipe[]>>;
type MakingSkill = keyof typeof RECIPES;

/** What is best made of what is in the bag; without anything to work with, nothing. */
export const bestMade = (skill: MakingSkill): string | null =>
  _ssBest(
    RECIPES[skill].filter(({ input }) => unitsPossible(input) > 0),
    getLevel(game.skills[skill]),
  )?.output ?? null;

export const bestGathered = (skill: GatheringSkill): string | null =>
  _ssBest(GATHERING[skill], getLevel(game.skills[skill]))?.item ?? null;
