/*
 * Draws the skill session on record in three forms: a card of its own, the top of a skill's page,
 * and a summary that passes over the screen. Each form first puts the stored session through
 * `isRunning` and then only reads it; changes go through the reset button and the closing of the
 * summary. `numbers` and `finds` build the figures and the loot for both the card and the page. On
 * the page, `changing` keys these parts by element id, so that a completion can replace them and
 * leave the rest standing.
 */
import "./sessions.css";
import { skillIcon } from "../art/icon";
import { SS_TYPE_COLOR } from "../content/skill-colors";
import { TREASURE_COLOR, TREASURE_ITEMS } from "../content/treasures";
import { passingCard } from "../core/dialogs";
import { fmt, fmtCount, fmtTime } from "../core/format";
import { game } from "../core/game";
import { itemHasRarity } from "../core/holdings";
import { html, type Markup, NOTHING } from "../core/markup";
import { run } from "../core/run";
import { refreshTab, render, screen } from "../core/screen";
import type { SkillSession } from "../core/session-loot";
import { isOn } from "../core/switches";
import { deservesSummary, sessionMs } from "../core/tally";
import { tap } from "../core/taps";
import { tHud, tLabel, tMisc, tOff, tSection, tSessionOf, tSkill } from "../core/text";
import type { SkillId } from "../core/types";
import { type Found, splitLoot } from "../items/loot";
import { fact, figure, figures, rateLook } from "../parts/figures";
import {
  _petBonusSection,
  _swbOpenedSection,
  _treasureSection,
  _wbOpenedSection,
  goldChip,
  itemChip,
  lootGroup,
  tierChips,
} from "../parts/loot-groups";
import { inEventColours, SKILL_VERBS } from "../parts/loot-kinds";
import { renderSkyBuffs } from "../parts/sky-buffs";
import { summaryCard, summaryGroup } from "../parts/summary";
import { _reduceRaritiesByPetBonus } from "../pets/shares";
import { getEventColor } from "../world/calendar";
import { waits } from "./goals.screen";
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
/**
 * Both fields must be set, but the type narrows `skill` alone; `startTime` stays nullable for
 * whoever reads it from a `Running`.
 */
const isRunning = (session: SkillSession): session is Running => session.startTime !== null && session.skill !== null;

// ---- the figures

function thievingFigures(session: Running, { goldHr }: Rates): Markup {
  // Null until the first attempt, which shows as a dash instead of a misleading 0%.
  const rate = successRate(session);
  return html`
    ${figure(tHud("Gold Stolen"), fmt(session.gold ?? 0), "text-gold")}
    ${figure(tHud("Gold/hr"), fmt(goldHr), "text-gold")}
    ${figure(tHud("Caught"), fmt(session.caught ?? 0), "missing")}
    ${figure(tHud("Success Rate"), rate === null ? "—" : `${rate}%`, rateLook(rate))}`;
}

function numbers(session: Running): Markup {
  // The rates are worked out from the running action, not from the totals. Once nothing runs they
  // fall to 0, while the XP and the count beside them stay.
  const rates = getSkillSessionRates();
  const { skill } = session;
  // It is 0 both for an action that takes no materials and when they have run out; the line is
  // left out in either case.
  const materials = materialsLastMs();
  return html`
    ${figures(
      figure(tHud("XP"), fmt(Math.floor(session.xp)), "text-blue"),
      figure(tHud("XP/hr"), fmt(rates.xpHr), "text-blue"),
      figure(tHud("Actions"), fmtCount(session.count)),
      figure(tHud("Actions/hr"), fmt(rates.actHr)),
      skill === "thieving" && thievingFigures(session, rates),
    )}
    ${waits(skill, rates.xpHr, timeToNextLevel(skill, rates.xpHr))}
    ${materials > 0 && fact(tHud("Mats last"), fmtTime(materials), "text-gold")}`;
}

// ---- what was gained

