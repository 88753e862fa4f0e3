/*
 * Draws twelve boss pets and derives altered variants of eight of them, exported together in a
 * table keyed by image path. A plain drawing builds a fresh Pic, from the parts at the back to the
 * face and ornaments. A variant calls the plain drawing again, swaps ramps by name and then paints
 * an extra detail on the result. The ramp names and positions in a drawing are therefore also
 * relied on by its variant in the table, and moving a face or renaming a ramp means checking both.
 * Most faces are typed as half rows and completed by mirrored.
 */
import type { Drawings } from "../family";
import { Pic } from "../painter";
import { addRamps } from "../ramps";
import { blob, cut, ell, mir, or, poly, rect, tube } from "../shapes";
import { eyes } from "../templates/pets";
import { mirrored } from "../typed";

// petPhantom colours the plain wraith, and petEmerald its variant and the eyes of the treant.
addRamps({
  petPhantom: "141c46 2c3f86 4a6cc0 79a2e6 b4d4fa f0fbff",
  petEmerald: "06281c 0d5236 16864c 35bc66 86e892 e6ffd0",
});

/**
 * Letters shared by the face maps of the chieftain, the moss giant and the infernal lord, so a
 * change here shows in all three. It is spread first in their keys, so a letter added after it
 * would win over the same letter here. Case matters: y is gold 4 and Y is gold 5.
 */
const ink = { k: "ink 1", w: "white 5", y: "gold 4", Y: "gold 5" };

/**
 * The half rows of the face are seven letters long and start at column 9, so they end at column
 * 15, right beside the middle line at 16. The other half maps keep the same sum: start column plus
 * row length is 16. Shifting one sideways without changing its row length would break the face at
 * the middle. The earring is added without mir, so there is only one.
 */
const chieftain = () =>
  new Pic()
    .add(tube("25,27,2 28,17,3.4 28.5,13,5", false), "wood")
    .px("bone", 5, "26,12 30,13 28,10 30,16 26,16")
    .add(mir(tube("13,27,4 12.5,30,3.6", false)), "leafgreen", { lift: -0.2 })
    .add(poly("10,19 22,19 24,28 20,26.5 16,29 12,26.5 8,28"), "leather", { line: 1 })
    .add(rect(9, 22, 14, 2), "gold", { fn: (x) => (x < 16 ? 4 : 2), on: 1 })
    .add(tube("11,20,3.6 7.5,24,3.6", false), "leafgreen", { line: 1 })
    .add(tube("21,20,3.6 25.5,23,3.6", false), "leafgreen", { line: 1 })
    .add(mir(poly("9,9 1,9.5 4,13 9,16")), "leafgreen")
    .add(mir(poly("8,10.5 3.5,10.5 6,12.5 8,13.5")), "rose", { tone: 2, sh: 0 })
    .add(ell(3.5, 12.8, 1.2), "gold", { tone: 4, line: 1 })
    .add(blob("16,5 22,6.5 25,11 23,17 16,20 9,17 7,11 10,6.5"), "leafgreen", { line: 1 })
    .map(
      9,
      10,
      { ...ink, l: "leafgreen 5", n: "leafgreen 2" },
      mirrored("kk..... Ykk...l yykk..l yykk..n ....... .w.k... .wkkkkk"),
    )
    // a warlord's crown: feathers, a band and a beast's tooth
    .add(poly("11,6.5 7.5,3 10,1 13,5.5"), "red", { bevel: 3 })
    .add(poly("14,6 14.5,1 17.5,1 18,6"), "petYellow", { bevel: 3 })
    .add(poly("21,6.5 24.5,3 22,1 19,5.5"), "petSky", { bevel: 3 })
    .add(tube("8.5,8,3 16,6.2,3 23.5,8,3"), "gold", { line: 1 })
    .add(ell(16, 6.6, 1.6, 1.8), "ruby", { line: 1 })
    .px("ruby", 5, "15,6");

