/*
 * Paints the town's buildings and a set of icon signs, stacking shapes on a small grid whose
 * middle lies at x 16. Each entry is a function that starts a fresh Pic and adds layers from back
 * to front, so the order of calls decides what hides what. The small helpers take the Pic, add to
 * it and hand it back, which lets calls nest or chain. Shading comes from tone callbacks that get
 * a pixel's position and return a number, higher for the lit parts, with light falling mostly from
 * the left. Both tables are merged at the end and handed to filed.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { blob, cut, ell, mir, or, poly, rect, type Shape, tube } from "../shapes";
import { star } from "../templates/effects";
import { glint } from "../templates/weapons";

/** A front wall of planks, bricks or plaster. */
const wall = (p: Pic, shape: Shape, material: string, kind: "planks" | "bricks" | "plaster"): Pic =>
  p.add(shape, material, {
    // The callback works in picture coordinates, not in coordinates of the shape, so joints and
    // light line up across separate walls. Columns below 10 gain a tone, columns above 22 lose
    // one, and those between stay neutral.
    fn: (x, y) => {
      const light = x < 10 ? 1 : x > 22 ? -1 : 0;
      // Every fourth row is a dark gap of tone 1 that ignores the light; the other rows are 3 plus
      // light, so 4, 3 or 2 from left to right.
      if (kind === "planks") return (y % 4 === 0 ? 1 : 3) + (y % 4 === 0 ? 0 : light);
      // Odd courses shift their upright joints by two columns to give a brick bond. Row 7 is in
      // course 2, with joints at x 0, 5, 10; row 4 is in course 1, where (x + 2) % 5 puts them at
      // 3, 8, 13.
      if (kind === "bricks") return y % 3 === 0 || (x + (Math.floor(y / 3) & 1 ? 2 : 0)) % 5 === 0 ? 2 : 3 + light;
      // Plaster takes the shade but not the highlight: tone 4 up to column 22 and 3 beyond it.
      return 4 + Math.min(0, light);
    },
  });

/** Rows of tiles, the ridge lit. */
const roof = (p: Pic, shape: Shape, material: string, top: number): Pic =>
  p.add(shape, material, {
    line: 2,
    // The ridge test has to come first, because at y equal to top the remainder is also 0 and the
    // row would turn dark. With top 7, rows 10 and 13 are dark course lines. Rows 8 and 9 have
    // joints where x is a multiple of 4, while row 11, one course lower, has them at x 2, 6, 10.
    // Callers pass the ridge height of their polygon as top.
    fn: (x, y) =>
      y <= top
        ? 5
        : (y - top) % 3 === 0
          ? 1
          : (x + (Math.floor((y - top) / 3) & 1 ? 2 : 0)) % 4 === 0
            ? 2
            : x < 15
              ? 4
              : 3,
  });

/**
 * Returns the Pic in both branches, so a pair of windows can be written as one call inside
 * another.
 */
const windowAt = (p: Pic, x: number, y: number, width = 4, height = 4): Pic => {
  // The brighter tone fills the upper left corner, where the two offsets add up to less than 3. In
  // a 4 by 4 pane that is 6 of the 16 pixels.
  p.add(rect(x, y, width, height), "topaz", { fn: (px, py) => (px - x + py - y < 3 ? 5 : 4), line: 2 });
  // Widths of 3 or less skip the p.ln call. For a width of 4 at x 21 both of its x arguments are
  // 23.
  return width > 3 ? p.ln(x + (width >> 1), y, x + (width >> 1), y + height - 1, "wood", 1) : p;
};

/**
 * The round top has a radius of half the width, and the straight part starts at its centre, so
 * height must be greater than width / 2. The guild door at 12,20, sized 8 by 9, gets a circle
 * round 16,24 and a rectangle 5 high below it.
 */
const door = (p: Pic, x: number, y: number, width: number, height: number, material = "wood"): Pic => {
  const arch = or(rect(x, y + width / 2, width, height - width / 2), ell(x + width / 2, y + width / 2, width / 2));
  p.add(arch, material, { fn: (px) => ((px - x) % 3 === 2 ? 1 : px < x + width / 2 ? 3 : 2), line: 2 });
  // Measured from the door's own size: the guild door gives x 12 + 8 - 2 = 18 and y 20 +
  // floor(5.4) = 25.
  return p.px("gold", 5, [[x + width - 2, y + Math.floor(height * 0.6)]]);
};

