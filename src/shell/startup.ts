import { forgetPlayedElsewhere } from "../cloud/newer-copy";
import { session } from "../cloud/session";
import { showOfflineIndicator } from "../cloud/sign-in.screen";
import { autoEatWithDelay, eatsNow } from "../combat/food";
import { render } from "../core/screen";
import { textIn } from "../core/text";
import { after, cancel, every, pause } from "../core/timers";
import { loadLanguage, storedLang } from "../i18n/languages";
import { _flushPendingOfflineModal } from "../offline/deliver";
import { notificationsAfterStart } from "../offline/notifications";
import { hideOverlay } from "../offline/overlay";
import { holdScreenOn } from "../offline/wake-lock";
import { platform } from "../platform/platform";
import { beginSound } from "../sound/connect.screen";
import { followBattery } from "./battery-prompt";
import { openFirstDialogs } from "./first-run";
import { launch } from "./launch";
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
import { checkStoreVersion } from "./version-gate";
import { _maybeShowWhatsNew } from "./whats-new";

const WATCHDOG_MS = 60_000;

/** On a slow connection the player would rather wait for her language than read another; without one she plays all the same. */
const LANGUAGE_WAIT_MS = 10_000;

const inTime = (texts: Promise<void>): Promise<void> => Promise.race([texts, pause(LANGUAGE_WAIT_MS)]);

/** Brings the page to life. Whatever fails, the player is never left behind the loading screen. */
export async function startGame(): Promise<void> {
  const lang = storedLang();
  // It comes while the start waits for the account.
  const texts = loadLanguage(lang);
  if (forgetPlayedElsewhere()) {
    await inTime(texts);
    const text = "You are playing in another window or on another device.";
    await askToStart(textIn(lang, text), textIn(lang, "Play here instead"));
  }
  listenForResizes();
  forwardWheel();
  document.addEventListener("animationstart", shimmerWhereItBegins);
  const watchdog = every(WATCHDOG_MS, () => {
    // While nobody looks, the start waits.
    if (!loadingScreenShown() || !platform.visible()) return;
    console.warn("[init] watchdog fired - loading screen forced away");
    removeLoadingScreen();
    hideOverlay();
    _flushPendingOfflineModal();
  });
  setLoadingStep("CONNECTING...", 20);
  try {
    await launch({
      mayPlay: async () => !(await checkStoreVersion()),
      texts: () => inTime(loadLanguage()),
      draw: warmUpTabs,
      show() {
        cancel(watchdog);
        fadeLoadingScreen();
        render();
      },
      begin,
    });
  } catch (error) {
    console.error("[init] failed - clearing the loading screen so the player is not stuck:", error);
    hideOverlay();
    hideLoadingScreen();
    _flushPendingOfflineModal();
  }
  notificationsAfterStart();
}

/** A player who has just come sees the game before the first dialogs cover it. */
const FIRST_LOOK_MS = 800;

function begin(): void {
  if (session.isSignedIn && !platform.network.online()) showOfflineIndicator();
  openFirstDialogs(FIRST_LOOK_MS);
  if (eatsNow()) after(100, autoEatWithDelay);
  startMainTimers();
  holdScreenOn();
  followBattery();
  beginSound();
  _maybeShowWhatsNew();
}
