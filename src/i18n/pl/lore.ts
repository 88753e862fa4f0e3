import type { Language } from "../../core/text";

export default {
  lore: {
    verdant_meadows: { title: "Verdant Meadows", sub: "Strefa 1", paras: [] },
    darkwood_forest: { title: "Darkwood Forest", sub: "Strefa 2", paras: [] },
    ancient_dungeon: { title: "Ancient Dungeon", sub: "Strefa 3", paras: [] },
    the_shadowlands: { title: "The Shadowlands", sub: "Strefa 4", paras: [] },
    molten_peak: { title: "Molten Peak", sub: "Strefa 5", paras: [] },
    frozen_wastes: { title: "Frozen Wastes", sub: "Strefa 6", paras: [] },
    the_abyssal_depths: { title: "The Abyssal Depths", sub: "Strefa 7", paras: [] },
    ruins: { title: "Ruins", sub: "Strefa 8", paras: [] },
    stormcaller: { title: "Stormcaller", sub: "Strefa 9", paras: [] },
    the_celestial_realm: { title: "The Celestial Realm", sub: "Strefa 10", paras: [] },
    the_gate_closes: { title: "The Gate Closes", sub: "Początek rozdziału 2", paras: [] },
  },
} satisfies Partial<Language>;
