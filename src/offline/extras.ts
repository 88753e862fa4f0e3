import { takeAwaySpoils } from "../bosses/return";
import { _eventCurrencyCounts, _eventCurrencyGained } from "../quests/event-currency";
import type { OfflineResults } from "./results";

/** Looks at the record before a grant; the function it returns adds what has come beside the yield of the activity. */
export function watchExtras(): (results: OfflineResults) => OfflineResults {
  const before = _eventCurrencyCounts();
  return (results) => {
    const _eventDrops = _eventCurrencyGained(before);
    const _eventEggs = Object.values(_eventDrops).reduce((sum, qty) => sum + qty, 0);
    return { ...results, _eventDrops, _eventEggs, ...takeAwaySpoils() };
  };
}