/**
 * The moss on the head has a jagged lower edge that hangs over the brow. The face map starts at
 * row 12 with an empty row, which puts the eyes on row 13, clear of it. The flower is four rose
 * points around a gold one at 12,24.
 */
const mossGiant = () =>
  new Pic()
    .add(mir(tube("11,25,5.5 10.5,29,5.4", false)), "stone", { lift: -0.05 })
    .add(blob("8,15 24,15 26,21 23,27 16,28.5 9,27 6,21"), "stone")
    .add(mir(tube("6,18,5.6 4.5,24,5.6", false)), "stone", { line: 1, lift: 0.04 })
    .ln(3, 25, 3, 26, null, -2)
    .ln(5, 25, 5, 26, null, -2)
    .ln(26, 25, 26, 26, null, -2)
    .ln(28, 25, 28, 26, null, -2)
    .add(mir(blob("2,17 5,13 10,13 10,17 8,16 7,20 5,17 3,20")), "moss", { line: 1, lift: 0.06 })
    .add(blob("16,5 22,6 25,11 24,17 16,20.5 8,17 7,11 10,6"), "stone", { line: 2, lift: 0.05 })
    .add(blob("6.5,12 7,6 12,3.5 20,3.5 25,6 25.5,12 23,9.5 21,11 18.5,8.5 16,10.5 13.5,8.5 11,11 9,9.5"), "moss", {
      lift: 0.06,
    })
    .add(tube("13,4,1.4 11,1.5,1.4", false), "moss", { tone: 3 })
    .add(tube("19,5,2.4 19.5,2,2.4", false), "bone")
    .add(blob("15.5,3.5 17,1.2 21.5,1 23.5,3.5 19.5,4.2"), "red", { line: 1 })
    .px("white", 5, "18,2 21,2")
    .map(
      9,
      12,
      { ...ink, l: "stone 5", d: "stone 1" },
      mirrored("....... .kk..ll .Yyk.ll .yyk..d ....... ...w... ...wkkk"),
    )
    .px("rose", 3, "12,23 11,24 13,24 12,25")
    .px("gold", 5, "12,24");

/**
 * Skull and jaw are joined by or into one shape, so the outline runs around both and not between
 * them. The crown comes after the face because its lower edge overlaps the skull. The eyes, the
 * orb and the jewels all use cyan, which lets the variant change them with a single entry.
 */
const lichKing = () =>
  new Pic()
    .add(blob("10,17 22,17 26,25 24,31 21,28.5 18.5,31 16,28.5 13.5,31 11,28.5 8,31 6,25"), "purple", { lift: -0.08 })
    .add(poly("13,18 19,18 18,28 14,28"), "petNight", { tone: 1, sh: 0 })
    .add(mir(poly("12,17.5 16,20 14.5,23 9,19.5")), "gold", { bevel: 3, line: 1 })
    .add(ell(16, 22, 1.8), "cyan", { line: 1 })
    .add(tube("27,31,1.8 27,14,1.8", false), "wood", { line: 1 })
    .add(poly("24.5,12 27,14.5 30,12 29,15.5 25.5,15.5"), "gold", { bevel: 3 })
    .add(ell(27.3, 9.8, 2.6), "cyan", { line: 1 })
    .px("cyan", 5, "26,9")
    .add(tube("22,21,4 26,22.5,3.2", false), "purple", { line: 1 })
    .add(ell(27, 22.5, 1.8), "bone", { line: 1 })
    .add(tube("10,20,4 6,24,4", false), "purple", { line: 1 })
    .add(ell(5.5, 25.5, 1.8), "bone", { line: 1 })
    .add(or(blob("16,5 21.5,6.5 23.5,11 22,15 10,15 8.5,11 10.5,6.5"), rect(11.5, 13, 9, 5)), "bone", {
      line: 1,
      lift: 0.03,
    })
    .map(
      10,
      10,
      { k: "ink 1", c: "cyan 4", C: "cyan 5", h: "cyan 2" },
      mirrored(".kkk.. kkkkk. kkcCk. .khhk. .....k ...... ..k.k. ..k.k."),
    )
    .add(mir(poly("16,7 16,1 14,4 11.5,1.5 11,4.5 7.5,2.5 8.5,8.5")), "gold", { bevel: 3, line: 1 })
    .px("cyan", 4, "15,4 16,4 15,5 16,5 11,6 20,6");

