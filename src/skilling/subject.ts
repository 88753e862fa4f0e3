import { COOKABLE } from "../content/cooking";
import { BONE_TYPES } from "../content/divinity";
import { GATHERING } from "../content/gathering";
import { RECIPES, STEPS } from "../content/making";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { type RunningAction, run } from "../core/run";
import { curLang, getItemDisplay, tItem, tSkill } from "../core/text";
import type { SkillId } from "../core/types";

/** What a skill's page is about: what is being done, or else the best that the level allows. */
interface Subject {
  /** The node, recipe or target. */
  rec?: Work | undefined;
  /** What comes of it. */
  item?: string | undefined;
}

type Work = Pick<RunningAction, "name" | "input">;

/** The row of the highest level that is reached; the last one of equals. */
function _ssBest<Row extends { level?: number }>(rows: readonly Row[], level: number): Row | undefined {
  let best: Row | undefined;
  for (const row of rows) if ((row.level ?? 1) <= level && (row.level ?? 1) >= (best?.level ?? 0)) best = row;
  return best;
}

export function _ssAct(skill: SkillId): Subject {
  const action = run.currentAction?.skill === skill ? run.currentAction : undefined;
  const level = getLevel(game.skills[skill]);
  switch (skill) {
    case "woodcutting":
    case "mining":
    case "fishing": {
      const rec = action ?? _ssBest(GATHERING[skill], level);
      return { rec, item: rec?.item };
    }
    case "cooking": {
      const rec = action ?? _ssBest(COOKABLE, level);
      return { rec, item: rec && `Cooked ${rec.name}` };
    }
    case "smithing":
    case "crafting":
    case "alchemy":
    case "arcane_arts": {
      const [basics] = Object.values(STEPS[skill] ?? {});
      const rec = action ?? _ssBest(basics ?? RECIPES[skill], level);
      return { rec, item: rec?.output ?? rec?.name };
    }
    case "divinity":
      return {
        rec: action,
        item: (action ?? BONE_TYPES.filter(({ name }) => countOf(name) > 0).at(-1) ?? BONE_TYPES[0])?.name,
      };
    case "thieving":
      return { rec: action };
    default:
      return {};
  }
}

/** The name of the subject, and whether it is being worked on now. */
export function _ssTitle(skill: SkillId): { run: boolean; title: string } {
  const { rec, item } = _ssAct(skill);
  const name = rec?.name;
  // Trees and veins have names of their own; not every language does.
  const named = skill === "thieving" || ((skill === "woodcutting" || skill === "mining") && isTranslated(name));
  const shown = named ? name : item;
  return { run: run.currentAction?.skill === skill, title: shown ? getItemDisplay(shown) : tSkill(skill) };
}

const isTranslated = (name: string | undefined): boolean => curLang() === "en" || Boolean(name && tItem(name));
