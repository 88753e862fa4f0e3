import { getXPMultiplier } from "../bonuses/multipliers";
import { rawOf } from "../content/cooking";
import { deviceNow, HOUR_MS } from "../core/clock";
import { game } from "../core/game";
import { msToNextLevel } from "../core/levels";
import { isSummon, type RunningAction, run } from "../core/run";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { newSkillSession, type SkillSession } from "../core/session-loot";
import type { Counts, SkillId } from "../core/types";
import { equippedSkillPetBonus, skillPetExtraChance } from "../pets/skill-pets";
import { nextNode, nodeHeight, xpOf } from "./extras";
import { thievingChance } from "./thieving";
import { unitsPossible } from "./yields";

// ---- what the running action brings, worked out rather than measured

export interface Rates {
  xpHr: number;
  actHr: number;
  goldHr: number;
}

const NO_RATES: Rates = { xpHr: 0, actHr: 0, goldHr: 0 };

/** Milliseconds of one unit; 0 for what trains nothing. */
function unitMs(action: RunningAction | null): number {
  if (!action || isSummon(action)) return 0;
  return (action.adjTime || action.time) / (action._batchMult ?? 1);
}

/** What the running action brings in an hour. */
export function getSkillSessionRates(): Rates {
  const action = run.currentAction;
  const { skill, startTime } = game.skillSession;
  const ms = unitMs(action);
  if (!action || !skill || !startTime || !ms) return NO_RATES;
  const perHour = HOUR_MS / ms;
  const xpMult = getXPMultiplier("gathering", skill);
  const success = skill === "thieving" ? thievingChance(action.level ?? 1) : 1;
  const xp = (action.xp ?? 0) * success + petXp(skill, action);
  return {
    xpHr: Math.floor(xp * xpMult * perHour),
    actHr: Math.floor(perHour),
    goldHr: Math.floor(goldOf(action) * success * perHour),
  };
}

/** XP that the skill's own pet adds to one unit on average, before multipliers. */
function petXp(skill: SkillId, action: RunningAction): number {
  const pet = equippedSkillPetBonus(skill);
  if (!pet) return 0;
  const xp = action.xp ?? 0;
  if (skill === "woodcutting" && pet.wc_double) return pet.wc_double * xp;
  if (skill === "fishing" && pet.fish_bonus) return pet.fish_bonus * (nextNode(skill, action)?.xp ?? xp);
  if (skill === "mining" && pet.mining_coal) return pet.mining_coal * nodeHeight(skill, action) * xpOf(skill, "Coal");
  return skillPetExtraChance(skill) * xp;
}

/** Gold of one successful theft on average. */
function goldOf({ skill, gold }: RunningAction): number {
  if (skill !== "thieving" || !gold) return 0;
  const double = equippedSkillPetBonus("thieving")?.thieving_double ?? 0;
  return ((gold[0] + gold[1]) / 2) * (1 + double);
}

/** A longer wait is not worth telling. */
const LONGEST_WAIT_MS = 100 * HOUR_MS;

/** Milliseconds to the next level at a rate, or null when there is none worth telling. */
export function timeToNextLevel(skill: SkillId, xpHr: number): number | null {
  const ms = msToNextLevel(game.skills[skill], xpHr);
  return ms !== null && ms < LONGEST_WAIT_MS ? ms : null;
}

/** What one unit of an action uses up. */
export function materialsOf(action: RunningAction): Readonly<Counts> {
  const { input, skill, name } = action;
  if (input) return input;
  return skill === "cooking" ? { [rawOf(action)]: 1 } : skill === "divinity" ? { [name]: 1 } : {};
}

/** Milliseconds for which the running action has materials; 0 for one that takes none. */
export function materialsLastMs(): number {
  const action = run.currentAction;
  if (!action) return 0;
  const units = unitsPossible(materialsOf(action));
  return Number.isFinite(units) ? units * unitMs(action) : 0;
}

/** Percent of the thefts that succeeded, or null before the first one. */
export function successRate({ count, caught = 0 }: Pick<SkillSession, "count" | "caught">): number | null {
  const tries = count + caught;
  return tries ? Math.round((count / tries) * 100) : null;
}

// ---- the end

/** Ends a session whose summary was shown, unless the player has gone on with it meanwhile. */
export function closeSkillSession(session: SkillSession): void {
  if (game.skillSession !== session || run.currentAction?.skill === session.skill) return;
  game.skillSession = newSkillSession();
  saveGame();
}

/** Counts from zero again; the running action goes on. */
export function resetSkillSession(): void {
  game.skillSession = newSkillSession(game.skillSession.skill, deviceNow());
  render();
}
