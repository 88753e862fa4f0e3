import { TREASURE_FINDS } from "../content/treasures";
import { addCount } from "../core/counts";
import { events } from "../core/events";
import { game } from "../core/game";
import { addManyWithRarity, itemHasRarity } from "../core/holdings";
import { _expectN } from "../core/random";
import type { PetShares, TieredLoot } from "../core/session-loot";
import { gainMany, sessionOf, tallyItem, tallyTiers } from "../core/tally";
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

/** Adds to the results. What has tiers is held at once, `rolled` or not, and the number of each tier is returned. */
export function _offlineGrant(results: SpanResults, item: string, qty: number, rolled?: TierCounts): TierCounts | null {
  const n = Math.round(qty);
  if (!(n > 0)) return null;
  if (!itemHasRarity(item)) {
    tallyItem(results, item, n);
    return null;
  }
  const tiers = addManyWithRarity(item, n, rolled);
  tallyTiers(results, item, tiers);
  return tiers;
}

/** Takes what came beside the work of a skill. Pearls and gems bring no XP, and quests don't count them. */
type Take = (skill: SkillId, item: string, qty: number, xp: number) => void;

const gatheringExtra =
  (take: Take) =>
  (skill: GatheringSkill, node: Worked, count: number, xpMult: number, activeMs: number): void =>
    findByPerks(skill, node, count, activeMs, (item, qty, unitXp) => take(skill, item, qty, unitXp * qty * xpMult));

const makingExtra =
  (take: Take) =>
  (skill: SkillId, item: string, baseCount: number, qty: number, recipeXp: number, xpMult: number): void => {
    const extra = _expectN(baseCount * skillPetExtraChance(skill));
    if (extra) take(skill, item, extra * qty, recipeXp * extra * xpMult);
  };

/** Books what a pet found or made; `tiers` is what a grant returned. */
function bookFind(target: PetShares | null, skill: SkillId, item: string, qty: number, tiers: TierCounts | null): void {
  if (!tiers) _addPetBonus(target, skill, item, qty);
  else for (const tier in tiers) _addPetBonusRarity(target, skill, item, Number(tier), tiers[tier] ?? 0);
}

const keepIn =
  (results: SpanResults): Take =>
  (skill, item, qty, xp) => {
    const tiers = _offlineGrant(results, item, qty);
    if (xp) addCount(results.xp, skill, xp);
    bookFind(results, skill, item, qty, tiers);
  };

export const _offlineGatheringExtra = (
  results: SpanResults,
  ...work: Parameters<ReturnType<typeof gatheringExtra>>
): void => gatheringExtra(keepIn(results))(...work);

export const _offlineProcExtra = (results: SpanResults, ...work: Parameters<ReturnType<typeof makingExtra>>): void =>
  makingExtra(keepIn(results))(...work);

export function _offlineTreasureFinds(results: SpanResults, skill: SkillId, node: Worked, activeMs: number): void {
  const found = _treasureCount(skill, node, activeMs);
  if (found) _offlineGrant(results, found.item, found.n);
}

// ---- time in the background, straight into the record

/** What pets found during the return under way; whoever works it off begins with an empty one and reports it. */
export const background = { _bgPetBonus: null as PetShares | null };

/** Adds to the holdings and to the skill's session. Returns the number of each tier of what has tiers. */
export function _bgGrant(item: string, qty: number, skill: SkillId): TierCounts | null {
  const n = Math.round(qty);
  return n > 0 ? gainMany(sessionOf(skill), item, n) : null;
}

const keepInRecord: Take = (skill, item, qty, xp) => {
  const session = sessionOf(skill);
  const tiers = _bgGrant(item, qty, skill);
  if (xp) {
    events.questStep.emit(isGathering(skill) ? "gather" : "craft", item, qty);
    game.skills[skill] += xp;
    if (session) session.xp += xp;
  }
  for (const target of [session, background._bgPetBonus]) bookFind(target, skill, item, qty, tiers);
};

export function _bgGatheringExtra(
  action: Worked & { skill: SkillId },
  count: number,
  xpMult: number,
  activeMs: number,
): void {
  const { skill } = action;
  if (isGathering(skill)) gatheringExtra(keepInRecord)(skill, action, count, xpMult, activeMs);
}

export const _bgProcExtra = makingExtra(keepInRecord);

export function _bgTreasureFinds(action: Worked & { skill: SkillId }, activeMs: number): void {
  const found = _treasureCount(action.skill, action, activeMs);
  if (found) _bgGrant(found.item, found.n, action.skill);
}
