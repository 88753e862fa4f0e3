import { forgetAttempts } from "../bosses/return";
import { _localIsFresh, gate, gateIsOpen, openGate } from "../cloud/gate";
import { resetsOf } from "../cloud/record";
import { closeWriteGate } from "../cloud/retry";
import { cloudEvents, session } from "../cloud/session";
import { ownership, reloadForAccount, settleLater } from "../cloud/settle";
import { stopActivity } from "../core/activity";
import { game } from "../core/game";
import { loadGame, saveGame } from "../core/save";
import { render } from "../core/screen";
import { takeTurn } from "../core/turn";
import { _flushPendingOfflineModal } from "./deliver";
import { beat } from "./heartbeat";
import { forgetTimeAway, noteSilentEnd } from "./owed";

/** The player has played on in another page since, and is back in this one: it goes on with what the device holds now. */
export function takeUpGame(): void {
  // How long this page has rested says nothing of that game.
  beat();
  takeTurn();
  forgetAttempts();
  stopActivity();
  forgetTimeAway();
  const resets = resetsOf(game);
  loadGame();
  noteSilentEnd();
  const uid = session.currentUser?.uid;
  // The other page may have begun a new game before it had seen what the account has.
  const isUnseen = gate._loadedCloudXP >= 1 && _localIsFresh() && resetsOf(game) === resets;
  const isOther = uid !== undefined && (isUnseen || ownership(uid) === "foreign");
  if (uid && gateIsOpen() && !isOther) {
    // Of a reset that was given up too late, only the page knows in which it was asked for.
    game.resets = Math.max(resets, resetsOf(game));
    openGate();
  } else if (uid) {
    closeWriteGate();
    if (isOther) {
      // The other page was left before it had changed the game with the account.
      reloadForAccount();
      return;
    }
    settleLater();
  }
  saveGame();
  cloudEvents.recordReady.emit();
  render();
  _flushPendingOfflineModal();
}
