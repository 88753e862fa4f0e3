import type { Markup } from "../core/markup";
import type { TabId } from "../core/types";
import { _patchMain } from "./patch";
import { syncShimmerAnimations } from "./shimmer";

/** A screen of the main area. */
export interface TabScreen {
  draw(): Markup;
  /** Called before the new markup takes its place; what it returns runs afterwards and puts back what must survive. */
  keep?(main: HTMLElement): () => void;
  /** Places the markup itself when replacing the whole content is not enough. */
  place?(main: HTMLElement, draw: () => Markup): void;
}

/** The screens by tab; `main.ts` fills them in. */
export const tabScreens: Partial<Record<TabId, TabScreen>> = {};

const mainArea = (): HTMLElement | null => document.getElementById("main");

export function drawTab(tab: TabId): void {
  const main = mainArea();
  const shown = tabScreens[tab];
  if (!main || !shown) return;
  const putBack = shown.keep?.(main);
  if (shown.place) shown.place(main, shown.draw);
  else main.innerHTML = shown.draw().text;
  putBack?.();
  syncShimmerAnimations();
}

/** Places a page so that what did not change stays untouched. */
export const patchInPlace = (main: HTMLElement, draw: () => Markup): void => _patchMain(main, draw().text);

export function scrollMainToTop(): void {
  const main = mainArea();
  if (main) main.scrollTop = 0;
}
