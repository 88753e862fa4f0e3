/*
 * Gives the simulations of work and theft one interface for booking their yield, with two
 * implementations. One gathers everything in a results object and leaves skills and gold in the
 * record alone. The other changes the record at once, adds thefts to the running session, tells
 * the player and checks for new levels. Callers can therefore compute a yield once without knowing
 * where it ends up.
 */
import { addCount } from "../core/counts";
import { events } from "../core/events";
import { fmtCount, fmtG, fmtTime } from "../core/format";
import { game } from "../core/game";
import { sessionOf } from "../core/tally";
import { getItemDisplay, tN } from "../core/text";
import { goldMark, mark, notify } from "../core/toasts";
import type { GatheringSkill, SkillId } from "../core/types";
import { _addPetBonus } from "../pets/shares";
import type { Worked } from "../skilling/extras";
import {
  _bgGatheringExtra,
  _bgGrant,
  _bgProcExtra,
  _bgTreasureFinds,
  _offlineGatheringExtra,
  _offlineGrant,
  _offlineProcExtra,
  _offlineTreasureFinds,
  background,
} from "../skilling/extras-away";
import { checkLevelUp } from "../skilling/level-ups";
import { credit, type Yield } from "../skilling/yields";
import type { OfflineResults } from "./results";

/** What a span of thefts has brought, the goods aside. */
interface Haul {
  /**
   * All figures are totals for the span, and successes are part of the tries.
   */
  target: string;
  tries: number;
  successes: number;
  xp: number;
  gold: number;
}

/**
 * Where the yield of a span of work goes: into the results, which are applied later, or straight into the record with
 * a notice. The rules of the yield are the same.
 */
export interface Ledger {
  credit(work: Yield): void;
  rob(haul: Haul): void;
  /** Stolen goods. */
  gain(item: string, qty: number): void;
  /** Tells what of the thefts was the pet's doing. */
  petShare(item: string | null, qty: number, gold?: number): void;
  gatheringExtra(skill: GatheringSkill, node: Worked, units: number, xpMult: number, activeMs: number): void;
  makingExtra(skill: SkillId, item: string, units: number, qty: number, xp: number, xpMult: number): void;
  treasures(skill: GatheringSkill, node: Worked, activeMs: number): void;
}

export const intoResults = (results: OfflineResults): Ledger => ({
  credit: ({ skill, units, xp, item, qty }) => {
    addCount(results.xp, skill, xp);
    // Units add up over several credits, whereas rob sets the action count outright, so one
    // results object takes one haul.
    results.skillActions += units;
    if (item) _offlineGrant(results, item, qty);
  },
  rob: ({ tries, successes, xp, gold }) => {
    results.thievingSuccess = successes;
    results.thievingCaught = tries - successes;
    results.skillActions = successes;
    addCount(results.xp, "thieving", xp);
    results.gold += gold;
    // This is the thieving part of results.gold, not a sum on top of it.
    results.thievingGold = gold;
  },
  gain: (item, qty) => void _offlineGrant(results, item, qty),
  petShare: (item, qty, gold) => _addPetBonus(results, "thieving", item, qty, gold),
  gatheringExtra: (...work) => _offlineGatheringExtra(results, ...work),
  makingExtra: (...work) => _offlineProcExtra(results, ...work),
  treasures: (...work) => _offlineTreasureFinds(results, ...work),
});

/** `timeAway` is the span that the player is told. */
export const intoRecord = (timeAway: number): Ledger => ({
  credit: (work) => {
    const { skill, item, qty, key } = work;
    // Read before the credit, because the level check needs the XP from both sides of it.
    const before = game.skills[skill];
    credit(work);
    // Work without an item brings only XP, so the notice names what was offered, by its key.
    const phrase = item ? "+{0} {1} ({2} away)" : "Offered {0} {1} ({2} away)";
    notify(tN(phrase, fmtCount(qty), mark(getItemDisplay(key)), fmtTime(timeAway)), "success");
    checkLevelUp(skill, before, game.skills[skill]);
  },
  rob: ({ target, tries, successes, xp, gold }) => {
    const before = game.skills.thieving;
    game.skills.thieving += xp;
    game.gold += gold;
    const robber = sessionOf("thieving");
    // The record has been paid by now; without a thieving session only the tally is skipped.
    if (robber) {
      robber.xp += xp;
      robber.gold = (robber.gold ?? 0) + gold;
      robber.count += successes;
      // Adds the failed tries: 10 tries with 7 successes add 3.
      robber.caught = (robber.caught ?? 0) + tries - successes;
    }
    // Needs at least one try, as 0 of 0 has no rate; 45 of 60 shows as 75.
    const rate = Math.round((successes / tries) * 100);
    notify(tN("+{0} thieving ({1} away, {2}% success)", goldMark(fmtG(gold)), fmtTime(timeAway), rate), "success");
    events.questStep.emit("thieve", target, successes);
    checkLevelUp("thieving", before, game.skills.thieving);
  },
  gain: (item, qty) => void _bgGrant(item, qty, "thieving"),
  // The pet's share is noted twice, for the session and for the background summary.
  petShare: (item, qty, gold) => {
    for (const record of [sessionOf("thieving"), background._bgPetBonus])
      _addPetBonus(record, "thieving", item, qty, gold);
  },
  // The skill is spread in last, so it wins over one that the node may carry.
  gatheringExtra: (skill, node, ...work) => _bgGatheringExtra({ ...node, skill }, ...work),
  makingExtra: _bgProcExtra,
  treasures: (skill, node, activeMs) => _bgTreasureFinds({ ...node, skill }, activeMs),
});
