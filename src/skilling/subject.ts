import { ALCHEMY } from "../content/alchemy";
import { ARCANE_ARTS } from "../content/arcane";
import { COOKABLE } from "../content/cooking";
import { CRAFTING } from "../content/crafting";
import { BONE_TYPES } from "../content/divinity";
import { GATHERING } from "../content/gathering";
import { SMITHING } from "../content/smithing";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { run } from "../core/run";
import { curLang, getItemDisplay, tItem, tSkill } from "../core/text";
import type { SkillId } from "../core/types";

/** What a skill's page is about: what is being done, or else the best that the level allows. */
interface Subject {
  /** The node or target. */
  name?: string | undefined;
  /** What comes of it. */
  item?: string | undefined;
}

/** The row of the highest level that is reached; the last one of equals. */
function bestOf<Row extends { level: number }>(rows: readonly Row[], level: number): Row | undefined {
  let best: Row | undefined;
  for (const row of rows) if (row.level <= level && row.level >= (best?.level ?? 0)) best = row;
  return best;
}

const RECIPES = {
  smithing: SMITHING.bars,
  crafting: Object.values(CRAFTING).flat(),
  alchemy: Object.values(ALCHEMY).flat(),
  arcane_arts: ARCANE_ARTS.glyphs,
};

function subjectOf(skill: SkillId): Subject {
  const action = run.currentAction?.skill === skill ? run.currentAction : null;
  const level = getLevel(game.skills[skill]);
  switch (skill) {
    case "woodcutting":
    case "mining":
    case "fishing":
      return action ?? bestOf(GATHERING[skill], level) ?? {};
    case "cooking":
      return { item: `Cooked ${(action ?? bestOf(COOKABLE, level))?.name}` };
    case "smithing":
    case "crafting":
    case "alchemy":
    case "arcane_arts":
      return { item: action ? (action.output ?? action.name) : bestOf(RECIPES[skill], level)?.output };
    case "divinity":
      return { item: (action ?? BONE_TYPES.findLast(({ name }) => countOf(name) > 0) ?? BONE_TYPES[0])?.name };
    case "thieving":
      return { name: action?.name };
    default:
      return {};
  }
}

/** The name of the subject, and whether it is being worked on now. */
export function _ssTitle(skill: SkillId): { run: boolean; title: string } {
  const { name, item } = subjectOf(skill);
  // Trees and veins have names of their own; not every language does.
  const named = skill === "thieving" || ((skill === "woodcutting" || skill === "mining") && isTranslated(name));
  const shown = named ? name : item;
  return { run: run.currentAction?.skill === skill, title: shown ? getItemDisplay(shown) : tSkill(skill) };
}

const isTranslated = (name: string | undefined): boolean => curLang() === "en" || Boolean(name && tItem(name));
