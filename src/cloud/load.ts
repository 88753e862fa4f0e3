import { forgetAttempts } from "../bosses/return";
import { stopActivity } from "../core/activity";
import { deviceNow, MINUTE_MS, serverClock, serverNow } from "../core/clock";
import { events } from "../core/events";
import { _freshDefaults, type Game, game, replaceGame } from "../core/game";
import { getCombatLvl, getMaxHpFor, resetAnnouncedLevels } from "../core/levels";
import { sanitizeSaveNumbers } from "../core/repair";
import { PENDING_REPORT_KEY, QUEST_BACKUP_KEY, SAVE_KEY, saveGame, saveState } from "../core/save";
import { enterTab, screen } from "../core/screen";
import { storeText } from "../core/storage";
import { openSkillSession } from "../core/tally";
import { tN } from "../core/text";
import { after } from "../core/timers";
import { notify } from "../core/toasts";
import { _ejectSigilForWeapon, freeOtherHand, wornGear } from "../gear/worn";
import { sessionSkill } from "../skilling/resume";
import { _cloudCompare, type Comparison } from "./compare";
import { gate, HOLD_MS, LAST_SYNC_KEY } from "./gate";
import { _localQuestsOrBackup, _mergeQuestProgress } from "./merge-quests";
import { _mergeCommunityCenter, _mergeWorldBoss } from "./merge-world";
import { type CloudGame, fromCloud, resetsOf } from "./record";
import { session } from "./session";

/** What stands at an account's place in the cloud. */
export interface CloudCopy {
  timestamp: number;
  /** Whole, cleaned and up to date. */
  record: Game;
  /** Whether the copy had quests of its own. */
  hasQuests: boolean;
}

/** Reads a stored copy. Fails on one that holds no record. */
export function readCopy(stored: unknown): CloudCopy {
  const { game: copy, timestamp } = Object(stored) as { game?: CloudGame; timestamp?: number };
  if (typeof copy !== "object" || copy === null) throw new Error("the cloud copy holds no record");
  const record = fromCloud(copy);
  sanitizeSaveNumbers(record);
  return { timestamp: timestamp || 0, record, hasQuests: Boolean(copy.quests) };
}

// ---- replacing the record

/** Removes what belongs to the account that played here before. */
export function removeLeftovers(): void {
  for (const key of [QUEST_BACKUP_KEY, PENDING_REPORT_KEY]) storeText(key, null);
}

/** Ends whatever runs and begins a new record in place of the one on this device. */
export function _startFreshLocalGame(): void {
  forgetAttempts();
  stopActivity();
  removeLeftovers();
  for (const key of [LAST_SYNC_KEY, "quillfen_version"]) storeText(key, null);
  if (!saveState.isGuest) storeText(SAVE_KEY, null);
  // Nothing from before is owed to this game, as far as the time is known.
  const begun = Math.floor(serverClock.confirmed ? serverNow() : game.lastServerMs || 0);
  replaceGame({ ..._freshDefaults(), lastServerMs: begun, lastGrantedEnd: begun });
  game.maxHp = getMaxHpFor(1);
  resetAnnouncedLevels(game.skills);
  enterTab("skills");
  events.recordReplaced.emit();
}

/** What another version of the game let the player wear may no longer go together. */
export function mendHands(): void {
  const weapon = wornGear("weapon");
  if (!weapon) return;
  if (freeOtherHand(weapon)) console.warn("Invalid equipment state: 2h weapon with shield. Unequipping shield.");
  _ejectSigilForWeapon(weapon);
}

/** Adds what only this copy may know of what all players share. */
export function mergeWorld(other: Partial<Game>): void {
  _mergeWorldBoss(other.worldBoss);
  _mergeWorldBoss(other.skillBoss, "skillBoss");
  _mergeCommunityCenter(other.communityCenter);
}

/** Begins with the quests of the record that is further on, and adds those of the other. */
function mergeKeptQuests(kept: Game["quests"] | undefined, hasQuests: boolean): void {
  const local = _localQuestsOrBackup(kept);
  if (!local) return;
  const cloud = game.quests;
  const sameTerms = local.lastDailyDay === cloud.lastDailyDay && local.lastWeeklyWeek === cloud.lastWeeklyWeek;
  const size = (map: object | undefined): number => Object.keys(map ?? {}).length;
  const localWins =
    hasQuests && sameTerms
      ? size(local.completed) >= size(cloud.completed) && size(local.progress) >= size(cloud.progress)
      : !hasQuests || (local.lastDailyDay || 0) > (cloud.lastDailyDay || 0);
  if (localWins) game.quests = local;
  _mergeQuestProgress(localWins ? cloud : local);
}

