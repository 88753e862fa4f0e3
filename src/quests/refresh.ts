import { _checkWeatherRollover } from "../bonuses/weather-change";
import { _wbAwayNotice } from "../bosses/away-notice";
import { _wbCheckClaim } from "../bosses/claim";
import type { QuestDef } from "../content/quests";
import { ZONES } from "../content/zones";
import { dayOf, serverClock, serverNow, weekOf } from "../core/clock";
import { isMap } from "../core/counts";
import { game, hasGame, newQuests, type QuestRecord } from "../core/game";
import { QUEST_BACKUP_KEY, saveState } from "../core/save";
import { storedText } from "../core/storage";
import { _ccAutoFetch, _ccCheckRollover } from "../world/community-cloud";
import { initDailyQuests, initWeeklyQuests } from "./sets";

/** What else begins anew with a day or a week, in this order. Each returns at once when there is nothing to do. */
export const rollovers = [_checkWeatherRollover, _ccCheckRollover, _ccAutoFetch, _wbCheckClaim, _wbAwayNotice];

/** Older records hold times in place of the numbers of the day and of the week. */
type StoredQuests = Partial<QuestRecord> & {
  lastDailyRefresh?: number;
  lastWeeklyRefresh?: number;
  _owner?: string | null;
};

const NO_STATS = { dailyDone: 0, weeklyDone: 0, questlineDone: 0 };

function complete(stored: StoredQuests): QuestRecord {
  const { _owner, lastDailyRefresh = 0, lastWeeklyRefresh = 0, ...quests } = stored;
  const record: QuestRecord = { ...newQuests(), stats: { ...NO_STATS }, ...quests };
  if (lastDailyRefresh > 0) record.lastDailyDay = dayOf(lastDailyRefresh);
  if (lastWeeklyRefresh > 0) record.lastWeeklyWeek = weekOf(lastWeeklyRefresh);
  return record;
}

const isKnown = (quest: QuestDef | undefined): boolean =>
  !quest ||
  (Array.isArray(quest.objectives) &&
    quest.objectives.every(
      (objective) => isMap(objective) && (!("zone" in objective) || String(objective.zone) in ZONES),
    ));

/** Drops quests that this version of the game doesn't understand. */
function dropUnknown(ids: string[], defs: Record<string, QuestDef>): string[] {
  return ids.filter((id) => {
    if (isKnown(defs[id])) return true;
    delete defs[id];
    return false;
  });
}

/** The quests as this device saved them last; null when they are another account's, or there are none. */
function readBackup(): StoredQuests | null {
  try {
    const backup: StoredQuests | null = JSON.parse(storedText(QUEST_BACKUP_KEY) ?? "null");
    if (!isMap(backup) || !Array.isArray(backup.daily) || !backup.daily.length) return null;
    const { signedInUid } = saveState;
    return backup._owner && signedInUid && backup._owner !== signedInUid ? null : backup;
  } catch {
    return null;
  }
}

const isEmpty = ({ daily, progress }: QuestRecord): boolean => !daily.length && !Object.keys(progress).length;

/** Forgets what was done for a set that is over. */
function forget(ids: readonly string[]): void {
  const { quests } = game;
  for (const id of ids) delete quests.progress[id];
  quests.completed = quests.completed.filter((id) => !ids.includes(id));
}

/** Whether a set must be made anew. One made ahead of time, by a device clock that was fast, stays until its day. */
const isOver = (ids: readonly string[], madeFor: number, now: number): boolean =>
  !ids.length || !madeFor || madeFor < now || madeFor > now + 1;

/** Brings the quests, and all else that begins anew with a day or a week, up to date. Cheap when nothing has changed. */
export function checkQuestRefresh(): void {
  // An account's quests wait for the server's clock: on a day of the device's own, progress would be lost.
  if (!hasGame() || (saveState.signedInUid && !serverClock.ready)) return;
  for (const rollOver of rollovers) {
    try {
      rollOver();
    } catch (error) {
      console.warn("[rollover]", error);
    }
  }

  game.quests = complete(game.quests ?? {});
  if (isEmpty(game.quests)) {
    const backup = readBackup();
    if (backup) {
      game.quests = complete(backup);
      console.log("Restored quest state from backup");
    }
  }

  const now = serverNow();
  const { quests } = game;
  quests.daily = dropUnknown(quests.daily, quests.dailyDefs);
  quests.weekly = dropUnknown(quests.weekly, quests.weeklyDefs);
  if (isOver(quests.daily, quests.lastDailyDay, dayOf(now))) {
    forget(quests.daily);
    initDailyQuests();
    quests.lastDailyDay = dayOf(now);
  }
  if (isOver(quests.weekly, quests.lastWeeklyWeek, weekOf(now))) {
    forget(quests.weekly);
    initWeeklyQuests();
    quests.lastWeeklyWeek = weekOf(now);
  }
}

/** Whether a new day or week has begun by the device's clock; asked every minute. */
export const refreshIsDue = (deviceMs: number): boolean =>
  hasGame() && (dayOf(deviceMs) > game.quests.lastDailyDay || weekOf(deviceMs) > game.quests.lastWeeklyWeek);
