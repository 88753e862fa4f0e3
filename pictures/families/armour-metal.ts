/*
 * Draws seven matching sets of metal armour, from copper to frost, and files each finished drawing
 * under its image path. Helmets and shields are complete makers that paint a new Pic layer by
 * layer, so whatever is added later covers what came before. The other pieces are tables of
 * options whose hooks add ornaments to a picture supplied by the shared templates. A loop at the
 * end joins the tables by metal name and stops the import if a set has a gap. Painting itself
 * waits until a stored maker is called.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { and, blob, ell, mir, poly, rect, tube } from "../shapes";
import {
  type BootOptions,
  band,
  emblem,
  type GauntletOptions,
  gauntlet,
  gem,
  type LegsOptions,
  type PlateOptions,
  pairOfBoots,
  platebody,
  platelegs,
  sabaton,
  spikes,
  studs,
} from "../templates/armour";

/**
 * The second call repaints the inner pixel of each pair, 11,18 and 20,18, in the brighter tone 5,
 * so the order matters. The columns balance around the middle: 10 + 21 and 11 + 20 both make 31.
 */
const eyes = (p: Pic, material: string) => p.px(material, 4, "10,18 11,18 20,18 21,18").px(material, 5, "11,18 20,18");

/**
 * The keys here decide which sets exist, because the loop at the end walks this table. A metal
 * added to the other tables but not to this one would be left out without an error.
 */
