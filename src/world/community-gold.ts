import { countIn } from "../core/counts";
import { game } from "../core/game";
import { saveState } from "../core/save";
import { render } from "../core/screen";
import { canPay } from "../core/shop-guard";
import { tMisc } from "../core/text";
import { after, cancel } from "../core/timers";
import { notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { CC_GOLD_DAILY_CAP, ccDay, ccIsFull, communityCenter } from "./community";
import { ccBankPoints, ccReachable } from "./community-cloud";

/* Gold for the community: one point each time, a few times a day. The cloud counts the times. */

export const CC_GOLD_PER_POINT = 100_000_000;
/** How long the player waits for an answer. Without a connection there is none, and no failure either. */
const ANSWER_MS = 10_000;

/** The gift under way; never saved. */
export const ccGift = {
  /** The player waits for the answer. */
  _ccGoldInflight: false,
  /** Goes on after the player was told that the cloud can't be reached, and may still land. */
  unsettled: null as Promise<void> | null,
};

/** Whether the player can give gold now; tells why not. */
export function ccMayGiveGold(): boolean {
  if (!ccReachable()) notify(tMisc("Sign in to contribute"), "error");
  else if (!canPay(CC_GOLD_PER_POINT)) return false;
  else if (ccIsFull()) notify(tMisc("The Center is full"), "info");
  else return !ccGift._ccGoldInflight;
  return false;
}

/** Takes the gold once the cloud has counted the gift, and not before: an answer may never come. */
async function give(uid: string): Promise<void> {
  const day = ccDay();
  const { committed, value } = await platform.cloud.transact(`communitycenter_gold/${uid}/${day}`, (current) =>
    countIn(current) >= CC_GOLD_DAILY_CAP ? undefined : countIn(current) + 1,
  );
  if (saveState.signedInUid !== uid) return;
  if (!committed) {
    notify(tMisc("Gold contributions are done for today"), "info");
    return;
  }
  game.gold = Math.max(0, game.gold - CC_GOLD_PER_POINT);
  Object.assign(communityCenter(), { goldDay: day, goldUsed: countIn(value) });
  ccBankPoints(1);
  notify(tMisc("Thanks for supporting the realm!"), "success");
}

const tellUnreachable = (): void => notify(tMisc("Could not reach the Center. Try again."), "error");

function settle(): void {
  Object.assign(ccGift, { _ccGoldInflight: false, unsettled: null });
  render();
}

/** Gives gold for one point. A gift that is still on its way is waited for again, so that no second one follows it. */
export async function _ccContributeGoldConfirmed(): Promise<void> {
  const uid = saveState.signedInUid;
  if (!ccMayGiveGold() || !uid) return;
  ccGift._ccGoldInflight = true;
  const limit = after(ANSWER_MS, () => {
    ccGift._ccGoldInflight = false;
    tellUnreachable();
    render();
  });
  ccGift.unsettled ??= give(uid).catch(tellUnreachable).finally(settle);
  await ccGift.unsettled;
  cancel(limit);
}
