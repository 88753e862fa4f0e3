import { game } from "../core/game";
import type { Tier } from "../core/types";

/** What the other rooms read of a quest. */
interface QuestDef {
  id: string;
  reward?: { items?: readonly { name: string; rarity?: Tier }[] };
}

/** The quests of the day and of the week; there are no lasting ones yet. */
export const getQuestDef = (id: string): QuestDef | null =>
  ((game.quests.dailyDefs[id] ?? game.quests.weeklyDefs[id]) as QuestDef | undefined) ?? null;

/** Whether the reward was taken. */
export const isQuestClaimed = (id: string): boolean => game.quests.completed.includes(id);
