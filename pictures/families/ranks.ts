import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { cut, ell, mir, or, poly, type Shape, tube } from "../shapes";
import { star } from "../templates/effects";

const LETTERS: Record<string, string> = {
  e: "xxxxxxxx xxxxxxxx xxx..... xxx..... xxxxxxx. xxxxxxx. xxx..... xxx..... xxxxxxxx xxxxxxxx",
  d: "xxxxxx.. xxxxxxx. xxx.xxxx xxx..xxx xxx..xxx xxx..xxx xxx..xxx xxx.xxxx xxxxxxx. xxxxxx..",
  c: "..xxxxxx .xxxxxxx xxxx.... xxx..... xxx..... xxx..... xxx..... xxxx.... .xxxxxxx ..xxxxxx",
  b: "xxxxxxx. xxxxxxxx xxx..xxx xxx..xxx xxxxxxx. xxxxxxx. xxx..xxx xxx..xxx xxxxxxxx xxxxxxx.",
  a: "...xx... ..xxxx.. ..xxxx.. .xxxxxx. .xx..xx. xxx..xxx xxxxxxxx xxxxxxxx xxx..xxx xxx..xxx",
  s: ".xxxxxxx xxxxxxxx xxx..... xxx..... xxxxxxx. .xxxxxxx .....xxx .....xxx xxxxxxxx xxxxxxx.",
};

/** A letter in relief, eight pixels by ten: lit above, dark below. */
function letter(p: Pic, name: string, x: number, y: number, material: string): Pic {
  const marks = (LETTERS[name] ?? "")
    .split(" ")
    .flatMap((row, j) => [...row].flatMap((mark, i) => (mark === "x" ? [[x + i, y + j] as const] : [])));
  for (const [dx, dy] of [
    [1, 1],
    [-1, 0],
    [0, -1],
    [1, 0],
    [0, 1],
  ] as const) {
    p.px(
      "ink",
      0,
      marks.map(([px, py]) => [px + dx, py + dy]),
    );
  }
  return p.px(material, 4, marks).px(
    material,
    5,
    marks.filter(([, py]) => py < y + 4),
  );
}

const shield = (grow = 0): Shape =>
  poly([
    [7 - grow, 6 - grow],
    [16, 4 - grow],
    [25 + grow, 6 - grow],
    [24.6 + grow, 17 + grow / 2],
    [16, 28 + grow * 1.2],
    [7.4 - grow, 17 + grow / 2],
  ]);

/** A shield with a rim. */
const badge = (p: Pic, rim: string, field: string): Pic =>
  p
    .add(shield(1), rim, { bevel: 3, line: 2 })
    .add(shield(-1.4), field, { fn: (x, y) => (x + y < 26 ? 3 : x > 18 ? 1 : 2), line: 2 });

const wing = (rows: number): Shape =>
  mir(
    or(
      ...["10,20,5 5,16,4 2.6,9,2", "10,23,4.6 6,21,3.6 3,15,1.8", "11,26,4 8,25,3 5,20,1.6"]
        .slice(0, rows)
        .map((points) => tube(points)),
    ),
  );

const laurel = (p: Pic, material: string): Pic => {
  for (const [x, y, turn] of [
    [5, 9, 60],
    [3.8, 14, 80],
    [4.6, 19, 110],
    [7, 24, 140],
    [11, 28, 160],
  ] as const) {
    p.add(mir(ell(x, y, 3.2, 1.7, turn)), material, { bevel: 4, line: 1 });
  }
  return p;
};

const ranks: Drawings = {
  e: () => {
    const p = new Pic().add(shield(0), "wood", { fn: (x) => (x % 5 === 1 ? 1 : x < 13 ? 4 : x < 20 ? 3 : 2) });
    p.px("iron", 4, "9,8 22,8 15,25 16,25");
    return letter(p, "e", 12, 9, "paper");
  },
  d: () => letter(badge(new Pic(), "copper", "brown"), "d", 12, 10, "copper"),
  c: () => {
    const p = badge(new Pic(), "steel", "green");
    p.add(or(ell(16, 4.4, 2.6), ell(7, 6, 2), ell(25, 6, 2)), "steel", { line: 2 });
    return letter(p, "c", 12, 10, "steel");
  },
  b: () => letter(badge(laurel(new Pic(), "gold"), "steel", "blue"), "b", 12, 10, "white"),
  a: () => {
    const p = badge(new Pic().add(wing(2), "white", { line: 1 }), "gold", "red");
    p.add(star(16, 4.8, 4, 1.8, 5), "gold", { bevel: 4, line: 2 });
    return letter(p, "a", 12, 10, "gold");
  },
  s: () => {
    const p = new Pic().add(wing(3), "gold", { line: 1 });
    badge(p, "gold", "purple");
    p.add(poly("9,7.4 8,1.6 12.4,4 16,1.2 19.6,4 24,1.6 23,7.4 16,6"), "gold", { bevel: 4, line: 2 }).add(
      ell(16, 5, 1.5),
      "ruby",
      { line: 1 },
    );
    p.add(ell(16, 24.6, 2), "ruby", { line: 2 });
    return letter(p, "s", 12, 11, "topaz");
  },
  ss: () => {
    const p = new Pic();
    const rays = star(16, 16, 15, 10.5, 12);
    p.add(rays, "lava", { fn: (x, y) => (Math.hypot(x - 15.5, y - 15.5) > 12.4 ? 3 : 4) });
    laurel(p, "gold");
    badge(p, "aeon", "void");
    p.add(poly("8,8 6.6,1.6 11.6,4.4 16,1.2 20.4,4.4 25.4,1.6 24,8 16,6.4"), "gold", { bevel: 4, line: 2 });
    p.add(or(ell(11, 6, 1.2), ell(21, 6, 1.2)), "cyan", { tone: 5 }).add(ell(16, 5, 1.6), "ruby", { line: 1 });
    p.add(cut(poly("16,22 19,25 16,29.6 13,25")), "cyan", { bevel: 4, line: 2 });
    letter(p, "s", 7, 11, "topaz");
    return letter(p, "s", 16, 11, "topaz");
  },
};

export const pictures: Drawings = filed("Ranks/*.png", ranks);
