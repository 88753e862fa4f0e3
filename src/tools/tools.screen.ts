import { html, type Markup } from "../core/markup";
import { render, scrollToTop, type TabScreen } from "../core/screen";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { renderXPCalc } from "./calculator.screen";
import { renderItemIndex } from "./item-index.screen";
import { renderLore } from "./lore.screen";
import { renderRarityTable } from "./rarities.screen";

const PAGES = {
  calc: { label: "XP Calculator", draw: renderXPCalc },
  items: { label: "Item Index", draw: renderItemIndex },
  rarities: { label: "Rarities", draw: renderRarityTable },
  lore: { label: "Lore", draw: renderLore },
} as const;
type Page = keyof typeof PAGES;

const shown = { toolsTab: "calc" as Page };

function openPage(page: Page): void {
  shown.toolsTab = page;
  render();
  scrollToTop();
}

const renderToolsTab = (): Markup => html`
  <div class="tabs">
    ${Object.entries(PAGES).map(
      ([page, { label }]) =>
        html`<button class="${page === shown.toolsTab && "on"}" ${tap(openPage, page as Page)}>${tMisc(label)}</button>`,
    )}
  </div>
  ${PAGES[shown.toolsTab].draw()}`;

export const toolsScreen: TabScreen = {
  draw: renderToolsTab,
  id: () => `tools-${shown.toolsTab}`,
  drawn(main) {
    // A level that was typed in no longer follows its markup.
    for (const field of main.querySelectorAll<HTMLInputElement>("input[type=number]:not(:focus)"))
      field.value = field.defaultValue;
  },
};
