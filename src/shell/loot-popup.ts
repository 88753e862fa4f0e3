import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { SS_TYPE_COLOR } from "../content/skill-colors";
import type { Gain, Gains } from "../core/events";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { getItemDisplay, tRarity } from "../core/text";
import { _patchMain } from "./patch";

const SHOWN_MS = 1600;

/** The one popup in use. Its timing is carried by style animations: a fight that starts would cancel timers. */
let _lootEl: HTMLElement | null = null;

/** Units of one item; a tier gives the part its colour and its word. */
function _lootItem(item: string, { qty, rarity }: Gain): Markup {
  const tier = rarity ? `${tRarity(rarity.name)} ` : "";
  return html`<span class="loot-part" style="color:${rarity ? rarity.color : "var(--text)"}">
    ${itemIcon(item, 14)}+${qty} ${tier}${getItemDisplay(item)}</span>`;
}

/** The units of one item: a count, a list, or a map by tier, which objects already keep in rising order. */
function lootParts([item, gained]: [string, Gains["items"][string]]): Markup[] {
  const gains = typeof gained === "number" ? [{ qty: gained }] : Object.values<Gain>(gained);
  return gains.map((gain) => _lootItem(item, gain));
}

export function showLoot({ gold, items, xp, skill, skillIcon }: Gains): void {
  if (game.showLootPopups === false || game.tutorialActive) return;
  const accent = (skill && SS_TYPE_COLOR[skill]) ?? "var(--gold)";
  const xpColour = skill === "divinity" ? "#c084fc" : "#60a5fa";
  const content = html`<div class="loot-row">
    ${skill && skillIcon && icon(skillIcon, 14)}
    ${xp !== 0 && html`<span style="color:${xpColour}">+${Math.floor(xp)} XP</span>`}
    ${gold > 0 && html`<span class="loot-part text-gold">${icon("gold", 14)}+${gold}</span>`}
    ${Object.entries(items).flatMap(lootParts)}
  </div>`;
  _lootShow(content, accent, SHOWN_MS);
}

/**
 * A new element starts its animations by itself; starting them again on the old one would cost a layout each time. What
 * the old one holds moves over: mostly the same pictures come again, and making a picture is slow.
 */
function _lootShow(content: Markup, border: string, ms: number): void {
  const refreshed = _lootEl?.isConnected && !_lootEl.classList.contains("loot-out");
  const enter = refreshed ? "loot-refresh 0.18s ease-out" : "loot-in 0.22s ease-out";
  const popup = document.createElement("div");
  popup.className = "loot-popup";
  popup.style.borderColor = border;
  popup.style.animation = `${enter}, loot-out 0.42s ease-in ${ms}ms forwards`;
  if (refreshed && _lootEl) popup.append(..._lootEl.childNodes);
  _patchMain(popup, content.text);
  popup.addEventListener("animationend", (event) => {
    if (event.animationName === "loot-out") popup.remove();
  });
  if (refreshed) _lootEl?.replaceWith(popup);
  else document.body.append(popup);
  _lootEl = popup;
}

/** Sends the popup out at once, so that what a skill gained doesn't linger into a fight. */
export function _lootHide(): void {
  if (!_lootEl?.isConnected || _lootEl.classList.contains("loot-out")) return;
  _lootEl.classList.add("loot-out");
  _lootEl.style.animation = "loot-out 0.3s ease-in forwards";
}
