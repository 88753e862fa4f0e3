import "./loot-table.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { BASE_FACTOR } from "../bonuses/multipliers";
import type { Monster } from "../content/monsters";
import { fmt } from "../core/format";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { getItemDisplay, tAmount, tLabel, tMisc, tMon, tN, tPlace } from "../core/text";
import { notify } from "../core/toasts";
import { itemLine } from "../parts/item-line";
import { lootTable } from "./loot-table";

const ICON_SIZE = 16;

const explainLuck = (): void =>
  notify(tN("All adventurers begin with ×{0} luck. Blessings and pets raise it.", BASE_FACTOR), "info", "luck");

export function renderLootTable(monster: Monster): Markup {
  const { luck, bestiary, gold, drops, pet } = lootTable(monster);
  return html`
    <div class="loot-table">
      <div class="loot-table-head">
        ${tLabel(tMisc("Possible Drops"))}
        ${
          luck > 1.005 &&
          html`<button class="luck-badge ${luck > BASE_FACTOR && "raised"}" ${tap(explainLuck)}>
            ✦ ${tAmount(`×${luck.toFixed(2)}`, tMisc("luck"))}</button>`
        }
        ${
          bestiary.drop > 0.001 &&
          html`<span class="hunt-badge" title="${tPlace("Hunter's Lodge")} · ${tMon(monster.name)}">
            ${bestiary.label} ${tAmount(`+${(bestiary.drop * 100).toFixed(1)}%`, tMisc("drops"))}</span>`
        }
      </div>
      <div class="loot-rows">
        ${itemLine(icon("gold", ICON_SIZE), tMisc("Gold"), html`<span class="text-gold">${fmt(gold[0])}-${fmt(gold[1])}</span>`)}
        ${drops.map(({ item, chance, q }) =>
          itemLine(itemIcon(item, ICON_SIZE), getItemDisplay(item), html`${chance}% <small>(${q[0]}-${q[1]})</small>`),
        )}
        ${pet && itemLine(itemIcon(pet.name, ICON_SIZE), getItemDisplay(pet.name), `${pet.chance}%`)}
      </div>
    </div>`;
}
