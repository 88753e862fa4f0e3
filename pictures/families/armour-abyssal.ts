import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { and, blob, ell, mir, or, poly, rect, tube } from "../shapes";
import { band, gem, lone, pairOfBoots, platebody, platelegs, sabaton, spikes } from "../templates/armour";
import { cape, castingGlove, robe, silkTrousers, slipper } from "../templates/cloth";
import { type HideOptions, scales, softGlove, trousers, tunic } from "../templates/hide";
import { drop, fingerRing, jewel, loop, necklace } from "../templates/jewels";

addRamps({
  kraken: "280a38 5a1a5e 942c7c cc4f94 f08cae ffd6dc",
  jelly: "141a58 35389c 6a62d4 a496f2 d8ccff ffffff",
  jellyglow: "3a1256 8a2c98 d04cc0 f884d4 ffc4e6 ffffff",
  lure: "0c3a34 138468 2cd08c 8cf89c dcffc0 ffffff",
});

const sucker = (p: Pic, points: string) => p.px("kraken", 5, points);
const eye = (p: Pic, x: number, y: number, r: number): Pic => {
  p.add(ell(x, y, r), "lure", { k: 0.9, line: 2 });
  return p
    .add(ell(x, y, r * 0.34, r * 0.8), "ink", { tone: 1, sh: 0 })
    .px("lure", 5, [[Math.floor(x - r * 0.6), Math.floor(y - r * 0.6)]]);
};

// --- Abyssal plate: shell, claw and tentacle ---------------------------------------------------------------------------

