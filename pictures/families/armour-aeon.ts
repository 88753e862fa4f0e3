import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, cut, ell, mir, or, poly, rect, tube, turn } from "../shapes";
import {
  band,
  type Detail,
  gauntlet,
  gem,
  lone,
  pairOfBoots,
  platebody,
  platelegs,
  sabaton,
  spikes,
} from "../templates/armour";
import { cape, castingGlove, hood, robe, silkTrousers, slipper } from "../templates/cloth";
import { type HideOptions, softBoot, softGlove, trousers, tunic } from "../templates/hide";
import { drop, fingerRing, jewel, loop, lozenge, necklace } from "../templates/jewels";

addRamps({
  aurora: "1c1250 3d2f9c 6c5ae0 9d92f8 d0ccff ffffff",
  dusk: "1b1038 38205e 5e3486 8c50ac c080cc f2c4ea",
});

/** A broken wheel of light behind a piece. */
const halo =
  (x: number, y: number, radius: number, material = "aurora"): Detail =>
  (p) => {
    p.add(
      cut(ell(x, y, radius), ell(x, y, radius - 2.2), rect(x - 1.4, 0, 2.8, 32), rect(0, y - 1.4, 32, 2.8)),
      material,
      { fn: (u, v) => (u + v < x + y ? 5 : 3) },
    );
  };

/** Shards that hang in the air around a piece: "x,y" of their middles. */
const shards = (p: Pic, points: string, size = 2.2, material = "aurora"): Pic => {
  for (const point of points.split(" ")) {
    const [x = 0, y = 0] = point.split(",").map(Number);
    p.add(lozenge(x, y, size * 0.8, size * 1.3), material, { fn: (u) => (u + 0.5 < x ? 5 : 3), line: 1 });
  }
  return p;
};

const hourglass = (p: Pic, x: number, y: number, r: number): Pic =>
  p
    .add(
      poly([
        [x - r, y - r * 1.2],
        [x + r, y - r * 1.2],
        [x, y],
      ]),
      "aurora",
      { bevel: 4, line: 1 },
    )
    .add(
      poly([
        [x - r, y + r * 1.2],
        [x + r, y + r * 1.2],
        [x, y],
      ]),
      "aurora",
      { bevel: 3, line: 1 },
    )
    .add(
      poly([
        [x - r * 0.6, y + r * 1.2],
        [x + r * 0.6, y + r * 1.2],
        [x, y + r * 0.5],
      ]),
      "gold",
      { tone: 4, sh: 0 },
    )
    .add(
      or(rect(x - r - 1, y - r * 1.2 - 1.6, 2 * r + 2, 2), rect(x - r - 1, y + r * 1.2 - 0.4, 2 * r + 2, 2)),
      "gold",
      { bevel: 4, line: 1 },
    );

// --- Aeonsteel: plates that hold a wheel of light --------------------------------------------------------------------

