import { type Drawings, filed } from "../family";
/** The gear of the vampire lady: black steel and blood-red silk, edged with gold, with bat wings, rubies and roses. */
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { and, blob, diagonal, ell, mir, or, poly, rect, type Shape, tube } from "../shapes";
import { band, gauntlet, pairOfBoots, platebody, spikes } from "../templates/armour";
import { castingGlove, silkTrousers } from "../templates/cloth";
import { drop, heart, jewel, lozenge } from "../templates/jewels";

addRamps({
  night: "0b0816 221b36 3a3054 584b78 877ba8 cdc2e4",
  blood: "24040f 560a1e 8e1228 c8203a f0505a ffa8a0",
  regal: "3a141c 84381c c4701e f0a830 ffe070 fffbd0",
});

/** A bat's wing on the left: its fingers fan out from the joint, and the skin hangs in arcs between them. */
const batWing = (p: Pic, outline: string, fingers: string): Pic => {
  p.add(mir(poly(outline)), "blood", { fn: (x, y) => (y + (x > 16 ? 31 - x : x) < 13 ? 3 : 2), line: 1 });
  for (const finger of fingers.split(" ")) {
    const [x0 = 0, y0 = 0, x1 = 0, y1 = 0] = finger.split(",").map(Number);
    p.ln(x0, y0, x1, y1, "night", 4).ln(31 - x0, y0, 31 - x1, y1, "night", 3);
  }
  return p;
};

const rose = (p: Pic, x: number, y: number): Pic =>
  p.paste(
    new Pic().map(
      x - 5,
      y - 4,
      { L: "ruby 5", M: "ruby 4", R: "ruby 3", d: "ruby 2", k: "ruby 0", g: "moss 4", G: "moss 3" },
      `
      ...LL.RR...
      ..LLMkRRR..
      .LMMkLMRRd.
      .LMkLMkRRd.
      ..MkMMkRd..
      ..RMkkRRd..
      .g.RRRRd.G.
      .ggGRddgGG.
      ..gG...gG..`,
    ),
  );

const ruby = (p: Pic, x: number, y: number, r = 3): Pic => {
  p.add(heart(x, y, r + 1.6), "regal", { bevel: 3, line: 1 });
  return jewel(p, heart(x, y, r), x, y, "ruby");
};

const steelEdge = (p: Pic, shape: Shape, inner: Shape): Pic =>
  p.add(shape, "regal", { bevel: 3, line: 1 }).add(inner, "night", { k: 0.8, lift: 0.1 });

/** A tall boot on a high heel, facing left. */
const heeledBoot = (material: string, top: number): Pic =>
  new Pic()
    .add(poly("18.6,24 22.4,22 22,31.2 20,31.2"), "regal", { fn: (x) => (x < 21 ? 4 : 2) })
    .add(blob("1.2,29.4 4,26.4 9,23.4 12.4,18 21.6,17 22.8,21 21.4,25.4 16,25.6 12,28.4 8,30.8 3,31"), material, {
      k: 0.8,
      lift: 0.08,
    })
    .add(
      poly([
        [10.4, top],
        [22.6, top],
        [21.8, 20],
        [18, 22],
        [12.6, 20],
      ]),
      material,
      { k: 0.85, lift: 0.06 },
    );

