/*
 * Draws the icons for bows, crossbows and crossed arrows. Outlines are mostly given in the
 * weapon's own coordinates, u along the line of aim and v across it, and the templates turn them
 * onto the diagonal of the picture; px, glint and map take plain pixels instead. Each drawing
 * starts a new Pic and hands it through the templates, from the halo and string at the back to the
 * gem or highlight on top. All three tables end up in one export under a shared path pattern.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { flip, or, type Points, parsePoints, type Shape } from "../shapes";
import { bow, bowstring } from "../templates/bows";
import { arm, arms, aura, ball, blade, even, ferrule, glint, inlay, odd, shaft } from "../templates/weapons";

// Registered at load time, since the bows below refer to these ramps by name.
addRamps({
  bowBirch: "33262e 8a7468 b8a58e dccdaf f3ead0 ffffff",
  bowAspen: "3a2417 8a5a26 bd8a34 e3b852 f6dc87 fff6c8",
  bowRedwood: "300b1a 6c1a25 9c3030 c8523c e5835a f9bf90",
  bowEbony: "0c0a18 201c33 332e4e 4d4770 716b9b aba6d0",
  bowElder: "102420 23483a 3b6e4a 5f9a58 93c66c d2efa0",
});

const bows: Drawings = {
  // Limb points are u, v and width from the grip to one tip, and the other half follows by
  // symmetry. The string's numbers stay close to the tip, here -5,14 against -5,15, so a new limb
  // needs a matching string.
  bow_short: () => bow(bowstring(new Pic(), -5, 14), "9,0,4 7,7,3.6 1,12,3 -5,15,2.4", "wood", "leather"),
  bow_birch: () => {
    const p = bow(bowstring(new Pic(), -6, 19), "12,0,4 10,8,3.8 2,16,3 -6,20,2.2", "bowBirch", "green");
    // Bark flecks are fixed pixels and do not follow if the limb is reshaped.
    return p.px("bark", 1, "10,5 11,5 14,6 26,17 27,20 27,21 20,9 24,13");
  },
  bow_aspen: () =>
    bow(bowstring(new Pic(), -8, 17), "12,0,4.4 11,8,4.2 3,15,3.4 -7,17,2.8 -7,20,2.2", "bowAspen", "blue"),
  bow_redwood: () => {
    const p = bow(bowstring(new Pic(), -8, 16), "9,0,4.6 13,7,4.8 5,15,4 -7,16,3 -7,19,2.4", "bowRedwood", "gold");
    // A ball covers one spot, so each tip needs its own, at v 19.5 and -19.5.
    p.add(or(ball(-6.5, 19.5, 1.9), ball(-6.5, -19.5, 1.9)), "gold", { line: 1 });
    return inlay(p, 10, 0, 1.8, "emerald");
  },
  bow_ebony: () => {
    const p = bowstring(new Pic(), -8, 16, "ruby", 4);
    const thorns = "11,10 21,7 13,15 6,14";
    // Negating v reflects the thorns across the line of aim: 21,7 becomes 21,-7. The zero defaults
    // stand in for a missing number in a point.
    const back = parsePoints(thorns).map(([u = 0, v = 0]) => [u, -v]);
    p.add(or(odd(thorns), odd(back)), "bone", { bevel: 4, line: 1 });
    // The limb comes after the thorns and covers their roots.
    bow(p, "9,0,5 13,8,5 4,16,4.4 -7,16,3.4 -6,21,2", "bowEbony", "ruby");
    p.add(arms("-5,15,3 -4,22,1.4", false), "bone", { line: 1 });
    return inlay(p, 10.5, 0, 2.2, "ruby");
  },
  bow_elder: () => {
    const p = bowstring(new Pic(), -8, 16, "slime", 4);
    // Twigs go beneath the limb and the leaves further down go over it, so the wood seems to grow
    // through.
    p.add(arms("12,7,3.4 20,6,2 19,10,1.2"), "bowElder", {});
    p.add(arms("4,15,3 9,18,2 4,21,1.4"), "bowElder", {});
    bow(p, "9,0,5.4 12,8,5.4 4,15,4.8 -6,16,4 -9,19,2.6 -4,22,1.8", "bowElder", "bark", 4);
    p.add(or(odd("17,4 25,3 20,9"), odd("17,-4 25,-3 20,-9")), "slime", { bevel: 4, line: 1 });
    p.add(or(odd("3,17 9,19 5,23"), odd("3,-17 9,-19 5,-23")), "slime", { bevel: 4, line: 1 });
    return inlay(p, 10, 0, 2.8, "topaz");
  },
  bow_frozen: () => {
    const p = bowstring(new Pic(), -8, 16, "cyan", 5);
    // Builds three spikes for one side; a sign of -1 gives the reflected set.
    const spikes = (sign: number) =>
      or(
        ...["8,2 25,3 9,8", "9,6 21,8 6,13", "4,12 13,15 -1,17"].map((points) =>
          odd(parsePoints(points).map(([u = 0, v = 0]) => [u, v * sign])),
        ),
      );
    // One shape serves both the halo and the ice, so the two cannot drift apart.
    const body = or(spikes(1), spikes(-1));
    aura(p, body, "cobalt", 2);
    p.add(body, "frost", { bevel: 4, line: 1 });
    bow(p, "8,0,5 11,8,5 3,15,4.6 -7,16,3.6 -5,22,1.4", "glacial", "cobalt");
    return glint(inlay(p, 9, 0, 2.6, "sapphire"), 26, 27, "frost", 1);
  },
  bow_aeonscale: () => {
    const p = bowstring(new Pic(), -8, 16, "cyan", 5);
    const feather = (points: string) => arms(points, false);
    p.add(feather("10,4,4 22,6,1"), "gold", { line: 1 });
    p.add(feather("10,8,4 17,11,1"), "gold", { line: 1 });
    p.add(feather("6,12,4 11,17,1"), "gold", { line: 1 });
    p.add(feather("0,15,4 4,22,1"), "gold", { line: 1 });
    bow(p, "9,0,6 11,8,5.4 3,15,5 -7,16,4 -6,21,1.6", "aeon", "white", 4.5);
    inlay(p, 10.5, 0, 3.2, "cyan");
    return glint(p, 27, 4, "aeon", 1);
  },
};

/**
 * All four fields are names of colour ramps, not colours or outlines.
 */
