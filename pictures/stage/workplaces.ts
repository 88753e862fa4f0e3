import { chance } from "../landscape";
import { boards, box, leg, place, top } from "./carpentry";
import { Grid } from "./grid";
import { chapel, forge, kitchen } from "./rooms";

/*
 * Where the work is done that has no place of its own: what stands under and behind the item that a scene shows. Behind
 * the item itself it is dark and quiet.
 */

/** A workbench with a plan and tools on the wall behind it. Where the hammer falls, nothing hangs. */
function bench(): Grid {
  const g = new Grid(42, 33);
  boards(g, 4, 3, 36, 20);
  // the roof over it
  for (let row = 0; row < 5; row++)
    for (let x = 4 - row; x < 40 + Math.min(2, row); x++) {
      const shingle = (x + (row % 2) * 2) % 4 === 0;
      g.set(x, row, row === 4 ? "k" : row === 0 ? "b" : shingle ? "e" : row < 2 ? "c" : "d");
    }
  // the plan that the product is made after
  box(g, 17, 6, 16, 14, "k");
  box(g, 18, 6, 14, 13, "q");
  g.each((x, y, old) => (old === "q" && (x % 4 === 3 || y % 4 === 2) ? "Q" : null));
  g.type(18, 6, "WW").type(30, 6, "WW");
  // shears and a chisel
  g.type(34, 7, "y...y yy.yy .yxy. ..z.. .r.r. r.r.r rr.rr");
  g.type(35, 15, "kkk kbk kck kyk .y.");
  // a lantern under the eaves
  g.type(0, 5, ".k. kkk kfk kFk kkk");
  top(g, 0, 21, 42);
  leg(g, 3, 26, 7);
  leg(g, 35, 26, 7);
  // a drawer, and rolls of cloth on the board below
  box(g, 9, 25, 13, 4, "k");
  box(g, 10, 25, 11, 3, "c");
  box(g, 10, 25, 11, 1, "b");
  box(g, 14, 26, 3, 1, "f");
  box(g, 7, 30, 28, 1, "c");
  box(g, 7, 31, 28, 1, "k");
  g.type(23, 26, "..kkkkkk... .krrrrrRk.. krRkrrrRkkk kRRkRRRRkpk kkkkkkkkkkk");
  return g;
}

/** Where a shelf must be for each of up to three materials to lie on one. */
const SHELVES = [[22], [17, 27], [11, 22, 33]] as const;

/** The shelves that so many materials lie on, and what else is kept there. */
function rack(shelves: readonly number[]): Grid {
  const g = new Grid(16, 36);
  boards(g, 1, 2, 14, 33);
  for (const y of shelves.length === 1 ? [11, ...shelves] : shelves) {
    box(g, 2, y, 12, 1, "a");
    box(g, 2, y + 1, 12, 1, "e");
  }
  if (shelves.length === 1) {
    g.type(3, 5, ".kk... .kwk.. kWwk.. kgGkkk kgGkRk kGGkRk");
    g.type(10, 6, "kkk kYk kpk kpk kPk".replace("Y", "w"));
  }
  if (shelves.length < 3) g.type(3, 29, "..kkkkkk.. .krRkpPPk. kbbbbbbbbk kcdcdcdcdk kdcdcdcdck");
  for (const x of [0, 13]) {
    box(g, x, 1, 3, 35, "k");
    box(g, x + 1, 2, 1, 33, "b");
  }
  box(g, 0, 0, 16, 3, "k");
  box(g, 1, 1, 14, 1, "a");
  box(g, 2, 34, 12, 1, "c");
  return g;
}

