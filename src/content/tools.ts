import type { GatheringSkill } from "../core/types";

export interface Tool {
  name: string;
  /** Level of the tool's skill to buy and to use it. */
  level: number;
  /** Divides the time of an action. */
  speed: number;
  cost: number;
  /** Found in a gathering boss's chests and never sold. */
  drop?: true;
}

// biome-ignore format: one row a line
const rows = {
  woodcutting: [
    { name: "Copper Axe", level: 1, speed: 1, cost: 100 },
    { name: "Iron Axe", level: 10, speed: 1.5, cost: 500 },
    { name: "Steel Axe", level: 20, speed: 2, cost: 2000 },
    { name: "Cobalt Axe", level: 35, speed: 2.8, cost: 8000 },
    { name: "Titanium Axe", level: 50, speed: 4, cost: 25_000 },
    { name: "Mythril Axe", level: 70, speed: 6, cost: 100_000 },
    { name: "Shadowsteel Axe", level: 75, speed: 8, cost: 1_000_000 },
    { name: "Glacial Axe", level: 85, speed: 11, cost: 4_500_000 },
    { name: "Abyssalite Axe", level: 100, speed: 14, cost: 18_000_000 },
    { name: "Tidal Axe", level: 120, speed: 18, cost: 75_000_000 },
    { name: "Aeon Axe", level: 126, speed: 23, cost: 250_000_000 },
    { name: "Treant Axe", level: 30, speed: 5, cost: 0, drop: true },
    { name: "Greater Treant Axe", level: 70, speed: 12, cost: 0, drop: true },
    { name: "Ancient Treant Axe", level: 100, speed: 30, cost: 0, drop: true },
  ],
  mining: [
    { name: "Copper Pick", level: 1, speed: 1, cost: 100 },
    { name: "Iron Pick", level: 10, speed: 1.5, cost: 500 },
    { name: "Steel Pick", level: 20, speed: 2, cost: 2000 },
    { name: "Cobalt Pick", level: 35, speed: 2.8, cost: 8000 },
    { name: "Titanium Pick", level: 50, speed: 4, cost: 25_000 },
    { name: "Mythril Pick", level: 70, speed: 6, cost: 100_000 },
    { name: "Shadowsteel Pick", level: 75, speed: 8, cost: 1_000_000 },
    { name: "Glacial Pick", level: 85, speed: 11, cost: 4_500_000 },
    { name: "Abyssalite Pick", level: 100, speed: 14, cost: 18_000_000 },
    { name: "Tidal Pick", level: 120, speed: 18, cost: 75_000_000 },
    { name: "Aeon Pick", level: 126, speed: 23, cost: 250_000_000 },
    { name: "Golem Pick", level: 30, speed: 5, cost: 0, drop: true },
    { name: "Greater Golem Pick", level: 70, speed: 12, cost: 0, drop: true },
    { name: "Ancient Golem Pick", level: 100, speed: 30, cost: 0, drop: true },
  ],
  fishing: [
    { name: "Basic Rod", level: 1, speed: 1, cost: 100 },
    { name: "Iron Rod", level: 10, speed: 1.5, cost: 500 },
    { name: "Steel Rod", level: 20, speed: 2, cost: 2000 },
    { name: "Cobalt Rod", level: 35, speed: 2.8, cost: 8000 },
    { name: "Titanium Rod", level: 50, speed: 4, cost: 25_000 },
    { name: "Mythril Rod", level: 70, speed: 6, cost: 100_000 },
    { name: "Shadowsteel Rod", level: 75, speed: 8, cost: 1_000_000 },
    { name: "Glacial Rod", level: 85, speed: 11, cost: 4_500_000 },
    { name: "Abyssalite Rod", level: 100, speed: 14, cost: 18_000_000 },
    { name: "Tidal Rod", level: 120, speed: 18, cost: 75_000_000 },
    { name: "Aeon Rod", level: 126, speed: 23, cost: 250_000_000 },
    { name: "Kraken Rod", level: 30, speed: 5, cost: 0, drop: true },
    { name: "Greater Kraken Rod", level: 70, speed: 12, cost: 0, drop: true },
    { name: "Ancient Kraken Rod", level: 100, speed: 30, cost: 0, drop: true },
  ],
} as const satisfies Record<GatheringSkill, readonly Tool[]>;

export type ToolName = (typeof rows)[GatheringSkill][number]["name"];

export const TOOLS: Readonly<Record<GatheringSkill, readonly Tool[]>> = rows;

/** Tools have no row among the gear. */
export const TOOL_NAMES: ReadonlySet<string> = new Set(
  Object.values(TOOLS)
    .flat()
    .map(({ name }) => name),
);