const helmets: Drawings = {
  // The dome is an ellipse cut off at row 17 by the intersecting rectangle, and the brim added
  // after it hides that straight cut. The nose guard comes last so that it crosses both the brim
  // and the dark face opening.
  copper: () =>
    new Pic()
      .add(mir(poly("4.5,15 10.5,15 11.5,21 10,28.5 6,25")), "brown", { k: 0.9 })
      .add(rect(10, 16, 12, 8), "ink", { tone: 1, sh: 0 })
      .add(and(ell(16, 16.5, 11.5, 13.5), rect(0, 0, 32, 17)), "copper", { k: 0.9 })
      .add(poly("3,15 29,15 30,18.5 2,18.5"), "copper", { fn: band(15, [4, 3, 2, 1], 11, 21), line: 1 })
      .add(poly("14,14 18,14 17.6,25 16,26.5 14.4,25"), "copper", { fn: (x) => (x < 16 ? 4 : 2), line: 1 }),
  iron: () => {
    // In the upright bar the column picks the tone by its distance from the bar's left edge: 14
    // gives 4, 15 gives 5, 16 gives 3 and 17 gives 2. Moving the rectangle means changing the 14
    // in the lookup too, or its columns fall through to the default 3.
    const p = new Pic()
      .add(poly("5.5,8 8,3.5 12,2 20,2 24,3.5 26.5,8 26.5,27 22,30 16,31 10,30 5.5,27"), "iron", {
        k: 0.75,
        lift: 0.08,
      })
      .add(poly("5,14.5 27,14.5 27,18.5 5,18.5"), "ink", { tone: 1, sh: 0 })
      .add(rect(5, 12, 22, 2.6), "iron", { fn: band(12, [5, 3, 2], 12, 20), line: 1 })
      .add(rect(14, 6, 4, 24), "iron", { fn: (x) => [4, 5, 3, 2][x - 14] ?? 3, line: 1 });
    // Four columns get two short slits, rows 22 to 23 and 25 to 26, with row 24 left as metal
    // between them. The columns pair up across the face, 8 with 23 and 11 with 20.
    for (const x of [8, 11, 20, 23]) p.ln(x, 22, x, 23, "ink", 1).ln(x, 25, x, 26, "ink", 1);
    return studs(p, "iron", "7,10 11,10 20,10 24,10");
  },
  // The eye openings go in before the gold brow, which overlaps their upper edge and trims it. On
  // the two-column gold crest the split at 16 gives column 15 tone 4 and column 16 tone 2, so it
  // looks lit from the left.
  steel: () =>
    new Pic()
      .add(blob("16,1.5 22.5,3.5 26.5,9 27,17 26,24 21,29 16,31.2 11,29 6,24 5,17 5.5,9 9.5,3.5"), "steel", { k: 0.9 })
      .add(mir(poly("6.5,15.5 14.5,17 14.5,20.5 8.5,19.5")), "ink", { tone: 1, sh: 0 })
      .add(rect(15, 21, 2, 9), "ink", { tone: 1, sh: 0 })
      .add(mir(poly("4,12 16,14 16,17 4,15")), "gold", { bevel: 3 })
      .add(rect(15, 1, 2, 20), "gold", { fn: (x) => (x < 16 ? 4 : 2) })
      .ln(11, 23, 11, 26, "steel", 0)
      .ln(13, 23, 13, 27, "steel", 0)
      .ln(18, 23, 18, 27, "steel", 0)
      .ln(20, 23, 20, 26, "steel", 0),
  // The horns are painted first because their wide ends lie under the helmet blob; added later,
  // they would sit on top of the metal. The third number of each tube point shrinks from 6.5 to
  // 1.4, which tapers the horn towards its tip.
  cobalt: () =>
    new Pic()
      .add(mir(tube("7,14,6.5 2.8,11,5 2.8,5,3.2 5.5,1.8,1.4")), "bone", { lift: 0.05 })
      .add(blob("16,4 22,5.5 25.5,11 25.5,19 23,26 16,31.2 9,26 6.5,19 6.5,11 10,5.5"), "cobalt", { k: 0.85, line: 1 })
      .add(mir(poly("8,16.5 14.5,19 14.5,22 10,20.5")), "ink", { tone: 1, sh: 0 })
      .add(mir(poly("6,13 16,17 16,20 6,16")), "steel", { bevel: 3 })
      .add(poly("14,4 18,4 18.5,18 16,26 13.5,18"), "cobalt", { fn: (x) => (x < 16 ? 5 : 2), line: 1 })
      .ln(11, 25, 12, 27, null, -2)
      .ln(20, 27, 21, 25, null, -2),
  // The red crest and its creases must come before the titanium blob, which covers the middle and
  // leaves red showing around the outside. The gold brow and ridge follow the dark opening so that
  // they cross over it.
  titanium: () =>
    new Pic()
      .add(blob("16,1 21,1.5 25,5 28.5,12 29.5,20 26,21 24,14 16,8 8,14 6,21 2.5,20 3.5,12 7,5 11,1.5"), "red", {
        k: 0.9,
      })
      .ln(9, 4, 12, 8, null, -1)
      .ln(13, 2, 14, 7, null, -1)
      .ln(22, 4, 19, 8, null, -1)
      .ln(18, 2, 17, 7, null, -1)
      .ln(5, 10, 8, 12, null, -1)
      .ln(26, 10, 23, 12, null, -1)
      .add(and(blob("16,5.5 22,7.5 25.5,13 25.5,22 24,29 16,32 8,29 6.5,22 6.5,13 10,7.5")), "titanium", {
        k: 0.8,
        line: 1,
      })
      .add(poly("9,17 23,17 23,20 18,22 18,31 14,31 14,22 9,20"), "ink", { tone: 1, sh: 0 })
      .add(poly("6,13.5 16,11 26,13.5 26,17 16,14.5 6,17"), "gold", { bevel: 3, line: 1 })
      .add(poly("14.6,9 17.4,9 17.4,22 16,24 14.6,22"), "gold", { fn: (x) => (x < 16 ? 4 : 2), line: 1 }),
  mythril: () => {
    const p = new Pic();
    // These groups start inside the helmet outline, for instance at 8,19 where the blob begins
    // near x 7, and end outside it. Drawing them before the blob hides their bases. The picture is
    // changed in place, so the return value can be ignored.
    spikes(p, "white", "8,19,1.2,14,5 8,17,1,8,5.5 8,15,2,2,6");
    p.add(blob("16,3 22,5 25,11 25,18 23.5,26 16,31.4 8.5,26 7,18 7,11 10,5"), "mythril", { k: 0.85, line: 1 })
      .add(mir(poly("9,16.5 14.5,18.5 14.5,22 10.5,20.5")), "ink", { tone: 1, sh: 0 })
      .add(rect(15, 22, 2, 9), "ink", { tone: 1, sh: 0 })
      .add(mir(poly("6.5,12 16,15 16,18.5 6.5,15")), "gold", { bevel: 3, line: 1 })
      .add(poly("14.6,2 17.4,2 18,14 16,21 14,14"), "gold", { fn: (x) => (x < 16 ? 4 : 2), line: 1 });
    return gem(p, 16, 13.5, 2.6, "ruby");
  },
  frost: () => {
    const p = new Pic();
    spikes(p, "frost", "8,12,2,3,5 11,10,7.5,1,5.5", { tones: [5, 3] });
    // This spike stands on the centre line at x 16, so mirroring is turned off; the side spikes
    // above give only their left half and rely on it.
    spikes(p, "glacial", "16,12,16,.8,7", { mirror: false, tones: [5, 3] });
    p.add(blob("16,7 22,8 26,13 26,19 24,27 16,31.4 8,27 6,19 6,13 10,8"), "frost", { k: 0.85, line: 1 })
      .add(mir(poly("7.5,16 14.5,18.5 14.5,22 9.5,20.5")), "ink", { tone: 1, sh: 0 })
      .add(mir(poly("5,12 16,14.5 16,18 5,15.5")), "white", { bevel: 3, line: 1 });
    // Unlike the crown spikes, these come after the helmet blob, so the icicles running from about
    // row 24 to row 31 stay visible over the jaw.
    spikes(p, "glacial", "10,24,10.5,30,3 13.5,25,14,31,3", { tones: [5, 3] });
    // The glowing pixels have to follow the dark eye openings, which cover the same rows and would
    // otherwise paint them out. The extra pair at row 19 widens the glow downwards, towards the
    // nose.
    eyes(p, "cyan").px("cyan", 5, "12,19 19,19");
    return gem(p, 16, 14, 2.6, "sapphire");
  },
};

