/*
 * Builds the potion icons by crossing bottle shapes with liquid colours. The bottle, chosen by
 * rank, supplies the grid and the ramps for glass and trim, and the kind of potion supplies only
 * the liquid. One table says which kinds each rank comes in, and a nested loop at the end turns
 * every allowed pair into a named entry of the exported table. Entries are functions, so nothing
 * is painted until one is called.
 */
import type { Drawings } from "../family";
import type { Pic } from "../painter";
import { addRamps } from "../ramps";
import { small } from "../typed";

// Six colours each, dark to light. brewDark does two jobs: it is the glass of cursed and wraith
// and the trim of phantom and wraith. brewVenom serves the venom icon alone and is not among
// LIQUIDS.
addRamps({
  brewAttack: "360a1c 801430 b02238 da3b40 f25648 ffa77a",
  brewStrength: "3a1410 8c3414 bc5417 e37c22 f79c32 ffd275",
  brewDefense: "10184a 203c92 2a5ebf 4488e3 62aaf5 b4e0ff",
  brewRanging: "0c2a1c 155c34 1e8543 39b156 5ad066 b8f494",
  brewMagic: "240c48 4e1c92 7032bd 9754e2 b573f5 e4baff",
  brewLifesteal: "2c0418 5e0828 840e36 b01a46 d12b55 f5788a",
  brewProtection: "1c2440 4a6088 6c8aab 95b7cc b6d6e1 e9f7f7",
  brewFortune: "3e1c0a 94560c c48116 e8b02b f9d045 fff29b",
  brewGathering: "1e2a0a 4a6a12 6e931a 99be2c badc42 e8f891",
  brewGatheringXp: "062a30 0c6068 14898a 2ab6aa 47d6bf aef7db",
  brewCombatXp: "3c0a38 861a72 b32f92 db50b2 f270c7 ffbce4",
  brewProduction: "2c160e 663416 8f501e b9742f d69243 f5cc89",
  brewVenom: "102a12 2c6412 4b8e18 76bc23 9bdc32 dafa78",
  brewGlass: "1c2448 4a6a9c 6a94bc a8d0e4 e0f5fa ffffff",
  brewCork: "2a1424 582c32 8a4a38 bc7a4a e0ac74 f8dcb0",
  brewDark: "0c0c1e 22224a 3c3c74 5e62a2 9298ce d8dcf8",
});

/** The liquid tells what a potion does. */
const LIQUIDS = {
  attack: "brewAttack",
  strength: "brewStrength",
  defense: "brewDefense",
  ranging: "brewRanging",
  magic: "brewMagic",
  lifesteal: "brewLifesteal",
  protection: "brewProtection",
  fortune: "brewFortune",
  gathering: "brewGathering",
  gathering_xp: "brewGatheringXp",
  combat_xp: "brewCombatXp",
  production: "brewProduction",
};
/**
 * Taken from LIQUIDS, so a misspelt kind in the lists below fails to compile and each kind is sure
 * to have a liquid.
 */
type Kind = keyof typeof LIQUIDS;

interface Bottle {
  rows: string;
  trim: string;
  /**
   * Set only by frost, cursed, phantom and wraith; potion uses brewGlass for the others.
   */
  glass?: string;
}

