import type { Pic } from "../painter";
import { and, diagonal, type Points, parsePoints } from "../shapes";
import { arm, uv } from "./weapons";

/** A string from tip to tip; `u` is where it hangs, `v` how far out the tips are. */
export const bowstring = (p: Pic, u: number, v: number, material = "white", tone = 4): Pic => {
  const [[x0 = 0, y0 = 0] = [], [x1 = 0, y1 = 0] = []] = uv([
    [u, -v],
    [u, v],
  ]);
  return p.ln(Math.floor(x0), Math.floor(y0), Math.floor(x1), Math.floor(y1), material, tone);
};

/** A bow, half of whose limb is given from the grip to the tip, with a wrapped grip. */
export function bow(p: Pic, limb: Points, wood: string, wrap: string, hold = 5): Pic {
  const half = parsePoints(limb).map((point) => [...point]);
  const other = half.slice(1).map(([u = 0, v = 0, w = 0]) => [u, -v, w]);
  const whole = arm([...other.reverse(), ...half]);
  p.add(whole, wood, { lift: 0.05 });
  const [[u = 0, , w = 0] = []] = half;
  return p.add(
    and(
      arm(
        [
          [u, -9, w + 1],
          [u, 9, w + 1],
        ],
        false,
      ),
      diagonal((_, v) => Math.abs(v) < hold),
    ),
    wrap,
    { line: 1, fn: (x, y) => (((x + y) & 3) < 2 ? 4 : 2) },
  );
}
