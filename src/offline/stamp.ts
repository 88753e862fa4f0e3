import type { _netTimeout } from "../cloud/net";
import { session } from "../cloud/session";
import { _anchorServerClock, deviceNow } from "../core/clock";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";

/** Lets the server write down the time of a return, and sets the clock by it. `race` ends calls that hang. */
export async function stampReturn(uid: string, race: typeof _netTimeout, limitMs: number): Promise<number> {
  const path = `players/${uid}/foregroundTime`;
  const asked = deviceNow();
  await race(platform.cloud.set(path, SERVER_TIME), limitMs, "foregroundTime set");
  const back = await race(platform.cloud.read(path), limitMs, "foregroundTime read");
  if (session.currentUser?.uid !== uid) throw new Error("another account plays by now");
  if (typeof back !== "number") throw new Error("the server has not stamped the return");
  // The device may have slept meanwhile, and the limits with it: this is no time of a return any more.
  if (deviceNow() - asked > 2 * limitMs) throw new Error("the answer came too late");
  _anchorServerClock(back);
  return back;
}
