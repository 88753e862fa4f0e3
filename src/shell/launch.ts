import { saveQuietly } from "../cloud/save";
import { cloudEvents, session } from "../cloud/session";
import { loadCloudAtStart, ownership } from "../cloud/settle";
import { initCloud, initGoogleSignIn } from "../cloud/start";
import { fallBackToDeviceClock } from "../core/clock";
import { loadGame, saveState } from "../core/save";
import { after, every, pause } from "../core/timers";
import { HANDOVER_MS, takeTurn } from "../core/turn";
import { _grantColdStartAway } from "../offline/cold-start";
import { _flushPendingOfflineModal } from "../offline/deliver";
import { noteSilentEnd, oweTime } from "../offline/owed";
import { beginPresence, countLeaves } from "../offline/presence";
import { platform } from "../platform/platform";
import { checkQuestRefresh } from "../quests/refresh";
import { goOn, mendSkillSession } from "./resume";

/* The order in which the game starts, with or without a page. */

const CLOCK_FALLBACK_MS = 8000;
const DRAWING_MS = 300;
const SILENT_SAVE_MS = 360_000;

/** What a page does while the game starts, in this order. */
export interface Opening {
  /** False when this build is too old; the start ends there. */
  mayPlay(): Promise<boolean>;
  /** Waits for the texts in the player's language. */
  texts(): Promise<void>;
  /** The game goes on behind the loading screen, and there is time to draw it. */
  draw(): void;
  show(): void;
  /** The game has begun, and its player may be asked things. */
  begin(): void;
}

/** Brings the game to life. */
export async function launch(page: Opening): Promise<void> {
  countLeaves();
  after(CLOCK_FALLBACK_MS, fallBackToDeviceClock);
  await initCloud();
  if (!(await page.mayPlay())) return;
  cloudEvents.loadingStep.emit("SIGNING IN...", 40);
  await initGoogleSignIn();

  cloudEvents.loadingStep.emit("LOADING SAVE...", 70);
  const wasHere = await loadRecord();
  await page.texts();
  await goOnFrom(wasHere);

  cloudEvents.loadingStep.emit("CALCULATING PROGRESS...", 95);
  const drawn = pause(DRAWING_MS);
  page.draw();
  await drawn;
  page.show();
  checkQuestRefresh();
  _flushPendingOfflineModal();
  page.begin();
  every(SILENT_SAVE_MS, saveQuietly);
}

/** A browser may open a page that nobody looks at, and the player may have turned to another one already. */
async function seen(): Promise<void> {
  while (!platform.visible()) {
    await new Promise<void>((resolve) => platform.onVisibility(resolve));
    await pause(HANDOVER_MS);
  }
}

/**
 * Reads the player's record: the one on this device, then, when signed in, the account's copy in the cloud. A cloud
 * that doesn't answer never keeps the player out. Tells whether the signed-in player has played this record before.
 */
async function loadRecord(): Promise<boolean> {
  await seen();
  takeTurn();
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
async function goOnFrom(wasHere: boolean): Promise<void> {
  mendSkillSession();
  if (wasHere && session.currentUser) {
    cloudEvents.loadingStep.emit("CALCULATING PROGRESS...", 85);
    await _grantColdStartAway("start", session.currentUser.uid);
  }
  goOn();
  saveState.startupDone = true;
  beginPresence();
}
