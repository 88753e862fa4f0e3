/*
 * Draws the events tab: the running event with its times, and its shop in sections by type of
 * goods. shop turns the event's list into offers, section picks the layout for a type, and shopRow
 * joins the picture and text from looksOf with the buttons from offerButtons. Those buttons call
 * buyEventShopItem with the event's id and the row's index. The chosen potion tier and candy size
 * live in `shown`, which the next drawing reads.
 */
import "./events.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { candyDesc } from "../bonuses/candy";
import { CANDY_DEFS, CANDY_TIERS, type CandySize } from "../content/candy";
import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import { type EventShopItem, HALLOWEEN_POTION_TIERS, type HalloweenTier } from "../content/event-shops";
import type { SeasonalEvent } from "../content/events";
import { KILL_EFFECT_DEFS } from "../content/kill-effects";
import { POTIONS } from "../content/potions";
import { fmtCount } from "../core/format";
import { game } from "../core/game";
import { hold } from "../core/hold";
import { countOf } from "../core/holdings";
import { type Hole, html, type Markup, NOTHING } from "../core/markup";
import { refreshTab, render, switchTab } from "../core/screen";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tPlace } from "../core/text";
import { setKillEffect } from "../gear/kill-effect";
import { colorizePetDesc, colorizePotionDesc, inGradient } from "../parts/descriptions";
import { offerCard } from "../parts/offer-card";
import { getPetDef } from "../pets/pets";
import { getActiveEvent, isEventEarnActive } from "../world/calendar";
import { POINT_STATS, POINTS } from "./compare";
import { _eventEarnLine, eventEnd, showEventHelp } from "./event-help.screen";
import { buyEventShopItem, isEventItemSold, ownsEventItem } from "./event-shop";

/** What the player has chosen to look at; never saved. */
const shown = { _evPotTier: "Haunted" as HalloweenTier, _evCandyTier: "Small" as CandySize };

/**
 * The choice is read while drawing, so the page has to be drawn again before the other tier
 * appears.
 */
function showPotions(tier: HalloweenTier): void {
  shown._evPotTier = tier;
  render();
}

function showCandies(size: CandySize): void {
  shown._evCandyTier = size;
  render();
}

// ---- a row

export function _eventGearStats(name: string): string {
  const gear = EQUIPMENT[name];
  // A stat that is absent or 0 is left out, and the order is that of POINT_STATS. Chocolate
  // Greataxe gives ATK +111 · STR +25, to which the next line adds 2H.
  const stats = POINT_STATS.flatMap((stat) => (gear?.[stat] ? [`${POINTS[stat]} +${gear[stat]}`] : []));
  return [...stats, ...(gear?.twoHand ? ["2H"] : [])].join(" · ");
}

const PORTAL =
  "Opens the Haunted Hollow on the map: ten haunted monsters that drop candies, up to the Haunted Relic Wraith";

const PICTURE = 40;

/** The picture of a thing and what it does. */
function looksOf({ type, name, fx }: EventShopItem): [picture: Markup, about: Hole] {
  // Each type of goods needs its own case, as there is no default to fall back on.
  switch (type) {
    case "pet": {
      const pet = getPetDef(name);
      return [icon(pet?.icon, PICTURE), colorizePetDesc(pet?.desc)];
    }
    case "portal":
      return [icon("haunted_portal", PICTURE), colorizePetDesc(PORTAL)];
    case "effect": {
      const effect = fx && KILL_EFFECT_DEFS[fx];
      return [icon(effect?.icon, PICTURE), effect && tMisc(effect.desc)];
    }
    case "gear":
      return [itemIcon(name, PICTURE), _eventGearStats(name)];
    case "food":
      return [itemIcon(name, PICTURE), colorizePotionDesc(`Heals ${FOOD_HEALS[name]} HP`)];
    case "potion":
      return [itemIcon(name, PICTURE), colorizePotionDesc(POTIONS[name]?.desc)];
    case "candy": {
      const candy = CANDY_DEFS[name];
      return [itemIcon(name, PICTURE), candy && candyDesc(candy)];
    }
  }
}

