import { getXPMultiplier } from "../bonuses/multipliers";
import type { BoneType } from "../content/divinity";
import type { GatheringNode } from "../content/gathering";
import type { Recipe } from "../content/recipe";
import { events, type QuestStep } from "../core/events";
import { game } from "../core/game";
import { countOf, takeItem } from "../core/holdings";
import { gainMany, sessionOf } from "../core/tally";
import type { Counts, GatheringSkill, SkillId, TierCounts } from "../core/types";

/*
 * What units of work bring, the luck of pets and treasures aside: a few for a completion of live play, and thousands for
 * time away. What they use up is gone at once; who asked decides where the rest goes.
 */

export interface Yield {
  skill: SkillId;
  units: number;
  xp: number;
  /** What was made or found; nothing for what is buried. */
  item?: string;
  qty: number;
  /** What quests count. */
  step: QuestStep;
  key: string;
}

/** `xp` is what all units bring, every factor included: a potion may have ended among them. */
export const gathered = (skill: GatheringSkill, { item }: GatheringNode, units: number, xp: number): Yield => ({
  skill,
  units,
  xp,
  item,
  qty: units,
  step: "gather",
  key: item,
});

/** How many units the held inputs allow. */
export function unitsPossible(input: Readonly<Counts>): number {
  let units = Number.POSITIVE_INFINITY;
  for (const name in input) units = Math.min(units, Math.floor(countOf(name) / (input[name] ?? 1)));
  return units;
}

export function produced(skill: SkillId, { input, output, qty = 1, xp }: Recipe, units: number): Yield {
  for (const name in input) takeItem(name, (input[name] ?? 1) * units);
  return {
    skill,
    units,
    xp: xp * getXPMultiplier() * units,
    item: output,
    qty: qty * units,
    step: "craft",
    key: output,
  };
}

export function buried({ name, xp }: BoneType, units: number): Yield {
  takeItem(name, units);
  return {
    skill: "divinity",
    units,
    xp: xp * getXPMultiplier("gathering", "divinity") * units,
    qty: units,
    step: "bury",
    key: name,
  };
}

/** Adds a yield to the record and to the skill's session. Returns how many fell to each tier of what has tiers. */
export function credit({ skill, units, xp, item, qty, step, key }: Yield): TierCounts | null {
  const session = sessionOf(skill);
  game.skills[skill] += xp;
  if (session) {
    session.xp += xp;
    session.count += units;
  }
  const tiers = item ? gainMany(session, item, qty) : null;
  events.questStep.emit(step, key, qty);
  return tiers;
}
