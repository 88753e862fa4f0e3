import { GATHERING } from "../content/gathering";
import { type MakingSkill, RECIPES } from "../content/making";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import type { GatheringSkill } from "../core/types";
import { _ssBest } from "./subject";
import { unitsPossible } from "./yields";

/* The best that a player can do in a skill today. */

/** What is best made of what is in the bag; without anything to work with, nothing. */
export const bestMade = (skill: MakingSkill): string | null =>
  _ssBest(
    RECIPES[skill].filter(({ input }) => unitsPossible(input) > 0),
    getLevel(game.skills[skill]),
  )?.output ?? null;

export const bestGathered = (skill: GatheringSkill): string | null =>
  _ssBest(GATHERING[skill], getLevel(game.skills[skill]))?.item ?? null;
