import { platform } from "../platform/platform";
import { deviceNow, MINUTE_MS, msSince } from "./clock";
import { storedText, storeText } from "./storage";
import { after } from "./timers";

const DELAY_MS = 300;
const PAUSE_MS = 10 * MINUTE_MS;

/** Starts the page anew, once it has said why. */
export const reloadSoon = (): void => void after(DELAY_MS, () => platform.reload());

/** Whether the page has just started anew for this reason. */
export const hasJustReloaded = (key: string): boolean =>
  msSince(Number(storedText(key, platform.launchStorage))) < PAUSE_MS;

/** Starts the page anew, unless it has just done that for the same reason. The key is where this launch keeps when. */
export function reloadOnce(key: string, why: string): void {
  if (hasJustReloaded(key)) return;
  storeText(key, String(deviceNow()), platform.launchStorage);
  console.log(why);
  reloadSoon();
}
