/** The six tones of a material: outline, shadow, dark, base, light, highlight. Shadows lean to blue, lights to yellow. */
type Ramp = readonly (readonly [number, number, number])[];

/**
 * Shared by the whole program and filled while this module loads, so the materials below can be
 * asked for as soon as it is imported. Entries are added but not removed.
 */
const ramps = new Map<string, Ramp>();

/** Adds materials by name, each as six hexadecimal colours from outline to highlight. */
export function addRamps(table: Record<string, string>): void {
  for (const [name, text] of Object.entries(table)) {
    // One space must stand between two colours, for a second one would add an empty entry to the
    // count. Each number is taken apart into red, green and blue: d97b3c, the base of copper,
    // becomes 217, 123, 60. Red needs no mask, because six digits leave nothing above it.
    const colours = text.split(" ").map((hex) => {
      const value = Number.parseInt(hex, 16);
      return [value >> 16, (value >> 8) & 255, value & 255] as const;
    });
    // Tones are found by their place in the list, so a missing colour would shift all that follow
    // it. Only the number counts: ink has the same colour twice at its dark end.
    if (colours.length !== 6) throw new Error(`material ${name} needs six colours`);
    const known = ramps.get(name);
    // The same name may come again with the same six colours, so two tables can both bring a
    // material they need. Other colours under a known name throw, or one table would silently
    // repaint what another relies on. The lists are compared as text because two arrays are equal
    // only when they are the same object.
    if (known && JSON.stringify(known) !== JSON.stringify(colours)) throw new Error(`material ${name} exists already`);
    ramps.set(name, colours);
  }
}

/**
 * An unknown name throws here instead of giving undefined to whoever paints with it. The list is
 * the stored one and not a copy: 0 is the outline, 3 the base, 5 the highlight.
 */
export function ramp(name: string): Ramp {
  const found = ramps.get(name);
  if (!found) throw new Error(`no material ${name}`);
  return found;
}

// The materials of the game's gear, in the order in which a player meets them: neighbours differ in hue or lightness.
addRamps({
  copper: "351520 74301f a84e28 d97b3c f4ab62 ffdfa0",
  iron: "1f2138 3f4766 616d8d 8d9cb5 bfcbd9 f4f9fb",
  steel: "1b2038 384a72 5b7ba3 8fb2cb c9e2ea ffffff",
  cobalt: "10163f 1f3280 2d52b8 4a7fe6 84b6fa cfeaff",
  titanium: "2a2333 57506a 857d97 b4afc0 dddae2 ffffff",
  mythril: "0c2b33 145753 1f8a74 3fc196 8aeabb e2ffe4",
  frost: "14225a 2a4fa0 3c86d0 69c2ee b2edf9 ffffff",
  shadowsteel: "130f26 2a2148 45366f 67529a 947dc6 cdbcf0",
  glacial: "17305c 3a6ba8 62a5d6 97d8f0 cdf5fb ffffff",
  abyssalite: "081c30 0d3c55 12647a 1f969c 5bcdbf c0f7e0",
  tidal: "0b1f4a 124488 1b74bd 35aae0 7fdcf5 e0fbff",
  aeon: "2b1440 622a80 a94a98 ee7da0 ffbf90 fff6cc",
  gold: "40191f 8c4322 c87627 f2ab33 ffdc62 fff9c9",
});