// Digits are the liquid, d and b the glass, s and q stopper and trim. The bottles grow grander with their rank.
const BOTTLES = {
  minor: {
    trim: "brewCork",
    rows: `
      ...ssqq...
      ...ssqq...
      ...dddb...
      ..d4444b..
      .d554433b.
      .d544433b.
      .d544333b.
      .d444333b.
      .d443332b.
      .d433322b.
      .d333222b.
      ..bbbbbb..`,
  },
  plain: {
    trim: "brewCork",
    rows: `
      ....ssqq....
      ....ssqq....
      .....db.....
      .....db.....
      ....dddb....
      ..dd4444bb..
      .d55444333b.
      .d54443333b.
      d4544433332b
      d4444333322b
      d4433333222b
      .d33332222b.
      ..bb2222bb..
      ....bbbb....`,
  },
  greater: {
    trim: "gold",
    rows: `
      .....ssqq.....
      .....ssqq.....
      ....ssssqq....
      .....dddb.....
      ...dddddbbb...
      ..d554444433b.
      .d5544444333b.
      d554444433332b
      d544444333332b
      ssssssssqqqqqq
      d444333333222b
      .d3333332222b.
      ..bb322222bb..
      ....bbbbbb....`,
  },
  supreme: {
    trim: "gold",
    rows: `
      ......sq......
      .....ssqq.....
      ....ssssqq....
      .....d44b.....
      .ss.d5444b.qq.
      s.sd554443bq.q
      s.d55444433b.q
      .sd54444333bq.
      ..d44443333b..
      ..sd443333bq..
      ...sd4333bq...
      ....sd32bq....
      .....ssqq.....
      ...ssssqqqq...`,
  },
  frost: {
    trim: "frost",
    glass: "glacial",
    rows: `
      ......sq......
      .....sssq.....
      .s..ssssqq..q.
      .ss..d44b..qq.
      ..s.d5444b.q..
      ...d554443b...
      ..d55444433b..
      .d5544443333b.
      .d5444443332b.
      ..d44443332b..
      ..sd443332bq..
      .ss.d4332b.qq.
      .s...d32b...q.
      ......bb......`,
  },
  abyssal: {
    trim: "seaweed",
    rows: `
      .....ssqq.....
      ......sq......
      ......db......
      .....d44b.....
      .....d54b.....
      ....d5443b....
      ...d554443b...
      ..d55444433b..
      .d5544444333b.
      sd5444443332bq
      .s4444433322q.
      s.ss443332qq.q
      ss..ssssqqq.qq
      .ss.ss..qq.qq.`,
  },
  aeon: {
    trim: "aeon",
    rows: `
      ......ss......
      s...ssssqq...q
      ss.d554443b.qq
      sss.d5443b.qqq
      .sss.d43b.qqq.
      ..ss.d43b.qq..
      ....d5443b....
      ...d554433b...
      ..d55444333b..
      ..d54443333b..
      ..d44433322b..
      ...d433322b...
      ..ssssssqqqq..
      .sssssssqqqqq.`,
  },
  easter: {
    trim: "rose",
    rows: `
      .....ssqq.....
      ..ss..db..qq..
      ..sss.db.qqq..
      ..ssssssqqqq..
      ..ss.d44b.qq..
      ....d5444b....
      ...d554443b...
      ..ds4ss4qq4q..
      ..d4s44s33q3b.
      .d5444443333b.
      .d4444433332b.
      ..d44333322b..
      ...d333222b...
      ....bbbbbb....`,
  },
  firework: {
    trim: "red",
    rows: `
      ......sq......
      .....ssqq.....
      ....ssssqq....
      ...ssssssqq...
      ....d5443b....
      ....d5443b..t.
      .t..d5443b.ttt
      ttt.d4443b..t.
      .t..d4433b....
      ...sd4433bq...
      ..ssd4332bqq..
      ..ss.bbbb.qq..
      .....ttst.....
      ......tt......`,
  },
  rose: {
    trim: "ruby",
    rows: `
      .....ssqs.....
      ....sqssqq....
      ....ssqsqq....
      .....sqqq.....
      ..dddddbbbbb..
      .d5544db4433b.
      d554444444333b
      d544444443333b
      d444444433332b
      .d4444433332b.
      ..d44433332b..
      ...d443332b...
      ....d4332b....
      .....dbbb.....`,
  },
  haunted: {
    trim: "leafgreen",
    rows: `
      .......ss.....
      ......sq......
      .....ssqq.....
      ...dddsqbbb...
      ..d54454433b..
      .d5k4454k433b.
      d55kk454kk333b
      d544445444333b
      d4k44k54k433kb
      d44k4k4k4k3k2b
      .d44kkkkkkk2b.
      .d4443433322b.
      ..bb33332bbb..
      ....bbbbb.....`,
  },
  cursed: {
    trim: "bone",
    glass: "brewDark",
    rows: `
      .....ssqq.....
      ......db......
      ......db......
      .....d44b.....
      ....d5444b....
      ....dssssb....
      ...dssssssb...
      ...dskssksb...
      ..d5skssks3b..
      ..d44ssss33b..
      .d544sqsq333b.
      .d4443333322b.
      d444333333222b
      bbbbbbbbbbbbbb`,
  },
  phantom: {
    trim: "brewDark",
    glass: "ghost",
    rows: `
      .....ssqq.....
      .....ssqq.....
      ......db......
      ....dddbbb....
      ...d554443b...
      ..d55444443b..
      ..d5kk44kk3b..
      .d54kk44kk33b.
      .d5444444433b.
      .d4444kk4333b.
      .d4444443333b.
      .d4444333332b.
      .d4db43db32bb.
      .db..db..bb...`,
  },
  wraith: {
    trim: "brewDark",
    glass: "brewDark",
    rows: `
      s............q
      ss....sq....qq
      .ss..ssqq..qq.
      .sssssssqqqqq.
      ..ss.d44b.qq..
      ....d5444b....
      ...d554443b...
      ..d5ww44ww3b..
      ..d54w44w33b..
      ..d44444333b..
      ...d444333b...
      ....d4333b....
      .....d32b.....
      ......bb......`,
  },
} satisfies Record<string, Bottle>;

