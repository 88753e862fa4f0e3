/*
 * Draws the map page: the fixed locations, then the event cards, then a card for each zone but the
 * haunted one, which has no entry in `LOOKS`. An unlocked zone gets a card to travel by. For the
 * others `closed` works out the obstacle, and its result is merged into the card. It all reads the
 * current `game` state, so the page must be drawn again to show a change.
 */
import { icon } from "../art/icon";
import { unlockZone } from "../combat/travel";
import { ZONES, type Zone } from "../content/zones";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tMisc, tPlace, tZoneLvl } from "../core/text";
import type { ZoneId } from "../core/types";
import { eventCards } from "./event-card.screen";
import { locations } from "./locations.screen";
import { lockedLine, openZone, type Place, place, placeButton } from "./place.screen";

/** The zones that always stand on the map. */
const LOOKS: Readonly<Record<Exclude<ZoneId, "haunted">, readonly [colour: string, about: string]>> = {
  meadow: ["#4ade80", "Rolling fields where every adventurer starts"],
  forest: ["#15803d", "Old trees, older things beneath them"],
  dungeon: ["#94a3b8", "Halls that remember their dead"],
  shadowlands: ["#a78bfa", "Where the light gave up"],
  volcano: ["#f87171", "Fire, ash and things that thrive in both"],
  frostlands: ["#93c5fd", "Cold enough to crack steel"],
  abyssal: ["#0284c7", "The sea floor swallows the careless"],
  ruins: ["#2dd4bf", "A sunken city that refuses to sleep"],
};

/**
 * Stays in its source wording here and goes through `tMisc` when a card is drawn.
 */
const WALK_TIP = "Walk time reduction from your Hunter's Lodge tiers and boss clears in this zone";

/** What stands between the player and a zone: its price, or the boss before it. */
function closed({ id, cost, requires }: Zone): Pick<Place, "look" | "lines" | "button"> {
  // A zone without `requires`, or whose earlier zone has no boss, skips this check and goes
  // straight to the price.
  const before = requires && ZONES[requires];
  if (before?.bossId && !game.bossesKilled.includes(before.bossId))
    return { look: "locked", lines: [lockedLine(_fill(tMisc("Vanquish {0} Boss first"), tPlace(before.name)))] };
  // Zero or less means that the gold suffices, so having exactly the price is enough. With a cost
  // of 5000 and 3000 gold, 2000 are missing and no button is offered.
  const short = cost - game.gold;
  const price = html`<b class="${short > 0 ? "missing" : "text-gold"}">${icon("gold", 16)} ${fmt(cost)}</b>`;
  if (short > 0) return { look: "locked", lines: [price, _fill(tMisc("Need {0} more gold"), fmt(short))] };
  return { look: "for-sale", lines: [price], button: placeButton(tMisc("Unlock Zone"), tap(unlockZone, id)) };
}

function zoneCard(zone: Zone, [colour, about]: readonly [colour: string, about: string]): Markup {
  const { id, name, level } = zone;
  const card = { picture: id, title: tPlace(name), side: tZoneLvl(level), colour };
  const line = tPlace(about);
  if (game.unlocked.includes(id)) {
    // False when the player is elsewhere, which leaves this line of the card empty.
    const here = game.zone === id && html`<b class="text-green">${tMisc("You are here")}</b>`;
    return openZone(id, { ...card, lines: [line, here] }, tMisc(WALK_TIP));
  }
  // `lines` is taken out of the rest so that the description can stand first, with the obstacle or
  // the price below it.
  const { lines, ...rest } = closed(zone);
  return place({ ...card, ...rest, lines: [line, ...lines] });
}

/** Every place that the player can go to. */
export const renderMapTab = (): Markup => html`<div id="map-page">
  <h2 class="section-title">${tMisc("Locations")}</h2>
  <div class="places">${locations()}</div>
  ${eventCards()}
  <h2 class="section-title">${tPlace("Zones")}</h2>
  <div class="places">
    ${Object.values(ZONES).map((zone) => zone.id !== "haunted" && zoneCard(zone, LOOKS[zone.id]))}
  </div></div>`;
