/*
 * Holds the yearly calendar of events as one table, keyed by event id, that joins dates, currency,
 * display texts and shop stock. Each row cuts its window in two: from the start to the earn end
 * the currency comes in, and from the next day to the end it can only be spent. No date carries a
 * year, and the four windows neither overlap nor cross New Year. The stock comes from the shop
 * lists, whose costs count units of the row's currency.
 */
import { EASTER_SHOP, type EventShopItem, HALLOWEEN_SHOP, JULY4_SHOP, VALENTINES_SHOP } from "./event-shops";

/**
 * EVENTS is a Record over this union, so a new id doesn't compile until it has a row there.
 */
export type EventId = "valentines" | "easter" | "july4" | "halloween";

/** An event that comes every year on the same days, all in UTC and both ends included. */
export interface SeasonalEvent {
  /**
   * Must repeat the row's key in EVENTS; the compiler checks only that it is one of the ids, not
   * that it is the same one.
   */
  id: EventId;
  name: string;
  /** Heading of its consumables. */
  logLabel: string;
  /**
   * Months count from 1, so 2 is February, whereas getUTCMonth of a JavaScript Date counts from 0.
   */
  startMonth: number;
  startDay: number;
  /** The last day on which its currency is earned. */
  earnEndMonth: number;
  /**
   * In every row seven days of spending follow: Valentine's earns through March 1 and sells
   * through March 8.
   */
  earnEndDay: number;
  endMonth: number;
  endDay: number;
  /** Strength of its candies during the rest of the year. */
  offStrength?: number;
  /** The currency. */
  dropItem: string;
  /**
   * Left out where the currency's name is already a plural, as with Fireworks.
   */
  dropPlural?: string;
  iconKey: string;
  color: string;
  /** Three colours. */
  grad: string;
  /** Shown while the currency is earned, and after. */
  blurb: string;
  closeBlurb: string;
  /**
   * A purchase names a row by its index here, so inserting or reordering rows changes what an
   * index buys.
   */
  shopItems: readonly EventShopItem[];
}

/** In the order in which today's event is looked for. */
export const EVENTS: Readonly<Record<EventId, SeasonalEvent>> = {
  valentines: {
    id: "valentines",
    name: "Valentine's Day",
    logLabel: "Valentine's Day",
    startMonth: 2,
    startDay: 1,
    earnEndMonth: 3,
    earnEndDay: 1,
    endMonth: 3,
    endDay: 8,
    dropItem: "Chocolate Bar",
    dropPlural: "Chocolate Bars",
    iconKey: "chocolate_bar",
    color: "#f472b6",
    grad: "#f43f5e,#fbcfe8,#f472b6",
    blurb: "Chocolate Bars build up from all activities, combat, gathering, crafting, and more!",
    closeBlurb: "Chocolate Bars can no longer be earned. Spend what you have before the shop closes!",
    shopItems: VALENTINES_SHOP,
  },
  easter: {
    id: "easter",
    name: "Easter Event",
    logLabel: "Easter Event",
    startMonth: 3,
    startDay: 22,
    earnEndMonth: 5,
    earnEndDay: 3,
    endMonth: 5,
    endDay: 10,
    dropItem: "Easter Egg",
    dropPlural: "Easter Eggs",
    iconKey: "easter_egg",
    color: "#f472b6",
    grad: "#60a5fa,#4ade80,#f472b6",
    blurb: "Eggs drop from all activities, combat, gathering, crafting, and more!",
    closeBlurb: "Easter Eggs can no longer be earned. Spend what you have before the shop closes!",
    shopItems: EASTER_SHOP,
  },
  july4: {
    id: "july4",
    name: "4th of July & Canada Day",
    logLabel: "4th of July & Canada Day",
    startMonth: 6,
    startDay: 27,
    earnEndMonth: 7,
    earnEndDay: 28,
    endMonth: 8,
    endDay: 4,
    dropItem: "Fireworks",
    iconKey: "fireworks",
    color: "#60a5fa",
    grad: "#f87171,#f8fafc,#60a5fa",
    blurb: "Fireworks build up from all activities, combat, gathering, crafting, and more!",
    closeBlurb: "Fireworks can no longer be earned. Spend what you have before the shop closes!",
    shopItems: JULY4_SHOP,
  },
  halloween: {
    id: "halloween",
    name: "Halloween",
    logLabel: "Halloween",
    startMonth: 9,
    startDay: 27,
    earnEndMonth: 11,
    earnEndDay: 1,
    endMonth: 11,
    endDay: 8,
    offStrength: 0.5,
    dropItem: "Halloween Candy",
    dropPlural: "Halloween Candies",
    iconKey: "halloween_candy",
    color: "#f97316",
    grad: "#f97316,#a855f7,#4ade80",
    blurb:
      "Halloween Candy builds up from all activities, online or offline. The Haunted Portal opens the Haunted Hollow on the map",
    closeBlurb:
      "Halloween Candy can no longer be earned and the Hollow is closed. Spend what you have before the shop closes!",
    shopItems: HALLOWEEN_SHOP,
  },
};
