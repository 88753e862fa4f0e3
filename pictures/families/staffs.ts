/*
 * Draws the staffs and wands and files both tables as one set. A drawing starts with the rod, adds
 * head and fittings and ends with sparks or a pommel, so that later parts hide where earlier ones
 * join. Two kinds of coordinates are mixed: shaft, grip, ferrule, ball, arm, arms, even and odd
 * measure along and across the weapon, while ell, tube, poly, px and map use picture cells. The
 * weapon points to the upper right, so x + y shades it across its width and x - y along its
 * length.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { cut, ell, or, poly, tube } from "../shapes";
import { arm, arms, aura, ball, even, ferrule, glint, grip, odd, shaft } from "../templates/weapons";

/** The letters of small skulls. */
const SKULL = { b: "bone 5", m: "bone 4", d: "bone 2", k: "ink 0", g: "slime 5", r: "red 4" };

/** Staffs: as long as the picture allows, the head grows from a crook to an orrery. */
const staffs: Drawings = {
  staff_apprentice: () => {
    const p = shaft(new Pic(), -28, 8, "wood", 2.4);
    p.add(tube("19,13,3.6 24,8,3.8 25.5,4.5,3.6 22,3,3.2 19,5.5,3 20.5,8.5,2"), "wood", { line: 1 });
    return p.px("wood", 1, "9,22 10,22 14,17").add(poly("16,12 15,7 19,10"), "moss", { bevel: 4 });
  },
  staff_adept: () => {
    const p = shaft(new Pic(), -28, 8, "bark", 2.4);
    p.add(arms("6,0,3.6 12,7,3.2 20,6,2"), "bark", { line: 1, lift: 0.1 });
    // The sum x + y stays the same along the staff, so these limits cut the gem lengthwise into
    // facets: 21,9 gives 30 and tone 5, 22,10 gives 32 and tone 3, 23,11 gives 34 and tone 2.
    p.add(even("9,0 15,4.6 26,0"), "emerald", { fn: (x, y) => (x + y < 31 ? 5 : x + y < 33 ? 3 : 2), line: 1 });
    return ferrule(ferrule(p, 2, 5, "copper", 4), -18, -15, "copper", 3.6);
  },
  staff_mage: () => {
    const p = shaft(new Pic(), -27, 5, "wood", 2.4);
    // Two things are taken out of the disc: a smaller one set slightly to the upper right, which
    // thins the ring there, and a wedge that opens it towards the tip. The sapphire of 4.4 then
    // sits in a hole of 5.3 and leaves a narrow gap.
    p.add(cut(ell(22.5, 9.5, 7.6), ell(22.8, 9.2, 5.3), even("15,4 30,6")), "gold", {});
    p.add(ell(22.5, 9.5, 4.4), "sapphire", { line: 1 }).px("sapphire", 5, "20,7 21,7 20,8");
    ferrule(p, -1, 4, "gold", 5);
    ferrule(p, -17, -14, "gold", 4);
    return p.add(ball(-26, 0, 2.2), "gold", { line: 1 });
  },
  staff_sorcerer: () => {
    const p = shaft(new Pic(), -27, 4, "purple", 2.4);
    // Both balls lie on the axis, so the crescent opens straight ahead. It is 7 thick at the back,
    // from 5 to 12, and its horns reach round the gem.
    const moon = cut(ball(13, 0, 8), ball(18, 0, 6));
    p.add(moon, "titanium", { line: 1 });
    p.add(even("10,0 17,4 25,0 21,-0.1"), "amethyst", { line: 1 }).add(even("11,0 17,4.4 26,0"), "amethyst", {
      fn: (x, y) => (x + y < 31 ? 5 : x + y < 33 ? 4 : 2),
      line: 1,
    });
    p.add(arms("3,0,4 -1,7,2.4 -5,7,1.2"), "titanium", { line: 1 });
    ferrule(p, -18, -13, "titanium", 4);
    return p.add(ball(-26, 0, 2.2), "amethyst", { line: 1 });
  },
  staff_warlock: () => {
    const p = shaft(new Pic(), -28, 4, "dark", 2.4);
    // The second number swings between -3 and 3, which makes the band cross the rod again and
    // again and look wound around it.
    p.add(arm("-24,-3,1.8 -19,3,2 -14,-3,2 -9,3,2 -4,-2,2"), "slime", { lift: -0.15 });
    p.add(or(tube("17,7,4 13,5,3 13,1.8,1"), tube("25,14,4 27,18,3 30,18,1")), "bone", { line: 1 });
    // The flame is brightest near the skull and darkens as x - y grows towards the tip. It is
    // drawn before the skull, which hides its lower edge.
    p.add(poly("19,6 20,1.5 23,4 26,1.2 27,4.5 30.4,5 28,9 30.2,12 25,13"), "slime", {
      fn: (x, y) => (x - y > 20 ? 3 : x - y > 16 ? 4 : 5),
    });
    // The rows may stand on lines of their own, since the indentation only parts them. They are
    // nine cells wide and start at 16,5, so the green eyes fall on 18,9 and 21,9.
    return p.map(
      16,
      5,
      SKULL,
      `.bbbbb...
       bbbbbbb..
       bbbbbbbm.
       bkkbbkkm.
       bkgbbgkm.
       mbbkkbmd.
       .mbbbbd..
       .bkbkbd..
       ..m.m.m..`,
    );
  },
  staff_archmage: () => {
    const p = shaft(new Pic(), -27, 4, "white", 2.4);
    // The three pairs of arms sit at 8, 5 and 3 along the staff and are drawn from the head back,
    // before the gold setting that covers their inner ends.
    p.add(arms("8,4,4.6 13,11,4 22,4,0.8"), "gold", { line: 1 });
    p.add(arms("5,4,4 5,13,3.6 12,16,0.8"), "gold", { line: 1 });
    p.add(arms("3,3,3 -2,11,2.6 3,18,0.8"), "gold", { line: 1 });
    p.add(ball(12, 0, 5.6), "gold", { line: 1 });
    p.add(ball(12, 0, 3.8), "ruby", { line: 1 }).px("ruby", 5, "20,8 21,8 20,9");
    ferrule(p, -18, -13, "gold", 4.4);
    p.add(ball(-25, 0, 2.6), "ruby", { line: 1 });
    return glint(p, 27, 4, "gold", 2);
  },
  staff_frostweave: () => {
    const p = shaft(new Pic(), -27, 4, "cobalt", 2.4);
    // Three bars through the centre make six rays, since each one reaches 8.6 both ways. At 0
    // degrees the bar runs from 12.4 to 29.6 in row 11. The angles are given in degrees and
    // converted for cos and sin.
    const star = or(
      ...[0, 60, 120].map((turn) => {
        const [c, s] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
        return tube([
          [21 - 8.6 * c, 11 - 8.6 * s, 2.2],
          [21 + 8.6 * c, 11 + 8.6 * s, 2.2],
        ]);
      }),
      cut(ell(21, 11, 6.2), ell(21, 11, 4.4)),
    );
    // Halo and star use the same shape; the halo has to come first to stay behind.
    aura(p, star, "cobalt", 2);
    p.add(star, "frost", { bevel: 4 });
    p.add(ell(21, 11, 3.4), "sapphire", { line: 1 }).px("sapphire", 5, "19,9 20,9");
    p.add(arms("0,0,4 -4,8,1", false), "glacial", { line: 1 });
    p.add(arms("-8,0,4 -12,7,1", false), "glacial", { line: 1 });
    return p.add(even("-29,0 -25,3 -20,0"), "glacial", { bevel: 4, line: 1 });
  },
  abyssweave_staff: () => {
    const p = shaft(new Pic(), -27, 4, "void", 2.6, { fn: (x, y) => (x + y < 31 ? 4 : 3) });
    p.add(arm("-24,-3,2 -19,3,2.2 -14,-3,2.2 -9,3,2.2 -4,-2,2.4"), "abyssalite", {});
    p.add(arms("2,0,6 6,12,4.4 16,11,3.4 21,5,2.4 18,2,1.2"), "abyssalite", { line: 1 });
    p.add(arms("2,2,4 -3,9,3 2,16,2.4 7,15,1"), "abyssalite", { line: 1 });
    p.add(ball(11, 0, 5), "gold", { line: 2 });
    p.px("gold", 5, "19,8 20,8 19,9");
    // A slit three cells wide: the red centre is column 21, rows 9 to 11, and the dark cells close
    // it on every side.
    return p.map(20, 8, { k: "ink 0", r: "red 4" }, ".k. krk krk krk .k.");
  },
  aeonweave_staff: () => {
    const p = shaft(new Pic(), -27, 3, "gold", 2.6);
    // Both radii shrink by 1.7 for the hole, so the band keeps about the same thickness all round.
    // Only the angle differs between the two rings.
    const ring = (angle: number) => cut(ell(20.5, 11.5, 9.3, 4.6, angle), ell(20.5, 11.5, 7.6, 2.9, angle));
    p.add(arms("2,0,5 3,10,3 9,13,1"), "gold", { line: 1 });
    aura(p, ell(20.5, 11.5, 5.4), "aeon", 2);
    p.add(ring(45), "gold", { bevel: 4, line: 1 });
    p.add(ell(20.5, 11.5, 4.6), "cyan", { line: 1 }).px("cyan", 5, "18,9 19,9 18,10");
    // This ring lies along the staff, and its centre has the sum 20.5 + 11.5 = 32. The test keeps
    // the side to the lower right, which passes in front of the orb; the other ring was drawn
    // before the orb and passes behind it.
    p.add((x, y) => ring(-45)(x, y) && x + y > 31.5, "aeon", { bevel: 4, line: 1 });
    p.add(or(ell(13.5, 5.5, 1.6), ell(27, 4.8, 2), ell(27.6, 18, 1.5)), "aeon", { line: 1 });
    p.add(arms("-9,2,3 -13,8,1", false), "white", { line: 1 });
    p.add(arms("-14,2,3 -18,7,1", false), "white", { line: 1 });
    return p.add(ball(-25, 0, 2.6), "cyan", { line: 1 });
  },
  relicbrand_staff: () => {
    const p = shaft(new Pic(), -28, 4, "stone", 3);
    p.px("moss", 4, "7,24 8,24 8,23 12,19 13,19 13,20").px("moss", 3, "7,25 12,20");
    const flame = poly("15,7 17,1.5 20,4 23,1.2 25,5 30,3 28.5,8 31,11 27.5,14 26,17");
    // The flame comes before the stone, which then covers its ragged foot.
    p.add(flame, "lava", { fn: (x, y) => (x - y > 19 ? 3 : x - y > 13 ? 4 : 5) });
    // Here the outline is given on both sides of the axis, so the block can be uneven.
    const stone = odd("1,-8 8,-9 15,-7 17,0 15,7 8,9 1,8 -1,0");
    p.add(stone, "stone", { bevel: 3, line: 1 });
    p.add(or(arm("3,0,1.8 13,0,1.8", false), arms("8,0,1.8 11,5,1.8", false), arms("4,0,1.8 5,5,1.8", false)), "lava", {
      tone: 5,
      line: 1,
    });
    ferrule(p, -3, 0, "gold", 6);
    return ferrule(p, -19, -16, "gold", 5);
  },
};

