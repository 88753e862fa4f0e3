/*
 * Draws the spell pictures, one function per key, and files them under a pattern for weapon items.
 * A function builds its own Pic from back to front: halos, trails and smoke first, then the body,
 * then single bright cells. The effect helpers draw on the Pic they are given and return it, which
 * is why calls are nested or chained. Several drawings compute their points from a position and a
 * size, so that one outline serves for a whole group. Objects that circle a body are drawn twice,
 * once behind it and once clipped in front.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { and, blob, cut, ell, mir, move, or, poly, rect, type Shape, scale, tube, turn } from "../shapes";
import { cloud, crystal, glow, snowflake, star, zap } from "../templates/effects";
import { aura, glint, swell } from "../templates/weapons";

/** A wisp of a soul: a round head, hollow eyes and a tail that trails off. */
function wisp(p: Pic, x: number, y: number, tail: readonly (readonly number[])[], material: string): Pic {
  // The tail starts at the centre of the head with width 8, so head and tail are one shape without
  // a gap. The points handed in must therefore lead away from x,y.
  p.add(or(ell(x, y, 4.2, 4.4), tube([[x, y, 8], ...tail])), material, { line: 2, lift: 0.05 });
  // The map needs whole cells, hence the rounding. For a head at 24,7 it starts at 21,5, which
  // puts the eyes in columns 22, 23 and 25, 26 and the mouth in 23 and 24.
  const [left, top] = [Math.round(x) - 3, Math.round(y) - 2];
  return p.map(left, top, { k: "ink 0" }, ".kk.kk .kk.kk ...... ..kk.. ..kk..");
}

