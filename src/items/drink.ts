/*
 * Uses up potions, candies and tomes from the bag and turns them into running effects or a learned
 * prayer. A use is checked first, then the item is taken, the game state changed, a toast shown,
 * and the game saved and drawn again. When a different effect is running that is not stronger,
 * nothing is taken: `events.replaceAsked` is emitted, and the change happens only through
 * `usePotionConfirmed` or `useCandy` with `confirmed` set. Potions store the time they have left,
 * candies the server time at which they end.
 */
import { _candyWorth, candyStrengthAt } from "../bonuses/candy";
import { _potionAddTime, _potionClearStat, getPotion, potionMsLeft } from "../bonuses/effects";
import { recalcProductionSpeed } from "../bonuses/multipliers";
import { CANDY_DEFS } from "../content/candy";
import { POTIONS } from "../content/potions";
import { TOME_UNLOCKED_PRAYERS } from "../content/prayers";
import { deviceNow, serverClock, serverNow } from "../core/clock";
import { events } from "../core/events";
import { fmtTime } from "../core/format";
import { game } from "../core/game";
import { countOf, takeItem } from "../core/holdings";
import { renderPreserveScroll } from "../core/keep-place";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { getItemDisplay, tMisc, tN, tPray } from "../core/text";
import { mark, notify } from "../core/toasts";

/** Drinks that follow one another sooner are one. */
const DRINK_MS = 500;

/** How many one tap uses; never saved. */
export const useQty = { potionUseQty: 1, candyUseQty: 1 };

/**
 * Starts at minus infinity so that the first drink is infinitely far from the last and passes the
 * `DRINK_MS` test.
 */
let lastPotionUse = Number.NEGATIVE_INFINITY;

export function setPotionQty(qty: number): void {
  useQty.potionUseQty = qty;
  render();
}

export function setCandyQty(qty: number): void {
  useQty.candyUseQty = qty;
  render();
}

const shown = (name: string): string => mark(getItemDisplay(name));

/** Drinking goes on in one toast. */
const potionKey = (name: string): string => `potion_${name.replace(/\s/g, "_")}`;

function finish(changesProduction: boolean): void {
  if (changesProduction) recalcProductionSpeed();
  saveGame();
  renderPreserveScroll();
}

/** Drinks potions. The same one adds its time to the running one, a weaker one is refused. */
export function usePotion(name: string, qty = 1): void {
  const now = deviceNow();
  // The distance is absolute, so a device clock set back by an hour does not block drinking for
  // that hour. The time is noted before the other checks, so a refused tap starts the wait as
  // well.
  if (Math.abs(now - lastPotionUse) < DRINK_MS) return;
  lastPotionUse = now;
  const potion = POTIONS[name];
  // Caps the number at what is held: 5 asked with 3 held drinks 3. The test `!(drunk > 0)` also
  // turns away zero, negative numbers and NaN.
  const drunk = Math.min(qty, countOf(name));
  if (!potion || !(drunk > 0)) return;
  const running = getPotion(potion.stat);
  if (!running) {
    usePotionConfirmed(name, drunk);
    return;
  }
  // Only a strictly stronger potion refuses. One of equal strength but another name goes on to the
  // question below.
  if ((running.value ?? 0) > potion.value) {
    notify(tN("You have a stronger {0} active!", getItemDisplay(running.name)), "error");
    return;
  }
  if (running.name !== name) {
    events.replaceAsked.emit(running, name, drunk);
    return;
  }
  takeItem(name, drunk);
  _potionAddTime(running, potion.duration * drunk);
  notify(tN("{0}: {1} left", shown(name), fmtTime(potionMsLeft(running))), "success", potionKey(name));
  finish(potion.stat === "production_speed");
}

/** Drinks potions in place of whatever runs for their stat. */
export function usePotionConfirmed(name: string, qty = 1): void {
  const potion = POTIONS[name];
  // Counted again, because the bag may have changed between the question and the answer.
  const drunk = Math.min(qty, countOf(name));
  if (!potion || !(drunk > 0)) return;
  takeItem(name, drunk);
  const { stat, value, flat, duration } = potion;
  const msLeft = duration * drunk;
  // Must come before the push, so that the new effect is not among those cleared.
  _potionClearStat(stat);
  game.activeEffects.push({ name, stat, value, ...(flat === undefined ? {} : { flat }), msLeft });
  notify(tN("{0}: {1} active", shown(name), fmtTime(msLeft)), "success", potionKey(name));
  finish(stat === "production_speed");
}

/** Eats candies. The same one goes on from the end of the running one; another one takes its place once confirmed. */
export function useCandy(name: string, qty = 1, confirmed = false): void {
  const candy = CANDY_DEFS[name];
  const held = countOf(name);
  if (!candy || !held) return;
  // A candy's end is stored in server time, so without a confirmed clock neither the running candy
  // nor the new end could be worked out.
  if (!serverClock.confirmed) {
    notify(tN("Waiting for the server clock. Try again in a moment."), "error");
    return;
  }
  const { kind, value, duration } = candy;
  // Unlike a potion, a candy asked for with 0 still counts as one; 5 asked with 3 held eats 3.
  const eaten = Math.min(Math.max(1, qty), held);
  const now = serverNow();
  const running = game.activeEffects.find((effect) => effect.candy === kind && (effect.expiresAt ?? 0) > now);
  if (running && running.name !== name) {
    // Both sides are taken at the same `now`, since a candy's strength can depend on the time and
    // its event, not just on `value`.
    if (_candyWorth(running, now) > value * candyStrengthAt(now, candy.event)) {
      notify(tN("You have a stronger {0} active!", getItemDisplay(running.name)), "error");
      return;
    }
    if (!confirmed) {
      events.replaceAsked.emit(running, name, eaten);
      return;
    }
  }
  // With 10 minutes left, two more candies of 5 minutes each end 20 minutes from now. A different
  // candy starts from now, and the rest of the old one is lost.
  const expiresAt = (running?.name === name ? (running.expiresAt ?? now) : now) + duration * eaten;
  takeItem(name, eaten);
  // Keeps one effect for each kind and also drops expired ones of that kind, which the search
  // above passed over. This makes a new array, so a reference taken earlier goes stale.
  game.activeEffects = game.activeEffects.filter((effect) => effect.candy !== kind);
  game.activeEffects.push({ name, candy: kind, value, expiresAt });
  notify(tN("{0}: {1} active", shown(name), fmtTime(expiresAt - now)), "success", `candy_${kind}`);
  finish(kind === "process");
}

/** The prayer that each tome teaches. */
export const TOMES: Readonly<Partial<Record<string, string>>> = {
  "Tome of Abyssal Knowledge": "abyssal_pact",
  "Knight's Tome": "knights_vow",
  "Tome of the Ancients": "wraith_pact",
};

export function useTome(name: string): void {
  const id = TOMES[name];
  if (!id || !countOf(name)) return;
  // The list holds prayer ids, not item names. A tome whose prayer is known is refused before
  // `takeItem`, so it stays in the bag.
  if (game.unlockedTomes.includes(id)) {
    notify(tN("You already know this blessing."), "warning");
    return;
  }
  takeItem(name);
  game.unlockedTomes.push(id);
  const prayer = TOME_UNLOCKED_PRAYERS.find((row) => row.id === id);
  const learned = prayer ? tPray(prayer.name) : tMisc("New blessing");
  notify(tN("{0} unlocked! Find it in Divinity.", mark(learned)), "legendary");
  saveGame();
  render();
}
