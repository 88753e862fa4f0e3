import "./overlay.css";
import { closeLayer, cover } from "../core/dialogs";
import { html } from "../core/markup";
import { tMisc } from "../core/text";

const ID = "bg-calc-overlay";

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
