import { icon, skillIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { KIND_COLOR, SS_TYPE_COLOR } from "../content/skill-colors";
import type { Gain, Gains } from "../core/events";
import { fight } from "../core/fight";
import { fmtCount, STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { screen } from "../core/screen";
import { show } from "../core/show";
import { isOn } from "../core/switches";
import { getItemDisplay } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import { notify, tierMark } from "../core/toasts";
import { platform } from "../platform/platform";

const SHOWN_MS = 1600;
const FLASH_MS = 180;
const LEAVE_MS = 420;

interface Popup {
  element: HTMLElement;
  life: Animation;
}

/** The one popup in use. Animations carry its timing, so that the next gain can simply start them again. */
let popup: Popup | null = null;

function makePopup(): Popup {
  const element = document.createElement("div");
  element.className = "loot-popup";
  const duration = SHOWN_MS + LEAVE_MS;
  // One animation: with several, the browser would work out and paint every frame of them itself.
  const life = element.animate(
    [
      { opacity: 0.15, transform: "none", easing: "ease-out" },
      { offset: FLASH_MS / duration, opacity: 1, transform: "none" },
      { offset: SHOWN_MS / duration, opacity: 1, transform: "none", easing: "ease-in" },
      { opacity: 0, transform: "translateY(-16px) scale(0.98)" },
    ],
    { duration, fill: "forwards" },
  );
  life.onfinish = () => element.remove();
  return { element, life };
}

/** Units of one item; a tier gives the part its colour and its word. */
function _lootItem(item: string, { qty, rarity }: Gain): Markup {
  const name = rarity ? tierName(rarity.tier, item) : getItemDisplay(item);
  const text = html`+${fmtCount(qty)}<span class="loot-name ${rarity && "tiered"}"> ${name}</span>`;
  return html`<span class="loot-part">${itemIcon(item, 14)}${rarity ? inTier(rarity.tier, text) : text}</span>`;
}

/** The units of one item: a count, a list, or a map by tier, which objects already keep in rising order. */
function lootParts([item, gained]: [string, Gains["items"][string]]): Markup[] {
  const gains = typeof gained === "number" ? [{ qty: gained }] : Object.values<Gain>(gained);
  return gains.map((gain) => _lootItem(item, gain));
}

/** The popup would lie in the dark below the tutorial, and gear is what the player has worked for there. */
function tellGear(items: Gains["items"]): void {
  for (const [item, gained] of Object.entries(items))
    for (const { qty, rarity } of typeof gained === "number" ? [] : Object.values<Gain>(gained))
      if (rarity) notify(`+${fmtCount(qty)} ${tierMark(tierName(rarity.tier, item), rarity.tier)}`, "success");
}

export function showLoot({ gold, items, xp, skill }: Gains): void {
  if (!isOn("showLootPopups")) return;
  if (game.tutorialActive) {
    tellGear(items);
    return;
  }
  const accent = (skill && SS_TYPE_COLOR[skill]) ?? "var(--gold)";
  const xpColour = skill === "divinity" ? KIND_COLOR.Divinity : STAT_COLOR.skillxp;
  const content = html`<div class="loot-row">
    ${skill && skillIcon(skill, 14)}
    ${xp !== 0 && html`<span style="color:${xpColour}">+${Math.floor(xp)} XP</span>`}
    ${gold > 0 && html`<span class="loot-part text-gold">${icon("gold", 14)}+${fmtCount(gold)}</span>`}
    ${Object.entries(items).flatMap(lootParts)}
  </div>`;
  _lootShow(content, accent);
}

/** Comes at every completion, mostly with the same pictures: so the popup stays and its life begins again. */
function _lootShow(content: Markup, border: string): void {
  popup ??= makePopup();
  const { element, life } = popup;
  element.style.borderColor = border;
  show(element, content);
  const place = placeOfGains();
  if (element.parentElement !== place) place.append(element);
  // To look where things are is dear before the page has been laid out anyway.
  if (place === document.body || element.style.bottom) platform.timers.frame(() => stayOffButton(element));
  life.currentTime = 0;
}

/** Gains come again and again, so they lie where they hide nothing; only those of a fight's last kill have no such place. */
function placeOfGains(): HTMLElement {
  const watched = fight.currentFight !== null && screen.currentTab === "combat";
  const id = !watched ? "banner-gains" : game.autoFight ? "arena-gains" : "";
  return document.getElementById(id) ?? document.body;
}

const ROOM_PX = 8;

/** The button that begins a fight may lie where the popup comes up. */
function stayOffButton(element: HTMLElement): void {
  element.style.bottom = "";
  const button = document.querySelector(".fight-btn")?.getBoundingClientRect();
  if (!button) return;
  const { top, bottom } = element.getBoundingClientRect();
  if (top < button.bottom + ROOM_PX && bottom > button.top)
    element.style.bottom = `${innerHeight - button.top + ROOM_PX}px`;
}

/** Sends the popup out at once, so that what a skill gained doesn't linger into a fight. */
export function _lootHide(): void {
  if (popup && Number(popup.life.currentTime) < SHOWN_MS) popup.life.currentTime = SHOWN_MS;
}
