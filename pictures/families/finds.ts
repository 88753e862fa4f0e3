import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { and, blob, cut, ell, mir, move, or, poly, rect, type Shape, scale, tube } from "../shapes";
import { tome } from "../templates/cloth";
import { glow, star } from "../templates/effects";
import { necklace } from "../templates/jewels";
import { arm, aura, even, ferrule, glint, odd, shaft } from "../templates/weapons";

// Pictures name a ramp by string, so these keys must match the cloth passed to tome below. The six
// shades run from dark to light, as many as the tones 0 to 5 used here.
addRamps({
  nightTome: "0a1020 14273f 1f4361 2f6a86 55a2ad a9e3d4",
  amberTome: "2a1522 5a2a2c 8a4630 bb6e35 e2a24c fbdc90",
});

/** A round whistle with its mouthpiece to the right and a ring to hang it by. */
function whistle(metal: string, cord: string): Pic {
  const p = new Pic();
  p.add(tube("5,12,1.8 3,6,1.8 9,2.6,1.8 18,3,1.8 24,6,1.8"), cord, { bevel: 3 });
  p.add(cut(ell(6, 13.4, 3), ell(6, 13.4, 1.3)), metal, { bevel: 3 });
  // The tone falls from top to bottom: row 11 gives 5, row 13 gives 3 and row 16 gives 2.
  p.add(poly("12,10 30,10 30,17.6 19,18.4"), metal, { fn: (_, y) => (y < 12 ? 5 : y < 15 ? 3 : 2) });
  p.add(ell(13, 19, 9.6), metal, { line: 1 });
  // The round body has just covered the left end of the mouthpiece. This paints the top of the
  // joint again, so that the bright edge runs on without a break at the curve.
  p.add(poly("12,10 19,10 19,13.4 14,13.4"), metal, { fn: (_, y) => (y < 12 ? 5 : 4), sh: 0 });
  return p.add(rect(18, 9, 4, 4), "ink", { tone: 0, sh: 0 });
}

/** A quiver on the diagonal, arrows looking out of its mouth. */
function quiver(leather: string, trim: string, feathers: readonly string[]): Pic {
  const p = new Pic();
  feathers.forEach((feather, i) => {
    // Three feathers land at -6, 0 and 6 across the quiver. The 1 is the middle index of three, so
    // a longer list would lean to one side.
    const v = (i - 1) * 6;
    shaft(p, 4, 16, "wood", 1.6);
    p.add(
      odd([
        [6, v - 3],
        [20, v - 3],
        [24 - Math.abs(v) * 0.4, v],
        [20, v + 3],
        [6, v + 3],
      ]),
      feather,
      {
        line: 1,
        // Comparing with v moves the light along with the feather, so each is lit on its own upper
        // left half. There every fourth diagonal is brighter: for v 0, pixel 20,8 gives -3 < 0 and
        // 12 & 3 = 0, so 5, while 21,8 gives 13 & 3 = 1, so 4.
        fn: (x, y) => (x + y - 31 < v ? ((x - y) & 3 ? 4 : 5) : 2),
      },
    );
  });
  // The bag follows the arrows so that it hides their lower ends, and the trim bands then go over
  // the bag.
  p.add(odd("-26,-4 6,-10 6,10 -26,4 -28,0"), leather, { k: 0.9, line: 1 });
  p.add(odd("2,-11 8,-11 8,11 2,11"), trim, { fn: (x, y) => (x + y < 26 ? 5 : x + y < 33 ? 3 : 2), line: 1 });
  return p.add(odd("-22,-6 -18,-7 -18,7 -22,6"), trim, {
    fn: (x, y) => (x + y < 28 ? 5 : x + y < 33 ? 3 : 2),
    line: 1,
  });
}

