import { forgetAttempts } from "../bosses/return";
import { stopActivity } from "../core/activity";
import { _stampServerMs, deviceNow, serverClock } from "../core/clock";
import { events } from "../core/events";
import { _freshDefaults, game, hasGame, replaceGame } from "../core/game";
import { resetAnnouncedLevels } from "../core/levels";
import { clampGameNumbers, sanitizeSaveNumbers } from "../core/repair";
import { LAST_UID_KEY, PENDING_REPORT_KEY, QUEST_BACKUP_KEY, SAVE_KEY, saveGame, saveState } from "../core/save";
import { enterTab, refreshTab, screen } from "../core/screen";
import { storedText, storeText } from "../core/storage";
import { tN } from "../core/text";
import { after, cancel } from "../core/timers";
import { notify } from "../core/toasts";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";
import { type CloudGame, forCloud, fromCloud, totalXp } from "./record";
import { _signInGateActive, session } from "./session";

const LAST_SYNC_KEY = "quillfen_last_cloud_sync";
/** What another account leaves behind on this device beside its record. */
const LEFTOVER_KEYS = [QUEST_BACKUP_KEY, PENDING_REPORT_KEY];

const ACTIVITY_SAVE_MS = 5000;
const FLUSH_PAUSE_MS = 2000;

export const cloudSave = {
  /** The account whose cloud copy was read in this launch, or found missing. Only that one is written. */
  loadedUid: null as string | null,
  /** Total XP that the cloud copy has at least; a record with less never replaces it. */
  _loadedCloudXP: 0,
  lastActionSaveTimeout: null as number | null,
  _lastFlushCloudAt: Number.NEGATIVE_INFINITY,
};

// ---- whose record this is

/** The account that the record on this device belongs to. */
const _localSaveOwner = (): string | null => (hasGame() && game.ownerUid) || storedText(LAST_UID_KEY) || null;

/** Whether nothing has been earned yet. */
const _localIsFresh = (): boolean => hasGame() && totalXp(game) < 1;

/** The account's cloud copy is decided on: from now on this device may write it. */
function _markCloudLoaded(): void {
  const uid = session.currentUser?.uid;
  if (!uid) return;
  cloudSave.loadedUid = uid;
  cloudSave._loadedCloudXP = totalXp(game);
  game.ownerUid = uid;
  storeText(LAST_UID_KEY, uid);
}

// ---- to the cloud

function _cloudWriteUnsafe(uid: string): boolean {
  if (cloudSave.loadedUid !== uid) {
    console.warn("Cloud not loaded yet - skipping cloud write");
    return true;
  }
  const xp = totalXp(game);
  if (xp + 1 >= cloudSave._loadedCloudXP) return false;
  console.warn(
    "Save XP",
    xp,
    "below loaded cloud",
    cloudSave._loadedCloudXP,
    "- skipping cloud write (regression guard)",
  );
  return true;
}

/** Writes the record to the cloud in the background. True only when it has landed. */
export async function saveToCloudSilent(): Promise<boolean> {
  const uid = session.currentUser?.uid;
  if (!session.isSignedIn || !uid || !hasGame() || session.gateBlocked || _signInGateActive()) return false;
  if (_cloudWriteUnsafe(uid)) return false;
  game.lastSave = deviceNow();
  _stampServerMs();
  clampGameNumbers(game);
  const written = { userId: uid, timestamp: SERVER_TIME, game: forCloud(game) };
  const xp = totalXp(game);
  try {
    await platform.cloud.set(`saves/${uid}`, written);
  } catch (error) {
    console.warn("Cloud auto-save error (silent):", error);
    return false;
  }
  console.log("Cloud auto-save successful (silent)");
  // Somebody else may play by now.
  if (cloudSave.loadedUid !== uid || session.currentUser?.uid !== uid) return true;
  cloudSave._loadedCloudXP = Math.max(cloudSave._loadedCloudXP, xp);
  session.lastCloudSync = deviceNow();
  storeText(LAST_SYNC_KEY, String(session.lastCloudSync));
  saveGame();
  refreshTab("shop");
  return true;
}

/** A skill action has begun: saved here at once and in the cloud soon, once for several starts in a row. */
export function saveLastActionDebounced(): void {
  if (game.lastAction) game.lastActivity = { kind: "skill", action: game.lastAction };
  saveGame();
  if (!session.isSignedIn) return;
  cancel(cloudSave.lastActionSaveTimeout);
  cloudSave.lastActionSaveTimeout = after(ACTIVITY_SAVE_MS, () => {
    cloudSave.lastActionSaveTimeout = null;
    void saveToCloudSilent();
  });
}

