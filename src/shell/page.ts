/** Runs before anything else of the game: the log must see its first line, and the loading screen must have its picture. */

import { startLog } from "../core/log";
import { storedText, storeText } from "../core/storage";
import { pause } from "../core/timers";
import { platform } from "../platform/platform";
import { paintLoadingScreen } from "./loading-theme";

/** For how many milliseconds the last start waited that failed in this launch. */
const WAIT_KEY = "quillfen_start_wait";
const FIRST_WAIT_MS = 3000;
const LONGEST_WAIT_MS = 60_000;
const ANSWER_MS = 10_000;

const pageAnswers = (): Promise<boolean> =>
  fetch(location.href, { cache: "no-store", signal: AbortSignal.timeout(ANSWER_MS) }).then(
    ({ ok }) => ok,
    () => false,
  );

/** Some browsers never ask again for a script that didn't come, so the page starts anew, each time after a longer wait. */
async function startAnew(reason: unknown): Promise<void> {
  console.error("Could not load the game", reason);
  const wait = Math.min(2 * Number(storedText(WAIT_KEY, platform.launchStorage)) || FIRST_WAIT_MS, LONGEST_WAIT_MS);
  storeText(WAIT_KEY, String(wait), platform.launchStorage);
  // Without a connection the browser would show its own error in place of the page.
  do await pause(wait);
  while (!(await pageAnswers()));
  platform.reload();
}

startLog();
paintLoadingScreen();
import("../main").then(() => storeText(WAIT_KEY, null, platform.launchStorage), startAnew);
