import { HANDS, HELD, SF_K, SF_SH } from "./doll";
import { type Point, SCENE_SCALE } from "./pix";

/* Where the character stands and how its blow is turned, in pixels of the scene: three page pixels each. */

const fromShoulder = ({ x, y }: Point): Point => ({ x: (x - SF_SH.x) / SCENE_SCALE, y: (y - SF_SH.y) / SCENE_SCALE });
const strikeOf = (skill: string): Point => fromShoulder(HELD[skill]?.swing?.hit ?? HANDS.swing);

const geometry = {
  /** The shoulder, from the character's corner. */
  sh: { x: SF_SH.x / SCENE_SCALE - 0.5, y: SF_SH.y / SCENE_SCALE - 0.5 },
  /** The character's height. */
  h: (27 * SF_K) / SCENE_SCALE,
  /** From the shoulder: where each tool strikes, where the line hangs from the rod, and the hand at the pan. */
  hit: { woodcutting: strikeOf("woodcutting"), mining: strikeOf("mining"), smithing: strikeOf("smithing") },
  tip: fromShoulder(HELD.fishing?.rest.tip ?? HANDS.rod),
  grip: fromShoulder(HANDS.pan),
};
export const _sfGeo = (): typeof geometry => geometry;

/**
 * Lets the blow of a skill meet a point, given from an anchor and from the floor: how far from the anchor the character
 * begins, on the grid that `gridX` is a line of, and by how many degrees its blow is turned.
 */
export function _ssCharAim(
  skill: keyof typeof geometry.hit,
  hitX: number,
  hitY: number,
  gridX: number,
): { x: number; deg: number } {
  const { sh, h, hit } = geometry;
  const drawn = hit[skill];
  const reach = Math.hypot(drawn.x, drawn.y);
  const shoulderHeight = h - sh.y - 0.5;
  const down = Math.asin(Math.max(-1, Math.min(1, (shoulderHeight - hitY) / reach)));
  const x = gridX + Math.round(hitX - reach * Math.cos(down) - sh.x - 0.5 - gridX);
  const deg = ((down - Math.atan2(drawn.y, drawn.x)) * 180) / Math.PI;
  return { x, deg: Number(deg.toFixed(2)) };
}
