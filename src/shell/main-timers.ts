import { timedEffectTick } from "../bonuses/effects";
import { flushPendingActionSave } from "../cloud/save";
import { stampAccountCreated } from "../cloud/sign-in";
import { showFight } from "../combat/combat.screen";
import { fleeFight } from "../combat/fight-loop";
import { eatOutOfCombat } from "../combat/food";
import { _hauntedGuardLive } from "../combat/hollow";
import { MINUTE_MS, offsetNow } from "../core/clock";
import { leaveModal, modalOpen } from "../core/dialogs";
import { fight } from "../core/fight";
import { run } from "../core/run";
import { closeSkill, refreshTab, screen } from "../core/screen";
import { addActivityTime } from "../core/time-spent";
import { every } from "../core/timers";
import { removeExpiredToasts } from "../core/toasts";
import { liveOn } from "../offline/presence";
import { platform } from "../platform/platform";
import { addEventEggs } from "../quests/event-currency";
import { checkQuestRefresh, refreshIsDue } from "../quests/refresh";
import { stopAction } from "../skilling/action";
import { settleTab } from "./tabs";

const SECOND = 1000;

const guarded = (step: () => void): void => {
  try {
    step();
  } catch (error) {
    console.warn("[heartbeat]", error);
  }
};

function heartbeat(): void {
  liveOn();
  if (platform.visible()) guarded(() => addActivityTime(SECOND));
  if (platform.visible()) guarded(() => addEventEggs(SECOND));
  guarded(_hauntedGuardLive);
  guarded(stampAccountCreated);
  // What a page of recipes says of stocks and times moves on once a second.
  if (screen.currentSkill) refreshTab("skills");
  guarded(showFight);
  removeExpiredToasts();
}

/** A day or a week may have begun while the game was open, and what the open tab shows gets old by itself. */
function keepUpToDate(): void {
  if (refreshIsDue(offsetNow())) checkQuestRefresh();
  if (platform.visible()) settleTab();
}

/** The phone's back button steps out of what is open, then asks before it ends anything. */
function goBack(): void {
  if (screen.currentTab === "skills" && screen.currentSkill) closeSkill();
  else if (modalOpen()) leaveModal();
  else if (fight.currentFight) {
    if (confirm("Stop fighting and flee?")) fleeFight();
  } else if (run.currentAction) {
    if (confirm("Stop current action?")) stopAction();
  } else if (confirm("Exit game?")) platform.phone.exit();
}

/** The timers and listeners that last as long as the page. */
export function startMainTimers(): void {
  every(SECOND, eatOutOfCombat);
  every(SECOND, timedEffectTick);
  every(MINUTE_MS, keepUpToDate);
  if (platform.phone.native) platform.phone.onBackButton(goBack);
  every(SECOND, heartbeat);
  addEventListener("blur", flushPendingActionSave);
  addEventListener("focus", removeExpiredToasts);
}