/**
 * The big eye is three ovals around the same centre, 16,13, added from the largest to the
 * smallest: bone, rose, ink. The lid must follow them, since it cuts across the top of the eye.
 * The iris lightens downwards, from tone 2 above row 12 to tone 4 from row 15 on.
 */
const voidSpawn = () =>
  new Pic()
    .add(or(tube("9,20,4 4,23,3.4 4,28,2.4 1.8,29.5,1.6"), tube("23,20,4 28,23,3.4 27.5,28,2.4 30,29.5,1.6")), "void")
    .add(or(tube("13,23,4 10.5,27,3 12,30,2"), tube("19,23,4 21.5,27,3 20,30,2")), "void", { line: 1 })
    .add(mir(poly("10,8 5,1.5 6,8 3.5,7.5 7,13")), "void", { lift: -0.1 })
    .add(ell(16, 14.5, 10, 10), "void", { line: 1, lift: -0.05 })
    .add(ell(16, 13, 6.2, 5.6), "bone", { line: 2, lift: 0.12 })
    .add(ell(16, 13, 3.8, 4.2), "rose", { fn: (_, y) => (y < 12 ? 2 : y < 15 ? 3 : 4), sh: 0 })
    .add(ell(16, 13, 1.6, 3.2), "ink", { tone: 1, sh: 0 })
    .px("white", 5, "14,10 13,10 13,11")
    .add(poly("8,7.5 16,6 24,7.5 22.5,11 16,8 9.5,11"), "void", { bevel: 3, line: 1 })
    .map(11, 20, { k: "ink 1", w: "white 5" }, mirrored("k.... kkwkk .kkkw ..kkk"))
    .px("void", 5, "9,13 8,15 23,17 22,18");

/**
 * The flames on head and tail, the glow in the chest and the letter o in the eyes share the lava
 * ramp, so one recolour entry turns them all.
 */
const infernalLord = () =>
  new Pic()
    .add(mir(poly("11,18 5,14 1.5,14.5 3,17 1.5,20 4.5,20.5 4.5,24 7.5,22.5 10,24")), "wing", { bevel: 3 })
    .add(tube("19,27,3 25,29,2.4 28,26,2", true), "petRust")
    .add(poly("26,26 28.5,21.5 31,26 28.5,27.5"), "lava", { bevel: 3 })
    .add(mir(tube("13,25,4 12.5,29.4,3.6", false)), "red", { lift: -0.15 })
    .add(blob("16,17 21,19 21.5,25 16,27.5 10.5,25 11,19"), "red")
    .add(ell(16, 23, 3, 3), "lava", { sh: 0, hi: 4 })
    .add(mir(tube("11,20,3.4 8.5,24.5,3.4", false)), "red", { line: 1 })
    .add(mir(tube("10,9,4 6,7,3.4 4.5,2.5,1.6")), "bone", { line: 1, lift: -0.1 })
    .add(blob("16,6 22,7 24.5,12 22.5,17 16,19.5 9.5,17 7.5,12 10,7"), "red", { line: 1 })
    .add(blob("10,9 9.5,5 12,6 12.5,2 15,4.5 17,1 18.5,4.5 21,3 20.5,6 22.5,6 22,9.5 19,8 16,10 13,8"), "lava", {
      lift: 0.05,
    })
    .map(9, 10, { ...ink, o: "lava 4" }, mirrored("kk..... Ykkk... YYkk... oYkk... ....... ..w.... .kwkkkk ..kkwkk"))
    .px("lava", 4, "3,10 28,10 27,17")
    .px("lava", 3, "3,11 28,11 27,18");

