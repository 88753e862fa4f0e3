import type { _netTimeout } from "../cloud/net";
import { session } from "../cloud/session";
import { _anchorServerClock } from "../core/clock";
import { SERVER_TIME } from "../platform/cloud";
import { platform } from "../platform/platform";

/** Lets the server write down the time of a return, and sets the clock by it. `race` ends calls that hang. */
export async function stampReturn(uid: string, race: typeof _netTimeout, limitMs: number): Promise<number> {
  const path = `players/${uid}/foregroundTime`;
  await race(platform.cloud.set(path, SERVER_TIME), limitMs, "foregroundTime set");
  const back = await race(platform.cloud.read(path), limitMs, "foregroundTime read");
  if (session.currentUser?.uid !== uid) throw new Error("another account plays by now");
  if (typeof back !== "number") throw new Error("the server has not stamped the return");
  _anchorServerClock(back);
  return back;
}
