import "./sessions.css";
import { skillIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { SS_TYPE_COLOR } from "../content/skill-colors";
import { TREASURE_COLOR, TREASURE_ITEMS } from "../content/treasures";
import { passingCard } from "../core/dialogs";
import { fmt, fmtTime } from "../core/format";
import { game, type SkillSession } from "../core/game";
import { itemHasRarity } from "../core/holdings";
import { getLevel } from "../core/levels";
import { type Hole, html, type Markup, NOTHING } from "../core/markup";
import { refreshTab, render, screen } from "../core/screen";
import { deservesSummary, sessionMs } from "../core/tally";
import { tap } from "../core/taps";
import {
  getItemDisplay,
  type ReportVerb,
  tHud,
  tMisc,
  tOff,
  tSection,
  tSessionOf,
  tSkill,
  tTimeToLvl,
} from "../core/text";
import type { SkillId } from "../core/types";
import { getPetDef } from "../pets/pets";
import { _reduceRaritiesByPetBonus } from "../pets/shares";
import { getEventColor, getEventGrad, isEventLoot } from "../world/calendar";
import { inGradient } from "./descriptions.screen";
import { renderGoalRow } from "./goals.screen";
import {
  _petBonusSection,
  _swbOpenedSection,
  _treasureSection,
  _wbOpenedSection,
  goldChip,
  itemChip,
  lootGroup,
  tierChips,
} from "./loot-groups.screen";
import {
  closeSkillSession,
  getSkillSessionRates,
  materialsLastMs,
  type Rates,
  resetSkillSession,
  successRate,
  timeToNextLevel,
} from "./sessions";
import { _skpHead, skillColour } from "./skill-head.screen";
import { _ssTitle } from "./subject";

/** A session that counts something. */
type Running = SkillSession & { skill: SkillId };
const isRunning = (session: SkillSession): session is Running => session.startTime !== null && session.skill !== null;

// ---- the figures

const figure = (label: string, value: Hole, look = ""): Markup =>
  html`<div><b class="${look}">${value}</b><span>${label}</span></div>`;

const fact = (label: string, value: string, look: string): Markup =>
  html`<div class="session-fact"><span>${label}</span><b class="${look}">${value}</b></div>`;

function thievingFigures(session: Running, { goldHr }: Rates): Markup {
  const rate = successRate(session);
  const look = rate === null ? "" : rate >= 80 ? "text-green" : rate >= 50 ? "text-gold" : "missing";
  return html`
    ${figure(tHud("Gold Stolen"), fmt(session.gold ?? 0), "text-gold")}
    ${figure(tHud("Gold/hr"), fmt(goldHr), "text-gold")}
    ${figure(tHud("Caught"), fmt(session.caught ?? 0), "missing")}
    ${figure(tHud("Success Rate"), rate === null ? "—" : `${rate}%`, look)}`;
}

function figures(session: Running): Markup {
  const rates = getSkillSessionRates();
  const { skill } = session;
  const toLevel = timeToNextLevel(skill, rates.xpHr);
  const materials = materialsLastMs();
  return html`
    <div class="session-figures">
      ${figure(tHud("XP"), fmt(Math.floor(session.xp)))}
      ${figure(tHud("XP/hr"), fmt(rates.xpHr), "text-blue")}
      ${figure(tHud("Actions"), session.count)}
      ${figure(tHud("Actions/hr"), fmt(rates.actHr))}
      ${skill === "thieving" && thievingFigures(session, rates)}
    </div>
    ${toLevel !== null && fact(tTimeToLvl(getLevel(game.skills[skill]) + 1), fmtTime(toLevel), "text-purple")}
    ${renderGoalRow(skill, rates.xpHr)}
    ${materials > 0 && fact(tHud("Mats last"), fmtTime(materials), "text-gold")}`;
}

// ---- what was gained

const VERBS: Partial<Record<SkillId, ReportVerb>> = {
  woodcutting: "Gathered",
  mining: "Gathered",
  fishing: "Gathered",
  cooking: "Cooked",
  smithing: "Smithed",
  crafting: "Crafted",
  alchemy: "Brewed",
  arcane_arts: "Imbued",
  thieving: "Stolen",
};

type Found = [name: string, qty: number];

/** Items by where they are listed. Gear has rows of its own, by tier. */
function sortFinds(items: SkillSession["items"]): { events: Found[]; pets: Found[]; others: Found[] } {
  const finds = { events: [] as Found[], pets: [] as Found[], others: [] as Found[] };
  for (const [name, qty] of Object.entries(items)) {
    if (getPetDef(name)) finds.pets.push([name, qty]);
    else if (isEventLoot(name)) finds.events.push([name, qty]);
    else finds.others.push([name, qty]);
  }
  return finds;
}

function finds(session: Running): Markup {
  const { petBonusItems = {}, petBonusRarities, petBonusGold = 0, itemRarities = {}, skill } = session;
  const { events, pets, others } = sortFinds(session.items);
  const withoutPets = (found: Found[]): Found[] =>
    found.map(([name, qty]): Found => [name, qty - (petBonusItems[name] ?? 0)]).filter(([, qty]) => qty > 0);
  return html`
    ${lootGroup(
      inGradient(getEventGrad(), tOff("Event Items")),
      getEventColor(),
      withoutPets(events).map(([name, qty]) => itemChip(name, qty, getEventColor())),
    )}
    ${lootGroup(
      tSection("Pets", "Found"),
      "var(--purple)",
      pets.map(([name, qty]) => itemChip(name, qty, "var(--purple)")),
    )}
    ${lootGroup(tSection("Items", VERBS[skill] ?? "Gained"), "var(--text)", [
      skill === "thieving" && goldChip((session.gold ?? 0) - petBonusGold),
      ...tierChips(_reduceRaritiesByPetBonus(Object.values(itemRarities), petBonusRarities)),
      ...withoutPets(others)
        .filter(([name]) => !itemHasRarity(name))
        .map(([name, qty]) => itemChip(name, qty, TREASURE_ITEMS.has(name) ? TREASURE_COLOR : undefined)),
    ])}
    ${_treasureSection(session)}${_wbOpenedSection(session)}${_swbOpenedSection(session)}${_petBonusSection(session)}`;
}

// ---- the panel

const resetButton = (): Markup => html`<button class="btn btn-sm" ${tap(resetSkillSession)}>${tMisc("Reset")}</button>`;

const titleOf = (skill: SkillId): Markup => html`${skillIcon(skill, 20)} ${tSessionOf(tSkill(skill))}`;

/** The session that is on record, with a title of its own. Nothing without one. */
export function renderSkillSession(): Markup {
  const session = game.skillSession;
  if (!isRunning(session)) return NOTHING;
  const { run, title } = _ssTitle(session.skill);
  return html`
    <div class="card session-tracker">
      <div class="session-title">
        <b style="color:${skillColour(session.skill)}">${titleOf(session.skill)}${run && ` · ${title}`}</b>
        <div class="session-tracker-time">${fmtTime(sessionMs(session))}</div>
        ${resetButton()}
      </div>
      ${figures(session)}
      <div class="session-finds">${finds(session)}</div>
    </div>`;
}

/** The top of a skill's own page: its head, `mods`, and its session if it has one. */
export function renderSkillTop(skill: SkillId, mods: Markup): Markup {
  const session = game.skillSession;
  if (!isRunning(session) || session.skill !== skill) {
    return html`<div class="card skp" style="--accent:${skillColour(skill)}">${_skpHead(skill)}${mods}</div>`;
  }
  return html`
    <div class="card skp session-tracker" style="--accent:${skillColour(skill)}">
      ${_skpHead(skill, fmtTime(sessionMs(session)))}
      ${mods}
      ${figures(session)}
      <div class="session-end">${resetButton()}</div>
      <div class="session-finds">${finds(session)}</div>
    </div>`;
}

/** Draws the panel again on the page of a combat skill; a skill's own page is drawn by its actions. */
export function updateSkillSessionDisplay(): void {
  const page = screen.currentSkill;
  if (page && !SS_TYPE_COLOR[page] && isRunning(game.skillSession)) refreshTab("skills");
}

// ---- the summary

const summary = passingCard("skill-summary");

export function showSkillSummary(): void {
  const session = game.skillSession;
  if (!isRunning(session) || !deservesSummary(session)) return;
  summary.show(summaryCard(session), () => {
    closeSkillSession(session);
    render();
  });
}

function summaryCard(session: Running): Markup {
  const colour = skillColour(session.skill);
  const { events, pets, others } = sortFinds(session.items);
  const list = (title: string, found: Found[], look: string, always = true): Markup =>
    lootGroup(
      title,
      look,
      found.map(
        ([name, qty]) =>
          html`<span class="loot-chip">${itemIcon(name, 16)}${getItemDisplay(name)}${(always || qty > 1) && ` x${fmt(qty)}`}</span>`,
      ),
    );
  return html`
    <div class="skill-summary-back cover" ${tap(summary.close)}>
      <div class="card" style="border-color:${colour}">
        <h2 style="color:${colour}">${titleOf(session.skill)}</h2>
        <div class="session-tracker-time">${fmtTime(sessionMs(session))}</div>
        <div class="session-figures">
          ${figure(tHud("XP"), fmt(Math.floor(session.xp)), "text-blue")}${figure(tHud("Actions"), fmt(session.count))}
        </div>
        ${list(`${tMisc("Pets")}:`, pets, "var(--purple)", false)}
        ${list(tMisc("Event Items:"), events, getEventColor())}
        ${list(tMisc("Items Gathered:"), others, "var(--text)")}
      </div>
    </div>`;
}
