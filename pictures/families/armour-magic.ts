/*
 * Paints seven pieces of magic gear for seven schools from one table. An entry names a cloth and a
 * trim ramp and, per piece, the options it wants to hand to the shared cloth templates, including
 * callbacks that paint extra marks on the Pic they are given. The loop at the end merges cloth and
 * trim with a piece's options and stores a function under a file name. Callbacks run when that
 * function is called, while a helper standing directly in an entry, such as burning, runs as the
 * table is built and hands back the callback to use.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";
import { type Detail, emblem, gem, pairOfBoots, spikes } from "../templates/armour";
import {
  type CapeOptions,
  cape,
  castingGlove,
  furCollar,
  type HoodOptions,
  highCollar,
  hood,
  type RobeOptions,
  robe,
  silkTrousers,
  slipper,
  type TomeOptions,
  tome,
} from "../templates/cloth";

addRamps({
  homespun: "2e1f2b 5f4540 8c6a52 b9946a dcbf8c f5e6bd",
  leafcloth: "0c2426 17433a 24664a 3f8f57 79b96a c5e39a",
  midnight: "0d1238 1b2468 2b3c9c 4763cc 7d9bec c8dcff",
  crimson: "2a0820 5a1030 921c38 c83440 ee6650 ffb886",
  warlock: "0e0a1c 241a3c 3a2a5c 56407f 8064a8 bda6dc",
  witchfire: "0c2a1c 1a5e2c 37a034 78dc3c c4fb6c f8ffd0",
  ivory: "3a2f4c 7f789a b9b2c6 e6e0e2 fbf6ec ffffff",
  rime: "15285c 3560a2 5e98d0 93cdee cbf1fb ffffff",
});

/**
 * Partial options may leave out cloth and trim, which the loop at the end adds from the two fields
 * here. A school can still set its own value for a single piece there.
 */
interface School {
  cloth: string;
  trim: string;
  hood: Partial<HoodOptions>;
  robe: Partial<RobeOptions>;
  tome: Partial<TomeOptions>;
  /**
   * Pick makes hem required again, so the compiler rejects a school without one, while the other
   * cape options stay optional.
   */
  cape: Partial<CapeOptions> & Pick<CapeOptions, "hem">;
  pants: { sash?: string; extra?: Detail };
  /**
   * The extra callback goes to the single slipper and pair to the two boots together, so a mark
   * for one side of the pair belongs in pair.
   */
  boots: { wrap?: string; extra?: Detail; pair?: Detail };
  gloves: { focus?: Detail; back?: Detail; extra?: Detail };
}

const pointedHood = blob("19,1 21,4 22.5,6 26,12 26,20 22,26 16,28 10,26 6,20 6,12 10,6 14.5,3.5");
const stitches: Detail = (p) => p.px("paper", 5, "8,22 10,24 8,26 12,22 12,26");
/**
 * Mirrored unless told otherwise: pass the left half alone, or false with a list that covers the
 * whole width.
 */
const flames = (p: Pic, list: string, mirror = true) => spikes(p, "lava", list, { mirror, tones: [4, 3] });
const icicles = (p: Pic, list: string, mirror = true) => spikes(p, "glacial", list, { mirror, tones: [5, 3] });

/** Flames that stand on the fingertips. */
const burning =
  (material: string): Detail =>
  (p) => {
    // Five separate flames, unmirrored because a hand with a thumb is not symmetrical. The bright
    // pixels must follow them or be painted over: two for each of the first four flames, none for
    // the fifth at the side.
    spikes(p, material, "8,12,3.4,3,6 13,10,11,.8,6 18,10,19.4,.8,6 23,11,27.6,2.6,6 27,18,30.8,9.4,5", {
      mirror: false,
      line: 0,
      tones: [4, 3],
    });
    p.px(material, 5, "5,7 5,8 12,3 12,4 18,3 18,4 25,5 25,6");
  };

/**
 * The burning helper has to be defined above this table, since entries call it while the table is
 * built. The skull function can sit below: it is a hoisted declaration and is called later, from
 * inside callbacks.
 */
