/*
 * Builds the drawing functions for ore, bar, log, glyph, bone, hide and gem icons and exports them
 * in one table keyed by icon name. Shapes are text grids without colour, and small tables pair
 * each icon with a grid and the ramps that fill it, so one grid can serve many icons. On load the
 * module registers its ramps, writes a few entries by hand and then loops over the tables to add
 * the others. Nothing is painted at that point, as each entry is a function that renders its grid
 * when called.
 */
import type { Drawings } from "../family";
import type { Pic } from "../painter";
import { addRamps } from "../ramps";
import { type Materials, small } from "../typed";

// Six colours per ramp, from dark to light. Registration happens on import, while a grid is
// rendered only when its icon function is called, so the names are in place by then. The stuff
// prefix keeps them apart from shared names such as bone or ice.
addRamps({
  stuffRock: "1a1c2c 373b4e 565d70 7c8494 a6acb2 d6d8d0",
  stuffBirch: "2a2634 6c6a7c a4a4ac d8d6cc f4f0e2 ffffff",
  stuffAspen: "232a1e 56603c 8a9456 b8bc78 dcdaa2 f8f4d0",
  stuffRedwood: "2c0c14 661f22 9e3828 ce5a36 ee8c54 ffc894",
  stuffEbony: "0c0a14 1e1a2a 342e42 4e465c 726a80 a8a0b4",
  stuffElder: "1e1226 42264c 684070 905e8e ba8cb0 e4c4d8",
  stuffIcewood: "142444 2e5488 5088b8 84bede b8e6f2 f2ffff",
  stuffDrift: "06202a 0c4048 1c6a68 3c9884 78c8a4 c8f4d0",
  stuffHide: "2a1616 5c3428 8c5638 b8804e dcae78 f8deb0",
  stuffPelt: "1c1c28 42424e 686870 92928e bcbab0 e8e4d8",
});

/**
 * Digits take the first material given to make and letters the second, so here digits are rock and
 * b to e the metal in it. The object has no type annotation, so its keys stay literal and metals
 * can check its ore names at compile time.
 */
const ORES = {
  lumps: `
    ......4443....
    ....5e44433...
    ...5edd4443...
    ..44dcb44333..
    ..4444443eec..
    .5ee4443ddcb3.
    .eddc443dcb332
    4dcb4443333322
    44444e43333222
    3444edc3322222
    .333dcb33dc22.
    ..2333322b22..`,
  blocks: `
    ....eed.......
    ...eeddc.44...
    ...edddcb443..
    .55edddcb4333.
    5544dccb44333.
    5444433eedc333
    4444433edddcb2
    eec4433edddcb2
    eddcb333dccb22
    eddcb33333b222
    3ccb3332222222
    .3333222222...`,
  spikes: `
    .......e......
    ......eed.....
    ..e...eddc..e.
    ..ed..eddc.edc
    ..edc.eddc.edc
    ..eddceddceddb
    .44eddeddcddb.
    .44eddeddcdcb3
    5444edddccdb33
    54444ddccb3332
    44444433333322
    .344433333222.
    ..3333222222..`,
};

/**
 * single and pair hold digits only and need one material. banded and rune hold letters too and
 * need a second. The strap in banded goes from e on top to c on the front and a at the foot, in
 * step with the digits that darken around it.
 */
const BARS = {
  single: `
    ....4555555554
    ...44333333332
    ..443333333321
    .4433333333211
    44333333332111
    22222222222111
    2222222222211.
    222222222221..
    11111111111...`,
  banded: `
    ....455ee55554
    ...4433ee33332
    ..4433ee333321
    .4433ee3333211
    4433ee33332111
    2222cc22222111
    2222cc2222211.
    2222cc222221..
    1111aa11111...`,
  pair: `
    ....455555553.
    ...4433333321.
    ..44333333211.
    ..2222222211..
    ..222222221...
    .4555555555553
    44333333333321
    33333333333211
    22222222222211
    2222222222211.
    222222222221..`,
  rune: `
    ....4555555554
    ...44eee333332
    ..44e333e33321
    .443eeee333211
    443333333e3111
    22222222222111
    222e22e222211.
    22e2ee2e2221..
    222e22e2221...
    11111111111...`,
};

