import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { cut, ell, or, poly, type Shape, tube } from "../shapes";
import { star } from "../templates/effects";
import { aura } from "../templates/weapons";

addRamps({
  runeSlate: "14152a 2b2e4a 444a6b 626a8e 8b95b4 c3cbdd",
  runeClay: "2a1426 4c2a35 704549 976660 bd8f7c e3c3a4",
  runeMarble: "2c2a48 686a92 9a9dbf c5c9de e9ecf5 ffffff",
  runeBasalt: "0b0916 1c1829 2f2940 484059 6a6080 a095b3",
});

interface Rune {
  stone: string;
  shape: Shape;
  /** The strokes of the sign, "x,y,width" each. */
  sign: readonly string[];
  light: string;
  /** A halo around the stone, for the stronger ones. */
  glow?: string;
}

/** A flat stone with a glowing sign cut into it. */
function rune({ stone, shape, sign, light, glow }: Rune): Pic {
  const p = new Pic();
  if (glow) aura(p, shape, glow, 3);
  p.add(shape, stone, { k: 0.7, lift: -0.05 });
  const strokes = or(...sign.map((points) => tube(points, false)));
  p.add(strokes, light, { fn: (x, y) => (x + y < 32 ? 5 : 4), line: 2 });
  return p;
}

const pebble = ell(16, 16.5, 11, 12.6);
const tablet = poly("7,6 10,3 22,3 25,6 25,27 23,29 9,29 7,27");
const shard = poly("16,1.5 25,9 26,21 20,30 11,30 5,21 7,9");
const hexagon = star(16, 16, 14.6, 12.7, 6);
const lozenge = poly("16,1.5 30,16 16,30.5 2,16");
const slab = poly("4,9 9,3 24,4 29,10 28,24 22,29 8,29 3,22");
const shield = poly("4,4 16,2 28,4 28,17 23,25 16,30.5 9,25 4,17");
const gear = or(star(16, 16, 14.8, 11.4, 8), ell(16, 16, 12));

