import { enterArena } from "../combat/fight-loop";
import { restSession } from "../combat/session";
import { WORLD_BOSS } from "../content/weekly-bosses";
import { endActivity } from "../core/activity";
import { events } from "../core/events";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { screen, switchTab, updateHeader, updateStatusBanner } from "../core/screen";
import { getItemDisplay, tN } from "../core/text";
import { notify } from "../core/toasts";
import { ammoTrouble } from "../gear/ammo";
import { weaponStyle } from "../gear/worn";
import { stopEverything } from "../skilling/action";
import { attempt } from "../world/weekly-bosses";
import { type Attempts, announceChest, asPercent, type EndReason, startAttempt } from "./attempt";
import { wbCacheChance, wbChestFor, wbRollChest } from "./chest-rolls";
import { _wbResumeLastAction } from "./paused";
import { forgetPaused, gainChests, isPaused, pauseActivity, storeAttempt, takeStored } from "./record";
import { flushCurrent, joinHunters } from "./shared-week";
import { _wbCountFull, _wbNoteBest, ashlyn, wbState, worldBossUnlocked, worldHunt } from "./world-boss";

/* Two minutes against Ashlyn, on the loop of all fights. */

const ATTEMPTS: Attempts = {
  hunt: worldHunt,
  unlocked: worldBossUnlocked,
  runs: () => fight.currentFight?._worldBoss === true,
  begin: _wbBegin,
};

/** An attempt without anything to fire would be used up at once. */
export function startWorldBossAttempt(fromResume = false): void {
  const trouble = fromResume ? null : ammoTrouble(weaponStyle());
  if (trouble) notify(tN(trouble), "error");
  else startAttempt(ATTEMPTS, fromResume);
}

function _wbBegin(stored: boolean): void {
  const record = wbState();
  if (!stored || !isPaused(record)) pauseActivity(record);
  stopEverything();
  const { ticks, num, dmg } = stored ? takeStored(record) : { ticks: WORLD_BOSS.attemptTicks, num: record.att, dmg: 0 };
  attempt._wbTicksLeft = ticks;
  attempt._wbAttemptNum = num;
  attempt._wbAttemptDmg = dmg;
  attempt._wbAttemptWeek = record.week;
  enterArena({
    kind: "attempt",
    foe: ashlyn(),
    isWalking: false,
    bout: {
      struck,
      playerFell: () => endWorldBossAttempt("died"),
      left: () => endWorldBossAttempt("fled"),
    },
    stop: () => endWorldBossAttempt("switched"),
  });
  saveGame();
  void joinHunters(worldHunt);
  switchTab("combat");
}

/** Counts a hit. The week may end between two of them: then the attempt does, and the hit counts nowhere. */
function struck(hit: number): boolean {
  const record = wbState();
  if (record.week === attempt._wbAttemptWeek) {
    record.dmg += hit;
    attempt._wbAttemptDmg += hit;
    attempt._wbTicksLeft--;
    if (attempt._wbTicksLeft > 0) return true;
  }
  endWorldBossAttempt("done");
  return false;
}

function rollForChest(dmg: number): void {
  const chest = wbRollChest(dmg);
  if (chest) {
    gainChests(wbState(), chest.name);
    announceChest(chest.name);
  } else if (dmg > 0) {
    const missed = getItemDisplay(wbChestFor(dmg).name);
    notify(tN("No {0} this time. The roll was {1}%", missed, asPercent(wbCacheChance(dmg))), "info");
  }
}

const NOTICES = {
  done: () => notify(tN("Attempt complete."), "success"),
  died: () => notify(tN("Ashlyn overwhelmed you. Your damage still counts."), "error"),
  fled: () => notify(tN("Attempt ended."), "info"),
};

export function endWorldBossAttempt(reason: EndReason): void {
  if (!ATTEMPTS.runs()) return;
  const record = wbState();
  const { _wbTicksLeft: ticks, _wbAttemptWeek: week, _wbAttemptNum: num, _wbAttemptDmg: dmg } = attempt;
  const goesOn = reason === "background" && storeAttempt(record, { ticks, week, num, dmg });
  forgetWorldAttempt();
  if (!goesOn) {
    _wbNoteBest(record, week, dmg);
    rollForChest(dmg);
    if (reason === "done" && ticks <= 0) _wbCountFull(record, week);
  }
  const isOver = reason !== "switched" && reason !== "background";
  if (reason === "switched") forgetPaused(record);
  if (isOver) game.hp = game.maxHp;
  saveGame();
  void flushCurrent(worldHunt);
  if (isOver) {
    _wbResumeLastAction(record);
    // A fight that begins clears away the errors before it.
    NOTICES[reason]();
    if (screen.currentTab === "combat") switchTab("worldboss");
  }
  events.attemptEnded.emit();
  updateHeader();
  updateStatusBanner();
}

/** Ends the attempt as if it had never been: its record is about to be replaced. */
export function forgetWorldAttempt(): void {
  if (ATTEMPTS.runs()) {
    restSession();
    endActivity();
  }
  Object.assign(attempt, { _wbTicksLeft: 0, _wbAttemptDmg: 0, _wbAttemptWeek: 0, _wbAttemptNum: 0 });
}
