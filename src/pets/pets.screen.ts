/*
 * Draws the dialog in which the player picks, takes off or stars a pet. Opening it chooses a tab,
 * and a change of tab or a tapped star leads back to one render function, which builds the whole
 * list anew from the game's state. The families last drawn are kept in module state, because a
 * star passes on only the index of its row. Choosing a pet, taking it off and going to the shop
 * close the dialog first and then act.
 */
import { icon } from "../art/icon";
import { EVENTS } from "../content/events";
import { BOSS_PETS, EVENT_PETS, type PetDef } from "../content/pets";
import { game } from "../core/game";
import { type Hole, html, type Markup } from "../core/markup";
import { run } from "../core/run";
import { screen } from "../core/screen";
import { tap } from "../core/taps";
import { tMisc, tPetName } from "../core/text";
import type { SkillId } from "../core/types";
import { type ListTab, star } from "../parts/controls";
import { colorizePetDesc, inGradient } from "../parts/descriptions";
import { closePicker, showPicker, takeOffRow } from "../parts/picker";
import { shopRow } from "../parts/shop-row";
import { goToShop } from "../town/view";
import { HALLOWEEN_PETS } from "../world/calendar";
import { _getOwnedPets, equipPet, type PetFamily, petFamilies, toggleFavoriteFamily, unequipPet } from "./wear-pet";
import { wornPet } from "./worn-pet";

const picker = {
  _petPickerTab: "all" as ListTab,
  /** The rows as last drawn, which their stars refer to. */
  _petPickRows: [] as readonly PetFamily[],
};

/** Lets the player choose a pet. */
export function openPetSlot(): void {
  // Looks only at pets in the bag, so a starred name that the player no longer owns doesn't open
  // an empty favourites tab. A favourite that is worn and has no second copy in the bag doesn't
  // count either.
  const favorites = _getOwnedPets().some(({ name }) => (game.favoritePets ?? []).includes(name));
  _setPetPickerTab(favorites ? "favorites" : "all");
}

function _setPetPickerTab(tab: ListTab): void {
  // Must be set before the render, which takes the tab from here and not from an argument.
  picker._petPickerTab = tab;
  _renderPetPickModal();
}

function _toggleFavoritePetInPicker(i: number): void {
  // The index holds for the rows of the last render only; one that is out of range gives undefined
  // and the tap does nothing.
  const family = picker._petPickRows[i];
  if (!family) return;
  toggleFavoriteFamily(family);
  // On the favourites tab a family that lost its star drops out and later rows move up, so the
  // indexes in the stars have to be drawn again together with the stored rows.
  _renderPetPickModal();
}

function choosePet(name: string): void {
  // The dialog closes even if `equipPet` then changes nothing, as when the tapped pet is the worn
  // one.
  closePicker();
  equipPet(name);
}

function takePetOff(): void {
  closePicker();
  unequipPet();
}

function goToPetShop(): void {
  closePicker();
  const { currentTab, currentSkill: skill } = screen;
  // Hands the shop the place that the player comes from: the open skill, the items tab, or
  // undefined for any other tab and for the skills tab without a chosen skill.
  if (currentTab === "skills" && skill) goToShop("pets", { type: "skill", skill });
  else goToShop("pets", currentTab === "items" ? { type: "items" } : undefined);
}

// ---- rows

const CANADA_DAY = "#ef4444,#f8fafc,#ef4444";

/** Where a pet comes from, if that is something special. */
function _petSourceLabel({ name, isRecolor }: PetDef): Hole {
  // The first match wins, so a named source hides the "Mutated" label. Easter needs both the
  // prefix and a place among the event pets, whereas the checks below go by the name alone.
  const ofEvent = EVENT_PETS.some((pet) => pet.name === name);
  if (ofEvent && name.startsWith("Easter")) return inGradient(EVENTS.easter.grad, tMisc("Easter 2026"));
  if (name === "American Eagle") return inGradient(EVENTS.july4.grad, tMisc("4th of July 2026"));
  if (name === "Canadian Moose") return inGradient(CANADA_DAY, tMisc("Canada Day 2026"));
  if (HALLOWEEN_PETS.has(name)) return inGradient(EVENTS.halloween.grad, tMisc("Halloween 2026"));
  if (name.startsWith("Chocolate")) return inGradient(EVENTS.valentines.grad, tMisc("Valentine's 2026"));
  // For an ordinary pet this is falsy, and `familyRow` then leaves out the source line.
  return isRecolor && html`<b style="color:#a855f7">${tMisc("Mutated")}</b>`;
}