/**
 * The fur of the head goes down first, then the smaller glacial face inside it, then the eyes and
 * mouth. The crown follows because its lower edge reaches over the brow.
 */
const frozenOverlord = () => {
  const p = new Pic()
    .add(mir(tube("11.5,26,5.5 11,29,6", false)), "glacial", { lift: -0.15 })
    .add(blob("9,15 23,15 26.5,21 24,28 16,29 8,28 5.5,21"), "white", { lift: -0.04 })
    .add(mir(tube("7,18,6 5,24,6", false)), "white", { line: 1 })
    .add(mir(ell(5, 26.5, 2.8, 2.4)), "glacial", { line: 1 })
    .add(mir(poly("9,18 3,16 1,11 5,12.5 6,8.5 10,13")), "frost", { bevel: 3, line: 1 })
    .add(blob("16,6 22.5,7 25,12.5 23,19 19,22 16,24 13,22 9,19 7,12.5 9.5,7"), "white", { line: 1 })
    .add(blob("16,9 21,9.5 22.5,13.5 20,17.5 12,17.5 9.5,13.5 11,9.5"), "glacial", { line: 1, lift: -0.15 })
    .map(10, 11, { k: "petNight 1", i: "frost 2", w: "white 5" }, mirrored("kk.... wikk.. ikik.. ...... ..kkkk ..w..."))
    .add(mir(poly("16,8 16,1 13.5,4.5 12,1.5 10.5,5 7,3.5 8.5,9.5")), "frost", { bevel: 3, line: 2 })
    .add(ell(16, 6.4, 1.4, 1.8), "sapphire", { line: 1 })
    .px("frost", 4, "15,20 16,22 14,19");
  return p;
};

/**
 * The body is centred on 14.5, not 16, to leave room for the anchor on the right, so the mir calls
 * here pass that axis. The mouth map is nine letters wide from column 10, with its middle in
 * column 14, and is typed in full. The glints at 9,11 and 17,11 sit on the left edge of each eye,
 * as the eye that spans 9 to 12 is mirrored to 17 to 20. The ring of the anchor is an oval with a
 * smaller one cut out.
 */
const drownedColossus = () =>
  new Pic()
    .add(tube("27.5,8,2 27.5,26,2", false), "petGrey", { line: 1 })
    .add(cut(ell(27.3, 7, 2.4), ell(27.3, 7, 1)), "petGrey")
    .add(tube("22.5,23,2.2 24,26.5,2.6 27.5,28,2.8 30.5,25.5,2.2"), "petGrey", { line: 1 })
    .add(rect(24.5, 11, 6, 2), "petGrey", { bevel: 3, line: 1 })
    .add(mir(tube("11,25,6 10.5,29,6", false), 14.5), "seaweed", { lift: -0.15 })
    .add(blob("6,15 23,15 24.5,21 22,27 14.5,28.5 7,27 4.5,21"), "seaweed", { line: 1 })
    .add(tube("5.5,18,5 4,24,5.4", false), "seaweed", { line: 1 })
    .add(tube("23,18,5 25.5,21.5,5", false), "seaweed", { line: 1 })
    .add(blob("14.5,3.5 21,5 23.5,11 22,18 14.5,20.5 7,18 5.5,11 8,5"), "seaweed", { line: 2, lift: 0.03 })
    .ln(18, 4, 17, 7, null, -2)
    .ln(17, 7, 19, 9, null, -2)
    .add(mir(rect(8, 10, 5, 4), 14.5), "ink", { tone: 1, sh: 0 })
    .add(mir(rect(9, 11, 3, 2), 14.5), "cyan", { tone: 4, sh: 0 })
    .px("cyan", 5, "9,11 17,11")
    .add(poly("6,8 14.5,9.5 23,8 22.5,11 14.5,11 6.5,11"), "seaweed", { bevel: 3, line: 1 })
    .map(10, 16, { k: "ink 1", b: "seaweed 4" }, "kkkkkkkkk .kbkbkbk.")
    // weed for hair, barnacles for jewels
    .add(
      or(
        tube("9,6,2.4 6,4,2 4,8,2 4.5,13,1.6"),
        tube("12,4,2.4 16,2,2.4 21,4,2 25,9,1.6"),
        tube("10,4,2 11,1.8,1.6", false),
      ),
      "leafgreen",
      { line: 1, lift: -0.06 },
    )
    .add(or(ell(10, 23, 1.8), ell(14, 25, 1.5), ell(20, 20, 1.5)), "bone", { line: 1 })
    .px("seaweed", 1, "9,22 10,23 14,25 20,20");

