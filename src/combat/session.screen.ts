import "../skilling/sessions.css";
import "./session.css";
import { fmt, fmtCount, fmtTime } from "../core/format";
import { game } from "../core/game";
import { keepUnderFinger } from "../core/keep-place";
import { msToNextLevel } from "../core/levels";
import { html, type Markup, NOTHING } from "../core/markup";
import { refreshTab } from "../core/screen";
import type { SessionLoot } from "../core/session-loot";
import { show } from "../core/show";
import { sessionMs } from "../core/tally";
import { tap } from "../core/taps";
import { tHud, tMisc } from "../core/text";
import { groupLoot, LOOT_GROUPS, type LootGroup } from "../items/loot";
import { figure, figures } from "../parts/figures";
import { _petBonusSection, _swbOpenedSection, _treasureSection, _wbOpenedSection } from "../parts/loot-groups";
import { foundChips, groupTitle } from "../parts/loot-kinds";
import { waits } from "../skilling/goals.screen";
import { type FightRates, fightingSkill, fightRates, resetSession } from "./session";

// ---- the figures

const rate = (perHour: number): string => (perHour > 0 ? fmt(perHour) : "—");

interface Figure {
  label: string;
  look: string;
  text(session: SessionLoot, rates: FightRates): string;
}

/** By the key under which the page holds each value. */
const FIGURES: Readonly<Record<string, Figure>> = {
  kills: { label: "Vanquished", look: "", text: ({ kills }) => fmtCount(kills) },
  killshr: { label: "Vanquished/hr", look: "", text: (_, { kills }) => rate(kills) },
  gold: { label: "Gold", look: "text-gold", text: ({ gold }) => fmt(gold) },
  goldhr: { label: "Gold/hr", look: "text-gold", text: (_, { gold }) => rate(gold) },
  xp: { label: "XP", look: "text-blue", text: ({ xp }) => fmt(Math.floor(xp)) },
  xphr: { label: "XP/hr", look: "text-blue", text: (_, { xp }) => rate(xp) },
  food: { label: "Food Eaten", look: "missing", text: ({ foodEaten }) => fmt(foodEaten) },
  foodhr: { label: "Food/hr", look: "missing", text: (_, { food }) => rate(food) },
};

const numbers = (session: SessionLoot, rates: FightRates): Markup =>
  figures(
    Object.entries(FIGURES).map(([key, { label, look, text }]) => figure(tHud(label), text(session, rates), look, key)),
  );

export function showFoodEaten(): void {
  const place = document.querySelector('.fight-session [data-figure="food"]');
  if (place) show(place, html`${fmt(game.sessionLoot.foodEaten)}`);
}

// ---- the loot

/** How many labels a folded group shows. */
const CAPS: Readonly<Record<LootGroup, number>> = {
  event: 6,
  pets: 6,
  cons: 6,
  tomes: 6,
  gear: 8,
  ammo: 4,
  mats: 8,
  food: 8,
};

/** The groups that are unfolded; never saved. */
const _lootOpen = new Set<string>();

/** Folds or unfolds a group. The label that was tapped stays under the finger, though the list above it shrinks. */
function _lootToggle(key: string): void {
  if (_lootOpen.delete(key)) {
    keepUnderFinger(`[data-loot-toggle="${key}"]`, () => refreshTab("combat"));
    return;
  }
  _lootOpen.add(key);
  refreshTab("combat");
}

/** One group, cut to its cap; a cut that would hide a single label is not made. */
function lootOf(key: LootGroup, groups: ReturnType<typeof groupLoot>): Markup {
  const found = groups[key];
  if (!found.length) return NOTHING;
  const cap = CAPS[key];
  const folds = found.length > cap + 1;
  const open = folds && _lootOpen.has(key);
  const shown = folds && !open ? found.slice(0, cap) : found;
  const toggle = html`<button class="loot-chip loot-more" data-loot-toggle="${key}" ${tap(_lootToggle, key)}>
    ${open ? "▴" : `+${found.length - cap} ▾`}</button>`;
  return html`
    <div class="loot-group">${groupTitle(key, "Looted")}<div>${foundChips(key, shown)}${folds && toggle}</div></div>`;
}

// ---- the panel

/** What the running combat session has brought; nothing without one. */
export function renderSessionStats(): Markup {
  const session = game.sessionLoot;
  if (!session.startTime) return NOTHING;
  const rates = fightRates(session);
  const skill = fightingSkill();
  const groups = groupLoot(session);
  return html`
    <div class="session-tracker fight-session">
      <div class="session-title">
        <b>${tMisc("Combat Session")}</b>
        <div class="session-tracker-time" data-figure="time">${fmtTime(sessionMs(session))}</div>
        <button class="btn btn-sm" ${tap(resetSession)}>${tMisc("Reset")}</button>
      </div>
      ${numbers(session, rates)}
      ${waits(skill, rates.xp, msToNextLevel(game.skills[skill], rates.xp))}
      <div id="session-loot-scroll">
        ${LOOT_GROUPS.map((key) => lootOf(key, groups))}
        ${_petBonusSection(session)}${_treasureSection(session)}${_wbOpenedSection(session)}${_swbOpenedSection(session)}
      </div>
    </div>`;
}

const AT_END_PX = 8;

const loot = { watched: false, readToEnd: false };

function noteScrolling({ target }: Event): void {
  if (!(target instanceof Element) || target.id !== "session-loot-scroll") return;
  const { scrollTop, scrollHeight, clientHeight } = target;
  loot.readToEnd = scrollTop > 0 && scrollHeight - clientHeight - scrollTop <= AT_END_PX;
}

/** Loot that the player has read to its end stays there as it grows. To be called when the page has been drawn. */
export function keepLootAtEnd(isNew: boolean): void {
  if (!loot.watched) document.addEventListener("scroll", noteScrolling, { capture: true, passive: true });
  loot.watched = true;
  if (isNew) loot.readToEnd = false;
  const list = loot.readToEnd && document.getElementById("session-loot-scroll");
  if (list) list.scrollTop = list.scrollHeight;
}
