import { chance } from "../../landscape";
import { colours, Grid } from "../grid";
import type { Tile } from "../land";
import { draw, type Table } from "../table";
import { masonry, tiles } from "./castle";

/** A vault under the ground, lit by two torches. */

/** Wedges of stone around a dark passage; at its end there is a little light. */
const arch = (): Grid =>
  new Grid(45, 31).each((x, y) => {
    const [dx, dy] = [x - 22, Math.min(0, y - 16)];
    const far = Math.hypot(dx / 22.4, dy / 15.6);
    if (far > 1) return null;
    const inner = Math.hypot(dx / 17, dy / 11.4);
    if (inner < 1) {
      const deep = Math.hypot(dx / 17, (y - 20) / 13);
      return deep < 0.42 ? "d" : deep < 0.72 ? "c" : "b";
    }
    if (inner < 1.07) return "a";
    const wedge = y >= 16 ? Math.floor(y / 4) + 20 : Math.floor((Math.atan2(dy, dx) + Math.PI) * 3.6);
    const next = y >= 16 ? y % 4 === 3 : wedge !== Math.floor((Math.atan2(dy, dx - 1) + Math.PI) * 3.6);
    if (next) return "a";
    const light = (dx < 0 ? 1 : 0) + (chance(wedge, 4) > 0.6 ? 1 : 0) + (far > 0.94 && dx < 8 ? 1 : 0);
    return "efgh"[light];
  });

const sconce = (): Grid =>
  new Grid(9, 12).type(
    0,
    0,
    "..wvwvw.. ..cbbba.. ...cba... ...cba... ...cba... ....ca... ....ca... ..accca.. ..cba.... ..ca..... ...c..... ",
  );

/** Three frames, each in a cell of 24 rows; a dotted glow around the flame. */
function torch(): Grid {
  const all = new Grid(9, 72);
  // biome-ignore format: a table
  const frames = [
    "....r.... ....r.... ...rr.... ...roo... ..rooor.. ..royor.. ..oyyyo.. ..oywyo.. ...ywy...",
    ".....r... ......... ....rr... ....or... ...ooor.. ..roywr.. ..oyyyo.. ..oywyo.. ...ywy...",
    "......... ...r..... ...r..... ...rro... ..roor... ..royoo.. ..oyyyor. ..oywyo.. ...ywy...",
  ];
  for (const [k, rows] of frames.entries()) {
    for (let y = 0; y < 13; y++)
      for (let x = 0; x < 9; x++)
        if ((x + y) % 2 && Math.hypot(x - 4, (y - 6) * 0.75) < 4.3 - (k % 2) * 0.4) all.set(x, k * 24 + y, "h");
    all.type(0, k * 24, rows);
  }
  return all;
}

/** Links seen from the front and from the side in turn, with a shackle. */
const chain = (): Grid =>
  new Grid(7, 23)
    .type(2, 0, "cb. c.b c.b .b. .a. .c. .b. cb. c.b c.b .b. .a. .c. .b. cb. c.b .b.")
    .type(1, 16, ".ccb. c...b c...a b...a .baa.");

/** Worn slabs: some are chipped, and water stands in the hollows. */
function flagstones(): Tile {
  const floor = tiles();
  for (const [x, y, long] of [[9, 3, 5], [30, 4, 7], [52, 3, 4], [19, 6, 6], [43, 7, 7]] as const) // biome-ignore format: a table
    for (let i = 0; i < long; i++) floor.set(x + i, y, y < 5 ? "w" : "i");
  return floor;
}

// biome-ignore format: a table
export const dungeon = (): Table => ({
  ...draw("wall", colours("jabch", "17171f 22232d 282a34 30333c 3c4048"), masonry(32, 4, [0, 5, 2, 9], [0, 9, 20])),
  ...draw("arch", colours("abcdefgh", "111118 15151e 1b1b27 232434 2e3039 3a3d46 4a4e57 5e636b"), arch()),
  ...draw("sconce", colours("abcwv", "24222c 44424e 6c6a78 ffb04a c8602c"), sconce()),
  ...draw("flame", colours("royhw", "e0502c ff9838 ffd868 ffa040/.5 fffbe0".replace("ffa040/.5", "c86c30/.5")), torch()),
  ...draw("chain", colours("abc", "2a2a34 4c4c58 747684"), chain()),
  ...draw("flags", colours("odefghijkZw", "0e0e15 3c3e48 30323c 23242e 1a1922 292a34 22232c 1c1c25 181720 15131d 565c6c"), flagstones()),
});
