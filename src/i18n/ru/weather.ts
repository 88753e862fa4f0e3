/*
 * Translates seasons, kinds of weather and the bonuses that come with them, all in one table.
 */
import type { Language } from "../../core/text";

/**
 * A double bonus is one key, not two joined: "+8% Melee Damage, +6% Gold" and "+8% Melee Damage,
 * +6% Gathering Speed" each need their own entry, although the first half is the same. A new
 * pairing therefore needs a new line even when both halves are already translated elsewhere in the
 * table.
 */
export default {
  weather: {
    Winter: "Зима",
    Spring: "Весна",
    Summer: "Лето",
    Fall: "Осень",
    Sunny: "Ясно",
    "Gale Winds": "Штормовой ветер",
    Cloudy: "Облачно",
    Fog: "Туман",
    Thunderstorm: "Гроза",
    Rain: "Дождь",
    Snow: "Снег",
    Heatwave: "Жара",
    "+5% Production Speed": "+5% к скорости производства",
    "+5% Gathering Speed": "+5% к скорости сбора",
    "+5% Double Monster Drops": "+5% к шансу двойной добычи с монстров",
    "+5% All XP": "+5% ко всему XP",
    "+8% Melee Damage, +6% Gold": "+8% к урону ближнего боя, +6% к золоту",
    "+8% Melee Damage, +6% Gathering Speed": "+8% к урону ближнего боя, +6% к скорости сбора",
    "+8% Ranged Damage, +6% Production Speed": "+8% к урону дальнего боя, +6% к скорости производства",
    "+8% Ranged Damage, +6% Thieving Success": "+8% к урону дальнего боя, +6% к успеху воровства",
    "+8% Magic Damage, +6% Divinity XP": "+8% к магическому урону, +6% к XP Божественности",
    "+8% Magic Damage, +6% Gathering Speed": "+8% к магическому урону, +6% к скорости сбора",
    "+8% All Combat Damage, +6% Production Speed": "+8% ко всему боевому урону, +6% к скорости производства",
    "+8% All Combat Damage, +5% Double Monster Drops":
      "+8% ко всему боевому урону, +5% к шансу двойной добычи с монстров",
  },
} satisfies Partial<Language>;
