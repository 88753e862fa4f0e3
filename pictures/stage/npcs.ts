/*
 * Turns the list of pickpocket targets into small animated figures made of letters, each with a
 * palette. A figure starts as one of the typed body models, gets patches for what is its own, and
 * is painted in two poses, mostly with an arm laid on top. Its colours grow out of a few role
 * colours, from which paletteOf works out the shades of the letters. The sizes of the models are
 * tested while the module loads; names, purses and missing colours are tested when npcs() runs,
 * and a failure there throws, so one bad entry stops the whole set.
 */
import { THIEVING } from "../../src/content/thieving";
import { _sfDk, _sfLt, _sfMute, _sfSkin } from "../../src/scene/colours";
import { strip } from "../sprites";
import { ARMS } from "./bodies";
import { type Layer, type Patch, type Pose, painted, patched, posed, type Rows, SHOULDER, typed } from "./layers";

/*
 * Everybody whose pockets can be picked: they look to the right, away from the thief, and carry a purse U u on a strap l
 * at their back. Beside the letters of the player's character there are the hat K k, metal I i N, trims Y y, leather L l,
 * the dark of a face or socket d V, glowing eyes E, and the corals, tentacles and mists of the stranger ones.
 */
const WIDTH = 14;
/**
 * Patches end here too: patched finds no line for row 30 or beyond and drops the letters meant for
 * it.
 */
const HEIGHT = 30;
/**
 * Typing errors show up at import, because MODELS is filled while the module loads: typed throws
 * if there are not 30 rows or the first is not 14 letters wide.
 */
const model = (rows: string): Rows => typed(WIDTH, HEIGHT, rows);

/**
 * Several things tie a model to the code below. Rows 17 to 19 need U or u in columns 2 to 4, or
 * person() refuses the figure. The arm is laid on from column -2, row 11, so it may cover what is
 * typed there, except on the phantom, which gets none. Row 12 vanishes in the breathing frame, so
 * a detail that must show in both frames can't stand in that row alone. A letter that paletteOf
 * doesn't know, or knows only for a role the person lacks, makes person() throw.
 */