function finds(session: Running): Markup {
  // The pet and rarity fields may be missing from a session, so each one that is used in sums or
  // lookups gets an empty default here.
  const { petBonusItems = {}, petBonusRarities, petBonusGold = 0, itemRarities = {}, skill } = session;
  const { event, pets, others } = splitLoot(session.items, "event", "pets");
  // Takes the pet's share off each item: of 10 logs with 3 from the pet, 7 remain. An item that
  // came from the pet alone drops to 0 and is filtered out.
  const withoutPets = (found: Found[]): Found[] =>
    found.map(({ name, qty }) => ({ name, qty: qty - (petBonusItems[name] ?? 0) })).filter(({ qty }) => qty > 0);
  // Items with a rarity appear as tier chips, so they are filtered out of the plain chips, or they
  // would be listed twice. Stolen gold is shown without the pet's part: 500 with 120 from the pet
  // gives 380. Found pets keep their full number, as no share is taken off them.
  return html`
    ${lootGroup(
      inEventColours(tOff("Event Items")),
      getEventColor(),
      withoutPets(event).map(({ name, qty }) => itemChip(name, qty, getEventColor())),
    )}
    ${lootGroup(
      tSection("Pets", "Found"),
      "var(--purple)",
      pets.map(({ name, qty }) => itemChip(name, qty, "var(--purple)")),
    )}
    ${lootGroup(tSection("Items", SKILL_VERBS[skill] ?? "Gained"), "var(--text)", [
      skill === "thieving" && goldChip((session.gold ?? 0) - petBonusGold),
      ...tierChips(_reduceRaritiesByPetBonus(Object.values(itemRarities), petBonusRarities)),
      ...withoutPets(others)
        .filter(({ name }) => !itemHasRarity(name))
        .map(({ name, qty }) => itemChip(name, qty, TREASURE_ITEMS.has(name) ? TREASURE_COLOR : undefined)),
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
  // This `run` is a flag of the subject and hides the imported `run` within the function. The
  // title is added after the skill's name only while the flag is set.
  const { run, title } = _ssTitle(session.skill);
  return html`
    <div class="card session-tracker">
      <div class="session-title">
        <b style="color:${skillColour(session.skill)}">${titleOf(session.skill)}${run && ` · ${title}`}</b>
        <div class="session-tracker-time">${fmtTime(sessionMs(session))}</div>
        ${resetButton()}
      </div>
      ${numbers(session)}
      <div class="session-finds">${finds(session)}</div>
    </div>`;
}

/** What a completion changes at the top of a skill's page. */
const changing = (session: Running) => ({
  "skp-top": _skpHead(session.skill, fmtTime(sessionMs(session))),
  "skp-figures": numbers(session),
  "skp-finds": finds(session),
});

/** Where the skill's scene plays; it belongs to whoever plays it. */
const scene = (skill: SkillId): Markup | false =>
  isOn("skillEffects") && html`<div id="skill-scene" class="scene" data-host="${skill}"></div>`;

/**
 * Rarities already found are enough for a yes. The output of the running action is asked as well,
 * so the look can be right before the first piece is made.
 */
const makesGear = ({ itemRarities = {} }: Running): boolean =>
  Object.keys(itemRarities).length > 0 || itemHasRarity(run.currentAction?.output ?? "");

/** The top of a skill's own page: its head, `mods`, and its session if it has one. */
export function renderSkillTop(skill: SkillId, mods: Markup): Markup {
  const session = game.skillSession;
  // A session of another skill counts as none here. The page then has no `skp-figures` or
  // `skp-finds` element, which agrees with `sessionSections` giving null in the same case.
  if (!isRunning(session) || session.skill !== skill) {
    return html`
      <div class="card skp" style="--accent:${skillColour(skill)}">
        <section id="skp-top">${_skpHead(skill)}</section>
        ${scene(skill)}
        <section>${renderSkyBuffs(skill)}${mods}</section>
      </div>`;
  }
  // The first drawing takes its parts from the same function as later updates, so both show the
  // same markup. The keys have to match the ids written below.
  const parts = changing(session);
  return html`
    <div class="card skp session-tracker" style="--accent:${skillColour(skill)}">
      <section id="skp-top">${parts["skp-top"]}</section>
      ${scene(skill)}
      <section>${renderSkyBuffs(skill)}${mods}</section>
      <section id="skp-figures">${parts["skp-figures"]}</section>
      <div class="session-end">${resetButton()}</div>
      <section class="session-finds ${makesGear(session) && "of-gear"}" id="skp-finds">${parts["skp-finds"]}</section>
    </div>`;
}

/** The parts that a completion changes, by their ids on the page. Null while the skill has no session. */
export function sessionSections(skill: SkillId): Readonly<Record<string, Markup>> | null {
  const session = game.skillSession;
  return isRunning(session) && session.skill === skill ? changing(session) : null;
}

/** Draws the panel again on the page of a combat skill; a skill's own page is drawn by its actions. */
export function updateSkillSessionDisplay(): void {
  const page = screen.currentSkill;
  // A skill without an entry in `SS_TYPE_COLOR` is taken for a combat skill, so giving it a colour
  // there would also end this redraw.
  if (page && !SS_TYPE_COLOR[page] && isRunning(game.skillSession)) refreshTab("skills");
}

// ---- the summary

const summary = passingCard("skill-summary");

/**
 * Shows nothing for a session that `deservesSummary` turns down, and leaves such a session on
 * record.
 */
export function showSkillSummary(): void {
  const session = game.skillSession;
  if (!isRunning(session) || !deservesSummary(session)) return;
  // The callback holds on to the session that was shown. `closeSkillSession` compares it with the
  // one on record, so a session begun while the card was up is not thrown away.
  summary.show(sumUp(session), () => {
    closeSkillSession(session);
    render();
  });
}

/**
 * Unlike `finds`, this lists full quantities: the pet's share is not taken off, and items with a
 * rarity stand among the others.
 */
function sumUp(session: Running): Markup {
  const { event, pets, others } = splitLoot(session.items, "event", "pets");
  const card = summaryCard({
    colour: skillColour(session.skill),
    title: titleOf(session.skill),
    time: fmtTime(sessionMs(session)),
    figures: [
      figure(tHud("XP"), fmt(Math.floor(session.xp)), "text-blue"),
      figure(tHud("Actions"), fmtCount(session.count)),
    ],
    loot: [
      summaryGroup(tLabel(tMisc("Pets")), pets, { colour: "var(--purple)", counted: "when several" }),
      summaryGroup(tMisc("Event Items:"), event, { colour: getEventColor() }),
      summaryGroup(tMisc("Items Gathered:"), others),
    ],
  });
  return html`<div class="skill-summary-back cover" ${tap(summary.close)}>${card}</div>`;
}
