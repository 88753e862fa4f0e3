/*
 * Turns a saved action into the content row it names, and that row into an action that can run.
 * taskOf looks the row up by the name or id that the action holds and tags it with a kind;
 * runningAction takes that Task and copies the row flat. Nothing is kept between calls, and a row
 * that isn't found gives null.
 */
import { COOKABLE } from "../content/cooking";
import { BONE_TYPES, type BoneType } from "../content/divinity";
import { GATHERING, type GatheringNode } from "../content/gathering";
import { findRecipe } from "../content/making";
import type { Recipe } from "../content/recipe";
import type { ThievingTarget } from "../content/thieving";
import type { LastAction } from "../core/game";
import type { RunningAction } from "../core/run";
import type { GatheringSkill, SkillId, ThievingType } from "../core/types";
import { sessionSkill } from "./resume";
import { targetsOf } from "./thieving";

/** What a skill action works on: its row in the tables. */
export type Task =
  | { kind: "gather"; skill: GatheringSkill; row: GatheringNode }
  | { kind: "make"; skill: SkillId; row: Recipe }
  | { kind: "steal"; skill: "thieving"; type: ThievingType; row: ThievingTarget }
  | { kind: "bury"; skill: "divinity"; row: BoneType };

/** The task of an action; null for a summon, and for what the tables no longer have. */
export function taskOf(action: LastAction): Task | null {
  const skill = sessionSkill(action);
  switch (action.type) {
    case "gathering": {
      const row = GATHERING[action.skill]?.find(({ name }) => name === action.name);
      return row ? { kind: "gather", skill: action.skill, row } : null;
    }
    case "cooking": {
      const dish = COOKABLE.find(({ id }) => id === action.id);
      // A dish is saved by id but recipes are found by name, so this takes two lookups; if either
      // finds nothing, the case gives null.
      const row = dish && findRecipe("cooking", dish.name);
      return row ? { kind: "make", skill: "cooking", row } : null;
    }
    case "smithing":
    case "crafting":
    case "arcane_arts": {
      const row = skill && findRecipe(skill, action.name);
      return row ? { kind: "make", skill, row } : null;
    }
    case "thieving": {
      const row = targetsOf(action.thievingType).find(({ name }) => name === action.name);
      return row ? { kind: "steal", skill: "thieving", type: action.thievingType, row } : null;
    }
    case "divinity": {
      const row = BONE_TYPES.find(({ id }) => id === action.boneType);
      return row ? { kind: "bury", skill: "divinity", row } : null;
    }
    default:
      return null;
  }
}

/** The action as it would run, at its normal speed. */
export function runningAction(task: Task): RunningAction {
  const { skill, row } = task;
  // The task's skill is set after the row's fields, so it wins over a field of that name. The copy
  // is shallow: a target's gold range stays the table's own array and must not be changed through
  // the action.
  const action: RunningAction = { ...row, skill };
  if (task.kind === "steal") Object.assign(action, { type: task.type, adjTime: row.time });
  if (task.kind === "bury") action.boneType = task.row.id;
  return action;
}
