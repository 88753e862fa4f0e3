import { SKILL_BOSS } from "../content/weekly-bosses";
import { beginActivity, endActivity, goOnEvery } from "../core/activity";
import { events } from "../core/events";
import { saveGame } from "../core/save";
import { drawing, refreshTab, screen, switchTab, updateHeader, updateStatusBanner } from "../core/screen";
import { getItemDisplay, tN } from "../core/text";
import { notify } from "../core/toasts";
import { stopEverything } from "../skilling/action";
import { attempt, skillBossFor } from "../world/weekly-bosses";
import { type Attempts, announceChest, asPercent, type EndReason, startAttempt } from "./attempt";
import { swbChestFor, swbRollChest } from "./chest-rolls";
import { _wbResumeLastAction } from "./paused";
import { BOSS_TICK_MS, forgetPaused, gainChests, isPaused, pauseActivity, storeAttempt, takeStored } from "./record";
import { flushCurrent, joinHunters } from "./shared-week";
import { noteBestGathering, skillBossUnlocked, skillHunt, swbState, swbTickDamage } from "./skill-boss";

/* Two minutes against the gathering boss of the week. */

const ATTEMPTS: Attempts = {
  hunt: skillHunt,
  unlocked: skillBossUnlocked,
  runs: () => attempt._swbActive !== null,
  begin: _swbBegin,
};

export const startSkillBossAttempt = (fromResume = false): void => startAttempt(ATTEMPTS, fromResume);

function _swbBegin(stored: boolean): void {
  const record = swbState();
  if (!stored || !isPaused(record)) pauseActivity(record);
  stopEverything();
  const { ticks, num, dmg } = stored ? takeStored(record) : { ticks: SKILL_BOSS.attemptTicks, num: record.att, dmg: 0 };
  record.aRate = 0;
  attempt._swbTicksLeft = ticks;
  attempt._swbAttemptNum = num;
  attempt._swbAttemptDmg = dmg;
  attempt._swbAttemptWeek = record.week;
  beginActivity({
    kind: "attempt",
    boss: skillBossFor(record.week).id,
    stop: () => endSkillBossAttempt("switched"),
  });
  goOnEvery(BOSS_TICK_MS, swbTick);
  saveGame();
  void joinHunters(skillHunt);
  switchTab("skillboss");
}

function swbTick(): void {
  const record = swbState();
  if (record.week !== attempt._swbAttemptWeek) {
    endSkillBossAttempt("done");
    return;
  }
  const dmg = swbTickDamage(skillBossFor(record.week).skill);
  record.dmg += dmg;
  attempt._swbAttemptDmg += dmg;
  attempt._swbTicksLeft--;
  if (screen.currentTab !== "skillboss")
    drawing.progress(Math.max(0, (attempt._swbTicksLeft / SKILL_BOSS.attemptTicks) * 100));
  events.gathererStruck.emit(dmg);
  saveGame();
  if (attempt._swbTicksLeft <= 0) endSkillBossAttempt("done");
}

function rollForChest(week: number, dmg: number): void {
  const boss = skillBossFor(week);
  const won = swbRollChest(boss, dmg);
  if (won) {
    gainChests(swbState(), won.name);
    announceChest(won.name);
  } else if (dmg > 0) {
    const { name, chance } = swbChestFor(boss, dmg);
    notify(tN("No chest this time. The roll was {0}% for a {1}", asPercent(chance), getItemDisplay(name)), "info");
  }
}

export function endSkillBossAttempt(reason: EndReason): void {
  if (!ATTEMPTS.runs()) return;
  const record = swbState();
  const { _swbTicksLeft: ticks, _swbAttemptWeek: week, _swbAttemptNum: num, _swbAttemptDmg: dmg } = attempt;
  const goesOn = reason === "background" && storeAttempt(record, { ticks, week, num, dmg });
  forgetSkillAttempt();
  if (goesOn) record.aRate = swbTickDamage(skillBossFor(week).skill);
  else {
    noteBestGathering(record, week, dmg);
    rollForChest(week, dmg);
  }
  if (reason === "switched") forgetPaused(record);
  saveGame();
  void flushCurrent(skillHunt);
  if (reason === "done") notify(tN("Attempt complete."), "success");
  if (reason === "fled") notify(tN("Attempt ended."), "info");
  if (reason === "done" || reason === "fled") _wbResumeLastAction(record);
  refreshTab("skillboss");
  events.attemptEnded.emit();
  updateHeader();
  updateStatusBanner();
}

/** Ends the attempt as if it had never been: its record is about to be replaced. */
export function forgetSkillAttempt(): void {
  if (ATTEMPTS.runs()) endActivity();
  Object.assign(attempt, { _swbTicksLeft: 0, _swbAttemptDmg: 0, _swbAttemptWeek: 0, _swbAttemptNum: 0 });
}
