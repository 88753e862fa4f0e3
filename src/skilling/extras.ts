import { _gatherPerks, gearTreasureFind } from "../bonuses/multipliers";
import { GATHERING, type GatheringNode } from "../content/gathering";
import { GEM_BAG_WEIGHTS } from "../content/gems";
import { TREASURE_FINDS } from "../content/treasures";
import { HOUR_MS } from "../core/clock";
import { addCount } from "../core/counts";
import { events } from "../core/events";
import { game } from "../core/game";
import { addItem, addItemWithRarity, itemHasRarity, logResource } from "../core/holdings";
import { _expectN, sharedRandom } from "../core/random";
import { type Loot, lootItem, lootTier, tallyItem, tallyTier } from "../core/tally";
import { getItemDisplay, tN } from "../core/text";
import { mark, notify } from "../core/toasts";
import { type Counts, type GatheringSkill, isGathering, type SkillId } from "../core/types";
import { _addPetBonus, _addPetBonusRarity } from "../pets/shares";
import { equippedSkillPetBonus, skillPetExtraChance } from "../pets/skill-pets";

/*
 * What may come with each unit of work beside its own yield: the perks of the worn pet and of the gathering bosses'
 * sets, and treasures. Live play asks once per unit, time away once for a whole span.
 */

/** The factor on the hourly finds at level 0 and at the skill's top node. */
const LOWEST_SHARE = 0.35;
const TREASURE_TOP = 1.75;

/** A node, or the action that runs there. */
export type Worked = { readonly name: string; readonly level?: number };

const topLevel = (skill: GatheringSkill): number => GATHERING[skill].at(-1)?.level ?? 100;
/** How far up its skill a node is, as a fraction. */
export const nodeHeight = (skill: GatheringSkill, node: Worked): number => (node.level ?? 1) / topLevel(skill);

// ---- chances

/** How many finds of a perk with an hourly rate to expect. */
export const _petPerkChance = (
  skill: GatheringSkill,
  node: Worked,
  perHour: number | undefined,
  activeMs: number,
): number =>
  perHour && perHour > 0 && activeMs > 0
    ? (perHour * (LOWEST_SHARE + (1 - LOWEST_SHARE) * nodeHeight(skill, node)) * activeMs) / HOUR_MS
    : 0;

/** How many treasures to expect. */
export function _treasureChance(skill: SkillId, node: Worked, activeMs: number): number {
  if (!isGathering(skill) || !(activeMs > 0)) return 0;
  const perHour =
    TREASURE_FINDS[skill].perHour * LOWEST_SHARE * (TREASURE_TOP / LOWEST_SHARE) ** nodeHeight(skill, node);
  const petFind = equippedSkillPetBonus(skill)?.treasure_find ?? 0;
  return ((perHour * activeMs) / HOUR_MS) * (1 + petFind) * (1 + gearTreasureFind(skill));
}

export function _gemBagPick(): string {
  let left = sharedRandom();
  for (const [gem, weight] of GEM_BAG_WEIGHTS) {
    if (weight > left) return gem;
    left -= weight;
  }
  return "Ruby";
}

// ---- perks of gathering

/** Takes a find; `xp` is that of one unit before multipliers, and Pearls and gems have none. */
type Taker = (item: string, qty: number, xp: number) => void;

/** XP of one unit of an item, before multipliers. */
export const xpOf = (skill: GatheringSkill, item: string): number =>
  GATHERING[skill].find((row) => row.item === item)?.xp ?? 0;

export function nextNode(skill: GatheringSkill, node: Worked): GatheringNode | undefined {
  const nodes = GATHERING[skill];
  const place = nodes.findIndex((row) => row.name === node.name);
  return nodes[place + 1] ?? nodes[place];
}

