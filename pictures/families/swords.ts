/*
 * Draws the hand-held weapons as small pictures, one function per weapon, and passes the joined
 * set to filed. Each function starts its own Pic, so no two drawings share pixels, and paints in
 * layers: a later call covers an earlier one where they meet. The painting calls change the Pic in
 * place and also return it, which is why some results are dropped and others chained. Blade
 * outlines run along and across the weapon, while px, ln and the colour functions count picture
 * pixels; the numbers fit u = x - y and v = x + y - 31.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { and, cut, diagonal, or, type Shape, tube } from "../shapes";
import { arm, arms, aura, ball, blade, even, ferrule, glint, grip, inlay, odd, shaft } from "../templates/weapons";

/** One-handed swords, straight and double-edged; the guard grows from a bar to wings. */
const swords: Drawings = {
  // The outline pairs a place along the blade with a half-width: 4.5 at 6, 5 at 14, then 0 at the
  // tip, 25. The grip runs from -21 to -8, where the blade begins, and the ferrule from -11 to -7
  // comes after both to cover that joint. The closing ball at -22 reaches 2.2 each way, so it
  // overlaps the grip's end at -21.
  sword_copper: () => {
    const p = blade(new Pic(), even("-8,3.5 6,4.5 14,5 20,3 25,0"), "copper");
    grip(p, -21, -8, "wood");
    ferrule(p, -11, -7, "wood", 8);
    return p.add(ball(-22, 0, 2.2), "copper");
  },
  sword_iron: () => {
    const p = blade(new Pic(), even("-8,3.6 22,3.6 29,0"), "iron");
    grip(p, -21, -8, "leather");
    ferrule(p, -11, -7, "iron", 10.5);
    return p.add(ball(-23, 0, 2.4), "iron");
  },
  sword_steel: () => {
    const p = blade(new Pic(), even("-8,5 18,4 29.5,0"), "steel", { groove: true });
    grip(p, -21, -8, "blue");
    // Each point of an arms list carries a size as its third number. This guard starts on the axis
    // at -9,0 and ends at -5,13. The red inlay sits on the same -9,0 and has to come after the
    // guard, or the gold would cover it.
    p.add(arms("-9,0,3.4 -9,8,3 -5,13,3.4"), "gold", { line: 1 });
    p.add(ball(-23, 0, 2.8), "gold");
    return inlay(p, -9, 0, 1.6, "red");
  },
  sword_cobalt: () => {
    const p = blade(new Pic(), even("-8,4 -4,4 -3,9 1,5 16,6.5 21,6 29.5,0"), "cobalt", { groove: true });
    grip(p, -21, -8, "dark");
    p.add(arms("-8,0,4 -9,8,3.4 -13,12,2.4"), "steel", { line: 1 });
    p.add(ball(-23, 0, 2.8), "steel");
    return inlay(p, -8.5, 0, 2, "topaz");
  },
  sword_titanium: () => {
    const p = blade(new Pic(), even("-9,9 2,7.6 18,5 29.5,0"), "titanium", { core: "ruby" });
    grip(p, -21, -9, "red");
    p.add(arms("-10,0,4 -8,9,3.6 0,16,2", false), "gold", { line: 1 });
    p.add(arms("-11,4,2.4 -14,10,1.6", false), "gold", { line: 1 });
    // A diamond takes the place of the ball: it spans -26 to -20 and is widest, 4, at -23, so it
    // still hides the grip's end at -21.
    p.add(even("-26,0 -23,4 -20,0"), "gold", { bevel: 3, line: 1 });
    return inlay(p, -10, 0, 2.2, "ruby");
  },
  sword_mythril: () => {
    const p = blade(new Pic(), even("-8,4 -3,3.2 4,4.4 12,8 18,7.6 24,4.4 30,0"), "mythril", { core: "gold" });
    grip(p, -20, -8, "moss");
    p.add(arms("-9,0,4 -10,7,3 -6,13,2.6 1,13,2 1,9,1.6"), "gold", { line: 1 });
    p.add(arms("-21,0,3 -24,4,2.2 -21,7,1.4"), "gold", { line: 1 });
    return inlay(p, -9, 0, 2.4, "emerald");
  },
  sword_frost: () => {
    // One outline serves both the aura and the blade, so the glow follows the edge when a point is
    // moved. The aura is laid down first and the blade painted over it.
    const body = even("-8,5 -1,5 3,9.5 5,6 10,6 14,9 17,5 29,0");
    const p = blade(aura(new Pic(), body, "cobalt", 2), body, "frost", { ridge: 0.42 });
    grip(p, -20, -8, "cobalt");
    p.add(arms("-9,0,4.6 -8,9,3.4 -2,15,1", false), "white", { line: 1 });
    p.add(even("-28,0 -23,4.6 -19,0"), "white", { bevel: 3, line: 1 });
    inlay(p, -9, 0, 2.6, "sapphire");
    return glint(p, 10, 6, "frost", 2);
  },
  sword_abyssal: () => {
    const body = odd("-8,-6 -2,-4 3,-8 9,-4 14,-7 20,-2 29,0 21,5 16,3 10,9 4,5 -1,10 -4,6 -8,6");
    const p = blade(aura(new Pic(), body, "void", 3), body, "abyssalite", { ridge: 0.42 });
    // These are picture pixels. x + y is 32 along the first line and 31 along the second, so the
    // two run side by side up the middle of the blade.
    p.ln(14, 18, 25, 7, "tidal", 5).ln(14, 17, 24, 7, "tidal", 4);
    grip(p, -21, -8, "void");
    p.add(arms("-9,0,5 -8,9,3.6 -2,15,3 3,13,2 2,9.5,1.4"), "void", { line: 1, lift: 0.1 });
    p.add(ball(-23, 0, 3), "void", { line: 1, lift: 0.1 });
    p.add(ball(-9, 0, 3.2), "gold", { line: 1 });
    // Three ink pixels and one gold one turn the gold ball into an eye. The middle pixel 11,20
    // gives u = 11 - 20 = -9 and v = 31 - 31 = 0, the ball's centre, so moving the ball means
    // moving these too.
    return p.px("ink", 0, "11,19 11,20 11,21").px("gold", 5, "10,19");
  },
  aeonsteel_sword: () => {
    const body = even("-8,7 -2,4.4 5,5 11,8.6 17,6 29,0");
    const p = blade(aura(new Pic(), body, "aeon", 2), body, "aeon", { ridge: 0.45, core: "cyan" });
    grip(p, -21, -8, "white");
    p.add(arms("-9,2,4.4 -5,11,4 3,18,1", false), "gold", { line: 1 });
    p.add(arms("-11,2,4 -11,10,3 -5,18,1", false), "gold", { line: 1 });
    p.add(ball(-23, 0, 3), "gold", { line: 1 });
    inlay(p, -9, 0, 3, "cyan");
    return glint(glint(p, 9, 5, "aeon", 2), 27, 18, "aeon", 1);
  },
};