const relicWraith = () => {
  const p = new Pic()
    .add(blob("10,12 22,12 26.5,20 25,26 27,30 22,28 19,31 16,27.5 12,30.5 9,27 5,29 6.5,25 5.5,20"), "petPhantom", {
      lift: -0.1,
    })
    .ln(11, 20, 9, 26, null, -1)
    .ln(20, 20, 22, 27, null, -1)
    .ln(15, 22, 14, 27, null, -1)
    .add(mir(tube("9,18,4 4.5,18.5,3.4 3,14.5,2.6")), "petPhantom", { line: 1 })
    .px("petPhantom", 5, "1,12 3,11 5,12 26,12 28,11 30,12 2,13 29,13")
    .add(blob("16,1.5 22.5,5 25,12 22.5,19.5 16,22 9.5,19.5 7,12 9.5,5"), "petPhantom", { line: 1, lift: -0.04 })
    .add(blob("16,5.5 20.5,8 21.5,13 19.5,18 16,19.5 12.5,18 10.5,13 11.5,8"), "ink", { tone: 1, sh: 0 })
    // the mask of a forgotten king
    .add(poly("11,7.5 21,7.5 21,14 16,20 11,14"), "gold", {
      // Lit from the left, with the chin one tone darker: 13,10 gets 4, 18,10 and 13,17 get 3, and
      // 18,17 gets 2.
      fn: (x, y) => (x < 16 ? 4 : 3) - (y > 15 ? 1 : 0),
      line: 2,
    })
    .map(
      11,
      8,
      { k: "ink 1", c: "cyan 4", C: "cyan 5", g: "gold 5", d: "gold 1" },
      mirrored("..d.g .dddg kkkkd kCckd kkkk. ....d ..dd. ...dd"),
    )
    .add(ell(16, 5.4, 1.8), "cyan", { line: 1 })
    .px("cyan", 5, "15,5");
  return p;
};

/** A boss pet that something altered: other colours, and a change that nature did not plan. */
const mutated = (draw: () => Pic, colours: Record<string, string>, change: (p: Pic) => void) => () => {
  // The drawing is called inside the returned function, so each call alters a fresh Pic and the
  // plain picture keeps its colours.
  const p = draw().recolour(colours);
  // The result is dropped, so a change has to work on p itself. It runs after the recolouring and
  // is written with the new ramp names: where lava becomes cyan, the added eye asks for cyan.
  change(p);
  return p;
};

/**
 * The eye fills four columns and four rows from its top left corner, so 14,9 covers columns 14 to
 * 17 and is centred on 16. The iris is a bare ramp name, to which tone 4 is added here. The Pic is
 * returned so that calls can be nested.
 */
const thirdEye = (p: Pic, x: number, y: number, iris: string) =>
  p.map(x, y, { k: "ink 1", i: `${iris} 4`, w: "white 5" }, ".kk. kwik kiik .kk.");

/**
 * The ears go before the face, which hides their inner ends, and the hair goes after it, so that
 * its point at 16,11.5 falls over the forehead. The map follows the hair, and its fangs land on
 * row 17.
 */
