import { WORLD_BOSS } from "../content/weekly-bosses";
import { events, type HuntResult } from "../core/events";
import { saveGame, saveState } from "../core/save";
import { render } from "../core/screen";
import { tMon } from "../core/text";
import { skillBossFor } from "../world/weekly-bosses";
import { swbChestFor, wbChestFor } from "./chest-rolls";
import type { Hunt } from "./hunt";
import { gainChests } from "./record";
import { readFinalTotal } from "./shared-week";
import { skillHunt } from "./skill-boss";
import { wbState, worldHunt } from "./world-boss";

/*
 * When a week is over, everybody who has hurt the boss gets a chest for each milestone that all players reached together,
 * in the size of the player's own best attempt.
 */

interface Reward extends Pick<HuntResult, "color" | "boss" | "chest"> {
  /** The list of the week's spoils in which the chests stand. */
  kind: "got" | "reward";
}

/** Without a best attempt that belongs to the week for sure, the player gets the largest size. */
function worldReward(): Reward {
  const { pendingStrict, pendingBest, pendingBestWeek, pendingWeek } = wbState();
  const known = pendingStrict > 0 && pendingBestWeek === pendingWeek && pendingBest > 0;
  const { name, color } = WORLD_BOSS;
  const chest = wbChestFor(known ? pendingBest : Number.POSITIVE_INFINITY).name;
  return { color, boss: tMon(name), chest, kind: "got" };
}

function skillReward(): Reward {
  const { pendingWeek, pendingBest } = skillHunt.record();
  const boss = skillBossFor(pendingWeek);
  return { color: boss.color, boss: tMon(boss.name), chest: swbChestFor(boss, pendingBest).name, kind: "reward" };
}

/** What the cloud knows; `cloud/connect.ts` fills it in. */
export const claims = {
  /** Fails while a copy may take the record's place: it would take the chests away, and the claim would stay. */
  confirmCopy: async (_uid: string): Promise<void> => {},
};

/** Claims that have ended and that the player has not been told of. */
let results: HuntResult[] = [];

/** Tells of both bosses in one window, as soon as neither claim is under way. */
function _bossClaimShow(): void {
  if (worldHunt.now.claiming || skillHunt.now.claiming || !results.length) return;
  const ended = results;
  results = [];
  events.huntsClaimed.emit(ended);
}

/** The pending week is settled, with or without a reward. */
function closeWeek(hunt: Hunt): void {
  const record = hunt.record();
  record.claimedWeek = Math.max(record.claimedWeek, record.pendingWeek);
  const none = { pendingWeek: 0, pendingDmg: 0, pendingAtt: 0, pendingFlushed: 0, pendingBest: 0 };
  Object.assign(record, none, hunt === worldHunt && { pendingFull: 0, pendingStrict: 0 });
}

async function claim(hunt: Hunt, uid: string, rewardOf: () => Reward): Promise<void> {
  const week = hunt.record().pendingWeek;
  const total = await readFinalTotal(hunt, week);
  await claims.confirmCopy(uid);
  const record = hunt.record();
  if (saveState.signedInUid !== uid || record.pendingWeek !== week || record.claimedWeek >= week) return;
  const { hp, milestones } = hunt.family;
  const miles = milestones.filter((part) => total >= hp * part).length;
  const { kind, ...reward } = rewardOf();
  closeWeek(hunt);
  if (miles) {
    gainChests(record, reward.chest, miles, kind);
    results.push({ ...reward, total, miles, max: milestones.length, count: miles });
  }
  saveGame();
  events.cloudSaveDue.emit();
  render();
}

/** Fetches the reward of a past week, if one is due. What fails is tried again at the next call. */
async function checkClaim(hunt: Hunt, rewardOf: () => Reward): Promise<void> {
  const { now } = hunt;
  const uid = saveState.signedInUid;
  if (now.claiming || !uid || !hunt.ready()) return;
  const { pendingWeek, pendingDmg, pendingAtt, claimedWeek } = hunt.record();
  if (!pendingWeek || !(pendingDmg > 0 || pendingAtt > 0)) return;
  if (claimedWeek >= pendingWeek || !(pendingDmg > 0)) {
    closeWeek(hunt);
    saveGame();
    return;
  }
  now.claiming = true;
  try {
    await claim(hunt, uid, rewardOf);
  } catch (error) {
    console.warn(`${hunt.label} claim will retry next launch:`, error instanceof Error ? error.message : error);
  } finally {
    now.claiming = false;
    _bossClaimShow();
  }
}

export const _wbCheckClaim = (): void => void checkClaim(worldHunt, worldReward);
export const _swbCheckClaim = (): void => void checkClaim(skillHunt, skillReward);