/**
 * Letters are the cut ends and digits the bark, which is why each row of woods gives two
 * materials.
 */
const LOGS = {
  log: `
    .........4443.
    .......444433.
    .....44443332.
    ...4444334332.
    .eed443343322.
    eccde43343222.
    ecbde3433322..
    edcde43322....
    .eeed332......
    ..ddd2........`,
  pile: `
    ....eed4443...
    ...ecbde4433..
    ...edcde33332.
    ...eeed333322.
    .eed4443eed443
    ecbde33ecbde43
    edcde33edcde33
    eeedd32eeed332
    .ddd22..ddd22.`,
  twisted: `
    ..........44..
    ...4......443.
    ...44....4443.
    ....44..54443.
    .....4454443..
    ......544433..
    ..4..544433...
    ..44544433....
    ...5444433.4..
    ..544443.443..
    .544433...3...
    54443.........
    eed3..........
    ddc...........`,
};

/**
 * The keys become icon names and are also looked up in tablets and glyphs, so a rank added here
 * needs a row in both. Digits are the stone and e the carved mark. superior and aeon also have e
 * cells outside the stone, which take the colour of the mark.
 */
const GLYPHS: Record<string, string> = {
  minor: `
    ....4443....
    ..55444433..
    .5444e44433.
    .5444ee4433.
    54444e4e4333
    44444e444333
    44444e444332
    .4444e44333.
    .3444443322.
    ..33333322..
    ....3222....`,
  lesser: `
    ..55554443..
    .5444444433.
    .4e44e44e33.
    .44e4e4e433.
    .444eee4433.
    .4444e44433.
    .4444e44433.
    .4444e44432.
    .4444444432.
    .3444444322.
    .3333333222.
    ..22222222..`,
  plain: `
    ......44......
    .....5443.....
    ....544443....
    ...544ee443...
    ..544e44e443..
    .544e4ee4e433.
    544e44ee44e433
    .34e444444e32.
    ..344eeee432..
    ...34444332...
    ....344332....
    .....3332.....
    ......32......`,
  greater: `
    ....555544....
    ..5544444433..
    .5444e44e4433.
    .444ee44ee433.
    5444e4ee4e4333
    444444ee444333
    444eeeeeeee332
    444444ee444332
    .444e4ee4e433.
    .344ee44ee322.
    ..3344444322..
    ....332222....`,
  major: `
    .5..........4.
    .55.555444.44.
    ..5444444433..
    ..44eeeee433..
    ..44e444e433..
    .544e4e4e4433.
    5444e4e4e44333
    .344e444e4332.
    ..34eeeee332..
    ..3444444332..
    .33.332222.22.
    .3..........2.`,
  superior: `
    ......55......
    ..e..5443..e..
    ....544443....
    ...54eeee43...
    .5544e44e4433.
    5444ee44ee4433
    4444e4ee4e4332
    .344ee44ee432.
    ...34eeee32...
    ....344432....
    ..e..3332..e..
    ......32......`,
  abyssal: `
    ..55......43..
    .544..44..443.
    .44.555443.33.
    .445444444332.
    ..44ee44ee32..
    .54444ee44432.
    544e44ee44e332
    .444ee44ee432.
    ..344eeee332..
    .33.344432.22.
    .33...32...22.
    ..3........2..`,
  tidal: `
    ......554.....
    ....5544443...
    ...54444eee3..
    ..5444ee44e43.
    .5444e4444ee33
    5444e44ee4e433
    444ee4e44ee432
    444e44e444433.
    .44ee44eeee32.
    .344ee444332..
    ..3344eee32...
    ....3332222...`,
  aeon: `
    e.....55.....e
    .e...5443...e.
    ....544443....
    .5.54eeee43.4.
    .5544e44e4443.
    .544ee44ee433.
    544e4e44e4e433
    .444ee44ee432.
    .3444e44e4332.
    .3.34eeee32.2.
    ....344432....
    .e...3332...e.
    e.....32.....e`,
};

/**
 * This is a plain string record, so the compiler does not check the shape names used in bones. jaw
 * has e cells for teeth and needs a second ramp. The k cells in skull and horned are used with a
 * single material, so they do not rely on the list.
 */
