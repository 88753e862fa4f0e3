/*
 * Lists the gear within two caps and turns taps into sales. The caps and sort directions live in
 * `market`: the panel's buttons change them through its setters, and each draw reads them from
 * there. Sales from a row and the sale of everything below the caps both pass through a question
 * first.
 */
import { itemIcon } from "../art/item-icon";
import { fmt } from "../core/format";
import { type Hole, html, type Markup } from "../core/markup";
import { TOP_TIER } from "../core/rarity";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc } from "../core/text";
import { tierWord } from "../core/tier-look";
import type { Tier } from "../core/types";
import { dimLine } from "../parts/controls";
import { longList } from "../parts/long-list";
import { type GearSale, gearSalesBelow, TOP_RANK } from "./gear-market";
import { LOWEST_CAP, market, setGearSellCap, setGearSort, setGearTierCap } from "./market-view";
import { getPawnInfo } from "./pawn";
import { ALL, gearSale, sellGearQty, sellShownGear, sumOf } from "./sell";
import { _sellPriceText } from "./sell-values";
import { askToSell, askToSellItem } from "./sell-window.screen";
import { GOODS_HEIGHT, GOODS_PICTURE, goods, HEAD_HEIGHT, tradeButton } from "./shop.screen";

// ---- questions

function askToSellGear(name: string, tier: Tier, qty: number): void {
  // This turns `ALL` into a real number, and the answer sells that number. With 7 copies to spare
  // the question says 7 and the sale asks for 7, so an eighth that comes in meanwhile stays.
  const sale = gearSale(name, tier, qty);
  if (sale) askToSellItem(sale, name, tierWord(tier), () => sellGearQty(name, tier, sale.qty));
}

function askToSellBelow(cap: Tier, rankCap: number): void {
  // One list serves both the sum in the question and the sale after it. `sellShownGear` can lower
  // its quantities but adds nothing to them.
  const sales = gearSalesBelow(cap, rankCap);
  const sum = sumOf(sales);
  if (!sum) return;
  const name = html`${tMisc("Sell all below")} ${tierWord(cap)}`;
  const text = rankCap < TOP_RANK && `${tMisc("Tier")} 1-${rankCap}`;
  askToSell(sum, tMisc("Gear"), { name, text }, () => sellShownGear(sales, cap, rankCap));
}

// ---- what is listed

interface Cap {
  label: string;
  value: Hole;
  /**
   * Gets the change, -1 or 1, not the new value.
   */
  move: (step: number) => void;
  lowest: boolean;
  highest: boolean;
}

function capLine({ label, value, move, lowest, highest }: Cap): Markup {
  // `end` disables the arrow, which is what keeps a tap from moving a cap past its range.
  const arrow = (sign: string, step: number, end: boolean): Markup =>
    html`<button class="btn" ${end ? "disabled" : tap(move, step)}>${sign}</button>`;
  return html`<div class="cap"><span>${label}</span>${arrow("‹", -1, lowest)}<b>${value}</b>${arrow("›", 1, highest)}</div>`;
}

/**
 * Both pills are always lit, because both orders apply at once; the arrow tells the direction.
 */
const sortPill = (by: "tier" | "rarity", label: string, direction: number): Markup =>
  html`<button class="pill on" ${tap(setGearSort, by)}>${label} ${direction > 0 ? "▲" : "▼"}</button>`;

function panel(sales: readonly GearSale[]): Markup {
  const { vaelGearCap: cap, vaelGearTierCap: rankCap } = market;
  // An empty list has no sum. The zeros let the panel still be drawn, with its sell button
  // disabled.
  const { qty, gold } = sumOf(sales) ?? { qty: 0, gold: 0 };
  return html`
    <div class="card gear-caps">
      ${capLine({
        label: tMisc("Sell all below"),
        value: tierWord(cap),
        move: setGearSellCap,
        lowest: cap <= LOWEST_CAP,
        highest: cap >= TOP_TIER,
      })}
      ${capLine({
        label: tMisc("Tier"),
        value: `1-${rankCap}`,
        move: setGearTierCap,
        lowest: rankCap <= 1,
        highest: rankCap >= TOP_RANK,
      })}
      <div class="cap">
        ${sortPill("tier", tMisc("Tier"), market.vaelGearTierDir)}
        ${sortPill("rarity", tMisc("Rarity"), market.vaelGearRarDir)}
        ${tradeButton(`${tMisc("all_units")} ×${fmt(qty)}`, gold, qty > 0, tap(askToSellBelow, cap, rankCap))}
      </div>
    </div>`;
}

/**
 * The button for all opens from two copies up, since with one it would repeat ×1. Three copies at
 * 40 gold show 120.
 */
function saleRow({ name, tier, qty, price, kept }: GearSale): Markup {
  const about = [
    `×${fmt(qty)}`,
    _fill(tMisc("{0} each"), _sellPriceText(price)),
    kept && tMisc("Your best copy stays"),
  ];
  return goods(
    itemIcon(name, GOODS_PICTURE),
    html`${getItemDisplay(name)} ${tierWord(tier)}`,
    about.filter(Boolean).join(" · "),
    [
      tradeButton("×1", price, true, tap(askToSellGear, name, tier, 1)),
      tradeButton(tMisc("all_units"), price * qty, qty > 1, tap(askToSellGear, name, tier, ALL)),
    ],
  );
}

const byName = new Intl.Collator().compare;
/**
 * Gear without pawn info counts as rank 0.
 */
const rankOf = ({ name }: GearSale): number => getPawnInfo(name)?.rank ?? 0;

/** The gear that the player can spare, as far as the two caps reach. */
export function _renderGearSell(): Markup {
  const { vaelGearCap, vaelGearTierCap, vaelGearTierDir, vaelGearRarDir } = market;
  // A direction of -1 turns the order round: ranks 2 and 5 give -3 with 1, but 3 with -1. Equal
  // ranks give zero, which hands the decision to rarity and then to the name.
  const sales = gearSalesBelow(vaelGearCap, vaelGearTierCap).sort(
    (a, b) => (rankOf(a) - rankOf(b)) * vaelGearTierDir || (a.tier - b.tier) * vaelGearRarDir || byName(a.name, b.name),
  );
  // Every cap and direction is part of the id, so a change to one of them gives the list a new id,
  // such as "sell-gear,3,5,1,-1".
  const id = ["sell-gear", vaelGearCap, vaelGearTierCap, vaelGearTierDir, vaelGearRarDir].join();
  return html`
    ${panel(sales)}
    ${sales.length ? longList(id, GOODS_HEIGHT, sales, saleRow, HEAD_HEIGHT) : dimLine(tMisc("Nothing to sell yet"))}`;
}
