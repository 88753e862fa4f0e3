/*
 * Draws hats, tunics, trousers, boots and gloves for leather, reinforced and five dragon-hide
 * sets, and files them by image path. The two plain sets are written out by hand, while a loop
 * builds each dragon set from one record of materials and hooks that paint horns, shoulders and
 * growths. That loop has to finish before the last one, which copies the makers in sets into the
 * exported table. Two extra colour ramps are registered on import, ahead of any drawing that names
 * them.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, ell, mir, poly, rect, tube } from "../shapes";
import { band, gem, pairOfBoots, spikes, studs } from "../templates/armour";
import { dragonHood, type HideOptions, softBoot, softGlove, trousers, tunic } from "../templates/hide";

// Six colours per name, listed from dark to light. The names are used below as materials, so
// renaming a ramp means changing those uses as well.
addRamps({
  blackhide: "0b0916 1c1a30 302f4c 494a70 6d7199 a8aed0",
  studded: "26161f 4a2c30 6b4238 8a5a46 a97a5c cda684",
});

/**
 * Hands the picture back, which lets callers chain the quill lines straight onto the feather.
 */
const feather = (p: Pic, material: string, path: string) => p.add(tube(path), material, { k: 0.9, line: 1 });

/**
 * Shared defaults that are spread into each piece. Overrides such as lining must stand after the
 * spread, because the later key wins.
 */
const leather: HideOptions = { hide: "leather", lining: "green", claw: "gold" };
const reinforced: HideOptions = { hide: "studded", lining: "steel", claw: "steel" };

/**
 * An entry must supply all five makers, and these keys become the last part of the file names.
 * Inside this module the name also hides the built-in Set type.
 */
type Set = Record<"hat" | "tunic" | "pants" | "boots" | "gloves", () => Pic>;

