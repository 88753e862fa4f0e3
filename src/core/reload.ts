import { platform } from "../platform/platform";
import { deviceNow, MINUTE_MS, msSince } from "./clock";
import { storedText, storeText } from "./storage";
import { after } from "./timers";

const DELAY_MS = 300;
const PAUSE_MS = 10 * MINUTE_MS;

/** Starts the page anew, once it has said why. */
export const reloadSoon = (): void => void after(DELAY_MS, () => platform.reload());

/** Starts the page anew, unless it has just done that for the same reason. The key is where this launch keeps when. */
export function reloadOnce(key: string, why: string): void {
  const last = Number(storedText(key, platform.launchStorage));
  if (last && msSince(last) < PAUSE_MS) return;
  storeText(key, String(deviceNow()), platform.launchStorage);
  console.log(why);
  reloadSoon();
}
