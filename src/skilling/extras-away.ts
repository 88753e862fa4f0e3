import { TREASURE_FINDS } from "../content/treasures";
import { events } from "../core/events";
import { game } from "../core/game";
import { addItem, addManyWithRarity, itemHasRarity, logResource } from "../core/holdings";
import { _expectN } from "../core/random";
import type { PetShares, SkillSession, TieredLoot } from "../core/session-loot";
import { tallyItem, tallyTier } from "../core/tally";
import { type Counts, type GatheringSkill, isGathering, type SkillId, type TierCounts } from "../core/types";
import { _addPetBonus, _addPetBonusRarity } from "../pets/shares";
import { skillPetExtraChance } from "../pets/skill-pets";
import { _treasureChance, findByPerks, type Worked } from "./extras";

/* The extras of a whole span at once: what `extras.ts` rolls for every unit of live play. */

/** The treasures of a span of time away. */
function _treasureCount(skill: SkillId, node: Worked, activeMs: number): { item: string; n: number } | null {
  if (!isGathering(skill) || !(activeMs > 0)) return null;
  const n = _expectN(_treasureChance(skill, node, activeMs));
  return n > 0 ? { item: TREASURE_FINDS[skill].item, n } : null;
}

// ---- time away, collected for a report before it counts

/** The yield of a span that is added to the record later. */
export interface SpanResults extends PetShares {
  items: Counts;
  itemRarities?: Record<string, TieredLoot>;
  xp: Partial<Record<SkillId, number>>;
}

/** Adds to the results. What has tiers is rolled and held at once, and the number of each tier is returned. */
export function _offlineGrant(results: SpanResults, item: string, qty: number): TierCounts | null {
  const n = Math.round(qty);
  if (!(n > 0)) return null;
  if (!itemHasRarity(item)) {
    tallyItem(results, item, n);
    return null;
  }
  const tiers = addManyWithRarity(item, n);
  for (const tier in tiers) tallyTier(results, item, Number(tier), tiers[tier]);
  return tiers;
}

const addXp = (results: SpanResults, skill: SkillId, xp: number): void => {
  results.xp[skill] = (results.xp[skill] ?? 0) + xp;
};

/** Books products that a pet made for free; `tiers` is what a grant returned. */
function bookProducts(
  target: PetShares | null,
  skill: SkillId,
  item: string,
  qty: number,
  tiers: TierCounts | null,
): void {
  if (!tiers) _addPetBonus(target, skill, item, qty);
  else for (const tier in tiers) _addPetBonusRarity(target, skill, item, Number(tier), tiers[tier] ?? 0);
}

export function _offlineGatheringExtra(
  results: SpanResults,
  skill: GatheringSkill,
  node: Worked,
  count: number,
  xpMult: number,
  activeMs: number,
): void {
  findByPerks(skill, node, count, activeMs, (item, qty, unitXp) => {
    _offlineGrant(results, item, qty);
    if (unitXp) addXp(results, skill, unitXp * qty * xpMult);
    _addPetBonus(results, skill, item, qty);
  });
}

export function _offlineProcExtra(
  results: SpanResults,
  skill: SkillId,
  item: string,
  baseCount: number,
  qty: number,
  recipeXp: number,
  xpMult: number,
): void {
  const extra = _expectN(baseCount * skillPetExtraChance(skill));
  if (!extra) return;
  const tiers = _offlineGrant(results, item, extra * qty);
  addXp(results, skill, recipeXp * extra * xpMult);
  bookProducts(results, skill, item, extra * qty, tiers);
}

export function _offlineTreasureFinds(results: SpanResults, skill: SkillId, node: Worked, activeMs: number): void {
  const found = _treasureCount(skill, node, activeMs);
  if (found) _offlineGrant(results, found.item, found.n);
}

// ---- time in the background, straight into the record

/** What pets found during the return under way; whoever works it off begins with an empty one and reports it. */
export const background = { _bgPetBonus: null as PetShares | null };

const sessionOf = (skill: SkillId): SkillSession | null =>
  game.skillSession.skill === skill ? game.skillSession : null;

/** Adds to the holdings and to the skill's session. Returns the number of each tier of what has tiers. */
export function _bgGrant(item: string, qty: number, skill: SkillId): TierCounts | null {
  const n = Math.round(qty);
  if (!(n > 0)) return null;
  const session = sessionOf(skill);
  logResource(item, n);
  if (!itemHasRarity(item)) {
    addItem(item, n);
    if (session) tallyItem(session, item, n);
    return null;
  }
  const tiers = addManyWithRarity(item, n);
  if (session) for (const tier in tiers) tallyTier(session, item, Number(tier), tiers[tier]);
  return tiers;
}

function bgXp(skill: SkillId, xp: number): void {
  game.skills[skill] += xp;
  const session = sessionOf(skill);
  if (session) session.xp += xp;
}

export function _bgGatheringExtra(
  action: Worked & { skill: SkillId },
  count: number,
  xpMult: number,
  activeMs: number,
): void {
  const { skill } = action;
  if (!isGathering(skill)) return;
  findByPerks(skill, action, count, activeMs, (item, qty, unitXp) => {
    _bgGrant(item, qty, skill);
    if (unitXp) {
      events.questStep.emit("gather", item, qty);
      bgXp(skill, unitXp * qty * xpMult);
    }
    for (const target of [sessionOf(skill), background._bgPetBonus]) _addPetBonus(target, skill, item, qty);
  });
}

export function _bgProcExtra(
  skill: SkillId,
  item: string,
  baseCount: number,
  qty: number,
  recipeXp: number,
  xpMult: number,
): void {
  const extra = _expectN(baseCount * skillPetExtraChance(skill));
  if (!extra) return;
  const tiers = _bgGrant(item, extra * qty, skill);
  events.questStep.emit("craft", item, extra * qty);
  bgXp(skill, recipeXp * extra * xpMult);
  for (const target of [sessionOf(skill), background._bgPetBonus])
    bookProducts(target, skill, item, extra * qty, tiers);
}

export function _bgTreasureFinds(action: Worked & { skill: SkillId }, activeMs: number): void {
  const found = _treasureCount(action.skill, action, activeMs);
  if (found) _bgGrant(found.item, found.n, action.skill);
}