const gear: Drawings = {
  petwhistle: () => {
    const p = whistle("gold", "red");
    // The mark is nine letters wide and seven rows high, so a start at 8,16 sets it about the
    // middle of the body, which whistle draws at 13,19.
    return p.map(8, 16, { k: "gold 0" }, "..kk.kk.. ..kk.kk.. kk.....kk kk.kkk.kk ..kkkkk.. .kkkkkkk. .kkkkkkk.");
  },
  petwhistle1: () => {
    const p = whistle("steel", "green");
    return p.add(star(13, 19.6, 5.4, 2.3, 5), "emerald", { bevel: 4, line: 2 });
  },
  runicquiver: () =>
    quiver("purple", "gold", ["white", "blue", "red"]).map(
      8,
      15,
      { c: "cyan 5", k: "purple 0" },
      `..kkk..
       .kkckk.
       kkckckk
       kckckck
       kkckckk
       .kkckk.
       ..kkk..`,
    ),
  wraithquiver: () => {
    const p = new Pic();
    aura(p, odd("-26,-5 10,-11 24,-7 24,7 10,11 -26,5"), "slime", 1);
    p.add(or(arm("6,-6,3 18,-9,3 23,-5,1"), arm("8,0,3.4 18,2,3 28,-1,1"), arm("6,6,3 16,10,3 21,6,1")), "slime", {
      line: 1,
      lift: 0.1,
    });
    // The bag and the band at its mouth repeat the outlines in quiver, so a change of shape there
    // has to be made here as well. They come after the arms, whose near ends they cover.
    p.add(odd("-26,-4 6,-10 6,10 -26,4 -28,0"), "hair", { k: 0.9, line: 1 });
    p.add(odd("2,-11 8,-11 8,11 2,11"), "bone", { fn: (x, y) => (x + y < 26 ? 5 : x + y < 33 ? 3 : 2), line: 1 });
    return p.map(
      8,
      15,
      { b: "bone 5", m: "bone 4", d: "bone 2", k: "ink 0", g: "slime 5" },
      ".bbbbb. bbbbbbm bkkbkkm bkgbkgm mbbkbmd .bkbkd. .m.m.d.",
    );
  },
  berserkersigil: () => {
    const p = new Pic();
    p.add(ell(16, 16, 14), "red", { k: 0.6, lift: -0.15 }).add(cut(ell(16, 16, 14.2), ell(16, 16, 11.6)), "iron", {
      bevel: 3,
      line: 2,
    });
    // One axe is finished, haft and blade, before the other starts, so the mirrored one lies
    // wholly on top where they cross.
    for (const mirrored of [false, true]) {
      // A Shape answers for one point, so asking it at 32 - x flips it about x = 16: the foot of
      // the haft at 9 turns up at 23.
      const side = (shape: Shape): Shape => (mirrored ? (x, y) => shape(32 - x, y) : shape);
      p.add(side(tube("9,25,2.6 22,8,2.6", false)), "wood", { tone: 4, line: 2 });
      p.add(side(blob("17,6 21,4.6 26,7.6 27,13 23.4,14.6 22.6,11.4 19.4,11")), "gold", { bevel: 4, line: 2 });
    }
    return p;
  },
  wraithsigil: () => {
    const p = new Pic();
    const frame = star(16, 16, 15, 11.4, 6);
    p.add(frame, "hair", { k: 0.7, lift: -0.05 });
    p.add(cut(ell(16, 16, 11), ell(16, 16, 9)), "slime", { tone: 4, line: 2 });
    p.add(blob("16,7.6 21,10 22.4,16 22.4,22 20,21 18,24 16,21.6 14,24 12,21 9.6,22 9.6,16 11,10"), "ghost", {
      line: 2,
    });
    // The six single pixels sit near the tips of the six-pointed frame. They are placed by hand
    // and do not follow if the star is moved or resized.
    return p
      .map(12, 13, { k: "ink 0", g: "slime 5" }, "kkk.kkk kgk.kgk kkk.kkk ....... ...k... ...k...")
      .px("slime", 5, "16,1 2,9 29,9 2,22 29,22 16,30");
  },
  gembag: () => {
    const p = new Pic();
    // The three stones end in flat bases at row 10. The bag and its collar, which spans rows 8.6
    // to 12.6, come later and hide them.
    p.add(poly("6,10 9,4 13,3 15,10"), "ruby", { bevel: 4 }).add(poly("13,10 16,1.6 20,10"), "diamond", {
      bevel: 4,
      line: 1,
    });
    p.add(poly("18,10 21,4 25,5 26,10"), "emerald", { bevel: 4, line: 1 });
    p.add(blob("8,12 24,12 29,21 27,29 16,30 5,29 3,21"), "leather", { line: 1 }).add(
      poly("5,8.6 27,8.6 25,12.6 7,12.6"),
      "leather",
      { fn: (x) => (x % 4 === 0 ? 2 : 4), line: 1 },
    );
    p.add(tube("7,13.4,2.4 16,14.4,2.4 25,13.4,2.4"), "gold", { bevel: 4, line: 1 });
    return p.add(poly("16,17 21,21 16,27 11,21"), "sapphire", {
      // Four facets meet at 16,21, level with the widest corners of the stone, and run from 5 at
      // the upper left to 2 at the lower right.
      fn: (x, y) => (y < 21 ? (x < 16 ? 5 : 4) : x < 16 ? 3 : 2),
      line: 2,
    });
  },
  underwaterchest: () => {
    const p = new Pic();
    p.add(poly("4,14 4,8 8,4.6 24,4.6 28,8 28,14"), "abyssalite", { fn: (_, y) => (y % 4 === 0 ? 1 : y < 7 ? 4 : 2) });
    // The dark gap and the gold go in before the front panel. That panel starts at row 18 and cuts
    // off the lower part of the heap, so the treasure seems to lie inside.
    p.add(rect(5, 13, 22, 5), "ink", { tone: 0 }).add(or(ell(10, 17, 3), ell(16, 16, 4), ell(22, 17, 3.4)), "gold", {
      line: 1,
    });
    p.add(or(ell(13, 14, 1.8), ell(20, 14.4, 1.6)), "white", { line: 1 });
    p.add(rect(4, 18, 24, 11), "abyssalite", { fn: (x, y) => (y % 4 === 1 ? 1 : x < 12 ? 3 : 2), line: 2 });
    p.add(or(rect(4, 18, 4, 11), rect(24, 18, 4, 11), rect(4, 18, 24, 2)), "copper", { bevel: 3, line: 0 })
      .add(rect(13, 17, 6, 6), "copper", { bevel: 4, line: 2 })
      .px("ink", 0, "15,19 16,19 15,20 16,20 15,21");
    p.add(star(7, 26, 4, 1.8, 5), "krakenskin", { bevel: 4, line: 1 }).add(
      tube("27,30,2 25,26,2 28,22,1.8 26,18,1.4"),
      "green",
      { line: 1 },
    );
    return p.add(or(cut(ell(6, 4, 2), ell(6, 4, 0.8)), ell(26, 2.6, 1.2), ell(3, 9, 1)), "cyan", { tone: 5 });
  },
  birdnest: () => {
    const p = new Pic();
    // The far side of the nest comes first, then the eggs, then the front wall, which hides their
    // lower ends.
    p.add(ell(16, 17, 13, 4.6), "bark", { tone: 1 });
    p.add(ell(10.4, 14.4, 4, 5.4, -12), "cyan", { line: 1 })
      .add(ell(21.6, 14.4, 4, 5.4, 12), "cyan", { line: 1 })
      .add(ell(16, 13.4, 4.4, 6), "cyan", { line: 1 });
    p.px("tidal", 2, "15,10 18,12 14,14 9,12 11,15 21,12 23,15");
    p.add(blob("2,16 8,19 16,20 24,19 30,16 28,24 22,29 10,29 4,24"), "wood", {
      // At 8,20 the sum is 8 + 40 + 2 = 50, and 50 & 3 = 2 picks tone 3; one pixel to the right 51
      // picks tone 1. The x >> 2 term shifts the pattern a step every four columns, which breaks
      // up plain stripes. The mask keeps the index within 0 to 3, so ?? 3 only satisfies the type.
      fn: (x, y) => [4, 2, 3, 1][(x + y * 2 + (x >> 2)) & 3] ?? 3,
      line: 1,
    });
    return p
      .ln(2, 21, 9, 24, "paper", 3)
      .ln(12, 22, 22, 25, "paper", 3)
      .ln(20, 21, 29, 18, "paper", 4)
      .ln(1, 17, 5, 18, "wood", 4)
      .ln(29, 22, 31, 20, "wood", 3)
      .px("green", 4, "6,27 7,26 27,25 28,24");
  },
  rubberducky: () => {
    const p = new Pic();
    p.add(poly("26,17 30.6,11.6 29.4,22"), "topaz", { bevel: 3 });
    p.add(blob("4,19 9,15.6 16,17 22,16.4 28,16 29,22 25,27.6 16,29 7,27 3,23"), "topaz", {});
    p.add(ell(11.6, 10.6, 7.6), "topaz", { line: 1 });
    p.add(blob("14,20 22,19 25,21.4 21,25 15,24.6"), "topaz", { line: 1 });
    p.add(or(poly("5.4,10.4 1,11.4 1.4,14.4 6,14.4"), ell(4.4, 12.4, 2.6, 1.8)), "orange", { bevel: 3, line: 1 }).ln(
      2,
      13,
      6,
      13,
      null,
      -2,
    );
    // White goes on second because it replaces one of the six ink pixels, the one at 8,8.
    p.px("ink", 0, "8,8 9,8 8,9 9,9 8,10 9,10").px("white", 5, "8,8");
    return p.add(tube("2,29.4,1.8 9,28.4,1.8 16,29.6,1.8 23,28.4,1.8 30,29.4,1.8"), "cyan", { tone: 4, line: 1 });
  },
  oldboot: () => {
    const p = new Pic();
    p.add(poly("8,4 19.4,3 19.4,16 28,19.6 30,24 29.4,27 7,27 6,20"), "brown", { k: 0.8 });
    p.add(poly("5.4,26 30,26 30,29.4 20,29.4 19,28 12,28 11,29.6 5.4,29.6"), "dark", { bevel: 3, line: 1 });
    p.add(ell(13.6, 4.4, 5.8, 2), "ink", { tone: 0, sh: 0 });
    for (const y of [9, 12, 15]) p.ln(14, y, 20, y - 1, "paper", 3);
    // The hole has to precede the toes, since the pink pixels lie inside it.
    p.add(poly("24,20 29.6,22.6 29.6,25 25,24"), "ink", { tone: 0, sh: 0 }).px("pink", 4, "26,23 27,23 28,24");
    p.add(rect(8, 19, 5, 5), "leather", { bevel: 4, line: 1 }).px("paper", 4, "8,19 12,19 8,23 12,23");
    return p.add(tube("7,9,2 4,13,2 6,18,1.8 3,23,1.2"), "moss", { line: 1 });
  },
  pearl: () => {
    const p = new Pic();
    const fan: Shape = blob("16,2 25,5 30,13 27,19 16,20 5,19 2,13 7,5");
    p.add(fan, "pink", {
      // Ribs fan out from 15.5,24, below the shell. The angle is cut into steps of a seventh of a
      // radian and every third step is dark: pixel 18,10 gives about 12.2, rounded to 12, which
      // divides by 3, so tone 2.
      fn: (x, y) => (Math.round((Math.atan2(y - 24, x - 15.5) + Math.PI) * 7) % 3 === 0 ? 2 : y < 7 ? 4 : 3),
    });
    p.add(blob("3,20 16,17 29,20 26,27 16,30 6,27"), "pink", {
      // Ribs fall on columns 5, 10, 15, 20 and 25. Left of 15 the remainder is -0, which still
      // equals 0, so the test works on both sides.
      fn: (x, y) => (y < 21 ? 1 : (x - 15) % 5 === 0 ? 2 : x < 13 ? 4 : 3),
      line: 2,
    });
    return glint(p.add(ell(16, 17, 7), "white", { line: 2 }).px("pink", 4, "18,21 19,20 20,19"), 26, 6, "white", 2);
  },
  pearlring: () => {
    // The hole sits 0.6 lower than the ring, which makes the band thicker under the pearl: about
    // 4.4 at the top against 3.2 at the bottom.
    const p = new Pic().add(cut(ell(16, 20, 10.6), ell(16, 20.6, 6.8)), "titanium", { k: 1.1 });
    p.add(mir(tube("11,12,3 8,8,2.2 10,5,1.2")), "titanium", { line: 1 });
    return glint(p.add(ell(16, 8, 6.2), "white", { line: 2 }).px("pink", 4, "18,12 19,11"), 26, 6, "white", 1);
  },
  topazamulet: () => {
    const p = necklace({ chain: "gold" }).add(star(16, 21, 9.4, 6.6, 8), "gold", { bevel: 3, line: 1 });
    return p.add(star(16, 21, 6, 5.2, 6), "topaz", {
      // Slanting bands by x + y: 16,16 gives 32 and tone 5, the centre 16,21 gives 37 and tone 4,
      // and 20,22 gives 42 and tone 2.
      fn: (x, y) => (x + y < 33 ? 5 : x + y < 38 ? 4 : x + y < 42 ? 3 : 2),
      line: 2,
    });
  },
  amethystamulet: () => {
    const p = necklace({ chain: "titanium" }).add(mir(tube("16,13,3 9,15,2.6 8,22,2.2 12,26,1.4")), "titanium", {
      line: 1,
    });
    return p.add(poly("16,13 21.6,18 16,30.6 10.4,18"), "amethyst", {
      // Row 18 is where the side corners of the stone lie, so the change from two facets to three
      // follows its widest line.
      fn: (x, y) => (y < 18 ? (x < 16 ? 5 : 4) : x < 14 ? 4 : x < 17 ? 3 : 2),
      line: 2,
    });
  },
  wraithessence: () => {
    const p = new Pic();
    const flame = blob("16,1.6 19,8 24,10 27,6 28,17 25,25 20,29.6 12,29.6 6,25 4,17 6,9 10,13 12,8");
    glow(p, flame, 16, 24, "slime", [1, 2, 3]);
    p.add(blob("16,12 21,14 22.4,19 20,25 16,28 12,25 9.6,19 11,14"), "ghost", { line: 1 });
    return p.map(11, 17, { k: "ink 0" }, "kkk..kkk kkk..kkk .kk..kk. ........ ...kk... ...kk...");
  },
};

