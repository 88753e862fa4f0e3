/*
 * Gives the Polish wording for seasons, weather conditions and the bonus lines that describe their
 * effects. All of them share one flat section keyed by the English text, so a season and a
 * condition could not use the same English word with different translations.
 */
import type { Language } from "../../core/text";

/**
 * Percentages are literal text in both key and value, not placeholders. Raising a bonus from +5%
 * to +6% means editing both sides, or the new English text no longer finds its entry. A double
 * bonus is one key of its own: "+8% Melee Damage, +6% Gold" is not assembled from two smaller
 * entries, so a new pairing needs a new line. The drop bonus is worded in Polish as a chance of
 * double loot ("szansy na podwójny łup").
 */
export default {
  weather: {
    Winter: "Zima",
    Spring: "Wiosna",
    Summer: "Lato",
    Fall: "Jesień",
    Sunny: "Słonecznie",
    "Gale Winds": "Wichury",
    Cloudy: "Pochmurno",
    Fog: "Mgła",
    Thunderstorm: "Burza",
    Rain: "Deszcz",
    Snow: "Śnieg",
    Heatwave: "Upał",
    "+5% Production Speed": "+5% szybkości produkcji",
    "+5% Gathering Speed": "+5% szybkości zbierania",
    "+5% Double Monster Drops": "+5% szansy na podwójny łup z potworów",
    "+5% All XP": "+5% całego XP",
    "+8% Melee Damage, +6% Gold": "+8% obrażeń w walce wręcz, +6% złota",
    "+8% Melee Damage, +6% Gathering Speed": "+8% obrażeń w walce wręcz, +6% szybkości zbierania",
    "+8% Ranged Damage, +6% Production Speed": "+8% obrażeń dystansowych, +6% szybkości produkcji",
    "+8% Ranged Damage, +6% Thieving Success": "+8% obrażeń dystansowych, +6% skuteczności złodziejstwa",
    "+8% Magic Damage, +6% Divinity XP": "+8% obrażeń magicznych, +6% XP Boskości",
    "+8% Magic Damage, +6% Gathering Speed": "+8% obrażeń magicznych, +6% szybkości zbierania",
    "+8% All Combat Damage, +6% Production Speed": "+8% wszystkich obrażeń w walce, +6% szybkości produkcji",
    "+8% All Combat Damage, +5% Double Monster Drops":
      "+8% wszystkich obrażeń w walce, +5% szansy na podwójny łup z potworów",
  },
} satisfies Partial<Language>;
