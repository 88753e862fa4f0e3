export interface Chapter {
  /** The key of its translations. */
  id: string;
  title: string;
  sub: string;
  /** Plain text: what looks like markup shows as it stands. */
  paras: readonly string[];
  /** Closes the story so far. */
  epilogue?: true;
}

/** The story of the world, in the order in which it is told. It is long, so only the page of the lore imports it, and late. */
export const LORE: readonly Chapter[] = [
  { id: "verdant_meadows", title: "Verdant Meadows", sub: "Zone 1", paras: [] },
  { id: "darkwood_forest", title: "Darkwood Forest", sub: "Zone 2", paras: [] },
  { id: "ancient_dungeon", title: "Ancient Dungeon", sub: "Zone 3", paras: [] },
  { id: "the_shadowlands", title: "The Shadowlands", sub: "Zone 4", paras: [] },
  { id: "molten_peak", title: "Molten Peak", sub: "Zone 5", paras: [] },
  { id: "frozen_wastes", title: "Frozen Wastes", sub: "Zone 6", paras: [] },
  { id: "the_abyssal_depths", title: "The Abyssal Depths", sub: "Zone 7", paras: [] },
  { id: "ruins", title: "Ruins", sub: "Zone 8", paras: [] },
  { id: "stormcaller", title: "Stormcaller", sub: "Zone 9", paras: [] },
  { id: "the_celestial_realm", title: "The Celestial Realm", sub: "Zone 10", paras: [] },
  { id: "the_gate_closes", title: "The Gate Closes", sub: "Start of Chapter 2", paras: [], epilogue: true },
];
