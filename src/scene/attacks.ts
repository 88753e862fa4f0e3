import { html } from "../core/markup";
import { sharedRandom } from "../core/random";
import type { CombatStyle } from "../core/types";
import { play, playLater, playOnce, type Target } from "./film";
import {
  _fxBit,
  _fxChipColor,
  _fxChips,
  _fxKnock,
  _fxSparkCross,
  along,
  DEGREE,
  flight,
  type Path,
  within,
} from "./fx";

/* A blade and an arrow, on any layer. They strike at (cx, cy) and knock the target aside, if they are given one. */

/** From the start of an attack until it strikes, in milliseconds. The sounds keep to it as well. */
export const IMPACT_MS: Readonly<Record<CombatStyle, number>> = { melee: 120, ranged: 200, magic: 270 };

// ---- the blade

/** The light edge and the shadow under it. */
const BLADE = html`
  <svg viewBox="6 0 60 72" fill="none">
    <path d="M11 59C21 25 45 11 65 27" stroke="currentColor" stroke-opacity=".9" stroke-width="3"/>
    <path d="M10 58C20 24 44 10 64 26" stroke="#fff" stroke-width="1.5"/>
  </svg>`;

const TRAIL = html`
  <svg viewBox="6 0 60 72" fill="none">
    <path d="M6 64C16 30 40 16 60 32" stroke="currentColor" stroke-opacity=".35" stroke-width="2"/>
  </svg>`;

/** A window that moves so uncovers every part of the curve, steep or flat, in the same time. */
const ALONG_CURVE = "cubic-bezier(.5,.2,.6,.5)";

/** When a cut is drawn, how long it stays whole and when it is gone, as parts of its time. */
type Cut = readonly [drawn: number, held: number];

/** Draws a cut from its start to its end and takes it away the same way: a window that moves over a picture that stays. */
function cut(
  arena: Element,
  place: readonly [x: number, y: number],
  turn: string,
  picture: typeof BLADE,
  color: string,
) {
  return ([drawn, held]: Cut, timing: { duration: number; delay?: number }): void => {
    const pane = _fxBit(arena, ...place, picture, `width:60px;height:72px;overflow:hidden;color:${color}`);
    const slide = (from: number, before = ""): Keyframe[] =>
      [from, 0, 0, -from].map((x, i) => ({
        transform: `${before}translateX(${x}%)`,
        offset: [0, drawn, held, 1][i] ?? 1,
        easing: ALONG_CURVE,
      }));
    play(pane.firstElementChild, slide(100), timing);
    playOnce(pane, slide(-100, turn), timing);
  };
}

/** A blade that cuts over the target. */
export function _spawnSlash(arena: Element, cx: number, cy: number, color = "#fbbf24", knockEl?: Target): void {
  const degrees = within(35) + (sharedRandom() < 0.5 ? 180 : 0);
  const mirrored = sharedRandom() < 0.5;
  const turn = `rotate(${degrees.toFixed()}deg) scaleX(${mirrored ? -1 : 1}) `;
  cut(arena, [cx, cy], turn, TRAIL, color)([0.5, 0.5], { duration: 150 });
  cut(arena, [cx, cy], turn, BLADE, color)([0.45, 0.62], { duration: 240, delay: 40 });
  playLater(IMPACT_MS.melee, () => {
    const direction = (degrees + (mirrored ? 135 : 45)) * DEGREE;
    const chips = _fxChipColor(color);
    _fxKnock(knockEl);
    _fxChips(arena, cx, cy, chips, 4, direction, 0.7, 0.08);
    _fxChips(arena, cx, cy, chips, 2, direction + Math.PI, 0.7, 0.06);
  });
}

// ---- the arrow

const ARROW = html`
  <svg viewBox="0 0 40 10" shape-rendering="crispEdges">
    <path d="M4 4.25h30v1.5H4z" fill="#d6d3d1"/>
    <path d="M33 1.5 40 5l-7 3.5L35 5zM0 4h4v2H0zM2 1.5h4L8 5 6 8.5H2L4 5z" fill="currentColor"/>
  </svg>`;

/** Its head is in the target. */
const STUB = html`
  <svg viewBox="0 0 16 10" shape-rendering="crispEdges">
    <path d="M3 4.25h13v1.5H3z" fill="#d6d3d1"/>
    <path d="M0 4h4v2H0zM2 1.5h4L8 5 6 8.5H2L4 5z" fill="currentColor"/>
  </svg>`;

/** How an arrow that has struck still trembles: pixels aside, degrees, and how much of it is left, over its time. */
const QUIVER: readonly (readonly [offset: number, x: number, degrees: number, opacity: number])[] = [
  [0, 0, 0, 1],
  [0.15, -1, 6, 1],
  [0.3, 1, -5, 1],
  [0.45, 0, 3, 1],
  [0.6, 0, -1, 1],
  [0.8, 0, 0, 0.9],
  [1, 0, 0, 0],
];

/** An arrow that flies in from the lower left and sticks in the target for a moment. */
export function _spawnArrow(arena: Element, cx: number, cy: number, color = "#4ade80", knockEl?: Target): void {
  const path: Path = { from: [cx - 205, cy + 72], to: [cx + 4, cy - 2], lift: 34 };
  const arrow = _fxBit(arena, 0, 0, ARROW, `width:40px;height:10px;color:${color}`);
  playOnce(
    arrow,
    flight(path, 14, (t) => 0.75 + 0.25 * t, 1.5),
    { duration: IMPACT_MS.ranged },
  );
  playLater(IMPACT_MS.ranged, () => {
    const { x, y, heading } = along(path, 1);
    const chips = _fxChipColor(color);
    _fxSparkCross(arena, x, y, chips, 5);
    _fxKnock(knockEl);
    _fxChips(arena, x, y, chips, 3, heading + Math.PI, 1.2, 0.07);
    const [stubX, stubY] = [x - 8 * Math.cos(heading), y - 8 * Math.sin(heading)];
    const stub = _fxBit(arena, stubX, stubY, STUB, `width:16px;height:10px;color:${color}`);
    const quiver = QUIVER.map(([offset, aside, degrees, opacity]) => ({
      offset,
      transform: `translateX(${aside}px) rotate(${(heading / DEGREE + degrees).toFixed(1)}deg)`,
      opacity,
    }));
    playOnce(stub, quiver, { duration: 300 });
  });
}
