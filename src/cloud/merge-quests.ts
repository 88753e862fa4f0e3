import { isMap, isNumber } from "../core/counts";
import { _freshDefaults, game, type QuestRecord } from "../core/game";
import { QUEST_BACKUP_KEY } from "../core/save";
import { storedText } from "../core/storage";
import { getQuestDef } from "../world/quest-lookup";
import { session } from "./session";

/** What a device or the cloud may hold of a quests record. */
type StoredQuests = Partial<QuestRecord>;

const amountAt = (amounts: unknown, index: number): number => {
  const amount = (Object(amounts) as Record<number, unknown>)[index];
  return isNumber(amount) ? amount : 0;
};

/** A day's quests count only on that day and a week's only in that week; all others always do. */
const sameTerm = (a: StoredQuests, b: StoredQuests, id: string): boolean =>
  id.startsWith("dyn_")
    ? (a.lastDailyDay ?? 0) === (b.lastDailyDay ?? 0)
    : !id.startsWith("wdyn_") || (a.lastWeeklyWeek ?? 0) === (b.lastWeeklyWeek ?? 0);

/** Adds what another copy has of the player's quests: completions, and the larger amount of every objective. */
export function _mergeQuestProgress(loser: StoredQuests | null | undefined): void {
  const winner = game.quests;
  if (!winner || !isMap(loser)) return;
  const theirs: unknown[] = Array.isArray(loser.completed) ? loser.completed : [];
  const added = theirs.filter((id): id is string => typeof id === "string" && sameTerm(winner, loser, id));
  winner.completed = [...new Set([...(winner.completed ?? []), ...added])];

  if (loser.stats) {
    const stats = { dailyDone: 0, weeklyDone: 0, questlineDone: 0, ...winner.stats };
    for (const key of ["dailyDone", "weeklyDone", "questlineDone"] as const)
      stats[key] = Math.max(stats[key] || 0, loser.stats[key] || 0);
    winner.stats = stats;
  }

  const listed = new Set([...(winner.daily ?? []), ...(winner.weekly ?? [])]);
  // The database makes a list of a map with small whole numbers as keys.
  for (const [id, amounts] of Object.entries(loser.progress ?? {})) {
    if (typeof amounts !== "object" || amounts === null || winner.completed.includes(id)) continue;
    if (/^w?dyn_/.test(id) && !(listed.has(id) && sameTerm(winner, loser, id))) continue;
    for (const [index, { qty }] of (getQuestDef(id)?.objectives ?? []).entries()) {
      const best = Math.min(qty, Math.max(amountAt(winner.progress[id], index), amountAt(amounts, index)));
      if (best > 0) winner.progress[id] = { ...winner.progress[id], [index]: best };
    }
  }
}

/** The quests of the record here or, when it has lost them, their backup; null when there are none of this account. */
export function _localQuestsOrBackup(localQuests: QuestRecord | undefined): QuestRecord | null {
  if (localQuests?.daily?.length) return localQuests;
  try {
    const { _owner, ...backup } = JSON.parse(storedText(QUEST_BACKUP_KEY) ?? "{}") as StoredQuests & {
      _owner?: string | null;
    };
    const uid = session.currentUser?.uid;
    if (_owner && uid && _owner !== uid) return null;
    return backup.daily?.length ? { ..._freshDefaults().quests, ...backup } : null;
  } catch {
    return null;
  }
}
