import { getXPMultiplier } from "../bonuses/multipliers";
import { BONE_TYPES, type BoneType } from "../content/divinity";
import { events } from "../core/events";
import { game } from "../core/game";
import { countOf, takeItem } from "../core/holdings";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import { beginWork, finishCompletion, makeWay } from "./action";

/** Buries one kind of bone until none is left. */
export function trainDivinity(boneType: string): void {
  if (!makeWay(() => trainDivinity(boneType))) return;
  const bone = BONE_TYPES.find(({ id }) => id === boneType);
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
  takeItem(bone.name);
  events.questStep.emit("bury", bone.name, 1);
  events.holdingsChanged.emit([bone.name]);
  const xpBefore = game.skills.divinity;
  const xp = bone.xp * getXPMultiplier("gathering", "divinity");
  game.skills.divinity += xp;
  game.skillSession.xp += xp;
  game.skillSession.count++;
  finishCompletion({ skill: "divinity", xpBefore, xp, loot: {} });
}
