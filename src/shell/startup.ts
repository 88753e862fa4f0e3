import { isPlayedElsewhere } from "../cloud/newer-copy";
import { session } from "../cloud/session";
import { showOfflineIndicator } from "../cloud/sign-in.screen";
import { initCloud, initGoogleSignIn } from "../cloud/start";
import { autoEatWithDelay, eatsNow } from "../combat/food";
import { fallBackToDeviceClock } from "../core/clock";
import { saveState } from "../core/save";
import { render } from "../core/screen";
import { textIn } from "../core/text";
import { after, cancel } from "../core/timers";
import { loadLanguage, storedLang } from "../i18n/languages";
import { _flushPendingOfflineModal } from "../offline/deliver";
import { notificationsAfterStart } from "../offline/notifications";
import { hideOverlay } from "../offline/overlay";
import { platform } from "../platform/platform";
import { checkQuestRefresh } from "../quests/refresh";
import { beginSound } from "../sound/connect.screen";
import { openFirstDialogs } from "./first-run";
import { countLeaves, listenForLeaves } from "./leaving";
import {
  askToStart,
  fadeLoadingScreen,
  hideLoadingScreen,
  loadingScreenShown,
  removeLoadingScreen,
  setLoadingStep,
} from "./loading-screen";
import { startMainTimers } from "./main-timers";
import { forwardWheel, listenForResizes } from "./page-events";
import { shimmerWhereItBegins } from "./shimmer";
import { warmUpTabs } from "./tabs";
import { loadRecord, takeUpGame } from "./take-up";
import { checkStoreVersion } from "./version-gate";
import { _maybeShowWhatsNew } from "./whats-new";

const WATCHDOG_MS = 60_000;
const CLOCK_FALLBACK_MS = 8000;

/** On a slow connection the player would rather wait for her language than read another; without one she plays all the same. */
const LANGUAGE_WAIT_MS = 10_000;

const pause = (ms: number): Promise<void> => new Promise((done) => void after(ms, done));
const inTime = (texts: Promise<void>): Promise<void> => Promise.race([texts, pause(LANGUAGE_WAIT_MS)]);

/** Brings the page to life. Whatever fails, the player is never left behind the loading screen. */
export async function startGame(): Promise<void> {
  const lang = storedLang();
  // It comes while the start waits for the account.
  const texts = loadLanguage(lang);
  if (isPlayedElsewhere()) {
    await inTime(texts);
    const text = "You are playing in another window or on another device.";
    await askToStart(textIn(lang, text), textIn(lang, "Play here instead"));
  }
  listenForResizes();
  countLeaves();
  after(CLOCK_FALLBACK_MS, fallBackToDeviceClock);
  try {
    await init();
  } catch (error) {
    console.error("[init] failed - clearing the loading screen so the player is not stuck:", error);
    hideOverlay();
    hideLoadingScreen();
    _flushPendingOfflineModal();
  }
  notificationsAfterStart();
}

async function init(): Promise<void> {
  const watchdog = after(WATCHDOG_MS, () => {
    if (!loadingScreenShown()) return;
    console.warn("[init] watchdog fired - loading screen forced away");
    removeLoadingScreen();
    hideOverlay();
    _flushPendingOfflineModal();
  });
  forwardWheel();
  document.addEventListener("animationstart", shimmerWhereItBegins);

  setLoadingStep("CONNECTING...", 20);
  await initCloud();
  if (await checkStoreVersion()) return;
  setLoadingStep("SIGNING IN...", 40);
  await initGoogleSignIn();

  setLoadingStep("LOADING SAVE...", 70);
  const wasHere = await loadRecord();
  await inTime(loadLanguage());
  await takeUpGame(wasHere);

  setLoadingStep("CALCULATING PROGRESS...", 95);
  const shown = pause(300);
  warmUpTabs();
  await shown;
  cancel(watchdog);
  fadeLoadingScreen();
  render();
  checkQuestRefresh();
  saveState.startupDone = true;
  if (session.isSignedIn && !platform.network.online()) showOfflineIndicator();
  _flushPendingOfflineModal();
  openFirstDialogs();
  if (eatsNow()) after(100, autoEatWithDelay);
  startMainTimers();
  listenForLeaves();
  beginSound();
  _maybeShowWhatsNew();
}
