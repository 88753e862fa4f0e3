import "./sections.css";
import { TREASURE_COLOR } from "../content/treasures";
import { WORLD_BOSS } from "../content/weekly-bosses";
import { game } from "../core/game";
import { type Hole, html, type Markup, NOTHING } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { _isLockableAmmo } from "../gear/ammo";
import { hiddenLine } from "../parts/controls";
import { inGradient } from "../parts/descriptions";
import { _candyStrengthLine } from "../quests/event-help.screen";
import { getActiveEvent } from "../world/calendar";
import { setCandyQty, setPotionQty, useQty } from "./drink";
import { isFound, searching } from "./filter";
import { setMatFilter } from "./filter.screen";
import { _ecToggle, foldHead, toggleInvSection } from "./folds.screen";
import { isOpen } from "./open-sections";
import { eventRow, itemRow, petRow, shownName, TOME_COLOR, tomeRow, WHISTLE_COLOR, whistleRow } from "./rows.screen";
import { type Entry, type Group, MAT_GROUPS, type MatGroup, SECTIONS, type Section, type SectionKey } from "./sections";

/** Colours of titles; the others have that of the text. */
const COLORS: Readonly<Partial<Record<SectionKey, string>>> = {
  Treasures: TREASURE_COLOR,
  WorldBoss: WORLD_BOSS.color,
  SkillBoss: "#6ee7b7",
  Tomes: TOME_COLOR,
  Consumables: WHISTLE_COLOR,
};

interface Fold {
  key: string;
  open: boolean;
  head: Hole;
  colour?: string | undefined;
  call: Markup;
  look: string;
  /** Rows of a closed box are only drawn when it opens. */
  body: (() => Hole) | undefined;
}

/** A heading and the box that unfolds under it. What a search has found stays unfolded. */
const folding = ({ key, open, head, colour, call, look, body }: Fold): Markup => html`
  ${foldHead(
    key,
    open,
    (opened) => html`
    <button class="inv-head ${look}" style="${colour && `color:${colour}`}" aria-expanded="${String(opened)}"
      ${searching() ? "disabled" : call}>
      <span>${head}</span>${!searching() && html`<i class="fold-arrow ${opened && "open"}"></i>`}
    </button>`,
  )}
  <div class="inv-box" id="inv-${key}">${open && body?.()}</div>`;

// ---- what stands above the rows

const QUANTITIES = [1, 10, 100];

const quantities = (chosen: number, set: (qty: number) => void, look: string): Markup => html`
  <div class="use-qty ${look}">${tMisc("Use:")}
    ${QUANTITIES.map((qty) => html`<button class="pill ${qty === chosen && "on"}" ${tap(set, qty)}>${qty}x</button>`)}
  </div>`;

// ---- what is shown

type Groups = Section["groups"];

const materialsIn = (groups: Groups): ReadonlySet<MatGroup | undefined> =>
  new Set(groups.flatMap(({ entries }) => entries.map(({ grp }) => grp)));

/** The group that the materials are narrowed down to; one that the player has run out of hides nothing. */
function chosenMaterials(present: ReadonlySet<MatGroup | undefined>): MatGroup | "all" {
  if (present.size < 2) return "all";
  return MAT_GROUPS.find(({ key }) => key === game.matFilter && present.has(key))?.key ?? "all";
}

/** What the search and the chips leave of a section. */
function shownGroups({ key, groups }: Section): Groups {
  const chosen = key === "Materials" ? chosenMaterials(materialsIn(groups)) : "all";
  if (chosen === "all" && !searching()) return groups;
  return groups
    .map((group) => ({
      ...group,
      entries: group.entries.filter((entry) => (chosen === "all" || entry.grp === chosen) && isFound(shownName(entry))),
    }))
    .filter(({ entries }) => entries.length > 0);
}

function materialChips({ groups }: Section): Markup | false {
  const present = materialsIn(groups);
  if (present.size < 2) return false;
  const chosen = chosenMaterials(present);
  const chip = (key: MatGroup | "all", label: string): Markup =>
    html`<button class="pill ${key === chosen && "on"}" ${tap(setMatFilter, key)}>${label}</button>`;
  return html`<div class="mat-chips">
    ${chip("all", tMisc("All"))}
    ${MAT_GROUPS.map(({ key, label }) => present.has(key) && chip(key, tMisc(label)))}
  </div>`;
}

/** Who searches wants to see what was found. */
const hint = (text: string): Markup | false => !searching() && html`<p class="inv-hint">${text}</p>`;

