import { html } from "../core/markup";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { after } from "../core/timers";

const FADE_MS = 400;

const layer = (): HTMLElement | null => document.getElementById("loading-screen");

/** Shows how far the start has come. Once the loading screen is gone it does nothing. */
export function setLoadingStep(text: string, percent: number): void {
  const bar = document.getElementById("loading-bar");
  if (bar) bar.style.width = `${percent}%`;
  show(document.getElementById("loading-text"), html`${text}`);
}

/** What waits for a tap on the loading screen. */
let answered = (): void => {};
const answer = (): void => answered();

/** Says why the start waits, and goes on once the player taps the button. */
export function askToStart(why: string, button: string): Promise<void> {
  const label = document.getElementById("loading-text");
  if (!label) return Promise.resolve();
  show(label, html`<p>${why}</p><button class="btn" ${tap(answer)}>${button}</button>`);
  return new Promise((resolve) => {
    answered = resolve;
  });
}

export const loadingScreenShown = (): boolean => layer() !== null;

/** Keeps the layer in the page: a start that failed may still need to hide behind it. */
export function hideLoadingScreen(): void {
  const screen = layer();
  if (screen) screen.style.display = "none";
}

export const removeLoadingScreen = (): void => layer()?.remove();

export function fadeLoadingScreen(): void {
  const screen = layer();
  if (!screen) return;
  screen.style.opacity = "0";
  screen.style.pointerEvents = "none";
  after(FADE_MS, () => screen.remove());
}
