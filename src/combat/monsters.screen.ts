import { icon, monsterIcon } from "../art/icon";
import { getBestiaryBonus } from "../bonuses/bestiary";
import { MONSTERS, type Monster } from "../content/monsters";
import { fight } from "../core/fight";
import { fmtCount } from "../core/format";
import { html, type Markup } from "../core/markup";
import { render, screen, scrollToTop } from "../core/screen";
import { tap } from "../core/taps";
import { _fill, tMisc, tMon, tUI } from "../core/text";
import { after } from "../core/timers";
import type { ZoneId } from "../core/types";
import { getActiveQuestItems } from "../quests/wanted";
import { startFight } from "./fight-loop";
import { renderLootTable } from "./loot-table.screen";

const CROWN = icon("crown", 16);

const SCROLL_AFTER_MS = 50;
const SCROLL_MARGIN = 10;

/** Opens a monster in the list, or closes it. */
function selectMonster(id: string): void {
  screen.selectedMonster = screen.selectedMonster === id ? null : id;
  render();
  if (screen.selectedMonster) after(SCROLL_AFTER_MS, () => revealFightButton("smooth"));
}

/** Scrolls down to the button that begins the fight. The navigation bar covers the end of the page. */
export function revealFightButton(behavior: ScrollBehavior): void {
  const end = document.getElementById("fight-btn-container")?.getBoundingClientRect().bottom;
  const bar = document.getElementById("nav-bar")?.getBoundingClientRect().top;
  const hidden = (end ?? 0) - (bar ?? 0) + SCROLL_MARGIN;
  if (end && hidden > 0) document.getElementById("main")?.scrollBy({ top: hidden, behavior });
}

function fightMonster(id: string): void {
  startFight(id);
  scrollToTop();
}

function monsterRow(monster: Monster, wanted: ReturnType<typeof getActiveQuestItems>): Markup {
  const { id, name, level, hp, atk, boss } = monster;
  const selected = screen.selectedMonster === id;
  const fighting = fight.currentFight?.id === id;
  // Quests name a boss by its id, and every other monster by its name.
  const rank = wanted[id] ?? wanted[name];
  const { label } = getBestiaryBonus(name);
  return html`
    <div>
      <button class="monster-item list-row ${boss && "boss"} ${selected && "active"} ${fighting && "fighting"}"
        aria-expanded="${String(selected)}" ${tap(selectMonster, id)}>
        ${monsterIcon(monster, 28)}
        <span class="monster-text">
          <b>${boss && CROWN} ${tMon(name)} ${fighting && "⚔"}
            ${rank && html`<i title="Quest target (${rank} rank)">${icon(`rank_${rank.toLowerCase()}`, 16)}</i>`}</b>
          <span><i>${tMisc("Lvl")} ${level}</i> | <i>HP ${fmtCount(hp)}</i> | <i>ATK ${fmtCount(atk)}</i></span>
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
        ${fighting ? tUI("Fighting...") : _fill(tUI("Fight {0}"), tMon(monster.name))}</button>
    </div>
  </div>`;

/** The monsters of a zone, in the order of their strength. */
export function monsterList(zone: ZoneId): Markup {
  const wanted = getActiveQuestItems();
  return html`<div class="monster-list">${MONSTERS[zone].map((monster) => monsterRow(monster, wanted))}</div>`;
}