const plate: Drawings = {
  helm: () => {
    const p = new Pic();
    p.add(tube("17,8,3 20,2.6,2 25,2.4,1.8 28,6,1.6"), "abyssalite", {});
    spikes(p, "abyssalite", "7,13,.9,7,6 6,19,.9,17,5");
    p.add(blob("16,4 23,6 27,13 27,21 23.6,29 16,31.4 8.4,29 5,21 5,13 9,6"), "abyssalite", { k: 0.85, line: 1 });
    p.add(blob("16,17.6 24,19 23.4,26 16,29.4 8.6,26 8,19"), "ink", { tone: 1, sh: 0 });
    spikes(p, "bone", "9,18,10,25,3.4 13,18.4,13.4,23.4,3 11,28,11.4,23,3 14.6,29.4,15,25,2.6", {
      tones: [5, 4],
      line: 0,
    });
    p.add(mir(ell(10.4, 13, 3, 2.4)), "lure", { k: 1, line: 2 }).px("ink", 1, "10,12 10,13 21,12 21,13");
    p.ln(16, 5, 16, 15, null, -1).ln(15, 5, 15, 15, null, 1);
    return p.add(ell(28, 8, 2.6), "lure", { k: 1, lift: 0.3, line: 0 });
  },
  plate: () =>
    platebody({
      metal: "abyssalite",
      trim: "kraken",
      skirt: (p) => {
        p.add(mir(tube("9,21,5 6,26,4.4 2.6,27,3 2.6,30,1.6")), "kraken", { line: 1 });
        p.add(mir(tube("12.4,21,5 11,28,4 8,30,2")), "kraken", { line: 1 });
        p.add(tube("16,21,5 16.6,27,4 14.4,30,2.4"), "kraken", { line: 1 });
      },
      chest: (p) => eye(p, 16, 12, 3.4),
      shoulders: (p) => {
        spikes(p, "abyssalite", "7,6,7,.8,5 3.6,8,.9,2.4,5");
        p.add(mir(blob("1,11 3,5.6 8,4.6 11,8.6 9.6,14 5,15.6 1.4,14.4")), "abyssalite", { k: 1, line: 1, lift: 0.04 });
        p.ln(3, 9, 9, 12, null, -1).ln(28, 9, 22, 12, null, -1).px("lure", 5, "4,8 6,7 25,7 27,8");
      },
    }),
  legs: () =>
    platelegs({
      metal: "abyssalite",
      trim: "kraken",
      knees: (p) => {
        spikes(p, "abyssalite", "8,19,1.4,16,5 8,21,2,23,4");
        p.add(mir(ell(10.2, 19, 4.8, 3.8)), "abyssalite", { k: 1, line: 1, lift: 0.1 }).px(
          "lure",
          5,
          "9,18 10,18 21,18 22,18",
        );
      },
      extra: (p) => {
        p.add(mir(tube("5,5,4 2.6,11,4 4.4,15,3 2.4,18,1.6")), "kraken", { line: 1 });
        eye(p, 16, 5, 3.4);
      },
    }),
  shield: () => {
    const p = new Pic();
    p.add(mir(tube("8,8,5 3.6,5,4 5,1.8,2")), "kraken", {})
      .add(mir(tube("7,16,5 2.4,17,4 1.8,12.6,2")), "kraken", {})
      .add(mir(tube("9,25,5 4,27,4 3,30.6,2")), "kraken", {});
    p.add(poly("16,2 25,7 27,16 23,25 16,31 9,25 5,16 7,7"), "abyssalite", { k: 0.6, line: 1 });
    p.add(ell(16, 16, 8), "ink", { tone: 1, line: 1 });
    for (let i = 0; i < 10; i++) {
      const a = (i * Math.PI) / 5;
      spikes(
        p,
        "bone",
        `${16 + 8.4 * Math.cos(a)},${16 + 8.4 * Math.sin(a)},${16 + 4.4 * Math.cos(a)},${16 + 4.4 * Math.sin(a)},3.6`,
        { mirror: false, tones: [5, 4], line: 0 },
      );
    }
    return eye(p, 16, 16, 3.6);
  },
  boots: () =>
    pairOfBoots(
      sabaton({
        metal: "abyssalite",
        trim: "kraken",
        extra: (p) => {
          spikes(p, "abyssalite", "6,26,2,18,5 10,22,7,13,5", lone);
          p.px("lure", 5, "14,12 14,13 17,14 17,15 14,17");
        },
      }),
      (p) => p.add(tube("22,9,3 14,12,4 12,16,3.6 19,18,3.4 23,22,2"), "kraken", { line: 1 }),
    ),
  gloves: () => {
    const p = new Pic();
    p.add(blob("16,22 8,21 3,15 2.4,8 6,3 12,1.2 9.6,6 10,11 13,14.6 17,16"), "abyssalite", { k: 0.9, lift: 0.05 });
    p.add(blob("15,22.4 14.4,15.6 17.6,12 17.6,7 15.4,2.6 21,1.4 27,4.4 29.6,10 28,17 23,22"), "abyssalite", {
      k: 0.9,
      line: 1,
      lift: 0.05,
    });
    spikes(p, "bone", "9.6,7,13,6.4,3 10.6,11,13.6,9.6,3 17.6,9.4,14.4,8.4,3", {
      mirror: false,
      tones: [5, 4],
      line: 0,
    });
    p.add(poly("10,20 22,20 26,31 6,31"), "abyssalite", { k: 0.8, line: 1 });
    p.add(tube("6,29.4,4 13,28,4 20,29,4 26,26.6,2.4"), "kraken", { line: 1 }).add(
      tube("9,23,4 15,21.6,4 23,23,4"),
      "kraken",
      { line: 1 },
    );
    sucker(p, "9,28 13,27 17,28 12,22 17,22");
    return p.px("lure", 5, "22,6 24,9 24,13 5,9 6,13");
  },
  cape: () => {
    const p = new Pic();
    for (const path of ["8,8,7 4.6,17,6 3,25,4.4 6,29,2", "12,8,7 10,18,6 9.4,26,4.4 12.4,30,2"])
      p.add(mir(tube(path)), "kraken", { k: 0.9, line: 1 });
    p.add(tube("16,8,7 16,20,6 15,27,4 17.6,30.4,2"), "kraken", { k: 0.9, line: 1 });
    sucker(p, "5,14 4,18 3,22 10,14 10,18 9,22 15,14 15,18 15,22 21,15 21,19 22,23 26,15 27,19 28,23");
    p.add(poly("3,7 8,2 12,1.2 20,1.2 24,2 29,7 24,11 16,13 8,11"), "abyssalite", { k: 0.6, line: 1, lift: 0.04 }).add(
      ell(16, 2.4, 4.4, 1.8),
      "ink",
      { tone: 1, sh: 0 },
    );
    return eye(p, 16, 8.6, 3);
  },
  ring: () => {
    const p = new Pic();
    p.add(tube("14,29.4,4.6 7.6,26,5 5.6,19,5 9,12.6,4.6 14,9.6,4"), "kraken", { k: 1 }).add(
      tube("14,29.4,4.6 23,27,5 26.6,20,4.6 24,13,4 20,9,3 23,5,2.4 26,6.6,1.6"),
      "kraken",
      { k: 1 },
    );
    sucker(p, "8,22 9,25 12,27 22,25 23,21 8,18");
    return eye(p, 14, 7.4, 5.4);
  },
  amulet: () =>
    necklace({
      chain: "abyssalite",
      pendant: (p) => {
        p.add(mir(tube("12,25,4 7,28,3.4 5,25,1.8")), "kraken", { line: 1 }).add(
          mir(tube("14,26,4 11.6,30.4,2")),
          "kraken",
          { line: 1 },
        );
        p.add(blob("16,13.4 22,16 24,21 21,27 16,28.6 11,27 8,21 10,16"), "kraken", { k: 0.9, line: 1 });
        return loop(eye(p, 16, 21, 4.6), "abyssalite", 13);
      },
    }),
};