const tools: Drawings = {
  arrowshafts: () => {
    const p = new Pic();
    for (const v of [-9, -3, 3, 9]) {
      // The outer shafts are shorter, so the bundle has rounded ends: 9 gives -16.3 to 16.3, and 3
      // gives -18.1 to 18.1.
      const [from, to] = [-19 + Math.abs(v) * 0.3, 19 - Math.abs(v) * 0.3];
      p.add(
        odd([
          [from, v - 2],
          [to, v - 2],
          [to, v + 2],
          [from, v + 2],
        ]),
        "wood",
        { fn: (x, y) => (x + y - 31 < v ? 4 : 2), line: 2 },
      );
      p.add(
        odd([
          [to - 2, v - 2],
          [to + 1, v - 2],
          [to + 1, v + 2],
          [to - 2, v + 2],
        ]),
        "paper",
        { tone: 4, sh: 0 },
      );
    }
    // Both bands go on after the loop so that they lie across the finished shafts.
    ferrule(p, -9, -6, "red", 13);
    return ferrule(p, 6, 9, "red", 13);
  },
  tomeofabyssalknowledge: () => {
    const p = tome({ cloth: "nightTome", trim: "abyssalite" });
    // The arms start on or near the rim of the eye, which is added afterwards and covers their
    // thick roots.
    p.add(
      or(
        tube("16,9,2.4 16,4.6,2 18,4,1"),
        tube("12,11,2.4 9,8.4,2 9.6,6,1"),
        tube("20,11,2.4 23,8.4,2 22,6,1"),
        tube("13,18,2.4 10,20.4,2 10.4,23,1"),
        tube("19,18,2.4 22,20,2 21.6,23,1"),
        tube("16,19,2.4 16,23,1.4"),
      ),
      "abyssalite",
      {
        line: 1,
      },
    );
    return p
      .add(ell(16, 14, 6, 5), "gold", { line: 2 })
      .add(ell(16, 14, 1.5, 4.4), "ink", { tone: 0, sh: 0 })
      .px("gold", 5, "12,12 13,11");
  },
  gatheringpass: () => {
    const p = new Pic();
    p.add(poly("6,5 26,5 26,27 6,27"), "paper", { fn: (x) => (x < 9 ? 2 : x > 23 ? 3 : 4) });
    p.add(or(rect(3, 3, 26, 4), rect(3, 25, 26, 4)), "paper", {
      // The two rolls lie 22 rows apart, so the remainder shades them alike: rows 3 and 25 both
      // give 3 and tone 5, while rows 6 and 28 both give 6 and tone 2.
      fn: (_, y) => (y % 22 === 3 ? 5 : y % 22 < 6 ? 4 : 2),
      line: 1,
    });
    p.add(or(ell(3.4, 5, 1.8, 2.4), ell(28.6, 5, 1.8, 2.4), ell(3.4, 27, 1.8, 2.4), ell(28.6, 27, 1.8, 2.4)), "wood", {
      line: 1,
    });
    // tree, rock and fish: what the pass opens
    p.add(or(poly("11,9 14.6,14.6 7.4,14.6"), rect(10.4, 14.4, 1.6, 2.6)), "green", { tone: 2, sh: 0 });
    p.add(poly("16,17 17.4,12 20.6,10.4 24,13 24.6,17"), "dark", { tone: 4, sh: 0 });
    p.add(or(ell(12, 21, 3.6, 1.8), poly("14.4,21 18,18.8 18,23.2")), "blue", { tone: 3, sh: 0 });
    // The ribbons come before the seal, which hides their upper ends.
    return p
      .add(tube("22,23,2.4 20.6,29.6,1.8", false), "red", { tone: 3 })
      .add(tube("23,23,2.4 25,29.4,1.8", false), "red", { tone: 2 })
      .add(ell(22.4, 22, 3.4), "red", { line: 1 });
  },
  tomeknightstome: () => {
    const p = tome({ cloth: "red", trim: "steel" });
    p.add(poly("9.4,6 22.6,6 22.6,15 16,22.6 9.4,15"), "steel", { bevel: 3, line: 2 });
    p.add(or(rect(15, 7.4, 2, 12), rect(12, 10, 8, 2)), "gold", { fn: (x, y) => (x < 16 && y < 18 ? 5 : 3), line: 2 });
    return p;
  },
  tomeoftheancients: () => {
    const p = tome({ cloth: "amberTome", trim: "gold" });
    aura(p, ell(16, 14, 6.4), "aeon", 2);
    p.add(cut(ell(16, 14, 7), ell(16, 14, 5.2)), "gold", { bevel: 4, line: 2 });
    p.add(or(poly("11.6,9.6 20.4,9.6 16,14"), poly("16,14 20.4,18.6 11.6,18.6")), "cyan", {
      fn: (_, y) => (y < 14 ? 5 : 4),
      line: 2,
    });
    p.add(rect(22, 11, 7, 6), "gold", { bevel: 3, line: 2 }).add(ell(26, 14, 1.6), "ruby", { line: 1 });
    return p;
  },
  hauntedportal: () => {
    const p = new Pic();
    // The arch is a solid half ellipse, cut off below row 14, with pillars that start at 13 to
    // overlap it. It becomes a ring of stone only when the mouth is painted over its middle.
    p.add(
      or(
        rect(3, 13, 5, 16),
        rect(24, 13, 5, 16),
        cut(ell(16, 14, 13.4, 12), (_, y) => y > 14),
      ),
      "ash",
      { fn: (x, y) => (y % 4 === 0 ? 1 : x < 10 ? 4 : x < 20 ? 3 : 2) },
    );
    // The two parts share the row between 14 and 15, so no gap shows where the curve meets the
    // straight sides.
    const mouth: Shape = or(
      rect(8, 14, 16, 15),
      and(ell(16, 14, 8, 7.6), (_, y) => y < 15),
    );
    p.add(mouth, "purple", {
      line: 2,
      fn: (x, y) => {
        const r = Math.hypot(x - 15.5, (y - 18) * 0.8);
        // Adding r * 0.17 to the angle bends straight rays into a spiral.
        const turn = Math.atan2(y - 18, x - 15.5) / (2 * Math.PI) + r * 0.17;
        // Doubling turn gives two arms, bright for 45 percent of each cycle. The factor must stay
        // whole, or a seam shows where atan2 jumps by a full turn. Math.floor keeps the fraction
        // positive: -0.4 becomes 0.6 and tone 2, where a % 1 would leave -0.4 and give 4.
        return turn * 2 - Math.floor(turn * 2) < 0.45 ? 4 : 2;
      },
    });
    p.add(ell(16, 17.6, 2.6), "slime", { tone: 5, sh: 0 });
    p.add(ell(16, 4, 4.4, 3.6), "orange", { line: 2 })
      .px("ink", 0, "14,3 17,3 14,5 15,5 16,5 17,5")
      .px("green", 4, "16,0 16,1");
    return p
      .add(rect(2, 28, 28, 2), "ash", { fn: (x) => (x < 14 ? 4 : 2), line: 1 })
      .px("slime", 5, "5,9 27,10")
      .px("topaz", 5, "5,18 26,18")
      .px("topaz", 4, "5,19 26,19");
  },
};

