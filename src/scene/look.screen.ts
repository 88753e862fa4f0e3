import "./look.css";
import { closeLayer, layerOpen, showLayer } from "../core/dialogs";
import { html, type Markup } from "../core/markup";
import { changed, tap } from "../core/taps";
import { tMisc } from "../core/text";
import { pill, settingRow } from "../parts/settings";
import { _ssLook, type LookPart, SS_LOOK_PARTS, SS_LOOK_SW, setCharLook } from "./look";

const LAYER = "char-look-modal";

/** The settings' row for the player's character. */
export function _ssLookRows(): Markup {
  const { sex } = _ssLook();
  return settingRow(
    tMisc("Character"),
    null,
    html`${pill(tMisc("Male"), sex === "m", tap(setCharLook, "sex", "m"))}
      ${pill(tMisc("Female"), sex === "f", tap(setCharLook, "sex", "f"))}
      ${pill(tMisc("Customize"), false, tap(openCharLook))}`,
  );
}

function choose(part: LookPart | "reset", colour = ""): void {
  setCharLook(part, colour);
  if (layerOpen(LAYER)) openCharLook();
}

function partRow(part: LookPart, current: string): Markup {
  const offered = SS_LOOK_SW[part];
  return html`<div class="look-part">
    <b>${tMisc(SS_LOOK_PARTS[part])}</b>
    <div>
      ${offered.map(
        (colour) => html`<button class="swatch ${colour === current && "on"}" style="background:${colour}"
          aria-label="${colour}" ${tap(choose, part, colour)}></button>`,
      )}
      <input class="swatch ${!offered.includes(current) && "on"}" type="color" value="${current}"
        aria-label="Custom color" ${changed(choose, part)}>
    </div>
  </div>`;
}

export function openCharLook(): void {
  const look = _ssLook();
  showLayer(
    LAYER,
    tMisc("Customize"),
    html`${(Object.keys(SS_LOOK_PARTS) as LookPart[]).map((part) => partRow(part, look[part]))}
      <div class="dialog-buttons">
        <button class="btn" ${tap(choose, "reset")}>${tMisc("Reset")}</button>
        <button class="btn" ${tap(closeLayer, LAYER)}>${tMisc("Done")}</button>
      </div>`,
  );
}
