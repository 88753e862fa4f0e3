import { QUEST_RANKS, type QuestRank } from "../content/quests";
import { game } from "../core/game";
import { getQuestProgress, isQuestComplete, LASTING_QUESTS } from "../world/quest-lookup";
import { openQuest } from "./progress";

const ORDER = Object.keys(QUEST_RANKS);

/** The height of a rank, for comparisons: 0 for the lowest and for one that is unknown. */
export const rankHeight = (rank: string | undefined): number => Math.max(0, ORDER.indexOf(rank ?? ""));

/** Items, targets and monsters that open quests still want, with the highest rank that wants them. */
export function getActiveQuestItems(): Readonly<Record<string, QuestRank>> {
  const wanted: Record<string, QuestRank> = {};
  for (const id of [...game.quests.daily, ...game.quests.weekly, ...LASTING_QUESTS.keys()]) {
    const quest = openQuest(id);
    if (!quest || isQuestComplete(id)) continue;
    const done = getQuestProgress(id);
    for (const [i, objective] of quest.objectives.entries()) {
      if ((done[i] ?? 0) >= objective.qty) continue;
      const key = "item" in objective ? objective.item : "target" in objective ? objective.target : null;
      if (key && (!wanted[key] || rankHeight(quest.rank) > rankHeight(wanted[key]))) wanted[key] = quest.rank;
    }
  }
  return wanted;
}