/** Rolls the perks for a number of units. Each perk that the player has takes one draw, and every gem another. */
export function findByPerks(skill: GatheringSkill, node: Worked, units: number, activeMs: number, take: Taker): void {
  const perks = _gatherPerks(skill);
  if (!perks || !units) return;
  const give = (item: string | undefined, qty: number, xp: number): void => {
    if (item && qty > 0) take(item, qty, xp);
  };
  const own = GATHERING[skill].find((row) => row.name === node.name);
  if (skill === "woodcutting") {
    if (perks.wc_double) give(own?.item, _expectN(units * perks.wc_double), own?.xp ?? 0);
    if (perks.wc_triple) give(own?.item, 2 * _expectN(units * perks.wc_triple), own?.xp ?? 0);
  } else if (skill === "fishing") {
    const next = nextNode(skill, node);
    if (perks.fish_bonus) give(next?.item, _expectN(units * perks.fish_bonus), next?.xp ?? 0);
    if (perks.fish_pearl) give("Pearl", _expectN(_petPerkChance(skill, node, perks.fish_pearl, activeMs)), 0);
  } else {
    if (perks.mining_coal)
      give("Coal", _expectN(units * perks.mining_coal * nodeHeight(skill, node)), xpOf(skill, "Coal"));
    if (perks.mine_gem)
      for (let n = _expectN(_petPerkChance(skill, node, perks.mine_gem, activeMs)); n > 0; n--)
        give(_gemBagPick(), 1, 0);
  }
}

// ---- live

/** What pets have added to the completion under way, for its popup. */
let petActionBonus: { items: Counts; xp: number } | null = null;

function _petActionAdd(item: string | null, qty: number, xp: number): void {
  petActionBonus ??= { items: {}, xp: 0 };
  if (item && qty > 0) addCount(petActionBonus.items, item, qty);
  petActionBonus.xp += xp;
}

/** Adds what pets found to the loot of a completion and returns the XP that came with it. */
export function _foldPetActionBonus(loot: Loot): number {
  if (!petActionBonus) return 0;
  const { items, xp } = petActionBonus;
  petActionBonus = null;
  for (const [item, qty] of Object.entries(items)) lootItem(loot, item, qty);
  return xp;
}

function gainXp(skill: SkillId, xp: number): void {
  game.skills[skill] += xp;
  game.skillSession.xp += xp;
}

/** Rolls the perks for one gathered unit, which took `actionMs`. */
export function grantGatheringExtra(skill: GatheringSkill, node: Worked, xpMult: number, actionMs: number): void {
  findByPerks(skill, node, 1, actionMs, (item, qty, unitXp) => {
    const xp = unitXp * qty * xpMult;
    addItem(item, qty);
    logResource(item, qty);
    tallyItem(game.skillSession, item, qty);
    gainXp(skill, xp);
    events.questStep.emit("gather", item, qty);
    _addPetBonus(game.skillSession, skill, item, qty);
    _petActionAdd(item, qty, xp);
    events.holdingsChanged.emit([item]);
  });
}

/** Whether one gathered unit came with a treasure, which is then in the bag. */
export function rollTreasureFind(skill: SkillId, node: Worked, actionMs: number): boolean {
  if (!isGathering(skill) || sharedRandom() >= _treasureChance(skill, node, actionMs)) return false;
  const { item } = TREASURE_FINDS[skill];
  addItem(item);
  logResource(item, 1);
  tallyItem(game.skillSession, item, 1);
  const found = /^[AEIOU]/.test(item) ? "You found an {0}!" : "You found a {0}!";
  notify(tN(found, mark(getItemDisplay(item), "#fb923c")), "legendary");
  events.holdingsChanged.emit([item]);
  return true;
}

/** Rolls the free product for one produced unit. `loot` is the completion's, if its popup lists products. */
export function grantProcessingExtra(skill: SkillId, item: string, loot: Loot | undefined, qty = 1, craftXp = 0): void {
  if (sharedRandom() >= skillPetExtraChance(skill)) return;
  const session = game.skillSession;
  logResource(item, qty);
  if (itemHasRarity(item)) {
    for (const rarity of addItemWithRarity(item, qty)) {
      tallyTier(session, item, rarity.tier);
      if (loot) lootTier(loot, item, rarity);
      _addPetBonusRarity(session, skill, item, rarity.tier, 1);
    }
  } else {
    addItem(item, qty);
    tallyItem(session, item, qty);
    if (loot) lootItem(loot, item, qty);
    _addPetBonus(session, skill, item, qty);
  }
  events.holdingsChanged.emit([item]);
  gainXp(skill, craftXp);
  events.questStep.emit("craft", item, qty);
  _petActionAdd(null, 0, craftXp);
}