const QUANTITIES = [1, 10, 100];

/**
 * A row of the shop together with what its buttons need: the event for the currency and the id,
 * the item for the price, the index for the purchase.
 */
interface Offer {
  event: SeasonalEvent;
  item: EventShopItem;
  /** The place in the shop's list. */
  index: number;
}

/** A button that can't be afforded looks dull, but tells why when it is tapped. */
const affordable = ({ event, item }: Offer, qty = 1): string =>
  countOf(event.dropItem) >= item.cost * qty ? "on" : "";

/**
 * Has to name the same types that buyEventShopItem sells by quantity; for any other type that
 * function takes a single price, so quantity buttons would promise too much.
 */
const isStackable = ({ type }: EventShopItem): boolean => type === "food" || type === "potion" || type === "candy";

function offerButtons(offer: Offer): Markup {
  const { event, item, index } = offer;
  // These can be bought again and again, so they show the number held in place of an owned mark.
  // Each quantity is tested for itself: with 250 of the currency and a price of 150, x1 looks
  // affordable and x10 does not.
  if (isStackable(item))
    return html`
      <div class="event-buy">
        <small>x${fmtCount(countOf(item.name))}</small>
        ${QUANTITIES.map(
          (qty) =>
            html`<button class="btn ${affordable(offer, qty)}" ${hold(buyEventShopItem, event.id, index, qty)}>x${qty}</button>`,
        )}
      </div>`;
  // Things sold once show their price until they are owned, and are bought by a tap instead of a
  // hold.
  if (!ownsEventItem(item))
    return html`<button class="btn event-price ${affordable(offer)}" ${tap(buyEventShopItem, event.id, index)}>
      ${icon(event.iconKey, 18)}${fmtCount(item.cost)}</button>`;
  // Only goods with an fx can be put on from here; a portal, a pet or gear just reads as owned.
  if (!item.fx) return html`<b class="text-green">${tMisc("Owned")}</b>`;
  const worn = game.killEffect === item.fx;
  return html`<button class="btn ${worn && "good"}" ${tap(setKillEffect, item.fx)}>${worn ? tMisc("Equipped") : tMisc("Equip")}</button>`;
}

function shopRow(offer: Offer): Markup {
  const { event, item } = offer;
  const [picture, about] = looksOf(item);
  // The price by the piece is shown just for goods that stack, since the others carry theirs on
  // the button. For those this is false and not markup.
  const each =
    isStackable(item) &&
    html`<p class="event-each">${icon(event.iconKey, 14)} ${_fill(tMisc("{0} each"), fmtCount(item.cost))}</p>`;
  const text = html`<p>${about}</p>${each}`;
  // An item's own gradient goes before that of the event.
  return offerCard(item.grad ?? event.grad, picture, getItemDisplay(item.name), text, offerButtons(offer));
}

// ---- the sections

const SECTIONS = {
  portal: "Portal",
  pet: "Pets",
  gear: "Gear",
  food: "Food",
  potion: "Potions",
  candy: "Candies",
  effect: "Attack Effects",
} as const satisfies Readonly<Record<EventShopItem["type"], string>>;

/**
 * A row of buttons for picking one of several values; T ties the list, the chosen value and the
 * callback to the same set of names.
 */
const choices = <T extends string>(
  all: readonly T[],
  chosen: T,
  choose: (one: T) => void,
  colour: string,
): Markup => html`
  <div class="tabs" style="--tab:${colour}">
    ${all.map((one) => html`<button class="${one === chosen && "on"}" ${tap(choose, one)}>${tMisc(one as string)}</button>`)}
  </div>`;

