import "./sessions.css";
import { closeLayer, cover } from "../core/dialogs";
import { fmtTime } from "../core/format";
import { game } from "../core/game";
import { getLevel, MAX_LEVEL } from "../core/levels";
import { html, type Markup, NOTHING } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tGoalHit, tHud, tMisc, tN, tSkill, tTimeToLvl } from "../core/text";
import { after } from "../core/timers";
import { notify } from "../core/toasts";
import type { SkillId } from "../core/types";
import { fact } from "../parts/figures";
import { _questEtaRows } from "../quests/estimates.screen";
import { _confirmSkillGoal, clearSkillGoal, goalReached, timeToGoal } from "./goals";

const FOCUS_AFTER_MS = 50;

/** How long a session still takes: to the next level, if that is worth telling, to its quests, and to the skill's goal. */
export const waits = (skill: SkillId, xpHr: number, toNextMs: number | null): Markup => html`
  ${toNextMs !== null && fact(tTimeToLvl(getLevel(game.skills[skill]) + 1), fmtTime(toNextMs), "text-purple")}
  ${_questEtaRows()}
  ${renderGoalRow(skill, xpHr)}`;

/** The row of a session that sets, shows and clears the skill's goal. A goal that is reached is announced by it. */
function renderGoalRow(skill: SkillId, xpHr: number): Markup {
  const goal = game.skillGoals[skill];
  const atTop = getLevel(game.skills[skill]) >= MAX_LEVEL;
  if (!goal) {
    if (atTop) return NOTHING;
    return html`<div class="session-fact" ${tap(setSkillGoal, skill)}>
      <span>${tHud("Goal")}</span><b class="goal-pill text-green">${tHud("+ Set Goal")}</b></div>`;
  }
  const clear = html`<button class="goal-pill missing" ${tap(clearSkillGoal, skill)}>${tHud("Clear")}</button>`;
  if (goalReached(skill)) {
    return atTop
      ? NOTHING
      : html`<div class="session-fact"><span class="text-green">${tGoalHit(goal)}</span>${clear}</div>`;
  }
  const ms = timeToGoal(skill, xpHr);
  return html`<div class="session-fact" ${tap(setSkillGoal, skill)}>
    <span>${tTimeToLvl(goal)}</span><b class="text-gold">${ms === null ? "—" : fmtTime(ms)}</b>${clear}</div>`;
}

// ---- the window that asks for the level

const ID = "goal-popup";

const _cancelSkillGoal = (): void => closeLayer(ID);

function setSkillGoal(skill: SkillId): void {
  _cancelSkillGoal();
  const level = getLevel(game.skills[skill]);
  if (level >= MAX_LEVEL) {
    notify(tN("Already at max level"));
    return;
  }
  const content = html`
    <div>${_fill(tMisc("{0} Goal · Lvl {1} now"), tSkill(skill), level)}</div>
    <div class="goal-controls">
      <input id="goalLvlInput" type="text" inputmode="numeric" autocomplete="off" maxlength="3"
        value="${game.skillGoals[skill] ?? level + 1}">
      <button class="btn" ${tap(confirmGoal, skill, level)}>${tMisc("goal_set")}</button>
      <button class="btn" aria-label="${tMisc("Cancel")}" ${tap(_cancelSkillGoal)}>×</button>
    </div>`;
  cover(ID, "", content).addEventListener("keydown", ({ key }) => {
    if (key === "Enter") confirmGoal(skill, level);
    if (key === "Escape") _cancelSkillGoal();
  });
  after(FOCUS_AFTER_MS, () => field()?.select());
}

const field = (): HTMLInputElement | null => document.querySelector("#goalLvlInput");

/** A goal that is none leaves the window open, ready for another one. */
function confirmGoal(skill: SkillId, level: number): void {
  if (_confirmSkillGoal(skill, level, field()?.value ?? "")) _cancelSkillGoal();
}
