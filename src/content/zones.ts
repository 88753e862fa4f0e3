import type { ZoneId } from "../core/types";

export interface Zone {
  id: ZoneId;
  name: string;
  /** A recommendation on the zone's card; it gates nothing. */
  level: number;
  /** Gold to unlock it. */
  cost: number;
  bossId?: string;
  /** The zone whose boss must have been killed first. */
  requires?: ZoneId;
  /** The seasonal event that opens the zone. */
  event?: string;
}

/** The combat zones; the order of those without `event` is the way through the game. */
// biome-ignore format: one row a line
export const ZONES: Readonly<Record<ZoneId, Zone>> = {
  meadow: { id: "meadow", name: "Verdant Meadows", level: 1, cost: 0, bossId: "meadow_boss" },
  forest: { id: "forest", name: "Darkwood Forest", level: 38, cost: 5000, bossId: "forest_boss", requires: "meadow" },
  dungeon: { id: "dungeon", name: "Ancient Dungeon", level: 65, cost: 25_000, bossId: "dungeon_boss", requires: "forest" },
  shadowlands: { id: "shadowlands", name: "Shadowlands", level: 78, cost: 100_000, bossId: "shadow_boss", requires: "dungeon" },
  volcano: { id: "volcano", name: "Molten Peak", level: 91, cost: 350_000, bossId: "volcano_boss", requires: "shadowlands" },
  frostlands: { id: "frostlands", name: "Frozen Wastes", level: 101, cost: 1_000_000, bossId: "frost_boss", requires: "volcano" },
  abyssal: { id: "abyssal", name: "Abyssal Depths", level: 130, cost: 5_000_000, bossId: "abyssal_boss", requires: "frostlands" },
  ruins: { id: "ruins", name: "The Drowned Ruins", level: 145, cost: 15_000_000, bossId: "ruins_boss", requires: "abyssal" },
  haunted: { id: "haunted", name: "Haunted Hollow", level: 1, cost: 0, event: "halloween" },
};