const sets: Record<string, Set> = {
  leather: {
    hat: () => {
      const p = new Pic()
        .add(poly("30.5,22 24,24 16,26.5 6,25 1,20.5 8,20 16,14 22,12"), "leather", {
          // The base tone drops by one below row 22 and by one more right of column 20, so 25,23
          // ends at 1 while 10,20 keeps 3.
          fn: (x, y) => (y < 22 ? 3 : 2) - (x > 20 ? 1 : 0),
        })
        .add(blob("3,21 8,14 14,8 21,5.5 25,10 27,18 26,22 16,24 7,23"), "leather", { k: 0.8, line: 1, lift: 0.05 })
        .ln(14, 11, 20, 14, null, -1)
        .ln(13, 12, 19, 15, null, 1);
      // The green brim goes over the bottom of the crown. Its three row steps, 4, 3 and 2, each
      // lose one right of column 22.
      p.add(poly("1,19.5 9,20.5 18,20 25,16.5 30.8,19 27,24.5 16,27.5 6,25.5"), "green", {
        fn: (x, y) => (y < 21 ? 4 : y < 24 ? 3 : 2) - (x > 22 ? 1 : 0),
        line: 1,
      });
      // The feather comes after the brim so that its base at 14,22 stays in view, and the quill
      // line must follow the feather it crosses.
      return feather(p, "red", "14,22,2.6 20,14,5 26,7,4.4 29.5,2,1.6")
        .ln(15, 21, 28, 4, "red", 2)
        .ln(20, 12, 23, 8, "red", 5);
    },
    tunic: () =>
      tunic({
        ...leather,
        // Laces the chest with two crosses, at rows 10 to 12 and 14 to 16, each made of two
        // opposite diagonals.
        extra: (p) =>
          p
            .ln(14, 10, 17, 12, "paper", 4)
            .ln(17, 10, 14, 12, "paper", 4)
            .ln(14, 14, 17, 16, "paper", 4)
            .ln(17, 14, 14, 16, "paper", 4),
      }),
    pants: () => trousers({ ...leather, lining: "brown" }),
    boots: () => pairOfBoots(softBoot({ ...leather, lining: "leather" })),
    gloves: () => softGlove({ ...leather, lining: "leather" }, "skin"),
  },
  reinforced: {
    hat: () => {
      const p = new Pic();
      // Here the feather comes first, the reverse of the leather hat, so the crown hides its base
      // at 22,20.
      feather(p, "white", "22,20,3 27,13,5 26,6,4.6 21,2.5,2").ln(26, 15, 26, 7, "white", 2);
      // The brim darkens downwards and gains one tone left of column 9: 5,20 gives 4, and 20,26
      // gives 1.
      p.add(ell(16, 22.5, 15, 5.6), "studded", { fn: (x, y) => (y < 21 ? 3 : y < 25 ? 2 : 1) + (x < 9 ? 1 : 0) })
        .add(poly("7.5,21 9,9 12,5 15,6.5 19,4.5 22,8 24.5,21 16,24"), "studded", { k: 0.8, line: 1, lift: 0.08 })
        .add(poly("7.4,16.5 16,18.5 24.2,16.5 24.6,21 16,23.6 7,21"), "steel", {
          fn: (x, y) => (y < 19 ? 4 : 3) - (x > 19 ? 1 : 0),
          line: 1,
        })
        .add(rect(13, 16, 6, 6.5), "gold", { bevel: 4, line: 1 })
        .add(rect(14.5, 18, 3, 3), "studded", { tone: 1, sh: 0 });
      return studs(p, "steel", "4,22 8,25 13,26 19,26 24,25 27,22");
    },
    tunic: () =>
      tunic({
        ...reinforced,
        lining: "brown",
        extra: (p) => {
          p.add(mir(poly("2,9 5,4 10,4 11.5,8 8,12.5 2.5,13")), "steel", { k: 0.9, line: 1, lift: 0.05 });
          studs(p, "steel", "11,13 15,13 19,13 11,16 15,16 19,16 9,24 13,24 18,24 22,24 9,27 22,27");
        },
      }),
    pants: () =>
      trousers({
        ...reinforced,
        lining: "studded",
        extra: (p) => {
          p.add(mir(poly("5.5,16 10,14.4 14.5,16 13.5,22 10,25 6.5,22")), "steel", { bevel: 3, line: 1 });
          // The ridges on the two knees are drawn separately, not mirrored, so the left can have
          // tone 5 and the right tone 4.
          p.ln(10, 16, 10, 23, "steel", 5).ln(21, 16, 21, 23, "steel", 4);
          studs(p, "steel", "7,9 12,9 18,9 23,9 7,12 23,12");
        },
      }),
    boots: () =>
      pairOfBoots(
        softBoot({
          ...reinforced,
          lining: "studded",
          // This hook is part of the single boot, which is finished before pairOfBoots receives
          // it; the dragon boots below take another route.
          extra: (p) => {
            p.add(blob("1.4,22 4,24 8.5,22.5 9.5,30 4,30 1.6,27"), "steel", { k: 0.9, line: 1 });
            p.add(rect(11.4, 15, 10.5, 2), "steel", { fn: band(15, [4, 2], 14, 19), line: 1 });
            studs(p, "steel", "11,6 15,6 19,6");
          },
        }),
      ),
    gloves: () =>
      softGlove({
        ...reinforced,
        lining: "studded",
        extra: (p) => {
          p.add(poly("11,14 20.5,14 20.5,18 16,21 11,18"), "steel", { k: 0.8, line: 1, lift: 0.05 });
          studs(p, "steel", "10,28 14,28 18,28");
        },
      }),
  },
};

/**
 * Extends the template options so that a record can be spread straight into them. The hooks return
 * unknown because they work by painting on the picture passed in, and their results are dropped.
 */
interface Dragon extends HideOptions {
  eye: string;
  horns: (p: Pic) => unknown;
  shoulders: (p: Pic) => unknown;
  /** Grows at the knees, the heel and the wrist. */
  growth: (p: Pic, piece: "pants" | "boots" | "gloves") => unknown;
}