const weapons: Drawings = {
  greatsword: () => {
    const p = new Pic();
    // the blade, with a vein of blood and teeth along its dark edge
    p.add(
      diagonal((u, v) => u > -12 && Math.abs(v) < Math.min(5.6, 30.6 - u)),
      "night",
      { fn: (x, y) => (x + y < 29 ? 5 : x + y < 31 ? 4 : x + y < 34 ? 2 : 3) },
    );
    p.add(
      diagonal((u, v) => u > -12 && u < 20 && v > -1.6 && v < 1.6),
      "blood",
      { fn: (x, y) => (x + y < 32 ? 5 : 4), sh: 0 },
    );
    spikes(p, "night", "19,17,23.4,19,3.4 23,13,27.4,15,3.4 15,21,19.4,23,3.4", {
      mirror: false,
      line: 0,
      tones: [4, 3],
    });
    p.add(
      diagonal((u, v) => u > -27 && u < -12 && Math.abs(v) < 2.4),
      "blood",
      { fn: (x, y) => ((x - y) & 3 ? (x + y < 32 ? 4 : 2) : 1) },
    );
    // the guard: two wings
    p.add(poly("10,20 7,17 5.6,19 4.6,15 2,15.6 2,10 6,10.6 10,14 13,18"), "blood", {
      fn: (x, y) => (x + y < 22 ? 4 : 3),
      line: 1,
    });
    p.add(poly("12,22 15,25 13,26.4 17,27.4 16.4,30 22,30 21.4,26 18,22 14,19"), "blood", {
      fn: (x) => (x < 17 ? 3 : 2),
      line: 1,
    });
    p.add(tube("11,21,3.4 8,14,2.8 2.4,10.4,1.6"), "regal", { lift: 0.08, line: 1 }).add(
      tube("11,21,3.4 18,24,2.8 21.6,29.6,1.6"),
      "regal",
      { line: 1 },
    );
    jewel(p, ell(11.4, 20.6, 3.2), 11.4, 20.6, "ruby");
    return p.add(ell(4, 28, 2.8), "regal", { k: 1, line: 1 });
  },
  longbow: () => {
    const p = new Pic();
    p.ln(4, 5, 26, 27, "blood", 5);
    p.add(
      poly("4,3.6 8,.9 12,3.4 17,.9 19,5 25,3.4 25.6,8 31,8 28,13 31.2,16 28,19.6 31.2,25 28,28 22,16 14,8"),
      "blood",
      { fn: (x, y) => (x - y < 2 ? 2 : x - y < 12 ? 4 : 3) },
    );
    p.ln(14, 7, 17, 2, "night", 4)
      .ln(18, 10, 25, 4, "night", 4)
      .ln(21, 12, 30, 8, "night", 4)
      .ln(24, 17, 30, 16, "night", 3);
    p.add(
      tube("3,6,1.8 5.4,4,2.8 11,5.4,3.4 17,9.6,4.6 21.8,14.6,4.6 26,20.6,3.4 27.4,26,2.8 25.4,28.4,1.8"),
      "night",
      { k: 1, lift: 0.2, line: 1 },
    );
    p.add(
      and(
        tube("11,5.4,5 19.4,12,6 26,20.6,5"),
        diagonal((_, v) => Math.abs(v) < 7.4),
      ),
      "regal",
      { k: 1, line: 1 },
    );
    p.add(
      and(
        tube("11,5.4,5 19.4,12,6 26,20.6,5"),
        diagonal((_, v) => Math.abs(v) < 4),
      ),
      "night",
      { fn: (x, y) => ((x + y) % 3 ? 3 : 1), line: 1 },
    );
    return p.add(ell(4.4, 5, 2), "ruby", { k: 1, line: 1 }).add(ell(26.4, 27.4, 2), "ruby", { k: 1, line: 1 });
  },
  staff: () => {
    const p = new Pic();
    p.add(
      diagonal((u, v) => u > -28 && u < 8 && Math.abs(v) < 2),
      "night",
      { fn: (x, y) => ((x - y + 40) % 6 < 2 ? (x + y < 32 ? 5 : 3) : x + y < 32 ? 4 : 2) },
    );
    p.add(poly("17,14 12,12 9,6 7.4,10 5,5 10,1.6 15,3 18,7"), "blood", {
      fn: (x, y) => (x + y < 17 ? 3 : 2),
      line: 1,
    });
    p.add(poly("18,15 20,20 26,23 22,24.6 27,27 30.4,22 29,17 25,14"), "blood", {
      fn: (x) => (x < 25 ? 3 : 2),
      line: 1,
    });
    p.add(tube("17,15,4 13,9,3.4 15,4,2.8 20,1.8,1.6"), "regal", { line: 1 }).add(
      tube("17,15,4 23,19,3.4 28,17,2.8 30.2,12,1.6"),
      "regal",
      { line: 1 },
    );
    p.add(ell(22.4, 9.6, 5.6), "ruby", { k: 1, line: 2 });
    p.px("ruby", 5, "19,7 20,6 20,7 21,6 19,8").add(or(rect(20, 15, 1.6, 4), rect(24, 14, 1.6, 2)), "ruby", {
      tone: 4,
      sh: 0,
    });
    for (const u of [-3, -15, -26])
      p.add(
        diagonal((a, v) => a > u && a < u + 4 && Math.abs(v) < 4),
        "regal",
        { bevel: 3, line: 1 },
      );
    return p;
  },
};

