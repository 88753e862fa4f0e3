import { QUEST_CHAINS, STANDALONE_QUESTS } from "../content/quest-chains";
import type { Objective, QuestDef } from "../content/quests";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import type { Counts } from "../core/types";

const steps = Object.entries(QUEST_CHAINS).flatMap(([chainId, { quests }]) =>
  quests.map((quest, chainIdx): QuestDef => ({ ...quest, chainId, chainIdx })),
);

/** The quests that never change, in the order in which work counts for them. */
export const LASTING_QUESTS: ReadonlyMap<string, QuestDef> = new Map(
  [...STANDALONE_QUESTS, ...steps].map((quest) => [quest.id, quest]),
);

/** A quest of any kind; null for one that is over or never was. */
export const getQuestDef = (id: string): QuestDef | null =>
  game.quests.dailyDefs[id] ?? game.quests.weeklyDefs[id] ?? LASTING_QUESTS.get(id) ?? null;

/** What has been counted, by the place of the objective. */
export const getQuestProgress = (id: string): Readonly<Counts> => game.quests.progress[id] ?? {};

/** Whether the reward was taken. */
export const isQuestClaimed = (id: string): boolean => game.quests.completed.includes(id);

/** Whether an objective is met; `done` is what has been counted for it. Levels and items at hand are looked at now. */
export function isObjectiveMet(objective: Objective, done = 0): boolean {
  if (objective.type === "reach_level") return getLevel(game.skills[objective.skill]) >= objective.qty;
  if (objective.type === "turn_in") return countOf(objective.item) >= objective.qty;
  return done >= objective.qty;
}

/** Whether everything is done that a quest asks for, claimed or not. */
export function isQuestComplete(id: string): boolean {
  const done = getQuestProgress(id);
  return getQuestDef(id)?.objectives.every((objective, i) => isObjectiveMet(objective, done[i])) ?? false;
}

/** Whether a step of a questline is open: the first one always, the others once the reward before them was taken. */
function isChainStepUnlocked(chainId: string, stepIdx: number): boolean {
  if (stepIdx === 0) return true;
  const before = QUEST_CHAINS[chainId as keyof typeof QUEST_CHAINS]?.quests[stepIdx - 1];
  return before !== undefined && isQuestClaimed(before.id);
}

/** Whether a quest is a step that waits for the one before it. */
export const isQuestLocked = ({ chainId, chainIdx = 0 }: QuestDef): boolean =>
  chainId !== undefined && !isChainStepUnlocked(chainId, chainIdx);