/** A tent with a table full of glass. It is dark in there, so that every potion shines. */
function laboratory(): Grid {
  const g = new Grid(46, 37);
  box(g, 3, 4, 40, 23, "k");
  g.each((x, y, old) => {
    if (old !== "k" || x < 4 || x > 41) return null;
    return x < 7 || x > 38 || y < 11 ? "i" : (x + 2 * (y >> 2)) % 9 === 0 ? "u" : "v";
  });
  // the cloth of the roof, with its scalloped edge
  for (let x = 0; x < 46; x++) {
    const slope = Math.max(0, Math.ceil((Math.abs(x - 22.5) - 15) / 2.2));
    const [pale, low] = [(x >> 2) % 2 === 0, 7 + ([0, 3].includes(x % 4) ? 0 : 1)];
    for (let y = slope; y <= low; y++) {
      const lit = y < slope + 3;
      g.set(x, y, y === slope || y === low || x === 0 || x === 45 ? "k" : pale ? (lit ? "w" : "W") : lit ? "p" : "P");
    }
  }
  // shelves with bottles left and right of where the potion stands, and herbs that dry
  box(g, 4, 17, 9, 1, "c");
  box(g, 34, 15, 8, 1, "c");
  g.type(5, 12, "k...... rk.k.kf rkkwkkF rRkpkkg RRkPkgG");
  g.type(35, 11, "...k... fk.wkr. FkkpkRk FFkPkRR");
  g.type(9, 9, "g.g gGg .G.");
  top(g, 0, 25, 46);
  // a flask on its stand, and a candle
  g.type(34, 18, "..kxk.. ..kxk.. .kxyyk. kxwggyk kggggGk kgwgGGk .kGGGk. ..kkk..");
  g.type(10, 20, ".f. .F. kwk kWk kWk kkk");
  // the cloth over the table, with a moon and stars
  box(g, 1, 30, 44, 5, "P");
  g.each((x, y, old) => (old !== "P" || y < 30 ? null : x % 7 === 2 ? "u" : x % 7 === 4 ? "p" : null));
  box(g, 1, 34, 44, 1, "f");
  for (let x = 1; x < 45; x++) if (x % 3 === 0) g.set(x, 35, "F");
  g.type(21, 30, ".ff. ff.. ff.. .ff.").type(11, 31, ".f. fff .f.").type(33, 31, ".f. fff .f.");
  box(g, 0, 30, 1, 5, "k");
  box(g, 45, 30, 1, 5, "k");
  leg(g, 2, 35, 2);
  leg(g, 40, 35, 2);
  return g;
}

const GATE = { x: 23, y: 18.8, inner: 15.6, outer: 19.3 };

/** A ring of old stones around the night. Every other stone has a sign that glows. */
function gate(): Grid {
  const g = new Grid(62, 38);
  const { x: cx, y: cy, inner, outer } = GATE;
  g.each((x, y) => {
    const r = Math.hypot(x - cx, y - cy);
    if (r > outer) return null;
    if (r < inner) {
      if (chance(x, y) > 0.985) return r < inner - 2 ? "p" : "u";
      return r > inner - 1 ? "k" : r + ((x + y) % 2) * 1.4 > 12.5 ? "u" : r + ((x + y) % 2) * 1.4 > 8 ? "v" : "i";
    }
    if (r > outer - 0.9) return "k";
    const turn = ((Math.atan2(y - cy, x - cx) / Math.PI + 1) * 9) % 1;
    const light = -(x - cx) * 0.5 - (y - cy);
    return turn < 0.13 ? "k" : light > 11 ? "1" : light > -4 ? "2" : "3";
  });
  for (let i = 0; i < 18; i += 2) {
    const angle = ((i + 0.56) / 9 - 1) * Math.PI;
    const r = (inner + outer) / 2 - 0.3;
    const [x, y] = [cx + Math.cos(angle) * r, cy + Math.sin(angle) * r];
    g.set(x, y, "w").set(x, y + 1, "p");
  }
  // steps before it
  for (const [left, row, wide] of [
    [8, 34, 31],
    [4, 36, 39],
  ] as const) {
    // biome-ignore format: a table
    box(g, left, row, wide, 2, "k");
    box(g, left + 1, row, wide - 2, 1, "1");
    box(g, left + 1, row + 1, wide - 2, 1, "3");
  }
  // crystals
  g.type(
    45,
    22,
    `
    ......kk......
    .....kwpk.....
    .....kwpk.....
    ....kwppPk....
    ....kwppPk....
    ....kwppPk.kk.
    ....kwppPkkwpk
    .kk.kwppPkkwPk
    kwpkkwppPkwpPk
    kwPkkwppPkwpPk
    kwpPkwppPkwpPk
    kwpPkwpPPkwpPk
    kwpPkwpPPkwpPk
    k3333322223334
    34443333333344
    kkkkkkkkkkkkkk`,
  );
  return g;
}

