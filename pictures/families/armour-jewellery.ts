/*
 * Paints rings, amulets, capes and crowns, one function per picture in four tables, which are then
 * merged under file names. Rings, amulets and capes hand materials, sizes and callbacks to a
 * shared template; a callback gets a Pic and adds its own stones and spikes. Crowns have no
 * template: they build a Pic from scratch around the shared hoop, with tall points painted before
 * it and ornaments after. Nested calls such as a loop around a jewel run from the inside out, so
 * the innermost goes down first. Nothing is painted until a table's function is called.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, or, poly, rect, tube } from "../shapes";
import { band, emblem, gem, lone, spikes, studs } from "../templates/armour";
import { cape, furCollar, highCollar } from "../templates/cloth";
import { drop, fingerRing, heart, jewel, loop, lozenge, necklace, octagon, oval } from "../templates/jewels";

addRamps({
  wool: "2f2434 6a5a66 a08d8a cdbda9 ece2cb ffffff",
  silk: "3c0f40 7a2270 b73c98 e368b4 f8a2cf ffe6f2",
  shade: "07060f 14112a 241d48 3a2f6c 5d4e9c 9a8cd4",
  ember: "1a0a14 3e1018 701c1c a83420 e0601e ffb040",
  icecloth: "0e1c50 1e3c92 2f62c4 4d90e6 8cc8fa dcf4ff",
});

/**
 * Mirroring is off, so a list used with these options has to name both sides. The const assertion
 * keeps the tones a fixed pair instead of a plain number array.
 */
const ice = { mirror: false, tones: [5, 3] as const };

/**
 * The setting must be down before its stone. Callers either pass this call as the first argument
 * of jewel, which JavaScript evaluates first, or, as the diamond ring does, make it on the line
 * before. The parameter type is taken from fingerRing, so it follows whatever that returns.
 */
const claws = (p: ReturnType<typeof fingerRing>, metal: string) =>
  p.add(poly("9,10 12,8.4 20,8.4 23,10 20.5,15 11.5,15"), metal, { bevel: 3, line: 1 });

