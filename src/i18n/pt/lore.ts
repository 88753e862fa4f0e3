import type { Language } from "../../core/text";

export default {
  lore: {
    verdant_meadows: { title: "Verdant Meadows", sub: "Zona 1", paras: [] },
    darkwood_forest: { title: "Darkwood Forest", sub: "Zona 2", paras: [] },
    ancient_dungeon: { title: "Ancient Dungeon", sub: "Zona 3", paras: [] },
    the_shadowlands: { title: "The Shadowlands", sub: "Zona 4", paras: [] },
    molten_peak: { title: "Molten Peak", sub: "Zona 5", paras: [] },
    frozen_wastes: { title: "Frozen Wastes", sub: "Zona 6", paras: [] },
    the_abyssal_depths: { title: "The Abyssal Depths", sub: "Zona 7", paras: [] },
    ruins: { title: "Ruins", sub: "Zona 8", paras: [] },
    stormcaller: { title: "Stormcaller", sub: "Zona 9", paras: [] },
    the_celestial_realm: { title: "The Celestial Realm", sub: "Zona 10", paras: [] },
    the_gate_closes: { title: "O Portão se Fecha", sub: "Início do Capítulo 2", paras: [] },
  },
} satisfies Partial<Language>;
