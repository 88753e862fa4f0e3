import type { Language } from "../../core/text";

export default {
  lore: {
    verdant_meadows: { title: "Verdant Meadows", sub: "Zone 1", paras: [] },
    darkwood_forest: { title: "Darkwood Forest", sub: "Zone 2", paras: [] },
    ancient_dungeon: { title: "Ancient Dungeon", sub: "Zone 3", paras: [] },
    the_shadowlands: { title: "The Shadowlands", sub: "Zone 4", paras: [] },
    molten_peak: { title: "Molten Peak", sub: "Zone 5", paras: [] },
    frozen_wastes: { title: "Frozen Wastes", sub: "Zone 6", paras: [] },
    the_abyssal_depths: { title: "The Abyssal Depths", sub: "Zone 7", paras: [] },
    ruins: { title: "Ruins", sub: "Zone 8", paras: [] },
    stormcaller: { title: "Stormcaller", sub: "Zone 9", paras: [] },
    the_celestial_realm: { title: "The Celestial Realm", sub: "Zone 10", paras: [] },
    the_gate_closes: { title: "The Gate Closes", sub: "Beginn von Kapitel 2", paras: [] },
  },
} satisfies Partial<Language>;