const dragons: Record<string, Dragon> = {
  green: {
    hide: "green",
    lining: "belly",
    claw: "bone",
    eye: "gold",
    horns: (p) => spikes(p, "orange", "8,13,1.4,11,6 9,10,2.6,5,6", { tones: [4, 3] }),
    shoulders: (p) => p.add(mir(blob("1.6,10 4,5 9,4 10.5,8 7,12 2.5,13")), "green", { k: 1, line: 1 }),
    // Trousers and boots fall through here and gain nothing, which is allowed.
    growth: (p, piece) => {
      if (piece === "gloves") p.ln(10, 28, 21, 28, "orange", 3);
    },
  },
  blue: {
    hide: "blue",
    lining: "cyan",
    claw: "bone",
    eye: "gold",
    horns: (p) => {
      p.add(mir(poly("9,8 2,3 1,9 3,11 1,16 4,17 3.4,21 8,20")), "cyan", {
        // Columns right of 16 are folded back with 31 - x before the test, so the dark ribs mirror
        // each other. At 5,7 the sum is 12, a multiple of 4, giving tone 1; its partner 26,7 folds
        // to 5 and gives the same.
        fn: (x, y) => ((y + (x > 16 ? 31 - x : x)) % 4 === 0 ? 1 : 3),
        line: 1,
      });
      spikes(p, "cyan", "16,6,16,.8,6", { mirror: false });
    },
    shoulders: (p) => {
      p.add(mir(poly("9,4 5,1.2 4.6,4 1.2,4 2.4,7.5 1,11 4,11 6,14 10,9")), "cyan", {
        fn: (x, y) => (((x > 16 ? 31 - x : x) + y) % 4 === 0 ? 1 : 3),
        line: 1,
      });
    },
    growth: (p, piece) => {
      if (piece === "pants") spikes(p, "cyan", "7,24,1.2,26,5 7,21,.9,20.5,5 7,18,1.4,14,5");
      // Boots and gloves list their spikes in full with mirroring off, while the trousers above
      // give one leg and let it be mirrored.
      if (piece === "boots") spikes(p, "cyan", "19,23,26,24,5 19,20,28,18,5 18,18,27,11.5,5", { mirror: false });
      if (piece === "gloves")
        spikes(p, "cyan", "11,30,4,31,5 11,27,2.5,25,5 11,25,4,18.5,5 20,30,27,31,5 20,27,28.5,25,5 20,25,28,18.5,5", {
          mirror: false,
        });
    },
  },
  red: {
    hide: "red",
    lining: "gold",
    claw: "bone",
    eye: "emerald",
    horns: (p) => p.add(mir(tube("9.5,11,6 4.5,9,4.6 3,4.5,3.4 5,1.8,1.4")), "bone", { lift: 0.05 }),
    shoulders: (p) => {
      spikes(p, "bone", "7,8,6.5,.9,4.4 4,9,1.2,2.5,4.6");
      p.add(mir(blob("1.4,10.5 4,6 9,5 10.5,9 7.5,13 2,14")), "red", { k: 1, line: 1 });
    },
    growth: (p, piece) => {
      if (piece === "pants") spikes(p, "bone", "7,20,1.4,15,5 8,21.5,1.4,22,4");
      if (piece === "boots") spikes(p, "bone", "20,22,27,18,5 20,17,27,11.5,5", { mirror: false });
      if (piece === "gloves")
        spikes(p, "bone", "11,29,3,28,5 11,26,3,21.5,5 20,29,28,28,5 20,26,28,21.5,5", { mirror: false });
    },
  },
  black: {
    hide: "blackhide",
    lining: "lava",
    claw: "gold",
    eye: "lava",
    horns: (p) => {
      p.add(mir(tube("9,15,5 3.4,15.5,4.2 2.4,20,3 4.4,23,1.4")), "ash", { lift: 0.1 });
      p.add(mir(tube("10.5,9,5.4 6,6.5,4 3.4,2,1.4")), "ash", { lift: 0.1 });
      spikes(p, "lava", "16,6,16,.8,5", { mirror: false });
    },
    shoulders: (p) => {
      p.add(mir(poly("9,8 7.5,1 5.5,5 2,1.4 2.6,7 .9,8 1,15 5,12 6,15")), "lava", {
        // The top rows take tone 4. Below them the test repeats every 16 columns instead of
        // reflecting, so column 4 gets 2 and its mirror partner 27 gets 3.
        fn: (x, y) => (y < 5 ? 4 : x % 16 > 7 ? 3 : 2),
        line: 1,
      });
      p.add(mir(tube("10,9,4 5,8,4 2,2,1.6")), "blackhide", { lift: 0.1, line: 1 });
    },
    growth: (p, piece) => {
      if (piece === "pants") {
        p.add(mir(tube("8,20,5 3.4,18,4 2.4,13,1.6")), "gold", { line: 1 });
        p.add(mir(ell(10, 19.5, 3)), "lava", { line: 1 });
      }
      if (piece === "boots") {
        p.add(tube("20,21,5 25,19.5,4 26.5,13,1.6"), "gold", { line: 1 });
        p.ln(14, 14, 14, 18, "lava", 4).ln(17, 15, 17, 20, "lava", 3);
      }
      if (piece === "gloves") {
        // The two claws reflect each other by hand, with partner columns adding up to 31: 10.5
        // with 20.5, 5 with 26 and 3 with 28.
        p.add(tube("10.5,28,5 5,27,4 3,20,1.6"), "gold", { line: 1 }).add(tube("20.5,28,5 26,27,4 28,20,1.6"), "gold", {
          line: 1,
        });
        gem(p, 16, 17, 2.8, "lava");
      }
    },
  },
  frost: {
    hide: "glacial",
    lining: "frost",
    claw: "white",
    eye: "sapphire",
    horns: (p) => {
      spikes(p, "frost", "8,15,1,14,6 8,12,1,5,7 11,9,7,.9,6", { tones: [5, 3] });
      spikes(p, "frost", "16,7,16,.8,6", { mirror: false, tones: [5, 3] });
    },
    shoulders: (p) => {
      spikes(p, "frost", "9,8,9.5,1,4.4 6,9,4,.9,5.6 4,11,.9,5,5", { tones: [5, 3] });
      spikes(p, "frost", "3,11,2.6,17,3.6 6.5,10,6.6,16.5,3.6", { tones: [5, 3] });
    },
    growth: (p, piece) => {
      // The shared options serve the boots and gloves, which are not mirrored. The const assertion
      // keeps tones a fixed pair instead of widening it to a number array.
      const [ice, lone] = ["frost", { mirror: false, tones: [5, 3] as const }];
      if (piece === "pants") spikes(p, ice, "7,22,1,22,5 8,20,1.4,13,6 11,21,12,12,5", { tones: [5, 3] });
      if (piece === "boots") spikes(p, ice, "19,23,27.5,21,5 19,20,28,13,6 17,17,25,6,5", lone);
      if (piece === "gloves")
        spikes(p, ice, "11,30,3,29,5 11,28,2,20,6 20,30,28,29,5 20,28,29,20,6 16,31,16,22,5", lone);
    },
  },
};