const BURST_ANGLES = [0, 45, 90, 135, 180, 225, 270, 315];

/** Streaks that fly apart from x, y, each ending in a spark. */
function burst(p: Pic, x: number, y: number, reach: number, colours: readonly string[], turn = 0): Pic {
  BURST_ANGLES.forEach((degrees, i) => {
    const angle = ((degrees + turn) * Math.PI) / 180;
    // The last term makes the streaks droop, more so the farther they fly: about 0.7 of a pixel at
    // 9.4 and 1.5 at 13.6.
    const at = (r: number, width: number) => [x + r * Math.cos(angle), y + r * Math.sin(angle) + r * r * 0.008, width];
    // Colours repeat round the circle, so two of them alternate. An empty list gives i % 0, which
    // is NaN, finds nothing and falls back to gold.
    const colour = colours[i % colours.length] ?? "gold";
    p.add(tube([at(reach * 0.3, 1.2), at(reach * 0.68, 2), at(reach, 2.6)], false), colour, { tone: 3, sh: 0 });
    const [sx = 0, sy = 0] = at(reach, 0);
    p.px(colour, 5, [[Math.floor(sx), Math.floor(sy)]]);
  });
  return p;
}

const leafShape: Shape = mir(
  poly(
    "16,1.6 18.6,6.6 21.4,5 20.6,12 24.2,8.4 25.2,11 29.8,10.4 28,15 30.4,17 22.4,22.4 23,25 16.8,24 16.8,30.6 16,30.6",
  ),
);

