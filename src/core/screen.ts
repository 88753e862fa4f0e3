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
  /** Time away is fetched and counted under a layer, and comes first: fights rest until then. */
  fightsRest: boolean;
}

const state: ScreenState = { currentTab: "skills", currentSkill: null, selectedMonster: null, fightsRest: false };

/** What the player looks at; never saved. Only `enterTab` changes the tab, since more than the page hangs on it. */
export const screen: Omit<ScreenState, "currentTab"> & { readonly currentTab: TabId } = state;

/** A screen of the main area. */
export interface TabScreen {
  /** Changes nothing, and may be called at any time. */
  draw(): Markup;
  /** Brings up to date what the tab shows: new quests, a boss's new week. */
  settle?(): void;
  /** The id of a page of its own within the tab, which never turns into another one bit by bit. */
  id?(): string;
  /** What must be known of the page as it was. */
  before?(main: HTMLElement): void;
  /** What markup can't say, such as how far the page is scrolled. `isNew` tells that another page was there before. */
  drawn?(main: HTMLElement, isNew: boolean): void;
}

/** How the parts of the page are drawn; the shell fills it in. Without a page nothing is, and rules needn't care. */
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
};

/** The parts of the page, in the order in which they are drawn. */
const PARTS = {
  header: () => drawing.header(),
  banner: () => drawing.banner(),
  navigation: () => drawing.navigation(),
  tab: () => drawing.tab(screen.currentTab),
} as const;
type Part = keyof typeof PARTS;

const stale = new Set<Part>();

/** Draws what has changed at once, for who must measure it. Everybody else leaves that to the end of the task. */
export function drawNow(): void {
  const parts = (Object.keys(PARTS) as Part[]).filter((part) => stale.has(part));
  stale.clear();
  for (const part of parts) {
    try {
      PARTS[part]();
    } catch (error) {
      // One part that fails must not keep the others from showing.
      console.error(`[${part}]`, error);
    }
  }
}

function mark(...parts: readonly Part[]): void {
  if (!hasGame()) return;
  if (!stale.size) queueMicrotask(drawNow);
  for (const part of parts) stale.add(part);
}

/** Tells that something has changed which the whole page may show. It is drawn once, when everything is done. */
export const render = (): void => mark("header", "banner", "navigation", "tab");
export const updateHeader = (): void => mark("header");
export const updateStatusBanner = (): void => mark("banner");

/** As `render`, for a change that only this tab shows. */
export function refreshTab(tab: TabId): void {
  if (screen.currentTab === tab) mark("tab");
}

export function scrollToTop(): void {
  drawNow();
  drawing.scrollToTop();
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
