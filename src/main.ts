import "./shell/page";
import "./shell/styles/base.css";
import "./shell/styles/components.css";
import "./shell/styles/shimmer.css";
import "./shell/styles/shell.css";
import "./shell/first-run.css";
import "./shell/tutorial.css";
import { events } from "./core/events";
import { saveGame } from "./core/save";
import { drawing, render } from "./core/screen";
import { listenForTaps } from "./core/taps";
import { useTranslations } from "./core/text";
import { translations } from "./i18n/tables";
import { renderItemsTab } from "./items/items.screen";
import { inventoryFilter } from "./items/filter";
import { updateStatusBanner } from "./shell/banner";
import { updateHeader } from "./shell/header";
import { _lootHide, showLoot } from "./shell/loot-popup";
import { renderNav } from "./shell/navigation";
import { syncShimmerAnimations } from "./shell/shimmer";
import { startGame } from "./shell/startup";
import { drawTab, scrollMainToTop, tabScreens } from "./shell/tabs";
import { townView } from "./town/view";

useTranslations(translations);

Object.assign(drawing, {
  header: updateHeader,
  banner: updateStatusBanner,
  navigation: renderNav,
  tab: drawTab,
  shimmer: syncShimmerAnimations,
  scrollToTop: scrollMainToTop,
});