const rings: Drawings = {
  copper: () =>
    fingerRing({
      metal: "copper",
      hole: 7.6,
      top: (p) => {
        // Eight dents around the band, each a short diagonal through its point: 8, 14 becomes a
        // line from 7, 13 to 9, 15. The const assertion makes the entries fixed pairs, so the loop
        // can take x and y apart as numbers.
        for (const [x, y] of [
          [8, 14],
          [6, 19],
          [8, 25],
          [13, 29],
          [18, 29],
          [23, 25],
          [25, 19],
          [23, 14],
        ] as const)
          p.ln(x - 1, y - 1, x + 1, y + 1, "copper", 1);
        return p.add(ell(16, 10.4, 4.6, 3.6), "copper", { k: 1, line: 1, lift: 0.1 });
      },
    }),
  iron: () =>
    fingerRing({
      metal: "iron",
      hole: 7,
      top: (p) => {
        p.add(octagon(16, 9, 7, 5.4), "iron", { bevel: 4, line: 1 }).add(octagon(16, 9, 4.6, 3.2), "iron", {
          tone: 2,
          sh: 0,
        });
        // A cross whose upright is two pixels thick: column 15 in tone 5, then column 16 in tone
        // 4. The darker column goes last, so it wins where the bar crosses at 16, 9.
        return p.ln(13, 9, 18, 9, "iron", 5).ln(15, 7, 15, 11, "iron", 5).ln(16, 7, 16, 11, "iron", 4);
      },
    }),
  gold: () =>
    fingerRing({
      metal: "gold",
      hole: 6,
      top: (p) => {
        p.add(poly("7,4 11,7 16,1.4 21,7 25,4 23.4,13.6 8.6,13.6"), "gold", { k: 0.7, line: 1, lift: 0.1 });
        p.add(rect(8.4, 11.6, 15.2, 2.4), "gold", { fn: band(11, [5, 4, 2], 12, 20), line: 1 });
        return p.px("gold", 5, "7,4 15,2 16,2 24,4");
      },
    }),
  ruby: () =>
    fingerRing({ metal: "gold", top: (p) => jewel(claws(p, "gold"), oval(16, 7.4, 6.6, 6), 16, 7.4, "ruby") }),
  sapphire: () =>
    fingerRing({
      metal: "steel",
      top: (p) => {
        jewel(claws(p, "steel"), octagon(16, 7.4, 7, 6), 16, 7.4, "sapphire");
        return p.add(mir(ell(7.4, 13.4, 2)), "diamond", { line: 1 });
      },
    }),
  emerald: () =>
    fingerRing({
      metal: "gold",
      top: (p) => {
        spikes(p, "gold", "11,12,5,9,5 11,10,6.4,4,5");
        jewel(claws(p, "gold"), lozenge(16, 8.4, 6.4, 7.6), 16, 8.4, "emerald");
        return p.add(mir(ell(8, 14.6, 1.8)), "emerald", { line: 1 });
      },
    }),
  diamond: () =>
    fingerRing({
      metal: "gold",
      hole: 6.2,
      top: (p) => {
        p.add(mir(ell(7, 12, 3)), "diamond", { k: 1, line: 1 });
        claws(p, "gold");
        jewel(p, poly("9,1.4 23,1.4 26,6 16,14.6 6,6"), 16, 5.4, "diamond", 0.6);
        // Two sparkles, each a plus of five pixels: one around 4, 5 and one around 28, 11.
        p.px("white", 5, "4,4 4,5 4,6 3,5 5,5 28,10 28,11 28,12 27,11 29,11");
        return p.ln(10, 6, 21, 6, "diamond", 3);
      },
    }),
  void: () =>
    fingerRing({
      metal: "shadowsteel",
      top: (p) => {
        p.add(ell(16, 8, 6.4), "void", { k: 1, line: 1 }).add(ell(16, 8, 1.6, 4.6), "ink", { tone: 1, sh: 0 });
        p.px("void", 5, "12,5 13,4 19,11");
        return p.add(mir(tube("11,15,3.4 6.4,11,3.4 6.6,5,3 10.4,1.8,1.4")), "shadowsteel", { line: 1, lift: 0.1 });
      },
    }),
  infernal: () =>
    fingerRing({
      metal: "ember",
      hole: 6.4,
      back: (p) => spikes(p, "lava", "8,14,3,7,6 24,14,29,7,6 12,8,9,1,6 20,8,23,1,6 16,8,16,.8,6", lone),
      top: (p) => {
        jewel(p, drop(16, 9, 5, 6.6), 16, 9.6, "lava");
        p.add(mir(tube("12,15.4,3.4 8.4,12,3 8.6,7.6,1.6")), "ember", { line: 1, lift: 0.15 });
        return p.ln(7, 22, 9, 25, "lava", 4).ln(12, 29, 15, 28, "lava", 4).ln(23, 25, 25, 20, "lava", 3);
      },
    }),
  frost: () =>
    fingerRing({
      metal: "frost",
      top: (p) => {
        // The list gives both sides by hand, with partners adding up to 32 across: base 9 pairs
        // with 23 and tip 4 with 28. Move one and its partner has to move too; the spike at 16
        // stands alone.
        spikes(p, "glacial", "9,14,4,8,6 23,14,28,8,6 12,13,8,2,6.6 20,13,24,2,6.6 16,14,16,.8,8", ice);
        spikes(p, "frost", "8,27,5.4,31,3 16,30,16,31.4,0", ice);
        return gem(p, 16, 12.4, 3, "sapphire");
      },
    }),
};

/**
 * Keys carry the full file name, since the pattern for this table adds no suffix, unlike those for
 * rings, capes and crowns.
 */
