/** What a season or a weather can add to; all are fractions, 0.05 is 5 % more. */
export type WeatherBonus =
  | "xp"
  | "gold"
  | "gather_speed"
  | "process_speed"
  | "melee_dmg"
  | "ranged_dmg"
  | "magic_dmg"
  | "thieving"
  | "double_drop"
  | "divinity_xp";

export type SeasonId = "winter" | "spring" | "summer" | "fall";
export type WeatherId = "sunny" | "galewinds" | "cloudy" | "foggy" | "thunder" | "rain" | "snow" | "heatwave";

/** A season or a weather. */
export interface Sky {
  name: string;
  icon: string;
  color: string;
  desc: string;
  bonus: Readonly<Partial<Record<WeatherBonus, number>>>;
}

export interface Season extends Sky {
  /** Its colour behind other things. */
  tint: string;
}

// biome-ignore format: one row a line
export const SEASONS: Readonly<Record<SeasonId, Season>> = {
  winter: { name: "Winter", icon: "Assets/Weather/winter.png", color: "#60a5fa", tint: "rgba(96, 165, 250, 0.12)", desc: "+5% Production Speed", bonus: { process_speed: 0.05 } },
  spring: { name: "Spring", icon: "Assets/Weather/spring.png", color: "#4ade80", tint: "rgba(74, 222, 128, 0.12)", desc: "+5% Gathering Speed", bonus: { gather_speed: 0.05 } },
  summer: { name: "Summer", icon: "Assets/Weather/summer.png", color: "#fbbf24", tint: "rgba(251, 191, 36, 0.12)", desc: "+5% Double Monster Drops", bonus: { double_drop: 0.05 } },
  fall: { name: "Fall", icon: "Assets/Weather/fall.png", color: "#fb923c", tint: "rgba(249, 115, 22, 0.12)", desc: "+5% All XP", bonus: { xp: 0.05 } },
};

// biome-ignore format: one row a line
export const WEATHERS: Readonly<Record<WeatherId, Sky>> = {
  sunny: { name: "Sunny", icon: "Assets/Weather/sunny.png", color: "#fbbf24", desc: "+8% Melee Damage, +6% Gold", bonus: { melee_dmg: 0.08, gold: 0.06 } },
  galewinds: { name: "Gale Winds", icon: "Assets/Weather/galewinds.png", color: "#34d399", desc: "+8% Melee Damage, +6% Gathering Speed", bonus: { melee_dmg: 0.08, gather_speed: 0.06 } },
  cloudy: { name: "Cloudy", icon: "Assets/Weather/cloudy.png", color: "#94a3b8", desc: "+8% Ranged Damage, +6% Production Speed", bonus: { ranged_dmg: 0.08, process_speed: 0.06 } },
  foggy: { name: "Fog", icon: "Assets/Weather/foggy.png", color: "#9ca3af", desc: "+8% Ranged Damage, +6% Thieving Success", bonus: { ranged_dmg: 0.08, thieving: 0.06 } },
  thunder: { name: "Thunderstorm", icon: "Assets/Weather/thunder.png", color: "#a78bfa", desc: "+8% Magic Damage, +6% Divinity XP", bonus: { magic_dmg: 0.08, divinity_xp: 0.06 } },
  rain: { name: "Rain", icon: "Assets/Weather/rain.png", color: "#60a5fa", desc: "+8% Magic Damage, +6% Gathering Speed", bonus: { magic_dmg: 0.08, gather_speed: 0.06 } },
  snow: { name: "Snow", icon: "Assets/Weather/snow.png", color: "#93c5fd", desc: "+8% All Combat Damage, +6% Production Speed", bonus: { melee_dmg: 0.08, ranged_dmg: 0.08, magic_dmg: 0.08, process_speed: 0.06 } },
  heatwave: { name: "Heatwave", icon: "Assets/Weather/heatwave.png", color: "#f87171", desc: "+8% All Combat Damage, +5% Double Monster Drops", bonus: { melee_dmg: 0.08, ranged_dmg: 0.08, magic_dmg: 0.08, double_drop: 0.05 } },
};
