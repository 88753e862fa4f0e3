import "./damage-numbers.css";
import type { DamageKind } from "../core/events";
import { html, type Markup } from "../core/markup";
import { after } from "../core/timers";

/** As long as the style's animation. */
const SHOWN_MS = 1000;
/** Pixels from the top of the strip. */
const FIRST_TOP = 55;
const LEAST_TOP = 5;
const STACK_STEP = 17;
const BELOW_TAKEN = 16;

const SIGNS: Readonly<Partial<Record<DamageKind, string>>> = { taken: "-", heal: "+", lifesteal: "+" };

/** Where the last damage taken would stand if the strip had no top; what was absorbed of it hangs below. */
let _lastTakenPos = FIRST_TOP;

const block = (size: number): Markup =>
  html`<img src="Assets/Icons/block.png" alt="" width="${size}" height="${size}">`;

function content(amount: number, kind: DamageKind): Markup {
  const rounded = Math.round(amount);
  if (kind !== "shield") return html`${SIGNS[kind]}${rounded}`;
  return amount > 0 ? html`${block(12)} ${rounded}` : block(22);
}

/** Lets a number float up over the screen. Those of one kind that are still there stack. */
export function showDamage(amount: number, kind: DamageKind): void {
  const strip = document.getElementById("damage-container");
  if (!strip) return;
  const stacked = (of: DamageKind): number => FIRST_TOP - STACK_STEP * strip.getElementsByClassName(of).length;
  const top = kind !== "shield" ? stacked(kind) : amount > 0 ? _lastTakenPos + BELOW_TAKEN : stacked("taken");
  if (kind === "taken") _lastTakenPos = top;
  const number = document.createElement("div");
  number.className = `damage-num ${kind}`;
  number.style.top = `${Math.max(LEAST_TOP, top)}px`;
  number.innerHTML = content(amount, kind).text;
  strip.append(number);
  after(SHOWN_MS, () => number.remove());
}