/** Candies of all sizes lie on each other, so that the list keeps its height whichever size is shown. */
function candies(offers: readonly Offer[], colour: string): Markup {
  const rows = offers.map((offer) => {
    const { name, ctier } = offer.item;
    // The row comes from the candy's place among all candies of its tier, not among the offers.
    // The third candy of every size thus lands in grid row 3, on top of the others.
    const kind = Object.values(CANDY_DEFS).filter(({ tier }) => tier === ctier);
    // Grid rows count from 1, while findIndex counts from 0.
    const place = kind.findIndex((candy) => candy.name === name) + 1;
    // Candies of the sizes not chosen are still drawn and get a class instead of being left out,
    // because they hold the space open.
    return html`<div class="${ctier !== shown._evCandyTier && "away"}" style="grid-area:${place}/1">${shopRow(offer)}</div>`;
  });
  return html`${choices(CANDY_TIERS, shown._evCandyTier, showCandies, colour)}<div class="event-candies">${rows}</div>`;
}

function potions(offers: readonly Offer[], colour: string): Markup {
  // The first potion decides for the whole list: if it has no tier, all are shown without buttons
  // to choose from.
  if (!offers[0]?.item.tier) return html`${offers.map(shopRow)}`;
  // Unlike candies, potions of the other tiers are left out of the markup altogether.
  const picked = offers.filter(({ item }) => item.tier === shown._evPotTier);
  return html`
    ${choices(HALLOWEEN_POTION_TIERS, shown._evPotTier, showPotions, colour)}
    ${picked.map(shopRow)}`;
}

function section(type: EventShopItem["type"], offers: readonly Offer[], colour: string): Markup {
  if (!offers.length) return NOTHING;
  // Candies and potions have layouts with a choice above them; the other types are plain lists in
  // shop order.
  const rows =
    type === "candy" ? candies(offers, colour) : type === "potion" ? potions(offers, colour) : offers.map(shopRow);
  return html`<h3 class="event-section">${tMisc(SECTIONS[type])}</h3>${rows}`;
}

function shop(event: SeasonalEvent): Markup[] {
  // The index is taken before the filter. Once the portal is no longer sold its row drops out, and
  // numbering afterwards would shift the rows behind it, so that their buttons bought the wrong
  // goods.
  const offers = event.shopItems
    .map((item, index) => ({ event, item, index }))
    .filter(({ item }) => isEventItemSold(item, event));
  // A Set keeps the order of first appearance, so the sections follow the event's own list and a
  // type without offers gets no heading.
  const types = new Set(offers.map(({ item }) => item.type));
  return [...types].map((type) =>
    section(
      type,
      offers.filter(({ item }) => item.type === type),
      event.color,
    ),
  );
}

// ---- the tab

const backToMap = (label: string): Markup =>
  html`<button class="btn btn-sm" ${tap(switchTab, "map")}>${label}</button>`;

/** The running event and its shop. */
export function renderEventsTab(): Markup {
  const event = getActiveEvent();
  // Everything below needs an event, so without one the page offers just the way back to the map.
  if (!event)
    return html`<div class="event-none"><p>${tMisc("No active events.")}</p>${backToMap(tMisc("Back to Map"))}</div>`;
  // False in the time when the shop is still open but the currency has stopped; the blurb then
  // changes its text and its look.
  const earning = isEventEarnActive(event);
  return html`
    <div class="event-head">
      <h2>${inGradient(event.grad, tMisc(event.name))}</h2>
      <button class="round-btn" title="${tMisc("How it works")}" ${tap(showEventHelp, event.id)}>?</button>
      ${backToMap(tMisc("Back"))}
    </div>
    <div class="event-times">
      <span>${eventEnd(event)}</span>
      ${_eventEarnLine(event)}
    </div>
    <p class="event-blurb ${!earning && "closing"}">${tMisc(earning ? event.blurb : event.closeBlurb)}</p>
    <h2 class="section-title event-shop-title" id="event-shop-section">
      ${tPlace("Event Shop")}<span>${icon(event.iconKey, 22)}${fmtCount(countOf(event.dropItem))}</span>
    </h2>
    ${shop(event)}`;
}

/** Shows what has come in of the event's currency, and what it can pay for now. */
export function updateEventCurrency(names: readonly string[]): void {
  // Changes to other holdings leave the page alone; the tab is refreshed only when the running
  // event's currency is among the names.
  if (names.includes(getActiveEvent()?.dropItem ?? "")) refreshTab("events");
}
