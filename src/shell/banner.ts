import { icon, monsterIcon, skillIcon } from "../art/icon";
import { fleeFight } from "../combat/fight-loop";
import { SKILL_BOSS, WORLD_BOSS } from "../content/weekly-bosses";
import { monotonicNow } from "../core/clock";
import { fight } from "../core/fight";
import { type Hole, html, type Markup, NOTHING } from "../core/markup";
import { run } from "../core/run";
import { screen, switchTab } from "../core/screen";
import { show } from "../core/show";
import { rowText } from "../core/syllables";
import { tap } from "../core/taps";
import { _fill, _skillDisplayName, tMisc, tMon, tPlace } from "../core/text";
import { afterPaint } from "../core/timers";
import { fillTo } from "../parts/controls";
import { stopAction } from "../skilling/action";
import { workName } from "../skilling/names";
import { openSkill } from "../skilling/skills.screen";
import { wbConfirmEndAttempt } from "../world/end-attempt";
import { attempt, skillBossFor } from "../world/weekly-bosses";

interface Banner {
  picture: Markup;
  name: Hole;
  nameColour?: string;
  detail: string;
  /** 0 to 100. */
  percent: number;
  colour: string;
  end: Markup;
  open: Markup;
  tip: string;
}

function openRunningSkill(): void {
  if (run.currentAction) openSkill(run.currentAction.skill);
}

const endButton = (label: string, call: Markup): Markup =>
  html`<button class="btn btn-sm status-end" ${call}>${label}</button>`;

const bossPicture = (path: string): Markup =>
  html`<img src="${path}" width="20" height="20" alt="" style="image-rendering:pixelated">`;

const ticksLeft = (left: number, all: number): number => Math.max(0, Math.min(100, (left / all) * 100));

function skillBossBanner(): Banner | null {
  if (!attempt._swbActive || screen.currentTab === "skillboss") return null;
  const boss = skillBossFor(attempt._swbAttemptWeek || undefined);
  return {
    picture: bossPicture(boss.img),
    name: tMon(boss.name),
    nameColour: boss.color,
    detail: tMisc("Attempt"),
    percent: ticksLeft(attempt._swbTicksLeft, SKILL_BOSS.attemptTicks),
    colour: boss.color,
    end: endButton(tMisc("End"), tap(wbConfirmEndAttempt)),
    open: tap(switchTab, "skillboss"),
    tip: "",
  };
}

function fightBanner(): Banner | null {
  const foe = fight.currentFight;
  if (!foe || screen.currentTab === "combat") return null;
  const open = tap(switchTab, "combat");
  const tip = tMisc("Tap to open combat");
  if (foe._worldBoss) {
    return {
      picture: bossPicture(WORLD_BOSS.img),
      name: tMon(foe.name),
      nameColour: WORLD_BOSS.color,
      detail: tMisc("Attempt"),
      percent: ticksLeft(attempt._wbTicksLeft, WORLD_BOSS.attemptTicks),
      colour: WORLD_BOSS.color,
      end: endButton(tMisc("End"), tap(wbConfirmEndAttempt)),
      open,
      tip,
    };
  }
  return {
    picture: monsterIcon(foe, 20),
    name: html`${foe.boss && icon("crown", 14)} ${tMon(foe.name)}`,
    detail: `${tMisc("Lvl")} ${foe.level}`,
    percent: Math.max(0, (foe.currentHp / foe.hp) * 100),
    colour: "var(--red)",
    end: endButton(tPlace("Flee"), tap(fleeFight)),
    open,
    tip,
  };
}

function actionBanner(): Banner | null {
  const action = run.currentAction;
  if (!action) return null;
  const detail = action.displayName ? tMisc(action.displayName) : _skillDisplayName(action.skill);
  return {
    picture: skillIcon(action.skill, 20),
    name: rowText(workName(action)),
    detail,
    percent: run.actionProgress,
    colour: "var(--purple)",
    end: endButton(tMisc("Stop"), tap(stopAction)),
    open: tap(openRunningSkill),
    tip: _fill(tMisc("Tap to open {0}"), detail),
  };
}

/** Shows what runs while the player looks elsewhere. */
export function updateStatusBanner(): void {
  endOtherGlide();
  const banner = skillBossBanner() ?? fightBanner() ?? actionBanner();
  show(document.getElementById("status-banner-container"), banner ? draw(banner) : NOTHING);
}

/** Where the bar of what runs was at the last tick, and how it glides on from there, in percent and milliseconds. */
const progress = { bar: null as HTMLElement | null, percent: 0, at: 0, pace: 0, glide: null as Animation | null };
let subject: object | null = null;
const glided = { from: 0, at: 0, pace: 0 };

/** The bar may be off by so much, and by what a tick brings. */
const OFF = 3;
/** Nothing moves so far in a tick: something new has begun. */
const LEAP = 50;

/** It rests at its end until the next way begins: an end of its own would cost frames. */
const REST_MS = 2000;
/** It moves by a percent at a time, about a pixel, and no more often than this: in between the phone has nothing to draw. */
const STEP_MS = 33;

/** Lets the bar go on from where it was a moment ago. */
function glide(bar: HTMLElement, percent: number, at: number, pace: number): void {
  if (bar !== progress.bar) return;
  Object.assign(glided, { from: percent, at, pace });
  progress.glide?.cancel();
  const end = pace > 0 ? 100 : pace < 0 ? 0 : percent;
  const ms = pace && (end - percent) / pace;
  const steps = Math.ceil(Math.min(Math.abs(end - percent), ms / STEP_MS)) || 1;
  const way = {
    translate: [fillTo(percent), fillTo(end), fillTo(end)],
    offset: [0, ms / (ms + REST_MS), 1],
    easing: `steps(${steps})`,
  };
  progress.glide = bar.animate(way, { duration: ms + REST_MS, fill: "forwards" });
  progress.glide.currentTime = monotonicNow() - at;
}

/** The bar stays when something else runs, and must not go on as before. */
function endOtherGlide(): void {
  const now = attempt._swbActive ? attempt : (fight.currentFight ?? run.currentAction);
  if (now === subject) return;
  subject = now;
  progress.bar = null;
  progress.glide?.cancel();
}

/** Keeps the bar moving as fast as the last ticks did. Ten steps a second would make the browser draw as often. */
export function showProgress(percent: number): void {
  endOtherGlide();
  const bar = document.getElementById("status-prog");
  const now = monotonicNow();
  const step = percent - progress.percent;
  const leaps = Math.abs(step) > LEAP;
  if (bar !== progress.bar) progress.pace = 0;
  else if (!leaps) progress.pace = step / (now - progress.at);
  Object.assign(progress, { bar, percent, at: now });
  if (!bar) return;
  const shown = glided.from + glided.pace * (now - glided.at);
  if (glided.pace && progress.pace && !leaps && Math.abs(shown - percent) < OFF + Math.abs(step)) return;
  const { pace } = progress;
  afterPaint(() => glide(bar, percent, now, pace));
}

const draw = (b: Banner): Markup => html`
  <div class="status-banner" title="${b.tip}" ${b.open}>
    <span class="status-picture">${b.picture}</span>
    <span class="status-name" style="${b.nameColour ? `color:${b.nameColour}` : ""}">${b.name}</span>
    <span class="status-detail">${b.detail}</span>
    <div class="status-track"><div id="status-prog" style="translate:${fillTo(b.percent)};background:${b.colour}"></div></div>
    ${b.end}
  </div>`;
