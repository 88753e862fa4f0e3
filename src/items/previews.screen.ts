/*
 * Builds the windows for gear, tools, tomes and pets. Each preview looks its name up in the
 * content tables and opens nothing when it isn't found; otherwise it puts together boxes, notes
 * and buttons and hands them to `show`, which adds the picture and the title. Parts that don't
 * apply are passed as false or undefined instead of being filtered out. The small builders for
 * boxes, labels, rows and buttons are exported so that other windows can use the same look.
 */
import "./previews.css";
import { itemIcon } from "../art/item-icon";
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { TOME_UNLOCKED_PRAYERS } from "../content/prayers";
import { closeModal, modal, showModal } from "../core/dialogs";
import { STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { countOf, getBestRarityTier, totalOf } from "../core/holdings";
import { boldIn, type Hole, html, type Markup } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { tap } from "../core/taps";
import {
  _fill,
  type GearRow,
  getItemDisplay,
  rich,
  tGearRow,
  tMisc,
  tPet,
  tPray,
  tQ,
  tSkill,
  tSlotLabel,
} from "../core/text";
import { SLOT_IDS, type SlotId, type Tier } from "../core/types";
import { _isLockableAmmo } from "../gear/ammo";
import { equipItem, unequipSlot } from "../gear/equip";
import { gearRows } from "../gear/stat-texts";
import { toolNamed } from "../gear/tools";
import { colorizePetDesc } from "../parts/descriptions";
import { getPetDef } from "../pets/pets";
import { _worldPetAccent } from "../pets/worn-pet";
import { TOMES } from "./drink";
import { TOME_COLOR } from "./rows.screen";

/* Windows that explain one thing and offer what can be done with it. They show what was true when they opened. */

const ICON_SIZE = 80;
export const PURPLE = "var(--purple)";

/** An accent colours the title and the line below it. */
export function show(item: string, accent: string | null, body: Hole): void {
  // The raw item name picks the icon, while the title goes through `getItemDisplay`. Pets pass
  // null as accent, which sets no colour here.
  const picture = html`<div class="preview-picture">${itemIcon(item, ICON_SIZE)}</div>`;
  showModal(
    html`<div class="preview" style="${accent && `--accent:${accent}`}">${modal(getItemDisplay(item), [picture, body])}</div>`,
  );
}

export const box = (content: Hole): Markup => html`<div class="preview-box">${content}</div>`;
export const label = (text: string): Markup => html`<div class="preview-label">${text}</div>`;
export const row = (name: Hole, value: Hole, look = ""): Markup =>
  html`<div class="preview-row ${look}"><span>${name}</span><span>${value}</span></div>`;

export const buttons = (...parts: Hole[]): Markup => html`<div class="dialog-buttons">${parts}</div>`;
/**
 * The text is limited to two words because it is also the key that `tMisc` looks up.
 */
export const closeButton = (text: "Close" | "Cancel" = "Close"): Markup =>
  html`<button class="btn" ${tap(closeModal)}>${tMisc(text)}</button>`;

// ---- what gear gives in its lowest tier

export const statRows = (rows: readonly GearRow[]): Markup[] =>
  rows.map(([name, value, colour]) => row(colour ? boldIn(colour, name) : name, value));

/**
 * Tier 1 gives the base values. The slot row is made with an empty colour, which `statRows` treats
 * as no colour, so its name stays plain.
 */
export const gearStats = (gear: Equipment): Markup =>
  html`${label(tMisc("Base stats"))}${box(
    statRows([...gearRows(gear, 1), tGearRow(["Slot", tSlotLabel(gear.slot), ""])]),
  )}`;

// ---- gear, tools, tomes and pets

function wear(name: string, tier: Tier | null): void {
  // The window goes first, since its buttons describe what was worn before the change. A null tier
  // becomes undefined, so `equipItem` is then called without one.
  closeModal();
  equipItem(name, tier ?? undefined);
}

function takeOff(slot: SlotId): void {
  closeModal();
  unequipSlot(slot);
}

export const takeOffButton = (slot: SlotId): Markup =>
  html`<button class="btn bad" ${tap(takeOff, slot)}>${tMisc("Unequip")}</button>`;

export function showItemPreview(name: string): void {
  const gear = EQUIPMENT[name];
  if (!gear) return;
  // The slot serves twice: it decides between the two buttons and tells the take-off button what
  // to empty. It is undefined when the item isn't worn.
  const worn = SLOT_IDS.find((slot) => game.equip[slot] === name);
  // Which tier of ammo is worn depends on what the player keeps.
  const tier = _isLockableAmmo(name) ? null : getBestRarityTier(name);
  // The title has the colour of tier 1, in line with the base stats below it, even if a better
  // tier is held. An item that is neither worn nor held gets only the Close button.
  show(name, getRarityByTier(1).color, [
    gearStats(gear),
    !worn &&
      totalOf(name) > 0 &&
      html`<button class="btn wide good" ${tap(wear, name, tier)}>${tMisc("Equip")}</button>`,
    buttons(closeButton(), worn && takeOffButton(worn)),
  ]);
}

export function showToolPreview(name: string): void {
  // The lookup gives the tool together with the skill it belongs to, which names the level row.
  const found = toolNamed(name);
  if (!found) return;
  const { tool, skill } = found;
  show(name, STAT_COLOR.gather, [
    label(tMisc("Base stats")),
    box([
      row(boldIn(STAT_COLOR.gather, tSkill(skill)), `${tMisc("Lvl")} ${tool.level}`),
      row(boldIn(STAT_COLOR.gather, tMisc("Gathering Speed")), _fill(tMisc("{0}x speed"), tool.speed)),
    ]),
    buttons(closeButton()),
  ]);
}

export function showTomePreview(name: string): void {
  // Two steps: the item name gives a prayer id, and the id gives the prayer. A name that is no
  // tome yields undefined, matches no id and opens nothing.
  const prayer = TOME_UNLOCKED_PRAYERS.find(({ id }) => id === TOMES[name]);
  if (!prayer) return;
  // There are three outcomes: already unlocked, held but not yet used, and neither, which shows no
  // line at all.
  const state = game.unlockedTomes.includes(prayer.id)
    ? html`<p class="text-green">${tMisc("Unlocked")}</p>`
    : countOf(name) > 0 && html`<p>${tMisc("Use the tome from your inventory to learn it")}</p>`;
  show(name, TOME_COLOR, [
    html`<p class="preview-note">
      ${rich(tQ("Unlocks the {0} blessing"), boldIn(TOME_COLOR, tPray(prayer.name)))}
    </p>`,
    box(colorizePetDesc(prayer.desc)),
    state,
    buttons(closeButton()),
  ]);
}

export function showPetPreview(name: string): void {
  const pet = getPetDef(name);
  if (!pet) return;
  // The lore takes the pet's own accent and falls back to purple when there is none.
  const lore =
    pet.lore && html`<p class="preview-lore" style="--lore:${_worldPetAccent(name) ?? PURPLE}">“${tPet(pet.lore)}”</p>`;
  // A pet can be taken off from here but not put on; that button is in its row in the bag.
  show(name, null, [
    pet.desc && box(colorizePetDesc(pet.desc)),
    lore,
    buttons(closeButton(), game.equip.pet === name && takeOffButton("pet")),
  ]);
}
