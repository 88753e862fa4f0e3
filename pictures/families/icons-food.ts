/*
 * Turns letter maps into small food icons, a raw and a cooked one for each fish and meat. Both
 * states share the same rows and differ in the materials given to small. Cooked fish take one more
 * step: withGrillMarks swaps some skin digits for p, and grilled puts foodChar in the slot for
 * that letter. The tables hold only data, and the last lines turn them into functions keyed by
 * state and kind, so no icon is painted until its function is called.
 */
import type { Drawings } from "../family";
import type { Pic } from "../painter";
import { addRamps } from "../ramps";
import { type Materials, small } from "../typed";

// Dishes name these ramps by string, so a renamed key has to be changed there too. Shades run from
// dark to light. The tables also use bone, ruby, frost and cyan, which this call does not add.
addRamps({
  foodSilver: "1d2540 4a5f86 7d98b8 adc6d8 dcecf0 ffffff",
  foodGreen: "13291f 2b5536 4f8a3c 86ba48 c2dd6e f2f8b8",
  foodSalmon: "3c1424 8a2f3e cb5550 f38a6c ffbd98 ffe9d2",
  foodGold: "3a1a16 884018 c67a22 eeae3a ffdb72 fff7c8",
  foodOlive: "1a2418 3e5228 6c7c30 a0aa46 d2d276 f4f2bc",
  foodSteel: "111c38 28477a 4178b0 6fadd8 b0dcf2 f2ffff",
  foodPurple: "21103a 48246c 73409e a369cc d3a0ea f8e2ff",
  foodDeep: "061c2c 0c4054 16707a 2caa9c 74dcb8 d8fbe0",
  foodBlood: "2a0a1c 681430 a8283c de4f48 ff9068 ffd4a4",
  foodNight: "0c0c22 20214a 3a3c74 5c62a4 929cd4 d8defa",
  foodBone: "2e2430 746252 a8967a d4c49c f2e8c8 ffffff",
  foodGlow: "3a3810 8a8a1c c8cc34 f0f268 fdffb0 ffffff",
  // what the fire makes of them
  foodRoast: "2c1210 5c2814 8c451c b86a2a dc9542 f8cc80",
  foodCrust: "240e10 501e16 7e3818 ac5c22 d08a3c f0bf74",
  foodBaked: "30180e 74401a a96c28 d09844 ecc274 ffe8b4",
  foodChar: "1c0a0a 3a140e 5a2412 7a3818 a05424 c87c40",
  foodHoney: "3a1c0a 84500c c08218 ecb42c ffdc5c fff4ac",
  foodRosy: "3c1018 84302c bc5444 e88060 ffae88 ffdcbc",
  foodHerb: "1e200a 464814 6e7020 98963a c4bc5c eee49c",
  foodGlaze: "24060e 58121a 8a2020 bc3c28 e06a3c fca870",
  foodPlum: "240e24 542a44 80485c aa6c74 d09c94 f4d0bc",
  foodCream: "30221c 80644a b09270 dcc09a f6e4c0 fffdec",
  foodSmoked: "18161c 3a3438 5c5250 827468 ac9a84 dcccb0",
  foodFlesh: "3a0c20 84203a c43c4c ee6c68 ffa694 ffdccc",
  foodFat: "40242c 9c6c68 d0a090 f0ccb4 fff0dc ffffff",
});

/**
 * Letters pick materials by position: digits the first, b to e the second, p, s and t the third, y
 * the fourth. Raw lists and cooked meats keep that order. A cooked fish lists its glint third, and
 * grilled moves it to the fourth slot to make room for foodChar, so anglerfish has foodGlow fourth
 * when raw but foodHoney third when cooked.
 */
interface Dish {
  /**
   * One character is one pixel and a dot is empty. Indents do no harm, but a blank row must be
   * written out in dots, as in minnow, or the rows below it move up.
   */
  rows: string;
  /**
   * An undefined entry holds a slot open, so that a later material keeps its position.
   */
  raw: Materials;
  /** What the fire makes of the skin, the fins and the glints. */
  cooked: Materials;
}

