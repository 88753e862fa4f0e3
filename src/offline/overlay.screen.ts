import "./overlay.css";
import { closeLayer } from "../core/dialogs";
import { html } from "../core/markup";
import { tMisc } from "../core/text";

const ID = "bg-calc-overlay";

/** Covers everything while time away is fetched and counted; it takes every tap. */
export function showCalculating(underWay: boolean): void {
  closeLayer(ID);
  if (!underWay) return;
  const layer = document.createElement("div");
  layer.id = ID;
  layer.className = "cover";
  layer.innerHTML =
    html`<i class="spinner"></i><b>${tMisc("Calculating loot...")}</b><span>${tMisc("Please wait")}</span>`.text;
  document.body.append(layer);
}
