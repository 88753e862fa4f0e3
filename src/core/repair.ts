import { POTIONS } from "../content/potions";
import { SKILL_BOSS, WORLD_BOSS } from "../content/weekly-bosses";
import { newSkillBossRecord, newWorldBossRecord } from "./boss-record";
import { deviceNow } from "./clock";
import { addCount, isMap, isNumber } from "./counts";
import type { Game, TimedEffect } from "./game";
import { itemHasRarity } from "./holdings";
import { changedKeys, toChange } from "./kept";
import { resetAnnouncedLevels, XP_CAP } from "./levels";
import { TOP_TIER } from "./rarity";
import { mendShape } from "./shape";
import type { Counts, KeptCounts, TierCounts } from "./types";

/*
 * Keeps the numbers of a record where the game expects them. Records from storage and from the cloud come here as they
 * were stored: their type is a promise that needn't hold.
 */

type Holdings = Game["itemRarities"];

const MAX_GOLD = 1e15;
const MAX_COUNT = 1e12;
const MAX_BOSS_NUMBER = 1e14;

const SKILL_BOSS_TICK_CAP = SKILL_BOSS.weekDmgCap / (SKILL_BOSS.attemptsPerWeek * SKILL_BOSS.attemptTicks);

const BOSSES = {
  worldBoss: { numbers: Object.keys(newWorldBossRecord()), weekDmgCap: WORLD_BOSS.weekDmgCap },
  skillBoss: { numbers: Object.keys(newSkillBossRecord()), weekDmgCap: SKILL_BOSS.weekDmgCap },
};
const BOSS_DAMAGE = ["dmg", "pendingDmg", "awayDmg", "aDmg", "flushed", "pendingFlushed", "bestDmg", "pendingBest"];

/** A number within bounds; what is none, or is too low, becomes the lowest. */
const within = (value: unknown, low: number, high: number): number =>
  isNumber(value) && value > low ? Math.min(value, high) : low;

const isTier = (key: string): boolean => Number(key) >= 1 && Number(key) <= TOP_TIER;

/** Keeps a count above 0, and no more than anybody can hold. Tells whether any is left. */
function clampCount(counts: Counts, key: string): boolean {
  const count = counts[key];
  if (!isNumber(count) || count <= 0) {
    delete counts[key];
    return false;
  }
  if (count > MAX_COUNT) counts[key] = MAX_COUNT;
  return true;
}

function clampTiers(tiers: TierCounts): boolean {
  let held = false;
  for (const tier in tiers) {
    if (!isTier(tier)) delete tiers[tier];
    else if (clampCount(tiers, tier)) held = true;
  }
  return held;
}

function clampTiered(kept: Holdings): void {
  for (const name of changedKeys(kept)) {
    const holdings = toChange(kept, name);
    const tiers = holdings[name];
    if (!isMap(tiers) || !clampTiers(tiers)) delete holdings[name];
  }
}

function clampBoss(record: Partial<Game>, which: "worldBoss" | "skillBoss"): void {
  const boss: unknown = record[which];
  if (boss === undefined) return;
  if (!isMap(boss)) {
    delete record[which];
    return;
  }
  const { numbers, weekDmgCap } = BOSSES[which];
  for (const field of numbers) boss[field] = within(boss[field], 0, MAX_BOSS_NUMBER);
  for (const field of BOSS_DAMAGE) boss[field] = within(boss[field], 0, weekDmgCap);
  if (which === "skillBoss") boss.aRate = within(boss.aRate, 0, SKILL_BOSS_TICK_CAP);
}

/** Forces every number of a record into its range. Runs at every save. */
export function clampGameNumbers(record: Partial<Game> | null): void {
  if (!record) return;
  record.gold = within(record.gold, 0, MAX_GOLD);
  const skills: Counts = record.skills ?? {};
  for (const skill in skills) skills[skill] = within(skills[skill], 0, XP_CAP);
  if (isMap(record.inv)) for (const name of changedKeys(record.inv)) clampCount(toChange(record.inv, name), name);
  if (isMap(record.itemRarities)) clampTiered(record.itemRarities);
  for (const tiers of [record.equippedRarity, record.toolRarities] as (Counts | undefined)[])
    for (const place in tiers) tiers[place] = within(tiers[place], 1, TOP_TIER);
  clampBoss(record, "worldBoss");
  clampBoss(record, "skillBoss");
  if (!Array.isArray(record.activeEffects)) return;
  for (const effect of record.activeEffects)
    for (const field in effect) if (typeof effect[field] === "number" && !isNumber(effect[field])) delete effect[field];
}