/**
 * The grill marks spare columns 0 to 5 as the head, so a new fish should face left. Its key
 * becomes part of the icon names, as in raw_minnow and cooked_minnow.
 */
const FISH: Record<string, Dish> = {
  minnow: {
    rows: `
      ..4554........
      4554443..d....
      4k444332dd....
      .3332222.d....
      ..............
      ......4554....
      ....4554443..d
      ....4k444332dd
      .....3332222.d`,
    raw: ["foodSilver", "foodSteel"],
    cooked: ["foodCream", "foodRoast"],
  },
  perch: {
    rows: `
      .....d.d.d....
      ....dddddd....
      ...44554433...
      .44554244233.d
      4k4542443232dd
      44444244232dd.
      .333323222.dd.
      ..bb.22.bb..dd
      ..b.....b.....`,
    raw: ["foodGreen", "foodBlood"],
    cooked: ["foodGlaze", "foodRoast"],
  },
  salmon: {
    rows: `
      ......dd......
      ....455443....
      ..4555444433.d
      44k5444443332d
      .4444433333ddd
      43333332222.dd
      .3ddddddd2...d
      ...bb...bb....`,
    raw: ["foodSalmon", "foodSilver"],
    cooked: ["foodBaked", "foodCream"],
  },
  carp: {
    rows: `
      .....ddddd....
      ....dd445dd...
      ..445554443..d
      .4554544433.dd
      4k4544434332dd
      44454434332dd.
      b.3443433322dd
      .b.3333222..bb
      ...bb.22bb....
      ....b...b.....`,
    raw: ["foodGold", "foodSalmon"],
    cooked: ["foodRoast", "foodHoney"],
  },
  pike: {
    rows: `
      ........ddd...
      ......444ddd..
      ...445544433.d
      445k44544333dd
      4444544444332d
      4433333333222d
      .22.22222222.d
      .....2.....2..`,
    raw: ["foodOlive", "foodBlood"],
    cooked: ["foodCrust", "foodRoast"],
  },
  eel: {
    rows: `
      ..4554........
      .4k5544.......
      4454443......
      .2.34443......
      ....d4443.....
      ....d3444.....
      ...d4443....4.
      ..d4443....443
      ..d4433...d433
      ..d44443344433
      ...dd33333332.
      .....ddddd....`,
    raw: ["foodOlive", "foodDeep"],
    cooked: ["foodRoast", "foodHoney"],
  },
  barracuda: {
    rows: `
      .........dd...
      .......44dd..d
      ....4555443.dd
      .4455544443ddd
      4k555444433d..
      44444444333332
      .w.w.w33322.dd
      3333333222...d`,
    raw: ["foodSteel", "foodNight"],
    cooked: ["foodSmoked", "foodRoast"],
  },
  leviathan: {
    rows: `
      ..4554........
      .4554434......
      4k544443......
      44443443..44..
      b.c..443.4543.
      b...4443.443.d
      ...44433.443..
      ..d4433..443..
      ..d443..4443..
      ..d4444444332.
      ...d33333332..
      ....dddddd....`,
    raw: ["foodDeep", "foodSalmon"],
    cooked: ["foodGlaze", "foodHoney"],
  },
  anglerfish: {
    rows: `
      ..yy..........
      ..yy.22.......
      .....22.......
      ....25544.....
      ..4455544433..
      .4kk55444433.3
      4kyk5444333333
      y4444444333233
      .y2y2y44332222
      y2y2y2433222.3
      .4444433322...
      ..333322222...
      ....22........`,
    raw: ["foodPurple", undefined, undefined, "foodGlow"],
    cooked: ["foodPlum", undefined, "foodHoney"],
  },
  kraken: {
    rows: `
      .....5544.....
      ....555443....
      ...45544433...
      ...45444433...
      ...4kk44kk3...
      ...4kw44kw3...
      ...34443332...
      .44.444332.33.
      4d44444333333d
      4..4d43433d2.3
      .d4.4.33.3.2d.
      ...44.3d.32...
      ...d..3...d...`,
    raw: ["foodPurple", "foodSalmon"],
    cooked: ["foodRosy", "foodHoney"],
  },
  frozen_tuna: {
    rows: `
      ......d.......
      .....dd.......
      ...44554433...
      .445555444333d
      4k5554444433dd
      4444444433322d
      ddddeeedddc22d
      .cddddddcc..2d
      ...22ccc2....2
      ...2.e..d.....
      .....d........`,
    raw: ["foodSteel", "frost"],
    cooked: ["foodCream", "foodSmoked"],
  },
  deepfin: {
    rows: `
      .......dd.....
      ......ddd.....
      .....dddd.....
      ....4554dd...d
      ..455544433.dd
      .4k54444433ddd
      445444y4y33dd.
      .34443333322dd
      ..y333222d..dd
      ....dddd.....d
      .....ddd......
      ......dd......`,
    raw: ["foodDeep", "foodNight", undefined, "foodGlow"],
    cooked: ["foodHerb", "foodCrust", "foodHoney"],
  },
  razorjaw: {
    rows: `
      .....d..d..d..
      ....dddddddd..
      .445554444433.
      44kk554444433d
      4444k44444333d
      w4w4w4444333dd
      .w.w.333333.dd
      ..w.w.w4333..d
      .w4w4w433333..
      ..44333333d...
      ....3333.dd...`,
    raw: ["foodBlood", "foodNight"],
    cooked: ["foodCrust", "foodSmoked"],
  },
  abyssal_angler: {
    rows: `
      yy...333......
      yy.33...3..3..
      ..3.....3333..
      .....45554333.
      ...4455544333.
      ..4yy544443333
      .44yy444433322
      w4w444y4333222
      .w.w4434333333
      w.w.w44333222.
      .w4w44333322.3
      ..3433y3222...
      ...2222.22....`,
    raw: ["foodNight", undefined, undefined, "foodGlow"],
    cooked: ["foodSmoked", undefined, "foodHoney"],
  },
  relicfin: {
    rows: `
      ......dddd....
      .....deddd....
      ...44554433..d
      .4445de4433.dd
      4kk45ddd443ddd
      4kw44ddd4433d.
      44444ddd4433dd
      .33333d3322.dd
      ..3dddd222...d
      ....dddd......`,
    raw: ["foodDeep", "foodGold"],
    cooked: ["foodHoney", "foodGlaze"],
  },
  gravemaw: {
    rows: `
      ....dd.dd.d...
      ...44d4d4d4...
      .555444444443.
      55kkk544d4443d
      5kkyk454d4d3dd
      55kkk454d4d3d.
      .5555444d4d3dd
      55555544d433.d
      .k.k.k33333...
      454545333dd...
      .4444332.d....`,
    raw: ["foodBone", "foodNight", undefined, "ruby"],
    cooked: ["foodCream", "foodCrust", "foodGlaze"],
  },
};

