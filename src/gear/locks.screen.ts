import { tMisc } from "../core/text";
import "./locks.css";
import { html, type Markup, raw } from "../core/markup";

const padlock = (bow: string): Markup =>
  raw(
    '<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round">' +
      `<rect x="5" y="11" width="14" height="9.5" rx="2"/><path d="${bow}"/></svg>`,
  );
const CLOSED = padlock("M8 11V8a4 4 0 0 1 8 0v3");
const OPEN = padlock("M8 11V8a4 4 0 0 1 7.5-1.9");

/** A padlock: closed and gold for what is kept, or open and dim. */
export const _lockBtnHtml = (kept: boolean, call: Markup): Markup =>
  html`<button class="lock-btn ${kept && "kept"}" aria-pressed="${String(kept)}" ${call}>${kept ? CLOSED : OPEN}</button>`;

/** The padlock of sliders that could be moved by accident: gold while they answer. */
export const sliderLock = (unlocked: boolean, call: Markup, hint: "Unlock" | "Unlock to adjust"): Markup => {
  const label = tMisc(unlocked ? "Lock" : hint);
  return html`<button class="lock-btn ${unlocked && "kept"}" title="${label}" aria-label="${label}" ${call}>${unlocked ? OPEN : CLOSED}</button>`;
};
