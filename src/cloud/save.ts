import { deviceNow, msSince } from "../core/clock";
import { fight } from "../core/fight";
import { game, hasGame } from "../core/game";
import { saveGame } from "../core/save";
import { refreshTab } from "../core/screen";
import { storeText } from "../core/storage";
import { tN } from "../core/text";
import { after, cancel } from "../core/timers";
import { notify } from "../core/toasts";
import { returning, watchLeaves } from "../offline/away";
import { awaitsGrant, forgetOwedTime, grantedEnd, owed, stampAnchor } from "../offline/owed";
import { isRefused, SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";
import { _cloudWriteUnsafe, backgroundHeld, gate, LAST_SYNC_KEY, noteVersion } from "./gate";
import { messageOf } from "./net";
import { leaveToNewerCopy } from "./newer-copy";
import { forCloud, totalXp } from "./record";
import { _signInGateActive, cloudEvents, session } from "./session";

const ACTIVITY_SAVE_MS = 5000;
const FLUSH_PAUSE_MS = 2000;
/** Between two taps on the button. */
const MANUAL_PAUSE_MS = 120_000;

export const cloudSave = {
  lastActionSaveTimeout: null as number | null,
  _lastFlushCloudAt: 0,
  lastManualCloudSave: 0,
  /** The record was to be written in the background while there was no connection. */
  waits: false,
};

/** Writes the record as it is now. True when the account still plays here once it has landed. */
async function write(uid: string): Promise<boolean> {
  // The copy tells when the player was last here, as the record on the device does.
  saveGame();
  const follows = gate.copyVersion;
  const version = game.lastSave;
  const written = { userId: uid, timestamp: SERVER_TIME, follows, game: forCloud(game) };
  noteVersion(version);
  try {
    await platform.cloud.set(`saves/${uid}`, written);
  } catch (error) {
    if (isRefused(error)) {
      // The next save can't follow this one, and which copy stands there may stay unknown.
      if (gate.copyVersion === version) gate.copyVersion = follows;
      await leaveToNewerCopy(uid, "refusal");
    }
    throw error;
  }
  return session.currentUser?.uid === uid;
}

/** Notes in the cloud that the player is here. */
function notePresence(uid: string, kind: "silent" | "manual"): void {
  if (!owed._offlineAnchorPending && platform.visible())
    stampAnchor(uid).catch((error) => console.warn(`anchor write failed (${kind} save):`, messageOf(error)));
}

/** The cloud has the record. */
function noteLanded(): void {
  gate._loadedCloudXP = Math.max(gate._loadedCloudXP, totalXp(game));
  session.lastCloudSync = deviceNow();
  storeText(LAST_SYNC_KEY, String(session.lastCloudSync));
  saveGame();
  refreshTab("shop");
}

// ---- in the background

/** The game goes on, the player leaves it, or they leave the account. */
type Occasion = "play" | "leave" | "sign-out";

/**
 * Writes the record to the cloud in the background. True only when it has landed. Once the player has left, nothing is
 * written here but what had to wait: another page or device may be at play.
 */
export async function saveToCloudSilent(occasion: Occasion = "play"): Promise<boolean> {
  if (!platform.visible() && occasion === "play") return false;
  const uid = session.currentUser?.uid;
  if (!uid || !hasGame() || session.isOutdated || session.accountDeleting) return false;
  if (backgroundHeld()) {
    console.log("Cloud auto-sync temporarily disabled - skipping");
    return false;
  }
  if (_signInGateActive()) {
    console.log("Sign-in in progress - skipping cloud save");
    return false;
  }
  if (_cloudWriteUnsafe()) return false;
  // The client would keep a whole record for each time, and send them all. After a sign-out there is no next time.
  cloudSave.waits = session.connected === false && occasion !== "sign-out";
  if (cloudSave.waits) return false;
  const hasLeft = watchLeaves();
  const paidUntil = grantedEnd();
  try {
    const sameAccount = await write(uid);
    console.log("Cloud auto-save successful (silent)");
    if (sameAccount) {
      if (!hasLeft()) {
        if (platform.visible() && paidUntil === grantedEnd()) settleKeptAnchor();
        notePresence(uid, "silent");
      }
      noteLanded();
    }
    return true;
  } catch (error) {
    console.warn("Cloud auto-save error (silent):", error);
    return false;
  }
}

/** There is a connection again. What was to be written meanwhile goes up once, as it is now. */
export function saveWhatWaits(): void {
  if (cloudSave.waits) void saveToCloudSilent("leave");
}

/** Called every few minutes. */
export function saveQuietly(): void {
  if (game.fightTarget || game.lastAction || fight.currentFight?._worldBoss) void saveToCloudSilent();
}

/** Time away was granted but its save not confirmed: one that was sent since the grant has just landed. */
function settleKeptAnchor(): void {
  if (!owed._offlineAnchorPending || awaitsGrant() || returning()) return;
  console.log("[Save] confirmed write settled the kept anchor receipt");
  forgetOwedTime();
}

/** A skill action has begun: saved here at once and in the cloud soon, once for several starts in a row. */
export function saveLastActionDebounced(): void {
  if (game.lastAction) game.lastActivity = { kind: "skill", action: game.lastAction };
  saveGame();
  cancel(cloudSave.lastActionSaveTimeout);
  cloudSave.lastActionSaveTimeout = after(ACTIVITY_SAVE_MS, () => {
    cloudSave.lastActionSaveTimeout = null;
    void saveToCloudSilent();
  });
}

/** The player leaves: several events may tell so at the same time, and one cloud write is enough for them. */
export function flushPendingActionSave(): void {
  if (!hasGame()) return;
  if (game.fightTarget) game.autoFight = true;
  cancel(cloudSave.lastActionSaveTimeout);
  cloudSave.lastActionSaveTimeout = null;
  saveGame();
  if (msSince(cloudSave._lastFlushCloudAt) <= FLUSH_PAUSE_MS) return;
  cloudSave._lastFlushCloudAt = deviceNow();
  void saveToCloudSilent("leave");
}

// ---- by the player

/** Whole seconds until a button may be used again; 0 when it may. */
export const secondsToWait = (lastUse: number): number =>
  Math.max(0, Math.ceil((MANUAL_PAUSE_MS - msSince(lastUse)) / 1000));

/** The player taps "Save to Cloud". */
export async function manualCloudSave(): Promise<void> {
  const wait = secondsToWait(cloudSave.lastManualCloudSave);
  if (wait > 0) {
    notify(tN("Please wait {0}s before saving again", wait), "info");
    return;
  }
  cloudSave.lastManualCloudSave = deviceNow();
  await saveToCloud();
}

/** The player has been warned that the two records may not belong together, and wants this one to stay. */
export async function overwriteCloudCopy(): Promise<void> {
  gate._preventAutoSync = false;
  await saveToCloud();
}

async function saveToCloud(): Promise<void> {
  if (session.accountDeleting) return;
  const uid = session.currentUser?.uid;
  if (!uid) {
    console.log("Cannot save to cloud: not signed in");
    notify(tN("Sign in to save to cloud"), "info");
    return;
  }
  const isConnected = session.connected !== false;
  // It goes up with the next connection.
  if (!isConnected) void saveToCloudSilent();
  if (!isConnected || _cloudWriteUnsafe()) {
    notify(tN("Cloud not ready yet - your progress is saved on this device"), "info");
    return;
  }
  if (gate._preventAutoSync) {
    cloudEvents.overwriteAsked.emit();
    return;
  }
  try {
    if (!(await write(uid))) return;
    notify(tN("Saved to cloud!"), "success");
    console.log("Cloud save successful at", new Date(deviceNow()).toLocaleTimeString());
    notePresence(uid, "manual");
    noteLanded();
  } catch (error) {
    console.error("Cloud save failed:", error);
    // The page starts anew and says why.
    if (gate.newerCopy) return;
    notify(
      isRefused(error)
        ? tN("Cloud save failed: permission denied. Check the cloud database's access rules.")
        : tN("Cloud save failed: ") + messageOf(error),
      "error",
    );
  }
}
