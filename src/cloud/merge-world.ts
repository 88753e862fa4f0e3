import { newSkillBossRecord, newWorldBossRecord } from "../core/boss-record";
import { isMap, isNumber } from "../core/counts";
import { game } from "../core/game";

/* What two devices of one account did for the shared world. Nothing is ever counted less than either of them knew. */

type Fields = Record<string, unknown>;
type BossKey = "worldBoss" | "skillBoss";

const num = (record: Fields, field: string): number => {
  const value = record[field];
  return isNumber(value) ? value : 0;
};

const words = (text: string): string[] => text.trim().split(/\s+/);

const THIS_WEEK = words("week dmg att attDone joined flushed chestGot lootWeek fullDone strictWeek bestDmg");
const THIS_WEEK_GROWS = words("dmg att attDone chestGot joined flushed fullDone bestDmg");
const LAST_WEEK = words("pendingWeek pendingDmg pendingAtt pendingFlushed pendingFull pendingStrict pendingBest");
const LAST_WEEK_GROWS = words("pendingDmg pendingAtt pendingFlushed pendingFull");

function take(winner: Fields, loser: Fields, fields: readonly string[]): void {
  for (const field of fields) winner[field] = num(loser, field);
}

function raise(winner: Fields, loser: Fields, fields: readonly string[]): void {
  for (const field of fields) winner[field] = Math.max(num(winner, field), num(loser, field));
}

function takeLoot(winner: Fields, loser: Fields): void {
  if (loser.loot === undefined) delete winner.loot;
  else winner.loot = loser.loot;
}

function mergeThisWeek(winner: Fields, loser: Fields, key: BossKey): void {
  const week = num(winner, "week");
  if (num(loser, "week") > week) {
    take(winner, loser, THIS_WEEK);
    takeLoot(winner, loser);
  } else if (week !== 0 && num(loser, "week") === week) {
    if (key === "worldBoss" && num(loser, "chestGot") > num(winner, "chestGot")) {
      take(winner, loser, ["lootWeek"]);
      takeLoot(winner, loser);
    }
    raise(winner, loser, THIS_WEEK_GROWS);
    // A week is strict only when no device has bent its rules.
    if (num(loser, "strictWeek") !== week) winner.strictWeek = 0;
  }
}

/** What the week before has left to claim. */
function mergeLastWeek(winner: Fields, loser: Fields, key: BossKey): void {
  const week = num(winner, "pendingWeek");
  const theirs = num(loser, "pendingWeek");
  if (theirs > week && theirs > num(winner, "claimedWeek")) {
    take(winner, loser, key === "worldBoss" ? [...LAST_WEEK, "pendingBestWeek"] : LAST_WEEK);
  } else if (week !== 0 && theirs === week) {
    raise(winner, loser, LAST_WEEK_GROWS);
    if (num(loser, "pendingStrict") <= 0) winner.pendingStrict = 0;
    if (key === "skillBoss") raise(winner, loser, ["pendingBest"]);
    else if (num(loser, "pendingBestWeek") === week) {
      if (num(winner, "pendingBestWeek") !== week || num(loser, "pendingBest") > num(winner, "pendingBest"))
        take(winner, loser, ["pendingBest", "pendingBestWeek"]);
    }
  }
}

/** Adds what another copy knows of a weekly boss. A running attempt belongs to its device alone. */
export function _mergeWorldBoss(loser: unknown, key: BossKey = "worldBoss"): void {
  if (!isMap(loser)) return;
  if (key === "worldBoss") game.worldBoss ??= newWorldBossRecord();
  else game.skillBoss ??= newSkillBossRecord();
  const winner = game[key] as unknown as Fields;
  raise(winner, loser, ["claimedWeek"]);
  mergeThisWeek(winner, loser, key);
  mergeLastWeek(winner, loser, key);
}

/** Adds what another copy has banked for the community pool and used up of the day's gold. */
export function _mergeCommunityCenter(other: unknown): void {
  if (!isMap(other)) return;
  const winner: Fields = { ...game.communityCenter };
  raise(winner, other, ["pending"]);
  if (other.goldDay && winner.goldDay === other.goldDay) raise(winner, other, ["goldUsed"]);
  else if (!winner.goldDay && other.goldDay) take(winner, other, ["goldDay", "goldUsed"]);
  game.communityCenter = winner;
}
