import { dayOf, serverNow } from "../core/clock";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { shownLang } from "../core/text";
import { SKILL_IDS } from "../core/types";
import { gearChoice } from "../gear/best-gear";
import { getActiveEvent } from "../world/calendar";
import { useQty } from "./drink";
import { inventoryFilter } from "./filter";
import { sections } from "./open-sections";

/** Everything that the items tab shows, as a text: as long as it stays the same, so does the tab. */
export const _itemsSig = (): string =>
  JSON.stringify([
    shownLang(),
    game.inv,
    game.itemRarities,
    game.equip,
    game.equippedRarity,
    game.tools,
    game.toolRarities,
    game.combatStyle,
    SKILL_IDS.map((skill) => getLevel(game.skills[skill])),
    game.bossesKilled,
    game.unlockedTomes,
    game.activePrayer,
    game.activeEffects,
    game.fxSort,
    // Candies lose strength with the end of their event.
    getActiveEvent()?.id,
    dayOf(serverNow()),
    sections.openInvSections,
    game.expandedItems,
    inventoryFilter._invFilter,
    game.matFilter,
    game.hideWeakerGear,
    game.keptFoods,
    game.keptAmmo,
    game.keptAmmoTiers,
    useQty,
    game.autoEquipAdvancedOpen,
    game.autoEquipWeights,
    gearChoice.weightsUnlocked,
  ]);

/** What the page was last drawn from. */
export const page = {
  signature: "",
  held: new Set<string>(),
  /** The markup of the top and of each section of the bag, by their ids. */
  drawn: new Map<string, string>(),
};

/** Tells that a part of the page was changed in place, and no longer is as it was drawn. */
export function partChanged(id: string): void {
  page.signature = "";
  page.drawn.delete(id);
}