// These share one set of names with the gear above: a second gold in here with other colours would
// stop the module from loading.
addRamps({
  dark: "15142a 24243f 363a5c 4f587c 7682a3 a9b6cd",
  wood: "2b1522 57302e 824b33 ad6e3f d39a58 efcb85",
  bark: "23141f 422a2d 634036 875b42 ab7e56 cfa878",
  leather: "2a1424 512837 7a3d3c a35c45 c98759 e8b580",
  purple: "1f1040 3d1f6b 5c3099 8149c2 b077e3 dfb8f8",
  red: "360a24 701334 aa2036 dc3c38 f6763f ffc06b",
  ruby: "3d0726 7f0c38 bd1643 ee3355 ff8085 ffe0d8",
  sapphire: "0c1450 172d94 2350cf 3f86f2 85c0ff e2f6ff",
  emerald: "06291f 0c5434 14864a 30bd5c 7dea80 e6ffc8",
  diamond: "22325e 5577a8 86b4d6 b9e2f2 e4fafd ffffff",
  topaz: "43180f 95440f cf7613 f5ad28 ffdb66 fffbcb",
  amethyst: "2a0c4a 561d85 8436bd b260e4 dc9bf8 fbe3ff",
  green: "14281f 27533a 3f8040 6cae42 a5d650 dcf488",
  moss: "14261f 274d2f 427433 6d9d38 a0c848 d8ec7a",
  stone: "23242f 43474f 646c69 8b9781 b4be9a dfe3c1",
  white: "39304d 8582ac b9b9d6 e2e3f0 f9f9fb ffffff",
  orange: "3a1522 8f3c2b c9652c f09539 ffc25f ffe6aa",
  pink: "45143f 8d2a68 cb4b8b f27fae ffb3c9 ffe8e6",
  pale: "2d1a3e 6d5a8f 9f8fb9 cfc3da ece5ee ffffff",
  hair: "0e0c1e 1b1932 2b2a4e 42457a 6a73ab a9b6de",
  paper: "3c2431 9b7355 cfa973 eed39b fbeec4 ffffff",
  blue: "131b42 23357a 3054ad 437fd8 74b3f0 c0e6ff",
  glass: "232c52 4a6a9c 7aa5c9 aed6e6 e0f5fa ffffff",
  cyan: "0e2a4a 175a8c 1f93bd 3fd0df 97f5ea ffffff",
  bone: "3a2a33 85705f b8a283 e0cfa8 f6edcf ffffff",
  belly: "40202a 9c5a3a cd8c4c efbd6c fde3a0 fff8d8",
  brown: "291a25 4b3238 6c4a43 8e6852 b38d6a d6b890",
  skin: "3d1c28 8a4a44 bf7859 e6a87b f9d0a2 fff0cf",
  wing: "2a0c2c 571642 8a214d b93a52 e0664f ffb26e",
  lava: "2e0a1a 7a1620 c4341a f2701c ffb52e fff3a0",
  ash: "19151f 342e3b 524a58 766d7a a29aa3 d2cccf",
  slime: "123018 1f6030 35963a 66cc48 aef06c eeffb4",
  ghost: "2b3a6b 5f82b8 92bbdc c4e6f2 edfdfd ffffff",
  void: "0d0620 22104a 3f1c7c 6a2fb4 a458e4 e4a4ff",
  ink: "0d0a1a 0d0a1a 17132a 241d3d 352c55 4a4072",
  cocoa: "1c0d16 3f1d1e 67311f 8f4c2b bd7644 eab87c",
  krakenskin: "34102c 7a1f45 b93a56 e8666a ff9f8a ffdcc0",
  seaweed: "08222e 0e4450 157578 2aa897 6cd6b4 d0f8dc",
  rose: "421237 9a3568 da5f8d f994ac ffc4ca fff0ea",
  leafgreen: "12301f 27633a 469c45 7fca52 bdea78 f2fcc0",
  nether: "3a0838 841062 cc2a80 f65c90 ffa4a0 fff0c8",
  skull: "2a2236 6f6170 a5957f d4c49a f3e8c4 ffffff",
  relic: "34143c 74305c b8525c e8885c fcc47c fff4c0",
  deep: "061c30 0c4460 14788a 30b0a8 7ce0c0 dcffe4",
  blaze: "300a12 8a1c14 d4481c f8902c ffd05c fffac8",
  ice: "122454 2c5cac 4c9ade 8cd2f4 ccf4fc ffffff",
  tongue: "3d1028 843052 bb5368 e08583 f7b3a3 ffe0cf",
});
