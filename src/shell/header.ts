import { icon } from "../art/icon";
import { fmt } from "../core/format";
import { game, hasGame } from "../core/game";
import { html, type Markup } from "../core/markup";
import { patchIfNew } from "./patch";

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

export function updateHeader(): void {
  if (!hasGame()) return;
  mendHitPoints();
  const share = Math.max(0, (game.hp / game.maxHp) * 100);
  const colour = share > 50 ? "var(--green)" : share > 25 ? "var(--gold)" : "var(--red)";
  put("gold-stat", html`${icon("gold", 16)}${fmt(game.gold)}`);
  put("kills-stat", html`${icon("kills", 16)}${fmt(game.kills)}`);
  put(
    "hp-section",
    html`<div class="hp-bar">
      <div class="hp-fill" style="width:${share}%;background:${colour}"></div>
      <span class="hp-text">${Math.floor(game.hp)} / ${game.maxHp} HP</span>
    </div>`,
  );
}
