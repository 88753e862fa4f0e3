import "./summary.css";
import { itemIcon } from "../art/item-icon";
import { passingCard } from "../core/dialogs";
import { fmt, fmtTime, STAT_COLOR } from "../core/format";
import { game, type SessionLoot } from "../core/game";
import { html, type Markup } from "../core/markup";
import { sessionMs } from "../core/tally";
import { tap } from "../core/taps";
import { getItemDisplay, tHud, tMisc } from "../core/text";
import { lootGroup } from "../skilling/loot-groups.screen";
import { getEventColor } from "../world/calendar";
import { inEventColours } from "./found.screen";
import { sortLoot } from "./session";

const ICON_SIZE = 16;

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
      <div class="loot-summary-title"><b style="color:${colour}">${tMisc("Loot")}</b>${fmtTime(sessionMs(session))}</div>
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
