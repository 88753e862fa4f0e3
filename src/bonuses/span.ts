import { _offlineCapMs, serverNow } from "../core/clock";
import { _weatherBonusesForSpan, weatherSpan } from "../world/weather";
import { candyBonusesOver, candySpan } from "./candy";

/** Lets `work` see what weather and candies gave on average over the time away that ends now. It must end before it returns. */
export function _withSpanWeather<T>(timeAway: number, work: () => T): T {
  const to = serverNow();
  const from = to - Math.max(0, Math.min(timeAway, _offlineCapMs()));
  try {
    weatherSpan._weatherSpanBonuses = _weatherBonusesForSpan(from, to);
    candySpan._candySpanBonuses = candyBonusesOver(from, to);
    return work();
  } finally {
    weatherSpan._weatherSpanBonuses = null;
    candySpan._candySpanBonuses = null;
  }
}
