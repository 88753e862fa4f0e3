import { bar, wbSepLabel } from "../parts/controls";
import "./look.css";
import { itemIcon } from "../art/item-icon";
import type { WeeklyBossRecord } from "../core/boss-record";
import { DAY_MS, HOUR_MS, serverClock } from "../core/clock";
import { fmt, fmtTime } from "../core/format";
import { boldIn, type Hole, html, inColour, type Markup } from "../core/markup";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { getItemDisplay, tAttLeft, tMisc, tMon } from "../core/text";
import { asPercent, hasStored } from "./attempt";
import { BOSS_TICK_MS } from "./record";

/* How the weekly bosses look, wherever they appear. */

interface Shown {
  id: string;
  name: string;
  level: number;
  img: string;
  color: string;
}

/** The time left of a week: "2d 5h", and under a day as any other duration. */
export const wbFmtLeft = (ms: number): string =>
  ms < DAY_MS
    ? fmtTime(ms)
    : `${Math.floor(ms / DAY_MS)}${tMisc("u_d")} ${Math.floor((ms % DAY_MS) / HOUR_MS)}${tMisc("u_h")}`;

export const bossTitle = ({ name, color }: Shown): Markup =>
  html`<h2 class="boss-title" style="color:${color}">${tMon(name)}</h2>`;

/** The boss in its own place, with what is to be said of it below. Nobody knows how much it can bear. */
export const bossCard = ({ id, name, level, img, color }: Shown, ...below: Hole[]): Markup => html`
  <div class="card boss-card" style="--accent:${color}">
    <div class="boss-place" data-host="${id}"></div>
    <div class="boss-scene">
      <div class="boss-picture"><img src="${img}" alt="" width="80" height="80"></div>
      <div id="combat-fx-arena" data-host></div>
    </div>
    <div class="boss-name"><b>${tMon(name)}</b><span>${tMisc("Level")} ${level}</span></div>
    <div class="boss-hp">???</div>
    ${below}
  </div>`;

/** A line with what it is about at the left and its value at the right. */
export const bossFact = (label: Hole, value: Hole): Markup =>
  html`<div class="boss-fact"><span>${label}</span><span>${value}</span></div>`;

/** The pieces of the boss's set that are worn, and what they give by now. */
export const setFact = (colour: string, label: string, pieces: number, bonus: string | null): Markup =>
  bossFact(label, bonus ? html`${boldIn(colour, `${pieces}/6`)} ${inColour(colour, bonus)}` : html`<b>${pieces}/6</b>`);

/** The week's attempts, and the way to the rules. */
export const attemptsLine = (left: number, all: number, title: string, showHelp: () => void): Markup => html`
  <div class="boss-head">
    <span>${tAttLeft(left, all)}</span>
    <button class="round-btn" title="${title}" ${tap(showHelp)}>?</button>
  </div>`;

interface Start {
  start(fromResume: boolean): void;
  begin: string;
  resume: string;
}

/** Begins an attempt or goes on with the stored one, or says why neither can be done. */
export function startButton(record: WeeklyBossRecord, left: number, { start, begin, resume }: Start): Markup {
  const stored = hasStored(record);
  const obstacle = !serverClock.confirmed
    ? tMisc("Waiting for server clock...")
    : !left && !stored && tMisc("No attempts left this week");
  return obstacle
    ? html`<button class="btn boss-start" disabled>${obstacle}</button>`
    : html`<button class="btn boss-start" ${tap(start, stored)}>${stored ? resume : begin}</button>`;
}

const picture = (name: string): Markup => html`<span title="${name}">${itemIcon(name, 32)}</span>`;

export const pictures = (names: readonly string[]): Markup => html`<div class="boss-items">${names.map(picture)}</div>`;

export const pictureGroup = (label: string, names: readonly string[]): Markup =>
  html`${wbSepLabel(label)}${pictures(names)}`;

/** With the chest that the damage gave a chance for: whether it was won, the spoils tell. */
export const bestAttempt = (dmg: number, chest: string, colour: string): Markup =>
  bossFact(
    tMisc("Best attempt this week:"),
    html`${boldIn(colour, fmt(dmg))}${dmg > 0 && ` · ${getItemDisplay(chest)}`}`,
  );

// ---- the attempt under way

export interface LiveAttempt {
  ticks: number;
  /** As it is shown, after its label. */
  dmg: string;
  dmgLabel: string;
  /** The chest that the damage reaches by now, and its chance. */
  chest: string;
  chance: number;
  /** How much time is left, from 0 to 100, where a bar shows it too. */
  share?: number;
}

const lines = (now: LiveAttempt): Markup => html`
  ${bossFact(tMisc("Attempt ends in"), html`<b>${fmtTime(now.ticks * BOSS_TICK_MS)}</b>`)}
  ${now.share !== undefined && bar(now.share, "var(--accent)")}
  ${bossFact(now.dmgLabel, html`<b class="boss-dmg">${now.dmg}</b>`)}
  <div class="boss-odds"><b>${itemIcon(now.chest, 24)} ${getItemDisplay(now.chest)}</b><b>${asPercent(now.chance)}%</b></div>`;

export const liveAttempt = (now: LiveAttempt): Markup =>
  html`<div class="boss-live" id="boss-live">${lines(now)}</div>`;

/** Brings the attempt on the page up to date after a tick. */
export const updateLiveAttempt = (now: LiveAttempt): void =>
  void show(document.getElementById("boss-live"), lines(now));