interface Crossbow {
  stock: string;
  limb: string;
  trim: string;
  string: string;
}

/** A crossbow, aimed to the upper right, a bolt on its rail. */
function crossbow(p: Pic, limb: Points, { stock, limb: wood, trim, string }: Crossbow): Pic {
  // The limbs and string go first so that the stock crosses over them. Callers add the bolt
  // afterwards with blade, which lays it on top of the rail.
  p.add(arms(limb), wood, { line: 1, lift: 0.05 });
  p.add(arms("-6,0,1.4 2,17,1.4", false), string, { tone: 4, sh: 0 });
  shaft(p, -26, 18, stock, 4, { line: 1 });
  // The butt is lopsided, from v -4 to 9, so it needs the one-sided outline.
  p.add(odd("-26,-4 -26,9 -16,5 -14,-4"), stock, { bevel: 3, line: 1 });
  p.add(arm("-10,4,2 -13,9,1.6", false), trim, {});
  return ferrule(ferrule(p, 9, 13, trim, 5.4), -9, -6, trim, 5);
}

const crossbows: Drawings = {
  tidalscale_crossbow: () => {
    const p = new Pic();
    const fins = or(odd("12,6 22,7 9,14 3,18"), odd("12,-6 22,-7 9,-14 3,-18"));
    p.add(fins, "abyssalite", { bevel: 4, line: 1 });
    crossbow(p, "11,0,5 12,8,5 5,16,4 1,20,2", { stock: "cobalt", limb: "tidal", trim: "gold", string: "white" });
    blade(p, even("-4,1.6 18,1.6 17,4 27,0"), "glacial", { line: 1 });
    return inlay(p, -16, 0, 2.6, "cyan");
  },
  volcanic_crossbow: () => {
    const p = new Pic();
    p.add(arms("10,6,6 17,9,3 20,6,1"), "lava", {});
    p.add(arms("5,13,5 10,17,2.4 13,14,1"), "lava", {});
    crossbow(p, "10,0,6 11,8,6 4,16,5 -3,20,3", { stock: "ash", limb: "ash", trim: "lava", string: "red" });
    p.px("lava", 4, "19,7 20,7 21,8 25,12 24,11 25,13 16,5 27,17 13,4").px("lava", 5, "20,8 25,14 14,5");
    blade(p, even("-4,1.8 17,1.8 16,5 28,0"), "lava", { line: 2 });
    return inlay(p, -17, 0, 2.6, "lava");
  },
  wraithpiercer: () => {
    const p = bowstring(new Pic(), -11, 16, "slime", 4);
    const limbs = arms("8,0,5 13,8,4.6 5,17,4.4 -6,18,3.6 -11,15,2");
    const horns = arms("10,9,3.6 19,8,1", false);
    const spear = even("-24,2 15,2 13,7 29,0");
    // The halo surrounds limbs, horns and spear as one joined shape; separate halos would show
    // where the parts overlap.
    aura(p, or(limbs, horns, spear), "void", 3);
    p.add(or(limbs, horns), "ghost", { line: 1, lift: -0.1 });
    shaft(p, -24, 16, "bone", 2, { line: 1 });
    blade(p, even("14,0 11,8 29,0"), "ghost", { line: 1 });
    p.add(arms("-23,0,3 -27,4,1.6", false), "slime", {});
    return p.map(
      16,
      11,
      { b: "bone 5", m: "bone 4", d: "bone 2", k: "ink 0", g: "slime 5" },
      `.bbbb.
       bbbbmm
       bkkbkk
       bkgmkg
       mmkmmd
       .bkbk.`,
    );
  },
};

