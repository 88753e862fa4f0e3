import { _anchorServerClock, deviceNow, serverNow } from "../core/clock";
import { isMap } from "../core/counts";
import { _freshDefaults, type Game, game } from "../core/game";
import { saveGame } from "../core/save";
import { switchTab } from "../core/screen";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import { hasTurn } from "../core/turn";
import { forgetTimeAway } from "../offline/owed";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";
import { _cloudCompare } from "./compare";
import { _markCloudLoaded, gate, knowsVersion } from "./gate";
import { _startFreshLocalGame } from "./load";
import { leaveToNewerCopy } from "./newer-copy";
import { type CloudGame, forCloud, resetsOf, versionOf } from "./record";
import { saveToCloudSilent } from "./save";
import { session } from "./session";
import { setAside } from "./set-aside";

/** Whether somebody has played on elsewhere, and the next start would take that copy in place of the game here. */
function isNews(stored: unknown): boolean {
  const { game: copy, timestamp } = Object(stored);
  const version = versionOf(stored);
  const isKnown = version === game.resetSent || knowsVersion(version);
  return isMap(copy) && !isKnown && _cloudCompare(copy, timestamp).useCloud;
}

/**
 * Puts a new game in the place of the account's copy. Null when the player has changed their mind before it was sent, or
 * when the copy is of play that they haven't seen here: the page starts anew with it.
 */
async function resetCopy(uid: string, wanted: () => boolean): Promise<unknown> {
  const version = Math.max(deviceNow(), gate.copyVersion + 1);
  const isThere = (stored: unknown): boolean => versionOf(stored) === version;
  // Nothing may be sent later than the player wants it, and of all writes only a transaction asks again at that moment.
  const { value } = await platform.cloud.transact(`saves/${uid}`, (current) => {
    // It may have landed although the line broke before the answer.
    if (isThere(current) || !wanted() || isNews(current)) return undefined;
    gate.copyGoes = true;
    game.resetSent = version;
    saveGame();
    const resets = Math.max(resetsOf(game), resetsOf(Object(Object(current).game))) + 1;
    const fresh: Game = { ..._freshDefaults(), resets, ownerUid: uid, lastSave: version };
    const copy = { ...forCloud(fresh), lastGrantedEnd: SERVER_TIME };
    return { userId: uid, timestamp: SERVER_TIME, follows: versionOf(current), game: copy };
  });
  if (isThere(value)) return value;
  if (wanted() && isNews(value)) {
    Object.assign(gate, { _cloudLoaded: null, newerCopy: true });
    await leaveToNewerCopy(uid, "return");
  }
  return null;
}

/**
 * Begins the game anew, in the cloud too. False when that isn't possible now, or not wanted any more by the time that the
 * cloud can be reached; nothing has changed then.
 */
export async function resetEverywhere(stillAsked: () => boolean = () => true): Promise<boolean> {
  const uid = session.currentUser?.uid;
  const wanted = (): boolean => stillAsked() && hasTurn() && (!uid || session.currentUser?.uid === uid);
  try {
    const stored = uid ? await resetCopy(uid, wanted) : null;
    if (uid && !stored) return false;
    if (!wanted()) {
      // The answer was lost and came late: the game here goes on, and its next save takes the place back.
      if (uid && game.ownerUid === uid) keepGame(uid, stored);
      return false;
    }
    // The clock may have slept: it can't be earlier than what the server has just written.
    const { timestamp } = Object(stored);
    if (timestamp > serverNow()) _anchorServerClock(timestamp);
    if (uid) setAside(uid);
    const { resets, ownerUid, lastGrantedEnd }: CloudGame = uid ? Object(stored).game : game;
    _startFreshLocalGame();
    // Another device may have begun with the new game before this one heard of it.
    Object.assign(game, { resets, ownerUid }, uid && { lastGrantedEnd });
    forgetTimeAway();
    if (uid) _markCloudLoaded(stored);
  } catch (error) {
    console.error("Reset: the cloud save could not be replaced:", error);
    notify(tN("Could not reach the server. Try again in a moment."), "error");
    return false;
  } finally {
    gate.copyGoes = false;
  }
  saveGame();
  switchTab("skills");
  notify(tN("Game reset"), "success");
  return true;
}

function keepGame(uid: string, stored: unknown): void {
  game.resets = resetsOf(Object(stored).game);
  saveGame();
  gate.copyGoes = false;
  if (session.currentUser?.uid !== uid) return;
  _markCloudLoaded(stored);
  void saveToCloudSilent();
}
