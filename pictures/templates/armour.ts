import { type LayerOptions, Pic } from "../painter";
import { and, ell, mir, or, poly, rect, type Shape, tube } from "../shapes";

/** Details that make one tier's drawing its own. */
export type Detail = (p: Pic) => unknown;

/** A pointed piece from its root to its tip: "x,y tipX,tipY width". Thorns, crystals, feathers and rays are made of these. */
interface SpikeOptions {
  mirror?: boolean;
  line?: 0 | 1 | 2;
  /** The tones of the lit and of the dark side. */
  tones?: readonly [number, number];
  under?: boolean;
}

/** For spikes without a mirror image. */
export const lone = { mirror: false } as const;

/** Spikes "x,y,tipX,tipY,width ..." in order from back to front, split along their middle into a lit and a dark side. */
export function spikes(p: Pic, material: string, list: string, options: SpikeOptions = {}): Pic {
  const [lit, dark] = options.tones ?? [4, 2];
  const one = (x: number, y: number, tx: number, ty: number, width: number) => {
    const length = Math.hypot(tx - x, ty - y) || 1;
    const [nx, ny] = [(-(ty - y) / length) * (width / 2), ((tx - x) / length) * (width / 2)];
    const side = Math.sign(nx * -0.52 + ny * -0.66) || 1;
    const outline = poly([
      [x + nx, y + ny],
      [tx, ty],
      [x - nx, y - ny],
    ]);
    p.add(outline, material, {
      fn: (px, py) => (((px + 0.5 - x) * nx + (py + 0.5 - y) * ny) * side > 0 ? lit : dark),
      line: options.line ?? 1,
      cov: 6,
      under: options.under ?? false,
    });
  };
  for (const spike of list.trim().split(/\s+/)) {
    const [x = 0, y = 0, tx = 0, ty = 0, width = 3] = spike.split(",").map(Number);
    one(x, y, tx, ty, width);
    if (options.mirror ?? true) one(32 - x, y, 32 - tx, ty, width);
  }
  return p;
}

/** A round cut stone in a dark seam with one glint. */
export function gem(p: Pic, x: number, y: number, radius: number, material: string): Pic {
  p.add(ell(x, y, radius), material, { line: 1 });
  return p.px(material, 5, [[Math.floor(x - radius * 0.45), Math.floor(y - radius * 0.45)]]);
}

/** The tones of a band seen from the front: `rows` from its upper to its lower edge, lit on the left. */
export const band =
  (top: number, rows: readonly number[], left = 11, right = 21): NonNullable<LayerOptions["fn"]> =>
  (x, y) =>
    (rows[y - top] ?? rows[rows.length - 1] ?? 3) + (x < left ? 1 : x >= right ? -1 : 0);

/** Studs: a bright pixel with a dark one to its lower right. */
export function studs(p: Pic, material: string, points: string): Pic {
  for (const point of points.trim().split(/\s+/)) {
    const [x = 0, y = 0] = point.split(",").map(Number);
    p.ln(x + 1, y + 1, x + 1, y + 1, null, -1).px(material, 5, [[x, y]]);
  }
  return p;
}

/** Small marks of the sets, seven pixels wide, stamped around their middle; L light, M middle, D dark. */
const EMBLEMS = {
  cross: "..LLM.. ..LMM.. LLLMMMM LMMMMMD ..LMD.. ..LMD.. ..MDD..",
  star: "...L... ...L... .LLLM.. LLLLMMM .LLMMM. .LM.MD. LM...MD",
  moon: "..LLL.. .LLM... LLM.... LLM.... LLMM..D .LMMMD. ..MMD..",
  leaf: "....LLL ..LLLLM .LLMLMM .LMLMMD LLMMMD. .MMMD.. M......",
  flame: "...L... ..LL... ..LLM.. L.LMM.M LLMMLMM LMLLMMD .MMMMD.",
  eye: "....... ..LLL.. .L.D.M. L.DDD.M .M.D.D. ..MMD.. .......",
  sun: "L..L..M .LLLMM. .LLLMM. LLLLMMD .LLMMD. .MMMDD. M..D..D",
  snow: "L..L..L .L.L.M. ..LLM.. LLLLMMM ..LMM.. .M.M.M. M..M..M",
  skull: ".LLLLM. LLLLLMM LDDLDDM LDDLDDM .LLDMM. .LMLMD. .L.L.D.",
  glass: "LLLLLMM .LLLMM. ..LLM.. ...M... ..L.M.. .LLMMD. LLMMMDD",
  wave: "..LLL.. .LL.LM. LL...M. L.LM... L...... LL...MM .LLMMMD",
  heart: ".LL.MM. LLLLMMM LLLMMMD LLMMMMD .LMMMD. ..MMD.. ...D...",
} as const;
type Emblem = keyof typeof EMBLEMS;

