import "./figures.css";
import { type Hole, html, type Markup } from "../core/markup";
import { cellText } from "../core/syllables";

/* The numbers of a session or a report. */

/** A number over what it counts; `key` lets the page be brought up to date without a new drawing. */
export const figure = (label: string, value: Hole, look = "", key?: string): Markup =>
  html`<div><b class="${look}" ${key && html`data-figure="${key}"`}>${value}</b><span>${cellText(label)}</span></div>`;

export const figures = (...numbers: Hole[]): Markup => html`<div class="session-figures">${numbers}</div>`;

/** A line that says one thing: how long something lasts. */
export const fact = (label: string, value: string, look: string): Markup =>
  html`<div class="session-fact"><span>${label}</span><b class="${look}">${value}</b></div>`;

/** The look of a rate of success, in percent. */
export const rateLook = (rate: number | null): string =>
  rate === null ? "" : rate >= 80 ? "text-green" : rate >= 50 ? "text-gold" : "missing";
