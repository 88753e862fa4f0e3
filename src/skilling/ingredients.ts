import { countOf } from "../core/holdings";
import { html, type Markup } from "../core/markup";
import { refreshTab, screen } from "../core/screen";
import { _fill, tMisc } from "../core/text";

/*
 * What a row says to hold is written into it, so that the page can tell whether it is still true. `data-held` is the
 * count as drawn.
 */

/** An ingredient of a recipe row, with how many are held and needed. */
export function renderIngredient(name: string, need: number): Markup {
  const held = countOf(name);
  return html`<span class="ingredient ${held >= need ? "text-green" : "missing"}"
    data-ing="${name}" data-need="${need}" data-held="${held}">${name} <small>(${held}/${need})</small></span>`;
}

/** How many are held of what a row uses up one by one. */
export function renderHeld(name: string): Markup {
  const held = countOf(name);
  return html`<span class="${held ? "text-green" : "missing"}" data-have-item="${name}" data-held="${held}">
    ${_fill(tMisc("Have: {0}"), held)}</span>`;
}

/** Draws the open skill page again once something has come or gone that it counts. Runs every second. */
export function updateIngredientCountsLive(): void {
  if (screen.currentTab !== "skills" || !screen.currentSkill) return;
  for (const { dataset } of document.querySelectorAll<HTMLElement>("#main [data-held]")) {
    const name = dataset.ing ?? dataset.haveItem ?? dataset.cookRaw ?? "";
    if (countOf(name) === Number(dataset.held)) continue;
    refreshTab("skills");
    return;
  }
}
