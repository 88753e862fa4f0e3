/*
 * Builds the cards for the running event: one shows when it ends, how much of its currency is held
 * and a way to its shop, the other leads to the zone that belongs to it. Both ask the calendar
 * whenever they are built and keep nothing, so they are right for the moment of rendering. With no
 * event running, NOTHING comes back in place of markup.
 */
import { icon } from "../art/icon";
import type { SeasonalEvent } from "../content/events";
import { ZONES } from "../content/zones";
import { fmtCount } from "../core/format";
import { countOf } from "../core/holdings";
import { html, type Markup, NOTHING } from "../core/markup";
import { switchTab } from "../core/screen";
import { tap } from "../core/taps";
import { tMisc, tPlace, tZoneLvl } from "../core/text";
import { inGradient } from "../parts/descriptions";
import { getActiveEvent, isEventEarnActive } from "../world/calendar";
import { hauntedOpen } from "../world/hollow";
import { _eventEarnLine, eventEnd, showEventHelp } from "./event-help.screen";
import { lockedLine, openZone, place, placeButton } from "./place.screen";

const toEvents = (): Markup => tap(switchTab, "events");

/**
 * An event can outlast the earning of its currency. In that last stretch the closing blurb
 * replaces the usual one and the earn line is empty, while the count and the shop button stay.
 */
function eventCard(event: SeasonalEvent): Markup {
  const earning = isEventEarnActive(event);
  return html`
    <div class="card event-card" style="--event:${event.color};--colours:${event.grad}" ${toEvents()}>
      <div class="place-head">
        <b>${inGradient(event.grad, tMisc(event.name))}</b>
        <i>${eventEnd(event)}</i>
      </div>
      ${_eventEarnLine(event)}
      <p class="${!earning && "closing"}">${tMisc(earning ? event.blurb : event.closeBlurb)}</p>
      <div class="event-foot">
        <button class="btn" ${toEvents()}>${tPlace("Enter")}</button>
        <b>${icon(event.iconKey, 20)} ${fmtCount(countOf(event.dropItem))}</b>
        <button class="btn" title="${tMisc("How it works")}" ${tap(showEventHelp, event.id)}>?</button>
      </div>
    </div>`;
}

/** The zone that is open while the event's currency is earned, to whoever has bought the portal. */
function hollowCard(): Markup {
  const { id, name, level, event } = ZONES.haunted;
  const running = getActiveEvent();
  // All three must hold: some event runs, it is the one that the zone names, and its currency
  // still comes in. So this card can go while the event's own card stays.
  if (!running || running.id !== event || !isEventEarnActive(running)) return NOTHING;
  const card = { picture: id, title: tPlace(name), side: tZoneLvl(level), colour: running.color };
  const about = tPlace("Ten haunted monsters, special candies drop here");
  if (!hauntedOpen())
    return place({
      ...card,
      look: "locked",
      lines: [about, lockedLine(tMisc("Buy the Haunted Portal in the Event Shop"))],
      button: placeButton(tPlace("Event Shop"), toEvents()),
    });
  return openZone(id, { ...card, lines: [about] });
}

/** The running event, if there is one. */
export function eventCards(): Markup {
  const event = getActiveEvent();
  return event
    ? html`<h2 class="section-title">${tMisc("Event")}</h2><div class="places">${eventCard(event)}${hollowCard()}</div>`
    : NOTHING;
}
