/** Fractions by what they serve: 0.05 is 5 % more. */
export type Bonuses = Readonly<Partial<Record<string, number>>>;

const NONE: Bonuses = {};

/** What the week's weather and season add. There is no weather yet, so it adds nothing. */
export const getWeatherBonuses = (): Bonuses => NONE;

/** The factor that the weather puts on the damage of the worn weapon's style. */
export const getWeatherDmgMult = (): number => 1;

/** What the pool that all players fill adds. There is none yet. */
export const getCommunityBonuses = (): Bonuses => NONE;