const amulets: Drawings = {
  copper_amulet: () =>
    necklace({
      chain: "leather",
      cord: true,
      pendant: (p) => {
        p.add(ell(16, 22.5, 8), "copper", { bevel: 3, line: 1 }).add(ell(16, 22.5, 5.6), "copper", { k: 0.7, line: 1 });
        loop(p, "copper", 14);
        return p.add(ell(16, 22.5, 2), "ink", { tone: 1, sh: 0 });
      },
    }),
  iron_amulet: () =>
    necklace({
      chain: "iron",
      pendant: (p) => {
        p.add(poly("8,15 24,15 24,22 16,31 8,22"), "iron", { bevel: 3, line: 1 }).add(
          poly("10.4,17.4 21.6,17.4 21.6,21.4 16,27.6 10.4,21.4"),
          "iron",
          { fn: (x) => (x < 16 ? 2 : 1) },
        );
        emblem(p, 16, 21, "cross", "iron");
        return loop(p, "iron");
      },
    }),
  gold_amulet: () =>
    necklace({
      chain: "gold",
      pendant: (p) => {
        // Eight rays start 4 to 6 units from 16, 22, and the disc of radius 6 painted next covers
        // their bases, so the order matters.
        spikes(
          p,
          "gold",
          "16,17,16,13,5 12,19,7,15.4,5 10,22,4.6,22,5 12,25,7,29,5 16,26,16,31.4,5 20,19,25,15.4,5 22,22,27.4,22,5 20,25,25,29,5",
          lone,
        );
        return loop(p.add(ell(16, 22, 6), "gold", { k: 1, line: 1, lift: 0.05 }), "gold", 12);
      },
    }),
  ruby_amulet: () =>
    necklace({
      chain: "gold",
      pendant: (p) => {
        p.add(heart(16, 21.6, 9), "gold", { bevel: 3, line: 1 });
        // The ruby heart has size 6.6 against the 9 of the gold one beneath, which leaves a gold
        // rim. The jewel is painted first, then the loop goes over the result.
        return loop(jewel(p, heart(16, 21.6, 6.6), 16, 21, "ruby"), "gold");
      },
    }),
  sapphire_amulet: () =>
    necklace({
      chain: "steel",
      beads: "sapphire",
      pendant: (p) => {
        p.add(drop(16, 21.6, 8, 9.6), "steel", { bevel: 3, line: 1 });
        return loop(jewel(p, drop(16, 22.4, 5.8, 7.2), 16, 23, "sapphire"), "steel");
      },
    }),
  emerald_amulet: () =>
    necklace({
      chain: "gold",
      beads: "emerald",
      pendant: (p) => {
        p.add(octagon(16, 21.8, 8.4, 8.6), "gold", { bevel: 3, line: 1 });
        return loop(jewel(p, octagon(16, 21.8, 6, 6.2), 16, 21.8, "emerald"), "gold");
      },
    }),
  diamond_amulet: () =>
    necklace({
      chain: "gold",
      beads: "diamond",
      pendant: (p) => {
        p.add(mir(ell(8.4, 19, 3.4)), "gold", { bevel: 3, line: 1 }).add(mir(ell(8.4, 19, 2)), "diamond", {});
        p.add(lozenge(16, 22, 8.6, 9.6), "gold", { bevel: 3, line: 1 });
        jewel(p, lozenge(16, 22, 6.4, 7.4), 16, 22, "diamond");
        return loop(p, "gold").px("white", 5, "25,27 25,28 25,29 24,28 26,28 5,26 5,27 5,28 4,27 6,27");
      },
    }),
  ancient_amulet: () =>
    necklace({
      chain: "leather",
      cord: true,
      beads: "stone",
      pendant: (p) => {
        p.add(poly("6,17 10,14 22,14 26,17 25,27 20,31 12,31 7,27"), "stone", { k: 0.6, line: 1 });
        p.add(blob("8,22 16,16.4 24,22 16,27.6"), "bone", { bevel: 3, line: 1 })
          .add(ell(16, 22, 4), "abyssalite", { k: 1, line: 1 })
          .add(ell(16, 22, 1.6), "ink", { tone: 1, sh: 0 });
        return p.ln(9, 16, 12, 19, null, -2).ln(22, 28, 24, 25, null, -2).px("abyssalite", 5, "14,20");
      },
    }),
  void_heart: () =>
    necklace({
      chain: "shadowsteel",
      back: (p) => spikes(p, "void", "10,19,2,14,6 9,23,1,23,6 11,26,5,31,6", { tones: [3, 2] }),
      pendant: (p) => {
        p.add(heart(16, 21.4, 9.4), "void", { k: 1, line: 2, lift: -0.1 });
        // The crack is a chain of lines that share their ends. 17, 20 and 14, 23 are the joints,
        // where the two dimmer branches also start, so shifting a joint means changing it in three
        // calls.
        p.ln(15, 16, 17, 20, "void", 5)
          .ln(17, 20, 14, 23, "void", 5)
          .ln(14, 23, 16, 28, "void", 5)
          .ln(17, 20, 21, 21, "void", 4)
          .ln(14, 23, 10, 21, "void", 4);
        return loop(p, "shadowsteel", 14);
      },
    }),
  infernal_pendant: () =>
    necklace({
      chain: "ember",
      beads: "lava",
      pendant: (p) => {
        spikes(p, "lava", "11,28,7,31.2,5 14,28,13.6,31.4,4");
        p.add(mir(tube("11,20,5.4 5.4,19.4,4.4 3.4,15,1.8")), "bone", { line: 1 });
        p.add(blob("16,14 22,16 24,21 21,27 16,30 11,27 8,21 10,16"), "ember", { k: 0.9, line: 1, lift: 0.1 });
        p.add(mir(poly("9.6,20 14.6,22.4 13.6,24.6 10.4,23.4")), "lava", { tone: 5, sh: 0 });
        // The last two calls begin and end on the same point and so mark single pixels, one row up
        // and one column out from the ends of the mouth, which turns its corners upward.
        p.ln(13, 27, 18, 27, "lava", 4).ln(12, 26, 12, 26, "lava", 4).ln(19, 26, 19, 26, "lava", 4);
        return loop(gem(p, 16, 18, 2, "ruby"), "ember", 13);
      },
    }),
  glacial_amulet: () =>
    necklace({
      chain: "glacial",
      pendant: (p) => {
        spikes(
          p,
          "glacial",
          "16,21,16,31.4,5.6 16,22,7,28,5.6 16,22,25,28,5.6 16,21,6.4,16.4,5.6 16,21,25.6,16.4,5.6 16,21,16,12,5.6",
          ice,
        );
        return gem(p, 16, 21.8, 3.4, "sapphire");
      },
    }),
  frozen_heart_pendant: () =>
    necklace({
      chain: "steel",
      beads: "frost",
      pendant: (p) => {
        spikes(
          p,
          "glacial",
          "10,18,4,12.6,5 22,18,28,12.6,5 9,22,2,22,5 23,22,30,22,5 12,27,8,31.4,4 20,27,24,31.4,4",
          ice,
        );
        jewel(p, heart(16, 21.4, 9), 16, 21, "frost", 0.62);
        p.add(heart(16, 21.4, 3.6), "ruby", { tone: 3, line: 1 });
        return loop(p, "steel", 14);
      },
    }),
};

