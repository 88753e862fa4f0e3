import { deviceNow, MINUTE_MS, msSince } from "../core/clock";
import { events } from "../core/events";
import { reloadOnce } from "../core/reload";
import { platform } from "../platform/platform";

/*
 * What a page fetches late is gone once a newer version has taken the place of its own on the server. Then the page starts
 * anew with that one.
 */

const RELOAD_KEY = "quillfen_newer_version";
const ASK_AGAIN_MS = MINUTE_MS;

/** Whether something didn't come. */
let isMissing = false;
let askedAt = Number.NEGATIVE_INFINITY;

async function lookForNewerVersion(): Promise<void> {
  if (!isMissing || msSince(askedAt) < ASK_AGAIN_MS) return;
  askedAt = deviceNow();
  if (await platform.isReplaced()) reloadOnce(RELOAD_KEY, "The server has a newer version, starting again");
}

function noteMissing(): void {
  isMissing = true;
  void lookForNewerVersion();
}

export function followVersions(page: Document): void {
  addEventListener("vite:preloadError", noteMissing);
  // Errors of pictures don't bubble.
  page.addEventListener("error", ({ target }) => target instanceof HTMLImageElement && noteMissing(), true);
  // A new version may take minutes to arrive on the server, and its page comes last.
  events.tabOpened.on(lookForNewerVersion);
}
