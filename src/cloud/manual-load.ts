import { forgetAttempts } from "../bosses/return";
import { stopActivity } from "../core/activity";
import { deviceNow } from "../core/clock";
import { events } from "../core/events";
import { game, replaceGame } from "../core/game";
import { saveGame, saveState } from "../core/save";
import { enterTab, render } from "../core/screen";
import { newSessionLoot } from "../core/session-loot";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import { beginEpoch } from "../offline/away";
import { forgetOwedActivity, grantedEnd, hereSince, noteHere } from "../offline/owed";
import { retryReturn } from "../offline/return";
import { platform } from "../platform/platform";
import { attemptRuns } from "../world/end-attempt";
import { attempt } from "../world/weekly-bosses";
import { _localSaveOwner, _markCloudLoaded, gate } from "./gate";
import { isSameGame, mendHands, mergeWorld, readCopy, removeLeftovers } from "./load";
import { _localQuestsOrBackup, _mergeQuestProgress } from "./merge-quests";
import { _netTimeout, messageOf } from "./net";
import { resetsOf } from "./record";
import { secondsToWait } from "./save";
import { cloudEvents, session } from "./session";
import { setAside } from "./set-aside";

const manualLoad = { lastManualCloudLoad: 0 };

/** The game goes on meanwhile, and the player gives up no more of it than that. */
const ANSWER_MS = 10_000;

/** The player taps "Load from Cloud": the copy is taken without a comparison. True when it was. */
export async function loadCloudSave(): Promise<boolean> {
  const wait = secondsToWait(manualLoad.lastManualCloudLoad);
  if (wait > 0) {
    notify(tN("Please wait {0}s before loading again", wait), "info");
    return false;
  }
  const asked = deviceNow();
  manualLoad.lastManualCloudLoad = asked;
  const uid = session.currentUser?.uid;
  if (!uid) {
    console.log("Cannot load cloud save: not signed in");
    notify(tN("Please sign in first"), "error");
    return false;
  }
  try {
    const stored = await _netTimeout(readCurrent(uid), ANSWER_MS, "cloud save fetch");
    // The device may have stood still, and the limit with it.
    if (deviceNow() - asked > ANSWER_MS) throw new Error("the answer came too late");
    if (session.currentUser?.uid !== uid || session.accountDeleting) return false;
    if (!stored) {
      console.log("No cloud save found");
      notify(tN("No cloud save found"), "info");
      return false;
    }
    // Another game has been begun since it was read.
    if (resetsOf(Object(Object(stored).game)) < resetsOf(game)) return false;
    take(stored, uid);
  } catch (error) {
    console.error("Cloud load error:", error);
    notify(tN("Error loading cloud save: ") + messageOf(error), "error");
    return false;
  }
  if (attemptRuns()) enterTab("skillboss");
  else {
    enterTab("skills");
    cloudEvents.recordReady.emit();
  }
  notify(tN("Cloud save loaded!"), "success");
  render();
  // The copy may be of a leave. What it owes is paid now, and not with whatever the player does until the next one.
  retryReturn();
  return true;
}

/** Reads the copy. One from before a save or a grant that came meanwhile would take those back. */
async function readCurrent(uid: string): Promise<unknown> {
  const before = [gate.copyVersion, grantedEnd()];
  const stored = await platform.cloud.read(`saves/${uid}`);
  return before[0] === gate.copyVersion && before[1] === grantedEnd() ? stored : readCurrent(uid);
}

/** What the copy lacks and only this device knows is added, unless the record here is another account's. */
function take(stored: unknown, uid: string): void {
  const { record, timestamp } = readCopy(stored);
  const owner = _localSaveOwner();
  const foreign = (owner !== null && owner !== uid) || !isSameGame(record);
  if (foreign) setAside(uid);
  const { sessionLoot, skillSession, resetSent, quests, fightTarget, ...rest } = structuredClone(game);
  // An attempt at the skill boss has a clock of its own and goes on.
  if (foreign || !attempt._swbActive) {
    forgetAttempts();
    stopActivity();
  }
  const here = hereSince(record.leftAtServerEst ?? 0);
  replaceGame(record);
  // What is owed by now belongs to what the copy did, and a return that is under way has asked for another game.
  forgetOwedActivity();
  beginEpoch();
  if (foreign) removeLeftovers();
  else {
    Object.assign(game, { sessionLoot, skillSession, resetSent });
    noteHere(here);
    const local = _localQuestsOrBackup(quests);
    if (local) _mergeQuestProgress(local);
    mergeWorld(rest);
  }
  if (game.fightTarget && game.fightTarget !== fightTarget) game.sessionLoot = newSessionLoot();
  mendHands();
  session.lastCloudSync = timestamp;
  saveState.hashWasMissing = false;
  events.recordReplaced.emit();
  saveGame();
  _markCloudLoaded(stored);
}
