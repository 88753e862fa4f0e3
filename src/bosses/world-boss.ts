import { getPrayerBonuses } from "../bonuses/prayers";
import { playerHits } from "../combat/hits";
import { getPlayerStats } from "../combat/stats";
import { WORLD_BOSS } from "../content/weekly-bosses";
import { newWorldBossRecord, type WorldBossRecord } from "../core/boss-record";
import { serverClock } from "../core/clock";
import type { FightRecord } from "../core/fight";
import { game } from "../core/game";
import { wbRollChest } from "./chest-rolls";
import { _bossFamily, newHunt } from "./hunt";
import { dropOldLoot, gainChests, settleStored, turnWeek, weekLoot } from "./record";

/** The monster whose fall shows the way to the world boss. */
const UNLOCKED_BY = "ruins_boss";
/** More than anybody can deal in an attempt. */
const ENDLESS_HP = 1e12;

export const worldBossUnlocked = (): boolean => game.bossesKilled.includes(UNLOCKED_BY);
const worldBossReady = (): boolean => worldBossUnlocked() && serverClock.confirmed;

/** The boss as it meets the player now: it always hits hard, but armour helps. */
export function ashlyn(): FightRecord {
  const { id, name, level } = WORLD_BOSS;
  return {
    _worldBoss: true,
    id,
    name,
    level,
    hp: ENDLESS_HP,
    currentHp: ENDLESS_HP,
    def: 0,
    atk: Math.max(60, Math.ceil(getPlayerStats().def * 1.2) + 120),
    str: Math.max(90, Math.ceil(game.maxHp * 2)),
    xp: 0,
    gold: [0, 0],
    drops: [],
    icon: "",
  };
}

// ---- the record

/** Notes the damage of a whole attempt, if it is the best of its week. */
export function _wbNoteBest(record: WorldBossRecord, week: number, dmg: number): void {
  if (record.week === week) record.bestDmg = Math.max(record.bestDmg, dmg);
  else if (record.pendingWeek === week && record.pendingBestWeek === week)
    record.pendingBest = Math.max(record.pendingBest, dmg);
}

/** Counts an attempt that ran to its end. */
export function _wbCountFull(record: WorldBossRecord, week: number): void {
  if (record.week === week) record.fullDone++;
  else if (record.pendingWeek === week) record.pendingFull++;
}

function averageHit(): number {
  const { min, cap, season, pet } = playerHits(ashlyn(), getPlayerStats(), getPrayerBonuses());
  return Math.floor(((min + cap) / 2) * season) + pet;
}

const _wbSettleAway = (record: WorldBossRecord): void =>
  settleStored(record, {
    potions: "combat",
    damage: averageHit,
    finish() {
      _wbNoteBest(record, record.aWeek, record.aDmg);
      _wbCountFull(record, record.aWeek);
      const chest = wbRollChest(record.aDmg);
      if (!chest) return;
      gainChests(record, chest.name);
      record.awayCache++;
      record.awayChest = chest.size + 1;
    },
  });

const UNFOUGHT = newWorldBossRecord();

/** The record as it was last brought up to date, for whoever only shows it. Its week may be over. */
export const worldBossRecord = (): Readonly<WorldBossRecord> => game.worldBoss ?? UNFOUGHT;

/** The player's record of the world boss, brought up to date. Rules ask for nothing else. */
export function wbState(): WorldBossRecord {
  game.worldBoss ??= newWorldBossRecord();
  const record = game.worldBoss;
  dropOldLoot(record);
  _wbSettleAway(record);
  const began = turnWeek(record, () => {
    record.pendingFull = record.fullDone;
    record.pendingStrict = record.strictWeek === record.week ? 1 : 0;
    record.pendingBestWeek = record.week;
  });
  if (began) {
    record.fullDone = 0;
    record.strictWeek = record.week;
  }
  dropOldLoot(record);
  if (record.loot) weekLoot(record);
  return record;
}

export const worldHunt = newHunt({
  family: _bossFamily("wb"),
  tab: "worldboss",
  label: "World boss",
  ready: worldBossReady,
  record: wbState,
  read: worldBossRecord,
});