/** The line about the bonus; a mutated variant has the one of the pet that it was, without what mutated it. */
const _petBonusDesc = (pet: PetDef): string =>
  (pet.isRecolor && BOSS_PETS.find(({ recolor }) => recolor?.name === pet.name)?.desc) || pet.desc;

/**
 * Equips exactly this variant, while a tap on the row takes the member that stands for the family.
 */
const swatch = ({ name, icon: picture }: PetDef): Markup => html`
  <button class="${game.equip.pet === name && "on"}" title="${tPetName(name)}" ${tap(choosePet, name)}>${icon(picture, 26)}</button>`;

/**
 * Comparing with `shown` alone is enough to mark the row, since `petFamilies` lets the worn member
 * stand for its family. The index goes to the star and must be the row's place in `_petPickRows`.
 */
function familyRow({ members, shown, favorite }: PetFamily, i: number): Markup {
  const worn = game.equip.pet === shown.name;
  const source = _petSourceLabel(shown);
  return html`
    <div class="pick-row list-row ${worn && "chosen"}" ${tap(choosePet, shown.name)}>
      ${icon(shown.icon, 32)}
      <div class="pick-text">
        <b>${tPetName(shown.name)}</b>${worn && html` <small class="text-green">${tMisc("(equipped)")}</small>`}
        <div class="pick-line">${colorizePetDesc(_petBonusDesc(shown))}</div>
        ${source && html`<div class="pick-source">${source}</div>`}
        ${members.length > 1 && html`<div class="pick-swatches">${members.map(swatch)}</div>`}
      </div>
      ${star(favorite, _toggleFavoritePetInPicker, i)}
    </div>`;
}

/** The skill whose pets come first. */
const currentSkill = (): SkillId | null =>
  (screen.currentTab === "skills" && screen.currentSkill) || (run.currentAction?.skill ?? null);

/**
 * With no pet in the bag the text appears only if none is worn either, because otherwise the row
 * for taking it off fills the list. With pets in the bag, the rows can be empty only on the
 * favourites tab.
 */
function emptyText(): string | false {
  if (!_getOwnedPets().length) return !game.equip.pet && tMisc("You don't own any pets yet.");
  return !picker._petPickRows.length && tMisc("No favorites yet. Tap the star on any pet to save it here.");
}

function _renderPetPickModal(): void {
  const tab = picker._petPickerTab;
  // Has to come before `emptyText`, which reads these rows.
  picker._petPickRows = petFamilies(currentSkill()).filter(({ favorite }) => tab === "all" || favorite);
  const empty = emptyText();
  const worn = game.equip.pet;
  // Undefined when the worn name has no definition. The row below hangs on the name, not on the
  // picture, so such a pet can still be taken off and gets a blank in place of its icon.
  const picture = wornPet()?.icon;
  showPicker({
    title: tMisc("Choose Pet"),
    tab,
    setTab: _setPetPickerTab,
    list: html`
      ${shopRow("pet_shop", "Pet Shop", "Browse and adopt pets in Vael", tap(goToPetShop))}
      ${empty && html`<p class="pick-empty">${empty}</p>`}${picker._petPickRows.map(familyRow)}
      ${
        worn &&
        takeOffRow(
          picture ? icon(picture, 36) : html`<span class="pick-blank"></span>`,
          tPetName(worn),
          tMisc("Tap to unequip"),
          tap(takePetOff),
        )
      }`,
  });
}