/**
 * These are settings rather than drawings: the hooks run when platebody uses them on its own
 * picture. The string-keyed record type does not make the compiler demand any particular metal,
 * which is why the final loop checks for gaps.
 */
const bodies: Record<string, PlateOptions> = {
  copper: {
    metal: "copper",
    trim: "copper",
    belt: "brown",
    skirt: "strips",
    shoulders: (p) => {
      p.add(mir(poly("5.5,5 10,2 11.5,3.5 8,10 5,10")), "brown", { bevel: 3, line: 1 });
      studs(p, "copper", "8,6 23,6");
    },
  },
  iron: {
    metal: "iron",
    trim: "iron",
    belt: "brown",
    // Both sides are listed by hand, since studs takes plain positions here. Partners add up to 30
    // across, such as 10 with 20 and 7 with 23, so move them together.
    extra: (p) => studs(p, "iron", "10,9 20,9 10,13 20,13 7,27 11,27 19,27 23,27"),
  },
  steel: { metal: "steel", trim: "gold" },
  cobalt: {
    metal: "cobalt",
    trim: "steel",
    chest: (p) => p.add(poly("10,8 16,13 22,8 22,11 16,16.5 10,11"), "steel", { bevel: 4, line: 1 }),
    // Horn, steel plate, then cobalt plate. The cobalt shape shares the steel's upper edge but
    // ends higher, at 12.5 where the steel reaches 15, so a steel rim is left showing below it.
    shoulders: (p) => {
      spikes(p, "bone", "5,7,1.6,1.6,5");
      p.add(mir(poly("1,9 5,5 10,5 11.5,10 9,15 1,14.5")), "steel", { bevel: 3, line: 1 });
      p.add(mir(poly("1,9 5,5 10,5 11,9 8.5,12.5 1,11.5")), "cobalt", { k: 0.9, lift: 0.05 });
    },
  },
  titanium: {
    metal: "titanium",
    trim: "gold",
    shoulders: (p) => {
      p.add(poly("12.5,22 19.5,22 19.5,31 16,29 12.5,31"), "red", {
        // Shades the hanging cloth as three folds: columns below 14 get tone 4, 14 to 17 get 3,
        // and from 18 on they get 2.
        fn: (x) => (x < 14 ? 4 : x < 18 ? 3 : 2),
        line: 1,
      });
      // The disc has to be down before the sun emblem, which is centred on the same point, 16,12.
      p.add(ell(16, 12, 4.6), "red", { tone: 2, line: 1 });
      emblem(p, 16, 12, "sun", "gold");
      p.add(mir(poly("1,11 10,10 10,15 7,17.5 1,17.5")), "titanium", {
        fn: band(10, [4, 3, 3, 3, 2, 2, 1], 8, 20),
        line: 1,
      });
      // The gold plate is slightly larger than the titanium one that follows, reaching row 13 at
      // the outer side where the titanium stops at 11. Swapping the two would bury the titanium
      // under the gold.
      p.add(mir(poly("1,4 4,1.5 9,1.5 12,5 11.5,12 1,13")), "gold", { bevel: 3, line: 1 });
      p.add(mir(poly("1,4 4,1.5 9,1.5 11,5 10.5,10 1,11")), "titanium", { k: 0.7, lift: 0.08 });
    },
  },
  mythril: {
    metal: "mythril",
    trim: "gold",
    chest: (p) => gem(p, 16, 12, 3, "ruby"),
    shoulders: (p) => {
      // The white feathers start at x 8, beneath the two shoulder blobs added next, so only the
      // parts reaching out past the blobs remain visible.
      spikes(p, "white", "8,13,1,13.5,5 8,11,1,8,5 8,9,1.2,2.5,5.5", {});
      p.add(mir(blob("4,9.5 6,5.5 9.5,5 11.5,9 9.5,13.5 5.5,13")), "gold", { bevel: 3, line: 1 });
      p.add(mir(blob("4.6,9 6.5,6 9.3,5.6 10.8,8.8 8.8,11.8 5.8,11.5")), "mythril", { k: 1.1, lift: 0.05 });
    },
  },
  frost: {
    metal: "frost",
    trim: "white",
    chest: (p) => emblem(p, 16, 12, "snow", "white"),
    shoulders: (p) => {
      // The first call points up, with tips near row 1, and the second hangs down to rows 17 to
      // 21. The plate comes last and covers the bases, which lie between rows 7 and 11.
      spikes(p, "glacial", "8,7,8.5,.8,4 4.5,8,1.8,1,5", { tones: [5, 3] });
      spikes(p, "frost", "2.8,11,2.6,19,3.4 6.5,11,6.4,21,4 9.5,11,9.8,17,3", { tones: [5, 3] });
      p.add(mir(poly("1,8 4,5 9,5 11,8.5 9,12 1,12.5")), "frost", { k: 1, line: 1, lift: 0.1 });
    },
  },
};

