import "./loot-table.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import type { Monster } from "../content/monsters";
import { fmt } from "../core/format";
import { html, type Markup } from "../core/markup";
import { getItemDisplay, tAmount, tLabel, tMisc } from "../core/text";
import { itemLine } from "../parts/item-line";
import { lootTable } from "./loot-table";

const ICON_SIZE = 14;

export function renderLootTable(monster: Monster): Markup {
  const { luck, bestiary, gold, drops, pet } = lootTable(monster);
  return html`
    <div class="loot-table">
      <div class="loot-table-head">
        ${tLabel(tMisc("Possible Drops"))}
        ${luck > 1.005 && html`<span class="luck-badge">✦ ${tAmount(`×${luck.toFixed(2)}`, tMisc("luck"))}</span>`}
        ${
          bestiary.drop > 0.001 &&
          html`<span class="hunt-badge" title="Hunter's Lodge vanquish milestone vs ${monster.name}">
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
