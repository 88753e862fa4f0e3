import { EVENTS } from "../content/events";
import { addCount } from "../core/counts";
import { events } from "../core/events";
import { game } from "../core/game";
import { addItem, countOf, logResource } from "../core/holdings";
import type { PetShares } from "../core/session-loot";
import type { Counts } from "../core/types";
import { _addPetBonus } from "../pets/shares";
import { getPetCandyBoost } from "../pets/worn-pet";
import { earnWindow, eventNow, eventPreviewMs } from "../world/calendar";

/** Milliseconds of an event that give one unit of its currency, whatever the player does meanwhile. */
export const EVENT_EGG_THRESHOLD = 3600;

/** Milliseconds that have not made a unit yet, by event, and apart for what the worn pet adds; never saved. */
export const _eventEggCarry: Counts = {};

/** Adds time and takes off what makes whole units. */
function unitsOf(key: string, ms: number): number {
  const total = (_eventEggCarry[key] ?? 0) + ms;
  const units = Math.floor(total / EVENT_EGG_THRESHOLD);
  _eventEggCarry[key] = total - units * EVENT_EGG_THRESHOLD;
  return units;
}

type SeasonalEvent = (typeof EVENTS)[keyof typeof EVENTS];

/** How much of a span the event's currency could be earned in. A span may begin in the year before. */
function earnedMs(event: SeasonalEvent, from: number, to: number): number {
  const year = new Date(to).getUTCFullYear();
  return [year - 1, year].reduce((sum, of) => {
    const { start, end } = earnWindow(event, of);
    return sum + Math.max(0, Math.min(to, end) - Math.max(from, start - eventPreviewMs()));
  }, 0);
}

/** Credits the time that ends now. What the pet adds is booked on the open sessions and on `report`. */
export function addEventEggs(timeMs: number, report?: PetShares): void {
  if (!(timeMs > 0)) return;
  const to = eventNow();
  const { sessionLoot, skillSession } = game;
  const sessions = [sessionLoot.startTime !== null && sessionLoot, skillSession.skill !== null && skillSession].filter(
    (session) => session !== false,
  );
  for (const event of Object.values(EVENTS)) {
    const ms = earnedMs(event, to - timeMs, to);
    if (ms <= 0) continue;
    const boost = event.id === "halloween" ? getPetCandyBoost() : 0;
    const byPet = boost > 0 ? unitsOf(`${event.id}:pet`, ms * boost) : 0;
    const units = unitsOf(event.id, ms) + byPet;
    if (!units) continue;
    if (byPet)
      for (const target of [report, ...sessions]) _addPetBonus(target, null, event.dropItem, byPet, 0, "Found");
    addItem(event.dropItem, units);
    logResource(event.dropItem, units);
    for (const { items } of sessions) addCount(items, event.dropItem, units);
    events.holdingsChanged.emit([event.dropItem]);
  }
}

/** How much of every event's currency is held. */
export const _eventCurrencyCounts = (): Counts =>
  Object.fromEntries(Object.values(EVENTS).map(({ dropItem }) => [dropItem, countOf(dropItem)]));

/** What has come in since a count. */
export const _eventCurrencyGained = (before: Readonly<Counts>): Counts =>
  Object.fromEntries(
    Object.entries(_eventCurrencyCounts())
      .map(([name, held]) => [name, held - (before[name] ?? 0)] as const)
      .filter(([, gained]) => gained > 0),
  );
