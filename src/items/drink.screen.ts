/*
 * Asks the player before a running potion or candy is replaced, and passes the answer on.
 * `askToReplace` picks the dialog by the running effect, `ask` draws it, and the Replace button
 * leads to `replacePotion` or `replaceCandy`, which close the dialog and use the item. The potion
 * dialog also records when it opened in `opened`; its two buttons do nothing until the guard time
 * has passed. The candy dialog has no such delay.
 */
import { effectMsLeft } from "../bonuses/effects";
import { CANDY_DEFS } from "../content/candy";
import { POTIONS } from "../content/potions";
import { monotonicNow } from "../core/clock";
import { closeLayer, layerOpen, showLayer } from "../core/dialogs";
import { fmtTime } from "../core/format";
import type { TimedEffect } from "../core/game";
import { endHold } from "../core/hold";
import { type Hole, html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { getItemDisplay, rich, tMisc } from "../core/text";
import { useCandy, usePotionConfirmed } from "./drink";

/* What the player is asked before another potion or candy takes the place of the running one. */

const POTION = "replace-potion";
const CANDY = "replace-candy";

/** The release of the press that opened the dialog must not hit a button. */
const GUARD_MS = 400;
/**
 * Minus infinity makes `tooSoon` false as long as no potion dialog has been opened.
 */
let opened = Number.NEGATIVE_INFINITY;

const strong = (text: string): Markup => html`<strong>${text}</strong>`;

interface Question {
  id: string;
  title: string;
  running: TimedEffect;
  warning: Markup;
  name: string;
  qty: number;
  /** How long what is used now will last. */
  ms: number;
  /**
   * Ready-made tap attributes, not labels. `cancel` is used twice, on the button and as the last
   * argument of `showLayer`.
   */
  cancel: Markup;
  replace: Markup;
}

function ask({ id, title, running, warning, name, qty, ms, cancel, replace }: Question): void {
  const offered: Hole = [strong(getItemDisplay(name)), qty > 1 && ` (${qty}x)`];
  // Worked out once, when the question is put, as are the times in the warning.
  const left = strong(fmtTime(effectMsLeft(running)));
  showLayer(
    id,
    title,
    html`
      <p>${rich(tMisc("You have {0} active with {1} remaining."), strong(getItemDisplay(running.name)), left)}</p>
      <p class="text-gold">${warning}</p>
      <p>${rich(tMisc("Replacing with {0} gives you {1}."), html`${offered}`, strong(fmtTime(ms)))}</p>
      <div class="dialog-buttons">
        <button class="btn" ${cancel}>${tMisc("Cancel")}</button>
        <button class="btn" ${replace}>${tMisc("Replace")}</button>
      </div>`,
    cancel,
  );
}

// ---- potions

const tooSoon = (): boolean => monotonicNow() - opened < GUARD_MS;

function keepPotion(): void {
  if (!tooSoon()) closeLayer(POTION);
}

export function replacePotion(name: string, qty: number): void {
  // The guard covers both answers: a tap after 399 ms is ignored and the dialog stays, one after
  // 400 ms counts.
  if (tooSoon()) return;
  closeLayer(POTION);
  usePotionConfirmed(name, qty);
}

function confirmPotionReplace(running: TimedEffect, name: string, qty: number): void {
  // A question that is already open stays as it is. Going on would set `opened` again and start
  // the guard anew.
  if (layerOpen(POTION)) return;
  endHold();
  opened = monotonicNow();
  // The duration is that of one potion, and `ask` gets it times the quantity: three of 7 minutes
  // promise 21. A name without a definition counts as 0 in both values.
  const { value = 0, duration = 0 } = POTIONS[name] ?? {};
  const lost = fmtTime(effectMsLeft(running));
  const warning =
    running.value === value
      ? rich(tMisc("Same strength, so they do not stack. You will lose the remaining {0}."), lost)
      : rich(tMisc("You will lose the remaining {0}."), lost);
  ask({
    id: POTION,
    title: tMisc("Replace Potion?"),
    running,
    warning,
    name,
    qty,
    ms: duration * qty,
    cancel: tap(keepPotion),
    replace: tap(replacePotion, name, qty),
  });
}

// ---- candies

export function replaceCandy(name: string, qty: number): void {
  // The `true` marks the replacement as confirmed; without it `useCandy` would ask again.
  closeLayer(CANDY);
  useCandy(name, qty, true);
}

function _confirmCandyReplace(running: TimedEffect, name: string, qty: number): void {
  if (layerOpen(CANDY)) return;
  ask({
    id: CANDY,
    title: tMisc("Replace Candy?"),
    running,
    warning: rich(tMisc("You will lose the remaining {0}."), fmtTime(effectMsLeft(running))),
    name,
    qty,
    ms: (CANDY_DEFS[name]?.duration ?? 0) * qty,
    cancel: tap(closeLayer, CANDY),
    replace: tap(replaceCandy, name, qty),
  });
}

/** Answers `events.replaceAsked`. */
export function askToReplace(running: TimedEffect, name: string, qty: number): void {
  // The kind of the running effect decides, not the name of the new item.
  if (running.candy) _confirmCandyReplace(running, name, qty);
  else confirmPotionReplace(running, name, qty);
}
