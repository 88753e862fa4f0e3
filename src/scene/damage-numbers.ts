import "./damage-numbers.css";
import { monotonicNow } from "../core/clock";
import type { DamageKind } from "../core/events";
import { game } from "../core/game";
import { hide, playOnce } from "./film";

const SHOWN_MS = 1000;
const RISE = [
  { transform: "none", opacity: 1 },
  { transform: "translateY(-40px)", opacity: 0 },
];
/** In the bar of the hit points a number fades where it stands, before the next tick of a fight. */
const IN_BAR_MS = 600;
/** Of the most hit points. What heals less does so at every tick, and the bar itself shows it. */
const LEAST_IN_BAR = 0.03;
const FADE = [{ opacity: 1 }, { opacity: 1, offset: 0.7 }, { opacity: 0 }];
/** Pixels from the top of the strip. */
const FIRST_TOP = 55;
const LEAST_TOP = 5;
const STACK_STEP = 17;
const BELOW_TAKEN = 16;

const SIGNS: Readonly<Partial<Record<DamageKind, string>>> = { taken: "-", heal: "+", lifesteal: "+" };

/** Where the last damage taken would stand if the strip had no top; what was absorbed of it hangs below. */
let _lastTakenPos = FIRST_TOP;

/** What stands beside the block picture, which the style draws: to load a picture at every blow takes longer than the blow. */
export const textOf = (amount: number, kind: DamageKind): string =>
  kind === "shield" && amount <= 0 ? "" : `${SIGNS[kind] ?? ""}${Math.round(amount)}`;

/** Pixels from the top of the strip, by how many numbers of each kind are still on it: those of one kind stack. */
export function placeOf(amount: number, kind: DamageKind, shown: (kind: DamageKind) => number): number {
  const stacked = (of: DamageKind): number => FIRST_TOP - STACK_STEP * shown(of);
  const top = kind !== "shield" ? stacked(kind) : amount > 0 ? _lastTakenPos + BELOW_TAKEN : stacked("taken");
  if (kind === "taken") _lastTakenPos = top;
  return Math.max(LEAST_TOP, top);
}

/** The numbers that can still be seen, the oldest first. */
let seen: { kind: DamageKind; until: number }[] = [];

function write(strip: Element, amount: number, kind: DamageKind, top: number): HTMLElement {
  const number = document.createElement("div");
  number.className = `damage-num ${kind}`;
  number.style.top = `${top}px`;
  number.textContent = textOf(amount, kind);
  strip.append(number);
  return number;
}

/** Lets a number float up over the card of the fight. Who looks elsewhere sees what heals, for a moment in place of the most hit points. */
export function showDamage(amount: number, kind: DamageKind): void {
  const strip = document.querySelector("#main .damage-strip");
  if (!strip) {
    const place =
      kind === "heal" && amount >= game.maxHp * LEAST_IN_BAR && document.querySelector(".hp-most > .damage-strip");
    if (!place) return;
    place.replaceChildren();
    hide(place.previousElementSibling, IN_BAR_MS);
    playOnce(write(place, amount, kind, 0), FADE, { duration: IN_BAR_MS });
    return;
  }
  const now = monotonicNow();
  seen = seen.filter(({ until }) => until > now);
  const top = placeOf(amount, kind, (of) => seen.filter((other) => other.kind === of).length);
  seen.push({ kind, until: now + SHOWN_MS });
  playOnce(write(strip, amount, kind, top), RISE, { duration: SHOWN_MS, easing: "ease-out" });
}
