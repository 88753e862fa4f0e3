import "./effects.css";
import { itemIcon } from "../art/item-icon";
import { CANDY_DEFS, CANDY_KINDS, type CandyKind } from "../content/candy";
import { POTIONS, SKILL_POT_STATS } from "../content/potions";
import { HOUR_MS, MINUTE_MS } from "../core/clock";
import { fmtTime, STAT_COLOR } from "../core/format";
import { game, type TimedEffect } from "../core/game";
import { html, type Markup, NOTHING } from "../core/markup";
import { saveGame } from "../core/save";
import { render, screen } from "../core/screen";
import { toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { getItemDisplay, tMisc, tSkill } from "../core/text";
import { cancel, keepAfter } from "../core/timers";
import type { SkillId } from "../core/types";
import { _activeSkillWhistle } from "../pets/whistles";
import { _potConcept, colorizePotionDesc } from "../skilling/descriptions.screen";
import { _skillCandyKinds, candyPercent } from "./candy";
import { effectMsLeft, effectShown, potionOn, potionPaused } from "./effects";

const COMBAT_WHISTLE = "Pet Whistle";
const SKILLING_WHISTLE = "Skilling Pet Whistle";

// ---- time left

function effectTimeShort(effect: TimedEffect): string {
  const ms = effectMsLeft(effect);
  if (ms >= HOUR_MS) return Math.floor(ms / HOUR_MS) + tMisc("u_h");
  if (ms >= MINUTE_MS) return Math.floor(ms / MINUTE_MS) + tMisc("u_m");
  return Math.ceil(ms / 1000) + tMisc("u_s");
}

/** The time on a chip. */
const _fxTime = (effect: TimedEffect): string =>
  game.fxText ? fmtTime(effectMsLeft(effect)) : effectTimeShort(effect);

/** Percent of a full use that is left; a whistle has no full use. */
function shareLeft(effect: TimedEffect): number {
  const full = (POTIONS[effect.name] ?? CANDY_DEFS[effect.name])?.duration;
  return full ? Math.min(100, (effectMsLeft(effect) / full) * 100) : 100;
}

const shareColour = (share: number): string =>
  share > 50 ? "var(--green)" : share > 25 ? "var(--gold)" : "var(--red)";

interface EffectLook {
  /** Percent left. */
  pct: number;
  paused: boolean;
  col: string;
}

/** The look of a row in the list of the items tab. */
export function _fxRowLook(effect: TimedEffect): EffectLook {
  const pct = shareLeft(effect);
  const paused = potionPaused(effect);
  return { pct, paused, col: paused ? "var(--dim)" : shareColour(pct) };
}

const pausedLine = (paused: boolean): Markup | false =>
  paused && html`<span class="fx-pause">${tMisc("Paused")}</span>`;

/** The time in such a row. */
export function _fxTimeHtml(effect: TimedEffect): Markup {
  const { paused, col } = _fxRowLook(effect);
  return html`<span style="color:${col}">${fmtTime(effectMsLeft(effect))}</span>${pausedLine(paused)}`;
}

// ---- chips

const CANDY_LABELS = {
  dmg: "DMG Candy",
  gather: "Gathering Candy",
  process: "Production Candy",
  xp: "XP Candy",
} as const satisfies Record<CandyKind, string>;

const STAT_LABELS = {
  production_speed: "Production Speed",
  gathering_xp_boost: "Gathering XP",
  gathering_speed: "Gathering Speed",
} as const;

/** By a word of the English name; the first that fits decides. */
const NAME_LABELS = [
  ["Strength", "STR Pot"],
  ["Attack", "ATK Pot"],
  ["Defense", "DEF Pot"],
  ["Ranging", "RNG Pot"],
  ["Magic", "MAG Pot"],
  ["Lifesteal", "LS Pot"],
  ["Protection", "DR Pot"],
  ["Fortune", "GP+"],
  ["XP", "XP Boost"],
] as const;

const isKeyOf = <T extends object>(table: T, key: string | undefined): key is string & keyof T =>
  key !== undefined && key in table;

/** A short name. */
function _fxLabel({ name, candy, stat }: TimedEffect): string {
  const shown = getItemDisplay(name);
  if (name === COMBAT_WHISTLE || name === SKILLING_WHISTLE) return shown;
  if (candy) return tMisc(isKeyOf(CANDY_LABELS, candy) ? CANDY_LABELS[candy] : CANDY_LABELS.xp);
  if (isKeyOf(STAT_LABELS, stat)) return tMisc(STAT_LABELS[stat]);
  const label = NAME_LABELS.find(([word]) => name.includes(word));
  return label ? tMisc(label[1]) : shown.replace(" Potion", "").replace(" Elixir", "");
}

const chipStyle = (colour: string, pct: number): string => `--tone:${colour};--share:${pct}%`;

/** One chip; `marker` is the attribute by which its time is found again. */
const _fxMini = (
  name: string,
  time: string,
  colour: string,
  pct: number,
  paused: boolean,
  marker: Markup,
  label: string,
): Markup => html`
  <button class="fx-chip ${paused && "paused"}" data-fx="${name}" style="${chipStyle(colour, pct)}" ${tap(fxTip, name)}>
    ${game.fxText ? html`<span class="fx-name">${label || getItemDisplay(name)}</span>` : itemIcon(name, 18)}
    <span class="fx-left" ${marker}>${time}</span>
  </button>`;

function chip(effect: TimedEffect, marker: Markup): Markup {
  const pct = shareLeft(effect);
  const paused = potionPaused(effect);
  return _fxMini(effect.name, _fxTime(effect), shareColour(pct), pct, paused, marker, _fxLabel(effect));
}

/** Chips with the switch between icons and names. */
function _fxRow(chips: readonly Markup[], maxColumns: number): Markup {
  const columns = `grid-template-columns:repeat(${Math.min(chips.length, maxColumns)},minmax(0,1fr))`;
  const title = tMisc("Timers as text");
  return html`
    <div class="fx-row">
      <div class="fx-chips" style="${game.fxText && columns}">${chips}</div>
      <button class="fx-mode ${game.fxText && "on"}" title="${title}" aria-label="${title}" ${tap(toggleFxText)}>Aa</button>
    </div>`;
}

const COLUMNS = 3;
const tracker = (chips: readonly Markup[]): Markup => (chips.length ? _fxRow(chips, COLUMNS) : NOTHING);

const toggleFxText = (): void => toggleSwitch("fxText");

export function setFxSort(order: "type" | "time"): void {
  game.fxSort = order;
  saveGame();
  render();
}

// ---- the two trackers

const SKILLING_STATS: readonly string[] = [...new Set(Object.values(SKILL_POT_STATS).flat())];
const SKILLING_CANDY: readonly string[] = ["gather", "process", "xp"] satisfies CandyKind[];

const servesCombat = ({ name, stat, candy }: TimedEffect): boolean =>
  candy ? candy !== "gather" && candy !== "process" : name !== SKILLING_WHISTLE && !SKILLING_STATS.includes(stat ?? "");

/** The chips of the combat tab. */
export const renderPotionTracker = (): Markup =>
  tracker(
    game.activeEffects
      .filter((effect) => servesCombat(effect) && effectShown(effect))
      .map((effect) => chip(effect, html`data-potion-timer="${effect.name}"`)),
  );

const shownWhistle = (): TimedEffect | undefined =>
  game.activeEffects.find((effect) => effect.name === SKILLING_WHISTLE && effectShown(effect));

/** The chips of a skill's page, or of all skills on their overview. */
export function renderSkillingPotionTracker(skill: SkillId | null = screen.currentSkill): Markup {
  const { activeEffects } = game;
  if (!activeEffects.length) return NOTHING;
  const stats: readonly string[] = skill ? (SKILL_POT_STATS[skill] ?? []) : SKILLING_STATS;
  const kinds: readonly string[] = skill ? _skillCandyKinds(skill) : SKILLING_CANDY;
  const whistle = skill ? _activeSkillWhistle(skill) : shownWhistle();
  const candies = activeEffects.filter((effect) => kinds.includes(effect.candy ?? "") && effectShown(effect));
  const potions = activeEffects.filter((effect) => stats.includes(effect.stat ?? "") && potionOn(effect));
  return tracker(
    [...(whistle ? [whistle] : []), ...candies, ...potions].map((effect) =>
      chip(effect, html`data-skill-potion-timer="${effect.name}"`),
    ),
  );
}

// ---- once a second

function redraw(id: string, markup: () => Markup): void {
  const place = document.getElementById(id);
  if (place) place.innerHTML = markup().text;
}

/** Moves every timer on the page on, without making anything new that a finger may be on. */
export function updateEffectTimers(): void {
  if (!game.activeEffects.length) return;
  const shown = new Map<string | undefined, TimedEffect>();
  for (const effect of game.activeEffects)
    if (!shown.has(effect.name) && effectShown(effect)) shown.set(effect.name, effect);

  let over = false;
  for (const element of document.querySelectorAll<HTMLElement>("[data-fx]")) {
    const effect = shown.get(element.dataset.fx);
    if (!effect) {
      over = true;
      continue;
    }
    const pct = shareLeft(effect);
    element.style.cssText = chipStyle(shareColour(pct), pct);
    element.classList.toggle("paused", potionPaused(effect));
    const time = element.querySelector(".fx-left");
    if (time) time.textContent = _fxTime(effect);
  }
  if (over) {
    redraw("combat-potion-tracker", renderPotionTracker);
    redraw("skilling-potion-tracker", renderSkillingPotionTracker);
  }

  for (const cell of document.querySelectorAll<HTMLElement>("[data-item-potion-timer]")) {
    const effect = shown.get(cell.dataset.itemPotionTimer);
    if (effect) cell.innerHTML = _fxTimeHtml(effect).text;
  }
  for (const bar of document.querySelectorAll<HTMLElement>("[data-fx-bar]")) {
    const effect = shown.get(bar.dataset.fxBar);
    if (!effect) continue;
    const { pct, col } = _fxRowLook(effect);
    Object.assign(bar.style, { width: `${pct}%`, background: col });
  }
}

// ---- what an effect does

/** Candies have other colours here than in the bag. */
export const CANDY_COLOURS: Readonly<Record<CandyKind, string>> = {
  gather: STAT_COLOR.gather,
  process: STAT_COLOR.prod,
  dmg: STAT_COLOR.str,
  xp: STAT_COLOR.skillxp,
};

/** The word and the colour of what a potion raises, by its abbreviation in the description. */
function concept(text: string): readonly [word: string, colour: string] {
  switch (text) {
    case "ATK":
      return [tSkill("attack"), STAT_COLOR.atk];
    case "STR":
      return [tSkill("strength"), STAT_COLOR.str];
    case "DEF":
      return [tSkill("defense"), STAT_COLOR.def];
    case "RNG":
      return [tSkill("ranged"), STAT_COLOR.rng];
    case "MAG":
      return [tSkill("magic"), STAT_COLOR.mag];
    case "LS":
      return [tMisc("Lifesteal"), STAT_COLOR.lifesteal];
    case "DR":
      return [tMisc("Damage Reduction"), STAT_COLOR.dr];
    case "Gathering Speed":
      return [_potConcept(text), STAT_COLOR.gather];
    case "Production Speed":
      return [_potConcept(text), STAT_COLOR.prod];
    case "Gathering XP":
    case "Combat XP":
      return [_potConcept(text), STAT_COLOR.skillxp];
    case "Gold Drops":
      return [_potConcept(text), "var(--gold)"];
    default:
      return [_potConcept(text), "var(--text)"];
  }
}

const coloured = (colour: string, text: string): Markup => html`<span style="color:${colour}">${text}</span>`;

export function aboutWhistle(name: string): string | false {
  if (name === COMBAT_WHISTLE) return tMisc("+15% boss & monster pet catch rate");
  return name === SKILLING_WHISTLE && tMisc("+15% skilling pet catch rate");
}

/** What an effect does, in one line. */
function fxShort(name: string): Markup {
  const potion = POTIONS[name];
  if (potion) {
    const [, amount, raised] = /^([+-]?[\d.]+%)\s+(.+?)(?: \(| for |$)/.exec(potion.desc) ?? [];
    if (!amount || !raised) return html`${colorizePotionDesc(potion.desc)}`;
    const [word, colour] = concept(raised);
    return coloured(colour, `${amount} ${word}`);
  }
  const candy = CANDY_DEFS[name];
  if (candy) {
    const { what } = CANDY_KINDS[candy.kind];
    return coloured(CANDY_COLOURS[candy.kind], `+${candyPercent(candy)}% ${tMisc(what)}`);
  }
  const about = aboutWhistle(name);
  return about ? coloured("#f472b6", about) : html`${getItemDisplay(name)}`;
}

// ---- the tip over a tapped chip

const TIP_MS = 2500;
/** Pixels from the edge of the screen, above the chip, and of the pointer from the ends of the tip. */
const EDGE = 4;
const ABOVE = 10;
const POINTER_EDGE = 9;

const tip = { element: null as HTMLElement | null, timer: null as number | null };

function hideTip(): void {
  if (tip.element) tip.element.hidden = true;
}

function makeTip(): HTMLElement {
  const element = document.createElement("div");
  element.id = "fx-tip";
  element.hidden = true;
  document.body.append(element);
  const hideUnlessChip = ({ target }: Event): void => {
    if (!(target instanceof Element && target.closest("[data-fx]"))) hideTip();
  };
  document.addEventListener("pointerdown", hideUnlessChip, true);
  document.addEventListener("scroll", hideTip, { capture: true, passive: true });
  return element;
}

const between = (low: number, value: number, high: number): number => Math.min(high, Math.max(low, value));

/** Shows over an effect's chip what the effect does. */
function fxTip(name: string): void {
  const tapped = [...document.querySelectorAll<HTMLElement>("[data-fx]")].find(({ dataset }) => dataset.fx === name);
  if (!tapped) return;
  tip.element ??= makeTip();
  const { element } = tip;
  const effect = game.activeEffects.find((running) => running.name === name && potionOn(running));
  element.innerHTML = html`${fxShort(name)}${pausedLine(effect !== undefined && potionPaused(effect))}`.text;
  element.hidden = false;

  const { left, top, width } = tapped.getBoundingClientRect();
  const centre = left + width / 2;
  const half = element.offsetWidth / 2;
  const place = between(EDGE + half, centre, innerWidth - EDGE - half);
  element.style.left = `${place}px`;
  element.style.top = `${top - ABOVE}px`;
  const pointer = between(POINTER_EDGE, half + centre - place, 2 * half - POINTER_EDGE);
  element.style.setProperty("--pointer", `${pointer}px`);

  cancel(tip.timer);
  tip.timer = keepAfter(TIP_MS, hideTip);
}