/**
 * The order of the list decides which cells each ramp fills: liquid, then glass, then trim. A
 * frost attack potion gets brewAttack, glacial and frost.
 */
const potion = (bottle: Bottle, liquid: string) => (): Pic =>
  small(bottle.rows, [liquid, bottle.glass ?? "brewGlass", bottle.trim]);

const STYLES: Kind[] = ["attack", "strength", "defense", "ranging", "magic"];
const GATHER: Kind[] = ["gathering", "gathering_xp"];
/**
 * Eleven kinds. lifesteal is left out so that minor can use the list as it is; the ranks that have
 * it append it.
 */
const COMMON: Kind[] = [...STYLES, ...GATHER, "protection", "fortune", "combat_xp", "production"];
/**
 * Seven kinds, with defense missing from the styles. CURSE is the same set plus defense.
 */
const PARTY: Kind[] = ["attack", "strength", "ranging", "magic", ...GATHER, "fortune"];
const CURSE: Kind[] = [...STYLES, ...GATHER, "fortune"];

/**
 * The keys must match those of BOTTLES. Order within a list has no effect, since each kind gets
 * its own icon name. Together the lists give 128 icons: 11 for minor, 12 for each of the five
 * ranks that append lifesteal, 5 for frost, 7 each for easter, firework, rose and haunted, and 8
 * each for the last three.
 */
const RANGE: Record<string, Kind[]> = {
  minor: COMMON,
  plain: [...COMMON, "lifesteal"],
  greater: [...COMMON, "lifesteal"],
  supreme: [...COMMON, "lifesteal"],
  frost: STYLES,
  abyssal: [...COMMON, "lifesteal"],
  aeon: [...COMMON, "lifesteal"],
  easter: [...STYLES, ...GATHER],
  firework: PARTY,
  rose: PARTY,
  haunted: PARTY,
  cursed: CURSE,
  phantom: CURSE,
  wraith: CURSE,
};

/**
 * The loop never overwrites these two, because venom is not a kind and lifesteal is named an
 * elixir there. lifesteal_potion uses the minor bottle although minor has no lifesteal in RANGE.
 */
export const icons: Drawings = {
  venom: potion(BOTTLES.minor, "brewVenom"),
  lifesteal_potion: potion(BOTTLES.minor, LIQUIDS.lifesteal),
};
for (const [rank, bottle] of Object.entries(BOTTLES)) {
  // A bottle with no row in RANGE yields no icons and no error.
  for (const kind of RANGE[rank] ?? []) {
    // gathering_xp gives gathering_xp_potion, and lifesteal gives lifesteal_elixir.
    const name = `${kind}_${kind === "lifesteal" ? "elixir" : "potion"}`;
    // Only the plain rank goes without a prefix: its magic potion is magic_potion, the aeon one
    // aeon_magic_potion.
    icons[rank === "plain" ? name : `${rank}_${name}`] = potion(bottle, LIQUIDS[kind]);
  }
}
