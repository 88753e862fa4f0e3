import { fmtCount } from "../core/format";
import { countOf } from "../core/holdings";
import { html, type Markup } from "../core/markup";
import { getItemDisplay } from "../core/text";

/** An ingredient of a recipe row, with how many are held and needed. */
export function renderIngredient(name: string, need: number): Markup {
  const held = countOf(name);
  const look = held >= need ? "text-green" : "missing";
  return html`<span class="ingredient ${look}">${getItemDisplay(name)} <small>(${fmtCount(held)}/${need})</small></span>`;
}
