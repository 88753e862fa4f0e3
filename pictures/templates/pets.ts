import type { Pic } from "../painter";
import { addRamps } from "../ramps";

// Furs, feathers and treats of the small companions.
addRamps({
  petToxic: "1a2410 45601a 7a9a22 b2cf34 dcf06a fbffc4",
  petCurse: "2a0a3c 581c74 8c34ac bf5ad8 e898f0 fde0ff",
  petCream: "3e2a44 8d7799 c3b2c8 ebdfe4 fcf6f2 ffffff",
  petYellow: "482012 a55a1a df9327 fac53a ffe874 fffbd2",
  petChoc: "210c14 45202b 6b3431 93503a bd7b50 ecbc8a",
  petGrey: "1e1e30 43455f 686c87 9296aa bec2cd eef0f3",
  petNight: "0a0916 1a1930 2c2b4c 44446f 6b6d9e a4a9d4",
  petRust: "2c1018 6a2426 a3402a d86a35 f7a052 ffd699",
  petSky: "122352 2a52a0 3f86d2 6ab8ee a6e0fa ecfcff",
  petLilac: "2a1650 55358c 8259bd b088e0 d8baf6 f8edff",
});

type EyeLook = "round" | "glossy" | "big" | "sleepy" | "happy";

const looks: Record<EyeLook, readonly string[]> = {
  round: ["wk", "kk", "kk"],
  glossy: ["kk", "kk", "ii"],
  big: [".kk.", "kwwk", "kwik", "kiik", ".kk."],
  sleepy: ["k.k", ".k."],
  happy: [".k.", "k.k"],
};

/** A pair of eyes whose left edges stand at `left` and `right`; `glossy` ones suit white fur. */
export function eyes(p: Pic, left: number, right: number, top: number, look: EyeLook = "round", iris = "blue 3"): Pic {
  const key = { k: "ink 1", w: "white 5", i: iris };
  const rows = looks[look].join("\n");
  return p.map(left, top, key, rows).map(right, top, key, rows);
}
