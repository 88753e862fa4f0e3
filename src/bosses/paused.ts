/*
 * Takes the player back to what an attempt interrupted, or else to what they did last. The record
 * is emptied before anything starts, so each interruption is resumed at most once.
 */
import { startFight } from "../combat/fight-loop";
import { activity } from "../core/activity";
import type { WeeklyBossRecord } from "../core/boss-record";
import { game } from "../core/game";
import { startLastAction } from "../skilling/resume";
import { forgetPaused, isPaused } from "./record";
import { swbState } from "./skill-boss";
import { wbState } from "./world-boss";

/** The record that holds what an attempt has interrupted; time away beyond the attempt is granted against that. */
export const _bossPauseSnapshot = (): WeeklyBossRecord | null => [wbState(), swbState()].find(isPaused) ?? null;

function resume({ pausedAction, pausedFight }: Pick<WeeklyBossRecord, "pausedAction" | "pausedFight">): void {
  const { lastActivity } = game;
  // The last activity stands in for a fight only when no action was paused.
  const before = pausedFight ?? (!pausedAction && lastActivity?.kind === "combat" ? lastActivity : null);
  // Without auto-fight even a paused fight stays ended, and an action is looked for instead.
  if (before?.fightTarget && game.autoFight) {
    if (before.zone) game.zone = before.zone;
    startFight(before.fightTarget);
    return;
  }
  const action = pausedAction ?? game.lastAction ?? (lastActivity?.kind === "skill" ? lastActivity.action : null);
  if (action) startLastAction(action);
}

/** After an attempt, goes on with what it has interrupted. */
export function _wbResumeLastAction(record: WeeklyBossRecord = wbState()): void {
  // Copied first, because the next line clears these fields even when something else already runs.
  const paused = { ...record };
  forgetPaused(record);
  if (activity.current || game.fightTarget) return;
  try {
    resume(paused);
  } catch (error) {
    console.warn("resume after attempt failed:", error instanceof Error ? error.message : error);
  }
}