const steel: Drawings = {
  helm: () => {
    const p = new Pic();
    halo(16, 14, 14.6)(p);
    spikes(p, "aeon", "9,13,2.6,2.4,6 12,9,9,.9,5");
    p.add(blob("16,4 22,6.4 24.4,12 23.6,20 20,27 16,31.4 12,27 8.4,20 7.6,12 10,6.4"), "aeon", {
      k: 0.8,
      line: 1,
      lift: 0.04,
    });
    p.add(poly("14.6,2 17.4,2 18,14 16,17 14,14"), "gold", { fn: (x) => (x < 16 ? 5 : 3), line: 1 });
    p.add(mir(poly("9,15 14.6,18 14,21 10,19")), "ink", { tone: 1, sh: 0 }).px("aurora", 5, "11,17 12,18 20,17 19,18");
    p.ln(12, 23, 14, 28, null, -1).ln(20, 23, 18, 28, null, -1).ln(16, 21, 16, 30, null, -1);
    return jewel(p, lozenge(16, 11, 3, 4), 16, 11, "aurora");
  },
  plate: () =>
    platebody({
      metal: "aeon",
      trim: "gold",
      belt: "aurora",
      back: halo(16, 10, 9),
      skirt: (p) => {
        p.add(mir(poly("4,22 10,21 9,31.4 5,29 1.6,31")), "dusk", { fn: (x) => (x % 5 === 1 ? 4 : 3) });
        p.add(mir(poly("8,22 13,21 13,28 9,31.4")), "aeon", { bevel: 3, line: 1 });
        p.add(poly("12,21 20,21 20,28 16,31.4 12,28"), "aeon", { fn: (x) => (x < 16 ? 4 : 2), line: 1 });
      },
      chest: (p) => jewel(p, lozenge(16, 12, 3.6, 5), 16, 12, "aurora"),
      shoulders: (p) => {
        spikes(p, "aeon", "6,7,1.2,1,5 9,6,7.6,.8,4");
        p.add(mir(ell(6, 10, 5)), "gold", { bevel: 4, line: 1 }).add(mir(ell(6, 10, 3.6)), "aurora", {
          k: 0.9,
          line: 1,
        });
        p.ln(6, 10, 6, 8, "gold", 5)
          .ln(6, 10, 8, 10, "gold", 5)
          .ln(25, 10, 25, 8, "gold", 5)
          .ln(25, 10, 27, 10, "gold", 5);
      },
    }),
  legs: () =>
    platelegs({
      metal: "aeon",
      trim: "gold",
      under: "dusk",
      belt: "aurora",
      back: (p) => p.add(mir(poly("6,6 2.4,10 1.2,27 4,24.4 7,28")), "dusk", { fn: (x) => (x % 4 === 2 ? 4 : 3) }),
      knees: (p) => {
        spikes(p, "aeon", "10,18,10,11,5 8,19,2.6,15,4");
        p.add(mir(ell(10.2, 19, 4.4)), "gold", { bevel: 4, line: 1 }).add(mir(ell(10.2, 19, 2.8)), "aurora", {
          k: 0.9,
        });
      },
      extra: (p) => jewel(p, lozenge(16, 6, 3.6, 5), 16, 6, "aurora"),
    }),
  shield: () => {
    const p = new Pic();
    for (let i = 0; i < 8; i++) {
      const blade = turn(poly("16,.9 20,5 18.6,9 13.4,9 12,5"), i * 45);
      p.add(blade, i % 2 ? "aurora" : "aeon", { fn: (x, y) => (x + y < 31 ? 4 : x + y < 38 ? 3 : 2), line: 1 });
    }
    p.add(ell(16, 16, 9.4), "gold", { bevel: 3, line: 1 }).add(ell(16, 16, 7.4), "dusk", {
      fn: (x, y) => (x + y < 30 ? 3 : 2),
      line: 1,
    });
    return hourglass(p, 16, 16, 4);
  },
  boots: () =>
    pairOfBoots(
      sabaton({
        metal: "dusk",
        trim: "gold",
        extra: (p) => {
          p.add(poly("10,8 18,8 17,17 13,21 11,17"), "aeon", { bevel: 3, line: 1 });
          p.add(poly("1.8,29.5 1.8,26 5,23 8,22 9.6,29.5"), "aeon", { k: 0.9, line: 1 });
          spikes(p, "aeon", "10,23,6,14.6,5", lone);
        },
      }),
      (p) => {
        p.add(cut(ell(17, 17, 10.6, 4), ell(17, 16, 8.4, 2.4), rect(10, 10, 13, 6.4)), "aurora", {
          fn: (x) => (x < 16 ? 5 : 4),
          line: 1,
        });
        shards(p, "4,14 28,10");
      },
    ),
  gloves: () =>
    gauntlet({
      metal: "dusk",
      trim: "gold",
      extra: (p) => {
        p.add(poly("7,13.4 23,13.4 22,18 15,22 8,18"), "aeon", { bevel: 3, line: 1 });
        p.add(poly("9,23 21,23 24.4,29 5.6,29"), "aeon", { k: 0.8, line: 1 });
        gem(p, 15, 17.4, 2.6, "aurora");
        p.add(cut(ell(15, 25, 13, 4), ell(15, 24, 10.6, 2.2), rect(7, 19, 16, 5.6)), "aurora", {
          fn: (x) => (x < 14 ? 5 : 4),
          line: 1,
        });
        shards(p, "4,16 4,8");
      },
    }),
  cape: () =>
    cape({
      cloth: "dusk",
      trim: "gold",
      hem: "fork",
      collar: (p) => {
        p.add(mir(poly("16,8 8,9 1.2,5 7,3.6 11,1.2 16,4")), "aeon", { k: 0.7, line: 1 });
        gem(p, 16, 6, 2.8, "aurora");
      },
      extra: (p) => {
        hourglass(p, 16, 18, 4.4);
      },
    }),
  ring: () => fingerRing({ metal: "aeon", back: halo(16, 9, 8), top: (p) => hourglass(p, 16, 8, 3.8) }),
  amulet: () =>
    necklace({
      chain: "gold",
      pendant: (p) => {
        p.add(cut(ell(16, 21.6, 9.4), ell(16, 21.6, 7.4)), "aeon", { bevel: 4, line: 1 });
        hourglass(p, 16, 21.6, 4);
        return loop(p, "gold", 12);
      },
    }),
};

