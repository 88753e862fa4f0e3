/*
 * Runs the burying of bones as repeated work. `trainDivinity` checks the stock and hands
 * `beginWork` an action with two callbacks: `goesOn` asks whether a bone is left, and `bury` books
 * one bone per completion.
 */
import { BONE_TYPES, type BoneType } from "../content/divinity";
import { events } from "../core/events";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import { beginWork, finishCompletion } from "./action";
import { buried, credit } from "./yields";

/** Buries one kind of bone until none is left. */
export function trainDivinity(boneType: string): void {
  const bone = BONE_TYPES.find(({ id }) => id === boneType);
  // An unknown id is ignored without a message; only an empty stock is reported.
  if (!bone) return;
  if (!countOf(bone.name)) {
    notify(tN("Out of bones!"), "error");
    return;
  }
  const { name, xp, time } = bone;
  beginWork(
    {
      action: { skill: "divinity", name, boneType, xp, time },
      goesOn: () => countOf(name) > 0,
      complete: () => bury(bone),
    },
    { type: "divinity", boneType },
  );
}

function bury(bone: BoneType): void {
  // Must be read before `credit`, so that the completion reports the XP from before this bone.
  const xpBefore = game.skills.divinity;
  const work = buried(bone, 1);
  credit(work);
  events.holdingsChanged.emit([bone.name]);
  finishCompletion({ skill: "divinity", xpBefore, xp: work.xp, loot: {} });
}
