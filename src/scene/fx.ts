import "./fx.css";
import { remembered } from "../core/lookup";
import { html, type Markup } from "../core/markup";
import { sharedRandom } from "../core/random";
import { _ssHex } from "./colours";
import { play, playOnce, SUDDENLY, type Target } from "./film";

/*
 * What effects are made of. A piece is a small element on a layer, any element that positions its children, and leaves
 * by itself. Places are pixels from the layer's top left corner and mean the middle of a piece; directions are radians
 * from "to the right", clockwise; speeds are pixels a millisecond.
 */

export const DEGREE = Math.PI / 180;

/** From -a to a. */
export const within = (a: number): number => (sharedRandom() - 0.5) * 2 * a;

const tenths = (value: number): number => Number(value.toFixed(1));

/** The shift from where a piece was made, as a pose of an animation begins. */
export const moved = (x: number, y: number): string => `translate(${tenths(x)}px,${tenths(y)}px)`;

// ---- colours

/** "#ff8000" as "255,128,0", to which a style adds how opaque it is. */
export const _fxRgb = (color: string): string => _ssHex(color).join(",");

const hueOf = ([r, g, b]: readonly [number, number, number], max: number, spread: number): number => {
  if (max === r) return ((g - b) / spread) * 60;
  return max === g ? (2 + (b - r) / spread) * 60 : (4 + (r - g) / spread) * 60;
};

/** Chips that fly off a blow have its colour, but red and pink ones would look like blood: they are nearly white. */
export function _fxChipColor(color: string): string {
  const rgb = _ssHex(color);
  const max = Math.max(...rgb);
  const spread = max - Math.min(...rgb);
  if (max < 120 || spread / max < 0.5) return color;
  const hue = (hueOf(rgb, max, spread) + 360) % 360;
  return hue < 22 || hue > 325 ? "#f8fafc" : color;
}

// ---- pieces

function add(arena: Element, x: number, y: number, style: string): HTMLElement {
  const piece = document.createElement("i");
  piece.className = "fx";
  piece.style.cssText = `left:${x}px;top:${y}px;${style}`;
  arena.append(piece);
  return piece;
}

/** A box filled with a colour or a gradient. `extra` is more style: corners, a glow, a border. */
export const _fxEl = (
  arena: Element,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  extra = "",
): HTMLElement => add(arena, x, y, `width:${w}px;height:${h}px;background:${color};${extra}`);

/** To make the browser read a drawing is dear, so each is read once. */
const drawing = remembered((text: string) => {
  const template = document.createElement("template");
  template.innerHTML = text;
  return template.content;
});

/**
 * A drawing that fills the size given in `extra`. It is kept for the next time: what differs from piece to piece
 * belongs into `extra`, such as a `color` that the drawing uses as `currentColor`.
 */
export function _fxBit(arena: Element, x: number, y: number, picture: Markup, extra = ""): HTMLElement {
  const piece = add(arena, x, y, extra);
  piece.append(drawing(picture.text).cloneNode(true));
  return piece;
}

// ---- what is struck

/** Knocks the target of a blow aside. */
export function _fxKnock(el: Target, px = 4): void {
  const poses = [{ transform: "none" }, { transform: moved(px, 0), offset: 0.3 }, { transform: "none" }];
  play(el, poses, { duration: 170, easing: "ease-out" });
}

// ---- what flies along a path

export interface Path {
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  /** How far above the straight line it is halfway. */
  lift: number;
}

interface Point {
  x: number;
  y: number;
  /** Where it is heading, in radians. */
  heading: number;
}

export function along({ from: [x0, y0], to: [x1, y1], lift }: Path, t: number): Point {
  return {
    x: x0 + (x1 - x0) * t,
    y: y0 + (y1 - y0) * t - 4 * lift * t * (1 - t),
    heading: Math.atan2(y1 - y0 - 4 * lift * (1 - 2 * t), x1 - x0),
  };
}

/** The poses of something that flies along a path with its head first, for a piece made at (0, 0). It may wobble, by degrees. */
export const flight = (path: Path, steps: number, scale: (t: number) => number, wobble = 0): Keyframe[] =>
  Array.from({ length: steps + 1 }, (_, i) => {
    const t = i / steps;
    const { x, y, heading } = along(path, t);
    const degrees = heading / DEGREE + wobble * Math.sin(18 * t);
    return { transform: `${moved(x, y)} rotate(${degrees.toFixed(1)}deg) scale(${scale(t).toFixed(2)})` };
  });

// ---- chips and sparks

const BALLISTIC_STEPS = 10;

/** The flight of something thrown, for a piece made at (0, 0). `g` is in pixels a square millisecond, `rot` in degrees. */
export function _fxBallistic(
  x0: number,
  y0: number,
  vx: number,
  vy: number,
  g: number,
  dur: number,
  rot = 0,
): Keyframe[] {
  return Array.from({ length: BALLISTIC_STEPS + 1 }, (_, i) => {
    const t = i / BALLISTIC_STEPS;
    const ms = t * dur;
    return {
      offset: t,
      transform: `${moved(x0 + vx * ms, y0 + vy * ms + 0.5 * g * ms * ms)} rotate(${tenths(rot * t)}deg)`,
      opacity: t < 0.6 ? 1 : Math.max(0, 1 - (t - 0.6) / 0.4),
    };
  });
}

const CHIP_GRAVITY = 0.00045;
const CHIP_KICK = 0.04;

/** Throws n square chips in a direction, some to its left and some to its right. */
export function _fxChips(
  arena: Element,
  x: number,
  y: number,
  color: string,
  n: number,
  dir: number,
  spread: number,
  speed = 0.09,
): void {
  for (let i = 0; i < n; i++) {
    const angle = dir + within(spread / 2);
    const v = speed * (0.6 + sharedRandom() * 0.8);
    const side = 2 + Math.round(sharedRandom() * 1.5);
    const duration = 260 + sharedRandom() * 120;
    const spin = sharedRandom() < 0.5 ? 90 : -90;
    const flight = _fxBallistic(
      x,
      y,
      Math.cos(angle) * v,
      Math.sin(angle) * v - CHIP_KICK,
      CHIP_GRAVITY,
      duration,
      spin,
    );
    playOnce(_fxEl(arena, 0, 0, side, side, color), flight, { duration });
  }
}

const SPARK_CROSS = html`
  <svg viewBox="-10 -10 20 20" fill="none" shape-rendering="crispEdges">
    <path d="M-10 0H10M0-10V10" stroke="#fff" vector-effect="non-scaling-stroke"/>
    <path d="M-6-6 6 6M6-6-6 6" stroke="currentColor" vector-effect="non-scaling-stroke"/>
  </svg>`;

/** The spark of something hard on something hard. `size` is the length of its arms. */
export function _fxSparkCross(arena: Element, x: number, y: number, color: string, size = 7): void {
  const look = `width:${2 * size}px;height:${2 * size}px;color:${color};stroke-width:1.5px`;
  const poses = [
    { transform: "scale(.5)", opacity: 1, easing: SUDDENLY },
    { transform: "scale(.92)", opacity: 1, easing: SUDDENLY },
    { transform: "scale(1.07)", opacity: 0.56, easing: SUDDENLY },
    { transform: "scale(1.15)", opacity: 0 },
  ];
  playOnce(_fxBit(arena, x, y, SPARK_CROSS, look), poses, { duration: 110 });
}

/** More style for what is round and only brightens what it is over. */
export const LIGHT = "border-radius:50%;mix-blend-mode:screen";
