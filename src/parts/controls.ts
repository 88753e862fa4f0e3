import "./controls.css";
import { type Hole, html, type Markup } from "../core/markup";
import { type TapArg, tap } from "../core/taps";
import { _fill, tMisc } from "../core/text";

/* Switches, stars and tabs of lists and settings. */

/** A switch that shows whether something is on. */
export const onOff = (on: boolean, call: Markup): Markup =>
  html`<button class="switch ${on && "on"}" ${call}>${on ? tMisc("ON") : tMisc("OFF")}</button>`;

/** A small heading in a list. */
export const wbSepLabel = (label: string): Markup => html`<div class="divider">${label}</div>`;

export const dimLine = (text: string): Markup => html`<div class="list-note">${text}</div>`;

/**
 * How far the fill of a bar is moved into it, for its `translate`. Were it to grow instead, the browser would lay out and
 * paint the page in every frame of that.
 */
export const fillTo = (percent: number): string => `${(Math.min(100, Math.max(0, percent)) - 100).toFixed(2)}%`;

/** How far something has come, from 0 to 100. */
export const bar = (percent: number, colour = ""): Markup =>
  html`<div class="bar" style="${colour && `--bar:${colour}`}"><div style="translate:${fillTo(percent)}"></div></div>`;

/** Tells how many entries a list leaves out. */
export const hiddenLine = (count: number, one: string, many: string): Hole =>
  count > 0 && dimLine(_fill(count === 1 ? one : many, count));

export type ListTab = "all" | "favorites";

/** "Favorites" and "All"; `choose` gets the tab that is tapped. */
export const listTabs = (shown: ListTab, choose: (tab: ListTab) => void): Markup => html`
  <div class="tabs">
    <button class="${shown === "favorites" && "on"}" style="--tab:var(--amber)" ${tap(choose, "favorites")}>★ ${tMisc("Favorites")}</button>
    <button class="${shown === "all" && "on"}" ${tap(choose, "all")}>${tMisc("All")}</button>
  </div>`;

const STAR = html`<svg viewBox="0 0 24 24"><path d="m12 2.5 2.9 6 6.6.9-4.8 4.6 1.2 6.6-5.9-3.1-5.9 3.1 1.2-6.6-4.8-4.6 6.6-.9z"/></svg>`;

export const star = <A extends TapArg[]>(on: boolean, toggle: (...args: A) => void, ...args: A): Markup =>
  html`<button class="star ${on && "on"}" aria-label="${tMisc("Favorites")}" ${tap(toggle, ...args)}>${STAR}</button>`;

/** A line that says what its switch does. */
export const switchRow = (text: Hole, on: boolean, call: Markup): Markup =>
  html`<div class="switch-row"><span>${text}</span>${onOff(on, call)}</div>`;
