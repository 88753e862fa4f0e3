import type { MaterialName } from "./materials";

/** Sold without limit. */
export interface Supply {
  name: MaterialName;
  /** Gold for one. */
  unit: number;
}

/** Sold while the stock lasts. */
export interface LimitedSupply {
  name: MaterialName;
  cost: number;
  maxStock: number;
  /** Milliseconds until one more is there. */
  refillTime: number;
  group: "Materials" | "Ores" | "Logs" | "Raw Food";
}

export const SUPPLIES: readonly Supply[] = [
  { name: "Feathers", unit: 0.5 },
  { name: "Empty Vial", unit: 25 },
];

// biome-ignore format: one row a line
export const LIMITED_STOCK: readonly LimitedSupply[] = [
  { name: "Bones", cost: 100, maxStock: 500, refillTime: 20_000, group: "Materials" },
  { name: "Hide", cost: 200, maxStock: 500, refillTime: 40_000, group: "Materials" },
  { name: "Cloth", cost: 300, maxStock: 500, refillTime: 40_000, group: "Materials" },
  { name: "Bowstring", cost: 500, maxStock: 250, refillTime: 60_000, group: "Materials" },
  { name: "Glyphstone", cost: 50, maxStock: 10_000, refillTime: 5000, group: "Ores" },
  { name: "Copper Ore", cost: 150, maxStock: 500, refillTime: 30_000, group: "Ores" },
  { name: "Iron Ore", cost: 300, maxStock: 350, refillTime: 45_000, group: "Ores" },
  { name: "Coal", cost: 500, maxStock: 1250, refillTime: 60_000, group: "Ores" },
  { name: "Cobalt Ore", cost: 1200, maxStock: 150, refillTime: 120_000, group: "Ores" },
  { name: "Titanium Ore", cost: 3000, maxStock: 75, refillTime: 300_000, group: "Ores" },
  { name: "Mythril Ore", cost: 5000, maxStock: 55, refillTime: 450_000, group: "Ores" },
  { name: "Glacial Ore", cost: 7500, maxStock: 40, refillTime: 600_000, group: "Ores" },
  { name: "Abyssalite Ore", cost: 18_000, maxStock: 20, refillTime: 900_000, group: "Ores" },
  { name: "Logs", cost: 150, maxStock: 500, refillTime: 30_000, group: "Logs" },
  { name: "Birch Logs", cost: 300, maxStock: 350, refillTime: 45_000, group: "Logs" },
  { name: "Aspen Logs", cost: 600, maxStock: 250, refillTime: 60_000, group: "Logs" },
  { name: "Redwood Logs", cost: 1200, maxStock: 150, refillTime: 120_000, group: "Logs" },
  { name: "Ebony Logs", cost: 3000, maxStock: 75, refillTime: 300_000, group: "Logs" },
  { name: "Elder Logs", cost: 5000, maxStock: 55, refillTime: 450_000, group: "Logs" },
  { name: "Frozen Logs", cost: 7500, maxStock: 40, refillTime: 600_000, group: "Logs" },
  { name: "Abyssal Driftwood", cost: 18_000, maxStock: 20, refillTime: 900_000, group: "Logs" },
  { name: "Raw Minnow", cost: 150, maxStock: 500, refillTime: 30_000, group: "Raw Food" },
  { name: "Raw Salmon", cost: 300, maxStock: 350, refillTime: 45_000, group: "Raw Food" },
  { name: "Raw Pike", cost: 600, maxStock: 250, refillTime: 60_000, group: "Raw Food" },
  { name: "Raw Eel", cost: 1200, maxStock: 150, refillTime: 120_000, group: "Raw Food" },
  { name: "Raw Barracuda", cost: 3000, maxStock: 75, refillTime: 300_000, group: "Raw Food" },
  { name: "Raw Sea Snake", cost: 5000, maxStock: 55, refillTime: 450_000, group: "Raw Food" },
  { name: "Raw Anglerfish", cost: 7500, maxStock: 40, refillTime: 600_000, group: "Raw Food" },
  { name: "Raw Frozen Tuna", cost: 18_000, maxStock: 20, refillTime: 900_000, group: "Raw Food" },
];
