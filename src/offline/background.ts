import { endRunningAttempt } from "../bosses/return";
import { _hauntedGuard } from "../combat/hollow";
import { _offlineCapMs } from "../core/clock";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { run } from "../core/run";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { addActivityTime } from "../core/time-spent";
import { _grantSkillPet, rollSkillPet } from "../pets/skill-pets";
import { addEventEggs } from "../quests/event-currency";
import { background } from "../skilling/extras-away";
import { taskOf } from "../skilling/tasks";
import { _offlineActionAllowed, withLastActivity } from "./activity";
import { activitySpan, checkHollow, fightTime, type HollowTime, hollowTime, wasInClosedHollow } from "./budget";
import { finishSummon } from "./cold";
import { fightInBackground } from "./fight-background";
import { intoRecord } from "./ledgers";
import { type AwayOutcome, newAwayOutcome } from "./results";
import { MOST_PROGRESS, progressOf, workOff } from "./work";

/** Works off the time that the game spent in the background, straight into the record. */
export function processBackgroundTime(timeAway: number): AwayOutcome {
  const wasThere = wasInClosedHollow();
  background._bgPetBonus = {
    petBonusItems: {},
    petBonusRarities: {},
    petBonusGold: 0,
    petName: "",
    petIcon: "",
    petVerb: "",
  };
  const outcome = newAwayOutcome();
  const time = Math.min(timeAway, _offlineCapMs());
  const span = activitySpan(time);
  const hollow = hollowTime(wasThere, span);
  endRunningAttempt("background");
  withLastActivity(() => goOn(hollow, span, timeAway, outcome));
  addEventEggs(time, background._bgPetBonus);
  if (hollow.openFor) _hauntedGuard();
  saveGame();
  render();
  return outcome;
}

/** Works the span off against what runs. */
function goOn(hollow: HollowTime, span: number, timeAway: number, outcome: AwayOutcome): void {
  const kind = fight.currentFight ? "combat" : run.currentAction?.skill;
  let activeMs = workInBackground(span, timeAway);
  checkHollow(hollow);
  if (fight.currentFight && game.autoFight)
    activeMs = fightInBackground(fight.currentFight, outcome, fightTime(hollow, span));
  if (!kind || !activeMs) return;
  addActivityTime(activeMs, kind);
  if (kind !== "combat") _grantSkillPet(kind, rollSkillPet(kind, activeMs));
}

/** Returns the milliseconds for which the skill action ran. */
function workInBackground(span: number, timeAway: number): number {
  const action = run.currentAction;
  const last = game.lastAction;
  if (!action || !last) return 0;
  if (finishSummon(last, span)) {
    // Its next tick tells the player.
    run.actionProgress = 100;
    return 0;
  }
  const task = _offlineActionAllowed(last) ? taskOf(last) : null;
  if (!task) return 0;
  const ledger = intoRecord(timeAway);
  if (task.kind === "gather") return workOff(task, span, ledger).activeMs;
  const completion = action.adjTime ?? action.time;
  if (task.kind !== "steal") return span < completion ? 0 : workOff(task, span, ledger).activeMs;
  // The theft under way goes on.
  const begun = (Math.min(MOST_PROGRESS, run.actionProgress) / 100) * completion;
  const { leftover } = workOff(task, span + begun, ledger);
  run.actionProgress = progressOf(leftover, completion);
  return span;
}