const schools: Record<string, School> = {
  apprentice: {
    cloth: "homespun",
    trim: "leather",
    hood: {
      extra: (p) =>
        p.add(poly("6,8 11,6 12,11 7.5,13"), "leather", { bevel: 4, line: 1 }).px("paper", 5, "7,8 10,7 8,12 11,10"),
    },
    robe: {
      sash: "paper",
      extra: (p) => {
        p.add(tube("17,18,2 18.5,23,2 17.6,27,2.4"), "paper", { tone: 4, line: 1 });
        p.add(rect(8, 23, 5, 5), "leather", { bevel: 3, line: 1 });
        stitches(p);
      },
    },
    tome: {
      corners: false,
      extra: (p) => {
        p.add(poly("10,7 21,6 21.6,14 10.6,15"), "paper", { bevel: 4, line: 1 })
          .ln(12, 9, 19, 9, "brown", 2)
          .ln(12, 12, 17, 12, "brown", 2);
        // A cord two rows high: row 18 takes tone 4 and row 19 tone 2, each one darker right of x
        // = 18, giving 3 and 1.
        p.add(rect(4, 18, 21, 2), "paper", { fn: (x, y) => (y < 19 ? 4 : 2) - (x > 18 ? 1 : 0), line: 1 });
        // Two loops and two tails are joined into one shape, so the outline goes round the bow as
        // a whole instead of cutting between its parts.
        p.add(
          or(
            ell(13, 17.4, 2.4, 1.6),
            ell(18, 17.4, 2.4, 1.6),
            tube("15,19,1.6 13,23,1.6", false),
            tube("16,19,1.6 18,23,1.6", false),
          ),
          "paper",
          { tone: 4, line: 1 },
        );
      },
    },
    cape: {
      hem: "straight",
      rim: 0,
      top: 7,
      bottom: 11,
      extra: (p) => {
        p.add(poly("9,19 15,18 16,25 10,26"), "leather", { bevel: 3, line: 1 });
        p.px("paper", 5, "9,20 9,23 12,18 15,20 15,23 12,25");
      },
    },
    pants: {
      sash: "paper",
      extra: (p) =>
        p
          .add(rect(18, 15, 6, 6), "leather", { bevel: 3, line: 1 })
          .px("paper", 5, "18,16 18,19 20,15 23,17 23,19 21,20"),
    },
    boots: { wrap: "paper" },
    gloves: {
      extra: (p) =>
        p.add(rect(13, 16, 5, 5), "leather", { bevel: 3, line: 1 }).px("paper", 5, "13,17 15,16 17,18 15,20"),
    },
  },
  adept: {
    cloth: "leafcloth",
    trim: "wood",
    hood: {
      peak: pointedHood,
      extra: (p) => {
        spikes(p, "moss", "13,8,6.5,5,5 14,8,10.5,2,4.6", {});
        gem(p, 16, 8.4, 2.2, "topaz");
      },
    },
    robe: {
      mantle: (p) => spikes(p, "moss", "9,10,4,14,6 8,7,1.4,11,6 10,5,3,5.4,6"),
      extra: (p) => emblem(p, 16, 23, "leaf", "moss", 0, true),
    },
    tome: {
      extra: (p) => {
        emblem(p, 16, 14, "leaf", "moss", 0, true);
        p.add(tube("4,24,2.4 2.4,18,2 5,12,2 3,6,2"), "moss", { line: 1 });
        spikes(p, "moss", "3,18,1,14,3 4,10,8,8,3.4", { mirror: false });
      },
    },
    cape: {
      hem: "scallop",
      extra: (p) => {
        spikes(p, "moss", "9,7,3.4,6,5 11,8,6,11.5,5", {});
        emblem(p, 16, 18, "leaf", "moss", 0, true);
      },
    },
    pants: {
      sash: "wood",
      extra: (p) => p.ln(8, 24, 5, 18, "moss", 4).ln(5, 18, 8, 12, "moss", 4).px("moss", 5, "4,20 7,21 7,15 5,13 9,10"),
    },
    boots: { wrap: "wood", extra: (p) => spikes(p, "moss", "17,9,11,4,5 18,9,18,2.4,5", { mirror: false }) },
    gloves: {
      focus: (p) => spikes(p, "moss", "9,29,2,22,6 8,27,1.4,15,6", {}),
      extra: (p) => emblem(p, 16, 18, "leaf", "moss", 0, true),
    },
  },
  mage: {
    cloth: "midnight",
    trim: "white",
    hood: {
      peak: blob("16,.9 20,5 26,11 26,20 22,26 16,28 10,26 6,20 6,11 12,5"),
      extra: (p) => {
        p.px("gold", 5, "8,12 24,13 9,24 23,24 5,28");
        emblem(p, 16, 5, "moon", "gold", 0, true);
        gem(p, 16, 28, 2.4, "sapphire");
      },
    },
    robe: {
      // The midnight shape is smaller than the white one under it, 2.4 to 9 across against 1.4 to
      // 10, so white stays visible as a border.
      mantle: (p) =>
        p
          .add(mir(blob("8,3 10,5 9,11 4,13 1.4,10 3,5")), "white", { k: 0.9, line: 1 })
          .add(mir(blob("8,3.4 9,5 8,9 4.4,10.6 2.4,9 4,5")), "midnight", { k: 1 }),
      extra: (p) => {
        emblem(p, 16, 22, "moon", "gold", 0, true);
        p.px("gold", 5, "10,26 22,25 7,17 25,18 12,13 20,12");
      },
    },
    tome: {
      extra: (p) => {
        emblem(p, 16, 13, "moon", "gold", 0, true);
        p.px("gold", 5, "11,19 20,9 20,19 12,7 17,22");
        p.add(poly("19,25 22,25 22,31 20.5,29.5 19,31"), "red", { bevel: 3, line: 1 });
      },
    },
    cape: {
      hem: "point",
      extra: (p) => {
        emblem(p, 16, 15, "moon", "gold", 0, true);
        p.px("gold", 5, "9,14 22,12 8,21 24,20 13,23 19,22 16,8");
        gem(p, 16, 7, 2.2, "sapphire");
      },
    },
    pants: { sash: "white", extra: (p) => p.px("gold", 5, "7,13 10,20 5,20 20,14 24,19 21,23 26,14") },
    boots: { wrap: "white", extra: (p) => emblem(p, 17, 24, "star", "gold", 0, true) },
    gloves: {
      // Two of the bright sparks, at 5, 4 and 26, 6, get four dimmer neighbours in tone 4 and so
      // read as small pluses; the others stay single pixels.
      focus: (p) =>
        p.px("gold", 5, "5,4 9,3 15,2 21,3 26,6 29,12 4,13").px("gold", 4, "5,5 4,4 6,4 5,3 26,5 26,7 25,6 27,6"),
      extra: (p) => emblem(p, 16, 18, "moon", "gold", 0, true),
    },
  },
  sorcerer: {
    cloth: "crimson",
    trim: "gold",
    hood: {
      eyes: "lava",
      back: (p) => flames(p, "8,14,2,10,6 8,10,3,3.6,6 12,7,9.6,.9,6"),
      extra: (p) => flames(p, "16,9,16,1,5", false),
    },
    robe: {
      back: (p) => flames(p, "9,8,2.6,1.4,6 11,5,8,.9,5"),
      mantle: (p) => flames(p, "8,6,1,4,5.6 8,9,.9,11,5.6 9,11,3,16,5"),
      extra: (p) => flames(p, "16,31,16,21,5 12,31,11,24,4.6 20,31,21,24,4.6", false),
    },
    tome: {
      back: (p) => flames(p, "8,4,7,.8,5 14,4,13,.8,5 20,4,21,.8,5 26,10,31,5,6 27,18,31.2,13,6", false),
      extra: (p) => {
        // Ink of radius 4.8 over gold of radius 6.4 leaves a ring about 1.6 wide, and the flame
        // then goes on the dark middle.
        p.add(ell(16, 14, 6.4), "gold", { bevel: 3, line: 1 }).add(ell(16, 14, 4.8), "ink", { tone: 1, sh: 0 });
        emblem(p, 16, 14, "flame", "lava");
      },
    },
    cape: {
      hem: "ragged",
      rim: 0,
      collar: highCollar("lava", "gold"),
      extra: (p) => {
        flames(p, "5,30,5,20,5 9,30,10,22,5 13,29,13,17,5", true);
        flames(p, "16,30,16,20,5", false);
        gem(p, 16, 9.4, 2.4, "ruby");
      },
    },
    pants: { sash: "gold", extra: (p) => flames(p, "5,25,4.4,16,4 8,26,8,18,4 11.4,26,11.6,19,3.6") },
    boots: { wrap: "crimson", pair: (p) => flames(p, "20,23,27,20,5 20,20,28,14,5.6 18,18,25,8,5", false) },
    gloves: { focus: burning("lava"), extra: (p) => emblem(p, 16, 18, "flame", "gold", 0, true) },
  },
  warlock: {
    cloth: "warlock",
    trim: "witchfire",
    hood: {
      eyes: "witchfire",
      back: (p) => p.add(mir(tube("9,10,6 3.4,9.4,4.8 2,4,3.2 4.6,1.6,1.4")), "bone", { lift: 0.02 }),
      extra: (p) => emblem(p, 16, 6, "skull", "bone", 0, true),
    },
    robe: {
      mantle: (p) => {
        spikes(p, "bone", "6,6,3,.9,4.6 4,10,.9,5,4");
        // One skull at each shoulder. Ten columns starting one past the given x fill 1 to 10 and
        // 21 to 30, equally far from the edges of a 32-pixel picture. The second is a copy, not a
        // mirror image, so its light stays on the left.
        p.paste(skull(0)).paste(skull(20));
      },
      extra: (p) =>
        p.add(poly("14.4,20 17.6,20 18,30 16,28 14,30"), "witchfire", { fn: (x) => (x < 16 ? 4 : 3), line: 1 }),
    },
    tome: {
      back: (p) => spikes(p, "bone", "7,5,3,.9,5 22,5,26,.9,5 8,25,3,31,5 22,25,24,31,5", { mirror: false }),
      extra: (p) => {
        p.add(blob("8,14 16,8 24,14 16,20"), "bone", { bevel: 3, line: 1 }).add(ell(16, 14, 4), "witchfire", {
          k: 1,
          line: 1,
        });
        p.add(ell(16, 14, 1.2, 3.2), "ink", { tone: 1, sh: 0 });
      },
    },
    cape: {
      hem: "ragged",
      rim: 1.4,
      collar: (p) => {
        spikes(p, "bone", "8,6,3,.9,5 6,8,1,5,4.6");
        // highCollar returns a callback, which is run at once on this Pic so that the collar lands
        // over the feet of the spikes just painted.
        highCollar("warlock", "witchfire")(p);
      },
      extra: (p) => p.paste(skull(10), 0, 10),
    },
    pants: {
      sash: "witchfire",
      extra: (p) => {
        spikes(p, "bone", "8,27,8,21,3.4 11.5,27,12,22,3 5.5,27,4,22,3");
        p.paste(skull(10), 0, -3);
      },
    },
    boots: { wrap: "bone", extra: (p) => spikes(p, "bone", "4,26,1,17.6,4.4 21,24,24,24,0", { mirror: false }) },
    gloves: { focus: burning("witchfire"), extra: (p) => p.paste(skull(10), 0, 9) },
  },
  archmage: {
    cloth: "ivory",
    trim: "gold",
    hood: {
      eyes: "sapphire",
      back: (p) => {
        // The inner circle is cut out of the outer one: radius 13 less 10.6 leaves a halo 2.4
        // wide. The spikes follow it; the top one sits on the centre line and is left unmirrored.
        p.add(cut(ell(16, 13, 13), ell(16, 13, 10.6)), "gold", { bevel: 4 });
        spikes(p, "gold", "16,4,16,.8,4", { mirror: false });
        spikes(p, "gold", "7,6,4.4,2.6,4 3.6,13,.9,13,4");
      },
      extra: (p) => gem(p, 16, 8, 2.8, "sapphire"),
    },
    robe: {
      front: "purple",
      mantle: (p) => {
        p.add(mir(poly("8,4 11,1.2 16,9 16,15 10,11.6 1.4,13 2.4,7.4")), "gold", { bevel: 3, line: 1 });
        // The purple panel lies inside the gold and leaves it as a border. Its light comes from
        // the upper left: 8, 6 adds up to 14, below 19, for tone 4; 12, 11 adds up to 23 but has x
        // below 19, for 3; 24, 9 falls through to 2.
        p.add(mir(poly("8,5.4 10.6,3.6 16,11 16,12.8 10,9.8 3.2,11 4,8")), "purple", {
          fn: (x, y) => (x + y < 19 ? 4 : x < 19 ? 3 : 2),
        });
        gem(p, 16, 11, 2.6, "sapphire");
      },
      extra: (p) => emblem(p, 16, 23, "sun", "gold"),
    },
    tome: {
      back: (p) =>
        spikes(p, "topaz", "14,4,14,.8,5 7,4,4,.8,5 21,4,24,.8,5 26,8,31,5,5 27,16,31.2,16,5 26,24,31,28,5", {
          mirror: false,
          tones: [5, 4],
        }),
      plate: "purple",
      extra: (p) => {
        emblem(p, 16, 14, "sun", "gold");
        gem(p, 16, 14, 2.4, "sapphire");
      },
    },
    cape: {
      hem: "fork",
      collar: (p) => {
        p.add(poly("5,3 11,1.2 16,5 21,1.2 27,3 29,9 21,9.6 16,14 11,9.6 3,9"), "gold", { bevel: 3, line: 1 });
        p.add(poly("6,4.4 11,3 16,6.6 21,3 26,4.4 27,7.4 20.4,8 16,11.6 11.6,8 5,7.4"), "purple", {
          fn: (x, y) => (x + y < 18 ? 4 : x < 19 ? 3 : 2),
        });
        gem(p, 16, 8, 2.4, "sapphire");
      },
      extra: (p) => {
        spikes(p, "gold", "16,18,16,11,3.4 16,18,16,25,3.4 16,18,9,18,3.4 16,18,23,18,3.4", { mirror: false, line: 0 });
        emblem(p, 16, 18, "sun", "gold", 0, true);
      },
    },
    pants: {
      sash: "purple",
      extra: (p) => {
        p.add(mir(poly("5,6.6 7.4,6.6 5.6,18 7.6,26 5.4,26 2.6,19")), "gold", { bevel: 3, on: 1 });
        gem(p, 16, 4.4, 2.8, "sapphire");
      },
    },
    boots: {
      wrap: "purple",
      extra: (p) => gem(p, 17, 24, 2.8, "sapphire"),
      pair: (p) => spikes(p, "gold", "19,19,27,16,4 18,17,26,9,4.6", { mirror: false }),
    },
    gloves: {
      back: (p) => {
        p.add(cut(ell(16, 13.4, 12.4), ell(16, 13.4, 10)), "gold", { bevel: 4 });
        spikes(p, "topaz", "7,6,3.4,2,4 4,14,.9,14,4", { tones: [5, 4] });
        spikes(p, "topaz", "16,3,16,.8,4", { mirror: false, tones: [5, 4] });
      },
      extra: (p) => gem(p, 16, 18, 3, "sapphire"),
    },
  },
  frostweave: {
    cloth: "rime",
    trim: "white",
    hood: {
      eyes: "cyan",
      back: (p) => {
        icicles(p, "9,9,3,3,6 7,14,1,11,6");
        icicles(p, "16,6,16,.8,6 12,6,9,.9,5 20,6,23,.9,5", false);
      },
      extra: (p) => {
        icicles(p, "5,29,5,31.2,0 12.4,10,12.6,15,2.6");
        gem(p, 16, 9, 2.6, "sapphire");
      },
    },
    robe: {
      mantle: (p) => {
        icicles(p, "5,8,2,1,5 9,5,7.4,.9,4.4 3,11,2.4,18,3.4 6.6,12,6.6,19,3.4 10,11,10.4,16,3");
        // The snow goes on after the icicles so that it covers the points where four of the five
        // start.
        p.add(mir(or(ell(4, 9.4, 3), ell(8, 10.4, 3), ell(11.4, 8, 2.8))), "white", { k: 0.9, line: 1 });
      },
      extra: (p) => emblem(p, 16, 24, "snow", "sapphire", -2),
    },
    tome: {
      back: (p) =>
        icicles(
          p,
          "6,24,6,31,4 11,24,11,30,4 17,25,17,31.2,4 23,28,23,31.2,4 25,6,30.6,1.6,6 27,14,31.2,10,5 7,4,3,.9,5",
          false,
        ),
      extra: (p) => {
        // Six arms leave 16, 14 and make a snowflake; the gem centred there is painted last and
        // hides the join.
        icicles(
          p,
          "16,14,16,5,4 16,14,16,23,4 16,14,8.6,9.6,4 16,14,23.4,9.6,4 16,14,8.6,18.4,4 16,14,23.4,18.4,4",
          false,
        );
        gem(p, 16, 14, 2.4, "sapphire");
      },
    },
    cape: {
      hem: "scallop",
      collar: (p) => {
        icicles(p, "7,5,3,.9,5 11,4,9,.9,4");
        furCollar("white")(p);
      },
      extra: (p) => {
        icicles(p, "4.6,25,3.6,31,3.4 8.6,26,8.6,31.2,3.4 12.6,25,12.8,31.2,3.4");
        emblem(p, 16, 17, "snow", "sapphire", -2);
      },
    },
    pants: { sash: "white", extra: (p) => icicles(p, "6,6,5.6,14,3.6 9.6,6,9.8,12,3.4 13,6,13,16,3.6") },
    boots: {
      wrap: "white",
      extra: (p) =>
        p.add(or(ell(12, 8, 2.6), ell(15.4, 8.6, 2.6), ell(18.8, 8.4, 2.6), ell(21.6, 7.8, 2.4)), "white", {
          k: 0.9,
          line: 1,
        }),
      pair: (p) => icicles(p, "19,23,27,21,5 18,20,28,13,6", false),
    },
    gloves: {
      focus: (p) =>
        icicles(
          p,
          "8,11,5,2.6,4.6 13,9,12,.8,4.6 18,9,18.4,.8,4.6 23,11,26,2,4.6 27,17,30.8,10,4.6 9,29,3,20,6 23,29,29.4,21,6",
          false,
        ),
      extra: (p) => gem(p, 16, 18, 3, "sapphire"),
    },
  },
};

