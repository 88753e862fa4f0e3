import { fmtCount } from "../core/format";
import { countOf } from "../core/holdings";
import { html, type Markup } from "../core/markup";
import { refreshTab, screen } from "../core/screen";

/*
 * A list of recipes shows hundreds of counts, and nearly all of them change with every potion brewed. So the markup has
 * only their places, and the numbers are written into the page.
 */

/** An ingredient of a recipe row, with a place for how many are held and needed. */
export const renderIngredient = (name: string, need: number): Markup =>
  html`<span class="ingredient" data-ing="${name}" data-need="${need}">${name} <small></small></span>`;

/** The place of how often the ingredients of its row suffice. */
export const unitsPlace = html`<span class="text-green" data-units></span>`;

const write = (place: Element | null, text: string): void => {
  if (place && place.textContent !== text) place.textContent = text;
};

function writeIngredient(place: HTMLElement): number {
  const held = countOf(place.dataset.ing ?? "");
  const need = Number(place.dataset.need);
  place.classList.toggle("text-green", held >= need);
  place.classList.toggle("missing", held < need);
  write(place.lastElementChild, `(${fmtCount(held)}/${need})`);
  return Math.floor(held / need);
}

/** Writes all counts of a page. */
export function writeCounts(page: Element): void {
  for (const units of page.querySelectorAll("[data-units]")) {
    const row = units.closest(".recipe-item");
    let most = Number.POSITIVE_INFINITY;
    for (const place of row?.querySelectorAll<HTMLElement>("[data-ing]") ?? [])
      most = Math.min(most, writeIngredient(place));
    write(units, most > 0 ? `x${fmtCount(most)} | ` : "");
  }
}

/** Keeps the open skill page true to what is held; runs every second. */
export function updateIngredientCountsLive(): void {
  if (screen.currentSkill) refreshTab("skills");
}
