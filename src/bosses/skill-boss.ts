import { getGatheringSpeed } from "../bonuses/multipliers";
import { SKILL_BOSS } from "../content/weekly-bosses";
import { newSkillBossRecord, type SkillBossRecord } from "../core/boss-record";
import { serverClock } from "../core/clock";
import { game } from "../core/game";
import type { GatheringSkill } from "../core/types";
import { skillBossFor, skillBossIndex } from "../world/weekly-bosses";
import { swbRollChest } from "./chest-rolls";
import { _bossFamily, newHunt } from "./hunt";
import { dropOldLoot, gainChests, settleStored, turnWeek, weekLoot } from "./record";

export const skillBossUnlocked = (): boolean =>
  game.skillBossPass === true || game.bossesKilled.includes(SKILL_BOSS.unlockBoss);
const skillBossReady = (): boolean => skillBossUnlocked() && serverClock.confirmed;

/** The damage of a tick: gatherers strike with the speed of their skill. */
export const swbTickDamage = (skill: GatheringSkill): number =>
  Math.max(1, Math.floor(getGatheringSpeed(skill) * SKILL_BOSS.dmgPerSpeed));

// ---- the record

/** Notes the damage of a whole attempt, if it is the best of its week. */
export function noteBestGathering(record: SkillBossRecord, week: number, dmg: number): void {
  if (record.week === week) record.bestDmg = Math.max(record.bestDmg, dmg);
  else if (record.pendingWeek === week) record.pendingBest = Math.max(record.pendingBest, dmg);
}

function _swbSettleAway(record: SkillBossRecord): void {
  const boss = skillBossFor(record.aWeek);
  settleStored(record, {
    potions: "gathering",
    damage() {
      record.awayBoss = skillBossIndex(record.aWeek);
      return record.aRate || swbTickDamage(boss.skill);
    },
    finish() {
      noteBestGathering(record, record.aWeek, record.aDmg);
      record.aRate = 0;
      const chest = swbRollChest(boss, record.aDmg);
      if (!chest) return;
      gainChests(record, chest.name);
      record.awayCache++;
      record.awayChest = chest.band;
    },
  });
}

const UNFOUGHT = newSkillBossRecord();

/** As `worldBossRecord`. */
export const skillBossRecord = (): Readonly<SkillBossRecord> => game.skillBoss ?? UNFOUGHT;

/** As `wbState`, for the gathering bosses. */
export function swbState(): SkillBossRecord {
  game.skillBoss ??= newSkillBossRecord();
  const record = game.skillBoss;
  _swbSettleAway(record);
  turnWeek(record, () => {});
  dropOldLoot(record);
  if (record.loot) weekLoot(record);
  return record;
}

export const skillHunt = newHunt({
  family: _bossFamily("swb"),
  tab: "skillboss",
  label: "Skill boss",
  ready: skillBossReady,
  record: swbState,
  read: skillBossRecord,
});
