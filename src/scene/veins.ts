import art from "./art/veins.json";
import { _ssPix, type Sprite } from "./pix";

/** A vein of ore. */
export interface Vein extends Sprite {
  /** The pixel that the pick strikes. */
  hit: readonly [x: number, y: number];
  /** Where it twinkles then. */
  gl: readonly [x: number, y: number];
  chip: readonly [string, string];
  /** The letters that flash then: the ore's brightest. */
  shine: string;
  dust: string;
  /** It lies under water. */
  sea?: 1;
  /** Its drawing, once it has been asked for. */
  svg?: string;
}

/** The veins by their places. */
export const SS_VEINS = art as unknown as Record<string, Vein>;

/** The drawing of a vein; `ss-glint` lies over its brightest ore and can't be seen until a blow lights it. */
export function _ssVeinSvg(vein: Vein): string {
  vein.svg ??= `${_ssPix(vein)}<i class="ss-glint">${_ssPix(glint(vein))}</i>`;
  return vein.svg;
}

const glint = ({ rows, shine }: Vein): Sprite => ({
  pal: { "*": "#fff" },
  rows: rows.map((row) => [...row].map((letter) => (shine.includes(letter) ? "*" : ".")).join("")),
});
