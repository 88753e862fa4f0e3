import { itemIcon } from "../art/item-icon";
import { THIEVING } from "../content/thieving";
import { TREASURE_FINDS, TREASURE_MS } from "../content/treasures";
import type { Flying } from "../core/events";
import { lookUp } from "../core/lookup";
import { sharedRandom } from "../core/random";
import { run } from "../core/run";
import { playOnce } from "./film";
import { _fxBit, _fxEl, moved, within } from "./fx";
import type { Point } from "./pix";

/* What flies on a stage: stars, motes, puffs, and loot on its way into the bag. */

/** The middle of an element and its size, in pixels from the stage's corner. */
export interface Spot {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** What a hit plays on, and with. */
export interface Hit {
  stage: HTMLElement;
  fx: HTMLElement;
  /** False for a theft that failed. */
  ok: boolean;
  loot: Flying;
  gold: number;
}

export function _ssPt(stage: Element, el: Element): Spot {
  const from = stage.getBoundingClientRect();
  const box = el.getBoundingClientRect();
  return {
    x: box.left - from.left + box.width / 2,
    y: box.top - from.top + box.height / 2,
    w: box.width,
    h: box.height,
  };
}

/** The first part of a stage, or of something on it, that a selector finds. */
export const part = (place: Element, selector: string): HTMLElement | null =>
  place.querySelector<HTMLElement>(selector);

/** Poses at even steps from 0 to 1. */
export const poses = (steps: number, at: (u: number, i: number) => Keyframe): Keyframe[] =>
  Array.from({ length: steps + 1 }, (_, i) => at(i / steps, i));

const STAR = "clip-path:polygon(50% 0,62% 38%,100% 50%,62% 62%,50% 100%,38% 62%,0 50%,38% 38%)";

/** A burst of stars around a spot. */
export function _ssStars(fx: Element, p: Spot, n: number, colour: string): void {
  for (let i = 0; i < n; i++) {
    const angle = (i / n) * 2 * Math.PI + sharedRandom() * 0.6;
    const to = 0.75 * p.w + sharedRandom() * 10;
    const at = (r: number): string => moved(p.x + Math.cos(angle) * r, p.y + Math.sin(angle) * r);
    const flight = [
      { transform: `${at(0.35 * p.w)} scale(.4)`, opacity: 1 },
      { transform: `${at(to)} scale(1.1) rotate(45deg)`, opacity: 0 },
    ];
    playOnce(_fxEl(fx, 0, 0, 7, 7, colour, STAR), flight, { duration: 520 + sharedRandom() * 160, easing: "ease-out" });
  }
}

/** Specks of light that rise from around a spot. */
export function _ssMotes(
  fx: Element,
  p: Spot,
  n: number,
  colours: readonly string[],
  rise: number,
  spread = 0.9,
): void {
  for (let i = 0; i < n; i++) {
    const x = p.x + within(0.5) * p.w * spread;
    const y = p.y + (sharedRandom() - 0.3) * p.h * 0.4;
    const flight = [
      { transform: moved(x, y), opacity: 1 },
      { transform: moved(x, y - rise - sharedRandom() * 14), opacity: 0 },
    ];
    const mote = _fxEl(fx, 0, 0, 3, 3, colours[i % colours.length] ?? "#fff");
    playOnce(mote, flight, { duration: 650 + sharedRandom() * 300, easing: "ease-out" });
  }
}

/** A row of puffs that spreads as it rises from a height; soft ones have no edge. */
export function _ssPuffs(
  fx: Element,
  p: Spot,
  n: number,
  colour: string,
  y0: number,
  rise: number,
  soft = false,
): void {
  const size = soft ? 16 : 12;
  const look = soft ? `radial-gradient(circle,${colour} 30%,transparent 70%)` : colour;
  for (let i = 0; i < n; i++) {
    const side = i - (n - 1) / 2;
    const x = p.x + side * 10;
    const flight = [
      { transform: `${moved(x, y0)} scale(.5)`, opacity: 0.9 },
      { transform: `${moved(x + side * 5, y0 - rise)} scale(1.9)`, opacity: 0 },
    ];
    const puff = _fxEl(fx, 0, 0, size, size, look, soft ? "" : "border-radius:50%");
    playOnce(puff, flight, { duration: 640 + i * 70, easing: "ease-out" });
  }
}

// ---- loot

/** The picture of an item that flies. It must be there from the first frame on. */
export function iconPiece(fx: Element, item: string, size: number, extra = ""): HTMLElement {
  const piece = _fxBit(fx, 0, 0, itemIcon(item, size), `width:${size}px;height:${size}px;opacity:0;${extra}`);
  const picture = piece.querySelector("img");
  if (picture) Object.assign(picture, { loading: "eager", decoding: "sync" });
  return piece;
}

interface Flight {
  size: number;
  delay: number;
  /** How high it flies above the straight way. */
  arc: number;
  /** A find: it shines and takes its time. */
  big?: boolean;
}

/** An item flies from a point into hands. */
function _ssToChar(fx: Element, hands: Point, item: string, x: number, y: number, flight: Flight): void {
  const { size, delay, arc, big = false } = flight;
  const glow = big ? "filter:drop-shadow(0 0 3px rgb(253 230 138 / 90%))" : "";
  const piece = iconPiece(fx, item, size, glow);
  const way = poses(10, (u) => {
    const e = u < 0.5 ? 2 * u * u : 1 - (2 - 2 * u) ** 2 / 2;
    const at = moved(x + (hands.x - x) * e, y + (hands.y - y) * e - arc * Math.sin(Math.PI * u));
    return {
      transform: `${at} scale(${(1 - 0.45 * u).toFixed(2)})`,
      opacity: Math.min(1, u / 0.1, (1 - u) / 0.15),
    };
  });
  playOnce(piece, way, { duration: big ? 480 : 440, delay });
}

const unitsOf = (amount: Flying[string] | undefined): number => (typeof amount === "number" ? amount : 1);
const UNITS_AN_ICON = 10;
const MOST_ICONS = 10;

/** What was gathered flies to the character, and a treasure after it. A fish comes on its line instead. */
export function _ssLootFly(stage: Element, x: number, y: number, loot: Flying, skill: string, at = 0): void {
  const treasure = lookUp(TREASURE_FINDS, skill)?.item;
  const material = Object.keys(loot).find((name) => name !== treasure);
  const [fx, character] = [part(stage, ".ss-fx"), part(stage, ".ss-char")];
  if (!fx || !character) return;
  const to = _ssPt(stage, character);
  const hands = { x: to.x + 0.05 * to.w, y: to.y + 0.12 * to.h };
  if (material && skill !== "fishing") {
    const icons = Math.min(MOST_ICONS, Math.ceil(unitsOf(loot[material]) / UNITS_AN_ICON));
    for (let i = 0; i < icons; i++) {
      const [dx, dy, arc] = i === 0 ? [0, 0, 20] : [within(4), within(3), 12 + sharedRandom() * 16];
      _ssToChar(fx, hands, material, x + dx, y + dy, { size: 18, delay: at + 35 * i, arc });
    }
  }
  if (treasure && loot[treasure])
    _ssToChar(fx, hands, treasure, x, y - 6, { size: 24, delay: at + TREASURE_MS, arc: 30, big: true });
}

interface Stolen {
  name: string;
  /** The best one, or 0 for what has none. */
  tier: number;
}

/** The two things of a theft that are found least often; of equals, the better one first. */
export function _ssStolen(loot: Flying): Stolen[] {
  const name = run.currentAction?.name;
  const drops = THIEVING.stalls.find((stall) => stall.name === name)?.drops ?? [];
  const tierOf = (amount: Flying[string]): number =>
    typeof amount === "number" ? 0 : Math.max(0, ...Object.keys(amount).map(Number));
  return Object.entries(loot)
    .map(([item, amount]) => ({
      name: item,
      tier: tierOf(amount),
      chance: drops.find((drop) => drop.item === item)?.c ?? 1,
    }))
    .sort((a, b) => a.chance - b.chance || b.tier - a.tier)
    .slice(0, 2);
}