/** One-handed blades, single-edged and curved: from a knife to a crescent. */
const blades: Drawings = {
  blade_copper: () => {
    const p = blade(new Pic(), odd("-9,-3 10,-4 21,-3 20,3 12,8 -9,5"), "copper", { ridge: 0.3 });
    grip(p, -23, -9, "wood", 3);
    // The dark pixels lie on the grip: x - y is -16, -18 and -12, all between -23 and -9. They
    // come after the grip, which would otherwise cover them.
    return p.px("dark", 1, "7,23 6,24 9,21");
  },
  blade_iron: () => {
    const p = blade(new Pic(), odd("-9,-2.5 6,-4 17,-6 22,-2 27,2 20,8 10,9 0,6 -9,3"), "iron", { ridge: 0.34 });
    grip(p, -23, -9, "leather", 3);
    return ferrule(p, -11.5, -8, "wood", 6.5);
  },
  blade_steel: () => {
    const p = blade(new Pic(), arm("-9,0,5 2,5,5.6 12,5,5.6 19,0,4.4 22,-6,0.6"), "steel", { ridge: 0.4 });
    grip(p, -22, -9, "red");
    // The guard is a single arm, not a pair: it starts at -9,-7, crosses the axis at -9,0, swings
    // out to 10 on one side and comes back to the axis at -23, just past the grip's end at -22.
    p.add(arm("-9,-7,3 -9,0,3.4 -10,9,2.6 -17,10,2.4 -22,5,2.2 -23,0,3"), "gold", { line: 1 });
    return p;
  },
  blade_cobalt: () => {
    const p = blade(
      new Pic(),
      odd("-9,4 1,9 12,11 19,8 23,2 22,-6 18,-10 16,-5 11,-2 7,-2 6,-7 2,-3 -9,-3"),
      "cobalt",
      {
        ridge: 0.36,
      },
    );
    grip(p, -22, -9, "dark");
    p.add(arm("-7,-9,3 -10,0,4 -7,10,3"), "steel", { line: 1 });
    p.add(ball(-23, 0, 2.8), "steel", { line: 1 });
    return inlay(p, -10, 0, 2, "topaz");
  },
  blade_titanium: () => {
    const p = blade(
      new Pic(),
      odd("-9,-3 1,-3 4,-10 11,-14 18,-10 22,-2 20,8 12,16 13,6 9,1 5,3 0,5 -9,3"),
      "titanium",
      {
        ridge: 0.4,
      },
    );
    p.add(ball(11, -6, 1.8), "ruby", { line: 1 });
    grip(p, -22, -9, "red");
    p.add(ball(-9.5, 0, 4.2), "gold", { line: 1, k: 0.8 });
    p.add(ball(-23, 0, 2.8), "gold", { line: 1 });
    return inlay(p, -9.5, 0, 2, "ruby");
  },
  blade_mythril: () => {
    const p = blade(
      new Pic(),
      odd("-9,-4 -1,-4 2,-12 6,-5 12,-5 18,-9 21,-7 24,-1 20,7 12,11 5,9 -2,11 -4,5 -9,4"),
      "mythril",
      { ridge: 0.38, core: "gold" },
    );
    grip(p, -21, -9, "moss");
    p.add(arm("0,-14,1.4 -6,-12,2.6 -10,0,4 -13,10,2.8 -17,10,1.6"), "gold", { line: 1 });
    p.add(ball(-23, 0, 2.8), "gold", { line: 1 });
    return inlay(p, -10, 0, 2.3, "emerald");
  },
  blade_frost: () => {
    const body = odd("-9,-4 4,-3 12,-5 19,-10 22,-4 22,3 18,4 18,10 13,8 11,16 7,10 3,15 0,8 -9,5");
    const p = blade(aura(new Pic(), body, "cobalt", 2), body, "frost", { ridge: 0.35 });
    grip(p, -21, -9, "cobalt");
    p.add(arm("-4,-14,1 -9,-8,3.4 -10,0,4.6 -11,8,3.4 -16,12,1", false), "white", { line: 1 });
    p.add(even("-28,0 -23,4.6 -19,0"), "white", { bevel: 3, line: 1 });
    inlay(p, -10, 0, 2.3, "sapphire");
    return glint(p, 10, 7, "frost", 2);
  },
  abyssal_blade: () => {
    // The thorns are joined into the body before anything is painted, so the aura runs round them
    // and the blade shading treats them as one piece with the edge.
    const thorns = or(odd("-4,8 -6,16 3,12"), odd("3,11 3,19 11,13"), odd("11,9 14,15 18,6"));
    const body = or(arm("-9,0,6 1,6,7.6 11,7,7.4 19,1,5 20,-8,0.6"), thorns);
    const p = blade(aura(new Pic(), body, "void", 3), body, "abyssalite", { ridge: 0.36 });
    p.add(arm("-5,1,1.8 2,4,2.2 11,5,2.2 17,0,1.6"), "tidal", { tone: 5, sh: 0, on: 1 });
    grip(p, -20, -9, "void");
    p.add(arm("-1,-13,1.6 -5,-13,2.6 -9,-6,4 -10,4,4 -16,11,2.8 -19,7,1.6"), "void", { line: 1, lift: 0.1 });
    p.add(ball(-23, 0, 3), "void", { line: 1, lift: 0.1 });
    p.add(ball(-9.5, 0, 3), "gold", { line: 1 });
    return p.px("ink", 0, "11,19 11,20 11,21").px("gold", 5, "10,19");
  },
  aeonsteel_blade: () => {
    const body = arm("-9,0,6 1,9,8 9,11,8.6 17,4,7.4 16,-6,4 11,-12,0.6");
    const p = blade(aura(new Pic(), body, "aeon", 2), body, "aeon", { ridge: 0.42, core: "cyan" });
    grip(p, -21, -9, "white");
    p.add(arms("-10,2,4.4 -8,11,3.4 -1,18,1", false), "gold", { line: 1 });
    p.add(arms("-12,2,3 -14,10,2.4 -10,17,1", false), "gold", { line: 1 });
    p.add(ball(-23, 0, 3), "gold", { line: 1 });
    inlay(p, -9.5, 0, 2.8, "cyan");
    // A second, small glow is added on top of the finished blade. The inlay shares its centre 6,-3
    // and is slightly larger than the glow's ball, 2.4 against 2.2, so it must be painted last.
    return inlay(aura(p, ball(6, -3, 2.2), "aeon", 2), 6, -3, 2.4, "cyan");
  },
};