// --- Tidalscale: fish and ray ------------------------------------------------------------------------------------------

const fish: HideOptions = { hide: "tidal", lining: "pale", claw: "white", scaled: true };
const fin = (p: Pic, list: string, mirror = false) => spikes(p, "orange", list, { mirror, tones: [4, 2] });

/** The ribs of a scallop that spread upwards from its hinge. */
const shell = (cx: number, cy: number) => (x: number, y: number) => {
  const turn = Math.atan2(x + 0.5 - cx, cy - y) * 4.4 + 20.5;
  return (Math.floor(turn) % 2 ? 4 : 2) - (x > cx + 4 ? 1 : 0) + (Math.floor(turn) % 2 && x < cx - 4 ? 1 : 0);
};

const scale: Drawings = {
  hat: () => {
    const p = new Pic();
    fin(p, "16,9,27,1.4,7 14,8,19,.9,7 12,8,12,.9,6");
    fin(p, "22,22,31,29,6 23,20,31,22,6");
    p.add(blob("2,14 8,7.6 16,6 23,9 26,16 25,24 27,30 18,31 13,26 12,20 6,18.4"), "tidal", {
      k: 0.8,
      line: 1,
      lift: 0.04,
    });
    scales(p, "tidal");
    p.add(blob("2,14.6 7,12 13,13 14,17 8,18.8"), "tidal", { k: 0.8, line: 1 });
    p.add(poly("5,18.4 14,19.6 19,24 18.4,30.6 13,30.6 10,24"), "ink", { tone: 1, sh: 0 });
    spikes(p, "white", "6,18,6.4,22,2.6 9,18.6,9.4,23,2.6 12,19,12.6,23,2.6", {
      mirror: false,
      tones: [5, 4],
      line: 0,
    });
    p.add(tube("18,17,1.4 20,20,1.4 19.6,24,1.4"), "tidal", { tone: 1, sh: 0 }).add(
      tube("21,16,1.4 23,20,1.4 22.6,24,1.4"),
      "tidal",
      { tone: 1, sh: 0 },
    );
    return p.add(ell(13, 12, 2.6), "gold", { tone: 5, line: 2 }).px("ink", 1, "13,11 13,12 12,12");
  },
  tunic: () =>
    tunic({
      ...fish,
      extra: (p) => {
        fin(p, "7,11,.9,12,5 7,9,.9,6,5 8,7,4.4,.9,6", true);
        fin(p, "10,28,3,31,5", true);
        gem(p, 16, 12, 2.6, "white");
      },
    }),
  pants: () =>
    trousers({
      ...fish,
      back: (p) => fin(p, "6,26,.9,31,6 6,24,.9,25,5 6,12,.9,15,5 6,10,.9,8.6,5", true),
      extra: (p) =>
        p.add(mir(poly("4,26.4 10,24.4 14.4,26.4 15,31.2 9,29.4 1.6,31.2")), "orange", {
          fn: (x) => (x % 3 === 0 ? 2 : 4),
          line: 1,
        }),
    }),
  boots: () => {
    const flipper = new Pic()
      .add(poly("12,8 21.6,8 22,26 18,28 12,23"), "tidal", { k: 0.8 })
      .add(poly("1.2,31 2.6,26 .9,24 6,23.6 12,20 20,21 22.6,26 22.4,31"), "orange", {
        fn: (x, y) => ((x * 2 + y) % 8 < 2 ? 2 : y < 26 ? 4 : 3),
        line: 1,
      })
      .add(blob("11,22 14,18 21,18 22.6,24 22.6,31 15,30 11,27"), "tidal", { k: 0.8, line: 1 });
    scales(flipper, "tidal");
    flipper.add(poly("10,4 23.4,4 22.6,9 16.6,11.4 11,9"), "pale", { fn: band(4, [4, 4, 3, 3, 2], 14, 20), line: 1 });
    return pairOfBoots(flipper, (p) => fin(p, "20,17,28,17,5 20,14,27,9,6"));
  },
  gloves: () => {
    const p = softGlove({
      ...fish,
      back: (q) => q.add(poly("7,8 10,12 12,5 15,11 18,5 20,12 23,8 24,15 27,15 22,21 10,20"), "orange", { tone: 3 }),
    });
    return fin(p, "11,30,3,31,5 11,27,1.4,24,6 21,30,29,31,5 21,27,30.4,24,6");
  },
  cape: () => {
    const p = new Pic();
    p.add(tube("16,24,3.4 17.4,28,2.4 15,31,1.4"), "tidal", {});
    p.add(poly("16,3 22,4 30.8,15 31,20 24,20 19,26 16,28 13,26 8,20 1,20 1.2,15 10,4"), "tidal", {
      k: 0.6,
      lift: 0.04,
    });
    p.add(mir(poly("1.2,15 5,11 7,16 8,20 1,20")), "pale", { bevel: 3, on: 1, line: 1 });
    p.ln(16, 8, 16, 26, null, -1).ln(12, 9, 9, 18, null, -1).ln(20, 9, 23, 18, null, -1).ln(13, 9, 12, 22, null, 1);
    p.add(or(ell(10, 12, 1.3), ell(22, 12, 1.3), ell(13, 17, 1.3), ell(19, 17, 1.3), ell(16, 21, 1.3)), "pale", {
      tone: 5,
      sh: 0,
    });
    p.add(poly("9,3 12,1.2 20,1.2 23,3 21,7 16,8.6 11,7"), "orange", {
      fn: band(1, [4, 4, 3, 3, 2, 2], 13, 20),
      line: 1,
    }).add(ell(16, 2.4, 3.6, 1.5), "ink", { tone: 1, sh: 0 });
    return gem(p, 16, 6.4, 2.2, "white");
  },
  ring: () =>
    fingerRing({
      metal: "tidal",
      top: (p) => {
        p.add(blob("16,15 10,13 6,8.6 7,4 11,1.6 16,1 21,1.6 25,4 26,8.6 22,13"), "orange", {
          fn: shell(16, 15),
          line: 1,
        });
        p.add(mir(ell(8.6, 14, 2)), "tidal", { line: 1, lift: 0.2 });
        return p.add(ell(16, 11, 4), "white", { k: 1, line: 2 });
      },
    }),
  amulet: () =>
    necklace({
      chain: "leather",
      cord: true,
      beads: "white",
      pendant: (p) => {
        spikes(p, "white", "9,16,7.6,24,5 23,16,24.4,24,5", { mirror: false, tones: [5, 3] });
        p.add(blob("16,31 10,27.6 7.6,21 10,16 16,14 22,16 24.4,21 22,27.6"), "orange", { fn: shell(16, 30), line: 1 });
        return gem(loop(p, "tidal", 14), 16, 27, 2.6, "white");
      },
    }),
};

