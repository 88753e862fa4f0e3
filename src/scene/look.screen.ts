/*
 * Draws the settings' row for the character and the layer in which its colours are picked. Choices
 * go to setCharLook, and those made in the layer then rebuild it, so that marks and preview
 * follow. The drawing module is fetched on demand; previews shown before it arrives are filled in
 * place afterwards.
 */
import "./look.css";
import { closeLayer, layerOpen, showLayer } from "../core/dialogs";
import { late } from "../core/late";
import { html, type Markup } from "../core/markup";
import { show } from "../core/show";
import { changed, tap } from "../core/taps";
import { tMisc } from "../core/text";
import { pill } from "../parts/settings";
import { _ssLook, type LookPart, SS_LOOK_PARTS, SS_LOOK_SW, setCharLook } from "./look";

const LAYER = "char-look-modal";

/**
 * Only a type, so it doesn't load the module.
 */
type Doll = typeof import("./doll");

const figure = ({ _ssCharHtml }: Doll): Markup => _ssCharHtml("woodcutting", "");

/** Comes with the first preview, if no scene has brought it already. */
const doll = late(
  () => import("./doll"),
  (come) => {
    // The row and the layer can each hold a preview, so all of them are filled.
    for (const preview of document.querySelectorAll(".look-preview")) show(preview, figure(come));
  },
);

/** The character as it looks now, with the player's axe. */
function _ssLookPreview(): Markup {
  if (!doll.now) void doll.fetch();
  return html`<div class="look-preview">${doll.now && figure(doll.now)}</div>`;
}

/** The settings' row for the player's character. */
export function _ssLookRows(): Markup {
  const { sex } = _ssLook();
  return html`<div class="setting look-row">
    ${_ssLookPreview()}
    <div class="setting-controls">
      ${pill(tMisc("Male"), sex === "m", tap(setCharLook, "sex", "m"))}
      ${pill(tMisc("Female"), sex === "f", tap(setCharLook, "sex", "f"))}
      ${pill(tMisc("Customize"), false, tap(openCharLook))}
    </div>
  </div>`;
}

/**
 * Stores first, because openCharLook reads the look anew. Without the check, a choice that arrives
 * after closing would open the layer again.
 */
function choose(part: LookPart | "reset", colour = ""): void {
  setCharLook(part, colour);
  if (layerOpen(LAYER)) openCharLook();
}

function partRow(part: LookPart, current: string): Markup {
  // Colours are compared as plain text, so "#FFF" would not match an offered "#ffffff". A colour
  // that isn't offered marks the free picker instead.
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

/**
 * Serves both to open the layer and to redraw it after a choice.
 */
function openCharLook(): void {
  const look = _ssLook();
  showLayer(
    LAYER,
    tMisc("Customize"),
    html`${_ssLookPreview()}
      <div class="look-parts">
        ${(Object.keys(SS_LOOK_PARTS) as LookPart[]).map((part) => partRow(part, look[part]))}
      </div>
      <div class="dialog-buttons">
        <button class="btn" ${tap(choose, "reset")}>${tMisc("Reset")}</button>
        <button class="btn" ${tap(closeLayer, LAYER)}>${tMisc("Done")}</button>
      </div>`,
  );
}
