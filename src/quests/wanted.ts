type QuestRank = "E" | "D" | "C" | "B" | "A" | "S" | "SS";

/** Items, targets and monsters that open quests still want, with the highest rank that wants them. No quests are handed out yet. */
export const getActiveQuestItems = (): Readonly<Record<string, QuestRank>> => ({});
