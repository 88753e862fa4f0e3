import { events } from "../core/events";
import { noteHosts } from "../core/hosts";
import { _patchMain } from "../core/patch";
import { screen, type TabScreen } from "../core/screen";
import { placeToasts } from "../core/toast-place";
import type { TabId } from "../core/types";
import { platform } from "../platform/platform";
import { syncShimmerAnimations } from "./shimmer";

/** The screens by tab; `main.ts` fills them in. */
export const tabScreens: Partial<Record<TabId, TabScreen>> = {};

const mainArea = (): HTMLElement | null => document.getElementById("main");

export function drawTab(tab: TabId): void {
  const main = mainArea();
  const shown = tabScreens[tab];
  if (!main || !shown) return;
  if (shown.place) shown.place(main, shown.draw, _patchMain);
  else if (shown.patch) _patchMain(main, shown.draw().text);
  else main.innerHTML = shown.draw().text;
  noteHosts(main);
  events.tabDrawn.emit(tab);
  lookSoon();
}

let looks = false;

/** Both look at the page, which the browser must lay out for that: once a frame, after everything has been drawn. */
function lookSoon(): void {
  if (looks) return;
  looks = true;
  platform.timers.frame(() => {
    looks = false;
    syncShimmerAnimations();
    placeToasts();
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
