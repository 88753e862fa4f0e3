import { CANDY_DEFS } from "../content/candy";
import { EVENTS, type SeasonalEvent } from "../content/events";
import { MONSTERS } from "../content/monsters";
import { BOSS_PETS } from "../content/pets";
import { _serverFloor, serverClock, serverNow, WEEK_MS } from "../core/clock";
import { saveState } from "../core/save";
import { curLang, type Lang } from "../core/text";

/** Accounts that see every event a week early. */
const EVENT_PREVIEW_UIDS: readonly string[] = [];

/** How much earlier than others the signed-in account sees an event. */
export const eventPreviewMs = (): number =>
  saveState.signedInUid !== null && EVENT_PREVIEW_UIDS.includes(saveState.signedInUid) ? WEEK_MS : 0;

/** Server time for events. Until a server has confirmed it, it is too early rather than too late: a device clock set forward starts nothing. */
export const eventNow = (): number => (serverClock.confirmed ? serverNow() : _serverFloor());

export const eventYear = (): number => new Date(eventNow()).getUTCFullYear();

/** A day of any year as a number that grows through the year. */
const day = (month: number, date: number): number => month * 100 + date;

function dateOf(ms: number): number {
  const date = new Date(ms);
  return day(date.getUTCMonth() + 1, date.getUTCDate());
}

const all = Object.values(EVENTS);

/** The event of today, if any. */
export function getActiveEvent(): SeasonalEvent | null {
  const now = eventNow();
  const today = dateOf(now);
  const begunBy = dateOf(now + eventPreviewMs());
  return (
    all.find(
      (event) => begunBy >= day(event.startMonth, event.startDay) && today <= day(event.endMonth, event.endDay),
    ) ?? null
  );
}

/** Whether the currency of the running event is still earned; its shop stays open a little longer. */
export const isEventEarnActive = (event: SeasonalEvent | null): boolean =>
  event !== null && dateOf(eventNow()) <= day(event.earnEndMonth, event.earnEndDay);

/** The weeks of an event in a year, else in this one, from its first moment up to the one after its last. */
export const eventWindow = (event: SeasonalEvent, year = eventYear()): { start: number; end: number } => ({
  start: Date.UTC(year, event.startMonth - 1, event.startDay),
  end: Date.UTC(year, event.endMonth - 1, event.endDay + 1),
});

/** The part of them in which the event's currency is earned. */
export const earnWindow = (event: SeasonalEvent, year = eventYear()): { start: number; end: number } => ({
  start: Date.UTC(year, event.startMonth - 1, event.startDay),
  end: Date.UTC(year, event.earnEndMonth - 1, event.earnEndDay + 1),
});

/** Colours of the running event, or of events in general. */
export const getEventColor = (): string => getActiveEvent()?.color ?? "#f472b6";
export const getEventGrad = (): string => getActiveEvent()?.grad ?? "#60a5fa,#4ade80,#f472b6";

const currencies: ReadonlySet<string> = new Set(all.map((event) => event.dropItem));

export const isEventCurrency = (name: string): boolean => currencies.has(name);

/** Whether an item comes from events alone: a candy or a currency. */
export const isEventLoot = (name: string): boolean => Object.hasOwn(CANDY_DEFS, name) || isEventCurrency(name);

/** Languages that count the first day of a month and only name the number of the others. */
const FIRST_DAY: Readonly<Partial<Record<Lang, string>>> = { fr: "1er", it: "1°", pt: "1º" };

/** A day of the calendar in the player's language: "March 1". */
export function _eventDate(month: number, date: number): string {
  const lang = curLang();
  try {
    const format = new Intl.DateTimeFormat(lang, { month: "long", day: "numeric", timeZone: "UTC" });
    const text = format.format(Date.UTC(2000, month - 1, date));
    const first = FIRST_DAY[lang];
    return first && date === 1 ? text.replace(/^1\S*/, first) : text;
  } catch {
    return `${month}/${date}`;
  }
}

/** The pets of the Halloween shop and of the boss that haunts. */
export const HALLOWEEN_PETS: ReadonlySet<string> = new Set([
  ...EVENTS.halloween.shopItems.filter(({ type }) => type === "pet").map(({ name }) => name),
  ...BOSS_PETS.filter((pet) => MONSTERS.haunted.some((monster) => monster.id === pet.bossId)).map((pet) => pet.name),
]);