const veined = (p: Pic, size: number, x: number, y: number, colour: string): Pic => {
  // The shift takes 16,16 as the middle of the leaf: for a leaf at 9,22 it is -7,6.
  const shape = move(scale(leafShape, size), x - 16, y - 16);
  // For a full leaf at 16,16 the bright corner ends at x + y = 26, so 10,12 gets 5 and 12,18 gets
  // 4. Columns 15 and 16 form the dark midrib, and the right side is 3.
  p.add(shape, colour, {
    fn: (px, py) => (px < x - 1 ? (px + py < x + y - 6 * size ? 5 : 4) : px > x ? 3 : 2),
    line: 2,
    hi: 4,
  });
  // These ends are fixed for a full-size leaf at 16,16, so a large leaf placed elsewhere needs
  // other numbers. Small leaves get only the midrib from the shading.
  if (size > 0.8) p.ln(x, 6, x, 28, colour, 1).ln(x, 22, 24, 14, colour, 1).ln(x, 22, 7, 14, colour, 1);
  return p;
};

const effects: Drawings = {
  firework: () => {
    const p = burst(new Pic(), 20, 11, 9.4, ["red", "topaz"]);
    p.add(star(20, 11, 4, 1.6, 4), "zap", { tone: 5, sh: 0 });
    p.add(tube("2,30,1.4 6,26,1.4", false), "wood", { tone: 4 });
    p.add(arm("-19,0,5 -7,0,5", false), "red", {
      // Adding 40 keeps the left side of % above zero. At 8,24 it gives 24 % 5 = 4, no stripe; a
      // bare -16 % 5 is -1, which would pass as one.
      fn: (x, y) => ((x - y + 40) % 5 < 2 ? 5 : x + y < 31 ? 3 : 2),
      line: 1,
    });
    return p.add(even("-9,5 -1,0"), "blue", { bevel: 4, line: 1 });
  },
  goldfirework: () => {
    // The second burst is turned by 22.5 degrees, half the step of 45, so its streaks fall between
    // those of the first.
    const p = burst(burst(new Pic(), 16, 16, 13.6, ["gold"]), 16, 16, 10, ["topaz"], 22.5);
    p.add(star(16, 16, 6, 2.4, 5), "gold", { bevel: 4, line: 1 });
    return glint(glint(p, 4, 4, "gold", 1), 28, 27, "gold", 1);
  },
  rainbowfirework: () => {
    const rainbow = ["red", "orange", "topaz", "slime", "cyan", "sapphire", "amethyst", "pink"];
    const p = burst(new Pic(), 16, 15, 13.6, rainbow);
    BURST_ANGLES.forEach((degrees, i) => {
      const angle = ((degrees + 22.5) * Math.PI) / 180;
      // The dots sit between the streaks and take the colour from four places on, so the dot after
      // the red streak is cyan.
      p.add(ell(16 + 8.6 * Math.cos(angle), 15 + 8.6 * Math.sin(angle), 1.7), rainbow[(i + 4) % 8] ?? "red", {
        tone: 4,
        sh: 0,
      });
    });
    return p.add(star(16, 15, 5, 2, 8), "white", { tone: 5, sh: 0 });
  },
  mapleleaf: () => veined(new Pic(), 1, 16, 16, "red"),
  goldleaves: () => {
    const p = veined(veined(new Pic(), 0.56, 9, 22, "gold"), 0.5, 24.4, 22.6, "gold");
    return glint(glint(veined(p, 0.64, 17, 10.4, "gold"), 4, 8, "gold", 2), 28, 11, "gold", 1);
  },
  rainbowleaves: () => {
    const p = new Pic();
    const colours = ["red", "orange", "topaz", "slime", "cyan", "amethyst"];
    p.add(leafShape, "red", { tone: 3 });
    colours.forEach((colour, i) => {
      // At 16,16 this gives 19.2 / 5, floored to 3, so slime. Clamping to 0 and 5 hands the
      // corners to the first and last colour, so each pixel belongs to exactly one strip; the 5
      // must follow the length of colours.
      const strip: Shape = (x, y) => Math.max(0, Math.min(5, Math.floor((x * 0.7 + y - 8) / 5))) === i;
      p.add(and(leafShape, strip), colour, { fn: (x) => (x < 15 ? 4 : 3), sh: 0 });
    });
    p.ln(16, 6, 16, 28, null, -1).ln(16, 22, 24, 14, null, -1).ln(16, 22, 7, 14, null, -1);
    return glint(glint(p, 4, 5, "white", 1), 28, 26, "white", 1);
  },
};

/**
 * If two tables held the same name, the later spread would replace the earlier drawing without an
 * error.
 */
export const pictures: Drawings = filed("Items/Misc/*.png", { ...gear, ...tools, ...effects });