// ---- the rows

/** The lock is explained where the first one stands. */
function withAmmo(key: SectionKey, entries: readonly Entry[]): Hole {
  const first = entries.findIndex(({ name }) => _isLockableAmmo(name));
  return entries.map((entry, i) => [
    i === first &&
      hint(
        `${tMisc("Tap the lock on an arrow or spell to keep it. Combat and auto-equip never use kept ammo, online and offline. Equipping it yourself unlocks it.")} ${tMisc("Open an arrow or spell to lock a single rarity.")}`,
      ),
    itemRow(key, entry),
  ]);
}

const potionGroup = ({ label, entries }: Group): Hole => [
  html`<h4 class="inv-divider">${tMisc(label as string)}</h4>`,
  entries.map((entry) => itemRow("Potions", entry)),
];

/** The candies of one event. Those of the running one are at hand at first. */
function eventGroup({ event, entries }: Group): Hole {
  if (!event) return false;
  const key = `EC_${event.id}`;
  const runs = event === getActiveEvent();
  return folding({
    key,
    open: searching() || isOpen(key, runs),
    head: inGradient(event.grad, `${tMisc(event.logLabel as string)} (${entries.length})`),
    colour: event.color,
    look: "inv-event",
    call: tap(_ecToggle, key, runs),
    body: () => [hint(_candyStrengthLine(event)), entries.map((entry) => itemRow("EventConsumables", entry, event))],
  });
}

function body(section: Section, groups: Groups): Hole {
  const { key } = section;
  const entries = groups.flatMap((group) => group.entries);
  switch (key) {
    case "Materials":
      return [materialChips(section), entries.map((entry) => itemRow(key, entry))];
    case "Food":
      return [
        hint(tMisc("Tap the lock on a food to keep it. Auto-eat skips kept food, online and offline.")),
        entries.map((entry) => itemRow(key, entry)),
      ];
    case "Potions":
      return [quantities(useQty.potionUseQty, setPotionQty, "potions"), groups.map(potionGroup)];
    case "EventConsumables":
      return [quantities(useQty.candyUseQty, setCandyQty, "candies"), groups.map(eventGroup)];
    case "Event": {
      const event = getActiveEvent();
      return event && entries.map((entry) => eventRow(entry, event));
    }
    case "Pets":
      return entries.map(petRow);
    case "Tomes":
      return entries.map(tomeRow);
    case "Consumables":
      return entries.map(whistleRow);
    case "RangedEquipment":
    case "MagicEquipment":
      return withAmmo(key, entries);
    default:
      return entries.map((entry) => itemRow(key, entry));
  }
}

const FLAT: ReadonlySet<SectionKey> = new Set<SectionKey>([
  "Potions",
  "EventConsumables",
  "Consumables",
  "Pets",
  "Tomes",
  "WorldBoss",
  "SkillBoss",
  "Treasures",
  "Other",
  "Event",
]);

export const sectionId = (key: SectionKey): string => `section-${key}`;

/** All sections, by what each shows; those without entries stay empty. */
export const sectionPlaces = (texts: ReadonlyMap<SectionKey, Markup>): Markup[] =>
  SECTIONS.map(
    ({ key }) =>
      html`<section class="inv-section ${key === "Materials" && "dense"} ${FLAT.has(key) && "flat"}" id="${sectionId(key)}">${texts.get(key)}</section>`,
  );

/** A section; nothing when a search finds nothing in it. */
export function inventorySection(section: Section, withRows: boolean): Markup {
  const { key, title, count, hidden } = section;
  const groups = shownGroups(section);
  if (!groups.length) return NOTHING;
  const found = groups.reduce((sum, { entries }) => sum + entries.length, 0);
  const text = `${tMisc(title)} (${searching() ? found : count})`;
  const event = key === "Event" ? getActiveEvent() : key === "EventConsumables" ? groups[0]?.event : undefined;
  return folding({
    key,
    open: searching() || isOpen(key),
    head: event ? inGradient(event.grad, text) : text,
    colour: event?.color ?? COLORS[key],
    look: "inv-title",
    call: tap(toggleInvSection, key),
    body: withRows
      ? () => [
          body(section, groups),
          !searching() &&
            hiddenLine(hidden, tMisc("{0} weaker item hidden (upgraded)"), tMisc("{0} weaker items hidden (upgraded)")),
        ]
      : undefined,
  });
}
