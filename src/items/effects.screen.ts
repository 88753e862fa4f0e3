/*
 * Draws the running effects as chips for the combat tab and the skill pages, and supplies the
 * colours and times for the rows of the items tab. Each tracker filters `game.activeEffects`,
 * turns what remains into chips and wraps them in a row with the switch between icons and names.
 * `game.fxText` decides for both label and time which form is drawn. `updateEffectTimers` draws
 * the trackers again in place, so the markup must depend only on the current state.
 */
import "./effects.css";
import { itemIcon } from "../art/item-icon";
import { _skillCandyKinds } from "../bonuses/candy";
import { effectMsLeft, effectShown, potionOn, potionPaused } from "../bonuses/effects";
import { CANDY_DEFS, type CandyKind } from "../content/candy";
import { POTIONS, SKILL_POT_STATS } from "../content/potions";
import { HOUR_MS, MINUTE_MS } from "../core/clock";
import { fmtTime } from "../core/format";
import { game, type TimedEffect } from "../core/game";
import { html, inColour, type Markup, NOTHING } from "../core/markup";
import { screen } from "../core/screen";
import { show } from "../core/show";
import { toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { getItemDisplay, tMisc } from "../core/text";
import type { SkillId } from "../core/types";
import { _activeSkillWhistle, COMBAT_WHISTLE, SKILLING_WHISTLE } from "../pets/whistles";
import { fxTip, pausedLine } from "./effect-tip.screen";

// ---- time left

function effectTimeShort(effect: TimedEffect): string {
  // Hours and minutes round down, seconds round up: 119 minutes read as 1 hour, and 0.3 seconds as
  // 1 second, so the chip does not show zero while time is left.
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
  // Several uses can add up to more than one full duration, so the share is capped: 15 minutes of
  // a 10-minute potion give 100, and 3 minutes give 30. An effect in neither table counts as full.
  return full ? Math.min(100, (effectMsLeft(effect) / full) * 100) : 100;
}

/**
 * The limits belong to the lower colour: exactly 50 is gold and exactly 25 is red.
 */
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
  // A paused row turns dim but keeps its true percentage, so the bar does not jump when the effect
  // resumes.
  return { pct, paused, col: paused ? "var(--dim)" : shareColour(pct) };
}

/** The time in such a row. */
export function _fxTimeHtml(effect: TimedEffect): Markup {
  const { paused, col } = _fxRowLook(effect);
  return html`${inColour(col, fmtTime(effectMsLeft(effect)))}${pausedLine(paused)}`;
}

// ---- chips

const CANDY_LABELS = {
  dmg: "DMG Candy",
  gather: "Gathering Candy",
  process: "Production Candy",
  xp: "XP Candy",
} as const satisfies Record<CandyKind, string>;

/**
 * Looked up by `stat` before the name is searched, so these potions do not depend on the words in
 * their names.
 */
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

/**
 * Narrows the key so that the table can be indexed without a cast. Undefined is refused first,
 * because `in` would turn it into the text "undefined".
 */
const isKeyOf = <T extends object>(table: T, key: string | undefined): key is string & keyof T =>
  key !== undefined && key in table;

/** A short name. */
function _fxLabel({ name, candy, stat }: TimedEffect): string {
  const shown = getItemDisplay(name);
  // The order of the checks matters: whistles keep their full name, then the candy kind decides,
  // then the stat, and only then the words of the name. A candy kind without a label reads as an
  // XP candy.
  if (name === COMBAT_WHISTLE || name === SKILLING_WHISTLE) return shown;
  if (candy) return tMisc(isKeyOf(CANDY_LABELS, candy) ? CANDY_LABELS[candy] : CANDY_LABELS.xp);
  if (isKeyOf(STAT_LABELS, stat)) return tMisc(STAT_LABELS[stat]);
  // Searches the item's own name, not `shown`, because a translated name would not contain these
  // English words.
  const label = NAME_LABELS.find(([word]) => name.includes(word));
  return label ? tMisc(label[1]) : shown.replace(" Potion", "").replace(" Elixir", "");
}

const chipStyle = (colour: string, pct: number): string => `--tone:${colour};--share:${pct}%`;

/**
 * `data-fx` ties the chip to its tip: `fxTip` finds the chip by this value, and a press inside an
 * element that has it does not hide the tip.
 */
const _fxMini = (
  name: string,
  time: string,
  colour: string,
  pct: number,
  paused: boolean,
  label: string,
): Markup => html`
  <button class="fx-chip ${paused && "paused"}" data-fx="${name}" style="${chipStyle(colour, pct)}" ${tap(fxTip, name)}>
    ${game.fxText ? html`<span class="fx-name">${label || getItemDisplay(name)}</span>` : itemIcon(name, 18)}
    <span class="fx-left">${time}</span>
  </button>`;

