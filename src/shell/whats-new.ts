import { _signInGateActive } from "../cloud/session";
import { VERSION } from "../content/version";
import { layerOpen, modalOpen } from "../core/dialogs";
import { game, hasGame } from "../core/game";
import { PENDING_REPORT_KEY } from "../core/save";
import { storedText } from "../core/storage";
import { _safeTimeout } from "../core/timers";
import { platform } from "../platform/platform";
import { fetchReleases, showWhatsNew } from "../tools/changelog.screen";
import { _termsOwed } from "./first-run";

/** The last version that the player was told about. */
const SEEN_KEY = "quillfen_seen_version";

const FIRST_CHECK_MS = 2500;
const CHECK_MS = 2000;
const CHECKS = 91;

const LAYERS = [
  "signin-banner",
  "language-modal",
  "terms-modal",
  "welcome-modal",
  "battery-modal",
  "update-banner",
  "container-preview-modal",
  "offline-modal-host",
];

/** Whether something else is on screen, or about to be, that the news would cover or lie under. */
const busy = (): boolean =>
  Boolean(storedText(PENDING_REPORT_KEY)) ||
  _signInGateActive() ||
  _termsOwed() ||
  modalOpen() ||
  LAYERS.some(layerOpen);

const hasPlayed = (): boolean => hasGame() && Object.values(game.skills).some((xp) => xp > 0);

/** After an update, tells once what is new, at a quiet moment. Who begins to play has nothing to catch up on. */
export function _maybeShowWhatsNew(): void {
  try {
    const seen = platform.storage.get(SEEN_KEY);
    if (seen === VERSION) return;
    if (seen === null && !hasPlayed()) platform.storage.set(SEEN_KEY, VERSION);
    else waitForQuiet();
  } catch (error) {
    console.warn("[what's new]", error);
  }
}

function waitForQuiet(): void {
  let checksLeft = CHECKS;
  const goOn = (): void => {
    if (checksLeft > 0) _safeTimeout(check, CHECK_MS);
  };
  const check = (): void => {
    checksLeft--;
    if (busy()) goOn();
    else void tell(goOn);
  };
  _safeTimeout(check, FIRST_CHECK_MS);
}

async function tell(tryLater: () => void): Promise<void> {
  const [newest] = (await fetchReleases()) ?? [];
  // Something may have opened meanwhile.
  if (!newest || busy()) {
    tryLater();
    return;
  }
  try {
    platform.storage.set(SEEN_KEY, VERSION);
    showWhatsNew(newest);
  } catch (error) {
    console.warn("[what's new]", error);
  }
}
