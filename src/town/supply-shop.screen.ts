/*
 * Draws the Supply Shop, whose buying or selling side is chosen by market.vaelSupplyMode. The
 * buying side shows endless supplies, the boss pass and the limited goods. Rows read prices, stock
 * and gold while they are drawn, and the buttons for supplies and limited goods pass a name and a
 * quantity to the functions in stock.ts. Those check gold and stock again before they charge, so
 * an open button is an offer and not a promise.
 */
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { buySkillBossPass } from "../bosses/pass.screen";
import { skillBossUnlocked } from "../bosses/skill-boss";
import { LIMITED_STOCK, type LimitedSupply, SUPPLIES, type Supply } from "../content/supplies";
import { SKILL_BOSS_PASS_GOLD } from "../content/weekly-bosses";
import { fmtCount, fmtG } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { refreshTab } from "../core/screen";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tPlace } from "../core/text";
import { longList } from "../parts/long-list";
import { market } from "./market-view";
import { ALL } from "./sell";
import { renderSellList } from "./sell.screen";
import { GOODS_HEIGHT, GOODS_PICTURE, goods, townHead, tradeButton } from "./shop.screen";
import { buyLimitedStockQty, buySupply, getNextRefillTime, stockOf, supplyCost, unitsFor } from "./stock";

function setMode(mode: "buy" | "sell"): void {
  market.vaelSupplyMode = mode;
  refreshTab("vael");
}

const modeButton = (mode: "buy" | "sell", label: string): Markup =>
  html`<button class="${market.vaelSupplyMode === mode && "on"}" ${tap(setMode, mode)}>${label}</button>`;

export const _supplyModeBar = (): Markup =>
  html`<div class="tabs" style="--tab:var(--amber)">${modeButton("buy", tMisc("Buy"))}${modeButton("sell", tMisc("Sell"))}</div>`;

// ---- what is sold

const THOUSANDS = [1, 10, 100];

const supplyRow = ({ name, unit }: Supply): Markup =>
  goods(
    itemIcon(name, GOODS_PICTURE),
    getItemDisplay(name),
    _fill(tMisc("{0} each"), unit >= 1000 ? fmtG(unit) : `${unit}g`),
    THOUSANDS.map((thousands) => {
      // The label counts in thousands but the sale in single units: ×10k of a supply at 0.5 gold
      // is floor(0.5 * 10,000) = 5,000 gold. buySupply uses the same supplyCost with the same
      // quantity, so the price shown is the price charged.
      const cost = supplyCost(unit, thousands * 1000);
      return tradeButton(`×${thousands}k`, cost, game.gold >= cost, tap(buySupply, name, thousands * 1000));
    }),
  );

/**
 * Once the bosses are unlocked a text takes the button's place, so the pass is not offered again.
 */
const passRow = (): Markup =>
  goods(
    icon("gathering_pass", GOODS_PICTURE),
    tMisc("Gathering Pass Scroll"),
    html`${tMisc("Skips the Darkwood Forest boss fight")}<br><span class="text-green">${tMisc("Unlocks the gathering bosses")}</span>`,
    skillBossUnlocked()
      ? html`<b class="text-green">${tMisc("pass_unlocked")}</b>`
      : tradeButton("", SKILL_BOSS_PASS_GOLD, game.gold >= SKILL_BOSS_PASS_GOLD, tap(buySkillBossPass)),
  );

function stockRow(good: LimitedSupply): Markup {
  const { name, cost, maxStock } = good;
  // Counts the units that have come back by now without storing them, so drawing leaves the saved
  // stock alone.
  const stock = stockOf(good);
  // One unit must be there and be affordable before any of the three buttons opens. With 9 left,
  // ×1 and the last button can be open while ×10 stays shut. The last one is priced by unitsFor: 8
  // in stock at 100 gold each and 350 gold in hand give 3 units for 300.
  const open = stock > 0 && game.gold >= cost;
  return goods(
    itemIcon(name, GOODS_PICTURE),
    getItemDisplay(name),
    html`${_fill(tMisc("{0}/{1} in stock"), fmtCount(stock), fmtCount(maxStock))}${
      stock < maxStock && ` • ${_fill(tMisc("+1 in {0}"), getNextRefillTime(name))}`
    }`,
    [
      tradeButton("×1", cost, open, tap(buyLimitedStockQty, name, 1)),
      tradeButton("×10", cost * 10, open && stock >= 10, tap(buyLimitedStockQty, name, 10)),
      tradeButton(tMisc("all_units"), cost * unitsFor(good, ALL), open, tap(buyLimitedStockQty, name, ALL)),
    ],
  );
}

/** At least so many pixels stand above the limited stock. */
const UNLIMITED_HEIGHT = 420;

/** The first good of a group stands under its name. */
const stockUnderGroup = (good: LimitedSupply): Markup => html`
  ${LIMITED_STOCK.find(({ group }) => group === good.group) === good && html`<h4 class="goods-group">${tMisc(good.group)}</h4>`}
  ${stockRow(good)}`;

/**
 * A group's name is drawn only above its first good, so the goods of one group must stand next to
 * each other in LIMITED_STOCK.
 */
const buildLimitedStockList = (): Markup =>
  longList("limited-stock", GOODS_HEIGHT, LIMITED_STOCK, stockUnderGroup, UNLIMITED_HEIGHT);

const buyList = (): Markup => html`
  <h3 class="section-title">${tPlace("Supplies")}</h3>
  ${SUPPLIES.map(supplyRow)}
  <h3 class="section-title">${tMisc("Passes")}</h3>
  ${passRow()}
  <h3 class="section-title">${tPlace("Limited Stock")}</h3>
  <div id="limited-stock-list">${buildLimitedStockList()}</div>`;

export const renderVaelSupplyShop = (): Markup => html`
  <div id="supply-shop-${market.vaelSupplyMode}">
    ${townHead("supply_shop", "Supply Shop", tPlace("Stock up on materials and essentials"))}
    ${_supplyModeBar()}
    ${market.vaelSupplyMode === "sell" ? renderSellList() : buyList()}
  </div>`;
