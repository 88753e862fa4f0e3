import "./combat.css";
import { icon, monsterIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { MONSTERS, type Monster } from "../content/monsters";
import { ZONES } from "../content/zones";
import { fmtStatHtml, fmtStatInt } from "../core/format";
import { game } from "../core/game";
import { type Hole, html, type Markup } from "../core/markup";
import { saveGame } from "../core/save";
import { render, screen, scrollToTop, type TabScreen } from "../core/screen";
import { changed, tap, typed } from "../core/taps";
import { getItemDisplay, tMisc, tMon, tPlace, tUI } from "../core/text";
import { after } from "../core/timers";
import type { ZoneId } from "../core/types";
import { renderPotionTracker } from "../items/effects.screen";
import { showStatsLegend } from "../items/previews.screen";
import { getActiveQuestItems } from "../quests/wanted";
import { getPrayerBonuses } from "../skilling/prayers";
import { _skillLoadoutTiles } from "../skilling/skill-head.screen";
import { getPlayerStats } from "../skilling/stats";
import { getBestiaryBonus } from "../town/bestiary";
import { renderArena } from "./arena.screen";
import { fight } from "./fight";
import { startFight, toggleAutoFight } from "./fight-loop";
import { _autoEatFoods, _noFoodText, autoEatWithDelay, type Food, toggleAutoEat, updateAutoEatThreshold } from "./food";
import { gearChoice, toggleSliderLock } from "./gear-choice";
import { netDamageReduction } from "./hits";
import { sliderLock } from "./locks.screen";
import { renderLootTable } from "./loot.screen";
import { fightingSkill } from "./session";
import { keepLootScroll, renderSessionStats } from "./session.screen";

const CROWN = icon("crown", 16);

// ---- the player's stats and settings

const stat = (label: string, value: Hole, look = ""): Markup =>
  html`<div><span>${label}</span><b class="${look}">${value}</b></div>`;

function statsGrid(): Markup {
  const stats = getPlayerStats();
  const reduction = netDamageReduction(stats, getPrayerBonuses()) * 100;
  return html`
    <div class="combat-stats">
      ${stat("ATK", fmtStatInt(stats.atk))}${stat("STR", fmtStatInt(stats.str))}${stat("DEF", fmtStatInt(stats.def))}
      ${stat("RNG", fmtStatInt(stats.rng))}${stat("MAG", fmtStatInt(stats.mag))}
      ${stat("LS", html`${fmtStatHtml(stats.lifesteal * 100)}%`)}
      ${stat("DR", html`${fmtStatHtml(reduction)}%`, reduction < 0 ? "missing" : "")}
    </div>`;
}

/** What hunting has taught the player about the monster that is being fought. */
function huntBonus(): Markup | false {
  const foe = fight.currentFight;
  if (!foe) return false;
  const { label, dmg, def } = getBestiaryBonus(foe.name);
  const parts = [
    dmg > 0 && `+${Math.round(dmg * 100)}% ${tMisc("dmg")}`,
    def > 0 && `+${Math.round(def * 100)}% ${tMisc("def")}`,
  ].filter((part) => part !== false);
  return parts.length > 0 && html`<span class="hunt-badge">${label} ${parts.join(" · ")}</span>`;
}

const onOff = (label: string, on: boolean, call: Markup): Markup =>
  html`<button class="combat-switch ${on && "on"}" aria-pressed="${String(on)}" ${call}>${label} <b>${on ? tMisc("ON") : tMisc("OFF")}</b></button>`;

/** The slider moves: only its figure changes. */
function moveThreshold(percent: string): void {
  updateAutoEatThreshold(percent);
  const figure = document.querySelector(".eat-at output");
  if (figure) figure.textContent = `${game.autoEatThreshold}%`;
}

const EAT_AFTER_MS = 1000;

function dropThreshold(_percent: string): void {
  if (game.autoEat && !fight.currentFight) after(EAT_AFTER_MS, autoEatWithDelay);
}

const thresholdRow = (): Markup => html`
  <div class="eat-at foldable ${gearChoice.sliderUnlocked && "unlocked"}">
    ${tMisc("Eat at:")}
    <input type="range" min="10" max="90" step="5" value="${game.autoEatThreshold}" aria-label="${tMisc("Eat at:")}"
      ${!gearChoice.sliderUnlocked && html`disabled`} ${typed(moveThreshold)} ${changed(dropThreshold)}>
    <output>${game.autoEatThreshold}%</output>
    ${sliderLock(gearChoice.sliderUnlocked, tap(toggleSliderLock))}
  </div>`;

const foodLine = (which: "current" | "next", label: string, { name, qty, heal }: Food): Markup => html`
  <div class="foldable" ${which === "next" && html`data-next-food-row`}>
    <span>${label}</span>
    <span data-${which}-food-icon>${itemIcon(name, 16)}</span>
    <b data-${which}-food-name>${getItemDisplay(name)}</b>
    <span data-${which}-food-qty>${qty}x · +${heal} HP</span>
  </div>`;

function foodLines(): Markup {
  const [current, next] = _autoEatFoods();
  return current
    ? html`${foodLine("current", tMisc("Current:"), current)}${next && foodLine("next", tMisc("Next:"), next)}`
    : html`<div class="no-food">⚠ ${_noFoodText()}</div>`;
}

/** Brings the food on the page up to date. */
export function updateFoodDisplay(): void {
  const place = document.querySelector("[data-food-display]");
  if (place) place.innerHTML = foodLines().text;
}

export function toggleCombatCtlFold(): void {
  game.combatCtlFold = !game.combatCtlFold;
  saveGame();
  document.querySelector(".combat-ctl")?.classList.toggle("folded", game.combatCtlFold);
}

const controls = (zone: ZoneId): Markup => html`
  <div class="card combat-ctl ${game.combatCtlFold && "folded"} ${game.autoEat && "autoeat"}">
    <div class="combat-ctl-head">
      <b>${tPlace(ZONES[zone].name)}</b><span class="text-dim">(${tMisc("My Stats")})</span>${huntBonus()}
      <button class="round-btn" title="${tMisc("Stat Abbreviations")}" ${tap(showStatsLegend)}>?</button>
      <button class="round-btn fold-btn" aria-label="${tMisc("Settings")}" ${tap(toggleCombatCtlFold)}>▾</button>
    </div>
    ${statsGrid()}
    <div class="combat-switches foldable">
      ${onOff(tMisc("Autofight"), game.autoFight, tap(toggleAutoFight))}
      ${onOff(tMisc("Autoeat"), game.autoEat, tap(toggleAutoEat))}
    </div>
    ${thresholdRow()}
    <div class="food-display" data-food-display>${foodLines()}</div>
  </div>`;

// ---- the monsters of the zone

const SCROLL_AFTER_MS = 50;
const SCROLL_MARGIN = 10;

/** Opens a monster in the list, or closes it. */
export function selectMonster(id: string): void {
  const here = monstersOf(game.zone).some((monster) => monster.id === id);
  screen.selectedMonster = here && screen.selectedMonster !== id ? id : null;
  render();
  if (screen.selectedMonster) after(SCROLL_AFTER_MS, revealFightButton);
}

/** The navigation bar covers the end of the page. */
function revealFightButton(): void {
  const button = document.getElementById("fight-btn-container")?.getBoundingClientRect();
  const bar = document.getElementById("nav-bar")?.getBoundingClientRect();
  if (!button || !bar) return;
  const hidden = button.bottom - bar.top + SCROLL_MARGIN;
  if (hidden > 0) document.getElementById("main")?.scrollBy({ top: hidden, behavior: "smooth" });
}

function fightMonster(id: string): void {
  startFight(id);
  scrollToTop();
}

const isZone = (id: string): id is ZoneId => id in ZONES;
const monstersOf = (zone: string): readonly Monster[] => (isZone(zone) ? MONSTERS[zone] : []);

function monsterRow(monster: Monster, wanted: ReturnType<typeof getActiveQuestItems>): Markup {
  const { id, name, level, hp, atk, boss } = monster;
  const selected = screen.selectedMonster === id;
  const fighting = fight.currentFight?.id === id;
  const rank = wanted[id];
  const { label } = getBestiaryBonus(name);
  return html`
    <div>
      <button class="monster-item ${boss && "boss"} ${selected && "active"} ${fighting && "fighting"}"
        aria-expanded="${String(selected)}" ${tap(selectMonster, id)}>
        ${monsterIcon(monster, 32)}
        <span class="monster-text">
          <b>${boss && CROWN} ${tMon(name)} ${fighting && "⚔"}
            ${rank && html`<i title="Quest target (${rank} rank)">${icon(`rank_${rank.toLowerCase()}`, 16)}</i>`}</b>
          <span>${tMisc("Lvl")} ${level} | HP ${hp} | ATK ${atk}</span>
        </span>
        ${label && html`<i class="hunt-badge" title="Hunter's Lodge tier ${label}">${label}</i>`}
        ${boss && html`<i class="boss-badge">${tMisc("BOSS")}</i>`}
      </button>
      ${selected && monsterDetails(monster, fighting)}
    </div>`;
}

const monsterDetails = (monster: Monster, fighting: boolean): Markup => html`
  <div class="monster-details">
    ${renderLootTable(monster)}
    <div id="fight-btn-container">
      <button class="btn fight-btn" data-tut="fight-btn" ${tap(fightMonster, monster.id)}>
        ${fighting ? tUI("Fighting...") : `${tUI("Fight")} ${tMon(monster.name)}`}</button>
    </div>
  </div>`;

// ---- the tab

/** What serves a fight: effects under way, the blessing and the pet. */
const loadout = (): Markup => html`
  <div class="combat-loadout">
    <div id="combat-potion-tracker">${renderPotionTracker()}</div>
    ${_skillLoadoutTiles(fightingSkill())}
  </div>`;

export function renderCombatTab(): Markup {
  const zone = isZone(game.zone) ? game.zone : "meadow";
  game.zone = zone;
  const foe = fight.currentFight;
  const wanted = getActiveQuestItems();
  return html`
    <div id="combat-tab">
      <div id="fight-panel">${foe ? html`<div class="card fight-card">${renderArena(foe)}${loadout()}${renderSessionStats()}</div>` : loadout()}</div>
      ${controls(zone)}
      <h2 class="section-title">${tMisc("Monsters")}</h2>
      <div class="monster-list">${monstersOf(zone).map((monster) => monsterRow(monster, wanted))}</div>
    </div>`;
}

export const combatScreen: TabScreen = {
  draw: renderCombatTab,
  patch: true,
  keep() {
    const scrollLoot = keepLootScroll();
    return () => {
      scrollLoot();
      // A slider that was moved no longer follows its markup.
      const slider = document.querySelector<HTMLInputElement>(".eat-at input");
      if (slider) slider.value = String(game.autoEatThreshold);
    };
  },
};