const runes: Drawings = {
  rune_spark: () =>
    rune({ stone: "runeSlate", shape: pebble, sign: ["16,9,2.4 16,24,2.4", "10,16.5,2.4 22,16.5,2.4"], light: "zap" }),
  rune_fire: () =>
    rune({
      stone: "runeClay",
      shape: tablet,
      sign: ["16,7,2.4 21.5,17,2.4 19,24,2.4 13,24,2.4 10.5,17,2.4 16,7,2.4", "16,17,2.4 16,20,2.6"],
      light: "lava",
    }),
  rune_ice: () =>
    rune({
      stone: "runeSlate",
      shape: shard,
      sign: ["16,8,2.4 16,25,2.4", "10.5,12,2.4 21.5,21,2.4", "21.5,12,2.4 10.5,21,2.4"],
      light: "frost",
    }),
  rune_storm: () =>
    rune({ stone: "runeMarble", shape: hexagon, sign: ["19,6,2.8 12,16,2.8 20,16,2.8 13,26,2.8"], light: "amethyst" }),
  rune_flame: () =>
    rune({
      stone: "runeClay",
      shape: lozenge,
      sign: ["9.5,14,2.4 11.5,20,2.4 16,23.5,2.6 20.5,20,2.4 22.5,14,2.4", "16,8,2.8 16,18,2.8"],
      light: "lava",
      glow: "red",
    }),
  rune_frost: () =>
    rune({
      stone: "runeMarble",
      shape: slab,
      sign: ["16,8,2.6 16,25,2.6", "9,12,2.6 16,18,2.6 23,12,2.6", "11,23,2.2 21,23,2.2"],
      light: "sapphire",
      glow: "cobalt",
    }),
  rune_chain: () => {
    const p = rune({
      stone: "runeSlate",
      shape: or(ell(11, 11, 9.6), ell(21, 21, 9.6)),
      sign: [],
      light: "zap",
      glow: "zap",
    });
    const links = or(
      cut(ell(11.5, 11.5, 5.4), ell(11.5, 11.5, 2.8)),
      cut(ell(20.5, 20.5, 5.4), ell(20.5, 20.5, 2.8)),
      tube("13,13,2.6 19,19,2.6", false),
    );
    return p.add(links, "zap", { fn: (x, y) => (x + y < 32 ? 5 : 4), line: 2 });
  },
  rune_inferno: () =>
    rune({
      stone: "runeBasalt",
      shape: shield,
      sign: ["9,10,2.6 16,16,2.6 23,10,2.6", "9,17,2.6 16,23,2.6 23,17,2.6", "16,6,2.4 16,10,2.4"],
      light: "lava",
      glow: "lava",
    }),
  rune_blizzard: () =>
    rune({
      stone: "runeMarble",
      shape: gear,
      sign: ["11,10,2.4 19,9,2.4 23,14,2.4 22,21,2.4 15,23,2.4 11,19,2.4 13,15,2.4 17,16,2.2"],
      light: "cyan",
      glow: "frost",
    }),
  rune_thunder: () => {
    const spikes = poly("16,1 20,6 27,3 26,11 31,16 26,21 27,29 20,26 16,31 12,26 5,29 6,21 1,16 6,11 5,3 12,6");
    return rune({
      stone: "runeBasalt",
      shape: spikes,
      sign: ["17,7,3 11,16,3 16,16,3", "16,16,3 21,16,3 15,25,3"],
      light: "zap",
      glow: "amethyst",
    });
  },
  rune_dragonfire: () => {
    const claw = or(
      poly("16,8 27,12 27,24 16,30.5 5,24 5,12"),
      poly("5,14 2,3 11,9"),
      poly("27,14 30,3 21,9"),
      poly("13,9 16,1.5 19,9"),
    );
    const p = rune({ stone: "runeBasalt", shape: claw, sign: [], light: "lava", glow: "red" });
    p.add(or(poly("8,15 15,18 14,22 9,20"), poly("24,15 17,18 18,22 23,20")), "lava", { tone: 5, line: 2 });
    return p
      .add(tube("11,25,2 14,26,2 16,25,2 18,26,2 21,25,2", false), "lava", { tone: 4, line: 2 })
      .px("ink", 0, "12,18 12,19 19,18 19,19");
  },
  rune_wraith: () => {
    const ghost = poly("16,1.5 24,5 27,13 27,25 29,30 23,27.5 19.5,30.5 16,27.5 12.5,30.5 9,27.5 3,30 5,25 5,13 8,5");
    const p = rune({ stone: "runeBasalt", shape: ghost, sign: [], light: "slime", glow: "slime" });
    p.add(or(poly("8,11 15,14 13.5,18 9,17"), poly("24,11 17,14 18.5,18 23,17")), "slime", { tone: 5, line: 2 });
    return p.add(
      or(tube("16,20,2 16,25,2", false), tube("11,21.5,2 12.5,25,2", false), tube("21,21.5,2 19.5,25,2", false)),
      "slime",
      { tone: 4, line: 2 },
    );
  },
  rune_frost_covenant: () => {
    const p = new Pic();
    const halo = cut(ell(16, 16, 14.4), ell(16, 16, 11.6));
    aura(p, ell(16, 16, 14), "cobalt", 3);
    p.add(ell(16, 16, 13.4), "runeMarble", { fn: (x, y) => (x + y < 30 ? 2 : 1) });
    p.add(halo, "gold", { bevel: 3 });
    for (const [x, y] of [
      [16, 2.8],
      [29.2, 16],
      [16, 29.2],
      [2.8, 16],
    ] as const)
      p.add(ell(x, y, 1.9), "sapphire", { line: 1 });
    // two hands of ice that meet in the oath
    p.add(or(poly("16,5.5 20,12 26,16 20,20 16,26.5 12,20 6,16 12,12")), "frost", {
      fn: (x, y) => (x < 16 === y < 16 ? (x < 16 ? 5 : 3) : 4),
      line: 2,
    });
    return p.add(ell(16, 16, 3.4), "sapphire", { line: 2 }).px("sapphire", 5, "14,14 15,14");
  },
};

export const pictures: Drawings = filed("Items/Weapons/*.png", runes);
