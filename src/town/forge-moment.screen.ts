import { itemIcon } from "../art/item-icon";
import { html } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { show } from "../core/show";
import { tierWord } from "../core/tier-look";
import { after, cancel } from "../core/timers";
import type { Tier } from "../core/types";

const SHOWN_MS = 1200;
/** Sparks of the lowest tier; every further one adds another. */
const SPARKS = 6;

let playing: { scene: HTMLElement; timer: number } | null = null;

/** Three copies fly together and become one. It lies over the window and lets every tap through. */
export function playFusion(layer: HTMLElement, name: string, tier: Tier): void {
  cancel(playing?.timer ?? null);
  playing?.scene.remove();
  const scene = document.createElement("div");
  scene.className = "fusion";
  scene.style.setProperty("--tier", getRarityByTier(tier).color);
  const sparks = SPARKS + tier;
  const content = html`
    <div class="fusion-glow"></div>
    ${[0, 1, 2].map((i) => html`<div class="fusion-copy" style="--turn:${i / 3}turn">${itemIcon(name, 44)}</div>`)}
    ${Array.from({ length: sparks }, (_, i) => html`<i style="--turn:${i / sparks}turn;--far:${70 + (i % 3) * 28}px"></i>`)}
    <div class="fusion-made">${itemIcon(name, 80)}<b>${tierWord(tier)}</b></div>`;
  show(scene, content);
  layer.append(scene);
  playing = { scene, timer: after(SHOWN_MS, () => scene.remove()) };
}
