type WeatherBonus = "xp" | "divinity_xp" | "gather_speed" | "process_speed" | "thieving" | "gold" | "double_drop";
type CommunityBonus = "xp" | "gather" | "prod" | "drops";

/** Fractions by what they serve: 0.05 is 5 % more. */
type Bonuses<Key extends string> = Readonly<Partial<Record<Key, number>>>;

const NONE = {};

/** What the week's weather and season add. There is no weather yet, so it adds nothing. */
export const getWeatherBonuses = (): Bonuses<WeatherBonus> => NONE;

/** The factor that the weather puts on the damage of the worn weapon's style. */
export const getWeatherDmgMult = (): number => 1;

/** What the pool that all players fill adds. There is none yet. */
export const getCommunityBonuses = (): Bonuses<CommunityBonus> => NONE;
