import "./skill-rows.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { fmtCount } from "../core/format";
import { type Hole, html, type Markup } from "../core/markup";
import { cellText } from "../core/syllables";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { getActiveQuestItems } from "../quests/wanted";

/* What the lists of all skill pages are made of. */

const ICON_SIZE = 14;

export interface Row {
  name: Hole;
  /** Its picture stands before the name; targets and blessings have none. */
  item?: string;
  /** At the right of the name. */
  side: Hole;
  lines: readonly Hole[];
  /** The tap; none where there is nothing to begin. */
  call?: Markup | false;
  locked?: boolean;
  running?: boolean;
  /** More classes, and more attributes. */
  look?: string;
  marks?: Markup;
}

export const row = (r: Row): Markup => html`
  <div class="card recipe-item ${r.locked && "locked"} ${r.running && "running"} ${r.look}" ${r.marks} ${r.call}>
    <div class="recipe-head"><b>${r.item && itemIcon(r.item, ICON_SIZE)} ${r.name}</b><span class="recipe-side">${r.side}</span></div>
    ${r.lines.map((line) => line && html`<div class="recipe-line">${line}</div>`)}
  </div>`;

export const level = (needed: number): string => `${tMisc("Lvl")} ${needed}`;
/** What the tables give for one action; boosts come on top. */
export const xp = (amount: number): string => `+${fmtCount(amount)} XP`;
export const seconds = (ms: number): string => `${(ms / 1000).toFixed(2)}${tMisc("u_s")}`;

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
    rank !== undefined && html` <i title="Quest target (${rank} rank)">${icon(`rank_${rank.toLowerCase()}`, 14)}</i>`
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

const LONG_LABEL = 14;

export function jumpButtons(sections: readonly Pick<Section, "id" | "label" | "look">[]): Markup {
  const columns = sections.length < 4 || sections.some(({ label }) => label.length > LONG_LABEL) ? 3 : 4;
  return html`
    <div class="jump-buttons" style="--columns:${columns}">
      ${sections.map(({ id, label, look }) => html`<button class="${look}" ${tap(jumpTo, id)}>${cellText(label)}</button>`)}
    </div>`;
}

/** Lists with buttons that lead to each of them; `note` stands between the two. */
export const drawSections = (sections: readonly Section[], note?: Markup): Markup[] => [
  html`${jumpButtons(sections)}${note}`,
  ...sections.map(
    ({ id, label, title, rows }) => html`<h2 class="section-title" id="${id}">${title ?? label}</h2>${rows}`,
  ),
];

/** The end of an id: "Attack Potions" is "attack-potions". */
export const slug = (name: string): string => name.toLowerCase().replaceAll(" ", "-");
