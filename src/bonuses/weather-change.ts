import { EVENTS } from "../content/events";
import { WEATHERS } from "../content/weather";
import { serverNow } from "../core/clock";
import { events } from "../core/events";
import { tN, tWeather } from "../core/text";
import { mark, notify } from "../core/toasts";
import { getSeasonAt, getWeatherAt } from "../world/weather";
import { candyStrengthAt } from "./candy";

/** What was found at the last look; nothing before the first one of a launch, which therefore tells nothing. */
export const lastSeen = { _weatherKey: null as string | null, _candyK: null as string | null };

/** Tells the player when the weather has changed, and fits what runs to it and to the strength of candies. */
export function _checkWeatherRollover(): void {
  const now = serverNow();
  const candy = Object.keys(EVENTS)
    .map((id) => candyStrengthAt(now, id))
    .join("|");
  const weather = getWeatherAt(now);
  const sky = `${getSeasonAt(now)}|${weather}`;
  const { _weatherKey, _candyK } = lastSeen;
  Object.assign(lastSeen, { _weatherKey: sky, _candyK: candy });

  const weatherShifted = _weatherKey !== null && _weatherKey !== sky;
  if (weatherShifted || (_candyK !== null && _candyK !== candy)) events.productionBonusChanged.emit();
  if (!weatherShifted) return;
  notify(tN("The weather shifted: {0}", mark(tWeather(WEATHERS[weather].name))), "info");
  events.weatherChanged.emit();
}
