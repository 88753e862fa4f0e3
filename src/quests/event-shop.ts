/*
 * Sells the goods of the running event for that event's currency. buyEventShopItem first checks
 * the event, the row and the balance; then goods that stack are paid for and added by quantity,
 * while things sold once must pass isEventItemSold and ownsEventItem before handOver gives them.
 * The game is saved after both payment and delivery, so that a save holds both sides of the trade.
 */
import type { EventShopItem } from "../content/event-shops";
import { EVENTS, type EventId, type SeasonalEvent } from "../content/events";
import { game } from "../core/game";
import { endHold } from "../core/hold";
import { addItem, addItemWithRarity, countOf, logResource, takeItem } from "../core/holdings";
import { getRarityByTier } from "../core/rarity";
import { saveGame } from "../core/save";
import { refreshTab, render } from "../core/screen";
import { tellBought } from "../core/shop-guard";
import { getItemDisplay, tMisc, tN, tPlace, tUnlocked } from "../core/text";
import { tierName } from "../core/tier-look";
import { mark, notify, tierMark } from "../core/toasts";
import { getActiveEvent, isEventEarnActive } from "../world/calendar";

/** Whether something that is sold once is the player's already. A pet counts in the bag and when it is worn. */
export function ownsEventItem({ type, name, fx }: EventShopItem): boolean {
  switch (type) {
    case "portal":
      return game.hauntedPortal === true;
    case "pet":
      return countOf(name) > 0 || game.equip.pet === name;
    case "gear":
      // Asked of the purchase record and not of the bag, so gear that has been parted with still
      // counts as owned.
      return game.eventBought?.[name] === true;
    case "effect":
      return fx !== undefined && game.killEffectsOwned?.[fx] === true;
    default:
      return false;
  }
}

/** The portal leads nowhere once the currency is no longer earned. */
export const isEventItemSold = ({ type }: EventShopItem, event: SeasonalEvent): boolean =>
  type !== "portal" || isEventEarnActive(event);

const OWNED = {
  pet: "You already own this pet!",
  effect: "You already own this effect!",
  gear: "You already own this!",
  portal: "You already own this!",
} as const;

const tellPurchase = (shown: string): void => notify(tN("Purchased {0}!", shown), "legendary");

/** Hands over something that is sold once, and tells so. */
function handOver(type: keyof typeof OWNED, { name, fx }: EventShopItem): void {
  switch (type) {
    case "pet":
      addItem(name);
      tellPurchase(mark(getItemDisplay(name)));
      return;
    case "effect":
      if (!fx) return;
      // Builds a new record that keeps the earlier effects; this also works when there is none
      // yet, as spreading undefined adds nothing.
      game.killEffectsOwned = { ...game.killEffectsOwned, [fx]: true };
      game.killEffect = fx;
      tellPurchase(mark(getItemDisplay(name)));
      return;
    case "portal":
      game.hauntedPortal = true;
      // Keeps the zone from being listed twice if it is unlocked already.
      if (!game.unlocked.includes("haunted")) game.unlocked.push("haunted");
      notify(tUnlocked(tPlace("Haunted Hollow")), "legendary");
      return;
    case "gear": {
      game.eventBought = { ...game.eventBought, [name]: true };
      // The first rarity that comes back sets the tier in the message; that of tier 1 stands in if
      // the list is empty.
      const [rarity = getRarityByTier(1)] = addItemWithRarity(name);
      logResource(name, 1);
      tellPurchase(tierMark(tierName(rarity.tier, name), rarity.tier));
    }
  }
}

/** Buys from the shop of the running event; the row is named by its place in the list. */
export function buyEventShopItem(eventId: EventId, itemIdx: number, qty = 1): void {
  const event = EVENTS[eventId];
  // A page drawn while the event ran can still send a purchase after its end, so the page is drawn
  // anew here.
  if (event !== getActiveEvent()) {
    endHold();
    notify(tMisc("No active events."), "error");
    render();
    return;
  }
  const item = event.shopItems[itemIdx];
  if (!item) return;
  const held = countOf(event.dropItem);
  const total = item.cost * qty;
  // Ten Large Gathering Candies at 400 need 4,000; with less, nothing is bought, not even a part
  // of the order.
  if (held < total) {
    notify(tN("Need {0} {1} (have {2})", total, getItemDisplay(event.dropItem), held), "error");
    // A button that is held down has to stop asking once the currency no longer suffices.
    endHold();
    return;
  }
  const { type, name } = item;
  if (type === "food" || type === "potion" || type === "candy") {
    takeItem(event.dropItem, total);
    addItem(name, qty);
    tellBought(name, qty, "buy_event_");
    saveGame();
    refreshTab("events");
    return;
  }
  if (isEventItemSold(item, event)) {
    if (ownsEventItem(item)) {
      notify(tN(OWNED[type]), "warning");
      return;
    }
    // One price is taken, whatever the quantity says, since just one is handed over.
    takeItem(event.dropItem, item.cost);
    handOver(type, item);
    saveGame();
  }
  // A portal that is no longer sold also ends here, with nothing taken, and the new drawing leaves
  // its row out.
  render();
}