/**
 * Call it before anything else is added, since the building has to stand in front of this flat
 * patch. It reaches from about y 27 to 31, and most walls end at 29, within it.
 */
const ground = (p: Pic, material = "moss"): Pic =>
  p.add(ell(16, 29, 14.4, 1.8), material, { fn: (x) => (x < 12 ? 4 : x < 22 ? 3 : 2), sh: 0 });

const buildings: Drawings = {
  guild: () => {
    const p = ground(new Pic(), "stone");
    wall(p, rect(6, 13, 20, 16), "stone", "bricks");
    // The towers overlap the main wall by two columns on either side and start five rows higher,
    // so they come after it.
    wall(p, or(rect(2, 8, 6, 21), rect(24, 8, 6, 21)), "stone", "bricks");
    p.add(or(poly("1.4,9 5,2 8.6,9"), poly("23.4,9 27,2 30.6,9")), "red", {
      // Both cone roofs share one callback, so the lit side is tested for each cone: left of its
      // tip at x 5, and between 20 and 27 for the one whose tip is at 27.
      fn: (x) => (x < 5 || (x > 20 && x < 27) ? 4 : 2),
      line: 2,
    });
    roof(p, poly("6,14 10,7 22,7 26,14"), "red", 7);
    windowAt(windowAt(p, 4, 13, 2, 4), 26, 13, 2, 4);
    door(p, 12, 20, 8, 9);
    p.add(poly("10,9 22,9 22,15 16,20 10,15"), "gold", { bevel: 3, line: 2 }).add(
      poly("11.4,10.4 20.6,10.4 20.6,14.4 16,18.2 11.4,14.4"),
      "blue",
      { tone: 2, sh: 0 },
    );
    return p.ln(13, 11, 18, 16, "white", 5).ln(18, 11, 13, 16, "white", 4).px("gold", 4, "13,15 14,16 18,15 17,16");
  },
  communitycenter: () => {
    const p = ground(new Pic());
    wall(p, rect(4, 17, 24, 12), "paper", "plaster");
    p.add(or(rect(4, 17, 2, 12), rect(26, 17, 2, 12), rect(4, 23, 24, 1)), "wood", { tone: 2, sh: 0 });
    roof(p, poly("1.6,18 7,10 25,10 30.4,18"), "blue", 10);
    // The raised front comes after the main roof because it rises through it; its own gable then
    // covers the top edge of this wall.
    wall(p, rect(12, 5, 8, 9), "paper", "plaster");
    p.add(rect(13.4, 7, 5.2, 5), "ink", { tone: 1, sh: 0 }).add(
      blob("16,7 18,9.4 18.6,11.6 13.4,11.6 14,9.4"),
      "gold",
      {},
    );
    p.add(poly("10.4,6 16,1.4 21.6,6"), "blue", { fn: (x) => (x < 16 ? 4 : 2), line: 2 });
    door(p, 12, 20, 8, 9, "red");
    p.ln(16, 21, 16, 28, "red", 0);
    windowAt(windowAt(p, 7, 19, 3, 4), 22, 19, 3, 4);
    // a heart over the door
    return p.map(13, 14, { r: "red 3", R: "red 4" }, "Rr.rr RRrrr .rrr. ..r..");
  },
  hall: () => {
    const p = new Pic();
    p.add(or(rect(2, 27, 28, 3)), "white", { fn: (_, y) => (y === 27 ? 4 : 2) });
    p.add(rect(4, 14, 24, 13), "stone", { tone: 1 });
    // The four columns lie symmetrically about x 16: 4 to 7 pairs with 25 to 28, and 10 to 13 with
    // 19 to 22. The list gives one tone per pixel column, and the fallback of 3 serves an offset
    // outside it.
    for (const x of [4, 10, 19, 25])
      p.add(rect(x, 14, 3, 13), "white", { fn: (px) => [4, 3, 2][px - x] ?? 3, line: 1 });
    door(p, 13.5, 18, 5, 9, "wood");
    // Starts two rows above the columns and overlaps their first row, which hides the seam where
    // they meet the beam.
    p.add(rect(2, 12, 28, 3), "white", { fn: (_, y) => (y === 12 ? 4 : y === 13 ? 3 : 1), line: 1 });
    p.add(poly("2,12 16,4.6 30,12"), "white", { bevel: 3, line: 1 });
    p.add(rect(12.6, 1.4, 6.8, 5), "white", { bevel: 3, line: 1 });
    // The inner disc has the same centre and a radius 1.2 smaller, so a gold rim stays visible
    // round it.
    p.add(ell(16, 8.6, 3.4), "gold", { line: 2 })
      .add(ell(16, 8.6, 2.2), "paper", { tone: 4, sh: 0 })
      .px("ink", 0, "16,7 16,8 17,8");
    return p.px("red", 4, "21,2 22,2 23,3 21,3 22,3").px("red", 3, "24,3 23,4");
  },
  pet_shop: () => {
    const p = ground(new Pic());
    wall(p, rect(5, 15, 22, 14), "pink", "plaster");
    roof(p, poly("2,16 5.6,6 26.4,6 30,16"), "purple", 6);
    p.add(or(poly("5,8 6,1.6 12,6"), poly("27,8 26,1.6 20,6")), "purple", { fn: (x) => (x < 16 ? 4 : 2), line: 1 });
    p.add(or(poly("6.8,6.4 7.2,4 9.6,6"), poly("25.2,6.4 24.8,4 22.4,6")), "pink", { tone: 3, sh: 0 });
    p.add(ell(16, 11.4, 6.6, 6), "paper", { tone: 4, line: 2 });
    p.map(11, 8, { k: "brown 1" }, "..kk.kk.. ..kk.kk.. kk.....kk kk.kkk.kk ..kkkkk.. .kkkkkkk. ..kkkkk..");
    // The dark opening goes down first, so that the head added next seems to look out of it.
    p.add(or(ell(20.5, 22, 3.6), rect(17, 22, 7, 7)), "ink", { tone: 1, line: 2 });
    // somebody looks out of the small door
    p.add(ell(20.5, 25.6, 2.8, 3), "orange", {})
      .px("ink", 0, "19,25 22,25")
      .px("white", 5, "20,27 21,27")
      .px("orange", 4, "18,22 23,22");
    return windowAt(p, 7, 19, 6, 5);
  },
  supply_shop: () => {
    const p = ground(new Pic());
    wall(p, rect(4, 13, 24, 16), "wood", "planks");
    p.add(rect(7, 16, 18, 7), "ink", { tone: 1 });
    const goods: [number, string][] = [
      [9, "red"],
      [13.4, "emerald"],
      [18, "blue"],
      [22.4, "topaz"],
    ];
    for (const [x, liquid] of goods) p.add(or(ell(x, 21, 1.9), rect(x - 0.6, 17.4, 1.4, 3)), liquid, { line: 0 });
    p.add(rect(3, 23, 26, 3), "wood", { fn: (_, y) => (y === 23 ? 5 : y === 24 ? 4 : 2), line: 2 });
    p.add(poly("5,4 27,4 30.4,13 1.6,13"), "red", { fn: (_x, y) => (y < 5 ? 4 : 3), line: 2 });
    for (let i = 0; i < 3; i++) {
      // Upper edges move by 8 and lower edges by 11 per stripe, so the stripes spread with the
      // awning. The three upper left corners are at x 8.6, 16.6 and 24.6, the lower ones, before
      // the 0.6 of extra width, at 5.6, 16.6 and 27.6.
      const x = 5 + i * 8 + 3.6;
      const low = 1.6 + i * 11 + 4;
      p.add(
        poly([
          [x, 4],
          [x + 3.4, 4],
          [low + 4, 13],
          [low - 0.6, 13],
        ]),
        "white",
        { fn: (px) => (px < 18 ? 4 : 3), sh: 0 },
      );
    }
    // The scallops hang over the awning's lower edge at y 13 and therefore follow it. Their x
    // values end in 4 and 9 by turns, so 4, 14, 24 become red and 9, 19, 29 white.
    for (let x = 4; x < 30; x += 5)
      p.add(ell(x - 0.2, 13.4, 2.5, 2.2), x % 10 === 4 ? "red" : "white", { tone: 3, sh: 1 });
    return p.add(rect(8, 25, 6, 5), "bark", { bevel: 3, line: 2 }).add(ell(23, 27, 3.4, 3), "leather", { line: 2 });
  },
  tool_shop: () => {
    const p = ground(new Pic(), "stone");
    // The chimney goes in before the wall and roof, which then cover its foot.
    p.add(rect(22, 3, 5, 12), "red", { fn: (x, y) => (y % 3 === 0 ? 1 : x < 24 ? 3 : 2) });
    p.add(or(ell(24.6, 2.8, 2.4, 1.6), ell(20.4, 2.4, 1.8, 1.2)), "ash", { tone: 4 });
    wall(p, rect(4, 15, 24, 14), "stone", "bricks");
    roof(p, poly("1.6,16 7,7 22,7 30.4,16"), "bark", 7);
    const forge = or(rect(17, 21, 9, 8), ell(21.5, 21, 4.5, 3));
    p.add(forge, "ink", { tone: 1, line: 2 }).add(blob("18,29 18,25 20,26 21.5,21 23.5,26 25,24.6 25,29"), "lava", {
      fn: (x, y) => (y > 26 && x > 19 && x < 24 ? 5 : 4),
      sh: 0,
    });
    door(p, 7, 20, 6, 9);
    p.add(ell(12, 12, 5.4), "wood", { bevel: 3, line: 2 });
    p.add(tube("9,15,1.8 14,10,1.8", false), "paper", { tone: 4, sh: 0 });
    return p.add(poly("11,8.4 13.4,6.8 17,10.6 15,12.6"), "steel", { bevel: 4, line: 2 });
  },
  museum: () => {
    const p = new Pic();
    // Each step is two rows high, and the even row is the lit one: 26 and 28 get tone 4, 27 and 29
    // get tone 2. Moving the steps by an odd number of rows would swap light and shade.
    p.add(or(rect(2, 28, 28, 2), rect(4, 26, 24, 2)), "paper", { fn: (_, y) => (y & 1 ? 2 : 4) });
    p.add(rect(5, 14, 22, 12), "purple", { tone: 1 });
    // the skull of a dragon, the hall's pride, between the pillars
    p.add(blob("10,15 16,14 22,15 21.6,20 19,25.6 13,25.6 10.4,20"), "bone", { lift: 0.1, line: 2 });
    p.map(
      11,
      17,
      { k: "ink 0", d: "bone 2" },
      "kk......kk kkk....kkk .kk....kk. .......... ...k..k... .......... ..d.dd.d..",
    );
    for (const x of [4, 24]) p.add(rect(x, 13, 4, 13), "paper", { fn: (px) => [4, 3, 4, 2][px - x] ?? 3, line: 1 });
    // A Shape is a plain test of a point, so the ellipse can be halved by hand. The beam added
    // later, from y 11 to 14, covers the flat cut.
    const dome: Shape = (x, y) => y < 11 && ell(16, 11, 10, 8.4)(x, y);
    p.add(dome, "mythril", { fn: (x) => (x % 4 === 0 ? 1 : x < 13 ? 4 : x < 20 ? 3 : 2), line: 1 });
    p.add(rect(3, 11, 26, 3), "paper", { fn: (_, y) => (y === 11 ? 5 : y === 12 ? 3 : 1), line: 1 });
    return p.add(ell(16, 2.6, 1.6), "gold", { tone: 5, line: 1 });
  },
  hunterslodge: () => {
    const p = ground(new Pic());
    p.add(rect(4, 17, 24, 12), "bark", {
      // Logs are four rows high, counted from the wall's top at 17: row 17 is lit, 18 and 19 carry
      // the body tone, and 20 is the dark gap.
      fn: (x, y) => ((y - 17) % 4 === 3 ? 1 : (y - 17) % 4 === 0 ? 4 : x > 22 ? 2 : 3),
    });
    // One pair of log ends for each log, at y 19, 23 and 27; the step must stay equal to the log
    // height of 4.
    for (let y = 19; y < 29; y += 4) p.add(or(ell(4, y, 2), ell(28, y, 2)), "paper", { tone: 3, line: 1 });
    // The polygon is bent into a chevron that leaves the gable open. The next layer fills that gap
    // with boards, using the same three inner points.
    roof(p, poly("1.4,19 16,4 30.6,19 26,19 16,9.4 6,19"), "green", 4);
    p.add(poly("16,9.4 26,19 6,19"), "bark", { fn: (_x, y) => (y % 3 === 0 ? 1 : 2), sh: 0 });
    door(p, 13, 22, 6, 7);
    windowAt(windowAt(p, 7, 21, 4, 4), 21, 21, 4, 4);
    // Written for the left side alone, with every point below x 16. Its root at 14.6,13 lies under
    // the head, which is added afterwards.
    const antler = or(
      tube("14.6,13,2 11.4,10.4,2 10,6,1.8 11,2.6,1.2"),
      tube("10.6,8.6,1.8 7,7.6,1.6 5.6,4,1"),
      tube("11.6,10.6,1.6 8,11,1.2"),
    );
    p.add(mir(antler), "bone", { tone: 4, line: 2 });
    p.add(blob("16,11.4 19,13.4 18,17 16,19.6 14,17 13,13.4"), "leather", { line: 2 });
    return p.px("ink", 0, "14,14 17,14 15,18 16,18");
  },
  artificer: () => {
    const p = ground(new Pic(), "stone");
    wall(p, poly("8,14 24,14 26,29 6,29"), "titanium", "bricks");
    p.add(or(ell(16, 13, 10, 9.4)), "copper", {
      // The ribs count from the centre, at x 6, 11, 16, 21 and 26. Columns left of 16 give a
      // remainder of -0, which still equals 0, so they need no special case.
      fn: (x, y) => (y > 12 ? 1 : (x - 16) % 5 === 0 ? 1 : x < 12 ? 4 : x < 21 ? 3 : 2),
      line: 2,
    });
    p.add(rect(5, 12, 22, 3), "gold", { fn: (_, y) => (y === 12 ? 5 : y === 13 ? 3 : 1), line: 2 });
    p.add(tube("16,6,2.4 16,3,2", false), "gold", { tone: 4, line: 2 }).add(ell(16, 2.8, 1.8), "cyan", { tone: 5 });
    p.px("cyan", 5, "12,2 20,1 11,4 21,4 13,3 19,3");
    p.add(cut(or(star(16, 21, 6.6, 4.6, 8), ell(16, 21, 5)), ell(16, 21, 2.4)), "gold", { bevel: 3, line: 2 });
    p.add(ell(16, 21, 2.4), "cyan", { tone: 4, sh: 0 }).px("cyan", 5, "15,20 15,21");
    // This pipe and the next mirror each other by hand: matching x values add up to 32, as in 26
    // and 6 or 29 and 3. Change both together.
    p.add(tube("26,16,2.4 29,17,2.4 29,28,2.4"), "copper", { line: 1 });
    return p.add(tube("6,16,2.4 3,17,2.4 3,28,2.4"), "copper", { line: 1 });
  },
};