/** `lift` shifts its tones; `seam` sets it off from a ground of like brightness. */
export function emblem(p: Pic, x: number, y: number, kind: Emblem, material: string, lift = 0, seam = false): Pic {
  const key = { L: `${material} ${Math.min(5, 5 + lift)}`, M: `${material} ${4 + lift}`, D: `${material} ${3 + lift}` };
  if (seam) return p.paste(new Pic().map(x - 3, y - 3, key, EMBLEMS[kind]));
  return p.map(x - 3, y - 3, key, EMBLEMS[kind]);
}

// --- Body armour -------------------------------------------------------------------------------------------------

export interface PlateOptions {
  metal: string;
  trim: string;
  belt?: string;
  skirt?: "lames" | "strips" | Detail;
  /** Drawn first, behind everything. */
  back?: Detail;
  /** Drawn on the chest before the shoulders. */
  chest?: Detail;
  shoulders?: Detail;
  /** Drawn at the very end. */
  extra?: Detail;
}

/** Round shoulder pieces with a trim along their lower edge. */
const roundShoulders =
  (metal: string, trim: string): Detail =>
  (p) =>
    p
      .add(mir(ell(6, 8.7, 5, 5.4)), trim, { bevel: 3, line: 1 })
      .add(mir(ell(6, 7.5, 5, 4.6)), metal, { k: 1.1, lift: 0.05 });

export function platebody(o: PlateOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  const lame = (top: number, half: number) =>
    p.add(
      poly([
        [17 - half, top],
        [15 + half, top],
        [16 + half, top + 4],
        [16 - half, top + 4],
      ]),
      o.metal,
      { fn: band(top, [4, 3, 2], 12, 20), line: 1 },
    );
  if (o.skirt === "strips") {
    for (const x of [6, 10, 14, 18, 22]) {
      p.add(rect(x, 22, 4, x === 14 ? 9 : 8), "leather", { fn: (px) => [4, 3, 3, 1][px - x] ?? 2 });
      p.px(o.metal, 4, [[x + 1, 28]]).px(o.metal, 3, [[x + 2, 28]]);
    }
  } else if (typeof o.skirt === "function") o.skirt(p);
  else {
    lame(25, 10.6);
    lame(22, 9);
    p.add(rect(5, 29, 22, 2), o.trim, { fn: band(29, [4, 2], 12, 21) });
  }
  p.add(poly("9,17 23,17 24,23.5 8,23.5"), o.metal, { k: 0.9, line: 1 });
  p.add(poly("9,2.5 23,2.5 26,6 25.5,15 22,19.5 16,21 10,19.5 6.5,15 6,6"), o.metal, { k: 0.75, line: 1, lift: 0.1 });
  p.ln(16, 8, 16, 19, null, -1).ln(15, 8, 15, 18, null, 1);
  p.ln(8, 15, 10, 17, null, -1).ln(11, 17, 14, 17, null, -1).ln(17, 17, 20, 17, null, -1).ln(21, 17, 23, 15, null, -1);
  p.add(ell(16, 2.5, 5.6, 4.8), o.trim, { bevel: 3, on: 1, sh: 1 });
  p.add(ell(16, 1.8, 4.2, 3.6), "ink", { tone: 1, sh: 0, on: 1 });
  o.chest?.(p);
  (o.shoulders ?? roundShoulders(o.metal, o.trim))(p);
  p.add(rect(8, 21, 16, 2), o.belt ?? o.trim, { fn: band(21, [4, 2], 14, 21), on: 1, sh: 1 });
  p.add(rect(14, 20, 4, 4), o.trim, { bevel: 4, line: 1 });
  o.extra?.(p);
  return p;
}

// --- Legs --------------------------------------------------------------------------------------------------------

export interface LegsOptions {
  /** Drawn first, behind everything. */
  back?: Detail;
  metal: string;
  trim: string;
  /** What is worn under the plates. */
  under?: string;
  belt?: string;
  knees?: Detail;
  extra?: Detail;
}

/** A plate that runs around a leg: lit in front of the left, dark towards the right; `x` is the left edge of the left leg. */
const aroundLeg =
  (left: number, tones: readonly number[]): NonNullable<LayerOptions["fn"]> =>
  (x) =>
    tones[x < 16 ? x - left : x - (32 - left - tones.length)] ?? 2;

