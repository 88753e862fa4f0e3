import { switchTab } from "../core/screen";

/** What the town tab shows: a building, or all of them. */
export type TownView =
  "city" | "guild" | "supplies" | "pets" | "enchanter" | "community" | "tools" | "museum" | "bestiary";

/** Where in town the player is; it stays when the tab is left, and is never saved. */
export const town = { vaelSubView: "city" as TownView };

export function goToTown(view: TownView): void {
  town.vaelSubView = view;
  switchTab("vael");
}
