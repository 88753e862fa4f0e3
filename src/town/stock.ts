import { LIMITED_STOCK, type LimitedSupply, SUPPLIES } from "../content/supplies";
import { MINUTE_MS, serverClock, serverNow } from "../core/clock";
import { game } from "../core/game";
import { addItem, addItemWithRarity, itemHasRarity } from "../core/holdings";
import { saveGame } from "../core/save";
import { refreshTab, render, updateHeader } from "../core/screen";
import { canPay, passShopGuard, tellBought } from "../core/shop-guard";
import { tN } from "../core/text";
import { notify } from "../core/toasts";

/* What the Supply Shop sells: supplies without end, and goods that come back one by one in server time. */

export function buySupply(name: string, qty: number): void {
  const supply = SUPPLIES.find((row) => row.name === name);
  if (!supply || !passShopGuard()) return;
  const cost = supplyCost(supply.unit, qty);
  if (!canPay(cost)) return;
  game.gold -= cost;
  addItem(name, qty);
  tellBought(name, qty);
  saveGame();
  render();
}

export const supplyCost = (unit: number, qty: number): number => Math.floor(unit * qty);

// ---- limited stock

const findGood = (name: string): LimitedSupply | undefined => LIMITED_STOCK.find((row) => row.name === name);

interface Shelf {
  stock: number;
  /** When the last unit came, or would have come. */
  since: number;
}

/** What is there by now; a good that was never counted is complete. Each keeps its beat, whatever is bought meanwhile. */
function shelfOf({ name, maxStock, refillTime }: LimitedSupply): Shelf {
  const stock = game.shopStock[name] ?? maxStock;
  const now = serverNow();
  const since = Math.min(game.shopLastRefill[name] || now, now);
  const refills = serverClock.confirmed ? Math.floor((now - since) / refillTime) : 0;
  return { stock: Math.max(stock, Math.min(maxStock, stock + refills)), since: since + refills * refillTime };
}

/** Units left. */
export const stockOf = (good: LimitedSupply): number => shelfOf(good).stock;

/** Notes what has come since the last look. */
export function updateLimitedStock(): void {
  for (const good of LIMITED_STOCK) {
    const { stock, since } = shelfOf(good);
    game.shopStock[good.name] = stock;
    if (serverClock.confirmed) game.shopLastRefill[good.name] = since;
  }
}

/** How long until one more is there: "15s", "2m". Nothing while the stock is complete. */
export function getNextRefillTime(name: string): string {
  const good = findGood(name);
  if (!good) return "";
  const { stock, since } = shelfOf(good);
  if (stock >= good.maxStock) return "";
  const left = Math.max(0, good.refillTime - (serverNow() - since));
  return left < MINUTE_MS ? `${Math.ceil(left / 1000)}s` : `${Math.ceil(left / MINUTE_MS)}m`;
}

/** Units that a purchase would bring: as many as there are and as the gold is enough for. */
export const unitsFor = (good: LimitedSupply, qty: number): number => {
  const stock = stockOf(good);
  return Math.min(qty < 0 ? stock : qty, stock, Math.floor(game.gold / good.cost));
};

/** Buys some of a good, or with `ALL` as much as the player can pay for. */
export function buyLimitedStockQty(name: string, qty: number): void {
  const good = findGood(name);
  if (!good || !passShopGuard()) return;
  // What came while the stock was full is lost, and a purchase brings none of it back.
  updateLimitedStock();
  const units = unitsFor(good, qty);
  if (units <= 0) {
    notify(stockOf(good) <= 0 ? tN("Out of stock") : tN("Not enough gold"), "error");
    return;
  }
  game.gold -= units * good.cost;
  game.shopStock[name] = stockOf(good) - units;
  if (itemHasRarity(name)) addItemWithRarity(name, units);
  else addItem(name, units);
  tellBought(name, units);
  saveGame();
  updateHeader();
  refreshTab("vael");
}
