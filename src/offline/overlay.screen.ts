import "./overlay.css";
import { closeLayer, cover } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { takeOver } from "./presence";

const ID = "bg-calc-overlay";
const BESIDE_ID = "played-beside";

/** Covers everything while time away is fetched and counted; it takes every tap. */
export function showCalculating(underWay: boolean): void {
  if (!underWay) closeLayer(ID);
  else
    cover(
      ID,
      "cover",
      html`<i class="spinner"></i><b>${tMisc("Calculating loot...")}</b><span>${tMisc("Please wait")}</span>`,
    );
}

/** Covers a page whose game goes on in a window beside it. */
export function askWhereToPlay(isBeside: boolean): void {
  if (!isBeside) closeLayer(BESIDE_ID);
  else
    cover(
      BESIDE_ID,
      "cover",
      html`
        <p>${tMisc("You are playing in another window or on another device.")}</p>
        <button class="btn" ${tap(takeOver)}>${tMisc("Play here instead")}</button>`,
    );
}