/** Slanting stripes across the body behind the head, never on its rim. */
function withGrillMarks(rows: string): string {
  // Without trim the leading line break would give an empty first line, push every y down by one
  // and so shift the stripes.
  const lines = rows.trim().split(/\s+/);
  // Reading past the map yields undefined, which counts as a dot, so a pixel on the border always
  // has an empty neighbour and needs no bounds check.
  const covered = (x: number, y: number) => (lines[y]?.[x] ?? ".") !== ".";
  // In perch, 9,3 adds up to 12 and has skin or fin on all four sides, so it is burnt. Pixel 5,3
  // adds up to 8 but lies in the head columns. Since x + y is constant along a stripe, the marks
  // slant, four columns apart.
  const burnt = (x: number, y: number) =>
    x > 5 && (x + y) % 4 === 0 && covered(x - 1, y) && covered(x + 1, y) && covered(x, y - 1) && covered(x, y + 1);
  // Only skin digits change; eyes, teeth, fins and glints keep their letters. The tests read the
  // untouched lines, so one mark cannot affect the next.
  return lines
    .map((line, y) => [...line].map((letter, x) => (/[2-5]/.test(letter) && burnt(x, y) ? "p" : letter)).join(""))
    .join("\n");
}

/** The cooked fish lies in the outline of the raw one, browned, with the marks of the grill as one colour more. */
const grilled =
  ({ rows, cooked: [skin, fins, glint] }: Dish) =>
  (): Pic =>
    small(withGrillMarks(rows), [skin, fins, "foodChar", glint]);

