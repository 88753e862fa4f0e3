import { boards, box, leg, roof, stones, top } from "./carpentry";
import { Grid } from "./grid";

/* What stands behind the anvil, the pan and the altar. It is dark there, so that whatever glows does. */

const TILES = ["r", "R", "e"] as const;

/** An arch open to the ground, with stones of its own around it. */
function arch(g: Grid, cx: number, y: number, half: number, bottom: number, inside: string): void {
  g.each((u, v) => {
    if (v >= bottom) return null;
    const out = Math.hypot(u - cx, Math.min(0, v - y - half));
    if (out <= half - 1) return inside;
    if (out <= half) return "k";
    if (out > half + 3.5) return null;
    const joint = (v > y + half ? v : Math.round(Math.atan2(v - y - half, u - cx) * half)) % 4 === 0;
    return out > half + 2.5 ? "k" : joint ? "3" : u < cx && v > y + 2 ? "1" : "2";
  });
}

/** A smithy: tools on its wall, and the fire in its hearth. */
export function forge(): Grid {
  const g = new Grid(62, 36);
  boards(g, 3, 9, 42, 27);
  // horseshoe, tongs, a shield, a sword
  g.type(8, 12, "y.y x.z xyz");
  g.type(14, 11, "y..y zyyz .zz. .yy. y..y y..y");
  g.type(24, 11, "kkkkkkk kxyyyzk kxrrRzk kyrfRzk kxrrRzk .kyyzk. ..kkk..");
  g.type(34, 10, ".b. kbk fff .x. .xy .xy .xy .xy .xy .x.");
  box(g, 4, 20, 38, 1, "o");
  // the hearth and its chimney
  stones(g, 46, 0, 13, 16);
  stones(g, 43, 14, 19, 22);
  box(box(g, 42, 13, 20, 3, "k"), 43, 13, 18, 2, "1");
  arch(g, 52, 18, 5, 31, "i");
  g.type(48, 22, "....R.... .R..F.... ..RFF.R.. .RFFfFR.. RFFffFFR. RFfwwfFRR FFfwwwfFF RFFfffFRR kRkFRkRkk");
  // light on the stones
  box(g, 47, 31, 11, 1, "F");
  roof(g, 0, 2, 46, 9, TILES);
  // a bucket to cool the iron in
  g.type(4, 28, "kkkkkkk kQwQQQk kbbbbck kyyyyzk kbbbbck kbbbbck .kbbck. .kkkkk.");
  return g;
}

/** A kitchen around its hearth. */
export function kitchen(): Grid {
  const g = new Grid(62, 36);
  boards(g, 2, 9, 18, 27);
  boards(g, 43, 9, 17, 27);
  roof(g, 0, 4, 62, 7, TILES);
  stones(g, 22, 0, 19, 14);
  stones(g, 18, 9, 27, 27);
  arch(g, 31, 12, 9, 36, "i");
  // the mantelpiece, and what stands on it
  box(box(g, 16, 9, 31, 3, "k"), 17, 9, 29, 2, "b");
  box(g, 17, 9, 29, 1, "a");
  // a pan, sausages and onions on the wall
  g.type(4, 13, ".k... .y... kyyk. yzzyk yzzyk kyyk.");
  g.type(11, 12, "k...k r...r r...r .rRr. ..... R...R");
  g.type(46, 12, "k...k w...f wW.fF .W..F");
  g.type(53, 11, "..k.. .gg.. gGgg. .gG.. ..G..");
  // a table with bread, a pot and vegetables
  top(g, 43, 24, 19);
  leg(g, 45, 29, 7);
  leg(g, 56, 29, 7);
  g.type(45, 20, ".kkkkk. kbabbck kbbbbck kkkkkkk");
  g.type(54, 18, ".kkkk. kyyyzk kxyyzk kxyyzk kxyyzk .kkkk.");
  g.type(49, 30, "..g.g. .kgGk. krrrRk krrRRk .kkkk.");
  return g;
}

/** A chapel's window over the altar, between pillars that ivy has climbed. */
export function chapel(): Grid {
  const g = new Grid(62, 36);
  stones(g, 4, 11, 54, 25, 8);
  for (const x of [2, 52]) {
    box(g, x, 6, 8, 30, "k");
    box(g, x + 1, 6, 6, 29, "2");
    box(g, x + 1, 6, 2, 29, "1");
    box(g, x + 6, 6, 1, 29, "3");
    for (const y of [4, 32]) box(box(g, x - 1, y, 10, 4, "k"), x, y + 1, 8, 2, "1");
  }
  arch(g, 31, 3, 14, 36, "v");
  // coloured panes around the quiet middle
  g.each((x, y, old) => {
    if (old !== "v") return null;
    const out = Math.hypot(x - 31, Math.min(0, y - 17));
    if (out < 9.5) return out > 8.5 ? "k" : (x * 3 + y * 5) % 17 === 0 ? "u" : "v";
    // the same on both sides
    const turn = (Math.atan2(17 - Math.min(y, 17), Math.abs(x - 31)) / Math.PI) * 9;
    const pane = y > 17 ? 4 - ((y - 17) >> 2) : 5 + Math.floor(turn);
    const lead = y > 17 ? (y - 17) % 4 === 0 : turn % 1 < 0.16;
    return lead ? "k" : "rFpgQ"[pane % 5];
  });
  stones(g, 16, 25, 31, 11, 8);
  g.type(52, 8, "g....... gG...... .gG..... ..gG.... ..GgG... .gG..... gG...... gGg..... .G......");
  g.type(1, 20, "......g. .....gG. ....gG.. ...gGg.. ....gG.. .....G..");
  return g;
}