const MODELS = {
  commoner: model(`
    ..............
    ..............
    ..............
    ..............
    ......GGHH....
    ...GGHHHhHHH..
    ..GHHHHhHHHH..
    ..HHHHHhhSSS..
    ..hHHxHSSeSS..
    ..HhhxSSSeSSn.
    ...hhsSSSSSS..
    ....hsSSSmS...
    ...qRYYYYYy...
    ..qRRRyYYyRr..
    ..qRRRRYyRRr..
    ..RRRRRRRyRr..
    ..RlRRRRRRRr..
    ..UUuBBBWBBb..
    ..UUuRRRRrRr..
    ..UuuRRRrrRr..
    ..qRRRRRrRRr..
    ..RRRRRRrRRr..
    ...PPPPppppp..
    ...PPPp.ppp...
    ..PPPPp.ppp...
    ..PPPp..pppp..
    ..WBBb..Bbb...
    ..BBBb..bbb...
    ..BBBBb.bbbb..
    ..bbbbb.bbbb..`),
  farmer: model(`
    ..............
    ..............
    .....KKKKk....
    ....KKKKKKk...
    ....rrrrrrr...
    ..KKKKKKKKKKK.
    .KkkkkkkkkkkK.
    ...HHsSSeSS...
    ...HxSSSeSSn..
    ...hHSSSSSS...
    ....HHHHHH....
    ...qRRsxRPr...
    ..qRRRRRRPRr..
    ..qRRRRRRPRr..
    ...RRRRRPPPr..
    ...rRRRRPPPPr.
    ...lRRPPPPWPr.
    ..UUuPPPPPPPp.
    ..UUuPPPPPPPp.
    ..UuuPPPPPPpp.
    ...PPPPPpppp..
    ...PPPPppppp..
    ...PPPp.pppp..
    ..pppp..ppp...
    ...SSs..sss...
    ...SSs..ss....
    ..WBBb..Bb....
    ..BBBb..bbb...
    ..BBBBb.bbbb..
    ..bbbbb.bbbb..`),
  merchant: model(`
    ..............
    .YYY..........
    ..YYy.KKKKk...
    ...YyKKKKKKk..
    ....yYYYYYYY..
    ...KKKKKKKKKK.
    ....kkkkkkkkk.
    ....HHsSSeSS..
    .YYyhxSSSeSS..
    .YyyhsSHHHHH..
    .UUuusSSSSs...
    .UUUqRYYYYr...
    .UUuRRRRRRYr..
    .lllRRRRRRYRr.
    .UUuRRRRRRRYr.
    .uuuRRRRRRRYr.
    ...lRRRRRRRYr.
    ..UUuRRRRRRYr.
    ..UUuRRRRRRYr.
    ..UuuRRRRRYRr.
    ...RRRRRRRYRr.
    ...RRRRRRYRRr.
    ...rRRRRRYRr..
    ...YYYYYYYyy..
    ....PPp.pp....
    ....PPp.pp....
    ....WBb.Bb....
    ....BBb.bb....
    ....BBBbbbbb..
    ....bbbb.bbb..`),
  smith: model(`
    ..............
    ..............
    ..............
    .....SnnSS....
    ....SnnSSSS...
    ...sSnSSSSS...
    ...sSSSShhh...
    ...sxSSSSeSS..
    ...hsSSSSSSn..
    ...hhHHHHHHH..
    ..qRhHHHhHHH..
    .qRRRhHHHHHh..
    .RRRRRhHHHhLl.
    .qRRRRRhHhLLl.
    .qRRRRRRlLLLl.
    .rRRRRRRLLLLl.
    ...lRRRRLLLLl.
    ..UUullllllll.
    ..UUuPPLLLLLl.
    ..UuuPPLLWLLl.
    ...PPPPLLLLLl.
    ...PPPPLLLLLl.
    ..PPPPpLLLLl..
    ..PPPPplllll..
    ..PPPp..ppp...
    ..PPPp..ppp...
    ..WBBb..Bbb...
    ..BBBb..bbb...
    ..BBBBb.bbbbb.
    ..bbbbb.bbbbb.`),
  guard: model(`
    ..............
    ............N.
    ...........NIi
    ...........NIi
    ....NNIIi...i.
    ...NNIIIIi..B.
    ..NNIIIIIIi.B.
    ..NIIIIIIIIiB.
    ..iiiiiiiiIiB.
    ..IIixSeSiS.B.
    ..IIisSeSSS.B.
    ..iNNNixssr.B.
    .NNIIIIRRRrSs.
    .NIIIIIRRRRSs.
    .IIIIIiRRRr.B.
    ..iiiiRRRRr.B.
    ...lRRRRRRr.B.
    ..UUuBBBWBb.B.
    ..UUuRRRqRr.B.
    ..UuuRRqqqr.B.
    ...RRRRRqRr.B.
    ...rRRrRRrr.B.
    ...PPPp.ppp.B.
    ...PPPp.ppp.B.
    ...PPPp.ppp.B.
    ...IIi..Ii..B.
    ...IIi..Iii.B.
    ...BBBb.bbb.B.
    ...BBBBbbbbbB.
    ...bbbbb.bbbb.`),
  knight: model(`
    ..............
    ..YYYY........
    .YYYYYYy......
    .YYy.yYii.....
    .Yy.NNIIIi....
    ...NNIIIIIi...
    ...NIIIIIIIi..
    ...NIIIiiiii..
    ...IIIiVVVVVi.
    ...IIIIiiiiii.
    ....iIIIIIIi..
    .NNIIiiiiii...
    .NIIIIRRRRIi..
    .NIIIIRRRRRIi.
    .IIIIiRRRYYIi.
    .iiiiRRRRYYIi.
    ...lRRRRRRRi..
    ..UUuLLLLLYl..
    ..UUuRRRRRRr..
    ..UuuRRRRRRr..
    ...RRRRRRRRr..
    ...RRrRRRrRr..
    ...NIIi.iii...
    ...NIIi.iii...
    ..NNIi..Iiii..
    ..NIIi..iiii..
    ...NIi..Iii...
    ...NIi..iii...
    ...NIIi.Iiii..
    ...iiii.iiiii.`),
  noble: model(`
    ..............
    ....KKKKKk....
    ....KKKKKk....
    ....KKKKKk....
    ....YYYYYy....
    ..KKKKKKKKKk..
    ..HHHhHHSSS...
    ..HHHhSSeSS...
    ..HHhxSSeSSn..
    ..hHhsHHHHHH..
    ...hhsSSSSS...
    ...cccccccc...
    ..qRcccccRr...
    .qRRRRcRYRRr..
    .qRRRRRRYRRr..
    .RRRRRRRRYRr..
    .RRlRRRRRYRr..
    .rUUuRRRRYRr..
    .rUUuRRRRYRr..
    ..UuuRRRRYRr..
    ..RRRRRRRYRr..
    .qRRRRRRRYRr..
    .qRRRRRRRYRRr.
    .YYYYYYYYyyyy.
    ....PPp.ppp...
    ....PPp.pp....
    ...WBBb.Bb....
    ...BBBb.bbb...
    ...BBBBbbbbb..
    ...bbbbbbbbb..`),
  royal: model(`
    ..............
    ...Y..Y..Y....
    ...YY.YY.YY...
    ...YYYYcYYYy..
    ...yyyyyyyyy..
    ..HHHHHHHHSS..
    ..HHHhHSSeSS..
    ..HHHxsSSeSS..
    ..HHhhsSHHHH..
    ..HHhhHSSSHH..
    ..hHhhHHHHHH..
    ..ccccccHHHcc.
    .cxccxccHHcxc.
    .cRRRRRRchcRr.
    .RRRRRRRRcRRr.
    .RRRRRRRRcRRr.
    ...lRRRRRcRRr.
    ..UUuRRRRcRRr.
    ..UUuRRRRcRRr.
    ..UuuRRRRcRRr.
    ...RRRrRRcRRr.
    ...RRRrRRcRRr.
    ..RRRRrRRcRRr.
    .qRRRRrRRcRRr.
    .qRRRrRRRcRRr.
    .qRRRrRRRcRRr.
    .qRRrRRRRcRRr.
    .cxcccxcccxcc.
    .cccccccccccc.
    ....bbb.bbbb..`),
  mage: model(`
    ..............
    ..KKKk........
    .KKKKKKk......
    .k..KKKKk.....
    ....KKKKKk....
    ...KKKWKKKk...
    .KKKKKKKKKKKK.
    ..kkkkkkkkkk..
    ..HHhsSHHSHn..
    ..HHhxSSeSSS..
    ..HHhsHHHHHH..
    ..HHhRRHHHHh..
    ..hHhRRRHHHh..
    ..hhRRRRHHHh..
    ...RRRRRHHHh..
    ...RRRRRRHH...
    ...lRRRRRHh...
    ..UUuWWWWBHB..
    ..UUuRRRRRr...
    ..UuuRRRRRr...
    ...RRRrRRRr...
    ...RRRrRRRrr..
    ..qRRRrRRRrr..
    ..qRRRrRRRRr..
    ..qRRrRRRRRr..
    ..qRRrRRRrRrr.
    .qRRRrRRRrRRr.
    .qRRrRRRRrRRr.
    .BWWWWWWWWWWB.
    ....bb..bbbb..`),
  rogue: model(`
    ..............
    ..............
    ..............
    .....qR.......
    ....qRRRRr....
    ...qRRRRRRRr..
    ..qRRRRRRRRRr.
    ..qRRRRRrdddr.
    ..RRRRRrddddr.
    ..RRRRRrddEdE.
    ..RRRRRRddddd.
    .qRRRRRRRrddr.
    .qRRRRRRRRRr..
    .qRRRRRddRRd..
    .qRRRRdddlLl..
    .qRRRRdddlLl..
    .RRlRrdddlLl..
    .rUUurdlllYl..
    .rUUurdlLLLl..
    .rUuurdlLLLLl.
    .RRRr.PPPpppp.
    .RrRr.PPPpppp.
    .rRr.PPPp.ppp.
    .RrR.PPPp..pp.
    .r.r.PPp...pp.
    ....PPPp..ppp.
    ....WBb...Bb..
    ....BBb...bb..
    ....BBBBb.bbb.
    ....bbbbb.bbbb`),
  lich: model(`
    ..............
    ..............
    .....qRRR.....
    ...qqRRRRRr...
    ..qRRRRRRRRr..
    ..qRRRrrrrrr..
    .qRRRrVSSSSS..
    .qRRRVSSSSSSS.
    .RRRRVSVVVSVV.
    .RRRRVsVEVSVE.
    .RRRRrVSVVSVV.
    .qRRRRVsSSSS..
    .qRRRRRVSVSV..
    .RRRRRRrVSsS..
    .RRRRRRRrrRr..
    .RRRYYYYYYRr..
    .RRlRRRRRYRr..
    .rUUuRRRRYRr..
    .rUUuRRRRYRr..
    .rUuuRRRrRRr..
    .RRRRRRRrRRr..
    .qRRRrRRrRRrr.
    .qRRRrRRRrRRr.
    .qRRRrRRRrRRr.
    .RRRRrRRRrRRr.
    .RRRrRRRRrRRr.
    .RRRrRRrRrRRr.
    .RrRrRRrRRrRr.
    .R.RrR.rRR.Rr.
    ...r.r..r...r.`),
  phantom: model(`
    ..............
    ..............
    .....SSSSS....
    ...SSSSSSSS...
    ..SSSSSSSSSs..
    ..SSSSSsssss..
    ..SSSSsddddd..
    .SSSSsddddddd.
    .SSSSsdEEdEEd.
    .SSSSsdEEdEEd.
    .SSSSsddddddd.
    .SSSSSddddds..
    .SSSSSSdddSs..
    .SSSSSSSSSSs..
    .SSSSSSSSSSSs.
    .SSSSSSSsSSSs.
    .SSlSSSSSsSss.
    .sUUuSSSSSss..
    .sUUuSSSSSs...
    .sUuuSSSSSs...
    ..SSSSSSsSs...
    ..SSSsSSsSs...
    ..wSSsSSsSw...
    ..wwSsSwSww...
    ...wwsSwwSw...
    ...wvwswvww...
    ....vwwv.wv...
    ....v.wv.v....
    ......v.......
    ..............`),
  drowned: model(`
    ..C...C...C...
    ..Cc.CC..CC...
    ...CcCc.CC....
    ...CCCCCCCc...
    ...cccccccc...
    ..HHHHHHHSSS..
    ..HHHHhHSeSS..
    .HHHHhxSSeSS..
    .HHHhhsSSSSSn.
    .HHHhhFFFFFF..
    .HHHhFFDFFDFf.
    .hHHhFfFFfFFf.
    .HHHYFfYFfYFf.
    .HhHYYFyyFfYF.
    .HHRRYFyYFfyF.
    .hHRRRFfRRFfF.
    ..hlRRRFRRRFf.
    .rUUuRRFfRRRf.
    .rUUuRRRFRRRr.
    .rUuuRRRRRRRr.
    .RRRRrRRRrRRr.
    .qRRRrRRRrRRr.
    .qRRRrRRRrRRr.
    .qRRrRRRRRrRr.
    .qRRrRRRRRrRr.
    .RRRrRRRRRrRr.
    .RRrRRRRRRRrr.
    .RRrRRrRRRRrr.
    .cCcCcCcCcCcC.
    ..cccccccccc..`),
  lichking: model(`
    ..............
    ...Y..Y..Y....
    ...YY.YY.YY...
    ...YYYcYYYYy..
    ...yyycyyyyy..
    ...SSSSSSSSS..
    ..qsSSSSSSSS..
    ..qsSSVVVSVV..
    .qRsSSVEVSVE..
    .qRssSVVVSVV..
    .qRrssSSSVSS..
    .qRRrVSVSVSV..
    .qRRRrSsSsSs..
    .YYYYYYYYYYyy.
    .RRYccRcRRyRr.
    .RRRYYYcYyRRr.
    .RRlRRRRRRRRr.
    .rUUuRRcRRRRr.
    .rUUuRRcRRrRr.
    .rUuuRRcRRrRr.
    .RRRRrRcRRrRr.
    .qRRRrRcRRrRr.
    .qRRRrRcRRrRr.
    .qRRRrRcRRrRr.
    .qRRrRRcRRRrr.
    .qRRrRRcRRRrr.
    .RRRrRRcRRRrr.
    .RRrRRRcRRRRr.
    .YYYYYYYYYYyy.
    ..bbbb.bbbbb..`),
} as const;
/**
 * Taken from the keys, so a new model can be named in PEOPLE at once, and a misspelt one does not
 * compile.
 */
