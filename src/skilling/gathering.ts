/*
 * Runs gathering at a node as endless work. `startGathering` builds one action object that
 * `goesOn` paces anew and `gather` reads at each completion. `gather` credits the node's yield,
 * rolls the extras unit by unit and then reports everything as one completion.
 */
import { getGatheringSpeed, getXPMultiplier } from "../bonuses/multipliers";
import { GATHERING, type GatheringNode } from "../content/gathering";
import { TREASURE_FINDS } from "../content/treasures";
import { events } from "../core/events";
import { game } from "../core/game";
import { type RunningAction, setPace } from "../core/run";
import type { Loot } from "../core/tally";
import type { Counts, GatheringSkill } from "../core/types";
import { beginWork, finishCompletion } from "./action";
import { _foldPetActionBonus, grantGatheringExtra, rollTreasureFind } from "./extras";
import { credit, gathered } from "./yields";

/** Gathers at a node until something else begins. */
export function startGathering(skill: GatheringSkill, name: string): void {
  const node = GATHERING[skill].find((row) => row.name === name);
  if (!node) return;
  const action: RunningAction = { ...node, skill };
  // Tools, potions and all else that speeds it up may change at any time.
  const goesOn = (): boolean => {
    setPace(action, getGatheringSpeed(skill));
    return true;
  };
  // Sets the pace once up front, so the action already has it when `beginWork` receives it.
  goesOn();
  beginWork({ action, goesOn, complete: () => gather(skill, node, action) }, { type: "gathering", skill, name });
}

function gather(
  skill: GatheringSkill,
  node: GatheringNode,
  { _batchMult: units = 1, adjTime = 0 }: RunningAction,
): void {
  // A completion may cover several units: 6000 ms for 3 units gives 2000 ms each, the time on
  // which the hourly finds are reckoned.
  const unitMs = adjTime / units;
  const xpBefore = game.skills[skill];
  const xpMult = getXPMultiplier("gathering", skill);
  const work = gathered(skill, node, units, node.xp * xpMult * units);
  credit(work);
  let treasures = 0;
  for (let i = 0; i < units; i++) {
    grantGatheringExtra(skill, node, xpMult, unitMs);
    if (rollTreasureFind(skill, node, unitMs)) treasures++;
  }
  events.holdingsChanged.emit([node.item]);
  const loot: Loot = { [node.item]: units };
  const flying: Counts = { [node.item]: units };
  if (treasures) flying[TREASURE_FINDS[skill].item] = treasures;
  // Comes after the loop, which collects the pet finds, and adds them to `loot` but not to
  // `flying`; treasures go only into `flying`.
  const petXp = _foldPetActionBonus(loot);
  finishCompletion({ skill, xpBefore, xp: work.xp + petXp, loot, flying });
}
