import "./combat.css";
import { itemIcon } from "../art/item-icon";
import { getBestiaryBonus } from "../bonuses/bestiary";
import { renderBossArena } from "../bosses/world-boss.screen";
import { ZONES } from "../content/zones";
import { fight } from "../core/fight";
import { fmtCount } from "../core/format";
import { game } from "../core/game";
import { html, type Markup, NOTHING } from "../core/markup";
import { saveGame } from "../core/save";
import { refreshTab, render, screen, type TabScreen } from "../core/screen";
import { show } from "../core/show";
import { changed, tap, typed } from "../core/taps";
import { getItemDisplay, tAmount, tAside, tMisc, tPlace } from "../core/text";
import { after, cancel } from "../core/timers";
import type { ZoneId } from "../core/types";
import { sliderLock } from "../gear/locks.screen";
import { renderPotionTracker } from "../items/effects.screen";
import { renderInfoLine } from "../parts/info-line";
import { renderSkyBuffs } from "../parts/sky-buffs";
import { blessingTile, petTile } from "../skilling/skill-head.screen";
import { renderArena } from "./arena.screen";
import { toggleAutoFight } from "./fight-loop";
import { _autoEatFoods, _noFoodText, eatSoon, type Food, toggleAutoEat, updateAutoEatThreshold } from "./food";
import { monsterList, revealFightButton } from "./monsters.screen";
import { keepLootAtEnd, renderSessionStats, showFoodEaten } from "./session.screen";
import { showStatsLegend, statBoxes } from "./stat-boxes.screen";

// ---- the player's stats and settings

/** What hunting has taught the player about the monster that is being fought. */
function huntBonus(): Markup | false {
  const foe = fight.currentFight;
  if (!foe) return false;
  const { label, dmg, def } = getBestiaryBonus(foe.name);
  const parts = [
    dmg > 0 && tAmount(`+${Math.round(dmg * 100)}%`, tMisc("dmg")),
    def > 0 && tAmount(`+${Math.round(def * 100)}%`, tMisc("def")),
  ].filter((part) => part !== false);
  return parts.length > 0 && html`<span class="hunt-badge">${label} ${parts.join(" · ")}</span>`;
}

const controlSwitch = (label: string, on: boolean, call: Markup): Markup =>
  html`<button class="combat-switch ${on && "on"}" aria-pressed="${String(on)}" ${call}>${label} <b>${on ? tMisc("ON") : tMisc("OFF")}</b></button>`;

/** The slider of the auto-eat threshold answers to touch only while it is unlocked. */
const threshold = { sliderUnlocked: false };

/** A slider that was unlocked and forgotten must not answer to a stray touch. */
const RELOCK_MS = 5000;
let relock: number | null = null;

function toggleSliderLock(): void {
  threshold.sliderUnlocked = !threshold.sliderUnlocked;
  cancel(relock);
  relock = threshold.sliderUnlocked ? after(RELOCK_MS, lockSlider) : null;
  render();
}

function lockSlider(): void {
  threshold.sliderUnlocked = false;
  render();
}

/** The slider moves: only its figure changes. */
function moveThreshold(percent: string): void {
  updateAutoEatThreshold(percent);
  show(document.querySelector(".eat-at output"), html`${game.autoEatThreshold}%`);
}

const thresholdRow = (): Markup => html`
  <div class="eat-at foldable ${threshold.sliderUnlocked && "unlocked"}">
    ${tMisc("Eat at:")}
    <input type="range" min="10" max="90" step="5" value="${game.autoEatThreshold}" aria-label="${tMisc("Eat at:")}"
      ${!threshold.sliderUnlocked && html`disabled`} ${typed(moveThreshold)} ${changed(eatSoon)}>
    <output>${game.autoEatThreshold}%</output>
    ${sliderLock(threshold.sliderUnlocked, tap(toggleSliderLock), "Unlock")}
  </div>`;

const foodLine = (which: "current" | "next", label: string, { name, qty, heal }: Food): Markup => html`
  <div class="foldable"${which === "next" && html` data-next-food-row=""`}>
    <span>${label}</span>
    <span data-${which}-food-icon="">${itemIcon(name, 16)}</span>
    <b data-${which}-food-name="">${getItemDisplay(name)}</b>
    <span data-${which}-food-qty="">${fmtCount(qty)}x · +${heal} HP</span>
  </div>`;

function foodLines(): Markup {
  const [current, next] = _autoEatFoods();
  return current
    ? html`${foodLine("current", tMisc("Current:"), current)}${next && foodLine("next", tMisc("Next:"), next)}`
    : html`<div class="no-food">⚠ ${_noFoodText()}</div>`;
}

