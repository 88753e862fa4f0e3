import type { SkillId } from "../core/types";
import { ALCHEMY } from "./alchemy";
import { ARCANE_ARTS } from "./arcane";
import { COOKABLE, type Cookable, rawOf } from "./cooking";
import { CRAFTING } from "./crafting";
import type { Recipe } from "./recipe";
import { SMITHING } from "./smithing";

type Groups = Readonly<Record<string, readonly Recipe[]>>;

const { glyphs, spells, equipment } = ARCANE_ARTS;

/** The skills that make what they go on to work with: each group is a step, and the first begins with raw materials. */
export const STEPS: { readonly [Skill in SkillId]?: Groups } = {
  smithing: SMITHING,
  arcane_arts: { glyphs, spells, equipment },
};

const flat = (groups: Groups): readonly Recipe[] => Object.values(groups).flat();

const cook = (dish: Cookable): Recipe => ({
  name: dish.name,
  level: dish.level,
  xp: dish.xp,
  time: dish.time,
  input: { [rawOf(dish)]: 1 },
  output: `Cooked ${dish.name}`,
});

/** What every skill that makes things can make. Whatever else goes by recipes reads them here. */
export const RECIPES = {
  cooking: COOKABLE.map(cook),
  smithing: flat(SMITHING),
  crafting: flat(CRAFTING),
  alchemy: flat(ALCHEMY),
  arcane_arts: [...glyphs, ...spells, ...equipment],
} as const satisfies { readonly [Skill in SkillId]?: readonly Recipe[] };

export type MakingSkill = keyof typeof RECIPES;
export const MAKING_SKILLS = Object.keys(RECIPES) as readonly MakingSkill[];
export const isMaking = (skill: SkillId): skill is MakingSkill => skill in RECIPES;

export const findRecipe = (skill: SkillId, name: string): Recipe | undefined =>
  isMaking(skill) ? RECIPES[skill].find((recipe) => recipe.name === name) : undefined;

/** By item, the one skill that makes it. */
export const MAKERS: ReadonlyMap<string, MakingSkill> = new Map(
  MAKING_SKILLS.flatMap((skill) => RECIPES[skill].map(({ output }) => [output, skill] as const)),
);
