import "./skill-rows.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { getXPMultiplier } from "../bonuses/multipliers";
import { fmtCount, fmtStat } from "../core/format";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { type Hole, html, type Markup } from "../core/markup";
import { cellText } from "../core/syllables";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tLabel, tMisc, tN, tSkill } from "../core/text";
import { mark, notify, REFUSED } from "../core/toasts";
import type { Counts, SkillId } from "../core/types";
import { platform } from "../platform/platform";
import { getActiveQuestItems } from "../quests/wanted";
import { shortOf } from "./yields";

/* What the lists of all skill pages are made of. */

const ICON_SIZE = 32;

export interface Row {
  name: Hole;
  /** The item whose icon stands at the left; targets have none. */
  item?: string;
  /** Whom or what it robs. */
  target?: string;
  /** At the right of the name. */
  side: Hole;
  lines: readonly Hole[];
  /** The tap. A row that can't begin says what it lacks. */
  call?: Markup | false;
  locked?: boolean;
  /** There is nothing to work with. */
  lacking?: boolean;
  running?: boolean;
  /** More classes, and more attributes. */
  look?: string;
  marks?: Markup;
}

export const row = (r: Row): Markup => html`
  <div class="recipe-item list-row ${r.locked ? "locked" : r.lacking && "lacking"} ${r.running && "running"} ${r.look}"
    data-row="${r.item ?? r.target}" ${r.marks} ${r.call}>
    ${r.item && itemIcon(r.item, ICON_SIZE)}
    <div class="recipe-text">
      <div class="recipe-head"><b>${r.name}</b><span class="recipe-side">${r.side}</span></div>
      ${r.lines.map((line) => line && html`<div class="recipe-line">${line}</div>`)}
    </div>
  </div>`;

/** The tap of a row that the player can't use yet. */
export const needsLevel = (skill: SkillId, needed: number): Markup => tap(sayLevel, skill, needed);
function sayLevel(skill: SkillId, needed: number): void {
  notify(tN("Requires {0} level {1}", mark(tSkill(skill)), mark(needed)), "error", REFUSED);
}

/** Says which input has run short. */
export function sayShort(input: Readonly<Counts>): void {
  const [why, lack] = shortOf(input);
  notify(why, "error", REFUSED, lack);
}

/** The tap of a row whose one input is used up. */
export const needsItem = (item: string): Markup => tap(sayItem, item);
function sayItem(item: string): void {
  sayShort({ [item]: 1 });
}

export const level = (needed: number): string => `${tMisc("Lvl")} ${needed}`;
/** What the player gets for one action. Nobody ever gets what the tables have. */
export const xp = (amount: number, skill: SkillId): string =>
  `+${fmtCount(fmtStat(amount * getXPMultiplier("gathering", skill)))} XP`;
/** The fastest tools need a third decimal, or their units would seem to take no time. */
export const seconds = (ms: number): string => `${(ms / 1000).toFixed(ms < 10 ? 3 : 2)}${tMisc("u_s")}`;

let wanted: ReturnType<typeof getActiveQuestItems> = {};

/** Reads what quests want; once for every drawing of a page, as a page has a hundred rows. */
export function readQuestMarks(): void {
  wanted = getActiveQuestItems();
}

export const isWanted = (name: string): boolean => name in wanted;

/** The mark of an item or a target that a quest still wants. */
export function _qStar(name: string): Markup | false {
  const rank = wanted[name];
  return (
    rank !== undefined &&
    html` <i title="${_fill(tMisc("Quest target ({0} rank)"), rank)}">${icon(`rank_${rank.toLowerCase()}`, 14)}</i>`
  );
}

// ---- sections

export interface Section {
  id: string;
  /** On the button that leads here. */
  label: string;
  /** Over the section, where it says more than the button. */
  title?: Hole;
  /** A class of the button. */
  look?: string;
  rows: readonly Markup[];
}

/** Scrolls to a section. The rows on the way must have their true heights, or the page would stop elsewhere. */
function jumpTo(id: string): void {
  const main = document.getElementById("main");
  main?.classList.add("all-laid-out");
  main?.addEventListener("scrollend", () => main.classList.remove("all-laid-out"), { once: true });
  document.getElementById(id)?.scrollIntoView({ behavior: "smooth" });
}

const GLOW_MS = 400;

/**
 * Brings the row of an item, or of a target, into view on a page that has just been drawn, and lets it stand out until
 * the next touch.
 */
export function revealRow(name: string): void {
  const main = document.getElementById("main");
  const row = main?.querySelector(`[data-row="${CSS.escape(name)}"]`);
  if (!main || !row) return;
  main.classList.add("all-laid-out");
  const end = document.getElementById("nav-bar")?.getBoundingClientRect().top ?? 0;
  const { top, bottom } = row.getBoundingClientRect();
  if (top < main.getBoundingClientRect().top || bottom > end) row.scrollIntoView({ block: "center" });
  // The rows remember their heights once a frame has been laid out.
  platform.timers.frame(() => platform.timers.frame(() => main.classList.remove("all-laid-out")));
  const glow = "0 0 0 2px var(--purple), 0 0 18px 2px var(--purple)";
  const ring = row.animate(
    [
      { transform: "scale(1.04)", boxShadow: glow },
      { transform: "none", boxShadow: glow },
    ],
    { duration: GLOW_MS, easing: "ease-out", fill: "forwards" },
  );
  document.addEventListener("pointerdown", () => ring.cancel(), { once: true, capture: true });
}

/** Below this level the best row is among the first ones. */
const LONG_WAY_LEVEL = 40;

/** The short way to the best that the player can do now, on a page that begins with the weakest. */
export const wayToBest = (skill: SkillId, item: string | null): Markup | false =>
  item !== null &&
  getLevel(game.skills[skill]) >= LONG_WAY_LEVEL &&
  html`<button class="best-way" ${tap(revealRow, item)}>
    ${tLabel(tMisc("Best:"))}${itemIcon(item, 20)} <b>${getItemDisplay(item)}</b> <i class="fold-arrow open"></i></button>`;

const LONG_LABEL = 14;

export function jumpButtons(sections: readonly Pick<Section, "id" | "label" | "look">[]): Markup {
  const columns = sections.length < 4 || sections.some(({ label }) => label.length > LONG_LABEL) ? 3 : 4;
  return html`
    <div class="jump-buttons" style="--columns:${columns}">
      ${sections.map(({ id, label, look }) => html`<button class="${look}" ${tap(jumpTo, id)}>${cellText(label)}</button>`)}
    </div>`;
}

/** Lists with buttons that lead to each of them; `note` stands between the two. */
export const drawSections = (note: Hole, sections: readonly Section[]): Markup[] => [
  html`${jumpButtons(sections)}${note}`,
  ...sections.map(
    ({ id, label, title, rows }) => html`<h2 class="section-title" id="${id}">${title ?? label}</h2>${rows}`,
  ),
];

/** The end of an id: "Attack Potions" is "attack-potions". */
export const slug = (name: string): string => name.toLowerCase().replaceAll(" ", "-");
