import { html } from "../core/markup";
import { sharedRandom } from "../core/random";
import type { CombatStyle } from "../core/types";
import { play, playLater, playOnce, type Target } from "./film";
import {
  _fxBit,
  _fxChipColor,
  _fxChips,
  _fxKnock,
  _fxRgb,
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

const BLADE = html`
  <svg viewBox="0 0 72 72">
    <path d="M7 62C11 16 47-4 69 28 48 16 25 30 7 62z" fill="currentColor" opacity=".35"/>
    <path d="M8 61C14 19 47 0 68 28 47 13 23 28 8 61z" fill="currentColor"/>
    <path d="M8 61C16 21 47 3 68 28 46 8 21 24 8 61z" fill="#fff"/>
  </svg>`;

const TRAIL = html`
  <svg viewBox="0 0 72 72">
    <path d="M4 67C12 29 42 12 62 35 43 22 20 35 4 67z" fill="currentColor"/>
  </svg>`;

/** When a cut is drawn, how long it stays whole and when it is gone, as parts of its time. */
type Cut = readonly [drawn: number, held: number];

/** Draws a cut from its start to its end and takes it away the same way: a window that moves over a picture that stays. */
function cut(
  arena: Element,
  place: readonly [x: number, y: number],
  turn: string,
  picture: typeof BLADE,
  look: string,
) {
  return ([drawn, held]: Cut, timing: { duration: number; delay?: number }): void => {
    const pane = _fxBit(arena, ...place, picture, `width:72px;height:72px;overflow:hidden;${look}`);
    const slide = (from: number, before = ""): Keyframe[] =>
      [from, 0, 0, -from].map((x, i) => ({
        transform: `${before}translateX(${x}%)`,
        offset: [0, drawn, held, 1][i] ?? 1,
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
  cut(arena, [cx, cy], turn, TRAIL, `color:rgb(${_fxRgb(color)},.35)`)([0.5, 0.5], { duration: 150 });
  cut(arena, [cx, cy], turn, BLADE, `color:${color}`)([0.45, 0.62], { duration: 240, delay: 40 });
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
  <svg viewBox="0 0 40 10">
    <path d="M3 4h30v2.4H3z" fill="#57534e"/><path d="M3 4h30v1.2H3z" fill="#e7e5e4"/>
    <path d="M31 .5 40 5 31 9.5 33 5zM0 4h4v2H0zM2 .5h6L11 5 8 9.5H2L5 5z" fill="currentColor"/>
  </svg>`;

/** Its head is in the target. */
const STUB = html`
  <svg viewBox="0 0 24 10">
    <path d="M3 4h21v2.4H3z" fill="#57534e"/><path d="M3 4h21v1.2H3z" fill="#e7e5e4"/>
    <path d="M0 4h4v2H0zM2 .5h6L11 5 8 9.5H2L5 5z" fill="currentColor"/>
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
    flight(path, 14, (t) => 0.75 + 0.25 * t, { wobble: 1.5, shift: "translateX(-16px)" }),
    { duration: IMPACT_MS.ranged },
  );
  playLater(IMPACT_MS.ranged, () => {
    const { x, y, heading } = along(path, 1);
    const chips = _fxChipColor(color);
    _fxSparkCross(arena, x, y, chips, 5);
    _fxKnock(knockEl);
    _fxChips(arena, x, y, chips, 3, heading + Math.PI, 1.2, 0.07);
    const [stubX, stubY] = [x - 12 * Math.cos(heading), y - 12 * Math.sin(heading)];
    const stub = _fxBit(arena, stubX, stubY, STUB, `width:24px;height:10px;color:${color}`);
    const quiver = QUIVER.map(([offset, aside, degrees, opacity]) => ({
      offset,
      transform: `translateX(${aside}px) rotate(${(heading / DEGREE + degrees).toFixed(1)}deg)`,
      opacity,
    }));
    playOnce(stub, quiver, { duration: 300 });
  });
}
