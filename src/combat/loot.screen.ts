import "./loot.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import type { Monster } from "../content/monsters";
import { passingCard } from "../core/dialogs";
import { fmt, fmtTime, STAT_COLOR } from "../core/format";
import { game, type SessionLoot } from "../core/game";
import { type Hole, html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { getItemDisplay, tHud, tMisc } from "../core/text";
import { getEventColor } from "../quests/calendar";
import { lootGroup } from "../skilling/loot-groups.screen";
import { inEventColours } from "./found.screen";
import { lootTable, sortLoot } from "./loot-table";
import { fightMs } from "./session";

const ICON_SIZE = 16;

// ---- what a monster may leave

const lootRow = (picture: Markup, name: string, odds: Hole): Markup =>
  html`<div>${picture}<span>${name}</span><b>${odds}</b></div>`;

export function renderLootTable(monster: Monster): Markup {
  const { luck, bestiary, gold, drops, pet } = lootTable(monster);
  return html`
    <div class="loot-table">
      <div class="loot-table-head">
        ${tMisc("Possible Drops")}:
        ${luck > 1.005 && html`<span class="luck-badge">✦ ×${luck.toFixed(2)} ${tMisc("luck")}</span>`}
        ${
          bestiary.drop > 0.001 &&
          html`<span class="hunt-badge" title="Hunter's Lodge vanquish milestone vs ${monster.name}">
            ${bestiary.label} +${(bestiary.drop * 100).toFixed(1)}% ${tMisc("drops")}</span>`
        }
      </div>
      <div class="loot-rows">
        ${lootRow(icon("gold", ICON_SIZE), tMisc("Gold"), html`<span class="text-gold">${fmt(gold[0])}-${fmt(gold[1])}</span>`)}
        ${drops.map(({ item, chance, q }) =>
          lootRow(itemIcon(item, ICON_SIZE), getItemDisplay(item), html`${chance}% <small>(${q[0]}-${q[1]})</small>`),
        )}
        ${pet && lootRow(itemIcon(pet.name, ICON_SIZE), getItemDisplay(pet.name), `${pet.chance}%`)}
      </div>
    </div>`;
}

// ---- what a session has brought

const summary = passingCard("loot-summary");

/** A new fight needs the room. */
export const hideLootSummary = (): void => summary.hide();

/** Sums up the session that the player has fled from. */
export const showLootSummary = (session: SessionLoot): void => summary.show(summaryCard(session));

function summaryCard(session: SessionLoot): Markup {
  const { events, pets, items, ammo } = sortLoot(session);
  const colour = STAT_COLOR[game.combatStyle];
  const chips = (found: readonly [name: string, qty: number][], look = "inherit"): Markup[] =>
    found.map(
      ([name, qty]) =>
        html`<span class="loot-chip" style="color:${look}">${itemIcon(name, ICON_SIZE)}${getItemDisplay(name)} x${fmt(qty)}</span>`,
    );
  const purple = "var(--purple)";
  return html`
    <div class="card" style="border-color:${colour}" ${tap(summary.close)}>
      <div class="loot-summary-title"><b style="color:${colour}">${tMisc("Loot")}</b>${fmtTime(fightMs(session))}</div>
      <div class="session-figures">
        <div><b>${fmt(session.kills)}</b><span>${tHud("Vanquished")}</span></div>
        <div><b class="text-gold">${fmt(session.gold)}</b><span>${tHud("Gold")}</span></div>
      </div>
      ${lootGroup(tMisc("Pets Looted:"), purple, chips(pets, purple))}
      ${lootGroup(tMisc("Items Looted:"), "var(--text)", chips(items))}
      ${!Object.keys(session.items).length && html`<p class="text-dim">${tMisc("No items looted")}</p>`}
      ${lootGroup(tMisc("Ammo Looted:"), "var(--text)", chips(ammo))}
      ${lootGroup(inEventColours(tMisc("Event Items:")), getEventColor(), chips(events, getEventColor()))}
    </div>`;
}