const BONES: Record<string, string> = {
  plain: `
    ..........44..
    .........4543.
    ..........5443
    .........44433
    ........443.2.
    .......443....
    ......443.....
    .....443......
    .44.443.......
    4544443.......
    .444433.......
    ..4443........
    ...33.........`,
  crossed: `
    .44........44.
    4543......4543
    .4443....5443.
    44443...54433.
    .3.443.5443.3.
    ....44544.....
    .....4444.....
    ....544343....
    .4.5443.443.4.
    44444...344433
    .4443....34433
    4443......343.
    .33........3..`,
  skull: `
    ...555544.....
    ..55444443....
    .5544444443...
    .54444444433..
    .4kk444kk433..
    .4kkk4kkk433..
    .44k4k44k432..
    ..444kk44332..
    ...4444443344.
    ...4k4k4k34543
    ....4.4.4.44433
    .........444..
    ........44.3..`,
  horned: `
    54..........43
    .54.554443.43.
    .544544444433.
    ..5544444443..
    ..5444444433..
    ..4kk4444kk3..
    ..4kkk44kkk3..
    ..444k44k443..
    ...44444433...
    ...544kk433...
    ....444433....
    ....4k4k43....
    .....4.4.3....`,
  spine: `
    ....44...44...
    ...544..544...
    ...54..544..4.
    ..544..54..54.
    ..544.544.544.
    ..5443543544..
    ...54434444...
    ...54444443...
    ....544443....
    ....54443.....
    ...544433.....
    ...54.443.....
    ...4...43.....`,
  rib: `
    ......54......
    .4444.44.3333.
    44..444433..33
    4....4433....3
    .4444.44.3333.
    44..444433..33
    4....4433....3
    .4444.44.3333.
    44..444433..33
    4....4433....3
    ......43......
    .....4433.....
    ......33......`,
  horn: `
    .........54...
    ........5444.4
    ........544454
    .......5444443
    ......54444333
    .....54444333.
    ....5444433...
    ...5444433....
    .5544443......
    54444433......
    4444433.......
    .344443.......
    ..44.33.......
    ...3..........`,
  jaw: `
    .........44...
    .....44.4443..
    ....5444443...
    ..5544444433..
    .5444kk44433..
    5444kkk444433.
    544444k444433.
    44444444433332
    k4k444444333..
    4e4e4e4433....
    .e.e.e443.....
    ..544443......
    .4444433......
    ..3333........`,
};

/**
 * hide needs one material. scaled adds a cells and leather adds e cells along its edges, so both
 * need a second.
 */
const HIDES: Record<string, string> = {
  hide: `
    .54........43.
    .544.5443.443.
    ..54444444433.
    ...444444433..
    ..54444444433.
    ..54444444433.
    ..44434443433.
    ..44444444333.
    ..44434443332.
    .544444443332.
    .4443444333332
    .443..43..332.
    .43...43...32.`,
  scaled: `
    .54........43.
    .544.5443.443.
    ..54a44a44a33.
    ...4444444433.
    ..5a44a44a433.
    ..54444444433.
    ..44a44a44a33.
    ..44444444333.
    ..4a44a44a332.
    .544444443332.
    .44a4a44a3332.
    .443..43..332.
    .43...43...32.`,
  leather: `
    .555555555443.
    .5e4e4e4e4e43.
    .544444444443.
    .5e4444444e43.
    .544444444443.
    .5e4444444e43.
    .544444444433.
    .5e44444443333
    .5444444432443
    .5e4e4e4325543
    .4444444255443
    .33333332.333.`,
};

/**
 * The key is used twice, as part of the icon name and as the ramp, so a new key must be the name
 * of a registered ramp.
 */
