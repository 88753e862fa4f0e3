import { oweTime } from "../cloud/away";
import { cloudEvents, session } from "../cloud/session";
import { loadCloudAtStart, ownership } from "../cloud/settle";
import { loadGame } from "../core/save";
import { _grantColdStartAway } from "../offline/cold-start";
import { noteSilentEnd } from "../offline/span";
import { goOn, mendSkillSession } from "./resume";

/**
 * Reads the player's record: the one on this device, then, when signed in, the account's copy in the cloud. A cloud
 * that doesn't answer never keeps the player out. Tells whether the signed-in player has played this record before.
 */
export async function loadRecord(): Promise<boolean> {
  const wasHere = loadGame();
  // Whoever signs in later is paid from there.
  noteSilentEnd();
  const uid = session.currentUser?.uid;
  if (!uid) return false;
  const origin = await loadCloudAtStart();
  // Nobody knows yet what this account is owed.
  if (origin === "unread") oweTime();
  // Another page may have signed somebody else in by now.
  const isOwn = ownership(session.currentUser?.uid ?? uid) !== "foreign";
  return isOwn && (origin === "cloud" || (wasHere && origin !== "new"));
}

/** Goes on where the player left the record that was read, and grants them the time since then. */
export async function takeUpGame(wasHere: boolean): Promise<void> {
  mendSkillSession();
  if (wasHere && session.currentUser) {
    cloudEvents.loadingStep.emit("CALCULATING PROGRESS...", 85);
    await _grantColdStartAway("start", session.currentUser.uid);
  }
  goOn();
}