const legs: Record<string, LegsOptions> = {
  copper: { metal: "copper", trim: "copper", under: "brown", belt: "brown" },
  iron: { metal: "iron", trim: "iron", belt: "brown", extra: (p) => studs(p, "iron", "7,11 23,11 7,14 23,14") },
  steel: { metal: "steel", trim: "gold" },
  cobalt: {
    metal: "cobalt",
    trim: "steel",
    // Coordinates describe the left knee, centred on x 10, and the mirrored shapes supply the
    // right one. The cobalt cap is inset from the steel, 7 to 13.2 against 5 to 15.2, which leaves
    // a steel border.
    knees: (p) => {
      spikes(p, "bone", "6,19,1.2,17,4");
      p.add(mir(poly("5,16 10,14 15.2,16 13,21.5 10,24 7,21.5")), "steel", { bevel: 3, line: 1 });
      p.add(mir(poly("7,17 10,15.8 13.2,17 11.8,20.5 10,22 8.2,20.5")), "cobalt", { bevel: 4 });
    },
  },
  titanium: {
    metal: "titanium",
    trim: "gold",
    extra: (p) => {
      // Both hip plates share their top corners, and the titanium one ends one or two rows higher,
      // so the gold laid down first shows as a hem.
      p.add(mir(poly("2.5,6 11,6 11,14 9,17 2,16")), "gold", { bevel: 3, line: 1 });
      p.add(mir(poly("2.5,6 11,6 11,13 9,15.3 2,14.3")), "titanium", { k: 0.7, lift: 0.08 });
      p.add(poly("12,6 20,6 20,24 16,21 12,24"), "red", { fn: (x) => (x < 14 ? 4 : x < 18 ? 3 : 2), line: 1 });
      // The emblem sits on the red cloth and must follow it. The call hands the picture back, so
      // the buckle can be chained on.
      emblem(p, 16, 12, "sun", "gold").add(rect(13.5, 1, 5, 5), "gold", { bevel: 4, line: 1 });
    },
  },
  mythril: {
    metal: "mythril",
    trim: "gold",
    knees: (p) => {
      spikes(p, "white", "7,20,1,20,4.5 7,18,1.2,14,4.5");
      p.add(mir(ell(10, 18.5, 4.6, 3.8)), "gold", { bevel: 3, line: 1 }).add(mir(ell(10, 18.5, 2.4, 2)), "ruby", {});
    },
  },
  frost: {
    metal: "frost",
    trim: "white",
    // One knee gets two splayed shards, leaning to x 6 and x 13 from bases near x 10; mirroring,
    // left on here, gives the other knee the same.
    knees: (p) => spikes(p, "glacial", "9.5,21,6,13,5 11,21,13,13.5,4", { tones: [5, 3] }),
    extra: (p) => {
      spikes(p, "glacial", "4.5,8,2.4,17,4 8,9,7.6,16,3.4 24,9,24,9,0", { tones: [5, 3] });
      gem(p, 16, 3.6, 2.6, "sapphire");
    },
  },
};

