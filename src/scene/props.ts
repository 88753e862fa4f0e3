import art from "./art/props.json";
import { _ssPix, type Sprite } from "./pix";

/** What the character holds is drawn at the character's scale. */
const HELD_SCALE = 2;

/** Things that stand on the stages. */
const SS_SPRITES: Readonly<Record<keyof typeof art, Sprite>> = art;

/** A flame that has sunk, in the frame of the whole one. */
const sunken = ({ pal, rows }: Sprite, by: number): Sprite => ({
  pal,
  rows: rows.map((row, y) => (y < by ? ".".repeat(row.length) : row)),
});
const SS_SHORT_FLAME = sunken(SS_SPRITES.FLAME, 3);
const SS_SHORT_FLAME_S = sunken(SS_SPRITES.FLAME_S, 2);

export const SS_SMITH_ANVIL = SS_SPRITES.ANVIL;

export const SS_COOK_PAN = {
  ...SS_SPRITES.PAN,
  /** Where the hand holds the handle, from the top left corner. */
  grip: [2.5, 3],
  /** The column of the pan's middle. */
  mid: 17,
  /** How high above its lower edge food lies. */
  seat: 3,
} as const;

/** Upright, mirrored and low: shown in turn, they flicker. */
const flicker = (flame: Sprite, low: Sprite): readonly string[] => [
  _ssPix(flame),
  _ssPix(flame, undefined, true),
  _ssPix(low),
];

export const SS_ART = {
  logs: _ssPix(SS_SPRITES.LOGS),
  altar: _ssPix(SS_SPRITES.ALTAR),
  alert: _ssPix(SS_SPRITES.ALERT),
  chest: _ssPix(SS_SPRITES.CHEST),
  chestOpen: _ssPix(SS_SPRITES.CHEST_OPEN),
  anvilS: _ssPix(SS_SMITH_ANVIL),
  cookPan: _ssPix(SS_COOK_PAN, HELD_SCALE),
  flame3: flicker(SS_SPRITES.FLAME, SS_SHORT_FLAME),
  flame2: flicker(SS_SPRITES.FLAME_S, SS_SHORT_FLAME_S),
} as const;

/** Four frames of 15 pixels: a sparkle that opens and closes, and nothing. */
export const SS_TWINKLE = _ssPix(SS_SPRITES.TWINKLE);

/** The ring that turns behind a glyph: two triangles in two circles. */
export const SS_RING_SVG =
  '<svg width="96" height="96" viewBox="0 0 100 100" fill="none" stroke="#a78bfa"><circle cx="50" cy="50" r="47" stroke-width="2"/>' +
  '<circle cx="50" cy="50" r="40" stroke-width="1.2" stroke-dasharray="9 3 2 3"/>' +
  '<path d="M50 10 84.6 70H15.4ZM50 90 15.4 30H84.6Z" stroke-width="1.5" opacity=".7"/></svg>';
