import { addCount } from "./counts";
import { fight } from "./fight";
import { game, hasGame } from "./game";
import { run } from "./run";

/** Counts time spent on a skill, on fights ("combat"), or on whatever runs. */
export function addActivityTime(ms: number, activityKey?: string): void {
  if (!hasGame() || !(ms > 0)) return;
  const key = activityKey ?? (fight.currentFight ? "combat" : run.currentAction?.skill);
  if (!key) return;
  game.timeSpent ??= {};
  addCount(game.timeSpent, key, ms);
}
