import { type Place, placeOnPage, returnToPlace } from "../core/keep-place";
import { enterTab, render, screen, switchTab } from "../core/screen";
import type { GatheringSkill, SkillId, TabId } from "../core/types";
import { openMarket } from "./market-view";

/** What the town tab shows: a building, or all of them. */
export type TownView =
  "city" | "guild" | "supplies" | "pets" | "enchanter" | "community" | "tools" | "museum" | "bestiary";

/** The screen that the player left for a shop. */
export type ReturnTarget =
  | {
      type: "items";
      /** The only skill whose tools are wanted. */
      toolSkill?: GatheringSkill;
    }
  | { type: "skill"; skill: SkillId };

/** Where in town the player is; it stays when the tab is left, and is never saved. */
export const town = {
  vaelSubView: "city" as TownView,
  /** Where the shops' back buttons lead while the visit lasts, and what the player saw of that screen. */
  _returnFrom: null as (ReturnTarget & { place: Place }) | null,
};

export function goToTown(view: TownView): void {
  if (view === "supplies" && town.vaelSubView !== "supplies") openMarket();
  town.vaelSubView = view;
  switchTab("vael");
}

/** Opens a shop from another screen, with a way back to it. */
export function goToShop(shop: "pets" | "enchanter" | "tools", from?: ReturnTarget): void {
  if (from) town._returnFrom = { ...from, place: placeOnPage() };
  goToTown(shop);
}

/** Opens the Tool Shop on the tools of one skill. */
export const goToToolShop = (skill: GatheringSkill): void =>
  goToShop("tools", screen.currentTab === "items" ? { type: "items", toolSkill: skill } : { type: "skill", skill });

/** Back to where the shop was opened from, or into the streets. */
export function backFromShop(): void {
  const target = town._returnFrom;
  if (!target) {
    goToTown("city");
    return;
  }
  enterTab(target.type === "items" ? "items" : "skills");
  if (target.type === "skill") screen.currentSkill = target.skill;
  render();
  returnToPlace(target.place);
}

/** The visit ends when the player goes anywhere else. */
export function endVisit(tab: TabId): void {
  if (tab !== "vael") town._returnFrom = null;
}
