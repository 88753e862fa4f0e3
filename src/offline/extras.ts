import { takeAwaySpoils } from "../bosses/return";
import { _eventCurrencyCounts, _eventCurrencyGained } from "../quests/event-currency";

/** Looks at the bag before a grant; the function it returns tells what has come beside the yield of the activity. */
export function watchExtras() {
  const before = _eventCurrencyCounts();
  return () => {
    const _eventDrops = _eventCurrencyGained(before);
    const _eventEggs = Object.values(_eventDrops).reduce((sum, qty) => sum + qty, 0);
    return { _eventDrops, _eventEggs, ...takeAwaySpoils() };
  };
}
