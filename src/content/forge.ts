/** Gold for one fusion by the tier of the copies, from Common on, before the material counts. */
// biome-ignore format: a table
export const FORGE_RAR_BASE: readonly number[] = [
  120, 361, 1054, 3012, 9035, 27_106, 90_353, 301_178, 903_535, 2_409_426,
  6_023_564, 15_058_910, 36_141_384, 90_353_459, 225_883_647,
  542_120_753, 1_054_123_687, 1_807_069_177, 3_011_781_962, 5_019_636_604,
];

/** Copies that go into one fusion, by their tier. */
export const FORGE_QTY: readonly number[] = FORGE_RAR_BASE.map(() => 3);

/** What the forge refuses although its kind is forged. */
export const FORGE_EXCLUDED: ReadonlySet<string> = new Set();