// --- Aeonscale: plumage of the sunrise bird ---------------------------------------------------------------------------

const plume: HideOptions = { hide: "aeon", lining: "dusk", claw: "gold" };
/** Rows "top, left, right, material" of feathers that overlap downwards; give the lowest first. */
const feathers = (p: Pic, rows: readonly (readonly [number, number, number, string])[]): Pic => {
  for (const [top, left, right, material] of rows) {
    for (let x = left; x <= right; x += 4) {
      p.add(
        poly([
          [x, top],
          [x + 4, top],
          [x + 4, top + 4],
          [x + 2, top + 7],
          [x, top + 4],
        ]),
        material,
        { fn: (u) => (u < x + 2 ? 4 : 3), line: 1 },
      );
    }
  }
  return p;
};

const scale: Drawings = {
  hat: () => {
    const p = new Pic();
    spikes(p, "aurora", "22,13,31,9,5 22,11,30,3.4,5.6 20,9,25,.9,5.6", lone);
    spikes(p, "aeon", "23,16,31,15.4,5 17,9,18,.9,5.6", lone);
    p.add(blob("14,6 21,7.6 25.4,13 25,20 27.6,27 22,30.4 14,29 8,25 6.4,17 8,9.6"), "aeon", {
      k: 0.8,
      line: 1,
      lift: 0.05,
    });
    p.add(blob("9,19 15,18 17,22 14,28 9,26"), "ink", { tone: 1, sh: 0 });
    p.add(blob("11,11 8,12 3.6,15.6 1.2,21.6 6,20.4 13,18.4 16,15"), "gold", { k: 0.8, line: 1 }).ln(
      3,
      19,
      9,
      17,
      "gold",
      1,
    );
    p.map(13, 11, { k: "ink 1", a: "aurora 4", A: "aurora 5" }, "kkkk. kAak. .kkkk");
    for (const [x, y] of [
      [19, 15],
      [22, 18],
      [19, 21],
      [22, 24],
    ] as const)
      p.add(ell(x, y, 2.4), "aeon", { fn: (_u, v) => (v > y ? 2 : 4), line: 1 });
    return p;
  },
  tunic: () =>
    tunic({
      ...plume,
      extra: (p) => {
        feathers(p, [
          [25, 7, 22, "dusk"],
          [22, 9, 20, "aeon"],
        ]);
        spikes(p, "aurora", "7,13,1.2,18,5 7,11,.9,12.4,5 7,9,1,6,5.6 9,7,4.4,1.4,5.6");
        feathers(p, [
          [11, 9, 19, "aeon"],
          [7, 7, 10, "aeon"],
          [7, 18, 21, "aeon"],
        ]);
        gem(p, 16, 12, 2.8, "aurora");
      },
    }),
  pants: () =>
    trousers({
      ...plume,
      back: (p) => spikes(p, "aurora", "8,7,1,14,5.6 8,10,1,21,5.6 8,14,2,28,5.6"),
      extra: (p) =>
        feathers(p, [
          [16, 5, 11, "aeon"],
          [16, 17, 23, "aeon"],
          [12, 5, 11, "dusk"],
          [12, 17, 23, "dusk"],
          [8, 5, 23, "aeon"],
        ]).add(rect(13.6, 1.4, 5, 5), "aurora", { bevel: 4, line: 1 }),
    }),
  boots: () =>
    pairOfBoots(
      softBoot({
        ...plume,
        extra: (p) => {
          spikes(p, "gold", "7,27,1,31,5 12,28,8,31.4,5", lone);
          feathers(p, [
            [17, 12, 19, "aeon"],
            [13, 12, 19, "aeon"],
          ]);
        },
      }),
      (p) => spikes(p, "aurora", "20,21,29,19,5 20,18,30,12,5.6 19,15,27,4.4,5.6", lone),
    ),
  gloves: () => {
    const p = softGlove({
      ...plume,
      hide: "dusk",
      lining: "aeon",
      scaled: true,
      back: (q) => spikes(q, "aurora", "10,30,1.6,29,5 10,27,1,22,5.6 11,24,3,15,5 22,30,30,29,5 22,27,30.6,22,5.6"),
    });
    return feathers(p, [
      [26, 10, 18, "aeon"],
      [22, 10, 18, "aeon"],
    ]);
  },
  cape: () => {
    const p = new Pic();
    spikes(p, "dusk", "12,10,10.6,31,6 9,10,5.6,30,6 7,9,1.6,26,6 6,7,.9,19,6");
    spikes(p, "dusk", "16,10,16,31.4,7", lone);
    spikes(p, "aeon", "13,8,13,27,6 10,8,8,25,6 8,7,4,21,6 6,6,1.4,14,5.6");
    spikes(p, "aurora", "14.6,6,14.6,20,5 11,6,10.6,18,5 8,5,6,14,5");
    p.add(poly("4,4 11,1.2 21,1.2 28,4 22,8 16,9.6 10,8"), "gold", {
      fn: band(1, [5, 4, 4, 3, 3, 2, 2], 12, 20),
      line: 1,
    }).add(ell(16, 2.4, 4.4, 1.8), "ink", { tone: 1, sh: 0 });
    return gem(p, 16, 7, 2.6, "aurora");
  },
  ring: () => {
    const p = new Pic();
    p.add(
      tube("13,9,5 6.6,14,5.6 5.6,22,5.6 11,28.4,5.4 20,28.6,5 26.4,22,4.4 25.6,14,3.6 20.6,10.4,2.6 17,11.6,1.4"),
      "aeon",
      { k: 1 },
    );
    for (const [x, y] of [
      [5, 19],
      [8, 26],
      [15, 29],
      [23, 26],
      [26, 19],
    ] as const)
      p.add(ell(x + 0.5, y + 0.5, 1.2), "dusk", { tone: 4, sh: 0 });
    spikes(p, "aurora", "12,7,5,3.6,4.4 15,6,10,.9,4.4", lone);
    p.add(blob("10,7 16,4 22,6.4 25,11 19,12 15,13.4 10.6,12"), "aeon", { k: 0.9, line: 1, lift: 0.06 });
    return p.add(ell(17.5, 8, 1.6), "aurora", { tone: 5, line: 1 }).ln(19, 11, 24, 10, "ink", 1);
  },
  amulet: () =>
    necklace({
      chain: "leather",
      cord: true,
      beads: "aurora",
      pendant: (p) => {
        spikes(p, "dusk", "16,18,8,31,5 16,18,24,31,5", lone);
        spikes(p, "aeon", "15,16,2.6,24,6 17,16,29.4,24,6 16,16,16,31.4,7", lone);
        return jewel(p, drop(16, 17.4, 4.4, 5.4), 16, 18, "aurora");
      },
    }),
};

