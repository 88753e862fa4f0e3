import { deviceNow, serverClock, serverNow } from "../core/clock";
import { _freshDefaults, type Game, game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";
import { forgetTimeAway } from "./away";
import { _markCloudLoaded, gate } from "./gate";
import { _startFreshLocalGame } from "./load";
import { forCloud, resetsOf, versionOf } from "./record";
import { saveToCloudSilent } from "./save";
import { session } from "./session";

/** What a new game has to know of the one before it. */
type Past = Pick<Game, "resets" | "lastGrantedEnd" | "leftAtServerEst">;

/** What was owed belonged to the old game, and the time from now on counts as play until the player leaves. */
function paidUntilNow(resets: number): Past {
  if (!serverClock.confirmed) return { resets };
  const now = Math.floor(serverNow());
  return { resets, lastGrantedEnd: now, leftAtServerEst: now };
}

/** Puts a new game in the place of the account's copy. Null when the player has changed their mind before it was sent. */
async function resetCopy(uid: string, wanted: () => boolean): Promise<{ stored: unknown; past: Past } | null> {
  let past: Past = {};
  // Nothing may be sent later than the player wants it, and of all writes only a transaction asks again at that moment.
  const { committed, value } = await platform.cloud.transact(`saves/${uid}`, (current) => {
    if (!wanted()) return undefined;
    gate.copyGoes = true;
    past = {
      ...paidUntilNow(Math.max(resetsOf(game), resetsOf(Object(Object(current).game))) + 1),
      leftAtServerEst: null,
    };
    const fresh: Game = { ..._freshDefaults(), ...past, ownerUid: uid, lastSave: deviceNow() };
    return { userId: uid, timestamp: SERVER_TIME, follows: versionOf(current), game: forCloud(fresh) };
  });
  return committed ? { stored: value, past } : null;
}

/**
 * Begins the game anew, in the cloud too. False when that isn't possible now, or not wanted any more by the time that the
 * cloud can be reached; nothing has changed then.
 */
export async function resetEverywhere(stillAsked: () => boolean = () => true): Promise<boolean> {
  const uid = session.isSignedIn ? session.currentUser?.uid : undefined;
  const wanted = (): boolean => stillAsked() && (!uid || session.currentUser?.uid === uid);
  try {
    const reset = uid ? await resetCopy(uid, wanted) : { stored: null, past: paidUntilNow(resetsOf(game)) };
    if (!reset) return false;
    if (!wanted()) {
      // The answer was lost and came late: the game here goes on, and its next save takes the place back.
      if (uid && game.ownerUid === uid) keepGame(uid, reset);
      return false;
    }
    _startFreshLocalGame();
    Object.assign(game, reset.past);
    forgetTimeAway();
    if (uid) _markCloudLoaded(reset.stored);
  } catch (error) {
    console.error("Reset: the cloud save could not be replaced:", error);
    notify(tN("Could not reach the server. Try again in a moment."), "error");
    return false;
  } finally {
    gate.copyGoes = false;
  }
  saveGame();
  render();
  notify(tN("Game reset"), "success");
  return true;
}

function keepGame(uid: string, { stored, past }: { stored: unknown; past: Past }): void {
  game.resets = past.resets ?? 0;
  saveGame();
  gate.copyGoes = false;
  if (session.currentUser?.uid !== uid) return;
  _markCloudLoaded(stored);
  void saveToCloudSilent();
}