/** Two-handed swords: as long as the picture allows and twice as wide as the others. */
const greatswords: Drawings = {
  greatsword_copper: () => {
    const p = blade(new Pic(), even("-9,7 19,8.5 27,0"), "copper");
    grip(p, -26, -9, "wood", 3);
    ferrule(p, -12, -8, "wood", 11);
    return p.add(ball(-25, 0, 2.2), "copper");
  },
  greatsword_iron: () => {
    const p = blade(new Pic(), even("-10,4 -6,4 -5,10 -1,7.6 19,7 29,0"), "iron", { groove: true });
    grip(p, -26, -10, "leather", 3);
    ferrule(p, -13, -9, "iron", 13);
    return p.add(ball(-24.5, 0, 2.8), "iron");
  },
  greatsword_steel: () => {
    const p = blade(new Pic(), even("-10,8.6 10,8.6 20,6 29,0"), "steel", { groove: true });
    grip(p, -26, -10, "blue", 3);
    p.add(arms("-11,0,4 -8,12,3.4", false), "gold", { line: 1 });
    // A ball stands on one side only, so the pair is written out with 14 and -14. Change both
    // together to keep the guard even.
    p.add(or(ball(-5, 14, 2.4), ball(-5, -14, 2.4)), "gold", { line: 1 });
    p.add(ball(-24, 0, 3), "gold", { line: 1 });
    return inlay(p, -11, 0, 2, "red");
  },
  greatsword_cobalt: () => {
    const p = blade(new Pic(), even("-10,5 -5,5 -6,14 0,10 5,8 12,10 17,7 29,0"), "cobalt", { groove: true });
    grip(p, -25, -10, "dark", 3);
    p.add(arms("-11,0,5 -13,9,3.6 -15,11,2"), "steel", { line: 1 });
    p.add(ball(-24.5, 0, 3), "steel", { line: 1 });
    return inlay(p, -11, 0, 2.5, "topaz");
  },
  greatsword_titanium: () => {
    const p = blade(new Pic(), even("-10,6 1,6 7,9 11,14 14,10 29,0"), "titanium", { core: "ruby" });
    grip(p, -25, -10, "red", 3);
    p.add(arms("-11,0,5 -10,9,4 -4,16,1", false), "gold", { line: 1 });
    p.add(arms("-13,3,3 -16,9,1.6", false), "gold", { line: 1 });
    p.add(even("-28,0 -24,5 -20,0"), "gold", { bevel: 3, line: 1 });
    return inlay(p, -11, 0, 2.8, "ruby");
  },
  greatsword_mythril: () => {
    const p = blade(new Pic(), even("-10,5 -5,12 -1,16 2,9 6,8 11,12 16,8 29,0"), "mythril", { core: "gold" });
    grip(p, -24, -10, "moss", 3);
    p.add(arms("-12,0,5 -14,7,3.4 -10,14,2.4 -7,17,1"), "gold", { line: 1 });
    p.add(ball(-24.5, 0, 3), "gold", { line: 1 });
    return inlay(p, -11, 0, 3, "emerald");
  },
  greatsword_frost: () => {
    const body = even("-10,6 -5,16 -1,9 3,17 7,9 11,12 16,6 29,0");
    const p = blade(aura(new Pic(), body, "cobalt", 2), body, "frost", { ridge: 0.42 });
    // x + y is constant along the weapon, so this test splits the inner strip lengthwise: pixel
    // 10,20 sums to 30 and gets tone 5, while 11,20 sums to 31 and gets tone 3.
    p.add(even("-6,4 14,4 23,0"), "glacial", { fn: (x, y) => (x + y < 31 ? 5 : 3), line: 1 });
    grip(p, -24, -10, "cobalt", 3);
    p.add(arms("-11,0,6 -13,9,3.6 -9,15,0.8", false), "white", { line: 1 });
    p.add(even("-28,0 -24,5 -19,0"), "white", { bevel: 3, line: 1 });
    inlay(p, -11, 0, 2.8, "sapphire");
    return glint(p, 7, 5, "frost", 2);
  },
  abyssal_greatsword: () => {
    const body = odd("-10,-7 -4,-15 0,-9 5,-17 9,-9 12,-13 16,-6 29,0 22,3 14,12 13,8 7,18 5,10 -2,17 -3,9 -10,7");
    const p = blade(aura(new Pic(), body, "void", 3), body, "abyssalite", { ridge: 0.46 });
    p.add(even("-8,3.4 14,3 24,0"), "void", { tone: 2, line: 1 });
    // x - y grows along the blade, which gives bands across it with a period of 8: remainders 0 to
    // 2 take tone 3, 3 to 7 take tone 5. The & 7 also works below zero, where -1 becomes 7, so the
    // pattern does not break at x = y.
    p.add(even("-5,1.6 14,1.6 20,0"), "tidal", { fn: (x, y) => (((x - y) & 7) < 3 ? 3 : 5), sh: 0 });
    grip(p, -23, -10, "void", 3);
    p.add(arms("-11,0,6 -14,8,4 -9,16,3 -5,15,1.6"), "void", { line: 1, lift: 0.1 });
    p.add(ball(-24, 0, 3), "void", { line: 1, lift: 0.1 });
    p.add(ball(-11, 0, 3.8), "gold", { line: 1 });
    return p.px("ink", 0, "10,20 10,21 10,22 10,19").px("gold", 5, "9,20");
  },
  aeonsteel_greatsword: () => {
    // The wings' inner edge runs at 3. The cyan blade painted afterwards is 4 wide to a side from
    // -10 to 18, so it covers that edge by 1 and leaves no slit; narrowing it below 3 would open
    // one.
    const wings = even("-8,5 -3,14 3,18 6,13 11,13 18,5 18,3 -8,3");
    const p = aura(new Pic(), wings, "aeon", 2);
    blade(p, wings, "aeon", { ridge: 0.5 });
    blade(p, even("-10,4 18,4 29,0"), "cyan", { ridge: 0.5, line: 2 });
    grip(p, -24, -10, "white", 3);
    p.add(arms("-11,2,5 -9,11,4 -4,18,1", false), "gold", { line: 1 });
    p.add(arms("-13,2,4 -15,8,3 -11,14,1", false), "gold", { line: 1 });
    p.add(ball(-24, 0, 3), "gold", { line: 1 });
    inlay(p, -11, 0, 3.6, "cyan");
    return glint(p, 7, 4, "aeon", 2);
  },
};

