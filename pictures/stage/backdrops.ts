/*
 * Gathers the pictures behind the scenes into one table: the skies first, then what each place
 * brings, then the edge. They are spread in that order, so a key that occurs twice keeps its later
 * entry. The edge is filled from the top of a 40 by 40 grid, and chance leaves the lowest one to
 * three rows of a column open.
 */
import { chance } from "../landscape";
import { Grid } from "./grid";
import { skyColours, skyRows } from "./land";
import { pack } from "./pack";
import { castle } from "./places/castle";
import { depths } from "./places/depths";
import { dungeon } from "./places/dungeon";
import { haunted } from "./places/haunted";
import { meadows } from "./places/meadow";
import { mountain } from "./places/mountain";
import { sea } from "./places/sea";
import { wilds } from "./places/wilds";
import { wood } from "./places/wood";
import type { Table } from "./table";

/**
 * An entry with `same` has a palette of its own but no rows, only the key of another sky, so that
 * key must stay in the table.
 */
const skies = (): Table => ({
  sky_shadow: pack(skyColours("161026 251a3c 3a2756 553a6c"), skyRows([14, 19, 24])),
  sky_volcano: pack(skyColours("1c0e18 3a1420 6c2226 b04a2c"), skyRows([14, 19, 24])),
  sky_haunted: { pal: skyColours("101626 1c2438 2e3650 4a4c64"), same: "sky_volcano" },
  sky_abyss: pack(skyColours("040a1c 07142e 0b2244 103458"), skyRows([14, 20, 27])),
  sky_ruins: { pal: skyColours("072a3a 0c3f4e 145a64 24787a"), same: "sky_abyss" },
  sky_sea: pack(skyColours("26507c 4078a0 74a8bc bcd4cc"), skyRows([14, 19, 24])),
  sky_ruins_s: pack(skyColours("1c5068 34788a 68a8a8 b0d0bc"), skyRows([22, 27, 32])),
});

/** The ground comes up to whoever stands on it: blades and stones before the lowest pixels of the picture. */
const feet = (): Grid =>
  new Grid(40, 40).each((x, y) =>
    y < 39 - (chance(x >> 1, 5) > 0.45 ? 1 : 0) - (chance(x, 9) > 0.8 ? 1 : 0) ? "a" : null,
  );

/** The places of the bosses and of the combat zones. */
export const backdrops = (): Table => ({
  ...skies(),
  ...castle(),
  ...wood(),
  ...sea(),
  ...mountain(),
  ...meadows(),
  ...dungeon(),
  ...wilds(),
  ...depths(),
  ...haunted(),
  edge: pack({ a: "#ffffff" }, feet().rows()),
});