type Model = keyof typeof MODELS;

/**
 * An entry is a recipe and not a drawing: person() starts from the model, lays the patches over it
 * and colours the result.
 */
interface Person {
  /**
   * Decides more than the shape: paletteOf has exceptions for rogue, knight and phantom, and
   * person() gives a phantom no arm.
   */
  model: Model;
  /** Colours by role: hair H, skin S, top R, pants P, boots B, hat T, trims A, metal M, leather L, eyes E, and so on. */
  colours: string;
  /** What sets them apart from others of their model. */
  own?: readonly Patch[];
}

/**
 * Keys must match the names in THIEVING.pickpocket; a name there without an entry here throws.
 * Each colour is a role letter and six hex digits, with one space between colours. Patches are
 * laid on in order, so a later one covers an earlier one. The Peasant's begins at column 1, row
 * 10; its six rows end at row 15, and the last, .ll, leaves column 1 alone and sets columns 2 and
 * 3. That stops short of the purse in rows 17 to 19, which no patch may break up.
 */
const PEOPLE: Readonly<Record<string, Person>> = {
  Peasant: {
    model: "commoner",
    colours: "H6b4a2e Sf2c9a0 Ra08a5c P5f5444 B4a3426 Ac9a23a Lc0a070",
    own: [[1, 10, "LL LLL LLl LLl lLl .ll"]],
  },
  Farmer: { model: "farmer", colours: "H8a5a34 Se8b88c R4f8a4a P5a6a9a B5a3c26 Te8b850 Ac05030" },
  Merchant: { model: "merchant", colours: "H5a3420 Sf2c9a0 R8a2c58 P4a3a4a B5a3a28 T4a2a50 Af0c040" },
  Guard: { model: "guard", colours: "H4a3020 Sf0c49c Rc03a34 P4a4a5c B7a5030 Ma8b4c4 Af0c040" },
  Blacksmith: { model: "smith", colours: "H7a3418 Se0a47c Rc8b898 L8a5228 B4a342c Ad8a840" },
  Nobleman: { model: "noble", colours: "H8a6038 Sf6d0ac R3a6a9a Pe0d4c0 B3a2a2c T2c3a5c Af0cc60" },
  Knight: { model: "knight", colours: "R3a5aa8 B4a4a5c Mb4c0d0 Ae04838" },
  "Merchant Lord": {
    model: "merchant",
    colours: "Hb8b0a8 Sf0c090 R2c6a5a P3a2c30 B4a2c20 Tc03a4a Affd050",
    own: [
      [0, 1, "_____KKKKKk___ ____KKKkKKKk__ ___KKkKKKkKKk_ ___KkKKYYKKKk_ ___kKKKYyKKkk_ ____kkkkkkkk__"],
      [7, 9, "HHHHH HHHHH HHHHH .HHHH .HHH. .hH.."],
      [10, 14, "RRr RYr RYr RYr RYr RYr RYr YRr"],
    ],
  },
  "Royal Guard": {
    model: "guard",
    colours: "H2c2020 Se8b48c R6a3aa0 Pe0d8d0 B3a2c38 Mf0c458 Ae04050",
    own: [
      [
        0,
        1,
        "....YYYY...... ...YYyyYYy.... ..YYy...Yy.... ..Yy.NNIIi.N.. ..Yy.......NN. ..y........NN. ...........N..",
      ],
      [1, 13, "R RR RR RR"],
      [1, 20, ".R RR Rr Rr Rr rr"],
    ],
  },
  "Corrupt Official": {
    model: "noble",
    colours: "H3a3030 Se8bc94 R2f4a40 P2c2a30 B241c1c T1e1c24 Ab88a30",
    own: [
      [0, 1, "______________ _____KKKKk____ ....KKKKKKk..."],
      [11, 13, "Rr RRr RRr RRr RRr RRr RRr RRr RRr YYy"],
      [9, 16, ".Uu UUUu UYUu UUUu UUuu"],
    ],
  },
  Sorcerer: {
    model: "mage",
    colours: "He0dcd4 Sf0cca8 R4a4ab0 Bc89a38 T5a50c0 Af0c850",
    own: [[11, 8, "_YY _YY .U .U .U .U .U .U .U .U .U .U .U .U .U .U .U .U .U .U .U"]],
  },
  "Crime Lord": {
    model: "rogue",
    colours: "Sd0a080 R8a2c34 B2c2024 Ae0b040",
    own: [
      [8, 12, "YRRY YYYY .YY."],
      [6, 4, "YY"],
    ],
  },
  "Dark Merchant": {
    model: "merchant",
    colours: "H1c1a24 Sc8a088 R3a3048 P241e2c B1c1820 T201c2c A9a60e0",
    own: [
      [
        0,
        1,
        "________KKk___ _____KKKKKKk__ ____KKKKKKKk__ ....yYYYYYYY.. .KKKKKKKKKKKK. ..kkkkkkkkkkk. ....hhxxxexx.. ....hKkxxexx.. ....KKKKKKKK.. ....kKKKKKk...",
      ],
      [1, 14, "Yy YY yy"],
    ],
  },
  "Shadow Broker": {
    model: "rogue",
    colours: "S9a90a8 R4a3a78 B1e1a2a Aa8b0d0",
    own: [[9, 16, "EEEE EyyE EEEE EyEE"]],
  },
  "Arcane Scholar": {
    model: "mage",
    colours: "H5a3a28 Sc98d62 R2c7a80 Be0c070 T1f5a68 Ae8d890",
    own: [
      [7, 9, "YeYYY sSSSS"],
      [7, 11, "RcRR RRRR RRRR BBBBB BWWWB BWWWB BBBBB"],
    ],
  },
  "Shadow Warlord": {
    model: "knight",
    colours: "R5a2a80 B1e1a2a M5a5478 Ab060f0",
    own: [
      [0, 1, "_N______N_____ _NN____NN_____ _iNN__NNi_____ __iNNIIIi_____"],
      [7, 8, "VYYYV"],
      [12, 4, "N N N N N N N N N N I Y I l l"],
    ],
  },
  "Void Baron": {
    model: "noble",
    colours: "Hd8d0e8 Sb8a8c8 R3c1f70 P1c1430 B141020 T1e1438 Ac060f8",
    own: [
      [1, 9, "K.. KK. KKk .Kk"],
      [12, 12, "Y Y h h h h h h h h h h h h h h h"],
    ],
  },
  "Lava Lord": {
    model: "royal",
    colours: "Hf07028 Sb05a40 R8a1c1c B3a1418 Affb030 cff8a2c",
    own: [
      [0, 1, "...c..cY..c___ ..cY.cYYc.Yc__ ...YYYYYYYYY__ ...yyyyyyyyy__"],
      [10, 15, "cR. .cc ..c ..r .cc cc. cR. .c. ..c"],
    ],
  },
  "Frost Merchant": {
    model: "merchant",
    colours: "He0ecf4 Sd8dcec R3a8ac0 P2c5078 B4a6a88 Te8f0f8 Aa8e8ff",
    own: [
      [
        0,
        1,
        "_____KKKKKK___ ____KKKKKKKKk_ ___KKKkKKKkKK_ ___KKKKKkKKKk_ ___KkKKKKKKkk_ ___KKKkkkkkk__ ...KKksSSeSS.. ...KKkSSSeSS.. ...KKksHHHHH.. ....kKKKKKKK.. ....KKkKKKkKK. ....kkKKkKKkk.",
      ],
      [4, 23, "KKKKKKKK"],
    ],
  },
  "Glacial Tyrant": {
    model: "royal",
    colours: "Hd0ecfa Sa8ccec R2a5ca8 B1e3a68 Ab0f0ff cf0faff",
    own: [
      [0, 1, "..Y...YY...Y__ ..YY..YY..YY__ ...YYyYYyYYy__ ...yyyyyyyyy__"],
      [7, 10, "HHHHH HHHHH .HHhH .HHhH ..HhH ..HhH ..H.H ..H"],
    ],
  },
  "Ancient Lich": { model: "lichking", colours: "Se0d4b0 R3a5a4a Ad8b040 E70ff90 V141a18 B1e1c1c cb04050" },
  "Void Phantom": {
    model: "phantom",
    colours: "S8a6ad0 Ac9a0ff s5c4298 Eff90ff",
    own: [[0, 1, "...s......s... ...SS....SS..."]],
  },
  "Eternal Emperor": {
    model: "royal",
    colours: "Hf0ece0 Sf2c9a0 Rf0e4d0 B8a6a30 Affc838",
    own: [
      [0, 1, "...Y.YYYY.Y___ ...YYYYYYYYy__ ...YYcYYcYYy__ ...yyyyyyyyyy_"],
      [9, 15, "Y Y Y Y Y Y Y Y Y Y Y Y"],
      [2, 27, "YYYYYYYYYYY"],
      [7, 9, "HHHHH HHHHH .HHHH .HHhH ..HHh ..Hh"],
    ],
  },
  "Abyssal Sovereign": {
    model: "royal",
    colours: "H1f6a78 S70b0a8 R103c5c B0a2030 A50f0c8 c2aa0a0",
    own: [
      [0, 1, "..Y..YY..Y____ ..YY.YYY.YYY__ ..YyYYYyYYYyY_ ...yyyyyyyyyy_"],
      [1, 5, ".H HH HH HH Hh Hh HH"],
      [7, 9, "ccccc ccccc cRcRc cRcRc .RcR. .c.c"],
    ],
  },
  "Abyssal Warlord": {
    model: "knight",
    colours: "R0f4a5a B0a2030 M3a8a90 A70ffc0",
    own: [
      [0, 1, "__YYY______Y__ _YYYYYy___YYY_ _YYyyYIi__Y.Y_ _Yy_NNIIIi_Y__ __yNIIIIIi_Y__"],
      [7, 8, "VYYVV"],
      [10, 6, "__Y.. ..Y.. ..Y.."],
      [12, 9, "Y Y Y Y Y Y Y Y Y Y Y Y Y Y Y Y Y Y Y Y"],
    ],
  },
  "Drowned Overlord": {
    model: "drowned",
    colours: "H2a5a50 S88b8a8 R1c3c5c Ae8c050 E90ffe0 B10202c c50a0a0 Cf07870 Kb04858 Fa070b8 f6c4888 Dd0a8e0",
  },
  "Relic Keeper": {
    model: "phantom",
    colours: "S947468 Affd868 s5e4450 E90ffff",
    own: [
      [0, 1, "....Y.YY.Y.... ....YYYYYY...."],
      [9, 15, "YYY Y.Y YYY .Y. .YY .Y. .YY"],
    ],
  },
  "Grave Warden": { model: "lich", colours: "Sd8d8c0 R4a4c5c Aa0a8b0 E80f0ff" },
};