const capes: Drawings = {
  leather: () =>
    cape({
      cloth: "leather",
      trim: "brown",
      hem: "straight",
      rim: 0,
      bottom: 12,
      extra: (p) => {
        // Five stitches down the middle, each two pixels on a diagonal: y = 11 marks 15, 11 and
        // 16, 12.
        for (const y of [11, 15, 19, 23, 27]) p.px("bone", 5, `15,${y} 16,${y + 1}`);
        return gem(p, 16, 6, 2, "bone");
      },
    }),
  wool: () => {
    const p = cape({ cloth: "wool", trim: "red", hem: "scallop", rim: 0, collar: furCollar("wool") });
    // The stripes go on the finished cape instead of through a callback. The rectangles run the
    // full 32 pixels, and onMat ties them to wool, so the red stays off the empty background. Rows
    // 20 to 21 and 23 to 25 turn red, with row 22 left as wool between them.
    return p.add(or(rect(0, 20, 32, 2), rect(0, 23, 32, 3)), "red", { onMat: "wool", fn: (x) => (x < 14 ? 3 : 2) });
  },
  silk: () =>
    cape({
      cloth: "silk",
      trim: "gold",
      hem: "wings",
      rim: 1.6,
      extra: (p) => {
        p.add(tube("8,6,2 16,12,2 24,6,2"), "gold", { bevel: 4, line: 1 });
        return jewel(p, lozenge(16, 11, 3.6, 4), 16, 11, "diamond");
      },
    }),
  shadow: () =>
    cape({
      cloth: "shade",
      trim: "void",
      hem: "ragged",
      rim: 1,
      collar: highCollar("shade", "void"),
      extra: (p) => {
        p.add(mir(poly("9,13 14.6,17.4 13.6,19.6 10,18")), "void", { tone: 4, line: 1 });
        return p.px("void", 5, "11,16 12,17 20,16 19,17");
      },
    }),
  infernal: () =>
    cape({
      cloth: "ember",
      trim: "lava",
      hem: "ragged",
      rim: 2.4,
      back: (p) => spikes(p, "lava", "9,8,3,1,6 12,6,9,.8,5"),
      collar: (p) => {
        p.add(mir(tube("14,6,5 7,6,5 2.6,9,2")), "bone", { line: 1 });
        return gem(p, 16, 6, 3, "lava");
      },
      extra: (p) =>
        p
          .ln(12, 11, 10, 16, "lava", 4)
          .ln(10, 16, 13, 20, "lava", 5)
          .ln(13, 20, 10, 26, "lava", 4)
          .ln(20, 11, 22, 15, "lava", 4)
          .ln(22, 15, 19, 19, "lava", 4)
          .ln(19, 19, 22, 26, "lava", 4)
          .ln(16, 14, 16, 19, "lava", 3),
    }),
  frost: () =>
    cape({
      cloth: "icecloth",
      trim: "white",
      hem: "point",
      // Mirrored, so the list holds the left spikes alone; the shared ice options turn mirroring
      // off and would lose the right half.
      back: (p) => spikes(p, "glacial", "8,9,1.4,7,6 8,8,2,1.4,6 12,7,8,.8,5.6", { tones: [5, 3] }),
      extra: (p) => {
        spikes(p, "white", "16,17,16,9,3 16,17,16,25,3 16,17,9,13,3 16,17,23,13,3 16,17,9,21,3 16,17,23,21,3", {
          mirror: false,
          line: 0,
          tones: [5, 4],
        });
        return gem(p, 16, 6, 2.6, "diamond");
      },
    }),
};

