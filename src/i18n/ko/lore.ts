/*
 * Korean headings for the story pages, keyed by place id. The subtitles count the zones from 1구역
 * to 10구역 in entry order, and the last entry announces the start of chapter two instead. The
 * numbers are typed by hand, so inserting a zone means renumbering those after it.
 */
import type { Language } from "../../core/text";

export default {
  lore: {
    verdant_meadows: { title: "Verdant Meadows", sub: "1구역", paras: [] },
    darkwood_forest: { title: "Darkwood Forest", sub: "2구역", paras: [] },
    ancient_dungeon: { title: "Ancient Dungeon", sub: "3구역", paras: [] },
    the_shadowlands: { title: "The Shadowlands", sub: "4구역", paras: [] },
    molten_peak: { title: "Molten Peak", sub: "5구역", paras: [] },
    frozen_wastes: { title: "Frozen Wastes", sub: "6구역", paras: [] },
    the_abyssal_depths: { title: "The Abyssal Depths", sub: "7구역", paras: [] },
    ruins: { title: "Ruins", sub: "8구역", paras: [] },
    stormcaller: { title: "Stormcaller", sub: "9구역", paras: [] },
    the_celestial_realm: { title: "The Celestial Realm", sub: "10구역", paras: [] },
    the_gate_closes: { title: "문이 닫히다", sub: "제2장의 시작", paras: [] },
  },
} satisfies Partial<Language>;
