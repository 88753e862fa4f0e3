import type { Packed } from "../../src/scene/packed";
import { skyColours, skyRows } from "./land";
import { pack } from "./pack";

/** What the weather's layers show. */
export const weather = (): Record<string, Packed> => ({
  sky_winter: pack(skyColours("566f9e 7b8fbb a8b0d0 dccdd8"), skyRows()),
  sky_spring: { pal: skyColours("4f8cc4 7db2da b4d4e2 f6dfe0"), same: "sky_winter" },
  sky_summer: { pal: skyColours("3d82b8 62a4cc 9ccbd0 ecdfba"), same: "sky_winter" },
  sky_fall: { pal: skyColours("4a3f78 77528a b86a80 ffae74"), same: "sky_winter" },
});