export function platelegs(o: LegsOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  p.add(mir(poly("6.5,8 15,8 14.5,29 7,29")), o.under ?? "dark", { tone: 1 });
  p.add(mir(poly("5.5,10 15.4,10 14.8,17 6.4,17")), o.metal, {
    fn: aroundLeg(5, [3, 4, 5, 4, 3, 3, 3, 2, 2, 1]),
    line: 1,
  });
  p.add(mir(poly("6,20 14.8,20 14.2,27 15,31 5,31 6.4,27")), o.metal, {
    fn: aroundLeg(5, [3, 3, 4, 4, 5, 3, 2, 2, 2, 1]),
    line: 1,
  });
  p.add(mir(rect(4.8, 29, 10.4, 2)), o.trim, { fn: (x, y) => (y < 30 ? 4 : 2) - (x > 16 ? 1 : 0), on: 1 });
  (o.knees ?? roundKnees(o.metal, o.trim))(p);
  const tasset = (top: number, half: number) =>
    p.add(
      mir(poly(`${16 - half + 1},${top} 16,${top} 16,${top + 3.4} 13,${top + 5} ${16 - half},${top + 4}`)),
      o.metal,
      {
        fn: band(top, [4, 3, 3, 2, 1], 10, 21),
        line: 1,
      },
    );
  tasset(8, 13);
  tasset(5, 12);
  p.add(rect(4.8, 2, 22.4, 3), o.belt ?? o.trim, { fn: band(2, [4, 3, 2], 12, 21), line: 1 });
  p.add(rect(13, 1, 6, 5), o.trim, { bevel: 4, line: 1 });
  o.extra?.(p);
  return p;
}

const roundKnees =
  (metal: string, trim = metal): Detail =>
  (p) =>
    p
      .add(mir(ell(10.2, 18.7, 5, 3.6)), trim, { bevel: 3, line: 1 })
      .add(mir(ell(10.2, 18.2, 4, 2.7)), metal, { k: 1, lift: 0.1 });

// --- Boots -------------------------------------------------------------------------------------------------------

/** A pair of boots from one drawing that faces left: the far one peeps out behind the near one. */
export function pairOfBoots(boot: Pic, extra?: Detail): Pic {
  const p = new Pic().paste(boot, 8, -2, -1).paste(boot, 0, 0);
  extra?.(p);
  return p;
}

export interface BootOptions {
  metal: string;
  trim: string;
  sole?: string;
  extra?: Detail;
  /** Drawn once on the finished pair. */
  pair?: Detail;
}

/** A plated boot: shaft, ankle plates and an armoured toe. */
export function sabaton(o: BootOptions): Pic {
  const p = new Pic();
  p.add(poly("1.5,29 22,29 22,31 1.5,31"), o.sole ?? "dark", { fn: (_, y) => (y < 30 ? 2 : 1) });
  p.add(poly("2,29.5 2,26 5,23 10,20.5 12,17 22,17 22.4,29.5"), o.metal, { k: 0.8, lift: 0.08 });
  p.ln(5, 23, 7, 28, null, -2).ln(9, 21, 11, 28, null, -2).ln(6, 23, 8, 28, null, 1).ln(10, 21, 12, 28, null, 1);
  p.add(poly("10.5,5 22.5,5 21.6,20 12,20"), o.metal, { k: 0.9, line: 1, lift: 0.06 });
  p.add(ell(16.6, 20.5, 4.6, 2.6), o.metal, { k: 1, line: 1, lift: 0.1 });
  p.add(poly("9.5,4 23,4 22.6,7.5 10,7.5"), o.trim, { fn: band(4, [4, 3, 3, 2], 14, 20), line: 1 });
  o.extra?.(p);
  return p;
}

// --- Gloves ------------------------------------------------------------------------------------------------------

export interface GauntletOptions {
  /** Drawn first, behind everything. */
  back?: Detail;
  metal: string;
  trim: string;
  cuff?: Shape;
  extra?: Detail;
}

const FINGERS = [
  [7, 4.5],
  [11, 2],
  [15, 2.6],
  [19, 5.5],
] as const;

/** A raised gauntlet seen from the back of the hand. */
export function gauntlet(o: GauntletOptions): Pic {
  const p = new Pic();
  o.back?.(p);
  p.add(tube("21,18,5 25.5,14.5,4.4 27.3,11,3.6"), o.metal, { k: 0.9, lift: 0.02 });
  for (const [x, top] of FINGERS) {
    p.add(or(ell(x + 2, top + 2, 2), rect(x, top + 2, 4, 14 - top)), o.metal, {
      fn: (px) => [4, 4, 3, 1][px - x] ?? 2,
    });
    p.ln(x, top + 5, x + 2, top + 5, null, -2).ln(x, top + 6, x + 1, top + 6, null, 1);
  }
  p.add(poly("7,13 23,13 23.4,18 20.5,22 9.5,22 6.6,18"), o.metal, { k: 0.7, line: 1, lift: 0.06 });
  for (const [x] of FINGERS) p.ln(x + 1, 13, x + 2, 13, o.metal, x > 16 ? 4 : 5);
  const cuff = o.cuff ?? poly("9,20.5 21,20.5 25,30.5 5,30.5");
  p.add(cuff, o.metal, { k: 0.8, line: 1, lift: 0.06 });
  p.add(and(cuff, rect(0, 28, 32, 4)), o.trim, { fn: band(28, [4, 3, 2], 11, 19), sh: 0 });
  o.extra?.(p);
  return p;
}