// --- Abyssweave: the drifting jellyfish -----------------------------------------------------------------------------------

const veil = { cloth: "jelly", trim: "jellyglow" } as const;
const strands = (p: Pic, list: string, mirror = true): Pic => {
  for (const path of list.split("|")) p.add(mirror ? mir(tube(path)) : tube(path), "jellyglow", { k: 0.9 });
  return p;
};
const jellyfish = (p: Pic, x: number, y: number): Pic =>
  p.paste(
    new Pic().map(
      Math.round(x) - 5,
      Math.round(y) - 5,
      { W: "jellyglow 5", L: "jellyglow 4", M: "jellyglow 3", D: "jellyglow 2" },
      `
      ...LLLM...
      ..LWWLMM..
      .LWLLLMMM.
      .LLLLMMMD.
      LLMMMMMMDD
      L.M.LM.D.D
      ..M.L..D..
      .M..LM..D.
      ....L.....`,
    ),
  );

const weave: Drawings = {
  tome: () => {
    const p = new Pic();
    strands(
      p,
      "8,24,3 5,28,2.6 7.4,31,1.6|14,25,3 12,29,2.6 14,31.2,1.6|21,25,3 23,29,2.6 20.4,31.2,1.6|26,22,3 29.4,26,2.6 27,30.6,1.6",
      false,
    );
    p.add(poly("8,5 28,5 28,27 8,27"), "jelly", { tone: 1 }).add(poly("5,3 24,3 27,6 27,25 8,25 5,22"), "paper", {
      fn: (x, y) => (y > 22 ? (y & 1 ? 2 : 4) : x & 1 ? 2 : 4),
    });
    p.add(rect(4, 2, 21, 21), "jelly", { bevel: 3 }).add(rect(4, 2, 3, 21), "jellyglow", {
      fn: (x, y) => (y % 6 === 5 ? 1 : x < 5 ? 5 : x < 6 ? 4 : 2),
    });
    p.add(or(poly("20,2 25,2 25,7"), poly("25,18 25,23 20,23")), "jellyglow", { bevel: 3, line: 1 });
    return jellyfish(p, 16, 13);
  },
  hood: () => {
    const p = new Pic();
    strands(p, "7,18,4 4,23,3.4 6.4,27,3 3.4,31,1.8|10,20,4 9,26,3.4 11,31,1.8");
    p.add(poly("9,16 23,16 22,26 16,29 10,26"), "ink", { tone: 1 });
    p.add(
      blob("16,1.2 24,3.6 29,10 30.4,17 27,19.4 24,17.4 20,20 16,17.8 12,20 8,17.4 5,19.4 1.6,17 3,10 8,3.6"),
      "jelly",
      { k: 0.9, line: 1, lift: 0.06 },
    );
    p.add(
      tube("2,16.6,2.4 5,18.6,2.4 8,16.8,2.4 12,19,2.4 16,17,2.4 20,19,2.4 24,16.8,2.4 27,18.6,2.4 30,16.6,2.4"),
      "jellyglow",
      { fn: (x) => (x < 13 ? 5 : 4), on: 1 },
    );
    p.add(or(ell(11, 10, 2, 3), ell(16.4, 8.4, 2.2, 3.4), ell(22, 10, 2, 3)), "jellyglow", { tone: 4, sh: 0 });
    return p.px("lure", 5, "12,22 13,22 18,22 19,22 13,23 18,23");
  },
  robe: () =>
    robe({
      ...veil,
      back: (p) => strands(p, "6,22,3.4 3,27,3 5,31,1.8"),
      mantle: (p) => {
        p.add(blob("16,3 25,3 30,8 30.6,12.4 27,14 24,12.4 20,15 16,13 12,15 8,12.4 5,14 1.4,12.4 2,8 7,3"), "jelly", {
          k: 0.8,
          line: 1,
          lift: 0.08,
        });
        p.add(tube("1.8,12,2 5,13.4,2 8,12,2 12,14.4,2 16,12.6,2 20,14.4,2 24,12,2 27,13.4,2 30,12,2"), "jellyglow", {
          tone: 4,
          on: 1,
        });
        p.add(ell(16, 3, 4.6, 2.6), "ink", { tone: 1, sh: 0 });
        gem(p, 16, 8.4, 2.6, "lure");
      },
      extra: (p) => strands(p, "12.6,20,2.6 11,25,2.6 13,30,1.8"),
    }),
  pants: () =>
    silkTrousers({
      ...veil,
      extra: (p) => {
        strands(p, "7,7,2.4 5,13,2.4 8,18,2.4 5.4,23,1.6|12,7,2.4 13.4,14,2.4 11,20,1.6");
        gem(p, 16, 4.4, 2.6, "lure");
      },
    }),
  boots: () =>
    pairOfBoots(slipper({ ...veil, wrap: "jelly", extra: (p) => p.px("lure", 5, "7,26 11,24 15,26 19,24") }), (p) =>
      p.add(or(ell(12, 8, 2.4), ell(15.4, 9, 2.4), ell(19, 9, 2.4), ell(22, 8, 2.4)), "jellyglow", {
        k: 1,
        line: 1,
        lift: 0.1,
      }),
    ),
  gloves: () =>
    castingGlove({
      ...veil,
      back: (p) => strands(p, "9,26,3 4,22,3 5,16,2.6 2.4,11,1.6"),
      extra: (p) => {
        p.px("lure", 5, "8,8 12,5 18,5 23,8 27,15");
        jellyfish(p, 16, 19);
      },
    }),
  cape: () => {
    const p = new Pic();
    strands(p, "6,20,3.4 3.4,25,3 5.6,30.6,1.8|12,20,3.4 10.4,26,3 12.4,31,1.8");
    strands(p, "16,20,3.4 17.4,26,3 15.4,31,1.8", false);
    p.paste(cape({ ...veil, hem: "scallop", bottom: 13.6, extra: (q) => jellyfish(q, 16, 16) }), 0, -4);
    p.add(poly("7,1.2 25,1.2 24.4,5 16,7.4 7.6,5"), "jellyglow", { fn: band(1, [4, 4, 3, 2, 2], 13, 20), line: 1 });
    return gem(p, 16, 4.6, 2.2, "lure");
  },
  ring: () =>
    fingerRing({
      metal: "jelly",
      hole: 7,
      top: (p) => {
        p.add(ell(16, 8, 7), "jelly", { k: 0.9, line: 1, lift: 0.08 }).add(ell(16, 8, 5.2), "sapphire", {
          tone: 1,
          sh: 0,
        });
        return jellyfish(p, 16, 8).px("white", 5, "11,5 12,4");
      },
    }),
  amulet: () =>
    necklace({
      chain: "jelly",
      beads: "lure",
      pendant: (p) => {
        strands(p, "11,22,2.6 9,26,2.6 11,31,1.6|14.4,22,2.6 14,27,2.4 15,31.2,1.4");
        p.add(and(ell(16, 22.4, 9, 9), rect(0, 0, 32, 23)), "jelly", { k: 0.9, line: 1, lift: 0.05 }).add(
          rect(7, 21.6, 18, 2),
          "jellyglow",
          { tone: 4, line: 1 },
        );
        return loop(jewel(p, drop(16, 18.4, 2.8, 3.6), 16, 18.6, "lure"), "jellyglow", 13);
      },
    }),
};

export const pictures: Drawings = {};
for (const [set, pieces] of Object.entries({ abyssal: plate, tidalscale: scale, abyssweave: weave })) {
  for (const [piece, draw] of Object.entries(pieces)) {
    const file = piece === "ring" || piece === "amulet" ? `${set}_${piece}` : `${piece}_${set}`;
    pictures[`Items/Armor/${file}.png`] = draw;
  }
}
