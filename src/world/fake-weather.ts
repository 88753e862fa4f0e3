import { _weatherBonusesAt, weatherSpan } from "./weather";

/** For tests whose numbers must not depend on the week: season and weather add nothing. */
export function noWeather(): void {
  const bonuses = { ..._weatherBonusesAt(0) };
  for (const key in bonuses) bonuses[key as keyof typeof bonuses] = 0;
  weatherSpan._weatherSpanBonuses = bonuses;
}