const GEMS: Record<string, string> = {
  ruby: `
    ...55554443...
    ..5554444333..
    .555544443333.
    55554444443332
    44444444433322
    .455444433322.
    ..4554443322..
    ...45444322...
    ....454432....
    .....4432.....
    ......32......`,
  sapphire: `
    ......54......
    .....5543.....
    .....5443.....
    ....554433....
    ...55444333...
    ...54444333...
    ..5544443332..
    ..5544443332..
    ..4444433322..
    ..3444433322..
    ...34433222...
    ....333222....`,
  emerald: `
    ...55554444...
    ..5544444433..
    .555444444333.
    .545555443333.
    .545544443323.
    .544544443323.
    .544544433323.
    .544443333223.
    .444333332222.
    ..3443322222..
    ...33322222...`,
  diamond: `
    .....5544.....
    ...55554443...
    .555w54444333.
    55554444443333
    .5w4444443332.
    ..5544444332..
    ...5w444432...
    ....544432....
    .....5432.....
    ......42......`,
  topaz: `
    .....55444....
    ...5554444433.
    ..555444444333
    .5554555444333
    .5544544443332
    .5444444443332
    .4444444433322
    .4444443333322
    ..44433333322.
    ...333332222..
    .....22222....`,
  amethyst: `
    ......54......
    .....5443.....
    .....5443..5..
    ..5..5443.543.
    .543.5443.543.
    .5432544325433
    .5432544325433
    .5432544325433
    .5432544325432
    ..54325432543.
    ..54325432432.
    ...332333222..`,
};

/**
 * Returns a function and not a picture, so filling the tables draws nothing and ramp names are
 * first used when an icon is called for. The order of materials decides which cells they colour.
 * Each call runs small again; no result is kept here.
 */
const make =
  (rows: string, ...materials: Materials) =>
  (): Pic =>
    small(rows, materials);

/**
 * The columns are ramp, ore grid, bar grid and rune ramp. The ramp is spelled out because it can
 * differ from the key, as with aeonite and aeon. single and pair have no letters, so only the four
 * rows with the rune bar need the last column.
 */
const metals: Record<string, [material: string, ore: keyof typeof ORES, bar: keyof typeof BARS, rune: string]> = {
  copper: ["copper", "lumps", "single", ""],
  iron: ["iron", "lumps", "single", ""],
  cobalt: ["cobalt", "blocks", "pair", ""],
  titanium: ["titanium", "blocks", "pair", ""],
  mythril: ["mythril", "spikes", "pair", ""],
  shadowsteel: ["shadowsteel", "blocks", "rune", "void"],
  glacial: ["glacial", "spikes", "rune", "sapphire"],
  abyssalite: ["abyssalite", "spikes", "rune", "topaz"],
  aeonite: ["aeon", "spikes", "rune", "diamond"],
};

/**
 * The first item picks the grid and the rest go to make in order, bark before cut end. The key is
 * the finished icon name.
 */
const woods: Record<string, [shape: keyof typeof LOGS, ...Materials]> = {
  log: ["log", "bark", "paper"],
  logs: ["pile", "bark", "paper"],
  birch_logs: ["pile", "stuffBirch", "belly"],
  aspen_logs: ["pile", "stuffAspen", "paper"],
  redwood_logs: ["pile", "stuffRedwood", "skin"],
  ebony_logs: ["pile", "stuffEbony", "brown"],
  elder_logs: ["pile", "stuffElder", "skin"],
  frozen_logs: ["pile", "stuffIcewood", "white"],
  abyssal_driftwood: ["twisted", "stuffDrift", "cyan"],
  aeonwood: ["twisted", "relic", "topaz"],
};

/**
 * The loops below keep adding to this object, so it is complete only when the module has loaded. A
 * loop that produced one of these keys would replace the entry: adding steel to metals would
 * overwrite the banded steel_bar. coal shares stuffEbony with ebony_logs, so recolouring one
 * changes both.
 */
export const icons: Drawings = {
  ore: make(ORES.lumps, "stuffRock", "topaz"),
  bar: make(BARS.single, "stuffRock"),
  steel_bar: make(BARS.banded, "steel", "gold"),
  coal: make(
    `
    .....5444.....
    ...554433344..
    ..54443324433.
    ..444333444332
    .5433322443322
    54443322333222
    44433325443222
    44333254433322
    .3322544433322
    .3225444333222
    ..22443333222.
    ....33322222..`,
    "stuffEbony",
  ),
  glyphstone: make(
    `
    ......4443....
    ....554e4433..
    ...5444e44333.
    ..54444ee4433.
    ..4444e44e4332
    .5444e4444e332
    .44444e44e4332
    5444444ee43332
    44444444444332
    344ee444333322
    .33344ee33322.
    ..33333332222.`,
    "stuffRock",
    "cyan",
  ),
};

