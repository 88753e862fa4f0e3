import type { Packed } from "../../src/scene/packed";
import { skyColours, skyRows } from "./land";
import { pack } from "./pack";

/** The places of the bosses and of the combat zones. */
export const backdrops = (): Record<string, Packed> => ({
  sky_shadow: pack(skyColours("161026 251a3c 3a2756 553a6c"), skyRows()),
  sky_volcano: pack(skyColours("1c0e18 3a1420 6c2226 b04a2c"), skyRows()),
  sky_haunted: { pal: skyColours("101626 1c2438 2e3650 4a4c64"), same: "sky_volcano" },
  sky_abyss: pack(skyColours("040a1c 07142e 0b2244 103458"), skyRows()),
  sky_ruins: { pal: skyColours("072a3a 0c3f4e 145a64 24787a"), same: "sky_abyss" },
  sky_sea: pack(skyColours("26507c 4078a0 74a8bc bcd4cc"), skyRows()),
  sky_ruins_s: pack(skyColours("1c5068 34788a 68a8a8 b0d0bc"), skyRows()),
});
