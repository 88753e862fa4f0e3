import { loadMissingPictures } from "../art/icon";
import { deviceNow, MINUTE_MS, msSince } from "../core/clock";
import { events } from "../core/events";
import { reloadOnce } from "../core/reload";
import { after } from "../core/timers";
import { platform } from "../platform/platform";

/*
 * What a page fetches late is gone once a newer version has taken the place of its own on the server. Then the page starts
 * anew with that one.
 */

const RELOAD_KEY = "quillfen_newer_version";
/** What is missing shows by many signs at once. */
const COLLECT_MS = 1000;
const ASK_AGAIN_MS = MINUTE_MS;

/** Addresses of what didn't come. */
const missing = new Set<string>();
let askedAt = Number.NEGATIVE_INFINITY;

/** Not while the player reads or types something that would be gone. */
function startWhenFree(): void {
  if (document.querySelector(".cover, :is(input, textarea):focus")) after(COLLECT_MS, startWhenFree);
  else reloadOnce(RELOAD_KEY, "The server has a newer version, starting again");
}

async function lookForNewerVersion(): Promise<void> {
  if (!missing.size || msSince(askedAt) < ASK_AGAIN_MS) return;
  askedAt = deviceNow();
  const files = [...missing];
  if (await platform.fetchAnew(files)) startWhenFree();
  else for (const file of files) missing.delete(file);
  // The page may have to wait for its new start.
  loadMissingPictures(document);
}

function noteMissing(address: string): void {
  missing.add(address);
  after(COLLECT_MS, lookForNewerVersion);
}

export function followVersions(page: Document): void {
  addEventListener("vite:preloadError", ({ payload }) => noteMissing(/https?:\S+/.exec(payload.message)?.[0] ?? ""));
  // Errors of pictures don't bubble.
  page.addEventListener("error", ({ target }) => target instanceof HTMLImageElement && noteMissing(target.src), true);
  // A new version may take minutes to arrive on the server, and its page comes last.
  events.tabOpened.on(lookForNewerVersion);
}
