import { monotonicNow } from "./clock";
import { game } from "./game";
import { getItemDisplay, tN } from "./text";
import { mark, notify, toasts } from "./toasts";

/** Faster than a player taps and than a held button buys. */
const WINDOW_MS = 200;

export const shopGuard = {
  /** When the last transaction in any shop was, by the clock that nobody can turn. */
  lastShopPurchase: Number.NEGATIVE_INFINITY,
};

/** Lets one transaction pass at a time, so that a double tap doesn't pay twice. */
export function passShopGuard(): boolean {
  const now = monotonicNow();
  if (now - shopGuard.lastShopPurchase < WINDOW_MS) return false;
  shopGuard.lastShopPurchase = now;
  return true;
}

/** Whether the player has this much gold. Who lacks it is told so. */
export function canPay(gold: number): boolean {
  if (game.gold >= gold) return true;
  notify(tN("Not enough gold"), "error");
  return false;
}

/** One notice stands for a whole run of purchases and counts them. */
export function tellBought(name: string, qty = 1, shop = "buy_"): void {
  const key = shop + name;
  const bought = (toasts.activeNotifications[key]?.purchasedCount ?? 0) + qty;
  notify(tN("Bought {0}× {1}", bought, mark(getItemDisplay(name))), "success", key);
  const live = toasts.activeNotifications[key];
  if (live) live.purchasedCount = bought;
}