interface Arrow {
  metal: string;
  /** Half of the head's outline, from the shaft (u = 0) to the tip (u = 15). */
  head: string;
  feather: string;
  wood?: string;
  /**
   * Without a glow the halo step is skipped.
   */
  glow?: string;
}

/** Two crossed arrows. */
function arrows({ metal, head, feather, wood = "wood", glow }: Arrow): Pic {
  const p = new Pic();
  // Moves the head along the shaft, so its tip at 15 lands on 28. The shaft ends at 15 and
  // therefore runs 2 units under a head that starts at 0, while negative values become barbs that
  // sweep back.
  const tip = even(parsePoints(head).map(([u = 0, v = 0]) => [u + 13, v]));
  const fletch = even("-11,1 -14,5 -24,5 -21,0");
  // The turned arrow is painted first, so the other one lies on top where they cross.
  for (const turned of [true, false]) {
    const side = (shape: Shape) => (turned ? flip(shape) : shape);
    // Tells which side of the shaft a pixel is on. The arrows lie on the two diagonals of a
    // 32-pixel picture, x + y = 31 and x = y.
    const upper = (x: number, y: number) => (turned ? x - y > 0 : x + y < 31);
    // Lightens every fourth diagonal line across the feather by one tone. The bit test also holds
    // for negative differences: -4 & 3 is 0, so that line is lit like the one at 4.
    const barb = (x: number, y: number) => ((turned ? x + y : x - y) & 3 ? 0 : 1);
    if (glow) aura(p, side(tip), glow, 3);
    p.add(side(even("-22,1.7 15,1.7")), wood, { fn: (x, y) => (upper(x, y) ? 4 : 2), line: 1 });
    p.add(side(fletch), feather, { fn: (x, y) => (upper(x, y) ? 4 : 2) + barb(x, y), line: 1 });
    blade(p, side(tip), metal, { line: 1, flipped: turned });
  }
  return p;
}

/**
 * These differ just in ramps and head outline, and the last three also have a glow.
 */
const quivers: Drawings = {
  arrows_copper: () => arrows({ metal: "copper", head: "0,2 2,4 13,0", feather: "paper" }),
  arrows_iron: () => arrows({ metal: "iron", head: "-1,2 4,5.4 15,0", feather: "brown" }),
  arrows_steel: () => arrows({ metal: "steel", head: "1,1 -4,7 15,0", feather: "blue" }),
  arrows_cobalt: () => arrows({ metal: "cobalt", head: "-3,1.8 -2,5 1,2.6 3,4.6 15,0", feather: "orange" }),
  arrows_titanium: () => arrows({ metal: "titanium", head: "-3,2 -1,4.6 7,4.4 15,0", feather: "red" }),
  arrows_mythril: () => arrows({ metal: "mythril", head: "0,1 -5,5 -4,6 5,3.4 15,0", feather: "gold" }),
  arrows_frost: () =>
    arrows({
      metal: "frost",
      head: "-2,1.6 -4,4.6 0,3 0,6 3,3 6,4 15,0",
      feather: "white",
      wood: "cobalt",
      glow: "cobalt",
    }),
  arrows_abyssal: () =>
    arrows({
      metal: "abyssalite",
      head: "-3,1.6 -4,6 -1,6 1,3.4 4,5 15,0",
      feather: "void",
      wood: "dark",
      glow: "void",
    }),
  arrows_aeon: () => {
    const p = arrows({
      metal: "aeon",
      head: "-1,1 1,2.6 -1,4 5,3.6 15,0",
      feather: "cyan",
      wood: "gold",
      glow: "aeon",
    });
    // The highlight goes on after both arrows, or they would cover it.
    return glint(p, 16, 5, "gold", 1);
  },
};

/**
 * Names must be unique across the three tables, because in a spread a later entry silently
 * replaces an earlier one with the same key.
 */
export const pictures: Drawings = filed("Items/Weapons/*.png", { ...bows, ...crossbows, ...quivers });
