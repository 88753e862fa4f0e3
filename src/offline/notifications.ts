import { deviceNow, MINUTE_MS } from "../core/clock";
import { fight } from "../core/fight";
import { game, hasGame } from "../core/game";
import { run } from "../core/run";
import { saveState } from "../core/save";
import { isOn, type Switch, toggleSwitch } from "../core/switches";
import { tN } from "../core/text";
import { after, every } from "../core/timers";
import { notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { foodPlan, goalPlan, materialsPlan, type Plan, questPlan } from "./notif-plans";

/*
 * The phone keeps what it was told until it is due or called off, whatever becomes of the game. So there is at most one
 * notification of each kind, and every change of what runs plans it anew.
 */

interface Kind {
  id: number;
  name: string;
  setting: Switch;
  colour: string;
  plan(): Plan;
  /** Grows with every change of the plan. Who has waited for the phone meanwhile finds out that it was overtaken. */
  generation: number;
}

const _MATS_NOTIF_ID = 1001;
const _GOAL_NOTIF_ID = 1002;
const _QUEST_NOTIF_ID = 1003;
const _FOOD_NOTIF_ID = 1004;

const kind = (id: number, name: string, setting: Switch, colour: string, plan: () => Plan): Kind => ({
  id,
  name,
  setting,
  colour,
  plan,
  generation: 0,
});

const MATERIALS = kind(_MATS_NOTIF_ID, "mats-out", "matsOutNotif", "#a78bfa", materialsPlan);
const GOAL = kind(_GOAL_NOTIF_ID, "goal", "goalNotif", "#4ade80", goalPlan);
const QUEST = kind(_QUEST_NOTIF_ID, "quest", "questDoneNotif", "#60a5fa", questPlan);
const FOOD = kind(_FOOD_NOTIF_ID, "food", "foodOutNotif", "#f87171", foodPlan);

/** What is planned while the player is here; food waits for the leave. */
const AHEAD = [MATERIALS, GOAL, QUEST];

// ---- permission

const GRANTED = "granted";

/** Asks the player where it is still open. */
async function _ensureNotifPermission(): Promise<boolean> {
  const service = platform.phone.notifications;
  if (!service) {
    console.warn("Notifications are not available here");
    return false;
  }
  try {
    const state = await service.permission();
    console.log("Notif permission status:", state);
    if (state === GRANTED) return true;
    const answer = await service.requestPermission();
    console.log("Notif permission after request:", answer);
    return answer === GRANTED;
  } catch (error) {
    console.warn("notif perm check failed", error);
    return false;
  }
}

async function _notifAlreadyGranted(): Promise<boolean> {
  try {
    return (await platform.phone.notifications?.permission()) === GRANTED;
  } catch {
    return false;
  }
}

/** Several notices are planned at once, and the phone puts one question to the player. */
let question: Promise<boolean> | null = null;

async function mayPlan(): Promise<boolean> {
  if (await _notifAlreadyGranted()) return true;
  // A question would interrupt the start, which ends with one of its own.
  if (!saveState.startupDone) return false;
  question ??= _ensureNotifPermission().finally(() => {
    question = null;
  });
  return question;
}

// ---- planning

async function callOff(kind: Kind): Promise<void> {
  kind.generation++;
  await platform.phone.notifications?.cancel([kind.id]).catch(() => {});
}

/** Plans a kind anew, or calls it off when there is nothing to tell. */
async function plan(kind: Kind, allowed = mayPlan): Promise<void> {
  const service = platform.phone.notifications;
  if (!service) return;
  try {
    const notice = isOn(kind.setting) ? kind.plan() : null;
    if (notice === "as planned") return;
    const generation = ++kind.generation;
    if (notice && !(await allowed())) return;
    if (kind.generation !== generation) return;
    await service.cancel([kind.id]).catch(() => {});
    if (!notice || kind.generation !== generation) return;
    const look = { smallIcon: "ic_stat_name", iconColor: kind.colour };
    await service.schedule([{ id: kind.id, ...notice, ...look }]);
  } catch (error) {
    console.warn(`${kind.name} notif schedule failed`, error);
  }
}

/** What runs has changed. */
export function planAhead(): void {
  if (hasGame()) for (const kind of AHEAD) void plan(kind);
}

/** Rates and stocks drift from what was foretold. While the player is away nothing moves, so the plans of the leave hold. */
async function refresh(): Promise<void> {
  if (!hasGame() || !platform.visible() || !(run.currentAction || fight.currentFight)) return;
  if (await _notifAlreadyGranted()) planAhead();
}

const ASK_AFTER_MS = 3000;

/** Start-up is over, well or not. What an earlier run had planned may never happen now. */
export function notificationsAfterStart(): void {
  every(MINUTE_MS, () => void refresh());
  _foodNotifOnReturn();
  if (!run.currentAction && !fight.currentFight) for (const kind of AHEAD) void callOff(kind);
  if (platform.phone.native && !(hasGame() && game.matsOutNotif === false))
    after(ASK_AFTER_MS, () => void _ensureNotifPermission());
}

// ---- food

const SAME_LEAVE_MS = 2000;

/** Device time of the last leave that planned the warning; 0 once the player is back. */
let _foodNotifLeftAt = 0;

/** One leave shows in two or three ways. */
export function _foodNotifOnLeave(): void {
  const now = deviceNow();
  if (now - _foodNotifLeftAt < SAME_LEAVE_MS) return;
  _foodNotifLeftAt = now;
  void plan(FOOD, _notifAlreadyGranted);
}

export function _foodNotifOnReturn(): void {
  _foodNotifLeftAt = 0;
  void callOff(FOOD);
}

// ---- the settings

async function toggle(kind: Kind, planned: readonly Kind[]): Promise<void> {
  toggleSwitch(kind.setting);
  if (!isOn(kind.setting)) await callOff(kind);
  else if (await _ensureNotifPermission()) for (const each of planned) void plan(each);
  else if (platform.phone.native)
    notify(tN("Notification permission needed. Enable in phone Settings → Apps → Quillfen."), "error");
}

export const toggleMatsOutNotif = (): Promise<void> => toggle(MATERIALS, AHEAD);
export const toggleGoalNotif = (): Promise<void> => toggle(GOAL, [GOAL]);
export const toggleQuestDoneNotif = (): Promise<void> => toggle(QUEST, [QUEST]);
export const toggleFoodOutNotif = (): Promise<void> => toggle(FOOD, []);
