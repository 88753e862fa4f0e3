import "./place.css";
import { getZoneWalkReductionTotal } from "../bonuses/bestiary";
import { travelTo } from "../combat/travel";
import { game } from "../core/game";
import { type Hole, html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { tAmount, tMisc, tPlace } from "../core/text";
import type { ZoneId } from "../core/types";

/** A place on the map, before its own picture. */
export interface Place {
  /** The name of the picture. */
  picture: string;
  title: Hole;
  /** Below the title, and at the right end of its line. */
  label?: Hole;
  side?: Hole;
  /** Of the band and of the button, where the place's look has none of its own. */
  colour: string;
  look?: "here" | "for-sale" | "locked" | undefined;
  /** A tap anywhere on the card. */
  call?: Markup | false;
  lines: readonly Hole[];
  /** At the right of the last line. */
  button?: Hole;
}

const BANDS = { here: "var(--green)", "for-sale": "var(--gold)", locked: "var(--border)" } as const;

export function place({ picture, title, label, side, colour, look, call, lines, button }: Place): Markup {
  const band = look ? BANDS[look] : colour;
  return html`
    <div class="card place ${look}"
      style="--place:${band};--picture:url(Assets/Places/${picture}.png)" ${call}>
      <div class="place-head"><b>${title}</b><i>${side}</i>${label && html`<span>${label}</span>`}</div>
      <div class="place-foot"><div>${lines.map((line) => line && html`<p>${line}</p>`)}</div>${button}</div>
    </div>`;
}

/** The button of a place; a tap beside it does the same. */
export const placeButton = (text: string, call: Markup): Markup =>
  html`<button class="btn place-btn" ${call}>${text}</button>`;

/** What keeps the player out. */
export const lockedLine = (why: Hole): Markup => html`<b class="missing">${tMisc("Locked")}</b> · ${why}`;

/** How much shorter the way between the monsters of a zone has become. */
function walkLabel(id: ZoneId, tip: string): Markup | false {
  const less = getZoneWalkReductionTotal(id);
  const hover = tip && html`title="${tip}"`;
  return (
    less > 0 &&
    html`<span class="place-walk" ${hover}>${tAmount(`-${(less * 100).toFixed(1)}%`, tMisc("walk time"))}</span>`
  );
}

/** A zone that the player can go to, or is in. `walkTip` explains on hover what makes the way shorter. */
export function openZone(id: ZoneId, card: Omit<Place, "label" | "look" | "call" | "button">, walkTip = ""): Markup {
  const zone = { ...card, label: walkLabel(id, walkTip) };
  if (game.zone === id) return place({ ...zone, look: "here" });
  const call = tap(travelTo, id);
  return place({ ...zone, call, button: placeButton(tPlace("Travel Here"), call) });
}