/** A little skull, its left edge at `x`. */
function skull(x: number): Pic {
  // Builds a new Pic per call, with the height fixed at rows 5 to 12; callers move it by the paste
  // offset. So skull(10) pasted at 0, 10 fills x 11 to 20 and y 15 to 22, and at 0, -3 it moves up
  // to rows 2 to 9.
  return new Pic().map(
    x + 1,
    5,
    { L: "bone 5", M: "bone 4", D: "bone 2", k: "ink 1", g: "witchfire 4" },
    "..LLLMMM.. .LLLLMMMM. LLLLMMMMMD LkkkMMkkkD LkgkMMkgkD .LkMkkMkD. ..LMMMMD.. ..LkMkMD..",
  );
}

export const pictures: Drawings = {};
for (const [name, school] of Object.entries(schools)) {
  const { cloth, trim } = school;
  // The piece comes before the school in the name: the tome of the apprentice becomes
  // Items/Armor/tome_apprentice.png.
  const file = (piece: string) => `Items/Armor/${piece}_${name}.png`;
  // The school's options are spread last, so one that repeats cloth or trim would override the
  // shared value for that piece alone.
  pictures[file("tome")] = () => tome({ cloth, trim, ...school.tome });
  pictures[file("hood")] = () => hood({ cloth, trim, ...school.hood });
  pictures[file("robe")] = () => robe({ cloth, trim, ...school.robe });
  pictures[file("pants")] = () => silkTrousers({ cloth, trim, ...school.pants });
  // slipper makes one boot and pairOfBoots turns it into two, so the pair callback is handed to
  // the second call. It is undefined for schools that set none, such as the mage.
  pictures[file("boots")] = () => pairOfBoots(slipper({ cloth, trim, ...school.boots }), school.boots.pair);
  pictures[file("gloves")] = () => castingGlove({ cloth, trim, ...school.gloves });
  pictures[file("cape")] = () => cape({ cloth, trim, ...school.cape });
}
