/** What the town pays for a piece of gear grows from these two. */
export interface PawnInfo {
  /** Gold. */
  base: number;
  /** Of the material, from 1 to 9. */
  rank: number;
}

/** By the words with which names begin: metals, then hides and scales, then cloths, then the woods of bows. */
// biome-ignore format: a table
export const PAWN_TIERS: Readonly<Record<string, PawnInfo>> = {
  copper: { base: 50, rank: 1 },
  iron: { base: 200, rank: 2 },
  steel: { base: 600, rank: 3 },
  cobalt: { base: 1500, rank: 4 },
  titanium: { base: 4000, rank: 5 },
  mythril: { base: 12_000, rank: 6 },
  frost: { base: 30_000, rank: 7 },
  abyssal: { base: 80_000, rank: 8 },
  aeonsteel: { base: 220_000, rank: 9 },

  leather: { base: 80, rank: 1 },
  reinforced: { base: 240, rank: 2 },
  "green dragon": { base: 700, rank: 3 },
  "blue dragon": { base: 1800, rank: 4 },
  "red dragon": { base: 5000, rank: 5 },
  "black dragon": { base: 15_000, rank: 6 },
  "frost dragon": { base: 36_000, rank: 7 },
  tidalscale: { base: 90_000, rank: 8 },
  aeonscale: { base: 250_000, rank: 9 },

  apprentice: { base: 80, rank: 1 },
  adept: { base: 280, rank: 2 },
  mage: { base: 700, rank: 3 },
  sorcerer: { base: 1900, rank: 4 },
  warlock: { base: 5500, rank: 5 },
  archmage: { base: 16_000, rank: 6 },
  frostweave: { base: 40_000, rank: 7 },
  abyssweave: { base: 95_000, rank: 8 },
  aeonweave: { base: 260_000, rank: 9 },

  short: { base: 120, rank: 1 },
  birch: { base: 320, rank: 2 },
  aspen: { base: 900, rank: 3 },
  redwood: { base: 2400, rank: 4 },
  ebony: { base: 6500, rank: 5 },
  elder: { base: 20_000, rank: 6 },
  frozen: { base: 45_000, rank: 7 },
};

/** Gear of no such material. */
// biome-ignore format: a table
export const PAWN_SPECIAL: Readonly<Record<string, PawnInfo>> = {
  "Chieftain Crown": { base: 200, rank: 2 },
  "Rose Crown": { base: 4000, rank: 5 },
  "Lich Crown": { base: 4000, rank: 5 },
  "Frozen Crown": { base: 30_000, rank: 7 },
  "Abyssal Crown": { base: 80_000, rank: 8 },
  "Volcanic Whip": { base: 12_000, rank: 6 },
  "Volcanic Wand": { base: 12_000, rank: 6 },
  "Volcanic Crossbow": { base: 12_000, rank: 6 },
  "Void Heart": { base: 4000, rank: 5 },
  "Frost Ring": { base: 30_000, rank: 7 },
  "Relic Crown": { base: 220_000, rank: 9 },
  Tidegrave: { base: 220_000, rank: 9 },
  Wraithpiercer: { base: 220_000, rank: 9 },
  "Relicbrand Staff": { base: 220_000, rank: 9 },
  "Gold Ring": { base: 600, rank: 3 },
  "Gold Amulet": { base: 600, rank: 3 },
  "Wool Cape": { base: 600, rank: 3 },
  "Ruby Ring": { base: 1100, rank: 3 },
  "Ruby Amulet": { base: 1100, rank: 3 },
  "Silk Cape": { base: 1100, rank: 3 },
  "Sapphire Ring": { base: 2100, rank: 4 },
  "Sapphire Amulet": { base: 2100, rank: 4 },
  "Emerald Ring": { base: 4000, rank: 5 },
  "Emerald Amulet": { base: 4000, rank: 5 },
  "Shadow Cape": { base: 5300, rank: 5 },
  "Diamond Ring": { base: 6900, rank: 5 },
  "Diamond Amulet": { base: 6900, rank: 5 },
  "Void Ring": { base: 12_000, rank: 6 },
  "Ancient Amulet": { base: 12_000, rank: 6 },
  "Infernal Ring": { base: 19_000, rank: 6 },
  "Infernal Pendant": { base: 19_000, rank: 6 },
  "Infernal Cape": { base: 19_000, rank: 6 },
  "Glacial Amulet": { base: 30_000, rank: 7 },
  "Amethyst Amulet": { base: 58_000, rank: 7 },
  "Topaz Amulet": { base: 110_000, rank: 8 },
  "Pearl Ring": { base: 207_000, rank: 8 },
};