const spells: Drawings = {
  spark: () => {
    const p = glow(new Pic(), star(15, 17, 13, 4.6, 4), 15, 17, "zap");
    return glint(glint(glint(p, 26, 6, "zap", 2), 5, 7, "zap", 1), 26, 26, "zap", 1);
  },
  fire_bolt: () => {
    const body = blob("29,4 28,13 23,18 17,20 13,25 12,20 6,25 8,18 2,20 9,12 12,8 17,3 23,2");
    // The glow is centred on 23,9, in the thick front of the bolt and not in the middle of its
    // outline, so the heat sits at the head and the trail stays cooler.
    return glow(new Pic(), body, 23, 9, "lava").px("lava", 4, "4,27 10,28 16,26").px("lava", 3, "3,26 6,29");
  },
  ice_shard: () => {
    const p = new Pic();
    p.ln(6, 3, 10, 7, "glacial", 4).ln(3, 7, 9, 13, "glacial", 3).ln(13, 3, 16, 6, "glacial", 3);
    // The crystal comes after the three streaks and covers their near ends.
    return crystal(p, [8, 8, 29, 29], 11, "frost", 0.34).px("frost", 5, "28,18 18,28");
  },
  lightning_strike: () => {
    const p = new Pic()
      .add(ell(15, 28, 11, 2.6), "zap", { tone: 2 })
      .add(ell(15, 28, 7, 1.5), "zap", { tone: 4, sh: 0 });
    // The pools of light on the ground are already in place, so the point of the bolt lands on top
    // of them.
    const bolt = poly("18,1.5 8,16 14,16 10,29 24,12 17,12 25,1.5");
    return p.add(bolt, "zap", { bevel: 4, line: 1 }).px("zap", 5, "14,27 13,28 16,28 5,25 26,25 3,28 28,27");
  },
  flame_wave: () => {
    const p = new Pic();
    // Builds one flame around x. The offsets grow with s but are measured up from 29, so flames of
    // any size stand on the same ground. Size 0.8 reaches up to 15.4 and size 1.5 to 3.5; at 1.5
    // and x 22.4 the right side is already at 31.4, close to the edge.
    const tongue = (x: number, s: number): Shape =>
      blob([
        [x + 3 * s, 29],
        [x - 4 * s, 28.6],
        [x - 6 * s, 29 - 9 * s],
        [x - 1 * s, 29 - 16 * s],
        [x + 6 * s, 29 - 17 * s],
        [x + 2 * s, 29 - 11 * s],
        [x + 5 * s, 29 - 4 * s],
      ]);
    // Small to large, so that each bigger flame overlaps the one to its left.
    glow(p, tongue(6.4, 0.8), 6, 26, "lava");
    glow(p, tongue(13.6, 1.15), 13, 25, "lava");
    glow(p, tongue(22.4, 1.5), 21, 24, "lava");
    return p.px("lava", 4, "6,11 11,7 28,16 29,20").px("lava", 3, "9,10 17,4");
  },
  frost_nova: () => {
    const p = new Pic();
    // Eight crystals, 45 degrees apart. Odd ones lie on the diagonals and are shorter, 12.6
    // against 14.4; the first diagonal runs from about 19.5 to 24.9 on both axes.
    for (let i = 0; i < 8; i++) {
      const angle = (i * Math.PI) / 4;
      const [c, s] = [Math.cos(angle), Math.sin(angle)];
      const r = i % 2 ? 12.6 : 14.4;
      crystal(p, [16 + 5 * c, 16 + 5 * s, 16 + r * c, 16 + r * s], 5.6, "frost", 0.4);
    }
    // The ring spans radii 3.8 to 6.4 and so covers the inner ends of the crystals, which begin at
    // 5.
    return p.add(cut(ell(16, 16, 6.4), ell(16, 16, 3.8)), "glacial", { tone: 5, line: 1 });
  },
  chain_lightning: () => {
    const p = new Pic();
    // Each of the three bolts starts at the point where the one before it stopped, 25,11 and then
    // 8,25. Shift a joint and both paths need the change, as does the matching ball below.
    zap(p, "6,7,2.6 14,5,2.6 14,10,2.6 25,11,2.6");
    zap(p, "25,11,2.6 16,15,2.6 20,19,2.6 8,25,2.6");
    zap(p, "8,25,2 17,24,2 18,28,2 27,26,1");
    // The balls come after all the bolts to hide the seams between them. The third joint in the
    // list is the start of the last bolt, whose own far end stays bare and thin.
    for (const [x, y, r] of [
      [6, 7, 3.6],
      [25, 11, 4.2],
      [8, 25, 4],
    ] as const) {
      p.add(ell(x, y, r), "amethyst", { line: 1 });
    }
    return p;
  },
  inferno: () => {
    const fire = blob("16,30 7,28 3,21 5,12 9,16 9,8 14,1.5 17,8 20,4 22,12 27,9 28.5,21 25,28");
    const p = glow(new Pic(), fire, 16, 26, "lava", [2, 3, 4, 5]);
    p.add(ell(16, 29, 12, 1.6), "ash", { tone: 3, sh: 0 });
    // Rows are parted by spaces and are ten cells wide, so the face fills columns 11 to 20 and
    // rows 17 to 23. A row of another length would push its cells out of line with the rest.
    return p.map(
      11,
      17,
      { k: "wing 0", r: "wing 1" },
      "kr......rk kkr....rkk .kk....kk. .......... ..k.kk.k.. ..kkkkkk.. ...k..k...",
    );
  },
  blizzard: () => {
    const p = new Pic();
    p.add(tube("3,12,1.6 14,11,3 24,11,3.4 27,7,3 23,3.5,2.6 20,6,1.6"), "glacial", { lift: 0.1 });
    p.add(tube("2,18,1.6 12,17,3 22,17,3.6 29,19,3 28,24,2.6 24,23,1.6"), "frost", { lift: 0.1 });
    p.add(tube("5,24,1.4 12,23,2.8 17,24,3 18,28,2.4 14,28.5,1.4"), "glacial", { lift: 0.1 });
    return p
      .add(snowflake(8, 6, 4, 1.2, false), "white", { tone: 5, sh: 0 })
      .px("white", 5, "3,21 22,21 26,28 17,7 14,14 6,28 20,14");
  },
  thunder_storm: () => {
    const p = new Pic();
    // x,y is the upper left corner of the bolt and s scales it from there. A bolt at y 14 with
    // size 1.05 ends at 29.75, just inside the picture.
    const bolt = (x: number, y: number, s: number) =>
      poly([
        [x, y],
        [x - 5 * s, y + 8 * s],
        [x - 1 * s, y + 8 * s],
        [x - 4 * s, y + 15 * s],
        [x + 5 * s, y + 6 * s],
        [x + 1 * s, y + 6 * s],
        [x + 4 * s, y],
      ]);
    p.add(bolt(8, 13, 0.8), "zap", { bevel: 4 })
      .add(bolt(17, 14, 1.05), "zap", { bevel: 4 })
      .add(bolt(25, 13, 0.7), "zap", { bevel: 4 });
    // The cloud has to follow the bolts: they begin at rows 13 and 14, inside it, and would
    // otherwise show their cut tops.
    return p.add(cloud(16, 15, 13.6), "storm", { line: 2, lift: -0.1 }).px("zap", 4, "6,12 7,12 20,12 21,12");
  },
  meteor: () => {
    const trail = blob("4,20 12,13 17,6 17,11 24,2 24,8 30,3 28,11 31,13 24,17 22,24 13,29");
    const p = glow(new Pic(), trail, 12, 21, "lava", [2, 3, 4]);
    // The rock sits on almost the same centre as the glow, 11,21 against 12,21, so the fire seems
    // to stream off it.
    p.add(ell(11, 21, 8.6), "ash", { line: 2 });
    p.add(or(ell(8, 19, 2), ell(14, 24, 2.4), ell(13.5, 17, 1.4)), "ash", { tone: 1, sh: 0 });
    return p.add(tube("4,23,1.4 8,25,1.4 9,28,1.4", false), "lava", { tone: 4, sh: 0, on: 1 });
  },
  glacial_spike: () => {
    const p = new Pic();
    // The two outer spikes come first, then the tall one, then the small one in front. The snow at
    // the end covers all four feet.
    crystal(p, [3, 12, 9, 29], 7, "frost", 0.75);
    crystal(p, [29, 9, 23, 29], 7.4, "frost", 0.75);
    crystal(p, [16, 1.5, 16, 30], 10, "glacial", 0.72);
    crystal(p, [10, 17, 12, 30], 5, "frost", 0.6);
    p.add(ell(16, 29, 13.4, 1.8), "white", { tone: 4, sh: 0 }).px("white", 5, "5,28 6,28 14,28 15,28");
    return p;
  },
  arc_surge: () => {
    const p = new Pic();
    // Seventeen points for sixteen steps: the last one is a full turn on and repeats the first at
    // 26.4,16, which closes the ring. Even points lie at radius 10.4 and odd ones at 14, giving
    // the zigzag. The count of steps has to stay even, or the two ends would fall on different
    // radii.
    const ring = Array.from({ length: 17 }, (_, i) => {
      const r = i % 2 ? 14 : 10.4;
      return [16 + r * Math.cos((i * Math.PI) / 8), 16 + r * Math.sin((i * Math.PI) / 8), 2.4];
    });
    zap(p, ring, "cyan");
    glow(p, ell(16, 16, 6.6), 16, 16, "cyan", [2, 3, 4, 5]);
    return p.px("cyan", 5, "7,7 24,24 24,7 7,24");
  },
  pyroclasm: () => {
    const p = new Pic();
    p.add(or(ell(10, 7, 5), ell(16, 5.5, 5), ell(22, 7, 5.4)), "ash", {});
    glow(p, blob("12,19 10,11 13,7 16,2.5 18,8 22,6 21,13 20,19"), 16, 17, "lava");
    // The mountain covers the bottom of smoke and flames. Its left slope is lit by the diagonal
    // test, the rest darkens in upright bands: 9,20 gives 4, 12,24 gives 3 and 24,26 gives 1.
    p.add(poly("2,30 10,16 22,16 30,30"), "ash", {
      fn: (x, y) => (x + y < 30 ? 4 : x < 17 ? 3 : x < 23 ? 2 : 1),
      line: 2,
    });
    p.add(or(poly("11,16 21,16 19,20 17,18 16,26 14,20 12,19"), tube("20,19,2 22,23,2.4 21,29,2.4")), "lava", {
      fn: (x) => (x < 16 ? 5 : 4),
      sh: 0,
    });
    return p.px("lava", 5, "5,13 27,12 26,16").px("lava", 3, "6,14 27,13 3,17 29,18 8,2 25,2");
  },
  frozen_orb: () => {
    const p = new Pic();
    // The whole ring goes down first, and the orb then hides the part that passes behind it.
    p.add(cut(ell(16, 16, 14.4, 5, -25), ell(16, 16, 12.4, 3.2, -25)), "glacial", { tone: 4 });
    p.add(ell(16, 16, 9), "frost", { line: 1 });
    p.add(poly("16,9 20,14 17,23 12,17"), "glacial", { fn: (x, y) => (x < 16 && y < 18 ? 5 : 4), sh: 0 });
    // The same ring again, now only the half below a line through the centre. The factor 0.46 is
    // close to the tangent of 25 degrees, the tilt of the ring, so the cut runs along its length.
    // Ring, tilt and factor belong together; with another angle the front half would break off in
    // the wrong place.
    p.add(
      and(cut(ell(16, 16, 14.4, 5, -25), ell(16, 16, 12.4, 3.2, -25)), (x, y) => y > 16 - (x - 16) * 0.46),
      "glacial",
      { tone: 5, line: 1 },
    );
    crystal(p, [4, 7, 8, 3], 3, "frost", 0.5);
    crystal(p, [24, 29, 28, 25], 3, "frost", 0.5);
    return crystal(p, [26, 3, 29, 8], 3.4, "frost", 0.5);
  },
  plasma_bolt: () => {
    const p = new Pic();
    glow(p, poly("1.5,13 11,12 15,8 22,8 30.5,16 22,24 15,24 11,20 1.5,19 8,16"), 22, 16, "pink");
    // The two arcs mirror each other about row 16: each y here and its partner below add up to 32,
    // with the same x and width. Edit them as a pair.
    zap(p, "2,8,1.6 7,5,2.4 10,9,2.4 15,3,2.6 19,6,2.4 25,3.5,1.4", "cyan");
    return zap(p, "2,24,1.6 7,27,2.4 10,23,2.4 15,29,2.6 19,26,2.4 25,28.5,1.4", "cyan");
  },
  flame_tempest: () => {
    const p = new Pic();
    // Each entry is row, radius and centre, in that order. The list runs from the narrow foot
    // upwards, so each wider band overlaps the one beneath it, and the uneven centres make the
    // funnel sway.
    const bands: [number, number, number][] = [
      [27, 3, 17],
      [22, 5.6, 15],
      [17, 8.4, 17],
      [11, 11.4, 15],
      [5.5, 13.8, 16],
    ];
    for (const [y, r, x] of bands) {
      // The lighter ellipses sit a little up and to the left and shrink with the radius. For
      // radius 3 they measure 2.58 and 1.65, so the dark rim stays in view at every size.
      p.add(ell(x, y, r, 3.4), "lava", { tone: 2, line: 0 }).add(ell(x - 0.6, y - 0.8, r * 0.86, 2.2), "lava", {
        tone: 3,
        sh: 0,
      });
      p.add(ell(x - r * 0.2, y - 0.8, r * 0.55, 1.2), "lava", { tone: 5, sh: 0 });
    }
    p.add(ell(16, 4.6, 8, 1.4), "wing", { tone: 1, sh: 0 });
    return p.px("lava", 4, "4,17 27,20 6,25 25,26 29,14 2,12").px("lava", 5, "28,20 5,17");
  },
  absolute_zero: () => {
    const p = new Pic();
    p.add(star(16, 16, 15, 13, 6), "cobalt", { fn: (x, y) => (x + y < 26 ? 3 : x + y < 40 ? 2 : 1) });
    // Repeats a shape by moving the tested point, not the shape: as it is, mirrored left to right,
    // with the axes swapped, and swapped with one axis reversed. Point 7,14 lies in the left arm
    // because the third test asks about 14,7, which is inside an upper barb.
    const beam = (turned: Shape) =>
      or(
        turned,
        (x, y) => turned(32 - x, y),
        (x, y) => turned(y, x),
        (x, y) => turned(y, 32 - x),
      );
    // Barbs are listed at both ends on opposite sides. The mirror fills in their partners and the
    // two swaps carry them to the level arms, so all four ends match.
    const upright = beam(
      or(rect(15, 4, 2, 24), rect(13, 6, 2, 2), rect(11, 4, 2, 2), rect(17, 24, 2, 2), rect(19, 26, 2, 2)),
    );
    // One diagonal bar is enough here, since mir adds the other.
    const slanted = mir(tube("8,8,2 24,24,2", false));
    p.add(or(upright, slanted), "white", { fn: (x, y) => (x + y < 32 ? 5 : 4), sh: 0 });
    return p.add(star(16, 16, 4.4, 3.6, 6), "cyan", { tone: 4, line: 2 }).px("cyan", 5, "15,14 15,15 14,15");
  },
  voltaic_barrage: () => {
    const p = new Pic();
    for (const [x, y] of [
      [7, -6.5],
      [0, 0],
      [-7, 6.5],
    ] as const) {
      // Scaling and turning come before the move, so the offsets are plain picture units. They are
      // equal and opposite around the middle bolt, which keeps the group centred.
      const bolt = move(turn(scale(poly("18,2 9,16 15,16 11,30 24,12 17.6,12 25,2"), 0.72), -42), x, y);
      // The swollen copy goes down just before its own bolt and not before all three, so the dark
      // border also parts a bolt from its neighbour.
      p.add(swell(bolt), "amethyst", { tone: 2, sh: 0 }).add(bolt, "zap", { bevel: 4, sh: 0 });
    }
    return p.px("amethyst", 5, "4,5 7,3 3,9 28,24 25,27 21,29").px("amethyst", 4, "27,28 5,8");
  },
  dragon_fire: () => {
    const p = new Pic();
    glow(p, blob("20,12 14,13 9,18 3,18 7,22 2,27 8,26 9,30 14,26 19,27 20,21 24,18"), 14, 21, "lava");
    p.add(poly("24,8 26,1.5 28,6 30.6,5 29.5,16 30.5,22 25,19 22,16"), "green", { k: 0.9, lift: -0.05 });
    p.add(blob("12,9 13,5.5 18,5 21,2.5 26,3 29.5,8 28,15 22,14 14,13"), "green", { line: 1 });
    p.add(poly("18,15 27,15 26,20 21,20"), "green", { line: 1 });
    p.add(or(poly("20,4 21,1.2 25,3.4"), poly("25,4 30,1.4 28.5,6.4")), "bone", { bevel: 4, line: 1 });
    // Laid over the finished head from cell 13,6: the golden eye falls on 19,7, the nostril on
    // 14,8 and the teeth on 15, 17 and 19 in row 12. These cells do not follow the head if its
    // outline moves.
    return p.map(
      13,
      6,
      { k: "ink 0", y: "gold 5", w: "bone 5" },
      ".....kk... ......yk.. .k........ .......... .......... .......... ..w.w.w...",
    );
  },
  glacial_fury: () => {
    const p = new Pic();
    for (const [x, s] of [
      [11, 0.86],
      [19, 1],
      [27, 0.86],
    ] as const) {
      // s stretches the slash only up and down from row 16; the lean from x + 3 to x - 9 stays the
      // same. At x 11 and 0.86 it runs from about 14,4.8 to 2,28.
      const slash = tube([
        [x + 3, 16 - 13 * s, 1],
        [x - 1, 16 - 4 * s, 5.4],
        [x - 5, 16 + 6 * s, 4.6],
        [x - 9, 16 + 14 * s, 0.8],
      ]);
      // The aura uses the very same shape and must come first, or it would lie on top of the
      // slash.
      aura(p, slash, "cobalt", 2);
      p.add(slash, "frost", { lift: 0.1 });
    }
    return p.px("frost", 5, "4,7 6,4 27,26 24,28 29,22 3,13").px("frost", 4, "25,24 7,9");
  },
  void_bolt: () => {
    const p = new Pic();
    const body = poly("30,2 28,13 22,17 20,23 15,20 10,26 10,20 2,29.5 7,19 4,20 11,13 9,11 15,11 18,4");
    // x - y grows towards the upper right, so the bolt is brightest at that end: 28,6 gives 22 and
    // tone 5, 16,16 gives 0 and tone 4, 4,26 gives -22 and tone 2.
    p.add(body, "void", { fn: (x, y) => (x - y > 10 ? 5 : x - y > -2 ? 4 : x - y > -14 ? 3 : 2) });
    p.add(poly("28,4 23,13 12,20 19,9"), "ink", { tone: 0, sh: 0 });
    return p.px("void", 5, "6,27 10,23 5,12 18,27").px("void", 4, "4,24 14,26 19,28 5,14 24,20");
  },
  cataclysm: () => {
    const p = new Pic();
    // One line of points shapes the broken edge of both halves, so the two sides fit each other.
    const crack = "14,1 17,8 13,12 19,17 14,22 17,31";
    // Painted before the halves, the glow is left showing only through the gap and around the
    // outside.
    glow(p, ell(16, 16, 9, 14), 16, 16, "lava", [3, 4, 5]);
    // Moves just the x of each crack point, the entry with index 0, by 2.4 to the left, and closes
    // the outline along the left border. 14,1 becomes 11.6,1 here and 16.4,1 in the other half, a
    // gap of 4.8 all the way down. The join works because an array turned into text puts commas
    // between its items.
    const left = and(
      ell(14, 16, 12.4),
      poly(
        `0,0 ${crack
          .split(" ")
          .map((c) => c.split(",").map((n, i) => Number(n) - (i ? 0 : 2.4)))
          .join(" ")} 0,32`,
      ),
    );
    const right = and(
      ell(18, 16, 12.4),
      poly(
        `32,0 ${crack
          .split(" ")
          .map((c) => c.split(",").map((n, i) => Number(n) + (i ? 0 : 2.4)))
          .join(" ")} 32,32`,
      ),
    );
    p.add(left, "tidal", { lift: -0.25 }).add(right, "tidal", { lift: -0.25 });
    // Land is clipped to its own half, so it cannot spill into the glowing crack.
    p.add(and(left, or(blob("4,10 9,6 12,9 9,15 5,16"), blob("7,20 12,21 11,27 8,25"))), "green", { lift: 0, sh: 0 });
    return p.add(and(right, or(blob("20,8 26,9 28,15 24,19 20,14"), blob("20,24 24,22 24,27"))), "green", {
      tone: 2,
      sh: 0,
    });
  },
  celestial_storm: () => {
    const p = new Pic();
    p.add(cut(ell(10.5, 11, 9), ell(14.4, 8.6, 7.2)), "topaz", { line: 1 });
    for (const [x, y, r] of [
      [20, 14, 4.6],
      [10, 25, 4.6],
      [22, 26, 4],
    ] as const) {
      // The tail leads from the star to the upper right. Its fn names the cell px, py because x
      // and y are the star: for the star at 20,14 the limit is 14, so 22,12 with 10 is light and
      // 26,8 with 18 is darker. The star follows and covers the start of the tail.
      p.add(
        tube(
          [
            [x + 0.5, y - 0.5, r],
            [x + 8, y - 9, 0.8],
          ],
          false,
        ),
        "sapphire",
        { fn: (px, py) => (px - py > x - y + 8 ? 3 : 4) },
      );
      p.add(star(x, y, r, r * 0.45, 5), "zap", { bevel: 4, line: 1 });
    }
    return p.px("zap", 5, "14,8 20,3 4,23 29,27 28,13").px("sapphire", 5, "17,30 4,29");
  },
  armageddon: () => {
    const p = new Pic();
    p.add(ell(16, 28, 14, 2.4), "ash", { tone: 2 });
    glow(p, blob("12,13 13,20 9,28 23,28 19,20 20,13"), 16, 26, "lava");
    p.add(or(ell(9, 10.5, 6), ell(16, 7.6, 7), ell(23, 10.5, 6.2)), "lava", { line: 1, hi: 4, lift: -0.1 });
    p.add(
      and(or(ell(9, 9.5, 5), ell(16, 6.4, 5.4), ell(23, 9.5, 5)), (_, y) => y < 9),
      "lava",
      { lift: 0.2, sh: 0 },
    );
    // The hole sits one unit higher than the ring, which makes the ring 0.2 thick at the top and
    // 2.2 at the bottom, as if seen from above.
    p.add(cut(ell(16, 20, 9.6, 2.6), ell(16, 19, 8, 1.4)), "ash", { tone: 4, line: 1 });
    return p.px("lava", 5, "4,22 28,21").px("lava", 4, "3,23 29,22 6,19 26,25");
  },
  oblivion: () => {
    const p = new Pic();
    const disc = cut(ell(16, 16, 15, 5.4, -22), ell(16, 16, 8, 2, -22));
    // Stretching the height by 2.2 before measuring turns the flat disc back into something like a
    // circle, so the bright zone is an ellipse. Cell 16,12 measures 8.8 and is bright; 24,20
    // measures about 11.9 and takes tone 3.
    p.add(disc, "void", { fn: (x, y) => (Math.hypot(x - 16, (y - 16) * 2.2) < 10.5 ? 5 : x < 16 ? 4 : 3) });
    p.add(ell(16, 16, 9.6), "amethyst", { tone: 4 }).add(ell(16, 16, 8.2), "ink", { tone: 0, sh: 0 });
    // The front half of the disc, redrawn over the globe. The 0.4 is about the tangent of the 22
    // degree tilt and has to change with it.
    p.add(
      and(disc, (x, y) => y > 16 - (x - 16) * 0.4),
      "void",
      { fn: (x, y) => (Math.hypot(x - 16, (y - 16) * 2.2) < 11 ? 5 : 4), sh: 0 },
    );
    return p.px("white", 5, "6,5 26,27 9,27 21,4").px("amethyst", 4, "28,25 4,7 12,29");
  },
  tidal_surge: () => {
    const p = new Pic();
    const wave = blob("3,29 3,20 6,10 13,4 21,3 27,7 29,13 26,16 25,12 21,10 17,12 15,17 17,23 23,26 29,26 29,29");
    p.add(wave, "tidal", { k: 0.8, lift: -0.1 });
    p.add(tube("4,26,1.6 6,16,1.6 12,8,1.6 18,6.4,1.4"), "tidal", { tone: 5, sh: 0 }).add(
      tube("8,27,1.6 9,18,1.6 14,11,1.4"),
      "tidal",
      { tone: 4, sh: 0 },
    );
    p.add(or(ell(27, 14, 2.4), ell(25, 17, 2), ell(27.4, 9, 2), ell(23, 4, 2), ell(16, 4, 1.8)), "white", {
      lift: 0.1,
      sh: 0,
    });
    return p
      .add(tube("14,28,2.4 22,26.6,2.4 30,27.4,2", false), "white", { tone: 4, sh: 0 })
      .px("white", 5, "22,20 26,21 28,2 20,17");
  },
  abyssal_wave: () => {
    const p = new Pic();
    for (const [x, r, tone] of [
      [3, 8, 3],
      [7, 11.5, 4],
      [11, 15, 5],
    ] as const) {
      // What is left of one ellipse after a copy 4.6 further left is taken out. The copy is
      // slightly taller, so the crescent runs out to points. For x 11 and r 15 the outer edge is
      // at 29 and the inner one at 24.4.
      const crescent = cut(ell(x, 16, r * 1.2, r), ell(x - 4.6, 16, r * 1.2, r * 1.04));
      // Only the leading edge gets the full tone, the rest two less. With 11 and 15 the limit is
      // 25.25. The tones in the list start at 3, so the darkest result is 1.
      p.add(crescent, "abyssalite", { fn: (px) => (px > x + r * 0.95 ? tone : tone - 2) });
    }
    p.add(ell(6, 16, 3.6, 4.6), "void", { tone: 4, line: 1 }).add(ell(6, 16, 1.4, 3.2), "ink", { tone: 0, sh: 0 });
    return p.px("abyssalite", 5, "22,4 26,8 26,24 22,28");
  },
  soul_rend: () => {
    const p = new Pic();
    const soul = blob("16,2 24,5 27,13 26,24 28,30 23,27 20,30 16,27 12,30 9,27 4,30 6,24 5,13 8,5");
    const rift: Shape = tube("21,3,2.6 15,9,4 19,14,4 12,20,4 16,25,3.4 13,29,2.6", false);
    p.add(soul, "ghost", { line: 1, lift: -0.1 });
    p.map(8, 10, { k: "ink 0", r: "red 4" }, "kkk......kkk krk......krk kkk......kkk");
    // The red rim is clipped to the soul, while the black tear is not and runs out past it. Both
    // follow the eyes, so the tear may cross them.
    p.add(and(swell(rift), soul), "red", { tone: 3, sh: 0 }).add(rift, "ink", { tone: 0, sh: 0 });
    return p.px("red", 4, "22,2 11,30 3,10 29,20").px("ghost", 4, "2,8 30,17 29,5");
  },
  depth_collapse: () => {
    const p = new Pic();
    p.add(ell(16, 16, 14.4), "tidal", {
      fn: (x, y) => {
        // The centre is 15.5 because the cells count from 0 to 31.
        const [dx, dy] = [x - 15.5, y - 15.5];
        const r = Math.hypot(dx, dy);
        // One full circle adds exactly three, which gives three arms and no seam where the angle
        // jumps from plus to minus half a turn; a factor that is not whole would show one. The
        // logarithm winds the arms, and the 1.5 keeps it finite at the centre. The name hides the
        // imported turn inside this function.
        const turn = (Math.atan2(dy, dx) / (2 * Math.PI)) * 3 + Math.log(r + 1.5) * 1.9;
        // Taking away the floor leaves a value from 0 up to 1 for negative turns as well, which a
        // remainder would not do. Cell 20,20 gives a turn of about 4.29, a phase of 0.29 and, with
        // r near 6.4, tone 2.
        const phase = turn - Math.floor(turn);
        return phase < 0.22 ? 5 : phase < 0.5 ? (r < 8 ? 2 : 3) : r < 8 ? 1 : 2;
      },
    });
    p.add(ell(16, 16, 3.4), "ink", { tone: 0, sh: 0 });
    return p.add(or(poly("6,9 9,6 11,9 8,11"), poly("21,23 25,22 25,26 22,26"), poly("23,8 26,10 23,12")), "stone", {
      bevel: 3,
      line: 2,
    });
  },
  abyssal_annihilation: () => {
    const p = new Pic();
    for (const side of [1, -1]) {
      // Points are distances from the middle column, so one list serves both sides: 12,6 becomes
      // 28,6 or 4,6. The zero defaults only satisfy the type, as the points below all have three
      // numbers.
      const limb = (points: readonly (readonly number[])[]) =>
        tube(points.map(([x = 0, y = 0, w = 0]) => [16 + side * x, y, w]));
      p.add(
        or(
          limb([
            [6, 8, 5],
            [12, 6, 3.6],
            [13, 13, 2.8],
            [10, 15, 1.4],
          ]),
          limb([
            [5, 12, 4.6],
            [10, 18, 3.4],
            [9, 25, 2.6],
            [12.5, 27, 1.4],
          ]),
        ),
        "abyssalite",
        { line: 1 },
      );
    }
    p.add(poly("13,14 19,14 23,30 9,30"), "void", { tone: 4, line: 1 }).add(
      poly("14.4,14 17.6,14 19.4,30 12.6,30"),
      "void",
      { tone: 5, sh: 0 },
    );
    // The head follows the limbs and the body and covers the places where they meet.
    p.add(ell(16, 9, 8.4, 7), "abyssalite", { line: 2 }).add(ell(16, 9, 6.4, 4.4), "gold", { line: 2 });
    return p.add(ell(16, 9, 1.6, 4.2), "ink", { tone: 0, sh: 0 }).px("gold", 5, "12,7 13,7 12,8");
  },
  wraith_torrent: () => {
    const p = new Pic();
    // Heads are drawn from the top down, so a lower wisp passes in front of an earlier one where
    // they touch.
    wisp(
      p,
      24,
      7,
      [
        [17, 7, 6],
        [9, 4, 3.6],
        [3, 5, 1],
      ],
      "slime",
    );
    wisp(
      p,
      13,
      14,
      [
        [8, 16, 5],
        [4, 14, 2.6],
        [1.6, 15, 0.8],
      ],
      "ghost",
    );
    return wisp(
      p,
      24,
      22,
      [
        [17, 24, 6.4],
        [10, 26, 4],
        [3, 24, 1],
      ],
      "glacial",
    );
  },
  drowned_cataclysm: () => {
    const p = new Pic();
    zap(p, "6,1.5,1.6 9,6,2.6 5,9,2.6 9,15,1.4", "slime");
    zap(p, "27,1.5,1.6 23,6,2.6 27,9,2.6 23,15,1.4", "slime");
    p.add(blob("16,2.5 23,5 25,12 22,17 21,23 11,23 10,17 7,12 9,5"), "bone", { line: 1 });
    // Eight rows of thirteen cells from 9,9; the green sparks in the sockets fall on 11,11 and
    // 18,11.
    p.map(
      9,
      9,
      { k: "ink 0", g: "slime 5" },
      ".kkk....kkk.. kkkkk..kkkkk. kkgkk..kkgkk. .kkk.kk.kkk.. .....kk...... ............. ..k.k..k.k... ..k.k..k.k...",
    );
    // The sea is painted over the skull, which reaches down to row 23, so the jaw sinks into the
    // water.
    p.add(blob("3,29 3,21 5,17 9,18 9,22 13,20 17,19 19,22 22,18 27,17 29,20 29,29"), "tidal", { k: 0.7, line: 2 });
    p.add(
      or(
        tube("3,20,1.8 6,18,1.8 9,20,1.6"),
        tube("12,22,1.6 16,20.6,1.8 19,23,1.6"),
        tube("22,20,1.6 26,17.6,1.8 29,20,1.6"),
      ),
      "white",
      { tone: 5, sh: 0 },
    );
    return p.add(tube("4,26,1.6 12,26,1.6 20,27,1.6 28,25,1.6"), "tidal", { tone: 4, sh: 0 });
  },
};

/**
 * The pattern supplies the prefix spell_, so it must not be repeated in the keys.
 */
export const pictures: Drawings = filed("Items/Weapons/spell_*.png", spells);
