import { icon, skillIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { KIND_COLOR, SS_TYPE_COLOR } from "../content/skill-colors";
import type { Gain, Gains } from "../core/events";
import { STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { show } from "../core/show";
import { isOn } from "../core/switches";
import { getItemDisplay } from "../core/text";
import { inTier, tierName } from "../core/tier-look";

const ENTER_MS = 220;
const FLASH_MS = 180;
const SHOWN_MS = 1600;
const LEAVE_MS = 420;
const HIDE_MS = 300;
const LIFE_MS = SHOWN_MS + LEAVE_MS;

const HERE = { opacity: 1, transform: "none" };
const GONE = { opacity: 0, transform: "translateY(-16px) scale(0.98)" };

/** A popup comes in so long, from that look, stays, and leaves. */
const lifeFrom = (look: Keyframe, enterMs: number): Keyframe[] => [
  { transform: "none", ...look, easing: "ease-out" },
  { ...HERE, offset: enterMs / LIFE_MS },
  { ...HERE, offset: SHOWN_MS / LIFE_MS, easing: "ease-in" },
  GONE,
];
const NEW = lifeFrom({ opacity: 0, transform: "translateY(10px) scale(0.96)" }, ENTER_MS);
const REUSED = lifeFrom({ opacity: 0.15 }, FLASH_MS);

/** The one popup in use, and the animation that carries all its timing: the next gain simply starts it again. */
let _lootEl: { element: HTMLElement; life: Animation } | null = null;

function newPopup(): { element: HTMLElement; life: Animation } {
  const element = document.createElement("div");
  element.className = "loot-popup";
  document.body.append(element);
  const life = element.animate(NEW, { duration: LIFE_MS, fill: "forwards" });
  life.onfinish = () => {
    element.remove();
    if (_lootEl?.element === element) _lootEl = null;
  };
  return { element, life };
}

/** Units of one item; a tier gives the part its colour and its word. */
function _lootItem(item: string, { qty, rarity }: Gain): Markup {
  const text = `+${qty} ${rarity ? tierName(rarity.tier, item) : getItemDisplay(item)}`;
  return html`<span class="loot-part">${itemIcon(item, 14)}${rarity ? inTier(rarity.tier, text) : text}</span>`;
}

/** The units of one item: a count, a list, or a map by tier, which objects already keep in rising order. */
function lootParts([item, gained]: [string, Gains["items"][string]]): Markup[] {
  const gains = typeof gained === "number" ? [{ qty: gained }] : Object.values<Gain>(gained);
  return gains.map((gain) => _lootItem(item, gain));
}

/** Tells what a completion or a kill has brought. The tutorial's bubble must stay free. */
export function showLoot({ gold, items, xp, skill }: Gains): void {
  if (!isOn("showLootPopups") || game.tutorialActive) return;
  const accent = (skill && SS_TYPE_COLOR[skill]) ?? "var(--gold)";
  const xpColour = skill === "divinity" ? KIND_COLOR.Divinity : STAT_COLOR.skillxp;
  const content = html`<div class="loot-row">
    ${skill && skillIcon(skill, 14)}
    ${xp !== 0 && html`<span style="color:${xpColour}">+${Math.floor(xp)} XP</span>`}
    ${gold > 0 && html`<span class="loot-part text-gold">${icon("gold", 14)}+${gold}</span>`}
    ${Object.entries(items).flatMap(lootParts)}
  </div>`;
  _lootShow(content, accent);
}

/** Gains come again and again: the popup stays, shows the latest ones, and its time begins anew. */
function _lootShow(content: Markup, border: string): void {
  const used = _lootEl;
  _lootEl ??= newPopup();
  const { element, life } = _lootEl;
  element.style.borderColor = border;
  show(element, content);
  if (!used) return;
  if (life.effect instanceof KeyframeEffect) life.effect.setKeyframes(REUSED);
  life.currentTime = 0;
}

/** Sends the popup out at once, so that what a skill gained doesn't linger into a fight. */
export function _lootHide(): void {
  if (!_lootEl) return;
  const { life } = _lootEl;
  _lootEl = null;
  if (Number(life.currentTime) >= SHOWN_MS) return;
  life.currentTime = SHOWN_MS;
  life.playbackRate = LEAVE_MS / HIDE_MS;
}