/**
 * Serves two stages: the roles as a person gives them, and the finished letters made from them. A
 * letter that was not set reads as undefined, which is why lookups need a fallback or a test.
 */
type Colours = Record<string, string>;

/** The colours of all letters; what a person wears more than others gets its letters only where the role is given. */
function paletteOf(model: Model, given: Colours): Colours {
  // Roles left out fall back to plain tones instead of failing. The Crime Lord gives no P, so the
  // trousers start from #45454f. The Knight gives neither H nor S, and his model is typed without
  // hair or skin.
  const { H: hair = "#3b2a1e", S = "#f2c9a0", R: top = "#6b6f7a", P: pants = "#45454f", B: boots = "#3b2a1e" } = given;
  // Muted before the shades are made, so h, r, p, b and the light tones follow the muted colour.
  // Skin is not muted, and its shades start from S as given.
  const [H, R, P, B] = [_sfMute(hair, 0.15), _sfMute(top, 0.3), _sfMute(pants, 0.3), _sfMute(boots, 0.2)];
  // Everybody gets leather, whether L is given or not, because the strap of the purse is typed
  // with l in each model.
  const L = _sfMute(given.L ?? "#3a2c26", 0.2);
  // These letters exist for every person. U and u are fixed, so the purse has the same colours on
  // everybody. There are three ways to c: with C given it is K, or a shade of C; otherwise it is
  // the given c; otherwise a tone made from R. The Drowned Overlord gives C and K, so c is
  // #b04858; the Lava Lord gives c alone, so it is #ff8a2c; the Nobleman gives none of them, so
  // his collar comes from R.
  const all: Colours = {
    ...{ H, h: _sfDk(H, 0.7), G: _sfLt(H, 0.3), R, r: _sfDk(R, 0.7), q: _sfLt(R, 0.22) },
    ...{ S, s: _sfSkin(S, 0.8), x: _sfSkin(S, 0.6, true), n: _sfLt(S, 0.25), m: _sfSkin(S, 0.62, true), e: "#1c1218" },
    ...{ P, p: _sfDk(P, 0.72), B, b: _sfDk(B, 0.68), W: _sfLt(B, 0.25), L, l: _sfDk(L, 0.68) },
    ...{ V: given.V ?? "#120e18", E: given.E ?? "#f4e0a0", U: "#7a5232", u: "#4e3220" },
    d: model === "rogue" ? _sfDk(R, 0.45) : "#2a2024",
    c: given.C ? (given.K ?? _sfDk(given.C, 0.7)) : (given.c ?? _sfLt(R, 0.5)),
  };
  // Writes straight into the palette, so a later assignment to the same letter wins. The shade is
  // made from the colour as passed in, which is already muted for hat, trims and metal.
  const withShade = (light: string, shade: string, colour: string, part: number): void => {
    all[light] = colour;
    all[shade] = _sfDk(colour, part);
  };
  // K and k stay unset without T, and the same goes for trims without A and metal without M. A hat
  // patched onto somebody without T therefore makes person() throw instead of showing up in some
  // default colour.
  if (given.T) withShade("K", "k", _sfMute(given.T, 0.25), 0.7);
  if (given.A) withShade("Y", "y", _sfMute(given.A, 0.1), 0.68);
  if (given.M) {
    // Has to run before the arm's colours are chosen further down, since a knight's sleeve and
    // hand both take I.
    withShade("I", "i", _sfMute(given.M, 0.2), 0.55);
    all.N = _sfLt(all.I ?? "", 0.45);
  }
  if (given.C) all.C = given.C;
  // F is needed for all three letters, while f and D can be left to follow from it. The Drowned
  // Overlord gives all three, so nothing is derived for him.
  if (given.F) Object.assign(all, { F: given.F, f: given.f ?? _sfDk(given.F, 0.7), D: given.D ?? _sfLt(given.F, 0.3) });
  // Replaces defaults set above, so it must come after them. Here s and E have no fallback: a
  // phantom that leaves one out gets undefined, and person() throws at that letter. The mists w
  // and v are the skin colour with a share behind a slash, #8a6ad0/.6 and #8a6ad0/.3 for the Void
  // Phantom.
  if (model === "phantom") Object.assign(all, { s: given.s, d: _sfDk(S, 0.3), E: given.E, w: `${S}/.6`, v: `${S}/.3` });
  // Knights wear metal down to the fingers and rogues leather with a darker hand; the others have
  // a sleeve like their top and a bare hand. The cast lets models without an entry be looked up,
  // and they get the last pair.
  const [sleeve, hand] = { knight: [all.I, all.I], rogue: [L, all.l] }[model as string] ?? [R, S];
  withShade("1", "2", sleeve ?? R, 0.68);
  withShade("3", "4", hand ?? S, 0.8);
  return all;
}

