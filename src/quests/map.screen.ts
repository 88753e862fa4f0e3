import "./map.css";
import { icon } from "../art/icon";
import { getZoneWalkReductionTotal } from "../bonuses/bestiary";
import { travelTo, unlockZone } from "../combat/travel";
import { ZONES, type Zone } from "../content/zones";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tMisc, tPlace, tZoneLvl } from "../core/text";
import type { ZoneId } from "../core/types";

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

const WALK_TIP = "Walk time reduction from your Hunter's Lodge tiers and boss clears in this zone";

function walkLabel(id: ZoneId): Markup | false {
  const less = getZoneWalkReductionTotal(id);
  return (
    less > 0 &&
    html`<span class="zone-walk" title="${tMisc(WALK_TIP)}">-${(less * 100).toFixed(1)}% ${tMisc("walk time")}</span>`
  );
}

/** What stands between the player and a zone. */
function wayIn({ id, cost, requires }: Zone): Markup {
  const before = requires && ZONES[requires];
  if (before?.bossId && !game.bossesKilled.includes(before.bossId)) {
    const boss = _fill(tMisc("Vanquish {0} Boss first"), tPlace(before.name));
    return html`<div class="zone-line"><b class="missing">${tMisc("Locked")}</b><span>${boss}</span></div>`;
  }
  const short = cost - game.gold;
  return html`
    <div class="zone-line">
      <b class="${short > 0 ? "missing" : "text-gold"}">${icon("gold", 16)} ${fmt(cost)}</b>
      ${
        short > 0
          ? html`<span>${_fill(tMisc("Need {0} more gold"), fmt(short))}</span>`
          : html`<button class="btn btn-sm zone-btn" ${tap(unlockZone, id)}>${tMisc("Unlock Zone")}</button>`
      }
    </div>`;
}

function zoneCard(zone: Zone, [colour, about]: readonly [colour: string, about: string]): Markup {
  const { id, name, level, cost, requires } = zone;
  const open = game.unlocked.includes(id);
  const here = game.zone === id;
  const bossFell = !requires || game.bossesKilled.includes(ZONES[requires].bossId ?? "");
  const look = here ? "here" : open ? "" : bossFell && game.gold >= cost ? "for-sale" : "locked";
  return html`
    <div class="card zone-card ${look}" style="--zone:${colour}" ${open && !here && tap(travelTo, id)}>
      <div class="zone-head"><b>${tPlace(name)}</b>${open && walkLabel(id)}<span>${tZoneLvl(level)}</span></div>
      <div class="zone-line">
        <p>${tPlace(about)}</p>
        ${here && html`<b class="text-green">${tMisc("You are here")}</b>`}
        ${open && !here && html`<button class="btn btn-sm zone-btn" ${tap(travelTo, id)}>${tPlace("Travel Here")}</button>`}
      </div>
      ${!open && !here && wayIn(zone)}
    </div>`;
}

/** The places that the player can go to. */
export const renderMapTab = (): Markup => html`
  <h2 class="section-title">${tPlace("Zones")}</h2>
  <div class="zone-cards">
    ${Object.values(ZONES).map((zone) => zone.id !== "haunted" && zoneCard(zone, LOOKS[zone.id]))}
  </div>`;
