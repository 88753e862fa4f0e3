import "./sections.css";
import type { SeasonalEvent } from "../content/events";
import { TREASURE_COLOR } from "../content/treasures";
import { WORLD_BOSS } from "../content/weekly-bosses";
import { game } from "../core/game";
import { type Hole, html, type Markup, NOTHING } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { _isLockableAmmo } from "../gear/ammo";
import { hiddenLine } from "../parts/controls";
import { inGradient } from "../parts/descriptions";
import { shopRow } from "../parts/shop-row";
import { _candyStrengthLine } from "../quests/event-help.screen";
import { goToShop } from "../town/view";
import { getActiveEvent } from "../world/calendar";
import { setCandyQty, setPotionQty, useQty } from "./drink";
import { foldedFinds, isFound, searching } from "./filter";
import { setMatFilter } from "./filter.screen";
import { _ecToggle, foldFound, foldHead, toggleInvSection } from "./folds.screen";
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

/** A heading and the box that unfolds under it. What a search has found is unfolded, until a tap folds it. */
const folding = ({ key, open, head, colour, call, look, body }: Fold): Markup => {
  const shown = searching() ? !foldedFinds.has(key) : open;
  return html`
  ${foldHead(
    key,
    shown,
    (opened) => html`
    <button class="inv-head ${look}" style="${colour && `color:${colour}`}" aria-expanded="${String(opened)}"
      ${searching() ? tap(foldFound, key) : call}>
      <span>${head}</span><i class="fold-arrow ${opened && "open"}"></i>
    </button>`,
  )}
  <div class="inv-box" id="inv-${key}">${shown && body?.()}</div>`;
};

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

/** Whether the search and the chips leave an entry in its section. */
function keptIn({ key, groups }: Section): (entry: Entry) => boolean {
  const chosen = key === "Materials" ? chosenMaterials(materialsIn(groups)) : "all";
  return (entry) => (chosen === "all" || entry.grp === chosen) && (!searching() || isFound(shownName(entry)));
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

const hint = (text: string): Markup => html`<p class="inv-hint">${text}</p>`;

export const goToItemsToolShop = (): void => goToShop("tools", { type: "items" });

// ---- the rows

/** Draws the row of an entry, or nothing for one that the search or the chips leave out. */
type Draw = (entry: Entry, event?: SeasonalEvent) => Hole;

function rowsOf(key: SectionKey): Draw {
  switch (key) {
    case "Event": {
      const running = getActiveEvent();
      return (entry) => running && eventRow(entry, running);
    }
    case "Pets":
      return petRow;
    case "Tomes":
      return tomeRow;
    case "Consumables":
      return whistleRow;
    default:
      return (entry, event) => itemRow(key, entry, event);
  }
}

/** The lock is explained where the first one stands. */
function withAmmo(entries: readonly Entry[], draw: Draw): Hole {
  const first = entries.findIndex(({ name }) => _isLockableAmmo(name));
  return entries.map((entry, i) => [
    i === first &&
      hint(
        `${tMisc("Tap the lock on an arrow or spell to keep it. Combat and auto-equip never use kept ammo, online and offline. Equipping it yourself unlocks it.")} ${tMisc("Open an arrow or spell to lock a single rarity.")}`,
      ),
    draw(entry),
  ]);
}

/** A heading goes with its last row. */
function potionGroup({ label, entries }: Group, draw: Draw): Hole {
  const rows = entries.map((entry) => draw(entry));
  return rows.some(Boolean) && [html`<h4 class="inv-divider">${tMisc(label as string)}</h4>`, rows];
}

/** The candies of one event. Those of the running one are at hand at first. */
function eventGroup({ event, entries }: Group, draw: Draw): Hole {
  if (!event) return false;
  const key = `EC_${event.id}`;
  const runs = event === getActiveEvent();
  return html`<div style="--event:${event.grad}">${folding({
    key,
    open: isOpen(key, runs),
    head: inGradient(event.grad, `${tMisc(event.logLabel as string)} (${entries.length})`),
    colour: event.color,
    look: "inv-event",
    call: tap(_ecToggle, key, runs),
    body: () => [hint(_candyStrengthLine(event)), entries.map((entry) => draw(entry, event))],
  })}</div>`;
}

function body(section: Section, draw: Draw): Hole {
  const { key, groups } = section;
  const entries = groups.flatMap((group) => group.entries);
  const rows = (): Hole => entries.map((entry) => draw(entry));
  switch (key) {
    case "Materials":
      return [materialChips(section), rows()];
    case "Food":
      return [hint(tMisc("Tap the lock on a food to keep it. Auto-eat skips kept food, online and offline.")), rows()];
    case "Tools":
      return [shopRow("tool_shop", "Tool Shop", "Buy axes, picks and rods in Vael", tap(goToItemsToolShop)), rows()];
    case "Potions":
      return [
        quantities(useQty.potionUseQty, setPotionQty, "potions"),
        groups.map((group) => potionGroup(group, draw)),
      ];
    case "EventConsumables":
      return [quantities(useQty.candyUseQty, setCandyQty, "candies"), groups.map((group) => eventGroup(group, draw))];
    case "RangedEquipment":
    case "MagicEquipment":
      return withAmmo(entries, draw);
    default:
      return rows();
  }
}

/** The rows of a section are cards, unless it lists them flat; those of materials and food are low. */
const LOOKS: Readonly<Partial<Record<SectionKey, string>>> = {
  Materials: "low pairs",
  Food: "low",
  Potions: "flat",
  EventConsumables: "flat",
  Consumables: "flat",
  Pets: "flat",
  Tomes: "flat",
  WorldBoss: "flat",
  SkillBoss: "flat",
  Treasures: "flat",
  Other: "flat",
  Event: "flat",
};

export const sectionId = (key: SectionKey): string => `section-${key}`;

/** All sections, by what each shows; those without entries stay empty. */
export const sectionPlaces = (texts: ReadonlyMap<SectionKey, Markup>): Markup[] =>
  SECTIONS.map(
    ({ key }) => html`<section class="inv-section ${LOOKS[key]}" id="${sectionId(key)}">${texts.get(key)}</section>`,
  );

/** A section; nothing when a search finds nothing in it. */
export function inventorySection(section: Section, withRows: boolean): Markup {
  const { key, title, groups, count, hidden } = section;
  const isKept = keptIn(section);
  if (searching() && !groups.some(({ entries }) => entries.some(isKept))) return NOTHING;
  const text = `${tMisc(title)} (${count})`;
  const event = key === "Event" ? getActiveEvent() : key === "EventConsumables" ? groups[0]?.event : undefined;
  const draw = rowsOf(key);
  return folding({
    key,
    open: isOpen(key),
    head: event ? inGradient(event.grad, text) : text,
    colour: event?.color ?? COLORS[key],
    look: "",
    call: tap(toggleInvSection, key),
    body: withRows
      ? () => [
          body(section, (entry, event) => isKept(entry) && draw(entry, event)),
          hiddenLine(hidden, tMisc("{0} weaker item hidden (upgraded)"), tMisc("{0} weaker items hidden (upgraded)")),
        ]
      : undefined,
  });
}