const vampireLord = () => {
  const p = new Pic()
    .add(mir(blob("12,16 7,14 1.5,17.5 2,21.5 4,20.5 4.5,25 7,23.5 8.5,28.5 11,26 16,30 16,18")), "petNight", {
      lift: 0.04,
    })
    .add(mir(poly("16,18 9,18 6.5,20 8,22 10,26 16,29")), "ruby", { tone: 1, sh: 0 })
    .add(mir(tube("13.5,26,3.6 13,29.6,3.4", false)), "petNight", { lift: 0.1 })
    .add(blob("16,17 20.5,19 21,25 16,27.5 11,25 11.5,19"), "petNight", { line: 1 })
    .add(poly("13,18 19,18 16,25"), "white", { tone: 4, sh: 0 })
    .add(mir(poly("16,20 9.5,19.5 6,10 9,13 12,17")), "ruby", { bevel: 2, line: 1 })
    .add(mir(poly("9,11 1.5,4.5 3,12 8,16")), "pale", { line: 1 })
    .add(mir(poly("8,11.5 3.5,7.5 5,12 8,14")), "rose", { tone: 2, sh: 0 })
    .add(blob("16,4 22,5.5 24.5,11 22.5,17 16,19.5 9.5,17 7.5,11 10,5.5"), "pale", { line: 1, lift: 0.08 })
    .add(blob("7,12 7,5.5 11,2 16,1.3 21,2 25,5.5 25,12 23,8.5 19,7.5 16,11.5 13,7.5 9,8.5"), "petNight", { line: 1 })
    .px("petNight", 5, "11,4 12,4 10,5")
    .map(
      9,
      11,
      { k: "ink 1", r: "ruby 3", R: "ruby 5", p: "rose 3", w: "white 5" },
      mirrored(".kkk... .Rrk... .rrk... p...... ...k... ....kkk ....w.."),
    )
    .add(ell(16, 20.5, 2), "ruby", { line: 1 })
    .px("ruby", 5, "15,20");
  return p;
};

/**
 * The leaves are five ovals joined into one shape, so the outline follows the whole crown and not
 * each oval. The berries are two by two blocks of tone 3. The second px call lightens their top
 * left points, which are also in the first list, so it has to come second.
 */
const treantSapling = () =>
  new Pic()
    .add(or(tube("10,27,4 7,30,3", false), tube("16,28,4 16,30,3", false), tube("22,27,4 25,30,3", false)), "bark")
    .add(or(tube("10,20,3.4 5,21,2.6 3,17,2"), tube("5,21,2 2.5,22.5,1.6", false)), "bark")
    .add(or(tube("22,20,3.4 27,21,2.6 29,17,2"), tube("27,21,2 30,22.5,1.6", false)), "bark")
    .add(blob("9.5,12 22.5,12 23.5,20 23,28 16,29 9,28 8.5,20"), "bark", { line: 1, lift: 0.04 })
    .ln(10, 22, 11, 27, null, -1)
    .ln(14, 25, 14, 28, null, -1)
    .ln(21, 22, 20, 27, null, -1)
    .ln(18, 25, 18, 28, null, -1)
    .add(or(ell(8, 9, 5), ell(24, 9, 5), ell(16, 6.5, 5.6), ell(12, 11, 4), ell(20, 11, 4)), "moss", {
      line: 1,
      lift: -0.02,
    })
    .tint(or(ell(21, 5, 1), ell(25, 11, 1.2), ell(12, 8, 1), ell(17, 10.5, 1), ell(8, 12, 1)), -1)
    .tint(or(ell(14, 3.5, 1), ell(7, 7, 1), ell(20.5, 7.6, 1), ell(18, 4, 0.8)), 1)
    .px("red", 3, "10,8 11,8 10,9 11,9 22,10 23,10 22,11 23,11 18,7 19,7 18,8 19,8")
    .px("red", 5, "10,8 22,10 18,7")
    .map(
      10,
      16,
      { k: "ink 1", g: "petEmerald 4", G: "petEmerald 5" },
      mirrored("kkk... kGgk.. kggk.. .kk... ....k. .....k"),
    )
    .px("rose", 3, "10,21 21,21")
    .add(poly("1,14 4,13 4.5,17 2,17"), "moss", { bevel: 4 })
    .add(poly("31,14 28,13 27.5,17 30,17"), "moss", { bevel: 3 });