/** Brings the food on the page up to date. In a fight the next blow does. */
export function updateFoodDisplay(): void {
  const place = !fight.currentFight && document.querySelector("[data-food-display]");
  if (place) show(place, foodLines());
}

function toggleCombatCtlFold(): void {
  game.combatCtlFold = !game.combatCtlFold;
  saveGame();
  refreshTab("combat");
}

const controls = (zone: ZoneId): Markup => html`
  <div class="card combat-ctl ${game.combatCtlFold && "folded"} ${game.autoEat && "autoeat"}">
    <div class="combat-ctl-head">
      <b>${tPlace(ZONES[zone].name)}</b><span class="text-dim">${tAside(tMisc("My Stats"))}</span>
      <button class="round-btn" title="${tMisc("Stat abbreviations")}" ${tap(showStatsLegend)}>?</button>
      <button class="round-btn fold-btn" aria-label="${tMisc("Settings")}" ${tap(toggleCombatCtlFold)}><i class="fold-arrow open"></i></button>
    </div>
    ${huntBonus()}${statBoxes()}
    <div class="combat-switches foldable">
      ${controlSwitch(tMisc("Autofight"), game.autoFight, tap(toggleAutoFight))}
      ${controlSwitch(tMisc("Autoeat"), game.autoEat, tap(toggleAutoEat))}
    </div>
    ${thresholdRow()}
    <div class="food-display" data-food-display>${foodLines()}</div>
  </div>`;

// ---- the tab

const effectTimers = (): Markup => html`<div id="combat-potion-tracker">${renderPotionTracker()}</div>`;
const tiles = (): Markup => html`<div class="loadout-tiles">${blessingTile()}${petTile()}</div>`;

/** What serves the next fight. */
const loadout = (): Markup => html`<div class="combat-loadout">${tiles()}${effectTimers()}</div>`;

function fightPanel(): Markup {
  const foe = fight.currentFight;
  if (!foe) return loadout();
  if (foe._worldBoss) return html`${renderBossArena()}${loadout()}`;
  return html`
    <div class="card fight-card">
      <div id="fight-arena">${renderArena(foe)}</div>
      ${renderSkyBuffs("combat")}
      <div class="combat-loadout">${effectTimers()}${tiles()}</div>
      ${renderSessionStats()}
    </div>`;
}

/** An attempt is fought in the session of the fight that it interrupts. */
const attemptSession = (): Markup =>
  fight.currentFight?._worldBoss && game.sessionLoot.startTime
    ? html`<div class="card">${renderSessionStats()}</div>`
    : NOTHING;

const isZone = (id: string): id is ZoneId => id in ZONES;
const shownZone = (): ZoneId => (isZone(game.zone) ? game.zone : "meadow");

const renderCombatTab = (): Markup => html`
  <section id="fight-panel" data-style="${game.combatStyle}">${fightPanel()}</section>
  <section id="combat-controls">${controls(shownZone())}</section>
  <section>${renderInfoLine()}</section>
  <section id="attempt-session">${attemptSession()}</section>
  <h2 class="section-title">${tMisc("Monsters")}</h2>
  <section>${monsterList(shownZone())}</section>`;

/** Brings to the page what an exchange of blows has changed. All else changes with a kill, a tap or the time. */
export function showBlows(): void {
  const foe = fight.currentFight;
  if (screen.currentTab !== "combat" || !foe) return;
  if (foe._worldBoss) showFight();
  else show(document.getElementById("fight-arena"), renderArena(foe));
  showFoodEaten();
  show(document.getElementById("combat-controls"), controls(shownZone()));
}

/** The times and rates of a fight move on once a second. */
export function showFight(): void {
  if (screen.currentTab !== "combat" || !fight.currentFight) return;
  show(document.getElementById("fight-panel"), fightPanel());
  show(document.getElementById("attempt-session"), attemptSession());
  keepLootAtEnd(false);
}

export const combatScreen: TabScreen = {
  draw: renderCombatTab,
  drawn(main, isNew) {
    keepLootAtEnd(isNew);
    // Who comes for a monster sees it, whatever fight runs above the list and however far down the last page was read.
    if (isNew && screen.selectedMonster) {
      main.scrollTop = 0;
      revealFightButton("instant");
    }
    // A slider that was moved no longer follows its markup.
    const slider = document.querySelector<HTMLInputElement>(".eat-at input");
    if (slider) slider.value = String(game.autoEatThreshold);
  },
};
