import { deviceNow } from "./clock";

/** Faster than a player taps and than a held button buys. */
const WINDOW_MS = 200;

export const shopGuard = {
  /** Device time of the last transaction in any shop. */
  lastShopPurchase: 0,
};

/** Lets one transaction pass at a time, so that a double tap doesn't pay twice. */
export function passShopGuard(): boolean {
  const now = deviceNow();
  if (now - shopGuard.lastShopPurchase < WINDOW_MS) return false;
  shopGuard.lastShopPurchase = now;
  return true;
}
