import { skillBossScreen } from "../bosses/skill-boss.screen";
import { worldBossScreen } from "../bosses/world-boss.screen";
import { combatScreen } from "../combat/combat.screen";
import { events } from "../core/events";
import { html } from "../core/markup";
import { refreshTab, screen, type TabScreen } from "../core/screen";
import { show } from "../core/show";
import type { TabId } from "../core/types";
import { itemsScreen } from "../items/items.screen";
import { platform } from "../platform/platform";
import { renderEventsTab } from "../quests/events.screen";
import { renderMapTab } from "../quests/map.screen";
import { skillsScreen } from "../skilling/skills.screen";
import { toolsScreen } from "../tools/tools.screen";
import { renderForgeTab } from "../town/forge.screen";
import { vaelScreen } from "../town/vael.screen";
import { renderShopTab } from "./settings.screen";
import { syncShimmerAnimations } from "./shimmer";

export const tabScreens: Readonly<Record<TabId, TabScreen>> = {
  skills: skillsScreen,
  combat: combatScreen,
  items: itemsScreen,
  map: { draw: renderMapTab },
  vael: vaelScreen,
  forge: { draw: renderForgeTab },
  shop: { draw: renderShopTab },
  tools: toolsScreen,
  worldboss: worldBossScreen,
  skillboss: skillBossScreen,
  events: { draw: renderEventsTab },
};

const mainArea = (): HTMLElement | null => document.getElementById("main");

export function drawTab(tab: TabId): void {
  const main = mainArea();
  if (!main) return;
  const shown = tabScreens[tab];
  shown.before?.(main);
  const before = main.firstElementChild;
  // A tab never turns into another one bit by bit.
  show(main, html`<div id="${shown.id?.() ?? `${tab}-tab`}">${shown.draw()}</div>`);
  shown.drawn?.(main, main.firstElementChild !== before);
  events.tabDrawn.emit(tab);
  shimmerInStep();
}

/**
 * Brings up to date what the open tab shows, and draws it. Called when it was opened, when the player is back, when
 * another record or the server's clock has come, and once a minute.
 */
export function settleTab(): void {
  const tab = screen.currentTab;
  const settle = tabScreens[tab].settle;
  if (!settle) return;
  try {
    settle();
  } catch (error) {
    console.error(`[${tab}]`, error);
  }
  refreshTab(tab);
}

let inStep = false;

/** The shimmer is read off the page, which the browser must lay out for that: once a frame, after everything is drawn. */
function shimmerInStep(): void {
  if (inStep) return;
  inStep = true;
  platform.timers.frame(() => {
    inStep = false;
    syncShimmerAnimations();
  });
}

/** Draws the closed tabs for nothing: code is slow when it first runs, and no tap should have to wait for that. */
export function warmUpTabs(): void {
  for (const [tab, { draw }] of Object.entries(tabScreens)) {
    if (tab === screen.currentTab) continue;
    try {
      draw();
    } catch (error) {
      console.warn(`[${tab}]`, error);
    }
  }
}

export function scrollMainToTop(): void {
  const main = mainArea();
  if (main) main.scrollTop = 0;
}