/**
 * A boot is a single, lopsided shape, so spikes in these hooks switch mirroring off. The extra
 * hook belongs to the options for one boot, while pair is handed over separately once that boot is
 * being made into a pair.
 */
const boots: Record<string, BootOptions> = {
  copper: {
    metal: "brown",
    trim: "brown",
    // The boot itself is brown, with copper plates added on top. The file name still says copper
    // because it is taken from the table key, not from the metal field.
    extra: (p) => {
      p.add(poly("9.5,8 17.5,8 17,17 13,20 10.5,17"), "copper", { bevel: 3, line: 1 }).ln(13, 9, 13, 17, "copper", 5);
      p.add(poly("1.8,29.5 1.8,26 5,23.4 8,22.6 9.5,29.5"), "copper", { k: 0.9, line: 1 });
    },
  },
  iron: { metal: "iron", trim: "iron", extra: (p) => studs(p, "iron", "13,11 18,11 13,15 18,15") },
  steel: {
    metal: "steel",
    trim: "gold",
    extra: (p) => p.add(poly("2,26 5,23 7,28 2,29.5"), "gold", { bevel: 4, line: 1 }),
  },
  cobalt: {
    metal: "cobalt",
    trim: "steel",
    extra: (p) => {
      spikes(p, "bone", "21,20,23,20,0 5,26,1,21,4.4", { mirror: false });
      p.add(poly("12,9 16.5,13 21,9 21,12 16.5,16 12,12"), "steel", { bevel: 4, line: 1 });
    },
  },
  titanium: {
    metal: "titanium",
    trim: "gold",
    extra: (p) => {
      p.add(poly("9.5,3 16.5,1.2 23.4,3 22,9 16.5,14.5 10.5,9"), "gold", { bevel: 3, line: 1 });
      p.add(rect(9.5, 5, 13.4, 2.6), "red", { fn: band(5, [4, 3, 2], 14, 20), line: 1 });
      p.add(poly("2,26 5,23 7,28 2,29.5"), "gold", { bevel: 4, line: 1 });
    },
  },
  mythril: {
    metal: "mythril",
    trim: "gold",
    // The wing and gem go to pairOfBoots instead of being an extra of the single boot, and their
    // positions are therefore placed for the finished pair.
    pair: (p) => {
      spikes(p, "white", "15,21,26,20,5 15,19,28,14,5.5 14,17,27,7.5,6", { mirror: false });
      gem(p, 14.5, 18.5, 3, "ruby");
    },
  },
  frost: {
    metal: "frost",
    trim: "white",
    extra: (p) => {
      spikes(p, "glacial", "5,26,1.4,19,5 9,23,7,14.5,5", { mirror: false, tones: [5, 3] });
      // These icicles hang from the cuff at row 7 down to rows 13 to 17, whereas the two above
      // rise from the foot and heel.
      spikes(p, "glacial", "12.5,7,12.5,15,3.4 16.5,7,16.5,17,3.6 20.5,7,20.5,13,3.4", {
        mirror: false,
        tones: [5, 3],
      });
    },
  },
};