/**
 * Chicken and the dragon cuts keep bone second in both lists, so the fire browns the meat and
 * leaves the bone alone. Meat gets no grill marks, and its cooked list goes to small as it stands.
 */
const MEATS: Record<string, Dish> = {
  chicken: {
    rows: `
      .....4554.....
      ...44555443...
      ..4555544433..
      .455544444333.
      .454444443333.
      .444444433332.
      .344443333322.
      ..33433332222.
      ...3333222b...
      ....3322..db..
      ...........eed
      ..........dedb
      ...........db.`,
    raw: ["foodFat", "bone"],
    cooked: ["foodRoast", "bone"],
  },
  scorpion_meat: {
    rows: `
      ....44.44.....
      ...454..44....
      ..4544..443...
      ..4444.4443...
      ..34444443....
      ...344433.....
      ....4432......
      ..4dd33.......
      .45edd332.....
      .44dddd3322...
      .344ddddd332..
      ..3344dd4332..
      ....333332....`,
    raw: ["foodNight", "foodFlesh"],
    cooked: ["foodBlood", "foodBaked"],
  },
  young_dragon_meat: {
    rows: `
      ..de..........
      .ededc........
      ..deddc.......
      ...cdd........
      ....d554......
      ....455443....
      ...45544443...
      ...454444433..
      ...444s444332.
      ...34sst43322.
      ....34s433322.
      .....3333222..
      .......222....`,
    raw: ["foodFlesh", "bone", "foodFat"],
    cooked: ["foodRoast", "bone", "foodBaked"],
  },
  small_dragon_meat: {
    rows: `
      ..sstttss.....
      .st55444tss...
      st5544d444ts..
      t5554dd44444s.
      t45ddeddd4443s
      t44444dd44433s
      s44444d444333s
      .s444dd443332s
      ..s44dc43332s.
      ...s3443322s..
      ....s3322ss...
      .....ssss.....`,
    raw: ["foodFlesh", "bone", "foodFat"],
    cooked: ["foodRoast", "bone", "foodBaked"],
  },
  dragon_meat: {
    rows: `
      .....4444.....
      ...44555544...
      ..4555544443..
      d45s544s44433d
      dd4s544s444s3d
      .d5s44s444s33d
      dd4s44s44s332d
      d.444s44s4332d
      ..3444444332..
      ...33333322...
      .....3322.....`,
    raw: ["foodFlesh", "bone", "foodFat"],
    cooked: ["foodRoast", "bone", "foodBaked"],
  },
  frost_dragon_meat: {
    rows: `
      .dd..dd..dd...
      .dd..dd..dd...
      ..d...d...d...
      ..dd44dd44dd..
      .45d555d444d3.
      4555d555d444d3
      45555555444433
      45544444444332
      44444444433322
      s3444433333322
      ss333s33322ss.
      .s...s..s..s..
      .....s.....s..`,
    raw: ["foodFlesh", "bone", "frost"],
    cooked: ["foodRoast", "bone", "cyan"],
  },
};

/**
 * Each kind yields two pairs, which flatMap joins into one flat list. The as const keeps a pair
 * typed as a tuple, the form Object.fromEntries needs for a typed result.
 */
const fishIcons = Object.entries(FISH).flatMap(([kind, dish]) => [
  [`raw_${kind}`, () => small(dish.rows, dish.raw)] as const,
  [`cooked_${kind}`, grilled(dish)] as const,
]);
/**
 * Both states use the same rows, so a change to an outline shows in both icons.
 */
const meatIcons = Object.entries(MEATS).flatMap(([kind, meat]) => [
  [`raw_${kind}`, () => small(meat.rows, meat.raw)] as const,
  [`cooked_${kind}`, () => small(meat.rows, meat.cooked)] as const,
]);

/**
 * With equal keys the later pair wins silently, so a meat must not share its kind with a fish.
 */
export const icons: Drawings = Object.fromEntries([...fishIcons, ...meatIcons]);
