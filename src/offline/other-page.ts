import { forgetAttempts } from "../bosses/return";
import { followSent, gateIsOpen } from "../cloud/gate";
import { cloudEvents, session } from "../cloud/session";
import { settleLater } from "../cloud/settle";
import { stopActivity } from "../core/activity";
import { loadGame } from "../core/save";
import { render } from "../core/screen";
import { takeTurn } from "../core/turn";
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
  loadGame();
  noteSilentEnd();
  if (gateIsOpen()) followSent();
  else if (session.isSignedIn) settleLater();
  cloudEvents.recordReady.emit();
  render();
}
