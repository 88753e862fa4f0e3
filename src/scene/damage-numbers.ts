import "./damage-numbers.css";
import { monotonicNow } from "../core/clock";
import type { DamageKind } from "../core/events";
import { playOnce } from "./film";

const SHOWN_MS = 1000;
const RISE = [
  { transform: "none", opacity: 1 },
  { transform: "translateY(-40px)", opacity: 0 },
];
/** Pixels from the top of the strip. */
const FIRST_TOP = 55;
const LEAST_TOP = 5;
const STACK_STEP = 17;
const BELOW_TAKEN = 16;

const SIGNS: Readonly<Partial<Record<DamageKind, string>>> = { taken: "-", heal: "+", lifesteal: "+" };

/** When the numbers came that can still be seen. */
const recentDamage: Record<DamageKind, number[]> = { dealt: [], taken: [], heal: [], lifesteal: [], shield: [] };
/** Where the last damage taken would stand if the strip had no top; what was absorbed of it hangs below. */
let _lastTakenPos = FIRST_TOP;

/** What stands beside the block picture, which the style draws: to load a picture at every blow takes longer than the blow. */
export const textOf = (amount: number, kind: DamageKind): string =>
  kind === "shield" && amount <= 0 ? "" : `${SIGNS[kind] ?? ""}${Math.round(amount)}`;

/** Finds a place for a number, in pixels from the top of the strip: those of one kind stack. */
export function placeFor(amount: number, kind: DamageKind): number {
  const now = monotonicNow();
  const stacked = (of: DamageKind): number => {
    recentDamage[of] = recentDamage[of].filter((came) => now - came < SHOWN_MS);
    return FIRST_TOP - STACK_STEP * recentDamage[of].length;
  };
  const top = kind !== "shield" ? stacked(kind) : amount > 0 ? _lastTakenPos + BELOW_TAKEN : stacked("taken");
  if (kind === "taken") _lastTakenPos = top;
  recentDamage[kind].push(now);
  return Math.max(LEAST_TOP, top);
}

/** Lets a number float up below the header, whatever the player looks at. */
export function showDamage(amount: number, kind: DamageKind): void {
  const strip = document.getElementById("damage-container");
  if (!strip) return;
  const number = document.createElement("div");
  number.className = `damage-num ${kind}`;
  number.style.top = `${placeFor(amount, kind)}px`;
  number.textContent = textOf(amount, kind);
  strip.append(number);
  playOnce(number, RISE, { duration: SHOWN_MS, easing: "ease-out" });
}