/**
 * Weapons outside the three sets above, each built in its own way: an axe head on a shaft, a blade
 * with crown and flukes, and a lash that bends freely.
 */
const others: Drawings = {
  chocolate_greataxe: () => {
    const p = shaft(new Pic(), -28, 19, "paper", 2.4);
    // Every sixth value of x - y gives a stripe of tone 5 across the handle; elsewhere the tone is
    // 3 where x + y is below 32 and 2 beyond it. Below the diagonal x - y is negative, but -6 % 6
    // is -0, which still equals 0.
    const stripe = (x: number, y: number) => ((x - y) % 6 === 0 ? 5 : x + y < 32 ? 3 : 2);
    p.add(
      diagonal((u, v) => u > -28 && u < -11 && Math.abs(v) < 3),
      "red",
      { fn: stripe },
    );
    // The two balls are bites taken from the head's rim. The first is centred right on the edge
    // between 12,17 and 17,12, and as balls are not mirrored, only one side of the head is bitten.
    const head = cut(even("0,3 -2,8 -9,14 -3,19 4,21 12,17 17,12 10,8 9,3"), ball(13, 16, 2.2), ball(9, 20, 1.8));
    p.add(head, "cocoa", { bevel: 3, line: 1 });
    // Grooves fall on columns and rows 3, 8, 13 and so on. Rounding down gives every point within
    // a pixel the same answer.
    const groove: Shape = (x, y) => Math.floor(x) % 5 === 3 || Math.floor(y) % 5 === 3;
    p.add(and(head, groove), "cocoa", { tone: 1, sh: 0 });
    // Tints the column just right of each groove. groove(0, y) can only be true through y, as 0 %
    // 5 is not 3, so this skips the crossing rows: 9,12 is tinted, 9,13 is not.
    p.tint((x, y) => Math.floor(x) % 5 === 4 && !groove(0, y), 1, { mat: "cocoa" });
    return ferrule(ferrule(p, -2, 2, "gold", 4.6), 8, 12, "gold", 4.6);
  },
  tidegrave: () => {
    const p = new Pic();
    const crown = arms("15,0,5 12,10,4.6 5,17,4 0,19,3");
    const flukes = or(odd("5,11 8,20 -8,20"), odd("5,-11 8,-20 -8,-20"));
    // The aura gets crown, flukes and a plain spike along the axis as one shape, before any of
    // them is painted, so the glow surrounds the whole weapon instead of each part.
    aura(p, or(crown, flukes, even("-10,4 29,0")), "void", 3);
    p.add(crown, "tidal", { line: 1 });
    p.add(flukes, "tidal", { bevel: 4, line: 1 });
    blade(p, even("-9,5 8,5 16,8 29,0"), "tidal", { ridge: 0.45, line: 1 });
    grip(p, -20, -9, "moss", 3);
    ferrule(p, -11, -7, "gold", 11);
    p.add(cut(ball(-22, 0, 3.6), ball(-22, 0, 1.5)), "gold", { line: 1 });
    return inlay(p, 15, 0, 2.6, "void");
  },
  volcanic_whip: () => {
    // Unlike the blades, the lash is given in picture pixels. It starts at 9,21, where x - y is
    // -12, exactly the end of the grip below; the ferrule from -14 to -10 covers the join.
    const lash = tube("9,21,4.6 9,12,4.6 14,6,4.4 20,7,4.2 22,13,4 18,18,3.6 19,24,3.4 25,25,3 27,20,2.4 25,17,1.4");
    const p = aura(new Pic(), lash, "lava", 1);
    p.add(lash, "lava", { lift: 0.05 });
    p.add(
      and(lash, (x, y) => (Math.floor(x) + Math.floor(y) * 2) % 7 < 2),
      "ash",
      { tone: 2, sh: 0 },
    );
    grip(p, -28, -12, "leather", 3.4);
    ferrule(p, -14, -10, "gold", 5);
    p.add(ball(-24, 0, 2.8), "gold", { line: 1 });
    return p.px("lava", 5, "25,16 26,15 24,17 26,16").px("lava", 4, "28,13 23,14 29,17");
  },
};

/**
 * The spreads build one map; if two sets used the same key, the later one would silently win, so
 * keys must stay unique across all four.
 */
export const pictures: Drawings = filed("Items/Weapons/*.png", { ...swords, ...blades, ...greatswords, ...others });
