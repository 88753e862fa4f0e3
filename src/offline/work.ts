/*
 * Turns a span spent on one task into XP, items and gold by arithmetic on whole units. workOff
 * hands the task to the function for its kind, which counts the units that fit, books the yield in
 * the ledger and returns how long the action ran. Gathering and making count their units before
 * they charge the potions, because the counts depend on the potion time still left.
 */
import { _potionUse, getPotion, potionValue } from "../bonuses/effects";
import { getGatheringSpeed, getXPMultiplier } from "../bonuses/multipliers";
import { events } from "../core/events";
import { game } from "../core/game";
import { countOf, itemHasRarity } from "../core/holdings";
import { _expectN } from "../core/random";
import { unitTime } from "../core/run";
import { equippedSkillPetBonus } from "../pets/skill-pets";
import type { Task } from "../skilling/tasks";
import { bonusWithoutPet, petSuccess } from "../skilling/thieving";
import { buried, gathered, produced, unitsPossible } from "../skilling/yields";
import type { Ledger } from "./ledgers";
import { _offlineGatherSplit, _offlineProdSplit } from "./splits";
import { _computeRobinBonus, _offlineThievingSim } from "./thefts";

/* What a span of one skill action yields, worked out without going through its ticks. */

/** A completion is never quite due when its action goes on. */
export const MOST_PROGRESS = 99;

/** The percent that some milliseconds are of a completion. */
export const progressOf = (ms: number, completionMs: number): number =>
  Math.min(MOST_PROGRESS, (ms / completionMs) * 100);

type Of<Kind extends Task["kind"]> = Extract<Task, { kind: Kind }>;

/**
 * For gathering and stealing activeMs is the whole span; making and burying can report less, and
 * their leftover is 0.
 */
interface WorkTime {
  /** Milliseconds for which the action ran. */
  activeMs: number;
  /** Milliseconds after the last whole unit, of what is never short of materials. */
  leftover: number;
}

/** How the units of a gathering span fall to the potions that run. */
function gatherSplit({ skill, row }: Of<"gather">, span: number) {
  const potionTime = unitTime(row.time, getGatheringSpeed(skill));
  const baseTime = unitTime(row.time, getGatheringSpeed(skill, 0));
  const split = _offlineGatherSplit(
    span,
    potionTime,
    baseTime,
    getPotion("gathering_speed"),
    getPotion("gathering_xp_boost"),
  );
  // With 10,500 ms, units of 800 ms under 4,000 ms of speed potion and 1,000 ms after it, 5 fast
  // and 6 normal units use 10,000 ms.
  return { ...split, used: split.fastTime + split.normal * baseTime };
}

function gather(task: Of<"gather">, span: number, ledger: Ledger): WorkTime {
  const { skill, row } = task;
  const { count, xpBoosted, used } = gatherSplit(task, span);
  if (count) {
    const xpMult = getXPMultiplier();
    const boost = potionValue("gathering_xp_boost");
    // Boosted units count extra: 10 units, 4 of them boosted by 0.5, give the XP of 12.
    const xp = row.xp * xpMult * (count + boost * xpBoosted);
    ledger.credit(gathered(skill, row, count, xp));
    // Here the boost is averaged over all units, 1.2 for the same numbers; the check on count
    // keeps the division from 0.
    ledger.gatheringExtra(skill, row, count, xpMult * (1 + (boost * xpBoosted) / count), used);
    ledger.treasures(skill, row, used);
  }
  // Charged for the whole span, even if no unit was finished.
  _potionUse("gathering", span, true);
  return { activeMs: span, leftover: span - used };
}

function make({ skill, row }: Of<"make">, span: number, ledger: Ledger): WorkTime {
  // When the materials run out first, time covers only the units made, so the potion is charged
  // for no more than that; without materials it is 0.
  const { count, time } = _offlineProdSplit(row.time, span, unitsPossible(row.input));
  if (count) {
    ledger.credit(produced(skill, row, count));
    ledger.makingExtra(skill, row.output, count, row.qty ?? 1, row.xp, getXPMultiplier());
  }
  if (_potionUse("production", time, true)) events.productionBonusChanged.emit();
  return { activeMs: time, leftover: 0 };
}

function bury({ row }: Of<"bury">, span: number, ledger: Ledger): WorkTime {
  const count = Math.min(countOf(row.name), Math.floor(span / row.time));
  if (count) ledger.credit(buried(row, count));
  // Counts finished units only: 10,000 ms at 3,000 ms each with 5 held buries 3 and reports 9,000
  // ms.
  return { activeMs: count * row.time, leftover: 0 };
}

function steal({ type, row }: Of<"steal">, span: number, ledger: Ledger): WorkTime {
  const tries = Math.floor(span / row.time);
  if (tries) rob(row, type === "stall", tries, ledger);
  return { activeMs: span, leftover: span % row.time };
}

function rob(row: Of<"steal">["row"], isStall: boolean, tries: number, ledger: Ledger): void {
  const startXp = game.skills.thieving;
  const xpMult = getXPMultiplier();
  const bonus = bonusWithoutPet() + petSuccess();
  const double = equippedSkillPetBonus("thieving")?.thieving_double ?? 0;
  const { successful, xpGained } = _offlineThievingSim(startXp, tries, row, xpMult, bonus);
  // A second run from the same XP without the pet's success bonus gives the baseline for its
  // share; it is skipped when the pet adds neither success nor doubling.
  if (petSuccess() || double) {
    const without = _offlineThievingSim(startXp, tries, row, xpMult, bonusWithoutPet()).successful;
    const share = _computeRobinBonus(row, isStall, successful, without, double);
    for (const [item, qty] of Object.entries(share.items)) if (!itemHasRarity(item)) ledger.petShare(item, qty);
    if (share.gold) ledger.petShare(null, 0, share.gold);
  }
  const gold = Math.round(((row.gold[0] + row.gold[1]) / 2) * successful * (1 + double));
  ledger.rob({ target: row.name, tries, successes: successful, xp: xpGained, gold });
  // Drops come from stalls only. A chance of 0.25 over 8 successes expects 2 drops, and a quantity
  // of 1 to 3 then expects 4 items, before doubling.
  for (const { item, c, q } of (isStall && row.drops) || []) {
    const times = c > 0 ? _expectN(successful * c) : 0;
    if (times) ledger.gain(item, _expectN(((times * (q[0] + q[1])) / 2) * (1 + double)));
  }
}

/** Works on a task for a span and books what it brings. */
export function workOff(task: Task, span: number, ledger: Ledger): WorkTime {
  switch (task.kind) {
    case "gather":
      return gather(task, span, ledger);
    case "make":
      return make(task, span, ledger);
    case "bury":
      return bury(task, span, ledger);
    case "steal":
      return steal(task, span, ledger);
  }
}