/**
 * Glove ornaments are centred on x 15, not on the 16 where mirrored shapes elsewhere meet. That is
 * why both sides are written out and mirroring is off: reflected spikes would land off centre.
 */
const gloves: Record<string, GauntletOptions> = {
  copper: {
    metal: "brown",
    trim: "brown",
    extra: (p) => {
      p.add(poly("8.5,13.5 21.5,13.5 21,18 15,21.5 9,18"), "copper", { k: 0.8, line: 1 });
      p.add(poly("9.5,23 20.5,23 22,28 8,28"), "copper", { bevel: 3, line: 1 });
    },
  },
  iron: { metal: "iron", trim: "iron", extra: (p) => studs(p, "iron", "9,25 14,25 19,25") },
  steel: { metal: "steel", trim: "gold", extra: (p) => emblem(p, 15, 17, "cross", "gold") },
  cobalt: {
    metal: "cobalt",
    trim: "steel",
    extra: (p) => {
      spikes(p, "bone", "9,14,5.5,10,3.4 13,13.5,12.5,8,3.4 17,13.5,17.5,8,3.4 21,14,24,10,3.4", { mirror: false });
      p.add(poly("8,22 15,26 22,22 22.6,24.5 15,28.5 7.4,24.5"), "steel", { bevel: 4, line: 1 });
    },
  },
  titanium: {
    metal: "titanium",
    trim: "gold",
    cuff: poly("9,20.5 21,20.5 27,30.5 3,30.5"),
    extra: (p) => {
      // The red inlay lies inside the gold collar, 9.5 to 20.5 against 7 to 23 at the top, so it
      // must be added second to leave a gold edge.
      p.add(poly("7,20.5 23,20.5 21,24.5 15,28.5 9,24.5"), "gold", { bevel: 3, line: 1 });
      p.add(poly("9.5,21.8 20.5,21.8 19.6,23.8 15,26.6 10.4,23.8"), "red", { bevel: 3 });
    },
  },
  mythril: {
    metal: "mythril",
    trim: "gold",
    extra: (p) => {
      // This wing and the next are reflections around x 15: a tip at 1 answers one at 29, and 2.5
      // answers 27.5. Change both strings together.
      spikes(p, "white", "10,28,1,27,5 10,26,1,21.5,5 11,24,2.5,16,5", { mirror: false });
      spikes(p, "white", "20,28,29,27,5 20,26,29,21.5,5 19,24,27.5,16,5", { mirror: false });
      gem(p, 15, 24.5, 3.2, "ruby");
    },
  },
  frost: {
    metal: "frost",
    trim: "white",
    extra: (p) => {
      spikes(p, "glacial", "8,27,2,18,5 22,27,28,18,5 11,24,6.5,15,4", { mirror: false, tones: [5, 3] });
      emblem(p, 15, 17, "snow", "white");
    },
  },
};

/**
 * One outline serves both the iron and the steel shield, so an edit here alters the two. Their
 * inner panels are separate polygons sized to fit within it, and would need adjusting as well.
 */
