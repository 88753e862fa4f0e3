/*
 * Turns the bag into one flat list of supplies, sorted within their groups, and offers each in
 * three quantities. The bag is read anew on each draw. One or ten units are sold at the tap, while
 * selling all asks first.
 */
import { itemIcon } from "../art/item-icon";
import { SELL_GROUPS, type SellGroup } from "../content/market";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc } from "../core/text";
import { dimLine } from "../parts/controls";
import { longList } from "../parts/long-list";
import { ALL, sellSupplyQty, supplySale } from "./sell";
import { _sellGroup, BREWED } from "./sell-groups";
import { _sellPriceText, getSellPrice } from "./sell-values";
import { askToSellItem } from "./sell-window.screen";
import { GOODS_HEIGHT, GOODS_PICTURE, goods, HEAD_HEIGHT, tradeButton } from "./shop.screen";

interface Supply {
  name: string;
  qty: number;
  /**
   * For one unit, and possibly a fraction of a gold piece.
   */
  price: number;
  /** The first of a group stands under its name. */
  group?: SellGroup;
}

function askToSellAll(name: string): void {
  // Fixes the number that the question shows and the answer sells. Without a sale worth a gold
  // piece, no question opens.
  const sale = supplySale(name, ALL);
  if (sale) askToSellItem(sale, name, "", () => sellSupplyQty(name, sale.qty));
}

function supplyRow({ name, qty, price, group }: Supply): Markup {
  // Opens only if the bag holds enough units and together they bring a gold piece. With 12 held at
  // 0.3 each, ×1 stays disabled, while ×10 opens at 3 gold.
  const button = (label: string, units: number, call: Markup): Markup =>
    tradeButton(label, price * units, units <= qty && price * units >= 1, call);
  return html`
    ${group && html`<h4 class="goods-group">${tMisc(group)}</h4>`}
    ${goods(
      itemIcon(name, GOODS_PICTURE),
      getItemDisplay(name),
      `×${fmt(qty)} · ${_fill(tMisc("{0} each"), _sellPriceText(price))}`,
      [
        button("×1", 1, tap(sellSupplyQty, name, 1)),
        button("×10", 10, tap(sellSupplyQty, name, 10)),
        button(tMisc("all_units"), qty, tap(askToSellAll, name)),
      ],
    )}`;
}

const byName = new Intl.Collator().compare;
/**
 * A potion's place among the recipes. A name missing here gets the map's size in `placeOf` and so
 * stands last.
 */
const potions = new Map(BREWED.map((name, place) => [name, place]));

/** Potions stand in the order of their recipes, everything else by price. */
const placeOf = (group: SellGroup, { name, price }: Supply): number =>
  group === "Potions" ? (potions.get(name) ?? potions.size) : price;

function suppliesHeld(): Supply[] {
  // A map keeps the order of insertion, so filling it from `SELL_GROUPS` first sets the order of
  // the groups, whatever the order of the bag.
  const groups = new Map<SellGroup, Supply[]>(SELL_GROUPS.map((group) => [group, []]));
  for (const name in game.inv) {
    const group = _sellGroup(name);
    // Only whole units count: 2.7 becomes 2, and 0.4 becomes 0 and is left out.
    const supply = { name, qty: Math.floor(game.inv[name] ?? 0), price: getSellPrice(name) };
    if (group && supply.price > 0 && supply.qty > 0) groups.get(group)?.push(supply);
  }
  // The group's name is added after sorting, so that it lands on whichever supply comes first.
  // Empty groups add no rows and so no heading.
  return [...groups].flatMap(([group, supplies]) =>
    supplies
      .sort((a, b) => placeOf(group, a) - placeOf(group, b) || byName(a.name, b.name))
      .map((supply, i) => (i === 0 ? { ...supply, group } : supply)),
  );
}

/** The supplies that the player can sell. */
export function _renderSupplySell(): Markup {
  const supplies = suppliesHeld();
  return supplies.length
    ? longList("sell-supplies", GOODS_HEIGHT, supplies, supplyRow, HEAD_HEIGHT)
    : dimLine(tMisc("Nothing to sell yet"));
}