/** The player leaves: everything is saved at once. The events of one leave come together and make one cloud write. */
export function flushPendingActionSave(): void {
  if (!hasGame()) return;
  if (game.fightTarget) game.autoFight = true;
  cancel(cloudSave.lastActionSaveTimeout);
  cloudSave.lastActionSaveTimeout = null;
  saveGame();
  if (!session.isSignedIn || deviceNow() - cloudSave._lastFlushCloudAt <= FLUSH_PAUSE_MS) return;
  cloudSave._lastFlushCloudAt = deviceNow();
  void saveToCloudSilent();
}

// ---- from the cloud

/** Ends whatever runs and begins a new record in place of the one on this device. */
function _startFreshLocalGame(): void {
  stopActivity();
  for (const key of [SAVE_KEY, LAST_SYNC_KEY]) storeText(key, null);
  replaceGame(_freshDefaults());
  resetAnnouncedLevels(game.skills);
  enterTab("skills");
  events.recordReplaced.emit();
}

interface CloudSaveOptions {
  /** Take the cloud copy whatever the local record holds. */
  forceCloud?: boolean;
  /** With `forceCloud`: the local record is another account's, and nothing of it stays. */
  discardLocal?: boolean;
}

/**
 * The copy wins with more XP, and with as much when it was written after the last save here. On a device that has never
 * held this account's record, one without any progress always gives way.
 */
function cloudIsAhead(copy: CloudGame, timestamp: number): boolean {
  if (_localIsFresh() && game.ownerUid !== session.currentUser?.uid) return true;
  const [here, there] = [totalXp(game), totalXp(copy)];
  const savedAt = (game.lastSave || 0) + (serverClock.ready ? serverClock.offset : 0);
  return there > here || (there === here && timestamp >= savedAt);
}

/**
 * Makes the account's cloud copy the record if it is ahead. True when it was taken. Fails on a copy that can't be read:
 * the caller must not let this device write over it then.
 */
function processCloudSave(data: unknown, options: CloudSaveOptions = {}): boolean {
  const { forceCloud = false, discardLocal = false } = options;
  const { game: copy, timestamp = 0 } = Object(data) as { game?: CloudGame; timestamp?: number };
  if (!copy) throw new Error("the cloud copy holds no record");
  const record = fromCloud(copy);
  sanitizeSaveNumbers(record);
  if (!forceCloud && !cloudIsAhead(record, timestamp)) {
    console.log("Keeping local save (local is newer with more progress)");
    resetAnnouncedLevels(game.skills);
    return false;
  }
  console.log("Using cloud save (cloud is authoritative)");
  forgetAttempts();
  stopActivity();
  if (forceCloud && discardLocal) for (const key of LEFTOVER_KEYS) storeText(key, null);
  else {
    const { sessionLoot, skillSession, expandedItems } = game;
    Object.assign(record, { sessionLoot, skillSession, expandedItems });
  }
  replaceGame(record);
  screen.selectedMonster = null;
  session.lastCloudSync = timestamp;
  events.recordReplaced.emit();
  saveGame();
  notify(tN("Cloud save loaded!"), "success");
  return true;
}

/**
 * Decides between the record on this device and what was read at the account's place in the cloud, and lets this device
 * write there from now on. Tells where the record now comes from.
 */
export function settleCloudCopy(copy: unknown): "cloud" | "local" | "new" {
  const owner = _localSaveOwner();
  const foreign = owner !== null && owner !== session.currentUser?.uid;
  let from: "cloud" | "local" | "new" = "local";
  if (copy) {
    console.log(
      `Found cloud save, comparing with local${foreign ? " (local belongs to another account, taking the cloud)" : ""}`,
    );
    const forceCloud = foreign || saveState.hashWasMissing;
    if (processCloudSave(copy, { forceCloud, discardLocal: foreign })) from = "cloud";
    saveState.hashWasMissing = false;
  } else if (foreign) {
    console.log("No cloud save and the local save belongs to another account - starting this one fresh");
    _startFreshLocalGame();
    for (const key of LEFTOVER_KEYS) storeText(key, null);
    from = "new";
  }
  _markCloudLoaded();
  return from;
}