/**
 * Without this exchange the arm's U would be painted in the purse's #7a5232, and its K would need
 * a hat. Digits are free, as no model or patch uses them; paletteOf fills 1 to 4.
 */
const ARM_LETTERS: Colours = { U: "1", u: "2", K: "3", k: "4" };
/** The player's arm in letters of its own: here U and K are purse and hat. */
const arm = ARMS.hang.map((row) => row.replace(/[UuKk]/g, (letter) => ARM_LETTERS[letter] ?? letter));

/**
 * The order counts: patches are laid on first, and the purse test and the list of used letters
 * come after, so both judge the figure as it will be painted and not the bare model.
 */
function person(name: string): { pal: Colours; rows: Rows } {
  const found = PEOPLE[name];
  if (!found) throw new Error(`nobody has drawn the ${name}`);
  const { model, colours, own = [] } = found;
  // The Peasant's H6b4a2e becomes the key H with #6b4a2e. Case matters, as F and f are different
  // roles.
  const given = Object.fromEntries(colours.split(" ").map((part) => [part.charAt(0), `#${part.slice(1)}`]));
  const all = paletteOf(model, given);
  const rows = patched(MODELS[model], own);
  // Looks at columns 2 to 4 of rows 17, 18 and 19. Testing the unposed rows is enough, because the
  // breathing pose leaves everything from row 13 down where it is.
  if (![17, 18, 19].every((y) => /^[Uu]{3}$/.test(rows[y]?.slice(2, 5) ?? "")))
    throw new Error(`the ${name} carries no purse where the thief reaches for it`);
  const frame = (pose: Pose): Rows => {
    const [dx, dy] = SHOULDER[pose];
    // Breath takes out row 16 - 4 = 12: rows 0 to 11 sink by one under a new blank row, and the
    // rest stays. The knee row counts only in the fwd pose, which is not drawn here.
    const layers: Layer[] = [{ rows: posed({ rows, waist: 16, knee: 22 }, pose), x: 0, y: 0 }];
    // The arm follows the chest: its corner is at column -2, row 11 in idle, and at row 12 in
    // breath, where the shoulder shift is 0 and 1. It has to be the second layer, so that it
    // covers the body and gets the softer line against it.
    if (model !== "phantom") layers.push({ rows: arm, x: dx - 2, y: 11 + dy });
    return painted(WIDTH, HEIGHT, layers);
  };
  // Collected before painting, so letters that painted brings in for outlines are not looked up
  // here. A phantom's list leaves out the arm, which it does not have.
  const used = new Set([...rows, ...(model === "phantom" ? [] : arm)].join("").replaceAll(".", ""));
  const pal: Colours = {};
  for (const letter of used) {
    const colour = all[letter];
    // Catches letters whose role was not given, such as Y on somebody without A, and names both
    // person and letter.
    if (!colour) throw new Error(`the ${name} has no colour for ${letter}`);
    pal[letter] = colour;
  }
  // Both frames share the one palette, with idle first and breath second.
  return { pal, rows: strip([frame("idle"), frame("breath")]) };
}

/** Everybody whose pockets can be picked, standing and breathing, with the colours of all but their lines. */
export const npcs = (): Record<string, ReturnType<typeof person>> =>
  Object.fromEntries(THIEVING.pickpocket.map(({ name }) => [name, person(name)]));