function chip(effect: TimedEffect): Markup {
  const pct = shareLeft(effect);
  // Unlike a row of the items tab, a paused chip keeps the colour of its share; the `paused` class
  // marks it instead.
  const paused = potionPaused(effect);
  return _fxMini(effect.name, _fxTime(effect), shareColour(pct), pct, paused, _fxLabel(effect));
}

/** Chips with the switch between icons and names. Names stand in columns, and icons flow with the switch. */
function _fxRow(chips: readonly Markup[], maxColumns: number): Markup {
  // Two chips stand in two columns, seven in three, so a short row leaves no empty columns.
  const columns = `--columns:${Math.min(chips.length, maxColumns)}`;
  const title = tMisc("Timers as text");
  return html`
    <div class="fx-row ${game.fxText && "named"}">
      <div class="fx-chips" style="${columns}">${chips}</div>
      <button class="fx-mode ${game.fxText && "on"}" title="${title}" aria-label="${title}" ${tap(toggleFxText)}>Aa</button>
    </div>`;
}

const COLUMNS = 3;
/**
 * Without chips the switch goes too, as it would have nothing to change.
 */
const tracker = (chips: readonly Markup[]): Markup => (chips.length ? _fxRow(chips, COLUMNS) : NOTHING);

const toggleFxText = (): void => toggleSwitch("fxText");

// ---- the two trackers

const SKILLING_STATS: readonly string[] = [...new Set(Object.values(SKILL_POT_STATS).flat())];
/**
 * The kinds for the overview of all skills; damage candy is left out. `satisfies` checks the
 * spelling, while the wider type lets `includes` take any string.
 */
const SKILLING_CANDY: readonly string[] = ["gather", "process", "xp"] satisfies CandyKind[];

/**
 * Damage and XP candies count for combat, so an XP candy can appear in both trackers. Anything
 * else counts unless it is the skilling whistle or its stat serves a skill, so an effect without a
 * stat lands here.
 */
const servesCombat = ({ name, stat, candy }: TimedEffect): boolean =>
  candy ? candy !== "gather" && candy !== "process" : name !== SKILLING_WHISTLE && !SKILLING_STATS.includes(stat ?? "");

/** The chips of the combat tab. */
export const renderPotionTracker = (): Markup =>
  tracker(game.activeEffects.filter((effect) => servesCombat(effect) && effectShown(effect)).map(chip));

const shownWhistle = (): TimedEffect | undefined =>
  game.activeEffects.find((effect) => effect.name === SKILLING_WHISTLE && effectShown(effect));

/** The chips of a skill's page, or of all skills on their overview. */
export function renderSkillingPotionTracker(skill: SkillId | null = screen.currentSkill): Markup {
  const { activeEffects } = game;
  if (!activeEffects.length) return NOTHING;
  // A skill without potion stats gets an empty list and so shows no potions; only the overview,
  // where `skill` is null, takes the stats of all skills.
  const stats: readonly string[] = skill ? (SKILL_POT_STATS[skill] ?? []) : SKILLING_STATS;
  const kinds: readonly string[] = skill ? _skillCandyKinds(skill) : SKILLING_CANDY;
  const whistle = skill ? _activeSkillWhistle(skill) : shownWhistle();
  // An effect without a candy kind becomes an empty string, which is in none of the kinds. The
  // stats below work the same way, so no effect needs both fields.
  const candies = activeEffects.filter((effect) => kinds.includes(effect.candy ?? "") && effectShown(effect));
  const potions = activeEffects.filter((effect) => stats.includes(effect.stat ?? "") && potionOn(effect));
  // The order is fixed as whistle, candies, potions, so chips do not change groups from one second
  // to the next.
  return tracker([...(whistle ? [whistle] : []), ...candies, ...potions].map(chip));
}

// ---- once a second

function redraw(id: string, markup: () => Markup): void {
  const place = document.getElementById(id);
  // The markup comes as a function so that nothing is computed when the tracker is not on the
  // page.
  if (place) show(place, markup());
}

/** Moves the timers of the trackers on. Answers `events.effectsTicked`. */
export function updateEffectTimers(): void {
  redraw("combat-potion-tracker", renderPotionTracker);
  // Called without an argument, so the default reads `screen.currentSkill` afresh on every tick.
  redraw("skilling-potion-tracker", renderSkillingPotionTracker);
}