/** Wands: a short, thick handle, a small head and sparks that fly from it. */
const wands: Drawings = {
  wand_apprentice: () => {
    const p = shaft(new Pic(), -20, 13, "wood", 3);
    // The grip begins at -22, beyond the end of the rod at -20, and is wider, so it wraps the end
    // completely. Shortening it would bare the wood.
    grip(p, -22, -8, "leather", 3.6);
    return glint(p, 24, 7, "gold", 2);
  },
  wand_adept: () => {
    const p = shaft(new Pic(), -20, 10, "bark", 3);
    grip(p, -22, -8, "green", 3.6);
    ferrule(p, -9, -6, "copper", 5);
    p.add(ball(12, 0, 3.2), "emerald", { line: 1 }).px("emerald", 5, "20,8");
    return glint(p, 27, 5, "emerald", 2);
  },
  wand_mage: () => {
    const p = shaft(new Pic(), -20, 6, "blue", 3);
    grip(p, -22, -9, "dark", 3.6);
    ferrule(p, -10, -6, "gold", 5);
    // Ten points in steps of 36 degrees, by turns far out and close in, make a star with five
    // tips. Starting at minus 45 degrees aims the first tip along the wand, at about 26.2,5.8; the
    // next point is a notch near 24.2,10.5.
    const points = Array.from({ length: 10 }, (_, i) => {
      const angle = (i * Math.PI) / 5 - Math.PI / 4;
      const r = i % 2 ? 3.2 : 7.4;
      return [21 + r * Math.cos(angle), 11 + r * Math.sin(angle)];
    });
    p.add(poly(points), "gold", { bevel: 4, line: 1 });
    return p.add(ell(21, 11, 1.7), "sapphire", { line: 1 }).px("gold", 5, "28,18 10,8 15,3");
  },
  wand_sorcerer: () => {
    const p = shaft(new Pic(), -21, 6, "purple", 3);
    p.add(arm("-19,-4,2 -14,4,2.2 -9,-4,2.2 -4,4,2.2 1,-3,2.2"), "titanium", {});
    // The ball taken out lies to one side of the axis, so this crescent opens sideways. The gem at
    // 15,-3 fits wholly inside that hollow and does not touch the metal.
    p.add(cut(ball(12, 0, 7), ball(16, -4, 5.6)), "titanium", { line: 1 });
    p.add(ball(15, -3, 2.6), "amethyst", { line: 1 });
    p.add(ball(-22, 0, 2.6), "amethyst", { line: 1 });
    return glint(p, 12, 5, "amethyst", 1);
  },
  wand_warlock: () => {
    const p = shaft(new Pic(), -22, 6, "bone", 3);
    p.add(or(ball(-22, -3, 2.4), ball(-22, 3, 2.4)), "bone", {});
    ferrule(p, -13, -9, "red", 4.6);
    p.add(arms("4,0,5 9,8,3 18,6,1"), "bone", { line: 1 });
    p.add(arm("4,0,4 11,0,3", false), "bone", { line: 1 });
    // As with the other flames, the tone falls with x - y: above 18 it is 3, above 12 it is 4, and
    // nearest the wand it is 5.
    const flame = poly("19,13 17,9 20,6 19,2 23,5 26,1.5 26.5,6 30,7 27,10 25,14");
    return p.add(flame, "slime", { fn: (x, y) => (x - y > 18 ? 3 : x - y > 12 ? 4 : 5), line: 1 });
  },
  wand_archmage: () => {
    const p = shaft(new Pic(), -22, 5, "white", 3);
    grip(p, -22, -9, "red", 3.8);
    p.add(arms("4,2,4 7,11,3.4 17,9,0.8"), "gold", { line: 1 });
    p.add(arms("1,2,4 -1,11,3 6,16,0.8"), "gold", { line: 1 });
    p.add(even("4,0 11,6 21,0"), "diamond", { fn: (x, y) => (x + y < 30 ? 5 : x + y < 33 ? 3 : 2), line: 1 });
    p.add(ball(-23, 0, 2.8), "gold", { line: 1 });
    ferrule(p, -11, -7, "gold", 5);
    return glint(p, 28, 4, "gold", 1);
  },
  wand_frostweave: () => {
    const p = new Pic();
    // There is no rod in this drawing; the ice itself forms the front part. The side spikes are
    // listed one by one because the last of them has no partner on the other side.
    const ice = or(even("-6,3 8,5 28,0"), odd("-2,2 4,13 8,3"), odd("-2,-2 4,-13 8,-3"), odd("7,2 15,9 15,2"));
    aura(p, ice, "cobalt", 2);
    p.add(ice, "frost", { fn: (x, y) => (x + y < 30 ? 5 : x + y < 32 ? 4 : 3) });
    grip(p, -22, -7, "cobalt", 3.8);
    // The ice begins at -6 and the grip ends at -7. This band from -8 to -4 closes the gap and
    // holds the two together, so the three ranges have to move as one.
    ferrule(p, -8, -4, "white", 6);
    p.add(ball(-23, 0, 2.6), "sapphire", { line: 1 });
    return glint(p, 10, 6, "frost", 2);
  },
  abyssweave_wand: () => {
    const p = shaft(new Pic(), -22, 6, "abyssalite", 3);
    p.add(arm("4,0,3.4 25,0,1", false), "abyssalite", { line: 1 });
    p.add(arms("5,0,5 7,9,3.4 14,8,2.8 19,5,1"), "abyssalite", { line: 1 });
    p.add(arms("0,2,3 -4,8,2.4 0,13,1.4"), "void", { line: 1, lift: 0.1 });
    p.add(ball(8, 0, 3.6), "pink", { line: 2 }).px("pink", 5, "18,10 19,10");
    grip(p, -22, -10, "void", 3.8);
    return p.add(ball(-23, 0, 2.8), "void", { line: 1, lift: 0.1 });
  },
  aeonweave_wand: () => {
    const p = shaft(new Pic(), -22, 0, "gold", 3);
    // The half width goes from 6 to 1.4 and back to 6, which makes the waist of the glass at 10.
    const glass = even("2,6 10,1.4 18,6");
    aura(p, glass, "aeon", 2);
    p.add(glass, "cyan", { fn: (x, y) => (x + y < 30 ? 5 : 3) });
    p.add(or(even("2,4 7,1.6"), even("14,2.6 17,5")), "gold", { tone: 4, sh: 0 });
    // The two bands lie over the ends of the glass at 2 and 18; the first also joins it to the
    // rod, which stops at 0.
    ferrule(p, 0, 3, "gold", 9.5);
    ferrule(p, 17, 20, "gold", 9);
    grip(p, -22, -9, "white", 3.8);
    p.add(arms("-7,2,3 -11,9,1", false), "aeon", { line: 1 });
    p.add(ball(-23, 0, 2.8), "cyan", { line: 1 });
    return glint(glint(p, 28, 15, "aeon", 2), 13, 5, "aeon", 1);
  },
  volcanic_wand: () => {
    const p = shaft(new Pic(), -22, 6, "ash", 3.4);
    p.add(arm("-20,0,1.4 -15,2,1.4 -11,-1,1.4 -4,1,1.4 2,-1,1.4", false), "lava", { tone: 4, sh: 0 });
    // The claws follow the thin lava vein, so they cover its upper end.
    p.add(arms("4,0,6 8,9,4.6 15,9,3"), "ash", { line: 1 });
    const flame = poly("18,13 15,8 18,7 19,2 22,5 25,1.4 26,6 30.4,7 27,11 25,15");
    p.add(flame, "lava", { fn: (x, y) => (x - y > 18 ? 3 : x - y > 12 ? 4 : 5), line: 1 });
    p.add(ball(-22, 0, 3), "lava", { line: 1 });
    return ferrule(p, -1, 3, "gold", 6);
  },
};

/**
 * The keys hold the whole name, as the pattern adds only folder and ending. In the merge a wand
 * would replace a staff with the same key, so names must stay distinct across both tables.
 */
export const pictures: Drawings = filed("Items/Weapons/*.png", { ...staffs, ...wands });
