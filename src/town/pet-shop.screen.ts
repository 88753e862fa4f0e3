/*
 * Draws the whistles above the pets and gives a working button only to what the player's gold
 * covers. The two kinds are bought by different paths: a tap on a pet opens a question and buys
 * after the yes, while a whistle's buy function is called straight from the tap. Gold, ownership
 * and whistle time are read while drawing.
 */
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { fmt, fmtCount, fmtTime } from "../core/format";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tLabel, tMisc, tPet, tPetName, tPlace } from "../core/text";
import { confirmDeal } from "../parts/deal";
import { colorizePetDesc } from "../parts/descriptions";
import {
  buyPetWhistle1Day,
  buySkillWhistle1Day,
  COMBAT_WHISTLE,
  PET_WHISTLE_GOLD,
  SKILL_WHISTLE_GOLD,
  SKILLING_WHISTLE,
  type WhistleName,
  whistleMsLeft,
} from "../pets/whistles";
import { _backFromShopHtml, goods, townHead } from "./shop.screen";
import { _confirmBuyEventPet, ownsPet, PETS_FOR_SALE, type PetForSale, petToBuy } from "./shops";

const PICTURE = 48;

function buyEventPet(name: string): void {
  // The pet is looked up again at the tap, by its name; when nothing comes back, no question
  // opens.
  const pet = petToBuy(name);
  if (!pet) return;
  const shown = tPetName(name);
  confirmDeal({
    title: _fill(tMisc("Buy {0}?"), shown),
    picture: icon(pet.icon, 56),
    name: shown,
    text: colorizePetDesc(pet.desc),
    gold: pet.cost.gold,
    label: tMisc("Cost"),
    answer: tMisc("Buy"),
    // Only the name is passed on, not the pet or the price that the question showed.
    agree: () => _confirmBuyEventPet(name),
  });
}

const price = (gold: number): Markup =>
  html`${tLabel(tPet("Cost:"))}<span class="text-gold">${_fill(tMisc("{0} Gold"), fmt(gold))}</span>`;

/**
 * The button is either disabled or carries the call, not both. Gold equal to the price is enough:
 * at a price of 500, 500 gold opens it and 499 doesn't.
 */
const buyButton = (gold: number, call: Markup): Markup =>
  html`<button class="btn" ${game.gold < gold ? "disabled" : call}>${tMisc("Buy")}</button>`;

/** How long the whistle still works, or how many wait in the bag. */
function whistleState(name: WhistleName, item: string): Markup | false {
  // Running time goes before the count: with one whistle active and three in the bag, only the
  // time is shown.
  const left = whistleMsLeft(name);
  if (left > 0) return html`<br><span class="text-green">${_fill(tMisc("Active: {0} left"), fmtTime(left))}</span>`;
  return countOf(item) > 0 && html`<br>${_fill(tMisc("x{0} in inventory"), fmtCount(countOf(item)))}`;
}

function whistleRow(name: WhistleName, shown: string, rate: string, gold: number, buy: () => void): Markup {
  // Picture and count both go by this key, so it must match the name under which the bag holds the
  // whistle. `shown` is for display only.
  const item = `${name} (1 day)`;
  return goods(
    itemIcon(item, PICTURE),
    html`<span class="text-purple">${shown}</span>`,
    html`<span class="text-green">${tPet(rate)} · ${tPet("Time stacks")}</span><br>${price(gold)}${whistleState(name, item)}`,
    buyButton(gold, tap(buy)),
  );
}

/**
 * A pet that is owned keeps its price line but has a word in place of the button, so it can't be
 * bought again from here.
 */
const petRow = ({ name, icon: picture, desc, cost }: PetForSale): Markup =>
  goods(
    icon(picture, PICTURE),
    tPetName(name),
    html`${colorizePetDesc(desc)}<br>${price(cost.gold)}`,
    ownsPet(name) ? html`<b class="text-green">${tMisc("Owned")}</b>` : buyButton(cost.gold, tap(buyEventPet, name)),
  );

/**
 * The whistles' names are passed in ready to show, but their rates as plain keys, which
 * `whistleRow` translates.
 */
export const renderVaelPetShop = (): Markup => html`
  <div id="pet-shop">
    ${townHead("pet_shop", "Pet Shop", tPlace("Adopt a companion to aid your journey"), _backFromShopHtml())}
    <h3 class="section-title">${tMisc("Consumables")}</h3>
    ${whistleRow(
      COMBAT_WHISTLE,
      getItemDisplay("Pet Whistle (1 day)"),
      "+15% boss & monster pet catch rate for 1 day",
      PET_WHISTLE_GOLD,
      buyPetWhistle1Day,
    )}
    ${whistleRow(
      SKILLING_WHISTLE,
      tPet("Skilling Pet Whistle (1 day)"),
      "+15% skilling pet catch rate for 1 day",
      SKILL_WHISTLE_GOLD,
      buySkillWhistle1Day,
    )}
    <h3 class="section-title">${tMisc("Pets")}</h3>
    ${PETS_FOR_SALE.map(petRow)}
  </div>`;
