import { session } from "../cloud/session";
import { showOfflineIndicator } from "../cloud/sign-in.screen";
import { initCloud, initGoogleSignIn } from "../cloud/start";
import { autoEatWithDelay, eatsNow } from "../combat/food";
import { fallBackToDeviceClock } from "../core/clock";
import { saveState } from "../core/save";
import { render } from "../core/screen";
import { after, cancel } from "../core/timers";
import { platform } from "../platform/platform";
import { openFirstDialogs } from "./first-run";
import { loadRecord } from "./load-record";
import {
  fadeLoadingScreen,
  hideLoadingScreen,
  loadingScreenShown,
  removeLoadingScreen,
  setLoadingStep,
} from "./loading-screen";
import { startMainTimers } from "./main-timers";
import { forwardWheel, listenForResizes } from "./page-events";
import { goOn } from "./resume";
import { warmUpTabs } from "./tabs";
import { checkStoreVersion } from "./version-gate";

const WATCHDOG_MS = 60_000;
const CLOCK_FALLBACK_MS = 8000;

const pause = (ms: number): Promise<void> => new Promise((done) => void after(ms, done));

/** Brings the page to life. Whatever fails, the player is never left behind the loading screen. */
export async function startGame(): Promise<void> {
  listenForResizes();
  after(CLOCK_FALLBACK_MS, fallBackToDeviceClock);
  try {
    await init();
  } catch (error) {
    console.error("[init] failed - clearing the loading screen so the player is not stuck:", error);
    hideLoadingScreen();
  }
}

async function init(): Promise<void> {
  const watchdog = after(WATCHDOG_MS, () => {
    if (!loadingScreenShown()) return;
    console.warn("[init] watchdog fired - loading screen forced away");
    removeLoadingScreen();
  });
  forwardWheel();

  setLoadingStep("CONNECTING...", 20);
  await initCloud();
  if (await checkStoreVersion()) return;
  setLoadingStep("SIGNING IN...", 40);
  await initGoogleSignIn();

  setLoadingStep("LOADING SAVE...", 70);
  await loadRecord();
  goOn();

  setLoadingStep("CALCULATING PROGRESS...", 95);
  const shown = pause(300);
  warmUpTabs();
  await shown;
  cancel(watchdog);
  fadeLoadingScreen();
  render();
  saveState.startupDone = true;
  if (session.isSignedIn && !platform.network.online()) showOfflineIndicator();
  openFirstDialogs();
  if (eatsNow()) after(100, autoEatWithDelay);
  startMainTimers();
}