/** The hoop of a crown: its near side, and the far side behind it. */
const hoop = (p: Pic, material: string, top = 20): Pic =>
  p.add(
    poly(
      `3,${top} 10,${top + 2.4} 22,${top + 2.4} 29,${top} 28,${top + 7} 22,${top + 9.6} 10,${top + 9.6} 4,${top + 7}`,
    ),
    material,
    {
      // The near edge dips by 2.4 in the middle, so the light strip ends one row higher at the
      // sides. With top = 19, the point 15, 21 passes y < 22 and gets 5, while 25, 21 fails y <
      // 21, gets 3, and loses 1 for lying right of x = 21: tone 2.
      fn: (x, y) => (y < top + 3 + (x < 8 || x > 23 ? -1 : 0) ? 5 : y < top + 7 ? 3 : 2) - (x > 21 ? 1 : 0),
      line: 1,
    },
  );

const crowns: Drawings = {
  rose: () => {
    const p = new Pic();
    spikes(p, "moss", "6,20,1.4,11,5 10,20,5,4,5 13,18,11,1,5", { tones: [4, 3] });
    spikes(p, "gold", "9,21,7.4,9,6 16,20,16,.8,7");
    hoop(p, "gold", 19);
    spikes(p, "moss", "6,27,1.6,30,5 11,28,8,31.4,5", { tones: [4, 3] });
    // Drawn once on its own Pic and pasted three times. Line breaks separate the rows here, as
    // blanks do in the other maps. Nine columns pasted at x = 1 and x = 22 fill 1 to 9 and 22 to
    // 30, equally far from both edges of a 32-pixel picture; the middle rose takes 12 to 20, three
    // rows lower.
    const rose = new Pic().map(
      0,
      0,
      { L: "ruby 4", R: "ruby 3", d: "ruby 2", k: "ruby 1", W: "ruby 5" },
      `
      ..LLLRR..
      .LWkkkRR.
      LLkLRRkRR
      LkLkkRkRd
      LkLkRRkRd
      RLkRRkRRd
      RRLkkRRdd
      .RRRRRdd.
      ..RRddd..`,
    );
    return p.paste(rose, 1, 17).paste(rose, 22, 17).paste(rose, 12, 20);
  },
  chieftain: () => {
    const p = new Pic();
    // The sides differ in colour, so the feathers are listed one by one instead of being mirrored.
    // They precede the hoop, which covers the quills.
    p.add(tube("9,20,4 5,12,5 3,3,2"), "red", { line: 1 }).add(tube("23,20,4 27,12,5 29,3,2"), "green", { line: 1 });
    p.add(tube("12,20,4 10,11,5 9.4,2,2"), "orange", { line: 1 }).add(tube("20,20,4 22,11,5 22.6,2,2"), "red", {
      line: 1,
    });
    hoop(p, "leather", 19);
    spikes(p, "bone", "7,25,3,31,5 11,27,9,31.4,4");
    p.add(blob("16,7 21.4,9 22.6,14 20.4,18 20,22.6 12,22.6 11.6,18 9.4,14 10.6,9"), "bone", { k: 0.8, line: 2 });
    p.add(mir(ell(13.2, 14.8, 2, 2.2)), "ink", { tone: 1, sh: 0 }).px("ink", 1, "15,18 16,18");
    return p
      .ln(13, 20, 13, 22, "bone", 1)
      .ln(15, 20, 15, 22, "bone", 1)
      .ln(17, 20, 17, 22, "bone", 1)
      .ln(19, 20, 19, 22, "bone", 1);
  },
  lich: () => {
    const p = new Pic();
    spikes(p, "slime", "7,16,4,6,6 16,14,16,3,8 25,16,28,6,6", { mirror: false, tones: [4, 3] });
    spikes(p, "shadowsteel", "5,23,1.6,7,5.6 11,24,9.4,4,6 16,25,16,.8,7");
    hoop(p, "shadowsteel", 19);
    p.add(mir(ell(8, 24, 1.8)), "slime", { tone: 4, line: 1 });
    return p.paste(
      new Pic().map(
        12,
        19,
        { L: "bone 5", M: "bone 4", D: "bone 2", k: "ink 1", g: "slime 5" },
        ".LLLLMM. LLLLLMMM LkkLMkkD LkgMMgkD .LMkkMD. ..LMMD.. ..LkMk..",
      ),
    );
  },
  frozen: () => {
    const p = new Pic();
    spikes(
      p,
      "glacial",
      "9,20,7,6,6 23,20,25,6,6 5,22,1.4,9,6.6 27,22,30.6,9,6.6 12,23,11.4,3,7 20,23,20.6,3,7 16,24,16,.8,8",
      ice,
    );
    hoop(p, "frost", 19);
    // A second set after the hoop, so these icicles hang in front of its lower edge, while the
    // tall ones above were painted before it and rise from behind.
    spikes(p, "glacial", "6,26,6,31,4 11,28,11,31.4,4 21,28,21,31.4,4 26,26,26,31,4", ice);
    return jewel(p, lozenge(16, 24, 4, 4.6), 16, 24, "sapphire");
  },
  relic: () => {
    const p = new Pic();
    p.add(poly("4,21 5,10 9,13 11,6 14,9 16,2 18,9 21,6 23,13 25.4,14 25,17 28,21 22,25 10,25"), "gold", {
      k: 0.5,
      line: 1,
    });
    hoop(p, "gold", 19);
    p.add(poly("27,5 30,7 29,10.6 26.4,9"), "gold", { bevel: 3 });
    p.add(mir(rect(6, 22, 4, 4)), "abyssalite", { bevel: 3, line: 1 });
    p.ln(20, 20, 22, 23, "gold", 0).ln(22, 23, 20, 28, "gold", 0).ln(11, 9, 12, 14, "gold", 1);
    p.add(blob("10.4,16 16,11.6 21.6,16 16,20.4"), "abyssalite", { bevel: 3, line: 1 }).add(ell(16, 16, 2), "ink", {
      tone: 1,
      sh: 0,
    });
    return studs(p, "abyssalite", "13,24 18,24");
  },
  abyssal: () => {
    const p = new Pic();
    p.add(mir(tube("6,22,5.4 2.8,15,4.4 4.6,9,3.4 8,8.6,2.4 8,11.6,1.6")), "abyssalite", { line: 1 });
    p.add(mir(tube("11,22,5 9.6,14,4.4 12,8,3.4 10.4,3,1.8")), "abyssalite", { line: 1 });
    spikes(p, "pink", "16,21,16,4,6", lone);
    p.add(ell(16, 5, 3.6), "white", { k: 1, line: 1 });
    hoop(p, "abyssalite", 19);
    // The outer pearls sit at 24.4 and the inner ones at 26, following the dip of the hoop. Joined
    // with or, the four need one call.
    p.add(or(ell(8, 24.4, 1.9), ell(12, 26, 1.9), ell(20, 26, 1.9), ell(24, 24.4, 1.9)), "white", { k: 1, line: 1 });
    return jewel(p, oval(16, 25, 3, 3.4), 16, 25, "void");
  },
};

/**
 * With spreads a later table wins on an equal key, so names must differ across tables. The amulet
 * pattern has no suffix, so an amulet key ending in _ring could replace a ring.
 */
export const pictures: Drawings = {
  ...filed("Items/Armor/*_ring.png", rings),
  ...filed("Items/Armor/*.png", amulets),
  ...filed("Items/Armor/*_cape.png", capes),
  ...filed("Items/Armor/*_crown.png", crowns),
};