for (const [metal, [material, ore, bar, rune]] of Object.entries(metals)) {
  // Rock comes first to fill the digits and metal second for the letters. Brown rock sets iron
  // apart from copper, the other metal drawn with lumps.
  icons[`${metal}_ore`] = make(ORES[ore], metal === "iron" ? "brown" : "stuffRock", material);
  // Here the metal fills the digits and the rune ramp the letters. An empty rune becomes
  // undefined, whereas ?? would pass it on as a ramp name.
  icons[`${metal}_bar`] = make(BARS[bar], material, rune || undefined);
}
// aeonwood, for example, calls make with the twisted grid, relic for the digits and topaz for the
// letters.
for (const [key, [shape, ...materials]] of Object.entries(woods)) icons[key] = make(LOGS[shape], ...materials);

const glyphs: Record<string, string> = {
  minor: "topaz",
  lesser: "emerald",
  plain: "sapphire",
  greater: "amethyst",
  major: "ruby",
  superior: "diamond",
  abyssal: "cyan",
  tidal: "white",
  aeon: "topaz",
};
/**
 * The stone ramp, passed before the mark. The loop reads this table and glyphs by rank, so a key
 * missing from either would hand undefined to make.
 */
const tablets: Record<string, string> = {
  minor: "stuffRock",
  lesser: "stuffRock",
  plain: "stuffRock",
  greater: "dark",
  major: "dark",
  superior: "purple",
  abyssal: "deep",
  tidal: "blue",
  aeon: "relic",
};
for (const [rank, rows] of Object.entries(GLYPHS)) {
  // plain gives imbued_glyph, while lesser gives lesser_imbued_glyph.
  const key = rank === "plain" ? "imbued_glyph" : `${rank}_imbued_glyph`;
  icons[key] = make(rows, tablets[rank], glyphs[rank]);
}

const bones: Record<string, [shape: string, ...Materials]> = {
  bones: ["plain", "bone"],
  big_bones: ["crossed", "bone"],
  mossy_bones: ["crossed", "moss"],
  giant_bone: ["horn", "bone"],
  ancient_bone: ["skull", "belly"],
  young_dragon_bones: ["spine", "bone"],
  small_dragon_bones: ["horned", "belly"],
  dragon_bones: ["jaw", "bone", "white"],
  frost_dragon_bones: ["jaw", "ice", "white"],
  hellfire_bone: ["skull", "blaze"],
  frost_bone: ["plain", "ice"],
  giant_frost_bone: ["horn", "ice"],
  abyssal_bone: ["rib", "deep"],
  colossus_bone: ["rib", "stuffRock"],
  ruin_bone: ["horn", "relic"],
  wraith_bone: ["skull", "ghost"],
};
// An unknown shape passes an empty grid, so a misspelt name raises no error while the module
// loads.
for (const [key, [shape, ...materials]] of Object.entries(bones)) icons[key] = make(BONES[shape] ?? "", ...materials);

/**
 * The dragonhides name one ramp twice because scaled has both digits and letters to fill, and this
 * keeps the scales in the colour of the hide. The two leathers use their second ramp for the
 * stitches along the edge.
 */
const hides: Record<string, [shape: string, ...Materials]> = {
  hide: ["hide", "stuffHide"],
  troll_hide: ["hide", "moss"],
  wolf_pelt: ["hide", "stuffPelt"],
  frozen_pelt: ["hide", "ice"],
  green_dragonhide: ["scaled", "green", "green"],
  blue_dragonhide: ["scaled", "blue", "blue"],
  red_dragonhide: ["scaled", "red", "red"],
  black_dragonhide: ["scaled", "dark", "dark"],
  frost_dragonhide: ["scaled", "frost", "frost"],
  leather: ["leather", "leather", "paper"],
  reinforced_leather: ["leather", "brown", "steel"],
};
for (const [key, [shape, ...materials]] of Object.entries(hides)) icons[key] = make(HIDES[shape] ?? "", ...materials);

// emerald is stored as gem_emerald and drawn in the ramp emerald.
for (const [gem, rows] of Object.entries(GEMS)) icons[`gem_${gem}`] = make(rows, gem);
