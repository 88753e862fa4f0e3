import { hideBrokenPictures, loadMissingPictures } from "../art/icon";
import { cloudEvents } from "../cloud/session";
import { _renderSignInBanner } from "../cloud/sign-in.screen";
import { guardTaps } from "../core/aim";
import { events } from "../core/events";
import { listenForHolds } from "../core/hold";
import { drawing } from "../core/screen";
import { listenForTaps } from "../core/taps";
import { shownLang } from "../core/text";
import { afterPaint } from "../core/timers";
import { listenForToastTaps } from "../core/toasts";
import { loadLanguage } from "../i18n/languages";
import { awayEvents } from "../offline/events";
import { platform } from "../platform/platform";
import { showGains } from "../skilling/skills.screen";
import { showProgress, updateStatusBanner } from "./banner";
import { applyColorblindMode } from "./color-mode";
import { openFirstDialogs } from "./first-run";
import { updateHeader } from "./header";
import { setLoadingStep } from "./loading-screen";
import { _lootHide, showLoot } from "./loot-popup";
import { renderNav } from "./navigation";
import { followVersions } from "./newer-version";
import { drawTab, scrollMainToTop, settleTab } from "./tabs";

/** Texts that have yet to come tell when they are here. */
function readLanguage(): void {
  void loadLanguage();
  // Hyphens, the shapes of Chinese signs and voices that read the page aloud go by it.
  document.documentElement.lang = shownLang();
  _renderSignInBanner();
}

/** A sign-in is told before the first dialogs come. */
const AFTER_SIGN_IN_MS = 1000;

export function connect(): void {
  Object.assign(drawing, {
    header: updateHeader,
    banner: updateStatusBanner,
    navigation: renderNav,
    tab: drawTab,
    scrollToTop: scrollMainToTop,
    progress: showProgress,
    gains: showGains,
  } satisfies typeof drawing);

  events.recordReplaced.on(readLanguage);
  events.languageChanged.on(readLanguage);
  events.recordReplaced.on(applyColorblindMode);
  for (const due of [events.tabOpened, events.clockReady, cloudEvents.recordReady, awayEvents.returned])
    due.on(settleTab);
  events.gained.on((gains) => afterPaint(() => showLoot(gains)));
  events.fightBegan.on(_lootHide);
  cloudEvents.loadingStep.on(setLoadingStep);
  cloudEvents.playerEntered.on(() => openFirstDialogs(AFTER_SIGN_IN_MS));

  // The player's fingers: notices see every tap, all that follows only those that were aimed at it.
  listenForToastTaps(document);
  guardTaps(document);
  listenForTaps(document);
  listenForHolds(document);

  followVersions(document);
  hideBrokenPictures(document);
  platform.network.onChange((online) => {
    if (!online) return;
    loadMissingPictures(document);
    readLanguage();
  });
}