const heater = poly("3,4 16,1.2 29,4 28.5,15 25,23 16,31 7,23 3.5,15");
const shields: Drawings = {
  copper: () => {
    // On the brown disc, columns divisible by 5 get tone 1, which draws dark plank seams at 5, 10,
    // 15, 20 and 25. Between the seams, columns below 14 take tone 3 and the rest tone 2.
    const p = new Pic()
      .add(ell(16, 16, 14), "copper", { bevel: 3 })
      .add(ell(16, 16, 11.4), "brown", { fn: (x) => (x % 5 === 0 ? 1 : x < 14 ? 3 : 2), line: 1 })
      .add(ell(16, 16, 5), "copper", { k: 1, line: 1 });
    return studs(p, "copper", "15,3 4,15 26,15 15,27 7,7 24,7 7,24 24,24");
  },
  iron: () => {
    const p = new Pic()
      .add(heater, "iron", { bevel: 3 })
      .add(poly("5.5,6.2 16,4 26.5,6.2 26,14.5 23,21.5 16,27.8 9,21.5 6,14.5"), "iron", { k: 0.6, line: 1, lift: -0.1 })
      .add(rect(14, 2, 4, 27), "iron", { fn: (x) => [4, 5, 3, 2][x - 14] ?? 3, line: 1, on: 1 })
      .add(rect(4, 11, 24, 4), "iron", { fn: band(11, [5, 4, 3, 2], 10, 20), line: 1, on: 1 });
    return studs(p, "iron", "8,12 22,12 15,6 15,21");
  },
  steel: () =>
    new Pic()
      .add(heater, "gold", { bevel: 3 })
      .add(poly("5.5,6.2 16,4 26.5,6.2 26,14.5 23,21.5 16,27.8 9,21.5 6,14.5"), "steel", {
        // The comparisons bind before the equality, so this asks whether both tests agree, giving
        // four quarters. At 10,10 and at 20,20 they agree and the tone is 4; at 20,10 and 10,20
        // they differ and it is 2.
        fn: (x, y) => (x < 16 === y < 14 ? 4 : 2),
        line: 1,
      })
      .add(rect(14.5, 4, 3, 24), "gold", { fn: (x) => [5, 4, 2][x - 14] ?? 3, onMat: "steel", line: 1 })
      .add(rect(5, 12.5, 22, 3), "gold", { fn: band(12, [5, 4, 2], 10, 20), onMat: "steel", line: 1 })
      .add(ell(16, 14, 3.4), "gold", { line: 1 }),
  cobalt: () => {
    const p = new Pic();
    spikes(p, "bone", "7,7,2,2,6 7,25,2,30,6 5,16,.8,16,6");
    spikes(p, "bone", "16,5,16,.8,6 16,27,16,31.2,6", { mirror: false });
    p.add(ell(16, 16, 12.6), "steel", { bevel: 3, line: 1 })
      .add(ell(16, 16, 10.4), "cobalt", { k: 0.5, line: 1 })
      .add(mir(poly("16,11 7,7.5 6,11 16,16")), "steel", { bevel: 3, line: 1 })
      .add(mir(poly("16,18 7,14.5 6.4,18 16,23")), "steel", { bevel: 3, line: 1 });
    // Two horns point up and down from the middle. Their bases overlap, one starting at row 17 and
    // the other at row 15, so no gap opens between them.
    return spikes(p, "bone", "16,17,16,10,5.5 16,15,16,22,5.5", { mirror: false });
  },
  titanium: () => {
    const p = new Pic()
      .add(poly("5,3.5 10,1.2 22,1.2 27,3.5 28,16 27,28 22,31 10,31 5,28 4,16"), "titanium", { bevel: 4 })
      .add(poly("7.5,5.5 11,3.8 21,3.8 24.5,5.5 25.5,16 24.5,26.5 21,28.4 11,28.4 7.5,26.5 6.5,16"), "gold", {
        bevel: 3,
        line: 1,
      })
      .add(poly("9,6.8 12,5.4 20,5.4 23,6.8 24,16 23,25.2 20,26.8 12,26.8 9,25.2 8,16"), "red", {
        fn: (x) => (x < 16 ? 3 : 2),
      });
    p.add(ell(16, 16, 5), "gold", { k: 0.9, line: 1 });
    // Eight rays are spelled out, so mirroring is off. They start about 5 from the centre at
    // 16,16, which is the radius of the gold disc, and the straight ones end 10 away. Resizing the
    // disc means moving these starting points.
    return spikes(
      p,
      "gold",
      "16,11,16,6,3.4 16,21,16,26,3.4 11,16,8,16,3.4 21,16,24,16,3.4 12.5,12.5,9.8,9,3 19.5,12.5,22.2,9,3 12.5,19.5,9.8,23,3 19.5,19.5,22.2,23,3",
      { mirror: false, line: 0, tones: [5, 3] },
    );
  },
  mythril: () => {
    const p = new Pic();
    spikes(p, "white", "12,25,3,25,6 11,21,1,18.5,6 11,17,1,11.5,6.5 12,13,1.4,3.5,7");
    p.add(poly("16,1 24,6 24.5,15 22,23 16,31 10,23 7.5,15 8,6"), "gold", { bevel: 3, line: 1 }).add(
      poly("16,3.6 22,7.4 22.4,14.6 20.2,22 16,27.8 11.8,22 9.6,14.6 10,7.4"),
      "mythril",
      {
        // Left and right halves start at 4 and 2, and rows below 17 lose one more step. The lower
        // right, for example 20,20, therefore gets 1, and the upper left keeps 4.
        fn: (x, y) => (x < 16 ? 4 : 2) - (y > 17 ? 1 : 0),
        line: 1,
      },
    );
    return gem(p, 16, 14, 4, "ruby");
  },
  frost: () => {
    const p = new Pic();
    spikes(p, "glacial", "11,10,4,2,8 8,16,1,12,8 9,21,2.5,25,8", { tones: [5, 3] });
    spikes(p, "glacial", "16,9,16,.8,9", { mirror: false, tones: [5, 3] });
    p.add(poly("16,4 26,9 26,20 16,31.2 6,20 6,9"), "white", { bevel: 3, line: 1 });
    p.add(poly("16,6.4 24,10.4 24,19.2 16,28.4 8,19.2 8,10.4"), "frost", {
      // The facet line peaks in reverse: its lowest point is at the middle. At x 15 the brighter
      // tones last through row 13, at x 8 only through row 10. Measuring from 15.5 treats columns
      // 15 and 16 alike, so the halves match.
      fn: (x, y) => (y + Math.abs(x - 15.5) * 0.5 < 14 ? (x < 16 ? 4 : 3) : x < 16 ? 3 : 2),
      line: 1,
    });
    p.ln(16, 10, 16, 24, "white", 5)
      .ln(15, 10, 15, 24, "white", 5)
      .ln(10, 13, 21, 20, "white", 5)
      .ln(10, 20, 21, 13, "white", 5);
    return p.px(
      "white",
      5,
      "13,11 14,12 18,11 17,12 13,23 14,22 18,23 17,22 10,15 11,15 20,15 21,15 10,18 11,18 20,18 21,18",
    );
  },
};