for (const [name, dragon] of Object.entries(dragons)) {
  // Setting scaled after the spread makes it true for every dragon, whatever the record holds.
  const o: HideOptions = { ...dragon, scaled: true };
  // Green becomes green_dragon, and its hat is later filed as Items/Armor/green_dragon_hat.png.
  sets[`${name}_dragon`] = {
    hat: () => dragonHood({ ...o, back: dragon.horns }, dragon.eye),
    tunic: () => tunic({ ...o, extra: dragon.shoulders }),
    pants: () => trousers({ ...o, extra: (p) => dragon.growth(p, "pants") }),
    boots: () => {
      // Growths are painted on a separate picture and pasted over the finished pair, so they are
      // not part of the boot given to pairOfBoots. For green this layer stays empty.
      const p = new Pic();
      dragon.growth(p, "boots");
      return pairOfBoots(softBoot(o)).paste(p);
    },
    gloves: () => softGlove({ ...o, extra: (p) => dragon.growth(p, "gloves") }),
  };
}

export const pictures: Drawings = {};
// Must stay below the dragon loop, since sets added afterwards would be missed. The set name comes
// before the piece in these paths.
for (const [set, pieces] of Object.entries(sets)) {
  for (const [piece, draw] of Object.entries(pieces)) pictures[`Items/Armor/${set}_${piece}.png`] = draw;
}
