/*
 * Draws two pills and, below them, the list that belongs to the chosen one; the other list isn't
 * built. The choice is kept in `market`, outside the markup, so it outlasts a redraw.
 */
import { fmt } from "../core/format";
import { html, type Markup } from "../core/markup";
import { refreshTab } from "../core/screen";
import { tap } from "../core/taps";
import { tMisc, tPlace } from "../core/text";
import { gearCopies } from "./gear-market";
import { market } from "./market-view";
import { _renderGearSell } from "./sell-gear.screen";
import { _renderSupplySell } from "./sell-supplies.screen";

type SellTab = typeof market.vaelSellTab;

function chooseGoods(tab: SellTab): void {
  // Must be set before the refresh, because drawing reads the choice from here.
  market.vaelSellTab = tab;
  refreshTab("vael");
}

const tabPill = (tab: SellTab, label: string): Markup =>
  html`<button class="pill ${tab === market.vaelSellTab && "on"}" ${tap(chooseGoods, tab)}>${label}</button>`;

/** What the town buys from the player. */
export function renderSellList(): Markup {
  // At zero copies the pill shows its label without a number.
  const copies = gearCopies();
  return html`
    <div class="sell-tabs">
      ${tabPill("supplies", tPlace("Supplies"))}
      ${tabPill("gear", `${tMisc("Gear")}${copies ? ` ${fmt(copies)}` : ""}`)}
    </div>
    <div id="sell-${market.vaelSellTab}">${market.vaelSellTab === "gear" ? _renderGearSell() : _renderSupplySell()}</div>`;
}
