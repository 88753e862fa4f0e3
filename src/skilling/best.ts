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

/** The last of the highest level that has been reached. */
function highest<Row extends { level: number }>(rows: readonly Row[], reached: number): Row | undefined {
  let best: Row | undefined;
  for (const row of rows) if (row.level <= reached && row.level >= (best?.level ?? 0)) best = row;
  return best;
}

/** What is best made of what is in the bag; without anything to work with, nothing. */
export const bestMade = (skill: MakingSkill): string | null =>
  highest(
    RECIPES[skill].filter(({ input }) => unitsPossible(input) > 0),
    getLevel(game.skills[skill]),
  )?.output ?? null;

export const bestGathered = (skill: GatheringSkill): string | null =>
  highest(GATHERING[skill], getLevel(game.skills[skill]))?.item ?? null;
