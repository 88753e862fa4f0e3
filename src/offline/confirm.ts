import { _netTimeout } from "../cloud/net";
import { saveToCloudSilent } from "../cloud/save";
import { session } from "../cloud/session";
import { platform } from "../platform/platform";
import { watchLeaves } from "./away";
import { anchorPath, forgetOwedTime, owed, oweTime, stampAnchor } from "./owed";

const CONFIRM_MS = 15_000;

/**
 * Removes the leave anchor if it is still the one that was paid. While the player is here it then moves along, so that a
 * game which ends without a leave is paid from its last known moment on. Nothing happens after another leave.
 */
export async function _clearBgAnchorIfMatches(uid: string, expected: number, left = watchLeaves()): Promise<void> {
  try {
    const { committed } = await platform.cloud.transact(anchorPath(uid), (stored) =>
      left() || (stored !== null && stored !== expected) ? undefined : null,
    );
    if (!committed || left() || !platform.visible() || owed._offlineAnchorPending) return;
    if (session.currentUser?.uid === uid) await stampAnchor(uid);
  } catch (error) {
    console.warn("anchor clear failed (retries next return):", error);
  }
}

/** Saves a granted record to the cloud and takes the anchor away once that is certain. Otherwise the anchor stays. */
export async function _persistThenClearAnchor(uid: string, expected: number, tag: string): Promise<void> {
  const left = watchLeaves();
  let confirmed = false;
  try {
    confirmed = await _netTimeout(saveToCloudSilent(), CONFIRM_MS, "cloud save");
  } catch (error) {
    console.warn(`[${tag}] cloud save threw:`, error);
  }
  // The next return or the next account decides on what is owed by then.
  if (left() || session.currentUser?.uid !== uid) return;
  if (!confirmed) {
    console.warn(`[${tag}] cloud write not confirmed - anchor kept for retry`);
    oweTime();
    return;
  }
  forgetOwedTime();
  await _clearBgAnchorIfMatches(uid, expected, left);
}
