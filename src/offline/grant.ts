import { _withSpanWeather } from "../bonuses/span";
import { bossTime } from "../bosses/record";
import { startFight } from "../combat/fight-loop";
import { activity } from "../core/activity";
import { game, replaceGame } from "../core/game";
import { run } from "../core/run";
import { startLastAction } from "../skilling/resume";
import { applyOfflineProgress } from "./apply";
import { processBackgroundTime } from "./background";
import { calculateOfflineProgress } from "./cold";
import type { AwayOutcome, OfflineResults } from "./results";

/** What works a span of time away off, and what writes the yield into the record. */
export const simulators = {
  calculateOfflineProgress: (span: number): OfflineResults | null =>
    _withSpanWeather(span, () => calculateOfflineProgress(span)),
  applyOfflineProgress,
  processBackgroundTime: (span: number): AwayOutcome => _withSpanWeather(span, () => processBackgroundTime(span)),
};

/**
 * Runs a grant that happens whole or not at all: when it fails, the record and what runs are as before, so that the
 * span can be granted again.
 */
export function wholeOrNot<T>(grant: () => T): T {
  const before = structuredClone({ game, bossTime });
  const running = activity.current;
  const progress = run.actionProgress;
  try {
    return grant();
  } catch (error) {
    replaceGame(before.game);
    Object.assign(bossTime, before.bossTime);
    if (activity.current === running) run.actionProgress = progress;
    else beginAgain();
    throw error;
  }
}

/** The grant had ended the activity, and with it the ticks that no copy brings back. */
function beginAgain(): void {
  const { fightTarget, lastAction } = game;
  if (fightTarget) startFight(fightTarget);
  else if (lastAction) startLastAction(lastAction);
}
