import { events } from "./events";
import { hasGame } from "./game";
import type { Markup } from "./markup";
import type { SkillId, TabId } from "./types";

interface ScreenState {
  currentTab: TabId;
  /** The skill whose page is open; null on the overview. */
  currentSkill: SkillId | null;
  /** The monster opened in the combat list. */
  selectedMonster: string | null;
}

const state: ScreenState = { currentTab: "skills", currentSkill: null, selectedMonster: null };

/** What the player looks at; never saved. Only `enterTab` changes the tab, since more than the page hangs on it. */
export const screen: Omit<ScreenState, "currentTab"> & { readonly currentTab: TabId } = state;

/** A screen of the main area. */
export interface TabScreen {
  draw(): Markup;
  /** The markup is worked into the page, so that what did not change stays untouched. Otherwise it replaces the page. */
  patch?: true;
  /** Places the markup itself when neither way is enough. `patch` works markup into the page. */
  place?(main: HTMLElement, draw: () => Markup, patch: (main: HTMLElement, markup: string) => void): void;
}

/** How the parts of the page are drawn; `main.ts` fills it in. Without a page nothing is drawn, and rules needn't care. */
export const drawing = {
  header: (): void => {},
  banner: (): void => {},
  navigation: (): void => {},
  tab: (_tab: TabId): void => {},
  scrollToTop: (): void => {},
  /** The bar of what runs, in percent. */
  progress: (_percent: number): void => {},
  /** What a completion has brought, on the open page of its own skill. */
  gains: (_skill: SkillId): void => {},
  /** The level and XP of one skill on the open overview. */
  skillTile: (_skill: SkillId): void => {},
};

/** Draws the whole screen again after a change that it must show. */
export function render(): void {
  if (!hasGame()) return;
  drawing.header();
  drawing.banner();
  drawing.navigation();
  drawing.tab(screen.currentTab);
}

const typing = (): boolean =>
  typeof document !== "undefined" && !!document.activeElement?.matches("input[type=text], textarea");

/** As `render`, but leaves the page alone while the player types: a redraw would close the keyboard. */
export function renderUnlessTyping(): void {
  if (!typing()) {
    render();
    return;
  }
  updateHeader();
  updateStatusBanner();
}

/** Draws a tab's content alone. */
export const renderTab = (tab: TabId): void => drawing.tab(tab);
export const updateHeader = (): void => drawing.header();
export const updateStatusBanner = (): void => drawing.banner();
export const scrollToTop = (): void => drawing.scrollToTop();

/** Draws a tab's content again if it is the one that is open. */
export function refreshTab(tab: TabId): void {
  if (screen.currentTab === tab) renderTab(tab);
}

/** Makes a tab the open one, for callers that draw when they are done. The Skills tab always opens on the overview. */
export function enterTab(tab: TabId): void {
  state.currentTab = tab;
  screen.selectedMonster = null;
  if (tab === "skills") screen.currentSkill = null;
  events.tabOpened.emit(tab);
}

/** Opens a tab at its top. */
export function switchTab(tab: TabId): void {
  enterTab(tab);
  render();
  scrollToTop();
}

/** Back from a skill's page to the overview. */
export function closeSkill(): void {
  screen.currentSkill = null;
  render();
}
