/*
 * Ties the item screens to the game's events, so that they follow changes made elsewhere once
 * `connect` has run.
 */
import { events } from "../core/events";
import { updateActiveEffects } from "./active-effects.screen";
import { showContainerResults } from "./containers.screen";
import { askToReplace } from "./drink.screen";
import { updateEffectTimers } from "./effects.screen";
import { clearInventoryFilter } from "./filter";
import { updateHoldings, updateWornAmmo } from "./live.screen";
import { readOpenSections } from "./open-sections";

export function connect(): void {
  // Another record may have other sections open, so they are read again.
  events.recordReplaced.on(readOpenSections);
  events.tabOpened.on((tab) => {
    // The filter lasts only while the player stays on the items tab.
    if (tab !== "items") clearInventoryFilter();
  });
  events.holdingsChanged.on(updateHoldings);
  events.ammoUsed.on(updateHoldings);
  events.ammoUsed.on(updateWornAmmo);
  events.containersOpened.on(showContainerResults);
  events.replaceAsked.on(askToReplace);
  events.effectsTicked.on(updateEffectTimers);
  events.effectsTicked.on(updateActiveEffects);
}