// ---- older saves

const RENAMED = [
  ["Blood Vial", "Vital Essence"],
  ["Ashlyn's Cache", "Ashlyn's Chest"],
  ["Reinforced Leather Boots", "Reinforced Boots"],
  ["Haunted Ghost", "Pokoli"],
] as const;

/** Moves the count of one key to another, unless it is no sound count. */
export function moveCount(counts: KeptCounts, from: string, to: string): void {
  const count = counts[from];
  if (count === undefined) return;
  if (isNumber(count) && count > 0) toChange(counts, to)[to] = within(counts[to], 0, MAX_COUNT) + count;
  delete toChange(counts, from)[from];
}

/** An item's counts by tier, made where there are none. */
function tiersOf(kept: Holdings, name: string): TierCounts {
  const holdings = toChange(kept, name);
  holdings[name] ??= {};
  return holdings[name];
}

function renameItem(record: Partial<Game>, from: string, to: string): void {
  for (const counts of [record.inv, record.resourceLog]) if (counts) moveCount(counts, from, to);

  const holdings = record.itemRarities ?? {};
  const old = holdings[from];
  if (old) {
    const tiers = tiersOf(holdings, to);
    for (const [tier, count] of Object.entries(old)) if (isNumber(count) && count > 0) addCount(tiers, tier, count);
    delete toChange(holdings, from)[from];
  }
  const best = record.bestRarities;
  if (best?.[from] !== undefined) {
    toChange(best, to)[to] = Math.max(best[to] ?? 0, best[from]);
    delete toChange(best, from)[from];
  }
  for (const places of [record.equip, record.tools] as (Record<string, string | null> | undefined)[])
    for (const place in places) if (places[place] === from) places[place] = to;
}

/** An endless count is as many as anybody can hold. */
function endEndless(holdings: Holdings): void {
  for (const name in holdings) {
    const tiers = tiersOf(holdings, name);
    for (const tier in tiers) if (tiers[tier] === Number.POSITIVE_INFINITY) tiers[tier] = MAX_COUNT;
  }
}

/** Items that have tiers may have been counted without: those units are Common. */
function moveToTiers(inv: KeptCounts, holdings: Holdings): void {
  for (const [name, count] of Object.entries(inv)) {
    if (!isNumber(count) || count <= 0 || !itemHasRarity(name)) continue;
    const tiers = tiersOf(holdings, name);
    tiers[1] = within(tiers[1], 0, MAX_COUNT) + count;
    delete toChange(inv, name)[name];
  }
}

const OLD_CHARGES = 250;
const MOST_POTIONS = 1000;

/** Potions once lasted for a number of attacks: the milliseconds that the ones left stand for. */
export function _potionFromCharges(effect: TimedEffect): number {
  const potion = POTIONS[effect.name];
  const charges = Number(effect.attacksLeft);
  if (!potion || !(charges > 0)) return 0;
  return Math.round(Math.min(charges / (potion.attacks || OLD_CHARGES), MOST_POTIONS) * potion.duration);
}

/** Potions count down their time of activity; candy and whistles end at a moment and stay as they are. */
function repairPotion(effect: TimedEffect): boolean {
  if (effect.candy || !POTIONS[effect.name]) return true;
  if (!((effect.msLeft ?? 0) > 0)) {
    if (effect.attacksLeft !== undefined) effect.msLeft = _potionFromCharges(effect);
    else if (effect.expiresAt) effect.msLeft = Math.max(0, effect.expiresAt - deviceNow());
  }
  for (const old of ["attacksLeft", "expiresAt", "startedAt", "ended"]) delete effect[old];
  return (effect.msLeft ?? 0) > 0;
}

/** Brings a record from storage or from the cloud up to date and into range, and takes its levels as known. */
export function sanitizeSaveNumbers(record: Partial<Game>): void {
  mendShape(record);
  record.itemRarities ??= {};
  endEndless(record.itemRarities);
  for (const [from, to] of RENAMED) renameItem(record, from, to);
  if (record.inv) moveToTiers(record.inv, record.itemRarities);
  if (record.activeEffects) record.activeEffects = record.activeEffects.filter(repairPotion);
  clampGameNumbers(record);
  resetAnnouncedLevels(record.skills ?? {});
}
