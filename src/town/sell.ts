import { fmt, fmtG } from "../core/format";
import { game } from "../core/game";
import { countOf, takeItem, takeTiered } from "../core/holdings";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { passShopGuard } from "../core/shop-guard";
import { getItemDisplay, tMisc, tN } from "../core/text";
import { tierName } from "../core/tier-look";
import { goldMark, mark, notify, tierMark } from "../core/toasts";
import type { Tier } from "../core/types";
import { _gearSellable, _gearSellPrice, type GearSale } from "./gear-market";
import { getSellPrice } from "./sell-values";

/*
 * Sales are worked out anew when they are booked: what a list or a question showed may be gone by then. What has come in
 * since is not sold with it: nobody has agreed to that.
 */

/** In place of a quantity. */
export const ALL = -1;

/** What a sale would be, and what it would bring. */
export interface Sale {
  qty: number;
  gold: number;
}

const upTo = (qty: number, available: number): number => (qty < 0 ? available : Math.min(qty, available));

/** Nothing when the sale brings less than a gold piece. */
export function supplySale(name: string, qty: number): Sale | null {
  const units = upTo(qty, Math.floor(countOf(name)));
  const gold = Math.floor(getSellPrice(name) * units);
  return gold >= 1 ? { qty: units, gold } : null;
}

export function gearSale(name: string, tier: Tier, qty: number): Sale | null {
  const copies = upTo(qty, _gearSellable(name, tier));
  return copies > 0 ? { qty: copies, gold: copies * _gearSellPrice(name, tier) } : null;
}

export function sumOf(sales: readonly GearSale[]): Sale | null {
  const qty = sales.reduce((sum, sale) => sum + sale.qty, 0);
  return qty > 0 ? { qty, gold: sales.reduce((sum, sale) => sum + sale.qty * sale.price, 0) } : null;
}

/** Pays for what has just left the bag. */
function book({ qty, gold }: Sale, what: string, shown: string, key: string): void {
  game.gold += gold;
  console.log("[sell]", qty, what, `+${gold}g`);
  notify(tN("Sold {0}× {1} for {2}", fmt(qty), shown, goldMark(fmtG(gold))), "success", `sell_${key}`);
  saveGame();
  render();
}

export function sellSupplyQty(name: string, qty: number): void {
  const sale = supplySale(name, qty);
  if (!sale || !passShopGuard()) return;
  takeItem(name, sale.qty);
  book(sale, name, mark(getItemDisplay(name)), name);
}

export function sellGearQty(name: string, tier: Tier, qty: number): void {
  const sale = gearSale(name, tier, qty);
  if (!sale) return;
  takeTiered(name, tier, sale.qty);
  book(sale, `${name} tier ${tier}`, tierMark(tierName(tier, name), tier), `${name}_${tier}`);
}

/** Sells the copies that the player was shown, as far as they can still be spared. */
export function sellShownGear(shown: readonly GearSale[], cap: Tier, rankCap: number): void {
  const sales = shown.map((sale) => ({ ...sale, qty: Math.min(sale.qty, _gearSellable(sale.name, sale.tier)) }));
  const sum = sumOf(sales);
  if (!sum) return;
  for (const { name, tier, qty } of sales) takeTiered(name, tier, qty);
  book(sum, `gear below rarity ${cap}, tier <= ${rankCap}`, mark(tMisc("Gear")), "gear_below");
}
