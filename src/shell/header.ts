import { icon } from "../art/icon";
import { fmt } from "../core/format";
import { game, hasGame } from "../core/game";
import { html, type Markup } from "../core/markup";
import { show } from "../core/show";
import { fillTo } from "../parts/controls";

const put = (id: string, markup: Markup): void => void show(document.getElementById(id), markup);

function hitPoints(): Markup {
  const share = Math.max(0, (game.hp / game.maxHp) * 100);
  const colour = share > 50 ? "var(--green)" : share > 25 ? "var(--gold)" : "var(--red)";
  return html`<div class="hp-bar"><div class="hp-fill" style="translate:${fillTo(share)};background:${colour}"></div>
    <span class="hp-text">${Math.floor(game.hp)} / ${game.maxHp} HP</span></div>`;
}

export function updateHeader(): void {
  if (!hasGame()) return;
  put("gold-stat", html`${icon("gold", 16)}${fmt(game.gold)}`);
  put("kills-stat", html`${icon("kills", 16)}${fmt(game.kills)}`);
  put("hp-section", hitPoints());
}
