import { EQUIPMENT } from "../content/equipment";
import { deviceNow, MINUTE_MS } from "./clock";
import { addCount, addTiered } from "./counts";
import { events, type Gain } from "./events";
import { game } from "./game";
import { addItem, addItemWithRarity, addManyWithRarity, itemHasRarity, logResource } from "./holdings";
import type { Rarity } from "./rarity";
import { newSkillSession, type SessionLoot, type SkillSession, type TieredLoot } from "./session-loot";
import type { Counts, SkillId, Tier, TierCounts } from "./types";

/** What one completion has yielded, as the popup shows it: a count, or gains by tier. */
export type Loot = Record<string, number | Record<string, Gain>>;

/** Adds units of an item without tiers. */
export function lootItem(loot: Loot, name: string, qty: number): void {
  const before = loot[name];
  loot[name] = (typeof before === "number" ? before : 0) + qty;
}

/** Adds units of a rolled tier. */
export function lootTier(loot: Loot, name: string, rarity: Rarity, qty = 1): void {
  const before = loot[name];
  const tiers = typeof before === "object" ? before : {};
  loot[name] = tiers;
  const gain = tiers[rarity.tier];
  if (gain) gain.qty += qty;
  else tiers[rarity.tier] = { qty, rarity };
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

/** Gives the player something that fell or was stolen, and counts it. Returns the tiers rolled. */
export function gainDrop(tally: Tally, loot: Loot, item: string, qty: number): Rarity[] {
  logResource(item, qty);
  if (!itemHasRarity(item)) {
    addItem(item, qty);
    tallyItem(tally, item, qty);
    lootItem(loot, item, qty);
    return [];
  }
  const rolled = addItemWithRarity(item, qty);
  events.gearRolled.emit(item, rolled);
  for (const { tier } of rolled) tallyTier(tally, item, tier);
  // Arrows come in many tiers at once, which would fill the popup.
  if (EQUIPMENT[item]?.rngBonus) lootItem(loot, item, qty);
  else for (const rarity of rolled) lootTier(loot, item, rarity);
  return rolled;
}

/** Counts units of all tiers that a roll has brought. */
export function tallyTiers(tally: Tally, name: string, tiers: TierCounts): void {
  for (const tier in tiers) tallyTier(tally, name, Number(tier), tiers[tier]);
}

/**
 * Gives the player the yield of any amount of work. Returns how many fell to each tier of what has tiers, which `rolled`
 * says where it is known.
 */
export function gainMany(tally: Tally | null, item: string, qty: number, rolled?: TierCounts): TierCounts | null {
  logResource(item, qty);
  if (!itemHasRarity(item)) {
    addItem(item, qty);
    if (tally) tallyItem(tally, item, qty);
    return null;
  }
  const tiers = addManyWithRarity(item, qty, rolled);
  if (tally) tallyTiers(tally, item, tiers);
  return tiers;
}

/** Goes on with the session of a skill, or begins one in place of another skill's. */
export function openSkillSession(skill: SkillId, startTime = deviceNow()): void {
  if (game.skillSession.skill === skill && game.skillSession.startTime) return;
  game.skillSession = { ...newSkillSession(skill, startTime), itemRarities: {} };
  if (skill === "thieving") Object.assign(game.skillSession, { caught: 0, gold: 0 });
}

/** The session on record, if it is of this skill. */
export const sessionOf = (skill: SkillId): SkillSession | null =>
  game.skillSession.skill === skill ? game.skillSession : null;

type Clock = Pick<SessionLoot, "startTime" | "restingSince">;

/** Milliseconds for which a session has gone on; 0 without one. */
export const sessionMs = ({ startTime, restingSince = deviceNow() }: Clock): number =>
  startTime === null ? 0 : Math.max(0, restingSince - startTime);

/** The device's clock was set back. A session that began while it ran ahead goes on as long as it was. */
export function setSessionsBack(ms: number): void {
  const sessions: readonly Clock[] = [game.skillSession, game.sessionLoot];
  for (const session of sessions) {
    if (session.startTime === null || session.startTime <= deviceNow()) continue;
    session.startTime -= ms;
    if (session.restingSince !== undefined) session.restingSince -= ms;
  }
}

const SUMMARY_AFTER_MS = 5 * MINUTE_MS;

/** Whether a session was long enough to be summed up when it ends. */
export const deservesSummary = (session: Clock): boolean => sessionMs(session) >= SUMMARY_AFTER_MS;