/**
 * The suckers are placed once the tentacles are done and before the head. The eyes come from the
 * shared pet template instead of a map, and are added last, on the finished head.
 */
const krakenPup = () => {
  const p = new Pic()
    .add(or(tube("9,20,5 4,23,4.2 3,18,3 1.8,15,1.8"), tube("23,20,5 28,23,4.2 29,18,3 30.2,15,1.8")), "purple")
    .add(or(tube("11,22,5 7,27.5,4.4 3,28.5,3"), tube("21,22,5 25,27.5,4.4 29,28.5,3")), "purple", { line: 1 })
    .add(or(tube("14,23,4.6 13,29,4", false), tube("18.5,23,4.6 19.5,29,4", false)), "purple", { line: 1 })
    .px("rose", 4, "3,21 5,24 28,21 26,24 5,29 8,29 26,29 23,29 13,27 13,29 19,27 19,29 2,17 29,17")
    .add(blob("16,1.5 23,4 26,11 24,18 21,22.5 11,22.5 8,18 6,11 9,4"), "purple", { line: 1, lift: 0.02 })
    .tint(or(ell(20, 5, 1.6), ell(23, 9, 1.2), ell(16, 4, 1)), -1)
    // it wears what it sank
    .add(poly("10,5.5 12,1.5 16,1 20,2 21,6 16,7.5"), "petChoc", { bevel: 3, line: 1 })
    .add(poly("6,5.5 11,4.5 16,7 21,4.5 26,5.5 22,8.8 16,9.5 10,8.8"), "petChoc", {
      // The top of the brim is tone 4 all along. From row 7 down the left half gets 3 and the
      // right half 2.
      fn: (x, y) => (y < 7 ? 4 : x < 16 ? 3 : 2),
      line: 1,
    })
    .map(14, 3, { w: "white 5", k: "ink 1" }, "www kwk .w.")
    .px("rose", 3, "8,18 9,18 22,18 23,18")
    .map(13, 18, { k: "ink 1" }, "k....k .kkkk.");
  return eyes(p, 8, 20, 12, "big", "petYellow 3");
};

/**
 * The crystals come before the body, which covers their lower ends. The second stone shape shares
 * its upper corners, 11,8.5 and 21,8, with the body and forms its top face, so the two must move
 * together.
 */
const golemPebble = () =>
  new Pic()
    .add(poly("7,13 5,5 8,2 11,6 12,12"), "emerald", { fn: (x) => (x < 7 ? 5 : x < 9 ? 4 : 2), line: 1 })
    .add(poly("20,12 21.5,4 24,1.5 27,6 25,13"), "emerald", { fn: (x) => (x < 23 ? 4 : x < 25 ? 3 : 2), line: 1 })
    .add(mir(tube("11,27,6 11,29,6", false)), "dark", { lift: 0.15 })
    .add(poly("11,8.5 21,8 26,13 26.5,22 22.5,28 9.5,28 5.5,22 6,13"), "stone", { k: 0.8, lift: 0.02, line: 2 })
    .add(poly("11,8.5 21,8 24,12 9,13"), "stone", { bevel: 5, sh: 0 })
    .add(mir(poly("7,17 2,18 1,24 3.5,28 7,27")), "stone", { bevel: 3, line: 2 })
    .map(
      8,
      14,
      { k: "ink 1", g: "emerald 4", G: "emerald 5" },
      mirrored("kkkk.... kGgk.... kggk.... kggk.... ........ .....k.. ......kk"),
    )
    .ln(20, 22, 22, 25, "emerald", 3)
    .ln(22, 25, 20, 27, "emerald", 2)
    .add(blob("9,10 12,6.5 19,6.5 22,9.5 19,9 18,11.5 15.5,9.5 13,12 12,9.5"), "moss", { line: 1, lift: 0.05 })
    .px("rose", 3, "13,6 12,5 14,5 13,4")
    .px("gold", 5, "13,5");

