import { Pic } from "../painter";
import { cut, ell, or, type Points, parsePoints, poly, type Shape, tube } from "../shapes";
import { arms, aura, ball, ferrule, grip, odd, shaft, uv } from "./weapons";

const across = (points: Points): number[][] => parsePoints(points).map(([u = 0, v = 0]) => [u, -v]);

interface Haft {
  metal: string;
  haft?: string;
  trim?: string;
  wrap?: string;
  glow?: string;
}

/** The ground edge of an axe or a pick: lit along the upper rim, darker towards the haft. */
function forged(p: Pic, shape: Shape, metal: string, edge: Shape | null): Pic {
  p.add(shape, metal, { bevel: 3, line: 1 });
  if (edge) p.tint((x, y) => shape(x, y) && edge(x, y), 1, { mat: metal });
  return p;
}

/** An axe; `bit` is the outline of its blade on the lit side, `back` what stands on the other side ("double": the same). */
export function axe({ metal, haft = "wood", trim, wrap, glow }: Haft, bit: Points, back?: Points | "double"): Pic {
  const p = new Pic();
  const lit = odd(bit);
  const other = back === "double" ? odd(across(bit)) : back ? odd(back) : null;
  const head = other ? or(lit, other) : lit;
  if (glow) aura(p, head, glow, 2);
  shaft(p, -28, 19, haft, 2.6);
  if (wrap) grip(p, -25, -13, wrap, 3.2);
  const reach = Math.max(...parsePoints(bit).map(([, v = 0]) => Math.abs(v)));
  const [[cx = 0, cy = 0] = []] = uv([[9, 0]]);
  const rim = (x: number, y: number) => Math.hypot(x - cx, y - cy) > (reach * 0.72) / Math.SQRT2;
  forged(p, head, metal, rim);
  if (trim) {
    ferrule(p, 5, 8, trim, 4);
    ferrule(p, 13, 16, trim, 4);
    p.add(ball(-26, 0, 2.2), trim, { line: 1 });
  }
  return p;
}

/** A pickaxe; `arm` runs from the haft to the point, "u,v,width". */
export function pick({ metal, haft = "wood", trim, wrap, glow }: Haft, arm: Points, extra?: Shape): Pic {
  const p = new Pic();
  const head = extra ? or(arms(arm), extra) : arms(arm);
  if (glow) aura(p, head, glow, 2);
  shaft(p, -28, 19, haft, 2.6);
  if (wrap) grip(p, -25, -13, wrap, 3.2);
  p.add(head, metal, { line: 1, lift: 0.05 });
  ferrule(p, 9, 17, trim ?? metal, 5);
  if (trim) p.add(ball(-26, 0, 2.2), trim, { line: 1 });
  return p;
}

interface Rod {
  pole: string;
  grip: string;
  /** The reel, none on a plain pole. */
  reel?: string;
  reelSize?: number;
  rings?: string;
  line?: string;
  /** Where the line ends. */
  drop?: number;
}

/** A fishing rod whose line hangs from the tip; what hangs on it is drawn by the caller. */
export function rod({ pole, grip: cork, reel, reelSize = 3, rings, line = "white", drop = 17 }: Rod): Pic {
  const p = new Pic();
  p.ln(28, 4, 26, drop, line, 4);
  p.add(tube("2.6,29.4,3 12,19.6,3 28.5,3,1.7", false), pole, { fn: (x, y) => (x + y < 31 ? 4 : x + y > 31 ? 2 : 3) });
  grip(p, -27, -12, cork, 3.4);
  if (rings) {
    for (const u of [0, 9, 17]) ferrule(p, u, u + 2.4, rings, 3.4);
  }
  if (reel) {
    const [[x = 0, y = 0] = []] = uv([[-10, 7]]);
    p.add(ell(x, y, reelSize), reel, { line: 1 });
    p.add(ell(x, y, reelSize * 0.35), reel, { tone: 1, sh: 0 });
    p.add(
      tube(
        [
          [x, y, 1.2],
          [x + reelSize * 0.6, y + reelSize * 0.9, 1.2],
          [x + reelSize + 1.4, y + reelSize * 0.9, 1.4],
        ],
        false,
      ),
      reel,
      {
        tone: 5,
        sh: 0,
      },
    );
  }
  return p;
}

/** A fish hook whose eye is at x, y. */
export const hook = (p: Pic, x: number, y: number, metal: string, size = 1): Pic =>
  p.add(
    tube(
      [
        [x, y, 1.6],
        [x, y + 4 * size, 1.7],
        [x - 1.6 * size, y + 6.2 * size, 1.9],
        [x - 4 * size, y + 5.4 * size, 1.7],
        [x - 4.4 * size, y + 2.6 * size, 1.1],
      ],
      true,
    ),
    metal,
    { tone: 4, line: 1 },
  );

/** A round float, its upper half coloured. */
export const float = (p: Pic, x: number, y: number, colour: string, r = 3): Pic => {
  p.add(ell(x, y, r), "white", { line: 1 });
  return p.add(
    cut(
      ell(x, y, r),
      poly([
        [0, y],
        [32, y],
        [32, 32],
        [0, 32],
      ]),
    ),
    colour,
    { sh: 0 },
  );
};