/** Thick walls with a barred window and a torch. A piece of them repeats sideways. */
const vaultWall = (): Grid => {
  const g = new Grid(32, 27).each((x, y) => {
    if (y < 4)
      return x % 8 < 5 ? (y === 0 || x % 8 === 0 || x % 8 === 4 ? "k" : y === 1 ? "1" : "3") : y === 3 ? "k" : null;
    if (y === 4) return "2";
    const course = (y - 5) >> 2;
    if ((y - 5) % 4 === 3 || (x + (course % 2) * 4) % 8 === 7) return "5";
    const tone = chance((x + (course % 2) * 4) >> 3, course * 5 + 1);
    return (y - 5) % 4 === 0 ? (tone > 0.4 ? "3" : "4") : tone > 0.8 ? "3" : "4";
  });
  return g;
};

/** Where the treasure lies: a niche behind the chest, and gold on both sides of it. */
function hoard(): Grid {
  const g = new Grid(44, 30);
  // the niche
  g.each((x, y) => {
    const out = Math.hypot(x - 21.5, Math.min(0, y - 14) * 1.05);
    if (out > 14) return null;
    if (out > 11) return out > 13.2 || ((x * 3 + y) >> 2) % 3 === 0 ? "5" : y < 9 || x < 12 ? "2" : "3";
    return out > 10 ? "k" : (x % 4 === 1 && y < 13) || y === 9 ? "4" : "i";
  });
  const heap = (cx: number, wide: number, high: number): void => {
    for (let x = Math.ceil(cx - wide); x <= cx + wide; x++) {
      const up = Math.round(high * (1 - (Math.abs(x - cx) / wide) ** 1.6) + chance(x >> 1, 5) * 1.2);
      g.set(x, 29 - up, "k");
      for (let y = 30 - up; y < 30; y++) {
        // the coins' edges, and the shade towards the lower right
        const edge = (x + 2 * y) % 5 === 0 || (x * 3 + y) % 7 === 0 ? 1 : 0;
        const shade = ((x - cx) / wide) * 0.5 + (y - 30 + up) / high;
        g.set(x, y, "wfFc"[(shade > 0.05 ? 1 : 0) + (shade > 0.85 ? 1 : 0) + edge]);
      }
    }
  };
  heap(8, 9, 8);
  heap(36, 8, 6);
  // a goblet, a crown, a sword in the gold, gems
  g.type(4, 17, "kfffk kfFFk .kFk. ..f.. .fFf.");
  g.type(33, 20, "f.f.f frfgf fFFFF");
  g.type(11, 25, "pP").type(6, 26, "rR").type(38, 27, "gG");
  return g;
}

/** What keeps the chest shut: a lock on its post, as high as a hand reaches, and a piece of the chain that it holds. */
function lock(): Record<"pillar" | "padlock" | "chain", Grid> {
  const pillar = new Grid(13, 6).type(
    0,
    0,
    `
    kkkkkkkkkkkkk
    k11111111122k
    kkkkkkkkkkkkk
    .k122232334k.
    k12222223334k
    kkkkkkkkkkkkk`,
  );
  const padlock = new Grid(11, 12).type(
    0,
    0,
    `
    ..kkkkkkk..
    .kxxyyyyzk.
    .kxykkkyzk.
    .kxyk.kyzk.
    .kxyk.kyzk.
    kkkkkkkkkkk
    kfwfffffFFk
    kffffkfffFk
    kfffkkkffFk
    kffffkffFFk
    kFfffkfFFck
    kkkkkkkkkkk`,
  );
  const chain = new Grid(7, 4).type(0, 0, "kkkkk.. kxyykkk kykzyyy kkkkkkk");
  return { pillar, padlock, chain };
}

export const workplaces = () => ({
  bench: place(bench()),
  laboratory: place(laboratory()),
  forge: place(forge()),
  kitchen: place(kitchen()),
  chapel: place(chapel()),
  gate: place(gate()),
  hoard: place(hoard()),
  pillar: place(lock().pillar),
  padlock: place(lock().padlock),
  chain: place(lock().chain),
  wall: place(vaultWall()),
  racks: SHELVES.map((shelves) => place(rack(shelves))),
});
