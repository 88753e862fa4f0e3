import { GATHERING } from "../content/gathering";
import { beginActivity, endActivity, goOnEvery, stopActivity } from "../core/activity";
import { events } from "../core/events";
import { game, type LastAction } from "../core/game";
import { type RunningAction, run, TICK_MS } from "../core/run";
import { saveGame } from "../core/save";
import { drawing, refreshTab, render, screen } from "../core/screen";
import { newSessionLoot } from "../core/session-loot";
import { type Loot, openSkillSession } from "../core/tally";
import type { SkillId } from "../core/types";
import { _tickSkillPet } from "../pets/skill-pets";
import { wbGuardAttempt } from "../world/end-attempt";
import { checkLevelUp } from "./level-ups";

/** Percent at which a completion is due; sums of fractions may end just below 100. */
const FULL = 100 - 1e-6;

/** Takes the player off the work, without a summary and without saving it. */
export function dropAction(): void {
  if (run.currentAction) endActivity();
  game.lastAction = null;
  events.plansChanged.emit();
}

/** Ends the skill action and shows the player what it has brought. */
export function stopAction(): void {
  if (game.skillSession.startTime) events.skillSessionEnded.emit();
  dropAction();
  saveGame();
  render();
}

/** Ends whatever runs, so that something else can begin, which then saves it all. */
export function stopEverything(): void {
  stopActivity();
  // What waits in the record to be resumed would take the place of what begins now after a restart.
  game.lastAction = null;
  game.fightTarget = null;
}

/** A skill action as its kind runs it. */
export interface Work {
  action: RunningAction;
  /** Called at every tick; false once there is nothing left to work on. */
  goesOn(): boolean;
  /** Does one completion, of as many units as the action's pace has made it. */
  complete(): void;
}

export function startTicking(action: RunningAction, tick: () => void): void {
  beginActivity({ kind: "action", action, progress: 0, stop: dropAction });
  goOnEvery(TICK_MS, tick);
}

export function advance(completionMs: number): void {
  run.actionProgress += (100 * TICK_MS) / completionMs;
}

function tick({ action, goesOn, complete }: Work): void {
  _tickSkillPet(action.skill);
  if (!goesOn()) {
    stopAction();
    return;
  }
  advance(action.adjTime ?? action.time);
  if (run.actionProgress >= FULL) {
    // The rest counts for the next one, so that completions keep their pace although they fall on ticks.
    run.actionProgress = Math.max(0, run.actionProgress - 100);
    complete();
  }
  drawing.progress(run.actionProgress);
}

/**
 * Begins an action in place of what runs. Called when everything that it needs is there: a start that fails must not
 * cost the player the running one. In the middle of an attempt at a weekly boss the player is asked first.
 */
export function beginWork(work: Work, last: LastAction): void {
  if (wbGuardAttempt(() => beginWork(work, last))) return;
  stopEverything();
  game.sessionLoot = newSessionLoot();
  openSkillSession(work.action.skill);
  game.lastAction = last;
  startTicking(work.action, () => tick(work));
  events.activityBegan.emit();
  events.plansChanged.emit();
  render();
}

interface Completion {
  skill: SkillId;
  /** The skill's XP before the completion. */
  xpBefore: number;
  /** What the popup shows. */
  xp: number;
  loot: Loot;
  gold?: number;
  /** What flies to the character in the skill's scene. */
  flying?: Loot;
}

const NOTHING: Loot = {};

/** Shows and saves what a completion has brought. */
export function finishCompletion({ skill, xpBefore, xp, loot, gold = 0, flying = NOTHING }: Completion): void {
  events.gained.emit({ gold, items: loot, xp, skill });
  checkLevelUp(skill, xpBefore, game.skills[skill]);
  saveGame();
  refreshSkillPage(skill);
  events.actionHit.emit(skill, true, flying, gold);
}

/** Shows on the open skill page what an action has changed. What is gathered serves other skills, and their lists say so. */
export function refreshSkillPage(skill: SkillId): void {
  if (screen.currentSkill === skill && skill in GATHERING) drawing.gains(skill);
  else if (screen.currentSkill === skill || (screen.currentSkill && skill in GATHERING)) refreshTab("skills");
}