export const pictures: Drawings = {};
// Runs once on import. The block-scoped constants are new for each metal, so the stored functions
// keep their own options.
for (const metal of Object.keys(helmets)) {
  const file = (piece: string) => `Items/Armor/${piece}_${metal}.png`;
  const [helmet, shield, body] = [helmets[metal], shields[metal], bodies[metal]];
  const [leg, boot, glove] = [legs[metal], boots[metal], gloves[metal]];
  // A gap in any table throws while the module loads, naming the metal, rather than when a picture
  // is requested. Past this check the compiler also knows that the six values are defined, which
  // the functions below depend on.
  if (!helmet || !shield || !body || !leg || !boot || !glove) throw new Error(`the ${metal} set is incomplete`);
  pictures[file("helmet")] = helmet;
  // Helmet and shield are makers already and are stored as they are. Option tables need this
  // wrapper, which delays the template call until the picture is wanted.
  pictures[file("platebody")] = () => platebody(body);
  pictures[file("platelegs")] = () => platelegs(leg);
  pictures[file("shield")] = shield;
  // Only mythril sets pair; for the other metals the second argument is undefined.
  pictures[file("boots")] = () => pairOfBoots(sabaton(boot), boot.pair);
  pictures[file("gloves")] = () => gauntlet(glove);
}
