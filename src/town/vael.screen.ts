import type { Markup } from "../core/markup";
import { renderMapTab } from "../quests/map.screen";
import { renderVaelCommunityCenter } from "./community-center.screen";
import { town } from "./view";

/** The building that the player is in. The way back leads to the map, as long as no other building is open. */
export const renderVaelTab = (): Markup =>
  town.vaelSubView === "community" ? renderVaelCommunityCenter() : renderMapTab();
