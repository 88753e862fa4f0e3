import { deviceNow } from "../core/clock";
import { addCount, addTiered } from "../core/counts";
import type { Gain } from "../core/events";
import { game, newSkillSession, type TieredLoot } from "../core/game";
import type { Rarity } from "../core/rarity";
import type { Counts, SkillId, Tier } from "../core/types";

/** What one completion has yielded, as the popup shows it: a count, or gains by tier. */
export type Loot = Record<string, number | Record<string, Gain>>;

/** Adds units of an item without tiers. */
export function lootItem(loot: Loot, name: string, qty: number): void {
  const before = loot[name];
  loot[name] = (typeof before === "number" ? before : 0) + qty;
}

/** Adds one unit of a rolled tier. */
export function lootTier(loot: Loot, name: string, rarity: Rarity): void {
  const before = loot[name];
  const tiers = typeof before === "object" ? before : {};
  loot[name] = tiers;
  const gain = tiers[rarity.tier];
  if (gain) gain.qty++;
  else tiers[rarity.tier] = { qty: 1, rarity };
}

/** A session or a report that counts what was gained. */
interface Tally {
  items: Counts;
  itemRarities?: Record<string, TieredLoot>;
}

export function tallyItem({ items }: Tally, name: string, qty: number): void {
  addCount(items, name, qty);
}

/** Counts units of one tier, among the items too. */
export function tallyTier(tally: Tally, name: string, tier: Tier, qty = 1): void {
  tallyItem(tally, name, qty);
  tally.itemRarities ??= {};
  addTiered(tally.itemRarities, name, tier, qty);
}

/** Goes on with the session of a skill, or begins one in place of another skill's. */
export function openSkillSession(skill: SkillId, startTime = deviceNow()): void {
  const session = game.skillSession;
  if (session.skill === skill && session.startTime) return;
  game.skillSession = { ...newSkillSession(skill, startTime), itemRarities: {} };
  if (skill === "thieving") Object.assign(game.skillSession, { caught: 0, gold: 0 });
}
