import { icon } from "../art/icon";
import { fmt } from "../core/format";
import { game, hasGame } from "../core/game";
import { html, type Markup } from "../core/markup";
import { patchIfNew } from "../core/patch";
import { fillTo } from "../parts/controls";

const put = (id: string, markup: Markup): void => {
  const place = document.getElementById(id);
  if (place) patchIfNew(place, markup.text);
};

/** Hit points that a broken save may hold become ones that can be drawn and played with. */
function mendHitPoints(): void {
  if (!Number.isFinite(game.hp) || game.hp <= 0) game.hp = 1;
  if (!Number.isFinite(game.maxHp) || game.maxHp < 1) game.maxHp = 100;
  game.hp = Math.min(game.hp, game.maxHp);
}

const HP_BAR = html`<div class="hp-bar"><div class="hp-fill"></div><span class="hp-text"></span></div>`;

/** Changes with every blow, so only its figures are written. */
function showHitPoints(): void {
  put("hp-section", HP_BAR);
  const share = Math.max(0, (game.hp / game.maxHp) * 100);
  const fill = document.querySelector<HTMLElement>(".hp-fill");
  const text = document.querySelector(".hp-text");
  if (!fill || !text) return;
  fill.style.translate = fillTo(share);
  fill.style.background = share > 50 ? "var(--green)" : share > 25 ? "var(--gold)" : "var(--red)";
  text.textContent = `${Math.floor(game.hp)} / ${game.maxHp} HP`;
}

export function updateHeader(): void {
  if (!hasGame()) return;
  mendHitPoints();
  put("gold-stat", html`${icon("gold", 16)}${fmt(game.gold)}`);
  put("kills-stat", html`${icon("kills", 16)}${fmt(game.kills)}`);
  showHitPoints();
}