const crown = (): Pic => {
  const p = new Pic();
  p.add(blob("5,19 7,12 16,9 25,12 27,19 16,22"), "blood", { k: 0.9 }); // the velvet inside
  spikes(p, "night", "8,22,4,8,5 13,23,11,6,5", { tones: [5, 3] });
  batWing(p, "6,21 2.6,16 .9,7 4.6,9 7,13 9,11 11,21", "6,20,1,8 6,20,8,12");
  spikes(p, "regal", "16,22,16,.8,7 10.6,22,8,10,4 21.4,22,24,10,4", { mirror: false });
  p.add(poly("3,19 10,21.4 22,21.4 29,19 28,26.4 22,29.4 10,29.4 4,26.4"), "regal", {
    fn: (x, y) => (y < 22 ? 5 : y < 26 ? 3 : 2) - (x > 21 ? 1 : 0),
    line: 1,
  });
  p.add(mir(ell(7.4, 24, 1.8)), "ruby", { line: 1 }).add(ell(16, 4, 1.8), "ruby", { tone: 4, line: 1 });
  p.add(mir(ell(11, 26.6, 1.4)), "night", { tone: 4, line: 1 });
  return jewel(p, drop(16, 23.4, 4, 5.6), 16, 24, "ruby");
};

const armour: Drawings = {
  crown,
  cuirass: () =>
    platebody({
      metal: "night",
      trim: "regal",
      back: (p) => {
        p.add(mir(poly("12,8 8,1.2 5,2.4 7,10")), "blood", { fn: (x) => (x < 16 ? 4 : 2) });
      },
      skirt: (p) => {
        p.add(mir(poly("10,20 4,25 1.4,31 6,29 9,31.2 12.4,29 16,31.2 16,20")), "blood", {
          fn: (x, y) => ((x > 15 ? 31 - x : x) % 4 === 1 ? 1 : y < 26 ? 4 : 3),
        });
        steelEdge(
          p,
          mir(poly("9,21 14,21 14,26 9.4,30 4.6,26")),
          mir(poly("9.4,21 12.6,21 12.6,25.4 9.4,28 6.4,25.4")),
        );
      },
      chest: (p) => {
        p.ln(9, 9, 13, 16, "regal", 4)
          .ln(22, 9, 18, 16, "regal", 3)
          .ln(10, 18, 14, 17, "regal", 4)
          .ln(21, 18, 17, 17, "regal", 3);
        ruby(p, 16, 12, 3.2);
      },
      shoulders: (p) => {
        batWing(
          p,
          "9,13 9.6,6 6.4,4 4.6,.9 3.4,4 .9,4.4 2,8 .9,12 3.6,12.6 4,17 7,14",
          "8,8,4,2 8,9,2,5 8,10,2,11 8,11,5,15",
        );
        steelEdge(p, mir(poly("11,5 7.4,5 5.6,9 7.4,13 11,10.4")), mir(poly("10,6.4 8.2,6.4 7,9 8,11.2 10,9.8")));
      },
    }),
  greaves: () => {
    const p = new Pic();
    p.add(mir(poly("6,5 2.6,12 .9,25 3.4,23 4.6,29 7,25 9,31 12,10")), "blood", {
      fn: (x, y) => ((x > 15 ? 31 - x : x) % 4 === 2 ? 1 : y < 16 ? 3 : 2),
    });
    steelEdge(
      p,
      mir(poly("6,8 15.6,8 14.6,18 14,26 15,31 5.6,31 7,26 6,18")),
      mir(poly("7.4,8 14.4,8 13.4,18 12.8,26 13.4,29.4 7.4,29.4 8.2,26 7.4,18")),
    );
    p.ln(10, 21, 10, 28, null, 1).ln(22, 21, 22, 28, null, 1);
    p.add(mir(poly("10.4,11 13,16 15.4,17 13.4,20 10.4,25 7.4,20 4.6,17 8,16")), "regal", { bevel: 3, line: 1 });
    p.add(mir(poly("10.4,15.4 12.4,18 10.4,21.6 8.4,18")), "ruby", { bevel: 3 });
    steelEdge(
      p,
      poly("5,2 27,2 28,8 22,9 16,15 10,9 4,8"),
      poly("6,4.6 26,4.6 26.4,6.8 21,7.6 16,12.6 11,7.6 5.6,6.8"),
    );
    return ruby(p, 16, 6, 2.8);
  },
  gauntlets: () =>
    gauntlet({
      metal: "night",
      trim: "regal",
      back: (p) => {
        p.add(poly("8,28 1,30 3,25 .9,21 4.4,21 3.6,15.6 10,20"), "blood", { fn: (x, y) => (x + y < 26 ? 3 : 2) })
          .ln(8, 25, 4, 16, "night", 4)
          .ln(8, 26, 1, 21, "night", 4);
        p.add(poly("22,28 29,30 27,25 29.1,21 25.6,21 26.4,15.6 20,20"), "blood", { fn: () => 2 })
          .ln(22, 25, 26, 16, "night", 3)
          .ln(22, 26, 29, 21, "night", 3);
      },
      extra: (p) => {
        spikes(p, "regal", "9,7,8.6,1.4,4 13,4.6,12.8,.8,4 17,5,17,.8,4 21,8,21.6,2.4,4 27,12,29,6,4", {
          mirror: false,
          tones: [5, 3],
        });
        p.add(poly("8,22 15,25.6 22,22 22.8,24.4 15,28 7.4,24.4"), "regal", { bevel: 4, line: 1 });
        ruby(p, 15, 17.4, 2.8);
      },
    }),
  boots: () => {
    const boot = heeledBoot("night", 6);
    boot.add(poly("1.2,30.4 4,26.4 8,24 9.6,29.6 6,31"), "regal", { k: 0.9, line: 1 });
    boot.add(poly("8.6,7 12,1.4 16.6,5 21,1.4 24,7 21.4,10.4 16.6,14.6 11.6,10.4"), "regal", { bevel: 3, line: 1 });
    boot.add(poly("11,6.4 12.6,4.4 16.6,7.4 20.4,4.4 21.8,6.4 20,9.4 16.6,12 13,9.4"), "night", { k: 0.8, lift: 0.1 });
    return pairOfBoots(boot, (p) => {
      p.add(tube("11.4,17,2 17,19.6,2 22,17,2"), "regal", { bevel: 4, line: 1 });
      spikes(p, "regal", "21,16,28,12,4 21,19,28,18,4", { mirror: false });
      jewel(p, drop(16.4, 20.4, 2.8, 4), 16.4, 21, "ruby");
    });
  },
  jerkin: () => {
    const p = new Pic();
    p.add(mir(tube("9,8,6 5.4,13,5.6 4,19,4.6", false)), "night", { k: 0.9, lift: 0.12 });
    p.add(mir(poly("1.2,17 7,18.6 6,23.4 1.2,22")), "blood", { bevel: 3, line: 1 });
    p.add(mir(poly("10,19 6,25 4,31 10,28.6 16,31.2 16,19")), "night", { k: 0.8, line: 1, lift: 0.1 });
    p.add(poly("8.6,4 23.4,4 24.4,11 21.4,17 22.6,23 16,26.4 9.4,23 10.6,17 7.6,11"), "blood", {
      k: 0.75,
      line: 1,
      lift: 0.08,
    });
    p.ln(12, 13, 13, 23, null, -1).ln(20, 13, 19, 23, null, -1);
    p.add(poly("14,10 18,10 18,25 14,25"), "night", { tone: 2, on: 1 });
    for (const y of [12, 15, 18, 21]) p.ln(14, y, 17, y + 1, "regal", 5).ln(17, y, 14, y + 1, "regal", 4);
    p.add(poly("11,2 21,2 16,10"), "ink", { tone: 1, sh: 0 });
    p.add(mir(poly("11,1.4 16,10 14,12.4 3.6,9 1.4,4 5.6,5 7,1.4")), "night", { k: 0.8, line: 1, lift: 0.14 }).add(
      mir(poly("11,1.4 16,9.4 16,11.4 14.4,11.6 9.6,2.4")),
      "regal",
      { bevel: 3 },
    );
    return rose(p, 8, 8);
  },
  chaps: () => {
    const p = new Pic();
    p.add(mir(poly("6,5 16,5 16,11 14.4,20 14.4,31 6.6,31 5.4,18")), "night", { k: 0.8, lift: 0.08 });
    p.ln(16, 10, 16, 14, null, -2);
    p.add(mir(poly("5,7 11,7 12,18 11.4,31 4.6,31 1.8,24 3.4,14")), "blood", { k: 0.75, line: 1, lift: 0.06 });
    for (const y of [13, 18, 23])
      p.add(mir(rect(11.4, y, 4, 1.6)), "regal", { fn: (x) => (x < 16 ? 4 : 3), on: 1, line: 1 });
    p.add(mir(poly("3,12 7.4,15 6,18 7.6,21 4,24 1.2,20 2.6,17 .9,14.6")), "night", { tone: 3, line: 1 });
    p.add(poly("4.6,3 27.4,3 27.6,7.4 16,9.4 4.4,7.4"), "night", { fn: band(3, [5, 4, 3, 2, 2, 1], 12, 20), line: 1 });
    p.px("regal", 5, "7,5 10,5 21,5 24,5").px("regal", 3, "8,6 11,6 22,6 25,6");
    return ruby(p, 16, 5.6, 2.8);
  },
  bracers: () => {
    const one = new Pic();
    spikes(one, "night", "7,20,1.6,25,5 7,14,1.2,17,5 7,9,1,9,5", { mirror: false, tones: [5, 3] });
    one.add(poly("5,3.6 19,3.6 17.4,27 7.4,27"), "blood", { k: 0.85, lift: 0.06 });
    one.add(poly("3.8,2 20.2,2 19.6,6.4 12,9 4.4,6.4"), "regal", {
      fn: band(2, [5, 4, 3, 3, 2, 2, 1], 8, 15),
      line: 1,
    });
    one.add(poly("6,24 18.4,24 18.4,28 6,28"), "regal", { fn: band(24, [5, 4, 3, 2], 9, 15), line: 1 });
    for (const y of [12, 20])
      one.add(rect(5.4, y, 13.4, 1.8), "night", { fn: (x) => (x < 11 ? 4 : 3), on: 1, line: 1 });
    jewel(one, drop(12, 15.4, 3.6, 5.4), 12, 16, "ruby");
    return new Pic().paste(one, 11, 3, -1).paste(one, 0, 0);
  },
  hunting_boots: () => {
    const boot = heeledBoot("blood", 3);
    boot.add(poly("9.4,2 23.4,2 23,6 18.6,9.4 16.6,7 14,9.4 9.8,6"), "night", { k: 0.8, line: 1, lift: 0.15 });
    for (const y of [11, 15])
      boot
        .add(rect(10.4, y, 12, 2), "night", { fn: (x) => (x < 15 ? 4 : 2), on: 1, line: 1 })
        .px("regal", 5, [
          [14, y],
          [15, y],
          [14, y + 1],
        ])
        .px("regal", 3, [[15, y + 1]]);
    boot.add(poly("1.2,30.4 4,26.4 7,24.6 8.4,30 5,31"), "night", { k: 0.9, line: 1, lift: 0.15 });
    return pairOfBoots(boot, (p) => {
      // a dagger in the shaft
      p.add(poly("22,8 25,8 24.6,18 23.4,21 22,18"), "night", { fn: (x) => (x < 23 ? 5 : 3), line: 1 })
        .add(rect(20.4, 6.6, 6, 2), "regal", { bevel: 4, line: 1 })
        .add(rect(22.4, 2, 2.2, 4.8), "blood", { tone: 4, line: 1 });
    });
  },
  robe: () => {
    const p = new Pic();
    p.add(mir(poly("12,12 8,1.2 4,4 1.2,2.4 3,10 8,16")), "night", { fn: (x) => (x < 16 ? 4 : 3) }).add(
      mir(poly("12,12 8.6,3.6 5,6.4 5.4,10 9,14")),
      "blood",
      { tone: 2, sh: 0 },
    );
    p.add(mir(tube("10.4,11,4 6.4,15,4 3.6,20,6", false)), "blood", { k: 0.9 }).add(
      mir(poly("1,19 7,21 6,26 .9,24.4")),
      "night",
      { fn: (x) => (x % 2 ? 4 : 3), line: 1 },
    );
    // the skirt: silk that opens over black lace
    p.add(blob("12,17 20,17 25,22 30,29 26,31.2 16,31.4 6,31.2 2,29 7,22"), "blood", { k: 0.8, line: 1, lift: 0.05 });
    p.ln(11, 20, 5, 29, null, -1).ln(21, 20, 27, 29, null, -1).ln(12, 21, 8, 30, null, 1);
    p.add(poly("15,18 17,18 22,32 10,32"), "night", {
      fn: (x, y) => ((x + y) % 4 === 0 ? 5 : y % 4 === 3 ? 2 : 3),
      on: 1,
      line: 1,
    });
    p.ln(15, 18, 10, 30, "regal", 5).ln(16, 18, 21, 30, "regal", 3);
    p.add(poly("1,28.4 10,30 22,30 31,28.4 31,32 1,32"), "regal", {
      fn: (x) => (x < 12 ? 4 : x < 21 ? 3 : 2),
      onMat: "blood",
    });
    p.add(poly("10,7 14,9 18,9 22,7 21,13 19.6,18 12.4,18 11,13"), "night", { k: 0.8, line: 1, lift: 0.12 });
    p.add(rect(11.8, 16.8, 8.6, 2), "regal", { fn: band(16, [5, 4, 2], 14, 18), line: 1 });
    p.add(lozenge(16, 12, 1.8, 2.6), "ruby", { tone: 4, line: 1 });
    return rose(p, 10, 21);
  },
  silk_pants: () =>
    silkTrousers({
      cloth: "blood",
      trim: "regal",
      sash: "night",
      extra: (p) => {
        p.add(mir(poly("5,6.6 8,6.6 6.6,18 8.4,26 5.4,26 2.2,19 3.6,11")), "night", {
          fn: (x, y) => ((x + y) % 4 === 0 ? 5 : 3),
          on: 1,
          line: 1,
        });
        ruby(p, 16, 5, 2.6);
        rose(p, 22, 20);
      },
    }),
  silk_gloves: () =>
    castingGlove({
      cloth: "blood",
      trim: "regal",
      fingers: "blood",
      extra: (p) => {
        spikes(
          p,
          "night",
          "8,9.4,6.4,3.6,3.4 12.8,5.6,12,1,3.4 18,5,18.4,.8,3.4 23,8,25,2.6,3.4 27.6,15.4,30.6,11,3.4",
          { mirror: false, tones: [5, 3] },
        );
        p.add(poly("10,25 22,25 26,28.6 16,30 6,28.6"), "night", { fn: (x, y) => ((x + y) % 4 === 0 ? 5 : 3), on: 1 });
        rose(p, 16, 18);
      },
    }),
  silk_boots: () => {
    const shoe = new Pic()
      .add(poly("18.6,24 22.4,22 22,31.2 20,31.2"), "regal", { fn: (x) => (x < 21 ? 4 : 2) })
      .add(poly("13,8 20.6,8 21.8,20 13.4,20"), "night", { fn: (x, y) => ((x + y) % 4 === 0 ? 5 : x < 16 ? 4 : 3) })
      .add(
        blob("1.2,29.4 4,26.4 9,23.4 12.6,19 16,21 21.4,17.4 22.8,21 21.4,25.4 16,25.6 12,28.4 8,30.8 3,31"),
        "blood",
        { k: 0.85, line: 1, lift: 0.08 },
      );
    shoe
      .add(tube("12,17,2 16,14.6,2 21.6,16,2", false), "regal", { bevel: 4, line: 1 })
      .add(poly("11.6,7 22.4,7 22,10.4 12,10.4"), "blood", { fn: band(7, [5, 4, 3, 2], 15, 19), line: 1 });
    return pairOfBoots(shoe, (p) => rose(p, 13, 23));
  },
};

export const pictures: Drawings = filed("WB/ashlyn_*.png", { ...weapons, ...armour });
