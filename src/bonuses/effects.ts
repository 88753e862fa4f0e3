import { MAKING_SKILLS } from "../content/making";
import { POTIONS } from "../content/potions";
import { _offlineCapMs, monotonicNow, serverClock, serverNow } from "../core/clock";
import { events } from "../core/events";
import { fight } from "../core/fight";
import { game, type TimedEffect } from "../core/game";
import { renderPreserveScroll } from "../core/keep-place";
import { _potionFromCharges } from "../core/repair";
import { isSummon, run } from "../core/run";
import { refreshTab, render, screen } from "../core/screen";
import { getItemDisplay, tN } from "../core/text";
import { mark, notify } from "../core/toasts";
import { isGathering } from "../core/types";
import { platform } from "../platform/platform";
import { attempt } from "../world/weekly-bosses";

/*
 * Potions, candies and whistles under way stand in `game.activeEffects`. A potion lasts for a time of the activity that
 * it serves and pauses otherwise; a candy or a whistle ends at a moment of server time, whatever the player does.
 */

/** Potions wait for one of these. */
type PotionKind = "combat" | "gathering" | "production";

export const PRODUCTION_POTION_SKILLS: readonly string[] = MAKING_SKILLS;

/** A timer that was held up spends no more than this of a potion. */
const LONGEST_STEP_MS = 5000;

export const effectState = {
  /** Monotonic time up to which potions have been used; 0 while the page is hidden or has just come back. */
  _potionTickAt: 0,
  /** An effect has ended that the screen may still show. */
  _fxEnded: false,
};

// ---- what runs

const isPotion = (effect: TimedEffect): boolean => effect.name in POTIONS;

/** Whether a potion has time left. Candies and whistles never count. */
export const potionOn = (effect: TimedEffect | undefined): boolean =>
  effect !== undefined &&
  !effect.candy &&
  effect.stat !== undefined &&
  ((effect.msLeft ?? 0) > 0 || Number(effect.attacksLeft) > 0);

/** The running potion of a stat; there is never more than one. */
export function getPotion(stat: string): TimedEffect | undefined {
  for (const effect of game.activeEffects) if (effect.stat === stat && potionOn(effect)) return effect;
  return undefined;
}

/** The fraction that the running potion of a stat gives. */
export const potionValue = (stat: string): number => getPotion(stat)?.value ?? 0;

export const potionMsLeft = (effect: TimedEffect): number => Math.max(0, effect.msLeft ?? 0);

/** The activity that a potion of a stat serves. */
export const potionKind = (stat: string | undefined): PotionKind =>
  stat === "gathering_speed" || stat === "gathering_xp_boost"
    ? "gathering"
    : stat === "production_speed"
      ? "production"
      : "combat";

/** Which potions are being used up. Thieving, divinity and summoning use none. */
function _potionActivityNow(): PotionKind | null {
  if (fight.currentFight) return "combat";
  if (attempt._swbActive) return "gathering";
  const action = run.currentAction;
  if (!action) return null;
  if (isGathering(action.skill)) return "gathering";
  return PRODUCTION_POTION_SKILLS.includes(action.skill) && !isSummon(action) ? "production" : null;
}

export const effectShown = (effect: TimedEffect): boolean =>
  isPotion(effect) ? potionOn(effect) : serverNow() < (effect.expiresAt ?? 0);

export const effectMsLeft = (effect: TimedEffect): number =>
  isPotion(effect) ? potionMsLeft(effect) : Math.max(0, (effect.expiresAt ?? 0) - serverNow());

/** Milliseconds of its activity until the first potion of a kind ends; Infinity without any. */
export function potionsLastMs(kind: PotionKind): number {
  let first = Number.POSITIVE_INFINITY;
  for (const effect of game.activeEffects)
    if (isPotion(effect) && potionOn(effect) && potionKind(effect.stat) === kind)
      first = Math.min(first, playTime(effect));
  return first;
}

/** Whether a potion waits for its activity. */
export const potionPaused = (effect: TimedEffect): boolean =>
  isPotion(effect) && potionKind(effect.stat) !== _potionActivityNow();

// ---- coming and going