// --- Aeonweave: cloth cut from the night sky --------------------------------------------------------------------------

const sky = { cloth: "dusk", trim: "aeon" } as const;
const stars = (p: Pic, points: string) => p.px("aurora", 5, points);
/** A planet with its ring, thirteen pixels wide, around its middle. */
const planet = (p: Pic, x: number, y: number): Pic =>
  p.paste(
    new Pic().map(
      Math.round(x) - 7,
      Math.round(y) - 4,
      { L: "gold 5", M: "gold 4", D: "gold 3", e: "gold 2", R: "aurora 5", r: "aurora 4", s: "aurora 3" },
      `
      .....LLM.....
      ...LLLMMMD...
      ...LLMMMMD...
      .RRLMMMMDDss.
      R..MMMMMDe..s
      RRrrrrrrrrsss
      ..RRrrrrsss..
      ...MMDDDee...
      .....Dee.....`,
    ),
  );

const weave: Drawings = {
  tome: () => {
    const p = new Pic();
    spikes(p, "aurora", "16,12,16,.9,5 14,12,7,2,5 18,12,25,2,5", { mirror: false, tones: [5, 4] });
    p.add(poly("1.2,12 16,15 30.8,12 30.8,28 16,31.2 1.2,28"), "dusk", { bevel: 3 });
    p.add(mir(poly("3,10 10,8.4 16,12 16,28.4 10,25.6 3,26.6")), "paper", {
      fn: (x, y) => (x === 15 || x === 16 ? 1 : x < 16 ? 4 : 3) - (y > 25 ? 1 : 0),
      line: 1,
    });
    for (const y of [13, 16, 19, 22]) p.ln(5, y, 12, y, "paper", 2).ln(19, y, 26, y, "paper", 2);
    p.add(mir(or(poly("1,24 1,31 8,31"), poly("1,10 1,15 4,11"))), "gold", { bevel: 3, on: 1 });
    return planet(p, 16, 15);
  },
  hood: () =>
    hood({
      ...sky,
      eyes: "aurora",
      back: (p) => {
        halo(16, 12, 12.6, "gold")(p);
      },
      extra: (p) => {
        stars(p, "8,10 10,5 22,4 24,13 7,18 25,21 6,27 12,29 22,28");
        shards(p, "2.6,6 29.4,6 2.4,20 29.6,20");
        jewel(p, lozenge(16, 6, 3, 4), 16, 6, "aurora");
      },
    }),
  robe: () =>
    robe({
      ...sky,
      front: "aeon",
      back: halo(16, 8, 9.4, "gold"),
      mantle: (p) => {
        spikes(p, "aeon", "12,5,1,4,7 12,8,2.6,12.6,6 13,9,9,16,5");
        gem(p, 16, 9.6, 2.8, "aurora");
      },
      extra: (p) => planet(stars(p, "6,17 5,20 26,17 25,20 9,23 8,27 23,24 24,27 11,20 21,20"), 16, 24),
    }),
  pants: () =>
    silkTrousers({
      ...sky,
      sash: "aurora",
      extra: (p) => {
        stars(p, "5,12 7,20 12,23 20,12 25,15 22,23 27,20 11,19 19,17");
        planet(p, 22, 18);
      },
    }),
  boots: () =>
    pairOfBoots(slipper({ ...sky, wrap: "aurora", extra: (p) => stars(p, "8,26 12,28 15,25 19,28 20,23") }), (p) => {
      shards(p, "3.4,13 28,11 6.6,7", 2.4);
    }),
  gloves: () =>
    castingGlove({
      ...sky,
      back: (p) => {
        p.add(cut(ell(16, 15, 15, 6, -18), ell(16, 15, 12.8, 4.2, -18)), "aurora", { fn: (x) => (x < 16 ? 5 : 4) });
      },
      extra: (p) => {
        stars(p, "10,27 14,29 20,28 23,29 8,8 13,7 18,6 22,10");
        planet(p, 16, 19);
      },
    }),
  cape: () =>
    cape({
      ...sky,
      hem: "wings",
      back: halo(16, 8, 7.6, "gold"),
      extra: (p) => {
        stars(p, "9,13 23,12 8,20 25,21 12,25 21,26 6,25 14,10 19,9 27,26");
        planet(p, 16, 17);
      },
    }),
  ring: () =>
    fingerRing({ metal: "dusk", hole: 6.8, top: (p) => planet(stars(p, "7,17 6,22 10,28 20,29 25,21"), 16, 7) }),
  amulet: () =>
    necklace({
      chain: "aeon",
      beads: "aurora",
      pendant: (p) => {
        p.add(ell(16, 21.8, 9), "gold", { bevel: 3, line: 1 }).add(ell(16, 21.8, 7), "dusk", { k: 0.7, line: 1 });
        stars(p, "11,18 20,18 12,25 20,26");
        return loop(planet(p, 16, 22), "gold", 13);
      },
    }),
};

export const pictures: Drawings = {};
for (const [set, pieces] of Object.entries({ aeonsteel: steel, aeonscale: scale, aeonweave: weave })) {
  for (const [piece, draw] of Object.entries(pieces)) {
    const file = piece === "ring" || piece === "amulet" ? `${set}_${piece}` : `${piece}_${set}`;
    pictures[`Items/Armor/${file}.png`] = draw;
  }
}
