import "./skills.css";
import { skillIcon } from "../art/icon";
import { KIND_COLOR } from "../content/skill-colors";
import { game } from "../core/game";
import { getCombatLvl, getLevel } from "../core/levels";
import { html, type Markup, NOTHING } from "../core/markup";
import { run } from "../core/run";
import { saveState } from "../core/save";
import { drawNow, enterTab, refreshTab, render, screen, scrollToTop, switchTab, type TabScreen } from "../core/screen";
import { show } from "../core/show";
import { cellText } from "../core/syllables";
import { tap } from "../core/taps";
import { rich, tGoTo, tLabel, tMisc, tNav, tSkill, tTag } from "../core/text";
import { after } from "../core/timers";
import { SKILL_IDS, type SkillId } from "../core/types";
import { renderSkillingPotionTracker } from "../items/effects.screen";
import { renderInfoLine } from "../parts/info-line";
import { divinityPage } from "./divinity-lists.screen";
import { sessionSections } from "./sessions.screen";
import { toNextLevel, xpBar } from "./skill-head.screen";
import { renderSkillDetail } from "./skill-page.screen";
import { thievingPage } from "./thieving-lists.screen";

/** Opens a skill's page at its top. */
export function openSkill(skill: SkillId): void {
  if (screen.currentTab !== "skills") enterTab("skills");
  screen.currentSkill = skill;
  if (skill === "divinity") divinityPage.blessingsTab = game.favoritePrayers.length ? "favorites" : "all";
  if (skill === "thieving") thievingPage.stallsTab = game.favoriteStalls.length ? "favorites" : "all";
  render();
  scrollToTop();
}

/** Whether the player can see on the open page what is being done. */
const worksOnStage = (): boolean =>
  screen.currentTab === "skills" &&
  run.currentAction?.skill === screen.currentSkill &&
  document.getElementById("skill-scene") !== null;

/** Brings the scene of a skill's page into view: it plays at the top. */
export function _ssTop(): void {
  if (worksOnStage()) scrollToTop();
}

/**
 * What begins or ends changes the top of a skill's page and puts a banner over it. The list stays in its place: a finger
 * has just tapped there. Only a scene that begins is more worth seeing. To be called before the page is drawn again.
 */
export function keepListInPlace(): void {
  const main = document.getElementById("main");
  const top = (): number | undefined =>
    document.querySelector("[id^=skill-page] > :nth-child(2)")?.getBoundingClientRect().top;
  const before = screen.currentTab === "skills" && screen.currentSkill ? top() : undefined;
  if (!main || before === undefined) return;
  queueMicrotask(() => {
    drawNow();
    if (worksOnStage()) return;
    main.scrollTop += (top() ?? before) - before;
  });
}

// ---- the overview

type Tag = keyof typeof KIND_COLOR;

const COMBAT_TILES: readonly SkillId[] = ["attack", "strength", "defense", "ranged", "magic"];
const SKILLING_TILES: readonly (readonly [SkillId, Tag])[] = [
  ["woodcutting", "Gathering"],
  ["mining", "Gathering"],
  ["fishing", "Gathering"],
  ["cooking", "Production"],
  ["smithing", "Production"],
  ["crafting", "Production"],
  ["alchemy", "Production"],
  ["arcane_arts", "Production"],
  ["divinity", "Divinity"],
  ["thieving", "Thieving"],
];

const tile = (skill: SkillId, tag: Tag): Markup => html`
  <button class="skill-tile" data-skill="${skill}" ${tap(openSkill, skill)}>
    ${skillIcon(skill, 44)}
    <b>${cellText(tSkill(skill))}</b>
    <span class="skill-tag" style="color:${KIND_COLOR[tag]}">${cellText(tTag(tag))}</span>
    <span class="skill-level">${getLevel(game.skills[skill])}</span>
    ${xpBar(skill)}
    <small>${toNextLevel(skill)}</small>
  </button>`;

const levels = (): Markup => html`
  <div class="card level-card">
    <div class="combat-level">${tMisc("Combat Level")} ${getCombatLvl(game.skills)}</div>
    <div>${tLabel(tMisc("Total Level"))}${SKILL_IDS.reduce((sum, skill) => sum + getLevel(game.skills[skill]), 0)}</div>
  </div>`;

function goToAccount(): void {
  switchTab("shop");
  after(100, () => document.getElementById("shop-account-section")?.scrollIntoView({ behavior: "smooth" }));
}

function signInCard(): Markup {
  const google = html`<b style="color:#4285f4">Google</b>`;
  return html`
    <div class="card sign-in-card">
      <b>${rich(tMisc("Sign in with {0} to Save Your Progress"), google)}</b>
      <div>${rich(tMisc("Sign in with {0} to save your progress to the cloud and sync across devices."), google)}</div>
      <button class="btn" ${tap(goToAccount)}>${tGoTo(tNav("Account"))}</button>
    </div>`;
}

const overview = (): Markup => html`
    ${renderInfoLine()}
    <div id="skilling-potion-tracker">${renderSkillingPotionTracker()}</div>
    ${levels()}
    <h2 class="section-title">${tMisc("Combat Skills")} <small>${tMisc("- (tap for style info)")}</small></h2>
    <div class="skill-tiles">${COMBAT_TILES.map((skill) => tile(skill, "Combat"))}</div>
    <h2 class="section-title">${tMisc("Skilling")} <small>${tMisc("- (tap to train)")}</small></h2>
    <div class="skill-tiles">${SKILLING_TILES.map(([skill, tag]) => tile(skill, tag))}</div>
    ${saveState.signedInUid ? NOTHING : signInCard()}`;

// ---- drawing

const sectionOf = (part: Markup): Markup => html`<section>${part}</section>`;

function draw(): Markup {
  if (!screen.currentSkill) return sectionOf(overview());
  const [top, ...lists] = renderSkillDetail(screen.currentSkill);
  return html`<div>${top}</div>${lists.map(sectionOf)}`;
}

const pageOf = (skill: SkillId | null): string => `skill-page-${skill ?? "all"}`;

/** Another level unlocks rows, and another session has a page of another form. */
const phaseOf = (skill: SkillId): string =>
  `${skill} ${getLevel(game.skills[skill])} ${game.skillSession.skill} ${game.skillSession.startTime}`;
let drawnPhase = "";

/**
 * Shows what a completion has brought on the page of its own skill. The rest of the page changes with the level only, or
 * waits for the next second.
 */
export function showGains(skill: SkillId): void {
  if (screen.currentTab !== "skills") return;
  const sections = sessionSections(skill);
  if (!sections || drawnPhase !== phaseOf(skill)) refreshTab("skills");
  else for (const [id, markup] of Object.entries(sections)) show(document.getElementById(id), markup);
}

export const skillsScreen: TabScreen = {
  draw,
  id: () => pageOf(screen.currentSkill),
  drawn() {
    const skill = screen.currentSkill;
    drawnPhase = skill ? phaseOf(skill) : "";
  },
};
