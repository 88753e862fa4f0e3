import { session } from "../cloud/session";
import { _offlineCapMs, deviceNow, MINUTE_MS } from "../core/clock";
import { game, type LastAction } from "../core/game";
import { getLevel, getMaxHpFor } from "../core/levels";
import { returnRelic, returnRune } from "../skilling/summon";
import { taskOf } from "../skilling/tasks";
import { _offlineActionAllowed, resumeInRecord } from "./activity";
import { activitySpan, checkHollow, fightTime, hollowTime, wasInClosedHollow } from "./budget";
import { fightCold } from "./fight-cold";
import { intoResults } from "./ledgers";
import { newOfflineResults, type OfflineResults } from "./results";
import { workOff } from "./work";

/** Nothing shorter is granted after a start. */
const SHORTEST_MS = MINUTE_MS;

function refillHitPoints(): void {
  game.maxHp = getMaxHpFor(getLevel(game.skills.defense));
  game.hp = game.maxHp;
}

/**
 * Works off the time since the game was closed; by itself it takes the time since the last save. What it returns must be
 * applied once (`applyOfflineProgress`); null means that nothing is granted.
 */
export function calculateOfflineProgress(overrideElapsed?: number): OfflineResults | null {
  const wasThere = wasInClosedHollow();
  refillHitPoints();
  if (overrideElapsed === undefined && !game.lastSave) return null;
  const cap = session.isSignedIn ? _offlineCapMs() : 0;
  const time = Math.min(overrideElapsed ?? deviceNow() - game.lastSave, cap);
  if (!(time >= SHORTEST_MS)) return null;
  const span = activitySpan(time);
  const hollow = hollowTime(wasThere, span);
  const results = newOfflineResults(time);
  resumeInRecord();
  checkHollow(hollow);
  if (game.fightTarget) fightCold(results, fightTime(hollow, span));
  else if (game.lastAction && _offlineActionAllowed(game.lastAction)) workCold(game.lastAction, results, span);
  if (hollow.openFor) results._hollowClosed = true;
  return results;
}

function workCold(action: LastAction, results: OfflineResults, span: number): void {
  if (finishSummon(action, span)) {
    game.lastAction = null;
    return;
  }
  const task = taskOf(action);
  if (!task) return;
  const { activeMs, leftover } = workOff(task, span, intoResults(results));
  results.activeMs = activeMs;
  results.leftoverTime = leftover;
}

/** Gives back what a summon was to bring, if the span was long enough for it. */
export function finishSummon(action: LastAction, span: number): boolean {
  if (action.type !== "summon_rune" && action.type !== "summon_relic") return false;
  if (span < action.time) return false;
  if (action.type === "summon_rune") returnRune(action.name);
  else returnRelic(action.quest);
  return true;
}
