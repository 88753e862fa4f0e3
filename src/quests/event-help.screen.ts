/*
 * Puts into words how long an event lasts and how it works. Remaining times go through daysUntil,
 * which measures from eventNow to the end of either the whole event or its earning window. The
 * help text is gathered by helpLines and shown by showEventHelp; only Halloween gets the lines on
 * the portal and the candies. Nothing is stored between calls.
 */
import { offStrengthOf } from "../bonuses/candy";
import { EVENTS, type EventId, type SeasonalEvent } from "../content/events";
import { DAY_MS, HOUR_MS } from "../core/clock";
import { html, type Markup, NOTHING } from "../core/markup";
import { _fill, getItemDisplay, tMisc, tPlace } from "../core/text";
import { toggleHelp } from "../parts/help";
import { _eventDate, earnWindow, eventNow, eventWindow, isEventEarnActive } from "../world/calendar";

/* What players are told of an event: how long it lasts and how it works. */

/** Whole days and the hours that remain until a moment. */
function daysUntil(end: number): [days: number, hours: number] {
  // A moment that has passed counts as zero, so no negative days are shown.
  const left = Math.max(0, end - eventNow());
  // The hours come from what whole days leave over, and minutes are dropped: 30.5 hours give 1 day
  // and 6 hours.
  return [Math.floor(left / DAY_MS), Math.floor((left % DAY_MS) / HOUR_MS)];
}

/** When the event ends; once its currency has run dry, only its shop is left to close. */
export function eventEnd(event: SeasonalEvent): string {
  // Both wordings count down to the same end of the event window; just the label changes.
  const ends = isEventEarnActive(event) ? tMisc("Event ends in {0}d {1}h") : tMisc("Shop closes in {0}d {1}h");
  return _fill(ends, ...daysUntil(eventWindow(event).end));
}

function currencies({ dropItem, dropPlural }: SeasonalEvent): string {
  // A plural given by the event wins. Otherwise an s is added, unless the name ends in one
  // already, as Fireworks would.
  return getItemDisplay(dropPlural ?? (dropItem.endsWith("s") ? dropItem : `${dropItem}s`));
}

/** When the currency stops coming in; nothing once it has. */
export function _eventEarnLine(event: SeasonalEvent): Markup {
  if (!isEventEarnActive(event)) return NOTHING;
  // The earning window can close before the event does, so this countdown may be shorter than the
  // one in eventEnd.
  const left = daysUntil(earnWindow(event).end);
  const text = _fill(tMisc("{0} stop dropping in {1}d {2}h"), currencies(event), ...left);
  return html`<div class="event-earn" style="color:${event.color}">${text}</div>`;
}

/**
 * Fills {0} with the event's name and {1} with a whole percentage, so a strength of 0.5 reads 50.
 * Every candy text relies on this order.
 */
const candyArgs = (event: SeasonalEvent): [string, number] => [
  tMisc(event.name),
  Math.round(offStrengthOf(event) * 100),
];

/** What becomes of the event's candies after it. */
export const _candyStrengthLine = (event: SeasonalEvent): string =>
  _fill(
    tMisc(
      "{0} candies drop to {1}% strength after the event, until next {0}. Same time, weaker buff, for active candies and ones you haven't eaten yet.",
    ),
    ...candyArgs(event),
  );

/**
 * The values are put in after tMisc has had the bare template, so a rule must keep to {0} and {1}
 * as candyArgs orders them; it may leave out either.
 */
const CANDY_RULES = [
  "They don't get deleted. The next event's consumables, like Christmas, will be at full strength, so you'll probably want to use those instead, and your stockpiled {0} candies are back to full strength next {0}.",
  "Event consumables work like potions: a stronger one replaces a weaker one, with a warning that you'll lose the rest of the weaker buff. A {1}% candy counts as weaker, even if it's the same tier. Eating the same one again adds its time.",
  "Candies keep ticking once you eat them, even if you're doing something else or you're offline. Potions are different, they pause when you're not using them.",
] as const;

const _candyRuleLines = (event: SeasonalEvent): string[] => [
  _candyStrengthLine(event),
  ...CANDY_RULES.map((rule) => _fill(tMisc(rule), ...candyArgs(event))),
];

function helpLines(event: SeasonalEvent): string[] {
  const { name, startMonth, startDay, endMonth, endDay, earnEndMonth, earnEndDay, dropItem, dropPlural } = event;
  const currency = getItemDisplay(dropPlural ?? dropItem);
  const earnEnd = _eventDate(earnEndMonth, earnEndDay);
  const lines = [
    _fill(
      tMisc(
        "{0}: {1} to {2}. You earn {3} from every activity, online and offline, until {4}, and the Event Shop stays open until the end.",
      ),
      tMisc(name),
      _eventDate(startMonth, startDay),
      _eventDate(endMonth, endDay),
      currency,
      earnEnd,
    ),
    _fill(tMisc("Spend {0} in the Event Shop. What you have left stays in your bag for next year."), currency),
  ];
  // Compared by identity, which works because showEventHelp takes the event out of EVENTS itself.
  if (event !== EVENTS.halloween) return lines;
  const hollow = _fill(
    tMisc("The {0} from the Event Shop opens the {1} until {2}: ten haunted monsters that drop candies and extra {3}."),
    getItemDisplay("Haunted Portal"),
    tPlace("Haunted Hollow"),
    earnEnd,
    currency,
  );
  return [...lines, hollow, ..._candyRuleLines(event)];
}

/** Explains an event; asked for again, the window closes. */
export function showEventHelp(eventId: EventId): void {
  const event = EVENTS[eventId];
  toggleHelp("event-help-modal", {
    title: tMisc("How it works"),
    colour: event.color,
    body: helpLines(event).map((line) => html`<p>${line}</p>`),
  });
}
