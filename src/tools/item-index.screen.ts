/*
 * Draws the searchable list of items, with where each comes from and a way to open the window that
 * explains it. The typed text lives in `toolsItemSearch`; `currentQuery` folds it, and `findItems`
 * answers with entries that become rows. The page is drawn whole once, and after that typing
 * replaces only the count and the list. An empty query shows the number of items but no rows.
 */
import "./item-index.css";
import { itemIcon } from "../art/item-icon";
import { EQUIPMENT } from "../content/equipment";
import { POTIONS } from "../content/potions";
import { fmtCount } from "../core/format";
import { html, type Markup } from "../core/markup";
import { show } from "../core/show";
import { tap, typed } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tMon } from "../core/text";
import { getToolSkillForName } from "../gear/tools";
import { OPENABLES } from "../items/containers";
import { showContainerPreview } from "../items/containers.screen";
import { TOMES } from "../items/drink";
import { showItemPreview, showPetPreview, showTomePreview, showToolPreview } from "../items/previews.screen";
import { dimLine } from "../parts/controls";
import { colorizePotionDesc } from "../parts/descriptions";
import { longList } from "../parts/long-list";
import { getPetDef } from "../pets/pets";
import { buildCalItemIndex, currentQuery, findItems, gatheringBossOf, toolsItemSearch } from "./item-index";
import type { IndexEntry } from "./item-sources";

/**
 * Limits the rows only; `countLine` still tells how many were found.
 */
const MOST_SHOWN = 100;
const SOURCES_SHOWN = 8;

const ICON_SIZE = 36;
/** About as many pixels as a row is high, and as stand above the first one. */
const ROW_HEIGHT = 66;
const ABOVE = 240;

/** The window that explains an item; nothing for what needs none. */
function previewOf(name: string): ((name: string, fromIndex: true) => void) | null {
  // The first table that knows the name decides, so the order matters for an item that stands in
  // several. Containers come last, and a plain material such as Coal gets null.
  if (EQUIPMENT[name]) return showItemPreview;
  if (getPetDef(name)) return showPetPreview;
  if (TOMES[name]) return showTomePreview;
  if (getToolSkillForName(name)) return showToolPreview;
  return OPENABLES[name] ? showContainerPreview : null;
}

/**
 * Only the first eight sources are written out. The description of a potion is left out for gear
 * and pets, even if `POTIONS` has a row of the same name.
 */
export function buildItemIndexRow({ name, sources }: IndexEntry): Markup {
  const preview = previewOf(name);
  const potion = !EQUIPMENT[name] && !getPetDef(name) && POTIONS[name]?.desc;
  const from = gatheringBossOf(name);
  const parts = html`
    ${itemIcon(name, ICON_SIZE)}
    <span class="index-text">
      <b>${getItemDisplay(name)}</b>
      ${potion && html`<span>${colorizePotionDesc(potion)}</span>`}
      ${from && html`<span style="color:${from.boss.color}">${tMon(from.boss.name)} · ${_fill(tMisc("Tier {0}"), from.tier)}</span>`}
      <small>${sources.slice(0, SOURCES_SHOWN).join(" · ")}</small>
    </span>`;
  // Without a window to open, the row is a plain `div`, so it neither looks nor acts like a
  // button. The `true` tells the window that it was opened from the index.
  return preview
    ? html`<button class="index-row" ${tap(preview, name, true)}>${parts}<i class="index-more">›</i></button>`
    : html`<div class="index-row">${parts}</div>`;
}

function countLine(query: string): string {
  if (!query) return _fill(tMisc("{0} items, type to search"), fmtCount(buildCalItemIndex().length));
  // `results` asks for the same query again right after; `findItems` keeps its latest answer, so
  // the search runs once.
  const found = findItems(query).length;
  const all = _fill(tMisc("{0} items"), fmtCount(found));
  return found > MOST_SHOWN ? `${all} ${_fill(tMisc("(showing first {0})"), MOST_SHOWN)}` : all;
}

function results(query: string): Markup | false {
  if (!query) return false;
  const found = findItems(query);
  if (!found.length) return dimLine(tMisc("No items found"));
  // The query is part of the list's key, which keeps the list of one search apart from that of
  // another.
  return longList(`index ${query}`, ROW_HEIGHT, found.slice(0, MOST_SHOWN), buildItemIndexRow, ABOVE);
}

/** Answers every letter: only the list and its count change, so that the field keeps its caret. */
function toolsSearch(text: string): void {
  // The text must be stored first, because `currentQuery` reads it from there.
  toolsItemSearch.text = text;
  const query = currentQuery();
  show(document.getElementById("tools-items-count"), html`${countLine(query)}`);
  show(document.getElementById("tools-items-list"), html`${results(query)}`);
}

export function renderItemIndex(): Markup {
  const query = currentQuery();
  const hint = _fill(tMisc("Search items, e.g. {0}..."), getItemDisplay("Dragon Bones"));
  // The field gets the text as typed, not the folded query, so that accents, capitals and spaces
  // are still there when the page is drawn again.
  return html`
    <input class="index-field" type="text" value="${toolsItemSearch.text}" placeholder="${hint}" aria-label="${hint}"
      enterkeyhint="search" autocomplete="off" autocorrect="off" autocapitalize="off" spellcheck="false" ${typed(toolsSearch)}>
    <div class="list-note" id="tools-items-count">${countLine(query)}</div>
    <div id="tools-items-list">${results(query)}</div>`;
}
