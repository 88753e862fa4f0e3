/*
 * Binds the town's screens to core events: changes of tab and community, gains and forgings reach
 * these five handlers through connect.
 */
import { events } from "../core/events";
import { showCommunity } from "./community-center.screen";
import { showForged, updateForgeWindow } from "./forge-window.screen";
import { warmUpTown } from "./vael.screen";
import { endVisit } from "./view";

export function connect(): void {
  events.tabOpened.on(endVisit);
  events.tabOpened.on(warmUpTown);
  events.communityChanged.on(showCommunity);
  events.gained.on(updateForgeWindow);
  events.forged.on(showForged);
}