/**
 * The eight drawings under Pets have a variant with _1 in its name, while those under WB and SWB
 * have none. mutated is called as the table is built, but it only returns a function, so nothing
 * is painted yet.
 */
export const pictures: Drawings = {
  "Pets/goblin_chieftain_pet.png": chieftain,
  "Pets/goblin_chieftain_pet_1.png": mutated(chieftain, { leafgreen: "petCurse", red: "leafgreen" }, (p) =>
    thirdEye(p, 14, 9, "leafgreen"),
  ),
  "Pets/moss_giant_pet.png": mossGiant,
  "Pets/moss_giant_pet_1.png": mutated(mossGiant, { moss: "petRust", stone: "petNight", red: "petSky" }, (p) => {
    // The first three points of tone 4 lie one row below those of tone 5, giving each a duller
    // tail.
    p.px("petSky", 5, "5,15 27,14 10,6").px("petSky", 4, "5,16 27,15 10,7 24,8 24,9");
  }),
  "Pets/lich_king_pet.png": lichKing,
  "Pets/lich_king_pet_1.png": mutated(lichKing, { purple: "ruby", cyan: "petToxic", gold: "petNight" }, (p) => {
    // Two lines that meet at 20,10 make one crack. It ends at 19,12, on the glow of the right eye,
    // since column 12 of the face map is mirrored to 19.
    p.ln(18, 8, 20, 10, "petNight", 1).ln(20, 10, 19, 12, "petNight", 1);
  }),
  "Pets/void_spawn_pet.png": voidSpawn,
  "Pets/void_spawn_pet_1.png": mutated(voidSpawn, { void: "seaweed", rose: "petYellow" }, (p) => {
    // The inner call returns the Pic for the outer one. Columns 6 to 9 and 22 to 25 mirror each
    // other.
    thirdEye(thirdEye(p, 6, 16, "rose"), 22, 16, "rose");
  }),
  "Pets/infernal_lord_pet.png": infernalLord,
  "Pets/infernal_lord_pet_1.png": mutated(
    infernalLord,
    { red: "petNight", lava: "cyan", wing: "blue", petRust: "petNight" },
    (p) => thirdEye(p, 14, 9, "cyan"),
  ),
  "Pets/frozen_overlord_pet.png": frozenOverlord,
  "Pets/frozen_overlord_pet_1.png": mutated(
    frozenOverlord,
    { white: "petLilac", frost: "rose", glacial: "petCurse", sapphire: "ruby" },
    (p) => {
      // The plain face has its teeth on row 16 in columns 12 and 19. These points carry them down
      // to row 19, so they must follow if the mouth moves.
      p.px("bone", 5, "12,17 19,17 12,18 19,18 12,19 19,19");
    },
  ),
  "Pets/drowned_colossus_pet.png": drownedColossus,
  "Pets/drowned_colossus_pet_1.png": mutated(
    drownedColossus,
    { seaweed: "petRust", leafgreen: "rose", cyan: "petToxic" },
    (p) => {
      thirdEye(p, 13, 5, "petToxic");
    },
  ),
  "Pets/relic_wraith_pet.png": relicWraith,
  "Pets/relic_wraith_pet_1.png": mutated(relicWraith, { petPhantom: "petEmerald", gold: "bone", cyan: "ruby" }, (p) => {
    // The crack runs down the right half of the mask, bending at 17,12 where both lines meet.
    p.ln(18, 8, 17, 12, "ink", 1).ln(17, 12, 19, 15, "ink", 1);
  }),
  "WB/vampire_lord_pet.png": vampireLord,
  "SWB/treant_pet.png": treantSapling,
  "SWB/kraken_pet.png": krakenPup,
  "SWB/golem_pet.png": golemPebble,
};