/** Time left, also of a potion that still counts attacks. */
export const playTime = (effect: TimedEffect): number => potionMsLeft(effect) || _potionFromCharges(effect);

function setPlayTime(effect: TimedEffect, ms: number): void {
  delete effect.attacksLeft;
  effect.msLeft = ms;
}

export const _potionAddTime = (effect: TimedEffect, ms: number): void => setPlayTime(effect, playTime(effect) + ms);

/** Makes room for another potion of a stat. */
export function _potionClearStat(stat: string): void {
  game.activeEffects = game.activeEffects.filter((effect) => effect.stat !== stat || !isPotion(effect));
}

function announceEnd(effect: TimedEffect): void {
  effectState._fxEnded = true;
  notify(tN("{0} wore off", mark(getItemDisplay(effect.name))), "info");
}

/**
 * Uses up all potions of a kind alike. Returns whether one has ended. `silent` is for time away: the player is not told,
 * and whoever simulates it reads the bonuses again.
 */
export function _potionUse(kind: PotionKind, ms: number, silent = false): boolean {
  if (!(ms > 0)) return false;
  const effects = game.activeEffects;
  let ended = false;
  for (let i = effects.length - 1; i >= 0; i--) {
    const effect = effects[i];
    if (!effect || potionKind(effect.stat) !== kind || !isPotion(effect) || !potionOn(effect)) continue;
    setPlayTime(effect, playTime(effect) - ms);
    if (potionMsLeft(effect) > 0) continue;
    effects.splice(i, 1);
    ended = true;
    if (silent) continue;
    announceEnd(effect);
    if (kind === "production") events.productionBonusChanged.emit();
  }
  return ended;
}

/** Time that passes while the page is hidden is worked off later, as time away. */
export function pausePotions(): void {
  effectState._potionTickAt = 0;
}

/** Uses up potions for the time since the last step. */
export function _potionActivityTick(): boolean {
  if (!platform.visible()) {
    pausePotions();
    return false;
  }
  const before = effectState._potionTickAt;
  effectState._potionTickAt = monotonicNow();
  const kind = before ? _potionActivityNow() : null;
  return kind !== null && _potionUse(kind, Math.min(LONGEST_STEP_MS, effectState._potionTickAt - before));
}

/** How long after its end an effect stays on record: a candy still counts for the part of time away that it worked. */
const keptFor = (effect: TimedEffect): number => (effect.candy ? _offlineCapMs() : 0);

/**
 * Ends candies and whistles whose time has come, and returns whether there were any. Their
 * bonuses end by the clock alone, so it is enough to ask once a second. A clock that no server has confirmed may be
 * ahead by weeks, so it ends nothing.
 */
export function tickPotionEffects(): boolean {
  if (!serverClock.confirmed || !game.activeEffects.length) return false;
  const now = serverNow();
  let ended = false;
  let stale = false;
  let productionEnded = false;
  for (const effect of game.activeEffects) {
    if (isPotion(effect)) {
      stale ||= !potionOn(effect);
      continue;
    }
    const end = effect.expiresAt ?? 0;
    if (end > now) continue;
    if (end && !effect.ended) {
      ended = true;
      announceEnd(effect);
      if (effect.candy) effect.ended = true;
      productionEnded ||= effect.candy === "process";
    }
    stale ||= end + keptFor(effect) <= now;
  }
  if (stale) {
    game.activeEffects = game.activeEffects.filter((effect) =>
      isPotion(effect) ? potionOn(effect) : (effect.expiresAt ?? 0) + keptFor(effect) > now,
    );
  }
  if (productionEnded) events.productionBonusChanged.emit();
  return ended;
}

/** Runs once a second while the game is open. */
export function timedEffectTick(): void {
  try {
    _potionActivityTick();
  } catch (error) {
    console.warn("[effects]", error);
  }
  tickPotionEffects();
  if (effectState._fxEnded) {
    effectState._fxEnded = false;
    if (screen.currentTab === "items") renderPreserveScroll();
    else if (screen.currentTab === "skills") render();
    else refreshTab("combat");
  }
  events.effectsTicked.emit();
}
