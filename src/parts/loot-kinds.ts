/*
 * Decides the titles and colours of loot by its group, and draws what was found either as small
 * chips or as a list with larger pictures. Both ways use one colour rule for finds without a tier,
 * while those with a tier take their look from it.
 */
import "./loot-kinds.css";
import { itemIcon } from "../art/item-icon";
import { TREASURE_COLOR, TREASURE_ITEMS } from "../content/treasures";
import { fmtCount } from "../core/format";
import { html, type Markup } from "../core/markup";
import { cellText } from "../core/syllables";
import { getItemDisplay, type ReportCategory, type ReportVerb, tOff, tSection } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import type { SkillId } from "../core/types";
import type { Found, LootGroup } from "../items/loot";
import { getEventColor, getEventGrad } from "../world/calendar";
import { inGradient } from "./descriptions";
import { CURRENCY_COLOURS, itemChip, tierChips } from "./loot-groups";

/* How the kinds of loot look, in sessions and in reports. */

/** What the headings call the work of a skill. */
export const SKILL_VERBS: Readonly<Partial<Record<SkillId, ReportVerb>>> = {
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

/**
 * The event group is excluded by the type, so it has to be dealt with before a lookup here.
 * Another group in LootGroup needs an entry, or this no longer compiles.
 */
const TITLES: Readonly<Record<Exclude<LootGroup, "event">, readonly [category: ReportCategory, colour: string]>> = {
  pets: ["Pets", "var(--purple)"],
  cons: ["Consumables", "var(--purple)"],
  tomes: ["Tomes", "#f472b6"],
  gear: ["Gear", "var(--text)"],
  ammo: ["Ammo", "var(--text)"],
  mats: ["Materials", "var(--text)"],
  food: ["Food", "var(--text)"],
};

/** A text in the colours of the running event. */
export const inEventColours = (text: string): Markup => inGradient(getEventGrad(), text);

/** The heading of a group: "Gear Looted". */
export function groupTitle(key: LootGroup, verb: ReportVerb): Markup {
  // Returning here also narrows the key to the groups that TITLES knows.
  if (key === "event") return html`<h3>${inEventColours(tOff("Event Items"))}</h3>`;
  const [category, colour] = TITLES[key];
  return html`<h3 style="color:${colour}">${tSection(category, verb)}</h3>`;
}

function colourOf(key: LootGroup, name: string): string | undefined {
  // An item that some event drops keeps that event's colour, whichever event is running.
  if (key === "event") return CURRENCY_COLOURS.get(name) ?? getEventColor();
  if (key === "mats") return TREASURE_ITEMS.has(name) ? TREASURE_COLOR : undefined;
  // Gear, ammo and food end as undefined: their names get no colour of their own, though their
  // titles have one.
  return key === "pets" || key === "cons" || key === "tomes" ? TITLES[key][1] : undefined;
}

/**
 * Rows with a tier are passed on one at a time, so the finds stay in the given order instead of
 * being sorted by tier. tierChips drops a quantity of 0, which itemChip would show.
 */
export const foundChips = (key: LootGroup, found: readonly Found[]): Markup[] =>
  found.flatMap(({ name, qty, tier }) =>
    tier === undefined ? [itemChip(name, qty, colourOf(key, name))] : tierChips([{ name, qty, tier }]),
  );

/** What was won as a list with pictures large enough to enjoy, and every unit counted. */
export const prizes = (key: LootGroup, found: readonly Found[]): Markup => html`
  <div class="prizes">${found.map(({ name, qty, tier }) => {
    const count = `${fmtCount(qty)}x `;
    const colour = colourOf(key, name);
    const text =
      tier === undefined
        ? html`<span style="${colour && `color:${colour}`}">${count}${cellText(getItemDisplay(name))}</span>`
        : inTier(tier, count + cellText(tierName(tier, name)));
    return html`<div>${itemIcon(name, 30)}${text}</div>`;
  })}</div>`;