/** Whether both are records of one game. After a reset, nothing of the earlier one goes into the next. */
export const isSameGame = (other: CloudGame): boolean => resetsOf(other) === resetsOf(game);

function take(copy: CloudCopy, discardLocal: boolean): void {
  console.log("Using cloud save (cloud is authoritative)");
  const { sessionLoot, skillSession, expandedItems, quests, ...rest } = structuredClone(game);
  forgetAttempts();
  stopActivity();
  replaceGame(copy.record);
  screen.selectedMonster = null;
  if (!discardLocal) {
    Object.assign(game, { sessionLoot, skillSession, expandedItems });
    mergeKeptQuests(quests, copy.hasQuests);
    mergeWorld(rest);
  }
  session.lastCloudSync = copy.timestamp;
  const skill = game.lastAction && !game.fightTarget && sessionSkill(game.lastAction);
  if (skill && deviceNow() - copy.timestamp > MINUTE_MS) openSkillSession(skill, copy.timestamp || deviceNow());
  mendHands();
  events.recordReplaced.emit();
  saveGame();
  notify(tN("Cloud save loaded!"), "success");
}

function keep(copy: CloudCopy, { timeDiff, suspiciousConflict }: Comparison): void {
  console.log("Keeping local save (local is newer with more progress)", (timeDiff / MINUTE_MS).toFixed(1), "min");
  resetAnnouncedLevels(game.skills);
  if (!isSameGame(copy.record)) return;
  _mergeQuestProgress(copy.record.quests);
  mergeWorld(copy.record);
  if (suspiciousConflict) holdBackgroundWrites();
  else console.log("Normal progression: allowing sync");
}

function holdBackgroundWrites(): void {
  console.warn("SUSPICIOUS: Local is much older but has more XP - likely fresh install conflict");
  after(1000, () =>
    notify(
      "WARNING: Potential save conflict detected. Local save is older but has more XP. Cloud sync disabled for 5 minutes. Review your progress before manually saving to cloud.",
      "error",
    ),
  );
  gate._preventAutoSync = true;
  gate._preventAutoSyncAt = deviceNow();
  after(HOLD_MS, () => {
    gate._preventAutoSync = false;
    notify(tN("Cloud auto-sync re-enabled"), "info");
  });
}

interface CloudSaveOptions {
  /** Take the cloud copy whatever the record here holds. */
  forceCloud?: boolean;
  /** With `forceCloud`: the record here is another account's, and nothing of it stays. */
  discardLocal?: boolean;
}

/**
 * Decides between the record here and the account's cloud copy, and adds to it what the other one knows. True when the
 * copy was taken. Null when it couldn't be read: nothing here has changed then.
 */
export function processCloudSave(stored: unknown, options: CloudSaveOptions = {}): boolean | null {
  const { forceCloud = false, discardLocal = false } = options;
  try {
    const copy = readCopy(stored);
    // The page ended before it heard of this reset, and so nobody was told of it: the game here goes on.
    if (copy.record.lastSave === game.resetSent) game.resets = resetsOf(copy.record);
    const comparison = _cloudCompare(copy.record, copy.timestamp, { forceCloud });
    const { localTime, cloudTime, localTotalXP, cloudTotalXP, wasReset, useCloud } = comparison;
    const levels = [game, copy.record].map(({ skills }) => getCombatLvl(skills));
    console.log(
      `Cloud ${cloudTime} ${cloudTotalXP} XP Lvl ${levels[1]}, local ${localTime} ${localTotalXP} XP Lvl ${levels[0]}`,
      { forceCloud },
    );
    if (!useCloud) {
      keep(copy, comparison);
      return false;
    }
    const nothingStays = wasReset || (forceCloud && discardLocal);
    if (nothingStays) removeLeftovers();
    take(copy, nothingStays);
    return true;
  } catch (error) {
    console.error("Cloud load error:", error);
    return null;
  }
}
