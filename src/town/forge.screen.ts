/*
 * Draws the forge tab: the auto-forge switch, the style and weaker-gear filters, the bar of item
 * groups and the rows of items that can be fused. readForgeList filters by style and strength, and
 * listed then narrows its result to the chosen group. A row shows the best tier that a full plan
 * reaches and opens the forge window for its item.
 */
import "./forge.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { countOfTier } from "../core/holdings";
import { type Hole, html, type Markup } from "../core/markup";
import { TOP_TIER } from "../core/rarity";
import { refreshTab } from "../core/screen";
import { isOn, toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tPlace } from "../core/text";
import { tierWord } from "../core/tier-look";
import { dimLine, switchRow } from "../parts/controls";
import { longList } from "../parts/long-list";
import { bestTierOf } from "./forge";
import { type ForgeEntry, getSlotGroup, readForgeList, SLOT_GROUPS, type SlotGroup } from "./forge-list";
import { calculateAutoForgePlan } from "./forge-plan";
import { forgeStylePills } from "./forge-styles.screen";
import { openForgeModal } from "./forge-window.screen";

/**
 * Lives in the module and not in the saved game, so the choice outlasts redraws but not a reload.
 */
const forgeView = { forgeFilterSlot: "all" as "all" | SlotGroup };

function setForgeFilter(group: "all" | SlotGroup): void {
  forgeView.forgeFilterSlot = group;
  refreshTab("forge");
}

/**
 * openForgeModal reads this switch to decide between the plan and the tiers.
 */
function toggleAutoForge(): void {
  toggleSwitch("autoForgeOn");
}

/**
 * The `satisfies` clause makes a group without a label a type error, while `as const` keeps the
 * exact texts as types.
 */
const LABELS = {
  weapons: "Weapons",
  shields: "Shields",
  helmets: "Helmets",
  body: "Body",
  legs: "Legs",
  boots: "Boots",
  gloves: "Gloves",
  capes: "Capes",
  rings: "Rings",
  amulets: "Amulets",
  relics: "Quiver & Sigil",
  skilling: "Skilling",
  tools: "Tools",
} as const satisfies Record<(typeof SLOT_GROUPS)[number], string>;

// ---- the list

/** With the gap below. */
const ROW_HEIGHT = 64;
/** At least so many pixels stand above the list. */
const CONTROLS_HEIGHT = 270;

/** How far the best that can be made is above the best that the player has. */
function gain(tiers: number): Markup {
  // A reachable 5 against a best of 3 shows ▲2, the reverse ▼2, and a tie a mark without a number.
  if (!tiers) return html`<b class="forge-gain even" aria-label="＝"></b>`;
  return tiers > 0 ? html`<b class="forge-gain up">▲${tiers}</b>` : html`<b class="forge-gain down">▼${-tiers}</b>`;
}

/**
 * Counts only copies that can still be fused, so the top tier is left out: two of tier 1, one of
 * tier 2 and one of the top tier give 3.
 */
function forgeable(name: string): number {
  let qty = 0;
  for (let tier = 1; tier < TOP_TIER; tier++) qty += countOfTier(name, tier);
  return qty;
}

function buildRow({ name, materialTier }: ForgeEntry): Markup {
  // Works out the whole plan just to learn the tier it ends at. That is never 0 for a listed item,
  // because readForgeList keeps only those with at least one possible fusion.
  const { bestTier } = calculateAutoForgePlan(name, materialTier);
  return html`
    <button class="list-row forge-row" ${tap(openForgeModal, name)}>
      ${itemIcon(name, 40)}
      <span class="forge-text">
        <b>${getItemDisplay(name)}</b>
        <span>${tMisc("Can make")} <b>${tierWord(bestTier)}</b> · ${_fill(tMisc("{0} owned"), forgeable(name))}</span>
      </span>
      <span class="forge-end">${gain(bestTier - bestTierOf(name))}<span class="forge-tag">${tMisc("FORGE")}</span></span>
    </button>`;
}

function filterBar(groups: ReadonlySet<SlotGroup>): Markup {
  const button = (group: "all" | SlotGroup, label: string): Markup =>
    html`<button class="pill ${forgeView.forgeFilterSlot === group && "on"}" ${tap(setForgeFilter, group)}>${label}</button>`;
  return html`
    <div class="forge-groups">
      ${button("all", tMisc("All"))}
      ${SLOT_GROUPS.map((group) => groups.has(group) && button(group, tMisc(LABELS[group])))}
    </div>`;
}

const empty = (...lines: string[]): Markup => html`
  <div class="forge-empty">${icon("smithing", 48)}${lines.map((line) => html`<p>${line}</p>`)}</div>`;

const weakerHidden = (hidden: number): string =>
  _fill(tMisc(hidden === 1 ? "{0} weaker item hidden (upgraded)" : "{0} weaker items hidden (upgraded)"), hidden);

function listed(): Hole {
  const { entries, hidden, any } = readForgeList();
  // `any` is taken before the filters, so an empty list further down means that they removed
  // everything.
  if (!any) return empty(tMisc("No items ready to forge yet."), tMisc("Collect duplicates to unlock fusion."));
  // Weaker items are counted after the style filter. A number above 0 therefore means that items
  // of the chosen styles exist but are beaten by better ones; 0 means that the styles left
  // nothing.
  if (!entries.length)
    return hidden
      ? empty(weakerHidden(hidden))
      : empty(tMisc("No gear matches your style filter."), tMisc("Turn a style back on above."));
  const { forgeFilterSlot: chosen } = forgeView;
  const grouped = entries.map((entry) => ({ entry, group: getSlotGroup(entry.name) }));
  // The chosen group may have run empty since it was picked, for instance after a fusion. A line
  // then says so, and the bar still offers All.
  const rows = grouped.filter(({ group }) => chosen === "all" || group === chosen);
  // The bar gets the groups of all entries and not of the filtered rows; otherwise choosing one
  // group would take away the buttons of the others.
  return html`
    ${filterBar(new Set(grouped.map(({ group }) => group)))}
    ${rows.length ? longList(`forge-${chosen}`, ROW_HEIGHT, rows, ({ entry }) => buildRow(entry), CONTROLS_HEIGHT) : dimLine(tMisc("No forgeable items in this category."))}
    ${hidden > 0 && dimLine(weakerHidden(hidden))}`;
}

const buildForgeItemList = (): Markup => html`
  <div class="card forge-controls">
    <b>${tMisc("Forge styles")}</b>
    <div class="forge-styles">${forgeStylePills("#f87171")}</div>
    ${switchRow(tMisc("Hide weaker"), isOn("hideWeakerForge"), tap(toggleSwitch, "hideWeakerForge"))}
  </div>
  ${listed()}`;

// ---- the tab

const autoForge = (): Markup => html`
  <button class="auto-forge ${isOn("autoForgeOn") && "on"}" aria-pressed="${String(isOn("autoForgeOn"))}" ${tap(toggleAutoForge)}>
    <span>${icon("pack_autoforge", 18)}${tMisc("Auto Forge")}</span><i></i>
  </button>`;

/**
 * Reads the switches, the filter and the holdings anew at each call, so a plain refresh is enough
 * after a change to any of them.
 */
export const renderForgeTab = (): Markup => html`
  <div id="forge-page">
    <div class="card forge-head">
      <div><h2>${tPlace("The Forge")}</h2><p>${tPlace("Combine duplicates to raise rarity tier")}</p></div>
      ${autoForge()}
    </div>
    ${buildForgeItemList()}
  </div>`;