const signs: Drawings = {
  autoforge: () => {
    const p = new Pic();
    p.add(cut(or(star(16, 16, 15, 10.6, 10), ell(16, 16, 12)), ell(16, 16, 7.6)), "iron", { bevel: 3 });
    // Has the same radius as the hole cut in the gear, 7.6, and so fills it exactly.
    p.add(ell(16, 16, 7.6), "dark", { tone: 1, sh: 0 });
    return p.add(poly("19,1.6 7,17 14,17 11,30.4 25.4,12.6 18,12.6 23.4,1.6"), "gold", { bevel: 4, line: 2 });
  },
  gold: () => {
    const p = new Pic();
    const stack = (x: number, top: number, bottom: number) => {
      // Coins go from the bottom up so that each one overlaps the coin below. The height must be a
      // multiple of 3, or the last coin misses top, where the mark is drawn: 20 to 11 gives four
      // coins, 23 to 5 gives seven.
      for (let y = bottom; y >= top; y -= 3) {
        p.add(or(ell(x, y, 6, 2.8), rect(x - 6, y, 12, 2), ell(x, y + 2, 6, 2.8)), "gold", {
          fn: (px) => (px < x - 3 ? 3 : px < x + 2 ? 2 : 1),
          line: 2,
        });
        p.add(ell(x, y, 6, 2.8), "gold", { fn: (px) => (px < x ? 5 : 4), sh: 0 });
      }
      p.add(ell(x, top, 4, 1.5), "gold", { tone: 3, sh: 0 });
    };
    stack(22, 11, 20);
    stack(9, 5, 23);
    p.add(ell(20.6, 21.4, 8.8), "gold", { fn: (x, y) => (x + y > 46 ? 2 : x + y < 37 ? 5 : 4), line: 2 });
    // Light and shade are turned round compared with the rim: the upper left is the darker part,
    // which makes the face look sunken.
    p.add(ell(20.6, 21.4, 6.6), "gold", { fn: (x, y) => (x + y < 40 ? 2 : 3), sh: 0 });
    // the mint's mark: a quill
    p.add(poly("24.6,16.4 25,20 21.6,24 18.6,25.4 18,27 17,26 18,22 21,18"), "gold", {
      fn: (x, y) => (x + y < 43 ? 5 : 4),
      sh: 1,
    });
    return p.ln(17, 26, 23, 19, "gold", 1);
  },
  kills: () => {
    const p = new Pic();
    p.add(
      or(
        tube("4,28,3.4 28,20,3.4", false),
        tube("4,20,3.4 28,28,3.4", false),
        ell(3.6, 26.4, 2),
        ell(4.6, 29, 1.6),
        ell(28.4, 26.4, 2),
        ell(27.4, 29, 1.6),
        ell(3.8, 19, 2),
        ell(28.2, 19, 2),
      ),
      "bone",
      { lift: -0.1 },
    );
    p.add(blob("16,1.6 24,4 28,11 26.4,17 22.6,19.4 22,25 10,25 9.4,19.4 5.6,17 4,11 8,4"), "bone", {
      line: 2,
      k: 0.9,
    });
    // The pattern spans several lines, and the replace call, with its m flag, cuts the last two
    // dots from each row. That leaves 16 columns, from x 7 to 22.
    p.map(
      7,
      10,
      { k: "ink 0", r: "red 3", R: "red 4", d: "bone 1", l: "bone 5" },
      `.kkkk......kkkk...
       kkkkkk....kkkkkk..
       kkRrkk....kkRrkk..
       kkrrkk.kk.kkrrkk..
       .kkkk..kk..kkkk...
       .......kk.........`.replace(/\.\.$/gm, ""),
    );
    return p
      .ln(12, 21, 12, 24, "ink", 1)
      .ln(15, 21, 15, 24, "ink", 1)
      .ln(18, 21, 18, 24, "ink", 1)
      .ln(11, 20, 20, 20, null, -1)
      .ln(20, 3, 18, 7, null, -2)
      .ln(18, 7, 20, 9, null, -2);
  },
  crown: () => {
    const p = new Pic();
    p.add(poly("4,23 2,8.6 9.6,14 16,4 22.4,14 30,8.6 28,23"), "gold", {
      fn: (x, _y) => (x < 10 ? 4 : x < 22 ? 3 : 2),
    });
    p.add(or(ell(2.9, 7.6, 1.9), ell(16, 3.8, 2.4), ell(29.1, 7.6, 1.9)), "ruby", { line: 1 });
    p.ln(10, 15, 8, 22, null, 1).ln(16, 7, 16, 14, null, 1).ln(22, 15, 23, 22, null, -1);
    p.add(poly("4,22 16,24.4 28,22 28,27 16,29.6 4,27"), "gold", {
      fn: (x, _y) => (x < 11 ? 5 : x < 20 ? 4 : 2),
      line: 1,
    });
    p.add(poly("16,12 19.6,17 16,22 12.4,17"), "sapphire", { bevel: 4, line: 2 });
    // The stones follow the curve of the band, so the middle one sits 1.6 lower than the outer
    // two.
    return p.add(or(ell(8.6, 25.4, 1.6), ell(16, 27, 1.8), ell(23.4, 25.4, 1.6)), "ruby", { line: 1 });
  },
  adventure_log: () => {
    const p = new Pic();
    // The pages go in before the cover, which leaves just their right and lower edges in sight;
    // alternating rows suggest the single sheets.
    p.add(poly("6,5 27,5 28,28 8,30"), "paper", { fn: (_x, y) => (y & 1 ? 2 : 4) });
    p.add(poly("4,2.6 25,2.6 25,27 4,27"), "leather", { bevel: 3 });
    p.add(rect(4, 2.6, 4, 25), "leather", { fn: (x, y) => (y % 6 === 4 ? 1 : x < 6 ? 4 : 2), sh: 1 });
    p.add(rect(22, 12, 7, 4), "leather", { bevel: 4, line: 2 }).add(rect(22, 12.6, 3, 3), "gold", {
      bevel: 4,
      line: 1,
    });
    p.add(ell(15.4, 14, 6.2), "gold", { line: 2 }).add(ell(15.4, 14, 4.4), "paper", { tone: 4, sh: 0 });
    p.add(poly("15.4,9.4 17,14 13.8,14"), "red", { tone: 3, sh: 0 }).add(poly("15.4,18.6 17,14 13.8,14"), "blue", {
      tone: 2,
      sh: 0,
    });
    return p.add(poly("18,22 22,22 22,31 20,28.6 18,31"), "red", { bevel: 3, line: 1 });
  },
  clock: () => {
    const p = new Pic();
    p.add(cut(ell(16, 4.4, 3.6, 3), ell(16, 4.4, 1.8, 1.4)), "gold", { bevel: 3 });
    p.add(rect(14, 5.6, 4, 3), "gold", { bevel: 4, line: 1 });
    p.add(ell(16, 18.4, 12), "gold", { k: 0.8, line: 1 }).add(ell(16, 18.4, 9), "white", {
      fn: (x, y) => (x + y < 30 ? 4 : 3),
      line: 2,
    });
    // An even grid has no middle column, so marks and hands on the upright axis use the pair 15
    // and 16.
    p.px("ink", 0, "16,11 15,11 16,25 15,25 9,18 22,18").px("gold", 2, "11,13 20,13 11,23 20,23");
    p.ln(16, 18, 16, 13, "ink", 0).ln(15, 18, 15, 13, "ink", 0).ln(16, 18, 20, 20, "red", 3);
    return p.px("red", 3, "15,18 16,18 15,19 16,19");
  },
  resources: () => {
    const p = new Pic();
    p.add(tube("6,11,7 25,7,7", false), "bark", { k: 1 })
      .add(ell(6.4, 11, 3.4, 3.8), "paper", { tone: 3, line: 1 })
      .add(ell(6.4, 11, 1.6, 2), "paper", { tone: 2, sh: 0 });
    p.add(blob("17,13 22,8.6 28,10 30,17 28,23 19,22"), "stone", { line: 2 });
    p.add(or(poly("21,12 24,11 25,15 22,16"), poly("25,17 28,16 27,20")), "copper", { tone: 4, line: 1 });
    // Covers the lower parts of the log and the stone, so those must be added first.
    p.add(poly("2,30 4,17 21,17 24,30"), "leather", {
      fn: (x, y) => (y < 20 ? 5 : x < 8 ? 4 : x < 17 ? 3 : 2),
      line: 2,
    });
    p.add(rect(3, 19, 19, 2), "wood", { tone: 1, sh: 0 });
    p.add(poly("9,22 17,22 18.6,25 13,30 7.6,25"), "emerald", {
      fn: (x, y) => (y < 24 ? 5 : x < 12 ? 4 : x < 15 ? 3 : 2),
      line: 2,
    });
    return p;
  },
  block: () => {
    const p = new Pic();
    p.add(ell(18, 18, 12.6), "wood", { fn: (x) => (x % 4 === 1 ? 1 : x < 14 ? 4 : x < 23 ? 3 : 2) });
    p.add(cut(ell(18, 18, 12.6), ell(18, 18, 10)), "steel", { bevel: 3, sh: 1 });
    p.add(ell(18, 18, 4.4), "steel", { line: 2 });
    p.px("white", 5, "18,7 28,18 18,28");
    // The bright core is measured from 8, not 8.6, because the callback works with pixel numbers
    // while the star has a fractional centre.
    p.add(star(8.6, 8.6, 8.4, 3.2, 8, -80), "zap", { fn: (x, y) => (Math.hypot(x - 8, y - 8) < 3.6 ? 5 : 4), line: 2 });
    return glint(p, 27, 4, "zap", 1);
  },
};

/**
 * With spread, a key present in both tables would take its drawing from signs, so names have to
 * stay distinct across the two.
 */
export const pictures: Drawings = filed("Icons/*.png", { ...buildings, ...signs });
